/*
 * Checks the dashboard with its figures and today's tickets, the drawer behind the greeting
 * button, and the log that the drawer leads to. The expectations rely on the sandbox's own data,
 * such as 24 tickets of today that arrive in pages of 20. What the application asked for is read
 * from the requests that the sandbox has recorded. Failures and slow replies are arranged with
 * `replyWith` and `hold` before the step that triggers the request. Several tests leave the
 * dashboard and return, since returning is what refreshes it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { answer, cards, sheet, signIn } from './steps';

const openDrawer = (page: Page) => page.getByRole('button', { name: 'Merhaba,' }).click();

test('the dashboard shows the company’s figures, and loads the tickets of today page by page', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await expect(page.getByText('Çınarlı Alarm ve Güvenlik Ltd. Şti.')).toBeVisible();
  // `..` climbs to the element around the title, whose text is the title followed by its figure.
  // Digits at the end therefore show that the figure has arrived.
  for (const title of ['Müşterilerim', 'Mekanlarım', 'Cihazlarım', 'Devam Eden'])
    await expect(page.getByText(title).locator('..')).toContainText(/\d+$/);

  await expect(cards(page)).toHaveCount(20);
  // Bringing the last card into view and then turning the wheel reaches the end of the list, which
  // makes the application fetch the remaining 4 tickets.
  await cards(page).last().scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, 1000);
  await expect(cards(page)).toHaveCount(24);

  const [ticketsOfToday] = await sandbox.queries('TICKET');
  // The `sv` locale writes a date as year-month-day, which fits into an ISO string. Midnight in
  // Istanbul becomes 21:00 UTC of the previous day, whatever the time zone of the machine that
  // runs the test.
  const midnight = new Date(
    `${new Date().toLocaleDateString('sv', { timeZone: 'Europe/Istanbul' })}T00:00+03:00`,
  );
  expect(ticketsOfToday.where).toEqual({ createdAt: { gte: midnight.toISOString() } });
});

test('a ticket of the dashboard opens in the tab of the tickets; a change updates that list and the figures', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await cards(page).first().click();
  await page.getByRole('tab', { name: 'Planla' }).click();
  await page.getByRole('button', { name: 'TALEBİ İPTAL ET' }).click();
  await page.getByPlaceholder('Açıklama giriniz').fill('Sorun kalmadı');
  // A tap takes the focus from the field first, and the sheet shrinks: the button must not move away from the finger.
  await page.getByRole('button', { name: 'SERVİS TALEBİNİ İPTAL ET' }).tap();
  await expect(page.getByRole('tab', { name: 'İptal Edildi' })).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).click();
  // This is the list in the tab of the tickets, no longer the dashboard. It has to show the new
  // status of the ticket that was opened from elsewhere.
  await expect(cards(page).first()).toContainText('İptal Edildi');

  // Counted before the return to the dashboard, which must ask for the figures exactly once more.
  // The poll is needed because the request may be recorded a little after the click.
  const { length } = await sandbox.requests('/integrators/report');
  await page.getByRole('tab', { name: 'Ana Sayfa' }).click();
  await expect.poll(async () => (await sandbox.requests('/integrators/report')).length).toBe(length + 1);
  await page.getByRole('tab', { name: 'Teknik Servisler' }).click();
  await expect(page.getByText('Filtre', { exact: true })).toBeVisible();
});

test('after midnight, the tickets of the old day stay complete until the user returns to the application', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await expect(cards(page)).toHaveCount(20);
  // Moves the page's clock forward by 24 hours. The second page must still be asked for with the
  // old midnight: with the new one, the list could not grow to 24.
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await cards(page).last().scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, 1000);
  await expect(cards(page)).toHaveCount(24);

  // A phone that has just woken up may have no network yet.
  const returnToApp = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await sandbox.replyWith({ request: { body: { model: 'TICKET' } }, reply: { status: 500 }, times: 1 });
  // Set up before the event is sent, because a response that arrives earlier would be missed.
  const failed = page.waitForResponse((response) => response.status() === 500);
  await returnToApp();
  // The failed load has to be over, body and progress bar included, before the second return.
  // Otherwise that return could fall into a load that is still running.
  await (await failed).finished();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await returnToApp();
  // The new day has no tickets, so an empty list proves that the second return asked again after
  // the first had failed.
  await expect(cards(page)).toHaveCount(0);
});

test('tickets that failed to load are loaded when the user returns to the dashboard', async ({
  page,
  openApp,
  sandbox,
}) => {
  const tickets = { path: '/v1/queries', body: { model: 'TICKET' } };
  await sandbox.replyWith({ request: tickets, reply: { status: 500 }, times: 1 });
  await openApp();
  // The figures come from a request of their own and must appear even though the query for the
  // tickets failed.
  await expect(page.getByText('Müşterilerim').locator('..')).toContainText(/\d+$/);
  await expect(cards(page)).toHaveCount(0);
  await page.getByRole('tab', { name: 'Sinyaller' }).click();
  await page.getByRole('tab', { name: 'Ana Sayfa' }).click();
  await expect(cards(page)).toHaveCount(20);
});

const report = { path: '/v1/integrators/report' };
/**
 * 1 closed ticket out of 3 + 1 gives 25 percent, which Turkish writes as `%25`. The other statuses
 * are left out on purpose: a sum with an undefined value would be NaN.
 */
