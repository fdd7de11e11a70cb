/*
 * Browser tests of a service ticket whose replies from the backend get lost, come late or are
 * overtaken by other requests. A test opens the application, disturbs chosen requests through
 * `sandbox` or a Playwright route, and then checks what the user sees and what was sent.
 * `delayReply` lets the backend do its work and holds back only the answer, while `sandbox.hold`
 * gives back a function that lets the held request go on. Where a change has to be stored late or
 * by a colleague, the test sends it itself with `callBackend`, mostly from a recorded request.
 * Holds and waits are set up before the press that they are meant for.
 */
import type { Page, Route } from '@playwright/test';
import { callBackend, expect, stored, test } from './app';
import { answer, cards, choose, loseReply, openPlannedTicket, openTicket, press, showTab } from './steps';

/** The address of a ticket. Its changes go to addresses below it. */
const oneTicket = /\/v1\/tickets\/[^/]+$/;

/** Holds back the backend's reply to the next request to that address. `sent` ends when the backend has answered. */
async function delayReply(page: Page, url: string | RegExp) {
  // The empty functions only satisfy the compiler. A promise runs its callback at once, so both
  // variables hold the real resolvers before the route can use them and before `arrive` is
  // returned.
  let send = () => {};
  let arrive = () => {};
  const sent = new Promise<void>((done) => (send = done));
  const arrived = new Promise<void>((done) => (arrive = done));
  const answerLate = async (route: Route) => {
    // The request goes to the backend right here, so its effect is stored although the page still
    // waits. Fetching after `arrived` would delay the change as well, and `sent` would say nothing
    // about the backend.
    const response = await route.fetch();
    send();
    await arrived;
    await route.fulfill({ response });
  };
  // The route is used up by one request. A second one to the same address is answered straight
  // away and can so overtake the first, which several tests below rely on.
  await page.route(url, answerLate, { times: 1 });
  return { sent, arrive };
}

test('the user can’t leave a ticket while its report is being sent, and the text stays if no reply comes', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openTicket(page, 'Devam Ediyor');
  const resolve = { path: '/v1/tickets/*/resolve' };
  // The second argument is what the request gets once `letGo` is called: here no reply at all.
  const letGo = await sandbox.hold(resolve, { none: true });
  // The history is shown once with the old state, so the check of the new state at the end can’t
  // pass merely because the tab is opened for the first time.
  await showTab(page, 'Geçmiş');
  await expect(cards(page).getByText('Devam Ediyor')).toBeVisible();
  await showTab(page, 'Planla');
  await press(page, 'SERVİSİ TAMAMLA');
  await page.getByPlaceholder('Açıklama').fill('Adaptör değişti');
  await answer(page, 'SERVİSİ TAMAMLA');

  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The ways out are tried while the report is held: the button, another tab, Escape and the
  // browser’s history. The ticket has to outlast them all, because the steps after `letGo` go on
  // inside it.
  await press(page, 'Geri');
  await showTab(page, 'Teknik Servisler');
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await page.evaluate(() => history.back());
  await letGo();
  await expect(page.getByText('Lütfen Daha Sonra Tekrar Deneyiniz.')).toBeVisible();
  await answer(page, 'TAMAM');
  // Going back has led to the ticket's first tab.
  await showTab(page, 'Planla');
  await press(page, 'SERVİSİ TAMAMLA');
  await expect(page.getByPlaceholder('Açıklama')).toHaveValue('Adaptör değişti');
  // The backend stores the first report only now, and refuses the second.
  const [{ path, body }] = await sandbox.requests('/resolve');
  // Recorded paths begin with `/v1`, which `callBackend` is given without: `/v1/tickets/7/resolve`
  // becomes `/tickets/7/resolve`.
  await callBackend(page, 'POST', path.replace('/v1', ''), body);
  // The refusal must not look like a failure to the user, since the ticket is resolved. The sheet
  // with KAPAT is also the one that follows a saved plan in a later test.
  await answer(page, 'SERVİSİ TAMAMLA');
  await answer(page, 'KAPAT');

  await showTab(page, 'Geçmiş');
  await expect(cards(page).getByText('Tamamlandı - Onay Bekliyor')).toBeVisible();
  // Nothing is being sent any more, so the same button that had to fail above now leaves the
  // ticket.
  await press(page, 'Geri');
  await expect(page.getByRole('tab', { name: 'Planla' })).toHaveCount(0);
});

