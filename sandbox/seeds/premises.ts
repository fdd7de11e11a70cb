/*
 * Creates premises for a company's customers, with an address, areas and devices for each.
 * Everything varies by the customer's index and the premise's number, so the result is the same at
 * each start. Within a premise the order is fixed: the address supplies an id for the premise, and
 * the areas must exist before devices are installed, since their configurations refer to them.
 */
import type { Database, Row } from '../data/database';
import type { Clock } from './clock';
import type { Company } from './companies';
import { addAddress } from './customers';
import { devices, install } from './installed';
import { foreignPlace, places } from './places';

/**
 * The keys are the customer types, and a premise takes the entry at its number. Three entries per
 * type are therefore the most a customer can use.
 */
const premiseNames = {
  CORPORATE: [
    ['Merkez', 'OFFICE'],
    ['Depo', 'OTHER'],
    ['Şube', 'OFFICE'],
  ],
  INDIVIDUAL: [
    ['Ev', 'HOME'],
    ['Yazlık', 'HOME'],
    ['Atölye', 'OTHER'],
  ],
};

/** Premises for the rare cases of the premise screens: the customer's index, and that of the premise among theirs. */
const special = {
  namedLikeItsAddress: '1 0',
  withoutDistrict: '1 1',
  withoutAreas: '2 0',
  withoutAddress: '4 0',
};

const areas = ['Giriş', 'Salon', 'Mutfak', 'Arka Bahçe', 'Depo'];
const securityTypes = ['POLICE', 'GENDARME', 'SPECIAL_TASK_FORCE'];

/** The first customer's first premise has every device; each seventh customer has no premise at all. */
export function seedPremises(db: Database, company: Company, customers: Row[], clock: Clock) {
  customers.forEach((customer, index) => {
    // Customer 0 gets three, customers 6 and 13 none, and the rest two for an odd index and one
    // for an even index.
    const count = index === 0 ? 3 : index % 7 === 6 ? 0 : 1 + (index % 2);
    const owner = db.table('USER').get(customer.ownerId);
    for (let number = 0; number < count; number++) {
      const [name, type] = premiseNames[customer.type as keyof typeof premiseNames][number];
      const place = owner?.language === 'EN' ? foreignPlace : places[(index + number) % places.length];
      const createdAt = clock.ago(index * 6 + 1, 0, number);
      // The key is the two indexes joined by a space, so '1 1' is the second premise of the second
      // customer.
      const is = (kind: keyof typeof special) => special[kind] === `${index} ${number}`;
      const title = `${customer.title} ${name}`;
      const addressName = is('namedLikeItsAddress') ? title : name;
      const at = is('withoutDistrict') ? { ...place, district: '' } : place;
      // Yields false for the premise without an address, which becomes a null addressId below.
      const address =
        !is('withoutAddress') &&
        addAddress(db, customer, at, 'LOCATION', addressName, index + number * 20 + 3);
      const premise = db.insert('PREMISE', {
        name: title,
        type,
        icon: type === 'OFFICE' ? 'desk' : 'home',
        securityType: securityTypes[number % securityTypes.length],
        status: 'ACTIVE',
        customerId: customer.id,
        addressId: address ? address.id : null,
        contacts: [],
        createdAt,
      });
      // Takes two to five areas from the start of the list: customer 3 gets all five, customer 4
      // only two.
      areas
        .slice(0, is('withoutAreas') ? 0 : 2 + (index % 4))
        .forEach((area) =>
          db.insert('AREA', { name: area, status: 'ACTIVE', premiseId: premise.id, createdAt }),
        );

      const first = index === 0 && number === 0;
      const some = [devices[(index * 2) % devices.length], devices[(index * 2 + 1) % devices.length]];
      // The slice drops the first of the two devices on a second premise. Customer 1 has devices 2
      // and 3 on the first premise and only device 3 on the second.
      (first ? devices : some.slice(number % 2)).forEach((each) => {
        install(db, company, premise, each);
      });
    }
  });
}
