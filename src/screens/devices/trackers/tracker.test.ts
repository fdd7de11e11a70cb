/*
 * Checks that vehicleTitle ignores the device language when it capitalises the driver.
 */
import { vehicleTitle } from './tracker';

jest.mock('@/platform/language', () => ({ deviceLanguageTag: () => 'en-GB' }));

test('the driver’s name has Turkish capitals in the English application too', () => {
  expect(vehicleTitle({ alias: '34 ABC 12', driverInfo: 'Direksiyoncu' })).toBe('34 ABC 12 - DİREKSİYONCU');
});
