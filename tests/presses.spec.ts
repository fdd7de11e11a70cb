/*
 * Checks that presses and drags do what the user means, above all near deletions. Gestures are
 * made with real mouse or touch events at measured positions, and the requests that the sandbox
 * recorded show whether anything was set off. Replies and timers are held back to keep the app in
 * a short-lived state, such as a deletion under way or the guard against double presses, while the
 * test presses something. Several tests are generated from tables, in which each entry brings its
 * own way to the page and its own row.
 */
import type { Locator, Page } from '@playwright/test';
import { waits } from '../src/core/waits';
import { expect, test } from './app';
import {
  answer,
  button,
  goOn,
  openDevices,
  openMenuEntry,
  openPremises,
  press,
  pressPlaceOf,
  sheet,
  showTab,
  startEditing,
  underRow,
} from './steps';
import { holdTimers } from './timers';

/** Drags an element by its middle. */
async function drag(page: Page, from: Locator, by: { x?: number; y?: number }) {
  // Waits until the element stands still, or its position would be outdated.
  await from.click({ trial: true });
  // A box is null for an element that isn't visible. The trial click above has already waited for
  // visibility, hence the assertion.
  const { x, y, width, height } = (await from.boundingBox())!;
  const start = { x: x + width / 2, y: y + height / 2 };
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  // Moves in ten small steps, so that the app sees a continuous drag and not a single jump.
  await page.mouse.move(start.x + (by.x ?? 0), start.y + (by.y ?? 0), { steps: 10 });
  await page.mouse.up();
}

test('a drag moves rows, sheets and the drawer, and presses nothing on its way', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  // Pulls the drawer open by the greeting, then pushes it shut by the logout button. Both drags
  // start on something that reacts to a press, which is the point of the test.
  await drag(page, page.getByRole('button', { name: 'Merhaba,' }), { y: 500 });
  await drag(page, page.getByRole('button', { name: 'Çıkış' }), { y: -350 });
  await expect(page.getByRole('button', { name: 'Çıkış' })).toBeHidden();

  await page.getByRole('tab', { name: 'Müşteriler' }).click();
  const customer = page.getByRole('button', { name: 'Ömer Fidanlı' });
  await drag(page, customer, { x: -180 });
  await drag(page, page.getByRole('dialog').getByRole('button').first(), { y: 300 });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(customer).toBeVisible();
  // A drag that counted as a press on the logout button or on a button of the row would show up
  // here as a request.
  const sent = [...(await sandbox.requests('/customers')), ...(await sandbox.requests('/logout'))];
  expect(sent.map(({ method, path }) => `${method} ${path}`)).toEqual([]);
});

/**
 * Tells whether the element, or something inside it, is what a pointer would hit at its middle. It
 * is false while another element covers that point.
 */
const isOnTop = (target: Locator) =>
  target.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

/**
 * The middle of what a button shares with the button of the question that it opens. The fonts decide how high that
 * question is, so it is opened once to find out.
 */
