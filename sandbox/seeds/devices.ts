/*
 * Gives customers their premises, each with a location address, areas and devices, and holds a
 * device package for each device whose type is on offer. Counts and choices follow from the
 * customer's position, so the same list gives the same layout. The customers, their owners and the
 * distributor's device packages have to exist already.
 */
import type { Database, Row } from '../data/database';
import { hold } from '../data/packages';
import { runQuery } from '../data/query';
import type { Clock } from './clock';
import type { Company } from './companies';
import { addAddress } from './customers';
import { foreignPlace, places } from './places';

const device = (type: string, name: string, vendor: string, model: string, config: object = {}) => ({
  type,
  name,
  vendor,
  model,
  config,
});

/** One of each type, and a second panel of another make. */
const devices = [
  device('INTRUSION', 'Alarm Paneli', 'BOSCH', 'AMAX 4000', { module: 'DRAVEL', subscriber: '4101' }),
  device('IPC', 'Giriş Kamerası', 'IVIDEON', 'Bullet 4'),
  device('NVR', 'Kayıt Cihazı', 'HALDEN', 'HN-16'),
  device('SMART_PANEL', 'Akıllı Panel', 'OSTRA365', '4G'),
  device('FIRE', 'Yangın Paneli', 'GLOBAL', 'Gekko'),
  device('NETWORK_SWITCH', 'Kat Switch', 'HALDEN', 'HN-SW2008PM-140'),
  device('GATEWAY', 'Gateway', 'KORVANE', 'Gateway 1'),
  device('KORVANE_BRIDGE', 'Bridge', 'KORVANE', 'Bridge'),
  device('MOBILE_TRACKING', 'Servis Aracı', 'MERIDEX', 'Meridex'),
  device('ACCESS_CONTROL', 'Kartlı Geçiş', 'HALDEN', 'HN-AC2'),
  device('DRIO', 'IO Modülü', 'DRAVEL', 'IO-8'),
  device('IOT', 'Soğuk Oda Sensörü', 'KORVANE', 'TH-1'),
  device('INTRUSION', 'Depo Alarmı', 'TEKNIM', 'TSP-5524', { module: 'INTERNAL', subscriber: '4102' }),
];

/**
 * Three entries for each customer type, as many as the largest number of premises that
 * `seedPremises` creates for one customer.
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

const areas = ['Giriş', 'Salon', 'Mutfak', 'Arka Bahçe', 'Depo'];
const securityTypes = ['POLICE', 'GENDARME'];

function addDevice(db: Database, premise: Row, { config, ...rest }: (typeof devices)[number]) {
  // The serial comes from the number of devices before the insert: 7300000, then 7300037. It stays
  // unique as long as no device is deleted between calls.
  const serial = String(7_300_000 + db.table('DEVICE').size * 37);
  // The 9th, 18th and 27th device in the table are passive. A config with a module is copied
  // before its serial is added, because the entries of `devices` are shared by all premises.
  return db.insert('DEVICE', {
    ...rest,
    serial,
    status: db.table('DEVICE').size % 9 === 8 ? 'PASSIVE' : 'ACTIVE',
    config: 'module' in config ? { ...config, module_serial: `M${serial}` } : config,
    accessories: [],
    premiseId: premise.id,
    createdAt: premise.createdAt,
  });
}

/** The first customer's first premise has every device; each seventh customer has no premise at all. */
export function seedPremises(db: Database, company: Company, customers: Row[], clock: Clock) {
  const offers = runQuery(db, company.integrator.id, {
    model: 'DEVICEPACKAGE',
    where: { distributorId: company.distributorId },
  }).data;

  customers.forEach((customer, index) => {
    // Position 0 gets three premises, 6 and 13 none. Of the others, odd positions get two and even
    // ones one.
    const count = index === 0 ? 3 : index % 7 === 6 ? 0 : 1 + (index % 2);
    // A customer without an owner finds no user here, and its premises fall back to the ordinary
    // places.
    const owner = db.table('USER').get(customer.ownerId);
    for (let number = 0; number < count; number++) {
      const [name, type] = premiseNames[customer.type as keyof typeof premiseNames][number];
      const place = owner?.language === 'EN' ? foreignPlace : places[(index + number) % places.length];
      const createdAt = clock.ago(index * 6 + 1, 0, number);
      const premise = db.insert('PREMISE', {
        name: `${customer.title} ${name}`,
        type,
        securityType: securityTypes[number % 2],
        status: 'ACTIVE',
        customerId: customer.id,
        addressId: addAddress(db, customer, place, 'LOCATION', name, index + number * 20 + 3).id,
        contacts: [],
        createdAt,
      });
      // Between two and five areas: position 0 gets the first two, position 3 all five.
      areas
        .slice(0, 2 + (index % 4))
        .forEach((area) =>
          db.insert('AREA', { name: area, status: 'ACTIVE', premiseId: premise.id, createdAt }),
        );

      const first = index === 0 && number === 0;
      // The pairs step through the list and wrap at its end: with 13 devices, position 7 takes
      // entries 1 and 2.
      const some = [devices[(index * 2) % devices.length], devices[(index * 2 + 1) % devices.length]];
      // A second premise drops the first of the pair. Position 1 has entries 2 and 3 in its first
      // premise and only entry 3 in its second.
      (first ? devices : some.slice(number % 2)).forEach((each) => {
        const { id: deviceId, type } = addDevice(db, premise, each);
        // Here `type` is the device's and hides the premise's. A type without an offer leaves the
        // device without a package.
        const offer = offers.find((one) => one.type === type);
        if (offer) hold(db, customer, 'devicePackage', offer, { deviceId, createdAt });
      });
    }
  });
}
