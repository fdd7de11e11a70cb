/*
 * Exercises the pages for staff, roles and the user's own account, and compares what they show
 * with what the backend received. A test opens a page from the drawer, acts on it, and reads the
 * bodies of the resulting requests with sent, which also reveals a request made twice. The sandbox
 * and loseReply make replies fail, wait or vanish, while callBackend plays a colleague who changes
 * records behind an open page. Such arrangements have to precede the press that they are meant to
 * disturb. Before the absence of an entry is checked, a test usually waits for another one,
 * because an unloaded list would pass as well.
 */
import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test, type Sandbox } from './app';
import { answer, choose, loseReply, press, pressThrough, sheet } from './steps';

/** Opens an entry of the main screen's drawer. */
async function open(page: Page, entry: string) {
  // The greeting is matched as a part of the button's name, so it works for every account, but
  // only in Turkish. The English test opens the drawer itself.
  await page.getByRole('button', { name: 'Merhaba,' }).click();
  await press(page, entry);
}

/**
 * The bodies come in the order of the requests. A part of the path is enough: '/reset-password'
 * also finds '/v1/users/reset-password'.
 */
const sent = async (sandbox: Sandbox, method: string, path: string) =>
  (await sandbox.requests(path)).filter((request) => request.method === method).map(({ body }) => body);

async function fillInMember(page: Page) {
  await press(page, 'YENİ PERSONEL OLUŞTUR');
  // The blank at the end is deliberate: the name must be stored without it.
  await page.getByLabel('Adı Soyadı').fill('Nehir Soğukpınarlı ');
  await page.getByLabel('Email Adresi').fill('nehir@cinarli.example');
  // With nine digits the number is one short of what the form demands. A caller who wants to save
  // the member has to replace it.
  await page.getByLabel('Telefon Numarası').fill('532123456');
  await choose(page, 'Zaman Bölgesi', 'Europe/Istanbul');
  await choose(page, 'Dil', 'Türkçe');
  await choose(page, 'Yetkili Personel', 'Evet');
}

test('a new staff member is authorized, shown with the chosen roles, and deleted again', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await fillInMember(page);
  await page.getByRole('combobox', { name: 'Roller' }).click();
  await page.getByRole('checkbox', { name: 'Satış' }).click();
  await page.getByRole('checkbox', { name: 'Arşiv' }).click();
  await answer(page, 'TAMAM');
  await expect(page.getByText('2 rol seçili')).toBeVisible();

  await press(page, 'OLUŞTUR');
  // The form refuses nine digits and nothing is sent. The corrected 5321234567 goes out as +90 532
  // 123 45 67, as the request below shows.
  await expect(page.getByText('10 hane olarak')).toBeVisible();
  await answer(page, 'TAMAM');
  await page.getByLabel('Telefon Numarası').fill('5321234567');
  await press(page, 'OLUŞTUR');

  const card = page.getByRole('button', { name: 'Nehir Soğukpınarlı' });
  await expect(card).toBeVisible();
  const [member] = await stored(page, 'USER', { name: 'Nehir Soğukpınarlı' }, { integrator: true });
  // The answer "Evet" isn't part of the request that creates the member. It is stored with the
  // integrator, by a further request that can name the member only once they exist.
  expect(member.integrator.authorizedId).toBe(member.id);
  // Roles are linked by id rather than copied, one entry for each of the two chosen. The ids
  // themselves don't matter here.
  const connected = { connect: { id: expect.any(String) } };
  expect(await sent(sandbox, 'POST', '/v1/users')).toEqual([
    {
      name: 'Nehir Soğukpınarlı',
      email: 'nehir@cinarli.example',
      phoneNumber: '+90 532 123 45 67',
      timezone: 'Europe/Istanbul',
      language: 'tr',
      roles: [connected, connected],
      status: 'ACTIVE',
    },
  ]);

  await card.click();
  await expect(page.getByText('Satış', { exact: true })).toBeVisible();
  await expect(page.getByRole('combobox', { name: 'Yetkili Personel' })).toHaveText('Evet');
  // The field leaves out the country code, which is stored with the number.
  await expect(page.getByLabel('Telefon Numarası')).toHaveValue('532 123 45 67');
  await expect(page.getByLabel('Adı Soyadı')).not.toBeEditable();
  await press(page, 'Personeli Sil');
  await expect(sheet(page)).toContainText('Nehir Soğukpınarlı isimli personeli');
  // While the deletion is held, the page must already close. The list is checked only after the
  // release, since one loaded too early would still contain the member.
  const letGo = await sandbox.hold({ method: 'DELETE', path: '/v1/users/*' });
  await answer(page, 'SİL');
  await expect(page.getByLabel('Adı Soyadı')).toHaveCount(0);
  await letGo();
  // Shows that the list is filled; before that, the missing card would prove nothing.
  await expect(page.getByRole('button', { name: 'Tülin Yağızer' })).toBeVisible();
  await expect(card).toHaveCount(0);
});

