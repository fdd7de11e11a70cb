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

/** The form's initial values. */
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
 * Drops deleted roles, which the backend refuses. If `offered` has the maximum length, existing roles may be missing
 * from it, so all are kept.
 */
export const rolesLeft = (held: Choice[], offered?: Choice[]) =>
  !offered || offered.length === mostRoles
    ? held
    : held.filter((role) => offered.some(({ value }) => value === role.value));

export const timeZones = (stored?: string) =>
  withStored([{ value: 'Europe/Istanbul', label: 'Europe/Istanbul' }], stored);

/** Some accounts store these codes in capitals: a stored code keeps its case. */
export const languages = (stored?: string) =>
  withStored(
    [
      { value: 'tr', label: 'Türkçe' },
      { value: 'en', label: 'English' },
    ].map((choice) => (choice.value === stored?.toLowerCase() ? { ...choice, value: stored } : choice)),
    stored,
  );

/** The name of the warning for the first fault in the form. Roles are optional. */
export function staffFault({ roles: _roles, ...form }: StaffInfo, isNew: boolean) {
  if (Object.values(form).some((value) => !value.trim())) return 'fillAllFields';
  const fault = phoneFault(form);
  if (fault) return fault;
  // A stored address can't be edited, so its check is lax.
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
