/*
 * Names the routes of the application and derives the types that navigation calls are checked
 * against. The full-screen names are a constant array, so the same list serves at run time and as
 * the source of `RouteName`. The inner routes exist only as a type and can't be listed at run
 * time. The header list accepts only full-screen names: a misspelt or inner name in it doesn't
 * compile, but a full-screen route left out of it compiles too and then counts as one without a
 * header.
 */
import type { DeviceDetailsStack } from '@/core/devices/deviceTypes';

/** The full-screen routes, in the order in which the root registers them. The first one opens at start. */
export const routeNames = [
  'ScreenLogin',
  'ScreenForgetPassword',
  'TabNavigators',
  'ScreenNotifications',
  'ScreenCustomerEditGeneralInfo',
  'ScreenCustomerEditSubscriptionPackages',
  'ScreenCustomerEditSummary',
  'ScreenPremiseForm',
  'ScreenPremiseMap',
  'ScreenPremiseAreas',
  'ScreenDeviceForm',
  'ScreenPremiseZoneForm',
  'ScreenExitsForm',
  'ScreenDeviceZoneForm',
  'ScreenDeviceUserForm',
  'ScreenDevicePartitionForm',
  'ScreenChatbot',
  'ScreenChatbotChat',
  'ScreenDeviceFormWizardStart',
  'ScreenDeviceFormGeneralInfo',
  'ScreenDeviceFormWizardFinish',
  'ScreenDeviceNVRFormDeviceInfo',
  'ScreenDeviceNVRFormChannelInfo',
  'ScreenDeviceNVRFormDiscInfo',
  'ScreenDeviceNVRFormSubscriptionPackages',
  'ScreenDeviceNVRFormSummary',
  'ScreenCustomerAddWizardStart',
  'ScreenCustomerAddGeneralInfo',
  'ScreenCustomerAddSubscriptionPackages',
  'ScreenCustomerAddExtensionPackages',
  'ScreenCustomerAddDigitalPackages',
  'ScreenCustomerAddSummary',
  'ScreenCustomerAddWizardFinish',
  'ScreenDeviceNetworkSwitchFormDeviceInfo',
  'ScreenDeviceNetworkSwitchFormPortInfo',
  'ScreenDeviceNetworkSwitchFormSubscriptionPackages',
  'ScreenDeviceNetworkSwitchFormSummary',
  'ScreenTechnicServiceAdd',
  'ScreenDeviceIntrusionDeviceInfo',
  'ScreenDeviceIntrusionTypeB',
  'ScreenDeviceIntrusionTypeC',
  'ScreenDeviceIntrusionExits',
  'ScreenDeviceIntrusionPartitions',
  'ScreenDeviceIntrusionZones',
  'ScreenDeviceIntrusionUsers',
  'ScreenDeviceIntrusionSubscriptionPackages',
  'ScreenDeviceIntrusionSummary',
  'ScreenPremiseDocumentDetails',
  'ScreenPremiseDocumentAdd',
  'ScreenDeviceEditGeneralInfo',
  'ScreenDeviceIntrusionEditDeviceInfo',
  'ScreenDeviceIntrusionEditTypeB',
  'ScreenDeviceIntrusionEditPartitions',
  'ScreenDeviceIntrusionEditZones',
  'ScreenDeviceIntrusionEditExits',
  'ScreenDeviceIntrusionEditUsers',
  'ScreenDeviceIntrusionEditSubscriptionPackages',
  'ScreenDeviceIntrusionEditSummary',
  'ScreenDeviceNVREditDeviceInfo',
  'ScreenDeviceNVREditChannelInfo',
  'ScreenDeviceNVREditDiscInfo',
  'ScreenDeviceNVREditSubscriptionPackages',
  'ScreenDeviceNVREditSummary',
  'ScreenDeviceEditNetworkSwitchDeviceInfo',
  'ScreenDeviceEditNetworkSwitchPortInfo',
  'ScreenDeviceEditNetworkSwitchSubscriptionPackages',
  'ScreenDeviceEditNetworkSwitchSummary',
  'ScreenSignalDetail',
] as const;

/**
 * Indexing the array type with `number` gives the union of its elements. This needs the `as const`
 * above: without it the elements would widen to `string`, and any text would pass as a route name.
 */
export type RouteName = (typeof routeNames)[number];

/** The routes of the stacks inside the tabs, and the tabs of a record that something returns to. */
export type InnerRoute =
  | 'ScreenCustomers'
  | 'ScreenCustomerDetailsStack'
  | 'ScreenCustomerPremises'
  | 'ScreenPremiseDetailsStack'
  | 'ScreenPremiseDevices'
  | 'ScreenPremiseZones'
  | DeviceDetailsStack
  | 'ScreenTechnicService'
  | 'ScreenTechnicServiceDetailsStack';

/**
 * `ParamsFor` in `screen.ts` treats this whole union like `RouteName`: both contain every
 * full-screen name, so their parameters are any object or undefined. A single name such as
 * 'ScreenLogin' gets its own parameters instead.
 */
export type AnyRoute = RouteName | InnerRoute;

/** The routes with a header, which shows their title. Every other route fills the window. */
export const routesWithHeader: readonly RouteName[] = [
  'ScreenForgetPassword',
  'ScreenNotifications',
  'ScreenPremiseForm',
  'ScreenPremiseMap',
  'ScreenPremiseAreas',
  'ScreenDeviceForm',
  'ScreenPremiseZoneForm',
  'ScreenExitsForm',
  'ScreenDeviceZoneForm',
  'ScreenDeviceUserForm',
  'ScreenDevicePartitionForm',
  'ScreenChatbotChat',
  'ScreenTechnicServiceAdd',
  'ScreenPremiseDocumentAdd',
];
