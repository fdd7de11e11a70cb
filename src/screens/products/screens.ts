/*
 * Maps the wizard's route names to functions that return screen components. Package steps and
 * summaries are looked up by product in `packageSteps` and `summaries`, while the other steps have
 * components of their own. Since the entries are functions, a lookup happens when the entry is
 * called, not when this table is built.
 */
import { packageSteps } from './packageSteps';
import { ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify } from './ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify';
import { ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter } from './ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter';
import { ScreenCustomerSubscriptionsKorvaneProductsTypes } from './ScreenCustomerSubscriptionsKorvaneProductsTypes';
import { ScreenCustomerSubscriptionsKorvaneProductsWizardFinish } from './ScreenCustomerSubscriptionsKorvaneProductsWizardFinish';
import { ScreenCustomerSubscriptionsKorvaneProductsWizardStart } from './ScreenCustomerSubscriptionsKorvaneProductsWizardStart';
import { ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing } from './ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing';
import { summaries } from './summaries';

/** The package steps and the summaries are generated from the table of products. */
export const ProductWizardScreens = {
  ScreenCustomerSubscriptionsKorvaneProductsWizardStart: () =>
    ScreenCustomerSubscriptionsKorvaneProductsWizardStart,
  // The summaries navigate here by this name as a string, so a renamed key has to be changed there
  // too.
  ScreenCustomerSubscriptionsKorvaneProductsWizardFinish: () =>
    ScreenCustomerSubscriptionsKorvaneProductsWizardFinish,
  ScreenCustomerSubscriptionsKorvaneProductsTypes: () => ScreenCustomerSubscriptionsKorvaneProductsTypes,

  ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter: () =>
    ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter,
  // Returns the component itself and must not create one: a new function on a later call would be
  // a new component type to React, which would remount the screen and lose its state.
  ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages: () => packageSteps.DMC,
  ScreenCustomerSubscriptionsKorvaneProductsDMCSummary: () => summaries.DMC,

  // The route says IVR while the product's key is `IVR_CALL`; the two are matched by hand here, as
  // are Cloud and `CLOUD_RECORDING` below.
  ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages: () => packageSteps.IVR_CALL,
  ScreenCustomerSubscriptionsKorvaneProductsIVRSummary: () => summaries.IVR_CALL,

  ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages: () => packageSteps.SMS,
  ScreenCustomerSubscriptionsKorvaneProductsSMSSummary: () => summaries.SMS,

  ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages: () => packageSteps.SCENARIO,
  ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary: () => summaries.SCENARIO,

  ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages: () => packageSteps.CLOUD_RECORDING,
  ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify: () =>
    ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify,
  ScreenCustomerSubscriptionsKorvaneProductsCloudSummary: () => summaries.CLOUD_RECORDING,

  // This product has a step between the packages and the summary. `buyWorkingTime` links the
  // `describedDevices` found in the route's data, and without them it buys the package and links
  // nothing.
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages: () => packageSteps.WORKING_TIME,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing: () =>
    ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary: () => summaries.WORKING_TIME,
};
