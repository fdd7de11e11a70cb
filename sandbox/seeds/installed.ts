/*
 * Describes sample devices and installs them on premises. Each description carries a function that
 * builds the device's configuration, and install calls it with the serial number, areas, customer
 * and bridge found at that moment. Areas, packages and any bridge a camera refers to must
 * therefore be in the database before the device. The main list is exported for the premises to
 * draw from, while the later lists go to the first customer's premises through seedNewDevices,
 * which also fills one factory with cameras.
 */
import { communicatorIds } from '../../src/core/config';
import type { Database, Row } from '../data/database';
import type { Model } from '../data/models';
import { sell } from '../data/packages';
import { serverCameras, storeBridge, videoAccount } from './cameras';
import type { Company } from './companies';

/** What the configuration of a device refers to: its serial number, and records of its premise. */
type Site = { serial: string; areas: Row[]; customer: Row; bridgeId?: string };

/**
 * Everything except config and withoutPackage is written to the device row as it stands. The
 * config function runs once per installation, so one description can serve many premises.
 */
type Installed = {
  type: string;
  name: string;
  vendor: string;
  model: string;
  config: (site: Site) => object;
  accessories?: object[];
  /** Some older devices have no package. */
  withoutPackage?: true;
};

/**
 * Without a config function the device stores nothing but its serial number in its configuration.
 */
const device = (
  type: string,
  name: string,
  vendor: string,
  model: string,
  config: Installed['config'] = ({ serial }) => ({ module_serial: serial }),
): Installed => ({ type, name, vendor, model, config });

/** The backend stores lists as objects whose keys are the numbers from 1. */
const numbered = <Entry>(count: number, entry: (number: number) => Entry) =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [index + 1, entry(index + 1)]));

/**
 * Picks an area by remainder, so numbers beyond the list wrap round: with two areas, number 1
 * gives the second and number 2 the first. On a premise without areas the remainder is NaN, the
 * lookup gives undefined, and spreading that result adds no fields.
 */
const inArea = (areas: Row[], number: number) => {
  const area = areas[number % areas.length];
  return area && { area_id: area.id, area_name: area.name };
};

/**
 * Returns an object with the zone number as its one key, so several zones can be spread into the
 * same zones object. Two zones with the same number would leave just the later one.
 */
const zone = (areas: Row[], number: number, hardware_type: string, name: string) => ({
  [number]: { ...inArea(areas, number), hardware_type, name },
});

/**
 * Has ten partitions, but names and zones for the first two only. The others fall back to a
 * numbered name such as "Bölüm 3", and their zones stay empty because spreading false adds
 * nothing. Zone keys 1, 2 and 10 leave gaps on purpose-built data, so code that reads them can't
 * count on consecutive numbers.
 */
const bigPanel = ({ serial, areas }: Site) => ({
  signal_format: 'contactid',
  module: 'DRAVEL',
  module_serial: serial,
  subscriber: '4101',
  dravel_heat_meter_min: null,
  dravel_heat_meter_max: 40,
  io: { 1: 'Siren', 3: 'Bahçe Işığı' },
  panel_users: { 1: 'Nazlı Çelebioğlu', 2: 'Gece Bekçisi', 10: 'Temizlik' },
  partitions: numbered(10, (number) => ({
    name: ['Zemin Kat', 'Üst Kat'][number - 1] ?? `Bölüm ${number}`,
    keypad_connected_area_id: areas[0]?.id,
    zones: {
      ...(number === 1 && {
        ...zone(areas, 1, 'MAGNETIC_CONTACT', 'Ön Kapı'),
        ...zone(areas, 2, 'MOTION_SENSOR', 'Salon'),
        ...zone(areas, 10, 'SMOKE_DETECTOR', 'Mutfak'),
      }),
      ...(number === 2 && {
        ...zone(areas, 3, 'GLASS_REFRACTION', 'Balkon Camı'),
        4: { hardware_type: 'UNUSED' },
      }),
    },
  })),
});

