/*
 * Pins down how a panel moves between the form that its steps fill in, the numbered lists of
 * partitions, zones, exits and users, and the configuration that is stored. The payload, method
 * and summary tests share one fixture and spread their own values over a copy of it. The list
 * tests start from a stored configuration instead and read it back through `intrusionParts`.
 * `toEqual` treats a property that is undefined as absent, so the expected objects leave such keys
 * out.
 */
import type { IntrusionDeviceConfig } from '@/core/backend/records';
import { communicatorIds } from '@/core/config';
import { removeAndRenumber } from '@/core/devices/partLists';
import { deviceForm } from '@/texts/sections';
import { tr } from '@/texts/tr/table';
import { intrusionParts } from './intrusionParts';
import { getRoute } from './methods';
import { buildConfig, createPayload, updatePayload, type PanelData } from './panelConfig';
import {
  changePanelForm,
  installerCodeInput,
  isPanelComplete,
  isStoredPanelComplete,
  managedPartitionInput,
  type PanelForm,
} from './panelForm';
import { summaryRows } from './summaryRows';

/**
 * Zone 3 names a partition that isn't in the list, so it must drop out of the configuration.
 * Partition 2 has no zones and must still be sent, with an empty `zones`. The brand isn't
 * `internalBrand`, so the chosen method is stored as it stands.
 */
const data: PanelData = {
  deviceType: 'INTRUSION',
  deviceName: 'Panel',
  serialNo: 'S1',
  premiseId: 'p',
  communicationMethod: 'KORVANE_DTMF',
  deviceBrand: 'BOSCH',
  deviceModel: 'AMAX 4000',
  communicationModuleSerial: 'M1',
  subscriptionNo: '',
  partitions: {
    1: { partitionNo: 1, partitionName: 'Alt', area: 'a', areaId: 'a', areaName: 'Giriş' },
    2: { partitionNo: 2, area: 'b', areaId: 'b', areaName: 'Salon' },
  },
  zones: {
    1: { zoneNo: 1, zoneName: 'Kapı', zoneType: 'FIRE', areaId: 'a', areaName: 'Giriş', partition: '1' },
    2: { zoneNo: 2, zoneType: 'UNUSED', partition: '1' },
    3: { zoneNo: 3, zoneType: 'UNUSED', partition: '3' },
  },
  exits: {},
  users: { 1: { userNo: 1, userName: 'Ada' } },
};

/**
 * The configuration of `data` without the extras of a method. The flat zones have moved into the
 * partition that their `partition` names. A partition sends just the id of its area, while a zone
 * sends the id and the name.
 */
const common = {
  signal_format: 'contactid',
  module: 'KORVANE_DTMF',
  module_serial: 'M1',
  panel_users: { 1: 'Ada' },
  io: {},
  partitions: {
    1: {
      name: 'Alt',
      keypad_connected_area_id: 'a',
      zones: {
        1: { area_id: 'a', area_name: 'Giriş', hardware_type: 'FIRE', name: 'Kapı' },
        2: { hardware_type: 'UNUSED' },
      },
    },
    2: { keypad_connected_area_id: 'b', zones: {} },
  },
};

test('a new panel is sent with its package, a stored one without', () => {
  // `KORVANE_DTMF` adds `module_partition` to a new panel, but `data` has no `partition`: the
  // value is undefined and `common` still matches.
  const body = {
    name: 'Panel',
    vendor: 'BOSCH',
    model: 'AMAX 4000',
    type: 'INTRUSION',
    serial: 'S1',
    config: common,
    premise: { connect: { id: 'p' } },
  };
  // Packages come in titled groups. The id that is sent belongs to an entry within a group, here
  // `k`.
  const packages = [{ title: 'Paket', data: [{ id: 'k', name: 'Panel 8', type: 'INTRUSION' }] }];
  expect(createPayload({ ...data, packages })).toEqual({ ...body, devicePackageId: 'k' });
  expect(updatePayload(data)).toEqual(body);
});

