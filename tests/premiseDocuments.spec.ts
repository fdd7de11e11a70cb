/*
 * Checks how the documents of a premise are uploaded, downloaded and deleted in the browser, above
 * all when a reply is late, lost or a refusal. Several tests hold the reply to an upload, move the
 * user elsewhere, let the reply go and then check what is reported and what the form shows. The
 * helpers open the list, hand a file to the form and write files of an exact size.
 */
import { randomBytes } from 'node:crypto';
import { readFile, writeFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { waits } from '../src/core/waits';
import { expect, test } from './app';
import { answer, button, openPremise, press, pressThrough, sheet, showTab } from './steps';
import { holdTimers } from './timers';

/**
 * Without `exact`, Playwright finds the name inside a longer label too, and ignores case.
 */
const card = (page: Page, name: string) => page.getByRole('button', { name });

async function openDocuments(page: Page) {
  await openPremise(page, 'Yakamoz Pastanesi Depo');
  await showTab(page, 'Belgeler');
  await expect(card(page, 'Kat planı')).toBeVisible();
}

async function choose(page: Page, button: string, file: string) {
  // The wait begins before the press, as an event that fires earlier would be missed. In this
  // function `button` is a label and hides the imported helper.
  const asked = page.waitForEvent('filechooser');
  await press(page, button);
  await (await asked).setFiles(file);
}

/** Writes a document to disk, for the browser to read itself: passing it a buffer of this size would take seconds. */
async function writeDocument(size: number) {
  const file = test.info().outputPath('x.pdf');
  // The five bytes of the header count towards the size: a document of 10 bytes has five random
  // ones.
  await writeFile(file, Buffer.concat([Buffer.from('%PDF-'), randomBytes(size - 5)]));
  return file;
}

const tenMegabytes = 10 * 1024 * 1024;

test('a document of ten megabytes is uploaded and downloaded byte for byte, and can be deleted', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openDocuments(page);
  await press(page, 'YENİ BELGE EKLE');
  const file = await writeDocument(tenMegabytes);
  await choose(page, 'DOSYA SEÇ', file);
  await page.getByLabel('Belge Adı').fill(' ');
  await press(page, 'YÜKLE');
  await expect(page.getByText('Belge adı boş bırakılamaz')).toBeVisible();
  await answer(page, 'TAMAM');
  await page.getByLabel('Belge Adı').fill('Proje');
  await press(page, 'YÜKLE');
  await expect(page.getByText('Yeni dosya ekleme işlemi başarılı')).toBeVisible();
  const [{ body }] = await sandbox.requests('/v1/files');
  // No description was typed, so the body must not have a key for it at all.
  expect(Object.keys(body)).toEqual(['name', 'content', 'premise']);
  await answer(page, 'TAMAM');

  await card(page, 'Proje').click();
  // One query came from opening the list and one from the upload, which leaves none for opening
  // the card.
  expect(await sandbox.queries('FILE')).toHaveLength(2);
  const coming = page.waitForEvent('download');
  await press(page, 'İndir');
  const saved = await coming;
  expect(saved.suggestedFilename()).toBe('Proje.pdf');
  expect((await readFile(file)).equals(await readFile(await saved.path()))).toBe(true);
  await press(page, 'İPTAL');

  await press(page, 'Sil');
  await press(page, 'SİL');
  await expect(page.getByText('Belge silindi')).toBeVisible();
  // However the user closes this sheet, nothing is left to see on the page beneath.
  await page.keyboard.press('Escape');
  await expect(card(page, 'Kat planı')).toBeVisible();
  await expect(card(page, 'Proje')).toHaveCount(0);
});

test('a larger file is refused before it is read', async ({ openApp, page }) => {
  await openApp();
  await openDocuments(page);
  await press(page, 'YENİ BELGE EKLE');
  // Reading the file this way throws from now on, so the message about its size has to come from a
  // check made before.
  await page.evaluate(() => {
    FileReader.prototype.readAsDataURL = () => {
      throw new Error('read');
    };
  });
  // This is one byte more than the test above uploads with success, so the limit itself is still
  // allowed.
  await choose(page, 'DOSYA SEÇ', await writeDocument(tenMegabytes + 1));
  await expect(page.getByText('Dosya boyutu çok büyük')).toBeVisible();
});

test('a photo and its description stay in the form until they are stored, and the user can leave meanwhile', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openDocuments(page);
  await press(page, 'YENİ BELGE EKLE');
  const takePhoto = () => choose(page, 'FOTOĞRAF ÇEK', 'src/core/icons/application.png');
  await takePhoto();
  await page.getByLabel('Belge Adı').fill('Pano');
  await page.getByLabel('Açıklama').fill('Kapağı açık');

  const files = { method: 'POST', path: '/v1/files' };
  await sandbox.replyWith({ request: files, reply: { status: 413 }, times: 1 });
  await press(page, 'YÜKLE');
  await expect(page.getByText('Dosya boyutu çok büyük')).toBeVisible();
  await answer(page, 'TAMAM');
  // Only the photo is chosen again after the refusal. The name and the description are not
  // retyped, and the last expectation shows that they were kept.
  await takePhoto();

  const loseReply = await sandbox.hold(files, { status: 504 });
  await press(page, 'YÜKLE');
  await press(page, 'Geri');
  // Going back loads the list a second time, while the upload still waits for its reply.
  await expect.poll(() => sandbox.queries('FILE')).toHaveLength(2);
  await press(page, 'YENİ BELGE EKLE');
  // The reopened form knows of the upload under way, so the same photo cannot be sent again
  // meanwhile.
  await expect(button(page, 'YÜKLE')).toBeDisabled();
  await loseReply();
  await answer(page, 'TAMAM');
  await sandbox.replyWith({ request: files, reply: { status: 504 }, times: 1 });
  await press(page, 'YÜKLE');
  await answer(page, 'LİSTEYE GİT');
  await press(page, 'YENİ BELGE EKLE');
  await press(page, 'YÜKLE');
  await expect(page.getByText('Yeni dosya ekleme işlemi başarılı')).toBeVisible();
  await answer(page, 'TAMAM');
  const sent = (await sandbox.requests('/v1/files')).map(({ body }) => body);
  // The four are the upload refused with 413, the held one, the one that gets 504 at once, and the
  // one that succeeds. A set with one content shows that the same photo went out each time.
  expect(sent).toHaveLength(4);
  expect(new Set(sent.map(({ content }) => content)).size).toBe(1);
  expect(sent[3]).toMatchObject({ name: 'Pano', description: 'Kapağı açık' });
});

