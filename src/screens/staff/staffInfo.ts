import { joinPhone, phoneFault, splitPhone, type Phone } from '@/components/fields/phone';
import { choicesOf, withStored, type Choice } from '@/components/sheets/ChoiceParts';
import { connect } from '@/core/backend/query';
import {
  isAuthorized,
  mostRoles,
  type StaffCreateBody,
  type StaffEditBody,
  type StaffUser,
} from '@/core/backend/staff';

export type StaffInfo = Phone & {
  name: string;
  email: string;
  timezone: string;
  language: string;
  authorized: '' | 'yes' | 'no';
  /** In the order in which they were chosen. */
  roles: Choice[];
};

/** The form of a member, or of a new one. */
export function staffInfo(stored?: StaffUser): StaffInfo {
  const { name = '', email = '', timezone = '', language = '', phoneNumber, roles = [] } = stored ?? {};
  return {
    name,
    email,
    ...splitPhone(phoneNumber),
    timezone,
    language,
    authorized: stored ? (isAuthorized(stored) ? 'yes' : 'no') : '',
    roles: choicesOf(roles.map(({ roleId, role }) => ({ id: roleId, name: role?.name }))),
  };
}

/**
 * Without the roles that were deleted since: the backend saves no member who is given one. Where the offer is cut off,
 * it may lack others too.
 */
export const rolesLeft = (held: Choice[], offered?: Choice[]) =>
  !offered || offered.length === mostRoles
    ? held
    : held.filter((role) => offered.some(({ value }) => value === role.value));

export const timeZones = (stored?: string) =>
  withStored([{ value: 'Europe/Istanbul', label: 'Europe/Istanbul' }], stored);

/** Accounts also hold these codes in capitals; the one that is stored goes back as it was. */
export const languages = (stored?: string) =>
  withStored(
    [
      { value: 'tr', label: 'Türkçe' },
      { value: 'en', label: 'English' },
    ].map((choice) => (choice.value === stored?.toLowerCase() ? { ...choice, value: stored } : choice)),
    stored,
  );

/** The first thing that is wrong with a filled-in form, by the name of its warning. Roles are not asked for. */
export function staffFault({ roles: _roles, ...form }: StaffInfo, isNew: boolean) {
  if (Object.values(form).some((value) => !value.trim())) return 'fillAllFields';
  const fault = phoneFault(form);
  if (fault) return fault;
  // The address of a member can't be corrected any more.
  const looksRight = isNew ? /@/.test(form.email) && /\./.test(form.email) : /[@.]/.test(form.email);
  if (!looksRight) return 'emailFormat';
}

export const staffCreateBody = (form: StaffInfo): StaffCreateBody => ({
  name: form.name.trim(),
  email: form.email.trim(),
  phoneNumber: joinPhone(form),
  timezone: form.timezone,
  language: form.language,
  roles: form.roles.map(({ value }) => connect(value)),
  status: 'ACTIVE',
});

export const staffEditBody = (form: StaffInfo, { status }: StaffUser): StaffEditBody => ({
  name: form.name.trim(),
  phoneNumber: joinPhone(form),
  timezone: form.timezone,
  language: form.language,
  roleIds: form.roles.map(({ value }) => value),
  status: status || 'ACTIVE',
});
