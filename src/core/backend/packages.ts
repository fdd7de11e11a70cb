/*
 * Reads the packages on offer and those that customers hold, and places purchases. Reads are
 * queries to the `SUBSCRIPTION` service, and small factories such as `ofKind` and `heldBy` turn a
 * model name into a ready query function. Purchases are posted with a `connect` link to the chosen
 * package, and their results pass through `countedAsDevice`. Calls give a service result instead
 * of throwing, so callers have to look at its status.
 */
import { tessaron } from './client';
import { countedAsDevice } from './devices';
import { connect, newest, page, query } from './query';
import { call, confirmed, create, type QueryResult, type RecordResult } from './results';

/** Prices come as numbers or as texts; a package has a monthly or an annual one. */
export type Price = number | string | null;

export type PricedPackage = {
  id: string;
  name: string;
  description?: string;
  monthlyPrice?: Price;
  annualPrice?: Price;
  displayPrice?: Price;
  currency?: string;
  distributorId?: string;
  deviceTypes?: string[];
};

export type SubscriptionPackage = PricedPackage & {
  maxUser?: number;
  maxPremise?: number;
  maxDevice?: number;
  reportingPeriod?: number;
  maxDailyPush?: number;
  technicalService?: boolean;
  roleManagement?: boolean;
  addon?: boolean;
};

export type AddonKind = 'DMC' | 'IVR_CALL' | 'SMS';

/**
 * `type` is what `ofKind` filters by. A priced addon or digital product has no such field of its
 * own and gets it from the base package to which it belongs.
 */
type Kind = { id: string; name: string; description?: string; type: string };
export type BaseAddonPackage = Kind;
export type BaseDigitalProductPackage = Kind;
/**
 * `baseAddonPackage` is there only if the query asks for it by `include`, as `ofKind` and
 * `_getExtensionPackages` do.
 */
export type AddonPackage = PricedPackage & { dmcId?: string; baseAddonPackage?: BaseAddonPackage };
export type DigitalProductPackage = PricedPackage & {
  baseUnit?: number;
  baseDigitalProductPackage?: BaseDigitalProductPackage;
};
/** Made for one type of device. Its capacity counts zones, channels or ports. */
export type DevicePackage = PricedPackage & { type: string; capacity?: number };

/** A package that a customer has bought. The priced package is under the key of its kind, such as `devicePackage`. */
export type CustomerPackage = {
  id: string;
  customerId: string;
  status: string;
  cancelled?: boolean;
  paymentType?: string;
  createdAt?: string;
  deviceId?: string;
  devicePackageId?: string;
  /**
   * `heldBy` includes just one of these four, and `_getUserSubscriptionPackage` includes none, so
   * check for the key before reading a price.
   */
  subscriptionPackage?: SubscriptionPackage;
  devicePackage?: DevicePackage;
  addonPackage?: AddonPackage;
  digitalProductPackage?: DigitalProductPackage;
};

export const _getKorvaneProductsExtensions = () =>
  query<QueryResult<BaseAddonPackage>>('SUBSCRIPTION', 'BASEADDONPACKAGE');
export const _getKorvaneProductsDigitalProducts = () =>
  query<QueryResult<BaseDigitalProductPackage>>('SUBSCRIPTION', 'BASEDIGITALPRODUCTPACKAGE', newest);

/**
 * Gives a function, so nothing is sent until a screen calls it. `base` serves twice: as the
 * relation to filter by and as the one to include. For `addons('DMC')` the filter is `{
 * baseAddonPackage: { is: { type: 'DMC' } } }`, and each row also carries its base package. No
 * seller is part of the filter.
 */
const ofKind =
  <Package>(model: string, base: string, type: string) =>
  () =>
    query<QueryResult<Package>>('SUBSCRIPTION', model, {
      ...newest,
      where: { [base]: { is: { type } } },
      include: { [base]: true },
    });
const addons = (type: AddonKind) => ofKind<AddonPackage>('ADDONPACKAGE', 'baseAddonPackage', type);
const digitalProducts = (type: string) =>
  ofKind<DigitalProductPackage>('DIGITALPRODUCTPACKAGE', 'baseDigitalProductPackage', type);

export const _getDmcSubscriptionPackages = addons('DMC');
export const _getIvrSubscriptionPackages = addons('IVR_CALL');
export const _getSmsSubscriptionPackages = addons('SMS');
export const _getScenarioSubscriptionPackages = digitalProducts('SCENARIO');
export const _getCloudSubscriptionPackages = digitalProducts('CLOUD_RECORDING');
export const _getWorkingTimeSubscriptionPackages = digitalProducts('WORKING_TIME');

type Seller = { distributorId?: string; dmcId?: string };

/**
 * Without a `distributorId`, `query` throws inside `call` before anything is sent. The caller then
 * gets a failure with code 404, not the packages of every seller.
 */
export const _getSubscriptions = ({ distributorId }: Seller) =>
  query<QueryResult<SubscriptionPackage>>('SUBSCRIPTION', 'SUBSCRIPTIONPACKAGE', {
    where: { distributorId },
  });
/** The seller's packages for all types of devices. */
export const _getDevicePackages = ({ distributorId }: Seller) =>
  query<QueryResult<DevicePackage>>('SUBSCRIPTION', 'DEVICEPACKAGE', { where: { distributorId } });
/**
 * Either id is enough, as `query` drops an alternative under `OR` that has no value. With only
 * `dmcId: 'd1'` the filter becomes `OR: [{ dmcId: 'd1' }]`. With neither id the request fails
 * unsent.
 */
