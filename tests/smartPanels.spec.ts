/*
 * Sets up panels in the sandbox and compares the commands they were told with what the pages show,
 * also when steps fail, overlap or are abandoned. The steps come from smartPanelSteps, and the
 * sandbox lists the commands in the order of their arrival. To fix the order of events, a test
 * holds a request, acts in the meantime, and then calls the function that hold returned. Mishaps
 * posted to the sandbox make the panel itself misbehave, and they have to be posted before the
 * command they are meant for.
 */
import type { Page } from '@playwright/test';
import { waits } from '../src/core/waits';
import { expect, stored, test, type Sandbox } from './app';
import {
  chooseCable,
  chooseNetwork,
  commands,
  firstCommands,
  giveCode,
  online,
  openScan,
  packageOf,
  setUp,
  waitInVain,
  type Way,
} from './smartPanelSteps';
import { button, press, pressThrough } from './steps';
import { endTimer, holdTimers, panelPauses } from './timers';

test.use({ pauses: panelPauses });

/**
 * The last two rows share a serial but differ in model, so the stored model can't be derived from
 * the serial alone.
 */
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

    // The farewell may arrive after the device is shown, hence the poll. The comparison covers
    // order and number: by cable there are 4 + 1 + 1 = 6 commands, by wifi 4 + 3 + 1 = 8.
    await expect
      .poll(async () => (await sandbox.get('/panels')).commands)
      .toEqual([...firstCommands, ...commands[way], { cmd: 'StopBLE' }]);
    const [device] = await stored(page, 'DEVICE', { name: 'Atölye' });
    // Both brands are stored under the same vendor; only the model tells them apart.
    expect(device).toMatchObject({ vendor: 'OSTRA365', model, type: 'SMART_PANEL', serial });
    // The user's name in the cloud follows from the serial: OS4-10418 becomes cloud-OS4-10418.
    expect(device.config).toEqual({
      user_id: `cloud-${serial}`,
      password: '907381',
      device_id: serial,
      module_serial: serial,
    });
  });

/**
 * The application has each command enciphered by the backend before the panel gets it, so holding
 * this request holds back the command itself. The fields must be in the order in which the
 * application writes them.
 */
const command = (fields: object) => ({ path: '*/crypto/encrypt', body: { value: JSON.stringify(fields) } });

test('the panel gets the name of the network that was chosen last, and finally StopBLE', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page);
  await giveCode(page, 'OS4-10417');
  await chooseNetwork(page, 'Yakamoz Ofis');
  await press(page, 'Geri');

  const name = { cmd: 'SetWifiName', name: 'Komşu Kafe' };
  // The panel already knows the first network's name when the second one fails. The list at the
  // end of the test expects the second name before the password, so the application has to send it
  // again instead of joining with the old one.
  const failName = await sandbox.hold(command(name), { status: 500 });
  await chooseNetwork(page, name.name);
  await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  // This hold must be in place before the press, or the panel's message could be deciphered before
  // the failure sheet is dealt with.
  const tellOnline = await sandbox.hold(online);
  await press(page, 'DEVAM');
  await failName();

  // The panel reports that it is online while the failure sheet is still open.
  const told = async () => (await sandbox.get('/panels')).commands;
  // SetWifi is the command that makes the panel join, so the wait for its online message is ended
  // only after it has arrived.
  await expect.poll(told).toContainEqual(commands.wifi[2]);
  await endTimer(page, waits.panelOnline);
  await expect(button(page, 'TAMAM')).toBeVisible();
  const sendFarewell = await sandbox.hold(command({ cmd: 'StopBLE' }));
  await tellOnline();

  // If the application didn't wait until the command is sent, it would disconnect the panel before this pause ends.
  const farewell = async () => (await sandbox.requests('/crypto/encrypt')).at(-1)?.body.value;
  await expect.poll(farewell).toContain('StopBLE');
  await page.evaluate((pause) => new Promise((done) => setTimeout(done, pause)), waits.panelFarewell);
  await sendFarewell();
  await packageOf(page).click();
  const before = { cmd: 'SetWifiName', name: 'Yakamoz Ofis' };
  expect(await told()).toEqual([...firstCommands, before, ...commands.wifi, { cmd: 'StopBLE' }]);
});

/** From the list step to the cable's settings. The panel doesn't answer the request for networks. */
async function chooseCableWithoutNetworks(page: Page, sandbox: Sandbox) {
  // The request for networks follows the code without a further press, so the panel has to be
  // silenced before giveCode.
  await sandbox.post('/panels', { cmd: 'GetWifiList', act: 'silent' });
  await giveCode(page, 'OS4-10417');
  await waitInVain(page, sandbox, 'GetWifiList');
  await chooseCable(page);
}

