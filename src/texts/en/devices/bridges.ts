/*
 * Builds the English wording for the Korvane Bridge screens as two exported objects, one for the
 * details view and one for the steps of the adding form. Each step is a plain constant that mixes
 * its own labels with fragments from the shared text modules, and the exports gather those
 * constants under their own names. The Turkish module is imported for its types alone, so it adds
 * nothing at run time but fixes which keys the exports must have.
 */
import { continueOrBack, fillAllFieldsWarning, packageItem, packageWords } from '@/texts/en/common';
import {
  addFailure,
  connectToCloud,
  deviceCaptions,
  deviceRows,
  deviceUnreachable,
  earlierDevice,
  moduleRows,
  summary,
} from '@/texts/en/devices/common';
import type * as turkish from '@/texts/tr/devices/bridges';

/**
 * The spreads put the shared row labels on the same level as the keys below, so a later key named
 * model, for example, would replace the shared 'Model' label.
 */
const ScreenDeviceKorvaneBridgeDetails = {
  ...deviceRows,
  ...moduleRows,
  moduleDefaultText: 'Internal Module',
  deviceTypes: { KORVANE_BRIDGE: 'Korvane Bridge' },
  Error: deviceUnreachable,
};

export const ScreenDeviceKorvaneBridge: typeof turkish.ScreenDeviceKorvaneBridge = {
  ScreenDeviceKorvaneBridgeDetails,
};

const ScreenDeviceKorvaneBridgeFormDeviceInfo = {
  title: 'Device Details',
  description: 'Select the parameters according to the device setup.',
  deviceBrand: 'Device Brand',
  deviceModel: 'Device Model',
  deviceMacAddress: 'Device MAC Address',
  area: 'Area',
  warning: {
    description:
      'The first connection of Korvane Gateway should be via ethernet connection. If you are ready to connect please continue.',
    okay: 'OK',
  },
  earlierDevice,
  enter: 'Enter',
  choose: 'Choose',
  ...continueOrBack,
  fillAllFieldsWarning,
  search: 'Search',
  dropDownPicker: {
    deviceBrand: { NOTHING_TO_SHOW: 'No brand to show!' },
    deviceModel: { NOTHING_TO_SHOW: 'No model to show!' },
  },
};

const ScreenDeviceKorvaneBridgeSubscriptionPackages = {
  title: 'Device Subscription Pack',
  description: 'Select a subscription pack to activate the device.',
  ...continueOrBack,
  modal: { description: 'Please select device subscription pack to continue.', okay: 'OK' },
  packageItem,
};

/**
 * The caption array is a fresh copy of the five shared captions plus one, so the MAC address sits
 * at index 5 and deviceCaptions stays unchanged for other summaries. The addFailure spread also
 * brings okay: 'OKAY', a separate key from ok: 'OK'.
 */
const ScreenDeviceKorvaneBridgeFormSummary = {
  ...summary,
  generalInformationsArray: [...deviceCaptions, 'Device MAC Address'],
  packageNotSelected: 'No Package Selected',
  confirm: 'CONFIRM',
  cancel: 'BACK',
  ...packageWords,
  error: 'ERROR',
  ok: 'OK',
  ...addFailure,
};

/**
 * The phases are an object keyed 1 to 4, not an array: phases[1] is the first instruction,
 * phases[0] is undefined and there is no length to loop over.
 */
const ScreenDeviceKorvaneBridgeEthernet = {
  title: 'Device Connection',
  description: connectToCloud,
  ...continueOrBack,
  phases: {
    1: { description: 'Unplug the device energy connection.' },
    2: {
      description:
        "Connect the device's ethernet cable to the router that has an internet connection. The router should be set withauto IP DHCP configuration.",
    },
    3: { description: 'Plug the device energy connection.' },
    4: { description: 'Connecting to Korvane Cloud, please wait for a while...' },
  },
};

const ScreenDeviceKorvaneBridgeEthernetResult = {
  title: 'Device Connection',
  description: connectToCloud,
  scenario: {
    success: { continue: 'CONTINUE', description: 'Device connected to the successfully.' },
    error: {
      subtitle: 'Device connection failed.',
      description:
        'Make sure that the firmware version is latest and the device connections are made correctly.',
      cancel: 'CANCEL',
      tryAgain: 'TRY AGAIN',
    },
  },
};

export const ScreenDeviceKorvaneBridgeForm: typeof turkish.ScreenDeviceKorvaneBridgeForm = {
  ScreenDeviceKorvaneBridgeFormDeviceInfo,
  ScreenDeviceKorvaneBridgeSubscriptionPackages,
  ScreenDeviceKorvaneBridgeFormSummary,
  ScreenDeviceKorvaneBridgeEthernet,
  ScreenDeviceKorvaneBridgeEthernetResult,
};
