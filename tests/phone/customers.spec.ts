/*
 * Finds a customer by search, opens one of its tabs, then goes back twice to reach the list, where
 * a new customer is started.
 */
import { test } from './phone';

test('a customer with its tabs, and the first step of a new one', async ({ phone }) => {
  await phone.signIn();
  await phone.press('Müşteriler');
  await phone.type(/^Aramak/, 'fidan');
  await phone.press('Ömer Fidanlı');
  await phone.press('Abonelikler');
  await phone.see('Paket Ücreti');
  await phone.back();
  await phone.back();

  await phone.press('Ekle');
  await phone.press('BAŞLA');
  await phone.type('Adı', 'Ayşe');
  await phone.press('Hesap Tipi');
  await phone.press('Kurumsal');
  await phone.gone('Bireysel');
  await phone.see('Kurumsal');
});
