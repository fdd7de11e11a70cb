/*
 * Drives dictation between the phone and the assistant's web page: the recognised sentence must be
 * posted first and the send command second, and dictation must return once the page reports again
 * after its process ended.
 */
import { expect } from '../app';
import { test } from './phone';

test('the assistant receives spoken words, and reloads after Android has ended its page', async ({
  phone,
}) => {
  await phone.signIn();
  await phone.press('KORVANE’a SOR');
  await phone.press("KORVANE'a SOR");
  await phone.postFromPage('KORVANE’a SOR', 'isLoadingFalse');
  await phone.press('Sesle yaz');
  expect(phone.postedToPages).toEqual(['Bugün kaç servisim var', 'sendTheMessage']);

  await phone.endPage('KORVANE’a SOR');
  await phone.gone('Sesle yaz');
  await phone.postFromPage('KORVANE’a SOR', 'isLoadingFalse');
  await phone.see('Sesle yaz');
});
