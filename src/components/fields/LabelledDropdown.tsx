import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ChoiceSheet, type Choice } from '@/components/sheets/ChoiceSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { SvgIconArrowDown2Light } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { darkLook, fieldSizes, type FieldLook } from './look';

type Props<Value> = {
  title: string;
  choices: Choice<Value>[];
  value?: Value;
  onChoose: (value: Value) => void;
  placeholder?: string;
  /** The placeholder of the search field above the choices. */
  search?: string;
  /** Says that there is nothing to choose. */
  empty?: string;
  disabled?: boolean;
  look?: FieldLook;
  fieldSize?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  /** Drawn in the field instead of the chosen label. */
  children?: ReactNode;
};

/** A titled field that opens a list to choose one value from. */
export function LabelledDropdown<Value>(props: Props<Value>) {
  const { title, choices, value, onChoose, placeholder, search, empty, look = darkLook, children } = props;
  const sizes = useSizes(fieldSizes);
  // The sheet is generic, its holder isn't.
  const sheet = useSheet(ChoiceSheet<Value>);
  const chosen = choices.find((choice) => choice.value === value);

  return (
    <View style={props.style}>
      <Text text={title} style={[styles.title, { color: look.title }, sizes.inputTitleSize]} />
      <TouchableOpacity
        accessibilityRole="combobox"
        accessibilityLabel={title}
        accessibilityValue={{ text: chosen?.label }}
        disabled={props.disabled}
        style={[
          styles.field,
          sizes.inputFieldSize,
          { backgroundColor: look.background, borderColor: look.borderColor },
          props.disabled && styles.disabled,
          props.fieldSize,
        ]}
        onPress={() => sheet.show({ title, choices, value, onChoose, search, empty })}
      >
        {children ?? (
          <Text
            text={chosen?.label ?? placeholder}
            numberOfLines={1}
            style={[styles.text, { color: look.text }, sizes.inputTextSize]}
          />
        )}
        <SvgIconArrowDown2Light color={look.text} />
      </TouchableOpacity>
      {sheet.element}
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
