/*
 * Describes each product of the wizard in one table, so that the shared steps need no code of
 * their own per product. An entry names the product's first route, the loader of its packages, its
 * texts, the step after the package and the function that buys it. `mapProducts` turns the table
 * into one component or value per product, and `allProductTypes` widens it for the type list. The
 * keys must match the types that the backend sends, because the type list looks products up by
 * them.
 */
import type { ComponentType } from 'react';
import {
  _getCloudSubscriptionPackages,
  _getDmcSubscriptionPackages,
  _getIvrSubscriptionPackages,
  _getScenarioSubscriptionPackages,
  _getSmsSubscriptionPackages,
  _getWorkingTimeSubscriptionPackages,
} from '@/core/backend/packages';
import type { QueryResult, ServiceResult } from '@/core/backend/results';
import type { IconProps } from '@/core/icons/icon';
import type { RouteName } from '@/core/navigation/routes';
import type { productTypes } from '@/texts/sections';
import { ChosenCamera, ChosenTrackingCenter } from './choices';
import type { ProductPackage, ProductWizardData } from './data';
import { AlarmVerificationSvg } from './pictures/AlarmVerificationSvg';
import { CloudStorageSvg } from './pictures/CloudStorageSvg';
import { DMCSvg } from './pictures/DMCSvg';
import { IVRSvg } from './pictures/IVRSvg';
import { ScenarioSvg } from './pictures/ScenarioSvg';
import { SMSSvg } from './pictures/SMSSvg';
import { WorkingTimeSvg } from './pictures/WorkingTimeSvg';
import { textsOf } from './productTexts';
import { type Buy, buyAddon, buyDigitalProduct, buyWorkingTime } from './purchases';

/**
 * The type list reads `svg`, `routeName` and `limited`; the package step reads `load`, `devices`,
 * `filtered`, `texts` and `next`. A missing optional field switches its feature off.
 */
export type Product = {
  svg: ComponentType<IconProps>;
  /** The first of the product's own steps. */
  routeName: RouteName;
  /** The customer's package limits how many can be bought. */
  limited?: true;
  /**
   * A function and not a promise, so the request starts when the package step is opened and not
   * when this module is loaded.
   */
  load: () => Promise<ServiceResult<QueryResult<ProductPackage>>>;
  /** The device types that its packages support: all, or those that each package names. */
  devices?: 'all' | 'named';
  /** The packages can be filtered by device type. */
  filtered?: true;
  /**
   * Gets the product texts in the current language and picks the sections of this product. It runs
   * on each render of the package step, so it should stay cheap and free of side effects.
   */
  texts: (types: ReturnType<typeof productTypes>) => ReturnType<typeof textsOf>;
  /** The step after the choice of a package. */
  next: RouteName;
  /** What the summary shows above and below the package. */
  Above?: ComponentType<{ data: ProductWizardData }>;
  /**
   * Gets the whole wizard data, where the product's own field may be unset, so the component has
   * to cope with that.
   */
  Below?: ComponentType<{ data: ProductWizardData }>;
  /**
   * DMC, IVR_CALL and SMS are bought as add-ons, SCENARIO and CLOUD_RECORDING as digital products,
   * and WORKING_TIME in a way of its own.
   */
  buy: Buy;
  /** The failure sheet has the backend's reason as its title. */
  reasonAsTitle?: true;
};

