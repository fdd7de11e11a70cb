import { chooseOrEnter, continueOrBack, fillAllFieldsWarning, packageWords } from '@/texts/tr/common';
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

const ScreenDeviceNetworkSwitchDetails = {
  ...deviceRows,
  module_serial: 'Cihaz Mac Adresi',
  deviceNotReachable: 'Cihaza Ulaşılamadı.',
  dragDownToTryAgain: 'Tekrar denemek için aşağı sürükleyin.',
};

const ScreenDeviceNetworkSwitchPorts = { portCard: { port: 'Port' } };

export const ScreenDeviceNetworkSwitch = { ScreenDeviceNetworkSwitchDetails, ScreenDeviceNetworkSwitchPorts };

const ScreenDeviceEditNetworkSwitchDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Cihaz MAC Adresi',
  ...chooseOrEnter,
  ...continueOrBack,
  fillAllFieldsWarning,
  operationNotPerformed: 'İşlem Yapılamadı',
  ...editFailure,
};

const ScreenDeviceEditNetworkSwitchPortInfo = {
  title: 'Port Bilgileri',
  description: chooseParameters,
  ...continueOrBack,
  active: 'Aktif',
  passive: 'Pasif',
  ...editFailure,
  bottomSheet: {
    save: 'KAYDET',
    cancel: 'İPTAL',
    portStatus: 'Port Durumu',
    portName: 'Port Adı',
    portArea: 'Port Alanı',
    ...chooseOrEnter,
  },
  dropDownPicker: { NOTHING_TO_SHOW: 'Gösterilecek bir veri yok.' },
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
  generalInformationsArray: [...deviceCaptions, 'Cihaz MAC Adresi'],
  ...confirmOrBack,
  ...packageWords,
};

export const ScreenDeviceEditNetworkSwitch = {
  ScreenDeviceEditNetworkSwitchDeviceInfo,
  ScreenDeviceEditNetworkSwitchPortInfo,
  ScreenDeviceEditNetworkSwitchSubscriptionPackages,
  ScreenDeviceEditNetworkSwitchSummary,
};

const ScreenDeviceNetworkSwitchFormDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Cihaz MAC Adresi',
  ...chooseOrEnter,
  ...continueOrBack,
  fillAllFieldsWarning,
  search: 'Ara',
  dropDownPicker: noBrandOrModel,
};

const ScreenDeviceNetworkSwitchFormPortInfo = {
  title: 'Port Bilgileri',
  description: chooseParameters,
  ...continueOrBack,
  bottomSheet: {
    ...ScreenDeviceEditNetworkSwitchPortInfo.bottomSheet,
    dropDownPicker: noArea,
    search: 'Ara',
  },
  dropDownPicker: ScreenDeviceEditNetworkSwitchPortInfo.dropDownPicker,
  search: 'Ara',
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

export const ScreenDeviceNetworkSwitchForm = {
  ScreenDeviceNetworkSwitchFormDeviceInfo,
  ScreenDeviceNetworkSwitchFormPortInfo,
  ScreenDeviceNetworkSwitchFormSubscriptionPackages,
  ScreenDeviceNetworkSwitchFormSummary,
};
