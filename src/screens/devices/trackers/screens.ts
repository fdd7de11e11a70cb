import {
  ScreenDeviceMobileTrackingGeneralInfo,
  ScreenDeviceMobileTrackingSelectAccount,
  ScreenDeviceMobileTrackingSelectVehicle,
} from './accountSteps';
import {
  ScreenDeviceMobileTrackingSubscriptionPackages,
  ScreenDeviceMobileTrackingSummary,
  ScreenDeviceMobileTrackingValidateInfo,
} from './lastSteps';

export const MobileTrackingFormScreens = {
  ScreenDeviceMobileTrackingGeneralInfo: () => ScreenDeviceMobileTrackingGeneralInfo,
  ScreenDeviceMobileTrackingSelectAccount: () => ScreenDeviceMobileTrackingSelectAccount,
  ScreenDeviceMobileTrackingSelectVehicle: () => ScreenDeviceMobileTrackingSelectVehicle,
  ScreenDeviceMobileTrackingValidateInfo: () => ScreenDeviceMobileTrackingValidateInfo,
  ScreenDeviceMobileTrackingSubscriptionPackages: () => ScreenDeviceMobileTrackingSubscriptionPackages,
  ScreenDeviceMobileTrackingSummary: () => ScreenDeviceMobileTrackingSummary,
};
