/*
 * Opens tickets and carries them through planning, resolving, cancelling and messages. A new
 * ticket holds what `ticketCopies` makes of its customer, premise and device. The later routes
 * find the ticket by id and company and leave the change of status to `moveTicket`, which gets the
 * acting user's id and name from `by`.
 */
import { ticketCopies } from '../data/copies';
import { recordId } from '../data/database';
import { badRequest } from '../data/refusal';
import { addMessage, moveTicket } from '../data/tickets';
import { single, type Routes, type UserCall } from './route';

const ticketOf = ({ db, params, company }: UserCall) => db.find('TICKET', params.id, company);
const by = ({ user }: UserCall) => ({ id: user.id, name: user.name });

export const ticketRoutes: Routes = {
  'POST /tickets': (call) => {
    const { db, company, user, body } = call;
    const customer = db.find('CUSTOMER', body.customer.id, company);
    const premise = db.find('PREMISE', body.premise.id, company);
    const device = body.device && db.find('DEVICE', body.device.id, company);
    // The lookups show that each record belongs to the company; these two checks add that the
    // records belong together.
    if (premise.customerId !== customer.id) throw badRequest('the premise is another customer’s');
    if (device && device.premiseId !== premise.id) throw badRequest('the device is at another premise');

    // Stages that the ticket hasn't reached are present as `null`, but a ticket without a device
    // has no `device` key.
    const ticket = db.insert('TICKET', {
      status: 'NEW',
      category: body.category,
      description: body.description,
      deviceTypes: body.deviceTypes ?? null,
      signal: null,
      assignee: null,
      messages: null,
      created: { at: new Date().toISOString(), by: by(call), requested_date: null },
      planned: null,
      approved: null,
      resolved: null,
      closed: null,
      cancelled: null,
      ...(device && { device: ticketCopies.device(device) }),
      premise: ticketCopies.premise(db, premise),
      customer: ticketCopies.customer(db, customer),
      distributor: { id: user.distributorId },
      integrator: { id: company },
    });
    // The number is the first eight characters of a value derived from the id, in upper case, so
    // it can be set only after `insert` has given the ticket its id.
    ticket.ticketId = recordId(ticket.id).slice(0, 8).toUpperCase();
    return single(ticket);
  },

  'POST /tickets/:id/plan': (call) => {
    const { startDate, endDate, assigneeId } = call.body;
    // An unknown assignee throws here, before the ticket has moved.
    const { id, name } = call.db.find('USER', assigneeId, call.company);
    const visit = { start: startDate, end: endDate };
    // `moveTicket` runs before the assignment, so a refused move leaves the assignee as it was.
    return single(
      Object.assign(moveTicket(ticketOf(call), 'PLANNED', { by: by(call), visit }), {
        assignee: { id, name },
      }),
    );
  },

  'POST /tickets/:id/resolve': (call) =>
    single(moveTicket(ticketOf(call), 'RESOLVED', { by: by(call), reason: call.body.reason })),

  'POST /tickets/:id/cancel': (call) =>
    single(moveTicket(ticketOf(call), 'CANCELLED', { by: by(call), reason: call.body.reason })),

  'POST /tickets/:id/message': (call) =>
    single(addMessage(ticketOf(call), by(call), 'INTEGRATOR', call.body.message)),
};
