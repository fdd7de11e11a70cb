/*
 * Supplies the English texts for IP cameras: the details view and the adding form, whose screens
 * cover the adding method, camera selection, network connection, subscription and summary.
 * Near-identical screens are built from local base objects or from one another, and in three cases
 * one object is exported under two names. Because constants are read while the module loads, a
 * screen that reuses another must be declared after it. The exports are typed by the Turkish
 * module, so a key that exists there and is not supplied here fails type checking.
 */
import {
  chooseOrEnter,
  continueOrBack,
  fillAllFieldsWarning,
  packageItem,
  packageWords,
} from '@/texts/en/common';
import {
  addFailure,
  chooseParameters,
  confirmOrBack,
  deviceCaptions,
  deviceRows,
  deviceUnreachable,
  earlierDevice,
  firmwareWarning,
  moduleRows,
  packageMissing,
  packageStep,
  saved,
  summary,
} from '@/texts/en/devices/common';
import type * as turkish from '@/texts/tr/devices/cameras';

/**
 * Camera steps that spread this get 'CANCEL' under cancel, whereas confirmOrBack from the shared
 * device texts puts 'BACK' under the same key. Spreading both into one object would keep only the
 * later label.
 */
const continueOrCancel = { continue: 'CONTINUE', cancel: 'CANCEL' };

/**
 * Base for both camera selection screens, which add their own emptyListDescription. Here cancel
 * and goBack are separate keys with separate labels, so they can't be merged without changing both
 * screens.
 */
const cameraList = {
  title: 'Camera Selection',
  description: 'Select one of the cameras connected to your device.',
  choose: 'Choose',
  ...continueOrCancel,
  goBack: 'BACK',
  tryAgain: 'TRY AGAIN',
  camerasFinding: 'Finding cameras...',
  pleaseWait: 'Please wait',
};

/**
 * Base for both camera details screens. It leaves out the area drop-down title because the two
 * screens word it differently: 'Choose Area' in one and 'Choose area' in the other.
 */
const cameraDetails = {
  title: 'Camera Details',
  description: 'Enter / check the information for the selected camera.',
  ...chooseOrEnter,
  ...continueOrCancel,
  okay: 'OK',
  cameraVendorsDropDown: { title: 'Camera Brand' },
  cameraModelsDropDown: { title: 'Camera Model' },
};

/**
 * The moduleNames keys are lookup codes and must keep their spelling; only the values are wording.
 * Error is the same object that other device details use, not a copy, so changing it at run time
 * would show up in all of them.
 */
const ScreenDeviceIPCDetails = {
  ...deviceRows,
  ...moduleRows,
  bridgeName: 'Assigned Bridge',
  moduleDefaultText: 'Firmware',
  loading: 'loading...',
  deviceTypes: { IPC: 'IP Camera' },
  moduleNames: { BRIDGE: 'Korvane Bridge', SERVER: 'Korvane Server' },
  Error: deviceUnreachable,
};

export const ScreenDeviceIPC: typeof turkish.ScreenDeviceIPC = { ScreenDeviceIPCDetails };

/**
 * Only the brand picker has an empty-list text here, unlike the bridge form, which has one for the
 * model picker too. The shared noBrandOrModel fragment would therefore add a deviceModel entry
 * that this screen doesn't carry.
 */
const ScreenDeviceIPCInfoPartTwo = {
  title: 'Device Details',
  description: chooseParameters,
  connectionMethod: 'Connection Method',
  deviceBrand: 'Device Brand',
  deviceModel: 'Device Model',
  deviceMacAddress: 'Device MAC Address',
  area: 'Area',
  warning: firmwareWarning,
  earlierDevice,
  enter: 'Enter',
  choose: 'Choose',
  ...continueOrBack,
  fillAllFieldsWarning,
  search: 'Search',
  dropDownPicker: { deviceBrand: { NOTHING_TO_SHOW: 'There is no brand to show' } },
  okay: 'OK',
};

/**
 * The sheet texts share one layout: BSprops holds the description and button captions, and
 * FooterComponentTexts is present only where there is extra content below. Not every sheet has the
 * same keys: the loading one has no acceptButtonText, and only the failure one has a title, so
 * code handling them alike must allow for absent values.
 */
