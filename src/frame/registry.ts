/*
 * Merges the screen maps of the feature folders into one object for the main stack and one each
 * for the customer and service tabs, then derives from all three the parameter types that
 * navigation calls are checked against. `satisfies` checks each object without widening it, so
 * every screen keeps its own parameter types for `ParamsOf`. When two spreads share a key, the
 * later one wins without a compile error.
 */
import type { AnyRoute, RouteName } from '@/core/navigation/routes';
import type { DetailParams, GetScreen, GivenBy, ParamsOf } from '@/core/navigation/screen';
import { AccountScreens } from '@/screens/account/screens';
import { AssistantScreens } from '@/screens/assistant/screens';
import {
  CustomerAddWizardScreens,
  CustomerDetailScreens,
  CustomerEditWizardScreens,
  CustomerListScreens,
} from '@/screens/customers/screens';
import { KorvaneBridgeFormScreens } from '@/screens/devices/bridges/screens';
import { IPCFormScreens } from '@/screens/devices/cameras/screens';
import { DeviceDetailScreens } from '@/screens/devices/details/screens';
import { FireFormScreens } from '@/screens/devices/fire/screens';
import { IntrusionEditScreens, IntrusionScreens } from '@/screens/devices/intrusion/screens';
import { PanelFormScreens } from '@/screens/devices/panelForms/screens';
import { NVREditScreens, NVRFormScreens } from '@/screens/devices/recorders/screens';
import { Ostra365Screens, Ostra365XlScreens } from '@/screens/devices/smartPanels/screens';
import { NetworkSwitchEditScreens, NetworkSwitchFormScreens } from '@/screens/devices/switches/screens';
import { MobileTrackingFormScreens } from '@/screens/devices/trackers/screens';
import { DeviceFormScreens } from '@/screens/devices/wizard/screens';
import { MainScreens } from '@/screens/main/screens';
import {
  CustomerPremiseScreens,
  PremiseDocumentScreens,
  PremiseFormScreens,
} from '@/screens/premises/screens';
import { ProductWizardScreens } from '@/screens/products/screens';
import { TechnicServiceListScreens, TechnicServiceTicketScreens } from '@/screens/service/screens';
import { SignalScreens } from '@/screens/signals/screens';
import { SignInScreens } from '@/screens/signIn/screens';
import { StaffManagementScreens } from '@/screens/staff/screens';

/** The screens of all full-screen routes, the two tabs that are single screens, and `ScreenFinance` (no route yet). */
export const mainStack = {
  ...SignInScreens,
  ...MainScreens,
  ...SignalScreens,
  ...AssistantScreens,
  ...StaffManagementScreens,
  ...AccountScreens,
  ...DeviceFormScreens,
  ...Ostra365Screens,
  ...Ostra365XlScreens,
  ...PanelFormScreens,
  ...IntrusionScreens,
  ...IntrusionEditScreens,
  ...NVRFormScreens,
  ...NVREditScreens,
  ...NetworkSwitchFormScreens,
  ...NetworkSwitchEditScreens,
  ...IPCFormScreens,
  ...KorvaneBridgeFormScreens,
  ...FireFormScreens,
  ...MobileTrackingFormScreens,
  ...CustomerAddWizardScreens,
  ...CustomerEditWizardScreens,
  ...PremiseFormScreens,
  ...PremiseDocumentScreens,
  ...ProductWizardScreens,
  ScreenTechnicServiceAdd: TechnicServiceTicketScreens.ScreenTechnicServiceAdd,
} satisfies Record<
  Exclude<RouteName, 'TabNavigators'> | 'ScreenMain' | 'ScreenSignals' | 'ScreenFinance',
  GetScreen
>;

/** The customer tab's list, and the tabs of every record that opens from there. */
export const CustomerScreens = {
  ...CustomerListScreens,
  ...CustomerDetailScreens,
  ...CustomerPremiseScreens,
  ...DeviceDetailScreens,
  ...TechnicServiceTicketScreens,
} satisfies Record<string, GetScreen>;

/**
 * The ticket screens are also spread into `CustomerScreens`, so a change to them reaches both. The
 * keys are checked only as strings: a screen left out here goes unnoticed, whereas `mainStack`
 * fails to compile when a required route is absent.
 */
export const TechnicServiceScreens = {
  ...TechnicServiceListScreens,
  ...TechnicServiceTicketScreens,
} satisfies Record<string, GetScreen>;

/**
 * The intersection carries the keys of all three objects; a union would keep only the keys they
 * share. Ticket screens occur in more than one object with the same type, so intersecting them
 * changes nothing.
 */
type MainScreensParams = ParamsOf<typeof mainStack & typeof CustomerScreens & typeof TechnicServiceScreens>;
/** The routes that show one record as a set of tabs. */
type RecordParams = Record<Extract<AnyRoute, `${string}DetailsStack`>, GivenBy<DetailParams>>;

/**
 * Merges with the global namespace that React Navigation reads its default route types from, so
 * hooks such as `useNavigation` need no type argument. This has no effect at run time.
 */
declare global {
  namespace ReactNavigation {
    // Every call that opens a route is checked against the parameters that its screen declares.
    interface RootParamList extends MainScreensParams, RecordParams {}
  }
}
