import { expect } from '../app';
import { test } from './phone';

test('the assistant is sent what the user says', async ({ phone }) => {
  await phone.signIn();
  await phone.press('KORVANE’a SOR');
  await phone.press("KORVANE'a SOR");
  await phone.tellFromPage('KORVANE’a SOR', 'isLoadingFalse');
  await phone.press('Sesle yaz');
  expect(phone.toldPages).toEqual(['Bugün kaç servisim var', 'sendTheMessage']);
});
