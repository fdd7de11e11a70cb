/*
 * Opens devices of one premise and checks their details, their tabs and how they cope with failed,
 * late or outdated data. The shared beforeEach has already opened the list of devices, so a reply
 * that a test replaces or holds affects what it opens or reloads afterwards. Most tests open a
 * device from that list and return to it with Geri.
 */
import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test } from './app';
import { button, openDevices, press, sheet, showTab, startEditing } from './steps';

/**
 * Keeps the visible matches only, because the same text may also be present in a tab that isn't
 * shown, and an assertion on two matches would fail.
 */
const visible = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('visible=true');

/**
 * The name has to stand at the start and be followed by ID:, so a button that merely contains it
 * elsewhere isn't matched. It goes into the pattern as it is and must not contain special
 * characters.
 */
const open = (page: Page, device: string) =>
  page.getByRole('button', { name: new RegExp(`^${device} ?ID:`) }).click();

test.beforeEach(async ({ openApp, page }) => {
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
});

const panelTabs = ['Bölümler', 'Bölgeler', 'Çıkışlar', 'Kullanıcılar'];

test('every type of device opens with its own details and tabs', async ({ page }) => {
  const tabBar = ['Ana Sayfa', 'Müşteriler', 'Teknik Servisler', 'Sinyaller'];
  // Each row gives the name, the brand with the model, a text from the details and then the extra
  // tabs. Bridge has none of these, so just the two common tabs are expected.
  for (const [device, brandAndModel, text, ...tabs] of [
    ['Alarm Paneli', 'BOSCH AMAX 4000', 'Hırsız Alarm Paneli', ...panelTabs],
    ['Kartlı Geçiş', 'HALDEN HN-AC2', 'İletişim Modülü', ...panelTabs],
    ['IO Modülü', 'DRAVEL IO-8', 'İletişim Modülü', ...panelTabs],
    ['Akıllı Panel', 'OSTRA365 4G', 'Akıllı Hırsız Alarm Paneli', 'Sensörler'],
    ['Kayıt Cihazı', 'HALDEN HN-16C1A-LRU', 'Cihaz ID No', 'Kanallar', 'Diskler'],
    ['Kat Switch', 'HALDEN HN-SW2008PM-140', 'Cihaz Mac Adresi', 'Portlar'],
    ['Bridge', 'KORVANE Bridge', 'Korvane Bridge'],
    ['Servis Aracı', 'MERIDEX MERIDEX', 'Kemal Yolcu'],
    ['Bahçe Kamerası', 'DAHUA DH-XX1', 'Bridge'],
    ['Soğuk Oda Sensörü', 'KORVANE TH-1', 'IoT'],
    ['Yangın Paneli', 'GLOBAL Gekko', 'Yangın Alarm Sistemi'],
    ['Gateway', 'KORVANE Gateway 1', 'Korvane Gateway'],
  ]) {
    await open(page, device);
    // A list compares number and order, so a surplus tab fails too. The first tab's text joins
    // both parts without a space, as in Alarm PaneliBOSCH AMAX 4000.
    await expect(page.getByRole('tab').locator('visible=true')).toHaveText([
      device + brandAndModel,
      'Sinyaller',
      ...tabs,
      ...tabBar,
    ]);
    await expect(visible(page, text)).toBeVisible();
    await press(page, 'Geri');
  }
});

test('a failed reload leaves the device on the other tabs; a successful one updates every tab', async ({
  page,
  sandbox,
}) => {
  const request = { path: '/v1/devices/*' };
  await open(page, 'Alarm Paneli');
  await showTab(page, 'Çıkışlar');
  await sandbox.replyWith({ request, reply: { status: 500 }, times: 1 });
  await press(page, 'Yenile');
  await expect(page.getByText('Çıkış Detaylarına Ulaşılamadı.')).toBeVisible();
  await showTab(page, 'Bölümler');
  await expect(visible(page, 'Zemin Kat')).toBeVisible();

  // The last part of the recorded path is the id of the open device, which the made-up reply needs
  // to pass for the same one.
  const [{ path }] = await sandbox.requests('/v1/devices/');
  const changed = {
    id: path.split('/').pop(),
    name: 'Çatı Alarmı',
    config: { io: null, partitions: { 1: { name: 'Çatı' } } },
  };
  const body = { success: true, data: { result: [changed] } };
  await sandbox.replyWith({ request, reply: { body }, times: 1 });
  await press(page, 'Yenile');
  await expect(visible(page, 'Çatı')).toBeVisible();
  await showTab(page, 'Alarm Paneli BOSCH AMAX 4000');
  await expect(visible(page, 'Çatı Alarmı')).toBeVisible();
});

test('a camera shows the name of its bridge as loading, unless the bridge was deleted', async ({
  page,
  sandbox,
}) => {
  const loading = page.getByText('yükleniyor...');
  // After a 500 the bridge may still exist, so the loading text stays. A 404 means that it is
  // gone, and the text has to disappear.
  for (const [status, visible] of [
    [500, true],
    [404, false],
  ] as const) {
    const letGo = await sandbox.hold({ path: '/v1/devices/*' }, { status });
    await open(page, 'Bahçe Kamerası');
    await expect(loading).toBeVisible();
    await letGo();
    await expect(loading).toBeVisible({ visible });
    await press(page, 'Geri');
  }
});

test('the edit of a device that a colleague has deleted says so', async ({ page }) => {
  const [{ id }] = await stored(page, 'DEVICE', { name: 'Kasa Kamerası' });
  await callBackend(page, 'DELETE', `/devices/${id}`, {});
  await startEditing(page, 'Kasa Kamerası');
  await expect(page.getByText('Bu kayıt silinmiş.')).toBeVisible();
  await expect(button(page, 'Yenile')).toHaveCount(0);
  await press(page, 'VAZGEÇ');
  await expect(visible(page, 'Kayıt Cihazı')).toBeVisible();
  await expect(page.getByText('Kasa Kamerası')).toHaveCount(0);
});

test('DEVAM is disabled for a device with nothing more to edit, but still warns of a blank field', async ({
  page,
}) => {
  await startEditing(page, 'Yangın Paneli');
  await expect(button(page, 'DEVAM')).toBeDisabled();
  // A single space counts as blank. It makes the disabled button respond again, so that the press
  // can bring up the warning.
  await page.getByLabel('Cihaz Adı').fill(' ');
  await press(page, 'DEVAM');
  await expect(sheet(page)).toContainText('tüm alanları doldurun');
});

test('a late reply to a reload changes nothing when another device is open', async ({ page, sandbox }) => {
  await open(page, 'Kayıt Cihazı');
  await expect(visible(page, 'Cihaz ID No')).toBeVisible();
  const letGo = await sandbox.hold({ path: '/v1/devices/*' });
  const late = page.waitForResponse(/\/v1\/devices\//);
  await press(page, 'Yenile');
  await press(page, 'Geri');
  await open(page, 'Depo Kaydı');
  await showTab(page, 'Kanallar');
  await letGo();
  // Waits until the late reply has arrived in full; otherwise the checks could pass before it had
  // any chance to change the page. A ninth channel would come from the first device.
  await (await late).finished();
  await expect(visible(page, '8. Kanal')).toBeVisible();
  await expect(page.getByText('9. Kanal')).toBeHidden();
});
