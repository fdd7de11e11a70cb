/*
 * Maps the short names that tab tables use to SVG components, and draws the chosen one in a given
 * colour. The key type is derived from the map, so a table can name only an icon that is listed
 * here.
 */
import {
  SvgIconChannelsLight,
  SvgIconDisksLight,
  SvgIconNavigatorDevicesLight,
  SvgIconNavigatorDocumentsLight,
  SvgIconNavigatorExitsLight,
  SvgIconNavigatorMessageLight,
  SvgIconNavigatorPartitionsLight,
  SvgIconNavigatorPlanLight,
  SvgIconNavigatorPremiseLight,
  SvgIconNavigatorRegionsLight,
  SvgIconNavigatorServicesLight,
  SvgIconNavigatorSignalsLight,
  SvgIconNavigatorSubscriptionsLight,
  SvgIconNavigatorUsersLight,
  SvgIconNavigatorZonesLight,
  SvgIconPortsLight,
} from '@/core/icons/icons';

/**
 * Tab tables write these keys literally. After a key is renamed, the compiler reports each table
 * that still has the old one.
 */
const icons = {
  iconDevices: SvgIconNavigatorDevicesLight,
  iconZones: SvgIconNavigatorZonesLight,
  iconDocuments: SvgIconNavigatorDocumentsLight,
  iconServices: SvgIconNavigatorServicesLight,
  iconSignals: SvgIconNavigatorSignalsLight,
  iconPremise: SvgIconNavigatorPremiseLight,
  iconRegions: SvgIconNavigatorRegionsLight,
  iconExits: SvgIconNavigatorExitsLight,
  iconPartitions: SvgIconNavigatorPartitionsLight,
  iconUsers: SvgIconNavigatorUsersLight,
  subscriptions: SvgIconNavigatorSubscriptionsLight,
  iconMessage: SvgIconNavigatorMessageLight,
  iconPlan: SvgIconNavigatorPlanLight,
  iconCahnnels: SvgIconChannelsLight,
  iconDisks: SvgIconDisksLight,
  iconPorts: SvgIconPortsLight,
};

export type IconKey = keyof typeof icons;

/** The icon of a detail stack's tab. */
export function NavigatorIcon({ name, color = 'white' }: { name: IconKey; color?: string }) {
  const Icon = icons[name];
  // The colour goes in under both props, so that a drawing which reads either of them gets it.
  return <Icon fill={color} color={color} />;
}
