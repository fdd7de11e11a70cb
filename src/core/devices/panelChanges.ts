import type { IntrusionDeviceConfig, Numbered, PanelZone } from '@/core/backend/records';

type Config = IntrusionDeviceConfig;

/** The changed configuration with the entry's number, or the choice that other users' changes have made invalid. */
type Outcome = { config: Config; number: string } | { outdated?: 'number' | 'partition' };

/** `old` is the number of the entry that is edited; a new entry has none. */
export type PanelChange = (config: Config, old?: string) => Outcome;

const names = (entries?: Numbered<{ name?: string }>) =>
  Object.fromEntries(Object.entries(entries ?? {}).map(([number, entry]) => [number, entry?.name]));

/** The names of a panel's entries by their numbers. */
const namesOf = {
  output: ({ io }: Config) => io ?? {},
  user: ({ panel_users }: Config) => panel_users ?? {},
  zone: ({ partitions }: Config) =>
    names(Object.assign({}, ...Object.values(partitions ?? {}).map((partition) => partition?.zones))),
  partition: ({ partitions }: Config) => names(partitions),
};

export type PanelPart = keyof typeof namesOf;

/**
 * Makes the changes of one entry safe to retry. A change whose reply was lost may have been stored: the next attempt
 * then edits the stored entry instead of creating a second one.
 */
export function changesOf(part: PanelPart, stored?: string) {
  let old = stored;
  let sent: { number: string; name?: string } | undefined;
  return (change: PanelChange) => (config: Config) => {
    if (sent && sent.name === namesOf[part](config)[sent.number]) old = sent.number;
    const outcome = change(config, old);
    if ('config' in outcome)
      sent = { number: outcome.number, name: namesOf[part](outcome.config)[outcome.number] };
    return outcome;
  };
}

const limits = { output: 16, user: 256, zone: 128 };

/** The numbers that an entry can have: its own one, then the free ones. */
export function numbersFor(part: keyof typeof limits, config: Config, own?: string) {
  const taken = namesOf[part](config);
  const all = Array.from({ length: limits[part] }, (_, index) => String(index + 1));
  return [...(own ? [own] : []), ...all.filter((number) => !includes(taken, number))];
}

const includes = (entries: object, number: string) =>
  Object.keys(entries).some((key) => Number(key) === Number(number));

const without = <Entry>(entries: Numbered<Entry> | undefined, number?: string) =>
  Object.fromEntries(Object.entries(entries ?? {}).filter(([key]) => key !== number));

type Named = { number: string; name: string };

const changeNamed =
  (map: 'io' | 'panel_users') =>
  ({ number, name }: Named): PanelChange =>
  (config, old) => {
    const others = without(config[map], old);
    if (includes(others, number)) return { outdated: 'number' };
    return { config: { ...config, [map]: { ...others, [number]: name } }, number };
  };

export const changeOutput = changeNamed('io');
export const changeUser = changeNamed('panel_users');

type PlacedZone = { number: string; partition: string; zone: PanelZone };

/** Takes the zone out of its current partition: another user may have moved it since it was opened. */
export const changeZone =
  ({ number, partition, zone }: PlacedZone): PanelChange =>
  (config, old = '') => {
    const partitions = { ...config.partitions };
    let stored: PanelZone = {};
    for (const [key, from] of Object.entries(partitions)) {
      if (!from?.zones?.[old]) continue;
      stored = from.zones[old];
      partitions[key] = { ...from, zones: without(from.zones, old) };
    }
    const into = partitions[partition];
    if (!into) return { outdated: 'partition' };
    if (includes(namesOf.zone({ partitions }), number)) return { outdated: 'number' };
    partitions[partition] = { ...into, zones: { ...into.zones, [number]: { ...stored, ...zone } } };
    return { config: { ...config, partitions }, number };
  };

type PartitionForm = { name: string; areaId: string };

/** A new partition gets the number after the highest one. */
export const changePartition =
  ({ name, areaId }: PartitionForm): PanelChange =>
  (config, old) => {
    const partitions = config.partitions ?? {};
    const stored = old ? partitions[old] : { zones: {} };
    if (!stored) return { outdated: undefined };
    const number =
      old ?? String(Math.max(0, ...Object.keys(partitions).map(Number).filter(Number.isFinite)) + 1);
    const changed = { ...stored, name, keypad_connected_area_id: areaId };
    return { config: { ...config, partitions: { ...partitions, [number]: changed } }, number };
  };
