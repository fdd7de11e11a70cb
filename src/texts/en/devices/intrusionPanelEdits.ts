import { chooseOrEnter, continueOrBack, fillAllFieldsWarning, packageItem } from '@/texts/en/common';
import {
  chooseParameters,
  confirmOrBack,
  deviceCaptions,
  deviceInfo,
  editFailure,
  firmwareWarning,
  packageMissing,
  packageStep,
  saved,
  summary,
} from '@/texts/en/devices/common';
import type * as turkish from '@/texts/tr/devices/intrusionPanelEdits';

export const zoneList = {
  title: 'Zone Details',
  description: chooseParameters,
  addZone: 'Add Zone',
  zone: 'Zone',
  area: 'Area',
  partition: 'Partition',
  ...continueOrBack,
};

export const partitionList = {
  title: 'Partition Details',
  description: chooseParameters,
  addPartition: 'Add Partition',
  partition: 'Partition',
  active: 'Active',
  passive: 'Passive',
  ...continueOrBack,
};

export const partitionSheet = {
  save: 'SAVE',
  cancel: 'CANCEL',
  delete: 'DELETE',
  titleAdd: 'Add Partition',
  titleEdit: 'Edit Partition',
  area: 'Keypad Area',
  partitionNo: 'Partition No',
  partitionName: 'Partition Name',
  ...chooseOrEnter,
};

const moduleAndPartition = { communicationModuleSerial: 'Comm. Module Serial No', partition: 'Partition' };

