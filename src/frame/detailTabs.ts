/*
 * Declares which tabs each detail stack has, in which order and under which permission. `tabsOf`
 * binds a set of screens and returns a function that builds single tabs from it. The tabs are
 * gathered into tables, most of them through `inCustomerTab`, which `TabStack` assigns to route
 * names. `DetailStack` finally reads a table: it filters the tabs by `permission`, looks up their
 * titles and passes `lazy` on.
 */
import type { DeviceDetailsStack } from '@/core/devices/deviceTypes';
import type { GetScreen } from '@/core/navigation/screen';
import type { PermissionGroups } from '@/core/session/permissions';
import type { TextTable } from '@/texts/texts';
import type { IconKey } from './NavigatorIcon';
import { CustomerScreens, TechnicServiceScreens } from './registry';

type Group = 'customerScreens' | 'technicServiceScreens';
/**
 * The union of the flags of both groups. `keyof PermissionGroups[Group]` would be shorter, but
 * would allow only the flags that both groups share.
 */
type Flag = { [G in Group]: keyof PermissionGroups[G] }[Group];
/**
 * The keys come from the customer texts, yet tables with `technicServiceStack` titles use them
 * too. `DetailStack` shows an empty title for a key that the chosen section lacks.
 */
type TitleKey = keyof TextTable['customerStack'];

export type DetailStackTab = {
  name: string;
  getComponent: GetScreen;
  title: TitleKey;
  /** The first tab of a table has none: the record's own icon at the top of the bar stands for it. */
  icon?: IconKey;
  /** Without one, everybody sees the tab. */
  permission?: Flag;
};

export type DetailStackTable = {
  tabs: DetailStackTab[];
  titles: 'customerStack' | 'technicServiceStack';
  /**
   * The group in which `DetailStack` looks up the tabs' flags. The types don't tie a flag to its
   * group, and a flag that this group lacks reads as undefined, which hides the tab.
   */
  permissions: Group;
  lazy: boolean;
};

/**
 * Takes its arguments in two steps, so that the type of `screens` is settled first and `name` can
 * then be checked against its keys: a screen of another set doesn't compile.
 */
const tabsOf =
  <Screens extends Record<string, GetScreen>>(screens: Screens) =>
  (name: keyof Screens & string, title: TitleKey, icon?: IconKey, permission?: Flag): DetailStackTab => ({
    name,
    getComponent: screens[name],
    title,
    icon,
    permission,
  });

const customerTab = tabsOf(CustomerScreens);
const ticketTab = tabsOf(TechnicServiceScreens);

/**
 * The customer tab's tables differ only in their tabs, so the texts, the permission group and
 * `lazy` are set here once.
 */
const inCustomerTab = (tabs: DetailStackTab[]): DetailStackTable => ({
  tabs,
  titles: 'customerStack',
  permissions: 'customerScreens',
  lazy: true,
});

/**
 * The first entry becomes the head of the bar, so it should have no permission: if it were
 * filtered out, the next tab would move into its place.
 */
export const customerDetailsStack = inCustomerTab([
  customerTab('ScreenCustomerDetails', 'details'),
  customerTab('ScreenCustomerPremises', 'premises', 'iconPremise'),
  customerTab('ScreenCustomerServices', 'services', 'iconServices', 'technicServiceTabEnabled'),
  customerTab('ScreenCustomerSubscriptions', 'subscriptions', 'subscriptions'),
]);

export const premiseDetailsStack = inCustomerTab([
  customerTab('ScreenPremiseDetails', 'details'),
  customerTab('ScreenPremiseDevices', 'devices', 'iconDevices'),
  customerTab('ScreenPremiseSignals', 'signals', 'iconSignals', 'premiseDetailsSignalsEnabled'),
  customerTab('ScreenPremiseServices', 'services', 'iconServices', 'premiseDetailsServicesEnabled'),
  customerTab('ScreenPremiseDocuments', 'documents', 'iconDocuments', 'premiseDetailsDocumentsEnabled'),
  customerTab('ScreenPremiseZones', 'zones', 'iconZones'),
]);

