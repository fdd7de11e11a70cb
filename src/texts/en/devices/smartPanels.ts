import {
  chooseOrEnter,
  continueOrBack,
  fillAllFieldsWarning,
  packageItem,
  packageWords,
} from '@/texts/en/common';
import {
  confirmOrBack,
  deviceCaptions,
  deviceInfo,
  noBrandOrModel,
  packageMissing,
  packageStep,
  summary,
} from '@/texts/en/devices/common';
import type * as turkish from '@/texts/tr/devices/smartPanels';

const continueOrCancel = { continue: 'CONTINUE', cancel: 'Cancel' };

const ScreenOstra365Scan = {
  warn: 'Please make sure your Bluetooth connection is turned on.',
  scanning: 'Searching device...',
};

const ScreenDeviceOstra365FormDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Device MAC Address',
  ...chooseOrEnter,
  ...continueOrBack,
  fillAllFieldsWarning,
  search: 'Search',
  dropDownPicker: noBrandOrModel,
};

const ScreenOstra365DeviceList = {
  title: 'Choose Device',
  description: 'The following devices were found, select a device to continue.',
  device: { vendor: 'Ostra 365', description: 'Smart Intrusion Alarm System' },
  ...continueOrCancel,
};

const ScreenOstra365SetName = {
  title: 'Define Device Name',
  description: 'Give your device a name.',
  inputField: 'Enter Name',
  ...continueOrCancel,
};

const ScreenOstra365SetPassword = {
  titles: { 1: 'Define Device Password', 2: 'Enter the Password Again' },
  description: 'Set your 4-digit password to arm and disarm the system with the keypad.',
  inputTitle: 'Enter Keypad Password',
  fourDigits: 'The password must have four digits.',
  codesDiffer: "The two passwords don't match.",
  ...continueOrCancel,
};

const ScreenOstra365SetConnection = {
  title: 'Connect Device to Cloud',
  description: 'Make your internet connection for enabling your device to communicate with Korvane Cloud.',
  options: {
    ethernet: { title: 'Ethernet Connection', description: 'Continue with wired connection.' },
    wifi: {
      description: 'Select the appropriate WiFi network below to continue with the wireless connection.',
    },
  },
  keepConnection: 'Continue with the current connection',
  ...continueOrCancel,
};

const ScreenOstra365SetEthernet = {
  title: 'Configure Ethernet',
  description: 'Make your selection for the Ethernet connection.',
  modes: { automatic: 'Auto (DHCP)', manual: 'Manual' },
  fields: { ip: 'IP Address', webmask: 'Net Mask', gateway: 'Gateway', dns: 'DNS' },
  changeMode: 'Change connection method',
  ...continueOrCancel,
};

const ScreenOstra365SetWifi = {
  title: 'WiFi Password',
  description: 'Enter the password for the "{network}" network.',
  passwordInput: 'Enter Password',
  passwordInputRepeat: 'Enter Password Again',
  changeMode: 'Change connection method',
  ...continueOrCancel,
};

const ScreenOstra365Result = {
  states: { progress: 'Adding Device', failed: "Couldn't Add Device", succeed: 'Device Added' },
  connections: { internet: 'Internet connection', cloud: 'Korvane Cloud  connection' },
  buttons: {
    tryAgain: 'TRY AGAIN',
    cancel: 'Cancel',
    deviceDetails: 'DEVICE DETAIL',
    customerDetails: 'Customer Detail',
  },
};

const ScreenOstra365SubscriptionPackages = { ...packageStep, modal: packageMissing, packageItem };

const ScreenOstra365Summary = {
  ...summary,
  generalInformationsArray: deviceCaptions,
  ...confirmOrBack,
  ...packageWords,
};

export const ScreenOstra365Form: typeof turkish.ScreenOstra365Form = {
  description:
    'Bluetooth connection is required to add the device. Make sure your Bluetooth connection is turned on.',
  buttonText: 'Add New Device',
  ScreenOstra365Scan,
  ScreenDeviceOstra365FormDeviceInfo,
  ScreenOstra365DeviceList,
  ScreenOstra365SetName,
  ScreenOstra365SetPassword,
  ScreenOstra365SetConnection,
  ScreenOstra365SetEthernet,
  ScreenOstra365SetWifi,
  ScreenOstra365Result,
  ScreenOstra365SubscriptionPackages,
  ScreenOstra365Summary,
};

const ScreenOstra365XlDeviceList = {
  ...ScreenOstra365DeviceList,
  device: { vendor: 'Ostra 365Xl', description: 'Smart Intrusion Alarm System' },
};

const ScreenOstra365XlSetConnection = {
  ...ScreenOstra365SetConnection,
  description: 'Make your internet connection to enable your device to communicate with Korvane Cloud.',
};

const ScreenOstra365XlSetWifi = {
  ...ScreenOstra365SetWifi,
  description: "Enter password for '{network}'.",
};

const ScreenOstra365XlResult = {
  ...ScreenOstra365Result,
  buttons: {
    ...ScreenOstra365Result.buttons,
    deviceDetails: 'DEVICE DETAILS',
    customerDetails: 'Customer Details',
  },
};

export const ScreenOstra365XlForm: typeof turkish.ScreenOstra365XlForm = {
  description: ScreenOstra365Form.description,
  buttonText: ScreenOstra365Form.buttonText,
  ScreenOstra365XlScan: ScreenOstra365Scan,
  ScreenOstra365XlDeviceList,
  ScreenOstra365XlSetName: ScreenOstra365SetName,
  ScreenOstra365XlSetPassword: ScreenOstra365SetPassword,
  ScreenOstra365XlSetConnection,
  ScreenOstra365XlSetEthernet: ScreenOstra365SetEthernet,
  ScreenOstra365XlSetWifi,
  ScreenOstra365XlResult,
  ScreenOstra365XlSubscriptionPackages: ScreenOstra365SubscriptionPackages,
  ScreenOstra365XlSummary: ScreenOstra365Summary,
};
