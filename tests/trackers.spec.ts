/*
 * Walks the device wizard for one vehicle tracker, from the customer's premise to the stored
 * record. On the way it provokes an unknown mail address, a refused vehicle request and an empty
 * vehicle list, and recovers from each within the same wizard run. The final checks compare the
 * stored device with what was typed and picked.
 */
import { expect, stored, test } from './app';
import { answer, choose, openDevices, press, sheet } from './steps';

test('a vehicle from the provider’s account is added as a device, even without a driver and a number', async ({
  openApp,
  page,
  sandbox,
}) => {
  // Checks the text before pressing, since `answer` returns only once the sheet is gone and can no
  // longer be read.
  const dismiss = async (said: string, button: string) => {
    await expect(sheet(page)).toContainText(said);
    await answer(page, button);
  };
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await press(page, 'YENİ CİHAZ EKLE');
  await press(page, 'BAŞLA');
  await choose(page, 'Cihaz Tipi', 'Araç Takip Sistemi');
  await page.getByLabel('Seri Numarası').fill('77');
  await press(page, 'DEVAM');
  await choose(page, 'Cihaz Markası', 'MERIDEX');
  await choose(page, 'Cihaz Modeli', 'Meridex');
  await press(page, 'DEVAM');

  const address = page.getByLabel('Mail Adresi');
  await address.fill('kimse@posta.example');
  await press(page, 'DEVAM');
  await dismiss('Bir hata meydana geldi', 'KAPAT');
  // Mixed case and the Turkish capital İ must not keep the account from being found.
  await address.fill('NAZLİ.Celebioglu@posta.example');

  const vehicles = { path: '*/get_mobiles' };
  const refusal = { success: false, message: { tr: 'Sağlayıcı kapalı', en: 'The provider is closed' } };
  // Prepared replies count for one request each, so the second TEKRAR DENE gets the sandbox's own
  // list.
  await sandbox.replyWith({ request: vehicles, reply: { body: refusal }, times: 1 });
  await press(page, 'DEVAM');
  await dismiss('Sağlayıcı kapalı', 'TAMAM');
  await expect(page.getByText('İşlem Yapılamadı.')).toBeVisible();
  const none = { success: true, data: { result: [] } };
  await sandbox.replyWith({ request: vehicles, reply: { body: none }, times: 1 });
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('cihaz bulunamadı')).toBeVisible();
  await press(page, 'TEKRAR DENE');

  await page.getByText('Yedek Araç', { exact: true }).click();
  await press(page, 'DEVAM');
  await page.getByLabel('Cihaz Kullanıcısı').fill('Ali');
  await press(page, 'DEVAM');
  await page.getByRole('checkbox').click();
  await press(page, 'DEVAM');
  await press(page, 'ONAYLA');
  await press(page, 'MÜŞTERİ DETAYI');

  // Waiting for the listed name ensures the device is saved before the store is read.
  await expect(page.getByText('Yedek Araç')).toBeVisible();
  const [tracker] = await stored(page, 'DEVICE', { name: 'Yedek Araç' });
  expect(tracker).toMatchObject({
    type: 'MOBILE_TRACKING',
    vendor: 'MERIDEX',
    model: 'MERIDEX',
    serial: '77',
  });
  // Unlike `toMatchObject` above, `toEqual` also fails on additional keys.
  expect(tracker.config).toEqual({ module_serial: '', driver: 'Ali' });
});
