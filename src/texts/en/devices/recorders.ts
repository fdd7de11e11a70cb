import { chooseOrEnter, continueOrBack, fillAllFieldsWarning, packageItem } from '@/texts/en/common';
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
import type * as turkish from '@/texts/tr/devices/recorders';

const channelList = {
  title: 'Channel Details',
  description: chooseParameters,
  active: 'Active',
  passive: 'Passive',
  ...continueOrBack,
};

const ScreenDeviceNVRDetails = {
  ...deviceRows,
  module_serial: 'Module Serial Number',
  module_serial_macAddress: 'Device MAC Address',
  module_serial_deviceId: 'Device ID No',
  deviceNotReachable: "Couldn't connect device.",
  dragDownToTryAgain: 'Drag down to try again.',
};

const ScreenDeviceNVRChannels = { channelCard: { channel: 'Channel' } };

const ScreenDeviceNVRDisks = { diskCard: { disk: 'Disk' } };

export const ScreenDeviceNVR: typeof turkish.ScreenDeviceNVR = {
  ScreenDeviceNVRDetails,
  ScreenDeviceNVRChannels,
  ScreenDeviceNVRDisks,
};

const ScreenDeviceNVREditDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Device MAC Address',
  deviceIdNumber: 'Device ID Number',
  deviceIpAddress: 'Device IP Address',
  ...chooseOrEnter,
  ...continueOrBack,
  fillAllFieldsWarning,
};

const ScreenDeviceNVREditChannelInfo = {
  ...channelList,
  ...editFailure,
  bottomSheet: {
    save: 'SAVE',
    cancel: 'CANCEL',
    channelStatus: 'Channel Status',
    channelName: 'Channel Name',
    channelArea: 'Channel Area',
    ...chooseOrEnter,
  },
  dropDownPicker: { NOTHING_TO_SHOW: 'Please define area for the premise.' },
};

const ScreenDeviceNVREditDiscInfo = {
  title: 'Disk Details',
  description: chooseParameters,
  active: 'Active',
  passive: 'Passive',
  ...continueOrBack,
  bottomSheet: {
    save: 'SAVE',
    cancel: 'CANCEL',
    discStatus: 'Disk Status',
    discName: 'Disk Name',
    ...chooseOrEnter,
  },
  dropDownPicker: { NOTHING_TO_SHOW: 'There is no data to show.' },
};

const ScreenDeviceNVREditSubscriptionPackages = {
  ...packageStep,
  ...editFailure,
  modal: packageMissing,
  packageItem,
};

const ScreenDeviceNVREditSummary = {
  ...summary,
  ...editFailure,
  ...saved,
  packageItem,
  generalInformationsArray: [
    ...deviceCaptions,
    { deviceMacAddress: 'Device MAC Address', deviceIdNumber: 'Device ID Number' },
    'Device IP Address',
    'Device Port Number',
    'Device User Name',
    'Device Password',
  ],
  ...confirmOrBack,
};

export const ScreenDeviceEditNVR: typeof turkish.ScreenDeviceEditNVR = {
  ScreenDeviceNVREditDeviceInfo,
  ScreenDeviceNVREditChannelInfo,
  ScreenDeviceNVREditDiscInfo,
  ScreenDeviceNVREditSubscriptionPackages,
  ScreenDeviceNVREditSummary,
};

const ScreenDeviceNVRFormDeviceInfo = {
  ...ScreenDeviceNVREditDeviceInfo,
  search: 'Search',
  dropDownPicker: noBrandOrModel,
};

const ScreenDeviceNVRFormChannelInfo = {
  ...channelList,
  bottomSheet: { ...ScreenDeviceNVREditChannelInfo.bottomSheet, search: 'Search', dropDownPicker: noArea },
  dropDownPicker: ScreenDeviceNVREditChannelInfo.dropDownPicker,
};

const ScreenDeviceNVRFormSubscriptionPackages = { ...packageStep, modal: packageMissing, packageItem };

const ScreenDeviceNVRFormSummary = {
  ...summary,
  packageItem,
  generalInformationsArray: ScreenDeviceNVREditSummary.generalInformationsArray,
  ...confirmOrBack,
  ...addFailure,
};

export const ScreenDeviceNVRForm: typeof turkish.ScreenDeviceNVRForm = {
  ScreenDeviceNVRFormDeviceInfo,
  ScreenDeviceNVRFormChannelInfo,
  ScreenDeviceNVRFormDiscInfo: ScreenDeviceNVREditDiscInfo,
  ScreenDeviceNVRFormSubscriptionPackages,
  ScreenDeviceNVRFormSummary,
};
