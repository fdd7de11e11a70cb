/*
 * Adds IP cameras through a bridge or the camera server, and compares what is stored with what the
 * installer chose. Requests are refused, dropped or held back while the installer goes back and
 * tries again. Counts of requests, records and list entries then reveal a camera that was created
 * twice or mistaken for another. The helpers each fill in one part of the wizard, so a test has to
 * call them in the wizard's order.
 */
import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test } from './app';
import { addBy, finish, install, registerDevice, startCamera } from './cameraSteps';
import {
  addDevice,
  answer,
  beginWizard,
  button,
  choose,
  fillIn,
  goBackTo,
  loseReply,
  press,
  pressThrough,
  sheet,
  startDevice,
} from './steps';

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
  // The first camera reports a failure and is given up. It stays behind as a registered device
  // without a package.
  await install(page, sandbox, false);
  await press(page, 'VAZGEÇ');

  await beginWizard(page, 'IP Kamera');
  await addBy(page, 'Korvane Server');
  await describeServerCamera(page);
  const pack = page.getByRole('checkbox', { name: 'Kamera', exact: true });
  await pack.click();
  await press(page, 'DEVAM');
  // The wait begins before the click, because a request that is sent earlier would be missed. Its
  // body is needed below to store the same camera late.
  const creation = page.waitForRequest('**/with-customer-device');
  // The request is aborted in the browser and doesn't reach the backend. The application can't
  // tell this from a lost reply, so it has to announce a check.
  await page.route('**/with-customer-device', (route) => route.abort(), { times: 1 });
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('yapılıp yapılmadığı kontrol edilir');
  await answer(page, 'TAMAM');

  // The backend stores that camera late. The registered one still gets its package.
  await callBackend(page, 'POST', '/devices/with-customer-device', (await creation).postDataJSON());
  const details = page.getByLabel('Kamera Markası');
  const others = page.getByRole('radio', { name: 'Otopark Girişi' });
  // The stops on the way back, the latest first: package, details, choice of the camera, way of
  // connecting.
  await goBackTo(page, [pack, details, others, page.getByRole('radio', { name: 'Korvane Server' })]);
  await addBy(page, 'Korvane Firmware');
  await registerDevice(page, 'UNIVIEW', 'Uniview-xx001');
  await install(page, sandbox, true);
  await press(page, 'DEVAM');
  await finish(page, 'Kamera');
  // Several devices share one name here, so a search by name could return the wrong one. The id
  // comes from the package request that the application sent itself.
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
  await fillIn(page, 'Kamera Kullanıcı Adı', 'admin');
  await fillIn(page, 'Kamera Parolası', password);
}

test('a camera that a bridge finds is attached once, with the login that the camera accepts', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startCamera(page, 'Korvane Bridge');
  await choose(page, 'İletişim Cihazı', 'Depo Bridge');
  // Three searches follow. The first gets this status 500, the second finds no camera, and the
  // third lists the one that is chosen.
  await sandbox.replyWith({ request: { path: '*/discover_devices/*' }, reply: { status: 500 }, times: 1 });
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('kamera bulunamadı')).toBeVisible();
  await press(page, 'TEKRAR DENE');
  await chooseCamera(page);

  await describeCamera(page, 'wrong');
  // The area is still missing, which is why `describeCamera` leaves it out: the form must not
  // continue without it.
  await expect(button(page, 'DEVAM')).toBeDisabled();
  await choose(page, 'Alan Seçiniz', 'Salon');
  await press(page, 'DEVAM');
  await expect(page.getByText('Kamera girişi reddetti')).toBeVisible();
  await answer(page, 'TAMAM');
  // Giving up the refused attempt leads back to the form, which keeps its other values: just the
  // password is typed again.
  await press(page, 'VAZGEÇ');
  await fillIn(page, 'Kamera Parolası', 'right');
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
  // The reply arrives after the same camera was chosen and described again. The page has to take
  // it as the answer to this second attempt too.
  await attach();
  await expect(page.getByText('Kamera başarıyla eklendi')).toBeVisible();
  await press(page, 'DEVAM');

  const { device, packages } = await finish(page, 'Kamera');
  // The three requests are the one with the wrong password, the one whose reply got lost, and the
  // held retry. Sending the form again during the retry must not add a fourth.
  expect(await sandbox.requests('/add_device/')).toHaveLength(3);
  expect(packages).toHaveLength(1);
  const [{ id }] = await stored(page, 'DEVICE', { name: 'Depo Bridge' });
  const [area] = await stored(page, 'AREA', { premiseId: device.premiseId, name: 'Salon' });
  // One pattern serves two fields. It is the form of the bridge's number, followed by ":2" for the
  // camera: "100-ab1:2" would match, "100-ab1" would not.
  const number = expect.stringMatching(/^100-\w+:2$/);
  // `toEqual` compares the whole object, so a further key with a value would fail as well.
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
  // One entry means that the deleted camera has left the list and the new one was created once.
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
  // The bridge reports the port as null. It must not turn up as text in the list or the form, nor
  // as a value in the stored record.
  const result = [{ name: 'IPC-Kapı', host: '192.0.2.72', port: null }];
  const body = { success: true, data: { status: { result: { result } } } };
  await sandbox.replyWith({ request: { path: '*/discover_devices/*' }, reply: { body } });
  await press(page, 'DEVAM');
  // The exact name leaves no room for anything after the address, such as a colon or "null".
  await page.getByRole('radio', { name: 'IPC-Kapı 192.0.2.72', exact: true }).click();
  await press(page, 'DEVAM');
  await describeCamera(page, 'right');
  await choose(page, 'Alan Seçiniz', 'Salon');
  await expect(page.getByLabel('Kamera Portu')).toHaveValue('');
  await pressThrough(page, 'DEVAM');
  const { device } = await finish(page, 'Kamera');
  // The stored configuration has no `port` key at all: a null there would fail this comparison.
  expect(device.config.cam_config).toEqual({ host: '192.0.2.72', user: 'admin', password: 'right' });
});

test('a camera of the camera server: its customer first gets a video account', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startDevice(page, 'Ömer Fidanlı Ev', 'IP Kamera', 'Ömer Fidanlı');
  // The first look at the customer fails. The retry must continue from there and still ask for one
  // video account, which the count of requests below confirms.
  await sandbox.replyWith({ request: { path: '/v1/customers/*' }, reply: { status: 500 }, times: 1 });
  await addBy(page, 'Korvane Server');
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('başarıyla doğrulandı')).toBeVisible();
  expect(await sandbox.requests('/ivideon/user')).toHaveLength(1);
  await describeServerCamera(page);

  // The list that shows whether the camera is installed already doesn't load again.
  const devices = { path: '/v1/queries', body: { model: 'DEVICE' } };
  // This query stays without a reply. `finish` waits for the success message, so it passes only if
  // that message doesn't depend on the list.
  await sandbox.replyWith({ request: devices, reply: { none: true }, times: 1 });
  const { device, packages } = await finish(page, 'Kamera');
  expect(packages).toHaveLength(1);
  expect(device).toMatchObject({
    model: 'HN-XX1',
    config: { module: 'SERVER', ivideon_camera_no: expect.stringMatching(/^u\w+-pc:3$/) },
  });
});
