/*
 * Holds the price lists and writes them for two companies. The kinds of add-ons and digital
 * products are inserted once and shared, and each company then gets its own copy of every offer,
 * linked to the kind by id. Small helpers turn positional arguments into rows so that the lists
 * stay readable. Devices are sold packages from these rows, so they have to be seeded before any
 * device is installed.
 */
import { deviceTypes } from '../../src/core/devices/deviceTypes';
import type { Database, Row } from '../data/database';
import type { Companies } from './companies';

/**
 * The default for packages and add-ons that don't restrict device types. All of them share this
 * one array, so changing it in place would affect each of those offers.
 */
const installable: string[] = Object.values(deviceTypes).map(({ value }) => value);

/**
 * A price may be text, such as '149.90', so it has to be converted before any arithmetic.
 */
type Price = {
  monthlyPrice: number | string;
  annualPrice: number;
  displayPrice: number;
  /** Dollars when it is missing. */
  currency?: 'TRY' | 'USD';
};
/**
 * The annual price is 0 rather than missing. Passing undefined as the currency still gives TRY, so
 * a price without a currency must overwrite the field afterwards, as "Panel 32" does.
 */
const monthly = (
  monthlyPrice: number | string,
  displayPrice: number,
  currency: Price['currency'] = 'TRY',
): Price => ({
  monthlyPrice,
  annualPrice: 0,
  displayPrice,
  currency,
});
/**
 * The mirror of monthly: here the monthly price is 0, and the display price belongs to the year.
 */
const yearly = (annualPrice: number, displayPrice: number, currency: Price['currency'] = 'TRY'): Price => ({
  monthlyPrice: 0,
  annualPrice,
  displayPrice,
  currency,
});

/**
 * The limits and the switches are matched by position, and the compiler can't notice a swap. For
 * "Esnaf", [5, 3, 15, 90, 50] means 5 users, 3 premises, 15 devices, a reporting period of 90 and
 * 50 pushes a day.
 */
const base = (
  name: string,
  description: string,
  price: Price,
  [maxUser, maxPremise, maxDevice, reportingPeriod, maxDailyPush]: number[],
  [addon, technicalService, roleManagement]: boolean[],
  types = installable,
) => ({
  name,
  description,
  ...price,
  maxUser,
  maxPremise,
  maxDevice,
  reportingPeriod,
  maxDailyPush,
  addon,
  technicalService,
  roleManagement,
  deviceTypes: types,
});

// As in the backend, some prices are text and the packages aren't sorted.
const basePackages = [
  base('Esnaf', 'Tek şubeli iş yerleri için', monthly(249, 299), [5, 3, 15, 90, 50], [true, true, false]),
  base(
    'Deneme',
    'İlk adım: bir mekan, iki cihaz',
    monthly(0, 0),
    [1, 1, 2, 7, 5],
    [false, false, false],
    ['INTRUSION', 'IPC'],
  ),
  base('Ev', 'Evler ve yazlıklar için', monthly('149.90', 199), [4, 2, 8, 30, 25], [true, true, false]),
  base(
    'Business',
    'For companies with several branches',
    monthly(24.5, 29, 'USD'),
    [25, 10, 120, 180, 250],
    [true, true, true],
  ),
  base(
    'Site Yıllık',
    'Siteler için, yılda bir ödeme',
    yearly(1499, 1799),
    [10, 4, 40, 90, 100],
    [true, true, true],
  ),
  base(
    'Unlimited',
    'No limits at all',
    monthly(89, 99, 'USD'),
    [999, 999, 999, 365, 999],
    [true, true, true],
    [...installable, 'ACCESS_CONTROL', 'DRIO', 'GATEWAY', 'IOT'],
  ),
  base(
    'İzleme',
    'Teknik servis desteği olmadan',
    monthly('99.90', 119),
    [3, 2, 6, 30, 10],
    [false, false, false],
  ),
];

/**
 * The first element is the key by which offers find their kind, so each type used in the add-on
 * list must appear here. The reverse isn't needed: ALARM_VERIFICATION has no offer.
 */
