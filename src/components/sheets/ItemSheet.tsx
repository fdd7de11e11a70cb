import { useState, type ReactNode } from 'react';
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
  /** Whether the item can be saved. By default it always can. */
  complete?: (item: Item) => boolean;
  /** The colour of the disabled save button, if it isn't the default one. */
  disabledColor?: string;
  /** Gets the edited copy. The sheet is closing by then, so a question or a message needs a sheet of its own. */
  onSave: (item: Item) => void;
  /** Left out if the item can't be deleted, for example because it is new. */
  onDelete?: (item: Item) => void;
  /** Draws the fields with the current values of the copy. */
  children: (item: Item, change: (changes: Partial<Item>) => void) => ReactNode;
};

/** Edits a copy of one item of a list, so that closing the sheet without saving changes nothing. */
export function ItemSheet<Item extends object>(given: Props<Item>) {
  // A second row pressed before this sheet is visible would replace the handlers, but not the item that is shown.
  const [props] = useState(given);
  const { sheet, title, texts, complete, disabledColor = passive, onSave, onDelete, children } = props;
  const sizes = useSizes(designValues);
  const [item, setItem] = useState(props.item);
  const savable = complete?.(item) ?? true;

  const closeWith = (handle?: (item: Item) => void) => () => {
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
            colors={{ ...blueButton, buttonColor: savable ? active : disabledColor }}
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
