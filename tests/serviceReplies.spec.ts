import { expect, stored, test } from './app';
import { answer, cards, loseReply, openPlannedTicket, openTickets, press, showTab } from './steps';

test('the user can’t leave a ticket while its report is being sent, and the text stays if no reply comes', async ({
  page,
  openApp,
  sandbox,
}) => {
  await openApp();
  await openTickets(page);
  await page
    .getByRole('button', { name: /Devam Ediyor/ })
    .first()
    .click();
  const resolve = { path: '/v1/tickets/*/resolve' };
  const letGo = await sandbox.hold(resolve, { none: true });
  await showTab(page, 'Geçmiş');
  await expect(cards(page).getByText('Devam Ediyor')).toBeVisible();
  await showTab(page, 'Planla');
  await press(page, 'SERVİSİ TAMAMLA');
  await page.getByPlaceholder('Açıklama').fill('Adaptör değişti');
  await answer(page, 'SERVİSİ TAMAMLA');

  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Geri');
  await showTab(page, 'Teknik Servisler');
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await page.evaluate(() => history.back());
  await letGo();
  await expect(page.getByText('Lütfen Daha Sonra Tekrar Deneyiniz.')).toBeVisible();
  await answer(page, 'TAMAM');
  await expect(page.getByPlaceholder('Açıklama')).toHaveValue('Adaptör değişti');
  await answer(page, 'SERVİSİ TAMAMLA');
  await answer(page, 'KAPAT');

  await showTab(page, 'Geçmiş');
  await expect(cards(page).getByText('Tamamlandı - Onay Bekliyor')).toBeVisible();
  await press(page, 'Geri');
  await expect(page.getByRole('tab', { name: 'Planla' })).toHaveCount(0);
});

test('a cancelled ticket is shown as cancelled, though the reply got lost', async ({ page, openApp }) => {
  await openApp();
  await openTickets(page);
  await openPlannedTicket(page);
  await showTab(page, 'Planla');
  await press(page, 'TALEBİ İPTAL ET');
  await page.getByPlaceholder('Açıklama giriniz').fill('Taşındı');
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
  await openTickets(page);
  await openPlannedTicket(page);
  await showTab(page, 'Mesaj');
  const field = page.getByPlaceholder('Mesajınızı');
  await field.fill('Geliyoruz');
  await loseReply(page, '**/message');
  await press(page, 'Gönder');
  await expect(page.getByText('İşlem yapılmış olabilir')).toBeVisible();
  await answer(page, 'TAMAM');
  await expect(field).toHaveValue('');
  await expect(page.getByText('Geliyoruz', { exact: true })).toHaveCount(1);

  await field.fill('Geliyoruz');
  await sandbox.replyWith({ request: { path: '*/message' }, reply: { none: true }, times: 1 });
  await press(page, 'Gönder');
  await expect(page.getByText('İşlem yapılmış olabilir')).toBeVisible();
  await answer(page, 'TAMAM');
  await expect(field).toHaveValue('Geliyoruz');
});

test('a late reply with an older version of the ticket is ignored', async ({ page, openApp, sandbox }) => {
  await openApp();
  await openTickets(page);
  const [ticket] = await stored(page, 'TICKET', { status: 'PLANNED' });
  await openPlannedTicket(page);
  await showTab(page, 'Planla');
  const reading = { method: 'GET', path: '/v1/tickets/*' };
  const letGo = await sandbox.hold(reading, { body: { success: true, data: { result: [ticket] } } });
  await press(page, 'GÜNCELLE');
  await answer(page, 'KAPAT');
  await showTab(page, 'Mesaj');
  await page.getByPlaceholder('Mesajınızı').fill('Geliyoruz');
  await press(page, 'Gönder');
  await expect(page.getByPlaceholder('Mesajınızı')).toHaveValue('');

  const late = page.waitForResponse((reply) => reply.url().includes('/v1/tickets/'));
  await letGo();
  await (await late).finished();
  await showTab(page, 'Planla');
  await showTab(page, 'Mesaj');
  await expect(page.getByText('Geliyoruz')).toBeVisible();
});
