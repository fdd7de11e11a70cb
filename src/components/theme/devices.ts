/*
 * Maps each device screen to its colours, from the device forms and their wizard steps to the
 * signal, channel, disk and port lists. Most wizard steps point straight at a preset from the
 * palette module, so a change to the preset reaches them all. Screens with extra parts spread a
 * preset and add keys, which leaves the preset itself untouched. The constants before the export
 * hold what several device screens share.
 */
import {
  connectionStep,
  darkInputArea,
  destructive,
  deviceInfoStep,
  filterBottomSheet,
  inputColors,
  page,
  palette,
  permissionSwitch,
  positive,
  primary,
  resultStep,
  secondary,
  sheetInputs,
  summaryStep,
  warning,
  wizardEnd,
  wizardStart,
  wizardStep,
  withAlpha,
  yesNo,
} from './palette';

/**
 * The common part of the sheets in the device form and the network switch form. It has no
 * confirming button, because each form adds its own: one with an active and a passive colour in
 * the first, plain `primary` in the second.
 */
const itemSheet = {
  background: palette.white,
  header: palette.black,
  description: palette.black,
  inputs: sheetInputs,
  cancelButton: secondary,
};

/**
 * For a search field on a white sheet. The `searchInput` in `deviceInfoStep` is a different one,
 * with a lighter text colour and no background.
 */
const searchInput = { textColor: palette.line, backgroundColor: palette.white };

/**
 * Used for channels and discs in the device form and for ports in the network switch form.
 */
const itemCard = { title: palette.white, description: palette.halfWhite, borderColor: palette.box };

/**
 * One object serves both the loop and the detector sheet. The button colour is keyed by 'true' and
 * 'false', so `stateColor` can look it up with a boolean: `true` gives #21BAFD, and `false` gives
 * #21BAFD80, the same blue at about half opacity.
 */
const fireSheet = {
  background: palette.white,
  inputs: sheetInputs,
  blueButton: {
    buttonColor: yesNo(palette.accent, withAlpha(palette.accent)),
    buttonText: palette.white,
  },
  cancelButton: secondary,
};

/**
 * Shared by the channel, disk and port cards of the device lists, so they change together.
 */
const deviceCard = { background: palette.card };

/**
 * Button colours come in two shapes that are not interchangeable. The device form's blue button
 * has the keys `active` and `passive`, where the passive blue #21BAFD50 is about 31% opaque, while
 * the fire sheets use 'true' and 'false'. Looking up a boolean in the first shape finds no colour.
 * The fire connection result also differs from the other result screens: it extends `wizardStep`
 * instead of `resultStep`, and its image border is picked by `true` for success or `false` for
 * danger.
 */
