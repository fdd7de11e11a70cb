import type { Locator, Page } from '@playwright/test';
import { expect, password, type Sandbox } from './app';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const press = (page: Page, name: string) => button(page, name).click();

/** Presses the place of the target, even if something else covers it. */
export async function pressPlaceOf(page: Page, target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.mouse.click(x + width / 2, y + height / 2);
}

/**
 * Presses the button of that name on this page, then on the next one. The first page stays in the document: its button
 * has to be hidden before the name is unique again.
 */
export async function pressThrough(page: Page, name: string) {
  const first = await button(page, name).elementHandle();
  await press(page, name);
  await first?.waitForElementState('hidden');
  await press(page, name);
}

/** The tab bar may have a tab of the same name. The page's own tabs come first in the document. */
export const showTab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).first().click();
/** The newest sheet: one that is closing may still be in the document. */
export const sheet = (page: Page) => page.getByRole('dialog').last();
export const type = (page: Page, field: string, text: string) =>
  page.getByLabel(field, { exact: true }).pressSequentially(text);
/** Also for fields of a sheet: it takes the focus while it slides in, so that typed keys could get lost. */
export const fillIn = (page: Page, field: string, text: string) =>
  page.getByLabel(field, { exact: true }).fill(text);

export async function choose(page: Page, field: string, choice: string) {
  await page.getByRole('combobox', { name: field, exact: true }).click();
  const offered = sheet(page).getByRole('radio', { name: choice, exact: true });
  await offered.click();
  await expect(offered).toBeHidden();
}

export async function signIn(page: Page, email: string, typed = password) {
  await page.getByPlaceholder('E-Posta Adresiniz').fill(email);
  await page.getByPlaceholder('Parolanız').fill(typed);
  await press(page, 'GİRİŞ YAP');
}

/**
 * The backend carries out the next request to that address, but its reply gets lost. With `fault`, the application gets
 * a server error with that text instead.
 */
export const loseReply = (page: Page, url: string, fault?: string) =>
  page.route(
    url,
    async (route) => {
      await route.fetch();
      await (fault ? route.fulfill({ status: 500, json: { message: { tr: fault } } }) : route.abort());
    },
    { times: 1 },
  );

/** Presses a button that closes the open sheet, and waits until the sheet is gone: until then it traps the focus. */
export async function answer(page: Page, name: string) {
  // The next sheet may have a button of the same name: only the pressed element shows that this sheet is gone.
  const pressed = await page
    .getByRole('dialog')
    .getByRole('button', { name, exact: true })
    .last()
    .elementHandle();
  await pressed?.click();
  await pressed?.waitForElementState('hidden');
}

/** Saves what the open sheet edits. */
export const save = (page: Page) => answer(page, 'KAYDET');

/** Continues through steps that are filled in already. `titles` are those of the steps that follow. */
export async function goOn(page: Page, titles: string[]) {
  for (const title of titles) {
    await press(page, 'DEVAM');
    await expect(page.getByText(title, { exact: true })).toBeVisible();
  }
}

/** Goes back once for each element, and waits until that element is visible. */
export async function goBackTo(page: Page, shown: Locator[]) {
  for (const each of shown) {
    await page.goBack();
    await expect(each).toBeVisible();
    // Until the application is back at its own history entry, the next step back would leave the page.
    await page.waitForFunction(() => history.state);
  }
}

/** Fills in a new customer, from the list of customers to the choice of a package. */
export async function fillInCustomer(page: Page, email = 'ayse@nehir.example') {
  await press(page, 'Ekle');
  await press(page, 'BAŞLA');
  await choose(page, 'Hesap Tipi', 'Kurumsal');
  const fields = {
    // Phone keyboards add a blank to each word that they complete.
    Adı: 'Ayşe Nur ',
    Soyadı: 'Demirci ',
    'Hesap Adı': 'Nehir Otel ',
    'Telefon Numarası': '05321234567',
    'E-Posta Adresi': email,
    'E-Posta Adresi - Tekrar': email,
  };
  for (const [label, text] of Object.entries(fields))
    await page.getByLabel(label, { exact: true }).fill(text);
  await press(page, 'DEVAM');
  await expect(page.getByRole('radio', { name: 'Site Yıllık' })).toBeVisible();
}

export async function openCustomer(page: Page, name: string) {
  await showTab(page, 'Müşteriler');
  await page.getByText(name, { exact: true }).click();
}

export async function openPremises(page: Page, customer = 'Nazlı Çelebioğlu') {
  await openCustomer(page, customer);
  await showTab(page, 'Mekanlar');
}

export async function openPremise(page: Page, name: string, customer?: string) {
  await openPremises(page, customer);
  await page.getByRole('button', { name }).click();
  // The tabs of the premise have the same names as those of the customer: its address shows that they are there.
  await expect(page.getByText('Adres Tipi')).toBeVisible();
}

export async function openDevices(page: Page, premise: string, customer?: string) {
  await openPremise(page, premise, customer);
  await showTab(page, 'Cihazlar');
}

/** Begins to add a device named "Kiler", up to the first step that only its type has. */
export async function startDevice(page: Page, premise: string, deviceType: string, customer?: string) {
  await openDevices(page, premise, customer);
  await addDevice(page, deviceType);
}

/** Begins to add a device named "Kiler" from the open list of devices. */
export async function addDevice(page: Page, deviceType: string) {
  await press(page, 'YENİ CİHAZ EKLE');
  await beginWizard(page, deviceType);
}

/** The same from the first page of the wizard. */
export async function beginWizard(page: Page, deviceType: string) {
  await press(page, 'BAŞLA');
  await choose(page, 'Cihaz Tipi', deviceType);
  await type(page, 'Cihaz Adı', 'Kiler');
  await type(page, 'Seri Numarası', '77');
  await press(page, 'DEVAM');
}

/** A button that lies under a row of a list until a swipe uncovers it. */
export const underRow = (page: Page, row: string, name: string) =>
  page
    .locator('div')
    .filter({ hasText: row })
    .filter({ has: button(page, name) })
    .last()
    .getByRole('button', { name, exact: true });

/** Opens the editing of a listed device by keyboard, which needs no swipe. */
export const startEditing = (page: Page, name: string) => underRow(page, name, 'Düzenle').press('Enter');

/** The tickets of a list. */
export const cards = (page: Page) => page.getByRole('button', { name: /Planlanmadı|Servis Zamanı/ });

export async function openTickets(page: Page) {
  await showTab(page, 'Teknik Servisler');
  await expect(cards(page).first()).toBeVisible();
}

/** Opens the first ticket of the company's list with that status, at one of its tabs. */
export async function openTicket(page: Page, status: string, tab?: string) {
  await openTickets(page);
  await page
    .getByRole('button', { name: new RegExp(status) })
    .first()
    .click();
  if (tab) await showTab(page, tab);
}
export const openPlannedTicket = (page: Page, tab?: string) =>
  openTicket(page, 'Planlandı - Onay Bekliyor', tab);

/** Opens an entry of the main screen's drawer. */
export async function openMenuEntry(page: Page, entry: string) {
  await page.getByRole('button', { name: 'Merhaba,' }).click();
  await press(page, entry);
}

/** The bodies of the requests that the application has sent with this method. */
export const sentBodies = async (sandbox: Sandbox, method: string, path: string) =>
  (await sandbox.requests(path)).filter((request) => request.method === method).map(({ body }) => body);
