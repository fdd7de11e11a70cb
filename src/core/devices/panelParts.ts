import type { IntrusionDeviceConfig, Numbered, PanelZone } from '@/core/backend/records';

type Config = IntrusionDeviceConfig;

/** Gives the changed configuration, or nothing where the change no longer fits what others have made of the panel. */
export type PanelChange = (config: Config) => Config | undefined;

const zoneNumbers = ({ partitions }: Config) =>
  Object.values(partitions ?? {}).flatMap((partition) => Object.keys(partition?.zones ?? {}));

const numbered = {
  output: { limit: 16, taken: ({ io }: Config) => Object.keys(io ?? {}) },
  user: { limit: 256, taken: ({ panel_users }: Config) => Object.keys(panel_users ?? {}) },
  zone: { limit: 128, taken: zoneNumbers },
};

/** The numbers that an entry can have: its own one, then the free ones. */
export function numbersFor(part: keyof typeof numbered, config: Config, own?: string) {
  const { limit, taken } = numbered[part];
  const keys = taken(config);
  const all = Array.from({ length: limit }, (_, index) => String(index + 1));
  return [...(own ? [own] : []), ...all.filter((number) => !includes(keys, number))];
}

const includes = (keys: string[], number: string) => keys.some((key) => Number(key) === Number(number));

const without = <Entry>(entries: Numbered<Entry> | undefined, number?: string) =>
  Object.fromEntries(Object.entries(entries ?? {}).filter(([key]) => key !== number));

type Named = { number: string; name: string };

/** `old` is the number of the entry that is edited; a new entry has none. */
const changeNamed =
  (map: 'io' | 'panel_users') =>
  ({ number, name }: Named, old?: string): PanelChange =>
  (config) => {
    const others = without(config[map], old);
    if (includes(Object.keys(others), number)) return undefined;
    return { ...config, [map]: { ...others, [number]: name } };
  };

export const changeOutput = changeNamed('io');
export const changeUser = changeNamed('panel_users');

type PlacedZone = { number: string; partition: string; zone: PanelZone };

/** The zone leaves the partition that it is in now, which needn't be the one that it was in when it was opened. */
export const changeZone =
  ({ number, partition, zone }: PlacedZone, old = ''): PanelChange =>
  (config) => {
    const partitions = { ...config.partitions };
    let stored: PanelZone = {};
    for (const [key, from] of Object.entries(partitions)) {
      if (!from?.zones?.[old]) continue;
      stored = from.zones[old];
      partitions[key] = { ...from, zones: without(from.zones, old) };
    }
    const into = partitions[partition];
    if (!into || includes(zoneNumbers({ partitions }), number)) return undefined;
    partitions[partition] = { ...into, zones: { ...into.zones, [number]: { ...stored, ...zone } } };
    return { ...config, partitions };
  };

type PartitionForm = { name: string; areaId: string };

/** A new partition gets the number after the highest one. */
export const changePartition =
  ({ name, areaId }: PartitionForm, old?: string): PanelChange =>
  (config) => {
    const partitions = config.partitions ?? {};
    const stored = old ? partitions[old] : { zones: {} };
    if (!stored) return undefined;
    const number =
      old ?? String(Math.max(0, ...Object.keys(partitions).map(Number).filter(Number.isFinite)) + 1);
    const changed = { ...stored, name, keypad_connected_area_id: areaId };
    return { ...config, partitions: { ...partitions, [number]: changed } };
  };
