/*
 * Checks how a premise is created and edited in steps, and that faults on the way neither double
 * nor lose a record. Saving a new premise sends its address, the premise itself and its areas, in
 * this order. Tests let these requests fail or lose their replies, then compare what the backend
 * holds, read with `stored`, with what the application sent, read with `bodies`. Others cover the
 * map, the lookup of addresses and the list of areas.
 */
import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test, type Sandbox } from './app';
import { answer, button, loseReply, openPremises, press, pressThrough, sheet, showTab } from './steps';

/**
 * Takes the last map if the page has several. Different positions give different points, which the
 * test of the newest point relies on.
 */
const mark = (page: Page, x = 200, y = 300) => page.getByTestId('map').last().click({ position: { x, y } });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

/**
 * Opens the first premise of the list for editing. Without `exact`, longer labels that contain the
 * word would match too.
 */
const edit = (page: Page) =>
  page.getByRole('button', { name: 'Düzenle', exact: true }).first().press('Enter');

/** Begins to add a premise, up to the step that names its areas. */
async function describePremise(page: Page) {
  await openPremises(page, 'Ömer Fidanlı');
  await press(page, 'YENI MEKAN EKLE');
  await mark(page);
  await namePremise(page);
}

/**
 * Needs a point on the map to be chosen already. The name is typed with a blank at its end but
 * looked up without one afterwards, so the application has to trim it.
 */
async function namePremise(page: Page) {
  await press(page, 'DEVAM ET');
  // Phone keyboards add a blank to each word that they complete.
  await field(page, 'Adres Adı').fill('Göl Evi ');
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'ALAN EKLE' })).toBeVisible();
}

async function addArea(page: Page, name: string) {
  await press(page, 'ALAN EKLE');
  await field(page, 'Alan Adı').fill(name);
  await answer(page, 'KAYDET');
}

/** The requests that store a new premise, and how the application looks for the record after a lost reply. */
const requests = [
  {
    call: '**/v1/addresses',
    search: { method: 'GET', path: '/v1/customers/*' },
    nothing: { addresses: [] },
  },
  {
    call: '**/v1/premises',
    search: { body: { model: 'PREMISE' } },
    nothing: { data: [] },
  },
  {
    call: '**/v1/areas/multiple',
    search: { body: { model: 'AREA' } },
    nothing: { data: [] },
  },
];

/**
 * Asks the backend, because an address stored twice need not show in the list. The areas are
 * looked up by the id of the one premise, so areas that belong to another record would make this
 * fail.
 */
async function expectStoredOnce(page: Page) {
  await expect(page.getByRole('button', { name: /Göl Evi/ })).toBeVisible();
  expect(await stored(page, 'ADDRESS', { name: 'Göl Evi' })).toHaveLength(1);
  const premises = await stored(page, 'PREMISE', { name: 'Göl Evi' });
  expect(premises).toHaveLength(1);
  const areas = await stored(page, 'AREA', { premiseId: premises[0].id });
  expect(areas.map(({ name }) => name)).toEqual(['Giriş', 'Salon']);
}