const ScreenDeviceIntrusionEditDeviceInfo = {
  title: 'Device Details',
  description: chooseParameters,
  communicationMethod: 'Communication Method',
  communicationMethods: {
    dravel: 'Dravel (USB)',
    tolvex: 'Tolvex',
    tolvex_smart: 'Tolvex-Smart',
    pstn: 'Telephone Line',
    teknim: 'Teknim(On-Board)',
    prosec: 'Prosec(On-Board)',
    tolvex_smart_serial: 'Tolvex Smart-Serial',
    tolvex_smart_keybus: 'Tolvex Smart-Keybus',
    tolvex_smart_dtmf: 'Tolvex Smart-DTMF',
    tolvex_dtmf: 'Tolvex-DTMF',
    internal: 'Internal Module',
    korvane_gateway_dtmf: 'Korvane Gateway DTMF',
  },
  deviceBrand: 'Device Brand',
  deviceModel: 'Device Model',
  deviceMacAddress: 'Device MAC Address',
  area: 'Area',
  warning: firmwareWarning,
  enter: 'Enter',
  choose: 'Choose',
  ...continueOrBack,
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionEditTypeB = {
  ...deviceInfo,
  max_temp: 'Maximum Temperature Level',
  min_temp: 'Minimum Temperature Level',
  subscriptionNo: 'Subscription Number',
  choose: 'Choose',
  communicationModuleSerial: 'Comm. Module Serial Number',
  enter: 'Enter',
  ...continueOrBack,
  partition: 'Managed Partition',
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionEditPartitions = {
  ...partitionList,
  ...editFailure,
  bottomSheet: {
    ...partitionSheet,
    partition: {
      confirm: {
        title: 'Delete Partition',
        descriptions: {
          noZone: 'All definitions of the partition will be deleted, are you sure?',
          withZone:
            'There are zones defined for this partition. If the partition is deleted, they will be deleted too. Are you sure you want to delete the partition?',
        },
        acceptButtonText: 'DELETE PARTITION',
        cancel: 'CANCEL',
      },
      message: { description: 'Partition deleted', close: 'CLOSE' },
    },
  },
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionEditZones = {
  ...zoneList,
  ...editFailure,
  bottomSheet: {
    save: 'SAVE',
    cancel: 'CANCEL',
    delete: 'DELETE',
    titleAdd: 'Add Zone',
    titleEdit: 'Edit Zone',
    area: 'Keypad Area',
    zoneNo: 'Zone No',
    zoneName: 'Zone Name',
    zoneType: 'Zone Type',
    relatedArea: 'Associated area',
    connectedPartition: 'Associated Partition',
    ...chooseOrEnter,
  },
  zoneTypes: {
    FIRE: 'Fire Alarm',
    GAS_LEAK_DETECTOR: 'Gas Detector',
    FLOOD: 'Water Leak Sensor',
    SMOKE_DETECTOR: 'Smoke Detector',
    GLASS_REFRACTION: 'Glass Detector',
    HEAT_DETECTOR: 'Heat Detector',
    MAGNETIC_CONTACT: 'Magnetic Contact',
    MOTION_SENSOR: 'Motion Sensor',
    SHOCK_SENSOR: 'Impact Sensor',
    SIREN_SABOTAGE: 'Siren Sabotage',
    PANIC_BUTTON: 'Panic Button',
    UNUSED: 'Empty Zone',
  },
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionEditExits = {
  title: 'Output Details',
  description: chooseParameters,
  addExit: 'ADD OUTPUT',
  exit: 'Output',
  ...continueOrBack,
  bottomSheet: {
    titleAdd: 'Add Output',
    titleEdit: 'Edit Output',
    save: 'SAVE',
    delete: 'DELETE',
    cancel: 'CANCEL',
    exitNo: 'Output No',
    exitName: 'Output Name',
    ...chooseOrEnter,
  },
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionEditUsers = {
  title: 'Keypad Users',
  description: chooseParameters,
  addUser: 'ADD USER',
  exit: 'Output',
  user: 'User',
  ...continueOrBack,
  bottomSheet: {
    titleAdd: 'Add User',
    titleEdit: 'Edit User',
    save: 'SAVE',
    delete: 'DELETE',
    cancel: 'CANCEL',
    userNo: 'User No',
    userName: 'User Name',
    ...chooseOrEnter,
  },
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionEditSubscriptionPackages = {
  ...packageStep,
  packageName: 'Pack Name',
  packagePrice: 'Pack Fee',
  priceExtraInfoText: 'Tax not include',
  month: 'Month',
  year: 'Year',
  ...editFailure,
  modal: packageMissing,
};

const ScreenDeviceIntrusionEditSummary = {
  ...summary,
  ...editFailure,
  ...saved,
  packageItem,
  generalInformationsArray: [
    ...deviceCaptions,
    { deviceMacAddress: 'Device MAC Address', deviceIdNumber: 'Device ID Number' },
  ],
  INTRUSION: 'Intrusion Alarm Panel',
  informationFields: {
    deviceType: 'Device Type',
    deviceName: 'Device Name',
    serialNo: 'Serial Number',
    deviceBrand: 'Device Brand',
    deviceModel: 'Device Model',
    communicationModule: 'Communication Module',
  },
  communicationMethods: {
    DRAVEL: 'Dravel (USB)',
    TOLVEX_DTMF: 'Tolvex-DTMF',
    TOLVEXSMART_SERIAL: 'Tolvex Smart-Serial',
    TOLVEXSMART_KEYBUS: 'Tolvex Smart-Keybus',
    TOLVEXSMART_DTMF: 'Tolvex Smart-DTMF',
    INTERNAL: 'Internal Module',
    PSTN: 'Telephone Line',
  },
  additionalFields: {
    DRAVEL: {
      communicationModuleSerial: 'Comm. Module Serial No',
      min_temp: 'Minimum Temperature',
      max_temp: 'Maximum Temperature',
    },
    TOLVEX_DTMF: moduleAndPartition,
    TOLVEXSMART_SERIAL: moduleAndPartition,
    TOLVEXSMART_KEYBUS: moduleAndPartition,
    TOLVEXSMART_DTMF: moduleAndPartition,
    INTERNAL: moduleAndPartition,
    PSTN: { subscriptionNo: 'Subscription Number' },
  },
  ...confirmOrBack,
};

export const intrusionEditSteps: typeof turkish.intrusionEditSteps = {
  ScreenDeviceIntrusionEditDeviceInfo,
  ScreenDeviceIntrusionEditTypeB,
  ScreenDeviceIntrusionEditPartitions,
  ScreenDeviceIntrusionEditZones,
  ScreenDeviceIntrusionEditExits,
  ScreenDeviceIntrusionEditUsers,
  ScreenDeviceIntrusionEditSubscriptionPackages,
  ScreenDeviceIntrusionEditSummary,
};
