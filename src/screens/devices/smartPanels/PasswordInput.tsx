/*
 * Draws an input for a numeric code whose value is kept by the parent. The boxes work from key
 * presses, while the single field reports its whole text. Either way the parent must pass the new
 * value back, or the digits won't appear.
 */
import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, TextInput, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';

type Props = { title: string; value: string; onChange: (value: string) => void };

/**
 * Sets the length of the code for both versions: the number of boxes and the `maxLength` of the
 * single field.
 */
const places = [0, 1, 2, 3];

/** Takes four digits: on an iPhone in one box each, elsewhere in a single field. */
export function PasswordInput(props: Props) {
  return (
    <View style={styles.row}>{Platform.OS === 'ios' ? <Boxes {...props} /> : <Field {...props} />}</View>
  );
}

function Field({ title, value, onChange }: Props) {
  const sizes = useSizes(designValues);
  return (
    <TextInput
      accessibilityLabel={title}
      autoFocus
      secureTextEntry
      keyboardType="number-pad"
      maxLength={places.length}
      value={value}
      onChangeText={onChange}
      style={[styles.field, sizes.box, styles.single]}
    />
  );
}

/** A typed digit is appended to the code, whichever box has the focus. */
function Boxes({ title, value, onChange }: Props) {
  const sizes = useSizes(designValues);
  const boxes = useRef<({ focus: () => void } | null)[]>([]);
  // The index of the box for the next digit, held at the last box once the code is full: 2 digits
  // give 2, and 4 digits give 3.
  const next = Math.min(value.length, places.length - 1);

  useEffect(() => boxes.current[next]?.focus(), [next]);

  // Backspace on an empty code gives an empty code again. Keys other than a single digit are
  // ignored, as is a digit after the fourth.
  const press = (key: string) => {
    if (key === 'Backspace') onChange(value.slice(0, -1));
    else if (/^\d$/.test(key) && value.length < places.length) onChange(value + key);
  };

  return places.map((place) => (
    <TextInput
      key={place}
      ref={(box) => void (boxes.current[place] = box)}
      accessibilityLabel={`${title} ${place + 1}`}
      secureTextEntry
      keyboardType="number-pad"
      maxLength={1}
      editable={place === next || place === value.length - 1}
      value={value[place] ?? ''}
      onKeyPress={({ nativeEvent }) => press(nativeEvent.key)}
      style={[styles.field, sizes.box]}
    />
  ));
}

const designValues = [{ variableName: 'box', values: { modelWidth: 40, modelHeight: 55 } }] as const;

const { borderColor, textColor } = ColorTheme.ScreenOstra365SetPassword.NumberInput;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  field: {
    marginLeft: 5,
    borderWidth: 1,
    borderRadius: 5,
    borderColor,
    textAlign: 'center',
    color: textColor,
  },
  single: { width: 125 },
});