// In the first variant the request gets a 500 and never reaches the backend. In the second it is
// stored, but the application neither gets the reply nor finds the record when it looks at once.
for (const [fault, storedLate] of [
  ['fails', false],
  ['gets no reply and is stored late', true],
] as const) {
  test(`a new premise is stored only once, though each of its requests first ${fault}`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    await describePremise(page);
    // A premise without areas cannot be saved.
    await expect(page.getByRole('button', { name: 'KAYDET' })).toBeDisabled();
    await addArea(page, 'Giriş');
    await addArea(page, 'Salon ');

    // Each round breaks one request. When requests fail, the first round stops at the address, the
    // second stores the address and stops at the premise, and the third stores the premise and
    // stops at the areas. Only the save after the loop gets through.
    for (const { call, search, nothing } of requests) {
      if (storedLate) {
        await loseReply(page, call);
        // This reply has no limit of times, so every search finds nothing until `replyNormally` is
        // called.
        await sandbox.replyWith({
          request: search,
          reply: { body: { success: true, data: { result: [nothing] } } },
        });
      } else await page.route(call, (route) => route.fulfill({ status: 500, json: {} }), { times: 1 });
      await press(page, 'KAYDET');
      await expect(sheet(page)).toContainText('yapılıp yapılmadığı kontrol edilir');
      // The list would show the premise, but not that its areas are missing.
      await expect(button(page, 'LİSTEYE GİT')).toHaveCount(0);
      await answer(page, 'TAMAM');
      // From here on a search finds the record that was stored late, so the next save can use it
      // instead of creating another.
      await sandbox.replyNormally();
      await expect(page.getByRole('dialog')).toBeHidden();
      // The areas, and what was stored so far, are remembered when the last step is opened again.
      await press(page, 'GERİ');
      // This button belongs to the step with the name, and leads on to the areas as in
      // `namePremise`.
      await press(page, 'KAYDET');
      await expect(page.getByText('Salon')).toBeVisible();
    }
    await press(page, 'KAYDET');
    await expectStoredOnce(page);
  });
}

test('a new premise is found at once if the replies to its requests get lost', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await describePremise(page);
  await addArea(page, 'Giriş');
  await addArea(page, 'Salon');
  // All three replies get lost during a single save, and one press must still be enough.
  for (const { call } of requests) await loseReply(page, call);
  await press(page, 'KAYDET');
  await expectStoredOnce(page);
  const sent = [...(await bodies(sandbox, '/addresses')), ...(await bodies(sandbox, '/v1/premises'))];
  // A lost reply has to lead to a search and not to a second POST: one for the address and one for
  // the premise is all that may be sent.
  expect(sent.map(({ method }) => method)).toEqual(['POST', 'POST']);
});

test('a new premise that a colleague deletes while its areas are missing is created again', async ({
  openApp,
  page,
}) => {
  await openApp();
  await describePremise(page);
  await addArea(page, 'Giriş');
  // The aborted request never reaches the backend, so the address and the premise are stored
  // without any area.
  await page.route('**/v1/areas/multiple', (route) => route.abort(), { times: 1 });
  await press(page, 'KAYDET');
  await answer(page, 'TAMAM');
  const [{ id }] = await stored(page, 'PREMISE', { name: 'Göl Evi' });
  // The premise is deleted without the application's knowledge, so the next save starts from a
  // record that no longer exists.
  await callBackend(page, 'DELETE', `/premises/${id}`, {});
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: /Göl Evi/ })).toBeVisible();
  const [premise] = await stored(page, 'PREMISE', { name: 'Göl Evi' });
  expect(await stored(page, 'AREA', { premiseId: premise.id })).toMatchObject([{ name: 'Giriş' }]);
});

/**
 * Tests further up can use this constant too, as they run only after the whole module has been
 * evaluated. Part of a path is enough: '/addresses' also finds the request that changes a single
 * address.
 */
const bodies = async (sandbox: Sandbox, path: string) =>
  (await sandbox.requests(path)).map(({ method, body }) => ({ method, body }));

