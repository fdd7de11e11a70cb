import type { Watch } from '@/components/loading/useLoad';
import {
  _getCustomerDeviceSubscriptions,
  _getCustomerDigitalPackages,
  _getCustomerExtensionPackages,
  _getCustomerKorvaneSubscription,
  type CustomerPackage,
} from '@/core/backend/packages';
import { rows } from '@/core/backend/results';

/** The kinds of packages that a customer can have, in the order of the screen. */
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
  /** Undefined if it couldn't be loaded. */
  data?: CustomerPackage[];
};

/** Leaves out empty kinds, but not those that couldn't be loaded: the user might buy such a package twice. */
export async function loadSubscriptions(
  customerId: string,
  watch: Watch,
): Promise<CustomerPackageSection[] | undefined> {
  const held = await Promise.all(
    kinds.map(async ({ title, packageKey, load }) => ({
      title,
      packageKey,
      data: await rows(watch(load({ customerId }))),
    })),
  );
  if (held.every(({ data }) => !data)) return undefined;
  return held.filter(({ data }) => data?.length !== 0);
}

/** A cancelled package stays active until its end, but is shown as cancelled. */
export const paymentStatus = ({ status, cancelled }: CustomerPackage) =>
  cancelled && (status === 'ACTIVE' || status === 'PENDING') ? 'CANCEL' : status;
