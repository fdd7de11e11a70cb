/*
 * Signs staff in and out, and turns a bearer token into the user and company that the other routes
 * work with. Login and refresh open a session in the backend, and `signedIn` finds it again by its
 * token. Logout and refresh delete the session, after which its token is refused.
 */
import { embed } from '../data/query';
import { notFound, Refusal } from '../data/refusal';
import { password } from '../seeds/accounts';
import { nothing, single, type Call, type OpenRoutes, type Routes } from './route';

const refusedToken = () => new Refusal(401, 'Session expired', 'Oturum süresi doldu');

/**
 * Customers are in the same table, so the type is checked too: a customer's address is answered as
 * not found.
 */
const staffByMail = ({ db }: Call, email: unknown) => {
  const found = [...db.table('USER').values()].find(
    (user) => user.type === 'INTEGRATOR' && user.email === email,
  );
  if (!found) throw notFound();
  return found;
};

/**
 * The user is read anew on each call, so deleting a user ends their access even while the session
 * is still stored. A missing session, an expired one and a deleted user get the same refusal.
 */
export function signedIn(call: Call) {
  const session = call.backend.state.sessions.get(call.token);
  const user = session && !session.expired && call.db.table('USER').get(session.userId);
  if (!user) throw refusedToken();
  return { user, company: user.integratorId as string };
}

export const openSessionRoutes: OpenRoutes = {
  'POST /users/login': (call) => {
    const user = staffByMail(call, call.body?.email);
    // The address was looked up first, so an unknown one is answered with "not found" and a wrong
    // password with 401.
    if (call.body.password !== password) {
      throw new Refusal(401, 'credentials_not_valid', 'E-posta adresi veya şifre hatalı');
    }
    return { token: call.backend.openSession(user.id) };
  },

  // An expired token can still be exchanged for a new one, once, unless its user was deleted.
  'GET /users/refresh-token': ({ backend, db, token }) => {
    const session = backend.state.sessions.get(token);
    if (!session || !db.table('USER').has(session.userId)) throw refusedToken();
    // A second exchange of the same token finds no session and is refused.
    backend.state.sessions.delete(token);
    return { token: backend.openSession(session.userId) };
  },

  'POST /users/reset-password': (call) => {
    staffByMail(call, call.body?.email);
    return nothing;
  },
};

export const sessionRoutes: Routes = {
  'GET /users/me': ({ db, user }) =>
    single(embed(db, 'USER', user, { roles: { include: { role: true } }, integrator: true, country: true })),

  'PUT /users/logout': ({ backend, token }) => {
    backend.state.sessions.delete(token);
    return nothing;
  },

  'POST /userdevice': ({ db, body, user, company }) =>
    single(db.insert('PUSHDEVICE', { ...body, userId: user.id, integratorId: company })),
};
