/*
 * Reads and changes customers through the backend client. Deleting, adding and editing pass
 * through `counted`, which raises `customerChanges` once the result is known, so observers can
 * tell that a list they hold may be outdated. Reads leave the count alone.
 */
import { observable } from '@/core/observable';
import { log } from '@/core/reporting/log';
import { SessionStore } from '@/core/session/session';
import { tessaron } from './client';
import { countedBy } from './counted';
import { newest, page, query } from './query';
import type { Customer } from './records';
import { call, create, remove, type QueryResult, type RecordResult } from './results';

/**
 * `page` is renamed to `number` because the imported `page` function is needed in the body.
 * Without a name, the spread adds no `where`; with one, the search ignores case and is limited to
 * the user's integrator.
 */
export const _getCustomersFromQuery = ({ name, page: number = 1 }: { name?: string; page?: number } = {}) =>
  query<QueryResult<Customer>>('QORDA', 'CUSTOMER', {
    ...page(number),
    ...newest,
    include: { owner: true },
    ...(name && {
      where: {
        integratorId: SessionStore.getUser().integratorId,
        name: { contains: name, mode: 'insensitive' },
      },
    }),
  });

export const _getCustomerDetails = (customerId: string) =>
  call<RecordResult<Customer>>(() => tessaron.get(`/customers/${customerId}`));

/** Increases with every customer that is added, edited or deleted. */
export const customerChanges = observable(0);
const counted = countedBy(customerChanges);

export const _deleteCustomer = ({ customerId }: { customerId: string }) =>
  counted(remove(`/customers/${customerId}`));

export const _addCustomerWithSubscription = ({ payload }: { payload: object }) =>
  counted(create<RecordResult<Customer>>('/customers', payload));

export const _editCustomer = ({ payload, customerId }: { payload: object; customerId: string }) =>
  counted(call(() => tessaron.patch(`/customers/${customerId}`, payload)));

// The application doesn't use the functions below yet.

/** Gives the bare reply body, or an empty list if the request is refused. */
export async function _getCustomers(keyword?: string) {
  // The `await` inside this block is needed: a promise returned without it would reject past the
  // `catch`.
  try {
    // Encoding keeps a keyword in one parameter: "A&B" becomes `?keyword=A%26B`.
    const search = keyword ? `?keyword=${encodeURIComponent(keyword)}` : '';
    return (await tessaron.get(`/accounts${search}`))?.data;
  } catch (error) {
    log('An Error Occured when _getCustomers => ', error);
    return [];
  }
}

/** Gives the bare reply and rejects when the backend refuses. */
export const _setCustomer = ({ customer }: { customer: object }) => tessaron.post('/customers', customer);

/**
 * Sends the same request as `_editCustomer`, but doesn't raise `customerChanges`.
 */
export const _updateCustomer = ({
  customerId,
  customerPayload,
}: {
  customerId: string;
  customerPayload: object;
}) => call(() => tessaron.patch(`/customers/${customerId}`, customerPayload));

/**
 * Changes the owner's user record, not the customer.
 */
export const _updateCustomerOwner = ({
  customerInfo,
  payload,
}: {
  customerInfo: { ownerId: string };
  payload: object;
}) => call(() => tessaron.patch(`/users/${customerInfo.ownerId}`, payload));
