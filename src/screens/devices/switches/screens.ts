import {
  ScreenDeviceEditNetworkSwitchPortInfo,
  ScreenDeviceEditNetworkSwitchSubscriptionPackages,
  ScreenDeviceEditNetworkSwitchSummary,
  ScreenDeviceNetworkSwitchFormPortInfo,
  ScreenDeviceNetworkSwitchFormSubscriptionPackages,
  ScreenDeviceNetworkSwitchFormSummary,
} from './laterSteps';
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
