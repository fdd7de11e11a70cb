/*
 * Lets tests steer the sandbox from outside: reset it, prepare replies and faults, add rows, act
 * as the customer and read back what the application sent. The handlers work on the backend's
 * shared state rather than on one login, so their effects reach whoever uses the same sandbox.
 * Prepared replies and recorded requests pile up until they are deleted or replaced.
 */
import type { Script } from '../backend';
import { badRequest, notFound } from '../data/refusal';
import { addMessage, moveTicket } from '../data/tickets';
import { addRecord } from '../seeds/seed';
import { single, type Call, type OpenRoutes } from './route';

/**
 * Finds the ticket by its id alone, without naming a company, because the caller plays the
 * customer. It throws when there is none, so the routes below can use the result directly.
 */
function ticketOf({ db, params }: Call) {
  const ticket = db.table('TICKET').get(params.id);
  if (!ticket) throw notFound();
  return ticket;
}

/** For tests and developers: the application doesn't use these routes. */
export const controlRoutes: OpenRoutes = {
  'POST /reset': ({ backend }) => {
    backend.reset();
    return {};
  },

  'POST /expire': ({ backend }) => {
    // Marks the sessions as expired but leaves them in place.
    backend.state.sessions.forEach((session) => (session.expired = true));
    return {};
  },

  'POST /replies': ({ backend, body }) => {
    const { path = '' } = body.request ?? {};
    // A mistyped path fails here at once, instead of leaving a prepared reply that no request ever
    // picks up.
    if (!backend.serves(path)) throw badRequest(`the backend has no address like ${path}`);
    // The empty request and reply are defaults that the body overrides, so a test may leave out
    // either.
    backend.state.scripts.push({ request: {}, reply: {}, ...(body as Partial<Script>) });
    return {};
  },

  'DELETE /holds/:name': async ({ backend, params }) => {
    await backend.state.holds.lift(params.name);
    return {};
  },

  'DELETE /replies': ({ backend }) => {
    backend.state.scripts = [];
    return {};
  },

  'GET /requests': ({ backend, query: { path = '' } }) => {
    if (!backend.serves(path)) throw badRequest(`the backend has no address like ${path}`);
    // Matches any part of the path: /customers also finds /customers/5.
    return { requests: backend.state.requests.filter((request) => request.path.includes(path)) };
  },

  'DELETE /requests': ({ backend }) => {
    backend.state.requests = [];
    return {};
  },

  // Faults of the smart panels, and the commands that the panels received.
  'POST /panels': ({ backend, body }) => {
    backend.state.panels.fail(body);
    return {};
  },
  'GET /panels': ({ backend }) => ({
    commands: backend.state.panels.commands(),
    mishaps: backend.state.panels.mishaps(),
  }),

  // The realtime channels on which the application waits for a device's report.
  'POST /realtime/publish': ({ backend, body: { channel, data } }) => {
    backend.realtime.publish(channel, data);
    return {};
  },
  'POST /realtime/expire': ({ backend }) => {
    backend.realtime.expire();
    return {};
  },
  'GET /realtime': ({ backend }) => ({ heard: backend.realtime.heard() }),

  // The customer's side of a ticket.
  'POST /tickets/:id/approve': (call) => single(moveTicket(ticketOf(call), 'APPROVED')),
  'POST /tickets/:id/message': (call) => {
    const ticket = ticketOf(call);
    // The message is signed by the customer's owner. If that user no longer exists, the name stays
    // undefined and the message is added all the same.
    const { ownerId: id } = ticket.customer;
    const name = call.db.table('USER').get(id)?.name;
    return single(addMessage(ticket, { id, name }, 'CUSTOMER', call.body.message));
  },

  'POST /rows': ({ db, backend, body: { model, count } }) => {
    const add = addRecord[model as keyof typeof addRecord];
    if (!add) throw badRequest(`records can be added for ${Object.keys(addRecord).join(', ')}`);
    // The added records are newer than all others, and the last one is the newest.
    const now = Date.now();
    // For a count of 3, the rows are dated 3, 2 and 1 milliseconds before now: each has its own
    // time, in rising order, and none lies in the future.
    for (let number = 0; number < count; number++) {
      add(db, backend.state.companies.cinarli, number, new Date(now - (count - number)).toISOString());
    }
    return {};
  },
};
