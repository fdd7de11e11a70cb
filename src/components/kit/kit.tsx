/*
 * Wraps React Native's basic controls with shared defaults and passes other components through
 * unchanged. Touchables, switches and fields read contexts set further up the tree: `IsInactive`
 * disables them, `SheetIsOpen` can swallow a touchable's press, and `DrawFieldInSheet` can take
 * over the drawing of a field. `Button` and `CheckBox` are built on this `TouchableOpacity`, and
 * `Input` on this `TextInput`, so they follow the same contexts.
 */
import { useContext, type ReactNode, type Ref } from 'react';
import {
  ActivityIndicator as Spinner,
  Text as NativeText,
  TextInput as NativeTextInput,
  View as NativeView,
  StyleSheet,
  Switch as NativeSwitch,
  TouchableOpacity as NativeTouchable,
  type AccessibilityProps,
  type ActivityIndicatorProps,
  type StyleProp,
  type SwitchProps,
  type TextInputProps as NativeTextInputProps,
  type TextProps as NativeTextProps,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewProps as NativeViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IsInactive } from './Inactive';
import { DrawFieldInSheet, SheetIsOpen } from './inSheet';

export {
  FlatList,
  Keyboard,
  Linking,
  Platform,
  ScrollView,
  SectionList,
  StyleSheet,
  TouchableHighlight,
} from 'react-native';
export { Alert } from './Alert';
export { KeyboardAvoidingView } from './KeyboardAvoidingView';
export { RefreshControl } from './RefreshControl';
export { TopDrawer } from './TopDrawer';

type Findable = AccessibilityProps & { testID?: string };

type TextProps = Findable &
  Pick<NativeTextProps, 'style' | 'numberOfLines' | 'onPress'> & { text?: string | number | null };

export function Text({ text, ...props }: TextProps) {
  // A pressable text is announced as a button, unless the caller gives another role: the spread
  // comes later and wins.
  return (
    <NativeText accessibilityRole={props.onPress && 'button'} {...props} allowFontScaling={false}>
      {text}
    </NativeText>
  );
}

type ViewProps = Findable &
  Pick<NativeViewProps, 'style' | 'children' | 'onLayout'> & {
    /** The depth of Android's shadow. */
    elevation?: number;
  };

export function View({ elevation, style, ...props }: ViewProps) {
  // Compares with `undefined`, so an elevation of 0 is still applied. An elevation inside `style`
  // wins, because it comes later.
  return <NativeView {...props} style={elevation === undefined ? style : [{ elevation }, style]} />;
}

type SafeAreaViewProps = Findable & Pick<NativeViewProps, 'style' | 'children'>;

/** Keeps its children clear of the phone's own bars, unless a header or a tab bar already does (`InsideBars`). */
export function SafeAreaView({ style, ...props }: SafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  // The more specific padding wins: `paddingTop` over `paddingVertical` over `padding`. With
  // `padding` 10, `paddingVertical` 20 and a top inset of 40, the top gets 60 while the sides keep
  // 10.
  const { padding = 0, paddingVertical = padding, ...own } = StyleSheet.flatten(style) ?? {};
  const { paddingTop = paddingVertical, paddingBottom = paddingVertical } = own;
  const clear = {
    paddingTop: Number(paddingTop) + insets.top,
    paddingBottom: Number(paddingBottom) + insets.bottom,
  };
  // `clear` must come last, or a `paddingTop` in `style` would undo the inset.
  return <NativeView {...props} style={[style, clear]} />;
}

type TouchableProps = Omit<TouchableOpacityProps, 'onPress'> & { onPress?: () => void };

export function TouchableOpacity({ onPress, disabled, ...props }: TouchableProps) {
  const inactive = useContext(IsInactive);
  const sheetIsOpen = useContext(SheetIsOpen);
  return (
    <NativeTouchable
      {...props}
      disabled={disabled || inactive}
      onPress={
        onPress &&
        (() => {
          // Asked at the moment of the press, not on rendering, so a sheet that has begun to close
          // since then is noticed.
          if (sheetIsOpen()) onPress();
        })
      }
    />
  );
}

export function Switch({ disabled, ...props }: SwitchProps) {
  const inactive = useContext(IsInactive);
  return <NativeSwitch {...props} disabled={disabled || inactive} />;
}