const quarterClosed = { body: { success: true, data: { result: { ticket: { new: 3, closed: 1 } } } } };

test('a status that the report leaves out counts as 0', async ({ page, openApp, sandbox }) => {
  await sandbox.replyWith({ request: report, reply: quarterClosed });
  await openApp();
  await expect(page.getByText('%25')).toBeVisible();
  await expect(page.getByText('Devam Eden').locator('..')).toHaveText('Devam Eden0');
});

test('slow figures come although the user leaves and returns meanwhile', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  // Both the request and its eventual reply are fixed here, but nothing is delivered until `letGo`
  // is called.
  const letGo = await sandbox.hold(report, quarterClosed);
  // Leaves and returns twice while the reply is held. Neither leaving nor a further visit may make
  // the application discard the figures that finally come.
  for (let visit = 0; visit < 2; visit++) {
    await page.getByRole('tab', { name: 'Sinyaller' }).click();
    await page.getByRole('tab', { name: 'Ana Sayfa' }).click();
  }
  await letGo();
  await expect(page.getByText('%25')).toBeVisible();
});

test('the drawer opens with a pull, and closes with a push from anywhere on a phone of usual size', async ({
  page,
  openApp,
}) => {
  await page.setViewportSize({ width: 360, height: 800 });
  await openApp();
  // The intermediate steps produce a series of move events, as a finger does. A single jump would
  // give the page hardly any movement to follow.
  const drag = async (from: number, to: number) => {
    await page.mouse.move(180, from);
    await page.mouse.down();
    await page.mouse.move(180, to, { steps: 10 });
    await page.mouse.up();
  };
  const header = page.getByRole('button', { name: 'Merhaba,' });
  await drag(100, 780);
  await expect(header).toHaveAttribute('aria-expanded', 'true');
  // Released this low, the drawer would stay open after a shorter push.
  await drag(590, 390);
  await expect(header).toHaveAttribute('aria-expanded', 'false');
});

test('an open drawer grows with the window', async ({ page, openApp }) => {
  await page.setViewportSize({ width: 393, height: 500 });
  await openApp();
  await openDrawer(page);
  const drawer = page.getByRole('button', { name: 'Merhaba,' }).locator('..');
  // Measured anew at each poll, because the drawer changes its height gradually.
  const height = async () => (await drawer.boundingBox())!.height;
  // Waits until the drawer is open in the low window. A drawer that kept this height could not
  // exceed 500 pixels, so more than 700 later proves that it has grown.
  await expect.poll(height).toBeGreaterThan(350);
  await page.setViewportSize({ width: 393, height: 852 });
  await expect.poll(height).toBeGreaterThan(700);
});