test('a cancelled ticket is shown as cancelled, though the reply got lost', async ({ page, openApp }) => {
  await openApp();
  await openPlannedTicket(page, 'Planla');
  await press(page, 'TALEBİ İPTAL ET');
  await page.getByPlaceholder('Açıklama giriniz').fill('Taşındı');
  // The cancellation is carried out and only its reply is dropped. The changed name of the tab
  // then shows that the application didn’t take the silence for a failure.
  await loseReply(page, '**/cancel');
  await press(page, 'SERVİS TALEBİNİ İPTAL ET');
  await expect(page.getByRole('tab', { name: 'Teknik Servis İptal Edildi' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a message whose reply got lost stays in the field only if it is missing from the conversation', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openPlannedTicket(page, 'Mesaj');
  const field = page.getByPlaceholder('Mesajınızı');
  await field.fill('Geliyoruz');
  await loseReply(page, '**/message');
  await press(page, 'Gönder');
  await expect(page.getByText('İşlem yapılmış olabilir')).toBeVisible();
  await answer(page, 'TAMAM');
  // The first message was stored, so the application has to find it in the conversation and empty
  // the field. Otherwise the user would send it twice.
  await expect(field).toHaveValue('');
  await expect(page.getByText('Geliyoruz', { exact: true })).toHaveCount(1);

  // The same text is sent again, but `none: true` keeps this one from being stored. The earlier
  // message with equal text must not be mistaken for it, so comparing texts alone isn’t enough to
  // empty the field.
  await field.fill('Geliyoruz');
  await sandbox.replyWith({ request: { path: '*/message' }, reply: { none: true }, times: 1 });
  await press(page, 'Gönder');
  await expect(page.getByText('İşlem yapılmış olabilir')).toBeVisible();
  await answer(page, 'TAMAM');
  await expect(field).toHaveValue('Geliyoruz');
});

test('a message that the backend stores some seconds after the connection broke is found', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  // The ticket’s own loading has to be over before the holds are set, or it would use up the first
  // of them. The wait starts together with the opening, so the response can’t be missed.
  await Promise.all([page.waitForResponse(oneTicket), openPlannedTicket(page, 'Mesaj')]);
  await sandbox.replyWith({ request: { path: '*/message' }, reply: { none: true }, times: 1 });
  const reading = { method: 'GET', path: '/v1/tickets/*' };
  // One hold for each time the application looks for the message: the first look is let go before
  // the message is stored, the second one after it.
  const looks = [await sandbox.hold(reading), await sandbox.hold(reading)];
  const field = page.getByPlaceholder('Mesajınızı');
  await field.fill('Geliyoruz');
  await press(page, 'Gönder');
  // The first look must have its response before the message is stored below. If it were still
  // under way, it could find the message already and the second look would prove nothing.
  await Promise.all([page.waitForResponse(oneTicket), looks[0]()]);
  const [{ path, body }] = await sandbox.requests('/message');
  await callBackend(page, 'POST', path.replace('/v1', ''), body);
  await looks[1]();
  await expect(field).toHaveValue('');
  await expect(page.getByText('Geliyoruz', { exact: true })).toHaveCount(1);
});

test('a lost plan isn’t taken for an earlier one that was stored late, nor what was picked for a colleague’s', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openTicket(page, 'Yeni Talep', 'Planla');
  await choose(page, 'Personel', 'Kerem Tunalıoğlu');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.getByLabel('Başlangıç Tarihi').last().fill('2031-02-03');
  // Saves a plan for this time that doesn’t get to the backend, and closes the warning.
  const losePlan = async (time: string) => {
    await sandbox.replyWith({ request: { path: '*/plan' }, reply: { none: true }, times: 1 });
    await page.getByLabel('Başlangıç Saati').fill(time);
    await press(page, 'KAYDET');
    await answer(page, 'TAMAM');
  };
  await losePlan('11:05');
  const [{ path, body }] = await sandbox.requests('/plan');
  await callBackend(page, 'POST', path.replace('/v1', ''), body);
  // The backend now has a plan, but the one for 11:05. If the application only checked whether the
  // ticket has a plan, it would take 12:05 for saved. The time still shown must be the one that
  // was picked.
  await losePlan('12:05');
  await expect(page.getByText('12:05', { exact: true })).toBeVisible();

  // Back on the tab, the user sees a colleague's plan, and not what they had picked themselves.
  await showTab(page, 'Mesaj');
  // The page shows times three hours ahead of UTC, so 14:05 in UTC is expected as 17:05 below. It
  // differs from both 11:05 and 12:05, so the text can’t come from the user’s own attempts.
  const startDate = '2031-02-03T14:05:00.000Z';
  const plan = { ...body, startDate, endDate: startDate };
  await callBackend(page, 'POST', path.replace('/v1', ''), plan);
  await showTab(page, 'Planla');
  await expect(page.getByText('17:05', { exact: true })).toBeVisible();
});

test('the next ticket can be opened while the list loads again after a message', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openPlannedTicket(page, 'Mesaj');
  await page.getByPlaceholder('Mesajınızı').fill('Geliyoruz');
  // This holds the loading of the list that follows the message. It is let go only at the very
  // end, so the next ticket has to open from the list as it stands.
  const load = await sandbox.hold({ path: '/v1/queries', body: { model: 'TICKET' } });
  await press(page, 'Gönder');
  await expect(page.getByText('Geliyoruz', { exact: true })).toBeVisible();
  await press(page, 'Geri');
  await cards(page).first().click();
  await expect(page.getByRole('tab', { name: 'Mesaj' })).toBeVisible();
  await load();
});

