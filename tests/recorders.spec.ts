/*
 * Adds and edits recorders and network switches, whose channels or ports are described within the
 * wizard. The tests made from `devices` check the form in which each brand's data is sent, and
 * that saving without a change sends the same data back. The others deal with a creation whose
 * outcome is unknown: the app has to search for the device before it sends it again, and tell it
 * from an older one with the same data. `describeSwitch` brings these tests to the summary, where
 * ONAYLA sends the device.
 */
import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test } from './app';
import {
  addDevice,
  answer,
  choose,
  goBackTo,
  goOn,
  loseReply,
  openPremise,
  press,
  save,
  sheet,
  showTab,
  startDevice,
  startEditing,
  type,
} from './steps';

/**
 * `lists` holds the wizard's pages about the parts, in their order. A recorder has a second one
 * for its disks, which is why the steps below treat the first page and the rest separately.
 */
const recorder = { deviceType: 'Kayıt Cihazı', part: 'Kanal', lists: ['Kanal Bilgileri', 'Disk Bilgileri'] };
const networkSwitch = { deviceType: 'Network Switch', part: 'Port', lists: ['Port Bilgileri'] };

type Added = typeof recorder & {
  brand: string;
  model: string;
  fields: Record<string, string>;
  config: object;
  /** What an edit stores in another form, though nothing was changed. */
  edited?: object;
};

/**
 * Typed alike for several brands, but expected in different forms: with colons in lower case for
 * DAHUA, without any for UNIVIEW, and with colons in capitals for the HALDEN switch.
 */
const mac = { 'Cihaz MAC Adresi': '02005e1000aa' };

const devices: Added[] = [
  {
    ...recorder,
    brand: 'HALDEN',
    model: 'HN-16C1A-LRU',
    fields: { 'Cihaz ID Numarası': 'Ab 1' },
    config: { module_serial: 'Ab 1' },
  },
  {
    ...recorder,
    brand: 'DAHUA',
    model: 'NVR5416-4KS2',
    fields: mac,
    config: { module_serial: '02:00:5e:10:00:aa' },
  },
  {
    ...recorder,
    brand: 'UNIVIEW',
    model: 'NVR301-16X',
    fields: mac,
    config: { module_serial: '02005e1000aa' },
  },
  {
    ...recorder,
    brand: 'HIKVISION',
    model: 'DS-7616NI-K1',
    fields: {
      'Cihaz IP Adresi': '192.0.2.7',
      'Cihaz Port Numarası': '80',
      'Cihaz Kullanıcı Adı': 'admin',
      'Cihaz Şifresi': 'geheim',
      ...mac,
    },
    config: {
      module_serial: '02:00:5e:10:00:aa',
      login: { host: '192.0.2.7', port: '80', username: 'admin', password: 'geheim' },
    },
    edited: { module_serial: '02005e1000aa' },
  },
  {
    ...networkSwitch,
    brand: 'HALDEN',
    model: 'HN-SW2016PM-250',
    fields: mac,
    config: { module_serial: '02:00:5E:10:00:AA' },
  },
];

