/*
 * Checks the functions that turn a device into detail rows and part rows, against the real Turkish
 * texts. The cases concentrate on incomplete data: missing modules, vendors, names and whole maps.
 * No component is rendered, since the functions need just a device and the texts.
 */
import type { Device } from '@/core/backend/records';
import { premiseDevices } from '@/texts/sections';
import { tr } from '@/texts/tr/table';
import { bridgeRows, cameraRows, firePanelRows, panelRows, recorderRows, trackerRows } from './detailRows';
import { channels, discs, outputs, partitions, ports, sensors, users, zones } from './partRows';

const texts = premiseDevices(tr);
/**
 * The cast allows configurations that are incomplete or null. `rest` is spread last, so it can add
 * fields beside the configuration or replace them.
 */
const device = (config: unknown, rest: object = {}) => ({ id: 'd', config, ...rest }) as Device;

// An undefined value for the panel means that the row exists but is empty. The two bridge cases
// fix the difference between a missing module, which gets the default, and an empty one, which
// stays empty.
test.each([
  ['a panel', panelRows, null, { 'İletişim Modülü': undefined }],
  ['a bridge', bridgeRows, null, { 'İletişim Modülü': 'Dahili Modül' }],
  ['a bridge whose module is left empty', bridgeRows, { module: '' }, { 'İletişim Modülü': '' }],
  ['a tracker', trackerRows, { module: null }, { 'İletişim Modülü': 'Dahili Modül' }],
  ['a camera', cameraRows, { module: 'SERVER' }, { 'İletişim Modülü': 'Korvane Server' }],
  ['a camera by cable', cameraRows, { module: '' }, { 'İletişim Modülü': 'Firmware' }],
  ['a fire panel', firePanelRows, { module: 'OTHER' }, { 'İletişim Modülü': 'Dahili Modül' }],
])('%s names its module', (_device, rows, config, expected) => {
  // Turns the rows into an object from label to value, so a case can name the one row it is about
  // and ignore the others.
  const shown = rows(device(config), texts).map(({ label, value }) => [label, value]);
  expect(Object.fromEntries(shown)).toMatchObject(expected);
});

test.each([
  ['HALDEN', 'Cihaz ID No'],
  ['DAHUA', 'Cihaz Mac Adresi'],
  ['UNIVIEW', 'Cihaz Mac Adresi'],
  ['HIKVISION', 'Modül Seri No'],
  [null, 'Modül Seri No'],
])('a recorder by %s shows its %s', (vendor, label) => {
  const rows = recorderRows(device({ module_serial: '7' }, { vendor }), texts);
  // The family's rows follow the common ones, so the recorder's serial is the last row.
  expect(rows.at(-1)).toEqual({ label, value: '7' });
});

test('zones are listed by partition and numbered across all partitions', () => {
  // The keys are written out of order on purpose: numeric keys are read in ascending order, so the
  // partitions come as 2, 3, 10 and the zones of partition 2 as 3, 11.
  const panel = device({
    partitions: {
      10: { name: '', zones: { 2: { name: 'Depo', hardware_type: 'UNUSED' } } },
      2: { name: 'Ev', zones: { 11: { name: 'Salon' }, 3: { name: 'Kapı', hardware_type: 'FIRE' } } },
      3: null,
    },
  });
  // Partition 2 gives the numbers 1 and 2, partition 3 is null and gives no zone, and partition 10
  // goes on with 3. Its empty name becomes a dash. The kind is undefined both for a missing
  // hardware type and for `UNUSED`.
  expect(zones(panel)).toMatchObject([
    { number: 1, kind: 'Yangın Alarmı', name: 'Kapı', place: 'Ev' },
    { number: 2, kind: undefined, name: 'Salon', place: 'Ev' },
    { number: 3, kind: undefined, name: 'Depo', place: '-' },
  ]);
  expect(partitions(panel).map(({ text, place }) => [text, place])).toEqual([
    ['2 Bölge', '2. Bölüm'],
    ['0 Bölge', '3. Bölüm'],
    ['1 Bölge', '10. Bölüm'],
  ]);
});

test('only discs in use are listed, whether that is stored as a number or a boolean', () => {
  const disks = {
    1: { id: 1, is_active: 1 },
    2: { id: 2, is_active: 0 },
    3: { id: 3, is_active: true },
    4: null,
  };
  // Disc 2 is inactive and disc 4 is null, so both are left out, and the others keep their own
  // ids.
  expect(discs(device({ disks }), texts).map(({ name }) => name)).toEqual(['1. Disk', '3. Disk']);
});

test.each([
  null,
  { io: null, panel_users: null, partitions: null, channels: null, disks: null, ports: null },
])('a device with the configuration %j has no parts', (config) => {
  // The accessories stand outside the configuration, so they are set to null separately.
  const bare = device(config, { accessories: null });
  for (const rows of [outputs, users, partitions, zones, sensors, channels, discs, ports])
    expect(rows(bare, texts)).toEqual([]);
});
