/*
 * Checks the texts and day limits that the date helpers make, using dates built from local parts.
 */
import { endOfDay, epochToHumanDate, startOfDay, toDateTimeParts, toFiveMinuteParts } from './dates';

test('parts are padded and follow the local clock; midnight is 00', () => {
  // Months count from 0, so 2 is March and shows as 03.
  const parts = toDateTimeParts(new Date(2023, 2, 5, 0, 7));
  expect(parts).toMatchObject({ date: '05.03.2023', time: '00:07', dateAndTime: '05.03.2023 - 00:07' });
});

test.each([
  [3, '09:00'],
  [5, '09:05'],
  [59, '09:55'],
])('minute %i counts as %s', (minute, time) => {
  expect(toFiveMinuteParts(new Date(2023, 2, 5, 9, minute)).time).toBe(time);
});

test('a day goes from its first to its last moment, whatever time the picker attached', () => {
  const picked = new Date(2023, 2, 5, 15, 42);
  expect(endOfDay(picked).getTime() - startOfDay(picked).getTime()).toBe(24 * 3600 * 1000 - 1);
  // The helpers must work on copies; otherwise the hour would now be 0 or 23.
  expect(picked.getHours()).toBe(15);
});

test('a missing time is returned unchanged', () => {
  expect([epochToHumanDate(0), epochToHumanDate()]).toEqual([0, undefined]);
});
