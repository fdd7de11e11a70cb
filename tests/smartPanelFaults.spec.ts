/*
 * Browser tests of adding a smart panel while the panel, the backend or the connection fails. The
 * mishaps of a panel are registered with the sandbox through `fail` and take effect at the named
 * commands, while failures of the backend are set up with `sandbox.hold`, `sandbox.replyWith` or a
 * route. The tests then walk through the installation: connection, name, code, network, package
 * and summary. Most of them end by counting devices, because a repeated attempt must neither lose
 * the panel nor store it twice. Time limits are ended or held by the helpers for timers.
 */
import type { Page } from '@playwright/test';
import type { Mishap } from '../sandbox/panels';
import { timeouts } from '../src/core/backend/exchange';
import { waits } from '../src/core/waits';
import { callBackend, expect, stored, test, type Sandbox } from './app';
import {
  chooseCable,
  chooseNetwork,
  choosePackage,
  deciphering,
  giveCode,
  online,
  openScan,
  packageOf,
  setUp,
  waitInVain,
} from './smartPanelSteps';
import { answer, button, loseReply, press, pressThrough } from './steps';
import { endTimer, holdTimers, panelPauses } from './timers';

test.use({ pauses: panelPauses });

const creation = '**/v1/devices/with-customer-device';

/** Makes the panels misbehave in this way, once at each of these commands. */
async function fail(sandbox: Sandbox, act: Mishap['act'], ...cmds: string[]) {
  // The mishaps are sent one after the other, so they are registered in the order given. A command
  // named several times misbehaves as many times.
  for (const cmd of cmds) await sandbox.post('/panels', { cmd, act });
}

/** Closes the failure sheet and presses DEVAM again. */
async function tryAgain(page: Page, reason = 'İşlem Yapılamadı') {
  await expect(page.getByText(reason)).toBeVisible();
  await answer(page, 'TAMAM');
  await press(page, 'DEVAM');
}

/** From the name step to the summary. The first answer to each command is lost. */
async function setUpWithLostAnswers(page: Page, sandbox: Sandbox) {
  const code = page.getByLabel('Tuş Takımı Şifresi Giriniz');
  await page.getByLabel('İsim giriniz').fill('Atölye');
  await press(page, 'DEVAM');
  await waitInVain(page, sandbox, 'SetDeviceName');
  await tryAgain(page);
  await code.fill('2468');
  await press(page, 'DEVAM');
  await waitInVain(page, sandbox, 'SetDevicePassword');
  await tryAgain(page);
  // The answer was lost, so the code is sent again. Only after that does the page ask for it a
  // second time, and the repetition is what `VerifyDevicePassword` is about.
  await expect(page.getByText('Şifreyi Tekrar Girin')).toBeVisible();
  await code.fill('2468');
  await press(page, 'DEVAM');
  await waitInVain(page, sandbox, 'VerifyDevicePassword');
  await tryAgain(page);

  // A missing list of networks has a button of its own for the next attempt, so `tryAgain` with
  // its sheet doesn’t fit here.
  await waitInVain(page, sandbox, 'GetWifiList');
  await press(page, 'TEKRAR DENE');
  await chooseNetwork(page, 'Komşu Kafe');
  await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  await press(page, 'DEVAM');
  // The callers may let the commands that set the network fail too, yet no sheet is awaited for
  // them. The step fails as a whole when the panel doesn’t report being online, which has its own
  // time limit.
  await waitInVain(page, sandbox, 'DeviceOnline', waits.panelOnline);
  await tryAgain(page);
  await choosePackage(page);
}

async function expectOneDevice(page: Page) {
  await expect(page.getByText('Cihaz Eklendi')).toBeVisible();
  await press(page, 'Devam Et');
  // The page and the backend are both asked, so a duplicate shows up even if only one of them has
  // it.
  await expect(page.getByRole('button', { name: /^Atölye/ })).toHaveCount(1);
  expect(await stored(page, 'DEVICE', { name: 'Atölye' })).toHaveLength(1);
}