export const _getExtensionPackages = ({ distributorId, dmcId }: Seller) =>
  query<QueryResult<AddonPackage>>('SUBSCRIPTION', 'ADDONPACKAGE', {
    where: { OR: [{ distributorId }, { dmcId }] },
    include: { baseAddonPackage: true },
  });
export const _getDigitalPackages = ({ distributorId }: Seller) =>
  query<QueryResult<DigitalProductPackage>>('SUBSCRIPTION', 'DIGITALPRODUCTPACKAGE', {
    where: { distributorId },
  });

/**
 * `page(1, 10)` gives `skip: 0, take: 10`, so a customer with 12 packages gets the newest ten as
 * rows, while `count` tells the number of all matches. `embedded` must be a key of
 * `CustomerPackage`, so a misspelt relation doesn't compile.
 */
const heldBy =
  (model: string, embedded: keyof CustomerPackage) =>
  ({ customerId }: { customerId: string }) =>
    query<QueryResult<CustomerPackage>>('SUBSCRIPTION', model, {
      include: { [embedded]: true },
      ...newest,
      ...page(1, 10),
      where: { customerId },
    });

export const _getCustomerKorvaneSubscription = heldBy('CUSTOMERSUBSCRIPTIONPACKAGE', 'subscriptionPackage');
export const _getCustomerDeviceSubscriptions = heldBy('CUSTOMERDEVICEPACKAGE', 'devicePackage');
export const _getCustomerExtensionPackages = heldBy('CUSTOMERADDONPACKAGE', 'addonPackage');
export const _getCustomerDigitalPackages = heldBy('CUSTOMERDIGITALPRODUCTPACKAGE', 'digitalProductPackage');

/** The packages that a device has had; the newest is its present one. */
export const _getUserSubscriptionPackage = ({ deviceId }: { deviceId: string }) =>
  query<QueryResult<CustomerPackage>>('SUBSCRIPTION', 'CUSTOMERDEVICEPACKAGE', {
    ...newest,
    where: { deviceId },
  });

/**
 * `create` marks the request as not idempotent. After a lost reply the failure has `unanswered:
 * 'creation'`, and sending it again could buy the package twice.
 */
const buy = (path: string, body: object) =>
  countedAsDevice(create<RecordResult<CustomerPackage>>(path, body));
/**
 * Spread first in the body, so a field of the same name in a later spread would replace it.
 */
const pending = { paymentType: 'MONTHLY', status: 'PENDING' };

type Buyer = { customerId: string; customerName?: string };

export const _customerAddExtensionPackage = ({
  extensionPackageId,
  ...buyer
}: Buyer & { extensionPackageId: string }) =>
  buy('/customerAddonPackage', { ...pending, ...buyer, addonPackage: connect(extensionPackageId) });

/**
 * `cancelled: false` is sent only along with a device. An empty `deviceId` counts as none, and
 * both fields are then left out.
 */
export const _customerAddDigitalPackage = ({
  digitalPackageId,
  deviceId,
  ...buyer
}: Buyer & { digitalPackageId: string; deviceId?: string }) =>
  buy('/customerDigitalProductPackage', {
    ...pending,
    ...buyer,
    digitalProductPackage: connect(digitalPackageId),
    ...(deviceId && { deviceId, cancelled: false }),
  });

/** For a device that already exists. Others get their package on creation. A reply without the record confirms nothing. */
export const _addCustomerDevicePackage = ({
  devicePackageId,
  ...purchase
}: Buyer & { deviceId: string; deviceName: string; status: 'PENDING' | 'ACTIVE'; devicePackageId: string }) =>
  countedAsDevice(
    call(
      () =>
        tessaron.post('/customerDevicePackage', {
          paymentType: 'MONTHLY',
          ...purchase,
          devicePackage: connect(devicePackageId),
        }),
      {
        creates: true,
        // Stricter than the default check, which accepts a reply without data. For `{ success:
        // true, data: {} }` there are 0 keys, so the purchase fails with `unanswered: 'creation'`,
        // as it may have been stored. With `success: false` and a 2xx status it is a plain
        // refusal, and `unanswered` stays unset.
        accept: (body) => body?.success !== false && Object.keys(body?.data ?? {}).length > 0,
      },
    ),
  );

/** Ties a bought working-time product to one of the devices that it covers. */
export const _addSubscriptionPackageDevice = ({
  deviceId,
  packageId,
}: {
  deviceId: string;
  /**
   * Sent as `workSchedulePackageId`, the field's name on the device record.
   */
  packageId: string;
}) => call(() => tessaron.patch(`/devices/${deviceId}`, { workSchedulePackageId: packageId }));

export type PackageCheck = {
  customerId: string;
  type: 'PREMISE' | 'DEVICE' | 'ADDON_PACKAGE' | 'TECHNICAL_SERVICE';
};

/** Succeeds only if the backend confirms that the customer's package allows one more of this type. */
export const _getPackageInformations = (check: PackageCheck) =>
  call(() => tessaron.post('/packageCheck', check), { accept: confirmed });

// The application doesn't use the functions below yet.

type Purchase = { customerId: string; paymentType: string; packageId: string };

/**
 * `packageId` is taken out of the rest so that it reaches the backend only as a link. Unlike
 * `_customerAddExtensionPackage`, the purchase starts as active and the caller chooses the payment
 * type.
 */
export const _addExtensionPackage = ({ packageId, ...purchase }: Purchase) =>
  buy('/customerAddonPackage', { ...purchase, status: 'ACTIVE', addonPackage: connect(packageId) });

export const _addDigitalPackage = ({ packageId, ...purchase }: Purchase) =>
  buy('/customerDigitalProductPackage', {
    ...purchase,
    status: 'ACTIVE',
    digitalProductPackage: connect(packageId),
  });
