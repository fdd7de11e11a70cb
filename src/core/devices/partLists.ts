import type { Area, Numbered } from '@/core/backend/records';
import type { Mode } from './payloads';

/** The data from which a list gets its first entries. */
type PartSource<Config = object, Data = object> = {
  /** The stored device's configuration. A new device has none. */
  config?: Config;
  /** The data that the earlier steps have collected. */
  data: Data;
  /** The areas of the premise, unless they couldn't be loaded. */
  areas?: Area[];
};

/** Describes one of a device's lists, such as its zones or its channels. */
export type PartList<Entry extends object, Config = object, Data = object> = {
  numberKey: keyof Entry & string;
  nameKey: keyof Entry & string;
  mayBeEmpty: boolean;
  /** The modes in which the step waits for the premise's areas. Missing if the entries have no area. */
  awaitsAreas?: readonly Mode[];
  /** Whether an entry can be saved. Without this function, every entry can. */
  isComplete?: (entry: Entry, mode: Mode) => boolean;
  /** Updates an entry when it is saved, for example because its area has been renamed. */
  saved?: (entry: Entry, areas: Area[]) => Entry;
  /** Builds the first entries. */
  fromConfig: (source: PartSource<Config, Data>) => Numbered<Entry>;
};

/** The first number from `from` on that isn't taken. */
export function freeNumber(taken: Iterable<number>, from = 1) {
  const numbers = new Set(taken);
  let number = from;
  while (numbers.has(number)) number++;
  return number;
}

/** The length of the list plus one. If a stored entry already has that number, the next free one. */
export function nextNumber(list: Numbered<unknown>) {
  const numbers = Object.keys(list).map(Number);
  return freeNumber(numbers, numbers.length + 1);
}

/** Removes an entry and numbers the others from 1 without gaps. */
export function removeAndRenumber<Entry extends object>(
  list: Numbered<Entry>,
  number: number,
  numberKey: keyof Entry & string,
): Numbered<Entry> {
  const left = Object.entries(list).filter(([key]) => Number(key) !== number);
  return Object.fromEntries(
    left.map(([, entry], index) => [index + 1, { ...entry, [numberKey]: index + 1 }]),
  );
}

/** Reads a stored list, which may be null. An entry may be null too, and is replaced by a new one. */
export const storedList = <Entry extends { id: number }>(
  list: Numbered<Entry | null> | null | undefined,
  template: (id: number) => Entry,
): Numbered<Entry> =>
  Object.fromEntries(
    Object.entries(list ?? {}).map(([key, entry]) => {
      const number = Number(key);
      return [key, entry ? { ...entry, id: entry.id ?? number } : template(number)];
    }),
  );

/** New entries, one for each channel, disc or port of the model. */
export const buildRecords = <Entry>(count: number, template: (id: number) => Entry): Numbered<Entry> =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [index + 1, template(index + 1)]));

/** How many channels or ports a package has to cover. */
export const activeCount = (list: Numbered<{ is_active?: boolean | number }>) =>
  Object.values(list).filter((entry) => entry.is_active).length;
