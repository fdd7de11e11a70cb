/*
 * Buys add-on packages and digital products through the wizard under Abonelikler, and checks that
 * none is bought twice. The first tests run the whole path for each entry of `kinds`: choose the
 * product, take a package, confirm, and find it in the list. The others break a step, by losing
 * the reply to the purchase, failing to link a device or failing to load cameras, and then go on
 * from there. What counts in the end is the number of purchase requests, or the records that the
 * backend holds.
 */
import type { Page } from '@playwright/test';
import { callBackend, expect, stored, test, type Sandbox } from './app';
import { answer, choose, loseReply, openCustomer, press, sheet, showTab } from './steps';

/** The default customer has a premise with twelve cameras, and one without any. */
async function openSubscriptions(page: Page, customer = 'Rıza Kocabaşoğlu') {
  await openCustomer(page, customer);
  await showTab(page, 'Abonelikler');
}

/**
 * Leaves the wizard at the choice of a package, unless the product needs steps before it or isn't
 * allowed for the customer.
 */
async function startWith(page: Page, kind: string) {
  await press(page, 'YENİ EKLENTİ PAKETİ / DİJİTAL ÜRÜN EKLE');
  await press(page, 'BAŞLA');
  await page.getByRole('radio', { name: kind }).click();
  await press(page, 'DEVAM');
}

async function takePackage(page: Page, name: string) {
  await page.getByRole('checkbox', { name, exact: true }).click();
  await answer(page, 'SEÇ');
  await press(page, 'DEVAM');
}

/**
 * The short path also matches longer ones such as `/v1/customerDigitalProductPackage`. Queries are
 * POST requests too, but go to `/v1/queries` and aren't counted.
 */
const purchases = async (sandbox: Sandbox) =>
  (await sandbox.requests('/v1/customer')).filter(({ method }) => method === 'POST').map(({ body }) => body);

const factory = 'Kocabaşoğlu Un Fabrikası Merkez';

/**
 * The order is fixed by the form: the devices on offer depend on the premise and the type chosen
 * before.
 */
async function defineDevice(page: Page, type: string, device: string) {
  await press(page, 'CİHAZ TANIMLA');
  await choose(page, 'Mekan Seçiniz', factory);
  await choose(page, 'Cihaz Tipi Seçiniz', type);
  await choose(page, 'Cihaz Seçiniz', device);
  await answer(page, 'EKLE');
}

type Kind = {
  kind: string;
  pack: string;
  price: string;
  /** Steps between the choice of the product and that of its package. */
  before?: (page: Page) => Promise<void>;
  /** Steps between the choice of the package and the summary. */
  after?: (page: Page) => Promise<void>;
  /** A notice has to be confirmed before the purchase is sent. */
  informs?: true;
  /**
   * Properties expected in the request besides those that all kinds share. Where it is missing,
   * the spread below adds nothing.
   */
  sent?: object;
};

const kinds: Kind[] = [
  {
    kind: 'Alarm İzleme Merkezi',
    pack: '7/24 İzleme',
    price: '₺ 129.9 / Ay',
    informs: true,
    async before(page) {
      await press(page, 'Ostra 365 Alarm ve Veri Takip Merkezi');
      await answer(page, 'SEÇ');
      const camerasOnly = page.getByRole('checkbox', { name: 'Watch & Call' });
      await expect(camerasOnly).toBeVisible();
      await page.getByRole('combobox').click();
      await page.getByRole('checkbox', { name: 'IP Kamera' }).click();
      await page.getByRole('checkbox', { name: 'Kayıt Cihazı' }).click();
      await answer(page, 'TAMAM');
      // The filter of device types also limits the packages: after the two clicks, Watch & Call
      // must have left the list.
      await expect(page.getByText('7 cihaz tipi seçili')).toBeVisible();
      await expect(camerasOnly).toBeHidden();
    },
  },
  { kind: 'Sesli Arama', pack: 'Arama Deneme', price: 'Ücretsiz', informs: true },
  { kind: 'SMS Bildirimi', pack: 'SMS 2000', price: '₺ 690 / Yıl', informs: true },
  { kind: 'Senaryo', pack: 'Senaryo Yıllık', price: '₺ 299 / Yıl' },
  {
    kind: 'Bulut Kayıt',
    pack: 'Cloud 30 Days',
    price: '$ 6.9 / Ay',
    async after(page) {
      await choose(page, 'Mekan', factory);
      await choose(page, 'Cihaz', 'Silo 2');
      await press(page, 'DEVAM');
    },
    sent: { deviceId: expect.any(String), cancelled: false },
  },
  {
    kind: 'Çalışma Saatleri',
    pack: 'Mesai 2',
    price: '₺ 25 / Ay',
    informs: true,
    async after(page) {
      await defineDevice(page, 'IP Kamera', 'Silo 1');
      await press(page, 'DEVAM');
    },
  },
];