test('an installer who comes back from the packages can keep the connection or change it', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page);
  await chooseCableWithoutNetworks(page, sandbox);
  await press(page, 'DEVAM');
  await expect(packageOf(page)).toBeVisible();

  await press(page, 'GERİ');
  await press(page, 'Geri');
  await press(page, 'Bağlantı yöntemini değiştirin');
  // While the search is held, the press on Ethernet is sure to bring the alert. Once that is
  // closed and the search is let go, the networks must still appear.
  const search = await sandbox.hold(command({ cmd: 'GetWifiList' }));
  await press(page, 'TEKRAR DENE');
  await page.getByRole('button', { name: 'Ethernet' }).click();
  await press(page, 'Tamam');
  await search();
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
  await openScan(page);
  await chooseCableWithoutNetworks(page, sandbox);
  // The panel is told to join only after the installer has left the page, so its success arrives
  // while another page is open.
  const join = await sandbox.hold(command(commands.cable[0]));
  await press(page, 'DEVAM');
  await page.goBack();
  await join();
  await expect(button(page, 'Mevcut bağlantıyla devam edin')).toBeVisible();

  await sandbox.post('/panels', { cmd: 'GetWifiList', act: 'drop' });
  await press(page, 'TEKRAR DENE');
  // An empty list shows that the drop has happened. Only then is the refusal planned, so that it
  // can meet nothing but a new connection.
  await expect.poll(mishaps).toEqual([]);
  const connection = { cmd: 'connect', act: 'refuse' };
  await sandbox.post('/panels', connection);
  await press(page, 'Mevcut bağlantıyla devam edin');
  await expect(packageOf(page)).toBeVisible();
  // An attempt to connect would have used up the refusal. That it is still listed proves that none
  // was made.
  expect(await mishaps(), 'no connection is made only to send StopBLE').toEqual([connection]);
});

test('a panel whose set-up was left is found again, and another one can be set up', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page);
  await expect(page.getByRole('button', { name: 'NO_NAME' })).toBeDisabled();
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  await page.getByLabel('İsim giriniz').fill('Depo');
  // Without a body this matches whichever command comes first, here the one with the name.
  const letGo = await sandbox.hold({ path: '*/crypto/encrypt' });
  await press(page, 'DEVAM');
  // The field is locked while the command is under way, so the installer is known to go back in
  // the middle of it.
  await expect(page.getByLabel('İsim giriniz')).not.toBeEditable();
  await pressThrough(page, 'Geri');
  await expect(page.getByText('Cihaz bulunuyor...')).toBeVisible();
  await letGo();
  await expect(page.getByRole('button', { name: 'OS4-10417' })).toBeVisible();
  await setUp(page, 'OS4-10418', 'cable');
  // The filter drops hidden matches, which could otherwise make the locator ambiguous.
  await expect(page.getByText('OS4-10418').locator('visible=true')).toBeVisible();
  const { commands: told } = await sandbox.get('/panels');
  expect(told, 'a late command').not.toContainEqual({ cmd: 'SetDeviceName', name: 'Depo' });
});

test('a search that follows a cancelled set-up keeps the model of the panel', async ({ openApp, page }) => {
  await openApp();
  await openScan(page, 'OSTRA365XL', '2G-XL');
  await giveCode(page, 'OSX-30871');
  await chooseCable(page);
  await press(page, 'VAZGEÇ');
  await expect(page.getByRole('combobox', { name: 'Model' })).toHaveText('2G-XL');
  // The new search starts at the list step without asking for brand and model again, so they have
  // to survive the cancellation. The serial can't restore them, as another model shares it.
  await press(page, 'YENİ CİHAZ EKLE');
  await setUp(page, 'OSX-30871', 'cable');
  await expect(page.getByText('2G-XL').locator('visible=true')).toBeVisible();
});

test('a double press sends no empty code to the panel, and the next code can be typed at once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openScan(page);
  await page.getByRole('button', { name: 'OS4-10417' }).click();
  const goOn = button(page, 'DEVAM');
  for (const [field, text, next] of [
    ['İsim giriniz', 'Atölye', 'Cihaz Şifresi Belirleyin'],
    ['Tuş Takımı Şifresi Giriniz', '2468', 'Şifreyi Tekrar Girin'],
  ]) {
    await page.getByLabel(field).fill(text);
    // Holding the timer keeps the guard against double presses active however slowly the test
    // runs, so the second click surely falls within it. That click is forced, because Playwright
    // would otherwise wait until the button can be used.
    const liftGuard = await holdTimers(page, waits.doublePress);
    await goOn.click();
    await expect(page.getByText(next)).toBeVisible();
    await goOn.click({ force: true });
    await liftGuard();
  }
  // The field got the focus as it appeared, and has kept it.
  await page.keyboard.type('2468');
  await goOn.click();
  await expect(page.getByText('Cihazı Buluta Bağlayın')).toBeVisible();
  // A second press that got through would put another password command among these three: name,
  // password, verification.
  expect((await sandbox.get('/panels')).commands.slice(0, 3)).toEqual(firstCommands.slice(0, 3));
});

test('a build without the device password shows an error instead of the scan', async ({ openApp, page }) => {
  // The build is imitated by removing the password from the scripts on their way to the browser.
  // The route must therefore exist before openApp loads them.
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('907381', '') });
  });
  await openApp();
  await openScan(page);
  await expect(page.getByText('cihaz şifresi eksik')).toBeVisible();
});
