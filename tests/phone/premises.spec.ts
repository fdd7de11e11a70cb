/*
 * Walks through the premises of one customer in the phone app: the map for a new premise, a
 * document that is downloaded and opened elsewhere, and a photo that is uploaded. Each press needs
 * the page that the one before it opened, so the steps cannot be reordered.
 */
import { expect } from '../app';
import { test } from './phone';

test('a premise with its devices and documents, and the map for a new one', async ({ phone, sandbox }) => {
  await phone.signIn();
  await phone.press('Müşteriler');
  await phone.press('Nazlı Çelebioğlu');
  await phone.press('Mekanlar');
  await phone.press('YENI MEKAN EKLE');
  await phone.pressMap(100, 300);
  await phone.pressMap(100, 250, 'pin');
  await expect.poll(() => sandbox.requests('/v1/geocode/40.75/29.1')).toHaveLength(1);
  await phone.press('DEVAM ET');
  await phone.see('Adres Adı');
  expect(phone.maps(), 'A covered map must be unmounted, as it leaks memory').toEqual([]);
  await phone.back();
  await phone.see('DEVAM ET');
  await phone.back();

  await phone.press('Yakamoz Pastanesi Merkez');
  await phone.press('Cihazlar');
  await phone.see('Alarm Paneli');
  await phone.press('Belgeler');
  await phone.press('Kat planı');
  await phone.press('İndir');
  await phone.press('DOSYAYI AÇ');
  // The file name arrives percent-encoded, with ı as %C4%B1, and under the scheme that
  // `contentUri` puts in place of file.
  expect(phone.openedElsewhere).toEqual([expect.stringMatching(/^content:.*\/Kat%20plan%C4%B1\.png$/)]);
  await phone.back();
  await phone.press('Geri');

  await phone.press('YENİ BELGE EKLE');
  await phone.press('FOTOĞRAF ÇEK');
  await phone.type('Belge Adı', 'Pano');
  await phone.press('YÜKLE');
  await phone.see('Yeni Dosya Eklendi');
  // The first request under this path is skipped, because the download came before the upload.
  const [, upload] = await sandbox.requests('/v1/files');
  expect(upload.body).toMatchObject({ name: 'Pano', content: 'AAAA' });
});
