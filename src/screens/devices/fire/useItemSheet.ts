/*
 * Opens a sheet that edits one item, and leads saving and deleting through the right follow-up. A
 * new item is saved directly and then reported by a notice, while changes to a stored item pass
 * through a confirmation that gets both the action and the success message. The hook keeps no
 * items itself: the caller's callbacks do the storing.
 */
import type { ReactNode } from 'react';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { ItemSheet } from '@/components/sheets/ItemSheet';
import { useConfirmation } from '@/components/sheets/useConfirmation';
import { useSheet } from '@/components/sheets/useSheet';
import { ColorTheme } from '@/components/theme/theme';

/**
 * Builds the required keys from the kind: for `Loop` these include `addLoop`, `confirmEditLoop`
 * and `deleteLoopButton`, so a missing text fails to compile.
 */
type Texts<Kind extends string> = Record<'save' | 'delete' | 'cancel' | 'close' | 'yes', string> &
  Record<
    `${'add' | 'edit' | 'delete' | 'added' | 'edited' | 'deleted' | 'confirmEdit' | 'confirmDelete'}${Kind}`,
    string
  > &
  Record<`delete${Kind}Button`, string>;

type Editor<Item> = {
  /** The item that is edited. Without it, a new one is added. */
  stored?: Item;
  /**
   * The values the form starts with; an empty object for a new item.
   */
  item: Partial<Item>;
  /** A new item is saved at once, a stored one after the user has confirmed the change. */
  onSave: (item: Item) => void;
  onDelete: (item: Item) => void;
  fields: (item: Partial<Item>, change: (changes: Partial<Item>) => void) => ReactNode;
};

/**
 * Its keys also define which kinds the hook accepts.
 */
const colors = ColorTheme.ScreenDeviceFireForm.components.BottomSheet;

/** Adds and edits loops or detectors. Asks before one is changed or deleted, and reports the success. */
export function useItemSheet<Item extends object>(needed: (keyof Item)[]) {
  const editor = useSheet(ItemSheet<Partial<Item>>);
  const notice = useSheet(AlertBottomSheet);
  const { ask } = useConfirmation();

  return <Kind extends keyof typeof colors>(
    kind: Kind,
    texts: Texts<Kind>,
    { stored, item, onSave, onDelete, fields }: Editor<Item>,
  ) => {
    // Inside the generic function the keys are put together at run time, so they are read through
    // a plain record. Callers are still checked against `Texts`.
    const words: Record<string, string> = texts;
    const cancelButtonText = texts.cancel;
    const successOf = (what: string) => ({
      description: words[`${what}${kind}`],
      cancelButtonText: texts.close,
    });

    editor.show({
      title: words[`${stored ? 'edit' : 'add'}${kind}`],
      texts,
      item,
      // Tests for truthiness, so 0 or an empty text counts as missing.
      complete: (form) => needed.every((key) => form[key]),
      disabledColor: colors[kind].blueButton.buttonColor.false,
      onSave(form) {
        const save = () => onSave(form as Item);
        if (stored)
          return ask({
            question: {
              BottomSheetIconKey: BottomSheetIconKeys.publish,
              title: words[`edit${kind}`],
              description: words[`confirmEdit${kind}`],
              acceptButtonText: texts.yes,
              cancelButtonText,
            },
            done: successOf('edited'),
            onDone: save,
          });
        // Saving comes first, so the notice reports something already done.
        save();
        notice.show(successOf('added'));
      },
      onDelete:
        stored &&
        (() =>
          ask({
            question: {
              title: words[`delete${kind}`],
              description: words[`confirmDelete${kind}`],
              acceptButtonText: words[`delete${kind}Button`],
              cancelButtonText,
            },
            done: successOf('deleted'),
            // Deletes the stored item, not the form: a number changed in the sheet beforehand
            // can't direct the deletion at another item.
            onDone: () => onDelete(stored),
          })),
      children: fields,
    });
  };
}
