/*
 * Checks that `timeOfEntry` adds three hours to a log time, here across midnight: 22:30 becomes
 * 01:30.
 */
import { toDateTimeParts } from '@/core/dates';
import { timeOfEntry } from './notifications';

test('a log entry from the late evening in UTC is shown on the next day', () => {
  const entry = { timestamp: '2023-05-01T22:30:00.000', level: 'info', source: 1 } as const;
  expect(toDateTimeParts(timeOfEntry(entry)).dateAndTime).toBe('02.05.2023 - 01:30');
});
