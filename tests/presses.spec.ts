import type { Locator, Page } from '@playwright/test';
import { waits } from '../src/core/waits';
import { expect, test } from './app';
import { registerDevice } from './cameraSteps';
import {
  answer,
  button,
  cards,
  fillInCustomer,
  goOn,
  openDevices,
  openPremises,
  openTickets,
  press,
  sheet,
  showTab,
  startDevice,
  startEditing,
  underRow,
} from './steps';
import { holdTimers, pressTwice } from './timers';

/** Drags an element by its middle. */
async function drag(page: Page, from: Locator, by: { x?: number; y?: number }) {
  // Waits until the element stands still, or its position would be outdated.
  await from.click({ trial: true });
  const { x, y, width, height } = (await from.boundingBox())!;
  const start = { x: x + width / 2, y: y + height / 2 };
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(start.x + (by.x ?? 0), start.y + (by.y ?? 0), { steps: 10 });
  await page.mouse.up();
}

test('a drag moves rows, sheets and the drawer, and presses nothing on its way', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await drag(page, page.getByRole('button', { name: 'Merhaba,' }), { y: 500 });
  await drag(page, page.getByRole('button', { name: 'Çıkış' }), { y: -350 });
  await expect(page.getByRole('button', { name: 'Çıkış' })).toBeHidden();

  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  const customer = page.getByRole('button', { name: 'Ömer Fidanlı' });
  await drag(page, customer, { x: -180 });
  await drag(page, page.getByRole('dialog').getByRole('button').first(), { y: 300 });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(customer).toBeVisible();
  const sent = [...(await sandbox.requests('/customers')), ...(await sandbox.requests('/logout'))];
  expect(sent.map(({ method, path }) => `${method} ${path}`)).toEqual([]);
});

/** Presses the place of the target, even if something else covers it. */
async function pressPlaceOf(page: Page, target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.mouse.click(x + width / 2, y + height / 2);
}

/** Rows whose delete button is at the same place as the button of the question that it opens. */
const places: [what: string, row: string, path: string, go: (page: Page) => Promise<unknown>][] = [
  ['customer', 'Tarık Demirelli', '/customers/', (page) => showTab(page, 'Müşteriler')],
  ['premise', 'Yakamoz Pastanesi Şube', '/premises/', openPremises],
  ['device', 'Kayıt Cihazı', '/devices/', (page) => openDevices(page, 'Yakamoz Pastanesi Merkez')],
];

for (const [what, row, path, go] of places)
  test(`a double press on the delete button of a ${what} doesn’t confirm the deletion`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    const deletions = async () => (await sandbox.requests(path)).filter(({ method }) => method === 'DELETE');
    await openApp();
    await go(page);
    await drag(page, page.getByRole('button', { name: row }), { x: -80 });
    const bin = underRow(page, row, 'Sil');
    await bin.click({ trial: true });
    const box = (await bin.boundingBox())!;
    const place = { x: box.x + 20, y: box.y + 50 };
    const pressBin = () => page.mouse.click(place.x, place.y);
    const browser = await page.context().newCDPSession(page);

    const liftGuard = await holdTimers(page, waits.doublePress);
    await pressBin();
    const accept = sheet(page).getByRole('button', { name: /SİL$/ });
    await expect(accept).toBeInViewport({ ratio: 1 });
    // The second press begins while the guard is active, and ends after it.
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
    await liftGuard();
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await accept.click({ trial: true });
    expect(await deletions()).toEqual([]);
    await pressBin();
    await expect.poll(async () => (await deletions()).length).toBe(1);
  });

test('the question before a deletion stays open until the reply, whatever the user presses', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  const letGo = await sandbox.hold({ method: 'DELETE', path: '/v1/customers/*' });
  await button(page, 'Sil').first().press('Enter');
  const accept = button(page, 'MÜŞTERİYİ SİL');
  await accept.click();
  await expect(accept).toHaveAttribute('aria-busy', 'true');
  await expect(button(page, 'İPTAL')).toBeDisabled();

  const question = page.getByText('Müşteriyi Sil', { exact: true });
  const ways = [
    () => page.mouse.click(200, 100),
    () => page.keyboard.press('Escape'),
    () => page.goBack(),
    () => drag(page, question, { y: 300 }),
  ];
  for (const leave of ways) {
    await leave();
    // A trial click only succeeds if the sheet stands still, so it would fail if the sheet were closing.
    await question.click({ trial: true });
  }
  await letGo();
  await expect(sheet(page)).toContainText('Müşteri silindi');
});

