/*
 * Adds fire panels through the wizard: a panel is connected through a gateway, given loops and
 * detectors, and stored. wirePanel brings each test to the page from which DEVAM sends the
 * connection request. From there the tests refuse, hold or release replies of the gateway and
 * check that the installer can try again, go back or leave. The first test also follows the panel
 * into the backend.
 */
import type { Page } from '@playwright/test';
import { expect, stored, test } from './app';
import { answer, choose, press, pressThrough, sheet, showTab, startDevice, type } from './steps';

/** Saves the item of the open sheet, and closes the message that follows. */
async function saveItem(page: Page, message: string) {
  await press(page, 'KAYDET');
  // The message is checked before it is closed, so a save that was refused can't pass unnoticed.
  await expect(sheet(page)).toContainText(message);
  await answer(page, 'KAPAT');
}

/** Begins to add a fire panel, up to the picture of its wiring. */
async function wirePanel(page: Page, model: string) {
  await startDevice(page, 'Yakamoz Pastanesi Merkez', 'Yangın Alarm Sistemi');
  await choose(page, 'Cihaz Markası', 'GLOBAL');
  await choose(page, 'Cihaz Modeli', model);
  // This gateway is at another premise of the customer.
  await choose(page, 'İletişim Modülü', 'Santral');
  // The number is text: its leading zero has to survive up to the request and the stored panel,
  // both of which are compared with 012.
  await type(page, 'Panel No', '012');
  await press(page, 'DEVAM');
  await answer(page, 'DEVAM');
  await press(page, 'DEVAM');
  await expect(page.getByText('Bağlantı Şekli')).toBeVisible();
}

const adding = { path: '*/nexlane/add_device/*' };
/**
 * The failure is told by the body alone, with the reason in two languages. The page must therefore
 * look at success and not just at the status of the reply.
 */
const refusal = { success: false, message: { tr: 'Gateway yanıt vermiyor', en: 'The gateway is silent' } };

test('a fire panel is connected at the second attempt, and stored with its loops', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await wirePanel(page, 'Juno-Net');
  // Refuses the first attempt only, so that TEKRAR DENE can succeed. The retry starts again at the
  // required components, hence the walk through the pages with DEVAM.
  await sandbox.replyWith({ request: adding, reply: { body: refusal }, times: 1 });
  await press(page, 'DEVAM');
  await expect(page.getByText('Cihaz bağlantısı yapılamadı.')).toBeVisible();
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('Gerekli Bileşenler')).toBeVisible();
  await pressThrough(page, 'DEVAM');
  const connected = page.getByText('Cihazınız başarılı bir şekilde bağlandı.');
  await expect(connected).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Bağlantı Şekli')).toBeVisible();
  await press(page, 'DEVAM');
  await expect(connected).toBeVisible();
  // Skips the first request, which was refused, and looks at the one that made the connection.
  const [, { path, body }] = await sandbox.requests('/nexlane/');
  const [gateway] = await stored(page, 'DEVICE', { name: 'Santral' });
  expect(path).toContain(gateway.id);
  expect(body).toEqual({ device_type: 'FIRE', brand: 'GLOBAL', model: 'Juno-Net', panel_number: '012' });
  await press(page, 'DEVAM');

  await press(page, 'LOOP EKLE');
  await choose(page, 'Loop No', 'Loop 2');
  await type(page, 'Loop Adı', 'Bodrum');
  await saveItem(page, 'Yeni loop eklendi');
  await press(page, 'DEVAM');
  await press(page, 'DEDEKTÖR EKLE');
  await choose(page, 'Bağlı Loop No', 'Loop 2');
  await choose(page, 'Dedektör Adresi', 'Dedektör 125');
  await type(page, 'Dedektör Adı', 'Kazan');
  await choose(page, 'Dedektör Tipi', 'Flaşörlü siren');
  await choose(page, 'İlişkili Alan', 'Salon');
  await saveItem(page, 'Yeni Dedektör eklendi');

  // The detector is still there after going back to the loops.
  await press(page, 'GERİ');
  await press(page, 'DEVAM');
  await page.getByText('Dedektör 125').click();
  await expect(page.getByLabel('Dedektör Adı')).toHaveValue('Kazan');
  // Moves the detector from address 125 to 001, which has to be confirmed with EVET. The old row
  // must vanish afterwards, or the detector would have been copied instead of moved.
  await choose(page, 'Dedektör Adresi', 'Dedektör 001');
  await press(page, 'KAYDET');
  await press(page, 'EVET');
  await expect(sheet(page)).toContainText('Dedektör bilgileri kaydedildi');
  await answer(page, 'KAPAT');
  await expect(page.getByText('Dedektör 125')).toBeHidden();
  await press(page, 'DEVAM');

  await page.getByRole('checkbox').click();
  await press(page, 'DEVAM');
  await press(page, 'ONAYLA');
  await press(page, 'MÜŞTERİ DETAYI');
  await expect(page.getByText('Kiler')).toBeVisible();
  const [panel] = await stored(page, 'DEVICE', { name: 'Kiler' });
  expect(panel).toMatchObject({ type: 'FIRE', vendor: 'GLOBAL', model: 'Juno-Net', serial: '77' });
  // The serial of the module is the one in the gateway's configuration, although the gateway
  // stands at another premise. The number of loops is 1 because it counts them; the loop itself
  // has number 2.
  expect(panel.config).toMatchObject({
    module_serial: gateway.config.module_serial,
    number_of_loops: 1,
    panel_no: '012',
  });
  const [loop] = panel.config.loops;
  expect(loop).toMatchObject({ name: 'Bodrum', loop_no: 2 });
  // The array has 125 places, and address 001 is its entry 0. That is where the detector has to be
  // after its move.
  expect(loop.detectors).toHaveLength(125);
  expect(loop.detectors[0]).toMatchObject({ name: 'Kazan', type: 'flasher-siren', area_name: 'Salon' });
});

