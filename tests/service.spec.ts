/*
 * Follows service tickets through creation, planning, messages, completion and cancellation, and
 * checks the page as well as the requests that the sandbox recorded. Other tests look at the
 * filters of the list, at changes that the backend refuses, and at what accounts with fewer
 * permissions are offered. Times are entered in the page's local time and sent in UTC, three hours
 * earlier. The local press takes the last button of a name, which matters wherever a sheet repeats
 * the button that opened it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import {
  answer,
  button,
  cards,
  choose,
  openPlannedTicket,
  openPremise,
  openTicket,
  openTickets,
  showTab,
} from './steps';

/** The button of a sheet may have the same name as the one that opened it. The sheet's comes last in the document. */
const press = (page: Page, name: string) => button(page, name).last().click();

test('a ticket from its creation to its completion; the list and the top bar show each new status', async ({
  page,
  openApp,
  sandbox,
}) => {
  // Triples the time limit, since this one test goes through the whole life of a ticket.
  test.slow();
  await openApp();
  await openTickets(page);
  await press(page, 'Ekle');
  await choose(page, 'Servis Tipi', 'Teknik Servis');
  await choose(page, 'Müşteri', 'Nazlı Çelebioğlu');
  await choose(page, 'Mekan', 'Yakamoz Pastanesi Merkez');
  await choose(page, 'Cihaz', 'Gateway');
  await page.getByLabel('Açıklama').fill('Işığı yanmıyor');
  await press(page, 'OLUŞTUR');
  await press(page, 'TEKNİK SERVİS LİSTESİNE DÖN');

  const [{ body: opened }] = await sandbox.requests('/v1/tickets');
  // The ids are made by the backend, so the comparison asks for just some string in their place.
  const id = expect.any(String);
  expect(opened).toEqual({
    status: 'NEW',
    premise: { id },
    customer: { id },
    category: 'SERVICE',
    description: 'Işığı yanmıyor',
    device: { id },
  });

  // The locator is resolved at each use, so the same constant shows the first card with its new
  // status after each step.
  const card = cards(page).first();
  await expect(card).toContainText('Yakamoz Pastanesi Merkez / GatewayYeni Talep');
  await card.click();
  await showTab(page, 'Planla');
  // Saving without a date is answered with a message and must not send a plan. The first recorded
  // plan below is the complete one.
  await press(page, 'KAYDET');
  await expect(page.getByText('Girdiğiniz bilgileri kontrol edin')).toBeVisible();
  await answer(page, 'KAPAT');
  // The list has a filter with the same label. The field of the plan comes later in the document.
  await page.getByLabel('Başlangıç Tarihi').last().fill('2031-02-03');
  await page.getByLabel('Başlangıç Saati').fill('14:05');
  await choose(page, 'Personel', 'Kerem Tunalıoğlu');
  await press(page, 'KAYDET');
  await expect(page.getByText('Teknik Servis Güncellendi')).toBeVisible();
  await answer(page, 'KAPAT');
  await page.getByRole('tab', { name: 'Teknik Servis Planlandı' }).click();
  await expect(page.getByText('03.02.2031, 14:05')).toBeVisible();

  const [plan] = await sandbox.requests('/plan');
  // 14:05 on the page is 11:05 in UTC. No end was entered, so the start is sent as the end, too.
  const start = '2031-02-03T11:05:00.000Z';
  expect(plan.body).toEqual({ startDate: start, endDate: start, assigneeId: id });

  await press(page, 'Geri');
  await expect(card).toContainText('Planlandı - Onay BekliyorPersonelKerem Tunalıoğlu');
  // The customer's approval does not happen on this page, so it is posted directly. The path of
  // the plan request ends in the id and "plan", so the second part from the end is the id.
  await sandbox.post(`/tickets/${plan.path.split('/').at(-2)}/approve`);
  await press(page, 'Yenile');
  await expect(card).toContainText('Devam Ediyor');
  await card.click();

  await showTab(page, 'Mesaj');
  // The blank message comes first and must not be sent. The recorded bodies below therefore hold
  // the second text alone.
  for (const text of [' ', 'Yoldayız']) {
    await page.getByPlaceholder('Mesajınızı').fill(text);
    await press(page, 'Gönder');
  }
  await expect(page.getByText('Deniz Aksoylu - Entegratör')).toBeVisible();
  await expect(page.getByPlaceholder('Mesajınızı')).toHaveValue('');
  expect((await sandbox.requests('/message')).map(({ body }) => body)).toEqual([{ message: 'Yoldayız' }]);

  await showTab(page, 'Planla');
  await press(page, 'SERVİSİ TAMAMLA');
  await page.getByPlaceholder('Açıklama').fill('Adaptör değişti');
  await press(page, 'SERVİSİ TAMAMLA');
  await expect(page.getByText('Teknik Servis Tamamlandı').last()).toBeVisible();
  await answer(page, 'KAPAT');
  await expect(page.getByRole('tab', { name: 'Teknik Servis Tamamlandı' })).toBeVisible();
  await press(page, 'Geri');
  await expect(card).toContainText('Tamamlandı - Onay Bekliyor');
});