/** A panel with one partition. */
const smallPanel =
  (communication: object): Installed['config'] =>
  ({ serial, areas }) => ({
    signal_format: 'contactid',
    module_serial: serial,
    io: {},
    panel_users: { 1: 'Depocu' },
    partitions: {
      1: {
        name: 'Depo',
        keypad_connected_area_id: areas[0]?.id,
        zones: zone(areas, 1, 'MOTION_SENSOR', 'Depo'),
      },
    },
    ...communication,
  });

/** For each state, the time when the device last reported it. */
const reported = (...states: string[]) =>
  Object.fromEntries(states.map((state) => [`${state}_update_date`, '2026-11-02T06:15:00.000Z']));

/**
 * Builds the config function of a recorder. Half of the channels are active and each fourth has a
 * blank area: with 16 channels, 1 to 8 are active, and 4, 8, 12 and 16 have no area. Only disc 1
 * is present, so a second one appears as "nodisk" with no capacity. The module serial is the one
 * given here, not the one from the site, and rest comes last so that it can replace any field.
 */
const recorder =
  (channels: number, discs: number, module_serial: string, rest: object = {}): Installed['config'] =>
  ({ areas }) => ({
    datetime_error: false,
    disk_error: false,
    network_error: false,
    device_date: '',
    hddMax: '1',
    disks: numbered(discs, (id) => ({
      is_active: id === 1,
      status: id === 1 ? 'normal' : 'nodisk',
      capacity: id === 1 ? 4000 : 0,
      empty: 0,
      used: 0,
      id,
      disk_name: `Disk ${id}`,
      ...reported('used', 'empty', 'status', 'capacity'),
    })),
    channels: numbered(channels, (id) => ({
      ...(id % 4 ? inArea(areas, id) : { area_id: '', area_name: '' }),
      is_active: id <= channels / 2,
      has_video_loss: false,
      has_sabatoge: false,
      has_scene_change: false,
      has_record: 'true',
      category: '',
      status: false,
      id,
      channel_name: `Kanal ${id}`,
      ...reported('status', 'has_record', 'has_sabatoge', 'has_video_loss'),
    })),
    module_serial,
    ...rest,
  });

/**
 * Ports 1 to 5 are active, and ports 3 and 6 have a blank area, so an active port without an area
 * occurs too. On a premise without areas the other ports lack the area fields altogether.
 */
const networkSwitch = ({ areas }: Site) => ({
  ports: numbered(8, (id) => ({
    ...(id % 3 ? inArea(areas, id) : { area_id: '', area_name: '' }),
    is_active: id <= 5,
    port_on: 'open',
    poe_status: 'open',
    id,
    port_name: `Port ${id}`,
  })),
  module_serial: '02:00:5E:10:00:08',
});

/**
 * Accessories aren't a parameter of the device helper, so they are added to its result. They
 * replace the empty list that install starts from.
 */
const smartPanel: Installed = {
  ...device('SMART_PANEL', 'Akıllı Panel', 'OSTRA365', '4G', ({ serial }) => ({
    user_id: '80417',
    password: '000000',
    device_id: serial,
    module_serial: serial,
  })),
  accessories: [
    { qrCode: 'S-1001', name: 'Kapı Sensörü', areaName: 'Giriş' },
    { qrCode: 'S-1002', name: 'Hareket Sensörü' },
  ],
};

