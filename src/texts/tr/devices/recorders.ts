import { chooseOrEnter, continueOrBack, fillAllFieldsWarning, packageItem } from '@/texts/tr/common';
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
} from '@/texts/tr/devices/common';

const channelList = {
  title: 'Kanal Bilgileri',
  description: chooseParameters,
  active: 'Aktif',
  passive: 'Pasif',
  ...continueOrBack,
};

const ScreenDeviceNVRDetails = {
  ...deviceRows,
  module_serial: 'Modül Seri No',
  module_serial_macAddress: 'Cihaz Mac Adresi',
  module_serial_deviceId: 'Cihaz ID No',
  deviceNotReachable: 'Cihaza Ulaşılamadı.',
  dragDownToTryAgain: 'Tekrar denemek için aşağı sürükleyin.',
};

const ScreenDeviceNVRChannels = { channelCard: { channel: 'Kanal' } };

const ScreenDeviceNVRDisks = { diskCard: { disk: 'Disk' } };

export const ScreenDeviceNVR = { ScreenDeviceNVRDetails, ScreenDeviceNVRChannels, ScreenDeviceNVRDisks };

const ScreenDeviceNVREditDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Cihaz MAC Adresi',
  deviceIdNumber: 'Cihaz ID Numarası',
  deviceIpAddress: 'Cihaz IP Adresi',
  ...chooseOrEnter,
  ...continueOrBack,
  fillAllFieldsWarning,
};

const ScreenDeviceNVREditChannelInfo = {
  ...channelList,
  ...editFailure,
  bottomSheet: {
    save: 'KAYDET',
    cancel: 'İPTAL',
    channelStatus: 'Kanal Durumu',
    channelName: 'Kanal Adı',
    channelArea: 'Kanal Alanı',
    ...chooseOrEnter,
  },
  dropDownPicker: { NOTHING_TO_SHOW: 'Lütfen mekana alan tanımlaması yapınız.' },
};

const ScreenDeviceNVREditDiscInfo = {
  title: 'Disk Bilgileri',
  description: chooseParameters,
  active: 'Aktif',
  passive: 'Pasif',
  ...continueOrBack,
  bottomSheet: {
    save: 'KAYDET',
    cancel: 'İPTAL',
    discStatus: 'Disk Durumu',
    discName: 'Disk Adı',
    ...chooseOrEnter,
  },
  dropDownPicker: { NOTHING_TO_SHOW: 'Gösterilecek bir veri yok.' },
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
    { deviceMacAddress: 'Cihaz MAC Adresi', deviceIdNumber: 'Cihaz ID Numarası' },
    'Cihaz IP Adresi',
    'Cihaz Port Numarası',
    'Cihaz Kullanıcı Adı',
    'Cihaz Şifresi',
  ],
  ...confirmOrBack,
};

export const ScreenDeviceEditNVR = {
  ScreenDeviceNVREditDeviceInfo,
  ScreenDeviceNVREditChannelInfo,
  ScreenDeviceNVREditDiscInfo,
  ScreenDeviceNVREditSubscriptionPackages,
  ScreenDeviceNVREditSummary,
};

const ScreenDeviceNVRFormDeviceInfo = {
  ...ScreenDeviceNVREditDeviceInfo,
  search: 'Ara',
  dropDownPicker: noBrandOrModel,
};

const ScreenDeviceNVRFormChannelInfo = {
  ...channelList,
  bottomSheet: { ...ScreenDeviceNVREditChannelInfo.bottomSheet, search: 'Ara', dropDownPicker: noArea },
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

export const ScreenDeviceNVRForm = {
  ScreenDeviceNVRFormDeviceInfo,
  ScreenDeviceNVRFormChannelInfo,
  ScreenDeviceNVRFormDiscInfo: ScreenDeviceNVREditDiscInfo,
  ScreenDeviceNVRFormSubscriptionPackages,
  ScreenDeviceNVRFormSummary,
};
