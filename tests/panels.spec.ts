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

/** Names the entry of the open sheet, which takes the focus while it slides in. */
const name = (page: Page, field: string, text: string) => page.getByLabel(field, { exact: true }).fill(text);

async function startPanel(page: Page, method: string) {
  await startDevice(page, 'Yakamoz Pastanesi Şube', 'Hırsız Alarm Paneli');
  await choose(page, 'İletişim Yöntemi', method);
  await press(page, 'DEVAM');
}

const panel = async (page: Page, brand: string, model: string) => {
  await choose(page, 'Cihaz Markası', brand);
  await choose(page, 'Cihaz Modeli', model);
};

type Way = [
  method: string,
  fill: (page: Page) => Promise<unknown>,
  reports: object,
  first?: (page: Page, sandbox: Sandbox) => Promise<unknown>,
];

/** Each has steps or requests of its own; the others differ from them by their rows in the tables. */
const ways: Way[] = [
  [
    'Tolvex-DTMF',
    async (page) => {
      await type(page, 'İletişim Modülü Seri Numarası', 'M1');
      await panel(page, 'DSC', 'PC5XX');
      await type(page, 'Yönetilen Bölüm (Partition)', '64');
    },
    { module: 'TOLVEX_DTMF', module_serial: 'M1', module_partition: '64' },
  ],
  [
    'Telefon Hattı',
    async (page) => {
      await panel(page, 'BOSCH', 'CC488P');
      await press(page, 'ABONE NUMARASI OLUŞTUR');
      await expect(page.getByLabel('Abone Numarası')).toHaveValue(/^\d{6}$/);
    },
    { module: 'PSTN', subscriber: expect.stringMatching(/^\d{6}$/), commId: communicatorIds.PSTN },
  ],
  [
    'Korvane Gateway 1',
    async (page) => {
      await choose(page, 'Korvane Gateway', 'Santral');
      await panel(page, 'BOSCH', 'AMAX 3000');
      await type(page, 'Panel Mühendislik Şifresi', '0123');
    },
    { module: 'GATEWAY', module_serial: expect.stringMatching(/^M/), installer_code: '0123' },
    // Whoever doesn't wait for the gateway gets no panel by its late answer.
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

for (const [method, fill, reports, first] of ways) {
  test(`a new panel that reports by ${method}`, async ({ openApp, page, sandbox }) => {
    await openApp();
    await startPanel(page, method);
    await press(page, 'DEVAM');
    await expect(sheet(page)).toContainText('tüm alanları doldurun');
    await answer(page, 'KAPAT');
    await fill(page);
    await press(page, 'DEVAM');

    await press(page, 'BÖLÜM EKLE');
    await name(page, 'Bölüm Adı', 'Zemin');
    await choose(page, 'Tuş Takımı Alanı', 'Giriş');
    await save(page);
    await press(page, 'DEVAM');
    await press(page, 'BÖLGE EKLE');
    await choose(page, 'Bölge Tipi', 'Kullanılmayan Bölge');
    await choose(page, 'Bağlı Bölüm', 'Zemin');
    await save(page);
    await pressThrough(page, 'DEVAM');
    await press(page, 'KULLANICI EKLE');
    await name(page, 'Kullanıcı Adı', 'Ayşe');
    await save(page);
    await press(page, 'DEVAM');

    const packages = page.getByRole('checkbox');
    await packages.first().click();
    // One of them doesn't say how many zones it covers.
    await expect(packages).toHaveCount(4);
    await press(page, 'DEVAM');
    await first?.(page, sandbox);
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
      ...reports,
    });
    const told = await sandbox.requests('/nexlane/');
    expect(told.map((request) => request.body.installer_code)).toEqual(
      method === 'Korvane Gateway 1' ? [123, 123] : [],
    );
  });
}

test('a number that somebody took since it was made goes no further', async ({ openApp, page, sandbox }) => {
  await openApp();
  await startPanel(page, 'Telefon Hattı');
  // These panels have their numbers at the other communicator, whatever their method.
  await panel(page, 'PROSEC', 'PRO-P8G');
  const made = { success: true, data: { result: { subscriber_no: 410417 } } };
  await sandbox.replyWith({
    request: { path: `*${communicatorIds.INTERNAL}/generate*` },
    reply: { body: made },
  });
  await press(page, 'ABONE NUMARASI OLUŞTUR');
  await expect(page.getByLabel('Abone Numarası')).toHaveValue('410417');
  await press(page, 'DEVAM');
  await expect(sheet(page)).toContainText('tüm alanları doldurun');
  await answer(page, 'KAPAT');
  await expect(page.getByLabel('Abone Numarası')).toBeVisible();
});

test('a number that comes late or never changes nothing for who has typed one and gone on', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await startPanel(page, 'Telefon Hattı');
  await panel(page, 'BOSCH', 'CC488P');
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
    await press(page, 'İPTAL');
    await press(page, 'GERİ');
    await expect(number).toHaveValue('0417');
  }
});

test('an edited panel keeps what others have added, and loses a partition with its zones', async ({
  openApp,
  page,
}) => {
  // The last buttons of the highest sheet must be in sight here, too.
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
  await name(page, 'Çıkış Adı', 'Zil');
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

test('a panel without a package is edited all the same, once its areas and packages could be read', async ({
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
  await press(page, 'İPTAL');
  await press(page, 'Yenile');
  await page.getByText('Bölüm 1').click();
  await expect(page.getByRole('combobox')).toContainText('Giriş');
  await press(page, 'İPTAL');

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
