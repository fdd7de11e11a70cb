/*
 * Opens a ticket, visits its tabs, updates it from the last one and steps back twice, checking
 * after each step what is shown or gone.
 */
import { test } from './phone';

test('a ticket with its tabs', async ({ phone }) => {
  await phone.signIn();
  await phone.press('Teknik Servisler');
  await phone.press('Planlandı - Onay Bekliyor');
  for (const tab of ['Mekan', 'Cihaz', 'Geçmiş', 'Sinyal', 'Mesaj', 'Planla']) await phone.press(tab);
  await phone.press('GÜNCELLE');
  await phone.press('KAPAT');
  await phone.gone('KAPAT');
  await phone.back();
  await phone.see('Açıklama');
  await phone.back();
  await phone.gone('Açıklama');
});
