/*
 * Checks the Sinyaller tab on the page of a premise and on that of a device. Both tests set the
 * filters by hand and then read the last SIGNAL query that the sandbox recorded, so they check the
 * condition sent to the backend and not just what is displayed. On a premise several types are
 * joined by OR, while on a device a single type is kept.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { answer, openPremise, sheet, showTab } from './steps';

async function choose(page: Page, filter: string, ...options: string[]) {
  await page.getByRole('button', { name: filter, exact: true }).click();
  for (const name of options) await page.getByRole('checkbox', { name, exact: true }).first().click();
  await answer(page, 'TAMAM');
}

test('a premise’s signals are shown even without its devices, and filtered by whole days and by types', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremise(page, 'Yakamoz Pastanesi Merkez');

  const query = (model: string) => ({ path: '/v1/queries', body: { model } });
  // The device query stays pending until `failDevices` is called, and then gets a 500. This
  // separates two states of Cihaz Tipi: disabled while its types load, and pressable with an error
  // text once loading has failed.
  const failDevices = await sandbox.hold(query('DEVICE'), { status: 500 });
  await showTab(page, 'Sinyaller');
  const signal = page.getByText('Panelin şebeke elektriği kesildi').first();
  await expect(signal).toBeVisible();
  const deviceTypes = page.getByRole('button', { name: 'Cihaz Tipi', exact: true });
  await expect(deviceTypes).toBeDisabled();
  await failDevices();
  await deviceTypes.click();
  await expect(sheet(page)).toContainText('Yüklenemedi, tekrar deneyin.');
  await answer(page, 'TAMAM');

  await page.getByLabel('Başlangıç Tarihi').fill('2026-12-31');
  await page.getByLabel('Bitiş Tarihi').fill('2026-12-31');
  await choose(page, 'Cihaz Tipi', 'Hırsız Alarm Paneli');
  await choose(page, 'Sinyal Tipi', 'Elektrik Hatası', 'Test Sinyali');
  await expect(page.getByRole('button', { name: '2 tip seçili' })).toBeVisible();
  // A whole day is meant at UTC+3: 31 December begins at 21:00 UTC on the 30th and ends a
  // millisecond before 21:00 UTC on the 31st.
  expect((await sandbox.queries('SIGNAL')).at(-1)).toMatchObject({
    skip: 0,
    where: {
      createdAt: { gte: '2026-12-30T21:00:00.000Z', lte: '2026-12-31T20:59:59.999Z' },
      AND: [
        { OR: [{ device: { is: { type: 'INTRUSION' } } }] },
        { OR: [{ type: 'ac_fail' }, { type: 'test' }] },
      ],
    },
  });

  // Just one query fails, the one that Temizle sets off, so Yenile succeeds.
  await sandbox.replyWith({ request: query('SIGNAL'), reply: { status: 500 }, times: 1 });
  await page.getByRole('button', { name: 'Temizle' }).click();
  await expect(page.getByText('Sinyallere Ulaşılamadı.')).toBeVisible();
  await page.getByRole('button', { name: 'Yenile' }).last().click();
  await expect(signal).toBeVisible();
});

test('a device’s signals are filtered by one type at most', async ({ openApp, page, sandbox }) => {
  await openApp();
  await openPremise(page, 'Yakamoz Pastanesi Merkez');
  await showTab(page, 'Cihazlar');
  await page.getByRole('button', { name: 'Alarm Paneli' }).click();
  await expect(page.getByRole('tab', { name: 'Bölümler' })).toBeVisible();
  await showTab(page, 'Sinyaller');
  await choose(page, 'Sinyal Tipi', 'Elektrik Hatası', 'Test Sinyali');
  await expect(page.getByRole('button', { name: 'Elektrik Hatası', exact: true })).toBeVisible();
  const { where } = (await sandbox.queries('SIGNAL')).at(-1)!;
  // Of the two types clicked, the first one stays: the second neither replaces it nor is added.
  expect(where).toEqual({ AND: [{ device: { is: { id: expect.any(String) } } }, { type: 'ac_fail' }] });
});
