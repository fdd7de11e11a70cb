import { expect } from '../app';
import { test } from './phone';

test('the assistant is sent what the user says, and comes back when its page has ended', async ({
  phone,
}) => {
  await phone.signIn();
  await phone.press('KORVANE’a SOR');
  await phone.press("KORVANE'a SOR");
  await phone.tellFromPage('KORVANE’a SOR', 'isLoadingFalse');
  await phone.press('Sesle yaz');
  expect(phone.toldPages).toEqual(['Bugün kaç servisim var', 'sendTheMessage']);

  await phone.endPage('KORVANE’a SOR');
  await phone.gone('Sesle yaz');
  await phone.tellFromPage('KORVANE’a SOR', 'isLoadingFalse');
  await phone.see('Sesle yaz');
});
