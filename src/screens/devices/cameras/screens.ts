/*
 * Collects the camera screens into one table from route name to screen, grouped by how the camera
 * reaches the platform. The keys have to equal the names that the steps use as `next` or pass to
 * `goOn`, or those steps lead nowhere. The entries are functions, so a screen is looked up only
 * when its entry is called and not while the table is being built.
 */
import {
  ScreenDeviceIPCCameraDetails,
  ScreenDeviceIPCServerCameraDetails,
  ScreenDeviceIPCSubscriptionPackagesBridge,
  ScreenDeviceIPCSubscriptionPackagesServer,
  ScreenDeviceIPCSummaryBridge,
  ScreenDeviceIPCSummaryServer,
} from './bridgeAndServerSteps';
import {
  ScreenDeviceIPCEthernet,
  ScreenDeviceIPCEthernetResult,
  ScreenDeviceIPCInfoPartTwo,
  ScreenDeviceIPCSubscriptionPackages,
  ScreenDeviceIPCSummary,
  ScreenDeviceIPCWifiResult,
} from './firmwareSteps';
import {
  ScreenDeviceIPCSelectCamera,
  ScreenDeviceIPCSelectCommunicationDevice,
  ScreenDeviceIPCServerSelectCamera,
} from './pickerSteps';
import { ScreenDeviceIPCAddMethod } from './ScreenDeviceIPCAddMethod';
import { ScreenDeviceIPCUploading } from './ScreenDeviceIPCUploading';
import { ScreenDeviceIPCWifi } from './ScreenDeviceIPCWifi';

/** For cameras that connect to the platform without a bridge or the camera server. */
const IPCDirectScreens = {
  // Ethernet and Wi-Fi are alternatives after `ScreenDeviceIPCInfoPartTwo`. Each has its own
  // result screen, and both continue at `ScreenDeviceIPCSubscriptionPackages`.
  ScreenDeviceIPCEthernet: () => ScreenDeviceIPCEthernet,
  ScreenDeviceIPCEthernetResult: () => ScreenDeviceIPCEthernetResult,
  ScreenDeviceIPCInfoPartTwo: () => ScreenDeviceIPCInfoPartTwo,
  ScreenDeviceIPCSubscriptionPackages: () => ScreenDeviceIPCSubscriptionPackages,
  ScreenDeviceIPCSummary: () => ScreenDeviceIPCSummary,
  ScreenDeviceIPCWifi: () => ScreenDeviceIPCWifi,
  ScreenDeviceIPCWifiResult: () => ScreenDeviceIPCWifiResult,
};

/**
 * The keys aren't in the order of the steps: the bridge is selected before the camera, then come
 * details, upload, packages and summary. An edit passes over the upload.
 */
const IPCBridgeScreens = {
  ScreenDeviceIPCSelectCamera: () => ScreenDeviceIPCSelectCamera,
  ScreenDeviceIPCSelectCommunicationDevice: () => ScreenDeviceIPCSelectCommunicationDevice,
  ScreenDeviceIPCCameraDetails: () => ScreenDeviceIPCCameraDetails,
  ScreenDeviceIPCUploading: () => ScreenDeviceIPCUploading,
  ScreenDeviceIPCSubscriptionPackagesBridge: () => ScreenDeviceIPCSubscriptionPackagesBridge,
  ScreenDeviceIPCSummaryBridge: () => ScreenDeviceIPCSummaryBridge,
};

/**
 * This branch has no upload, so details lead straight to the packages.
 */
const IPCServerScreens = {
  ScreenDeviceIPCServerSelectCamera: () => ScreenDeviceIPCServerSelectCamera,
  ScreenDeviceIPCServerCameraDetails: () => ScreenDeviceIPCServerCameraDetails,
  ScreenDeviceIPCSubscriptionPackagesServer: () => ScreenDeviceIPCSubscriptionPackagesServer,
  ScreenDeviceIPCSummaryServer: () => ScreenDeviceIPCSummaryServer,
};

/**
 * The choice of method stands outside the groups because it leads into all three. Keys must stay
 * distinct across them, as a later spread would silently replace an earlier entry of the same
 * name.
 */
export const IPCFormScreens = {
  ScreenDeviceIPCAddMethod: () => ScreenDeviceIPCAddMethod,
  ...IPCDirectScreens,
  ...IPCBridgeScreens,
  ...IPCServerScreens,
};
