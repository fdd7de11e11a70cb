import {
  changeOutput,
  changePartition,
  changeUser,
  changeZone,
  numbersFor,
  type PanelChange,
} from './panelParts';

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

test.each<[string, PanelChange, object | undefined]>([
  ['a new output', changeOutput({ number: '2', name: 'Zil' }), { io: { ...config.io, 2: 'Zil' } }],
  [
    'an output with another number',
    changeOutput({ number: '7', name: 'Işık' }, '3'),
    { io: { 1: 'Siren', 7: 'Işık', 20: 'Kapı' } },
  ],
  ['a number that was taken meanwhile', changeOutput({ number: '3', name: 'Zil' }), undefined],
  ['the first user', changeUser({ number: '4', name: 'Ada' }), { panel_users: { 4: 'Ada' } }],
  [
    'a zone in a partition that had none',
    changeZone({ number: '4', partition: '10', zone: window }),
    { partitions: { ...partitions, 10: { name: 'Boş', zones: { 4: window } } } },
  ],
  [
    'a zone that moves and gets another number',
    changeZone({ number: '5', partition: '1', zone: window }, '3'),
    {
      partitions: {
        ...partitions,
        1: partition('Alt', { 1: door, 2: door, 5: { ...window, bypass: true } }),
        2: { ...partitions[2], zones: {} },
      },
    },
  ],
  [
    'the number of another partition’s zone',
    changeZone({ number: '3', partition: '1', zone: door }),
    undefined,
  ],
  ['a partition that is gone', changeZone({ number: '4', partition: '7', zone: door }), undefined],
  [
    'a new partition after the highest number',
    changePartition({ name: 'Çatı', areaId: 'b' }),
    { partitions: { ...partitions, 11: { name: 'Çatı', keypad_connected_area_id: 'b', zones: {} } } },
  ],
  [
    'another name of a partition',
    changePartition({ name: 'Kat', areaId: 'b' }, '2'),
    { partitions: { ...partitions, 2: { ...partitions[2], name: 'Kat', keypad_connected_area_id: 'b' } } },
  ],
])('%s changes nothing else', (_, change, changed) => {
  const before = structuredClone(config);
  expect(change(config)).toEqual(changed && { ...config, ...changed });
  expect(config).toEqual(before);
});

test('a number can be chosen when it is free in the whole panel, or the entry’s own', () => {
  expect(numbersFor('zone', config).slice(0, 2)).toEqual(['4', '5']);
  expect(numbersFor('zone', config, '3').slice(0, 2)).toEqual(['3', '4']);
  expect(numbersFor('output', config)).toHaveLength(14);
  expect(numbersFor('user', {})).toHaveLength(256);
});
