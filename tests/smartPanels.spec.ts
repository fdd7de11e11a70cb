import type { Locator, Page } from '@playwright/test';
import { encipher } from '../sandbox/cipher';
import type { Mishap } from '../sandbox/panels';
import { expect, stored, test, type Sandbox } from './app';
import { answer, button, choose, loseReply, openDevices, press, pressThrough } from './steps';
import { endTimer, holdTimers, panelPauses, pressGuard } from './timers';

test.use({ pauses: panelPauses });

async function openScan(page: Page, brand: string, model: string) {
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await press(page, 'YENİ CİHAZ EKLE');
  await press(page, 'BAŞLA');
  await choose(page, 'Cihaz Tipi', 'Akıllı Hırsız Alarm Paneli');
  await press(page, 'DEVAM');
  await choose(page, 'Cihaz Markası', brand);
  await choose(page, 'Cihaz Modeli', model);
  await press(page, 'DEVAM');
}

/** From the list step to the connection step. */
async function giveCode(page: Page, serial: string) {
  const code = page.getByLabel('Tuş Takımı Şifresi Giriniz');
  await page.getByRole('button', { name: serial }).click();
  await page.getByLabel('İsim giriniz').fill('Atölye');
  await press(page, 'DEVAM');
  await code.fill('2468');
  await press(page, 'DEVAM');
  await expect(page.getByText('Şifreyi Tekrar Girin')).toBeVisible();
  await code.fill('2468');
  await press(page, 'DEVAM');
}

/** Presses until the next step opens: while the panel reports its networks, an alert asks the installer to wait. */
async function leaveNetworks(page: Page, way: Locator, next: Locator) {
  const request = button(page, 'Tamam');
  do {
    if (await request.isVisible()) await request.click();
    await way.click();
    await expect(next.or(request).first()).toBeVisible();
  } while (!(await next.isVisible()));
}

async function chooseNetwork(page: Page, name: string) {
  await page.getByRole('radio', { name }).click();
  await leaveNetworks(page, button(page, 'DEVAM'), page.getByText(`“${name}” WiFi ağının parolasını girin.`));
}

const chooseCable = (page: Page) =>
  leaveNetworks(page, page.getByRole('button', { name: 'Ethernet' }), page.getByRole('switch'));

const packageOf = (page: Page) => page.getByRole('checkbox', { name: 'Akıllı Panel' });

async function choosePackage(page: Page) {
  await packageOf(page).click();
  await press(page, 'DEVAM');
}

type Way = 'wifi' | 'cable' | 'address';

/** From the list step to the summary. */
async function setUp(page: Page, serial: string, way: Way) {
  await giveCode(page, serial);
  if (way === 'wifi') {
    await chooseNetwork(page, 'Komşu Kafe');
    await expect(button(page, 'DEVAM')).toBeDisabled();
    await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  } else {
    await chooseCable(page);
    if (way === 'address') {
      await page.getByRole('switch').click();
      for (const [field, value] of Object.entries(address)) await page.getByLabel(field).fill(value);
    }
  }
  await press(page, 'DEVAM');
  await choosePackage(page);
  await expect(button(page, 'ONAYLA')).toBeVisible();
}

const address = {
  'IP Adresi': '10.0.0.9',
  'Ağ Maskesi': '255.0.0.0',
  'Ağ Geçidi': '10.0.0.1',
  DNS: '10.0.0.2',
};

const firstCommands = [
  { cmd: 'SetDeviceName', name: 'Atölye' },
  { cmd: 'SetDevicePassword', password: '2468' },
  { cmd: 'VerifyDevicePassword', password: '2468' },
  { cmd: 'GetWifiList' },
];
const lastFields = { uid: '', system: '' };
const commands: Record<Way, object[]> = {
  wifi: [
    { cmd: 'SetWifiName', name: 'Komşu Kafe' },
    { cmd: 'SetWifiPassword', password: 'gizli parola' },
    { cmd: 'SetWifi', ...lastFields },
  ],
  cable: [{ cmd: 'SetDHCP', ...lastFields }],
  address: [
    { cmd: 'SetIP', ip: '10.0.0.9' },
    { cmd: 'SetNetmask', netmask: '255.0.0.0' },
    { cmd: 'SetGateway', gateway: '10.0.0.1' },
    { cmd: 'SetDNS', dns: '10.0.0.2' },
    { cmd: 'SetStaticIP', ...lastFields },
  ],
};

