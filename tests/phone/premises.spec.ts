import { test } from './phone';

test('a premise with its tabs', async ({ phone }) => {
  await phone.signIn();
  await phone.press('Müşteriler');
  await phone.press('Nazlı Çelebioğlu');
  await phone.press('Mekanlar');
  await phone.press('Yakamoz Pastanesi Merkez');
  await phone.press('Cihazlar');
  await phone.see('Alarm Paneli');
  await phone.press('Belgeler');
  await phone.press('Kat planı');
  await phone.see('İndir');
  await phone.press('Geri');
  await phone.press('YENİ BELGE EKLE');
  await phone.see('FOTOĞRAF ÇEK');
});
