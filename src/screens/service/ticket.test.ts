/*
 * Tests the logic behind the ticket pages on plain values, without rendering anything or calling a
 * backend.
 */
import type { TicketMessage } from '@/core/backend/tickets';
import { conversation } from './conversation';
import { ticketBody, type NewTicket } from './newTicket';
import { visitStart } from './visitStart';

const place = { customer: { id: 'c', name: 'C' }, premiseId: 'p', description: '' };
/**
 * The part of the body that is the same for each complete ticket; a case adds only its category
 * and device fields.
 */
const sent = { status: 'NEW', customer: { id: 'c' }, premise: { id: 'p' }, description: '' };

test.each<[string, Partial<NewTicket>, object | undefined]>([
  [
    'names its device',
    { serviceType: 'SERVICE', deviceId: 'd' },
    { category: 'SERVICE', device: { id: 'd' } },
  ],
  [
    'names the device type for an exploration, not the device chosen before',
    { serviceType: 'EXPLORATION', deviceId: 'd', deviceType: 'NVR' },
    { category: 'EXPLORATION', deviceTypes: ['NVR'] },
  ],
  ['needs a service type', { deviceId: 'd', deviceType: 'NVR' }, undefined],
  ['needs a device for an installation', { serviceType: 'INSTALLATION', deviceType: 'NVR' }, undefined],
  ['needs a device type for an exploration', { serviceType: 'EXPLORATION', deviceId: 'd' }, undefined],
])('a new ticket %s', (_, chosen, rest) => {
  // For a case that expects no body, `rest &&` keeps the expectation undefined instead of turning
  // it into `sent`.
  expect(ticketBody({ ...place, ...chosen })).toEqual(rest && { ...sent, ...rest });
});

test('only the first message of each day shows the date', () => {
  // Months count from 0, so 3 is April. The last two times are one minute apart but on different
  // days.
  const times = [new Date(2022, 3, 6, 9, 5), new Date(2022, 3, 6, 23, 59), new Date(2022, 3, 7, 0, 0)];
  const messages = times.map((at) => ({ createdAt: at.toISOString() }) as TicketMessage);
  expect(conversation(messages).map(({ day, time }) => [day, time])).toEqual([
    ['06.04.2022', '09:05'],
    [undefined, '23:59'],
    ['07.04.2022', '00:00'],
  ]);
});

test('a visit keeps its day when only the hour is picked', () => {
  // The seconds stay at 15, as only hours and minutes are taken from the picked time.
  const planned = new Date(2024, 5, 3, 9, 30, 15);
  expect(visitStart(planned, new Date(2026, 0, 1, 14, 5))).toEqual(new Date(2024, 5, 3, 14, 5, 15));
});