for (const { deviceType, part, lists, brand, model, fields, config, edited } of devices) {
  test(`${deviceType} of ${brand}: added, then edited without a change`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    await startDevice(page, 'Yakamoz Pastanesi Depo', deviceType);
    await choose(page, 'Cihaz Markası', brand);
    await choose(page, 'Cihaz Modeli', model);
    for (const [field, text] of Object.entries(fields)) await type(page, field, text);
    // Stops at the first list, to change one channel or port before the wizard goes on.
    await goOn(page, lists.slice(0, 1));
    await page.getByText(`${part} 2`, { exact: true }).click();
    await choose(page, `${part} Durumu`, 'Aktif');
    await choose(page, `${part} Alanı`, 'Giriş');
    await save(page);
    await goOn(page, [...lists.slice(1), 'Cihaz Abonelik Paketi']);
    // A package has to cover only the channels or ports in use: the smallest one is enough.
    await page.getByRole('checkbox', { name: / 8$/ }).click();
    await goOn(page, ['Özet']);
    await press(page, 'ONAYLA');
    await press(page, 'MÜŞTERİ DETAYI');

    await startEditing(page, 'Kiler');
    await goOn(page, ['Cihaz Bilgileri', ...lists, 'Cihaz Abonelik Paketi', 'Özet']);
    await press(page, 'ONAYLA');
    await expect(sheet(page)).toContainText('Cihaz bilgileri kaydedildi');

    const [creation] = await sandbox.requests('/with-customer-device');
    // The package is chosen for the creation but isn't part of the update, so it is taken out
    // before the two bodies are compared.
    const { devicePackageId, ...body } = creation.body;
    expect(body).toMatchObject({ name: 'Kiler', serial: '77', vendor: brand, model, config });
    const parts: any[] = Object.values(body.config.channels ?? body.config.ports);
    // Part 2 has index 1 and is the only one switched on. An inactive part yields `false`, so
    // three parts would give `false`, 'Giriş', `false`, and a part that was activated by mistake
    // would stand out.
    expect(parts.map(({ is_active, area_name }) => is_active && area_name)).toEqual(
      parts.map((_, index) => index === 1 && 'Giriş'),
    );
    const update = (await sandbox.requests('/devices/')).find(({ method }) => method === 'PATCH');
    // Compares the whole body, so a field that the edit loses or adds is noticed. The entries of
    // `edited` replace those of the creation, as with HIKVISION, whose address loses its colons.
    expect(update?.body).toEqual({ ...body, config: { ...body.config, ...edited } });
  });
}

async function describeSwitch(page: Page) {
  await startDevice(page, 'Yakamoz Pastanesi Depo', networkSwitch.deviceType);
  await fillInSwitch(page);
}

/**
 * Kept apart from the start of the wizard, since some tests reach the choice of the brand in
 * another way, such as after changing the name.
 */
async function fillInSwitch(page: Page) {
  await choose(page, 'Cihaz Markası', 'HALDEN');
  await choose(page, 'Cihaz Modeli', 'HN-SW2016PM-250');
  await type(page, 'Cihaz MAC Adresi', '02005e1000aa');
  await goOn(page, ['Port Bilgileri', 'Cihaz Abonelik Paketi']);
  await page.getByRole('checkbox', { name: / 8$/ }).click();
  await goOn(page, ['Özet']);
}

test('a new device whose reply got lost is found in the list, and not confused with an older one like it', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  const [premise] = await stored(page, 'PREMISE', { name: 'Yakamoz Pastanesi Depo' });
  // Equal to the new device in type, name, serial and premise. Only knowing which devices existed
  // before can tell the two apart.
  const twin = {
    type: 'NETWORK_SWITCH',
    name: 'Kiler',
    serial: '77',
    premise: { connect: { id: premise.id } },
  };
  await callBackend(page, 'POST', '/devices', twin);
  await describeSwitch(page);

  const fault = { status: 503, body: { message: { tr: 'Bakımdayız' } } };
  // This attempt stores nothing, yet the app can't know that from a 503. It announces a check, and
  // the next ONAYLA may send the device again because none was found.
  await sandbox.replyWith({ request: { path: '*/with-customer-device' }, reply: fault, times: 1 });
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText(/Bakımdayız\s+Sunucudan .* yapılıp yapılmadığı kontrol edilir/);
  await answer(page, 'TAMAM');

  await loseReply(page, '**/with-customer-device');
  await press(page, 'ONAYLA');
  await expect(page.getByText('Tebrikler!')).toBeVisible();
  // The twin and one new device. Three would mean that the lost reply led to another creation.
  expect(await stored(page, 'DEVICE', { serial: '77' })).toHaveLength(2);
});

