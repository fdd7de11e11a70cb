import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { SvgIconArrowDown2Light } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { darkLook, fieldSizes, type FieldLook } from './look';

export type DropdownLook = {
  title: string;
  /** The title stands in the empty field instead of above it. */
  titleInside?: boolean;
  placeholder?: string;
  disabled?: boolean;
  look?: FieldLook;
  fieldSize?: ViewStyle;
  style?: StyleProp<ViewStyle>;
};

type Props = DropdownLook & {
  /** What was chosen. */
  text?: string;
  onPress: () => void;
  /** Drawn in the field instead of the text. */
  children?: ReactNode;
};

/** A titled field that shows a choice and opens whatever it is chosen from. */
export function DropdownField(props: Props) {
  const { title, titleInside, text, disabled, look = darkLook, fieldSize, style, onPress, children } = props;
  const placeholder = titleInside ? title : props.placeholder;
  const sizes = useSizes(fieldSizes);
  return (
    <View style={style}>
      {!titleInside && (
        <Text text={title} style={[styles.title, { color: look.title }, sizes.inputTitleSize]} />
      )}
      <TouchableOpacity
        accessibilityRole="combobox"
        accessibilityLabel={title}
        accessibilityValue={{ text }}
        disabled={disabled}
        style={[
          styles.field,
          sizes.inputFieldSize,
          { backgroundColor: look.background, borderColor: look.borderColor },
          disabled && styles.disabled,
          fieldSize,
        ]}
        onPress={onPress}
      >
        {children ?? (
          <Text
            text={text ?? placeholder}
            numberOfLines={1}
            style={[styles.text, { color: look.text }, sizes.inputTextSize]}
          />
        )}
        <SvgIconArrowDown2Light color={look.text} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: '500' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 5,
  },
  disabled: { opacity: 0.5 },
  text: { flexShrink: 1, fontWeight: '500' },
});