test('if a new staff member can’t be authorized, a message says so and the list shows the member', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await fillInMember(page);
  await page.getByLabel('Telefon Numarası').fill('5321234567');
  // Only the authorization fails, so the member has already been created. The list must show them
  // in spite of the message.
  await sandbox.replyWith({ request: { path: '*/updateauthorized' }, reply: { status: 500 } });
  await press(page, 'OLUŞTUR');
  await expect(sheet(page)).toContainText('İşlem Yapılamadı');
  await answer(page, 'TAMAM');
  await expect(page.getByRole('button', { name: 'Nehir Soğukpınarlı' })).toBeVisible();
});

test('after a lost reply, the backend’s refusal of a second member with the same address leads to the first one', async ({
  openApp,
  page,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await fillInMember(page);
  await page.getByLabel('Telefon Numarası').fill('5321234567');
  await loseReply(page, '**/v1/users');
  // The first press stores the member, but the reply is lost and TAMAM closes the error. The form
  // is still filled in, so the second press is refused as a duplicate, and its sheet offers the
  // way to the list.
  for (const next of ['TAMAM', 'LİSTEYE GİT']) {
    await press(page, 'OLUŞTUR');
    await answer(page, next);
  }
  await expect(page.getByRole('button', { name: 'Nehir Soğukpınarlı' })).toBeVisible();
});

test('an edit of a staff member sends all other fields unchanged', async ({ openApp, page, sandbox }) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await page.getByText('Beatrix Hollowell').click();
  await expect(page.getByText('Satış', { exact: true })).toBeVisible();
  // Only the first request for the roles fails. The edit page has to open nevertheless and offer
  // to load them again.
  await sandbox.replyWith({ request: { body: { model: 'ROLE' } }, reply: { status: 500 }, times: 1 });
  await press(page, 'DÜZENLE');
  await answer(page, 'TAMAM');
  await page.getByText('Yüklenemedi, tekrar deneyin.').click();
  await expect(page.getByText('1 rol seçili')).toBeVisible();
  // The page with the details lies beneath and has a field with the same label; last() takes the
  // one in the form.
  await page.getByLabel('Adı Soyadı').last().fill('Beatrix Hollowell-Ak');
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'Beatrix Hollowell-Ak' })).toBeVisible();
  // One field was edited, yet the request carries them all. Those left alone must go back as they
  // were stored: the language stays in capitals, and the status doesn't turn into the ACTIVE of a
  // new member.
  expect(await sent(sandbox, 'PATCH', '/v1/users/')).toEqual([
    {
      name: 'Beatrix Hollowell-Ak',
      phoneNumber: '+44 7700 900 143',
      timezone: 'Europe/Istanbul',
      language: 'EN',
      roleIds: [expect.any(String)],
      status: 'PASSIVE',
    },
  ]);
});

test('an edit keeps what a colleague has changed since the list was loaded', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await page.getByText('Tülin Yağızer').click();
  const [member] = await stored(page, 'USER', { name: 'Tülin Yağızer' });
  // The details are already open, so the page now holds outdated roles.
  await callBackend(page, 'PATCH', `/users/${member.id}`, { roleIds: [] });
  // Read after the colleague's change, so that the prepared reply contains the empty roles.
  const staff = await stored(page, 'USER', {}, { roles: true, integrator: true });
  // Some backends ignore the filter and reply with everybody.
  const reply = { body: { success: true, data: { result: [{ data: staff }] } } };
  await sandbox.replyWith({ request: { body: { model: 'USER' } }, reply, times: 1 });
  await press(page, 'DÜZENLE');
  // The placeholder means that no role is selected: the form was filled from the fresh record, not
  // from the one in the list.
  await expect(page.getByRole('combobox', { name: 'Roller' })).toHaveText('Seçiniz');
  await page.getByLabel('Telefon Numarası').last().fill('5001003099');
  // Clears the record, so that the colleague's PATCH can't be mistaken for the page's own.
  await sandbox.forgetRequests();
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: '+90 500 100 30 99' })).toBeVisible();
  // An outdated copy would bring the removed roles back. The empty list shows that the edit left
  // them removed.
  expect(await sent(sandbox, 'PATCH', '/v1/users/')).toEqual([
    expect.objectContaining({ name: 'Tülin Yağızer', roleIds: [] }),
  ]);

  await press(page, 'ROLLER');
  await page.getByText('Filo Takibi').click();
  const [role] = await stored(page, 'ROLE', { name: 'Filo Takibi' });
  const permissons = ['INTEGRATOR_VIEW_LOGS'];
  await callBackend(page, 'PATCH', `/roles/${role.id}`, { permissons });
  // The same rule is checked for roles, this time with a failed first load. The form must not fall
  // back on the permissions that the list knew.
  await sandbox.replyWith({ request: { body: { model: 'ROLE' } }, reply: { status: 500 }, times: 1 });
  await press(page, 'DÜZENLE');
  await press(page, 'Yenile');
  // The button shows that the form is there. Any earlier, last() could pick the locked field of
  // the page beneath.
  await expect(page.getByRole('button', { name: 'KAYDET' })).toBeVisible();
  await page.getByLabel('Rol Adı').last().fill('Filo');
  await sandbox.forgetRequests();
  await press(page, 'KAYDET');
  await expect(page.getByText('Filo', { exact: true })).toBeVisible();
  // The permissions are those the colleague set, although only the name was edited here.
  expect(await sent(sandbox, 'PATCH', '/v1/roles/')).toEqual([{ name: 'Filo', permissons }]);
});

