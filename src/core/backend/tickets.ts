/*
 * Reads technical-service tickets and takes them from opening through planning to being resolved
 * or cancelled. Lists build a condition and go through `tickets`, while one ticket is fetched by
 * its id. Opening a ticket and acting on it go through `counted`, which is tied to
 * `ticketChanges`; a message raises that counter itself. The remaining functions look up what
 * belongs to a ticket: the signals of its device, the staff and the devices of a premise.
 */
import { increase, observable } from '@/core/observable';
import { tessaron } from './client';
import { countedBy } from './counted';
import { between, holds, newest, page, query, under } from './query';
import type { Customer, Device } from './records';
import { call, type QueryResult, type RecordResult } from './results';
import { signals } from './signals';

/** In the order in which they are offered as a filter. */
export const ticketStatuses = ['APPROVED', 'NEW', 'PLANNED', 'CANCELLED', 'CLOSED', 'RESOLVED'] as const;
export const ticketCategories = ['SERVICE', 'INSTALLATION', 'EXPLORATION'] as const;

/**
 * Derived from the list, so a status added there is at once part of the type. This needs the `as
 * const`: without it the type would be any string.
 */
export type TicketStatus = (typeof ticketStatuses)[number];
export type TicketCategory = (typeof ticketCategories)[number];

type Person = { id: string; name?: string };

/** `type` is the writer's side. A message that was just sent has no id yet. */
export type TicketMessage = {
  id: string | null;
  createdAt?: string;
  message?: string;
  senderId?: string;
  name?: string;
  type?: 'INTEGRATOR' | 'CUSTOMER';
};

/** A technical-service ticket. Its customer, premise and device are copies from the day it was opened. */
export type TicketRecord = {
  id: string;
  ticketId?: string;
  status?: TicketStatus;
  category?: TicketCategory;
  description?: string;
  deviceTypes?: string[];
  assignee?: Person;
  messages?: TicketMessage[];
  created?: { at?: string; by?: Person };
  planned?: { at?: string; by?: Person; visit?: { start?: string; end?: string } };
  resolved?: { at?: string };
  device?: {
    id: string;
    name?: string;
    type?: string;
    vendor?: string;
    model?: string;
    serial?: string;
    config?: { module?: string; module_serial?: string };
  };
  premise?: {
    id: string;
    name?: string;
    type?: string;
    address?: {
      name?: string;
      city?: string;
      district?: string;
      lat?: number;
      lng?: number;
      country?: { name?: string };
    };
  };
  customer?: Pick<Customer, 'id' | 'name' | 'ownerId' | 'integratorId'> & {
    owner?: { phoneNumber?: string };
  };
  createdAt?: string;
};

/**
 * Adds neither an order nor a page. A caller that needs them passes them, as `_getTickets` does.
 */
const tickets = (rest: Parameters<typeof query>[2]) =>
  query<QueryResult<TicketRecord>>('TICKET', 'TICKET', rest);

export type TicketQueryFilter = {
  page?: number;
  statusesFilter?: TicketStatus[];
  demandTypesFilter?: TicketCategory[];
  startDate?: string;
  finishDate?: string;
};

export function _getTickets(filter: TicketQueryFilter = {}) {
  const { page: number = 1, statusesFilter = [], demandTypesFilter = [], startDate, finishDate } = filter;
  // Spreading `false` adds nothing, so an empty filter leaves its key out instead of asking for a
  // value from an empty list. With `statusesFilter` ['NEW'] and no demand types, the condition has
  // `status` but no `category`.
  const where = {
    ...(statusesFilter.length > 0 && { status: { in: statusesFilter } }),
    ...(demandTypesFilter.length > 0 && { category: { in: demandTypesFilter } }),
    ...between(startDate, finishDate),
  };
  // Without any filter the request has no `where` key at all, not an empty one.
  return tickets({ ...newest, ...page(number), ...(Object.keys(where).length > 0 && { where }) });
}

export const _getServices = ({ customerId }: { customerId: string }) =>
  tickets({ where: { customer: holds(customerId) } });

export const _getPremiseServices = ({ premiseId }: { premiseId: string }) =>
  tickets({ where: { premise: holds(premiseId) } });

/**
 * Both conditions must hold, so an APPROVED ticket of the premise is left out too.
 */
