/*
 * Reads and changes a company's staff, their roles and the permissions that roles grant. Reads go
 * through `list`, which queries newest first and names the calling function as the label, so even
 * one member or role found by id comes as a query result and not as a `RecordResult`. Changes skip
 * `list` and go to their own paths through `call` or `remove`.
 */
import { tessaron } from './client';
import { connect, newest, page, query, type Connection, type QueryRequest } from './query';
import { call, english, remove, type QueryResult, type RecordResult, type Translations } from './results';

/** `permissons` is misspelt in the backend and in every stored role. */
export type RoleBody = { name: string; permissons: string[] };
/**
 * Only the id is certain, so a reader has to expect a role without a name or permissions.
 */
export type StaffRole = { id: string } & Partial<RoleBody>;

/** A member of the company's staff. */
export type StaffUser = {
  id: string;
  name?: string;
  email?: string;
  phoneNumber?: string;
  timezone?: string;
  language?: string;
  status?: string;
  createdAt?: string;
  roles?: { roleId: string; role?: StaffRole }[];
  /** Each company has one authorized member. */
  integrator?: { authorizedId?: string };
};

/** A permission that a role can grant. `type` is its code. */
export type RolePermission = {
  id: string;
  type: string;
  name?: Translations;
  description?: Translations;
};

/**
 * What is optional in a record that was read has to be given in full when a member is saved.
 */
type StaffBody = Required<Pick<StaffUser, 'name' | 'phoneNumber' | 'timezone' | 'language' | 'status'>>;
export type StaffCreateBody = StaffBody & { email: string; roles: Connection[] };
/**
 * Without an email, unlike the body for a new member, and with the roles as plain ids instead of
 * connections.
 */
export type StaffEditBody = StaffBody & { roleIds: string[] };

/**
 * False when the record was read without its company, since a missing `authorizedId` never equals
 * an id.
 */
export const isAuthorized = ({ id, integrator }: StaffUser) => integrator?.authorizedId === id;

const list = <Row>(
  label: string,
  model: string,
  rest: Pick<QueryRequest, 'where' | 'include' | 'skip' | 'take' | 'distinct'>,
) => query<QueryResult<Row>>('QORDA', model, { ...newest, ...rest }, english(label));

/**
 * Shared by both reads of members. The nested include brings the role itself; an entry has only
 * its `roleId` otherwise.
 */
const staff = {
  where: { type: { equals: 'INTEGRATOR' } },
  include: { roles: { include: { role: true } }, integrator: true },
};

export const _getEmployees = ({ page: number }: { page: number }) =>
  list<StaffUser>('_getEmployees', 'USER', { ...staff, ...page(number, 10) });

/**
 * This `where` replaces the one from `staff` as a whole. The type has to be spread in again, or
 * the id alone would decide.
 */
export const _getEmployee = (id: string) =>
  list<StaffUser>('_getEmployee', 'USER', { ...staff, where: { ...staff.where, id } });

/** The form for a member offers only the newest roles, up to this number. */
export const mostRoles = 50;

/** The roles that the form for a member offers. */
export const _getRoles = () => list<StaffRole>('_getRoles', 'ROLE', page(1, mostRoles));

export const _getStaffRoles = (number: number) => list<StaffRole>('_getStaffRoles', 'ROLE', page(number, 10));

export const _getStaffRole = (id: string) => list<StaffRole>('_getStaffRole', 'ROLE', { where: { id } });

export const _getPermissions = () =>
  list<RolePermission>('_getPermissions', 'PERMISSION', {
    where: { type: 'INTEGRATOR' },
    distinct: ['type'],
  });

export const _addStaff = (body: StaffCreateBody) =>
  call<RecordResult<StaffUser>>(() => tessaron.post('/users', body), {
    label: '_addStaff',
    creates: true,
  });
export const _editStaff = (body: StaffEditBody, id: string) =>
  call<RecordResult<StaffUser>>(() => tessaron.patch(`/users/${id}`, body), english('_editStaff'));
export const _deleteStaff = (id: string) => remove(`/users/${id}`, english('_deleteStaff'));

/**
 * Names the new member but not the company. Members loaded earlier keep the old `authorizedId`, so
 * `isAuthorized` is right only after they are loaded again.
 */
export const _updateAuthorized = (id: string) =>
  call(
    () => tessaron.patch('/integrators/updateauthorized', { authorized: connect(id) }),
    english('_updateAuthorized'),
  );

export const _addRole = (body: RoleBody) =>
  call(() => tessaron.post('/roles', body), { label: '_addRole', creates: true });
export const _editRole = (body: RoleBody, id: string) =>
  call(() => tessaron.patch(`/roles/${id}`, body), english('_editRole'));
export const _deleteRole = (id: string) => remove(`/roles/${id}`, english('_deleteRole'));
