import type { Absent } from '@/texts/absent';
import { continueOrBack, failure, fillAllFieldsWarning, packageItem, packageWords } from '@/texts/tr/common';
import {
  confirmOrBack,
  deviceInfo,
  noArea,
  noBrandOrModel,
  packageMissing,
  packageStep,
} from '@/texts/tr/devices/common';
import {
  intrusionEditSteps,
  partitionList,
  partitionSheet,
  zoneList,
} from '@/texts/tr/devices/intrusionPanelEdits';

const ScreenDeviceIntrusionDeviceInfo = {
  ...intrusionEditSteps.ScreenDeviceIntrusionEditDeviceInfo,
  communicationMethods: {
    ...intrusionEditSteps.ScreenDeviceIntrusionEditDeviceInfo.communicationMethods,
    korvane_gateway: 'Korvane Gateway 1',
  },
};

const ScreenDeviceIntrusionTypeB = {
  ...deviceInfo,
  max_temp: 'Maksimum Sıcaklık Değeri',
  min_temp: 'Minimum Sıcaklık Değeri',
  subscriptionNo: 'Abone Numarası',
  choose: 'Seçiniz',
  communicationModuleSerial: 'İletişim Modülü Seri Numarası',
  // Misspelt, like the field's key in `communicationModules.ts`.
  panelEngineeringPasword: 'Panel Mühendislik Şifresi',
  korvaneGateway: 'Korvane Gateway',
  enter: 'Giriniz',
  ...continueOrBack,
  partition: 'Yönetilen Bölüm (Partition)',
  fillAllFieldsWarning,
  search: 'Ara',
  dropDownPicker: noBrandOrModel,
};

const ScreenDeviceIntrusionPartitions = {
  ...partitionList,
  bottomSheet: {
    ...partitionSheet,
    search: 'Ara',
    dropDownPicker: noArea,
  },
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionZones = {
  ...zoneList,
  bottomSheet: {
    ...intrusionEditSteps.ScreenDeviceIntrusionEditZones.bottomSheet,
    search: 'Ara',
    dropDownPicker: {
      area: { NOTHING_TO_SHOW: 'Gösterilecek alan yok' },
      partition: { NOTHING_TO_SHOW: 'Gösterilecek bölüm yok' },
    },
  },
  zoneTypes: intrusionEditSteps.ScreenDeviceIntrusionEditZones.zoneTypes,
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionSubscriptionPackages = {
  ...packageStep,
  ...packageWords,
  modal: packageMissing,
  free: 'Ücretsiz',
  packageItem,
};

const ScreenDeviceIntrusionSummary = {
  title: 'Özet',
  description: 'Seçtiğiniz bilgileri kontrol ediniz.',
  errorTitle: 'Cihaz Ekleme',
  generalInformations: 'Genel Bilgiler',
  packageItem,
  generalInformationsArray: intrusionEditSteps.ScreenDeviceIntrusionEditSummary.generalInformationsArray,
  ...failure,
  INTRUSION: 'Hırsız Alarm Paneli',
  informationFields: intrusionEditSteps.ScreenDeviceIntrusionEditSummary.informationFields,
  communicationMethods: {
    ...intrusionEditSteps.ScreenDeviceIntrusionEditSummary.communicationMethods,
    GATEWAY: 'Korvane Gateway 1',
    KORVANE_DTMF: 'Korvane Gateway DTMF',
  },
  additionalFields: {
    ...intrusionEditSteps.ScreenDeviceIntrusionEditSummary.additionalFields,
    // No partition: the Turkish summary has no such row for this module.
    INTERNAL: { communicationModuleSerial: 'İletişim Modülü Seri No', ...({} as Absent<'partition'>) },
    deviceSpecificFields: { PROSEC: { subscriptionNo: 'Abone Numarası' } },
  },
  ...confirmOrBack,
};

export const ScreenDeviceIntrusionForm = {
  ScreenDeviceIntrusionDeviceInfo,
  ScreenDeviceIntrusionDeviceInfoPartTwo: {},
  ScreenDeviceIntrusionTypeA: {},
  ScreenDeviceIntrusionTypeB,
  ScreenDeviceIntrusionPartitions,
  ScreenDeviceIntrusionZones,
  ScreenDeviceIntrusionExits: intrusionEditSteps.ScreenDeviceIntrusionEditExits,
  ScreenDeviceIntrusionUsers: intrusionEditSteps.ScreenDeviceIntrusionEditUsers,
  ScreenDeviceIntrusionSubscriptionPackages,
  ScreenDeviceIntrusionSummary,
};