test('a browser without a picker for times shows the time while it is typed', async ({ page, openApp }) => {
  // Only browsers that have this property are known to have such a picker.
  await page.addInitScript(() => delete (Navigator.prototype as { userAgentData?: unknown }).userAgentData);
  // The script has to be added before the application opens, because it takes effect when a page
  // is loaded.
  await openApp();
  await openTicket(page, 'Yeni Talep', 'Planla');
  const time = page.getByLabel('Başlangıç Saati');
  await time.focus();
  // The field is transparent while it is empty and not in use. In such a browser it has to become
  // visible on focus, or the user could not see what is typed.
  await expect(time).toHaveCSS('opacity', '1');
  await time.blur();
  await expect(time).toHaveCSS('opacity', '0');
});

test('the filters of the list are combined, and a start date after the end date clears the end date', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openTickets(page);
  await press(page, 'Durum');
  for (const name of ['Kapatıldı', 'Yeni Talep']) await page.getByRole('checkbox', { name }).click();
  await answer(page, 'TAMAM');
  await expect(page.getByRole('button', { name: '2 durum seçili' })).toBeVisible();
  await page.getByLabel('Başlangıç Tarihi').fill('2026-05-05');
  await page.getByLabel('Bitiş Tarihi').fill('2026-05-05');

  // Reads the condition of the latest query for tickets. The page sends it some time after the
  // input, hence the polling.
  const wanted = async () => (await sandbox.queries('TICKET')).at(-1)?.where;
  const status = { in: ['CLOSED', 'NEW'] };
  // The day is a local one: 5 May begins at 21:00 UTC on 4 May and ends one millisecond before
  // 21:00 UTC on 5 May. The same date in both fields thus covers one full day.
  await expect
    .poll(wanted)
    .toEqual({ status, createdAt: { gte: '2026-05-04T21:00:00.000Z', lte: '2026-05-05T20:59:59.999Z' } });
  // 10 May lies after the chosen end of 5 May, so the upper limit disappears from the query, while
  // the statuses stay.
  await page.getByLabel('Başlangıç Tarihi').fill('2026-05-10');
  await expect.poll(wanted).toEqual({ status, createdAt: { gte: '2026-05-09T21:00:00.000Z' } });
  await expect(page.getByText('Bitiş Tarihi')).toBeVisible();

  await page.getByText('Temizle').last().click();
  // With the filters cleared, the query has no condition at all, not an empty one.
  await expect.poll(wanted).toBeUndefined();
});

test('a change that the backend refuses leaves the ticket as it was, and a refused message stays in its field', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openPlannedTicket(page);
  const refused = { success: false, message: { tr: 'Talep kilitli', en: 'The request is locked' } };
  // Without a limit on its use, the rule refuses the message as well as the plan.
  await sandbox.replyWith({ request: { path: '/v1/tickets/*' }, reply: { status: 409, body: refused } });

  await showTab(page, 'Mesaj');
  await page.getByPlaceholder('Mesajınızı').fill('Geliyoruz');
  await press(page, 'Gönder');
  await expect(page.getByText('İşlem Yapılamadı')).toBeVisible();
  await answer(page, 'TAMAM');
  // The text stays, so the user can send it again without typing it a second time.
  await expect(page.getByPlaceholder('Mesajınızı')).toHaveValue('Geliyoruz');

  await showTab(page, 'Planla');
  await press(page, 'GÜNCELLE');
  // The page shows the Turkish one of the two texts in the reply.
  await expect(page.getByText('Talep kilitli')).toBeVisible();
  await answer(page, 'TAMAM');
  await expect(page.getByRole('tab', { name: 'Teknik Servis Planlandı' })).toBeVisible();
});

