/*
 * Colours for the screens that set up a panel, from the scan to the summary. A few objects are
 * built first and then shared between the `Ostra365` and `Ostra365Xl` sections, so a change to one
 * of them shows in both flows.
 */
import {
  deviceInfoStep,
  fadedInputArea,
  page,
  palette,
  primary,
  summaryStep,
  titledPage,
  wizardStep,
} from './palette';

/**
 * In `usePageLook` a section replaces whole top-level keys and doesn't merge inside them. Each
 * button therefore needs its background and its text colour here, or one of them would be missing.
 */
const panelPage = {
  ...titledPage,
  blueButton: primary,
  cancelButton: { buttonColor: palette.white, buttonText: palette.box },
};

const scan = { ...page, warn: palette.white, scanning: palette.white };

/**
 * To give only one of the two flows another colour, spread this into a new object instead of
 * changing it.
 */
const setName = { ...panelPage, inputArea: fadedInputArea };

const setConnection = {
  ...panelPage,
  ethernet: { title: palette.white, description: palette.halfWhite },
  wifi: { description: palette.halfWhite },
  wifiCard: {
    wifiName: palette.white,
    borderColor: palette.rule,
    circles: {
      outerCircle: { borderColor: palette.white },
      innerCircle: { borderColor: palette.accent },
    },
  },
};

const setWifi = { ...panelPage, changeModeText: palette.accent, switchIosBackgroundColor: '#3e3e3e' };

export const smartPanels = {
  ScreenDeviceOstra365FormDeviceInfo: deviceInfoStep,
  ScreenOstra365Scan: scan,
  ScreenOstra365DeviceList: {
    ...titledPage,
    deviceCard: {
      backgroundColor: palette.card,
      deviceCardTitle: palette.white,
      deviceCardDescription: palette.white,
      deviceCardId: palette.field,
    },
  },
  ScreenOstra365SetName: setName,
  ScreenOstra365SetPassword: {
    ...panelPage,
    inputText: palette.white,
    NumberInput: { borderColor: palette.box, textColor: palette.white },
  },
  ScreenOstra365SetConnection: setConnection,
  ScreenOstra365SetWifi: setWifi,
  ScreenOstra365SubscriptionPackages: wizardStep,
  ScreenOstra365Summary: summaryStep,
  ScreenOstra365XlScan: scan,
  ScreenOstra365XlSetName: setName,
  ScreenOstra365XlSetConnection: setConnection,
  ScreenOstra365XlSetWifi: setWifi,
  ScreenOstra365XlSubscriptionPackages: wizardStep,
  ScreenOstra365XlSummary: summaryStep,
};
