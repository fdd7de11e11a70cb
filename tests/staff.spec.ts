import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test } from './app';
import { answer, choose, loseReply, openMenuEntry, press, pressThrough, sentBodies, sheet } from './steps';

async function fillInMember(page: Page) {
  await press(page, 'YENİ PERSONEL OLUŞTUR');
  await page.getByLabel('Adı Soyadı').fill('Nehir Soğukpınarlı ');
  await page.getByLabel('Email Adresi').fill('nehir@cinarli.example');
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
  await openMenuEntry(page, 'Personel Yönetimi');
  await fillInMember(page);
  await page.getByRole('combobox', { name: 'Roller' }).click();
  await page.getByRole('checkbox', { name: 'Satış' }).click();
  await page.getByRole('checkbox', { name: 'Arşiv' }).click();
  await answer(page, 'TAMAM');
  await expect(page.getByText('2 rol seçili')).toBeVisible();

  await press(page, 'OLUŞTUR');
  await expect(page.getByText('10 hane olarak')).toBeVisible();
  await answer(page, 'TAMAM');
  await page.getByLabel('Telefon Numarası').fill('5321234567');
  await press(page, 'OLUŞTUR');

  const card = page.getByRole('button', { name: 'Nehir Soğukpınarlı' });
  await expect(card).toBeVisible();
  const [member] = await stored(page, 'USER', { name: 'Nehir Soğukpınarlı' }, { integrator: true });
  expect(member.integrator.authorizedId).toBe(member.id);
  const connected = { connect: { id: expect.any(String) } };
  expect(await sentBodies(sandbox, 'POST', '/v1/users')).toEqual([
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
  await expect(page.getByLabel('Telefon Numarası')).toHaveValue('532 123 45 67');
  await expect(page.getByLabel('Adı Soyadı')).not.toBeEditable();
  await press(page, 'Personeli Sil');
  await expect(sheet(page)).toContainText('Nehir Soğukpınarlı isimli personeli');
  const letGo = await sandbox.hold({ method: 'DELETE', path: '/v1/users/*' });
  await answer(page, 'SİL');
  await expect(page.getByLabel('Adı Soyadı')).toHaveCount(0);
  await letGo();
  await expect(page.getByRole('button', { name: 'Tülin Yağızer' })).toBeVisible();
  await expect(card).toHaveCount(0);
});

test('if a new staff member can’t be authorized, a message says so and the list shows the member', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openMenuEntry(page, 'Personel Yönetimi');
  await fillInMember(page);
  await page.getByLabel('Telefon Numarası').fill('5321234567');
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
  await openMenuEntry(page, 'Personel Yönetimi');
  await fillInMember(page);
  await page.getByLabel('Telefon Numarası').fill('5321234567');
  await loseReply(page, '**/v1/users');
  for (const next of ['TAMAM', 'LİSTEYE GİT']) {
    await press(page, 'OLUŞTUR');
    await answer(page, next);
  }
  await expect(page.getByRole('button', { name: 'Nehir Soğukpınarlı' })).toBeVisible();
});

test('an edit of a staff member sends all other fields unchanged', async ({ openApp, page, sandbox }) => {
  await openApp();
  await openMenuEntry(page, 'Personel Yönetimi');
  await page.getByText('Beatrix Hollowell').click();
  await expect(page.getByText('Satış', { exact: true })).toBeVisible();
  await sandbox.replyWith({ request: { body: { model: 'ROLE' } }, reply: { status: 500 }, times: 1 });
  await press(page, 'DÜZENLE');
  await answer(page, 'TAMAM');
  await page.getByText('Yüklenemedi, tekrar deneyin.').click();
  await expect(page.getByText('1 rol seçili')).toBeVisible();
  await page.getByLabel('Adı Soyadı').last().fill('Beatrix Hollowell-Ak');
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'Beatrix Hollowell-Ak' })).toBeVisible();
  expect(await sentBodies(sandbox, 'PATCH', '/v1/users/')).toEqual([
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

test('an edit of a staff member keeps what a colleague has changed since the list was loaded', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openMenuEntry(page, 'Personel Yönetimi');
  await page.getByText('Tülin Yağızer').click();
  const [member] = await stored(page, 'USER', { name: 'Tülin Yağızer' });
  await callBackend(page, 'PATCH', `/users/${member.id}`, { roleIds: [] });
  const staff = await stored(page, 'USER', {}, { roles: true, integrator: true });
  // Some backends ignore the filter and reply with everybody.
  const reply = { body: { success: true, data: { result: [{ data: staff }] } } };
  await sandbox.replyWith({ request: { body: { model: 'USER' } }, reply, times: 1 });
  await press(page, 'DÜZENLE');
  await expect(page.getByRole('combobox', { name: 'Roller' })).toHaveText('Seçiniz');
  await page.getByLabel('Telefon Numarası').last().fill('5001003099');
  await sandbox.forgetRequests();
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: '+90 500 100 30 99' })).toBeVisible();
  expect(await sentBodies(sandbox, 'PATCH', '/v1/users/')).toEqual([
    expect.objectContaining({ name: 'Tülin Yağızer', roleIds: [] }),
  ]);
});

