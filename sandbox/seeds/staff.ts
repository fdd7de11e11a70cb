/*
 * Fills the database with the permissions, then with the roles, staff and billing addresses of one
 * company. The permissions come from a table of texts and carry no company, while the roles, users
 * and addresses get the integrator's id. Roles name permissions by their `type` and members name
 * roles by `name`: plain strings that the compiler does not compare. Roles are inserted before
 * members, because linking the two needs the ids of the new role rows.
 */
import type { Database } from '../data/database';
import type { Clock } from './clock';
import { countryId, type Company } from './companies';
import { places } from './places';

/** What each permission is called, and what it allows. */
const permissions: Record<string, [tr: string, trAbout: string, en: string, enAbout: string]> = {
  MANAGE_ALL_TICKETS: [
    'Tüm Servisleri Yönetme',
    'Firmanın bütün servis taleplerini yönetir.',
    'Manage All Tickets',
    'Manages every service ticket of the company.',
  ],
  MANAGE_SELF_TICKETS: [
    'Kendi Servislerini Yönetme',
    'Yalnızca kendisine atanan servisleri yönetir.',
    'Manage Own Tickets',
    'Manages only the tickets assigned to them.',
  ],
  PLAN_SERVICE: ['Servis Planlama', 'Servis ziyaretlerini planlar.', 'Plan Visits', 'Plans service visits.'],
  VIEW_SIGNALS: [
    'Sinyalleri Görme',
    'Cihaz sinyallerini görür.',
    'View Signals',
    'Sees what devices report.',
  ],
  MANAGE_CUSTOMERS: [
    'Müşterileri Yönetme',
    'Müşteri, mekan ve cihaz ekler, düzenler ve siler.',
    'Manage Customers',
    'Adds, edits and deletes customers, premises and devices.',
  ],
  VIEW_CUSTOMERS: ['Müşterileri Görme', 'Müşterileri görür.', 'View Customers', 'Sees the customers.'],
  VIEW_DOCUMENTS: ['Belgeleri Görme', 'Mekan belgelerini görür.', 'View Documents', 'Sees the documents.'],
  MANAGE_ROLES: [
    'Rolleri Yönetme',
    'Rolleri ekler, düzenler ve siler.',
    'Manage Roles',
    'Manages the roles.',
  ],
  MANAGE_USERS: ['Personeli Yönetme', 'Personeli yönetir.', 'Manage Staff', 'Manages the staff.'],
  VIEW_USERS: ['Personeli Görme', 'Personel listesini görür.', 'View Staff', 'Sees the staff list.'],
  VIEW_DASHBOARD: ['Özeti Görme', 'Ana sayfadaki özeti görür.', 'View Dashboard', 'Sees the figures.'],
  VIEW_LOGS: ['Bildirimleri Görme', 'Bildirimleri görür.', 'View Notifications', 'Sees the notifications.'],
};

/**
 * The place in the table decides the age: the first permission gets `clock.ago(400)`, the twelfth
 * `clock.ago(411)`. The prefix added here is part of the strings that `roles` lists.
 */
export function seedPermissions(db: Database, clock: Clock) {
  Object.entries(permissions).forEach(([code, [tr, trAbout, en, enAbout]], index) =>
    db.insert('PERMISSION', {
      type: `INTEGRATOR_${code}`,
      name: { tr, en },
      description: { tr: trAbout, en: enAbout },
      createdAt: clock.ago(400 + index),
    }),
  );
  // Differs from the rows above in its prefix, its empty texts and its lack of `createdAt`, so
  // code that lists permissions also meets one without a translation.
  db.insert('PERMISSION', { type: 'DISTRIBUTOR_VIEW_DEALERS', name: {}, description: {} });
}

/** Roles besides those of the accounts. The first has a permission that the backend no longer offers. */
const roles: [name: string, ...permissons: string[]][] = [
  ['Filo Takibi', 'INTEGRATOR_VIEW_SIGNALS', 'INTEGRATOR_VIEW_FLEET', 'INTEGRATOR_VIEW_LOGS'],
  ['Gece Nöbeti', 'INTEGRATOR_VIEW_SIGNALS'],
  ['Saha Ekibi', 'INTEGRATOR_MANAGE_SELF_TICKETS', 'INTEGRATOR_VIEW_CUSTOMERS'],
  ['Çağrı Merkezi', 'INTEGRATOR_VIEW_CUSTOMERS'],
  ['Satış', 'INTEGRATOR_MANAGE_CUSTOMERS'],
  ['Muhasebe', 'INTEGRATOR_VIEW_FINANCE'],
  ['Stajyer'],
  ['Planlama', 'INTEGRATOR_PLAN_SERVICE'],
];

/** Staff without access to the application. As in a real company, their records are incomplete and inconsistent. */
const members = [
  { name: 'Tülin Yağızer', phoneNumber: '+905001003041', language: 'tr', roles: ['Saha Ekibi', 'Stajyer'] },
  { name: 'Rüzgâr Çamlıbeler', phoneNumber: '+90 500 100 30 42', roles: ['Gece Nöbeti'] },
  {
    name: 'Beatrix Hollowell',
    phoneNumber: '+44 7700 900 143',
    language: 'EN',
    status: 'PASSIVE',
    roles: ['Satış'],
  },
  { name: 'Sarp Kuzgunlu', phoneNumber: '+90 500 100 30 44', roles: [] },
  { name: 'Ilgın Bozkırlı', phoneNumber: null, roles: ['Muhasebe'] },
];

/**
 * Changes `company` itself as well as the database. It needs at least one staff member, who
 * becomes the authorized person, and at least ten entries in `places`, since index 9 is read.
 */
export function seedStaff(db: Database, company: Company, clock: Clock) {
  const { integrator, staff } = company;
  const integratorId = integrator.id;
  integrator.authorizedId = staff[0].id;
  staff.forEach((user, index) => (user.createdAt = clock.ago(30 + index * 20, index)));

  // Two roles with the same name would both be inserted, but only the id of the later one would be
  // kept. Through the shorthand, `permissons` is also the name of the column.
  const roleIds = Object.fromEntries(
    roles.map(([name, ...permissons], index) => [
      name,
      db.insert('ROLE', { name, permissons, integratorId, createdAt: clock.ago(index * 9 + 2) }).id,
    ]),
  );
  members.forEach(({ roles: held, ...member }, index) => {
    // `...member` stands last so that a member's own values replace the defaults: the third is
    // stored as 'PASSIVE' with language 'EN', the second as 'ACTIVE' with 'TR'. `roles` was taken
    // out beforehand and does not reach the row.
    const user = db.insert('USER', {
      email: `personel${index + 1}@${integrator.email.split('@')[1]}`,
      language: 'TR',
      timezone: 'Europe/Istanbul',
      type: 'INTEGRATOR',
      status: 'ACTIVE',
      integratorId,
      createdAt: clock.ago(index * 25 + 3, index),
      ...member,
    });
    // The first member gets two rows here, the fourth none.
    held.forEach((role) => db.insert('USERROLE', { userId: user.id, roleId: roleIds[role] }));
  });

  // The company has moved: only the newer address is valid.
  [places[9], places[3]].forEach(({ street, country, ...place }, index) =>
    db.insert('ADDRESS', {
      type: 'BILLING',
      name: 'Fatura Adresi',
      ...place,
      detail: `${street} No: ${index + 4}`,
      taxOffice: place.district,
      taxNumber: '0000054321',
      countryId: countryId(db, country),
      integratorId,
      createdAt: clock.ago(500 - index * 300),
    }),
  );
}
