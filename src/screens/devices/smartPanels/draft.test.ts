/*
 * Checks that a name the installer typed is kept, and that a blank one gives way to the panel's
 * own name.
 */
import { draftOf } from './draft';

test.each([
  ['Atölye', 'Atölye'],
  [' ', 'OS4-10417'],
])('a panel that was named "%s" is stored as "%s"', (deviceName, stored) => {
  const selection = {
    deviceType: 'SMART_PANEL',
    vendor: 'OSTRA365',
    model: '4G',
    premiseId: '',
    customerId: '',
  };
  const device = { ...selection, id: '', advertising: {}, name: 'OS4-10417', deviceName };
  expect(draftOf(device, 'Ostra365').name).toBe(stored);
});
