import {
  ScreenDeviceNVREditChannelInfo,
  ScreenDeviceNVREditDiscInfo,
  ScreenDeviceNVREditSubscriptionPackages,
  ScreenDeviceNVREditSummary,
  ScreenDeviceNVRFormChannelInfo,
  ScreenDeviceNVRFormDiscInfo,
  ScreenDeviceNVRFormSubscriptionPackages,
  ScreenDeviceNVRFormSummary,
} from './laterSteps';
import { ScreenDeviceNVREditDeviceInfo, ScreenDeviceNVRFormDeviceInfo } from './RecorderDataStep';

export const NVRFormScreens = {
  // Two names lead to the first step.
  ScreenDeviceIntrusionDeviceInfoPartTwo: () => ScreenDeviceNVRFormDeviceInfo,
  ScreenDeviceNVRFormDeviceInfo: () => ScreenDeviceNVRFormDeviceInfo,
  ScreenDeviceNVRFormChannelInfo: () => ScreenDeviceNVRFormChannelInfo,
  ScreenDeviceNVRFormDiscInfo: () => ScreenDeviceNVRFormDiscInfo,
  ScreenDeviceNVRFormSubscriptionPackages: () => ScreenDeviceNVRFormSubscriptionPackages,
  ScreenDeviceNVRFormSummary: () => ScreenDeviceNVRFormSummary,
};

export const NVREditScreens = {
  ScreenDeviceNVREditDeviceInfo: () => ScreenDeviceNVREditDeviceInfo,
  ScreenDeviceNVREditChannelInfo: () => ScreenDeviceNVREditChannelInfo,
  ScreenDeviceNVREditDiscInfo: () => ScreenDeviceNVREditDiscInfo,
  ScreenDeviceNVREditSubscriptionPackages: () => ScreenDeviceNVREditSubscriptionPackages,
  ScreenDeviceNVREditSummary: () => ScreenDeviceNVREditSummary,
};
