/*
 * Provides the English texts for fire alarm panels: a details view and an adding form that goes
 * from device information through wiring and connection check to loops, detectors, subscription
 * and summary. The steps are independent constants tied together only by the exported form object,
 * whose keys must match the Turkish type. Loops and detectors follow a parallel layout, with page
 * labels outside and the texts for adding, editing and deleting inside a bottomSheet object.
 */
import { areYouSureSaveChanges, chooseOrEnter, continueOrBack } from '@/texts/en/common';
import {
  addFailure,
  confirmOrBack,
  connectToCloud,
  deviceCaptions,
  deviceRows,
  deviceUnreachable,
  moduleRows,
} from '@/texts/en/devices/common';
import type * as turkish from '@/texts/tr/devices/firePanels';

/**
 * One sentence serves all three entries of the connection diagram step, so rewording it changes
 * each of them.
 */
const connectAsShown =
  'Make the connection between the fire alarm panel and the Korvane Gateway as indicated in the image.';

const ScreenDeviceFIREDetails = {
  ...deviceRows,
  ...moduleRows,
  moduleDefaultText: 'Internal Module',
  deviceTypes: { FIRE: 'Fire Alarm System' },
  moduleNames: { GATEWAY: 'Korvane Gateway' },
  Error: deviceUnreachable,
};

export const ScreenDeviceFIRE: typeof turkish.ScreenDeviceFIRE = { ScreenDeviceFIREDetails };

/**
 * Defines its own fillAllFieldsWarning with description and close instead of importing the common
 * one, so edits to the common warning don't reach this screen.
 */
const ScreenDeviceFireFormDeviceInfo = {
  title: 'Device Details',
  description: 'Please chooses device parameters according to device installation.',
  deviceBrand: 'Device Brand',
  deviceModel: 'Device Model',
  communicationModule: 'Comm. Module',
  panelNo: 'Panel No',
  ...chooseOrEnter,
  ...continueOrBack,
  operationNotPerformed: 'Operation failed.',
  okay: 'OK',
  bottomSheetDescription: 'Please follow the steps carefully. Contact your distributor for hardware support.',
  fillAllFieldsWarning: {
    description: 'Please check your selections, fill in all the fields.',
    close: 'CLOSE',
  },
};

const ScreenDeviceFireFormNecessaryComponents = {
  title: 'Necessary Components',
  description: connectToCloud,
  ...continueOrBack,
};

/**
 * The keys are lookup values and must match the requested name exactly, including case and hyphen.
 * Names with a hyphen need bracket access, as in phaseDescriptions['Juno-Net'], and a new entry
 * also needs its counterpart in the Turkish texts.
 */
const ScreenDeviceFireFormConnectionDiagram = {
  title: 'Connection Type',
  description: connectToCloud,
  ...continueOrBack,
  phaseDescriptions: {
    'Juno-Net': connectAsShown,
    Gekko: connectAsShown,
    'G-One': connectAsShown,
  },
};

const ScreenDeviceFireFormConnection = {
  title: 'Device Connection',
  description: connectToCloud,
  ...continueOrBack,
  phaseDescription:
    'Checking connection between Korvane Gateway and Fire Alarm Panel.Please wait for a while...',
};

/**
 * Descriptions are keyed by the words true and false. JavaScript turns a boolean key into such a
 * string, but TypeScript doesn't accept a boolean as an index, so the result has to be converted
 * first: String(true) leads to the success sentence. On false the description only repeats the
 * connection instruction; the actual failure wording is under error.
 */
const ScreenDeviceFireFormConnectionResult = {
  title: 'Device Connection',
  descriptions: {
    true: 'Korvane Gateway and Fire Alarm Panel are connected successfully.',
    false: connectToCloud,
  },
  continue: 'CONTINUE',
  tryAgain: 'TRY AGAIN',
  cancel: 'BACK',
  error: {
    title: 'Device Connection Failed',
    description: 'Please make sure you are using the correct components and connect wires correctly.',
  },
  removeDeviceConnection: 'DELETE DEVICE CONNECTION',
  removeDeviceConnectionBottomSheet: {
    description: 'The Fire Alarm Panel and Korvane Gateway connection will be removed.',
    confirm: 'Are you sure you want to continue?',
    removeDevice: 'DELETE DEVICE',
    cancel: 'CANCEL',
  },
};

