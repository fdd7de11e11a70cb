/*
 * Creates customers with their owner accounts, addresses and packages. `seedCustomers` makes a
 * varied but repeatable set in which the position in the list decides what each customer has, and
 * `addCustomer` makes one plain customer from a number. Both go through `insertCustomer` and
 * `addAddress`. The countries and the distributor's packages have to be in the database
 * beforehand.
 */
import type { Database, Row } from '../data/database';
import type { Model } from '../data/models';
import { sell } from '../data/packages';
import { videoAccount } from './cameras';
import type { Clock } from './clock';
import { countryId, type Company } from './companies';
import { camerasOnly } from './packages';
import { neighbours, people, person, special, type Person } from './people';
import { foreignPlace, places, type Place } from './places';

const mail = (name: string) =>
  `${name
    .toLocaleLowerCase('tr')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replaceAll('ı', 'i')
    .replace(/[^a-z\d]+/g, '.')}@posta.example`;

type NewCustomer = Person & {
  place: Place;
  createdAt: string;
  /** If null, the customer has no owner account either. */
  phoneNumber: string | null;
};

function insertCustomer(db: Database, company: Company, customer: NewCustomer) {
  const { name, title, corporate, place, createdAt, phoneNumber } = customer;
  const integratorId = company.integrator.id;
  const isTurkish = place.country === 'Türkiye';
  // The owner is inserted first because the customer stores its id.
  const owner = phoneNumber
    ? db.insert('USER', {
        name,
        email: mail(name),
        phoneNumber,
        language: isTurkish ? 'TR' : 'EN',
        timezone: 'Europe/Istanbul',
        type: 'CUSTOMER',
        status: 'ACTIVE',
        integratorId,
        createdAt,
      })
    : null;
  return db.insert('CUSTOMER', {
    name,
    title,
    type: corporate ? 'CORPORATE' : 'INDIVIDUAL',
    status: 'ACTIVE',
    currency: isTurkish ? 'TRY' : 'USD',
    ownerId: owner?.id ?? null,
    integratorId,
    createdAt,
  });
}

export function addAddress(
  db: Database,
  customer: Row,
  place: Place,
  type: 'BILLING' | 'LOCATION',
  name: string,
  door: number,
) {
  // The street goes into `detail` and the country becomes an id, so both are kept out of the
  // fields that are copied as they are.
  const { street, country, ...where } = place;
  const corporate = customer.type === 'CORPORATE';
  // The number is ten digits long for doors up to 89999: door 3 gives 0000010003. Only corporate
  // customers have a tax office.
  const tax = { taxOffice: corporate ? place.district : '', taxNumber: `00000${10000 + door}` };
  return db.insert('ADDRESS', {
    name,
    type,
    ...where,
    detail: `${street} No: ${door}, ${[place.district, place.city].filter(Boolean).join('/')}`,
    ...(type === 'BILLING' ? tax : { taxOffice: null, taxNumber: null }),
    countryId: countryId(db, country),
    customerId: customer.id,
    integratorId: null,
    distributorId: null,
    createdAt: customer.createdAt,
  });
}

/**
 * Places and names repeat as the number grows, and the suffix keeps the names, and so the email
 * addresses, apart.
 */
export function addCustomer(db: Database, company: Company, number: number, createdAt: string) {
  const place = places[number % places.length];
  const name = `${people[number % people.length].name} ${number + 1}`;
  // Number 234 gives 1234 and ends in "12 34". The endings repeat after 9000 customers.
  const phoneNumber = `+90 500 300 ${String(1000 + (number % 9000)).replace(/(..)(..)/, '$1 $2')}`;
  const customer = insertCustomer(db, company, { ...person(name), place, createdAt, phoneNumber });
  addAddress(db, customer, place, 'BILLING', 'Fatura Adresi', number + 1);
}

export function seedCustomers(db: Database, company: Company, isMain: boolean, clock: Clock) {
  const offers = (model: Model) =>
    [...db.table(model).values()].filter((offer) => offer.distributorId === company.distributorId);
  const bases = offers('SUBSCRIPTIONPACKAGE');
  const addons = offers('ADDONPACKAGE');
  const products = offers('DIGITALPRODUCTPACKAGE');

  return (isMain ? people : neighbours).map((one, index) => {
    // The special cases are positions in `people`, so they must not apply to `neighbours`, where
    // the same position is someone else.
    const is = (name: keyof typeof special) => isMain && special[name] === index;
    const place = is('foreigner') ? foreignPlace : places[index % places.length];
    const phoneNumber = is('foreigner') ? '+1 212-555-0100' : `+90 500 200 ${10 + index} ${10 + index}`;
    const customer = insertCustomer(db, company, {
      ...one,
      place,
      createdAt: clock.ago(index * 6 + 1, index % 9),
      phoneNumber: is('withoutOwner') ? null : phoneNumber,
    });
    if (index % 2 === 0) customer.config = { ivideon_account: videoAccount(customer) };
    if (!is('withoutBilling')) addAddress(db, customer, place, 'BILLING', 'Fatura Adresi', index + 1);

    const times = { createdAt: customer.createdAt };
    // Positions 0 to 4 take offers 5, 0, 2, 3 and 4, then the pattern repeats, so the distributor
    // needs at least six subscription offers. The customer without service gets the first offer
    // that lacks it.
    const base = is('withoutService')
      ? bases.find((offer) => !offer.technicalService)
      : bases[[5, 0, 2, 3, 4][index % 5]];
    if (!is('withoutPackage')) sell(db, customer, 'subscriptionPackage', base!, times);
    if (is('camerasOnly')) sell(db, customer, 'subscriptionPackage', camerasOnly(db), {});
    if (index % 3 === 0) sell(db, customer, 'addonPackage', addons[index % addons.length], times);
    // Positions 0 and 8 get a pending product, 4 and 12 a cancelled one. The state is spread after
    // the times.
    if (index % 4 === 0) {
      const state = index % 8 ? { status: 'PASSIVE', cancelled: true } : { status: 'PENDING' };
      sell(db, customer, 'digitalProductPackage', products[index % products.length], { ...times, ...state });
    }
    return customer;
  });
}