const panels: [brand: string, model: string, serial: string, way: Way][] = [
  ['OSTRA365', '4G', 'OS4-10418', 'wifi'],
  ['OSTRA365', '2G', 'OS2-20233', 'address'],
  ['OSTRA365XL', '4G-XL', 'OSX-30871', 'wifi'],
  ['OSTRA365XL', '2G-XL', 'OSX-30871', 'cable'],
];
for (const [brand, model, serial, way] of panels)
  test(`a ${brand} ${model} is connected by ${way} and added to the devices`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    await openScan(page, brand, model);
    await setUp(page, serial, way);
    await press(page, 'ONAYLA');
    await expect(page.getByText('Cihaz Eklendi')).toBeVisible();
    await press(page, 'Devam Et');
    await expect(page.getByRole('button', { name: /^Atölye/ })).toBeVisible();

    await expect
      .poll(async () => (await sandbox.get('/panels')).commands)
      .toEqual([...firstCommands, ...commands[way], { cmd: 'StopBLE' }]);
    const [device] = await stored(page, 'DEVICE', { name: 'Atölye' });
    expect(device).toMatchObject({ vendor: 'OSTRA365', model, type: 'SMART_PANEL', serial });
    expect(device.config).toEqual({
      user_id: `cloud-${serial}`,
      password: '907381',
      device_id: serial,
      module_serial: serial,
    });
  });

const creation = '**/v1/devices/with-customer-device';

/** Makes the panels misbehave in this way, once at each of these commands. */
async function fail(sandbox: Sandbox, act: Mishap['act'], ...cmds: string[]) {
  for (const cmd of cmds) await sandbox.post('/panels', { cmd, act });
}

/** The application's timeouts: for a panel's answer, for joining a network, and for deciphering a message. */
const answerLimit = 15_000;
const joinLimit = 60_000;
const decipheringLimit = 8_000;

/** Waits until the answer to the command is lost, and then ends the application's timeout for it. */
async function waitInVain(page: Page, sandbox: Sandbox, cmd: string, limit = answerLimit) {
  const ahead = async () => (await sandbox.get('/panels')).mishaps.map((mishap: Mishap) => mishap.cmd);
  await expect.poll(ahead).not.toContain(cmd);
  await endTimer(page, limit);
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
  await expect(page.getByText('Şifreyi Tekrar Girin')).toBeVisible();
  await code.fill('2468');
  await press(page, 'DEVAM');
  await waitInVain(page, sandbox, 'VerifyDevicePassword');
  await tryAgain(page);

  await waitInVain(page, sandbox, 'GetWifiList');
  await press(page, 'TEKRAR DENE');
  await chooseNetwork(page, 'Komşu Kafe');
  await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  await press(page, 'DEVAM');
  await waitInVain(page, sandbox, 'DeviceOnline', joinLimit);
  await tryAgain(page);
  await choosePackage(page);
}

async function expectOneDevice(page: Page) {
  await expect(page.getByText('Cihaz Eklendi')).toBeVisible();
  await press(page, 'Devam Et');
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
  await openScan(page, 'OSTRA365', '4G');
  await fail(sandbox, 'refuse', 'connect', 'SetDeviceName', 'SetDevicePassword', 'VerifyDevicePassword');
  await fail(sandbox, 'refuse', 'GetWifiList', 'SetWifi', 'DeviceOnline');
  // The application retries the connection by itself.
  await page.getByRole('button', { name: 'OS4-10417' }).click();

  await page.getByLabel('İsim giriniz').fill('Atölye');
  await press(page, 'DEVAM');
  await tryAgain(page);
  await code.fill('2468');
  await press(page, 'DEVAM');
  await tryAgain(page);
  await expect(page.getByText('Şifreyi Tekrar Girin')).toBeVisible();
  await code.fill('2468');
  await press(page, 'DEVAM');
  await tryAgain(page, 'Girdiğiniz iki şifre aynı değil.');

  await chooseNetwork(page, 'Komşu Kafe');
  await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  await press(page, 'DEVAM');
  await tryAgain(page);
  await tryAgain(page);
  await choosePackage(page);

  await page.route(creation, (route) => route.fulfill({ status: 500 }), { times: 1 });
  await press(page, 'ONAYLA');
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
  await openScan(page, 'OSTRA365', '4G');
  await fail(sandbox, 'silent', 'connect', 'SetDeviceName', 'SetDevicePassword', 'VerifyDevicePassword');
  await fail(sandbox, 'silent', 'GetWifiList', 'SetWifiName', 'SetWifiPassword', 'SetWifi', 'DeviceOnline');
  await panel.click();
  await waitInVain(page, sandbox, 'connect');
  await answer(page, 'TAMAM');
  await panel.click();
  await setUpWithLostAnswers(page, sandbox);

  await loseReply(page, creation);
  const devices = { path: '/v1/queries', body: { model: 'DEVICE' } };
  await sandbox.replyWith({ request: devices, reply: { none: true }, times: 1 });
  await press(page, 'ONAYLA');
  await expect(page.getByText('listeyi kontrol ediniz')).toBeVisible();
  // The application looks for the panel among the devices once more, and finds it.
  await press(page, 'TEKRAR DENE');
  await expectOneDevice(page);
});

