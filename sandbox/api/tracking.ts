/*
 * Links a customer to a tracking account and lists the vehicles of that account. The token route
 * has to come first: it stores the e-mail address under the customer's id, and `get_mobiles` reads
 * it back to find the holder.
 */
import { notFound } from '../data/refusal';
import { vehicles } from '../seeds/vehicles';
import type { Routes, UserCall } from './route';

/** Every customer has an account at the tracking provider, under the e-mail address of the owner. */
const holderOf = ({ db }: UserCall, email?: string) => {
  const owner = [...db.table('USER').values()].find(
    (user) => user.type === 'CUSTOMER' && user.email === email,
  );
  return owner && [...db.table('CUSTOMER').values()].find(({ ownerId }) => ownerId === owner.id);
};

export const trackingRoutes: Routes = {
  'POST /integration/meridex/get_user_token': (call) => {
    const { email, customer_id } = call.body;
    const { id } = call.db.find('CUSTOMER', customer_id, call.company);
    if (!holderOf(call, email)) throw notFound();
    // Stored only after a holder was found, so an unknown address leaves an earlier link in place.
    call.backend.state.trackingAccounts.set(id, email);
    return { result: { token: 'sandbox' } };
  },

  'POST /integration/meridex/get_mobiles': (call) => {
    const { id } = call.db.find('CUSTOMER', call.body.customer_id, call.company);
    const holder = holderOf(call, call.backend.state.trackingAccounts.get(id));
    // Without a holder, or with one of another type, the list is empty and no error is raised.
    return { result: holder?.type === 'CORPORATE' ? vehicles : [] };
  },
};
