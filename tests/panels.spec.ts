import type { Page } from '@playwright/test';
import { communicatorIds } from '../src/core/config';
import { callBackend, expect, stored, test, type Sandbox } from './app';
import {
  answer,
  button,
  choose,
  goOn,
  openDevices,
  press,
  pressThrough,
  save,
  sheet,
  startDevice,
  startEditing,
  type,
} from './steps';

/** For fields of a sheet: it takes the focus while it slides in, so that typed keys could get lost. */
const fillIn = (page: Page, field: string, text: string) =>
  page.getByLabel(field, { exact: true }).fill(text);

async function startPanel(page: Page, method: string) {
  await startDevice(page, 'Yakamoz Pastanesi Şube', 'Hırsız Alarm Paneli');
  await choose(page, 'İletişim Yöntemi', method);
  await press(page, 'DEVAM');
}

const chooseModel = async (page: Page, brand: string, model: string) => {
  await choose(page, 'Cihaz Markası', brand);
  await choose(page, 'Cihaz Modeli', model);
};

type Case = [
  method: string,
  fill: (page: Page) => Promise<unknown>,
  config: object,
  firstAttempt?: (page: Page, sandbox: Sandbox) => Promise<unknown>,
];

/** The methods that have steps or requests of their own. The others differ only by rows of the application's tables. */
const cases: Case[] = [
  [
    'Tolvex-DTMF',
    async (page) => {
      await type(page, 'İletişim Modülü Seri Numarası', 'M1');
      await chooseModel(page, 'DSC', 'PC5XX');
      await type(page, 'Yönetilen Bölüm (Partition)', '64');
    },
    { module: 'TOLVEX_DTMF', module_serial: 'M1', module_partition: '64' },
  ],
  [
    'Telefon Hattı',
    async (page) => {
      await chooseModel(page, 'BOSCH', 'CC488P');
      await press(page, 'ABONE NUMARASI OLUŞTUR');
      await expect(page.getByLabel('Abone Numarası')).toHaveValue(/^\d{6}$/);
    },
    { module: 'PSTN', subscriber: expect.stringMatching(/^\d{6}$/), commId: communicatorIds.PSTN },
  ],
  [
    'Korvane Gateway 1',
    async (page) => {
      await choose(page, 'Korvane Gateway', 'Santral');
      await chooseModel(page, 'BOSCH', 'AMAX 3000');
      await type(page, 'Panel Mühendislik Şifresi', '0123');
    },
    { module: 'GATEWAY', module_serial: expect.stringMatching(/^M/), installer_code: '0123' },
    // If the installer goes back before the gateway has answered, its late reply adds no panel.
    async (page, sandbox) => {
      const letGo = await sandbox.hold({ path: '*/nexlane/add_device/*' });
      await press(page, 'ONAYLA');
      await expect(button(page, 'ONAYLA')).toBeHidden();
      await page.goBack();
      await expect(button(page, 'ONAYLA')).toBeVisible();
      const answered = page.waitForResponse((reply) => reply.url().includes('/nexlane/'));
      await letGo();
      await answered;
    },
  ],
];

for (const [method, fill, config, firstAttempt] of cases) {
  test(`a panel that reports by ${method} is added with its partitions, zones and users`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    await startPanel(page, method);
    await press(page, 'DEVAM');
    await expect(sheet(page)).toContainText('tüm alanları doldurun');
    await answer(page, 'KAPAT');
    await fill(page);
    await press(page, 'DEVAM');

    await press(page, 'BÖLÜM EKLE');
    await fillIn(page, 'Bölüm Adı', 'Zemin');
    await choose(page, 'Tuş Takımı Alanı', 'Giriş');
    await save(page);
    await press(page, 'DEVAM');
    await press(page, 'BÖLGE EKLE');
    await choose(page, 'Bölge Tipi', 'Kullanılmayan Bölge');
    await choose(page, 'Bağlı Bölüm', 'Zemin');
    await save(page);
    await pressThrough(page, 'DEVAM');
    await press(page, 'KULLANICI EKLE');
    await fillIn(page, 'Kullanıcı Adı', 'Ayşe');
    await save(page);
    await press(page, 'DEVAM');

    const packages = page.getByRole('checkbox');
    await packages.first().click();
    // A fifth one is not offered: it doesn't say how many zones it covers.
    await expect(packages).toHaveCount(4);
    await press(page, 'DEVAM');
    await firstAttempt?.(page, sandbox);
    await press(page, 'ONAYLA');
    await press(page, 'MÜŞTERİ DETAYI');
    await expect(page.getByText('Kiler')).toBeVisible();

    const [{ body }, ...more] = await sandbox.requests('/with-customer-device');
    expect(more).toEqual([]);
    expect(body).toMatchObject({ name: 'Kiler', type: 'INTRUSION', serial: '77' });
    expect(body.config).toEqual({
      signal_format: 'contactid',
      io: {},
      panel_users: { 1: 'Ayşe' },
      partitions: {
        1: {
          name: 'Zemin',
          keypad_connected_area_id: expect.any(String),
          zones: { 1: { hardware_type: 'UNUSED' } },
        },
      },
      ...config,
    });
    const connections = await sandbox.requests('/nexlane/');
    expect(connections.map((request) => request.body.installer_code)).toEqual(
      method === 'Korvane Gateway 1' ? [123, 123] : [],
    );
  });
}

