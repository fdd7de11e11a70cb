/*
 * Turns a row's content into one that can be swiped sideways to edit or delete it. The component
 * reduces each side to a single handler or a falsy value and passes that result to
 * `SwipeContainer` three times, as trigger, as button and as named action, so the three can't
 * disagree about what is allowed. Both buttons come from one factory, which fixes icon and
 * background when the module loads, while sizes and captions arrive as properties on each render.
 */
import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Button, StyleSheet } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconDeleteLight, SvgIconEditLight } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { appWindow } from '@/platform/appWindow';
import { useTexts } from '@/texts/texts';
import { SwipeContainer } from './SwipeContainer';

type IconSize = { width?: number; height?: number };

type Props = {
  style?: StyleProp<ViewStyle>;
  content: () => ReactNode;
  onPress?: () => void;
  /** Left out where the row can't be edited. */
  leftButtonOnPress?: () => void;
  rightButtonOnPress: () => void;
  /** Set if the account may not edit, or may not delete. */
  leftComponentDisabled?: boolean;
  rightComponentDisabled?: boolean;
  leftButtonSize?: StyleProp<ViewStyle>;
  rightButtonSize?: StyleProp<ViewStyle>;
  buttonsTextSize?: StyleProp<TextStyle>;
  buttonsIconSize?: IconSize;
};

/**
 * Calculated once, when the module loads, so a later change of the window's width doesn't alter
 * it. A width of 390 gives 130.
 */
const triggerDistance = appWindow.width / 3;

/** A swipe to the right uncovers the edit button, one to the left the delete button; a long one acts at once. */
export function SwipeEditDeleteRow(props: Props) {
  const texts = useTexts((table) => table.swipeButton);
  const sizes = useSizes(designValues);
  // A size given by the caller replaces the default as a whole and isn't merged with it: with `{
  // width: 30 }` as the icon size, no height is passed on.
  const shared = {
    textSize: props.buttonsTextSize ?? sizes.textSize,
    iconSize: props.buttonsIconSize ?? sizes.iconSize,
  };
  // Disabling a side wins over a handler that is given. The result is then `false`, or `undefined`
  // without a handler, and the side loses its button, its trigger and its action together.
  const edit = !props.leftComponentDisabled && props.leftButtonOnPress;
  const remove = !props.rightComponentDisabled && props.rightButtonOnPress;

  return (
    <SwipeContainer
      style={props.style}
      swipable={props.content}
      onPress={props.onPress}
      leftTriggerDistance={triggerDistance}
      rightTriggerDistance={triggerDistance}
      onLeftTrigger={edit}
      onRightTrigger={remove}
      leftComponent={
        edit &&
        (() => (
          <SwipeLeftEditButton
            {...shared}
            buttonSize={props.leftButtonSize ?? sizes.leftSize}
            title={texts.edit}
            onPress={edit}
          />
        ))
      }
      rightComponent={
        remove &&
        (() => (
          <SwipeRightDeleteButton
            {...shared}
            buttonSize={props.rightButtonSize ?? sizes.rightSize}
            title={texts.delete}
            onPress={remove}
          />
        ))
      }
      actions={[
        ...(edit ? [{ name: 'edit', label: texts.edit, run: edit }] : []),
        ...(remove ? [{ name: 'delete', label: texts.delete, run: remove }] : []),
      ]}
    />
  );
}

type ButtonProps = {
  buttonSize?: StyleProp<ViewStyle>;
  textSize?: StyleProp<TextStyle>;
  iconSize?: IconSize;
  title?: string;
  onPress?: () => void;
};

/**
 * Each call creates a new component type, so call it at module level: during a render, React would
 * unmount and rebuild the button every time. The background comes last in the style list and
 * therefore overrides one in `buttonSize`.
 */
const sideButton = (Icon: ComponentType<IconSize>, backgroundColor: string) =>
  function SideButton({ buttonSize, textSize, iconSize, title, onPress }: ButtonProps) {
    return (
      <Button
        buttonStyle={[buttonSize, styles.button, { backgroundColor }]}
        buttonText={title}
        buttonTextStyle={[textSize, styles.text]}
        onPress={onPress}
      >
        <Icon {...iconSize} />
      </Button>
    );
  };

const designValues = [
  { variableName: 'leftSize', values: { modelWidth: 60, modelHeight: 60, modelMarginRight: 10 } },
  { variableName: 'rightSize', values: { modelWidth: 60, modelHeight: 60, modelMarginLeft: 10 } },
  { variableName: 'textSize', values: { modelFontSize: 10 } },
  { variableName: 'iconSize', values: { modelWidth: 20, modelHeight: 20 } },
] as const;

/**
 * Must stand above the two calls below, which read it while the module loads.
 */
const colors = ColorTheme.ScreenCustomers;

export const SwipeLeftEditButton = sideButton(SvgIconEditLight, colors.leftSwipeButton);
export const SwipeRightDeleteButton = sideButton(SvgIconDeleteLight, colors.rightSwipeButton);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  text: { color: colors.swipeButtonText },
});