test('an edited premise keeps its foreign country, what a colleague has changed, and all else', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremises(page, 'Oliver Pennywhistle');
  await expect(page.getByRole('button', { name: /^Pennywhistle/ }).first()).toBeVisible();
  const [{ id: addressId }] = await stored(page, 'ADDRESS', { name: 'Merkez', city: 'London' });
  // The list is already on screen, so the coordinates it was loaded with are outdated once this
  // change is stored. The PATCH checked below must carry the new ones.
  const moved = { latitude: 51.5033, longitude: -0.1196 };
  await callBackend(page, 'PATCH', `/addresses/${addressId}`, moved);
  // Leaves only the requests of the edit itself to be examined below.
  await sandbox.forgetRequests();
  await edit(page);
  await press(page, 'DEVAM ET');
  await expect(page.getByText('MEKANI DÜZENLE')).toBeVisible();
  await expect(page.getByRole('combobox', { name: 'Ülke' })).toContainText('United Kingdom');
  await expect(field(page, 'Adres Adı')).toHaveValue('Merkez');

  // The areas fail to load once. Until they are loaded with 'Yenile', the user must not be able to
  // add one.
  await sandbox.replyWith({
    request: { path: '/v1/queries', body: { model: 'AREA' } },
    reply: { status: 500 },
    times: 1,
  });
  await press(page, 'KAYDET');
  await answer(page, 'TAMAM');
  await expect(page.getByRole('button', { name: 'ALAN EKLE' })).toBeHidden();
  await press(page, 'Yenile');
  await page.getByRole('button', { name: 'Mutfak' }).click();
  await field(page, 'Alan Adı').fill('Kitchen');
  await answer(page, 'KAYDET');
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'YENI MEKAN EKLE' })).toBeVisible();

  const [country] = await stored(page, 'COUNTRY', { name: 'United Kingdom' });
  const [address] = await bodies(sandbox, '/addresses');
  expect(address).toMatchObject({
    method: 'PATCH',
    body: { name: 'Merkez', city: 'London', ...moved, country: { connect: { id: country.id } } },
  });
  expect(address.body).not.toHaveProperty('detail');
  const [premise] = await bodies(sandbox, '/v1/premises');
  // The form showed only 'Merkez', the name of the address. The premise has to keep its own,
  // longer name.
  expect(premise.body.name).toBe('Pennywhistle & Daughters Merkez');
  const [areas] = await bodies(sandbox, '/areas/multiple');
  expect(areas.method).toBe('PATCH');
  // All areas are sent although only one was renamed, and 'Kitchen' takes the place of 'Mutfak'.
  expect(areas.body.areas.map(({ name }: { name: string }) => name)).toEqual([
    'Giriş',
    'Salon',
    'Kitchen',
    'Arka Bahçe',
    'Depo',
  ]);
});

test('a corrected marker keeps the stored address if nothing is found at the new place', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremises(page);
  await edit(page);
  // Without a limit of times, each lookup of an address fails during this test.
  await sandbox.replyWith({ request: { path: '/v1/geocode/*' }, reply: { status: 500 } });
  await mark(page);
  await press(page, 'DEVAM ET');
  await expect(field(page, 'Şehir')).not.toHaveValue('');
  // `inputValue` does not wait for a text to appear, so the expectation before it has to.
  const city = await field(page, 'Şehir').inputValue();
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'Salon' })).toBeVisible();
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'YENI MEKAN EKLE' })).toBeVisible();
  const [{ body }] = await bodies(sandbox, '/addresses');
  const [lookup] = await sandbox.requests('/v1/geocode/');
  // The stored coordinates are those of the corrected marker, the same that were looked up, while
  // the city, the district and the zip code stay filled although the lookup failed.
  expect(lookup.path).toBe(`/v1/geocode/${body.latitude}/${body.longitude}`);
  expect(body).toMatchObject({
    city,
    district: expect.stringMatching(/./),
    zipCode: expect.stringMatching(/./),
  });
  expect(body).not.toHaveProperty('detail');
});

test('the list shows an edited premise whose reply got lost', async ({ openApp, page }) => {
  await openApp();
  await openPremises(page);
  await edit(page);
  await press(page, 'DEVAM ET');
  await field(page, 'Adres Adı').fill('Göl Evi');
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: 'Salon' })).toBeVisible();
  // The backend stores the new name, but the application never hears of it, so the list has to get
  // the premise from the backend again.
  await loseReply(page, '**/v1/premises/*');
  await press(page, 'KAYDET');
  await answer(page, 'KAPAT');
  await press(page, 'GERİ');
  await pressThrough(page, 'Geri');
  await expect(page.getByRole('button', { name: /^Göl Evi/ })).toBeVisible();
});

