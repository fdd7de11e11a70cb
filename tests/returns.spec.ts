/*
 * Checks what lists, tickets and customer details show when the user comes back to them after a
 * request failed or was delayed, or after data changed. The tests first bring a page into a known
 * state, then cut the network, let the sandbox hold or withhold a reply, or write to the backend
 * directly. The return itself is a switch of tab or a visibilitychange event, and
 * returnWithFailure ties either one to the request that fails because of it. Sandbox rules have to
 * be set before the step whose requests they concern, and event waits before the step that causes
 * the event.
 */
import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test } from './app';
import {
  answer,
  button,
  cards,
  choose,
  openCustomer,
  openDevices,
  openPlannedTicket,
  openPremise,
  openPremises,
  openTickets,
  press,
  showTab,
  type,
} from './steps';

/**
 * The exact match keeps a longer text that merely contains this one from counting, and the
 * visibility filter drops matches that are in the document but not displayed. Several visible
 * matches would still break a strict assertion, hence the first() in some callers.
 */
const row = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('visible=true');

/**
 * Runs the page's listeners for the event without hiding or showing anything, so
 * document.visibilityState keeps its value. The event is dispatched on the document and does not
 * bubble, so a listener on the window would not hear it.
 */
const returnToApplication = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/** Returns to a tab, or to the application, where a request fails. Waits until the tab has handled that. */
async function returnWithFailure(page: Page, tab?: string) {
  // Registered before the return and awaited after it. The request may fail while showTab is still
  // running, and a wait that began later would miss the event and time out.
  const failed = page.waitForEvent('requestfailed');
  await (tab ? showTab(page, tab) : returnToApplication(page));
  await failed;
  // The event tells that the request has ended, not that the page has reacted. Without this wait,
  // a caller's next assertion could pass on content that is about to be replaced.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
}

// Each entry gives the words for the title, the way to open the record, and a map from tab to a
// text that its list must show. The customer's entry has two tabs, so its test makes two visits
// with a network and two without.
for (const [record, open, lists] of [
  [
    'a premise',
    (page: Page) => openPremise(page, 'Yakamoz Pastanesi Merkez'),
    { Cihazlar: 'Kayıt Cihazı', Servisler: 'Yakamoz Pastanesi Merkez / Gateway', Alanlar: 'Salon' },
  ],
  [
    'a customer',
    (page: Page) => openCustomer(page, 'Nazlı Çelebioğlu'),
    { Servisler: 'Yakamoz Pastanesi Merkez / Gateway', Abonelikler: 'Unlimited' },
  ],
] as const)
  test(`the lists of ${record} stay when the user returns to them without a network`, async ({
    openApp,
    page,
  }) => {
    await openApp();
    await open(page);
    // The first round loads the lists while the network works. The round without a network can
    // only show that a list stays if it was there before.
    for (const [tab, text] of Object.entries(lists)) {
      await showTab(page, tab);
      await expect(row(page, text).first()).toBeVisible();
    }
    await page.context().setOffline(true);
    // The first round ended on the last tab of the map and this one starts with the first, so
    // every showTab is a real change of tab. For the premise the path is Alanlar, Cihazlar,
    // Servisler, Alanlar.
    for (const [tab, text] of Object.entries(lists)) {
      await returnWithFailure(page, tab);
      await expect(row(page, text).first()).toBeVisible();
    }
    await page.context().setOffline(false);
    // Lists that stay must not stop loading for good: with the network back, a return has to get
    // an answer to a query again. The wait is set up before the event that triggers the query.
    const loaded = page.waitForResponse('**/v1/queries');
    await returnToApplication(page);
    await loaded;
  });

test('a customer’s packages stay when only some of them can be loaded on return', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openCustomer(page, 'Nazlı Çelebioğlu');
  await showTab(page, 'Abonelikler');
  await expect(row(page, 'Panel 8').first()).toBeVisible();
  // Moves away from the subscriptions, so that showing them again below is a return and sends
  // their requests once more.
  await showTab(page, 'Mekanlar');
  // The rule matches one model and applies once, so other queries of the tab are still answered.
  // That makes the reload fail in part, and the result must not replace the complete list from
  // before.
  const devicePackages = { body: { model: 'CUSTOMERDEVICEPACKAGE' } };
  await sandbox.replyWith({ request: devicePackages, reply: { none: true }, times: 1 });
  await returnWithFailure(page, 'Abonelikler');
  await expect(row(page, 'Panel 8').first()).toBeVisible();
});

