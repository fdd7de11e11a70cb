import { tessaron } from './client';
import { connect, newest, page, query, type Connection, type QueryRequest } from './query';
import { call, english, remove, type QueryResult, type RecordResult, type Translations } from './results';

/** The permissions keep their spelling: the backend and every stored role have it. */
export type RoleBody = { name: string; permissons: string[] };
export type StaffRole = { id: string } & Partial<RoleBody>;

/** Somebody of the company. */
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
  /** Of all its members the company authorizes one. */
  integrator?: { authorizedId?: string };
};

/** A permission that a role may grant: its code, and what it is called in each language. */
export type RolePermission = {
  id: string;
  type: string;
  name?: Translations;
  description?: Translations;
};

type StaffBody = Required<Pick<StaffUser, 'name' | 'phoneNumber' | 'timezone' | 'language' | 'status'>>;
export type StaffCreateBody = StaffBody & { email: string; roles: Connection[] };
export type StaffEditBody = StaffBody & { roleIds: string[] };

export const isAuthorized = ({ id, integrator }: StaffUser) => integrator?.authorizedId === id;

const list = <Row>(
  label: string,
  model: string,
  rest: Pick<QueryRequest, 'where' | 'include' | 'skip' | 'take' | 'distinct'>,
) => query<QueryResult<Row>>('QORDA', model, { ...newest, ...rest }, english(label));

export const _getEmployees = ({ page: number }: { page: number }) =>
  list<StaffUser>('_getEmployees', 'USER', {
    where: { type: { equals: 'INTEGRATOR' } },
    include: { roles: { include: { role: true } }, integrator: true },
    ...page(number, 10),
  });

/** So many roles are offered at most: the newest ones. */
export const mostRoles = 50;

/** What a member can be given. */
export const _getRoles = () => list<StaffRole>('_getRoles', 'ROLE', page(1, mostRoles));

export const _getStaffRoles = (number: number) => list<StaffRole>('_getStaffRoles', 'ROLE', page(number, 10));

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
