/*
 * Inserts the two integrator companies with their roles, staff and role assignments, and returns
 * their ids and rows by company key for the later seeds. The countries have to be inserted first,
 * because each staff record looks up its country. Within a company the integrator comes first,
 * then the roles, then the users, since each step needs ids from the one before.
 */
import { recordId, type Database, type Row } from '../data/database';
import { accounts, roles, type Account } from './accounts';
import { foreignPlace, places } from './places';

export type Company = { integrator: Row; staff: Row[]; distributorId: string; dmcId: string };
export type Companies = Record<Account['company'], Company>;

const companies = [
  {
    key: 'cinarli',
    title: 'Çınarlı Alarm ve Güvenlik Ltd. Şti.',
    name: 'Çınarlı Güvenlik',
    at: places[3],
    phone: '216 000 14 14',
  },
  {
    key: 'poyraz',
    title: 'Poyraz Koruma Sistemleri A.Ş.',
    name: 'Poyraz Koruma',
    at: places[6],
    phone: '232 000 35 35',
  },
] as const;

export function seedCountries(db: Database) {
  for (const name of [places[0].country, foreignPlace.country, 'ABD']) db.insert('COUNTRY', { name });
}

/**
 * Throws if no country has this name, so `seedCountries` has to run before anything that stores an
 * address.
 */
export const countryId = (db: Database, name: string) =>
  [...db.table('COUNTRY').values()].find((country) => country.name === name)!.id;

export function seedCompanies(db: Database): Companies {
  const made = companies.map(({ key, title, name, at, phone }) => {
    const integrator = db.insert('INTEGRATOR', {
      title,
      name,
      email: `info@${key}.example`,
      phoneNumber: `+90 ${phone}`,
    });
    // The integrator belongs to itself, which can only be recorded once its id exists.
    integrator.integratorId = integrator.id;
    // No record is inserted for the distributor or the monitoring centre. Only their ids exist
    // here, and the returned company passes them on.
    const distributorId = recordId(`distributor of ${key}`);
    const dmcId = recordId(`monitoring centre of ${key}`);
    // Role ids by name, for this company only, so that its staff can't be linked to the other
    // company's role of the same name.
    const roleIds = Object.fromEntries(
      Object.entries(roles).map(([role, permissons]) => [
        role,
        db.insert('ROLE', { name: role, permissons, integratorId: integrator.id }).id,
      ]),
    );
    // Filtering comes before numbering, so `index` counts within the company and the phone numbers
    // start at 30 in each.
    const staff = accounts
      .filter((account) => account.company === key)
      .map((account, index) => {
        const user = db.insert('USER', {
          email: account.email,
          name: account.name,
          language: account.language,
          type: 'INTEGRATOR',
          status: 'ACTIVE',
          phoneNumber: `+90 500 100 20 ${30 + index}`,
          timezone: 'Europe/Istanbul',
          integratorId: integrator.id,
          distributorId,
          dmc: account.dmc ? { id: dmcId } : null,
          city: at.city,
          district: at.district,
          detail: `${at.street} No: 12`,
          zipCode: at.zipCode,
          countryId: countryId(db, at.country),
          taxOffice: at.district,
          taxNumber: '0000012345',
        });
        account.roles.forEach((role) => db.insert('USERROLE', { userId: user.id, roleId: roleIds[role] }));
        return user;
      });
    return [key, { integrator, staff, distributorId, dmcId }];
  });
  return Object.fromEntries(made);
}