test('after a change, only the list that it concerns is hidden when the lists fail to load', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremise(page, 'Yakamoz Pastanesi Merkez');
  await showTab(page, 'Cihazlar');
  await expect(row(page, 'Kayıt Cihazı')).toBeVisible();
  await showTab(page, 'Alanlar');
  await expect(row(page, 'Salon')).toBeVisible();

  // Without a model or a limit, the rule lets every later query fail. It names just the path for
  // queries, so a request to another path is not held back by it.
  const queries = { path: '/v1/queries' };
  await sandbox.replyWith({ request: queries, reply: { none: true } });
  await press(page, 'YENİ ALAN EKLE');
  await type(page, 'Alan Adı', 'Kiler');
  await press(page, 'EKLE');
  await answer(page, 'OK');
  // The list of areas no longer matches what was just added and cannot be loaded again, so the
  // error text takes its place instead of the outdated rows.
  await expect(row(page, 'Teknik Servis Detaylarına Ulaşılamadı.')).toBeVisible();
  // The new area does not concern the devices, so their rows stay although this reload fails as
  // well.
  await returnWithFailure(page, 'Cihazlar');
  await expect(row(page, 'Kayıt Cihazı')).toBeVisible();
  // A second failure must not bring the outdated areas back: the error text is still there after
  // leaving the tab and returning.
  await returnWithFailure(page, 'Alanlar');
  await expect(row(page, 'Teknik Servis Detaylarına Ulaşılamadı.')).toBeVisible();
});

test('tickets that a failed reload has left in the list also stay when the user returns', async ({
  openApp,
  page,
}) => {
  await openApp();
  await openTickets(page);
  await page.context().setOffline(true);
  // A reload that the user asks for reports its failure in a dialog, which has to be answered
  // before the tabs can be used. The cards remain beneath it.
  await press(page, 'Yenile');
  await answer(page, 'TAMAM');
  await showTab(page, 'Sinyaller');
  // Waits for the failure of this tab's own request. Otherwise returnWithFailure could catch that
  // event instead of the one from the list of tickets.
  await expect(row(page, 'İşlem Yapılamadı.')).toBeVisible();
  await returnWithFailure(page, 'Teknik Servisler');
  await expect(cards(page).first()).toBeVisible();
  // Unlike the reload by button, the failed reload on return opens no dialog.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the list of tickets keeps its place when it loads again after a message', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openTickets(page);
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await cards(page).first().hover();
  await page.mouse.wheel(0, 1500);
  // The index counts from zero, so this is the tenth card. The locator is resolved anew at each
  // use and finds the card at that position after the list has loaded again, too.
  const opened = cards(page).nth(9);
  await opened.click();
  await showTab(page, 'Mesaj');
  await page.getByPlaceholder('Mesajınızı').fill('Geliyoruz');
  await press(page, 'Gönder');
  // The empty field shows that the message went through. Going back earlier could leave before the
  // change that makes the list load again.
  await expect(page.getByPlaceholder('Mesajınızı')).toHaveValue('');
  // Holding the query for tickets leaves time to measure the card before the new list arrives.
  const letGo = await sandbox.hold({ path: '/v1/queries', body: { model: 'TICKET' } });
  await press(page, 'Geri');
  // A trial click makes the usual checks, such as that the card is visible and no longer moving,
  // but does not click. Without it the position could be measured during a movement.
  await opened.click({ trial: true });
  const place = await opened.boundingBox();
  await letGo();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // The box is relative to the viewport, so equal values mean that the scroll position survived
  // the reload, not just the order of the cards.
  expect(await opened.boundingBox()).toEqual(place);
});

test('a new ticket is in the list, though the user left its form for the customer', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openTickets(page);
  await press(page, 'Ekle');
  await choose(page, 'Servis Tipi', 'Keşif Talebi');
  await choose(page, 'Müşteri', 'Nazlı Çelebioğlu');
  await choose(page, 'Mekan', 'Yakamoz Pastanesi Depo');
  await choose(page, 'Cihaz Tipi', 'Kayıt Cihazı');
  await press(page, 'OLUŞTUR');
  // Leaves through the button to the customer instead of the one back to the list, so the list has
  // to learn of the new ticket in another way than by the user going back to it.
  await answer(page, 'MÜŞTERİ SAYFASINI AÇ');
  await showTab(page, 'Teknik Servisler');
  // The premise and the status are in neighbouring elements whose texts are joined without a
  // space. Matching them as one string ties the status to this premise.
  await expect(cards(page).first()).toContainText('Yakamoz Pastanesi DepoYeni Talep');
});

test('a premise that the backend has stored late is in the list when the user returns', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openPremises(page);
  await expect(row(page, 'Yakamoz Pastanesi Depo')).toBeVisible();
  // The premise is added while another tab is in front, so the list can pick it up only on the
  // return.
  await showTab(page, 'Servisler');
  const [{ id }] = await stored(page, 'CUSTOMER', { name: 'Nazlı Çelebioğlu' });
  await callBackend(page, 'POST', '/premises', { name: 'Yazlık', customer: { connect: { id } } });
  await showTab(page, 'Mekanlar');
  await expect(row(page, 'Yazlık')).toBeVisible();
});