test('a panel that refuses each command at first is added exactly once', async ({
  openApp,
  page,
  sandbox,
}) => {
  const code = page.getByLabel('Tuş Takımı Şifresi Giriniz');
  await openApp();
  await openScan(page);
  await fail(sandbox, 'refuse', 'connect', 'SetDeviceName', 'VerifyDevicePassword');
  await fail(sandbox, 'refuse', 'SetDevicePassword', 'SetDevicePassword');
  await fail(sandbox, 'refuse', 'GetWifiList', 'SetWifi', 'DeviceOnline');
  // The application retries the connection by itself.
  await page.getByRole('button', { name: 'OS4-10417' }).click();

  await page.getByLabel('İsim giriniz').fill('Atölye');
  await press(page, 'DEVAM');
  await tryAgain(page);
  // Three digits are one too few. The user is told so and stays at the same step, where the field
  // can be filled again.
  await code.fill('246');
  await press(page, 'DEVAM');
  await expect(page.getByText('dört rakamdan')).toBeVisible();
  await answer(page, 'TAMAM');
  await code.fill('2468');
  await press(page, 'DEVAM');
  await tryAgain(page);
  await expect(page.getByText('Şifreyi Tekrar Girin')).toBeVisible();
  await code.fill('2468');
  await press(page, 'DEVAM');
  // A refused verification is reported as two codes that differ, although 2468 was entered both
  // times: the panel’s refusal is all that the application has to go by.
  await tryAgain(page, 'Girdiğiniz iki şifre aynı değil.');

  // The list of networks was refused once as well, but no press is needed here before a network
  // can be chosen.
  await chooseNetwork(page, 'Komşu Kafe');
  await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  await press(page, 'DEVAM');
  // The attempt to join the network fails twice, in line with the refusals registered for
  // `SetWifi` and `DeviceOnline`.
  await tryAgain(page);
  await tryAgain(page);
  await choosePackage(page);

  // After a server error the panel may have been stored: the application sends it again only if it isn't there.
  await page.route(creation, (route) => route.fulfill({ status: 400 }), { times: 1 });
  // Playwright asks the route that was added last first, so the 500 comes before the 400. After
  // the 500 the outcome is open and is checked; the 400 is a plain refusal, which leads back to
  // the packages. The third attempt reaches the backend.
  await page.route(creation, (route) => route.fulfill({ status: 500 }), { times: 1 });
  await press(page, 'ONAYLA');
  await expect(page.getByText('yapılıp yapılmadığı kontrol edilir')).toBeVisible();
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('Cihaz Eklenemedi')).toBeVisible();
  await press(page, 'TEKRAR DENE');
  await choosePackage(page);
  await press(page, 'ONAYLA');
  await expectOneDevice(page);
});

test('a panel that leaves each command unanswered at first is added exactly once', async ({
  openApp,
  page,
  sandbox,
}) => {
  const panel = page.getByRole('button', { name: 'OS4-10417' });
  await openApp();
  await openScan(page);
  await fail(sandbox, 'silent', 'connect', 'SetDeviceName', 'SetDevicePassword', 'VerifyDevicePassword');
  await fail(sandbox, 'silent', 'GetWifiList', 'SetWifiName', 'SetWifiPassword', 'SetWifi', 'DeviceOnline');
  await panel.click();
  // A refused connection is retried without the user, but one that stays unanswered ends in a
  // message, and the panel has to be picked again.
  await waitInVain(page, sandbox, 'connect');
  await answer(page, 'TAMAM');
  await panel.click();
  await setUpWithLostAnswers(page, sandbox);

  // The panel is stored, but the page doesn’t learn of it. As the first look among the devices
  // gets no reply either, the application can’t say whether the panel was added and has to leave
  // the next step to the user.
  await loseReply(page, creation);
  const devices = { path: '/v1/queries', body: { model: 'DEVICE' } };
  await sandbox.replyWith({ request: devices, reply: { none: true }, times: 1 });
  await press(page, 'ONAYLA');
  await expect(page.getByText('yapılıp yapılmadığı kontrol edilir')).toBeVisible();
  // The application looks for the panel among the devices once more, and finds it.
  await press(page, 'TEKRAR DENE');
  await expectOneDevice(page);
});

