import { formatMacAddressInput, macAddressPattern, withColons } from './macAddress';

test.each([
  ['typed', 'ab', 'A', 'AB:'],
  ['typed after a deleted colon', 'AB:CDE', 'AB:CD', 'AB:CD:E'],
  ['a deleted colon', 'AB', 'AB:', 'AB'],
  ['the last digit', 'AA:BB:CC:DD:EE:FF', 'AA:BB:CC:DD:EE:F', 'AA:BB:CC:DD:EE:FF'],
  ['the last digit behind a doubled colon', 'AA::BB:CC:DD:EE:FF', 'AA:BB:CC:DD:EE:F', 'AA:BB:CC:DD:EE:FF'],
  ['pasted digits', 'aabbccddeeff', '', 'AA:BB:CC:DD:EE:FF'],
  ['pasted with hyphens', 'aa-bb-cc-dd-ee-ff', '', 'AA:BB:CC:DD:EE:FF'],
  ['pasted with other separators', 'aabb.ccdd.eeff', '', 'AABB.CCDD.EEFF'],
  ['a pair deleted in the middle', '02::5e:10:00:08', '02:00:5E:10:00:08', '02::5E:10:00:08'],
  ['a digit typed into the empty pair', '02:7:5E:10:00:08', '02::5E:10:00:08', '02:7:5E:10:00:08'],
  ['typed after an incomplete pair', '02:7:5E:1', '02:7:5E:', '02:7:5E:1'],
  ['a colon typed after an inserted one', 'AB::', 'AB:', 'AB:'],
  ['digits pasted over an address', 'aabbccddeeff', '00:11:22:33:44:55', 'AA:BB:CC:DD:EE:FF'],
  ['a digit too many', '02:00:5E:10:00:081', '02:00:5E:10:00:08', '02:00:5E:10:00:08'],
  ['a colon deleted in a whole address', '02:005E:10:00:08', '02:00:5E:10:00:08', '02:005E:10:00:08'],
])('%s', (_, text, before, shown) => {
  expect(formatMacAddressInput(text, before)).toBe(shown);
});

// A phone's field ignores the formatted text if the user has already pressed another key.
test.each([1, 2, 3, 4, 5, 12, 20])('typed on a phone that shows the formatted text every %d keys', (keys) => {
  for (const address of ['02005e1000aa', '02:00:5e:10:00:aa']) {
    let [field, shown] = ['', ''];
    [...address].forEach((key, index) => {
      field += key;
      shown = formatMacAddressInput(field, shown);
      if (index % keys === keys - 1) field = shown;
    });
    expect(shown).toBe('02:00:5E:10:00:AA');
  }
});

test('an address that was stored without colons gets them for editing', () => {
  expect(withColons('02005e100002')).toMatch(macAddressPattern);
  expect(['02:00', 'abcde', 'ab'].map(withColons)).toEqual(['02:00', 'abc:de', 'ab']);
});
