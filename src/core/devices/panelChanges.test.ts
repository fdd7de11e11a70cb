import {
  changeOutput,
  changePartition,
  changeUser,
  changeZone,
  changesOf,
  numbersFor,
  type PanelChange,
} from './panelChanges';

const door = { area_id: 'a', area_name: 'Giriş', hardware_type: 'MAGNETIC_CONTACT', name: 'Kapı' };
const partition = <Zones>(name: string, zones: Zones) => ({ name, keypad_connected_area_id: 'a', zones });

const config = {
  module: 'GATEWAY',
  installer_code: '1234',
  io: { 1: 'Siren', 3: 'Işık', 20: 'Kapı' },
  partitions: {
    1: partition('Alt', { 1: door, 2: door }),
    2: { ...partition('Üst', { 3: { ...door, bypass: true } }), armed: true },
    10: { name: 'Boş' },
  },
};
const { partitions } = config;
const window = { ...door, name: 'Pencere' };

test.each<[what: string, change: PanelChange, old: string | undefined, changed: object]>([
  ['a new output', changeOutput({ number: '2', name: 'Zil' }), undefined, { io: { ...config.io, 2: 'Zil' } }],
  [
    'an output with another number',
    changeOutput({ number: '7', name: 'Işık' }),
    '3',
    { io: { 1: 'Siren', 7: 'Işık', 20: 'Kapı' } },
  ],
  ['the first user', changeUser({ number: '4', name: 'Ada' }), undefined, { panel_users: { 4: 'Ada' } }],
  [
    'a zone in a partition that had none',
    changeZone({ number: '4', partition: '10', zone: window }),
    undefined,
    { partitions: { ...partitions, 10: { name: 'Boş', zones: { 4: window } } } },
  ],
  [
    'a zone that moves and gets another number',
    changeZone({ number: '5', partition: '1', zone: window }),
    '3',
    {
      partitions: {
        ...partitions,
        1: partition('Alt', { 1: door, 2: door, 5: { ...window, bypass: true } }),
        2: { ...partitions[2], zones: {} },
      },
    },
  ],
  [
    'a new partition after the highest number',
    changePartition({ name: 'Çatı', areaId: 'b' }),
    undefined,
    { partitions: { ...partitions, 11: { name: 'Çatı', keypad_connected_area_id: 'b', zones: {} } } },
  ],
  [
    'another name of a partition',
    changePartition({ name: 'Kat', areaId: 'b' }),
    '2',
    { partitions: { ...partitions, 2: { ...partitions[2], name: 'Kat', keypad_connected_area_id: 'b' } } },
  ],
])('%s changes nothing else', (_, change, old, changed) => {
  const before = structuredClone(config);
  expect(change(config, old)).toMatchObject({ config: { ...config, ...changed } });
  expect(config).toEqual(before);
});

test.each<[what: string, change: PanelChange, old: string | undefined, outdated: string | undefined]>([
  ['a number that was taken meanwhile', changeOutput({ number: '3', name: 'Zil' }), undefined, 'number'],
  [
    'the number of another partition’s zone',
    changeZone({ number: '3', partition: '1', zone: door }),
    undefined,
    'number',
  ],
  [
    'a zone’s partition that is gone',
    changeZone({ number: '4', partition: '7', zone: door }),
    '1',
    'partition',
  ],
  ['an edited partition that is gone', changePartition({ name: 'Kat', areaId: 'b' }), '7', undefined],
])('%s makes the change outdated', (_, change, old, outdated) => {
  expect(change(config, old)).toEqual({ outdated });
});

test.each<[Parameters<typeof changesOf>, PanelChange, PanelChange]>([
  [['output'], changeOutput({ number: '2', name: 'Zil' }), changeOutput({ number: '5', name: 'Zil' })],
  [
    ['output', '3'],
    changeOutput({ number: '2', name: 'Işık' }),
    changeOutput({ number: '2', name: 'Lamba' }),
  ],
  [
    ['zone'],
    changeZone({ number: '4', partition: '2', zone: window }),
    changeZone({ number: '4', partition: '1', zone: window }),
  ],
  [
    ['partition'],
    changePartition({ name: 'Çatı', areaId: 'b' }),
    changePartition({ name: 'Çatı', areaId: 'c' }),
  ],
])('%j: after a lost reply the next attempt edits the stored entry', (part, first, second) => {
  const changing = changesOf(...part);
  const stored = changing(first)(config);
  expect(changing(second)('config' in stored ? stored.config : {})).toEqual(second(config, part[1]));
});

test('an entry can keep its number or get one that is free in the whole panel', () => {
  expect(numbersFor('zone', config).slice(0, 2)).toEqual(['4', '5']);
  expect(numbersFor('zone', config, '3').slice(0, 2)).toEqual(['3', '4']);
  expect(numbersFor('output', config)).toHaveLength(14);
  expect(numbersFor('user', {})).toHaveLength(256);
});