test('after İPTAL, the other button of a question does nothing, even before the sheet is gone', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  await button(page, 'Sil').first().press('Enter');
  const accept = await button(page, 'MÜŞTERİYİ SİL').elementHandle();
  await button(page, 'İPTAL').evaluate(async (cancel, other) => {
    (cancel as HTMLElement).click();
    await new Promise((later) => setTimeout(later));
    (other as HTMLElement).click();
  }, accept);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect((await sandbox.requests('/customers/')).map(({ method }) => method)).not.toContain('DELETE');
});

test('a new device’s wizard doesn’t open beneath a question that was opened meanwhile', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  const reply = await sandbox.hold({ path: '/v1/packageCheck' });
  await press(page, 'YENİ CİHAZ EKLE');
  await button(page, 'Sil').first().press('Enter');
  await expect(sheet(page)).toContainText('Cihazı Sil');
  await reply();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await answer(page, 'VAZGEÇ');
  await press(page, 'YENİ CİHAZ EKLE');
  await expect(button(page, 'BAŞLA')).toBeVisible();
});

test('the check before a new device ends when the user leaves the list, which then takes the next press', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  const reply = await sandbox.hold({ path: '/v1/packageCheck' });
  await press(page, 'YENİ CİHAZ EKLE');
  await page.getByRole('button', { name: 'Kayıt Cihazı' }).click();
  await expect(page.getByRole('tab', { name: 'Diskler' })).toBeVisible();
  await press(page, 'Geri');
  await press(page, 'YENİ CİHAZ EKLE');
  await expect(button(page, 'BAŞLA')).toBeVisible();
  await reply();
});

type Edit = {
  model: string;
  edit: (page: Page) => Promise<unknown>;
  pressOld: (page: Page) => Promise<unknown>;
};

const edits: Record<string, Edit> = {
  'staff member': {
    model: 'USER',
    edit: async (page) => {
      await page.getByRole('button', { name: 'Merhaba,' }).click();
      await press(page, 'Personel Yönetimi');
      await page.getByText('Tülin Yağızer').click();
      await press(page, 'DÜZENLE');
      // The page beneath has the same fields, but read-only.
      await expect(button(page, 'KAYDET')).toBeVisible();
      await page.getByLabel('Adı Soyadı').last().fill('Tülin Ak');
      await press(page, 'KAYDET');
    },
    pressOld: async (page) => {
      const row = page.getByText('Tülin Yağızer');
      await expect(row).toBeVisible();
      await pressPlaceOf(page, row);
    },
  },
  device: {
    model: 'DEVICE',
    edit: async (page) => {
      await openDevices(page, 'Yakamoz Pastanesi Merkez');
      await startEditing(page, 'Kasa Kamerası');
      await page.getByLabel('Cihaz Adı').fill('Tülin Ak');
      await goOn(page, ['Kamera Bilgileri', 'Cihaz Abonelik Paketi', 'Özet']);
      await press(page, 'ONAYLA');
      await answer(page, 'KAPAT');
    },
    pressOld: (page) => underRow(page, 'Kasa Kamerası', 'Sil').press('Enter'),
  },
};

for (const [what, { model, edit, pressOld }] of Object.entries(edits))
  test(`a ${what} that was just edited takes no press until the list has loaded again`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await openApp();
    let load = () => Promise.resolve();
    await page.route('**/v1/*/*', async (route, request) => {
      if (request.method() === 'PATCH') load = await sandbox.hold({ path: '/v1/queries', body: { model } });
      await route.continue();
    });
    await edit(page);
    await pressOld(page);
    await load();
    await page.getByText('Tülin Ak').click();
  });

async function openZones(page: Page) {
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await startEditing(page, 'Alarm Paneli');
  await goOn(page, ['İletişim Yöntemi', 'Cihaz Modeli', 'Bölüm Bilgileri', 'Bölge Bilgileri']);
}

test('a double press on a choice doesn’t press the delete button beneath it', async ({ openApp, page }) => {
  await openApp();
  await openZones(page);
  const zone = page.getByText('Ön Kapı', { exact: true });
  await zone.click();
  const type = page.getByRole('combobox', { name: 'Bölge Tipi' });
  await expect(type).toContainText('Manyetik Kontak');
  await type.click();
  await sheet(page).getByRole('radio').first().click({ trial: true });
  const liftGuard = await holdTimers(page, waits.doublePress);
  const remove = button(page, 'SİL');
  await pressPlaceOf(page, remove);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await pressPlaceOf(page, remove);
  await liftGuard();
  await expect(type).not.toContainText('Manyetik Kontak');
  await press(page, 'İPTAL');
  await expect(zone).toBeVisible();
});

