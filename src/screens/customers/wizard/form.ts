/*
 * Describes the fields of the customer forms as data and checks a filled form against them. A form
 * supplies its rows, and `formFault` returns the key of a single warning text, or undefined if
 * nothing is wrong.
 */
import { phoneFault } from '@/components/fields/phone';
import type { Choice } from '@/components/sheets/ChoiceParts';
import type { TextTable } from '@/texts/texts';
import type { CustomerInfo } from './data';

export type FormTexts =
  TextTable['ScreenCustomers']['ScreenCustomerAddWizard']['ScreenCustomerAddGeneralInfo'];
/**
 * Keeps the keys whose text is a plain string. Nested tables such as `accountTypes` map to `never`
 * and so drop out of the union.
 */
type Caption = { [Key in keyof FormTexts]: FormTexts[Key] extends string ? Key : never }[keyof FormTexts];

/** A field of the form. `emailAgain` only guards against typing errors and is never sent. */
export type FormRow<Info> = {
  field: (keyof Info & string) | 'emailAgain';
  caption: Caption;
  choices?: (texts: FormTexts) => Choice<string>[];
  tall?: boolean;
  locked?: boolean;
  /**
   * Without this function the field is asked for in every case.
   */
  shown?: (form: Info) => boolean;
};

export const phone = { field: 'phoneNumber', caption: 'phoneNumber' } as const;
export const owner = [
  {
    field: 'accountType',
    caption: 'accountType',
    choices: ({ accountTypes }: FormTexts) =>
      (['INDIVIDUAL', 'CORPORATE'] as const).map((value) => ({ value, label: accountTypes[value] })),
  },
  { field: 'firstName', caption: 'firstName' },
  { field: 'lastName', caption: 'lastName' },
  { field: 'title', caption: 'accountName' },
] as const satisfies FormRow<CustomerInfo>[];

/** Phone keyboards add a blank to a suggested word. */
export const withoutOuterBlanks = <Form extends object>(form: Form) =>
  Object.fromEntries(
    Object.entries(form).map(([field, value]) => [field, typeof value === 'string' ? value.trim() : value]),
  ) as Form;

type Form = Pick<CustomerInfo, 'email' | 'phoneCode' | 'phoneNumber'> & { emailAgain: string };

/** The key of the warning for the form's first error. */
export function formFault<Info extends CustomerInfo>(
  rows: FormRow<Info>[],
  form: Info & Form,
): keyof FormTexts['warningModal'] | undefined {
  // A hidden field may stay empty, since the user has no way to fill it.
  const asked = rows.filter(({ shown }) => !shown || shown(form));
  // A value of blanks counts as filled here, so `withoutOuterBlanks` has to run first. Empty
  // fields are reported before differing emails, and the phone number is checked last.
  if (asked.some(({ field }) => !form[field])) return 'fillAllFields';
  if (form.emailAgain !== form.email) return 'emailCheck';
  return phoneFault(form);
}
