import type { Page } from '@playwright/test';
import { waits } from '../src/core/waits';
import { callBackend, expect, stored, test, type Sandbox } from './app';
import { answer, button, fillInCustomer, loseReply, press, pressThrough, sheet, showTab } from './steps';
import { holdTimers } from './timers';

const openCustomers = (page: Page) => page.getByRole('tab', { name: 'Müşteriler' }).click();

/** Scrolls to the end until these pages were requested. One scroll only reaches the last row that is drawn by then. */
async function scrollOn(page: Page, sandbox: Sandbox, skips: number[]) {
  await page.mouse.move(190, 500);
  await expect(async () => {
    await page.mouse.wheel(0, -400);
    await page.mouse.wheel(0, 3000);
    const requested = (await sandbox.queries('CUSTOMER')).map(({ skip }) => skip);
    expect(requested.slice(0, skips.length)).toEqual(skips);
  }).toPass();
}

test.describe('the customer list', () => {
  test.beforeEach(async ({ openApp, page }) => {
    await openApp();
    await openCustomers(page);
    await expect(page.getByText('Ömer Fidanlı')).toBeVisible();
  });

  test('a search sends one request for what was typed; clearing it reloads all customers without a pause', async ({
    page,
    sandbox,
  }) => {
    const search = page.getByPlaceholder('Aramak istediğiniz');
    let endPause = await holdTimers(page, waits.typing);
    await search.pressSequentially('fidan');
    await endPause();
    await expect(page.getByText('Nazlı Çelebioğlu')).toBeHidden();
    await expect(page.getByText('Ömer Fidanlı')).toBeVisible();

    const queries = await sandbox.queries('CUSTOMER');
    expect(queries).toHaveLength(2);
    expect(queries[0]).not.toHaveProperty('where');
    expect(queries[1]).toMatchObject({
      skip: 0,
      take: 20,
      where: { integratorId: expect.any(String), name: { contains: 'fidan', mode: 'insensitive' } },
    });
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
    await expect(page.getByText('Nazlı Çelebioğlu')).toBeInViewport();
    expect((await sandbox.queries('CUSTOMER')).map(({ skip }) => skip)).toEqual([0]);
  });

  test('a page of the list that failed to load is requested again when the user scrolls on', async ({
    page,
    sandbox,
  }) => {
    const second = { path: '/v1/queries', body: { model: 'CUSTOMER', skip: 20 } };
    const refuse = await sandbox.hold(second, { status: 500 });
    await scrollOn(page, sandbox, [0, 20]);
    await refuse();
    await answer(page, 'TAMAM');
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

    await remove();
    await expect(page.getByText('Müşteri silindi')).toBeVisible();
    await expect(page.getByText('Nazlı Çelebioğlu')).toBeHidden();
  });
});

async function createCustomer(page: Page, email?: string) {
  await openCustomers(page);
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
  await expect(button(page, 'DEVAM')).toHaveCount(0);
  await letGo();
  await expect(page.getByText('Tebrikler')).toBeVisible();

  const [{ body }] = await createRequests(sandbox);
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
  const storedCustomer = async () => {
    const linked = { owner: true, addresses: true };
    const [customer] = await stored(page, 'CUSTOMER', { name: 'Nazlı Çelebioğlu' }, linked);
    return JSON.parse(JSON.stringify(customer, (key, value) => (key === 'updatedAt' ? undefined : value)));
  };
  const before = await storedCustomer();
  await openCustomers(page);
  await page.getByRole('button', { name: 'Düzenle' }).first().press('Enter');
  await page.getByLabel('Hesap Adı', { exact: true }).fill('Yakamoz Fırın');
  await pressThrough(page, 'DEVAM');
  await press(page, 'KAYDET');
  await expect(page.getByText('Müşteriler', { exact: true }).first()).toBeVisible();
  expect(await storedCustomer()).toEqual({ ...before, title: 'Yakamoz Fırın' });
});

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
    const creation = page.waitForRequest('**/v1/customers');
    await page.route('**/v1/customers', (route) => route.abort(), { times: 1 });
    await createCustomer(page);
    await toList(page);
    await expect.poll(async () => (await sandbox.queries('CUSTOMER')).length).toBe(2);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await callBackend(page, 'POST', '/customers', (await creation).postDataJSON());
    await showTab(page, 'Sinyaller');
    await openCustomers(page);
    await expect(page.getByText('Ayşe Nur Demirci')).toBeVisible();
  });

test('the list shows an edit whose reply got lost', async ({ openApp, page }) => {
  await openApp();
  await openCustomers(page);
  await page.getByRole('button', { name: 'Düzenle' }).first().press('Enter');
  await page.getByLabel('Adı', { exact: true }).fill('Nazende');
  await pressThrough(page, 'DEVAM');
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
  await openCustomers(page);
  for (const [customer, missing] of [
    [4, 'Fatura adresi yok.'],
    [6, 'Kullanıcı hesabı yok.'],
  ] as const) {
    await page.getByRole('button', { name: 'Düzenle' }).nth(customer).press('Enter');
    await expect(page.getByText(missing)).toBeVisible();
    for (const name of ['Yenile', 'DEVAM']) await expect(page.getByRole('button', { name })).toHaveCount(0);
    await press(page, 'VAZGEÇ');
  }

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
  await openCustomers(page);
  await page.getByRole('button', { name: 'Düzenle' }).nth(3).press('Enter');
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