test('an edit gives a premise its missing address, and creates no second premise', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremises(page, 'Gülşen Işıklar');
  await edit(page);
  await mark(page);
  await press(page, 'DEVAM ET');
  await field(page, 'Adres Adı').fill('Bağ Evi');
  await pressThrough(page, 'KAYDET');
  await expect(page.getByRole('button', { name: /Bağ Evi/ })).toBeVisible();
  // The address is new and needs a POST. The premise exists already, so it may only be changed
  // with a PATCH.
  expect((await bodies(sandbox, '/addresses')).map(({ method }) => method)).toEqual(['POST']);
  expect((await bodies(sandbox, '/v1/premises')).map(({ method }) => method)).toEqual(['PATCH']);
});

test('while the country of a premise is looked up, its fields are locked, and the user can go back', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremises(page, 'Ömer Fidanlı');
  await press(page, 'YENI MEKAN EKLE');
  await mark(page);
  await press(page, 'DEVAM ET');
  const name = field(page, 'Adres Adı');
  await name.fill(' ');
  await press(page, 'KAYDET');
  await expect(sheet(page)).toContainText('zorunlu alanları doldurun');
  await answer(page, 'KAPAT');

  await name.fill('Göl Evi');
  // While the reply to this query is held, the save cannot go on, which leaves time to check each
  // locked field.
  const letGo = await sandbox.hold({ path: '/v1/queries', body: { model: 'COUNTRY' } });
  await press(page, 'KAYDET');
  await expect(name).not.toBeEditable();
  for (const choice of ['Tip', 'Kolluk Kuvveti', 'Ülke'])
    await expect(page.getByRole('combobox', { name: choice })).toBeDisabled();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  // The reply arrives only after the user has left the step, and must not disturb what follows.
  await letGo();
  await press(page, 'DEVAM ET');
  // `fill` waits for a field that can be edited, so it would time out if the form had stayed
  // locked.
  await name.fill('Göl Evi');
});

test('a new premise is stored with numbers if the geocoder writes them as texts, and the list loads once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openPremises(page, 'Ömer Fidanlı');
  await press(page, 'YENI MEKAN EKLE');
  const place = { latitude: '38.4594', longitude: '27.1111' };
  const replyWith = (path: string, result: object) =>
    sandbox.replyWith({ request: { path }, reply: { body: { success: true, data: { result } } } });
  await replyWith('/v1/geocode/suggestions', [{ name: 'Kıyı Yolu', ...place }]);
  await field(page, 'Ara').fill('kıyı');
  await field(page, 'Ara').press('Enter');
  await press(page, 'Kıyı Yolu');
  await replyWith('/v1/geocode/*/*', { city: 'İzmir', zipCode: 35430, ...place });
  await mark(page);
  // The point comes from a click on the map and is only near the place that was found, so just the
  // first decimals are fixed.
  await expect(page.getByText(/^38\.4\d+, 27\.1\d*$/)).toBeVisible();
  await namePremise(page);
  await addArea(page, 'Giriş');
  await sandbox.forgetRequests();
  await press(page, 'KAYDET');
  await expect(page.getByRole('button', { name: /Göl Evi/ })).toBeVisible();
  // The requests were forgotten right before the save, so this counts only how often the list
  // loads after it.
  expect(await sandbox.queries('PREMISE')).toHaveLength(1);
  const [{ body }] = await bodies(sandbox, '/addresses');
  // Values are converted in both directions: the zip code 35430 becomes the text '35430', and the
  // latitude '38.4594' becomes the number 38.4594.
  expect(body).toMatchObject({ zipCode: '35430', latitude: 38.4594, longitude: 27.1111 });
});

