import { test } from './phone';

test('a signal, and the signals since a day', async ({ phone }) => {
  await phone.signIn();
  await phone.press('Sinyaller');
  await phone.press('Panelin şebeke elektriği kesildi');
  await phone.see('Sinyal Detayı');
  await phone.back();

  await phone.press('Filtrele');
  await phone.press('Başlangıç Tarihi');
  await phone.press('FİLTRELE');
  await phone.gone('FİLTRELE');
});
