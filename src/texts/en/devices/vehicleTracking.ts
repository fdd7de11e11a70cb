import { continueOrBack, packageItem, packageWords } from '@/texts/en/common';
import { deviceCaptions, deviceRows, deviceUnreachable, moduleRows } from '@/texts/en/devices/common';
import type * as turkish from '@/texts/tr/devices/vehicleTracking';

const descriptionBottom =
  'On next step, devices in your Meridex account will be listed. Please make sure you enter correct Meridex email address.';

const stepWords = { cancel: 'BACK', choose: 'Choose', continue: 'CONTINUE' };

const fieldsMissing = {
  close: 'CLOSE',
  description: 'Please check information you entered, fill all the areas.',
};

const failedWarning = { close: 'CLOSE', description: 'An error occured.' };

const ScreenDeviceMobileTrackingDetails = {
  ...deviceRows,
  ...moduleRows,
  driver: 'Vehicle Driver',
  moduleDefaultText: 'Internal Module',
  deviceTypes: { MOBILE_TRACKING: 'Mobile Tracking' },
  Error: deviceUnreachable,
};

export const ScreenDeviceMobileTracking: typeof turkish.ScreenDeviceMobileTracking = {
  ScreenDeviceMobileTrackingDetails,
};

const ScreenDeviceMobileTrackingGeneralInfo = {
  ...stepWords,
  title: 'Device Details',
  description: 'Please choose device brand and model.',
  deviceBrand: 'Device Brand',
  deviceModel: 'Device Model',
  dropDownPicker: {
    deviceBrand: { NOTHING_TO_SHOW: 'No brand to show' },
    deviceModel: { NOTHING_TO_SHOW: 'No model to show' },
  },
  fillAllFieldsWarning: fieldsMissing,
  search: 'Search',
};

const ScreenDeviceMobileTrackingSelectAccount = {
  ...stepWords,
  title: 'Account Information',
  description: 'Account connection step to reach device list.',
  mailAdress: 'E-Mail Address',
  mailAdressPlaceholder: 'Meridex hesabı email adresi',
  descriptionBottom,
  fillAllFieldsWarning: fieldsMissing,
  failedWarning: { close: 'CLOSE', description: 'An error has occurred.' },
  search: 'Search',
};

const ScreenDeviceMobileTrackingSelectVehicle = {
  ...stepWords,
  title: 'Device Selection',
  description: 'Select one of the devices linked to your account.',
  descriptionBottom,
  mailAdress: 'E-Mail Address',
  mailAdressPlaceholder: "Meridex account's email address",
  fillAllFieldsWarning: fieldsMissing,
  failedWarning,
  tryAgain: 'TRY AGAIN',
  tryAgainDescription: 'No device is associated with the account, please try again.',
  search: 'Ara',
};

const ScreenDeviceMobileTrackingValidateInfo = {
  ...stepWords,
  title: 'Device Details',
  description: 'Account connection step for accessing the device list.',
  deviceName: 'Device Name',
  deviceUser: 'Device user',
  idNumber: 'ID Numarası',
  deleteDevice: 'DELETE DEVICE',
  fillAllFieldsWarning: fieldsMissing,
  failedWarning: { close: 'CLOSED', description: 'An error occured.' },
  search: 'Search',
};

const ScreenDeviceMobileTrackingSubscriptionPackages = {
  title: 'Device Subscription Pack',
  description: 'Select a subscription package to activate the device.',
  ...continueOrBack,
  ...packageWords,
  modal: { description: 'Please select the device subscription package to continue.', okay: 'OK' },
  packageItem,
};

const ScreenDeviceMobileTrackingSummary = {
  title: 'Summary',
  description: 'Check the information you selected.',
  generalInformations: 'General Information',
  packageItem,
  generalInformationsArray: [...deviceCaptions, 'Device User', 'IMEI Number'],
  deviceType: 'Mobile Tracking',
  packageNotSelected: 'No Pack Choosen',
  confirm: 'CONFIRM',
  cancel: 'BACK',
  okay: 'OK',
  errorTitle: 'Adding Device',
};

export const ScreenDeviceMobileTrackingForm: typeof turkish.ScreenDeviceMobileTrackingForm = {
  ScreenDeviceMobileTrackingGeneralInfo,
  ScreenDeviceMobileTrackingSelectAccount,
  ScreenDeviceMobileTrackingSelectVehicle,
  ScreenDeviceMobileTrackingValidateInfo,
  ScreenDeviceMobileTrackingSubscriptionPackages,
  ScreenDeviceMobileTrackingSummary,
};
