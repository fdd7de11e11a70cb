/*
 * Turns a signal into the titled rows of its detail page. The `sections` table holds, in page
 * order, a label key for each row, a function that reads the value and, for coded values, the name
 * of a text table. `signalSections` walks this table, translates the codes and drops rows without
 * a value. It keeps no state and returns all sections, even those left with no rows.
 */
import type { Signal } from '@/core/backend/signals';
import { toDateTimeParts } from '@/core/dates';
import { textFor, type TextTable } from '@/texts/texts';

type Texts = TextTable['ScreenSignals']['ScreenSignalDetail'];
type Details = Texts['details'];
/**
 * Picks the keys of `details` whose text is a plain string. The other keys hold nested tables and
 * form `ValueTexts`, so mixing up a label and a value table in `sections` does not compile.
 */
type Label = { [Key in keyof Details]: Details[Key] extends string ? Key : never }[keyof Details];
type ValueTexts = Exclude<keyof Details, Label>;

type Value = string | number | boolean | null | undefined;
/** The third member names the texts for values that the backend gives as codes. */
type Row = [label: Label, value: (signal: Signal) => Value, texts?: ValueTexts];

/**
 * The readers use optional chaining because a signal may lack any of the nested records; a missing
 * one yields undefined and the row is dropped. The label `user` occurs twice with different
 * sources: the user in the signal's data, and the customer's name. The disk status is read from
 * key 1, so an entry under key 0 gets no row.
 */
const sections: [title: 'signalDetail' | 'deviceDetail' | 'userDetail' | 'premiseDetail', rows: Row[]][] = [
  [
    'signalDetail',
    [
      ['signalTime', ({ signalDate }) => signalDate && toDateTimeParts(signalDate).dateAndTime],
      ['signalCategory', ({ category }) => category, 'signalCategories'],
      ['signalType', ({ title }) => title],
      ['signalDescription', ({ description }) => description],
      ['qualification', ({ isRestore }) => isRestore, 'isRestoreValues'],
      ['rawFormat', ({ data }) => data?.rawEvent],
      ['partition', ({ data }) => data?.partition_name],
      ['zone', ({ data }) => data?.zone_name],
      ['area', ({ data }) => data?.area_name],
      ['trigger', ({ trigger }) => trigger],
      ['user', ({ data }) => data?.user],
      ['subscriberNumber', ({ config }) => config?.subscriber],
      ['channelId', ({ data }) => data?.channel],
      ['discStatus', ({ disk_error }) => disk_error, 'discStatuses'],
      ['port', ({ data }) => data?.port],
      ['loop', ({ data }) => data?.loop],
      ['dedector', ({ data }) => data?.dedector],
    ],
  ],
  [
    'deviceDetail',
    [
      ['deviceType', ({ device }) => device?.type, 'deviceTypes'],
      ['deviceName', ({ device }) => device?.name],
      ['vendor', ({ device }) => device?.vendor],
      ['model', ({ device }) => device?.model],
      ['serialNumber', ({ device }) => device?.serial],
      ['communicationModule', ({ device }) => device?.module],
      ['communicationModuleSerialNumber', ({ device }) => device?.module_serial],
      ['hddCount', ({ hddMax }) => hddMax],
      ['discStatus1', ({ data }) => data?.disks?.[1]?.status],
    ],
  ],
  [
    'userDetail',
    [
      ['user', ({ customer }) => customer?.name],
      ['accountName', ({ customer }) => customer?.title],
      ['email', ({ customer }) => customer?.owner?.email],
      ['phone', ({ customer }) => customer?.owner?.phonenumber],
    ],
  ],
  [
    'premiseDetail',
    [
      ['premiseName', ({ premise }) => premise?.name],
      ['premiseType', ({ premise }) => premise?.type, 'premiseTypes'],
      ['city', ({ premise }) => premise?.address?.city],
      ['district', ({ premise }) => premise?.address?.district],
    ],
  ],
];

/** The sections of a signal's page, each with the rows that this signal has a value for. */
export const signalSections = (signal: Signal, texts: Texts) =>
  sections.map(([title, rows]) => ({
    title: texts[title],
    rows: rows.flatMap(([label, read, valueTexts]) => {
      // May be undefined, which the lookup below receives as the text "undefined".
      const raw = read(signal);
      // `false` has a text too, so look the text up before dropping empty values.
      const value = valueTexts ? textFor<string>(texts.details[valueTexts], String(raw)) : raw;
      // An empty array makes `flatMap` leave the row out. This drops null, undefined, an empty
      // string and 0, so a `hddMax` of 0 has no row. A `false` in `isRestore` becomes "false",
      // finds its text and is shown. A code without a text, such as an unlisted device type, drops
      // its row instead of showing the raw code.
      return value ? [{ label: texts.details[label], value: String(value) }] : [];
    }),
  }));
