import {
  _addSubscriptionPackageDevice,
  _customerAddDigitalPackage,
  _customerAddExtensionPackage,
} from '@/core/backend/packages';
import type { Device } from '@/core/backend/records';
import { defaultErrorText, recordOf, type ServiceResult } from '@/core/backend/results';
import type { ChosenPackageParams } from './data';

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

/** Buys the product once, however often it is sent, and ties those devices to it that aren't yet. */
export const buyWorkingTime: Buy = async ({ data, purchases }) => {
  const { selectedSubscriptionPackage: pack, describedDevices = [] } = data;
  let purchase = purchases.get(pack.id);
  if (!purchase) {
    const result = await buyDigital(data);
    if (result.status === 'failed') return result;
    const product = recordOf(result.data);
    if (!product)
      return { status: 'failed', error: { message: defaultErrorText, code: 404 }, mayExist: true };
    purchase = { id: product.id, linked: new Set() };
    purchases.set(pack.id, purchase);
  }

  const { id: packageId, linked } = purchase;
  await Promise.all(
    describedDevices
      .filter(({ id }) => !linked.has(id))
      .map(async ({ id: deviceId }) => {
        const result = await _addSubscriptionPackageDevice({ deviceId, packageId });
        if (result.status === 'succeed') linked.add(deviceId);
      }),
  );
  return { status: 'succeed', data: { unlinked: describedDevices.filter(({ id }) => !linked.has(id)) } };
};
