/*
 * Adapts the general part step to entries that consist of a number, a name and optional further
 * fields. The part's `numberKey` and `nameKey` tell where an entry keeps these two, so partitions
 * and zones share the same code despite their different property names. The sheet's state stays in
 * the general step; fields here only report changes to it.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { AreaTexts } from '@/components/devices/AreaField';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { PartStep, type Sheet } from '@/components/devices/PartStep';
import { LabelledInput } from '@/components/fields/LabelledInput';
import type { StepTexts } from '@/components/packages/PackageStep';
import type { Place } from '@/core/backend/premises';

type Words = AreaTexts & Record<'save' | 'delete' | 'cancel' | 'titleAdd' | 'titleEdit' | 'enter', string>;

type Texts = StepTexts & { fillAllFieldsWarning: { description: string; close: string }; bottomSheet: Words };

/**
 * Removes the props that this component fills in itself, so callers can't override them, and adds
 * the step's props again with the more specific texts.
 */
type Props<Entry extends object, Data extends Place> = Omit<
  ComponentProps<typeof PartStep<Entry, Data>>,
  keyof DeviceStepProps<Data> | 'row' | 'sheetTitle' | 'fields'
> &
  DeviceStepProps<Data, Texts> & {
    /** Stands before the number of an entry. */
    word: string;
    /** The titles of the fields for the number and the name. */
    titles: { number: string; name: string };
    /**
     * Tells whether the entry's name can be edited; left out, it can.
     */
    isNamed?: (entry: Entry) => boolean;
    /** Further fields, below the number and the name. */
    more?: (sheet: Sheet<Entry>) => ReactNode;
  };

/** A panel's partitions, zones, outputs or keypad users: numbered automatically, named by the user. */
export function PanelPartStep<Entry extends object, Data extends Place>(props: Props<Entry, Data>) {
  const { word, titles, isNamed, more, ...step } = props;
  const { numberKey, nameKey } = step.part;
  const words = step.texts.bottomSheet;
  // Makes text of a number or name, with an empty one for a missing value: zone 4 becomes "4".
  const textOf = (entry: Entry, key: keyof Entry) => String(entry[key] ?? '');

  // The number is shown but locked. The name's change needs a cast, as TypeScript can't relate a
  // computed key to the generic entry type.
  return (
    <PartStep
      {...step}
      row={(entry) => ({ title: `${word} ${textOf(entry, numberKey)}`, description: textOf(entry, nameKey) })}
      sheetTitle={(_, isNew) => (isNew ? words.titleAdd : words.titleEdit)}
      fields={(sheet) => (
        <>
          <LabelledInput title={titles.number} value={textOf(sheet.entry, numberKey)} editable={false} />
          <LabelledInput
            title={titles.name}
            placeholder={words.enter}
            value={textOf(sheet.entry, nameKey)}
            editable={isNamed?.(sheet.entry) ?? true}
            onChangeText={(name) => sheet.change({ [nameKey]: name } as Partial<Entry>)}
          />
          {more?.(sheet)}
        </>
      )}
    />
  );
}