/** One of each type, and a second panel of another make. */
export const devices = [
  device('INTRUSION', 'Alarm Paneli', 'BOSCH', 'AMAX 4000', bigPanel),
  device('IPC', 'Giriş Kamerası', 'IVIDEON', 'Bullet 4', ({ areas }) => ({ area_id: areas[0]?.id })),
  device('NVR', 'Kayıt Cihazı', 'HALDEN', 'HN-16C1A-LRU', recorder(16, 1, '1004417')),
  smartPanel,
  device('FIRE', 'Yangın Paneli', 'GLOBAL', 'Gekko', ({ serial }) => ({
    module_serial: serial,
    panel_no: '1',
    capacity: 125,
    module: 'GATEWAY',
  })),
  device('NETWORK_SWITCH', 'Kat Switch', 'HALDEN', 'HN-SW2008PM-140', networkSwitch),
  device('GATEWAY', 'Gateway', 'KORVANE', 'Gateway 1'),
  device('KORVANE_BRIDGE', 'Bridge', 'KORVANE', 'Bridge'),
  device('MOBILE_TRACKING', 'Servis Aracı', 'MERIDEX', 'MERIDEX', () => ({
    module_serial: '905001002030',
    driver: 'Kemal Yolcu',
  })),
  device('ACCESS_CONTROL', 'Kartlı Geçiş', 'HALDEN', 'HN-AC2'),
  device('DRIO', 'IO Modülü', 'DRAVEL', 'IO-8'),
  device('IOT', 'Soğuk Oda Sensörü', 'KORVANE', 'TH-1'),
  device('INTRUSION', 'Depo Alarmı', 'TEKNIM', 'TSP-5524', smallPanel({ module: 'INTERNAL' })),
];

/**
 * Passed as the rest of a recorder, which puts it under the login key of that configuration.
 */
const login = { host: '192.0.2.40', port: '8000', password: 'sandbox-1234', username: 'admin' };

/**
 * Recorders of the other brands, a second bridge, and cameras that reach the platform through another device. They are
 * added after the tickets and signals, so they have none.
 */
const newDevices = [
  device('NVR', 'Depo Kaydı', 'DAHUA', 'NVR5208-4KS2', recorder(8, 2, '02:00:5e:10:00:01')),
  device('NVR', 'Otopark Kaydı', 'UNIVIEW', 'NVR301-08X', recorder(8, 1, '02005e100002')),
  device('NVR', 'Kasa Kaydı', 'HIKVISION', 'DS-7604NI-K1', recorder(4, 1, '02:00:5e:10:00:03', { login })),
  device('IPC', 'Bahçe Kamerası', 'DAHUA', 'DH-XX1', ({ areas, bridgeId }) => ({
    source: 'ivideon',
    module: 'BRIDGE',
    area_id: areas[1].id,
    cam_config: { host: '192.0.2.51', port: '80', user: 'admin', password: 'sandbox-1234' },
    bridge_id: bridgeId,
    module_serial: '100-bridge:1',
    ivideon_camera_no: '100-bridge:1',
    ivideon_bridge_no: '100-bridge',
  })),
  device('KORVANE_BRIDGE', storeBridge, 'KORVANE', 'Bridge'),
  device('IPC', 'Kasa Kamerası', 'HIKVISION', 'HIK-XX1', ({ areas, customer }) => {
    // The account must have at least one camera, because the first is taken without a check. Its
    // id serves as both serial and camera number, and the part before the colon is the server
    // number.
    const [{ id }] = serverCameras(videoAccount(customer).id);
    const numbers = { module_serial: id, ivideon_camera_no: id, ivideon_server_no: id.split(':')[0] };
    return { source: 'ivideon', module: 'SERVER', area_id: areas[0].id, ...numbers };
  }),
];

/**
 * The communication fields are spread last in the small panel's configuration. That is how a
 * module_serial of undefined removes the serial number that the site supplied, and how a
 * subscriber is added.
 */
const panel = (name: string, vendor: string, model: string, communication: object) =>
  device('INTRUSION', name, vendor, model, smallPanel(communication));
const { INTERNAL, PSTN } = communicatorIds;

