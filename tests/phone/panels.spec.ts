/*
 * Registers an alarm panel with its communication module, then adds a partition and expects it in
 * the list.
 */
import { test } from './phone';

test('a new panel up to its first partition', async ({ phone }) => {
  // This already signs in and fills in the name and serial number, so the steps below concern only
  // the panel itself.
  await phone.startDevice('Yakamoz Pastanesi Merkez', 'Hırsız Alarm Paneli');
  await phone.press('İletişim Yöntemi');
  await phone.press('Tolvex-DTMF');
  await phone.press('DEVAM');
  await phone.type('İletişim Modülü Seri Numarası', 'M1');
  await phone.press('Cihaz Markası');
  await phone.press('DSC');
  await phone.press('Cihaz Modeli');
  await phone.press('PC5XX');
  await phone.type('Yönetilen Bölüm (Partition)', '2');
  await phone.press('DEVAM');
  await phone.press('BÖLÜM EKLE');
  await phone.type('Bölüm Adı', 'Zemin');
  await phone.press('Tuş Takımı Alanı');
  await phone.press('Giriş');
  await phone.press('KAYDET');
  await phone.see('Bölüm 1');
});