test('an account that may only view and cancel tickets is offered nothing else', async ({
  page,
  openApp,
  sandbox,
}) => {
  const roles = [{ role: { permissons: ['INTEGRATOR_VIEW_ALL_TICKETS', 'INTEGRATOR_CANCEL_SERVICE'] } }];
  const account = { id: 'viewer', name: 'İzleyen', language: 'TR', roles };
  // Replaces the account that the backend reports, so it has to be set before the application
  // opens and asks for it.
  await sandbox.replyWith({
    request: { path: '/v1/users/me' },
    reply: { body: { success: true, data: { result: [account] } } },
  });
  await openApp();
  await openTickets(page);
  await expect(page.getByRole('button', { name: 'Ekle' })).toHaveCount(0);
  await openPlannedTicket(page);
  // The match has to be exact, since the name of the tab Sinyaller begins with the same word.
  await expect(page.getByRole('tab', { name: 'Sinyal', exact: true })).toHaveCount(0);
  await showTab(page, 'Mesaj');
  await expect(page.getByPlaceholder('Mesajınızı')).toHaveCount(0);
  await showTab(page, 'Planla');
  await expect(page.getByRole('button', { name: 'TALEBİ İPTAL ET' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'GÜNCELLE' })).toHaveCount(0);
});

test('only an account that may view customers gets the button to the customer', async ({ page, openApp }) => {
  await openApp('kerem@cinarli.example');
  await openPlannedTicket(page, 'Planla');
  await press(page, 'GÜNCELLE');
  // Given a list, the assertion compares the number of buttons too, so a second one next to KAPAT
  // would fail it.
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['KAPAT']);
});

test('the button to a customer that is already open returns to it and closes its premise', async ({
  page,
  openApp,
}) => {
  await openApp();
  // Opens the customer with one of its premises in front, which the button in the ticket has to
  // close again.
  await openPremise(page, 'Yakamoz Pastanesi Merkez');
  await openPlannedTicket(page, 'Planla');
  await press(page, 'GÜNCELLE');
  await press(page, 'MÜŞTERİ DETAYINI AÇ');
  await expect(page.getByRole('tab', { name: 'Nazlı Çelebioğlu' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // One step back leads straight to the list of customers. A second copy of the customer's page
  // would still show the tab here.
  await press(page, 'Geri');
  await expect(page.getByRole('tab', { name: 'Nazlı Çelebioğlu' })).toHaveCount(0);
  await expect(page.getByPlaceholder('Ara')).toBeVisible();
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('an exploration has no device; it is cancelled with a reason', async ({ page, openApp, sandbox }) => {
    await openApp('emma@cinarli.example');
    await showTab(page, 'Technical Service');
    await page
      .getByRole('button', { name: /Yakamoz/ })
      .first()
      .hover();
    await page.mouse.wheel(0, 1500);
    // The name has to begin with the type and contain an approval status, which picks an
    // exploration that can still be cancelled.
    await page
      .getByRole('button', { name: /^Exploration.*(Approved|Approval)/ })
      .first()
      .click();
    await showTab(page, 'History');
    await expect(page.getByText('No Records Found')).toBeVisible();
    await showTab(page, 'Signal');
    await showTab(page, 'Plan');
    // Collected after the tabs for history and signals were opened. An exploration has no device
    // to search by, so no query may carry a condition on one.
    const models = [...(await sandbox.queries('SIGNAL')), ...(await sandbox.queries('TICKET'))];
    expect(models.filter(({ where }) => where?.device)).toEqual([]);

    await press(page, 'CANCEL REQUEST');
    // Without a reason the sheet asks for the missing field and sends nothing. The single body at
    // the end confirms this.
    await press(page, 'CANCEL SERVICE REQUEST');
    await expect(page.getByText('fill in all the fields')).toBeVisible();
    await press(page, 'CLOSE');
    await press(page, 'CANCEL REQUEST');
    await page.getByPlaceholder('Enter reason').fill('Moved away');
    await press(page, 'CANCEL SERVICE REQUEST');
    await expect(page.getByRole('tab', { name: 'Technical Service Cancelled' })).toBeVisible();
    expect((await sandbox.requests('/cancel')).map(({ body }) => body)).toEqual([{ reason: 'Moved away' }]);
  });
});
