/*
 * Browser tests for the account pages, run against a sandbox backend whose replies can be scripted
 * or held back.
 */
import { expect, test } from './app';
import { openMenuEntry, press, sentBodies, sheet } from './steps';

test('the account page shows the newest billing address, also after it failed to load', async ({
  openApp,
  page,
  sandbox,
}) => {
  // Must precede openApp, so that the first address query fails. With times set to 1, the query
  // after 'Yenile' gets the normal reply.
  await sandbox.replyWith({ request: { body: { model: 'ADDRESS' } }, reply: { status: 500 }, times: 1 });
  await openApp();
  await openMenuEntry(page, 'Bilgilerim');
  await expect(page.getByText('Bilgiler alınamadı')).toBeVisible();
  await press(page, 'Yenile');
  await expect(page.getByText('Kuyruklu Yıldız Caddesi No: 5 / Ataşehir İstanbul Türkiye')).toBeVisible();
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('the mail for a new password is requested only once, and without the blanks around the address', async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp('emma@cinarli.example');
    await page.getByRole('button', { name: 'Hello,' }).click();
    for (const name of ['Settings', 'Change password', 'SEND']) await press(page, name);
    // While the reply is held, the second click meets an unfinished request.
    const letGo = await sandbox.hold({ path: '/v1/users/reset-password' });
    await page.getByPlaceholder('Email Address').fill(' Emma@cinarli.example ');
    await page.getByRole('button', { name: 'SEND' }).dblclick();
    await letGo();
    await expect(sheet(page)).toContainText('E-Posta Gönderildi');
    // Comparing the whole list proves that just one request was sent, with the address trimmed and
    // in lower case.
    expect(await sentBodies(sandbox, 'POST', '/reset-password')).toEqual([{ email: 'emma@cinarli.example' }]);
  });
});
