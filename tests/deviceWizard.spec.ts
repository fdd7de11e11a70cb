/*
 * Opens single screens of the device wizard and forms for the parts of a panel, then checks what
 * they show, what they store and what they ask of the screen that opened them. The requests to
 * that screen are noted on the browser's window: openScreen clears the notes and installs the
 * callbacks, and askedOfCaller reads them back. Several tests change the stored data while a form
 * is open, so that the form works with an outdated copy. Expected values are built from the device
 * as it was read before the change.
 */
import type { Page, Route } from '@playwright/test';
import type { RouteName } from '../src/core/navigation/routes';
import { callBackend, expect, stored, test } from './app';
import { answer, choose, openDevices, press, save, sheet } from './steps';

type Sheet = { description: string; acceptHandler?: () => void };
/**
 * Describes the window as seen by the code that runs in the page. The test sets reloads and sheets
 * itself, but calls openScreen as something that is already there.
 */
type Caller = Window & {
  openScreen: (name: RouteName, params: object) => void;
  reloads: number;
  sheets: Sheet[];
};

/**
 * Opens a screen directly, with any parameters: the application itself never opens some of them. The test stands in
 * for the opening screen, and notes each reload and each sheet that it is asked for.
 */
const openScreen = (page: Page, name: RouteName, params: object) =>
  page.evaluate(
    ([name, params]) => {
      // This function runs in the browser, where it can't see the test's variables. The name and
      // the parameters are therefore passed as data, and the callbacks, which can't be passed that
      // way, are created here.
      const caller = window as unknown as Caller;
      Object.assign(caller, { reloads: 0, sheets: [] });
      caller.openScreen(name, {
        ...params,
        // Both callbacks come after the spread parameters, so they win over any of the same name.
        refreshCallback: () => caller.reloads++,
        setBottomSheetProps: (sheet: Sheet) => caller.sheets.push(sheet),
      });
    },
    [name, params] as const,
  );

/**
 * Reduces each sheet to its description, because an acceptHandler is a function and can't be
 * handed from the page to the test.
 */
const askedOfCaller = (page: Page) =>
  page.evaluate(() => {
    const { reloads, sheets } = window as unknown as Caller;
    return { reloads, sheets: sheets.map(({ description }) => description) };
  });

