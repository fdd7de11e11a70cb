/*
 * Checks which signal types are offered for the chosen device types, and how types shared by
 * several devices are merged.
 */
import { signalTypes, signalTypesOf } from './signalTypes';

/**
 * INTRUSION comes first in the table and reports 30 types, so the first 30 merged rows are its
 * own.
 */
const intrusion = signalTypes.slice(0, 30).map(({ value }) => value);
/**
 * In the order of the merged list, where INTRUSION placed battery_low first, not in SMART_PANEL's
 * own order.
 */
const smartPanel = ['battery_low', 'ac_fail', 'ac_restore'];

test.each([
  { chosen: ['SMART_PANEL'], offered: smartPanel },
  { chosen: ['IPC'], offered: ['communication_trouble', 'motion', 'clip_ready', 'export_record'] },
  {
    chosen: ['SMART_PANEL', 'INTRUSION'],
    offered: [...smartPanel, ...intrusion.filter((type) => !smartPanel.includes(type))],
  },
  { chosen: ['INTRUSION', 'SMART_PANEL'], offered: intrusion },
  { chosen: ['FIRE', 'IOT'], offered: [] },
])('$chosen offer each signal type once, in the order of the devices', ({ chosen, offered }) => {
  expect(signalTypesOf(chosen).map(({ value }) => value)).toEqual(offered);
});

test('a signal type of several device types is listed once, with its first label', () => {
  // 30 from INTRUSION, 8 more from NVR and 2 more from IPC; SMART_PANEL adds no new one.
  expect(signalTypes).toHaveLength(40);
  expect(signalTypes[2]).toEqual({
    value: 'battery_low',
    label: 'Batarya Zayıf',
    deviceTypes: ['INTRUSION', 'SMART_PANEL'],
  });
});
