/*
 * Reads an integrator's billing addresses, newest first and ten at most, each joined with its
 * country and integrator records, so that one request gives both the address and the company's
 * details.
 */
import { newest, page, query } from './query';
import type { Address } from './records';
import { english, type QueryResult } from './results';

/** A company's billing address. The company itself is in `integrator`. */
export type BillingAddress = Partial<Address> & {
  integrator?: { name?: string; title?: string; email?: string; phoneNumber?: string };
};

export const _getAccountInfo = (integratorId?: string) =>
  query<QueryResult<BillingAddress>>(
    'QORDA',
    'ADDRESS',
    {
      ...page(1, 10),
      where: { integratorId, type: 'BILLING' },
      ...newest,
      include: { country: true, integrator: true },
    },
    english('_getAccountInfo'),
  );