for (const { kind, pack, price, before, after, informs, sent } of kinds) {
  test(`${kind} is bought, and listed among the subscriptions`, async ({ openApp, page, sandbox }) => {
    await openApp();
    await openSubscriptions(page);
    await startWith(page, kind);
    // Optional calls: a kind without extra steps goes straight from the product to its package,
    // and from there to the summary.
    await before?.(page);
    await takePackage(page, pack);
    await after?.(page);
    await press(page, 'ONAYLA');
    if (informs) await answer(page, 'TAMAM');
    await expect(page.getByText('Tebrikler')).toBeVisible();

    // Going back skips the summary, which would buy it again.
    await page.goBack();
    await expect(page.getByText('Kocabaşoğlu Un Fabrikası', { exact: true })).toBeVisible();
    await showTab(page, 'Abonelikler');
    // Each `div` around the card contains the same texts and matches as well. In document order
    // the innermost one comes last, so `last()` narrows the match down to the card.
    const card = page
      .locator('div', { has: page.getByText(pack, { exact: true }), hasText: 'Paket Ücreti' })
      .last();
    await expect(card).toContainText(price);
    // The array has a single element, so a second purchase would fail the test as well as a wrong
    // body.
    expect(await purchases(sandbox)).toEqual([
      expect.objectContaining({ paymentType: 'MONTHLY', status: 'PENDING', ...sent }),
    ]);
  });
}

test('a purchase that was stored before the backend failed is found in the list, and not repeated', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openSubscriptions(page);
  await startWith(page, 'Senaryo');
  await takePackage(page, 'Senaryo Yıllık');
  // The purchase reaches the backend and is stored, but the app is told of a failure. It therefore
  // has to look the purchase up before it can say what happened.
  await loseReply(page, '**/v1/customerDigitalProductPackage', 'Fatura kesilemedi');
  await press(page, 'ONAYLA');
  await expect(sheet(page)).toContainText(/Fatura kesilemedi\s+Sunucudan onay alınamadı/);
  await answer(page, 'LİSTEYE GİT');
  // Pages beneath the current one may hold the same text, so only what is visible is counted. A
  // second purchase would give two.
  await expect(page.getByText('Senaryo Yıllık', { exact: true }).locator('visible=true')).toHaveCount(1);
  expect(await purchases(sandbox)).toHaveLength(1);
});

test('if a device could not be linked to a new package, only this device is sent again', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openSubscriptions(page);
  await startWith(page, 'Çalışma Saatleri');
  await takePackage(page, 'Mesai 2');
  await defineDevice(page, 'IP Kamera', 'Silo 1');
  await defineDevice(page, 'IP Kamera', 'Silo 2');
  // Two devices are all that this package takes.
  await expect(page.getByRole('button', { name: 'CİHAZ TANIMLA' })).toBeDisabled();
  await press(page, 'DEVAM');

  const [{ id }] = await stored(page, 'DEVICE', { name: 'Silo 2' });
  // The failure is tied to the id of Silo 2 and to one request, so that the purchase and the link
  // of Silo 1 succeed.
  await sandbox.replyWith({ request: { path: `/v1/devices/${id}` }, reply: { status: 500 }, times: 1 });
  await press(page, 'ONAYLA');
  await answer(page, 'TAMAM');
  await expect(sheet(page)).toContainText('eklenemedi: Silo 2.');
  await answer(page, 'TAMAM');

  // A device that is linked to the package can't be removed, not even when the step is opened again.
  await press(page, 'GERİ');
  // Exactly one button may be called SİL here, the one of Silo 2, which isn't linked yet. The
  // second SİL answers the question.
  await press(page, 'SİL');
  await answer(page, 'SİL');
  await expect(page.getByText('Silo 2')).toHaveCount(0);
  await press(page, 'GERİ');
  await press(page, 'DEVAM');
  await expect(page.getByText('Silo 1')).toBeVisible();
  await expect(page.getByRole('button', { name: 'SİL', exact: true })).toHaveCount(0);
  // The link of Silo 1 still takes up one of the two places, so adding Silo 2 again fills the
  // package.
  await defineDevice(page, 'IP Kamera', 'Silo 2');
  await expect(page.getByRole('button', { name: 'CİHAZ TANIMLA' })).toBeDisabled();
  await press(page, 'DEVAM');
  // The package is known to be bought: the purchases aren't needed again.
  const held = { path: '/v1/queries', body: { model: 'CUSTOMERDIGITALPRODUCTPACKAGE' } };
  await sandbox.replyWith({ request: held, reply: { status: 500 } });
  await press(page, 'ONAYLA');
  await answer(page, 'TAMAM');
  await expect(page.getByText('Tebrikler')).toBeVisible();
  expect(await purchases(sandbox)).toHaveLength(1);
  // Three requests: Silo 1, Silo 2 with the failure, and Silo 2 once more. A fourth would mean
  // that Silo 1 was sent again.
  const linked = (await sandbox.requests('/v1/devices/')).map(({ path }) => path);
  expect(linked).toHaveLength(3);
  expect(linked[2]).toContain(id);
});

