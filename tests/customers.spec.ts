/*
 * Drives the customer pages in a browser and compares what they show with what the backend was
 * asked to do or has stored. The sandbox records requests and can hold or replace replies, while
 * Playwright routes abort some, so a page meets a slow, failed or lost answer at a known moment.
 * Such a trap has to be set before the press that sends the request. Rows are often picked by
 * position, so the tests depend on the order of the customers in the list.
 */
import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test, type Sandbox } from './app';
import { answer, button, fillInCustomer, loseReply, press, pressThrough, sheet, showTab } from './steps';

async function createCustomer(page: Page, email?: string) {
  await showTab(page, 'Müşteriler');
  await fillInCustomer(page, email);
  await page.getByRole('radio', { name: 'Site Yıllık' }).click();
  await press(page, 'DEVAM');
  await press(page, 'ONAYLA');
}
const createRequests = async (sandbox: Sandbox) =>
  (await sandbox.requests('/v1/customers')).filter(({ method }) => method === 'POST');

test('a customer is created only once, even if the user goes back during the request or from the last page', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  const letGo = await sandbox.hold({ method: 'POST', path: '/v1/customers' });
  await createCustomer(page);
  await page.goBack();
  // The request is still held here. If DEVAM showed up, going back would have reopened an earlier
  // step, from which the customer could be sent a second time.
  await expect(button(page, 'DEVAM')).toHaveCount(0);
  await letGo();
  await expect(page.getByText('Tebrikler')).toBeVisible();

  const [{ body }] = await createRequests(sandbox);
  // The whole body is compared, so an unexpected extra field fails the test too. The two ids
  // depend on the stored data, and any string will do for them.
  expect(body).toEqual({
    name: 'Ayşe Nur Demirci',
    title: 'Nehir Otel',
    status: 'ACTIVE',
    subscriptionPackageId: expect.any(String),
    owner: {
      email: 'ayse@nehir.example',
      name: 'Ayşe Nur Demirci',
      phoneNumber: '+90 532 123 45 67',
      type: 'CUSTOMER',
      status: 'ACTIVE',
    },
    integrator: { connect: { id: expect.any(String) } },
    type: 'CORPORATE',
  });

  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Abonelikler' })).toBeVisible();
  await expect(page.getByText('Nehir Otel')).toBeVisible();
  await press(page, 'Geri');
  await expect(page.getByText('Ayşe Nur Demirci')).toBeVisible();
  // Counted last, so that a second POST caused by either way back would be included.
  expect(await createRequests(sandbox)).toHaveLength(1);
});

test('if the e-mail address is taken, the summary stays open and the reason is shown', async ({
  openApp,
  page,
}) => {
  await openApp();
  await createCustomer(page, 'omer.fidanli@posta.example');
  await expect(sheet(page)).toContainText('Müşteri');
  await answer(page, 'TAMAM');
  await expect(page.getByRole('button', { name: 'ONAYLA' })).toBeVisible();
});

test('an edit changes only the edited field of the stored customer', async ({ openApp, page }) => {
  await openApp();
  // Reads the owner and the addresses along with the customer, so that an unwanted change in them
  // is noticed too. Returning undefined from the replacer drops updatedAt at every depth, because
  // saving may change it. The lookup by name still works after the edit, which touches the title
  // alone.
  const storedCustomer = async () => {
    const linked = { owner: true, addresses: true };
    const [customer] = await stored(page, 'CUSTOMER', { name: 'Nazlı Çelebioğlu' }, linked);
    return JSON.parse(JSON.stringify(customer, (key, value) => (key === 'updatedAt' ? undefined : value)));
  };
  const before = await storedCustomer();
  await showTab(page, 'Müşteriler');
  await page.getByRole('button', { name: 'Düzenle' }).first().press('Enter');
  await page.getByLabel('Hesap Adı', { exact: true }).fill('Yakamoz Fırın');
  await pressThrough(page, 'DEVAM');
  await press(page, 'KAYDET');
  // The list appears once the edit is done. Reading the stored customer before that could still
  // return the old title.
  await expect(page.getByText('Müşteriler', { exact: true }).first()).toBeVisible();
  expect(await storedCustomer()).toEqual({ ...before, title: 'Yakamoz Fırın' });
});

