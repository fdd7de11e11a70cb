/*
 * Searches, scrolls and deletes in the list of customers. What the screen shows isn't enough to
 * judge this, so the tests also read the queries that the sandbox has recorded: their number,
 * order and `skip`. The hook has loaded the first page before a test begins, so the recorded
 * values start with 0 unless a test forgets them.
 */
import type { Page } from '@playwright/test';
import { waits } from '../src/core/waits';
import { expect, test, type Sandbox } from './app';
import { answer, press, showTab } from './steps';
import { holdTimers } from './timers';

/** Scrolls to the end until these pages were requested. One scroll only reaches the last row that is drawn by then. */
async function scrollOn(page: Page, sandbox: Sandbox, skips: number[]) {
  await page.mouse.move(190, 500);
  await expect(async () => {
    // At the end of the list the wheel can't move it down any further. The short way up makes sure
    // that it scrolls again.
    await page.mouse.wheel(0, -400);
    await page.mouse.wheel(0, 3000);
    const requested = (await sandbox.queries('CUSTOMER')).map(({ skip }) => skip);
    // Only the beginning is compared, because a scroll may load more than was asked for: [0, 20]
    // also accepts [0, 20, 40].
    expect(requested.slice(0, skips.length)).toEqual(skips);
  }).toPass();
}

test.beforeEach(async ({ openApp, page }) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  await expect(page.getByText('Ömer Fidanlı')).toBeVisible();
});

test('a search sends one request for what was typed; clearing it reloads all customers without a pause', async ({
  page,
  sandbox,
}) => {
  const search = page.getByPlaceholder('Aramak istediğiniz');
  // The timers of the typing pause are held until `endPause` is called, so slow typing can't let a
  // search start between two letters.
  let endPause = await holdTimers(page, waits.typing);
  await search.pressSequentially('fidan');
  await endPause();
  await expect(page.getByText('Nazlı Çelebioğlu')).toBeHidden();
  await expect(page.getByText('Ömer Fidanlı')).toBeVisible();

  const queries = await sandbox.queries('CUSTOMER');
  // One query is from the opening of the list and one from the search, although five letters were
  // typed.
  expect(queries).toHaveLength(2);
  expect(queries[0]).not.toHaveProperty('where');
  expect(queries[1]).toMatchObject({
    skip: 0,
    take: 20,
    where: { integratorId: expect.any(String), name: { contains: 'fidan', mode: 'insensitive' } },
  });
  // The timers are held again while the search is cleared. The customers can reappear only if the
  // reload doesn't wait for the typing pause.
  endPause = await holdTimers(page, waits.typing);
  await press(page, 'Temizle');
  await expect(page.getByText('Nazlı Çelebioğlu')).toBeVisible();

  await search.pressSequentially('çelebi');
  await endPause();
  await expect(page.getByText('Ömer Fidanlı')).toBeHidden();
  const names = (await sandbox.queries('CUSTOMER')).map(({ where }) => where?.name.contains);
  expect(names).toEqual([undefined, 'fidan', undefined, 'çelebi']);
});

test('a search in a scrolled list shows its first matches, and loads only the first page', async ({
  page,
  sandbox,
}) => {
  await scrollOn(page, sandbox, [0, 20, 40]);
  await sandbox.forgetRequests();

  await page.getByPlaceholder('Aramak istediğiniz').fill('a');
  // The list was scrolled down by three pages. The first match is visible only if the search has
  // moved it back to the top.
  await expect(page.getByText('Nazlı Çelebioğlu')).toBeInViewport();
  expect((await sandbox.queries('CUSTOMER')).map(({ skip }) => skip)).toEqual([0]);
});

test('a page of the list that failed to load is requested again when the user scrolls on', async ({
  page,
  sandbox,
}) => {
  const second = { path: '/v1/queries', body: { model: 'CUSTOMER', skip: 20 } };
  // The failure is held back until the scrolling is done, as its message would otherwise interrupt
  // `scrollOn`.
  const refuse = await sandbox.hold(second, { status: 500 });
  await scrollOn(page, sandbox, [0, 20]);
  await refuse();
  await answer(page, 'TAMAM');
  // The second 20 is the repeated request for the page that failed.
  await scrollOn(page, sandbox, [0, 20, 20]);
});

test('a customer is deleted after a confirmation; if the backend refuses, its reason is shown', async ({
  page,
  sandbox,
}) => {
  const remove = async () => {
    await page.getByRole('button', { name: 'Sil' }).first().press('Enter');
    await press(page, 'MÜŞTERİYİ SİL');
  };
  await sandbox.replyWith({
    request: { method: 'DELETE' },
    reply: {
      status: 409,
      body: { success: false, message: { tr: 'Açık servisi var', en: 'Has tickets' } },
    },
    times: 1,
  });
  await remove();
  await expect(page.getByText('Açık servisi var')).toBeVisible();
  await answer(page, 'TAMAM');

  // The refusal was set up for one request, so this second attempt on the same row reaches the
  // backend.
  await remove();
  await expect(page.getByText('Müşteri silindi')).toBeVisible();
  await expect(page.getByText('Nazlı Çelebioğlu')).toBeHidden();
});
