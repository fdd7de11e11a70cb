/*
 * Browser tests of the form for a new service ticket: what its fields offer, what is checked
 * before it is sent, and where the new ticket turns up. The fields build on each other, from the
 * customer to the premises and on to the device, so the tests fill them from top to bottom.
 * Replies are held, dropped or failed just before the press that causes the request.
 */
import { expect, test } from './app';
import { answer, cards, choose, loseReply, openCustomer, openTickets, press, showTab } from './steps';

test('the choice of another customer clears the fields below, and late replies for the first one are ignored', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openTickets(page);
  await press(page, 'Ekle');
  await choose(page, 'Servis Tipi', 'Teknik Servis');
  const premises = { path: '/v1/queries', body: { model: 'PREMISE' } };
  const letGo = await sandbox.hold(premises);
  // The wait is set up before the first customer is chosen, so it catches the request for that
  // customer and not the one for the second.
  const first = page.waitForRequest((request) => !!request.postData()?.includes('"PREMISE"'));
  await choose(page, 'Müşteri', 'Nazlı Çelebioğlu');
  await choose(page, 'Müşteri', 'Can Tepegöz');
  await letGo();
  // Waits until the late reply for the first customer has arrived in full. Only then does the list
  // of premises show whether it was ignored.
  await (await (await first).response())?.finished();
  await page.getByRole('combobox', { name: 'Mekan' }).click();
  await expect(page.getByRole('radio')).toHaveText([/^Can Tepegöz/]);
  await page.getByRole('radio').click();
  await page.getByRole('combobox', { name: 'Cihaz' }).click();
  await page.getByRole('radio').first().click();

  const answerCheck = await sandbox.hold({ path: '/v1/packageCheck' });
  await press(page, 'OLUŞTUR');
  // The fields are gone and the summary is there although the package check is still held, so the
  // check doesn’t hold up the page.
  await expect(page.getByRole('combobox')).toHaveCount(0);
  await expect(page.getByText('24 saat içinde onaylanmayan talep')).toBeVisible();
  await expect(page.getByRole('button', { name: 'OLUŞTUR' })).toBeVisible();
  await answerCheck();
  await expect(page.getByText('teknik servis desteği bulunmamaktadır')).toBeVisible();
  // Without support in the package no ticket may be sent, even though OLUŞTUR has been pressed.
  expect(await sandbox.requests('/v1/tickets')).toEqual([]);
});

test('a failed package check doesn’t blame the package, and a ticket whose reply got lost is in every list', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openCustomer(page, 'Nazlı Çelebioğlu');
  await showTab(page, 'Servisler');
  await expect(cards(page).first()).toBeVisible();
  // Counts the customer’s tickets before the new one exists. The page stays open under its tab and
  // is looked at again at the end.
  const tickets = await cards(page).locator('visible=true').count();
  await openTickets(page);
  // The status filter of the list is changed before the ticket is made. The new one, a `Yeni
  // Talep`, still has to come first there later.
  await press(page, 'Durum');
  await page.getByRole('checkbox', { name: 'Kapatıldı' }).click();
  await answer(page, 'TAMAM');
  await press(page, 'Ekle');
  await choose(page, 'Servis Tipi', 'Keşif Talebi');
  await choose(page, 'Müşteri', 'Nazlı Çelebioğlu');
  await choose(page, 'Mekan', 'Yakamoz Pastanesi Merkez');
  await choose(page, 'Cihaz Tipi', 'Kayıt Cihazı');
  // The check fails without any answer, so nothing is known about the package. The user must get
  // the general message, and can press OLUŞTUR again.
  await sandbox.replyWith({ request: { path: '/v1/packageCheck' }, reply: { none: true }, times: 1 });
  await press(page, 'OLUŞTUR');
  await expect(page.getByText('İşlem Yapılamadı')).toBeVisible();
  await answer(page, 'TAMAM');

  await loseReply(page, '**/v1/tickets');
  await press(page, 'OLUŞTUR');
  await answer(page, 'LİSTEYE GİT');
  await expect(cards(page).first()).toContainText('Yakamoz Pastanesi MerkezYeni Talep');
  await showTab(page, 'Müşteriler');
  // Exactly one more than before: the lost reply neither hid the ticket from this list nor made
  // the application create it twice.
  await expect(cards(page).locator('visible=true')).toHaveCount(tickets + 1);
});

test('a search for a customer starts at the first match, also in a scrolled list', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openTickets(page);
  await press(page, 'Ekle');
  await page.getByRole('combobox', { name: 'Müşteri' }).click();
  const offered = page.getByRole('radio');
  await offered.first().hover();
  await page.mouse.wheel(0, 3000);
  // Makes sure that the wheel has really moved the list. Otherwise the last check would pass even
  // if a search left the position alone.
  await expect(offered.first()).not.toBeInViewport();
  await page.getByPlaceholder('Ara', { exact: true }).fill('a');
  await expect(offered.first()).toBeInViewport();
});
