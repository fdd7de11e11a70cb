/*
 * Opens a signal from the list and returns, then narrows the list by a text and by a start date.
 */
import { test } from './phone';

test('a signal, and the search in the list of signals', async ({ phone }) => {
  await phone.signIn();
  await phone.press('Sinyaller');
  await phone.press('Panelin şebeke elektriği kesildi');
  await phone.see('Sinyal Detayı');
  await phone.back();

  await phone.type(/^Aramak/, 'diskin');
  await phone.hideKeyboard();
  await phone.gone('Panelin şebeke elektriği kesildi');
  // The text was typed in lower case, so the search must ignore case.
  await phone.see('Diskin biri yanıt vermiyor');

  await phone.press('Filtrele');
  await phone.press('Başlangıç Tarihi');
  await phone.press('FİLTRELE');
  await phone.gone('FİLTRELE');
});
