import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test } from './app';
import {
  channel,
  connected,
  finish,
  firstPhase,
  install,
  listening,
  mac,
  registerDevice,
  report,
  reportUnseen,
  walkToLastPhase,
} from './cameraSteps';
import {
  addDevice,
  answer,
  beginWizard,
  button,
  choose,
  goBackTo,
  loseReply,
  openDevices,
  press,
  pressThrough,
  sheet,
  startDevice,
  startEditing,
} from './steps';

const fill = (page: Page, field: string, text: string) => page.getByLabel(field, { exact: true }).fill(text);

const premise = 'Yakamoz Pastanesi Merkez';

async function addBy(page: Page, method: string) {
  await page.getByRole('radio', { name: method }).click();
  await press(page, 'DEVAM');
}

async function startCamera(page: Page, method: string) {
  await startDevice(page, premise, 'IP Kamera');
  await addBy(page, method);
}

test('a camera by cable: its status survives a dropped realtime connection, and going back to earlier phases', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startCamera(page, 'Korvane Firmware');
  await registerDevice(page, 'DAHUA', 'Dahua-xx001');
  // The network is away when the browser downloads the realtime library.
  await page.route('**/ably-*.js', (route) => route.abort(), { times: 1 });
  await walkToLastPhase(page);
  await listening(sandbox, [channel]);

  const renew = await sandbox.hold({ path: '*/ably/token*' });
  await sandbox.post('/realtime/expire');
  await report(sandbox, { success: true });
  await renew();
  await connected(page);

  await page.goBack();
  await firstPhase(page);
  await press(page, 'GERİ');
  await press(page, 'DEVAM');
  await walkToLastPhase(page);
  await connected(page);
  await press(page, 'DEVAM');

  const { device, packages } = await finish(page, 'Kamera');
  expect(device).toMatchObject({
    type: 'IPC',
    vendor: 'DAHUA',
    serial: '77',
    config: { module_serial: mac.toLowerCase() },
  });
  expect(packages).toMatchObject([{ status: 'PENDING', devicePackage: { type: 'IPC' } }]);
  expect(await sandbox.requests('/ivideon/servers')).toHaveLength(1);
});

test('a camera over Wi-Fi connects by a QR code, and the installer can give up and begin again', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startCamera(page, 'Korvane Firmware');
  await choose(page, 'Bağlantı Yöntemi', 'Kablosuz Bağlantı (WiFi)');
  await registerDevice(page, 'UNIVIEW', 'Uniview-xx001');
  await press(page, 'DEVAM');
  await fill(page, 'Ağ Adı', 'Ev');
  await press(page, 'DEVAM');
  await answer(page, 'KAPAT');
  await fill(page, 'Parola', 'çok gizli');
  await sandbox.replyWith({ request: { path: '*/get_qr_code/*' }, reply: { status: 503 }, times: 1 });
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
  const opened = page.waitForEvent('websocket');
  await press(page, 'DEVAM');
  await expect(page.getByText('QR kodu')).toBeVisible();
  const [, { path, body }] = await sandbox.requests('/get_qr_code/');
  expect([path, body]).toEqual([
    expect.stringMatching(`/${channel}$`),
    { wifi: 'Ev', password: 'çok gizli' },
  ]);

  await listening(sandbox, [channel]);
  await press(page, 'DEVAM');
  await report(sandbox, { success: true });
  await connected(page);

  // With another password the camera has to connect again. A repeated report of the first connection doesn't count.
  await page.goBack();
  await press(page, 'DEVAM');
  await fill(page, 'Parola', 'eski');
  await reportUnseen(await opened, sandbox, { success: true });
  for (let phase = 2; phase < 4; phase++) await button(page, 'DEVAM').click();
  const backToNetwork = async () => {
    await press(page, 'GERİ');
    await expect(page.getByText('QR kodu')).toBeVisible();
    await press(page, 'GERİ');
  };
  await backToNetwork();

  // The camera connects while the installer is in an earlier phase, and reports that only once. The report counts for
  // this network, also after another change of its password, but for no other network.
  await reportUnseen(await opened, sandbox, { success: true });
  await fill(page, 'Ağ Adı', 'Bahçe');
  for (let phase = 2; phase < 4; phase++) await button(page, 'DEVAM').click();
  await backToNetwork();
  await fill(page, 'Ağ Adı', 'Ev');
  await fill(page, 'Parola', 'yeni');
  for (let phase = 2; phase < 4; phase++) await button(page, 'DEVAM').click();
  await connected(page);
  await report(sandbox, { success: false });
  await press(page, 'VAZGEÇ');
  await listening(sandbox, []);
  await press(page, 'BAŞLA');
  await choose(page, 'Cihaz Tipi', 'IP Kamera');
});