test('a late reply to an abandoned connection opens nothing; a failed removal is shown with its reason', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await wirePanel(page, 'Gekko');
  // The hold and the wait for the reply are both set before the press, since either could miss the
  // request otherwise.
  const letGo = await sandbox.hold(adding);
  const answered = page.waitForResponse((reply) => reply.url().includes('/nexlane/'));
  await press(page, 'DEVAM');
  await press(page, 'GERİ');
  await letGo();
  // The reply has fully arrived by now, so the check below shows that it didn't open the connected
  // page after the installer had gone back.
  await (await answered).finished();
  await expect(page.getByText('Bağlantı Şekli')).toBeVisible();
  await press(page, 'DEVAM');
  await expect(page.getByText('Cihazınız başarılı bir şekilde bağlandı.')).toBeVisible();

  // Has no limit on its uses, so a repeated removal would be refused as well.
  await sandbox.replyWith({ request: { path: '*/remove_device/*' }, reply: { body: refusal } });
  await press(page, 'CİHAZ BAĞLANTISINI SİL');
  await press(page, 'CİHAZI SİL');
  await expect(sheet(page)).toContainText('Gateway yanıt vermiyor');
  await answer(page, 'TAMAM');
  await expect(page.getByRole('tab', { name: 'Mekanlar' })).toBeVisible();
});

test('the installer can leave while a connection is being removed', async ({ openApp, page, sandbox }) => {
  await openApp();
  await wirePanel(page, 'Gekko');
  await press(page, 'DEVAM');
  const letGo = await sandbox.hold({ path: '*/remove_device/*' });
  await press(page, 'CİHAZ BAĞLANTISINI SİL');
  await press(page, 'CİHAZI SİL');
  await press(page, 'GERİ');
  await page.getByRole('button', { name: 'Yakamoz Pastanesi Merkez' }).click();
  await expect(page.getByText('Adres Tipi')).toBeVisible();
  // Listens before the release, while the installer is already on the page of the premise. The
  // late reply must not take them away from it: the devices can still be opened there.
  const answered = page.waitForResponse((reply) => reply.url().includes('/nexlane/'));
  await letGo();
  await answered;
  await showTab(page, 'Cihazlar');
  await expect(page.getByText('YENİ CİHAZ EKLE')).toBeVisible();
});