test('the edit of a member that a colleague has deleted says so, and the list shows them no longer', async ({
  openApp,
  page,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await page.getByText('Tülin Yağızer').click();
  const [member] = await stored(page, 'USER', { name: 'Tülin Yağızer' });
  // The details stay open over a record that no longer exists; the edit is the first to notice.
  await callBackend(page, 'DELETE', `/users/${member.id}`, {});
  await press(page, 'DÜZENLE');
  await expect(page.getByText('Bu kayıt silinmiş.')).toBeVisible();
  await pressThrough(page, 'Geri');
  // The list has to be loaded before the missing member means anything.
  await expect(page.getByRole('button', { name: 'Deniz Aksoylu' })).toBeVisible();
  await expect(page.getByText('Tülin Yağızer')).toHaveCount(0);
});

test('if another row is pressed while the page of the first one opens, the page shows and deletes the same record', async ({
  openApp,
  page,
}) => {
  await openApp();
  await page.getByRole('button', { name: 'Merhaba,' }).click();
  // The order of the rows matters. The first starts in the open drawer, and its last step leads
  // back to the list of staff, where the button for the roles is.
  for (const [list, field, first, second, remove] of [
    ['Personel Yönetimi', 'Adı Soyadı', 'Tülin Yağızer', 'Beatrix Hollowell', 'Personeli Sil'],
    ['ROLLER', 'Rol Adı', 'Saha Ekibi', 'Filo Takibi', 'Rolü Sil'],
  ]) {
    await press(page, list);
    await page.getByText(first, { exact: true }).click();
    await expect(page.getByLabel(field)).toHaveValue(first);
    // On a slow phone the list isn't covered yet.
    await page.getByText(second, { exact: true }).dispatchEvent('click');
    // The event went straight to the row, because a real click would wait until nothing covers it.
    // From here on the field and the sheet must both name the second record, or the user would
    // confirm the deletion of another one than the page shows.
    await expect(page.getByLabel(field)).toHaveValue(second);
    await press(page, remove);
    await expect(sheet(page)).toContainText(`${second} isimli`);
    await answer(page, 'VAZGEÇ');
    await press(page, 'Geri');
  }
});

test('a staff member is saved without roles that were deleted meanwhile', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await press(page, 'ROLLER');
  await page.getByText('Saha Ekibi', { exact: true }).click();
  await press(page, 'Rolü Sil');
  await press(page, 'SİL');
  await expect(page.getByText('Saha Ekibi', { exact: true })).toHaveCount(0);
  await press(page, 'Geri');
  // Coming back from the roles loads the staff a second time. The next deletion has to wait for
  // this query, or the list might already reflect it.
  await expect.poll(async () => (await sandbox.queries('USER')).length).toBe(2);

  // Another user deletes a role as well.
  const [role] = await stored(page, 'ROLE', { name: 'Stajyer' });
  await callBackend(page, 'DELETE', `/roles/${role.id}`, {});
  await page.getByText('Tülin Yağızer').click();
  await press(page, 'DÜZENLE');
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'Tülin Yağızer' })).toBeVisible();
  // The outer list stands for the single request, the inner one for its roles. The member had two:
  // one was deleted in the application and the other behind its back, and neither id may be sent.
  expect((await sent(sandbox, 'PATCH', '/v1/users/')).map(({ roleIds }) => roleIds)).toEqual([[]]);
});

