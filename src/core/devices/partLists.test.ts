import { nextNumber, removeAndRenumber, storedList } from './partLists';

const list = (...numbers: number[]) =>
  Object.fromEntries(numbers.map((no) => [no, { no, name: `entry ${no}` }]));

test.each([
  [[], 1],
  [[1, 2], 3],
  [[1, 3], 4],
  [[2, 3, 4], 5],
  [[1, 2, 10], 4],
])('a new entry after %j gets the number %i', (numbers, next) => {
  expect(nextNumber(list(...numbers))).toBe(next);
});

test('the entries behind a removed one move up in the order of their numbers', () => {
  expect(removeAndRenumber(list(1, 2, 4, 10), 2, 'no')).toEqual({
    1: { no: 1, name: 'entry 1' },
    2: { no: 2, name: 'entry 4' },
    3: { no: 3, name: 'entry 10' },
  });
});

test('in a stored list a null entry becomes a new one; a null list becomes empty', () => {
  const template = (id: number) => ({ id, name: `new ${id}` });
  const stored = { 1: null, 2: { name: 'Kasa' } as { id: number; name: string } };
  expect(storedList(stored, template)).toEqual({ 1: template(1), 2: { id: 2, name: 'Kasa' } });
  expect(storedList(null, template)).toEqual({});
});