/** Chooses a camera of the camera server, and continues to its package. */
async function describeServerCamera(page: Page) {
  await answer(page, 'DEVAM');
  await page.getByRole('radio', { name: 'Arka Kapı' }).click();
  await press(page, 'DEVAM');
  await choose(page, 'Kamera Markası', 'HALDEN');
  await choose(page, 'Kamera Modeli', 'HN-XX1');
  await choose(page, 'Alan Seçiniz', 'Salon');
  await press(page, 'DEVAM');
}

test('a camera is never taken for another one of the same name that was registered or sent before', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startCamera(page, 'Korvane Firmware');
  await registerDevice(page, 'DAHUA', 'Dahua-xx001');
  await install(page, sandbox, false);
  await press(page, 'VAZGEÇ');

  await beginWizard(page, 'IP Kamera');
  await addBy(page, 'Korvane Server');
  await describeServerCamera(page);
  const pack = page.getByRole('checkbox', { name: 'Kamera', exact: true });
  await pack.click();
  await press(page, 'DEVAM');
  const creation = page.waitForRequest('**/with-customer-device');
  await page.route('**/with-customer-device', (route) => route.abort(), { times: 1 });
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('yapılıp yapılmadığı kontrol edilir');
  await answer(page, 'TAMAM');

  // The backend stores that camera late. The registered one still gets its package.
  await callBackend(page, 'POST', '/devices/with-customer-device', (await creation).postDataJSON());
  const details = page.getByLabel('Kamera Markası');
  const others = page.getByRole('radio', { name: 'Otopark Girişi' });
  await goBackTo(page, [pack, details, others, page.getByRole('radio', { name: 'Korvane Server' })]);
  await addBy(page, 'Korvane Firmware');
  await registerDevice(page, 'UNIVIEW', 'Uniview-xx001');
  await install(page, sandbox, true);
  await press(page, 'DEVAM');
  await finish(page, 'Kamera');
  const [{ body }] = await sandbox.requests('/customerDevicePackage');
  expect(await stored(page, 'CUSTOMERDEVICEPACKAGE', { deviceId: body.deviceId })).toHaveLength(1);
});

/** Chooses the camera that a bridge has found. */
async function chooseCamera(page: Page) {
  await page.getByRole('radio', { name: 'IPC-Depo' }).click();
  await press(page, 'DEVAM');
}

/** Fills in the data of a camera at a bridge, except for its area. */
async function describeCamera(page: Page, password: string) {
  await choose(page, 'Kamera Markası', 'DAHUA');
  await choose(page, 'Kamera Modeli', 'DH-XX1');
  await fill(page, 'Kamera Kullanıcı Adı', 'admin');
  await fill(page, 'Kamera Parolası', password);
}

test('a camera that a bridge finds is attached once, with the login that the camera accepts', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startCamera(page, 'Korvane Bridge');
  await choose(page, 'İletişim Cihazı', 'Depo Bridge');
  await sandbox.replyWith({ request: { path: '*/discover_devices/*' }, reply: { status: 500 }, times: 1 });
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('kamera bulunamadı')).toBeVisible();
  await press(page, 'TEKRAR DENE');
  await chooseCamera(page);

  await describeCamera(page, 'wrong');
  await expect(button(page, 'DEVAM')).toBeDisabled();
  await choose(page, 'Alan Seçiniz', 'Salon');
  await press(page, 'DEVAM');
  await expect(page.getByText('Kamera girişi reddetti')).toBeVisible();
  await answer(page, 'TAMAM');
  await press(page, 'VAZGEÇ');
  await fill(page, 'Kamera Parolası', 'right');
  await loseReply(page, '**/add_device/*');
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');

  // The video service has the camera by now. The installer goes back to the choice of the camera during the request.
  const attach = await sandbox.hold({ path: '*/add_device/*' });
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('Kamera ekleniyor...')).toBeVisible();
  await pressThrough(page, 'VAZGEÇ');
  await press(page, 'DEVAM');
  await describeCamera(page, 'right');
  await choose(page, 'Alan Seçiniz', 'Salon');
  await press(page, 'DEVAM');
  await attach();
  await expect(page.getByText('Kamera başarıyla eklendi')).toBeVisible();
  await press(page, 'DEVAM');

  const { device, packages } = await finish(page, 'Kamera');
  expect(await sandbox.requests('/add_device/')).toHaveLength(3);
  expect(packages).toHaveLength(1);
  const [{ id }] = await stored(page, 'DEVICE', { name: 'Depo Bridge' });
  const [area] = await stored(page, 'AREA', { premiseId: device.premiseId, name: 'Salon' });
  const number = expect.stringMatching(/^100-\w+:2$/);
  expect(device.config).toEqual({
    source: 'ivideon',
    module: 'BRIDGE',
    area_id: area.id,
    cam_config: { host: '192.0.2.71', port: '8080', user: 'admin', password: 'right' },
    bridge_id: id,
    module_serial: number,
    ivideon_camera_no: number,
    ivideon_bridge_no: expect.stringMatching(/^100-\w+$/),
  });

  // The bridge still finds the camera.
  await press(page, 'MÜŞTERİ DETAYI');
  await addDevice(page, 'IP Kamera');
  await addBy(page, 'Korvane Bridge');
  await choose(page, 'İletişim Cihazı', 'Depo Bridge');
  await press(page, 'DEVAM');
  await chooseCamera(page);
  await describeCamera(page, 'right');
  await choose(page, 'Alan Seçiniz', 'Salon');
  await pressThrough(page, 'DEVAM');
  await page.getByRole('checkbox', { name: 'Kamera', exact: true }).click();
  await press(page, 'DEVAM');
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('daha önce oluşturulmuş');
  await answer(page, 'TAMAM');
  // Somebody deletes the older device meanwhile.
  await callBackend(page, 'DELETE', `/devices/${device.id}`, {});
  await press(page, 'ONAYLA');
  await press(page, 'MÜŞTERİ DETAYI');
  await expect(page.getByRole('button', { name: /^Kiler/ })).toHaveCount(1);
});