test.describe('the map', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 39.9021, longitude: 32.8603 } });

  test('opens at the phone’s position, and fills in only the address of the newest point', async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    await openPremises(page, 'Ömer Fidanlı');
    await press(page, 'YENI MEKAN EKLE');
    const lookup = { path: '/v1/geocode/*' };
    // Each hold takes one lookup, in the order in which they are sent: the first for the first
    // point, the second for the point that replaces it.
    const answerFirst = await sandbox.hold(lookup);
    const failSecond = await sandbox.hold(lookup, { status: 500 });
    await mark(page);
    await expect(page.getByText(/^39\.90\d+, 32\.86\d*$/)).toBeVisible();
    await mark(page, 100, 250);
    await press(page, 'DEVAM ET');
    await answerFirst();
    await failSecond();
    await expect(field(page, 'Adres Adı')).toBeVisible();
    // The first lookup did find an address, but for a point that is no longer chosen, and the
    // second one failed. A city here would belong to the wrong place.
    await expect(field(page, 'Şehir')).toHaveValue('');

    await page.getByRole('button', { name: 'Geri' }).last().click();
    await field(page, 'Ara').fill('imbat');
    await field(page, 'Ara').press('Enter');
    await page.getByRole('button', { name: /İmbat Sokağı/ }).click();
    await expect(page.getByText('38.4594, 27.1111')).toBeVisible();
    await press(page, 'DEVAM ET');
    await expect(field(page, 'Şehir')).toHaveValue('İzmir');
  });
});

test('areas are added, renamed and deleted one by one', async ({ openApp, page, sandbox }) => {
  await openApp();
  await openPremises(page, 'Hülya');
  await page.getByRole('button', { name: /Hülya Ev/ }).click();
  await showTab(page, 'Alanlar');
  await press(page, 'YENİ ALAN EKLE');
  // A locator searches anew on each use, so this one also finds the field in forms that are opened
  // later.
  const name = field(page, 'Alan Adı');
  await name.fill(' ');
  await press(page, 'EKLE');
  await answer(page, 'KAPAT');
  await name.fill('Teras ');
  const letGo = await sandbox.hold({ path: '/v1/areas' });
  await press(page, 'EKLE');
  await expect(name).not.toBeEditable();
  await letGo();
  await expect(sheet(page)).toContainText('Alan Eklendi');
  await answer(page, 'OK');

  await press(page, 'YENİ ALAN EKLE');
  await name.fill('Kiler');
  await loseReply(page, '**/v1/areas');
  await press(page, 'EKLE');
  await expect(sheet(page)).toContainText('İşlem yapılmış olabilir');
  await answer(page, 'LİSTEYE GİT');
  await expect(page.getByText('Kiler')).toBeVisible();

  const edits = page.getByRole('button', { name: 'Düzenle', exact: true });
  // The script in the page needs the element itself as its argument, which a locator cannot
  // provide.
  const last = await edits.last().elementHandle();
  // On a slow phone a second row can be pressed before the form is visible.
  await edits.first().evaluate(async (first, second) => {
    (first as HTMLElement).click();
    // This lets waiting promises continue but gives the browser no time to paint, so the second
    // click comes before the form can be seen.
    await null;
    (second as HTMLElement).click();
  }, last);
  // The row pressed last wins: the form holds the name of the last area, not that of the first.
  await expect(name).toHaveValue('Kiler');
  await name.fill('Balkon');
  await press(page, 'KAYDET');
  await answer(page, 'OK');
  await expect(page.getByText('Balkon')).toBeVisible();
  // 'Kiler' was posted once although its reply got lost, and 'Teras ' was sent without its blank.
  expect((await bodies(sandbox, '/v1/areas')).map(({ method, body }) => [method, body.name])).toEqual([
    ['POST', 'Teras'],
    ['POST', 'Kiler'],
    ['PATCH', 'Balkon'],
  ]);

  await page.getByRole('button', { name: 'Sil', exact: true }).last().press('Enter');
  // The row and the dialog both have a button with this label, so the search is limited to the
  // dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Sil' }).click();
  await expect(page.getByText('Alan Silindi')).toBeVisible();
  await expect(page.getByText('Balkon')).toBeHidden();
});
