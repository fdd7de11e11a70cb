import { continueOrBack, fillAllFieldsWarning, packageItem, packageWords } from '@/texts/en/common';
import {
  confirmOrBack,
  deviceInfo,
  noArea,
  noBrandOrModel,
  packageMissing,
  packageStep,
} from '@/texts/en/devices/common';
import {
  intrusionEditSteps,
  partitionList,
  partitionSheet,
  zoneList,
} from '@/texts/en/devices/intrusionPanelEdits';
import type * as turkish from '@/texts/tr/devices/intrusionPanels';

const ScreenDeviceIntrusionDeviceInfo = {
  ...intrusionEditSteps.ScreenDeviceIntrusionEditDeviceInfo,
  communicationMethods: {
    ...intrusionEditSteps.ScreenDeviceIntrusionEditDeviceInfo.communicationMethods,
    korvane_gateway: 'Korvane Gateway 1',
  },
};

const ScreenDeviceIntrusionTypeB = {
  ...deviceInfo,
  max_temp: 'Maximum Temperature Level',
  min_temp: 'Minimum Temperature Level',
  subscriptionNo: 'Subscription Number',
  choose: 'Choose',
  communicationModuleSerial: 'Comm. Module Serial Number',
  panelEngineeringPasword: 'Panel Installer Code',
  korvaneGateway: 'Korvane Gateway',
  enter: 'Enter',
  ...continueOrBack,
  partition: 'Managed Partition',
  fillAllFieldsWarning,
  search: 'Search',
  dropDownPicker: noBrandOrModel,
};

const ScreenDeviceIntrusionPartitions = {
  ...partitionList,
  bottomSheet: {
    ...partitionSheet,
    search: 'Search',
    dropDownPicker: noArea,
  },
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionZones = {
  ...zoneList,
  bottomSheet: {
    ...intrusionEditSteps.ScreenDeviceIntrusionEditZones.bottomSheet,
    search: 'Search',
    dropDownPicker: {
      area: { NOTHING_TO_SHOW: 'There is no area to show' },
      partition: { NOTHING_TO_SHOW: 'There is no partition to show' },
    },
  },
  zoneTypes: intrusionEditSteps.ScreenDeviceIntrusionEditZones.zoneTypes,
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionSubscriptionPackages = {
  ...packageStep,
  ...packageWords,
  modal: packageMissing,
  free: 'Free',
  packageItem,
};

const ScreenDeviceIntrusionSummary = {
  title: 'Summary',
  description: 'Check the information you selected.',
  errorTitle: 'Adding Device',
  generalInformations: 'General Details',
  packageItem,
  generalInformationsArray: intrusionEditSteps.ScreenDeviceIntrusionEditSummary.generalInformationsArray,
  operationNotPerformed: 'Operation failed',
  okay: 'OKAY',
  INTRUSION: 'Intrusion Alarm Panel',
  informationFields: intrusionEditSteps.ScreenDeviceIntrusionEditSummary.informationFields,
  communicationMethods: {
    ...intrusionEditSteps.ScreenDeviceIntrusionEditSummary.communicationMethods,
    GATEWAY: 'Korvane Gateway 1',
    KORVANE_DTMF: 'Korvane Gateway DTMF',
  },
  additionalFields: {
    ...intrusionEditSteps.ScreenDeviceIntrusionEditSummary.additionalFields,
    deviceSpecificFields: { PROSEC: { subscriptionNo: 'Subscription Number' } },
  },
  ...confirmOrBack,
};

export const ScreenDeviceIntrusionForm: typeof turkish.ScreenDeviceIntrusionForm = {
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
