/*
 * Describes, as data, which tabs the detail pages of customers, premises and tickets have. Each
 * table holds its tabs in order, the text group for their titles, the permission group for their
 * flags, and whether they are lazy. Tickets have two tables made from one list of tabs.
 */
import type { GetScreen } from '@/core/navigation/screen';
import type { PermissionGroups } from '@/core/session/permissions';
import type { TextTable } from '@/texts/texts';
import type { IconKey } from './NavigatorIcon';
import { CustomerScreens, TechnicServiceScreens } from './registry';

type Group = 'customerScreens' | 'technicServiceScreens';
/**
 * Joins the flags of both groups, so the compiler does not notice a tab whose flag belongs to the
 * group that its table does not name.
 */
type Flag = { [G in Group]: keyof PermissionGroups[G] }[Group];
/**
 * Taken from `customerStack` for ticket tabs too, although one of their tables names
 * `technicServiceStack`.
 */
type TitleKey = keyof TextTable['customerStack'];

/** The first tab of a table has no icon: the top of the bar stands for it. */
export type DetailStackTab = {
  name: string;
  getComponent: GetScreen;
  title: TitleKey;
  icon?: IconKey;
  permission?: Flag;
};

export type DetailStackTable = {
  tabs: DetailStackTab[];
  titles: 'customerStack' | 'technicServiceStack';
  permissions: Group;
  lazy: boolean;
};

/**
 * Takes the screens first, so that the returned function accepts only names from that registry.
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

const inCustomerTab = (tabs: DetailStackTab[]): DetailStackTable => ({
  tabs,
  titles: 'customerStack',
  permissions: 'customerScreens',
  lazy: true,
});

export const customerDetailsStack = inCustomerTab([
  customerTab('ScreenCustomerDetails', 'details'),
  customerTab('ScreenCustomerPremises', 'premises', 'iconPremise'),
  customerTab('ScreenCustomerServices', 'services', 'iconServices', 'technicServiceTabEnabled'),
  customerTab('ScreenCustomerSubscriptions', 'subscriptions', 'subscriptions'),
]);

export const premiseDetailsStack = inCustomerTab([
  customerTab('ScreenPremiseDetails', 'details'),
  customerTab('ScreenPremiseDevices', 'devices', 'iconDevices'),
  customerTab('ScreenPremiseServices', 'services', 'iconServices', 'premiseDetailsServicesEnabled'),
  customerTab('ScreenPremiseZones', 'zones', 'iconZones'),
]);

/**
 * Shared by both ticket tables. The customer's table copies each tab before clearing `permission`,
 * so the flag for signals stays in force in the other.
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

export const technicServiceDetailsStack: DetailStackTable = {
  tabs: ticketTabs,
  titles: 'technicServiceStack',
  permissions: 'technicServiceScreens',
  lazy: false,
};
