/*
 * Browser tests of the session from sign-in to expiry: what the login sends and stores, how
 * failures are told to the user, the mail for a new password, the renewal of tokens and the tabs
 * that an account may use. Signing in takes two requests, `/v1/users/login` and then
 * `/v1/users/me`, and either can fail or be late. Tests that begin at the login page go there
 * themselves, while those about a running session start with `openApp` and then let its tokens
 * expire. Reloading the page is the way to find out what was really stored.
 */
import { expect, password, test } from './app';
import { answer, press, signIn } from './steps';

test('the user signs in, and stays signed in after a reload', async ({ page, sandbox }) => {
  await page.goto('/');
  // Blanks and capitals have to be removed before sending. The Turkish `İ` is the hard part: plain
  // lowercasing in JavaScript turns it into an `i` followed by a combining dot, which doesn’t
  // equal the `i` in `deniz`.
  await page.getByPlaceholder('E-Posta Adresiniz').fill(' DENİZ@cinarli.example ');
  await page.keyboard.press('Enter');
  // The text goes to whatever has the focus, so this works only if Enter has moved it from the
  // address to the password.
  await page.keyboard.type(password);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab', { name: 'Ana Sayfa' })).toBeVisible();

  const [login] = await sandbox.requests('/users/login');
  expect(login.body).toEqual({ email: 'deniz@cinarli.example', password });
  expect(login.headers).toMatchObject({
    'user-type': 'INTEGRATOR',
    'login-type': 'reseller',
    source: 'Mobile',
  });
  // The login itself must go out without a token, as there is no session yet.
  expect(login.headers.authorization).toBeUndefined();

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Ana Sayfa' })).toBeVisible();
  // Still the one login from before the reload, so the session was restored from what the browser
  // had stored.
  expect(await sandbox.requests('/users/login')).toHaveLength(1);
});

test.describe('a sign-in that fails says why and keeps the form', () => {
  // The request itself succeeds with this reply. What is wrong is the account inside it, which the
  // application has to notice by itself.
  const accountReply = (account: object) => ({
    path: '/v1/users/me',
    body: { success: true, data: { result: [account] } },
  });
  const cases = [
    { name: 'wrong password', password: 'wrong', says: 'Kullanıcı adı ya da parola yanlış.' },
    { name: 'no password', password: '', says: 'Kullanıcı adı ve parola boş bırakılamaz.' },
    {
      name: 'no connection',
      reply: { path: '/v1/users/login', none: true },
      says: 'Bağlantınızı kontrol edin.',
    },
    { name: 'no account', reply: { path: '/v1/users/me', status: 500 }, says: 'Bir hata meydana geldi.' },
    { name: 'an empty account', reply: accountReply({}), says: 'Bir hata meydana geldi.' },
    {
      name: 'damaged roles',
      reply: accountReply({ id: 'u1', roles: 'admin' }),
      says: 'Bir hata meydana geldi.',
    },
  ];
  // A case without `password` uses the right one. The default replaces only `undefined`, so the
  // empty string of the second case stays empty. A case without `reply` gets the sandbox’s normal
  // answer.
  for (const { name, says, reply, password: typed = password } of cases) {
    test(name, async ({ page, sandbox }) => {
      if (reply) await sandbox.replyWith({ request: { path: reply.path }, reply });
      await page.goto('/');
      await signIn(page, 'deniz@cinarli.example', typed);
      await expect(page.getByText(says)).toBeVisible();
      // A failed sign-in must leave no user behind, or a reload could start with half a session.
      expect(await page.evaluate(() => localStorage.getItem('user'))).toBeNull();
    });
  }
});

test('the mail for a new password is requested only once, and its page then leads back to the login', async ({
  page,
  sandbox,
}) => {
  // The held reply keeps the first request open while the second press comes.
  const letGo = await sandbox.hold({ path: '/v1/users/reset-password' });
  await page.goto('/');
  await page.getByRole('button', { name: 'Parolamı Unuttum' }).click();
  // The login has a field with the same placeholder, so the last one is taken for this page.
  const email = page.getByPlaceholder('E-Posta Adresiniz').last();
  await email.fill(' deniz@cinarli.example ');
  // Enter and the button both submit the form. Only one request may come of it, with the blanks
  // around the address removed.
  await email.press('Enter');
  await page.getByRole('button', { name: 'GÖNDER' }).click();
  await letGo();
  await expect(page.getByText('mail kutunuzu kontrol ediniz')).toBeVisible();
  const requests = await sandbox.requests('/users/reset-password');
  expect(requests.map(({ body }) => body)).toEqual([{ email: 'deniz@cinarli.example' }]);
  // The mail has been sent, so the same button now leads back to the login instead of asking for
  // another.
  await page.getByRole('button', { name: 'GÖNDER' }).click();
  await expect(page.getByRole('button', { name: 'GİRİŞ YAP' })).toBeVisible();
});