test('if two rows are pressed before the sheet is visible, it shows the first, and its buttons act on it', async ({
  openApp,
  page,
}) => {
  await openApp();
  await openZones(page);
  const rows = ['Ön Kapı', 'Balkon Camı'].map((name) => page.getByRole('button', { name }));
  const second = await rows[1].elementHandle();
  await rows[0].evaluate(async (first, other) => {
    (first as HTMLElement).click();
    // React has rendered the sheet by then, but the browser hasn't painted it yet.
    await null;
    (other as HTMLElement).click();
  }, second);
  await expect(page.getByLabel('Bölge Adı')).toHaveValue('Ön Kapı');
  await press(page, 'SİL');
  await expect(rows[0]).toHaveCount(0);
  await expect(rows[1]).toBeVisible();
});

test('a new screen or sheet can be pressed at once, except at the place of the last press', async ({
  openApp,
  page,
}) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  await press(page, 'Ekle');
  await press(page, 'BAŞLA');
  const liftGuard = await holdTimers(page, waits.doublePress);
  await press(page, 'DEVAM');
  await press(page, 'TAMAM');
  await page.getByLabel('Adı', { exact: true }).click();
  await page.getByRole('combobox', { name: 'Hesap Tipi' }).click();
  await page.getByRole('radio', { name: 'Kurumsal' }).click();
  await liftGuard();
});

test('a slow double press on DEVAM doesn’t confirm the summary that has opened meanwhile', async ({
  openApp,
  page,
}) => {
  await openApp();
  await openDevices(page, 'Yakamoz Pastanesi Merkez');
  await startEditing(page, 'Kasa Kamerası');
  await goOn(page, ['Kamera Bilgileri', 'Cihaz Abonelik Paketi']);
  const liftGuard = await holdTimers(page, waits.doublePress);
  await press(page, 'DEVAM');
  const confirm = button(page, 'ONAYLA');
  await expect(confirm).toBeVisible();
  await pressPlaceOf(page, confirm);
  await liftGuard();
  await confirm.click();
  await expect(page.getByText('Cihaz bilgileri kaydedildi')).toBeVisible();
});

test('a double press on VAZGEÇ doesn’t press the tab beneath it', async ({ openApp, page }) => {
  await openApp();
  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  await page.getByRole('button', { name: 'Ekle' }).click();
  await pressTwice(page.getByRole('button', { name: 'VAZGEÇ' }), { position: { x: 60, y: 20 } });
  await expect(page.getByRole('tab', { name: 'Müşteriler' })).toHaveAttribute('aria-selected', 'true');
});

test('a double press on the link to all tickets opens none of them', async ({ openApp, page }) => {
  await openApp();
  await openTickets(page);
  await page.getByRole('tab', { name: 'Ana Sayfa' }).click();
  await pressTwice(page.getByText('Tümünü Gör').first());
  await cards(page).first().click({ trial: true });
});

test('a double press on a warning chooses no package beneath it, and one on DEVAM confirms no summary', async ({
  openApp,
  page,
}) => {
  await openApp();
  await showTab(page, 'Müşteriler');
  await fillInCustomer(page);
  await press(page, 'DEVAM');
  await expect(page.getByText('bir temel abonelik paketi seçiniz')).toBeVisible();
  // A package lies beneath this button.
  const okay = button(page, 'TAMAM');
  await okay.click({ trial: true });
  await pressTwice(okay);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  await page.getByRole('radio', { name: 'Site Yıllık' }).click();
  await pressTwice(button(page, 'DEVAM'), { force: true });
  // A summary that was confirmed already would have no such button.
  await press(page, 'ONAYLA');
  await expect(page.getByText('Tebrikler')).toBeVisible();
});

test('a double press neither skips a phase of an installation nor goes back from its last one', async ({
  openApp,
  page,
}) => {
  await openApp();
  await startDevice(page, 'Yakamoz Pastanesi Merkez', 'Korvane Bridge');
  await registerDevice(page, 'KORVANE', 'Bridge');
  await expect(page.getByText('enerji bağlantısını çıkarınız')).toBeVisible();
  for (const phase of ['ethernet kablosunu', 'enerji bağlantısını yapınız', 'Cloud bağlantısı yapılıyor']) {
    await pressTwice(button(page, 'DEVAM'));
    await expect(page.getByText(phase)).toBeVisible();
  }
});