test('a message that is sent while the ticket loads stays in the conversation', async ({ page, openApp }) => {
  await openApp();
  await openPlannedTicket(page);
  // The reading that the change of tab sets off is kept back while the message is written and
  // sent. Its reply may be older than the message and must not wipe it out.
  const reply = await delayReply(page, oneTicket);
  await showTab(page, 'Mesaj');
  await page.getByPlaceholder('Mesajınızı').fill('Geliyoruz');
  await press(page, 'Gönder');
  await expect(page.getByPlaceholder('Mesajınızı')).toHaveValue('');

  // The wait comes before `arrive`, because the application may ask again as soon as the old reply
  // is in. This second reading isn’t held, as the route is used up.
  const readAgain = page.waitForRequest(oneTicket);
  reply.arrive();
  await readAgain;
  // Without this the message could be seen in the state before the second reading is shown, and
  // its loss afterwards would go unnoticed.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(page.getByText('Geliyoruz')).toBeVisible();
});

test('a message appears once, though the ticket was loaded with it before the reply came', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openPlannedTicket(page, 'Mesaj');
  const reply = await delayReply(page, '**/message');
  await page.getByPlaceholder('Mesajınızı').fill('Geliyoruz');
  await press(page, 'Gönder');
  // From here on the message is stored, but the page hasn’t been told. The change of tabs loads
  // the ticket, which already contains it.
  await reply.sent;
  await showTab(page, 'Planla');
  await showTab(page, 'Mesaj');
  await expect(page.getByText('Geliyoruz', { exact: true })).toBeVisible();
  reply.arrive();
  // The emptied field shows that the reply has been dealt with. Counting earlier could miss a
  // second copy that the reply adds.
  await expect(page.getByPlaceholder('Mesajınızı')).toHaveValue('');
  await expect(page.getByText('Geliyoruz', { exact: true })).toHaveCount(1);
});

test('a visit that a colleague has moved stays so when the user only changes the employee', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openPlannedTicket(page);
  const reply = await delayReply(page, oneTicket);
  const [request] = await Promise.all([page.waitForRequest(oneTicket), showTab(page, 'Mesaj')]);
  const ticket = new URL(request.url()).pathname;
  // The visit may be moved only after the backend has answered the held reading. Otherwise that
  // reply would already have the new date and couldn’t do any harm.
  await reply.sent;
  const [{ id: assigneeId }] = await stored(page, 'USER', { name: 'Kerem Tunalıoğlu' });
  const startDate = '2031-02-03T11:05:00.000Z';
  const visit = { startDate, endDate: startDate, assigneeId };
  await callBackend(page, 'POST', `${ticket.replace('/v1', '')}/plan`, visit);

  await showTab(page, 'Planla');
  await expect(page.getByText('03.02.2031', { exact: true }).locator('visible=true')).toBeVisible();
  // These are the held reading and the one that has just brought the new visit. With exactly two,
  // the reply that arrives next is surely the old one.
  const readings = (await sandbox.requests(ticket)).filter(({ method }) => method === 'GET');
  expect(readings).toHaveLength(2);
  // The messages were asked for earlier: their reply still has the old visit.
  const late = page.waitForResponse(oneTicket);
  reply.arrive();
  // The whole reply has to be in before the employee is changed, so that the old visit has had its
  // chance to replace the new one.
  await (await late).finished();
  await choose(page, 'Personel', 'Deniz Aksoylu');
  await press(page, 'GÜNCELLE');
  await answer(page, 'KAPAT');
  // Only the employee was changed, so the last plan sent must repeat the colleague’s start. The
  // old visit’s date here would undo the move without the user knowing.
  expect((await sandbox.requests('/plan')).at(-1)?.body.startDate).toBe(startDate);
});

test('the success of a change is shown when the user returns to the ticket, not over another page', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openPlannedTicket(page, 'Planla');
  // Unlike the report in the first test, a plan doesn’t keep the user on the ticket: the tab can
  // be changed while this request is held.
  const letGo = await sandbox.hold({ path: '/v1/tickets/*/plan' });
  await press(page, 'GÜNCELLE');
  await showTab(page, 'Müşteriler');
  const readAgain = page.waitForResponse(oneTicket);
  await letGo();
  await readAgain;
  // This click fails if the message of success lies over the customers. It comes after the ticket
  // was read again, when the change is known to have succeeded.
  await page.getByRole('button', { name: /^Nazlı Çelebioğlu/ }).click();
  await showTab(page, 'Teknik Servisler');
  await expect(page.getByText('Teknik Servis Güncellendi')).toBeVisible();
});
