/*
 * Opens the chat assistant, asks it typed and dictated questions, and reloads it after its service
 * did not answer. The widget is fetched once when the module loads, and the hook before each test
 * turns a failed fetch into a skip with its reason. The chat itself is inside an iframe, while the
 * tests look for the microphone, the alert and the reload button in the page around it.
 */
import type { Page } from '@playwright/test';
import { chatWidget } from '../sandbox/chat/widget';
import { timeouts } from '../src/core/backend/exchange';
import { expect, test } from './app';

/** The sandbox fetches the chat widget from the package registry. Without it these tests are skipped. */
const unavailable = chatWidget().then(
  () => '',
  (error) => `The chat widget can't be fetched: ${error.message}`,
);

test.beforeEach(async () => {
  // This promise doesn't reject: both outcomes become a string, and the empty one means that the
  // widget is there.
  const reason = await unavailable;
  if (reason) console.warn(reason);
  test.skip(!!reason, reason);
});

/** Replaces the browser's speech recognition: it understands `said`, or nothing if `said` is missing. */
const speak = (page: Page, said?: string) =>
  page.evaluate((transcript) => {
    class Recogniser extends EventTarget {
      start() {
        const results = [Object.assign([{ transcript, confidence: 1 }], { isFinal: true })];
        const heard = transcript
          ? Object.assign(new Event('result'), { resultIndex: 0, results })
          : Object.assign(new Event('error'), { error: 'no-speech' });
        // Timers deliver the events after `start` has returned, in the order of a real recogniser:
        // first the result or the error, then `end`.
        for (const event of [heard, new Event('end')]) setTimeout(() => this.dispatchEvent(event));
      }
      stop() {}
      abort() {}
    }
    Object.assign(window, { webkitSpeechRecognition: Recogniser });
  }, said);

const openChat = async (page: Page) => {
  // These are two different buttons: the first name has a typographic apostrophe, the second a
  // straight one.
  await page.getByRole('button', { name: 'KORVANE’a SOR' }).click();
  await page.getByRole('button', { name: "KORVANE'a SOR" }).click();
  return page.frameLocator('iframe');
};

test('the assistant answers typed and spoken questions', async ({ page, openApp, sandbox }) => {
  await openApp();
  await sandbox.expireTokens();
  const chat = await openChat(page);
  // The chat service greets the owner of the token, and refuses an expired one.
  await expect(chat.getByText('Merhaba Deniz Aksoylu')).toBeVisible();
  const field = chat.getByPlaceholder('Mesajınızı bu alana yazınız.');
  await field.fill('Panel nasıl eklenir?');
  await chat.locator('.rw-send').click();
  await expect(chat.getByText('“Panel nasıl eklenir?” dediniz')).toBeVisible();

  await field.fill('Yarım kalan');
  await speak(page);
  const microphone = page.getByRole('button', { name: 'Sesle yaz' });
  await microphone.click();
  await expect(page.getByRole('alert')).toHaveText('İşlem Yapılamadı');
  await speak(page, 'Bugün kaç servisim var');
  await expect(field).toHaveValue('Yarım kalan');
  await microphone.click();
  await expect(chat.getByText('“Bugün kaç servisim var” dediniz')).toBeVisible();
  // Together with the check above, this shows that the draft was sent neither alone nor along with
  // the spoken question.
  await expect(chat.getByText('Yarım kalan” dediniz')).toHaveCount(0);
  await expect(field).toHaveValue('');
});

test('the assistant can be reloaded when the chat service did not answer', async ({ page, openApp }) => {
  const service = '**/mobil.socket.io/**';
  // The clock has to be replaced before the application starts, so that the page's timeouts run on
  // it and can be skipped below.
  await page.clock.install();
  await page.route(service, (route) => route.abort());
  await openApp();
  const chat = await openChat(page);
  await expect(chat.locator('body')).toBeAttached();
  await page.clock.fastForward(timeouts.usual);
  await page.unroute(service);
  await page.getByRole('button', { name: 'Yenile' }).last().click();
  await expect(chat.getByText('Merhaba Deniz Aksoylu')).toBeVisible();
});