// Each entry becomes a test of its own: the first part completes its title, the second leads from
// the failure message to the list.
for (const [way, toList] of [
  [
    'went back to the list',
    async (page: Page) => {
      await answer(page, 'TAMAM');
      await pressThrough(page, 'GERİ');
      await pressThrough(page, 'VAZGEÇ');
    },
  ],
  ['opened the list to look for it', (page: Page) => answer(page, 'LİSTEYE GİT')],
] as const)
  test(`the list shows a new customer that the backend stores only after the user ${way}`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    // Listening has to start before the request is sent, so the promise is awaited much later. It
    // resolves even though the request is aborted, and its body is then used to store the customer
    // late.
    const creation = page.waitForRequest('**/v1/customers');
    await page.route('**/v1/customers', (route) => route.abort(), { times: 1 });
    await createCustomer(page);
    await toList(page);
    // One query comes from opening the list, the other from returning to it. Once the second has
    // finished, the customer is still not stored, so the list can show it only by loading again
    // when its tab is reopened.
    await expect.poll(async () => (await sandbox.queries('CUSTOMER')).length).toBe(2);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await callBackend(page, 'POST', '/customers', (await creation).postDataJSON());
    await showTab(page, 'Sinyaller');
    await showTab(page, 'Müşteriler');
    await expect(page.getByText('Ayşe Nur Demirci')).toBeVisible();
  });

test('the list shows an edit whose reply got lost', async ({ openApp, page }) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  await page.getByRole('button', { name: 'Düzenle' }).first().press('Enter');
  await page.getByLabel('Adı', { exact: true }).fill('Nazende');
  await pressThrough(page, 'DEVAM');
  // Set after the walk through the form, so that it is the save that loses its reply.
  await loseReply(page, '**/v1/customers/*');
  await press(page, 'KAYDET');
  await answer(page, 'TAMAM');
  await pressThrough(page, 'GERİ');
  await press(page, 'VAZGEÇ');
  await expect(page.getByText(/^Nazende/)).toBeVisible();
});

test('a customer without a billing address or an account can’t be edited: the page says what is missing', async ({
  openApp,
  page,
}) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  // The positions count from zero: 4 is the fifth row and 6 the seventh.
  for (const [customer, missing] of [
    [4, 'Fatura adresi yok.'],
    [6, 'Kullanıcı hesabı yok.'],
  ] as const) {
    await page.getByRole('button', { name: 'Düzenle' }).nth(customer).press('Enter');
    await expect(page.getByText(missing)).toBeVisible();
    for (const name of ['Yenile', 'DEVAM']) await expect(page.getByRole('button', { name })).toHaveCount(0);
    await press(page, 'VAZGEÇ');
  }

  // The customer is deleted behind the page's back, so the list still offers its row for editing.
  const [{ id }] = await stored(page, 'CUSTOMER', { name: 'Nazlı Çelebioğlu' });
  await callBackend(page, 'DELETE', `/customers/${id}`, {});
  await page.getByRole('button', { name: 'Düzenle' }).first().press('Enter');
  await expect(page.getByText('Kayıt silinmiş.')).toBeVisible();
  await press(page, 'VAZGEÇ');
  await expect(page.getByText('Nazlı Çelebioğlu')).toHaveCount(0);
  await expect(page.getByText('Ömer Fidanlı')).toBeVisible();
});

test('an edit keeps a foreign phone number, even after its country code was switched to +90 and back', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  await page.getByRole('button', { name: 'Düzenle' }).nth(3).press('Enter');
  // The first pass switches the number to +90, the second back to +1. The dialog must be gone
  // before the next pass, or it would cover the field.
  for (const code of ['+90', '+1']) {
    await page.getByRole('combobox', { name: 'Ülke Kodu' }).click();
    await page.getByRole('radio', { name: code }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  await pressThrough(page, 'DEVAM');
  await press(page, 'KAYDET');
  await expect
    .poll(() => sandbox.requests('/v1/customers/'))
    .toContainEqual(
      expect.objectContaining({
        method: 'PATCH',
        body: expect.objectContaining({
          owner: { update: expect.objectContaining({ phoneNumber: '+1 212-555-0100' }) },
        }),
      }),
    );
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('a customer’s details and subscriptions can be loaded again after a failure', async ({
    openApp,
    page,
    sandbox,
  }) => {
    await sandbox.replyWith({ request: { path: '/v1/customers/*' }, reply: { status: 500 }, times: 1 });
    await openApp('emma@cinarli.example');
    await page.getByRole('tab', { name: 'Customers' }).click();
    await page.getByText('Nazlı Çelebioğlu').click();
    await expect(page.getByText('Müşteri Detaylarına Ulaşılamadı.')).toBeVisible();
    await press(page, 'Refresh');
    await expect(page.getByText('Yakamoz Pastanesi', { exact: true })).toBeVisible();

    // Matches on the model in the body, so that the add-on packages fail while other queries of
    // the tab still get their replies.
    const addons = { body: { model: 'CUSTOMERADDONPACKAGE' } };
    await sandbox.replyWith({ request: addons, reply: { status: 500 }, times: 1 });
    await page.getByRole('tab', { name: 'Subscriptions' }).click();
    await expect(page.getByText('Add-On Packs')).toBeVisible();
    const again = page.getByRole('button', { name: "Couldn't be loaded, try again." });
    await again.click();
    await expect(again).toBeHidden();
    await page.getByText('Unlimited').click();
    await expect(sheet(page)).toContainText('$ 89 / Month');
  });
});