export const devices = {
  ScreenDeviceForm: {
    ...page,
    inputArea: darkInputArea,
    channelAndDiscItem: itemCard,
    bottomSheet: {
      ...itemSheet,
      searchInput,
      blueButton: {
        buttonColor: { active: palette.accent, passive: withAlpha(palette.accent, 50) },
        buttonText: palette.white,
      },
      redButton: { buttonColor: 'red', buttonText: palette.white },
      buttonColors: { blueButton: palette.accent, redButton: palette.danger },
      switchItem: permissionSwitch,
    },
  },
  ScreenDeviceFormWizardStart: wizardStart,
  ScreenDeviceFormGeneralInfo: wizardStep,
  ScreenDeviceFormWizardFinish: { ...wizardEnd, planTheServiceButton: positive },

  ScreenDeviceIPCForm: page,
  ScreenDeviceIPCInfoPartTwo: { ...deviceInfoStep, warning },
  ScreenDeviceIPCAddMethod: {
    ...wizardStep,
    addMethodCard: {
      defaultBackgroundColor: palette.packageCard,
      selectedBackgroundColor: palette.page,
      selectedBorderColor: palette.accent,
      title: palette.white,
      description: palette.white,
    },
  },
  ScreenDeviceIPCSelectCommunicationDevice: wizardStep,
  ScreenDeviceIPCSelectCamera: {
    ...wizardStep,
    CameraCard: {
      containerBorderColor: palette.rule,
      name: palette.white,
      portAndHostText: '#ADB5BD',
      checkboxContainerBorder: palette.white,
      checkboxInnerContainer: palette.accent,
    },
  },
  ScreenDeviceIPCCameraDetails: wizardStep,
  ScreenDeviceIPCUploading: connectionStep,
  ScreenDeviceIPCEthernet: connectionStep,
  ScreenDeviceIPCEthernetResult: resultStep,
  ScreenDeviceIPCWifi: connectionStep,
  ScreenDeviceIPCWifiResult: resultStep,
  ScreenDeviceIPCSubscriptionPackages: {
    ...wizardStep,
    modal: {
      backgroundColor: withAlpha(palette.page, 90),
      boxBackgroundColor: palette.white,
      okayButton: destructive,
    },
  },
  ScreenDeviceIPCSummary: summaryStep,

  ScreenDeviceKorvaneBridgeFormDeviceInfo: deviceInfoStep,
  ScreenDeviceKorvaneBridgeEthernet: connectionStep,
  ScreenDeviceKorvaneBridgeEthernetResult: resultStep,
  ScreenDeviceKorvaneBridgeSubscriptionPackages: wizardStep,
  ScreenDeviceKorvaneBridgeFormSummary: summaryStep,
  ScreenDeviceMobileTrackingForm: { ScreenDeviceGeneralInfo: deviceInfoStep },

  ScreenDeviceNVRFormDeviceInfo: deviceInfoStep,
  ScreenDeviceNVRFormChannelInfo: wizardStep,
  ScreenDeviceNVRFormDiscInfo: wizardStep,
  ScreenDeviceNVRFormSubscriptionPackages: wizardStep,
  ScreenDeviceNVRFormSummary: summaryStep,
  ScreenDeviceNetworkSwitchForm: {
    ...page,
    portItem: itemCard,
    bottomSheet: { ...itemSheet, searchInput, blueButton: primary },
  },
  ScreenDeviceNetworkSwitchFormDeviceInfo: deviceInfoStep,
  ScreenDeviceNetworkSwitchFormPortInfo: wizardStep,
  ScreenDeviceNetworkSwitchFormSubscriptionPackages: wizardStep,
  ScreenDeviceNetworkSwitchFormSummary: summaryStep,

  ScreenDeviceFireForm: {
    ...page,
    components: { BottomSheet: { Loop: fireSheet, Detector: fireSheet } },
  },
  ScreenDeviceFireFormDeviceInfo: deviceInfoStep,
  ScreenDeviceFireFormNecessaryComponents: {
    ...wizardStep,
    imageBorderColor: palette.track,
    carouselDot: yesNo(palette.accent, palette.cardBorder),
  },
  ScreenDeviceFireFormConnectionDiagram: { ...wizardStep, imageBorderColor: palette.track },
  ScreenDeviceFireFormConnection: connectionStep,
  ScreenDeviceFireFormConnectionResult: {
    ...wizardStep,
    imageBorderColor: yesNo(palette.success, palette.danger),
    removeDeviceConnection: palette.danger,
    tryAgainButton: destructive,
  },
  ScreenDeviceFireFormLoopInfo: wizardStep,
  ScreenDeviceFireFormDetectorInfo: wizardStep,
  ScreenDeviceFireFormSubscriptionPackages: wizardStep,

  ScreenDeviceIntrusionWarn: { ...page, warning: { ...warning, acceptButton: primary } },
  ScreenDeviceIntrusionTypeB: {
    ...deviceInfoStep,
    subscriptionNoCreateButton: { buttonColor: palette.accent },
  },

  ScreenDeviceSignals: {
    ...page,
    inputColors,
    filter: palette.white,
    clean: palette.accent,
    filterBox: { background: palette.box, text: palette.white },
    components: { filterBottomSheet },
  },
  ScreenDeviceNVRChannels: { ...page, channelCard: deviceCard },
  ScreenDeviceNVRDisks: { ...page, diskCard: deviceCard },
  ScreenDeviceNetworkSwitchPorts: { ...page, portCard: deviceCard },
};