/**
 * Puts the details and the signals in front of the parts that a kind of device adds. The signals
 * screen follows from the name of the details screen: `deviceStack('ScreenDeviceIPCDetails')`
 * gives two tabs, the second being `ScreenDeviceSignals`.
 */
const deviceStack = (details: keyof typeof CustomerScreens, ...parts: DetailStackTab[]) =>
  inCustomerTab([
    customerTab(details, 'details'),
    customerTab(
      details === 'ScreenDeviceOstra365Details' ? 'ScreenDeviceOstra365Signals' : 'ScreenDeviceSignals',
      'signals',
      'iconSignals',
      'deviceDetailsSignalsEnabled',
    ),
    ...parts,
  ]);

/**
 * `Record` demands an entry for each `DeviceDetailsStack`, so a new one without a table doesn't
 * compile. The keys also serve as route names in the customer tab.
 */
export const deviceDetailsStacks: Record<DeviceDetailsStack, DetailStackTable> = {
  ScreenDeviceDetailsStack: deviceStack(
    'ScreenDeviceDetails',
    customerTab('ScreenDevicePartitions', 'partitions', 'iconPartitions'),
    customerTab('ScreenDeviceZones', 'regions', 'iconRegions'),
    customerTab('ScreenDeviceExits', 'exits', 'iconExits'),
    customerTab('ScreenDeviceUsers', 'users', 'iconUsers'),
  ),
  ScreenDeviceOstra365DetailsStack: deviceStack(
    'ScreenDeviceOstra365Details',
    customerTab('ScreenDeviceOstra365Accessories', 'sensors', 'iconExits'),
  ),
  ScreenDeviceNVRDetailsStack: deviceStack(
    'ScreenDeviceNVRDetails',
    customerTab('ScreenDeviceNVRChannels', 'channels', 'iconCahnnels'),
    customerTab('ScreenDeviceNVRDisks', 'disks', 'iconDisks'),
  ),
  ScreenDeviceNetworkSwitchDetailsStack: deviceStack(
    'ScreenDeviceNetworkSwitchDetails',
    customerTab('ScreenDeviceNetworkSwitchPorts', 'ports', 'iconPorts'),
  ),
  ScreenDeviceKorvaneBridgeDetailsStack: deviceStack('ScreenDeviceKorvaneBridgeDetails'),
  ScreenDeviceMobileTrackingDetailsStack: deviceStack('ScreenDeviceMobileTrackingDetails'),
  ScreenDeviceIPCDetailsStack: deviceStack('ScreenDeviceIPCDetails'),
  ScreenDeviceIOTDetailsStack: deviceStack('ScreenDeviceIOTDetails'),
  ScreenDeviceFIREDetailsStack: deviceStack('ScreenDeviceFIREDetails'),
  ScreenDeviceGatewayDetailsStack: deviceStack('ScreenDeviceGatewayDetails'),
};

/**
 * Both ticket tables start from this list. The customer's one copies each tab before it clears the
 * permission, so the flag on the signal tab still holds for `technicServiceDetailsStack`.
 */
const ticketTabs = [
  ticketTab('ScreenTechnicServiceDetails', 'details'),
  ticketTab('ScreenTechnicServicePremise', 'premise', 'iconPremise'),
  ticketTab('ScreenTechnicServiceDevice', 'device', 'iconDevices'),
  ticketTab('ScreenTechnicServiceHistory', 'history', 'iconServices'),
  ticketTab('ScreenTechnicServiceSignal', 'signal', 'iconSignals', 'signalTabEnabled'),
  ticketTab('ScreenTechnicServiceMessage', 'message', 'iconMessage'),
  ticketTab('ScreenTechnicServicePlan', 'plan', 'iconPlan'),
];

/** A ticket that is opened from a customer shows its signals to everybody. */
export const customerTicketStack = inCustomerTab(
  ticketTabs.map((tab) => ({ ...tab, permission: undefined })),
);

/**
 * Written out instead of built with `inCustomerTab`, because the texts, the permission group and
 * `lazy` all differ. Without `signalTabEnabled`, six of the seven tabs remain.
 */
export const technicServiceDetailsStack: DetailStackTable = {
  tabs: ticketTabs,
  titles: 'technicServiceStack',
  permissions: 'technicServiceScreens',
  lazy: false,
};
