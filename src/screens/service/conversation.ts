import type { TicketMessage } from '@/core/backend/tickets';
import { toDateTimeParts } from '@/core/dates';

export type MessageRow = TicketMessage & { time: string; day?: string };

/** The messages as they are shown, from the oldest on. The first one of a day carries the day. */
export function conversation(messages: TicketMessage[]): MessageRow[] {
  const dayOf = (message?: TicketMessage) => message && toDateTimeParts(message.createdAt).date;
  return messages.map((message, index) => {
    const { date, time } = toDateTimeParts(message.createdAt);
    return { ...message, time, day: date === dayOf(messages[index - 1]) ? undefined : date };
  });
}
