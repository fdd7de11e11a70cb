import { formatMacAddressInput, macAddressPattern, withColons } from './macAddress';

test.each([
  ['typed', 'ab', 'A', 'AB:'],
  ['typed after a deleted colon', 'AB:CDE', 'AB:CD', 'AB:CD:E'],
  ['a deleted colon', 'AB', 'AB:', 'AB'],
  ['the last digit', 'AA:BB:CC:DD:EE:FF', 'AA:BB:CC:DD:EE:F', 'AA:BB:CC:DD:EE:FF'],
  ['pasted digits', 'aabbccddeeff', '', 'AA:BB:CC:DD:EE:FF'],
  ['pasted with hyphens', 'aa-bb-cc-dd-ee-ff', '', 'AA:BB:CC:DD:EE:FF'],
  ['pasted with other marks', 'aabb.ccdd.eeff', '', 'AABB.CCDD.EEFF'],
  ['a pair deleted in the middle', '02::5e:10:00:08', '02:00:5E:10:00:08', '02::5E:10:00:08'],
  ['a digit typed there', '02:7:5E:10:00:08', '02::5E:10:00:08', '02:7:5E:10:00:08'],
  ['typed behind a gap', '02:7:5E:1', '02:7:5E:', '02:7:5E:1'],
  ['a colon typed after one that came by itself', 'AB::', 'AB:', 'AB:'],
  ['digits pasted over an address', 'aabbccddeeff', '00:11:22:33:44:55', 'AA:BB:CC:DD:EE:FF'],
])('%s', (_, text, before, shown) => {
  expect(formatMacAddressInput(text, before)).toBe(shown);
});

test('an address that was stored without colons can be edited as it is', () => {
  expect(withColons('02005e100002')).toMatch(macAddressPattern);
  expect(['02:00', 'abcde', 'ab'].map(withColons)).toEqual(['02:00', 'abc:de', 'ab']);
});
