/*
 * Installs bridges, whose result arrives as a report on a realtime channel and not as the reply to
 * a request. The tests send reports at awkward moments, refuse or lose requests and replies, and
 * move back and forth between the phases. They then check which result is shown, which channels
 * the application listens to and what was stored. `startBridge` leads into the installation, and
 * the tests walk on from there.
 */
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
  walkToPhase,
} from './cameraSteps';
import { addDevice, answer, button, choose, goBackTo, loseReply, press, sheet, startDevice } from './steps';

const registerBridge = (page: Page) => registerDevice(page, 'KORVANE', 'Bridge');

/** Begins to add a bridge, up to the first phase of its installation. */
async function startBridge(page: Page) {
  await startDevice(page, 'Yakamoz Pastanesi Merkez', 'Korvane Bridge');
  await registerBridge(page);
}

test('a bridge fails, connects late and reports twice: each result is shown once, and only in the last phase', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  const refusal = { success: false, message: { tr: 'Bu adres kullanımda' } };
  // The refusal is held back until `refuse` is called, so the helper can finish its steps while
  // the registration is still under way.
  const refuse = await sandbox.hold({ path: '*/servers' }, { body: refusal });
  await startBridge(page);
  await refuse();
  await expect(page.getByText('Bu adres kullanımda')).toBeVisible();
  await answer(page, 'TAMAM');
  // These two steps repeat the end of `registerDevice`. Nothing is filled in again, so the form
  // must have kept its values after the refusal.
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
  // The wait starts before the walk, because the connection may open during it and the event would
  // be missed. The socket is needed later to see when a report has arrived.
  const opened = page.waitForEvent('websocket');
  await walkToLastPhase(page);
  await listening(sandbox, [channel]);
  const socket = await opened;

  // A report without data counts as a failure: the page offers to try again.
  await report(sandbox);
  await press(page, 'TEKRAR DENE');
  await firstPhase(page);
  await reportUnseen(socket, sandbox);
  await walkToLastPhase(page);
  // The failure that was reported in an earlier phase is shown only once.
  await press(page, 'TEKRAR DENE');
  await walkToLastPhase(page);
  await press(page, 'GERİ');
  // The success arrives one phase before the last. It replaces the earlier failure and is shown as
  // soon as the last phase opens.
  await reportUnseen(socket, sandbox, { success: true });
  await press(page, 'DEVAM');
  await connected(page);
  // The device repeats its success. The installer must still be able to continue, and with one
  // package in the end.
  await report(sandbox, { success: true });
  await press(page, 'DEVAM');
  // Leaving the last phase ends the listening, so no channel is left.
  await listening(sandbox, []);

  const { packages } = await finish(page, 'Bridge');
  expect(packages).toMatchObject([{ status: 'ACTIVE', devicePackage: { type: 'KORVANE_BRIDGE' } }]);
});

test('a bridge may report before the last phase, and a new installation waits for a new report', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startBridge(page);
  const opened = page.waitForEvent('websocket');
  // Phase 3 is the last but one. The application has to listen here already, or the two reports
  // below would be lost.
  await walkToPhase(page, 3);
  await listening(sandbox, [channel]);
  await reportUnseen(await opened, sandbox);
  // A failure and then a success have arrived unseen: the later one decides what the last phase
  // shows.
  await reportUnseen(await opened, sandbox, { success: true });
  await press(page, 'DEVAM');
  await connected(page);

  const phase = page.getByText('enerji bağlantısını çıkarınız');
  const address = page.getByLabel('Cihaz MAC Adresi');
  const name = page.getByLabel('Cihaz Adı');
  await goBackTo(page, [phase, address, name]);
  await name.fill('Kiler 2');
  await press(page, 'DEVAM');
  await registerBridge(page);
  await walkToLastPhase(page);
  // No report was sent since the renaming. The earlier success still counts, as the bridge and its
  // installation are the same.
  await connected(page);

  await goBackTo(page, [phase, address, name, button(page, 'BAŞLA'), button(page, 'YENİ CİHAZ EKLE')]);
  await addDevice(page, 'Korvane Bridge');
  // The address is the same as before, but this is a new installation. The old success must not
  // carry over to it.
  await registerBridge(page);
  await walkToLastPhase(page);
  await press(page, 'GERİ');
  await expect(page.getByText('enerji bağlantısını yapınız')).toBeVisible();
});

