/*
 * Saves a staff member without changes, looks at the permissions of a role, and then opens two
 * pages of the account.
 */
import { test } from './phone';

test('a staff member, a role with its permissions, and the pages of the account', async ({ phone }) => {
  await phone.signIn();
  await phone.press(/^Merhaba/);
  await phone.press('Personel Yönetimi');
  await phone.press('Deniz Aksoylu');
  await phone.press('DÜZENLE');
  await phone.press('KAYDET');
  await phone.press('ROLLER');
  await phone.press('Filo Takibi');
  await phone.see('Sinyalleri Görme');
  // Three steps back lead from the role to the page of the account, which has the next button.
  await phone.back();
  await phone.back();
  await phone.back();

  await phone.press('Bilgilerim');
  await phone.see('0000054321');
  await phone.back();
  await phone.press('Aydınlatma Metni');
  await phone.see('KVKK Bayi Aydınlatma Metni');
});