test('a panel that sends each answer twice is added exactly once', async ({ openApp, page, sandbox }) => {
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await fail(sandbox, 'twice', 'SetDeviceName', 'SetDevicePassword', 'VerifyDevicePassword', 'GetWifiList');
  await fail(sandbox, 'twice', 'SetWifiName', 'SetWifiPassword', 'SetWifi', 'DeviceOnline');
  await setUp(page, 'OS4-10417', 'wifi');
  await button(page, 'ONAYLA').dblclick();
  await expectOneDevice(page);
});

test('a panel that disconnects before its first answer to each command is added exactly once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await fail(sandbox, 'drop', 'connect', 'SetDeviceName', 'SetDevicePassword', 'VerifyDevicePassword');
  await fail(sandbox, 'drop', 'GetWifiList', 'SetWifiName', 'SetWifiPassword', 'SetWifi', 'DeviceOnline');
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  await setUpWithLostAnswers(page, sandbox);

  await pressThrough(page, 'GERİ');
  await press(page, 'Devam Et');
  await choosePackage(page);
  // The application looks for the panel among the devices by itself.
  await loseReply(page, creation);
  await press(page, 'ONAYLA');
  await expectOneDevice(page);
});

/** The request to the backend that deciphers a panel's message. */
const deciphering = (reply: object) => ({
  path: '*/crypto/decrypt',
  body: { value: encipher(JSON.stringify(reply)) },
});
const network = (result: string) => deciphering({ cmd: 'GetWifiList', status: 1, result });
const online = deciphering({ cmd: 'DeviceOnline', status: 1, result: 'cloud-OS4-10417' });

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
  await sandbox.replyWith({ request: refused, reply: { status: 400 } });
  await openScan(page, 'OSTRA365', '4G');
  await giveCode(page, 'OS4-10417');
  await expect(page.getByRole('radio')).toHaveText(['Yakamoz Ofis', 'Komşu Kafe']);

  const replyLate = await sandbox.hold(online);
  await chooseCable(page);
  await press(page, 'DEVAM');
  await expect.poll(() => requestsFor(online)).toHaveLength(1);
  await endTimer(page, decipheringLimit);
  await expect(packageOf(page)).toBeVisible();
  await replyLate();
  await choosePackage(page);
  await expect(button(page, 'ONAYLA')).toBeVisible();
  expect(await requestsFor(refused), 'a refusal is final').toHaveLength(1);
});

test('a panel that keeps disconnecting while it joins its network is reconnected until it is online', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await giveCode(page, 'OS4-10417');
  await chooseCable(page);
  await fail(sandbox, 'drop', 'SetDHCP');
  // The application tries to connect twice in a row, and again after a pause.
  await fail(sandbox, 'refuse', 'connect', 'connect', 'connect');
  await fail(sandbox, 'drop', 'connect');
  await fail(sandbox, 'refuse', 'connect', 'connect', 'connect');
  await press(page, 'DEVAM');
  await expect(packageOf(page)).toBeVisible();
  expect((await sandbox.get('/panels')).mishaps).toEqual([]);
});

const command = (fields: object) => ({ path: '*/crypto/encrypt', body: { value: JSON.stringify(fields) } });

test('the panel gets the name of the network that was chosen last, and finally StopBLE', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await giveCode(page, 'OS4-10417');
  await chooseNetwork(page, 'Yakamoz Ofis');
  await press(page, 'Geri');

  const name = { cmd: 'SetWifiName', name: 'Komşu Kafe' };
  const failName = await sandbox.hold(command(name), { status: 500 });
  await chooseNetwork(page, name.name);
  await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  const tellOnline = await sandbox.hold(online);
  await press(page, 'DEVAM');
  await failName();

  // The panel reports that it is online while the failure sheet is still open.
  const told = async () => (await sandbox.get('/panels')).commands;
  await expect.poll(told).toContainEqual(commands.wifi[2]);
  await endTimer(page, joinLimit);
  await expect(button(page, 'TAMAM')).toBeVisible();
  const sendFarewell = await sandbox.hold(command({ cmd: 'StopBLE' }));
  await tellOnline();

  // If the application didn't wait until the command is sent, it would disconnect the panel before this pause ends.
  const farewell = async () => (await sandbox.requests('/crypto/encrypt')).at(-1)?.body.value;
  await expect.poll(farewell).toContain('StopBLE');
  await page.evaluate(() => new Promise((done) => setTimeout(done, 2500)));
  await sendFarewell();
  await packageOf(page).click();
  const before = { cmd: 'SetWifiName', name: 'Yakamoz Ofis' };
  expect(await told()).toEqual([...firstCommands, before, ...commands.wifi, { cmd: 'StopBLE' }]);
});