test('an upload that was cancelled too late is reported with its name, as the form shows the next file by then', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openDocuments(page);
  await press(page, 'YENİ BELGE EKLE');
  // Cancels an upload whose reply is held, and fills the form with the next file before the reply
  // arrives. Called without a status, the upload ends in success.
  const cancelTooLate = async (status?: number) => {
    await choose(page, 'FOTOĞRAF ÇEK', 'src/core/icons/application.png');
    await page.getByLabel('Belge Adı').fill('Yanlış');
    const letGo = await sandbox.hold({ method: 'POST', path: '/v1/files' }, { status });
    await press(page, 'YÜKLE');
    await press(page, 'İPTAL');
    await choose(page, 'DOSYA SEÇ', await writeDocument(10));
    await page.getByLabel('Belge Adı').fill('Proje');
    await letGo();
  };
  await cancelTooLate(504);
  // `[^]` matches line breaks as well, which a dot would not, so the name and the message may be
  // on different lines.
  await expect(sheet(page)).toContainText(/Yanlış[^]*İşlem yapılmış olabilir/);
  await answer(page, 'TAMAM');
  await press(page, 'İPTAL');

  // The timer has to be held before the upload ends, or the notice could hide itself before it is
  // checked.
  const hideNotice = await holdTimers(page, waits.toast);
  await cancelTooLate();
  await expect(page.getByText('Yeni Dosya Eklendi: Yanlış')).toBeVisible();
  await hideNotice();
  // The report about the cancelled file must not touch what was typed for the next one.
  await expect(page.getByLabel('Belge Adı')).toHaveValue('Proje');
});

test('the end of an upload is reported once, wherever the user has gone meanwhile', async ({
  openApp,
  page,
  sandbox,
}) => {
  // Returns while the upload still waits for its reply. The caller ends it with the returned
  // function, so two uploads can overlap and end in a chosen order.
  const upload = async (name: string, status?: number) => {
    await press(page, 'YENİ BELGE EKLE');
    await choose(page, 'FOTOĞRAF ÇEK', 'src/core/icons/application.png');
    await page.getByLabel('Belge Adı').fill(name);
    const letGo = await sandbox.hold({ method: 'POST', path: '/v1/files' }, { status });
    await press(page, 'YÜKLE');
    return letGo;
  };
  await openApp();
  await openDocuments(page);
  const refuse = await upload('Pano', 403);
  await pressThrough(page, 'Geri');
  await card(page, 'Yakamoz Pastanesi Merkez').click();
  await showTab(page, 'Belgeler');
  const accept = await upload('Kasa');

  // The page of another premise is in front: its own upload goes on.
  await refuse();
  await expect(sheet(page)).toContainText('Pano');
  await answer(page, 'TAMAM');
  await expect(button(page, 'YÜKLE')).toBeDisabled();

  await pressThrough(page, 'Geri');
  await card(page, 'Yakamoz Pastanesi Merkez').click();
  await showTab(page, 'Belgeler');
  await expect(card(page, 'Kat planı')).toBeVisible();
  const hideNotice = await holdTimers(page, waits.toast);
  await accept();
  await expect(page.getByText('Yeni Dosya Eklendi: Kasa')).toBeVisible();
  await hideNotice();
  await expect(card(page, 'Kasa')).toBeVisible();
  // The stored photo has left the form, which offers to take a new one.
  await press(page, 'YENİ BELGE EKLE');
  await expect(button(page, 'FOTOĞRAF ÇEK')).toBeVisible();
});

test('a failed download is reported, and one with an expired token succeeds', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp();
  await openDocuments(page);
  await card(page, 'Bakım Sözleşmesi').click();
  await sandbox.replyWith({ request: { path: '/v1/files/download/*' }, reply: { status: 404 }, times: 1 });
  await press(page, 'İndir');
  await expect(page.getByText('İşlem Yapılamadı')).toBeVisible();
  await answer(page, 'TAMAM');

  // The next download must succeed without the user signing in again or pressing twice.
  await sandbox.expireTokens();
  const coming = page.waitForEvent('download');
  await press(page, 'İndir');
  expect((await coming).suggestedFilename()).toBe('Bakım Sözleşmesi 2027_1.pdf');
  await expect(page.getByText('Dosya indirildi')).toBeVisible();
});
