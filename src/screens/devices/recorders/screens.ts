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
  // The first step has a second name, from when panels began with it.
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
