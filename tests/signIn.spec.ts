import { expect, password, test } from './app';

test('signs in, and is signed in again after a reload', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByPlaceholder('E-Posta Adresiniz').fill(' Deniz@cinarli.example ');
  await page.getByPlaceholder('Parolanız').fill(password);
  await page.getByRole('button', { name: 'GİRİŞ YAP' }).click();
  await expect(page.getByRole('tab', { name: 'Ana Sayfa' })).toBeVisible();

  const [login] = await sandbox.requests('/users/login');
  expect(login.body).toEqual({ email: 'deniz@cinarli.example', password });
  expect(login.headers).toMatchObject({
    'user-type': 'INTEGRATOR',
    'login-type': 'reseller',
    source: 'Mobile',
  });
  expect(login.headers.authorization).toBeUndefined();

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Ana Sayfa' })).toBeVisible();
  expect(await sandbox.requests('/users/login')).toHaveLength(1);
});
