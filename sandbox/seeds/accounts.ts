/** The password of all accounts. It only works in the sandbox. */
export const password = 'sandbox-1234';

/**
 * The administrator role refers to this array itself, so a permission added here reaches that role
 * in every seeded company.
 */
const allPermissions = [
  'INTEGRATOR_MANAGE_ALL_TICKETS',
  'INTEGRATOR_MANAGE_SELF_TICKETS',
  'INTEGRATOR_PLAN_SERVICE',
  'INTEGRATOR_CANCEL_SERVICE',
  'INTEGRATOR_VIEW_ALL_TICKETS',
  'INTEGRATOR_VIEW_SELF_TICKETS',
  'INTEGRATOR_VIEW_SIGNALS',
  'INTEGRATOR_MANAGE_CUSTOMERS',
  'INTEGRATOR_VIEW_CUSTOMERS',
  'INTEGRATOR_MANAGE_DOCUMENTS',
  'INTEGRATOR_VIEW_DOCUMENTS',
  'INTEGRATOR_MANAGE_ROLES',
  'INTEGRATOR_MANAGE_USERS',
  'INTEGRATOR_VIEW_USERS',
  'INTEGRATOR_VIEW_DASHBOARD',
  'INTEGRATOR_VIEW_LOGS',
  'INTEGRATOR_VIEW_FINANCE',
];

const admin = 'Yönetici';

/**
 * Permissions by role name. `seedCompanies` creates the whole set once for each company, and
 * accounts refer to the roles by these keys.
 */
export const roles: Record<string, string[]> = {
  [admin]: allPermissions,
  Tekniker: ['INTEGRATOR_MANAGE_SELF_TICKETS'],
  Arşiv: ['INTEGRATOR_VIEW_DOCUMENTS'],
  'Rol Sorumlusu': ['INTEGRATOR_MANAGE_ROLES'],
  'Personel Rehberi': ['INTEGRATOR_VIEW_USERS'],
};

export type Account = {
  email: string;
  name: string;
  company: 'cinarli' | 'poyraz';
  /**
   * Keys of `roles`. The type is a plain string, so the compiler doesn't catch a misspelt name,
   * which would find no role id during seeding.
   */
  roles: string[];
  language: 'TR' | 'EN';
  dmc: boolean;
  /** Printed beside the account when the sandbox starts. */
  about: string;
};

/**
 * `rest` is spread last, so it replaces defaults instead of merging with them: `roles: []` leaves
 * an account with no role at all.
 */
const account = (email: string, name: string, about: string, rest: Partial<Account> = {}): Account => ({
  email,
  name,
  about,
  company: 'cinarli',
  roles: [admin],
  language: 'TR',
  dmc: true,
  ...rest,
});

/**
 * The order matters: the position within a company sets the end of the phone number. The first
 * account of each company gets 30, the second 31.
 */
export const accounts = [
  account('deniz@cinarli.example', 'Deniz Aksoylu', 'all permissions'),
  account('emma@cinarli.example', 'Emma Clarkwell', 'all permissions, in English', { language: 'EN' }),
  account('kerem@cinarli.example', 'Kerem Tunalıoğlu', 'manages own tickets only', { roles: ['Tekniker'] }),
  account('selin@cinarli.example', 'Selin Yazıcıer', 'views documents only', { roles: ['Arşiv'] }),
  account('umut@cinarli.example', 'Umut Gezginci', 'no permissions', { roles: [] }),
  account('asli@cinarli.example', 'Aslı Demirhanlı', 'all permissions, no monitoring centre', { dmc: false }),
  account('leyla@cinarli.example', 'Leyla Şahinbaşlı', 'manages roles only', { roles: ['Rol Sorumlusu'] }),
  account('onur@cinarli.example', 'Onur Taşçıoğlu', 'views the staff only', { roles: ['Personel Rehberi'] }),
  account('baris@poyraz.example', 'Barış Karayelli', 'all permissions, in another company', {
    company: 'poyraz',
  }),
];
