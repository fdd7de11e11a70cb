/*
 * Covers the list of premises and the tabs of a single premise: adding, deleting, viewing with
 * fewer rights, reloading, and the tickets under Servisler. Each test signs in through `openApp`
 * and walks to its page with the shared steps. Where a failure is needed, the sandbox is told to
 * answer a certain request differently before the press that sends it. Most of these faults are
 * limited by `times: 1`, so that the same press can be repeated and then meets the normal backend.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { answer, openPremise, openPremises, press, sheet, showTab } from './steps';

const card = (page: Page, text: string) => page.getByRole('button', { name: text });

test('a new premise that the package doesn’t allow is not confused with a package check that failed', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremises(page);
  const check = { path: '/v1/packageCheck' };

  // Two ways in which the check itself fails, each with its own text. Neither may claim that the
  // limit is reached, which is the answer to a check that succeeded and said no.
  for (const [reply, reason] of [
    [{ none: true }, 'İşlem Yapılamadı'],
    [{ status: 403 }, 'Beklenmeyen hata'],
  ] as const) {
    await sandbox.replyWith({ request: check, reply, times: 1 });
    await press(page, 'YENI MEKAN EKLE');
    await expect(sheet(page)).toContainText(reason);
    await answer(page, 'TAMAM');
  }

  // Here the check does get an answer, and it is negative: this alone leads to the text about the
  // limit.
  await sandbox.replyWith({ request: check, reply: { body: { success: false } }, times: 1 });
  await press(page, 'YENI MEKAN EKLE');
  await expect(sheet(page)).toContainText('Mekan Limitine Ulaşıldı');
});

test('a premise is deleted after a confirmation', async ({ openApp, page, sandbox }) => {
  await openApp();
  await openPremises(page);
  // Enter works on the focused button, so the row that covers it needn't be dragged aside first.
  // `nth(1)` is the second row, which is the Depo premise expected to vanish below.
  await page.getByRole('button', { name: 'Sil', exact: true }).nth(1).press('Enter');
  await press(page, 'MEKANI SİL');
  await expect(page.getByText('Mekan silindi')).toBeVisible();
  await expect(card(page, 'Yakamoz Pastanesi Depo')).toBeHidden();
  await expect(card(page, 'Yakamoz Pastanesi Merkez')).toBeVisible();
  // One query filled the list and one refreshed it after the deletion. A third would mean a
  // needless reload.
  expect(await sandbox.queries('PREMISE')).toHaveLength(2);
});

test('an account that may only view premises and devices can’t add, edit or delete them', async ({
  openApp,
  page,
}) => {
  await openApp('selin@cinarli.example');
  await openPremises(page);
  // `toHaveCount(0)` would also pass on a page that is still empty. The click on a card right
  // after this loop shows that the list was there for this account.
  for (const name of ['YENI MEKAN EKLE', 'Düzenle', 'Sil'])
    await expect(page.getByRole('button', { name, exact: true })).toHaveCount(0);
  await card(page, 'Yakamoz Pastanesi Depo').click();
  await expect(page.getByRole('tab', { name: 'Cihazlar' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Servisler', exact: true })).toHaveCount(0);
  await showTab(page, 'Cihazlar');
  // Waits for a device to be listed, or the missing buttons below would prove nothing.
  await expect(page.getByText(/^ID: /).first()).toBeVisible();
  for (const name of ['YENİ CİHAZ EKLE', 'Düzenle', 'Sil'])
    await expect(page.getByRole('button', { name, exact: true })).toHaveCount(0);
});

test('a premise shows its address at once, and can be loaded again after a reload that failed', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremise(page, 'Yakamoz Pastanesi Depo');
  // The failure is set up after the premise is open, and is used up by one query: the first Yenile
  // shows the error, the second brings the address back.
  await sandbox.replyWith({
    request: { path: '/v1/queries', body: { model: 'PREMISE' } },
    reply: { status: 500 },
    times: 1,
  });
  const address = page.getByText(/Yelkenli Caddesi .* Türkiye 34353$/).last();
  await expect(address).toBeVisible();
  await press(page, 'Yenile');
  await expect(page.getByText('Mekan Detaylarına Ulaşılamadı.')).toBeVisible();
  await press(page, 'Yenile');
  await expect(address).toBeVisible();

  await press(page, 'KONUM');
  await expect(page.getByText('41.0438, 29.0094')).toBeVisible();
});

test('if the backend refuses to delete a device, the reason is shown and the deletion can be repeated', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremise(page, 'Yakamoz Pastanesi Depo');
  await showTab(page, 'Cihazlar');
  const devices = page.getByText(/^ID: /);
  await expect(devices).toHaveCount(1);

  const remove = async () => {
    await page.getByRole('button', { name: 'Sil', exact: true }).last().press('Enter');
    await press(page, 'SİL');
  };
  const body = { success: false, message: { tr: 'Cihaz kurulu', en: 'Device is armed' } };
  // The first DELETE is refused with a reason in two languages, of which the Turkish one must
  // appear. The second `remove` reaches the normal backend.
  await sandbox.replyWith({ request: { method: 'DELETE' }, reply: { status: 409, body }, times: 1 });
  await remove();
  await expect(sheet(page)).toContainText('Cihaz kurulu');
  await answer(page, 'KAPAT');
  await remove();
  await expect(page.getByText('Cihaz Silindi')).toBeVisible();
  await expect(devices).toHaveCount(0);
});

test('a ticket of a premise names its planner, and shows times rounded down to five minutes', async ({
  openApp,
  page,
  sandbox,
}) => {
  const at = (time: string) => `2026-03-02T${time}:00+03:00`;
  const premise = { id: 'p', name: 'Depo' };
  // Three states of a ticket: planned with a visit, new with a device, and cancelled. The planner
  // and the assignee have different names, so that showing the wrong one is noticed.
  const tickets = [
    {
      id: '1',
      category: 'installation',
      status: 'PLANNED',
      created: { at: at('09:03') },
      planned: { by: { id: 'a', name: 'Planlayan' }, visit: { start: at('10:47'), end: at('11:32') } },
      assignee: { id: 'b', name: 'Giden' },
      premise,
    },
    { id: '2', status: 'NEW', created: { at: at('09:03') }, premise, device: { id: 'd', name: 'Panel' } },
    { id: '3', status: 'CANCELLED', created: { at: at('09:03') }, premise },
  ];
  await openApp();
  await openPremise(page, 'Yakamoz Pastanesi Depo');
  await sandbox.replyWith({
    request: { path: '/v1/queries', body: { model: 'TICKET' } },
    reply: { body: { success: true, data: { result: [{ data: tickets, count: 3 }] } } },
  });
  await showTab(page, 'Servisler');
  await expect(page.getByText('Cihaz Kurulumu').last()).toBeVisible();
  // Both ends are rounded down, not to the nearest step: 10:47 becomes 10:45 and 11:32 becomes
  // 11:30. The creation at 09:03 becomes 09:00 on all three tickets.
  await expect(page.getByText('10:45 - 11:30')).toBeVisible();
  await expect(page.getByText('02.03.2026, 09:00')).toHaveCount(3);
  await expect(page.getByText('Planlayan')).toBeVisible();
  await expect(page.getByText('Giden')).toHaveCount(0);
  // Two tickets have no plan, but just one of them may say so.
  await expect(page.getByText('Planlanmadı').locator('visible=true')).toHaveCount(1);
  await expect(page.getByText('Depo / Panel')).toBeVisible();
});
