/*
 * Draws the bottom sheet for the steps of a ticket, from plain messages to questions that need a
 * typed answer. The status selects icon and height from `kinds`, while the given texts decide
 * which parts appear. `ServiceActionSheet` supplies the frame and a default for closing; `Action`
 * inside it holds the typed text and the focus, and passes the text to `acceptHandler`.
 */
import { useState, type ComponentType } from 'react';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { SheetFrame, useSheetRoom } from '@/components/sheets/SheetFrame';
import { stateColor } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import type { IconProps } from '@/core/icons/icon';
import {
  SvgIconBottomSheetBigCheck,
  SvgIconBottomSheetError,
  SvgIconBottomSheetWarning,
} from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { SvgBottomSheetCompleteServiceIcon, SvgBottomSheetXMarkIcon } from './actionIcons';

/**
 * A missing title or description is simply left out. The field appears if either placeholder is
 * given; the one for a reason takes precedence and also makes the sheet taller during typing. The
 * close button is drawn in any case.
 */
export type ServiceActionSheetTexts = {
  title?: string;
  description?: string;
  continueButtonText?: string;
  cancelButtonText?: string;
  descriptionTitle?: string;
  descriptionPlaceholder?: string;
  reasonPlaceholder?: string;
};

/**
 * `height` must name one of the container entries in `designValues`. The full-screen entry isn't
 * allowed here, because only the focus of the field selects it.
 */
type Kind = {
  Icon: ComponentType<IconProps>;
  height: `${'xSmall' | 'small' | 'medium' | 'large'}ContainerSize`;
};

/** `APPROVED` completes a ticket and `CANCEL` cancels it: both ask for a text. */
const kinds = {
  FILL_ALL_FIELDS: { Icon: SvgIconBottomSheetError, height: 'xSmallContainerSize' },
  ERROR: { Icon: SvgIconBottomSheetWarning, height: 'xSmallContainerSize' },
  UPDATED: { Icon: SvgIconBottomSheetBigCheck, height: 'smallContainerSize' },
  COMPLETED: { Icon: SvgIconBottomSheetBigCheck, height: 'smallContainerSize' },
  CANCEL: { Icon: SvgBottomSheetXMarkIcon, height: 'mediumContainerSize' },
  APPROVED: { Icon: SvgBottomSheetCompleteServiceIcon, height: 'largeContainerSize' },
} as const satisfies Record<string, Kind>;

export type ServiceActionSheetProps = {
  /**
   * Takes its values from the keys of `kinds`, so a new kind of sheet needs an entry there first.
   * `satisfies` checks the entries without widening those keys to plain strings.
   */
  status: keyof typeof kinds;
  texts: ServiceActionSheetTexts;
  /**
   * Gets the typed text, and closes the sheet or shows the next one: the sheet doesn't close by itself. Without a
   * handler there is no continue button.
   */
  acceptHandler?: ((text: string) => void) | false;
  /** The field's initial text. */
  typed?: string;
  /** What the close button does instead of closing. */
  closeHandler?: () => void;
};

/**
 * A change from `CANCEL` to `ERROR` mounts a new `Action`, which starts with its own initial text.
 * While the status stays the same, the typed text survives new texts or handlers.
 */
export function ServiceActionSheet({ sheet, ...action }: ServiceActionSheetProps & SheetProps) {
  return (
    <SheetFrame sheet={sheet}>
      {/* The key resets the field for another question. */}
      <Action key={action.status} {...action} closeHandler={action.closeHandler ?? sheet.close} />
    </SheetFrame>
  );
}

