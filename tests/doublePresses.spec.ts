/*
 * Presses twice in quick succession, or on two things at once, and checks that the second press
 * has no effect on whatever has appeared beneath it. Where the moment matters, holdTimers keeps
 * the wait for a double press from running out until the returned function is called, so the
 * result doesn't depend on the speed of the run. Trial clicks press nothing: they wait until an
 * element can be pressed, or prove that it can.
 */
import type { Page } from '@playwright/test';
import { waits } from '../src/core/waits';
import { expect, test } from './app';
import { registerDevice } from './cameraSteps';
import {
  button,
  cards,
  fillInCustomer,
  goOn,
  openDevices,
  openTickets,
  press,
  pressPlaceOf,
  sheet,
  showTab,
  startDevice,
  startEditing,
} from './steps';
import { holdTimers, pressTwice } from './timers';

async function openZones(page: Page) {
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await startEditing(page, 'Alarm Paneli');
  await goOn(page, ['İletişim Yöntemi', 'Cihaz Modeli', 'Bölüm Bilgileri', 'Bölge Bilgileri']);
}

test('a double press on a choice doesn’t press the delete button beneath it', async ({ openApp, page }) => {
  await openApp();
  await openZones(page);
  const zone = page.getByText('Ön Kapı', { exact: true });
  await zone.click();
  const type = page.getByRole('combobox', { name: 'Bölge Tipi' });
  await expect(type).toContainText('Manyetik Kontak');
  await type.click();
  // Waits until the choices have stopped moving, so that the press by position below hits one of
  // them.
  await sheet(page).getByRole('radio').first().click({ trial: true });
  const liftGuard = await holdTimers(page, waits.doublePress);
  const remove = button(page, 'SİL');
  // SİL is still covered by the list of choices, so this press picks the choice above it. The next
  // one lands on the same place after that list has closed, where SİL now lies open.
  await pressPlaceOf(page, remove);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await pressPlaceOf(page, remove);
  await liftGuard();
  await expect(type).not.toContainText('Manyetik Kontak');
  await press(page, 'İPTAL');
  await expect(zone).toBeVisible();
});

test('if two rows are pressed before the sheet is visible, it shows the first, and its buttons act on it', async ({
  openApp,
  page,
}) => {
  await openApp();
  await openZones(page);
  const rows = ['Ön Kapı', 'Balkon Camı'].map((name) => page.getByRole('button', { name }));
  // A handle is needed because the code in the page can take an element as its argument, but not a
  // locator.
  const second = await rows[1].elementHandle();
  await rows[0].evaluate(async (first, other) => {
    (first as HTMLElement).click();
    // React has rendered the sheet by then, but the browser hasn't painted it yet.
    await null;
    (other as HTMLElement).click();
  }, second);
  await expect(page.getByLabel('Bölge Adı')).toHaveValue('Ön Kapı');
  await press(page, 'SİL');
  await expect(rows[0]).toHaveCount(0);
  await expect(rows[1]).toBeVisible();
});

test('a new screen or sheet can be pressed at once, except at the place of the last press', async ({
  openApp,
  page,
}) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  await press(page, 'Ekle');
  await press(page, 'BAŞLA');
  // The guard stays up during all the presses that follow. They land on different places, so each
  // must work at once; a guard that blocked the whole page would stop them.
  const liftGuard = await holdTimers(page, waits.doublePress);
  await press(page, 'DEVAM');
  await press(page, 'TAMAM');
  await page.getByLabel('Adı', { exact: true }).click();
  await page.getByRole('combobox', { name: 'Hesap Tipi' }).click();
  await page.getByRole('radio', { name: 'Kurumsal' }).click();
  await liftGuard();
});

test('a slow double press on DEVAM doesn’t confirm the summary that has opened meanwhile', async ({
  openApp,
  page,
}) => {
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await startEditing(page, 'Kasa Kamerası');
  await goOn(page, ['Kamera Bilgileri', 'Cihaz Abonelik Paketi']);
  const liftGuard = await holdTimers(page, waits.doublePress);
  await press(page, 'DEVAM');
  const confirm = button(page, 'ONAYLA');
  await expect(confirm).toBeVisible();
  // The guard is still up, so this press on ONAYLA must do nothing. The same button has to be
  // there for the real click after the guard is lifted.
  await pressPlaceOf(page, confirm);
  await liftGuard();
  await confirm.click();
  await expect(page.getByText('Cihaz bilgileri kaydedildi')).toBeVisible();
});

test('a double press on VAZGEÇ doesn’t press the tab beneath it', async ({ openApp, page }) => {
  await openApp();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  await page.getByRole('button', { name: 'Ekle' }).click();
  // The position is measured from the button's top left corner, so both presses hit the same
  // point, even when the button has gone by the second.
  await pressTwice(page.getByRole('button', { name: 'VAZGEÇ' }), { position: { x: 60, y: 20 } });
  await expect(page.getByRole('tab', { name: 'Müşteriler' })).toHaveAttribute('aria-selected', 'true');
});

test('a double press on the link to all tickets opens none of them', async ({ openApp, page }) => {
  await openApp();
  await openTickets(page);
  await page.getByRole('tab', { name: 'Ana Sayfa' }).click();
  await pressTwice(page.getByText('Tümünü Gör').first());
  // An opened ticket would keep the first card of the list from being pressed, and the trial would
  // fail.
  await cards(page).first().click({ trial: true });
});

test('a double press on a warning chooses no package beneath it, and one on DEVAM confirms no summary', async ({
  openApp,
  page,
}) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  await fillInCustomer(page);
  await press(page, 'DEVAM');
  await expect(page.getByText('bir temel abonelik paketi seçiniz')).toBeVisible();
  // A package lies beneath this button.
  const okay = button(page, 'TAMAM');
  // Lets the warning settle first, so that both presses land on the button's final place.
  await okay.click({ trial: true });
  await pressTwice(okay);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  await page.getByRole('radio', { name: 'Site Yıllık' }).click();
  // Skips Playwright's checks, which could otherwise delay the press while the page is changing.
  await pressTwice(button(page, 'DEVAM'), { force: true });
  // A summary that was confirmed already would have no such button.
  await press(page, 'ONAYLA');
  await expect(page.getByText('Tebrikler')).toBeVisible();
});

test('a double press neither skips a phase of an installation nor goes back from its last one', async ({
  openApp,
  page,
}) => {
  await openApp();
  await startDevice(page, 'Yakamoz Pastanesi Merkez', 'Korvane Bridge');
  await registerDevice(page, 'KORVANE', 'Bridge');
  await expect(page.getByText('enerji bağlantısını çıkarınız')).toBeVisible();
  // One double press may advance a single phase. If both presses counted, the text of the next
  // phase would be passed over and the expectation would time out.
  for (const phase of ['ethernet kablosunu', 'enerji bağlantısını yapınız', 'Cloud bağlantısı yapılıyor']) {
    await pressTwice(button(page, 'DEVAM'));
    await expect(page.getByText(phase)).toBeVisible();
  }
});
