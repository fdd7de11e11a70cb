/*
 * Inserts service tickets whose contents follow from their number, so that status, category,
 * device, technician and messages vary in a fixed pattern. `seedTickets` counts down through the
 * ages and uses each age as the ticket's number; `addTicket` builds one ticket with everything
 * nested in it. The devices, premises, customers and their owners must already be in the database,
 * because a ticket is built from their rows.
 */
import { ticketCopies } from '../data/copies';
import { recordId, type Database, type Row } from '../data/database';
import type { Clock } from './clock';
import type { Company } from './companies';

const statuses = ['NEW', 'PLANNED', 'APPROVED', 'RESOLVED', 'CLOSED', 'CANCELLED'];
const categories = ['SERVICE', 'INSTALLATION', 'EXPLORATION'];

/**
 * Seven texts against six statuses: a pair of text and status returns only after 42 tickets.
 */
const descriptions = [
  'Panel gece yarısından beri arıza sesi veriyor.',
  'The camera at the back door has no picture.',
  'Yeni taşındığımız kat için ek sensör istiyoruz.',
  'Kayıt cihazı geçen haftanın görüntülerini bulamıyor.',
  '',
  'Please move the keypad next to the new entrance.',
  'Siren çalıyor ama telefona bildirim gelmiyor.',
];

const talk = [
  ['CUSTOMER', 'Merhaba, ne zaman gelebilirsiniz?'],
  ['INTEGRATOR', 'Yarın öğleden sonra uygun musunuz?'],
  ['CUSTOMER', 'Evet, 14:00 sonrası evdeyim.'],
  ['INTEGRATOR', 'Perfect, see you then.'],
];

const ticketCount = 45;
/** Today's tickets fill more than one page. */
const ofToday = 24;

const nameOf = ({ id, name }: Row) => ({ id, name });

/**
 * Rounds down to the full hour and lasts 80 minutes: 14:37 gives a visit from 14:00 to 15:20.
 */
function visitAt(time: string | number) {
  const start = new Date(time).setMinutes(0, 0, 0);
  return { start: new Date(start).toISOString(), end: new Date(start + 80 * 60_000).toISOString() };
}

/**
 * `time` must be a date that `Date.parse` understands, and the integrator must have at least one
 * device: with none, the remainder below is NaN and there is no device to read.
 */
export function addTicket(db: Database, company: Company, number: number, time: string) {
  const devices = db.rows('DEVICE', company.integrator.id);
  // A time between the creation of the ticket (`share` 0) and now (1).
  const after = (share: number) =>
    new Date(Date.parse(time) + share * (Date.now() - Date.parse(time))).toISOString();
  const status = statuses[number % statuses.length];
  // Changes once per round of statuses, so 18 numbers in a row cover each pair of the two. Number
  // 7 is 'PLANNED' (7 % 6 = 1) and 'INSTALLATION' (1 % 3 = 1).
  const category = categories[Math.floor(number / statuses.length) % categories.length];
  const device = devices[(number * 5) % devices.length];
  const premise = db.table('PREMISE').get(device.premiseId)!;
  const customer = db.table('CUSTOMER').get(premise.customerId)!;
  const technician = company.staff[number % company.staff.length];
  // Relies on the order of `statuses`. 'RESOLVED' has reached 'PLANNED' and 'APPROVED' but not
  // 'CLOSED'. 'CANCELLED' comes last and would count as past every step, so it is excluded first.
  const reached = (step: string) =>
    status !== 'CANCELLED' && statuses.indexOf(status) >= statuses.indexOf(step);

  db.insert('TICKET', {
    ticketId: recordId(`ticket ${number}`).slice(0, 8).toUpperCase(),
    status,
    category,
    description: descriptions[number % descriptions.length],
    deviceTypes: category === 'EXPLORATION' ? [device.type] : null,
    signal: null,
    // A plan can lose its technician when that person leaves the company.
    assignee: reached('PLANNED') && number !== 7 ? nameOf(technician) : null,
    messages:
      number % 3 === 2
        ? null
        : talk.slice(0, number % 5).map(([type, message], index) => {
            const sender = type === 'CUSTOMER' ? db.table('USER').get(customer.ownerId)! : technician;
            // At most four messages, so the last one falls at 4/6 of the time up to now.
            const createdAt = after((index + 1) / 6);
            return {
              id: recordId(`message ${number} ${index}`),
              createdAt,
              message,
              senderId: sender.id,
              name: sender.name,
              type,
            };
          }),
    created: { at: time, by: nameOf(number % 2 ? technician : customer), requested_date: null },
    planned: reached('PLANNED')
      ? {
          at: after(0.2),
          by: nameOf(company.staff[0]),
          visit: visitAt(status === 'PLANNED' ? Date.now() + 24 * 3_600_000 : after(0.5)),
        }
      : null,
    approved: reached('APPROVED') ? { at: after(0.4) } : null,
    resolved: reached('RESOLVED') ? { at: after(0.6) } : null,
    closed: reached('CLOSED') ? { at: after(0.8) } : null,
    cancelled: status === 'CANCELLED' ? { at: after(0.5) } : null,
    ...(category !== 'EXPLORATION' && { device: ticketCopies.device(device) }),
    premise: ticketCopies.premise(db, premise),
    customer: ticketCopies.customer(db, customer),
    distributor: { id: company.distributorId },
    integrator: { id: company.integrator.id },
    createdAt: time,
  });
}

export function seedTickets(db: Database, company: Company, clock: Clock) {
  // Inserted oldest first, so that a query that forgets `orderBy` gets a visibly wrong list.
  for (let age = ticketCount - 1; age >= 0; age--) {
    const day = clock.ago(age - ofToday + 1, age % 5);
    // Ages 0 to 23 are spread over today by shares from 1/25 to 24/25. Older ones go back from
    // `clock.ago(1, 4)` at age 24 to `clock.ago(21, 4)` at age 44.
    addTicket(db, company, age, age < ofToday ? clock.today((age + 1) / (ofToday + 1)) : day);
  }
}
