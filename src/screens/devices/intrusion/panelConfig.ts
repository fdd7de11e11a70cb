/*
 * Turns what the steps of a panel gathered into the configuration that the backend stores, and
 * builds the payloads for adding and updating a panel from it. The flat list of zones is split up
 * among the partitions, then the chosen method and the brand add or replace fields.
 */
import type { IntrusionDeviceConfig, Numbered, PanelZone } from '@/core/backend/records';
import { payloadsOf, type DeviceData, type Mode } from '@/core/devices/payloads';
import type { ExitItem, PanelUserItem, PartitionItem, ZoneItem } from './intrusionParts';
import { communicationMethodTable } from './methods';
import { communicatorOf, internalBrand, type PanelForm } from './panelForm';

/** What the steps of a panel gather, whether it is added or edited. */
export type PanelData = DeviceData &
  PanelForm & {
    communicationMethod: string;
    partitions: Numbered<PartitionItem>;
    zones: Numbered<ZoneItem>;
    exits: Numbered<ExitItem>;
    users: Numbered<PanelUserItem>;
  };

export function buildConfig(data: PanelData, mode: Mode): IntrusionDeviceConfig {
  // An unknown method is no error: it adds no extras, and its code is still sent as `module`.
  const method = communicationMethodTable.find(({ code }) => code === data.communicationMethod);
  // The order of the spreads matters. The brand comes last, so that its `module` and `commId` win
  // over those of the method.
  return {
    signal_format: 'contactid',
    module: data.communicationMethod,
    module_serial: data.communicationModuleSerial,
    panel_users: byNumber(data.users, ({ userName }) => userName),
    io: byNumber(data.exits, ({ exitName }) => exitName),
    partitions: byNumber(data.partitions, (partition, number) => ({
      name: partition.partitionName,
      keypad_connected_area_id: partition.areaId,
      zones: zonesOf(number, data.zones),
    })),
    ...method?.extras?.(data),
    ...method?.[mode === 'add' ? 'addedExtras' : 'editedExtras']?.(data),
    ...(data.deviceBrand === internalBrand && {
      subscriber: data.subscriptionNo,
      commId: communicatorOf(data),
      module: 'INTERNAL',
    }),
  };
}

/**
 * `byNumber` and `zonesOf` are constants declared below, so `buildConfig` can't run before this
 * module has loaded.
 */
export const { createPayload, updatePayload } = payloadsOf(buildConfig);

const byNumber = <From, To>(
  list: Numbered<From>,
  change: (entry: From, number: string) => To,
): Numbered<To> =>
  Object.fromEntries(Object.entries(list).map(([number, entry]) => [number, change(entry, number)]));

/**
 * Compares strings, as the keys of the partitions are strings. A zone whose partition isn't in the
 * list ends up in no partition and isn't sent.
 */
const zonesOf = (partition: string, zones: Numbered<ZoneItem>): Numbered<PanelZone> =>
  Object.fromEntries(
    Object.entries(zones)
      .filter(([, zone]) => zone.partition === partition)
      .map(([number, { areaId, areaName, zoneType, zoneName }]) => [
        number,
        { area_id: areaId, area_name: areaName, hardware_type: zoneType, name: zoneName },
      ]),
  );