for (const changed of [false, true])
  test(`after a lost reply and a failed search, ONAYLA searches again: ${changed ? 'changed' : 'same'} device`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    await describeSwitch(page);
    await loseReply(page, '**/with-customer-device');
    const devices = { path: '/v1/queries', body: { model: 'DEVICE' } };
    // The search after the lost reply fails once as well, so the app is left not knowing whether
    // the device exists.
    await sandbox.replyWith({ request: devices, reply: { none: true }, times: 1 });
    await press(page, 'ONAYLA');
    await expect(sheet(page)).toContainText('yapılıp yapılmadığı kontrol edilir');
    await answer(page, 'TAMAM');

    await press(page, 'GERİ');
    if (changed) {
      const name = page.getByLabel('Cihaz Adı');
      // Each entry is something to be seen on the way back, from the ports over the brand's data
      // to the name.
      await goBackTo(page, [page.getByText('Port Bilgileri'), page.getByLabel('Cihaz MAC Adresi'), name]);
      await name.fill('Kiler 2');
      await press(page, 'DEVAM');
      await fillInSwitch(page);
    } else await goOn(page, ['Özet']);
    await press(page, 'ONAYLA');
    // The stored device no longer matches what was entered. The app reports that it was created
    // earlier, and the next ONAYLA leads to the list without sending the changed one.
    if (changed) {
      await expect(sheet(page)).toContainText('daha önce oluşturulmuş');
      await answer(page, 'TAMAM');
      await press(page, 'ONAYLA');
    }
    await press(page, changed ? 'LİSTEYE GİT' : 'MÜŞTERİ DETAYI');
    await expect(page.getByText('Kiler')).toBeVisible();
    // Holds for both cases: the search takes the place of a second creation.
    expect(await sandbox.requests('/with-customer-device')).toHaveLength(1);
  });

test('a new device that the backend stores only after the first search is found by the second one', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await describeSwitch(page);
  // Starts waiting before the press, or the request could be missed. Its body is needed later to
  // store the very same device.
  const creation = page.waitForRequest('**/with-customer-device');
  // The request is cut off before it reaches the backend, so the test itself decides when the
  // device gets stored.
  await page.route('**/with-customer-device', (route) => route.abort(), { times: 1 });
  const devices = { path: '/v1/queries', body: { model: 'DEVICE' } };
  const none = { success: true, data: { result: [{ data: [], count: 0 }] } };
  // The first hold answers the first search with an empty list, and the second lets the next
  // search through to the real data. The device is stored between the two, so the order of the
  // calls below matters.
  const searches = [await sandbox.hold(devices, { body: none }), await sandbox.hold(devices)];
  await press(page, 'ONAYLA');
  await searches[0]();
  await callBackend(page, 'POST', '/devices/with-customer-device', (await creation).postDataJSON());
  await searches[1]();
  await expect(page.getByText('Tebrikler!')).toBeVisible();
  // The device posted by the test is the only one: the app found it and sent no other.
  expect(await stored(page, 'DEVICE', { serial: '77' })).toHaveLength(1);
});

test('if the devices of a premise can’t be loaded, no new one is sent: a lost reply couldn’t be told from an older device', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  const devices = { path: '/v1/queries', body: { model: 'DEVICE' } };
  await openPremise(page, 'Yakamoz Pastanesi Depo');
  // Both failures are used up before the second ONAYLA, which can load the devices and then sends
  // the new one.
  await sandbox.replyWith({ request: devices, reply: { status: 500 }, times: 2 });
  await showTab(page, 'Cihazlar');
  await addDevice(page, networkSwitch.deviceType);
  await fillInSwitch(page);
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('İşlem Yapılamadı');
  await answer(page, 'TAMAM');
  expect(await sandbox.requests('/with-customer-device')).toEqual([]);
  await press(page, 'ONAYLA');
  await expect(page.getByText('Tebrikler!')).toBeVisible();
});

test('a pair of digits within a MAC address can be corrected', async ({ openApp, page }) => {
  await openApp();
  await startDevice(page, 'Yakamoz Pastanesi Depo', networkSwitch.deviceType);
  const field = page.getByLabel('Cihaz MAC Adresi');
  await field.focus();
  // Pasted text often has a blank in front.
  await page.keyboard.insertText(' 02:00:5e:10:00:aa');
  // Three steps to the right put the cursor behind the first colon. The two deletions remove the
  // digits 00, and b7 takes their place without moving the cursor to the end in between.
  for (const key of ['Home', 'ArrowRight', 'ArrowRight', 'ArrowRight', 'Delete', 'Delete', 'b', '7'])
    await field.press(key);
  // The leading blank is gone, and the letters are in capitals though typed and pasted in lower
  // case.
  await expect(field).toHaveValue('02:B7:5E:10:00:AA');
});