test('a working-hours package whose reply got lost is found, even if stored late, and its devices are linked', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  const [customer] = await stored(page, 'CUSTOMER', { name: 'Rıza Kocabaşoğlu' });
  const [pack] = await stored(page, 'DIGITALPRODUCTPACKAGE', { name: 'Mesai 2' });
  const purchase = { customerId: customer.id, digitalProductPackage: { connect: { id: pack.id } } };
  // The customer already owns the same package before the test begins. A search by customer and
  // package alone would find this one and take it for the new purchase.
  await callBackend(page, 'POST', '/customerDigitalProductPackage', purchase);
  const held = (include?: object) =>
    stored(page, 'CUSTOMERDIGITALPRODUCTPACKAGE', { customerId: customer.id }, include);
  // The package is included because this record is later served to the app as a reply, and not
  // just compared by its id.
  const [earlier] = await held({ digitalProductPackage: true });

  await openSubscriptions(page);
  await startWith(page, 'Çalışma Saatleri');
  await takePackage(page, 'Mesai 2');
  await defineDevice(page, 'IP Kamera', 'Silo 1');
  await press(page, 'DEVAM');
  await loseReply(page, '**/v1/customerDigitalProductPackage', 'Fatura kesilemedi');
  // Plays a backend that hasn't stored the new purchase yet: the search finds the earlier one and
  // nothing else. The app must neither accept it nor buy again, but say that it will check later.
  // Without `times` this lasts until `replyNormally`.
  await sandbox.replyWith({
    request: { body: { model: 'CUSTOMERDIGITALPRODUCTPACKAGE' } },
    reply: { body: { success: true, data: { result: [{ data: [earlier] }] } } },
  });
  await press(page, 'ONAYLA');
  await answer(page, 'TAMAM');
  await expect(sheet(page)).toContainText(
    /Fatura kesilemedi\s+Sunucudan .* yapılıp yapılmadığı kontrol edilir/,
  );
  await answer(page, 'TAMAM');
  await sandbox.replyNormally();
  await press(page, 'ONAYLA');
  await answer(page, 'TAMAM');
  await expect(page.getByText('Tebrikler')).toBeVisible();

  // Leaving out the earlier purchase, exactly one has to remain. Had the second ONAYLA bought
  // again, `others` wouldn't be empty.
  const [bought, ...others] = (await held()).filter(({ id }) => id !== earlier.id);
  expect(others).toEqual([]);
  const [device] = await stored(page, 'DEVICE', { name: 'Silo 1' });
  // The device must hang on the new purchase, not on the earlier one of the same package.
  expect(device.workSchedulePackageId).toBe(bought.id);
});

test('the choice of another premise clears the camera; if its cameras fail to load, that can be repeated', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openSubscriptions(page);
  await startWith(page, 'Bulut Kayıt');
  await takePackage(page, 'Bulut 7 Gün');
  await choose(page, 'Mekan', factory);
  await choose(page, 'Cihaz', 'Silo 1');

  const cameras = { path: '/v1/queries', body: { model: 'DEVICE' } };
  await sandbox.replyWith({ request: cameras, reply: { status: 500 }, times: 1 });
  await choose(page, 'Mekan', 'Kocabaşoğlu Un Fabrikası Depo');
  // Silo 1 belongs to the former premise. If it were still selected, DEVAM could be pressed.
  await expect(page.getByRole('button', { name: 'DEVAM' })).toBeDisabled();
  await page.getByText('Yüklenemedi, tekrar deneyin.').click();
  await page.getByRole('combobox', { name: 'Cihaz', exact: true }).click();
  // The text appears only if the repeated query succeeded: this premise has no cameras, which
  // differs from not being able to load them.
  await expect(page.getByText('Seçilen mekana ait ipc kamera bulunmamaktadır')).toBeVisible();
});

test('a base package that allows no add-ons still allows digital products', async ({ openApp, page }) => {
  await openApp();
  await openSubscriptions(page, 'Can Tepegöz');
  await startWith(page, 'SMS Bildirimi');
  await expect(sheet(page)).toContainText('Eklenti Paketi Desteği');
  await answer(page, 'TAMAM');

  // The last option is scrolled into view to give the list a position that could get lost. Its box
  // has to be the same after the refusal, so the list may neither jump nor be built anew at its
  // top.
  const last = page.getByRole('radio').last();
  await last.scrollIntoViewIfNeeded();
  const place = await last.boundingBox();
  await press(page, 'DEVAM');
  await answer(page, 'TAMAM');
  expect(await last.boundingBox()).toEqual(place);
  // Choosing a digital product on the same page is enough to go on. The refusal hasn't ended the
  // wizard.
  await page.getByRole('radio', { name: 'Senaryo' }).click();
  await press(page, 'DEVAM');
  await expect(page.getByText('Senaryo Abonelik Paketleri')).toBeVisible();
});
