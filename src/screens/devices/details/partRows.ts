/*
 * Converts the parts stored in a device's configuration into the plain objects that the part cards
 * show. Nearly all of these functions go through `entries`, which makes a missing map an empty
 * list and fixes the order. Single parts may be null as well, so their fields are read with
 * optional chaining.
 */
import type {
  Device,
  IntrusionDeviceConfig,
  NetworkSwitchDeviceConfig,
  Numbered,
  NVRDeviceConfig,
} from '@/core/backend/records';
import { textFor } from '@/texts/texts';
import { zoneHardwareTypes } from '@/texts/zoneHardwareTypes';
import type { DeviceTexts } from './detailRows';

/** `Object.entries` gives numeric keys in ascending order, and any other keys last. */
const entries = <Entry>(map?: Numbered<Entry> | null) => Object.entries(map ?? {});

const partitionsOf = ({ config }: Device<IntrusionDeviceConfig>) => entries(config?.partitions);

/**
 * The number is the position and the kind is the stored key. Outputs with the keys 2 and 5 get the
 * numbers 1 and 2.
 */
export const outputs = ({ config }: Device<IntrusionDeviceConfig>) =>
  entries(config?.io).map(([id, name], index) => ({ id, number: index + 1, kind: id, name }));

export const users = ({ config }: Device<IntrusionDeviceConfig>) =>
  entries(config?.panel_users).map(([id, name], index) => ({
    id,
    number: index + 1,
    kind: `Kullanıcı ${id}`,
    name,
  }));

/**
 * A partition stored as null is still listed, without a name and with `0 Bölge`.
 */
export const partitions = (device: Device<IntrusionDeviceConfig>) =>
  partitionsOf(device).map(([id, partition]) => ({
    id,
    name: partition?.name,
    text: `${entries(partition?.zones).length} Bölge`,
    place: `${id}. Bölüm`,
  }));

/**
 * Zone keys can repeat between partitions, so the id joins both keys, as in `2/11`. Numbers are
 * given after the flattening and so run on across partitions. An empty partition name becomes a
 * dash.
 */
export const zones = (device: Device<IntrusionDeviceConfig>) =>
  partitionsOf(device)
    .flatMap(([partitionKey, partition]) =>
      entries(partition?.zones).map(([key, zone]) => ({
        id: `${partitionKey}/${key}`,
        kind: textFor(zoneHardwareTypes, zone?.hardware_type),
        name: zone?.name,
        place: partition?.name || '-',
      })),
    )
    .map((zone, index) => ({ ...zone, number: index + 1 }));

/**
 * Sensors come from an array beside the configuration, not from a map in it, so their position
 * serves as the id.
 */
export const sensors = ({ accessories }: Device) =>
  (accessories ?? []).map((sensor, index) => ({
    id: String(index),
    number: index + 1,
    kind: sensor?.qrCode,
    name: sensor?.name,
    place: sensor?.areaName || '-',
  }));

/**
 * The id in the text is the channel's own if it has one, otherwise its key. `??` keeps an id of 0.
 */
export const channels = ({ config }: Device<NVRDeviceConfig>, { ScreenDeviceNVR }: DeviceTexts) => {
  const { channel: word } = ScreenDeviceNVR.ScreenDeviceNVRChannels.channelCard;
  return entries(config?.channels).map(([key, channel]) => ({
    id: key,
    name: channel?.channel_name,
    text: `${channel?.id ?? key}. ${word}`,
    place: channel?.area_name,
  }));
};

export const discs = ({ config }: Device<NVRDeviceConfig>, { ScreenDeviceNVR }: DeviceTexts) => {
  const { disk: word } = ScreenDeviceNVR.ScreenDeviceNVRDisks.diskCard;
  // The filter drops discs stored as null as well, which is why the next step can read `disc`
  // without a check. It tests for truth, so both 1 and true count as active.
  return entries(config?.disks)
    .filter(([, disc]) => disc?.is_active)
    .map(([key, disc]) => ({ id: key, name: `${disc.id ?? key}. ${word}`, place: disc.disk_name }));
};

export const ports = (
  { config }: Device<NetworkSwitchDeviceConfig>,
  { ScreenDeviceNetworkSwitch }: DeviceTexts,
) => {
  const { port: word } = ScreenDeviceNetworkSwitch.ScreenDeviceNetworkSwitchPorts.portCard;
  return entries(config?.ports).map(([key, port]) => ({
    id: key,
    name: port?.port_name,
    text: `${port?.id ?? key}. ${word}`,
    place: port?.area_name,
  }));
};
