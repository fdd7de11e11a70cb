import { useContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { IsInactive } from '@/components/kit/Inactive';
import { StyleSheet, TouchableOpacity, View } from '@/components/kit/kit';
import { useSizes } from '@/core/sizes/sizes';
import { FieldBox, FieldTitle } from './FieldParts';
import { fieldSizes, type FieldLook } from './look';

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
  /** Without it the field is read-only, but isn't faded. */
  onPress?: () => void;
  /** Drawn in the field instead of the text. */
  children?: ReactNode;
};

/** A titled field that shows the chosen value and opens the list of choices. */
export function DropdownField(props: Props) {
  const { title, titleInside, text, disabled, look, fieldSize, style, onPress, children } = props;
  const placeholder = titleInside ? title : props.placeholder;
  const inactive = useContext(IsInactive);
  const sizes = useSizes(fieldSizes);
  return (
    <View style={style}>
      {!titleInside && <FieldTitle text={title} look={look} />}
      <TouchableOpacity
        accessibilityRole="combobox"
        accessibilityLabel={title}
        accessibilityValue={{ text }}
        // Always: the list of choices is a dialog of its own.
        aria-expanded={false}
        disabled={disabled || !onPress}
        style={(inactive || disabled) && styles.disabled}
        onPress={onPress}
      >
        <FieldBox text={text ?? placeholder} look={look} style={[sizes.inputFieldSize, fieldSize]}>
          {children}
        </FieldBox>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
