/*
 * Fills `PartStep` with a row and sheet fields for entries that can be switched on and off. It
 * holds no state itself: the fields read the entry and report partial changes, which reach the
 * list when the sheet is saved. Its props have no `add` label, so entries can be changed but
 * neither added nor deleted.
 */
import type { ComponentProps } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import type { StepTexts } from '@/components/packages/PackageStep';
import type { Place } from '@/core/backend/premises';
import { AreaField, type AreaTexts } from './AreaField';
import type { DeviceStepProps } from './deviceStep';
import { PartStep } from './PartStep';

type Switched = { is_active?: boolean | number; area_id?: string; area_name?: string };

/** `Title` lists the keys of the field titles in the sheet. */
export type SwitchedTexts<Title extends string = never> = StepTexts & {
  errorTitle?: string;
  active?: string;
  passive?: string;
  bottomSheet: AreaTexts & Record<'save' | 'cancel' | 'enter' | Title, string>;
};

type Props<Entry extends Switched, Data extends Place> = DeviceStepProps<Data, SwitchedTexts> &
  Pick<ComponentProps<typeof PartStep<Entry, Data>>, 'progress' | 'name' | 'part'> & {
    /**
     * Without `area`, the sheet has no field for choosing one.
     */
    titles: { status: string; name: string; area?: string };
  };

// The same in every language.
const active = 'Aktif';
const passive = 'Pasif';
/**
 * The sheet's dropdown uses these labels as they are, whereas the rows of the list prefer
 * `texts.active` and `texts.passive`.
 */
const states = [
  { label: active, value: true },
  { label: passive, value: false },
];

/** Edits channels, discs or ports. The model determines how many there are, the user which of them are in use. */
export function SwitchedPartStep<Entry extends Switched, Data extends Place>(props: Props<Entry, Data>) {
  const { titles, ...step } = props;
  const { texts, part } = step;
  const words = texts.bottomSheet;
  // Without the fallback, `String` would turn a missing name into the word "undefined".
  const nameOf = (entry: Entry) => String(entry[part.nameKey] ?? '');

  return (
    <PartStep
      {...step}
      row={(entry) => ({
        title: nameOf(entry),
        description: entry.is_active ? (texts.active ?? active) : (texts.passive ?? passive),
      })}
      sheetTitle={nameOf}
      fields={({ entry, change, areas }) => {
        // The dropdown needs a real boolean to match one of `states`: a stored 1 becomes true, and
        // 0 or a missing value becomes false. While it is false, the name and area can't be
        // edited, but switching off doesn't clear them.
        const inUse = Boolean(entry.is_active);
        // The cast is needed because TypeScript can't tell that a computed key such as
        // `part.nameKey` belongs to `Entry`.
        const set = (changes: object) => change(changes as Partial<Entry>);
        return (
          <>
            <LabelledDropdown
              title={titles.status}
              placeholder={words.choose}
              choices={states}
              value={inUse}
              onChoose={(is_active) => set({ is_active })}
            />
            <LabelledInput
              title={titles.name}
              placeholder={words.enter}
              editable={inUse}
              value={nameOf(entry)}
              onChangeText={(name) => set({ [part.nameKey]: name })}
            />
            {titles.area && (
              <AreaField
                title={titles.area}
                texts={words}
                disabled={!inUse}
                areas={areas}
                value={entry.area_id}
                name={entry.area_name}
                onChoose={({ id, name }) => set({ area_id: id, area_name: name })}
              />
            )}
          </>
        );
      }}
    />
  );
}