test('for a customer without a package the device wizard goes no further, and can be left', async ({
  openApp,
  page,
}) => {
  await openApp();
  const customers: { id: string }[] = await stored(page, 'CUSTOMER');
  const held: { customerId: string }[] = await stored(page, 'CUSTOMERSUBSCRIPTIONPACKAGE');
  // Finds a customer whose id occurs in none of the held packages. The data needs at least one
  // such customer, or the destructuring throws.
  const { id: customerId } = customers.find(({ id }) => held.every((each) => each.customerId !== id))!;

  await openScreen(page, 'ScreenDeviceFormWizardStart', { customerId, premiseId: 'p', customerName: '' });
  await press(page, 'BAŞLA');
  await expect(page.getByText('İşlem Yapılamadı.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'DEVAM' })).toBeHidden();
  await press(page, 'VAZGEÇ');
  await expect(page.getByText('Cihaz Ekleme Sihirbazı')).toBeVisible();
});

test('the last page offers to plan a visit only if none is open, and leads back to the reloaded devices', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  const premises: { id: string; customerId: string }[] = await stored(page, 'PREMISE');
  const tickets: { status: string; premise: { id: string } }[] = await stored(page, 'TICKET');
  // A ticket counts as open while it is NEW or PLANNED. The first premise without such a ticket
  // becomes the free one, and busy[0] needs at least one open ticket to exist.
  const busy = tickets
    .filter(({ status }) => ['NEW', 'PLANNED'].includes(status))
    .map((each) => each.premise.id);
  const { id: free, customerId } = premises.find(({ id }) => !busy.includes(id))!;
  const plan = page.getByRole('button', { name: 'SERVİSİ PLANLA' });

  await openDevices(page, 'Yakamoz Pastanesi Merkez');

  // The first pass takes a premise with an open ticket and leaves by the button; the second takes
  // the free one and leaves by the browser's way back.
  for (const [premiseId, leave] of [
    [busy[0], () => press(page, 'MÜŞTERİ DETAYI')],
    [free, () => page.goBack()],
  ] as const) {
    await expect(page.getByText('Alarm Paneli', { exact: true })).toBeVisible();
    // The devices have loaded by now. Clearing the record here means that the single DEVICE query
    // expected after leaving is the reload, not the first load.
    await sandbox.forgetRequests();
    await openScreen(page, 'ScreenDeviceFormWizardFinish', { premiseId });
    await expect(page.getByText('Tebrikler!')).toBeVisible();
    await expect(plan).toBeVisible({ visible: premiseId === free });
    if (premiseId === free) {
      await plan.click();
      // Stores a ticket while the planning page is open, as if the visit had been planned there.
      // After going back, the last page has to notice it and withdraw the offer.
      const ticket = {
        status: 'NEW',
        premise: { id: free },
        customer: { id: customerId },
        category: 'SERVICE',
      };
      await callBackend(page, 'POST', '/tickets', ticket);
      await page.goBack();
      await expect(plan).toBeHidden();
    }
    await leave();
    await expect(page.getByText('Tebrikler!')).toBeHidden();
    await expect.poll(async () => (await sandbox.queries('DEVICE')).length).toBe(1);
    // A return sends nothing while the list still loads.
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  }
});

test('the buttons of a step work before its choices have loaded, and so do the lists that don’t need them', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  const [{ id: premiseId, customerId }] = await stored(page, 'PREMISE', { name: 'Yakamoz Pastanesi Merkez' });
  const place = { premiseId, customerId };
  // Queries for different models share one path, so the body decides which of them is held.
  const rows = (model: string) => ({ path: '/v1/queries', body: { model } });

  // The hold is set before the screen opens, so its choices are still missing when the buttons are
  // pressed. DEVAM must answer with a warning and GERİ must leave; the reply is released only
  // after the step has gone.
  for (const [name, request] of [
    ['ScreenDeviceFireFormDeviceInfo', rows('DEVICE')],
    ['ScreenDeviceMobileTrackingSelectVehicle', { path: '*/get_mobiles' }],
  ] as const) {
    const letGo = await sandbox.hold(request);
    await openScreen(page, name, { data: place });
    await press(page, 'DEVAM');
    await expect(sheet(page)).toContainText('tüm alanları');
    await answer(page, 'KAPAT');
    await press(page, 'GERİ');
    await expect(page.getByRole('button', { name: 'GERİ' })).toBeHidden();
    await letGo();
  }

  // With the areas held, the status can already be chosen. The area can be picked only after the
  // release, in the same open sheet.
  const letGo = await sandbox.hold(rows('AREA'));
  const recorder = { deviceBrand: 'UNIVIEW', deviceModel: 'NVR301-04X' };
  await openScreen(page, 'ScreenDeviceNVRFormChannelInfo', { data: { ...place, ...recorder } });
  await page.getByText('Kanal 1', { exact: true }).click();
  await choose(page, 'Kanal Durumu', 'Aktif');
  await letGo();
  await choose(page, 'Kanal Alanı', 'Giriş');
  await save(page);
  await expect(page.getByRole('button', { name: 'Kanal 1 Aktif' })).toBeVisible();
});

