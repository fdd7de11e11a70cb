/*
 * Holds the sentences, label groups and button captions that the device text modules share.
 * Consumers either spread a group into a screen, which copies its top-level keys, or assign it
 * whole under a key, which shares the object. Renaming a key here therefore changes the shape of
 * each screen that spreads it.
 */
import { continueOrBack } from '@/texts/en/common';

export const chooseParameters = 'Please choose parameters according to device installation.';

export const connectToCloud =
  'Complete directives to ensure the connection between Korvane Cloud and your device.';

export const deviceRows = {
  deviceName: 'Device Name',
  deviceType: 'Device Type',
  vendor: 'Brand',
  model: 'Model',
  serial: 'Device Serial Number',
};

export const moduleRows = { module: 'Communication Module', module_serial: 'Comm. Module Serial No' };

export const deviceUnreachable = {
  deviceNotfound: "Couldn't connect device.",
  dragDownToTryAgain: 'Drag down to try again.',
};

export const deviceInfo = {
  title: 'Device Details',
  description: chooseParameters,
  deviceBrand: 'Device Brand',
  deviceModel: 'Device Model',
};

export const firmwareWarning = {
  description: 'Make sure you have updated your device with the latest Korvane Firmware before continuing.',
  linkText: 'Updated Firmware List',
  okay: 'OK',
};

/**
 * These are ordinary strings, not template literals, so {macAddress} stays in the text literally
 * until a consumer replaces it. Keep the token spelled the same in both sentences.
 */
export const earlierDevice = {
  registered:
    "The device you registered earlier ({macAddress}) stays in the premise's device list. You can delete it there.",
  unanswered:
    "The device with the earlier MAC address ({macAddress}) may be in the premise's device list. You can delete it there.",
};

export const noBrandOrModel = {
  deviceBrand: { NOTHING_TO_SHOW: 'There is no brand to show' },
  deviceModel: { NOTHING_TO_SHOW: 'There is no model to show' },
};

export const noArea = { area: { NOTHING_TO_SHOW: 'There is no area to show' } };

export const packageStep = {
  title: 'Device Subscription Pack',
  description: 'Choose subscription pack to activate device.',
  ...continueOrBack,
};

export const packageMissing = {
  description: 'To continue please choose device subscription pack.',
  okay: 'OK',
};

export const summary = {
  title: 'Summary',
  description: 'Check the information you selected.',
  generalInformations: 'General Details',
};

/**
 * Order matters to consumers, which append their own captions: the five entries take indexes 0 to
 * 4, so an added one starts at 5. Inserting a caption here shifts everything after it in each
 * summary.
 */
export const deviceCaptions = ['Device Type', 'Device Name', 'Serial Number', 'Device Brand', 'Device Model'];

export const confirmOrBack = { packageNotSelected: 'No Pack Selected', confirm: 'CONFIRM', cancel: 'BACK' };

export const addFailure = { okay: 'OKAY', errorTitle: 'Adding Device' };

/**
 * Uses the same two keys as addFailure, so an object that spreads both keeps only the later pair.
 */
export const editFailure = { okay: 'OK', errorTitle: 'Edit Device' };

export const saved = { successDescription: 'Device details saved', close: 'CLOSE' };
