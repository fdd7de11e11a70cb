import { randomUUID } from 'node:crypto';

import type { Row } from './database';
import { Refusal } from './refusal';

/** For each status, those from which a ticket can change to it. */
const earlierStatuses = {
  PLANNED: ['NEW', 'PLANNED'],
  APPROVED: ['PLANNED'],
  RESOLVED: ['APPROVED'],
  CLOSED: ['RESOLVED'],
  CANCELLED: ['NEW', 'PLANNED', 'APPROVED'],
};

/** Changes the status and records the step in the field named after the new status, such as `planned`. */
export function moveTicket(ticket: Row, status: keyof typeof earlierStatuses, stamp: object = {}) {
  if (!earlierStatuses[status].includes(ticket.status)) {
    throw new Refusal(409, 'The ticket is no longer in that state', 'Servis talebi artık bu durumda değil');
  }
  const at = new Date().toISOString();
  return Object.assign(ticket, { status, [status.toLowerCase()]: { at, ...stamp }, updatedAt: at });
}

export function addMessage(
  ticket: Row,
  sender: { id: string; name?: string },
  type: 'INTEGRATOR' | 'CUSTOMER',
  message: string,
) {
  const createdAt = new Date().toISOString();
  const added = { id: randomUUID(), createdAt, message, senderId: sender.id, name: sender.name, type };
  return Object.assign(ticket, { messages: [...(ticket.messages ?? []), added], updatedAt: createdAt });
}
