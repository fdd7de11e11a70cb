/*
 * Checks how the application's frame behaves around its pages: tabs, sheets, the back arrow, the
 * browser's history, crashed pages, and lists that must be reloaded after a write with an unclear
 * outcome. The tests take `openApp`, `page` and, where backend replies matter, `sandbox` from the
 * fixtures, and find elements by their Turkish labels. A reply is prepared before the step that
 * sends its request, because a later rule would miss it. Most waiting is left to the retrying
 * assertions, so an assertion between two steps often also makes sure that the page is ready for
 * the next one.
 */
import { expect, test } from './app';
import {
  answer,
  fillInCustomer,
  goBackTo,
  loseReply,
  openCustomer,
  openDevices,
  openTickets,
  press,
  sheet,
  showTab,
} from './steps';
import { pressTwice } from './timers';

/**
 * The model and `skip: 0` narrow this pattern to the start of the customer list, so that a reply
 * with `times: 1` is not used up by a query for tickets or signals.
 */
const customerList = { path: '/v1/queries', body: { model: 'CUSTOMER', skip: 0 } };
/**
 * The count equals the number of records passed in: two records give `count: 2`, so the reply
 * announces nothing more to load.
 */
const rows = (...data: object[]) => ({
  success: true,
  data: { result: [{ data, count: data.length }] },
});

test('if the creation of a customer got no reply, a button leads to the whole list, which is reloaded', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  // The search hides this customer on purpose. If she is visible at the end, the button has led to
  // the whole list and not to the filtered one.
  await page.getByPlaceholder('Aramak istediğiniz').fill('fidan');
  await expect(page.getByText('Nazlı Çelebioğlu')).toBeHidden();
  await fillInCustomer(page);
  await page.getByRole('radio', { name: 'Site Yıllık' }).click();
  await page.getByRole('button', { name: 'DEVAM' }).click();

  // Without a reply the application can't know whether the customer was stored, so the sheet has
  // to say that the action may have been carried out.
  await sandbox.replyWith({ request: { method: 'POST', path: '/v1/customers' }, reply: { none: true } });
  await page.getByRole('button', { name: 'ONAYLA' }).click();
  await expect(sheet(page)).toContainText('İşlem yapılmış olabilir');
  // Counted before the button is pressed, so that exactly one more query proves a reload. A list
  // shown from memory would leave the number unchanged.
  const { length } = await sandbox.queries('CUSTOMER');
  await answer(page, 'LİSTEYE GİT');
  await expect(page.getByText('Nazlı Çelebioğlu')).toBeVisible();
  expect(await sandbox.queries('CUSTOMER')).toHaveLength(length + 1);
});

test('records with empty fields crash no page', async ({ openApp, page, sandbox }) => {
  // Yields `{ name: null, owner: null, … }`. `id` is not among the fields, so spreading this after
  // an `id` leaves the `id` intact.
  const empty = Object.fromEntries(
    ['name', 'owner', 'addresses', 'created', 'planned', 'customer', 'status', 'category'].map((field) => [
      field,
      null,
    ]),
  );
  // The second record is there to show that rendering got past the empty one. Without `times`, the
  // replies also serve the queries after the reload below.
  for (const model of ['CUSTOMER', 'TICKET', 'SIGNAL'])
    await sandbox.replyWith({
      request: { path: '/v1/queries', body: { model } },
      reply: { body: rows({ id: `empty ${model}`, ...empty }, { id: 'full', name: 'Ömer' }) },
    });
  await openApp();
  // The stored user is changed behind the application's back, and the reload makes it start with
  // that user. Spreading the old object keeps its other fields, so that the session survives.
  await page.evaluate(() => {
    const user = JSON.parse(localStorage.getItem('user')!);
    localStorage.setItem('user', JSON.stringify({ ...user, name: null, integrator: null }));
  });
  await page.reload();
  await expect(page.getByRole('button', { name: 'Merhaba' })).toBeVisible();
  for (const tab of ['Teknik Servisler', 'Sinyaller', 'Müşteriler']) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByText('Bu sayfa gösterilemedi')).toHaveCount(0);
  }
  // The error text is also absent while a list is still loading. The visible name proves that the
  // records were really rendered.
  await expect(page.getByText('Ömer')).toBeVisible();
});

test('a screen that crashes leaves the others usable, and can be opened again', async ({
  openApp,
  page,
  sandbox,
}) => {
  // An object in place of the name makes rendering fail. The rule is used up by this one query, so
  // the retry below receives the ordinary list.
  await sandbox.replyWith({
    request: customerList,
    reply: { body: rows({ id: 'c', name: { first: 'Ömer' } }) },
    times: 1,
  });
  await openApp();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  await expect(page.getByText('Bu sayfa gösterilemedi')).toBeVisible();
  await page.getByRole('tab', { name: 'Sinyaller' }).click();
  await expect(page.getByPlaceholder('Aramak istediğiniz')).toBeVisible();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  await page.getByRole('button', { name: 'TEKRAR DENE' }).click();
  await expect(page.getByRole('button', { name: 'nazli.celebioglu' })).toBeVisible();
});

