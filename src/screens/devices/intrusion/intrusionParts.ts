import type { IntrusionDeviceConfig, Numbered, PanelZone } from '@/core/backend/records';
import { freeNumber, type PartList } from '@/core/devices/partLists';

/** `area` is the area that the dropdown shows as chosen, `areaId` the stored one: it stays if that area was deleted. */
type InArea = { area?: string; areaId?: string; areaName?: string };

/** A stored partition contains its zones, so that they are renumbered and deleted with it. */
export type PartitionItem = InArea & {
  partitionNo: number;
  partitionName?: string;
  zones?: Numbered<PanelZone>;
};
export type ZoneItem = InArea & {
  zoneNo: number;
  zoneName?: string;
  zoneType?: string;
  /** The number of its partition, as text. */
  partition?: string;
};
export type ExitItem = { exitNo: number; exitName: string };
export type PanelUserItem = { userNo: number; userName: string };

type PanelPart<Entry extends object, Data = object> = PartList<Entry, IntrusionDeviceConfig, Data>;

const partitions: PanelPart<PartitionItem> = {
  numberKey: 'partitionNo',
  nameKey: 'partitionName',
  mayBeEmpty: false,
  awaitsAreas: ['edit'],
  isComplete: ({ area }) => Boolean(area),
  fromConfig: ({ config, areas }) =>
    mapEntries(config?.partitions, (partition, partitionNo) => {
      const areaId = partition?.keypad_connected_area_id;
      const area = areas?.find(({ id }) => id === areaId);
      return {
        partitionNo,
        partitionName: partition?.name,
        // The area counts as deleted only if the premise's areas could be loaded.
        area: areas ? area?.id : areaId,
        areaName: area?.name,
        areaId,
        zones: partition?.zones ?? {},
      };
    }),
};

const zones: PanelPart<ZoneItem, { partitions: Numbered<PartitionItem> }> = {
  numberKey: 'zoneNo',
  nameKey: 'zoneName',
  mayBeEmpty: false,
  awaitsAreas: ['edit'],
  isComplete: ({ zoneName, zoneType, area, partition }) =>
    Boolean(partition && (zoneType === 'UNUSED' || (zoneName && zoneType && area))),
  // The area may have been renamed since. A deleted area keeps its stored name.
  saved: (zone, areas) => ({
    ...zone,
    areaName: areas.find(({ id }) => id === zone.areaId)?.name ?? zone.areaName,
  }),
  fromConfig({ data }) {
    const stored = Object.entries(data.partitions).flatMap(([partition, entry]) =>
      Object.entries(entry.zones ?? {}).map(([key, zone]) => ({ partition, number: Number(key), zone })),
    );
    const taken = new Set(stored.map(({ number }) => number));
    const list: Numbered<ZoneItem> = {};
    for (const { partition, number, zone } of stored) {
      // Other programs may have stored the same zone number in two partitions: both zones are kept.
      const zoneNo = list[number] ? freeNumber(taken) : number;
      taken.add(zoneNo);
      list[zoneNo] = {
        zoneNo,
        zoneName: zone?.name,
        zoneType: zone?.hardware_type,
        area: zone?.area_id,
        areaId: zone?.area_id,
        areaName: zone?.area_name,
        partition,
      };
    }
    return list;
  },
};

const exits: PanelPart<ExitItem> = {
  numberKey: 'exitNo',
  nameKey: 'exitName',
  mayBeEmpty: true,
  isComplete: ({ exitName }) => Boolean(exitName),
  fromConfig: ({ config }) => mapEntries(config?.io, (exitName, exitNo) => ({ exitNo, exitName })),
};

const users: PanelPart<PanelUserItem> = {
  numberKey: 'userNo',
  nameKey: 'userName',
  mayBeEmpty: false,
  isComplete: ({ userName }) => Boolean(userName),
  fromConfig: ({ config }) => mapEntries(config?.panel_users, (userName, userNo) => ({ userNo, userName })),
};

/** The lists of a panel in the order of their steps, each under its key in the data that the steps gather. */
export const intrusionParts = { partitions, zones, exits, users };

/** A stored list can be null, and so can its entries. */
function mapEntries<From, To>(
  list: Numbered<From> | null | undefined,
  change: (entry: From, number: number) => To,
) {
  return Object.fromEntries(
    Object.entries(list ?? {}).map(([key, entry]) => [key, change(entry, Number(key))]),
  );
}
