import { createDatabase } from '../data/database';
import { createClock } from './clock';
import { seedCompanies, seedCountries } from './companies';
import { addCustomer, seedCustomers } from './customers';
import { seedDocuments } from './documents';
import { seedNewDevices } from './installed';
import { addLog, seedLogs } from './logs';
import { seedPackages } from './packages';
import { seedPremises } from './premises';
import { addSignal, seedSignals } from './signals';
import { seedPermissions, seedStaff } from './staff';
import { addTicket, seedTickets } from './tickets';

/** The records are the same at each start, but their times are relative to it. */
export function seed() {
  const db = createDatabase();
  const clock = createClock();
  seedCountries(db);
  const companies = seedCompanies(db);
  seedPackages(db, companies);
  seedPermissions(db, clock);
  for (const company of Object.values(companies)) {
    const customers = seedCustomers(db, company, company === companies.cinarli, clock);
    seedPremises(db, company, customers, clock);
    seedDocuments(db, company, customers, clock);
    seedTickets(db, company, clock);
    seedSignals(db, company, clock);
    seedNewDevices(db, company);
    seedLogs(db, company, clock);
    seedStaff(db, company, clock);
  }
  return { db, companies };
}

/** Adds one more record of a model, for tests that need long lists. */
export const addRecord = { CUSTOMER: addCustomer, TICKET: addTicket, SIGNAL: addSignal, LOG: addLog };