/**
 * What the brand `PROSEC` forces on a configuration, whatever method was chosen. The subscriber
 * number is forced too, but differs by row.
 */
const internal = { module: 'INTERNAL', commId: communicatorIds.INTERNAL };

// Each row holds the method, the form values laid over `data`, the extras of a new panel and those
// of an edited one. Without a fourth value both modes expect the same, so an explicit `{}` says
// that editing adds nothing. For `PSTN` with `PROSEC`, the method first sets its own `commId`,
// then the brand replaces it with that of `INTERNAL`. A temperature of 0 must stay 0, while null
// or an absent one becomes null.
test.each<[string, PanelForm, object, object?]>([
  ['DRAVEL', { min_temp: null }, { dravel_heat_meter_min: null, dravel_heat_meter_max: null }],
  ['DRAVEL', { min_temp: 0, max_temp: 40 }, { dravel_heat_meter_min: 0, dravel_heat_meter_max: 40 }],
  ['TOLVEX_DTMF', { partition: '2' }, { module_partition: '2' }],
  [
    'TOLVEX_DTMF',
    { partition: '2', deviceBrand: 'PROSEC' },
    { ...internal, module_partition: '2', subscriber: '' },
  ],
  ['TOLVEXSMART_SERIAL', {}, {}],
  ['TOLVEXSMART_KEYBUS', {}, {}],
  ['TOLVEXSMART_DTMF', { partition: '64' }, { module_partition: '64' }],
  ['INTERNAL', { deviceBrand: 'TEKNIM', subscriptionNo: '0417' }, {}, { subscriber: '0417' }],
  ['INTERNAL', { deviceBrand: 'PROSEC', subscriptionNo: '0417' }, { ...internal, subscriber: '0417' }],
  [
    'PSTN',
    { subscriptionNo: '0417' },
    { subscriber: '0417', commId: communicatorIds.PSTN },
    { subscriber: '0417' },
  ],
  ['PSTN', { deviceBrand: 'PROSEC', subscriptionNo: '0417' }, { ...internal, subscriber: '0417' }],
  ['KORVANE_DTMF', { partition: '1' }, { module_partition: '1' }, {}],
  ['GATEWAY', { panelEngineeringPasword: '0123' }, { installer_code: '0123' }, {}],
])('the method %s with %j adds its extra fields', (communicationMethod, form, added, edited = added) => {
  // `form` comes last, so that its brand or subscriber number replaces the one in `data`.
  const panel = { ...data, communicationMethod, ...form };
  const expected = { ...common, module: communicationMethod };
  // The extras are spread over `expected`, so `internal` also replaces the `module` of the chosen
  // method.
  expect(buildConfig(panel, 'add')).toEqual({ ...expected, ...added });
  expect(buildConfig(panel, 'edit')).toEqual({ ...expected, ...edited });
});

test('only panels of a known method can be edited, and none at a gateway', () => {
  // `TOLVEX` is just the start of some codes: a method has to match a whole code to count as
  // known.
  expect(['PSTN', 'GATEWAY', 'TOLVEX', undefined].map((method) => getRoute(method, 'edit'))).toEqual([
    'ScreenDeviceIntrusionEditTypeB',
    undefined,
    undefined,
    undefined,
  ]);
  expect(getRoute('GATEWAY', 'add')).toBe('ScreenDeviceIntrusionTypeB');
});

