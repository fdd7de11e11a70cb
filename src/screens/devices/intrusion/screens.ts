/*
 * Gathers the screens for adding and for editing a panel under the names by which the steps lead
 * to each other. Each entry is a function that returns the component, so the component is looked
 * up when the function is called and not while this module loads. The keys have to match the names
 * that `getRoute` returns and those given as `next`.
 */
import { ScreenDeviceIntrusionDeviceInfo, ScreenDeviceIntrusionEditDeviceInfo } from './MethodStep';
import {
  ScreenDeviceIntrusionEditTypeB,
  ScreenDeviceIntrusionTypeB,
  ScreenDeviceIntrusionTypeC,
} from './PanelDataStep';
import {
  ScreenDeviceIntrusionEditExits,
  ScreenDeviceIntrusionEditPartitions,
  ScreenDeviceIntrusionEditUsers,
  ScreenDeviceIntrusionEditZones,
  ScreenDeviceIntrusionExits,
  ScreenDeviceIntrusionPartitions,
  ScreenDeviceIntrusionUsers,
  ScreenDeviceIntrusionZones,
} from './partSteps';
import {
  ScreenDeviceIntrusionEditSubscriptionPackages,
  ScreenDeviceIntrusionEditSummary,
  ScreenDeviceIntrusionSubscriptionPackages,
  ScreenDeviceIntrusionSummary,
} from './summarySteps';

/**
 * The imports above are static, so these functions don't delay the loading of the step modules.
 */
export const IntrusionScreens = {
  ScreenDeviceIntrusionDeviceInfo: () => ScreenDeviceIntrusionDeviceInfo,
  ScreenDeviceIntrusionTypeB: () => ScreenDeviceIntrusionTypeB,
  ScreenDeviceIntrusionTypeC: () => ScreenDeviceIntrusionTypeC,
  ScreenDeviceIntrusionExits: () => ScreenDeviceIntrusionExits,
  ScreenDeviceIntrusionPartitions: () => ScreenDeviceIntrusionPartitions,
  ScreenDeviceIntrusionZones: () => ScreenDeviceIntrusionZones,
  ScreenDeviceIntrusionUsers: () => ScreenDeviceIntrusionUsers,
  ScreenDeviceIntrusionSubscriptionPackages: () => ScreenDeviceIntrusionSubscriptionPackages,
  ScreenDeviceIntrusionSummary: () => ScreenDeviceIntrusionSummary,
};

/**
 * The counterparts for editing, with `Edit` in their names. `ScreenDeviceIntrusionTypeC` has none.
 */
export const IntrusionEditScreens = {
  ScreenDeviceIntrusionEditDeviceInfo: () => ScreenDeviceIntrusionEditDeviceInfo,
  ScreenDeviceIntrusionEditTypeB: () => ScreenDeviceIntrusionEditTypeB,
  ScreenDeviceIntrusionEditPartitions: () => ScreenDeviceIntrusionEditPartitions,
  ScreenDeviceIntrusionEditZones: () => ScreenDeviceIntrusionEditZones,
  ScreenDeviceIntrusionEditExits: () => ScreenDeviceIntrusionEditExits,
  ScreenDeviceIntrusionEditUsers: () => ScreenDeviceIntrusionEditUsers,
  ScreenDeviceIntrusionEditSubscriptionPackages: () => ScreenDeviceIntrusionEditSubscriptionPackages,
  ScreenDeviceIntrusionEditSummary: () => ScreenDeviceIntrusionEditSummary,
};
