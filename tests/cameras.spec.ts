/*
 * Installs cameras by cable and over Wi-Fi, and edits the area of existing ones. During an
 * installation the camera's report comes over a realtime channel. The tests interrupt that
 * connection, repeat reports and change the network's data to see which report still counts. The
 * editing test compares whole records from before and after.
 */
import { callBackend, expect, stored, test } from './app';
import {
  channel,
  connected,
  finish,
  firstPhase,
  listening,
  mac,
  registerDevice,
  report,
  reportUnseen,
  startCamera,
  walkToLastPhase,
} from './cameraSteps';
import { answer, button, choose, fillIn, openDevices, press, pressThrough, startEditing } from './steps';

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

  // The new token has to be held back before the old one expires. The report is then sent while
  // the application has no connection, and it is shown only if the application catches up on what
  // it missed.
  const renew = await sandbox.hold({ path: '*/ably/token*' });
  await sandbox.post('/realtime/expire');
  await report(sandbox, { success: true });
  await renew();
  await connected(page);

  // The browser's own way back leaves the phases in one step, from the last to the first.
  await page.goBack();
  await firstPhase(page);
  // This goes back to the form and forward again without a change. It must not register the camera
  // a second time, which the count of requests at the end confirms.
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
  await fillIn(page, 'Ağ Adı', 'Ev');
  // The password is still empty, so the page answers with a message instead of a QR code.
  await press(page, 'DEVAM');
  await answer(page, 'KAPAT');
  await fillIn(page, 'Parola', 'çok gizli');
  await sandbox.replyWith({ request: { path: '*/get_qr_code/*' }, reply: { status: 503 }, times: 1 });
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
  const opened = page.waitForEvent('websocket');
  await press(page, 'DEVAM');
  await expect(page.getByText('QR kodu')).toBeVisible();
  // The first request is the one that got status 503. The second, repeated one must carry the same
  // network and password.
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
  await fillIn(page, 'Parola', 'eski');
  // The new password is typed but not confirmed yet when the repeated report arrives. It belongs
  // to the connection with the earlier password.
  await reportUnseen(await opened, sandbox, { success: true });
  // Two clicks lead from the network's data (phase 2) over the QR code (phase 3) to the last
  // phase.
  for (let phase = 2; phase < 4; phase++) await button(page, 'DEVAM').click();
  // The way back in the same two steps. Waiting for the QR code in between keeps the second click
  // from coming too early.
  const backToNetwork = async () => {
    await press(page, 'GERİ');
    await expect(page.getByText('QR kodu')).toBeVisible();
    await press(page, 'GERİ');
  };
  await backToNetwork();

  // The camera connects while the installer is in an earlier phase, and reports that only once. The report counts for
  // this network, also after another change of its password, but for no other network.
  await reportUnseen(await opened, sandbox, { success: true });
  await fillIn(page, 'Ağ Adı', 'Bahçe');
  for (let phase = 2; phase < 4; phase++) await button(page, 'DEVAM').click();
  await backToNetwork();
  await fillIn(page, 'Ağ Adı', 'Ev');
  await fillIn(page, 'Parola', 'yeni');
  for (let phase = 2; phase < 4; phase++) await button(page, 'DEVAM').click();
  // Nothing was reported since the return to the first network, so this success is the one that
  // arrived in the earlier phase.
  await connected(page);
  await report(sandbox, { success: false });
  await press(page, 'VAZGEÇ');
  // Giving up must also end the listening, or a later report could reach an installation that no
  // longer exists.
  await listening(sandbox, []);
  await press(page, 'BAŞLA');
  await choose(page, 'Cihaz Tipi', 'IP Kamera');
});

test('editing a camera’s area changes nothing else in its record, and needs no package', async ({
  openApp,
  page,
}) => {
  await openApp();
  const [{ premiseId }] = await stored(page, 'DEVICE', { name: 'Giriş Kamerası' });
  // All records are read before the first edit, as they are what the results are compared with.
  const devices = await stored(page, 'DEVICE', { premiseId });
  const [area] = await stored(page, 'AREA', { premiseId, name: 'Salon' });
  const { id: deviceId } = devices.find(({ name }) => name === 'Kasa Kamerası');
  const [{ id }] = await stored(page, 'CUSTOMERDEVICEPACKAGE', { deviceId });
  // This camera loses its package, so the loop also covers a device that has none.
  await callBackend(page, 'DELETE', `/customerDevicePackage/${id}`, {});
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  // The label of the area's field differs between the cameras' forms, and so does the end of the
  // editing, which is why the loop asks for the field again below.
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
    // The expected record is the old one with a new area. `toEqual` thus also notices a
    // configuration key that the editing dropped or altered; just the time of the change may
    // differ.
    const config = { ...before.config, area_id: area.id };
    expect(after).toEqual({ ...before, config, updatedAt: expect.anything() });
  }
});