/**
 * Some keys exist on both levels with different text: addLoop is 'ADD LOOP' on the page but 'Add
 * Loop' in the sheet. Take care to read from the right level, as a mix-up still type-checks.
 */
const ScreenDeviceFireFormLoopInfo = {
  title: 'Define Loops',
  description: 'Select the parameters according to the device installation.',
  ...continueOrBack,
  addLoop: 'ADD LOOP',
  loop: 'Loop',
  detector: 'Detector',
  bottomSheet: {
    save: 'SAVE',
    cancel: 'CANCEL',
    close: 'CLOSE',
    yes: 'YES',
    delete: 'DELETE',
    ...chooseOrEnter,
    loopNo: 'Loop No',
    loopName: 'Loop Name',
    addLoop: 'Add Loop',
    editLoop: 'Edit Loop',
    deleteLoop: 'Delete Loop',
    deleteLoopButton: 'DELETE LOOP',
    addedLoop: 'New loop added',
    editedLoop: 'Loop details saved',
    deletedLoop: 'Loop deleted',
    confirmEditLoop: areYouSureSaveChanges,
    confirmDeleteLoop: 'All the definings for Loop will be deleted, are you sure?',
  },
};

/**
 * Mirrors the loop step, but the edit confirmation is written out here while the loop sheet uses
 * the imported areYouSureSaveChanges. A change to that shared sentence won't reach detectors.
 */
const ScreenDeviceFireFormDetectorInfo = {
  title: 'Detector Details',
  description: 'Select the parameters according to the device installation.',
  ...continueOrBack,
  addDetector: 'ADD DETECTOR',
  detector: 'Detector',
  loop: 'Loop',
  bottomSheet: {
    save: 'SAVE',
    cancel: 'CANCEL',
    close: 'CLOSE',
    yes: 'YES',
    delete: 'DELETE',
    ...chooseOrEnter,
    detector: 'Detector',
    connectedLoop: 'Connected Loop No',
    detectorAddress: 'Detector Address',
    detectorName: 'Detector Name',
    detectorType: 'Detector Type',
    associatedArea: 'Associated Area',
    addDetector: 'Add Detector',
    editDetector: 'Edit Detector',
    deleteDetector: 'Delete Detector',
    deleteDetectorButton: 'DELETE DETECTOR',
    addedDetector: 'New Detector added',
    editedDetector: 'Detector details saved.',
    deletedDetector: 'Detector deleted.',
    confirmEditDetector: 'Are you sure you want to save changes?',
    confirmDeleteDetector: 'All definings of the detector will be deleted, are you sure?',
  },
};

/**
 * Package labels are flat keys here, not nested under packageItem as on the bridge and camera
 * screens, so a component expecting the nested form can't read them.
 */
const ScreenDeviceFireFormSubscriptionPackages = {
  title: 'Device Subscription Pack',
  description: 'Please choose a subscription pack to activate device.',
  ...continueOrBack,
  modal: { description: 'Please chose device subscription pack to continue.', okay: 'OK' },
  packageName: 'Pack Name',
  packagePrice: 'Pack Fee',
  month: 'Month',
};

/**
 * Two captions follow the five shared ones, which puts the panel number at index 5 and the
 * communication module at index 6. The button text okay comes from addFailure and reads 'OKAY',
 * unlike the 'OK' of the device information step.
 */
const ScreenDeviceFireFormSummary = {
  title: 'Summary',
  description: 'Please check the information you selected.',
  generalInformations: 'General Details',
  generalInformationsArray: [...deviceCaptions, 'Device Panel No', 'Comm. Module'],
  ...confirmOrBack,
  packageName: 'Pack Name',
  packagePrice: 'Pack Fee',
  month: 'Month',
  ...addFailure,
};

export const ScreenDeviceFireForm: typeof turkish.ScreenDeviceFireForm = {
  ScreenDeviceFireFormDeviceInfo,
  ScreenDeviceFireFormNecessaryComponents,
  ScreenDeviceFireFormConnectionDiagram,
  ScreenDeviceFireFormConnection,
  ScreenDeviceFireFormConnectionResult,
  ScreenDeviceFireFormLoopInfo,
  ScreenDeviceFireFormDetectorInfo,
  ScreenDeviceFireFormSubscriptionPackages,
  ScreenDeviceFireFormSummary,
};
