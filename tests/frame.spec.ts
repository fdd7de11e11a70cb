import { expect, test } from './app';
import { answer, loseReply, openDevices, openTickets, press, sheet, showTab } from './steps';
import { pressTwice } from './timers';

const customerList = { path: '/v1/queries', body: { model: 'CUSTOMER', skip: 0 } };
const rows = (...data: object[]) => ({
  success: true,
  data: { result: [{ data, count: data.length }] },
});

test('a customer whose creation got no reply may be there: the way to the whole list is offered, and it is new', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  await page.getByPlaceholder('Aramak istediğiniz').fill('fidan');
  await expect(page.getByText('Nazlı Çelebioğlu')).toBeHidden();
  await page.getByRole('button', { name: 'Ekle' }).click();
  await page.getByRole('button', { name: 'BAŞLA' }).click();
  await page.getByRole('combobox', { name: 'Hesap Tipi' }).click();
  await page.getByRole('radio', { name: 'Kurumsal' }).click();
  const fields = {
    Adı: 'Ayşe',
    Soyadı: 'Demirci',
    'Hesap Adı': 'Nehir Otel',
    'Telefon Numarası': '5321234567',
    'E-Posta Adresi': 'ayse@nehir.example',
    'E-Posta Adresi - Tekrar': 'ayse@nehir.example',
  };
  for (const [label, text] of Object.entries(fields))
    await page.getByLabel(label, { exact: true }).fill(text);
  await page.getByRole('button', { name: 'DEVAM' }).click();
  await page.getByRole('radio', { name: 'Site Yıllık' }).click();
  await page.getByRole('button', { name: 'DEVAM' }).click();

  await sandbox.replyWith({ request: { method: 'POST', path: '/v1/customers' }, reply: { none: true } });
  await page.getByRole('button', { name: 'ONAYLA' }).click();
  await expect(sheet(page)).toContainText('İşlem yapılmış olabilir');
  const { length } = await sandbox.queries('CUSTOMER');
  await page.getByRole('button', { name: 'LİSTEYE GİT' }).click();
  await expect(page.getByText('Nazlı Çelebioğlu')).toBeVisible();
  expect(await sandbox.queries('CUSTOMER')).toHaveLength(length + 1);
});

test('what the backend leaves empty takes no page away', async ({ openApp, page, sandbox }) => {
  const empty = Object.fromEntries(
    ['name', 'owner', 'addresses', 'created', 'planned', 'customer', 'status', 'category'].map((field) => [
      field,
      null,
    ]),
  );
  for (const model of ['CUSTOMER', 'TICKET', 'SIGNAL'])
    await sandbox.replyWith({
      request: { path: '/v1/queries', body: { model } },
      reply: { body: rows({ id: `empty ${model}`, ...empty }, { id: 'full', name: 'Ömer' }) },
    });
  await openApp();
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
  await expect(page.getByText('Ömer')).toBeVisible();
});

test('a screen that fails leaves the others alone, and can be tried again', async ({
  openApp,
  page,
  sandbox,
}) => {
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
  await page.setViewportSize({ width: 393, height: 300 });
  await expect(filter).toBeInViewport();
});

test('a deletion whose reply is lost succeeds when it is repeated, also where the list then can’t be loaded', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  const remove = async () => {
    await page.getByRole('button', { name: 'Sil', exact: true }).first().press('Enter');
    await page.getByRole('button', { name: 'MÜŞTERİYİ SİL' }).click();
  };
  await loseReply(page, '**/v1/customers/*');
  await remove();
  await expect(sheet(page)).toContainText('Lütfen Daha Sonra Tekrar Deneyiniz.');
  await answer(page, 'TAMAM');

  await sandbox.replyWith({ request: customerList, reply: { status: 500 }, times: 1 });
  await remove();
  await expect(page.getByText('Tekrar denemek için yenile düğmesine basın.')).toBeVisible();
  await expect(sheet(page)).toHaveText(/^Müşteri silindi/);
  await answer(page, 'KAPAT');
  await page.getByRole('button', { name: 'Yenile' }).click();
  await expect(page.getByText('Ömer Fidanlı')).toBeVisible();
  await expect(page.getByText('Nazlı Çelebioğlu')).toHaveCount(0);
});

test('a double press on the back arrow leaves one page, under a top bar and under a header', async ({
  openApp,
  page,
}) => {
  await openApp();
  const back = page.getByRole('button', { name: 'Geri', exact: true });
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await page.getByText('Alarm Paneli', { exact: true }).click();
  await expect(page.getByText('Cihaz Tipi')).toBeVisible();
  await pressTwice(back);
  await expect(page.getByRole('tab', { name: 'Yakamoz Pastanesi Merkez' })).toBeVisible();

  await showTab(page, 'Ana Sayfa');
  await page.getByRole('button', { name: 'Merhaba,' }).click();
  for (const name of ['Personel Yönetimi', 'ROLLER', 'YENİ ROL']) await press(page, name);
  await expect(page.getByLabel('Rol Adı')).toBeVisible();
  await pressTwice(back);
  await expect(page.getByText('Filo Takibi')).toBeVisible();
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
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('combobox', { name: 'Müşteri' })).toBeVisible();
});
