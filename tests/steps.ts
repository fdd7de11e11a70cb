import type { Page } from '@playwright/test';
import { expect } from './app';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const press = (page: Page, name: string) => button(page, name).click();

/** Presses the buttons of that name on two pages: the first one stays in the document, and would be waited for. */
export async function pressThrough(page: Page, name: string) {
  const first = await button(page, name).elementHandle();
  await press(page, name);
  await first?.waitForElementState('hidden');
  await press(page, name);
}

/** The tab bar has signals too: a page's own tabs come first. */
export const showTab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).first().click();
/** One that is closing may still be there. */
export const sheet = (page: Page) => page.getByRole('dialog').last();
export const type = (page: Page, field: string, text: string) =>
  page.getByLabel(field, { exact: true }).pressSequentially(text);

export async function choose(page: Page, field: string, choice: string) {
  await page.getByRole('combobox', { name: field, exact: true }).click();
  const offered = sheet(page).getByRole('radio', { name: choice, exact: true });
  await offered.click();
  await expect(offered).toBeHidden();
}

/** The backend carries out the next request to that address, but its reply never arrives, or tells of this fault. */
export const loseReply = (page: Page, url: string, fault?: string) =>
  page.route(
    url,
    async (route) => {
      await route.fetch();
      await (fault ? route.fulfill({ status: 500, json: { message: { tr: fault } } }) : route.abort());
    },
    { times: 1 },
  );

/** Presses a button that closes the open sheet. The sheet keeps the keyboard until it is gone. */
export async function answer(page: Page, name: string) {
  // The next sheet may have a button of the same name: only this element counts.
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

/** Goes through steps that are filled in, by the titles of those that follow. */
export async function goOn(page: Page, titles: string[]) {
  for (const title of titles) {
    await press(page, 'DEVAM');
    await expect(page.getByText(title, { exact: true })).toBeVisible();
  }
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
  // The customer's tabs have the same names.
  await expect(page.getByText('Adres Tipi')).toBeVisible();
}

export async function openDevices(page: Page, premise: string, customer?: string) {
  await openPremise(page, premise, customer);
  await showTab(page, 'Cihazlar');
}

/** Begins to add the device "Kiler", up to the first step of its own type. */
export async function startDevice(page: Page, premise: string, deviceType: string, customer?: string) {
  await openDevices(page, premise, customer);
  await addDevice(page, deviceType);
}

/** The same from the devices of a premise. */
export async function addDevice(page: Page, deviceType: string) {
  await press(page, 'YENİ CİHAZ EKLE');
  await press(page, 'BAŞLA');
  await choose(page, 'Cihaz Tipi', deviceType);
  await type(page, 'Cihaz Adı', 'Kiler');
  await type(page, 'Seri Numarası', '77');
  await press(page, 'DEVAM');
}

/** Opens the editing of a listed device by keyboard: to the finger its button lies under the row. */
export async function startEditing(page: Page, name: string) {
  const row = page
    .locator('div')
    .filter({ hasText: name })
    .filter({ has: button(page, 'Düzenle') });
  await row.last().getByRole('button', { name: 'Düzenle' }).press('Enter');
}

/** The tickets of a list. */
export const cards = (page: Page) => page.getByRole('button', { name: /Planlanmadı|Servis Zamanı/ });

export async function openTickets(page: Page) {
  await showTab(page, 'Teknik Servisler');
  await expect(cards(page).first()).toBeVisible();
}