test('a camera whose port the bridge did not find is shown and stored without one', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startCamera(page, 'Korvane Bridge');
  await choose(page, 'İletişim Cihazı', 'Depo Bridge');
  const result = [{ name: 'IPC-Kapı', host: '192.0.2.72', port: null }];
  const body = { success: true, data: { status: { result: { result } } } };
  await sandbox.replyWith({ request: { path: '*/discover_devices/*' }, reply: { body } });
  await press(page, 'DEVAM');
  await page.getByRole('radio', { name: 'IPC-Kapı 192.0.2.72', exact: true }).click();
  await press(page, 'DEVAM');
  await describeCamera(page, 'right');
  await choose(page, 'Alan Seçiniz', 'Salon');
  await expect(page.getByLabel('Kamera Portu')).toHaveValue('');
  await pressThrough(page, 'DEVAM');
  const { device } = await finish(page, 'Kamera');
  expect(device.config.cam_config).toEqual({ host: '192.0.2.72', user: 'admin', password: 'right' });
});

test('a camera of the camera server: its customer first gets a video account', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startDevice(page, 'Ömer Fidanlı Ev', 'IP Kamera', 'Ömer Fidanlı');
  await sandbox.replyWith({ request: { path: '/v1/customers/*' }, reply: { status: 500 }, times: 1 });
  await addBy(page, 'Korvane Server');
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('başarıyla doğrulandı')).toBeVisible();
  expect(await sandbox.requests('/ivideon/user')).toHaveLength(1);
  await describeServerCamera(page);

  const { device, packages } = await finish(page, 'Kamera');
  expect(packages).toHaveLength(1);
  expect(device).toMatchObject({
    model: 'HN-XX1',
    config: { module: 'SERVER', ivideon_camera_no: expect.stringMatching(/^u\w+-pc:3$/) },
  });
});

test('editing a camera’s area changes nothing else in its record, and needs no package', async ({
  openApp,
  page,
}) => {
  await openApp();
  const [{ premiseId }] = await stored(page, 'DEVICE', { name: 'Giriş Kamerası' });
  const devices = await stored(page, 'DEVICE', { premiseId });
  const [area] = await stored(page, 'AREA', { premiseId, name: 'Salon' });
  const { id: deviceId } = devices.find(({ name }) => name === 'Kasa Kamerası');
  const [{ id }] = await stored(page, 'CUSTOMERDEVICEPACKAGE', { deviceId });
  await callBackend(page, 'DELETE', `/customerDevicePackage/${id}`, {});
  await openDevices(page, premise);
  for (const [name, field] of [
    ['Bahçe Kamerası', 'Alan Seçiniz'],
    ['Kasa Kamerası', 'Alan Seçiniz'],
    ['Giriş Kamerası', 'Alan'],
  ]) {
    const before = devices.find((device) => device.name === name);
    await startEditing(page, name);
    await press(page, 'DEVAM');
    await choose(page, field, 'Salon');
    await pressThrough(page, 'DEVAM');
    await press(page, 'ONAYLA');
    if (field === 'Alan') await expect(button(page, 'YENİ CİHAZ EKLE')).toBeVisible();
    else await answer(page, 'KAPAT');
    const [after] = await stored(page, 'DEVICE', { name });
    const config = { ...before.config, area_id: area.id };
    expect(after).toEqual({ ...before, config, updatedAt: expect.anything() });
  }
});