test('a sheet fits into a window that has become lower', async ({ openApp, page }) => {
  await openApp();
  await page.getByRole('tab', { name: 'Sinyaller' }).click();
  await page.getByRole('button', { name: 'Filtrele' }).click();
  const filter = sheet(page).getByRole('combobox').first();
  // Waits until the sheet has stopped moving.
  await filter.click({ trial: true });
  // The window shrinks while the sheet is already open. A sheet that measured the window just
  // once, on opening, would leave the field outside the view.
  await page.setViewportSize({ width: 393, height: 300 });
  await expect(filter).toBeInViewport();
});

test('the labels of the tabs are not cut off in half a screen', async ({ openApp, page }) => {
  await page.setViewportSize({ width: 393, height: 420 });
  await openApp();
  const label = page.getByRole('tab').getByText('Teknik Servisler', { exact: true });
  await expect(label).toBeVisible();
  // Text that is cut off still counts as visible, but its `scrollWidth` is then greater than its
  // `clientWidth`.
  expect(await label.evaluate((text) => text.scrollWidth <= text.clientWidth)).toBe(true);
});

test('the list is loaded again after a deletion, also if its reply was lost or another user was faster', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  // Deletes whichever customer is first in the list at that moment.
  const remove = async () => {
    await page.getByRole('button', { name: 'Sil', exact: true }).first().press('Enter');
    await page.getByRole('button', { name: 'MÜŞTERİYİ SİL' }).click();
  };
  await loseReply(page, '**/v1/customers/*');
  await remove();
  await expect(sheet(page)).toContainText('Lütfen Daha Sonra Tekrar Deneyiniz.');
  await answer(page, 'TAMAM');
  // The deletion was carried out and just its reply was lost. The row therefore disappears only if
  // the list is loaded again despite the error message.
  await expect(page.getByText('Nazlı Çelebioğlu')).toHaveCount(0);

  const deletion = { method: 'DELETE', path: '/v1/customers/*' };
  // The 404 stands for a customer whom another user has already deleted. The reload that follows
  // gets a 500, so the list has to offer a retry while the sheet still reports the deletion.
  await sandbox.replyWith({ request: deletion, reply: { status: 404 }, times: 1 });
  await sandbox.replyWith({ request: customerList, reply: { status: 500 }, times: 1 });
  await remove();
  await expect(page.getByText('Tekrar denemek için yenileme düğmesine basın.')).toBeVisible();
  // The anchor demands that the text begins with the success message: a 404 on a deletion counts
  // as done, not as an error.
  await expect(sheet(page)).toHaveText(/^Müşteri silindi/);
  await answer(page, 'KAPAT');
  await page.getByRole('button', { name: 'Yenile' }).click();
  await expect(page.getByText('Ömer Fidanlı')).toBeVisible();
});

test('a double press on the back arrow goes back only one page, in a top bar and in a header', async ({
  openApp,
  page,
}) => {
  await openApp();
  // A locator is looked up anew at each use, so this one serves both the top bar and the header.
  // Without `exact`, longer names containing these letters would match too.
  const back = page.getByRole('button', { name: 'Geri', exact: true });
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await page.getByText('Alarm Paneli', { exact: true }).click();
  await expect(page.getByText('Cihaz Tipi')).toBeVisible();
  // If the second press counted as well, the customer's page, whose tab is expected next, would be
  // left too.
  await pressTwice(back);
  await expect(page.getByRole('tab', { name: 'Yakamoz Pastanesi Merkez' })).toBeVisible();

  await showTab(page, 'Ana Sayfa');
  await page.getByRole('button', { name: 'Merhaba,' }).click();
  for (const name of ['Personel Yönetimi', 'ROLLER', 'YENİ ROL']) await press(page, name);
  await expect(page.getByLabel('Rol Adı')).toBeVisible();
  await pressTwice(back);
  await expect(page.getByText('Filo Takibi')).toBeVisible();
});

test('the browser’s back button stays in the application where only a press may add to the history', async ({
  openApp,
  page,
}) => {
  // Safari’s back button skips the entries that a script has added without a press.
  await page.addInitScript(() => {
    // `window.event` is set just while an event is being handled, so entries added from a timer or
    // after an awaited reply are dropped here. A `function` is needed instead of an arrow, because
    // `pushState` must be called on the history object. The script has to be registered before the
    // application opens.
    const add = history.pushState;
    history.pushState = function (...entry) {
      if (window.event?.type === 'click') add.apply(this, entry);
    };
  });
  await openApp();
  await openCustomer(page, 'Nazlı Çelebioğlu');
  await expect(page.getByRole('tab', { name: 'Abonelikler' })).toBeVisible();
  await goBackTo(page, [
    page.getByPlaceholder('Aramak istediğiniz'),
    page.getByRole('button', { name: 'Merhaba,' }),
  ]);
});

test('the space bar opens a list; Escape leaves its search field first, and then closes it', async ({
  openApp,
  page,
}) => {
  await openApp();
  await openTickets(page);
  await press(page, 'Ekle');
  await page.getByRole('combobox', { name: 'Müşteri' }).press('Space');
  const search = sheet(page).getByRole('textbox');
  await search.fill('fidan');
  await search.press('Escape');
  await expect(search).not.toBeFocused();
  await expect(search).toHaveValue('fidan');
  // Sent to the page and not to the field: `search.press` would focus the field again, and Escape
  // would then merely leave it a second time.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The form behind the list must survive: the second Escape closes the list and nothing beneath
  // it.
  await expect(page.getByRole('combobox', { name: 'Müşteri' })).toBeVisible();
});