const baseAddons = [
  ['DMC', 'Alarm İzleme Merkezi', 'Alarmlar günün her saatinde merkezden izlenir.'],
  ['IVR_CALL', 'Sesli Arama', 'Bir olay olduğunda seçilen kişiler otomatik aranır.'],
  ['SMS', 'SMS Bildirimi', 'Bir olay olduğunda seçilen kişilere kısa mesaj gider.'],
  ['ALARM_VERIFICATION', 'Alarm Doğrulama', 'Alarm, kamera görüntüsüyle doğrulanır.'],
];

const baseDigitalProducts = [
  ['SCENARIO', 'Senaryo', 'Bir cihazda olan, başka bir cihazı harekete geçirir.'],
  ['CLOUD_RECORDING', 'Bulut Kayıt', 'Kameranın görüntüleri bulutta saklanır.'],
  ['WORKING_TIME', 'Çalışma Saatleri', 'İş yerinin açılış ve kapanışı takip edilir.'],
];

/**
 * Also builds the digital products, which have the same fields. The type serves to find the kind
 * and is taken out before the insert.
 */
const addon = (type: string, name: string, description: string, price: Price) => ({
  type,
  name,
  description,
  ...price,
});

/**
 * An offer may bring its own deviceTypes, as "Watch & Call" does, and it then replaces the default
 * list.
 */
const addons = [
  addon('SMS', 'SMS 500', 'Ayda 500 kısa mesaj', monthly(45, 60)),
  addon('DMC', '7/24 İzleme', 'Alarmlar merkezden izlenir, ekip yönlendirilir', monthly('129.90', 150)),
  addon('IVR_CALL', 'Arama 100', 'Ayda 100 sesli arama', monthly(39.9, 50)),
  {
    ...addon('DMC', 'Watch & Call', 'Monitoring with a call to two contacts', monthly(12.5, 15, 'USD')),
    deviceTypes: ['IPC', 'NVR'],
  },
  addon('SMS', 'SMS 2000', 'Yılda 2.000 kısa mesaj', yearly(690, 780)),
  addon('IVR_CALL', 'Arama Deneme', 'Ayda 5 sesli arama', monthly(0, 0)),
];

/**
 * The WORKING_TIME products carry a baseUnit in no particular order: 5, 10, 2. The last product
 * replaces its monthly price of 0 with null, so both forms occur among the yearly ones.
 */
const digitalProducts = [
  addon('SCENARIO', 'Akıllı Senaryo', 'Cihazlar birbirini tetikler', monthly(29.9, 35)),
  addon('CLOUD_RECORDING', 'Bulut 7 Gün', 'Bir kamera, yedi gün kayıt', monthly('59.90', 70)),
  addon('CLOUD_RECORDING', 'Cloud 30 Days', 'One camera, thirty days of recording', monthly(6.9, 8, 'USD')),
  { ...addon('WORKING_TIME', 'Mesai 5', 'Beş cihaza kadar çalışma saatleri', monthly(49, 55)), baseUnit: 5 },
  {
    ...addon('WORKING_TIME', 'Mesai Yıllık', 'On cihaza kadar, yılda bir ödeme', yearly(900, 990)),
    baseUnit: 10,
  },
  { ...addon('WORKING_TIME', 'Mesai 2', 'İki cihaza kadar çalışma saatleri', monthly(25, 29)), baseUnit: 2 },
  {
    ...addon('SCENARIO', 'Senaryo Yıllık', 'Yılda bir ödeme', yearly(299, 350)),
    monthlyPrice: null,
  },
];

const devicePackage = (type: string, name: string, capacity: number | undefined, price: Price) => ({
  type,
  name,
  capacity,
  ...price,
});

/**
 * The order within a type matters, because a device gets the first package of its type: "Panel 8"
 * for INTRUSION and "Kayıt 16" for NVR. A package put in front of these would change what the
 * sample devices are sold.
 */
