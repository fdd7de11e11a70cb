/*
 * Manages a company's staff, their roles and the authorized user of the integrator. A role is tied
 * to a user by a USERROLE row with both ids, so the handlers keep that table in step: `giveRoles`
 * replaces a user's rows, and deleting a user or a role removes the rows that point to it first.
 * Users are returned through `staffMember`, with their roles embedded.
 */
import type { Database, Row } from '../data/database';
import { embed } from '../data/query';
import { Refusal } from '../data/refusal';
import { write } from '../data/write';
import { nothing, single, type Routes, type UserCall } from './route';

const rolesOf = (db: Database, user: Row) =>
  [...db.table('USERROLE').values()].filter(({ userId }) => userId === user.id);

/**
 * Replaces the whole set of roles, so an empty list leaves the user with none. The roles are
 * looked up before any row is deleted: one bad id throws while the old roles are still in place.
 */
function giveRoles({ db, company }: UserCall, user: Row, roleIds: string[]) {
  const roles = roleIds.map((id) => db.find('ROLE', id, company));
  rolesOf(db, user).forEach(({ id }) => db.table('USERROLE').delete(id));
  roles.forEach(({ id }) => db.insert('USERROLE', { userId: user.id, roleId: id }));
}

const staffMember = (db: Database, user: Row) =>
  single(embed(db, 'USER', user, { roles: { include: { role: true } }, integrator: true }));

export const staffRoutes: Routes = {
  'POST /users': (call) => {
    const { db, company, body } = call;
    const { roles = [], ...fields } = body;
    // The address must be unused among the users of all companies, customers included, since login
    // finds a user by address alone.
    if ([...db.table('USER').values()].some(({ email }) => email === fields.email)) {
      throw new Refusal(409, 'This e-mail address is already in use', 'Bu e-posta adresi zaten kullanılıyor');
    }
    // `type` follows the spread, so a request can't set another one.
    const user = write(db, company, 'USER', undefined, { ...fields, type: 'INTEGRATOR' });
    giveRoles(
      call,
      user,
      roles.map(({ connect }: { connect: { id: string } }) => connect.id),
    );
    return staffMember(db, user);
  },

  'PATCH /users/:id': (call) => {
    const { db, company, body, params } = call;
    const { roleIds, ...fields } = body;
    const user = write(db, company, 'USER', db.find('USER', params.id, company), fields);
    // Without `roleIds` the roles stay; an empty array is truthy and removes them all.
    if (roleIds) giveRoles(call, user, roleIds);
    return staffMember(db, user);
  },

  'DELETE /users/:id': ({ db, company, params }) => {
    const user = db.find('USER', params.id, company);
    rolesOf(db, user).forEach(({ id }) => db.table('USERROLE').delete(id));
    db.table('USER').delete(user.id);
    return nothing;
  },

  'DELETE /roles/:id': ({ db, company, params }) => {
    const role = db.find('ROLE', params.id, company);
    for (const { id, roleId } of db.table('USERROLE').values()) {
      if (roleId === role.id) db.table('USERROLE').delete(id);
    }
    db.table('ROLE').delete(role.id);
    return nothing;
  },

  'PATCH /integrators/updateauthorized': ({ db, company, body }) => {
    const { id } = db.find('USER', body.authorized.connect.id, company);
    return single(Object.assign(db.find('INTEGRATOR', company, company), { authorizedId: id }));
  },
};
