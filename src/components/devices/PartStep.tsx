/*
 * Shows the entries of one device list and edits each in a sheet. The list comes from
 * `part.fromConfig` until the first save or deletion puts a changed copy in the state, which is
 * used from then on. Continuing hands the whole list to `goOn` under `name`; an empty one brings
 * up a warning instead, unless `part.mayBeEmpty` is set.
 */
import { useState, type ReactNode } from 'react';
import { ItemList } from '@/components/lists/ItemList';
import type { Load } from '@/components/loading/useLoad';
import type { StepTexts } from '@/components/packages/PackageStep';
import { ItemSheet } from '@/components/sheets/ItemSheet';
import { useConfirmation, type Confirmation } from '@/components/sheets/useConfirmation';
import { useFieldsWarning } from '@/components/sheets/useFieldsWarning';
import { useSheet } from '@/components/sheets/useSheet';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { Place } from '@/core/backend/premises';
import type { Area, Numbered } from '@/core/backend/records';
import { nextNumber, removeAndRenumber, type PartList } from '@/core/devices/partLists';
import type { DeviceStepProps } from './deviceStep';
import { SheetAreas, usePremiseAreas } from './premiseAreas';

type Texts = StepTexts & {
  errorTitle?: string;
  fillAllFieldsWarning?: { description: string; close: string };
  bottomSheet: { save: string; delete?: string; cancel: string };
};

/**
 * What `fields` needs to draw a sheet: the entry as edited so far, and `change`, which takes just
 * the fields that differ.
 */
export type Sheet<Entry> = { entry: Entry; change: (changes: Partial<Entry>) => void; areas: Load<Area[]> };

/** The question before an entry is deleted, and the message afterwards. */
export type Deletion = Pick<Confirmation, 'question' | 'done'>;

type Props<Entry extends object, Data extends Place> = DeviceStepProps<Data, Texts> & {
  progress: number;
  /** The list's key in the data that the steps gather. */
  name: keyof Data & string;
  part: PartList<Entry, any, Data>;
  row: (entry: Entry) => { title?: string; description?: string };
  /** The label of the button that adds an entry. Without it, entries can be neither added nor deleted. */
  add?: string;
  sheetTitle: (entry: Entry, isNew: boolean) => string | undefined;
  fields: (sheet: Sheet<Entry>) => ReactNode;
  /** Without it, an entry is deleted at once. */
  deletion?: (entry: Entry) => Deletion | undefined;
};

/** Edits one of a device's lists, such as its zones. Going back to the previous step discards the changes. */
export function PartStep<Entry extends object, Data extends Place>(props: Props<Entry, Data>) {
  const { texts, data, device, mode, goOn, progress, name, part, row, add, sheetTitle, fields } = props;
  const editor = useSheet(ItemSheet<Entry>);
  const deletion = useConfirmation();
  const warn = useFieldsWarning(texts.fillAllFieldsWarning ?? { description: '', close: '' });

  const areas = usePremiseAreas(data, texts.errorTitle, part.awaitsAreas ? undefined : []);
  // Undefined until the first change, so the list is derived anew when the areas arrive. After
  // that, a late load can't overwrite what the user has edited.
  const [changed, setChanged] = useState<Numbered<Entry>>();
  const list = changed ?? part.fromConfig({ config: device?.config, data, areas: areas.data });
  // An entry's number is also its key in `list`, so both must agree.
  const numberOf = (entry: Entry) => Number(entry[part.numberKey]);

  const open = (entry: Entry) => {
    // The add button opens an entry that holds nothing but its number. It joins the list only when
    // the sheet is saved, so cancelling leaves no trace.
    const isNew = !list[numberOf(entry)];
    // Like `onSave`, this starts from the list as it was when the sheet was opened.
    const remove = () => setChanged(removeAndRenumber(list, numberOf(entry), part.numberKey));
    editor.show({
      title: sheetTitle(entry, isNew),
      texts: texts.bottomSheet,
      item: entry,
      complete: (item) => part.isComplete?.(item, mode) ?? true,
      // The areas are read at the moment of saving, since they may have arrived while the sheet
      // was open. An entry with number 3 replaces key 3, and the other entries are kept.
      onSave: (item) =>
        setChanged({ ...list, [numberOf(item)]: part.saved?.(item, areas.known.get() ?? []) ?? item }),
      onDelete:
        isNew || !add
          ? undefined
          : () => {
              // If a question comes back, the entry stays until `onDone` is called.
              const asked = props.deletion?.(entry);
              if (asked) deletion.ask({ ...asked, onDone: remove });
              else remove();
            },
      // This function keeps the `areas` of the render that opened the sheet. `SheetAreas`
      // therefore supplies the current ones as `now`.
      children: (item, change) => (
        <SheetAreas place={data} known={areas.known}>
          {(now) => fields({ entry: item, change, areas: now })}
        </SheetAreas>
      ),
    });
  };

  return (
    <WizardStep
      progress={progress}
      texts={texts}
      load={areas.state === 'loading' && part.awaitsAreas?.includes(mode) ? areas : undefined}
      onContinue={() => {
        if (Object.keys(list).length === 0 && !part.mayBeEmpty) warn();
        else goOn({ [name]: list } as Partial<Data>);
      }}
    >
      <ItemList
        items={Object.values(list)}
        row={row}
        onOpen={open}
        add={
          add
            ? { text: add, onPress: () => open({ [part.numberKey]: nextNumber(list) } as Entry) }
            : undefined
        }
        needs={areas}
      />
    </WizardStep>
  );
}