test('the list of staff loads ten at a time, and keeps its place after a deletion', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  // The wheel turns wherever the mouse is, so the pointer has to be over the list first.
  await page.getByText('Tülin Yağızer').hover();
  await page.mouse.wheel(0, 3000);
  const member = page.getByRole('button', { name: 'Leyla Şahinbaşlı' });
  await member.click();
  await press(page, 'Personeli Sil');
  await press(page, 'SİL');
  await expect(page.getByText('Tülin Yağızer')).toBeVisible();
  await expect(member).toHaveCount(0);
  // The first member is loaded but out of sight, so the list hasn't jumped back to its top.
  await expect(page.getByText('Tülin Yağızer')).not.toBeInViewport();
  const pages = (await sandbox.queries('USER')).map(({ skip, take }) => [skip, take]);
  // Scrolling loads the second ten. After the deletion both pages are loaded again, 0 to 9 and 10
  // to 19, because the place to return to lies in the second.
  expect(pages).toEqual([
    [0, 10],
    [10, 10],
    [0, 10],
    [10, 10],
  ]);
});

test('a role keeps its permissions in their order, and is created only once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await press(page, 'ROLLER');
  await press(page, 'YENİ ROL');
  // Used for both incomplete forms: a name without permissions, and permissions with a name that
  // is only a blank.
  const saveInVain = async () => {
    await press(page, 'KAYDET');
    await expect(page.getByText('tüm alanları doldurun')).toBeVisible();
    await answer(page, 'TAMAM');
  };
  await page.getByLabel('Rol Adı').fill('Nöbetçi');
  await saveInVain();
  for (const name of ['Sinyalleri Görme', 'Servis Planlama']) await page.getByLabel(name).click();
  await page.getByLabel('Rol Adı').fill(' ');
  await saveInVain();
  await page.getByLabel('Rol Adı').fill('Nöbetçi');
  await press(page, 'KAYDET');
  await expect(page.getByText('Yeni Rol Oluşturuldu')).toBeVisible();

  // The browser's back button closes the sheet without using one of its own buttons.
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  // An emptied form means that the finished role can't be saved a second time, whichever way the
  // sheet was closed.
  await expect(page.getByLabel('Rol Adı')).toHaveValue('');
  await press(page, 'Geri');
  await expect(page.getByText('Nöbetçi', { exact: true })).toBeVisible();

  await page.getByText('Filo Takibi').click();
  await press(page, 'DÜZENLE');
  // The page beneath has the same switches, all of them disabled.
  for (const name of ['Sinyalleri Görme', 'Personeli Görme'])
    await page.getByRole('switch', { name, disabled: false }).click();
  await press(page, 'KAYDET');
  await expect(page.getByText('Nöbetçi', { exact: true })).toBeVisible();

  await page.getByText('Nöbetçi', { exact: true }).click();
  await press(page, 'Rolü Sil');
  await press(page, 'SİL');
  await expect(page.getByText('Filo Takibi')).toBeVisible();
  await expect(page.getByText('Nöbetçi', { exact: true })).toHaveCount(0);
  // The attempts with an incomplete form have sent nothing, so there is exactly one request.
  expect(await sent(sandbox, 'POST', '/v1/roles')).toEqual([
    { name: 'Nöbetçi', permissons: ['INTEGRATOR_VIEW_SIGNALS', 'INTEGRATOR_PLAN_SERVICE'] },
  ]);
  // Each press flips a switch. The permission for signals was on and drops out, the one for staff
  // was off and comes in, and the remaining two keep their order.
  expect(await sent(sandbox, 'PATCH', '/v1/roles/')).toEqual([
    {
      name: 'Filo Takibi',
      permissons: ['INTEGRATOR_VIEW_FLEET', 'INTEGRATOR_VIEW_LOGS', 'INTEGRATOR_VIEW_USERS'],
    },
  ]);
});

