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

/** The request body, or nothing while a required field is missing. An exploration names a device type, not a device. */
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