test('a bridge is in the list of devices even if the installer leaves before choosing its package', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startBridge(page);
  await firstPhase(page);
  await goBackTo(page, [page.getByLabel('Cihaz MAC Adresi'), page.getByLabel('Seri Numarası')]);
  await press(page, 'DEVAM');
  await choose(page, 'Cihaz Markası', 'KORVANE');
  await choose(page, 'Cihaz Modeli', 'Bridge');
  await page.getByLabel('Cihaz MAC Adresi').fill('4C:11:AE:90:5B:E1');
  await choose(page, 'Alan', 'Salon');
  await press(page, 'DEVAM');
  await expect(sheet(page)).toContainText(`kaydettiğiniz ${mac} MAC adresli cihaz`);
  // The registration of the second address is stored, but its reply is lost. The application can't
  // know the outcome, so it has to name this address when the installer goes on with a third one.
  await loseReply(page, '**/ivideon/servers');
  await answer(page, 'TAMAM');
  await expect(sheet(page)).toContainText('yapılıp yapılmadığı kontrol edilir');
  await answer(page, 'TAMAM');
  await page.getByLabel('Cihaz MAC Adresi').fill('4C:11:AE:90:5B:E3');
  await press(page, 'DEVAM');
  await expect(sheet(page)).toContainText('4C:11:AE:90:5B:E1 MAC adresli cihaz kaydedilmiş olabilir');
  await answer(page, 'TAMAM');
  await firstPhase(page);
  const listed = () => sandbox.queries('DEVICE');
  // The count is taken before going back. The return to the list must send exactly one more query:
  // after four there have to be five.
  const { length } = await listed();
  await goBackTo(page, [
    page.getByLabel('Cihaz MAC Adresi'),
    page.getByLabel('Seri Numarası'),
    button(page, 'BAŞLA'),
    page.getByRole('button', { name: /^Kiler/ }).first(),
  ]);
  expect(await listed()).toHaveLength(length + 1);
});

// The two cases lie on either side of the two minutes after which the library's usual pause grows.
for (const minutes of [0, 3])
  test(`the application soon listens to a device again after it got no token for ${minutes} minutes`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    await startBridge(page);
    await walkToPhase(page, 2);
    const refuse = await sandbox.hold({ path: '*/ably/token*' }, { status: 500 });
    // The clock is replaced once the token's refusal is prepared. It then stands still except when
    // the test moves it: for 3 minutes `fastForward` skips 180,000 ms while the token request
    // stays open.
    await page.clock.install();
    await press(page, 'DEVAM');
    await page.clock.pauseAt(Date.now() + 5000);
    await page.clock.fastForward(minutes * 60_000);
    await refuse();

    // The page's clock runs at less than half speed: the poll times out before the realtime library's usual pause of 15
    // seconds, or 30 after two minutes, is over.
    const soon = { intervals: [100] };
    const channels = async () => {
      // Each poll moves the page's clock by 40 ms, and the polls are at least 100 ms apart. Ten of
      // them take about a second but give the page just 0.4 seconds.
      await page.clock.runFor(40);
      return (await sandbox.get('/realtime')).heard;
    };
    await expect.poll(channels, soon).toEqual([channel]);
  });

test('a bridge that was installed before gets a new package, and only one, though a request and a reply got lost', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startBridge(page);
  await install(page, sandbox, true);
  await press(page, 'DEVAM');

  const [{ id: deviceId }] = await stored(page, 'DEVICE', { name: 'Kiler' });
  const [pack] = await stored(page, 'DEVICEPACKAGE', { type: 'KORVANE_BRIDGE' });
  const [{ id: customerId }] = await stored(page, 'CUSTOMER', { name: 'Ömer Fidanlı' });
  const earlier = { deviceId, customerId, devicePackage: { connect: { id: pack.id } } };
  // The device gets a package for another customer, stored past the page. The application must not
  // take it for the one that it is about to create.
  await callBackend(page, 'POST', '/customerDevicePackage', earlier);
  await sandbox.forgetRequests();

  // The device has been listed since its registration: that doesn't show whether its package was stored.
  await page.getByRole('checkbox', { name: 'Bridge' }).click();
  await press(page, 'DEVAM');
  const request = { path: '*/customerDevicePackage' };
  // The first attempt stays without a reply and stores nothing. The second one below is stored,
  // but its reply is lost, so the application has to find out by itself that it succeeded.
  await sandbox.replyWith({ request, reply: { none: true }, times: 1 });
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('yapılıp yapılmadığı kontrol edilir');
  await answer(page, 'TAMAM');
  await loseReply(page, '**/customerDevicePackage');
  await press(page, 'ONAYLA');
  await expect(page.getByText('Tebrikler!')).toBeVisible();
  // Two are the earlier package and the new one. One would mean that the earlier was mistaken for
  // the new, three that the new was stored twice.
  expect(await stored(page, 'CUSTOMERDEVICEPACKAGE', { deviceId })).toHaveLength(2);
});
