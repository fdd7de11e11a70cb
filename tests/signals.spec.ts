/*
 * Browser tests of the list of signals: its search and filters, the loading of further pages and
 * the details of one signal. Before each test the application is opened and the first page of
 * signals is awaited, so requests made inside a test come on top of that first query. The filters
 * are checked less by what the list shows than by the queries that the sandbox has recorded.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { answer } from './steps';

/**
 * Both languages are needed, since the preparation below also runs for the test in English.
 */
const cards = (page: Page) => page.getByRole('button', { name: /Sinyal Zamanı|Signal Date/ });

test.beforeEach(async ({ page, openApp }) => {
  await openApp();
  await page.getByRole('tab', { name: /Sinyaller|Signals/ }).click();
  await expect(cards(page).first()).toBeVisible();
});

test('signals are searched and filtered; a refresh drops the filters and keeps the search', async ({
  page,
  sandbox,
}) => {
  const search = page.getByPlaceholder('Aramak istediğiniz');
  await search.fill('panel');
  await search.press('Enter');

  await page.getByRole('button', { name: 'Filtrele' }).click();
  await page.getByRole('combobox', { name: 'Müşteri' }).click();
  // Phone keyboards add a blank to each word that they complete.
  await page.getByPlaceholder('Ara', { exact: true }).fill('çelebioğlu ');
  await expect(page.getByRole('radio')).toHaveCount(1);
  const premisesOf = { path: '/v1/queries', body: { model: 'PREMISE' } };
  // The first query for the customer’s premises fails, so the field offers to load them again. The
  // press on that text sends the query a second time, which succeeds.
  await sandbox.replyWith({ request: premisesOf, reply: { status: 500 }, times: 1 });
  await page.getByRole('radio', { name: 'Nazlı Çelebioğlu' }).click();
  await page.getByText('Yüklenemedi, tekrar deneyin.').click();
  await page.getByRole('combobox', { name: 'Mekan' }).click();
  await page.getByRole('radio').first().click();
  await page.getByRole('combobox', { name: 'Cihaz Tipi' }).click();
  await page.getByRole('checkbox', { name: 'Akıllı Hırsız Alarm Paneli' }).click();
  await page.getByRole('checkbox', { name: 'Hırsız Alarm Paneli', exact: true }).click();
  await answer(page, 'TAMAM');
  await page.getByRole('combobox', { name: 'Sinyal Tipi' }).click();
  await page.getByRole('checkbox', { name: 'Elektrik Hatası', exact: true }).click();
  await answer(page, 'TAMAM');
  // Confirming the same device types again keeps the chosen signal types.
  await page.getByRole('combobox', { name: 'Cihaz Tipi' }).click();
  await answer(page, 'TAMAM');
  await page.getByLabel('Başlangıç Tarihi').fill('2026-01-05');
  await answer(page, 'FİLTRELE');

  const premises = await sandbox.queries('PREMISE');
  // The opening of the tab and the search have sent queries of their own. The last one is the
  // query with all filters.
  const filtered = (await sandbox.queries('SIGNAL')).at(-1)!;
  expect(filtered).toMatchObject({ skip: 0, take: 20, orderBy: [{ createdAt: 'desc' }] });
  // The two groups under `AND` must both hold, while one match within a group is enough: a signal
  // from either kind of panel, and of the chosen type. The chosen day begins at midnight three
  // hours ahead of UTC, so 2026-01-05 becomes 21:00 on the 4th.
  expect(filtered.where).toEqual({
    integrator: { is: { id: expect.any(String) } },
    category: 'HARDWARE',
    description: { contains: 'panel', mode: 'insensitive' },
    customer: { is: { id: premises.at(-1)!.relations[0].preprocess.id } },
    premise: { is: { id: expect.any(String) } },
    AND: [
      { OR: [{ device: { is: { type: 'SMART_PANEL' } } }, { device: { is: { type: 'INTRUSION' } } }] },
      { OR: [{ type: 'ac_fail' }] },
    ],
    createdAt: { gte: '2026-01-04T21:00:00.000Z' },
  });

  // Forgets the queries so far, so that the comparison below sees only those of the refresh.
  await sandbox.forgetRequests();
  await page.getByRole('button', { name: 'Yenile' }).click();
  await expect(cards(page)).not.toHaveCount(0);
  const wanted = (await sandbox.queries('SIGNAL')).map(({ where }) => Object.keys(where));
  // Exactly one query, with the search text under `description` and none of the keys that the
  // filters had added.
  expect(wanted).toEqual([['integrator', 'category', 'description']]);
});

test('a page that failed to load is requested again the next time the user reaches the end', async ({
  page,
  sandbox,
}) => {
  // The first page is loaded already, so this failure hits the query for the second one.
  await sandbox.replyWith({ request: { path: '/v1/queries' }, reply: { status: 500 }, times: 1 });
  const end = async () => {
    await cards(page).last().hover();
    // Scrolling up a little first makes the way down a new arrival at the end. Staying there
    // wouldn’t count as reaching it again.
    await page.mouse.wheel(0, -300);
    await page.mouse.wheel(0, 5000);
  };
  const skips = async () => (await sandbox.queries('SIGNAL')).map(({ skip }) => skip);
  await expect(async () => {
    await end();
    // The first page, the failed second one and its repetition. Later queries are cut off, because
    // further scrolling may have asked for the page at 40 already.
    expect((await skips()).slice(0, 3)).toEqual([0, 20, 20]);
  }).toPass();
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('a signal opens with everything that is known about it', async ({ page }) => {
    // The text of a signal stays Turkish in the English application, so the card is looked up by
    // it. The words checked after it are those that the application shows in English.
    await page.getByRole('button', { name: 'Kayıt cihazı günlük' }).first().click();
    for (const text of ['CCTV Recorder', 'EVENT', 'Hardware', 'Normal'])
      await expect(page.getByText(text, { exact: true }).last()).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(cards(page).first()).toBeVisible();
  });
});