async function sharedPlace(opening: Locator, accepting: Locator) {
  // Until the row has moved aside, a trial click would scroll the list to reach the button.
  await expect.poll(() => isOnTop(opening)).toBe(true);
  const one = (await opening.boundingBox())!;
  // Enter opens the question without a pointer, so this measuring doesn't itself start the guard
  // against a double press by touch or mouse.
  await opening.press('Enter');
  await accepting.click({ trial: true });
  const other = (await accepting.boundingBox())!;
  await opening.page().keyboard.press('Escape');
  await expect(accepting).toHaveCount(0);
  // Intersects the two boxes along one axis. If one button spans 100 to 160 and the other 120 to
  // 300, they share 120 to 160, and the middle is 140.
  const middle = (axis: 'x' | 'y', length: 'width' | 'height') => {
    const start = Math.max(one[axis], other[axis]);
    const end = Math.min(one[axis] + one[length], other[axis] + other[length]);
    // Without an overlap a double press could never hit both buttons, and the test would pass
    // without testing anything.
    expect(end).toBeGreaterThan(start);
    return (start + end) / 2;
  };
  return { x: middle('x', 'width'), y: middle('y', 'height') };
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
    // The path also matches requests that merely load or check something, so they are sorted out
    // by method.
    const deletions = async () => (await sandbox.requests(path)).filter(({ method }) => method === 'DELETE');
    await openApp();
    await go(page);
    await drag(page, page.getByRole('button', { name: row }), { x: -80 });
    const bin = underRow(page, row, 'Sil');
    const accept = sheet(page).getByRole('button', { name: /SİL$/ });
    const place = await sharedPlace(bin, accept);
    const pressBin = () => page.mouse.click(place.x, place.y);
    // A mouse click of Playwright begins and ends at one go. The DevTools protocol allows the
    // start and the end of a touch to be sent apart, with the guard lifted in between. Such
    // sessions exist for Chromium browsers alone.
    const browser = await page.context().newCDPSession(page);

    // Timers of this length are held until `liftGuard` is called, so the guard lasts as long as
    // the test needs, however slow the machine is.
    const liftGuard = await holdTimers(page, waits.doublePress);
    await pressBin();
    await expect(accept).toBeInViewport({ ratio: 1 });
    // The second press begins while the guard is active, and ends after it.
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
    await liftGuard();
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await accept.click({ trial: true });
    expect(await deletions()).toEqual([]);
    // The same place now lies on the accepting button, and a fresh press there does delete. This
    // proves that the earlier touch was ignored by the guard and did not simply miss.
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
  // The deletion stays unanswered until `letGo`, so all attempts to leave meet the question in its
  // waiting state.
  const letGo = await sandbox.hold({ method: 'DELETE', path: '/v1/customers/*' });
  await button(page, 'Sil').first().press('Enter');
  const accept = button(page, 'MÜŞTERİYİ SİL');
  await accept.click();
  await expect(accept).toHaveAttribute('aria-busy', 'true');
  await expect(button(page, 'İPTAL')).toBeDisabled();

  const question = page.getByText('Müşteriyi Sil', { exact: true });
  // A press beside the sheet, the Escape key, the browser's way back and a drag downwards: each of
  // them could otherwise close a sheet.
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
  // The handle is fetched beforehand, because both clicks have to happen within one script in the
  // page. With a round trip between them, the sheet might already be gone.
  const accept = await button(page, 'MÜŞTERİYİ SİL').elementHandle();
  await button(page, 'İPTAL').evaluate(async (cancel, other) => {
    (cancel as HTMLElement).click();
    // A timer without delay lets the app handle the first click before the second one follows,
    // while the sheet is still in the document.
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
  // The check has ended, and its result must have been dropped, since a question was open when it
  // came. The next press starts a new check, which opens the wizard.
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
  // The first check is answered only now, after the wizard has opened. So the second press can't
  // have waited for it.
  await reply();
});

/**
 * `edit` changes the name to Tülin Ak, and `pressOld` presses the row that still shows the former
 * data. `model` names the query that reloads the list afterwards.
 */
type Edit = {
  model: string;
  edit: (page: Page) => Promise<unknown>;
  pressOld: (page: Page) => Promise<unknown>;
};

const edits: Record<string, Edit> = {
  'staff member': {
    model: 'USER',
    edit: async (page) => {
      await openMenuEntry(page, 'Personel Yönetimi');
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
    // The hold is set up when the PATCH passes by, and before it goes on to the backend. Earlier
    // queries of the list are thus unaffected, while the reload that follows the edit can't slip
    // through.
    await page.route('**/v1/*/*', async (route, request) => {
      if (request.method() === 'PATCH') load = await sandbox.hold({ path: '/v1/queries', body: { model } });
      await route.continue();
    });
    await edit(page);
    await pressOld(page);
    await load();
    // The row carries the new name once the reload is let through. If the press on the old row had
    // opened something, this click would be blocked by it.
    await page.getByText('Tülin Ak').click();
  });
