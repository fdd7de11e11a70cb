/*
 * Runs the pages for roles through creating, editing and deleting a role, and compares the request
 * bodies that the sandbox recorded with what was entered. The tests also cover incomplete forms, a
 * role that a colleague changes in the meantime, and an account without access to the staff. The
 * order of permissions counts in the comparisons, so the order of the clicks matters.
 */
import { callBackend, expect, stored, test } from './app';
import { answer, openMenuEntry, press, sentBodies, sheet } from './steps';

test('a role keeps its permissions in their order, and is created only once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openMenuEntry(page, 'Personel Yönetimi');
  await press(page, 'ROLLER');
  await press(page, 'YENİ ROL');
  // Tried once with a name but no permission and once with permissions but a blank name. Neither
  // attempt may send a request.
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
  // The form is empty again after the sheet was closed, so the same role cannot be saved a second
  // time by accident.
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
  // The list holds one body, so the vain attempts sent nothing, and its permissions follow the
  // order in which they were clicked.
  expect(await sentBodies(sandbox, 'POST', '/v1/roles')).toEqual([
    { name: 'Nöbetçi', permissons: ['INTEGRATOR_VIEW_SIGNALS', 'INTEGRATOR_PLAN_SERVICE'] },
  ]);
  // The first switch took the signals away and the second added the staff at the end. The
  // permissions in between kept their places.
  expect(await sentBodies(sandbox, 'PATCH', '/v1/roles/')).toEqual([
    {
      name: 'Filo Takibi',
      permissons: ['INTEGRATOR_VIEW_FLEET', 'INTEGRATOR_VIEW_LOGS', 'INTEGRATOR_VIEW_USERS'],
    },
  ]);
});

test('an edit of a role keeps what a colleague has changed since the list was loaded', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openMenuEntry(page, 'Personel Yönetimi');
  await press(page, 'ROLLER');
  await page.getByText('Filo Takibi').click();
  // Changes the role behind the page's back, after the list with its old permissions was loaded.
  const [role] = await stored(page, 'ROLE', { name: 'Filo Takibi' });
  const permissons = ['INTEGRATOR_VIEW_LOGS'];
  await callBackend(page, 'PATCH', `/roles/${role.id}`, { permissons });
  // The load that precedes the edit fails once, and the form has to wait for Yenile instead of
  // starting from the outdated list.
  await sandbox.replyWith({ request: { body: { model: 'ROLE' } }, reply: { status: 500 }, times: 1 });
  await press(page, 'DÜZENLE');
  await press(page, 'Yenile');
  await expect(page.getByRole('button', { name: 'KAYDET' })).toBeVisible();
  await page.getByLabel('Rol Adı').last().fill('Filo');
  // Leaves just the request of the coming save for the comparison.
  await sandbox.forgetRequests();
  await press(page, 'KAYDET');
  await expect(page.getByText('Filo', { exact: true })).toBeVisible();
  // The new name goes out with the colleague's permissions, not with those from the list.
  expect(await sentBodies(sandbox, 'PATCH', '/v1/roles/')).toEqual([{ name: 'Filo', permissons }]);
});

test('an account that may only manage roles sees the roles at once, and no staff', async ({
  openApp,
  page,
}) => {
  await openApp('leyla@cinarli.example');
  await openMenuEntry(page, 'Personel Yönetimi');
  await press(page, 'YENİ ROL');
  await page.getByLabel('Rol Adı').fill('Nöbetçi');
  await page.getByLabel('Sinyalleri Görme').click();
  await press(page, 'KAYDET');
  await expect(sheet(page)).toContainText('Yeni Rol Oluşturuldu');
  await expect(page.getByRole('button', { name: 'PERSONEL LİSTESİ' })).toHaveCount(0);
  await press(page, 'ROL LİSTESİ');
  await expect(page.getByText('Nöbetçi', { exact: true })).toBeVisible();
});
