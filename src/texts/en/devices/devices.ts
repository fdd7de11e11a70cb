/*
 * Joins the device texts of the separate device modules into one tree for the premise's device
 * list, along with the general details view, the first and last wizard steps and the delete
 * dialogs. Imported screens are placed by shorthand, so the constant's name is also the key under
 * which the tree exposes it, and renaming one breaks the match with the Turkish type. Only the
 * final object is exported and annotated, which means the local constants are checked against that
 * type when they are placed in it.
 */
import { chooseOrEnter, failure, fillAllFields, fillAllFieldsWarning } from '@/texts/en/common';
import { ScreenDeviceKorvaneBridge, ScreenDeviceKorvaneBridgeForm } from '@/texts/en/devices/bridges';
import { ScreenDeviceIPC, ScreenDeviceIPCForm } from '@/texts/en/devices/cameras';
import { deviceRows, deviceUnreachable, moduleRows } from '@/texts/en/devices/common';
import { ScreenDeviceFIRE, ScreenDeviceFireForm } from '@/texts/en/devices/firePanels';
import { intrusionEditSteps } from '@/texts/en/devices/intrusionPanelEdits';
import { ScreenDeviceIntrusionForm } from '@/texts/en/devices/intrusionPanels';
import {
  ScreenDeviceEditNetworkSwitch,
  ScreenDeviceNetworkSwitch,
  ScreenDeviceNetworkSwitchForm,
} from '@/texts/en/devices/networkSwitches';
import {
  ScreenDeviceExits,
  ScreenDevicePartitions,
  ScreenDeviceUsers,
  ScreenDeviceZones,
} from '@/texts/en/devices/panelParts';
import { ScreenDeviceEditNVR, ScreenDeviceNVR, ScreenDeviceNVRForm } from '@/texts/en/devices/recorders';
import { ScreenOstra365Form, ScreenOstra365XlForm } from '@/texts/en/devices/smartPanels';
import {
  ScreenDeviceMobileTracking,
  ScreenDeviceMobileTrackingForm,
} from '@/texts/en/devices/vehicleTracking';
import type * as turkish from '@/texts/tr/devices/devices';

/**
 * Type labels are set per screen rather than shared: IPC reads 'Camera' here but 'IP Camera' in
 * the general step of the form, and NVR differs too. Changing a device's name means updating each
 * map.
 */
const ScreenDeviceDetails = {
  ...deviceRows,
  ...moduleRows,
  deviceTypes: {
    INTRUSION: 'Intrusion Alarm Panel',
    IPC: 'Camera',
    GATEWAY: 'Korvane Gateway',
    IOT: 'IOT',
    FIRE: 'Fire Alarm System',
    NVR: 'Recorder (NVR/DVR)',
    NETWORK_SWITCH: 'Network Switch',
  },
  Error: deviceUnreachable,
};

/**
 * Takes module_serial on its own instead of spreading moduleRows, which would also add the module
 * label. The gateway details below follow the same pattern, so both have a serial row text but no
 * module name text.
 */
const ScreenDeviceIOTDetails = {
  ...deviceRows,
  module_serial: 'Comm. Module Serial No',
  bridgeName: 'Assigned Bridge',
  deviceTypes: { IOT: 'IoT' },
  Error: deviceUnreachable,
};

const ScreenDeviceIOT = { ScreenDeviceIOTDetails };

const ScreenDeviceGatewayDetails = {
  ...deviceRows,
  module_serial: 'Comm. Module Serial No',
  bridgeName: 'Assigned Bridge',
  deviceTypes: { GATEWAY: 'Korvane Gateway' },
  Error: deviceUnreachable,
};

const ScreenDeviceGateway = { ScreenDeviceGatewayDetails };

const ScreenDeviceFormWizardStart = {
  title: 'Adding Device Wizard',
  description: 'You can easily add devices by completing the steps fully.',
  start: 'START',
  cancel: 'Cancel',
};

/**
 * This map covers the types offered when adding, and its keys differ from those of the details
 * map: SMART_PANEL, MOBILE_TRACKING and KORVANE_BRIDGE appear only here, GATEWAY and IOT only
 * there. A lookup with a code from the other map gives undefined.
 */
const ScreenDeviceFormGeneralInfo = {
  title: 'General Details',
  description: "Enter general information for customer's device.",
  deviceType: 'Device Type',
  deviceName: 'Device Name',
  serialNo: 'Serial Number',
  ...chooseOrEnter,
  continue: 'CONTINUE',
  cancel: 'Cancel',
  fillAllFieldsWarning,
  deviceTypes: {
    INTRUSION: 'Intrusion Alarm Panel',
    SMART_PANEL: 'Smart Intrusion Alarm Panel',
    MOBILE_TRACKING: 'Moblie Tracking System',
    FIRE: 'Fire Alarm System',
    IPC: 'IP Camera',
    NVR: 'CCTV Recorder',
    NETWORK_SWITCH: 'Network Switch',
    KORVANE_BRIDGE: 'Korvane Bridge',
  },
};

