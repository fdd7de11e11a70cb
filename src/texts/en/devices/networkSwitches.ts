import { chooseOrEnter, continueOrBack, fillAllFieldsWarning, packageWords } from '@/texts/en/common';
import {
  addFailure,
  chooseParameters,
  confirmOrBack,
  deviceCaptions,
  deviceInfo,
  deviceRows,
  editFailure,
  noArea,
  noBrandOrModel,
  packageMissing,
  packageStep,
  saved,
  summary,
} from '@/texts/en/devices/common';
import type * as turkish from '@/texts/tr/devices/networkSwitches';

const ScreenDeviceNetworkSwitchDetails = {
  ...deviceRows,
  module_serial: 'Device MAC Address',
  deviceNotReachable: "Couldn't connect device.",
  dragDownToTryAgain: 'Drag down to try again.',
};

const ScreenDeviceNetworkSwitchPorts = { portCard: { port: 'Port' } };

export const ScreenDeviceNetworkSwitch: typeof turkish.ScreenDeviceNetworkSwitch = {
  ScreenDeviceNetworkSwitchDetails,
  ScreenDeviceNetworkSwitchPorts,
};

const ScreenDeviceEditNetworkSwitchDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Device MAC Address',
  ...chooseOrEnter,
  ...continueOrBack,
  fillAllFieldsWarning,
  operationNotPerformed: 'Operation failed',
  ...editFailure,
};

const ScreenDeviceEditNetworkSwitchPortInfo = {
  title: 'Port Details',
  description: chooseParameters,
  ...continueOrBack,
  active: 'Active',
  passive: 'Passive',
  ...editFailure,
  bottomSheet: {
    save: 'SAVE',
    cancel: 'CANCEL',
    portStatus: 'Port Status',
    portName: 'Port Name',
    portArea: 'Port Area',
    ...chooseOrEnter,
  },
  dropDownPicker: { NOTHING_TO_SHOW: 'There is no data to show.' },
};

const ScreenDeviceEditNetworkSwitchSubscriptionPackages = {
  ...packageStep,
  ...packageWords,
  ...editFailure,
  modal: packageMissing,
};

const ScreenDeviceEditNetworkSwitchSummary = {
  ...summary,
  ...editFailure,
  ...saved,
  generalInformationsArray: [...deviceCaptions, 'Device MAC Address'],
  ...confirmOrBack,
  ...packageWords,
};

export const ScreenDeviceEditNetworkSwitch: typeof turkish.ScreenDeviceEditNetworkSwitch = {
  ScreenDeviceEditNetworkSwitchDeviceInfo,
  ScreenDeviceEditNetworkSwitchPortInfo,
  ScreenDeviceEditNetworkSwitchSubscriptionPackages,
  ScreenDeviceEditNetworkSwitchSummary,
};

const ScreenDeviceNetworkSwitchFormDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Device MAC Address',
  ...chooseOrEnter,
  ...continueOrBack,
  fillAllFieldsWarning,
  search: 'Search',
  dropDownPicker: noBrandOrModel,
};

const ScreenDeviceNetworkSwitchFormPortInfo = {
  title: 'Port Details',
  description: chooseParameters,
  ...continueOrBack,
  bottomSheet: {
    ...ScreenDeviceEditNetworkSwitchPortInfo.bottomSheet,
    dropDownPicker: noArea,
    search: 'Search',
  },
  dropDownPicker: ScreenDeviceEditNetworkSwitchPortInfo.dropDownPicker,
  search: 'Search',
};

const ScreenDeviceNetworkSwitchFormSubscriptionPackages = {
  ...packageStep,
  ...packageWords,
  modal: packageMissing,
};

const ScreenDeviceNetworkSwitchFormSummary = {
  ...summary,
  generalInformationsArray: ScreenDeviceEditNetworkSwitchSummary.generalInformationsArray,
  ...confirmOrBack,
  ...packageWords,
  ...addFailure,
};

export const ScreenDeviceNetworkSwitchForm: typeof turkish.ScreenDeviceNetworkSwitchForm = {
  ScreenDeviceNetworkSwitchFormDeviceInfo,
  ScreenDeviceNetworkSwitchFormPortInfo,
  ScreenDeviceNetworkSwitchFormSubscriptionPackages,
  ScreenDeviceNetworkSwitchFormSummary,
};
