/*
 * Checks what the device form offers and asks for: the fields, brands and models of a panel by its
 * communication module, the screen that a device opens in, and the wizard's list of types.
 */
import { deviceForm } from '@/texts/sections';
import { tr } from '@/texts/tr/table';
import {
  getIntrusionDeviceBrands,
  getIntrusionDeviceModels,
  getRequiredFields,
} from './communicationModules';
import { askedFields, deviceDetailsStackFor, offeredDeviceTypes } from './deviceTypes';

test('the fields of a panel depend on its communication module', () => {
  const asked = (module?: string) => getRequiredFields(module).map(({ key }) => key);
  // The stored code has no entry of its own, so this also checks that it is looked up as TOLVEX.
  expect(asked('TOLVEX_DTMF')).toEqual([
    'communicationModuleSerial',
    'deviceBrand',
    'deviceModel',
    'partition',
  ]);
  expect(asked('GATEWAY')).toEqual([
    'korvaneGateway',
    'deviceBrand',
    'deviceModel',
    'panelEngineeringPasword',
  ]);
  // EMPTY is the picker's entry for no choice. It counts as an unknown module.
  expect([asked('EMPTY'), asked(), getIntrusionDeviceBrands('EMPTY')]).toEqual([[], [], []]);
});

// BOSCH has five models, but GATEWAY brings its own list with three of them and none for DSC.
// Without a module the full list applies.
test.each([
  [{ brand: 'BOSCH', communicationMethod: 'DRAVEL' }, 5],
  [{ brand: 'BOSCH', communicationMethod: 'GATEWAY' }, 3],
  [{ brand: 'DSC', communicationMethod: 'GATEWAY' }, 0],
  [{ brand: 'DSC' }, 5],
  [{}, 0],
])('%j offers %i models', (panel, count) => {
  expect(getIntrusionDeviceModels(panel)).toHaveLength(count);
});

// The type is matched by exact case, so 'nvr' gets the default screen.
test.each([
  ['INTRUSION', 'ScreenDeviceDetailsStack'],
  ['NVR', 'ScreenDeviceNVRDetailsStack'],
  ['nvr', 'ScreenDeviceDetailsStack'],
  ['IOT', 'ScreenDeviceIOTDetailsStack'],
  [undefined, 'ScreenDeviceDetailsStack'],
])('a device of type %s opens in %s', (type, stack) => {
  expect(deviceDetailsStackFor(type)).toBe(stack);
});

test('the wizard lists allowed types first and asks only for the fields of the chosen type', () => {
  const labels = deviceForm(tr).ScreenDeviceFormGeneralInfo.deviceTypes;
  const offered = offeredDeviceTypes(labels, ['NVR', 'IPC', 'GATEWAY']);
  // Parentheses mark disabled types. IPC comes before NVR although it was allowed after it, and
  // GATEWAY isn't offered even though it is allowed.
  expect(offered.map(({ value, disabled }) => (disabled ? `(${value})` : value)).join(' ')).toBe(
    'IPC NVR (INTRUSION) (SMART_PANEL) (MOBILE_TRACKING) (FIRE) (NETWORK_SWITCH) (KORVANE_BRIDGE)',
  );
  expect(['', 'MOBILE_TRACKING', 'SMART_PANEL'].map(askedFields)).toEqual([
    ['deviceName', 'serialNo'],
    ['serialNo'],
    [],
  ]);
});