const ScreenDeviceIPCAddMethod = {
  title: 'Adding Method',
  description: 'Select the method to add your camera.',
  ...continueOrCancel,
  okay: 'OK',
  addMethodTexts: {
    korvaneFirmware: { title: 'Korvane Firmware', description: 'Korvane firmware supported camera.' },
    korvaneBridge: { title: 'Korvane Bridge', description: 'Camera accessed by communication device.' },
    korvaneServer: {
      title: 'Korvane Server',
      description: 'Camera accessed with software installed on local PC.',
    },
  },
  customerValidationSuccessBSContentTexts: {
    BSprops: {
      description:
        "The customer account has been successfully verified. Please download and install the Korvane Server software in the customer's environment. Then you need to connect the account by entering the customer's Korvane account e-mail address in the Korvane Server software.",
      cancelButtonText: 'CANCEL',
      acceptButtonText: 'CONTINUE',
    },
    FooterComponentTexts: {
      downloadLink: 'Download Korvane Server',
      description:
        'After completing the account linking process, you must locate and activate the cameras on the Korvane Server software. Otherwise, you will not be able to find the cameras in the environment in Korvane Cloud.',
    },
  },
  customerValidationFailBSContentTexts: {
    BSprops: {
      title: 'Connection Error',
      description: 'Customer account could not be verified, please try again.',
      cancelButtonText: 'CANCEL',
      acceptButtonText: 'TRY AGAIN',
    },
  },
  downloadLinksBSContentTexts: {
    BSprops: {
      description: 'Links to Download Korvane Server',
      cancelButtonText: 'CANCEL',
      acceptButtonText: 'OK',
    },
    FooterComponentTexts: {
      win64LinkTitle: 'Windows (64)',
      win32LinkTitle: 'Windows (32)',
      macOSLinkTitle: 'MacOS',
      linuxLinkTitle: 'Linux',
    },
  },
  validationLoadingBSContent: {
    BSprops: {
      description: 'Verifying customer account for Korvane Server software. Please wait...',
      cancelButtonText: 'CANCEL',
    },
  },
};

const ScreenDeviceIPCSelectCommunicationDevice = {
  title: 'Communication Device Selection',
  description: 'Select the previously added communication device.',
  choose: 'Choose',
  continue: 'CONTINUE',
  goBack: 'BACK',
  search: 'Search',
  okay: 'OK',
  communicationDevicesDropDown: { title: 'Communication Device' },
};

/**
 * Adds to the shared list an empty-result text that names the communication device; the server
 * variant further down uses a shorter sentence without it.
 */
const ScreenDeviceIPCSelectCamera = {
  ...cameraList,
  okay: 'OK',
  emptyListDescription:
    'The camera associated with the selected communication device was not found, please try again.',
};

const ScreenDeviceIPCCameraDetails = {
  ...cameraDetails,
  cameraIpAddress: 'Camera IP Address',
  cameraPort: 'Camera Port',
  cameraUserName: 'Camera User Name',
  cameraPassword: 'Camera Password',
  areaDropDown: { title: 'Choose Area' },
  deleteCamera: 'DELETE CAMERA',
};

const ScreenDeviceIPCUploading = {
  title: 'Camera Connection',
  description: 'Your selected camera is added to Korvane Cloud.',
  choose: 'Choose',
  ...continueOrCancel,
  tryAgain: 'TRY AGAIN',
  cameraUploading: 'Camera adding...',
  pleaseWait: 'Please wait',
  cameraAddSuccess: 'Camera added successfully.',
  cameraAddFail: 'Could not add camera, please try again.',
  okay: 'OK',
};

const ScreenDeviceIPCServerSelectCamera = {
  ...cameraList,
  emptyListDescription: 'No camera found, please try again.',
  okay: 'OK',
};

/**
 * Deletion is worded as a nested sheet here, while the other camera details screen has only the
 * button label. Keep deleteCamera and the sheet's acceptButtonText in step, since both read
 * 'DELETE CAMERA'.
 */
const ScreenDeviceIPCServerCameraDetails = {
  ...cameraDetails,
  areaDropDown: { title: 'Choose area' },
  deleteCameraBSContent: {
    BSprops: {
      title:
        'The camera you selected will be deleted. A new scan will be started on your communication device to add a different camera.',
      description: 'Are you sure you want to delete the camera?',
      acceptButtonText: 'DELETE CAMERA',
      cancelButtonText: 'CANCEL',
    },
  },
  deleteCamera: 'DELETE CAMERA',
};

/**
 * The same fillAllFieldsWarning is placed at the top level and again inside phase 2, the phase
 * with the network name and password fields, so it can be read from either place. Phase 2 also has
 * explanation as well as description, which the other phases lack.
 */