// The delay is tried at both steps of a sign-in: before there is a token, and after it while the
// account is being loaded.
for (const path of ['/v1/users/login', '/v1/users/me']) {
  test(`a sign-in whose reply from ${path} is late doesn’t touch the one on a newer login page`, async ({
    page,
    sandbox,
  }) => {
    const letGo = await sandbox.hold({ path });
    await page.goto('/');
    await signIn(page, 'deniz@cinarli.example');
    // The way through the page for a new password and back leads to a newer login page while the
    // first sign-in is still waiting for its reply.
    await press(page, 'Parolamı Unuttum');
    await page.getByPlaceholder('E-Posta Adresiniz').last().fill('deniz@cinarli.example');
    await press(page, 'GÖNDER');
    await expect(page.getByText('mail kutunuzu kontrol ediniz')).toBeVisible();
    await press(page, 'GÖNDER');

    const late = page.waitForResponse(`**${path}`);
    await letGo();
    // The old reply must be there in full before the second sign-in starts. A result that arrived
    // during the second one would test something else.
    await (await late).finished();
    // Another user signs in, so the greeting tells whose sign-in has won. After the reload it also
    // tells whose session was stored.
    await signIn(page, 'baris@poyraz.example');
    const greeting = page.getByRole('button', { name: 'Merhaba, Barış Karayelli' });
    await expect(greeting).toBeVisible();
    await page.reload();
    await expect(greeting).toBeVisible();
  });
}

test('after an expired session the login stays in the language of the account', async ({
  openApp,
  page,
  sandbox,
}) => {
  const html = page.locator('html');
  await openApp('emma@cinarli.example');
  // The attribute is `tr` at this point, so the `en` at the end can’t be left over from the start.
  await expect(html).toHaveAttribute('lang', 'tr');
  // The refusal is set up before the tokens expire, so that no request in between can renew them.
  await sandbox.replyWith({ request: { path: '/v1/users/refresh-token' }, reply: { status: 401 } });
  await sandbox.expireTokens();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  await page.getByRole('button', { name: 'Forgot Password' }).click();
  await expect(page.getByRole('heading', { name: 'Forgot Password' })).toBeVisible();
  await expect(html).toHaveAttribute('lang', 'en');
});

test.describe('an expired session', () => {
  test('is renewed once, and every request is answered', async ({ openApp, page, sandbox }) => {
    await openApp();
    await sandbox.expireTokens();
    await page.getByRole('tab', { name: 'Müşteriler' }).click();
    await page.getByText('Nazlı Çelebioğlu').click();
    await page.getByRole('tab', { name: 'Abonelikler' }).click();
    await expect(page.getByText('Unlimited')).toBeVisible();
    // The tab, the customer and the subscriptions all need data, yet one renewal has to serve
    // them. A second one would mean that requests renew the token on their own, or that the new
    // token isn’t used.
    expect(await sandbox.requests('/users/refresh-token')).toHaveLength(1);

    // The reload works only if the renewed session was stored as well.
    await page.reload();
    await expect(page.getByRole('tab', { name: 'Müşteriler' })).toBeVisible();
  });

  test('ends at the login when the renewal is refused', async ({ openApp, page, sandbox }) => {
    await openApp();
    await sandbox.replyWith({ request: { path: '/v1/users/refresh-token' }, reply: { status: 401 } });
    await sandbox.expireTokens();
    await page.reload();
    await expect(page.getByRole('button', { name: 'GİRİŞ YAP' })).toBeVisible();
    // Loading the page once more shows that the refused session was given up and isn’t picked up
    // again.
    await page.reload();
    await expect(page.getByRole('button', { name: 'GİRİŞ YAP' })).toBeVisible();
  });

  // Neither reply says that the session is invalid, as a 401 does. The user therefore stays signed
  // in and can try again.
  for (const reply of [{ status: 500 }, { none: true }]) {
    test(`lets the user retry when its renewal got ${JSON.stringify(reply)}`, async ({
      openApp,
      page,
      sandbox,
    }) => {
      await openApp();
      // The failure comes first: the dashboard may still be loading, and could renew the token in between.
      await sandbox.replyWith({ request: { path: '/v1/users/refresh-token' }, reply });
      await sandbox.expireTokens();
      await page.getByRole('tab', { name: 'Müşteriler' }).click();
      await answer(page, 'TAMAM');
      await sandbox.replyNormally();
      // After the sandbox answers normally again, this press renews the token and loads the
      // customers, with no login in between.
      await page.getByRole('button', { name: 'Yenile' }).click();
      await expect(page.getByText('Nazlı Çelebioğlu')).toBeVisible();
    });
  }
});

test.describe('the tabs follow the permissions', () => {
  const cases = [
    ['kerem@cinarli.example', ['Ana Sayfa', 'Teknik Servisler']],
    ['selin@cinarli.example', ['Ana Sayfa', 'Müşteriler']],
    ['umut@cinarli.example', ['Ana Sayfa']],
  ] as const;
  for (const [email, enabled] of cases) {
    test(email, async ({ openApp, page }) => {
      await openApp(email);
      const tabs = ['Ana Sayfa', 'Müşteriler', 'Teknik Servisler', 'Sinyaller'];
      for (const name of tabs) {
        const tab = page.getByRole('tab', { name });
        // The tabs that aren’t listed are checked as well, so a permission too many fails the test
        // just like a missing one. The cast is needed because `includes` accepts only the literal
        // names of that tuple.
        await (enabled.includes(name as never) ? expect(tab).toBeEnabled() : expect(tab).toBeDisabled());
      }
    });
  }
});
