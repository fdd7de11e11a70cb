import { useRef, useState, type ReactNode } from 'react';
import { sheetLook, UsualLook } from '@/components/fields/look';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import type { SheetProps } from './sheetControl';
import { SheetFrame } from './SheetFrame';

type Props<Item> = SheetProps & {
  title?: string;
  texts: { save: string; delete?: string; cancel: string };
  item: Item;
  /** Whether the item can be saved as it is; without it, always. */
  complete?: (item: Item) => boolean;
  /** The colour of a save button that can't be pressed yet, where it isn't the usual one. */
  waitingColor?: string;
  /** Gets the changed copy. The sheet is closing: what is asked or said about it has a sheet of its own. */
  onSave: (item: Item) => void;
  /** Only what is in the list already can be deleted from it. */
  onDelete?: (item: Item) => void;
  /** The fields, for the copy as it is. */
  children: (item: Item, change: (changes: Partial<Item>) => void) => ReactNode;
};

/** Edits one item of a list. It works on a copy: the list changes by what is saved, and by nothing else. */
export function ItemSheet<Item extends object>(given: Props<Item>) {
  // A second row, pressed before this sheet is in sight, would replace what the buttons do, but not the item shown.
  const [props] = useState(given);
  const { sheet, title, texts, complete, waitingColor = passive, onSave, onDelete, children } = props;
  const sizes = useSizes(designValues);
  const [item, setItem] = useState(props.item);
  const savable = complete?.(item) ?? true;

  // The second half of a double press would delete the item that has moved up meanwhile.
  const closing = useRef(false);
  const closeWith = (handle?: (item: Item) => void) => () => {
    if (closing.current) return;
    closing.current = true;
    sheet.close();
    handle?.(item);
  };

  return (
    <SheetFrame
      sheet={sheet}
      style={sizes.containerSize}
      footer={
        <>
          <FilledButton
            colors={{ ...blueButton, buttonColor: savable ? active : waitingColor }}
            buttonStyle={sizes.buttonSize}
            buttonText={texts.save}
            buttonTextStyle={sizes.saveButtonTextSize}
            disabled={!savable}
            onPress={closeWith(onSave)}
          />
          {onDelete && (
            <FilledButton
              colors={redButton}
              buttonStyle={sizes.buttonSize}
              buttonText={texts.delete}
              buttonTextStyle={sizes.saveButtonTextSize}
              onPress={closeWith(onDelete)}
            />
          )}
          <FilledButton
            colors={cancelButton}
            buttonStyle={sizes.buttonSize}
            buttonText={texts.cancel}
            buttonTextStyle={sizes.cancelButtonTextSize}
            onPress={closeWith()}
          />
        </>
      }
    >
      <Text text={title} style={[styles.title, sizes.headerTextSize]} />
      <UsualLook value={sheetLook}>
        <View style={styles.fields}>
          {children(item, (changes) => setItem((now) => ({ ...now, ...changes })))}
        </View>
      </UsualLook>
    </SheetFrame>
  );
}

const designValues = [
  { variableName: 'containerSize', values: { modelPaddingBottom: 15 } },
  { variableName: 'headerTextSize', values: { modelFontSize: 24 } },
  {
    variableName: 'buttonSize',
    values: { modelHeight: 50, modelMarginTop: 15, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  { variableName: 'saveButtonTextSize', values: { modelFontSize: 16 } },
  { variableName: 'cancelButtonTextSize', values: { modelFontSize: 14 } },
] as const;

const { header, blueButton, redButton, cancelButton } = ColorTheme.ScreenDeviceForm.bottomSheet;
const { active, passive } = blueButton.buttonColor;

const styles = StyleSheet.create({
  title: { fontWeight: '500', textAlign: 'center', color: header },
  fields: { alignSelf: 'center' },
});
