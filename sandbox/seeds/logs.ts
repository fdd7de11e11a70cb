/*
 * Fills the log of a company by cycling through a short list of sample entries over three days.
 * seedLogs chooses the entry number and the time, and addLog writes one row, so a caller can also
 * append single entries with any number from 0 up.
 */
import type { Database } from '../data/database';
import type { Clock } from './clock';
import type { Company } from './companies';

type Entry = { level: 'info' | 'warn' | 'err'; source: 'SYSTEM' | 'MOBILE' | 'WEB'; tr: string; en: string };

const entries: Entry[] = [
  { level: 'info', source: 'MOBILE', tr: 'Oturum açıldı', en: 'Signed in' },
  {
    level: 'info',
    source: 'WEB',
    tr: 'Ömer Fidanlı müşterisi güncellendi',
    en: 'Customer Ömer Fidanlı was updated',
  },
  {
    level: 'warn',
    source: 'SYSTEM',
    tr: 'Bir servis talebi 24 saattir planlanmadı',
    en: 'A service request has waited 24 hours for its plan',
  },
  {
    level: 'err',
    source: 'SYSTEM',
    tr: 'Kayıt cihazına ulaşılamıyor',
    en: 'The recorder can’t be reached',
  },
  {
    level: 'info',
    source: 'MOBILE',
    tr: 'Yeni cihaz eklendi: Giriş Kamerası',
    en: 'New device: Giriş Kamerası',
  },
  {
    level: 'warn',
    source: 'MOBILE',
    tr: 'Yanlış şifre ile giriş denemesi',
    en: 'Attempt to sign in with a wrong password',
  },
  { level: 'info', source: 'SYSTEM', tr: 'Aylık rapor hazırlandı', en: 'The monthly report is ready' },
];

/** Entries of today, yesterday and the day before. */
const perDay = [26, 9, 7];

export function addLog(db: Database, company: Company, number: number, time: string) {
  // The remainder lets the number exceed the list: with seven entries, number 9 reuses the third.
  // Both languages are stored together under message.
  const { tr, en, ...entry } = entries[number % entries.length];
  db.insert('LOG', { ...entry, message: { tr, en }, createdAt: time, integratorId: company.integrator.id });
}

export function seedLogs(db: Database, company: Company, clock: Clock) {
  perDay.forEach((count, days) => {
    for (let index = 0; index < count; index++) {
      // The fraction stays strictly between 0 and 1: 26 entries run from 1/27 to 26/27. Adding the
      // days makes each day begin with a different entry.
      addLog(db, company, index + days, clock.today((index + 1) / (count + 1), days));
    }
  });
}
