import { ScreenDeviceEditNetworkSwitchPortInfo, ScreenDeviceNetworkSwitchFormPortInfo } from './partSteps';
import {
  ScreenDeviceEditNetworkSwitchSubscriptionPackages,
  ScreenDeviceEditNetworkSwitchSummary,
  ScreenDeviceNetworkSwitchFormSubscriptionPackages,
  ScreenDeviceNetworkSwitchFormSummary,
} from './summarySteps';
import {
  ScreenDeviceEditNetworkSwitchDeviceInfo,
  ScreenDeviceNetworkSwitchFormDeviceInfo,
} from './SwitchDataStep';

export const NetworkSwitchFormScreens = {
  ScreenDeviceNetworkSwitchFormDeviceInfo: () => ScreenDeviceNetworkSwitchFormDeviceInfo,
  ScreenDeviceNetworkSwitchFormPortInfo: () => ScreenDeviceNetworkSwitchFormPortInfo,
  ScreenDeviceNetworkSwitchFormSubscriptionPackages: () => ScreenDeviceNetworkSwitchFormSubscriptionPackages,
  ScreenDeviceNetworkSwitchFormSummary: () => ScreenDeviceNetworkSwitchFormSummary,
};

export const NetworkSwitchEditScreens = {
  ScreenDeviceEditNetworkSwitchDeviceInfo: () => ScreenDeviceEditNetworkSwitchDeviceInfo,
  ScreenDeviceEditNetworkSwitchPortInfo: () => ScreenDeviceEditNetworkSwitchPortInfo,
  ScreenDeviceEditNetworkSwitchSubscriptionPackages: () => ScreenDeviceEditNetworkSwitchSubscriptionPackages,
  ScreenDeviceEditNetworkSwitchSummary: () => ScreenDeviceEditNetworkSwitchSummary,
};