test('an open ticket and its list show a change that was made elsewhere, when the user returns to them', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openPlannedTicket(page);
  const approval = page.getByText('MÜŞTERİDEN SERVİS PLANI ONAYI BEKLENİYOR');
  await expect(approval).toBeVisible();
  await showTab(page, 'Müşteriler');
  // The test does not know which planned ticket it has opened, so it cancels all of them. That
  // also lets the last assertion demand that no planned ticket is left in the list.
  for (const { id } of await stored(page, 'TICKET', { status: 'PLANNED' }))
    await callBackend(page, 'POST', `/tickets/${id}/cancel`, { reason: 'Taşındı' });
  await showTab(page, 'Teknik Servisler');
  // The ticket is still open after the return, and its first tab now carries the new status as its
  // name.
  await expect(page.getByRole('tab', { name: 'Teknik Servis İptal Edildi' })).toBeVisible();
  await expect(approval).toHaveCount(0);
  await press(page, 'Geri');
  await expect(cards(page).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Planlandı - Onay Bekliyor' })).toHaveCount(0);
});

test('a visit that a colleague has moved is also moved in the list after the user has seen it', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openPlannedTicket(page);
  await showTab(page, 'Müşteriler');
  // The page shows 11:05 UTC as 14:05, three hours ahead. Start and end are the same moment, hence
  // "14:05 - 14:05" below.
  const startDate = '2031-02-03T11:05:00.000Z';
  const [{ id: assigneeId }] = await stored(page, 'USER');
  for (const { id } of await stored(page, 'TICKET', { status: 'PLANNED' }))
    await callBackend(page, 'POST', `/tickets/${id}/plan`, { startDate, endDate: startDate, assigneeId });
  await showTab(page, 'Teknik Servisler');
  await expect(row(page, '03.02.2031, 14:05 - 14:05')).toBeVisible();
  await press(page, 'Geri');
  await expect(cards(page).filter({ hasText: '03.02.2031' }).first()).toBeVisible();
});

test('a list that began to load without a network loads when the user comes back to it', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openPremise(page, 'Yakamoz Pastanesi Merkez');
  const devices = { path: '/v1/queries', body: { model: 'DEVICE' } };
  // The query for devices stays open until giveUp is called, and then ends without a reply.
  const giveUp = await sandbox.hold(devices, { none: true });
  await showTab(page, 'Cihazlar');
  await showTab(page, 'Alanlar');
  await expect(row(page, 'Salon')).toBeVisible();
  // The user is back on the tab before the first query has failed. Its failure then arrives at a
  // visible list, which has to load again by itself instead of showing a dialog.
  await showTab(page, 'Cihazlar');
  await giveUp();
  await expect(row(page, 'Kayıt Cihazı')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a list that failed to load without a network loads when the user returns to the application', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openPremise(page, 'Yakamoz Pastanesi Merkez');
  // Just one query goes unanswered, so the one that the return to the application sends can
  // succeed without a change to the sandbox.
  await sandbox.replyWith({ request: { path: '/v1/queries' }, reply: { none: true }, times: 1 });
  await showTab(page, 'Cihazlar');
  await expect(row(page, 'Cihazlara Ulaşılamadı.')).toBeVisible();
  await returnToApplication(page);
  await expect(row(page, 'Kayıt Cihazı')).toBeVisible();
});

test('a customer who was opened without a network loads when the user comes back to the details', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await sandbox.replyWith({ request: { path: '/v1/customers/*' }, reply: { none: true }, times: 1 });
  await openCustomer(page, 'Nazlı Çelebioğlu');
  await expect(row(page, 'Müşteri Detaylarına Ulaşılamadı.')).toBeVisible();
  await showTab(page, 'Mekanlar');
  // The tab with the details is named after the customer, and coming back to it has to request the
  // customer again, since the one failing reply is used up.
  await page.getByRole('tab', { name: 'Nazlı Çelebioğlu' }).click();
  await expect(row(page, 'Vergi Dairesi')).toBeVisible();
});

test('the lists stay after a message that failed without a network', async ({ page, openApp }) => {
  await openApp();
  await openCustomer(page, 'Nazlı Çelebioğlu');
  await showTab(page, 'Servisler');
  await expect(cards(page).first()).toBeVisible();
  await openPlannedTicket(page, 'Mesaj');
  await page.getByPlaceholder('Mesajınızı').fill('Geliyoruz');
  // The network goes after the lists and the ticket have loaded, so the message is the first thing
  // to fail.
  await page.context().setOffline(true);
  await press(page, 'Gönder');
  await answer(page, 'TAMAM');
  await press(page, 'Geri');

  // A message that was not sent has changed nothing, so it must not hide the customer's services,
  // even when the reload on return fails too.
  await returnWithFailure(page, 'Müşteriler');
  await expect(cards(page).first()).toBeVisible();
  await showTab(page, 'Teknik Servisler');
  await expect(cards(page).first()).toBeVisible();
});