test('a generated subscriber number is refused if it was taken meanwhile, until it was found free once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startPanel(page, 'Telefon Hattı');
  // Panels of this brand get their numbers from the internal communicator, whatever their method.
  await chooseModel(page, 'PROSEC', 'PRO-P8G');
  const generated = { success: true, data: { result: { subscriber_no: 410417 } } };
  await sandbox.replyWith({
    request: { path: `*${communicatorIds.INTERNAL}/generate*` },
    reply: { body: generated },
  });
  await press(page, 'ABONE NUMARASI OLUŞTUR');
  await expect(page.getByLabel('Abone Numarası')).toHaveValue('410417');
  await press(page, 'DEVAM');
  await expect(sheet(page)).toContainText('tüm alanları doldurun');
  await answer(page, 'KAPAT');

  const free = { body: { errorCode: 'GET_FILTERED_NOT_FOUND' } };
  await sandbox.replyWith({ request: { path: '*/subscriber/*' }, reply: free, times: 1 });
  await goOn(page, ['Bölüm Bilgileri']);
  // By now this very panel may be stored with the number, if the reply to the last step's request got lost.
  await press(page, 'GERİ');
  await expect(page.getByLabel('Abone Numarası')).toBeVisible();
  await goOn(page, ['Bölüm Bilgileri']);
});

test('a typed subscriber number stays when the reply to an earlier request for one is late or fails', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startPanel(page, 'Telefon Hattı');
  await chooseModel(page, 'BOSCH', 'CC488P');
  const number = page.getByLabel('Abone Numarası');
  for (const reply of [{}, { status: 500 }]) {
    const letGo = await sandbox.hold({ path: '*/generate*' }, reply);
    await press(page, 'ABONE NUMARASI OLUŞTUR');
    await number.fill('0417');
    await goOn(page, ['Bölüm Bilgileri']);
    const late = page.waitForResponse(/generate/);
    await letGo();
    await (await late).finished();
    await press(page, 'BÖLÜM EKLE');
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await expect(sheet(page)).toContainText('Bölüm Ekle');
    await answer(page, 'İPTAL');
    await press(page, 'GERİ');
    await expect(number).toHaveValue('0417');
  }
});

test('a generated subscriber number neither replaces a typed one nor is used for another brand', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startPanel(page, 'Telefon Hattı');
  await chooseModel(page, 'BOSCH', 'CC488P');
  const number = page.getByLabel('Abone Numarası');
  const generate = button(page, 'ABONE NUMARASI OLUŞTUR');
  for (const [change, left] of [
    [() => number.fill('0417'), '0417'],
    [() => chooseModel(page, 'PROSEC', 'PRO-P8G'), ''],
  ] as const) {
    const letGo = await sandbox.hold({ path: '*/generate*' });
    await generate.click();
    await expect(generate).toHaveAttribute('aria-busy', 'true');
    await change();
    await letGo();
    await expect(generate).not.toHaveAttribute('aria-busy', 'true');
    await expect(number).toHaveValue(left);
  }
});

