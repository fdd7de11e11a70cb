import { test } from './phone';

test('a smart panel is found, set up by cable and added', async ({ phone }) => {
  await phone.startDevice('Yakamoz Pastanesi Merkez', 'Akıllı Hırsız Alarm Paneli', {});
  await phone.press('Cihaz Markası');
  await phone.press('OSTRA365');
  await phone.press('Cihaz Modeli');
  await phone.press('4G');
  await phone.press('DEVAM');

  await phone.press('OS4-10417');
  await phone.type('İsim giriniz', 'Atölye');
  await phone.press('DEVAM');
  await phone.type('Tuş Takımı Şifresi Giriniz', '2468');
  await phone.press('DEVAM');
  await phone.see('Şifreyi Tekrar Girin');
  await phone.type('Tuş Takımı Şifresi Giriniz', '2468');
  await phone.press('DEVAM');
  // The panel needs a moment after it has named its networks.
  await phone.press('Yakamoz Ofis');
  await phone.press('Komşu Kafe');
  await phone.press('Ethernet Bağlantısı');
  await phone.press('DEVAM');
  await phone.press('Akıllı Panel');
  await phone.press('DEVAM');
  await phone.press('ONAYLA');
  await phone.see('Cihaz Eklendi');
});
