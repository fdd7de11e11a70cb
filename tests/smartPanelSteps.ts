/*
 * Walks through the set-up of an alarm panel, so that a spec can stop at the step it wants to
 * disturb. openScan ends at the list step, giveCode leads on to the connection, chooseNetwork or
 * chooseCable to its settings, and choosePackage to the summary; setUp runs all of these except
 * openScan. Each step relies on the page that the one before it left open. The values typed here
 * return in firstCommands and commands, so they have to be changed together.
 */
import type { Locator, Page } from '@playwright/test';
import { encipher } from '../sandbox/cipher';
import type { Mishap } from '../sandbox/panels';
import { waits } from '../src/core/waits';
import { expect, type Sandbox } from './app';
import { button, choose, openDevices, press } from './steps';
import { endTimer } from './timers';

export async function openScan(page: Page, brand = 'OSTRA365', model = '4G') {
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
export async function giveCode(page: Page, serial: string) {
  const code = page.getByLabel('Tuş Takımı Şifresi Giriniz');
  await page.getByRole('button', { name: serial }).click();
  await page.getByLabel('İsim giriniz').fill('Atölye');
  await press(page, 'DEVAM');
  await code.fill('2468');
  await press(page, 'DEVAM');
  // The same locator finds the code field before and after this prompt. Without the wait, the
  // second fill could land in the first field.
  await expect(page.getByText('Şifreyi Tekrar Girin')).toBeVisible();
  await code.fill('2468');
  await press(page, 'DEVAM');
}

/** Presses until the next step opens: while the panel reports its networks, an alert asks the installer to wait. */
async function leaveNetworks(page: Page, way: Locator, next: Locator) {
  const request = button(page, 'Tamam');
  // A press brings either the next step or the alert, and first() keeps the combined locator valid
  // if both are visible. If the alert comes first, the second round closes it and presses again.
  // Nothing here limits the rounds.
  do {
    if (await request.isVisible()) await request.click();
    await way.click();
    await expect(next.or(request).first()).toBeVisible();
  } while (!(await next.isVisible()));
}

export async function chooseNetwork(page: Page, name: string) {
  await page.getByRole('radio', { name }).click();
  // The prompt quotes the name, so reaching it also proves that the right network was selected.
  await leaveNetworks(page, button(page, 'DEVAM'), page.getByText(`“${name}” WiFi ağının parolasını girin.`));
}

export const chooseCable = (page: Page) =>
  leaveNetworks(page, page.getByRole('button', { name: 'Ethernet' }), page.getByRole('switch'));

export const packageOf = (page: Page) => page.getByRole('checkbox', { name: 'Akıllı Panel' });

export async function choosePackage(page: Page) {
  await packageOf(page).click();
  await press(page, 'DEVAM');
}

export type Way = 'wifi' | 'cable' | 'address';

const address = {
  'IP Adresi': '10.0.0.9',
  'Ağ Maskesi': '255.0.0.0',
  'Ağ Geçidi': '10.0.0.1',
  DNS: '10.0.0.2',
};

/** From the list step to the summary. */
export async function setUp(page: Page, serial: string, way: Way) {
  await giveCode(page, serial);
  if (way === 'wifi') {
    await chooseNetwork(page, 'Komşu Kafe');
    // The network's password is still empty, and the installer must not get on without it.
    await expect(button(page, 'DEVAM')).toBeDisabled();
    await page.getByLabel('Parolayı Giriniz').fill('gizli parola');
  } else {
    await chooseCable(page);
    if (way === 'address') {
      // An untouched switch means that the panel gets SetDHCP instead of fixed addresses.
      await page.getByRole('switch').click();
      for (const [field, value] of Object.entries(address)) await page.getByLabel(field).fill(value);
    }
  }
  await press(page, 'DEVAM');
  await choosePackage(page);
  await expect(button(page, 'ONAYLA')).toBeVisible();
}

/** The commands that the panel gets during `setUp`: first these, then those of the way it is connected. */
export const firstCommands = [
  { cmd: 'SetDeviceName', name: 'Atölye' },
  { cmd: 'SetDevicePassword', password: '2468' },
  { cmd: 'VerifyDevicePassword', password: '2468' },
  { cmd: 'GetWifiList' },
];
/**
 * These fields belong to the command that closes each way's list, after the values it depends on
 * have been sent.
 */
const lastFields = { uid: '', system: '' };
export const commands: Record<Way, object[]> = {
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

/** Waits until the answer to the command is lost, and then ends the application's timeout for it. */
export async function waitInVain(page: Page, sandbox: Sandbox, cmd: string, limit = waits.panelAnswer) {
  // A mishap leaves the list when it is used up, which shows that the command has arrived. It must
  // be posted beforehand: without one for this command, the poll passes at once.
  const ahead = async () => (await sandbox.get('/panels')).mishaps.map((mishap: Mishap) => mishap.cmd);
  await expect.poll(ahead).not.toContain(cmd);
  await endTimer(page, limit);
}

/** The request to the backend that deciphers a panel's message. */
export const deciphering = (reply: object) => ({
  path: '*/crypto/decrypt',
  body: { value: encipher(JSON.stringify(reply)) },
});
/**
 * Fits only the panel with this serial. The order of the fields counts, because the text is
 * enciphered just as JSON.stringify writes it.
 */
export const online = deciphering({ cmd: 'DeviceOnline', status: 1, result: 'cloud-OS4-10417' });