type ButtonProps = Findable & {
  buttonStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  buttonText?: string;
  buttonTextStyle?: StyleProp<TextStyle>;
  /** Replaces the caption while an action is running. */
  indicator?: ReactNode;
  children?: ReactNode;
};

export function Button(props: ButtonProps) {
  // `rest` is spread after the label, so a caller's `accessibilityLabel` replaces the caption. A
  // button without `buttonText` has no label unless the caller passes one. An `indicator` of
  // `false` leaves the caption in place.
  const { buttonStyle, buttonText, buttonTextStyle, indicator, children, onPress, ...rest } = props;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={buttonText || undefined}
      {...rest}
      style={buttonStyle}
      onPress={() => onPress?.()}
    >
      {children}
      {indicator || (buttonText ? <Text text={buttonText} style={buttonTextStyle} /> : null)}
    </TouchableOpacity>
  );
}

type TextInputProps = NativeTextInputProps & { ref?: Ref<NativeTextInput> };

export function TextInput(props: TextInputProps) {
  const drawInSheet = useContext(DrawFieldInSheet);
  const inactive = useContext(IsInactive);
  // Entries before `...props` are defaults that a caller can replace. Those after it can't be
  // bypassed: an inactive area locks the field even if `editable` is true, and the caller's style
  // is merged over the zero padding.
  const field: NativeTextInputProps = {
    allowFontScaling: false,
    // Android would offer the user's own password wherever a customer's is asked for, and offer to save the customer's.
    autoComplete: 'off',
    // Android's default colour can hardly be seen: fields are white on some pages and dark on others.
    cursorColor: StyleSheet.flatten(props.style)?.color,
    ...props,
    editable: inactive ? false : props.editable,
    // Removes Android's default padding, which takes nearly half of a field's height.
    style: [styles.field, props.style],
  };
  return drawInSheet ? drawInSheet(field) : <NativeTextInput {...field} />;
}

type InputProps = TextInputProps & { inputStyle?: StyleProp<TextStyle>; textStyle?: StyleProp<TextStyle> };

export function Input({ inputStyle, textStyle, ...props }: InputProps) {
  // A `marginLeft` of 54 without a `marginRight` gives a `paddingLeft` of 54 and zero margins. The
  // text moves in but the box stays put, and the right padding of `inputStyle` remains.
  const { marginLeft, marginRight } = StyleSheet.flatten(textStyle) ?? {};
  // The side margins of `textStyle` become paddings of the field.
  const sides = {
    marginLeft: 0,
    marginRight: 0,
    ...(marginLeft !== undefined && { paddingLeft: marginLeft }),
    ...(marginRight !== undefined && { paddingRight: marginRight }),
  };
  // `sides` must come last to cancel the margins of `textStyle`. Pass styles as `inputStyle` and
  // `textStyle`, since a `style` in `props` would replace this whole array.
  return (
    <TextInput
      style={[inputStyle, textStyle, sides]}
      placeholderTextColor={StyleSheet.flatten(inputStyle)?.color}
      {...props}
    />
  );
}

type CheckBoxProps = Findable & {
  isActive?: boolean;
  checkboxActiveStyle?: StyleProp<ViewStyle>;
  /**
   * Applies while the box is unchecked, whether or not it can be pressed.
   */
  checkboxDisabledStyle?: StyleProp<ViewStyle>;
  checkBoxIcon?: ReactNode;
  onPress: () => void;
};

/** Not used in the application yet. */
export function CheckBox(props: CheckBoxProps) {
  const {
    isActive = false,
    checkboxActiveStyle,
    checkboxDisabledStyle,
    checkBoxIcon,
    onPress,
    ...rest
  } = props;
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isActive}
      {...rest}
      style={isActive ? checkboxActiveStyle : checkboxDisabledStyle}
      onPress={() => onPress()}
    >
      {isActive && checkBoxIcon}
    </TouchableOpacity>
  );
}

type BusyProps = Findable & Pick<ActivityIndicatorProps, 'size' | 'style'> & { show?: boolean };

/**
 * Draws nothing unless `show` is set, so leaving it out hides the spinner.
 */
export function ActivityIndicator({ show, size = 'large', ...props }: BusyProps) {
  return show ? <Spinner {...props} size={size} color="#999999" /> : null;
}

const styles = StyleSheet.create({ field: { padding: 0 } });
