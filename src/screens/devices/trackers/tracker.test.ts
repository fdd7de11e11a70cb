import { vehicleTitle } from './tracker';

jest.mock('@/platform/language', () => ({ deviceLanguageTag: () => 'en-GB' }));

test('a driver has Turkish capitals on an English page too', () => {
  expect(vehicleTitle({ alias: '34 ABC 12', driverInfo: 'Direksiyoncu' })).toBe('34 ABC 12 - DİREKSİYONCU');
});