/** Panels that communicate in other ways, and gateways, one of which hasn't reported its serial number yet. */
const newPanels: Installed[] = [
  panel('Kasa Dairesi', 'PROSEC', 'PRO-P8G', { module: 'INTERNAL', subscriber: '410417', commId: INTERNAL }),
  panel('Vitrin', 'CADEX', 'NX8', {
    module: 'PSTN',
    module_serial: undefined,
    subscriber: '410418',
    commId: PSTN,
  }),
  panel('Asma Kat', 'PARADOX', 'EVOXXX', { module: 'TOLVEX_DTMF', module_partition: '2' }),
  { ...panel('Depo Girişi', 'SIEMENS', 'S-BOX', { module: 'KORVANE_DTMF' }), withoutPackage: true },
  panel('Eski Bina', 'DSC', 'PC16XX', { module: 'TOLVEX' }),
  device('GATEWAY', 'Yedek', 'KORVANE', 'Gateway 1', () => ({})),
  device('GATEWAY', 'Santral', 'KORVANE', 'Gateway 1'),
];

/** Installs a device with the distributor's first package for its type. */
export function install(db: Database, company: Company, premise: Row, installed: Installed) {
  // The config function and the package flag steer the installation and must not reach the stored
  // row. The remaining fields take the name device, which hides the helper of that name inside
  // this function.
  const { config, withoutPackage, ...device } = installed;
  // Counted before the insert, so the first device has number 0. The serial number and the status
  // both derive from it, and serial numbers stay unique as long as no device is removed between
  // installations.
  const number = db.table('DEVICE').size;
  // Number 8 gives 7300296, and the configuration then holds M7300296.
  const serial = String(7_300_000 + number * 37);
  const { createdAt, id: premiseId } = premise;
  // The first match in the table's order wins, so the order in which packages were seeded decides
  // which one is sold. The result is undefined for a type that has no package, such as GATEWAY or
  // IOT, and for a device marked as having none.
  const offer = [...db.table('DEVICEPACKAGE').values()].find(
    ({ type, distributorId }) =>
      !withoutPackage && type === device.type && distributorId === company.distributorId,
  );
  // Reads the tables at the moment of the call, so it sees only rows already added to this
  // premise.
  const here = (model: Model) => [...db.table(model).values()].filter((row) => row.premiseId === premiseId);
  const customer = db.table('CUSTOMER').get(premise.customerId)!;
  // Looked up before the new row exists, so a bridge never finds itself. It is undefined when the
  // premise has no bridge yet.
  const bridgeId = here('DEVICE').find(({ type }) => type === 'KORVANE_BRIDGE')?.id;

  // The empty accessories come before the spread so that a description can replace them, while
  // serial, status and config come after it and can't be replaced. Each ninth device is passive,
  // beginning with number 8.
  const { id: deviceId } = db.insert('DEVICE', {
    accessories: [],
    ...device,
    serial,
    status: number % 9 === 8 ? 'PASSIVE' : 'ACTIVE',
    config: config({ serial: `M${serial}`, areas: here('AREA'), customer, bridgeId }),
    devicePackageId: offer?.id,
    premiseId,
    createdAt,
  });
  // The sale needs the id of the new device, so it follows the insert. It carries the premise's
  // creation time, as the device does.
  if (offer) sell(db, customer, 'devicePackage', offer, { deviceId, createdAt });
}

/** More cameras than the application asks for at once. The customer's other premise has none. */
const factory = { premise: 'Kocabaşoğlu Un Fabrikası Merkez', cameras: 11 };

export function seedNewDevices(db: Database, company: Company) {
  // Relies on the first customer's premises coming first in this list. The first and third of them
  // receive the new devices and panels.
  const premises = db.rows('PREMISE', company.integrator.id);
  // The first customer has three premises.
  const [first, , last] = premises;
  // The order of the list matters: the camera behind a bridge is installed before the second
  // bridge, so that bridge can't be the one it refers to.
  newDevices.forEach((device) => install(db, company, first, device));
  newPanels.forEach((device) => install(db, company, last, device));

  // The name must equal the customer's title followed by the premise name. If either changes,
  // nothing is found and the cameras are left out without an error.
  const watched = premises.find(({ name }) => name === factory.premise);
  // Runs from Silo 1 to Silo 11. For a company without this premise the condition fails at once.
  for (let number = 1; watched && number <= factory.cameras; number++)
    install(db, company, watched, device('IPC', `Silo ${number}`, 'IVIDEON', 'Bullet 4'));
}