test('the edit of a member that a colleague has deleted says so, and the list shows them no longer', async ({
  openApp,
  page,
}) => {
  await openApp();
  await openMenuEntry(page, 'Personel Yönetimi');
  await page.getByText('Tülin Yağızer').click();
  const [member] = await stored(page, 'USER', { name: 'Tülin Yağızer' });
  await callBackend(page, 'DELETE', `/users/${member.id}`, {});
  await press(page, 'DÜZENLE');
  await expect(page.getByText('Bu kayıt silinmiş.')).toBeVisible();
  await pressThrough(page, 'Geri');
  await expect(page.getByRole('button', { name: 'Deniz Aksoylu' })).toBeVisible();
  await expect(page.getByText('Tülin Yağızer')).toHaveCount(0);
});

test('if another row is pressed while the page of the first one opens, the page shows and deletes the same record', async ({
  openApp,
  page,
}) => {
  await openApp();
  await page.getByRole('button', { name: 'Merhaba,' }).click();
  for (const [list, field, first, second, remove] of [
    ['Personel Yönetimi', 'Adı Soyadı', 'Tülin Yağızer', 'Beatrix Hollowell', 'Personeli Sil'],
    ['ROLLER', 'Rol Adı', 'Saha Ekibi', 'Filo Takibi', 'Rolü Sil'],
  ]) {
    await press(page, list);
    await page.getByText(first, { exact: true }).click();
    await expect(page.getByLabel(field)).toHaveValue(first);
    // On a slow phone the list isn't covered yet.
    await page.getByText(second, { exact: true }).dispatchEvent('click');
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
  await openMenuEntry(page, 'Personel Yönetimi');
  await press(page, 'ROLLER');
  await page.getByText('Saha Ekibi', { exact: true }).click();
  await press(page, 'Rolü Sil');
  await press(page, 'SİL');
  await expect(page.getByText('Saha Ekibi', { exact: true })).toHaveCount(0);
  await press(page, 'Geri');
  await expect.poll(async () => (await sandbox.queries('USER')).length).toBe(2);

  // Another user deletes a role as well.
  const [role] = await stored(page, 'ROLE', { name: 'Stajyer' });
  await callBackend(page, 'DELETE', `/roles/${role.id}`, {});
  await page.getByText('Tülin Yağızer').click();
  await press(page, 'DÜZENLE');
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'Tülin Yağızer' })).toBeVisible();
  expect((await sentBodies(sandbox, 'PATCH', '/v1/users/')).map(({ roleIds }) => roleIds)).toEqual([[]]);
});

test('the list of staff loads ten at a time, and keeps its place after a deletion', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openMenuEntry(page, 'Personel Yönetimi');
  await page.getByText('Tülin Yağızer').hover();
  await page.mouse.wheel(0, 3000);
  const member = page.getByRole('button', { name: 'Leyla Şahinbaşlı' });
  await member.click();
  await press(page, 'Personeli Sil');
  await press(page, 'SİL');
  await expect(page.getByText('Tülin Yağızer')).toBeVisible();
  await expect(member).toHaveCount(0);
  await expect(page.getByText('Tülin Yağızer')).not.toBeInViewport();
  const pages = (await sandbox.queries('USER')).map(({ skip, take }) => [skip, take]);
  expect(pages).toEqual([
    [0, 10],
    [10, 10],
    [0, 10],
    [10, 10],
  ]);
});

test('after a lost reply, the lists show what was stored as soon as the user goes back', async ({
  openApp,
  page,
}) => {
  await openApp();
  await openMenuEntry(page, 'Personel Yönetimi');
  await press(page, 'ROLLER');
  await press(page, 'YENİ ROL');
  await page.getByLabel('Rol Adı').fill('Nöbetçi');
  await page.getByLabel('Sinyalleri Görme').click();
  await loseReply(page, '**/v1/roles');
  for (const name of ['KAYDET', 'TAMAM', 'Geri']) await press(page, name);
  await expect(page.getByText('Nöbetçi', { exact: true })).toBeVisible();

  await press(page, 'Geri');
  await page.getByText('Tülin Yağızer').click();
  await press(page, 'DÜZENLE');
  await expect(page.getByText('2 rol seçili')).toBeVisible();
  await page.getByLabel('Adı Soyadı').last().fill('Tülin Yağızer-Ak');
  await loseReply(page, '**/v1/users/*');
  for (const name of ['KAYDET', 'TAMAM', 'Geri']) await press(page, name);
  const card = page.getByRole('button', { name: 'Tülin Yağızer-Ak' });
  await card.click();
  await press(page, 'Personeli Sil');
  await loseReply(page, '**/v1/users/*');
  for (const name of ['SİL', 'TAMAM', 'Geri']) await press(page, name);
  await expect(page.getByText('Beatrix Hollowell')).toBeVisible();
  await expect(card).toHaveCount(0);
});

test('an account that may only view the staff can change nothing', async ({ openApp, page }) => {
  await openApp('onur@cinarli.example');
  await openMenuEntry(page, 'Personel Yönetimi');
  await expect(page.getByText('Tülin Yağızer')).toBeVisible();
  for (const name of ['YENİ PERSONEL OLUŞTUR', 'ROLLER'])
    await expect(page.getByRole('button', { name })).toHaveCount(0);
  await page.getByText('Tülin Yağızer').click();
  await expect(page.getByText('Stajyer', { exact: true })).toBeVisible();
  for (const name of ['DÜZENLE', 'Personeli Sil'])
    await expect(page.getByRole('button', { name, exact: true })).toHaveCount(0);
});
