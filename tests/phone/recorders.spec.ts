/*
 * Adds a recorder by way of its brand and model, its channels, its disk and its recording time,
 * then confirms it. `startDevice` already receives the premise and the kind of device, so the test
 * itself begins at the brand.
 */
import { test } from './phone';

test('a new recorder, with a channel in use', async ({ phone }) => {
  await phone.startDevice('Yakamoz Pastanesi Depo', 'Kayıt Cihazı');
  await phone.press('Cihaz Markası');
  await phone.press('UNIVIEW');
  await phone.press('Cihaz Modeli');
  await phone.press('NVR301-04X');
  await phone.type('Cihaz MAC Adresi', '02005e1000aa');
  await phone.press('DEVAM');
  await phone.press('Kanal 4');
  await phone.press('Kanal Durumu');
  await phone.press('Aktif');
  await phone.press('Kanal Alanı');
  await phone.press('Giriş');
  await phone.press('KAYDET');
  await phone.see('Aktif');
  await phone.press('DEVAM');
  await phone.see('Disk 1');
  await phone.press('DEVAM');
  await phone.press('Kayıt 8');
  await phone.press('DEVAM');
  await phone.press('ONAYLA');
  await phone.press('MÜŞTERİ DETAYI');
  await phone.see('Kiler');
});