describe('the lists of a stored panel', () => {
  const zone = (name: string) => ({ name, hardware_type: 'FIRE', area_id: 'a', area_name: 'Giriş' });
  // Two conflicts are built in: partition 2 points to the area `gone`, which the list of areas
  // below lacks, and partitions 1 and 3 both hold a zone 10.
  const config: IntrusionDeviceConfig = {
    partitions: {
      1: { name: 'Alt', keypad_connected_area_id: 'a', zones: { 1: zone('one'), 10: zone('ten') } },
      2: { name: 'Orta', keypad_connected_area_id: 'gone', zones: { 2: zone('two') } },
      3: { name: 'Üst', zones: { 3: zone('three'), 10: zone('other ten') } },
    },
  };
  const partitions = intrusionParts.partitions.fromConfig({
    config,
    data: {},
    areas: [{ id: 'a', name: 'Ön' }],
  });
  // Reads the zones out of the partitions and shows each with its number, name and partition.
  // `Object.values` lists integer keys in ascending order, so zone 10 comes last although
  // partition 1 holds it.
  const zonesOf = (list: typeof partitions) =>
    Object.values(intrusionParts.zones.fromConfig({ data: { partitions: list } })).map(
      ({ zoneNo, zoneName, partition }) => `${zoneNo} ${zoneName} in ${partition}`,
    );

  test('a partition keeps the id of a deleted area until another area is chosen', () => {
    expect(partitions[1]).toMatchObject({ area: 'a', areaId: 'a', areaName: 'Ön' });
    expect(partitions[2]).toMatchObject({ area: undefined, areaId: 'gone' });
    // Without `areas` nothing shows that the area is gone, so its id stays chosen. With a list
    // that lacks the id, `area` is undefined and just `areaId` keeps it.
    const unread = intrusionParts.partitions.fromConfig({ config, data: {} });
    expect(unread[2]).toMatchObject({ area: 'gone', areaId: 'gone' });
  });

  test('a saved zone gets the current name of its area, or keeps the stored name if the area was deleted', () => {
    // Integer keys come in ascending order, so the third entry is zone 3, stored with the area
    // name `Giriş`.
    const [, , third] = Object.values(intrusionParts.zones.fromConfig({ data: { partitions } }));
    const { saved } = intrusionParts.zones;
    expect(saved!(third, [{ id: 'a', name: 'Ön' }])).toEqual({ ...third, areaName: 'Ön' });
    expect(saved!(third, [])).toEqual({ ...third, areaName: 'Giriş' });
  });

  test('lists and entries that are stored as null count as empty', () => {
    // The cast lets null past the types. Partition 1 yields no zones, while the null zone in
    // partition 2 remains as an entry without a name.
    const nulls = { partitions: { 1: null, 2: { zones: { 1: null } } }, io: null } as never;
    const list = intrusionParts.partitions.fromConfig({ config: nulls, data: {} });
    expect(zonesOf(list)).toEqual(['1 undefined in 2']);
    expect(intrusionParts.exits.fromConfig({ config: nulls, data: {} })).toEqual({});
  });

  test('two stored zones with the same number are both kept', () => {
    // The numbers 1, 2, 3 and 10 are taken, so the second zone 10 gets 4, the lowest free number,
    // instead of overwriting the first.
    expect(zonesOf(partitions)).toEqual([
      '1 one in 1',
      '2 two in 2',
      '3 three in 3',
      '4 other ten in 3',
      '10 ten in 1',
    ]);
  });

  test('deleting a partition deletes its zones, and the next partition moves up with its zones', () => {
    // Zone 2 went with its partition, so 2 is now the lowest free number and `other ten` gets it
    // instead of 4. The old partition 3 is now 2, and its zones name it so.
    expect(zonesOf(removeAndRenumber(partitions, 2, 'partitionNo'))).toEqual([
      '1 one in 1',
      '2 other ten in 2',
      '3 three in 2',
      '10 ten in 1',
    ]);
  });
});