test('an installer who comes back from the packages can keep the connection or change it', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await sandbox.post('/panels', { cmd: 'GetWifiList', act: 'silent' });
  await giveCode(page, 'OS4-10417');
  await waitInVain(page, sandbox, 'GetWifiList');
  await chooseCable(page);
  await press(page, 'DEVAM');
  await expect(packageOf(page)).toBeVisible();

  await press(page, 'GERİ');
  await press(page, 'Geri');
  await press(page, 'Bağlantı yöntemini değiştirin');
  await press(page, 'TEKRAR DENE');
  await expect(page.getByRole('radio', { name: 'Komşu Kafe' })).toBeVisible();
  await press(page, 'Mevcut bağlantıyla devam edin');
  await expect(packageOf(page)).toBeVisible();
});

test('a panel that comes online after the installer went back can be added, even without Bluetooth', async ({
  openApp,
  page,
  sandbox,
}) => {
  const mishaps = async () => (await sandbox.get('/panels')).mishaps;
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await sandbox.post('/panels', { cmd: 'GetWifiList', act: 'silent' });
  await giveCode(page, 'OS4-10417');
  await waitInVain(page, sandbox, 'GetWifiList');
  await chooseCable(page);
  const join = await sandbox.hold(command(commands.cable[0]));
  await press(page, 'DEVAM');
  await page.goBack();
  await join();
  await expect(button(page, 'Mevcut bağlantıyla devam edin')).toBeVisible();

  await sandbox.post('/panels', { cmd: 'GetWifiList', act: 'drop' });
  await press(page, 'TEKRAR DENE');
  await expect.poll(mishaps).toEqual([]);
  const connection = { cmd: 'connect', act: 'refuse' };
  await sandbox.post('/panels', connection);
  await press(page, 'Mevcut bağlantıyla devam edin');
  await expect(packageOf(page)).toBeVisible();
  expect(await mishaps(), 'no connection is made only to send StopBLE').toEqual([connection]);
});

test('a panel whose set-up was left is found again, and another one can be set up', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await expect(page.getByRole('button', { name: 'NO_NAME' })).toBeDisabled();
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  await page.getByLabel('İsim giriniz').fill('Depo');
  const letGo = await sandbox.hold({ path: '*/crypto/encrypt' });
  await press(page, 'DEVAM');
  await pressThrough(page, 'Geri');
  await expect(page.getByText('Cihaz bulunuyor...')).toBeVisible();
  await letGo();
  await expect(page.getByRole('button', { name: 'OS4-10417' })).toBeVisible();
  await setUp(page, 'OS4-10418', 'cable');
  await expect(page.getByText('OS4-10418').locator('visible=true')).toBeVisible();
  const { commands: told } = await sandbox.get('/panels');
  expect(told, 'a late command').not.toContainEqual({ cmd: 'SetDeviceName', name: 'Depo' });
});

test('a double press sends no empty code to the panel, and the next code can be typed at once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  const goOn = button(page, 'DEVAM');
  for (const [field, text, next] of [
    ['İsim giriniz', 'Atölye', 'Cihaz Şifresi Belirleyin'],
    ['Tuş Takımı Şifresi Giriniz', '2468', 'Şifreyi Tekrar Girin'],
  ]) {
    await page.getByLabel(field).fill(text);
    const liftGuard = await holdTimers(page, pressGuard);
    await goOn.click();
    await expect(page.getByText(next)).toBeVisible();
    await goOn.click({ force: true });
    await liftGuard();
  }
  // The field got the focus as it appeared, and has kept it.
  await page.keyboard.type('2468');
  await goOn.click();
  await expect(page.getByText('Cihazı Buluta Bağlayın')).toBeVisible();
  expect((await sandbox.get('/panels')).commands.slice(0, 3)).toEqual(firstCommands.slice(0, 3));
});

test('a build without the device password shows an error instead of the scan', async ({ openApp, page }) => {
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('907381', '') });
  });
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await expect(page.getByText('cihaz şifresi tanımlı değil')).toBeVisible();
});
