/*
 * Holds the English texts of the login, password and account pages. Each group is typed by its
 * Turkish counterpart, so a key that is missing or misspelled here fails the type check. The
 * import is for types only and doesn't load the Turkish texts at run time.
 */
import { privacyNotice, privacyNoticeHeading } from '@/texts/privacyNotice';
import type * as turkish from '@/texts/tr/account';

export const ScreenLogin: typeof turkish.ScreenLogin = {
  emailPlaceholder: 'Email Address',
  passwordPlaceholder: 'Password',
  rememberMe: 'Remember Me',
  login: 'LOGIN',
  forgotPassword: 'Forgot Password',
  states: {
    failed: 'Check your connection.',
    invalid: 'Username or password is invalid.',
    missingInputs: 'Username or password cannot be empty.',
    unknown: 'An error occurred.',
    memory: 'Check the memory.',
  },
};

/**
 * `directives` has one text for each stage of the request: `waiting` asks for the address, and the
 * other three describe an outcome.
 */
export const ScreenForgetPassword: typeof turkish.ScreenForgetPassword = {
  emailPlaceholder: 'Email Address',
  send: 'SEND',
  okay: 'OK',
  directives: {
    waiting: 'You can reset the password by entering your e-mail address registered in the system.',
    succeed:
      "We've sent you the steps to reset your password to your email address. Please check your mailbox.",
    invalid: 'The e-mail address you specified is not registered in our system, please try again.',
    failed: 'An error occurred while sending the steps to reset your password, please try again.',
  },
};

/**
 * Repeats the four directives of `ScreenForgetPassword` word for word, so a change of wording has
 * to be made in both groups.
 */
export const ScreenChangePassword: typeof turkish.ScreenChangePassword = {
  directives: {
    waiting: 'You can reset the password by entering your e-mail address registered in the system.',
    succeed:
      "We've sent you the steps to reset your password to your email address. Please check your mailbox.",
    invalid: 'The e-mail address you specified is not registered in our system, please try again.',
    failed: 'An error occurred while sending the steps to reset your password, please try again.',
  },
  inputFieldPlaceHolder: 'Email Address',
  sendButtonText: 'SEND',
};

export const ScreenAccountInfo: typeof turkish.ScreenAccountInfo = {
  companyName: 'Company Name',
  companyAlias: 'Company Title',
  email: 'Email',
  phone: 'Telephone',
  address: 'Address',
  postCode: 'ZIP Code',
  taxAdministration: 'Tax Office',
  taxNo: 'Tax ID',
  tryAgain: 'TRY AGAIN',
  tryAgainDescription: "Couldn't get information, please try again.",
};

export const ScreenAccountSettings: typeof turkish.ScreenAccountSettings = {
  changePassword: 'Change password',
};

/**
 * Only the title is written here. The notice and its heading come from a module outside the
 * language folders.
 */
export const ScreenIlluminationText: typeof turkish.ScreenIlluminationText = {
  title: 'KVKK Dealer Disclosure Text',
  subTitle: privacyNoticeHeading,
  description: privacyNotice,
};
