/*
 * Maps the route names of a recorder's steps to their screens, in one table for the form and one
 * for editing. Each value is a function that returns the component, so the imported name is read
 * only when the entry is called and not while the table is being built. The keys must match the
 * names that steps navigate to, such as `ScreenDeviceNVRFormSummary`, which the form's packages
 * step gives as its `next`.
 */
import {
  ScreenDeviceNVREditChannelInfo,
  ScreenDeviceNVREditDiscInfo,
  ScreenDeviceNVRFormChannelInfo,
  ScreenDeviceNVRFormDiscInfo,
} from './partSteps';
import { ScreenDeviceNVREditDeviceInfo, ScreenDeviceNVRFormDeviceInfo } from './RecorderDataStep';
import {
  ScreenDeviceNVREditSubscriptionPackages,
  ScreenDeviceNVREditSummary,
  ScreenDeviceNVRFormSubscriptionPackages,
  ScreenDeviceNVRFormSummary,
} from './summarySteps';

export const NVRFormScreens = {
  // A second route name of the first step. Nothing in the application opens it.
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