test('an account without permissions sees no figures, and a drawer without the log', async ({
  page,
  openApp,
}) => {
  await openApp('umut@cinarli.example');
  // The name shows that the account is signed in. Without this wait, the absence of the figures
  // could just mean that the page is still empty.
  await expect(page.getByText('Umut Gezginci')).toBeVisible();
  await expect(page.getByText('Müşterilerim')).toHaveCount(0);
  await openDrawer(page);
  // Proves that the drawer has opened before the absence of the log's button is checked.
  await expect(page.getByRole('button', { name: 'Çıkış' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Bildirimler' })).toHaveCount(0);
});

test('a sign-out works without a reply from the backend; the next account sees no data of the last one', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await expect(cards(page)).toHaveCount(20);
  await page.getByRole('tab', { name: 'Sinyaller' }).click();
  // Leaves a search text in another tab, as a trace that the next account must not find.
  await page.getByPlaceholder('Aramak istediğiniz').fill('batarya');
  await page.getByRole('tab', { name: 'Ana Sayfa' }).click();

  // The returned function is ignored, so the reply to the sign-out stays held and the application
  // has to finish without it.
  await sandbox.hold({ path: '/v1/users/logout' });
  await openDrawer(page);
  await page.getByRole('button', { name: 'Çıkış' }).click();
  await expect(page.getByPlaceholder('E-Posta Adresiniz')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('user'))).toBeNull();
  // The token must still be on the request although the stored user is gone: the request has to be
  // built before the session is cleared.
  expect((await sandbox.requests('/users/logout'))[0].headers.authorization).toMatch(/^Bearer ./);

  await sandbox.forgetRequests();
  await signIn(page, 'baris@poyraz.example');
  await expect(page.getByRole('button', { name: 'Merhaba, Barış Karayelli' })).toBeVisible();
  await expect(page.getByText('Çınarlı')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Sinyaller' }).click();
  await expect(page.getByPlaceholder('Aramak istediğiniz')).toHaveValue('');
});

test('the log groups its entries by day, and can be filtered', async ({ page, openApp, sandbox }) => {
  await openApp();
  await openDrawer(page);
  const begun = Date.now();
  await page.getByRole('button', { name: 'Bildirimler' }).click();
  // Formats the day as the log's headings do, day first, and in Istanbul's time zone, so that the
  // result doesn't depend on the machine.
  const day = (age: number) =>
    new Date(Date.now() - age * 86_400_000).toLocaleDateString('en-GB', { timeZone: 'Europe/Istanbul' });
  // Exactly one match shows that entries of the same day share a heading.
  await expect(page.getByText(day(0), { exact: true })).toHaveCount(1);
  const [all] = await sandbox.requests('/log/get_user_logs');
  // The log of today would be missing if the range ended at midnight.
  expect(Date.parse(all.body.endDate)).toBeGreaterThanOrEqual(begun);

  await page.getByRole('button', { name: 'Filtrele' }).click();
  await page.getByRole('combobox', { name: 'Bildirim Tipi' }).click();
  await page.getByRole('checkbox', { name: 'Uyarı' }).click();
  await page.getByRole('checkbox', { name: 'Hata' }).click();
  await answer(page, 'TAMAM');
  await page.getByLabel('Bildirim Açıklaması').fill('kayıt cihazı');
  await page.getByRole('button', { name: 'FİLTRELE' }).click();

  const entries = page.getByRole('button', { name: 'Kayıt cihazına ulaşılamıyor' });
  // An entry that doesn't fit the filter has to vanish first. By then the filtered request has
  // been sent, and the last one recorded below is the right one.
  await expect(page.getByRole('button', { name: 'Oturum açıldı' })).toHaveCount(0);
  await entries.first().click();
  await expect(sheet(page)).toContainText('Hata');
  const { body } = (await sandbox.requests('/log/get_user_logs')).at(-1)!;
  // The two checked types are sent as `warn` and `err`, and `skip: 0` shows that a filtered log
  // starts again from its first entry.
  expect(body).toMatchObject({
    language: 'tr',
    limit: 20,
    skip: 0,
    level: ['warn', 'err'],
    searchText: 'kayıt cihazı',
  });
});
