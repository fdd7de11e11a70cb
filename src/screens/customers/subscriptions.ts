import {
  _getCustomerDeviceSubscriptions,
  _getCustomerDigitalPackages,
  _getCustomerExtensionPackages,
  _getCustomerKorvaneSubscription,
  type CustomerPackage,
} from '@/core/backend/packages';
import { rows } from '@/core/backend/results';

/** What a customer can hold, in the order in which it is shown. */
const kinds = [
  {
    title: 'korvaneSubscriptionPackage',
    packageKey: 'subscriptionPackage',
    load: _getCustomerKorvaneSubscription,
  },
  { title: 'deviceSubscriptionPackages', packageKey: 'devicePackage', load: _getCustomerDeviceSubscriptions },
  { title: 'extensionPackages', packageKey: 'addonPackage', load: _getCustomerExtensionPackages },
  { title: 'digitalPackages', packageKey: 'digitalProductPackage', load: _getCustomerDigitalPackages },
] as const;

export type CustomerPackageSection = {
  title: (typeof kinds)[number]['title'];
  packageKey: (typeof kinds)[number]['packageKey'];
  /** Missing where it couldn't be read. */
  data?: CustomerPackage[];
};

/** Every kind that the customer holds something of, or may hold: nobody must buy twice what just wasn't read. */
export async function loadSubscriptions(customerId: string): Promise<CustomerPackageSection[] | undefined> {
  const held = await Promise.all(
    kinds.map(async ({ title, packageKey, load }) => ({
      title,
      packageKey,
      data: await rows(load({ customerId })),
    })),
  );
  if (held.every(({ data }) => !data)) return undefined;
  return held.filter(({ data }) => data?.length !== 0);
}

/** A package that was cancelled runs on until it ends, but counts as cancelled. */
export const paymentStatus = ({ status, cancelled }: CustomerPackage) =>
  cancelled && (status === 'ACTIVE' || status === 'PENDING') ? 'CANCEL' : status;