describe('the form of a panel', () => {
  // Brand, model and module serial are filled in, so the subscriber number alone decides the
  // `INTERNAL` rows.
  const prosec = { deviceBrand: 'PROSEC', deviceModel: 'PRO-P8G', communicationModuleSerial: 'M1' };

  // `TEKNIM` needs no subscriber number for a new panel, but `PROSEC` does. One character is
  // enough if it was typed, yet `1234` fails when it equals the generated number, which must have
  // six. The gateway row fails because an installer code needs four characters.
  test.each<[string, PanelForm, string | undefined, boolean]>([
    ['INTERNAL', { ...prosec, deviceBrand: 'TEKNIM' }, undefined, true],
    ['INTERNAL', prosec, undefined, false],
    ['INTERNAL', { ...prosec, subscriptionNo: '1' }, undefined, true],
    ['INTERNAL', { ...prosec, subscriptionNo: '1234' }, '1234', false],
    ['GATEWAY', { ...prosec, korvaneGateway: 'g', panelEngineeringPasword: '123' }, undefined, false],
  ])('a new %s panel with %j, generated number %s: complete = %s', (method, form, generated, complete) => {
    expect(isPanelComplete(method, form, generated)).toBe(complete);
  });

  test('a stored panel may leave texts empty that it never had, until its brand is changed', () => {
    const teknim = { ...prosec, deviceBrand: 'TEKNIM' };
    // The stored panel had no subscriber number and the brand is the same, so the empty field
    // passes. In the next two cases it fails: first the brand has changed, then a number that was
    // stored is gone.
    expect(isStoredPanelComplete('INTERNAL', teknim, teknim)).toBe(true);
    expect(isStoredPanelComplete('INTERNAL', prosec, teknim)).toBe(false);
    expect(isStoredPanelComplete('INTERNAL', prosec, { ...prosec, subscriptionNo: '1' })).toBe(false);
  });

  test('another brand clears the values of the old one, but not the module serial and the temperatures', () => {
    const stored = { ...prosec, partition: '2', subscriptionNo: '1', min_temp: 5 };
    // The model, the partition and the subscriber number are gone, since they belonged to the old
    // brand.
    expect(changePanelForm(stored, 'deviceBrand', 'CADEX', 'edit')).toEqual({
      deviceBrand: 'CADEX',
      communicationModuleSerial: 'M1',
      min_temp: 5,
    });
    // Choosing the same brand again must clear nothing.
    expect(changePanelForm(stored, 'deviceBrand', 'PROSEC', 'edit')).toEqual(stored);
    // A stored panel without a brand has no old brand whose values could be wrong, so choosing one
    // keeps them.
    const brandless = { ...stored, deviceBrand: undefined };
    expect(changePanelForm(brandless, 'deviceBrand', 'PROSEC', 'edit')).toEqual(stored);
  });

  // Each row holds the input function, the new text, the text before and the text that is shown.
  // Deleting from a full code keeps `123`, but deleting from `123` clears the field. A rejected
  // text falls back to the one before, as `65` does to `6`, while a lone `0` becomes `1`.
  test.each([
    [installerCodeInput, '123', '1234', '123'],
    [installerCodeInput, '12', '123', ''],
    [installerCodeInput, '12a', '12', '12'],
    [installerCodeInput, '0123', '', '0123'],
    [managedPartitionInput, '0', '', '1'],
    [managedPartitionInput, '65', '6', '6'],
    [managedPartitionInput, '64', '6', '64'],
    [managedPartitionInput, '', '6', ''],
  ])('%p turns %j, typed over %j, into %j', (input, text, before, shown) => {
    expect(input(text, before)).toBe(shown);
  });
});

test('the summary has the rows that the texts name for the method and the brand', () => {
  const texts = deviceForm(tr).ScreenDeviceIntrusionForm.ScreenDeviceIntrusionSummary;
  // The model still comes from `data`, so the summary pairs it with the replaced brand.
  const panel = { ...data, communicationMethod: 'INTERNAL', deviceBrand: 'PROSEC', subscriptionNo: '0417' };
  expect(summaryRows(panel, texts).map(({ label, value }) => `${label}: ${value}`)).toEqual([
    'Cihaz Tipi: Hırsız Alarm Paneli',
    'Cihaz Adı: Panel',
    'Seri Numarası: S1',
    'Cihaz Markası: PROSEC',
    'Cihaz Modeli: AMAX 4000',
    'İletişim Modülü: Dahili Modül',
    'İletişim Modülü Seri No: M1',
    'Abone Numarası: 0417',
  ]);
});
