import type { Locator, Page, Route } from '@playwright/test';
import type { Mishap } from '../sandbox/panels';
import { expect, stored, test } from './app';
import { choose, openDevices, press } from './steps';

test.beforeEach(async ({ page }) => {
  // A panel takes its time, and so does whoever waits for it.
  await page.addInitScript(() => {
    const { setTimeout } = window;
    const quick = (run: () => void, delay = 0) => setTimeout(run, delay < 2000 ? delay : delay / 20);
    Object.assign(window, { setTimeout: quick });
  });
});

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

/** Presses on until the next step is there, as somebody does whom a sheet tells that it didn't work. */
const insist = (page: Page, button: Locator, next: Locator) =>
  expect(async () => {
    const sheet = page.getByRole('button', { name: 'TAMAM' });
    if (await sheet.isVisible()) await sheet.click();
    if (!(await next.isVisible())) await button.click({ timeout: 500 });
    // On a slow machine another press would fall on the next step.
    await expect(next.or(sheet).first()).toBeVisible();
    await expect(next).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [50] });

type Way = 'wifi' | 'cable' | 'address';

/** From the panels that were found to the summary. */
async function setUp(page: Page, serial: string, way: Way) {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const goOn = button('DEVAM');
  const name = page.getByLabel('İsim giriniz');
  const code = page.getByLabel('Tuş Takımı Şifresi Giriniz');
  const networks = page.getByText('Cihazı Buluta Bağlayın');

  await insist(page, page.getByRole('button', { name: serial }), name);
  await name.fill('Atölye');
  await insist(page, goOn, code);
  await code.fill('2468');
  await insist(page, goOn, page.getByText('Şifreyi Tekrar Girin'));
  await code.fill('2468');
  await insist(page, goOn, networks);

  if (way === 'wifi') {
    const network = page.getByRole('radio', { name: 'Komşu Kafe' });
    await insist(page, button('TEKRAR DENE'), network);
    await network.click();
    await insist(page, goOn, page.getByText('“Komşu Kafe” WiFi ağının parolasını girin.'));
    await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  } else {
    await insist(page, page.getByRole('button', { name: 'Ethernet' }), page.getByRole('switch'));
    if (way === 'address') {
      await page.getByRole('switch').click();
      for (const [field, value] of Object.entries(address)) await page.getByLabel(field).fill(value);
    }
  }
  const pack = page.getByRole('checkbox', { name: 'Akıllı Panel' });
  await insist(page, goOn, pack);
  await pack.click();
  await goOn.click();
  await expect(page.getByRole('button', { name: 'ONAYLA' })).toBeVisible();
}

const address = {
  'IP Adresi': '10.0.0.9',
  'Ağ Maskesi': '255.0.0.0',
  'Ağ Geçidi': '10.0.0.1',
  DNS: '10.0.0.2',
};

const first = [
  { cmd: 'SetDeviceName', name: 'Atölye' },
  { cmd: 'SetDevicePassword', password: '2468' },
  { cmd: 'VerifyDevicePassword', password: '2468' },
  { cmd: 'GetWifiList' },
];
const last = { uid: '', system: '' };
const commands: Record<Way, object[]> = {
  wifi: [
    { cmd: 'SetWifiName', name: 'Komşu Kafe' },
    { cmd: 'SetWifiPassword', password: 'gizli parola' },
    { cmd: 'SetWifi', ...last },
  ],
  cable: [{ cmd: 'SetDHCP', ...last }],
  address: [
    { cmd: 'SetIP', ip: '10.0.0.9' },
    { cmd: 'SetNetmask', netmask: '255.0.0.0' },
    { cmd: 'SetGateway', gateway: '10.0.0.1' },
    { cmd: 'SetDNS', dns: '10.0.0.2' },
    { cmd: 'SetStaticIP', ...last },
  ],
};

