/*
 * Writes the sample signals of a company in two passes: a history for one panel, then a mixed
 * stream from all kinds of devices. Both passes go through report, which combines a kind with its
 * device, customer and premise into one row. The number of a signal decides its kind and sender,
 * so the same numbers give the same signals for the same devices. Devices have to be installed
 * first.
 */
import { signalCopies } from '../data/copies';
import type { Database, Row } from '../data/database';
import type { Clock } from './clock';
import type { Company } from './companies';

type Kind = {
  /** The type of the devices that send the signal. */
  from: string;
  type: string;
  title: string;
  description: string;
  /**
   * A missing category is stored as HARDWARE.
   */
  category?: 'OPERATIONAL' | 'ALARM';
  isRestore?: true;
  data?: object;
  /**
   * Fields put at the top level of the signal instead of inside data.
   */
  rest?: object;
};

/**
 * The order fixes which signal number gets which kind. Number 4 has to stay a camera's signal,
 * because the one without a premise is chosen by that number.
 */
const kinds: Kind[] = [
  {
    from: 'INTRUSION',
    type: 'ac_fail',
    title: 'Elektrik Hatası',
    description: 'Panelin şebeke elektriği kesildi',
    data: { rawEvent: '4101 18 1301 00 000', partition_name: 'Zemin Kat' },
  },
  {
    from: 'INTRUSION',
    type: 'ac_restore',
    title: 'Elektrik Hatası Düzeldi',
    description: 'Panelin şebeke elektriği geri geldi',
    isRestore: true,
    data: { rawEvent: '4101 18 3301 00 000', partition_name: 'Zemin Kat' },
  },
  {
    from: 'NVR',
    type: 'disc_error',
    title: 'Disk Hatası',
    description: 'Diskin biri yanıt vermiyor',
    data: { disks: { 1: { status: 'ERROR' }, 2: { status: 'OK' } } },
    rest: { disk_error: true, hddMax: 2 },
  },
  {
    from: 'NVR',
    type: 'ping',
    title: 'Test Sinyali',
    description: 'Kayıt cihazı günlük testini bildirdi',
    data: { disks: { 1: { status: 'OK' } } },
    rest: { disk_error: false, hddMax: 1 },
  },
  {
    from: 'IPC',
    type: 'motion',
    title: 'Hareket Algılama',
    description: 'Kamera hareket algıladı',
    data: { channel: 1 },
  },
  { from: 'IOT', type: 'temperature', title: 'Sıcaklık', description: 'Soğuk oda 8 derecenin üzerinde' },
  {
    from: 'INTRUSION',
    type: 'battery_low',
    title: 'Batarya Zayıf',
    description: 'Panelin bataryası zayıf',
    data: { rawEvent: '4101 18 1302 00 000' },
  },
  {
    from: 'SMART_PANEL',
    type: 'battery_low',
    title: 'Batarya Zayıf',
    description: 'Akıllı panelin bataryası zayıf',
  },
  {
    from: 'FIRE',
    type: 'loop_fault',
    title: 'Çevrim Hatası',
    description: 'Yangın panelinde çevrim arızası',
    data: { loop: 2, dedector: 14, area_name: 'Depo' },
  },
  {
    from: 'NETWORK_SWITCH',
    type: 'port_down',
    title: 'Port Kapalı',
    description: 'Port 5 bağlantısını kaybetti',
    data: { port: 5 },
  },
  {
    from: 'INTRUSION',
    type: 'test',
    title: 'Test Sinyali',
    description: 'Günlük test sinyali',
    data: { partition_name: 'Zemin Kat' },
  },
  {
    from: 'INTRUSION',
    type: 'burglary',
    title: 'Hırsız Alarmı',
    description: 'Bahçe kapısında hırsız alarmı',
    category: 'ALARM',
    data: { zone_name: 'Bahçe Kapısı', partition_name: 'Zemin Kat' },
  },
  {
    from: 'INTRUSION',
    type: 'arm',
    title: 'Kurma',
    description: 'Sistem kuruldu',
    category: 'OPERATIONAL',
    data: { user: 'Kullanıcı 2' },
  },
];

const signalCount = 78;
/**
 * Signals numbered below this get a time of today, and the other 26 are spread over earlier days.
 */
const ofToday = 52;
/** The number of a signal from a camera that was taken down, but still runs on its battery. */
const withoutPremise = 4;

export function addSignal(db: Database, company: Company, number: number, time: string) {
  // With 13 kinds, number 17 is again the motion signal of number 4, but only number 4 loses its
  // premise.
  const kind = kinds[number % kinds.length];
  const senders = db.rows('DEVICE', company.integrator.id).filter(({ type }) => type === kind.from);
  // The first device of each type sends every other signal, so that it has a history of its own.
  const device = senders[number % 2 ? 0 : number % senders.length];
  // A company may have no device of the kind's type. The signal is then skipped, so fewer rows
  // than numbers can result.
  if (device) report(db, company, kind, device, time, number === withoutPremise);
}

function report(db: Database, company: Company, kind: Kind, device: Row, time: string, removed = false) {
  // What remains in names is the type, title and description. The sender's type is taken out
  // because it only selects devices.
  const { from, data, rest, isRestore = false, category = 'HARDWARE', ...names } = kind;
  const premise = db.table('PREMISE').get(device.premiseId)!;
  const customer = db.table('CUSTOMER').get(premise.customerId)!;
  // The trigger is USER only when the data names a user, as with arming. Signals from IOT devices
  // have no signalDate, so sorting or display has to cope with null and can use createdAt. The
  // rest is spread after the common fields and may replace them, but not the device, customer or
  // premise.
  db.insert('SIGNAL', {
    ...names,
    category,
    isRestore,
    trigger: data && 'user' in data ? 'USER' : 'DEVICE',
    signalDate: from === 'IOT' ? null : time,
    data: data ?? {},
    config: device.config.subscriber ? { subscriber: device.config.subscriber } : {},
    ...rest,
    device: signalCopies.device(device),
    customer: signalCopies.customer(db, customer),
    premise: removed ? null : signalCopies.premise(db, premise),
    integrator: { id: company.integrator.id },
    createdAt: time,
  });
}

/** The first panel has reported for longer than the others: ten signals on each of three days. */
function seedHistory(db: Database, company: Company, clock: Clock) {
  // The company needs at least one INTRUSION device, because report reads its premise straight
  // away.
  const [panel] = db.rows('DEVICE', company.integrator.id).filter(({ type }) => type === 'INTRUSION');
  const reported = kinds.filter(({ from }) => from === 'INTRUSION');
  for (let age = 29; age >= 0; age--) {
    // Age 29 gives the fraction 0.9 and 14 days, age 10 gives 0 and 13, and age 0 gives 0 and 12.
    // Each block of ten ages thus shares one day.
    const time = clock.today((age % 10) / 10, 12 + Math.floor(age / 10));
    report(db, company, reported[age % reported.length], panel, time);
  }
}

export function seedSignals(db: Database, company: Company, clock: Clock) {
  seedHistory(db, company, clock);
  // Counts down, so the highest number is inserted first and number 0 last.
  for (let age = signalCount - 1; age >= 0; age--) {
    // Three signals share each earlier day: ages 52 to 54 give 1 and age 77 gives 9. For smaller
    // ages the value is computed too but isn't used.
    const day = clock.ago(Math.ceil((age - ofToday + 1) / 3), age % 7);
    // Ages 0 to 51 become fractions from 1/53 to 52/53, so none falls on either end of the span.
    addSignal(db, company, age, age < ofToday ? clock.today((age + 1) / (ofToday + 1)) : day);
  }
}
