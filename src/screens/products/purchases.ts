import { creatingOnce } from '@/core/backend/creatingOnce';
import {
  _addSubscriptionPackageDevice,
  _customerAddDigitalPackage,
  _customerAddExtensionPackage,
  _getCustomerDigitalPackages,
} from '@/core/backend/packages';
import type { Device } from '@/core/backend/records';
import { idOf, mapData, notSent, rows, type ServiceResult } from '@/core/backend/results';
import { observable } from '@/core/observable';
import type { ChosenPackageParams } from './data';

/** `unlinked` are the devices that couldn't be linked to the bought package. */
type Bought = { unlinked: Device[] };
export type Buy = (params: ChosenPackageParams) => Promise<ServiceResult<Bought>>;

const withoutDevices = (purchase: Promise<ServiceResult>) => mapData(purchase, () => ({ unlinked: [] }));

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

/** The ids of the customer's purchases of the chosen package. */
async function purchasesOf({ customerId, selectedSubscriptionPackage }: ChosenPackageParams['data']) {
  const held = await rows(_getCustomerDigitalPackages({ customerId }));
  return held
    ?.filter(({ digitalProductPackage }) => digitalProductPackage?.id === selectedSubscriptionPackage.id)
    .map(({ id }) => id);
}

/** What the steps of a working-time product have to remember, by the id of the package. */
export const newPurchases = () => ({
  buyOnce: creatingOnce(),
  /** The devices that are already linked to the package. */
  linked: observable<Partial<Record<string, Device[]>>>({}),
});

export type Purchases = ReturnType<typeof newPurchases>;

/** Buys the product only once, however often it is called, and links the devices that aren't linked yet. */
export const buyWorkingTime: Buy = async ({ data, purchases: { buyOnce, linked } }) => {
  const { selectedSubscriptionPackage: pack, describedDevices = [] } = data;
  // Any purchase of the package that isn't among these is the one that is made here.
  let earlier: string[] | undefined;

  const purchase = await buyOnce(pack.id, {
    content: '',
    send: async () => {
      earlier = await purchasesOf(data);
      return earlier ? idOf(buyDigital(data)) : { ...notSent, unanswered: 'safeCreation' };
    },
    search: async () =>
      (await purchasesOf(data))?.filter((id) => !earlier!.includes(id)).map((id) => ({ id, content: '' })),
    onFound: async ({ id }) => ({ status: 'succeed', data: id }),
  });
  if (purchase.status === 'failed') return purchase;

  const known = linked.get()[pack.id] ?? [];
  const succeeded = await Promise.all(
    describedDevices.map(
      async ({ id: deviceId }) =>
        known.some(({ id }) => id === deviceId) ||
        (await _addSubscriptionPackageDevice({ deviceId, packageId: purchase.data })).status === 'succeed',
    ),
  );
  linked.set({ ...linked.get(), [pack.id]: describedDevices.filter((_, index) => succeeded[index]) });
  return { status: 'succeed', data: { unlinked: describedDevices.filter((_, index) => !succeeded[index]) } };
};