export const _getPremiseServicesNewAndPlanned = ({ premiseId }: { premiseId: string }) =>
  tickets({ where: { AND: [{ status: { in: ['NEW', 'PLANNED'] } }, { premise: holds(premiseId) }] } });

/**
 * The device alone isn't enough: its tickets that name another customer are left out.
 */
export const _getServiceHistory = ({ deviceId, customerId }: { deviceId: string; customerId: string }) =>
  tickets({ where: { customer: holds(customerId), device: holds(deviceId) } });

export const _getServiceDetail = ({ ticketId }: { ticketId: string }) =>
  call<RecordResult<TicketRecord>>(() => tessaron.get(`/tickets/${ticketId}`));

/**
 * Besides the common fields the body needs either the id of a device or a list with exactly one
 * device type.
 */
export type TicketCreateBody = {
  status: 'NEW';
  premise: { id: string };
  customer: { id: string };
  category: TicketCategory;
  description: string;
} & ({ device: { id: string } } | { deviceTypes: [string] });

/** Increases with every change of a ticket that this application makes or finds. */
export const ticketChanges = observable(0);
/**
 * Wraps the promise of a call, so the request is already made through `call` when this gets it.
 */
const counted = countedBy(ticketChanges);

export const _addService = (body: TicketCreateBody) =>
  counted(call<RecordResult<TicketRecord>>(() => tessaron.post('/tickets', body), { creates: true }));

/**
 * The action is the last part of the path: 'plan' for ticket 'a1' posts to /tickets/a1/plan. Every
 * action sent from here is counted, so its callers must not raise `ticketChanges` themselves.
 */
const act = (ticketId: string, action: 'plan' | 'resolve' | 'cancel', body: object) =>
  counted(call(() => tessaron.post(`/tickets/${ticketId}/${action}`, body)));

/** Only the start of a visit is planned. The same time is sent as its end. */
export const _saveService = (plan: { ticketId: string; startDate: string; assigneeId: string }) =>
  act(plan.ticketId, 'plan', {
    startDate: plan.startDate,
    endDate: plan.startDate,
    assigneeId: plan.assigneeId,
  });
export const _resolveService = ({ ticketId, reason }: { ticketId: string; reason: string }) =>
  act(ticketId, 'resolve', { reason });
export const _cancelDemand = ({ ticketId, reason }: { ticketId: string; reason: string }) =>
  act(ticketId, 'cancel', { reason });

/**
 * No list shows messages, so a failed one makes no list stale. One that has arrived counts as a change: a ticket that was
 * requested earlier lacks it.
 */
export async function _sendMessage({ ticketId, message }: { ticketId: string; message: string }) {
  const send = () => tessaron.post(`/tickets/${ticketId}/message`, { message });
  const result = await call(send, { creates: true });
  // Raised here and not through `counted`, because the outcome has to be known first. The caller
  // gets the result either way and has to check its status.
  if (result.status === 'succeed') increase(ticketChanges);
  return result;
}

type TicketSignalQueryFilter = {
  page: number;
  deviceId: string;
  startDate?: string;
  finishDate?: string;
  signalTypes: string[];
};

/**
 * The chosen types are alternatives to each other, but the device, the category and the period
 * must hold as well. ['A', 'B'] becomes an `OR` of two clauses; with an empty list the `OR` is
 * left out and signals of all types match.
 */
export const _getTicketSignals = (filter: TicketSignalQueryFilter) =>
  signals(
    filter.page,
    {
      device: { is: { id: filter.deviceId } },
      category: 'HARDWARE',
      ...between(filter.startDate, filter.finishDate),
      ...(filter.signalTypes.length > 0 && { OR: filter.signalTypes.map((type) => ({ type })) }),
    },
    { report: false },
  );

/**
 * Not the function of the same name in staff.ts: this one asks for no page and doesn't include the
 * roles, as only a person's id and name are expected.
 */
export const _getEmployees = () =>
  query<QueryResult<Person>>('QORDA', 'USER', { ...newest, where: { type: 'INTEGRATOR' } });

/** The newest first: a ticket is often opened for a device that was just installed. */
export const _getTicketDevices = ({ customerId, premiseId }: { customerId: string; premiseId: string }) =>
  query<QueryResult<Device>>('QORDA', 'DEVICE', {
    ...under(customerId, premiseId),
    skip: 0,
    ...newest,
    include: { premise: { include: { address: true } } },
  });