test('a panel that is stored late counts as added with its first package, and an older one like it doesn’t', async ({
  openApp,
  page,
}) => {
  await openApp();
  const [{ id }] = await stored(page, 'PREMISE', { name: 'Yakamoz Pastanesi Merkez' });
  // The older device has the same type, name, serial and premises as the panel that is about to be
  // added. Comparing these alone would take it for the new one.
  const older = { type: 'SMART_PANEL', name: 'Atölye', serial: 'OS4-10417', premise: { connect: { id } } };
  await callBackend(page, 'POST', '/devices', older);
  await openScan(page);
  await setUp(page, 'OS4-10417', 'cable');
  // The promise is kept without waiting, as the request comes only with ONAYLA. Its body is needed
  // further down to store the panel late.
  const request = page.waitForRequest(creation);
  await page.route(creation, (route) => route.fulfill({ status: 400 }), { times: 1 });
  // Added last, so it takes effect first: the first attempt breaks off with its outcome unknown,
  // and the repetition gets the 400.
  await page.route(creation, (route) => route.abort(), { times: 1 });
  await press(page, 'ONAYLA');
  await expect(page.getByText('yapılıp yapılmadığı kontrol edilir')).toBeVisible();
  await press(page, 'TEKRAR DENE');
  await expect(page.getByText('Cihaz Eklenemedi')).toBeVisible();
  await press(page, 'TEKRAR DENE');

  // The backend carries out the very first request only now, as if it had been on its way all
  // along. The user then changes the packages and confirms, but the panel already exists with the
  // package of that first request.
  await callBackend(page, 'POST', '/devices/with-customer-device', (await request).postDataJSON());
  await page.getByRole('checkbox', { name: 'Akıllı Ev' }).click();
  await press(page, 'DEVAM');
  await press(page, 'ONAYLA');
  await expect(page.getByText('Cihaz Eklendi')).toBeVisible();
  await expect(page.getByText('daha önce oluşturulmuş')).toBeVisible();
  await press(page, 'Devam Et');
  // The older device and the late one. A third would mean that the last confirmation had created
  // the panel again.
  await expect(page.getByRole('button', { name: /^Atölye/ })).toHaveCount(2);
});

test('a panel that sends each answer twice is added exactly once', async ({ openApp, page, sandbox }) => {
  await openApp();
  await openScan(page);
  await fail(sandbox, 'twice', 'SetDeviceName', 'SetDevicePassword', 'VerifyDevicePassword', 'GetWifiList');
  await fail(sandbox, 'twice', 'SetWifiName', 'SetWifiPassword', 'SetWifi', 'DeviceOnline');
  await setUp(page, 'OS4-10417', 'wifi');
  // The summary is confirmed with a double click on top of the doubled answers, and still one
  // device may come of it.
  await button(page, 'ONAYLA').dblclick();
  await expectOneDevice(page);
});

test('a panel that disconnects before its first answer to each command is added exactly once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page);
  await fail(sandbox, 'drop', 'connect', 'SetDeviceName', 'SetDevicePassword', 'VerifyDevicePassword');
  await fail(sandbox, 'drop', 'GetWifiList', 'SetWifiName', 'SetWifiPassword', 'SetWifi', 'DeviceOnline');
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  // No message is awaited after the click on the panel, although the first connection drops: the
  // name step is reached without the user’s help.
  await setUpWithLostAnswers(page, sandbox);

  await pressThrough(page, 'GERİ');
  await press(page, 'Devam Et');
  await choosePackage(page);
  // The application looks for the panel among the devices by itself.
  await loseReply(page, creation);
  await press(page, 'ONAYLA');
  await expectOneDevice(page);
});

/**
 * Matches the request to decipher the panel’s message about this one network, so the tests can
 * treat the networks differently.
 */
const network = (result: string) => deciphering({ cmd: 'GetWifiList', status: 1, result });