function Action({ status, texts, acceptHandler, closeHandler, ...action }: ServiceActionSheetProps) {
  const sizes = useSizes(designValues);
  const room = useSheetRoom();
  // The given text is read only when `Action` mounts. Changing the `typed` property later has no
  // effect until another status brings a new key.
  const [typed, setTyped] = useState(action.typed ?? '');
  const [focused, setFocused] = useState(false);
  const { Icon, height } = kinds[status];
  const placeholder = texts.reasonPlaceholder ?? texts.descriptionPlaceholder;
  // Room for the keyboard while the user types a reason.
  const tall = focused && texts.reasonPlaceholder !== undefined;
  // A `CANCEL` sheet that asks for a reason is designed 542 high and grows to 700 while the field
  // has the focus. With `descriptionPlaceholder` alone, the height of the kind stays.
  const { height: wanted = 0 } = sizes[tall ? 'fullScreenContainerSize' : height];

  // If 657 is wanted and the window leaves 500, the minimum is 500. When the field loses the
  // focus, a `relatedTarget` means that another element, such as a button, has received it, and
  // the sheet stays tall. Where the event has no such property, or it is null, the sheet returns
  // to its own height.
  return (
    // In a low window the designed height would hide the last button. It is a minimum: long texts need more.
    <View style={[sizes.containerSize, { minHeight: Math.min(wanted, room) }]}>
      <View style={styles.icon}>
        <Icon {...sizes.iconSize} />
      </View>
      {texts.title && <Text text={texts.title} style={[styles.title, sizes.titleSize]} />}
      <View style={[styles.middle, placeholder === undefined && styles.centred]}>
        {texts.description && (
          <Text text={texts.description} style={[styles.description, sizes.descriptionSize]} />
        )}
        {placeholder !== undefined && (
          <LabelledInput
            title={texts.descriptionTitle ?? ''}
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            look={colors.inputArea}
            multiline
            value={typed}
            onChangeText={setTyped}
            onFocus={() => setFocused(true)}
            // In browsers a press blurs the field first: a sheet that shrinks then would move the button away.
            onBlur={({ nativeEvent }) =>
              setFocused('relatedTarget' in nativeEvent && nativeEvent.relatedTarget !== null)
            }
          />
        )}
      </View>
      {texts.continueButtonText && acceptHandler && (
        <FilledButton
          colors={{
            ...colors.continueButton,
            buttonColor: stateColor(colors.continueButton.buttonColors, status),
          }}
          buttonStyle={sizes.buttonSize}
          buttonText={texts.continueButtonText}
          buttonTextStyle={sizes.buttonTextSize}
          onPress={() => acceptHandler(typed)}
        />
      )}
      <FilledButton
        colors={colors.closeButton}
        buttonStyle={sizes.buttonSize}
        buttonText={texts.cancelButtonText}
        buttonTextStyle={sizes.buttonTextSize}
        onPress={closeHandler}
      />
    </View>
  );
}

/**
 * The container heights rise with what a kind has to hold: the lowest are for short errors, the
 * highest for completing a ticket with its text field. A new height also has to be added to the
 * type in `Kind`.
 */
const designValues = [
  {
    variableName: 'containerSize',
    values: { modelPaddingTop: 10, modelPaddingBottom: 5, modelPaddingLeft: 20, modelPaddingRight: 20 },
  },
  { variableName: 'xSmallContainerSize', values: { modelHeight: 250 } },
  { variableName: 'smallContainerSize', values: { modelHeight: 429 } },
  { variableName: 'mediumContainerSize', values: { modelHeight: 542 } },
  { variableName: 'largeContainerSize', values: { modelHeight: 657 } },
  { variableName: 'fullScreenContainerSize', values: { modelHeight: 700 } },
  { variableName: 'iconSize', values: { modelWidth: 50, modelHeight: 50 } },
  { variableName: 'titleSize', values: { modelFontSize: 22, modelMarginTop: 15 } },
  { variableName: 'descriptionSize', values: { modelFontSize: 18, modelMarginTop: 15 } },
  { variableName: 'buttonSize', values: { modelHeight: 50, modelMarginBottom: 12 } },
  { variableName: 'buttonTextSize', values: { modelFontSize: 14 } },
] as const;

const colors = ColorTheme.ScreenTechnicService.components.bottomSheet;

/**
 * `middle` takes up the spare height, which keeps the buttons at the bottom edge even if the text
 * is short. `centred` applies only without a field, so that a lone message stands in the middle of
 * that space.
 */
const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  title: { textAlign: 'center', color: colors.title },
  middle: { flexGrow: 1, paddingBottom: 15 },
  centred: { justifyContent: 'center' },
  description: { textAlign: 'center', color: colors.description },
});
