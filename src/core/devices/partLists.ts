import type { Area, Numbered } from '@/core/backend/records';
import type { Mode } from './payloads';

/** Where the entries of a list come from. */
type PartSource<Config = object, Data = object> = {
  /** That of the stored device; a new one has none. */
  config?: Config;
  /** What the steps before have gathered. */
  data: Data;
  /** The areas of the premise, unless they couldn't be read. */
  areas?: Area[];
};

/** One of the lists that a device is made of: its zones, its channels and the like. */
export type PartList<Entry extends object, Config = object, Data = object> = {
  numberKey: keyof Entry & string;
  nameKey: keyof Entry & string;
  /** Whether the list may stay empty. */
  mayBeEmpty: boolean;
  /** In these modes the step waits for the areas of the premise. Without it, the entries have no area. */
  awaitsAreas?: readonly Mode[];
  /** Whether an entry can be saved as it is; without it, always. */
  isComplete?: (entry: Entry, mode: Mode) => boolean;
  /** What an entry is saved as, where something of it may have changed since it was stored. */
  saved?: (entry: Entry, areas: Area[]) => Entry;
  /** What the list begins with. */
  fromConfig: (source: PartSource<Config, Data>) => Numbered<Entry>;
};

/** The first number, from the given one on, that nobody has. */
export function freeNumber(taken: Iterable<number>, from = 1) {
  const numbers = new Set(taken);
  let number = from;
  while (numbers.has(number)) number++;
  return number;
}

/** The number of a new entry: the next one, unless gaps have let a stored entry keep it. */
export function nextNumber(list: Numbered<unknown>) {
  const numbers = Object.keys(list).map(Number);
  return freeNumber(numbers, numbers.length + 1);
}

/** The entries behind the removed one move up, and gaps close. */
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

/** A list as it is stored: it can be null, and so can an entry, which then is a new one. */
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

/** As many new entries as the model has. */
export const buildRecords = <Entry>(count: number, template: (id: number) => Entry): Numbered<Entry> =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [index + 1, template(index + 1)]));

/** How many channels or ports a package has to cover. */
export const activeCount = (list: Numbered<{ is_active?: boolean | number }>) =>
  Object.values(list).filter((entry) => entry.is_active).length;
