import type { Page, WebSocket } from '@playwright/test';
import { expect, stored, type Sandbox } from './app';
import { answer, choose, press, startDevice, type } from './steps';

/** The sandbox sends no report for a MAC address that ends with E2, so that tests can send their own. */
export const mac = '4C:11:AE:90:5B:E2';
/** The device's realtime channel is named after its address. */
export const channel = '4c11ae905be2';

/** Chooses how the new camera connects. */
export async function addBy(page: Page, method: string) {
  await page.getByRole('radio', { name: method }).click();
  await press(page, 'DEVAM');
}

export async function startCamera(page: Page, method: string) {
  await startDevice(page, 'Yakamoz Pastanesi Merkez', 'IP Kamera');
  await addBy(page, method);
}

/** Registers a camera or a bridge, up to the first phase of its installation. */
export async function registerDevice(page: Page, brand: string, model: string) {
  await choose(page, 'Cihaz Markası', brand);
  await choose(page, 'Cihaz Modeli', model);
  await type(page, 'Cihaz MAC Adresi', channel);
  await choose(page, 'Alan', 'Salon');
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
}

export const firstPhase = (page: Page) =>
  expect(page.getByText('enerji bağlantısını çıkarınız')).toBeVisible();
export const connected = (page: Page) =>
  expect(page.getByText('başarılı bir şekilde bağlandı')).toBeVisible();

export async function walkToPhase(page: Page, last: number) {
  await firstPhase(page);
  for (let phase = 1; phase < last; phase++) await press(page, 'DEVAM');
}
export const walkToLastPhase = (page: Page) => walkToPhase(page, 4);

/** Waits until the application listens to these channels. */
export const listening = (sandbox: Sandbox, channels: string[]) =>
  expect.poll(async () => (await sandbox.get('/realtime')).heard).toEqual(channels);
export const report = (sandbox: Sandbox, data?: object) =>
  sandbox.post('/realtime/publish', { channel, data });

/** Goes through the phases of the installation. In the last one the device reports whether it has connected. */
export async function install(page: Page, sandbox: Sandbox, success: boolean) {
  await walkToLastPhase(page);
  await listening(sandbox, [channel]);
  await report(sandbox, { success });
}

/** Sends a report that the page doesn't show yet, and waits until the application has received it. */
export async function reportUnseen(socket: WebSocket, sandbox: Sandbox, data?: object) {
  const received = socket.waitForEvent('framereceived', ({ payload }) => String(payload).includes('status'));
  await report(sandbox, data);
  await received;
}

/** Chooses the package, and adds the device. Returns the stored device with its packages. */
export async function finish(page: Page, pack: string) {
  await page.getByRole('checkbox', { name: pack, exact: true }).click();
  await press(page, 'DEVAM');
  await press(page, 'ONAYLA');
  await expect(page.getByText('Tebrikler!')).toBeVisible();
  const [device] = await stored(page, 'DEVICE', { name: 'Kiler' });
  const packages = await stored(
    page,
    'CUSTOMERDEVICEPACKAGE',
    { deviceId: device.id },
    { devicePackage: true },
  );
  return { device, packages };
}
