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

/** Bought, but for some devices not in force yet. */
type Bought = { unlinked: Device[] };
export type Buy = (params: ChosenPackageParams) => Promise<ServiceResult<Bought>>;

async function whole(purchase: Promise<ServiceResult>): Promise<ServiceResult<Bought>> {
  const result = await purchase;
  return result.status === 'succeed' ? { status: 'succeed', data: { unlinked: [] } } : result;
}

export const buyAddon: Buy = ({ data: { customerId, customerName, selectedSubscriptionPackage } }) =>
  whole(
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

export const buyDigitalProduct: Buy = ({ data }) => whole(buyDigital(data));

/** Nobody knows whether it was bought, until another press has looked. */
const unanswered = (error = { message: defaultErrorText, code: 404 }): ServiceFailure => ({
  status: 'failed',
  error,
  unanswered: true,
});

/** What the customer holds of the chosen package, by id. */
async function heldOf({ customerId, selectedSubscriptionPackage }: ChosenPackageParams['data']) {
  const held = await rows(_getCustomerDigitalPackages({ customerId }));
  return held
    ?.filter(({ digitalProductPackage }) => digitalProductPackage?.id === selectedSubscriptionPackage.id)
    .map(({ id }) => id);
}

/** Buys the product, unless an earlier press did: also one whose reply got lost. */
async function buyOnce(
  data: ChosenPackageParams['data'],
  known?: Purchase,
): Promise<Purchase | ServiceFailure> {
  if (known?.id) return known;
  const held = await heldOf(data);
  if (!held) return unanswered();
  const earlier = known?.earlier ?? held;
  const found = held.find((id) => !earlier.includes(id));
  if (found) return { id: found, earlier, linked: [] };

  const result = await buyDigital(data);
  if (result.status === 'failed')
    return result.unanswered ? { earlier, linked: [], fault: result.error } : result;
  return { id: recordOf(result)?.id, earlier, linked: [] };
}

/** Buys the product once, however often it is sent, and ties those devices to it that aren't yet. */
export const buyWorkingTime: Buy = async ({ data, purchases }) => {
  const { selectedSubscriptionPackage: pack, describedDevices = [] } = data;
  const remember = (purchase: Purchase) => purchases.set({ ...purchases.get(), [pack.id]: purchase });

  const purchase = await buyOnce(data, purchases.get()[pack.id]);
  if ('status' in purchase) return purchase;
  remember(purchase);
  const { id: packageId, fault } = purchase;
  if (!packageId) return unanswered(fault);

  const tied = await Promise.all(
    describedDevices.map(
      async ({ id: deviceId }) =>
        purchase.linked.some(({ id }) => id === deviceId) ||
        (await _addSubscriptionPackageDevice({ deviceId, packageId })).status === 'succeed',
    ),
  );
  remember({ ...purchase, linked: describedDevices.filter((_, index) => tied[index]) });
  return { status: 'succeed', data: { unlinked: describedDevices.filter((_, index) => !tied[index]) } };
};