const panels: [brand: string, model: string, serial: string, way: Way][] = [
  ['OSTRA365', '4G', 'OS4-10418', 'wifi'],
  ['OSTRA365', '2G', 'OS2-20233', 'address'],
  ['OSTRA365XL', '4G-XL', 'OSX-30871', 'wifi'],
  ['OSTRA365XL', '2G-XL', 'OSX-30871', 'cable'],
];
for (const [brand, model, serial, way] of panels)
  test(`a ${brand} ${model} by ${way} stands among the devices`, async ({ openApp, page, sandbox }) => {
    await openApp();
    await openScan(page, brand, model);
    await setUp(page, serial, way);
    await press(page, 'ONAYLA');
    await expect(page.getByText('Cihaz Eklendi')).toBeVisible();
    await press(page, 'Devam Et');
    await expect(page.getByRole('button', { name: /^Atölye/ })).toBeVisible();

    // Nothing waits for the last command.
    await expect
      .poll(async () => (await sandbox.get('/panels')).commands)
      .toEqual([...first, ...commands[way], { cmd: 'StopBLE' }]);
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
const asked = [...first, ...commands.wifi].map((command) => (command as Mishap).cmd);

const mishaps: Record<Mishap['act'], (page: Page) => Promise<void>> = {
  refuse: async (page) => {
    await page.route(creation, (route) => route.fulfill({ status: 500 }), { times: 1 });
    await press(page, 'ONAYLA');
    await press(page, 'TEKRAR DENE');
    await page.getByRole('checkbox', { name: 'Akıllı Panel' }).click();
    await press(page, 'DEVAM');
    await press(page, 'ONAYLA');
    await expect(page.getByText('Cihaz Eklendi')).toBeVisible();
  },
  silent: async (page) => {
    const lose = async (route: Route) => {
      await route.fetch();
      await route.abort();
    };
    await page.route(creation, lose, { times: 1 });
    await press(page, 'ONAYLA');
    await expect(page.getByText('listeyi kontrol ediniz')).toBeVisible();
    await expect(page.getByRole('button', { name: 'TEKRAR DENE' })).toBeHidden();
  },
  twice: async (page) => {
    await page.getByRole('button', { name: 'ONAYLA' }).dblclick();
    await expect(page.getByText('Cihaz Eklendi')).toBeVisible();
  },
  drop: async (page) => {
    await press(page, 'GERİ');
    await press(page, 'GERİ');
    await press(page, 'Devam Et');
    await page.getByRole('checkbox', { name: 'Akıllı Panel' }).click();
    await press(page, 'DEVAM');
    await press(page, 'ONAYLA');
    await expect(page.getByText('Cihaz Eklendi')).toBeVisible();
  },
};
for (const [act, confirm] of Object.entries(mishaps))
  test(`with every answer once "${act}" the panel still becomes one device`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    test.slow();
    await openApp();
    for (const cmd of ['connect', ...asked, 'DeviceOnline']) await sandbox.post('/panels', { cmd, act });
    await openScan(page, 'OSTRA365', '4G');
    await setUp(page, 'OS4-10417', 'wifi');
    await confirm(page);
    await press(page, 'Devam Et');
    await expect(page.getByRole('button', { name: /^Atölye/ })).toHaveCount(1);
    expect(await stored(page, 'DEVICE', { name: 'Atölye' })).toHaveLength(1);
  });

test('a panel that was left is found again, and its neighbour takes its place', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await expect(page.getByRole('button', { name: 'NO_NAME' })).toBeDisabled();
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  await page.getByLabel('İsim giriniz').fill('Depo');
  let encipher = () => {};
  const left = new Promise<void>((done) => (encipher = done));
  await page.route('**/crypto/encrypt', (route) => left.then(() => route.continue()), { times: 1 });
  await press(page, 'DEVAM');
  await press(page, 'Geri');
  await press(page, 'Geri');
  await expect(page.getByText('Cihaz bulunuyor...')).toBeVisible();
  encipher();
  await expect(page.getByRole('button', { name: 'OS4-10417' })).toBeVisible();
  await setUp(page, 'OS4-10418', 'cable');
  await expect(page.getByText('OS4-10418').locator('visible=true')).toBeVisible();
  const { commands: told } = await sandbox.get('/panels');
  expect(told, 'a late command').not.toContainEqual({ cmd: 'SetDeviceName', name: 'Depo' });
});

test('a build without the device password says so before it looks for panels', async ({ openApp, page }) => {
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('907381', '') });
  });
  await openApp();
  await openScan(page, 'OSTRA365', '4G');
  await expect(page.getByText('cihaz şifresi tanımlı değil')).toBeVisible();
});