const devicePackages = [
  devicePackage('INTRUSION', 'Panel 8', 8, monthly(35, 40)),
  devicePackage('INTRUSION', 'Panel 64', 64, monthly('59.90', 70)),
  devicePackage('SMART_PANEL', 'Akıllı Panel', 32, monthly(45, 50)),
  devicePackage('NVR', 'Kayıt 16', 16, monthly(65, 80)),
  devicePackage('NVR', 'Recorder 64', 64, monthly(7.5, 9, 'USD')),
  devicePackage('IPC', 'Kamera', 1, monthly(0, 0)),
  devicePackage('NETWORK_SWITCH', 'Switch 24', 24, yearly(240, 280)),
  devicePackage('FIRE', 'Yangın', 250, monthly(95, 110)),
  devicePackage('KORVANE_BRIDGE', 'Bridge', 8, monthly(25, 30)),
  devicePackage('MOBILE_TRACKING', 'Araç Takip', 1, monthly(55, 65)),
  devicePackage('INTRUSION', 'Panel 16', 16, monthly(42, 50)),
  devicePackage('INTRUSION', 'Panel 32', 32, { ...monthly(4.5, 5), currency: undefined }),
  devicePackage('INTRUSION', 'Panel', undefined, monthly(30, 35)),
  devicePackage('NVR', 'Kayıt 8', 8, monthly(45, 55)),
  devicePackage('NVR', 'Kayıt 32', 32, yearly(990, 1190)),
  devicePackage('NETWORK_SWITCH', 'Switch 8', 8, monthly(12, 15)),
  devicePackage('SMART_PANEL', 'Akıllı Ev', 16, monthly(35, 40)),
];

/** Made for a single customer: no distributor offers it. */
export const camerasOnly = (db: Database) =>
  db.insert('SUBSCRIPTIONPACKAGE', {
    ...base(
      'Kamera',
      'Yalnız kameralar ve kayıt cihazları',
      monthly(79, 89),
      [3, 2, 20, 30, 25],
      [true, true, false],
      ['NVR', 'IPC'],
    ),
    distributorId: null,
  });

export function seedPackages(db: Database, companies: Companies) {
  // Inserted before the loop over the companies, so that both refer to the same rows instead of
  // each getting its own kinds.
  const addonKinds = baseAddons.map(([type, name, description]) =>
    db.insert('BASEADDONPACKAGE', { type, name, description }),
  );
  const productKinds = baseDigitalProducts.map(([type, name, description]) =>
    db.insert('BASEDIGITALPRODUCTPACKAGE', { type, name, description }),
  );
  // The type must exist among the kinds. A misspelt one makes the lookup undefined, and reading
  // its id then stops the seeding.
  const kindOf = (kinds: Row[], type: string) => kinds.find((kind) => kind.type === type)!.id;

  for (const { distributorId, dmcId, integrator } of [companies.cinarli, companies.poyraz]) {
    // Some requests for add-ons and digital products name no distributor. This id limits them to the company's own.
    const integratorId = integrator.id;
    const other = distributorId === companies.poyraz.distributorId;
    // Returns a copy with a longer name, such as "Ev (Poyraz)", and leaves the shared lists
    // unchanged. Otherwise the same offer would look identical for both distributors.
    const named = <T extends { name: string }>(offer: T) =>
      other ? { ...offer, name: `${offer.name} (Poyraz)` } : offer;

    basePackages.map(named).forEach((offer) => db.insert('SUBSCRIPTIONPACKAGE', { ...offer, distributorId }));
    devicePackages.map(named).forEach((offer) => db.insert('DEVICEPACKAGE', { ...offer, distributorId }));
    for (const { type, ...offer } of addons.map(named)) {
      // Exactly one seller is set: monitoring add-ons belong to the dmcId and have no distributor,
      // and the others are the reverse. Code that filters add-ons by distributor alone therefore
      // misses the DMC ones.
      const seller = type === 'DMC' ? { distributorId: null, dmcId } : { distributorId, dmcId: null };
      const baseAddonPackageId = kindOf(addonKinds, type);
      // The default device types stand before the offer so that it can replace them, while the
      // seller and the ids follow it and take precedence.
      db.insert('ADDONPACKAGE', {
        deviceTypes: installable,
        ...offer,
        ...seller,
        integratorId,
        baseAddonPackageId,
      });
    }
    for (const { type, ...offer } of digitalProducts.map(named)) {
      const baseDigitalProductPackageId = kindOf(productKinds, type);
      // Unlike with add-ons, the device types come last here, so a list on the product itself
      // would have no effect.
      db.insert('DIGITALPRODUCTPACKAGE', {
        ...offer,
        distributorId,
        integratorId,
        baseDigitalProductPackageId,
        deviceTypes: ['IPC', 'NVR', 'INTRUSION'],
      });
    }
  }
}
