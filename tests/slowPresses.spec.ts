/*
 * Browser tests of double presses, where the second press can land on what has appeared in place
 * of the first button. `pressTwice` does the pressing, and each check looks for a trace that the
 * second press would have left: a chosen package, a confirmed summary or a skipped phase.
 */
import { expect, test } from './app';
import { button, fillInCustomer, press, registerDevice, showTab, startDevice } from './steps';
import { pressTwice } from './timers';

test('a double press on a warning takes no package beneath it, and one on DEVAM confirms no summary', async ({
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
  // A trial click waits until the button can be pressed, but doesn’t press it. The double press
  // then can’t begin while the warning is still on its way in.
  await okay.click({ trial: true });
  await pressTwice(okay);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  await page.getByRole('radio', { name: 'Site Yıllık' }).click();
  // With `force` Playwright doesn’t wait for the button to be ready, so the second press isn’t
  // held back when the page changes after the first.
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
  // Each double press may move on by one phase only. If the second press counted, the text awaited
  // here would already have been passed.
  for (const phase of ['ethernet kablosunu', 'enerji bağlantısını yapınız', 'Cloud bağlantısı yapılıyor']) {
    await pressTwice(button(page, 'DEVAM'));
    await expect(page.getByText(phase)).toBeVisible();
  }
});