/** The products that can be sold. */
export const products = {
  DMC: {
    svg: DMCSvg,
    routeName: 'ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter',
    limited: true,
    load: _getDmcSubscriptionPackages,
    devices: 'named',
    filtered: true,
    // DMC is the only product with a step before its packages: its `routeName` is the choice of a
    // tracking centre, which `Above` shows again in the summary. It is also the only one with the
    // device type filter.
    texts: ({ ScreenCustomerSubscriptionsKorvaneProductsDMC: texts }) =>
      textsOf(
        texts.ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages,
        texts.ScreenCustomerSubscriptionsKorvaneProductsDMCSummary,
        'dmcPackage',
      ),
    next: 'ScreenCustomerSubscriptionsKorvaneProductsDMCSummary',
    Above: ChosenTrackingCenter,
    buy: buyAddon,
  },

  IVR_CALL: {
    svg: IVRSvg,
    routeName: 'ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages',
    limited: true,
    load: _getIvrSubscriptionPackages,
    devices: 'all',
    // Starts directly with its packages and goes from there to the summary. There is no filter,
    // since its packages support all device types.
    texts: ({ ScreenCustomerSubscriptionsKorvaneProductsIVR: texts }) =>
      textsOf(
        texts.ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages,
        texts.ScreenCustomerSubscriptionsKorvaneProductsIVRSummary,
        'ivrPackage',
      ),
    next: 'ScreenCustomerSubscriptionsKorvaneProductsIVRSummary',
    buy: buyAddon,
  },

  SMS: {
    svg: SMSSvg,
    routeName: 'ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages',
    limited: true,
    load: _getSmsSubscriptionPackages,
    devices: 'all',
    // Takes the same course as IVR_CALL, with its own loader, routes and texts.
    texts: ({ ScreenCustomerSubscriptionsKorvaneProductsSMS: texts }) =>
      textsOf(
        texts.ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages,
        texts.ScreenCustomerSubscriptionsKorvaneProductsSMSSummary,
        'smsPackage',
      ),
    next: 'ScreenCustomerSubscriptionsKorvaneProductsSMSSummary',
    buy: buyAddon,
  },

  SCENARIO: {
    svg: ScenarioSvg,
    routeName: 'ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages',
    load: _getScenarioSubscriptionPackages,
    // Has no `limited`, so the type list opens it without asking the package gate. Without
    // `devices`, the detail sheet is given no device information to show.
    texts: ({ ScreenCustomerSubscriptionsKorvaneProductsScenario: texts }) =>
      textsOf(
        texts.ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages,
        texts.ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary,
        'scenarioPackage',
      ),
    next: 'ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary',
    buy: buyDigitalProduct,
    reasonAsTitle: true,
  },

  CLOUD_RECORDING: {
    svg: CloudStorageSvg,
    routeName: 'ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages',
    load: _getCloudSubscriptionPackages,
    devices: 'all',
    // A package is followed by the step that identifies a device, not by the summary. `Below` then
    // shows the camera from `deviceInfo`.
    texts: ({ ScreenCustomerSubscriptionsKorvaneProductsCloud: texts }) =>
      textsOf(
        texts.ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages,
        texts.ScreenCustomerSubscriptionsKorvaneProductsCloudSummary,
        'digitalProductPackage',
      ),
    next: 'ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify',
    Below: ChosenCamera,
    buy: buyDigitalProduct,
  },

  WORKING_TIME: {
    svg: WorkingTimeSvg,
    routeName: 'ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages',
    load: _getWorkingTimeSubscriptionPackages,
    devices: 'named',
    // A package is followed by the describing step, which reads the package's `baseUnit` as its
    // limit and passes `describedDevices` to the summary.
    texts: ({ ScreenCustomerSubscriptionsKorvaneProductsWorkingTime: texts }) =>
      textsOf(
        texts.ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages,
        texts.ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary,
        'workingTimePackage',
      ),
    next: 'ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing',
    buy: buyWorkingTime,
  },
} satisfies Record<string, Product>;

/** Maps each product to something of its own, such as its summary screen. */
export const mapProducts = <Made>(make: (product: Product) => Made) =>
  Object.fromEntries(Object.entries(products).map(([type, product]) => [type, make(product)])) as Record<
    keyof typeof products,
    Made
  >;

/** All products by type, with those that are shown but can't be sold yet. */
export const allProductTypes: Partial<Record<string, Product | { svg: Product['svg'] }>> = {
  ...products,
  ALARM_VERIFICATION: { svg: AlarmVerificationSvg },
};
