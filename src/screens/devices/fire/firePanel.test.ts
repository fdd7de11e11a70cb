/*
 * Checks how loops and detectors are edited, how they are turned into the stored config, and how a
 * gateway is found by its serial. The tests share one panel with loops 1 and 3 in use and three
 * detectors. They can do so because each edit returns new records and leaves the shared ones as
 * they were.
 */
import { buildConfig, gatewayChoices, gatewayOf } from './firePanel';
import {
  deleteLoop,
  detectorsOf,
  freeAddresses,
  getModelLoopNumbers,
  saveDetector,
  saveLoop,
  usedLoops,
  type FireDetectorEntry,
} from './loops';

const detector = (loopNo: number, detectorNo: number): FireDetectorEntry => ({
  loopNo,
  detectorNo,
  detectorName: 'Kazan',
  detectorType: 'flasher-siren',
  areaId: 'a1',
  areaName: 'Mutfak',
});

/**
 * Loop 3 is saved before loop 1 on purpose: the tests expect loops in the order of their numbers,
 * which integer keys give.
 */
const panel = [3, 1].reduce(
  (loops, value) => saveLoop(loops, { value, name: `Kat ${value}` }),
  getModelLoopNumbers('Juno-Net'),
);
/**
 * The arrow function is needed: `reduce` also passes an index, which `saveDetector` would take for
 * the stored detector.
 */
const filled = [detector(3, 7), detector(1, 125), detector(1, 9)].reduce(
  (loops, each) => saveDetector(loops, each),
  panel,
);

const places = (loops: typeof panel) =>
  detectorsOf(loops).map(({ loopNo, detectorNo }) => [loopNo, detectorNo]);

test('a panel is stored with every place of its loops, also the empty ones', () => {
  const data = {
    deviceType: 'FIRE',
    deviceName: 'Yangın',
    serialNo: '77',
    premiseId: 'p',
    customerId: 'c',
    deviceBrand: 'GLOBAL',
    deviceModel: 'Juno-Net',
    devicePanelNumber: '012',
    deviceCommunicationModule: 'M1',
    deviceCommunicationModuleName: 'Santral',
    selectedGatewayId: 'g',
    loops: filled,
  };
  const { loops, ...rest } = buildConfig(data);
  expect(rest).toEqual({
    module_serial: 'M1',
    number_of_loops: 2,
    panel_no: '012',
    capacity: 125,
    module: 'GATEWAY',
  });
  expect(loops.map(({ name, loop_no, detectors }) => [name, loop_no, detectors.length])).toEqual([
    ['Kat 1', 1, 125],
    ['Kat 3', 3, 125],
  ]);
  const state = { pollution_level: '50', status: 'dedector_normal' };
  // Address 125 is the last element, at index 124, and its empty neighbour shows what a free place
  // looks like.
  expect(loops[0].detectors.slice(-2)).toEqual([
    { ...state, area_id: '', area_name: '', name: '', type: 'empty', is_enable: '', detector_no: 124 },
    {
      ...state,
      area_id: 'a1',
      area_name: 'Mutfak',
      name: 'Kazan',
      type: 'flasher-siren',
      is_enable: 'enable',
      detector_no: 125,
    },
  ]);
});

test('deleting a loop deletes its detectors, and giving it another number leaves them at the old number', () => {
  expect(places(filled)).toEqual([
    [1, 9],
    [1, 125],
    [3, 7],
  ]);
  const again = { value: 1, name: 'Yeni' };
  // Using the number again doesn't bring back the detectors at 9 and 125, because deleting emptied
  // the loop.
  expect(places(saveLoop(deleteLoop(filled, again), again))).toEqual([[3, 7]]);

  const moved = saveLoop(filled, { value: 2, name: 'Kat 1' }, filled[1]);
  expect(usedLoops(moved).map(({ value, name }) => [value, name])).toEqual([
    [2, 'Kat 1'],
    [3, 'Kat 3'],
  ]);
  // The detectors of loop 1 still exist, but `places` sees only loops in use.
  expect(places(moved)).toEqual([[3, 7]]);
  // Naming loop 1 again makes them visible. Loop 2 stays in use but holds nothing, so the lists
  // are equal.
  expect(places(saveLoop(moved, again))).toEqual(places(filled));
});

test('a detector that moves frees its old address, and its own address is offered first only in its own loop', () => {
  const stored = filled[3].detectors[7];
  expect(places(saveDetector(filled, { ...stored, loopNo: 1 }, stored)).at(0)).toEqual([1, 7]);
  // Still three: without `stored`, the detector would also remain at address 7 of loop 3 and make
  // four.
  expect(places(saveDetector(filled, { ...stored, loopNo: 1 }, stored))).toHaveLength(3);
  expect(freeAddresses(filled[3], stored).slice(0, 3)).toEqual([7, 1, 2]);
  // The detector is from loop 3, so its 7 isn't put in front here. The slice starts at index 7 and
  // skips 9, which is taken.
  expect(freeAddresses(filled[1], stored).slice(7, 9)).toEqual([8, 10]);
});

test('if gateways have the same serial, the newest gives the id, and the newest with a name gives the name', () => {
  const serial = { config: { module_serial: 'M1' } };
  // Newest first. One has no config, one no name and one no serial, so only two can be chosen.
  const gateways = [
    { id: 'new' },
    { id: 'unnamed', ...serial },
    { id: 'second', name: 'Depo', ...serial },
    { id: 'third', name: 'Eski', ...serial },
    { id: 'silent', name: 'Yedek', config: {} },
  ];
  expect(gatewayChoices(gateways).map(({ label }) => label)).toEqual(['Depo', 'Eski']);
  expect(gatewayOf(gateways, 'M1')).toEqual({
    deviceCommunicationModuleName: 'Depo',
    selectedGatewayId: 'unnamed',
  });
});
