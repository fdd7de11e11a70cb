/*
 * Holds the Turkish texts for signing in, resetting or changing a password, the account pages and
 * the privacy notice. They are plain constants, built once when the module loads; the notice and
 * its heading come in ready-made from their own module. The type of the Turkish table is the model
 * for the English one, so a key added or renamed here has to change there as well, in the same
 * position.
 */
import { privacyNotice, privacyNoticeHeading } from '@/texts/privacyNotice';
/**
 * The button text is stored in capitals, with the Turkish dotted İ, and the tests compare it
 * letter by letter. Under `states`, `failed` speaks of the connection and `invalid` of wrong
 * credentials, so they can't stand in for each other.
 */
export const ScreenLogin = {
  emailPlaceholder: 'E-Posta Adresiniz',
  passwordPlaceholder: 'Parolanız',
  rememberMe: 'Beni Hatırla',
  login: 'GİRİŞ YAP',
  forgotPassword: 'Parolamı Unuttum',
  states: {
    failed: 'Bağlantınızı kontrol edin.',
    invalid: 'Kullanıcı adı ya da parola yanlış.',
    missingInputs: 'Kullanıcı adı ve parola boş bırakılamaz.',
    unknown: 'Bir hata meydana geldi.',
    memory: 'Hafızanızı kontrol edin.',
  },
};

/**
 * `directives` has one text for each stage of the request: before it, after success, for an
 * address that isn't registered, and for a message that couldn't be sent.
 */
export const ScreenForgetPassword = {
  emailPlaceholder: 'E-Posta Adresiniz',
  send: 'GÖNDER',
  okay: 'TAMAM',
  directives: {
    waiting: 'Sistemde kayıtlı e-posta adresinizi girerek parola sıfırlama işlemini yapabilirsiniz.',
    succeed:
      'Parolanızı sıfırlamak için gerekli adımları e-posta adresinize gönderdik. Lütfen mail kutunuzu kontrol ediniz.',
    invalid: 'Belirttiğiniz e-posta adresi sistemimizde kayıtlı değil, lütfen tekrar deneyiniz.',
    failed:
      'Parolanızı sıfırlamak için gerekli adımlar gönderilirken bir hata meydana geldi, lütfen tekrar deneyiniz.',
  },
};

/**
 * Has the same four `directives` keys as ScreenForgetPassword, but other names for the field and
 * the button: `inputFieldPlaceHolder` and `sendButtonText` in place of `emailPlaceholder` and
 * `send`. One section therefore can't simply be passed where the other is expected.
 */
export const ScreenChangePassword = {
  directives: {
    waiting: 'Sistemde kayıtlı e-posta adresinizi girerek parola değiştirme işlemini yapabilirsiniz.',
    succeed:
      'Şifrenizi değiştirmek için gerekli adımları e-posta adresinize gönderdik. Lütfen mail kutunuzu kontrol ediniz.',
    invalid: 'Belirttiğiniz e-posta adresi sistemimizde kayıtlı değil, lütfen tekrar deneyiniz.',
    failed:
      'Parolanızı değiştirmek için gerekli adımlar gönderilirken bir hata meydana geldi, lütfen tekrar deneyiniz.',
  },
  inputFieldPlaceHolder: 'E-Posta Adresi',
  sendButtonText: 'GÖNDER',
};

/**
 * `tryAgainDescription` carries its own line break after the comma, so the request to try again
 * starts on a second line.
 */
export const ScreenAccountInfo = {
  companyName: 'Firma Adı',
  companyAlias: 'Firma Ünvanı',
  email: 'E-posta',
  phone: 'Telefon',
  address: 'Adres',
  postCode: 'Posta Kodu',
  taxAdministration: 'Vergi Dairesi',
  taxNo: 'Vergi Numarası',
  tryAgain: 'TEKRAR DENE',
  tryAgainDescription: 'Bilgiler alınamadı, \nlütfen tekrar deneyiniz.',
};

export const ScreenAccountSettings = { changePassword: 'Şifre Değiştir' };

/**
 * `description` is one long string that already contains the indents and empty lines between
 * paragraphs. Whatever shows it has to keep white space and line breaks, or the sections run
 * together. The wording itself is changed in the privacy notice module.
 */
export const ScreenIlluminationText = {
  title: 'KVKK Bayi Aydınlatma Metni',
  subTitle: privacyNoticeHeading,
  description: privacyNotice,
};
