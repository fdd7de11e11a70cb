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
import { buyAddon, buyDigitalProduct, buyWorkingTime, type Buy } from './purchases';

export type Product = {
  svg: ComponentType<IconProps>;
  /** Where its own steps begin. */
  routeName: RouteName;
  /** The customer's package says how many of them there can be. */
  limited?: true;
  load: () => Promise<ServiceResult<QueryResult<ProductPackage>>>;
  /** The devices that its packages are for: every one, or those that the package names. */
  devices?: 'all' | 'named';
  /** Its packages can be narrowed down by these devices. */
  filtered?: true;
  texts: (types: ReturnType<typeof productTypes>) => ReturnType<typeof textsOf>;
  /** What follows on the choice of a package. */
  next: RouteName;
  /** What the summary shows above and below the package. */
  Above?: ComponentType<{ data: ProductWizardData }>;
  Below?: ComponentType<{ data: ProductWizardData }>;
  buy: Buy;
  /** A refusal is headed by the backend's own reason. */
  saysWhy?: true;
  /** Without an answer the next press looks for what was bought, and says so. */
  looksAgain?: true;
};

/** What can be sold, a row a kind. */
export const products = {
  DMC: {
    svg: DMCSvg,
    routeName: 'ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter',
    limited: true,
    load: _getDmcSubscriptionPackages,
    devices: 'named',
    filtered: true,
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
    texts: ({ ScreenCustomerSubscriptionsKorvaneProductsScenario: texts }) =>
      textsOf(
        texts.ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages,
        texts.ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary,
        'scenarioPackage',
      ),
    next: 'ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary',
    buy: buyDigitalProduct,
    saysWhy: true,
  },

  CLOUD_RECORDING: {
    svg: CloudStorageSvg,
    routeName: 'ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages',
    load: _getCloudSubscriptionPackages,
    devices: 'all',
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
    texts: ({ ScreenCustomerSubscriptionsKorvaneProductsWorkingTime: texts }) =>
      textsOf(
        texts.ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages,
        texts.ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary,
        'workingTimePackage',
      ),
    next: 'ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing',
    buy: buyWorkingTime,
    looksAgain: true,
  },
} satisfies Record<string, Product>;

/** Makes something of every row, such as the screen that a kind has of its own. */
export const ofEachProduct = <Made>(make: (product: Product) => Made) =>
  Object.fromEntries(Object.entries(products).map(([type, product]) => [type, make(product)])) as Record<
    keyof typeof products,
    Made
  >;

/** The kinds by their type. One that can't be sold yet is only shown. */
export const allProductTypes: Partial<Record<string, Product | { svg: Product['svg'] }>> = {
  ...products,
  ALARM_VERIFICATION: { svg: AlarmVerificationSvg },
};