test('the devices of a premise stay after a plan that failed without a network', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await expect(page.getByText('Kasa Kamerası')).toBeVisible();
  await openPlannedTicket(page, 'Planla');
  // The button appears once the plan is ready to be saved. Going offline earlier would make the
  // loading fail instead of the saving.
  await expect(button(page, 'GÜNCELLE')).toBeVisible();
  await page.context().setOffline(true);
  await press(page, 'GÜNCELLE');
  await answer(page, 'TAMAM');

  await returnWithFailure(page, 'Müşteriler');
  await expect(page.getByText('Kasa Kamerası')).toBeVisible();
});

test('the plan of a ticket can be used while its employees load again', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openPlannedTicket(page, 'Planla');
  await expect(button(page, 'GÜNCELLE')).toBeVisible();
  await showTab(page, 'Mesaj');
  // Set while another tab is in front, so it catches the query for employees that the return to
  // the plan sends. The button is then checked while that query is still open.
  const letGo = await sandbox.hold({ path: '/v1/queries', body: { model: 'USER' } });
  await showTab(page, 'Planla');
  await expect(button(page, 'GÜNCELLE')).toBeVisible();
  await letGo();
});

test('the plan of a ticket whose employees failed to load can be used while they load again', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  const employees = { path: '/v1/queries', body: { model: 'USER' } };
  await sandbox.replyWith({ request: employees, reply: { none: true } });
  await openPlannedTicket(page, 'Planla');
  // Finds the field by its request to try again. Being hidden later therefore means that this text
  // is gone from the field, not that the field itself is.
  const failed = page.getByRole('combobox', { name: 'Personel' }).filter({ hasText: 'tekrar deneyin' });
  await expect(failed).toBeVisible();
  // Ends the rule that fails these queries before the next one holds them, so the held query gets
  // a real answer when it is let go.
  await sandbox.replyNormally();
  const letGo = await sandbox.hold(employees);
  const sent = page.waitForRequest('**/v1/queries');
  await returnToApplication(page);
  // Proves that the employees are being loaded again, so the next assertion looks at the plan
  // during the load and not before it.
  await sent;
  await expect(button(page, 'GÜNCELLE')).toBeVisible();
  await letGo();
  await expect(failed).toBeHidden();
  await expect(button(page, 'GÜNCELLE')).toBeVisible();
});

test('a list that failed to load behind another page loads again on the return, without a word', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openTickets(page);
  // The reload starts on this page but fails when letGo is called, by which time the user is on
  // another tab.
  const letGo = await sandbox.hold({ path: '/v1/queries', body: { model: 'TICKET' } }, { none: true });
  await press(page, 'Yenile');
  await showTab(page, 'Sinyaller');
  const failed = page.waitForEvent('requestfailed');
  await letGo();
  await failed;
  // Counted after the failure, so a query that was sent before the return is not mistaken for the
  // new one. If there were 3, exactly 4 are expected, and the poll allows for the time until it is
  // sent.
  const { length } = await sandbox.queries('TICKET');
  await showTab(page, 'Teknik Servisler');
  await expect.poll(async () => (await sandbox.queries('TICKET')).length).toBe(length + 1);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

for (const [tab, model, shown] of [
  ['Geçmiş', 'TICKET', (page: Page) => cards(page).first()],
  ['Planla', 'USER', (page: Page) => page.getByRole('combobox', { name: 'Personel' })],
] as const)
  test(`the tab ${tab} of a ticket, which failed to load behind the first one, loads when the user returns, without a word`, async ({
    page,
    openApp,
    sandbox,
  }) => {
    await openApp();
    await openTickets(page);
    const request = { path: '/v1/queries', body: { model } };
    // Set after the list has been opened, because for the model TICKET the rule would also keep
    // the list itself from loading.
    await sandbox.replyWith({ request, reply: { none: true } });
    const failed = page.waitForEvent('requestfailed');
    await cards(page).filter({ hasText: 'Alarm Paneli' }).first().click();
    await failed;
    // The failure is repeated both ways, by a change of tab and by a return to the application,
    // before the replies become normal. None of the three failures may leave a dialog behind.
    await returnWithFailure(page, tab);
    await returnWithFailure(page);
    await sandbox.replyNormally();
    await returnToApplication(page);
    await expect(shown(page)).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