test.describe('the parts of a panel', () => {
  // Reads the device anew at each call, so it gives the state before a change as well as after it.
  const panelOf = async (page: Page) =>
    (await stored(page, 'DEVICE', { name: 'Alarm Paneli' }, { premise: true }))[0];

  test('an output’s number that was taken meanwhile is refused, and no longer offered', async ({
    openApp,
    page,
  }) => {
    await openApp();
    const device = await panelOf(page);
    await openScreen(page, 'ScreenExitsForm', { device });
    await press(page, 'YENİ ÇIKIŞ EKLE');
    await choose(page, 'Çıkış Sırası', '2');
    await page.getByLabel('Çıkış Adı').fill('Zil');

    const incomplete = expect.stringContaining('tüm alanları');
    // Output 2 is taken in the backend after the form has chosen it. The form still holds the
    // device without it, so the next press has to find out from the backend.
    const io = { ...device.config.io, 2: 'Garaj' };
    await callBackend(page, 'PATCH', `/devices/${device.id}`, { config: { io } });
    await press(page, 'YENİ ÇIKIŞ EKLE');
    // The first sheet came from the press on the empty form, the second from the number that is
    // now taken. Zero reloads shows that the form didn't report a save.
    await expect
      .poll(() => askedOfCaller(page))
      .toMatchObject({ reloads: 0, sheets: [incomplete, incomplete] });
    await page.getByRole('combobox').click();
    const free = sheet(page).getByRole('radio').first();
    await expect(free).toHaveText('4');
    await free.click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await press(page, 'YENİ ÇIKIŞ EKLE');

    await expect(page.getByRole('tab', { name: 'Ana Sayfa' })).toBeVisible();
    expect(await askedOfCaller(page)).toMatchObject({ reloads: 1 });
    // Expects output 2 with its new name as well as output 4, so a save that wrote back the form's
    // outdated copy would fail here.
    expect((await panelOf(page)).config).toEqual({ ...device.config, io: { ...io, 4: 'Zil' } });
  });

  test('a new zone whose partition was deleted keeps its number, and is stored once though a reply got lost', async ({
    openApp,
    page,
  }) => {
    await openApp();
    const device = await panelOf(page);
    const [area] = await stored(page, 'AREA', { premiseId: device.premise.id });
    await openScreen(page, 'ScreenDeviceZoneForm', { device });
    await choose(page, 'Bölge Sırası', '100');
    await page.getByLabel('Bölge Adı').fill('Balkon');
    await choose(page, 'Bölge Tipi', 'Yangın Alarmı');
    await choose(page, 'Bulunduğu Bölüm', 'Üst Kat');
    await choose(page, 'Bulunduğu Alan', area.name);

    // Takes partition 2 out of a copy and stores the rest, while the open form still has Üst Kat
    // chosen.
    const { 2: _, ...partitions } = device.config.partitions;
    await callBackend(page, 'PATCH', `/devices/${device.id}`, { config: { ...device.config, partitions } });
    await press(page, 'YENİ BÖLGE EKLE');
    await expect(page.getByRole('combobox', { name: 'Bulunduğu Bölüm' })).toContainText('Seçiniz');
    await choose(page, 'Bulunduğu Bölüm', 'Zemin Kat');

    // Lets a PATCH reach the backend and then aborts it towards the page, which sees a failure
    // although the zone is stored. Requests with other methods are passed on.
    const lost = async (route: Route) => {
      if (route.request().method() !== 'PATCH') return route.fallback();
      await route.fetch();
      await route.abort();
    };
    await page.route('**/v1/devices/*', lost);
    await press(page, 'YENİ BÖLGE EKLE');
    // The first sheet belongs to the deleted partition, the second to the lost reply. Waiting for
    // both keeps the route in place until the PATCH has gone through it.
    await expect.poll(async () => (await askedOfCaller(page)).sheets).toHaveLength(2);
    await page.unroute('**/v1/devices/*', lost);
    // This press meets a zone 100 that is already stored. It has to end as a success, not as a
    // number that is taken.
    await press(page, 'YENİ BÖLGE EKLE');
    await expect.poll(() => askedOfCaller(page)).toMatchObject({ reloads: 1 });

    const zone = { name: 'Balkon', hardware_type: 'FIRE', area_id: area.id, area_name: area.name };
    const zones = { ...partitions[1].zones, 100: zone };
    expect((await panelOf(page)).config.partitions).toEqual({
      ...partitions,
      1: { ...partitions[1], zones },
    });
  });

  test('a zone moves to another partition after a confirmation, only once, and keeps its area', async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    const device = await panelOf(page);
    const { partitions } = device.config;
    // Integer keys are listed in ascending order, so this is the zone with the lowest number. It
    // has to be zone 1, the key given to the form below.
    const [, door] = Object.entries<any>(partitions[1].zones)[0];
    const areas = { path: '/v1/queries', body: { model: 'AREA' } };
    await sandbox.replyWith({ request: areas, reply: { status: 500 }, times: 1 });
    await openScreen(page, 'ScreenDeviceZoneForm', {
      device,
      zone: { ...door, zoneKey: '1', partitionKey: '1' },
    });
    await answer(page, 'TAMAM');
    const area = page.getByRole('combobox', { name: 'Bulunduğu Alan' });
    // The field must show the stored area together with the invitation to try again, so the failed
    // query doesn't lose the area. The click repeats the query.
    await area.filter({ hasText: door.area_name }).filter({ hasText: 'tekrar deneyin' }).click();
    await expect(area).toHaveText(door.area_name);
    await choose(page, 'Bulunduğu Bölüm', 'Üst Kat');
    await page.getByLabel('Bölge Adı').fill('Balkon Kapısı');
    await press(page, 'KAYDET');
    // Accepts twice within one call, before the page can react in between, like a very quick
    // double press on the confirmation.
    await page.evaluate(() => {
      const { acceptHandler } = (window as unknown as Caller).sheets[0];
      acceptHandler!();
      acceptHandler!();
    });

    await expect
      .poll(() => askedOfCaller(page))
      .toMatchObject({
        reloads: 1,
        sheets: [expect.stringContaining('emin misiniz'), 'Bölge bilgileri kaydedildi'],
      });
    expect((await sandbox.requests('/devices/')).filter(({ method }) => method === 'PATCH')).toHaveLength(1);
    const { 1: _, ...others } = partitions[1].zones;
    // Zone 1 leaves partition 1 and appears under the same key in partition 2. Apart from the new
    // name it equals the old zone, area included.
    expect((await panelOf(page)).config.partitions).toEqual({
      ...partitions,
      1: { ...partitions[1], zones: others },
      2: { ...partitions[2], zones: { ...partitions[2].zones, 1: { ...door, name: 'Balkon Kapısı' } } },
    });
  });
});
