import type { TicketMessage } from '@/core/backend/tickets';
import { toDateTimeParts } from '@/core/dates';

export type MessageRow = TicketMessage & { time: string; day?: string };

/** The messages as they are shown, oldest first. Only the first one of each day has a `day`. */
export function conversation(messages: TicketMessage[]): MessageRow[] {
  const dayOf = (message?: TicketMessage) => message && toDateTimeParts(message.createdAt).date;
  return messages.map((message, index) => {
    const { date, time } = toDateTimeParts(message.createdAt);
    return { ...message, time, day: date === dayOf(messages[index - 1]) ? undefined : date };
  });
}