test('the request to decipher a message is retried until the backend answers', async ({
  openApp,
  page,
  sandbox,
}) => {
  const refused = network('Yakamoz Misafir');
  const requestsFor = async ({ body }: typeof refused) =>
    (await sandbox.requests('/crypto/decrypt')).filter((request) => request.body.value === body.value);
  await openApp();
  await sandbox.replyWith({ request: network('Yakamoz Ofis'), reply: { none: true }, times: 2 });
  // This refusal has no limit, so a second attempt would fail too and would show up in the count
  // at the end.
  await sandbox.replyWith({ request: refused, reply: { status: 400 } });
  await openScan(page);
  await giveCode(page, 'OS4-10417');
  // The network whose message was left unanswered twice is there, thanks to the third attempt. The
  // refused one is missing without holding up the others.
  await expect(page.getByRole('radio')).toHaveText(['Yakamoz Ofis', 'Komşu Kafe']);

  const replyLate = await sandbox.hold(online);
  await chooseCable(page);
  await press(page, 'DEVAM');
  await expect.poll(() => requestsFor(online)).toHaveLength(1);
  // Ends the time limit of the held request. The application then asks again and gets its answer,
  // since the hold has caught the first request only.
  await endTimer(page, timeouts.cipher);
  await expect(packageOf(page)).toBeVisible();
  // The reply to the abandoned request comes after the step is over. It must not disturb the
  // choice of the package or the summary.
  await replyLate();
  await choosePackage(page);
  await expect(button(page, 'ONAYLA')).toBeVisible();
  expect(await requestsFor(refused), 'a refusal is final').toHaveLength(1);
});

test('a command that the backend doesn’t encipher in time holds up no later one', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page);
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  await page.getByLabel('İsim giriniz').fill('Atölye');
  const reply = await sandbox.hold({ path: '*/crypto/encrypt' });
  await press(page, 'DEVAM');
  // The time limit can be ended only once the request is under way, hence the wait for it.
  await expect.poll(() => sandbox.requests('/crypto/encrypt')).toHaveLength(1);
  await endTimer(page, timeouts.cipher);
  await tryAgain(page);
  await expect(page.getByLabel('Tuş Takımı Şifresi Giriniz')).toBeVisible();
  // The first request is still held while the second attempt gets through, which shows that
  // commands don’t queue behind it. It is let go just to finish the test.
  await reply();
});

test('a late answer to an earlier name doesn’t grant a new one that the panel hasn’t got', async ({
  openApp,
  page,
  sandbox,
}) => {
  const name = page.getByLabel('İsim giriniz');
  // Waits for a number of requests to this path, counted from the start of the test.
  const sent = (path: string) => expect.poll(async () => (await sandbox.requests(path)).length);
  await openApp();
  await openScan(page);
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  await name.fill('Depo');
  // The limit for deciphering must not run out here. Otherwise the application would drop the held
  // request, and its late answer would no longer matter.
  await holdTimers(page, timeouts.cipher);
  const answerLate = await sandbox.hold({ path: '*/crypto/decrypt' });
  await press(page, 'DEVAM');
  await sent('/crypto/decrypt').toBe(1);
  // The panel has answered, but its answer can’t be read yet. For the application the command
  // therefore runs out of time.
  await waitInVain(page, sandbox, 'SetDeviceName');
  await answer(page, 'TAMAM');

  await name.fill('Atölye');
  // The new name is held before it is enciphered and fails afterwards, so the panel doesn’t get
  // `Atölye` and still has `Depo`.
  const failName = await sandbox.hold({ path: '*/crypto/encrypt' }, { status: 500 });
  await press(page, 'DEVAM');
  // One request for each of the two names. From here on the application is waiting for the second
  // one.
  await sent('/crypto/encrypt').toBe(2);
  const late = page.waitForResponse('**/crypto/decrypt');
  await answerLate();
  // The old answer has to arrive while the new command is still open. If it were taken for the
  // answer to `Atölye`, the page would go on to the code, and the failure sheet awaited next
  // wouldn’t come.
  await (await late).finished();
  await failName();
  await tryAgain(page);
  await expect(page.getByLabel('Tuş Takımı Şifresi Giriniz')).toBeVisible();
});

test('a panel that keeps disconnecting while it joins its network is reconnected until it is online', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page);
  await giveCode(page, 'OS4-10417');
  await chooseCable(page);
  await fail(sandbox, 'drop', 'SetDHCP');
  // The application tries to connect twice in a row, and again after a pause.
  await fail(sandbox, 'refuse', 'connect', 'connect', 'connect');
  await fail(sandbox, 'drop', 'connect');
  await fail(sandbox, 'refuse', 'connect', 'connect', 'connect');
  await press(page, 'DEVAM');
  await expect(packageOf(page)).toBeVisible();
  // An empty list shows that every mishap has taken place, so the panel didn’t get online by a way
  // that avoided them.
  expect((await sandbox.get('/panels')).mishaps).toEqual([]);
});
