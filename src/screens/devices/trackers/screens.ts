/*
 * Maps the route names of the tracker flow, from the general information to the summary, to
 * functions that return their screens.
 */
import {
  ScreenDeviceMobileTrackingGeneralInfo,
  ScreenDeviceMobileTrackingSelectAccount,
  ScreenDeviceMobileTrackingSelectVehicle,
} from './accountSteps';
import {
  ScreenDeviceMobileTrackingSubscriptionPackages,
  ScreenDeviceMobileTrackingSummary,
} from './summarySteps';
import { ScreenDeviceMobileTrackingValidateInfo } from './VehicleDataStep';

/**
 * The keys are the names that the steps give as next, so a renamed key must be changed there too.
 * Each value has to be called to get the component.
 */
export const MobileTrackingFormScreens = {
  ScreenDeviceMobileTrackingGeneralInfo: () => ScreenDeviceMobileTrackingGeneralInfo,
  ScreenDeviceMobileTrackingSelectAccount: () => ScreenDeviceMobileTrackingSelectAccount,
  ScreenDeviceMobileTrackingSelectVehicle: () => ScreenDeviceMobileTrackingSelectVehicle,
  ScreenDeviceMobileTrackingValidateInfo: () => ScreenDeviceMobileTrackingValidateInfo,
  ScreenDeviceMobileTrackingSubscriptionPackages: () => ScreenDeviceMobileTrackingSubscriptionPackages,
  ScreenDeviceMobileTrackingSummary: () => ScreenDeviceMobileTrackingSummary,
};