/**
 * The two scenarios differ only in whether an installation service was created, so title and
 * buttons stay outside them and just the description is chosen by key.
 */
const ScreenDeviceFormWizardFinish = {
  title: 'Congratulations! New Device Added.',
  customerDetail: 'Customer Detail',
  planTheService: 'PLAN THE SERVICE',
  okay: 'OK',
  scenario: {
    withService: {
      description:
        'The device has been successfully added and the installation service has been created for your customer. Your customer has been informed to approve the subscription packages.',
    },
    withoutService: {
      description:
        'The device has been successfully added. Your customer has been informed to approve the subscription packages.',
    },
  },
};

/**
 * Holds the form's common labels flat and each device's steps as a nested object. The failure
 * spread comes after the written labels, so a key it shares with one of them would win over it.
 */
const ScreenDeviceForm = {
  deviceName: 'Device Name',
  enter: 'Enter',
  deviceType: 'Device Type',
  deviceSerialNo: 'Device Serial Number',
  vendor: 'Brand',
  model: 'Model',
  communicationModule: 'Communication Module',
  subscriberNo: 'Subscriber No',
  communicationModuleSerialNo: 'Comm. Module Serial No',
  addNewDevice: 'Add New Device',
  choose: 'Choose',
  continue: 'CONTINUE',
  ...failure,
  fillAllFields,
  ScreenDeviceFormWizardStart,
  ScreenDeviceFormGeneralInfo,
  ScreenDeviceFormWizardFinish,
  ScreenDeviceNetworkSwitchForm,
  ScreenDeviceKorvaneBridgeForm,
  ScreenDeviceNVRForm,
  ScreenDeviceIPCForm,
  ScreenDeviceIntrusionForm,
  ScreenDeviceFireForm,
  emptyKey: 'EMPTY',
  ScreenOstra365Form,
  ScreenOstra365XlForm,
  ScreenDeviceMobileTrackingForm,
};

/**
 * Object spread is shallow, so deviceTypes has to be spread again inside. With only
 * MOBILE_TRACKING written there, the other seven labels would be lost; this way one label is
 * replaced and the adding step's own map stays as it is.
 */
const ScreenDeviceEditGeneralInfo = {
  ...ScreenDeviceFormGeneralInfo,
  deviceTypes: { ...ScreenDeviceFormGeneralInfo.deviceTypes, MOBILE_TRACKING: 'Mobile Tracking System' },
};

/**
 * The intrusion steps are spread, so they become direct neighbours of the general step, while the
 * recorder and network switch texts each stay nested under their own name.
 */
const ScreenDeviceEdit = {
  ScreenDeviceEditGeneralInfo,
  ...intrusionEditSteps,
  ScreenDeviceEditNVR,
  ScreenDeviceEditNetworkSwitch,
};

/**
 * The outer edit and delete are list actions in mixed case; the dialog repeats delete in capitals
 * as its own button text. The dialogs don't share one key set: the confirmation uses delete and
 * cancel, the result sheets only cancelButtonText.
 */
export const ScreenPremiseDevices: typeof turkish.ScreenPremiseDevices = {
  addNewDevice: 'Add New Device',
  addNewDeviceErrorTexts: {
    title: 'Reached Device Limit',
    description:
      'Maximum device limit exceeded. Please upgrade your customer’s subscription pack to add more devices.',
    cancelButtonText: 'OK',
  },
  edit: 'Edit',
  delete: 'Delete',
  ...failure,
  DeleteDeviceBottomSheet: {
    title: 'Delete Device',
    description: 'Are you sure you want to delete device?',
    delete: 'DELETE',
    cancel: 'CANCEL',
  },
  SuccessfullyDeleteBottomSheetTexts: { description: 'Device Deleted', cancelButtonText: 'CLOSE' },
  FailDeleteBottomSheetTexts: { description: 'Failed to Delete Device', cancelButtonText: 'CLOSE' },
  ScreenDeviceDetails,
  ScreenDeviceKorvaneBridge,
  ScreenDeviceMobileTracking,
  ScreenDeviceIPC,
  ScreenDeviceIOT,
  ScreenDeviceFIRE,
  ScreenDeviceGateway,
  ScreenDeviceNVR,
  ScreenDeviceNetworkSwitch,
  ScreenDeviceForm,
  ScreenDeviceExits,
  ScreenDevicePartitions,
  ScreenDeviceZones,
  ScreenDeviceUsers,
  ScreenDeviceEdit,
};