test('after a lost reply, the lists show what was stored as soon as the user goes back', async ({
  openApp,
  page,
}) => {
  await openApp();
  await open(page, 'Personel Yönetimi');
  await press(page, 'ROLLER');
  await press(page, 'YENİ ROL');
  await page.getByLabel('Rol Adı').fill('Nöbetçi');
  await page.getByLabel('Sinyalleri Görme').click();
  // The role is stored, but the application only sees a failure.
  await loseReply(page, '**/v1/roles');
  // Saves, closes the error and leaves the form. The list must then be loaded again, although no
  // save was reported as successful.
  for (const name of ['KAYDET', 'TAMAM', 'Geri']) await press(page, name);
  await expect(page.getByText('Nöbetçi', { exact: true })).toBeVisible();

  await press(page, 'Geri');
  await page.getByText('Tülin Yağızer').click();
  await press(page, 'DÜZENLE');
  // Waits until the roles are in the form, so that the edit is saved with them.
  await expect(page.getByText('2 rol seçili')).toBeVisible();
  await page.getByLabel('Adı Soyadı').last().fill('Tülin Yağızer-Ak');
  await loseReply(page, '**/v1/users/*');
  for (const name of ['KAYDET', 'TAMAM', 'Geri']) await press(page, name);
  const card = page.getByRole('button', { name: 'Tülin Yağızer-Ak' });
  await card.click();
  await press(page, 'Personeli Sil');
  // Only one reply is lost at a time, so the deletion needs its own call, even though the pattern
  // is the same as for the edit.
  await loseReply(page, '**/v1/users/*');
  for (const name of ['SİL', 'TAMAM', 'Geri']) await press(page, name);
  await expect(page.getByText('Beatrix Hollowell')).toBeVisible();
  // The deletion did take place, so the entry must be gone although the user was shown an error.
  await expect(card).toHaveCount(0);
});

test('an account that may only manage roles sees the roles at once, and no staff', async ({
  openApp,
  page,
}) => {
  await openApp('leyla@cinarli.example');
  await open(page, 'Personel Yönetimi');
  // The button for a new role is there without a detour through ROLLER: the drawer's entry leads
  // this account directly to the roles.
  await press(page, 'YENİ ROL');
  await page.getByLabel('Rol Adı').fill('Nöbetçi');
  await page.getByLabel('Sinyalleri Görme').click();
  await press(page, 'KAYDET');
  await expect(sheet(page)).toContainText('Yeni Rol Oluşturuldu');
  // The sheet for a new role must not offer a way to a list that this account can't see.
  await expect(page.getByRole('button', { name: 'PERSONEL LİSTESİ' })).toHaveCount(0);
  await press(page, 'ROL LİSTESİ');
  await expect(page.getByText('Nöbetçi', { exact: true })).toBeVisible();
});

test('an account that may only view the staff can change nothing', async ({ openApp, page }) => {
  await openApp('onur@cinarli.example');
  await open(page, 'Personel Yönetimi');
  // Once the staff are shown, the page has loaded, and only then does the absence of the buttons
  // say anything.
  await expect(page.getByText('Tülin Yağızer')).toBeVisible();
  for (const name of ['YENİ PERSONEL OLUŞTUR', 'ROLLER'])
    await expect(page.getByRole('button', { name })).toHaveCount(0);
  await page.getByText('Tülin Yağızer').click();
  // The role appears once the details are complete, so buttons that are merely late can't go
  // unnoticed.
  await expect(page.getByText('Stajyer', { exact: true })).toBeVisible();
  for (const name of ['DÜZENLE', 'Personeli Sil'])
    await expect(page.getByRole('button', { name, exact: true })).toHaveCount(0);
});

test('the account page shows the newest billing address, also after it failed to load', async ({
  openApp,
  page,
  sandbox,
}) => {
  // Set before the application starts, so that the very first request for an address is the one
  // that fails. The next one gets through.
  await sandbox.replyWith({ request: { body: { model: 'ADDRESS' } }, reply: { status: 500 }, times: 1 });
  await openApp();
  await open(page, 'Bilgilerim');
  await expect(page.getByText('Bilgiler alınamadı')).toBeVisible();
  await press(page, 'Yenile');
  await expect(page.getByText('Kuyruklu Yıldız Caddesi No: 5 / Ataşehir İstanbul Türkiye')).toBeVisible();
});

test.describe('in English', () => {
  // Changes the texts of the buttons, which is why this test can't use the helper for the drawer.
  test.use({ locale: 'en-GB' });

  test('the mail for a new password is requested only once, and without the blanks around the address', async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp('emma@cinarli.example');
    await page.getByRole('button', { name: 'Hello,' }).click();
    for (const name of ['Settings', 'Change password', 'SEND']) await press(page, name);
    // The first request stays open during the double click, so the second click comes while the
    // mail is still being requested.
    const letGo = await sandbox.hold({ path: '/v1/users/reset-password' });
    await page.getByPlaceholder('Email Address').fill(' Emma@cinarli.example ');
    await page.getByRole('button', { name: 'SEND' }).dblclick();
    await letGo();
    await expect(sheet(page)).toContainText('E-Posta Gönderildi');
    // One request in spite of two clicks. The blanks are gone, and the capital letter has become a
    // small one.
    expect(await sent(sandbox, 'POST', '/reset-password')).toEqual([{ email: 'emma@cinarli.example' }]);
  });
});
