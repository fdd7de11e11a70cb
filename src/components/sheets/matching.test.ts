/*
 * Searches three fixed labels to check that Turkish and English letters match and outer spaces
 * don't count.
 */
import { matching } from './matching';

test.each([
  ['ip', ['IP Modülü']],
  ['istanbul', ['İstanbul']],
  ['IŞIK', ['Işık']],
  [' MODÜLÜ ', ['IP Modülü']],
])('"%s" finds %j', (query, found) => {
  const choices = ['IP Modülü', 'İstanbul', 'Işık'].map((label) => ({ label }));
  expect(matching(choices, query).map(({ label }) => label)).toEqual(found);
});
