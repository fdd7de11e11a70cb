import type { Locator, Page } from '@playwright/test';
import { expect, test } from './app';
import { sheet } from './steps';
import { holdTimers, pressTwice } from './timers';

/** Presses in the middle of what is found, and lets go elsewhere. */
async function drag(page: Page, from: Locator, by: { x?: number; y?: number }) {
  // Its place is read only when it stands still.
  await from.click({ trial: true });
  const { x, y, width, height } = (await from.boundingBox())!;
  const start = { x: x + width / 2, y: y + height / 2 };
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(start.x + (by.x ?? 0), start.y + (by.y ?? 0), { steps: 10 });
  await page.mouse.up();
}

test('a drag moves rows, sheets and the drawer, and presses nothing on its way', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await drag(page, page.getByRole('button', { name: 'Merhaba,' }), { y: 500 });
  await drag(page, page.getByRole('button', { name: 'Çıkış' }), { y: -350 });
  await expect(page.getByRole('button', { name: 'Çıkış' })).toBeHidden();

  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  const customer = page.getByRole('button', { name: 'Ömer Fidanlı' });
  await drag(page, customer, { x: -180 });
  await drag(page, page.getByRole('dialog').getByRole('button').first(), { y: 300 });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(customer).toBeVisible();
  const sent = [...(await sandbox.requests('/customers')), ...(await sandbox.requests('/logout'))];
  expect(sent.map(({ method, path }) => `${method} ${path}`)).toEqual([]);
});

test('the second half of a double press acts on nothing that has just come up', async ({ openApp, page }) => {
  await openApp();
  await page.getByRole('tab', { name: 'Sinyaller' }).click();
  const filter = page.getByRole('button', { name: 'Filtrele' });
  const { x, y } = (await filter.boundingBox())!;
  const moment = await holdTimers(page, 300);
  await filter.click();
  await expect(sheet(page)).toBeVisible();
  await page.mouse.click(x + 10, y + 10);
  await moment();
  await page.getByRole('dialog').getByRole('button', { name: 'İPTAL' }).click();

  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  await page.getByRole('button', { name: 'Ekle' }).click();
  await pressTwice(page.getByRole('button', { name: 'VAZGEÇ' }), { position: { x: 60, y: 20 } });
  await expect(page.getByRole('tab', { name: 'Müşteriler' })).toHaveAttribute('aria-selected', 'true');
});
