/*
 * Checks how a new alarm panel is added: one common walk through all steps, run once for each
 * entry of `cases`, and separate tests for generated subscriber numbers. A case supplies the
 * fields of its method and the part of the stored configuration that they lead to. The outcome is
 * read from the requests that the sandbox recorded, not from the screen alone. Races are staged by
 * holding a reply, acting in the meantime, and then letting the reply go.
 */
import type { Page } from '@playwright/test';
import { communicatorIds } from '../src/core/config';
import { expect, test, type Sandbox } from './app';
import {
  answer,
  button,
  choose,
  fillIn,
  goOn,
  press,
  pressThrough,
  save,
  sheet,
  startDevice,
  type,
} from './steps';

/**
 * Ends on the page with the method's own fields, which are still empty. `method` is the label
 * shown in the list, not the code that is stored as `module`.
 */
async function startPanel(page: Page, method: string) {
  await startDevice(page, 'Yakamoz Pastanesi Şube', 'Hırsız Alarm Paneli');
  await choose(page, 'İletişim Yöntemi', method);
  await press(page, 'DEVAM');
}

const chooseModel = async (page: Page, brand: string, model: string) => {
  await choose(page, 'Cihaz Markası', brand);
  await choose(page, 'Cihaz Modeli', model);
};

/**
 * `config` is laid over the common expected configuration. `firstAttempt` runs on the summary and
 * must end there, because the walk presses the confirmation right after it.
 */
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
      // Waits for the number to arrive. It isn't known beforehand, so both this check and the
      // expected configuration test for six digits.
      await expect(page.getByLabel('Abone Numarası')).toHaveValue(/^\d{6}$/);
    },
    { module: 'PSTN', subscriber: expect.stringMatching(/^\d{6}$/), commId: communicatorIds.PSTN },
  ],
  [
    'Korvane Gateway 1',
    async (page) => {
      await choose(page, 'Korvane Gateway', 'Santral');
      await chooseModel(page, 'BOSCH', 'AMAX 3000');
      // The leading zero matters: the stored configuration keeps the text `0123`, while the
      // gateway receives the number 123.
      await type(page, 'Panel Mühendislik Şifresi', '0123');
    },
    { module: 'GATEWAY', module_serial: expect.stringMatching(/^M/), installer_code: '0123' },
    // If the installer goes back before the gateway has answered, its late reply adds no panel.
    async (page, sandbox) => {
      const letGo = await sandbox.hold({ path: '*/nexlane/add_device/*' });
      await press(page, 'ONAYLA');
      await expect(button(page, 'ONAYLA')).toBeHidden();
      // Leaves while the gateway's reply is still held, which brings the summary back and allows a
      // second confirmation.
      await page.goBack();
      await expect(button(page, 'ONAYLA')).toBeVisible();
      // Registered before the reply is let go, so that it can't slip past. Once it has arrived,
      // the walk confirms again, and exactly one stored panel is expected in the end.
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
    // Pressed with the method's fields still empty, to show that the step can't be left that way.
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
    // No output is added on the way to the users, hence the empty `io` in the expected
    // configuration.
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
    // The new panel on the customer's page shows that adding has finished, so the recorded
    // requests are complete when they are read.
    await expect(page.getByText('Kiler')).toBeVisible();

    // The rest of the list must be empty: a second request would mean that the panel was added
    // twice.
    const [{ body }, ...more] = await sandbox.requests('/with-customer-device');
    expect(more).toEqual([]);
    expect(body).toMatchObject({ name: 'Kiler', type: 'INTRUSION', serial: '77' });
    // Compared in full, unlike the body above, so an unexpected field fails the test. An unused
    // zone, for example, may carry nothing but its `hardware_type`.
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
    // The gateway is asked twice, once in the abandoned first attempt and once in the real one.
    // The other methods must not contact it at all.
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
  // Fits just the internal communicator, although the chosen method is the telephone line. If the
  // application asked another one, the number 410417 would not appear.
  await sandbox.replyWith({
    request: { path: `*${communicatorIds.INTERNAL}/generate*` },
    reply: { body: generated },
  });
  await press(page, 'ABONE NUMARASI OLUŞTUR');
  await expect(page.getByLabel('Abone Numarası')).toHaveValue('410417');
  await press(page, 'DEVAM');
  // A number that is already taken is refused with the same message as an empty field.
  await expect(sheet(page)).toContainText('tüm alanları doldurun');
  await answer(page, 'KAPAT');

  // This error code means that no panel with the number was found, so the number is free. The
  // reply is given once.
  const free = { body: { errorCode: 'GET_FILTERED_NOT_FOUND' } };
  await sandbox.replyWith({ request: { path: '*/subscriber/*' }, reply: free, times: 1 });
  await goOn(page, ['Bölüm Bilgileri']);
  // By now this very panel may be stored with the number, if the reply to the last step's request got lost.
  await press(page, 'GERİ');
  await expect(page.getByLabel('Abone Numarası')).toBeVisible();
  // No further reply is prepared, so another lookup would find the number taken, as the first one
  // did. The step succeeds because a number once found free isn't checked again.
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
  // The empty reply lets the request succeed, just late; the other makes it fail. In both rounds
  // the typed number has to stay.
  for (const reply of [{}, { status: 500 }]) {
    const letGo = await sandbox.hold({ path: '*/generate*' }, reply);
    await press(page, 'ABONE NUMARASI OLUŞTUR');
    await number.fill('0417');
    // The form has moved on to the next step before the reply arrives, so the reply meets a page
    // that no longer shows the field.
    await goOn(page, ['Bölüm Bilgileri']);
    const late = page.waitForResponse(/generate/);
    await letGo();
    await (await late).finished();
    await press(page, 'BÖLÜM EKLE');
    // A single dialog with the partition's title shows that the late reply, even the failed one,
    // has opened no message of its own.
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
  // Pairs a change made during the request with the value that must be left. A typed number stays,
  // while a new brand empties the field, even of the `0417` from the first round, and the number
  // for the old brand is dropped.
  for (const [change, left] of [
    [() => number.fill('0417'), '0417'],
    [() => chooseModel(page, 'PROSEC', 'PRO-P8G'), ''],
  ] as const) {
    const letGo = await sandbox.hold({ path: '*/generate*' });
    await generate.click();
    // Makes sure that the request is under way before the change. Otherwise the change could come
    // first and the race would not take place.
    await expect(generate).toHaveAttribute('aria-busy', 'true');
    await change();
    await letGo();
    // The button stops being busy once the reply has been handled. Checking the field earlier
    // would pass before the reply had a chance to overwrite it.
    await expect(generate).not.toHaveAttribute('aria-busy', 'true');
    await expect(number).toHaveValue(left);
  }
});
