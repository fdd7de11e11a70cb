import { lookFor } from '@/core/backend/lookFor';
import {
  _addSubscriptionPackageDevice,
  _customerAddDigitalPackage,
  _customerAddExtensionPackage,
  _getCustomerDigitalPackages,
} from '@/core/backend/packages';
import type { Device } from '@/core/backend/records';
import {
  defaultErrorText,
  recordOf,
  rows,
  type ServiceFailure,
  type ServiceResult,
} from '@/core/backend/results';
import type { ChosenPackageParams, Purchase } from './data';

/** `unlinked` are the devices that couldn't be linked to the bought package. */
type Bought = { unlinked: Device[] };
export type Buy = (params: ChosenPackageParams) => Promise<ServiceResult<Bought>>;

async function withoutDevices(purchase: Promise<ServiceResult>): Promise<ServiceResult<Bought>> {
  const result = await purchase;
  return result.status === 'succeed' ? { status: 'succeed', data: { unlinked: [] } } : result;
}

export const buyAddon: Buy = ({ data: { customerId, customerName, selectedSubscriptionPackage } }) =>
  withoutDevices(
    _customerAddExtensionPackage({
      customerId,
      customerName,
      extensionPackageId: selectedSubscriptionPackage.id,
    }),
  );

const buyDigital = ({
  customerId,
  customerName,
  selectedSubscriptionPackage,
  deviceInfo,
}: ChosenPackageParams['data']) =>
  _customerAddDigitalPackage({
    customerId,
    customerName,
    digitalPackageId: selectedSubscriptionPackage.id,
    deviceId: deviceInfo?.id,
  });

export const buyDigitalProduct: Buy = ({ data }) => withoutDevices(buyDigital(data));

/** The product may have been bought: only the next attempt finds out. */
const unanswered = (error = { message: defaultErrorText, code: 404 }): ServiceFailure => ({
  status: 'failed',
  error,
  unanswered: true,
  mayExist: true,
  retryIsSafe: true,
});

/** The ids of the customer's purchases of the chosen package. */
async function purchasesOf({ customerId, selectedSubscriptionPackage }: ChosenPackageParams['data']) {
  const held = await rows(_getCustomerDigitalPackages({ customerId }));
  return held
    ?.filter(({ digitalProductPackage }) => digitalProductPackage?.id === selectedSubscriptionPackage.id)
    .map(({ id }) => id);
}

/** Buys the product unless an earlier attempt has, even one whose reply was lost. */
async function buyOnce(
  data: ChosenPackageParams['data'],
  known?: Purchase,
): Promise<Purchase | ServiceFailure> {
  if (known?.id) return known;
  const earlier = known?.earlier ?? (await purchasesOf(data));
  if (!earlier) return unanswered();
  if (known) {
    const isNew = (id: string) => !earlier.includes(id);
    const held = await lookFor(
      () => purchasesOf(data),
      (ids) => ids.some(isNew),
    );
    if (!held) return unanswered();
    const found = held.find(isNew);
    if (found) return { id: found, earlier, linked: [] };
  }

  const result = await buyDigital(data);
  if (result.status === 'failed')
    return result.unanswered ? { earlier, linked: [], fault: result.error } : result;
  return { id: recordOf(result)?.id, earlier, linked: [] };
}

/** Buys the product only once, however often it is called, and links the devices that aren't linked yet. */
export const buyWorkingTime: Buy = async ({ data, purchases }) => {
  const { selectedSubscriptionPackage: pack, describedDevices = [] } = data;
  const remember = (purchase: Purchase) => purchases.set({ ...purchases.get(), [pack.id]: purchase });

  const purchase = await buyOnce(data, purchases.get()[pack.id]);
  if ('status' in purchase) return purchase;
  remember(purchase);
  const { id: packageId, fault } = purchase;
  if (!packageId) return unanswered(fault);

  const linked = await Promise.all(
    describedDevices.map(
      async ({ id: deviceId }) =>
        purchase.linked.some(({ id }) => id === deviceId) ||
        (await _addSubscriptionPackageDevice({ deviceId, packageId })).status === 'succeed',
    ),
  );
  remember({ ...purchase, linked: describedDevices.filter((_, index) => linked[index]) });
  return { status: 'succeed', data: { unlinked: describedDevices.filter((_, index) => !linked[index]) } };
};