test('an edit of a panel keeps changes by other users, and deletes a partition together with its zones', async ({
  openApp,
  page,
}) => {
  // On this small phone, too, the last button of the highest sheet must be in view.
  await page.setViewportSize({ width: 360, height: 640 });
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await expect(page.getByText('Alarm Paneli', { exact: true })).toBeVisible();
  const panelNow = async () => (await stored(page, 'DEVICE', { name: 'Alarm Paneli' }))[0];
  const { id, config } = await panelNow();
  const users = { ...config.panel_users, 3: 'Yeni Usta' };
  await callBackend(page, 'PATCH', `/devices/${id}`, { config: { panel_users: users } });
  const window = config.partitions[2].zones[3];
  await callBackend(page, 'PATCH', `/areas/${window.area_id}`, { name: 'Teras' });

  await startEditing(page, 'Alarm Paneli');
  await goOn(page, ['İletişim Yöntemi', 'Cihaz Modeli', 'Bölüm Bilgileri']);
  await page.getByText('Zemin Kat').click();
  await press(page, 'SİL');
  await expect(sheet(page)).toContainText('bu bölgeler de silinecektir');
  await press(page, 'BÖLÜMÜ SİL');
  await expect(sheet(page)).toContainText('Bölüm silindi');
  await answer(page, 'KAPAT');
  await goOn(page, ['Bölge Bilgileri']);
  await page.getByText(window.name).click();
  await expect(button(page, 'İPTAL')).toBeInViewport({ ratio: 1 });
  await save(page);
  await goOn(page, ['Çıkış Bilgileri']);
  // Outputs 1 and 3 are stored, so the third one can't be number 3.
  await press(page, 'ÇIKIŞ EKLE');
  await fillIn(page, 'Çıkış Adı', 'Zil');
  await save(page);
  await goOn(page, ['Tuş Takımı Kullanıcıları', 'Cihaz Abonelik Paketi', 'Özet']);
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('Cihaz bilgileri kaydedildi');

  window.area_name = 'Teras';
  const [, ...partitions] = Object.values(config.partitions);
  expect((await panelNow()).config).toEqual({
    ...config,
    io: { ...config.io, 4: 'Zil' },
    panel_users: users,
    partitions: Object.fromEntries(partitions.map((each, index) => [index + 1, each])),
  });
});

test('a panel without a package can be edited, also after its areas and packages failed to load', async ({
  openApp,
  page,
  sandbox,
}) => {
  const failOnce = (model: string) =>
    sandbox.replyWith({
      request: { path: '/v1/queries', body: { model } },
      reply: { status: 500 },
      times: 1,
    });
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Şube');
  await expect(page.getByText('Depo Girişi')).toBeVisible();
  const [before] = await stored(page, 'DEVICE', { name: 'Depo Girişi' });
  await startEditing(page, 'Depo Girişi');
  await page.getByLabel('Cihaz Adı').fill('Arka Kapı');
  await goOn(page, ['İletişim Yöntemi', 'Cihaz Modeli']);

  await failOnce('AREA');
  await press(page, 'DEVAM');
  await expect(sheet(page)).toContainText('Beklenmeyen hata');
  await answer(page, 'TAMAM');
  await failOnce('AREA');
  await page.getByText('Bölüm 1').click();
  await page.getByRole('combobox').filter({ hasText: 'tekrar deneyin' }).click();
  await expect(page.getByRole('combobox')).toContainText('Giriş');
  await answer(page, 'İPTAL');
  await press(page, 'Yenile');
  await page.getByText('Bölüm 1').click();
  await expect(page.getByRole('combobox')).toContainText('Giriş');
  await answer(page, 'İPTAL');

  await goOn(page, ['Bölge Bilgileri', 'Çıkış Bilgileri', 'Tuş Takımı Kullanıcıları']);
  await failOnce('DEVICEPACKAGE');
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
  await press(page, 'Yenile');
  await goOn(page, ['Özet']);
  await expect(page.getByText('Paket Seçilmedi')).toBeVisible();

  await sandbox.replyWith({ request: { method: 'PATCH' }, reply: { body: {} }, times: 1 });
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('İşlem Yapılamadı');
  await answer(page, 'TAMAM');
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText('Cihaz bilgileri kaydedildi');
  const [after] = await stored(page, 'DEVICE', { id: before.id });
  expect(after).toEqual({ ...before, name: 'Arka Kapı', updatedAt: after.updatedAt });
});