const ScreenDeviceIPCWifi = {
  title: 'Device Connection',
  description: 'Complete the instructions to connect your device to Korvane Cloud.',
  ...continueOrBack,
  fillAllFieldsWarning,
  phases: {
    1: { description: 'Plug the device energy connection and wait for the led blinking red color.' },
    2: {
      explanation: 'Enter the information of your WIFI network.',
      networkName: 'Network Name',
      enter: 'Enter',
      password: 'Password',
      description: 'Please be sure that your WiFi band is at 2.4GHz.',
      fillAllFieldsWarning,
    },
    3: {
      description:
        'Please show this QR Code to your device"s lens from a 15 -30 cm distance. Continue to process when the led blinks green color on the device.',
    },
    4: { description: 'Connecting to Korvane Cloud, please wait for a while...' },
  },
};

/**
 * Phase 4 is the very object used by the Wi-Fi screen, so rewording it there changes both flows.
 * This also means the Wi-Fi constant must stay above this one: reading it before its declaration
 * has run would throw while the module loads.
 */
const ScreenDeviceIPCEthernet = {
  title: 'Device Connection',
  description: 'Complete the instructions to connect your device to Korvane Cloud.',
  ...continueOrBack,
  phases: {
    1: { description: 'Unplug the device energy connection.' },
    2: { description: "Connect the device's ethernet cable to the router that has an internet connection." },
    3: { description: 'Plug the device energy connection.' },
    4: ScreenDeviceIPCWifi.phases[4],
  },
};

const ScreenDeviceIPCWifiResult = {
  title: 'Device Connection',
  description: 'Complete the instructions to connect your device to Korvane Cloud.',
  scenario: {
    success: { continue: 'CONTINUE', description: 'Device connected to the Korvane Cloud successfully.' },
    error: {
      subtitle: 'The device cannot connect to the Korvane Cloud.',
      description:
        'Please ensure that the device has the latest firmware version and device connections are correct, then try again.',
      cancel: 'Cancel',
      tryAgain: 'TRY AGAIN',
    },
  },
};

const ScreenDeviceIPCSubscriptionPackages = {
  ...packageStep,
  okay: 'OK',
  modal: packageMissing,
  packageItem,
};

/**
 * The price labels sit under PackageItem with a capital P, while the previous screen uses
 * packageItem. Property names are case-sensitive, so a component written for one of these screens
 * finds undefined in the other.
 */
const ScreenDeviceIPCSubscriptionPackagesBridge = {
  ...packageStep,
  modal: packageMissing,
  PackageItem: {
    titleLabel: 'Pack Name',
    priceLabel: 'Pack Fee',
    month: 'Month',
    priceExtraInfoText: 'Tax not include',
  },
};

/**
 * Both failure titles are needed at once, so they use different keys: errorTitle is 'Adding
 * Device' from addFailure and errorTitleEdit is 'Edit Device'. Spreading editFailure instead would
 * overwrite the first title.
 */
const ScreenDeviceIPCSummary = {
  ...summary,
  generalInformationsArray: [...deviceCaptions, 'Device MAC Address'],
  ...confirmOrBack,
  ...packageWords,
  ...addFailure,
  errorTitleEdit: 'Edit Device',
  ...saved,
};

/**
 * The array is replaced as a whole, not merged, so it has to be built again from deviceCaptions.
 * The result still has six captions, but index 5 is 'Communication' instead of 'Device MAC
 * Address'.
 */
const ScreenDeviceIPCSummaryBridge = {
  ...ScreenDeviceIPCSummary,
  generalInformationsArray: [...deviceCaptions, 'Communication'],
};

/**
 * Three entries are aliases: the Ethernet result reuses the Wi-Fi result, and the server packages
 * and summary reuse the bridge ones. To word one of them differently, give it its own constant
 * first, or the change reaches both screens.
 */
export const ScreenDeviceIPCForm: typeof turkish.ScreenDeviceIPCForm = {
  ScreenDeviceIPCInfoPartTwo,
  ScreenDeviceIPCAddMethod,
  ScreenDeviceIPCSelectCommunicationDevice,
  ScreenDeviceIPCSelectCamera,
  ScreenDeviceIPCCameraDetails,
  ScreenDeviceIPCUploading,
  ScreenDeviceIPCServerSelectCamera,
  ScreenDeviceIPCServerCameraDetails,
  ScreenDeviceIPCWifi,
  ScreenDeviceIPCEthernet,
  ScreenDeviceIPCWifiResult,
  ScreenDeviceIPCEthernetResult: ScreenDeviceIPCWifiResult,
  ScreenDeviceIPCSubscriptionPackages,
  ScreenDeviceIPCSubscriptionPackagesBridge,
  ScreenDeviceIPCSubscriptionPackagesServer: ScreenDeviceIPCSubscriptionPackagesBridge,
  ScreenDeviceIPCSummary,
  ScreenDeviceIPCSummaryBridge,
  ScreenDeviceIPCSummaryServer: ScreenDeviceIPCSummaryBridge,
};
