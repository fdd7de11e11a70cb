/*
 * Orders a working-time package for a customer and assigns it to one device, pressing through the
 * steps as a user would. No request is checked: the test fails where a button or the final text
 * does not appear.
 */
import { test } from './phone';

test('a working-time package for a device of a customer', async ({ phone }) => {
  await phone.signIn();
  await phone.press('Müşteriler');
  await phone.press('Nazlı Çelebioğlu');
  await phone.press('Abonelikler');
  await phone.press('YENİ EKLENTİ PAKETİ / DİJİTAL ÜRÜN EKLE');
  await phone.press('BAŞLA');
  await phone.press('Çalışma Saatleri');
  await phone.press('DEVAM');
  await phone.press('Mesai 2');
  await phone.press('SEÇ');
  await phone.press('DEVAM');

  // The device is found in three choices, each narrower than the last: premise, type, device.
  await phone.press('CİHAZ TANIMLA');
  await phone.press('Mekan Seçiniz');
  await phone.press('Yakamoz Pastanesi Merkez');
  await phone.press('Cihaz Tipi Seçiniz');
  await phone.press('Hırsız Alarm Paneli');
  await phone.press('Cihaz Seçiniz');
  await phone.press('Alarm Paneli');
  await phone.press('EKLE');
  await phone.press('DEVAM');
  await phone.press('ONAYLA');
  await phone.press('TAMAM');
  await phone.press('MÜŞTERİ DETAYI');
  await phone.see('Yakamoz Pastanesi');
});
