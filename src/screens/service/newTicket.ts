import type { Customer } from '@/core/backend/records';
import type { TicketCategory, TicketCreateBody } from '@/core/backend/tickets';

export type NewTicket = {
  serviceType?: TicketCategory;
  customer?: Customer;
  premiseId?: string;
  deviceId?: string;
  deviceType?: string;
  description: string;
};

/** What opens the ticket, or nothing while something is missing. An exploration asks for a kind of device, not for one. */
export function ticketBody(ticket: NewTicket): TicketCreateBody | undefined {
  const { serviceType, customer, premiseId, deviceId, deviceType, description } = ticket;
  if (!serviceType || !customer || !premiseId) return undefined;

  const body = {
    status: 'NEW',
    premise: { id: premiseId },
    customer: { id: customer.id },
    category: serviceType,
    description,
  } as const;
  if (serviceType === 'EXPLORATION') return deviceType ? { ...body, deviceTypes: [deviceType] } : undefined;
  return deviceId ? { ...body, device: { id: deviceId } } : undefined;
}
