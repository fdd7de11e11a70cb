/*
 * Checks how prices are worded, added up and sorted, whether they arrive as numbers, texts or
 * null.
 */
import { byMonthlyPrice, priceText, totalPrice } from './price';

const texts = { month: 'Ay', year: 'Yıl', free: 'Ücretsiz' };
const pack = (id: string, monthlyPrice: number | string | null, annualPrice?: number, currency = 'TRY') => ({
  id,
  name: id,
  monthlyPrice,
  annualPrice,
  currency,
});

test.each([
  [pack('monthly', 150), '₺ 150 / Ay'],
  [pack('as text', '149.90', undefined, 'USD'), '$ 149.9 / Ay'],
  [pack('by the year', 0, 1200), '₺ 1200 / Yıl'],
  [pack('no monthly price', null, 1200), '₺ 1200 / Yıl'],
  [pack('free', 0, 0), 'Ücretsiz'],
  [pack('other currency', 10, 0, 'CHF'), 'CHF 10 / Ay'],
])('%j costs %s', (given, price) => {
  expect(priceText(given, texts)).toBe(price);
});

test('prices are added and sorted as numbers', () => {
  const packages = [pack('c', '1000'), pack('a', '99.90'), pack('b', 149.99), pack('b2', '149.99')];
  // In cents this is 9990 + 14999 + 14999 = 39988, and the empty object adds 0. Compared as texts,
  // "1000" would sort first. `b` and `b2` cost the same, so they keep their order.
  expect(totalPrice([...packages.slice(1), {}])).toBe(399.88);
  expect(byMonthlyPrice(packages).map(({ id }) => id)).toEqual(['a', 'b', 'b2', 'c']);
});
