/*
 * Draws a text input in the colours and sizes of the other titled fields. What it doesn't need
 * itself goes on to `Input`, so the value and its changes stay with the caller.
 */
import { useContext, type ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { IsInactive } from '@/components/kit/Inactive';
import { Input, StyleSheet, View } from '@/components/kit/kit';
import { useSizes } from '@/core/sizes/sizes';
import { FieldTitle } from './FieldParts';
import { fieldSizes, UsualLook, type FieldLook } from './look';

/**
 * Both omitted styles are put together below, and the spread of `input` would replace them as a
 * whole. Callers adjust the box through `fieldSize` instead.
 */
type Props = Omit<ComponentProps<typeof Input>, 'inputStyle' | 'textStyle'> & {
  title: string;
  /** The title stands in the empty field instead of above it. */
  titleInside?: boolean;
  look?: FieldLook;
  /** Overrides the default size: a box as wide as the page. */
  fieldSize?: ViewStyle;
  /**
   * For the title and the box together; `fieldSize` reaches only the box.
   */
  style?: StyleProp<ViewStyle>;
};

export function LabelledInput(props: Props) {
  const usual = useContext(UsualLook);
  const inactive = useContext(IsInactive);
  const { title, titleInside, look = usual, fieldSize, style, multiline, ...input } = props;
  const sizes = useSizes(fieldSizes);
  // Later entries win: a multiline field gets the height 100 instead of 50, and `fieldSize` can
  // override either. As `input` is spread last, a caller's own `placeholder` replaces the one set
  // here. A field is faded only if `editable` is exactly false; left out, it counts as editable.
  return (
    <View style={style}>
      {!titleInside && <FieldTitle text={title} look={look} />}
      <Input
        accessibilityLabel={title}
        inputStyle={[
          styles.field,
          sizes.inputFieldSize,
          multiline && [styles.tall, sizes.tallFieldSize],
          {
            color: look.placeholder ?? look.text,
            backgroundColor: look.background,
            borderColor: look.borderColor,
          },
          fieldSize,
          (inactive || input.editable === false) && styles.locked,
        ]}
        textStyle={[styles.text, { color: look.text }, sizes.inputTextSize]}
        multiline={multiline}
        placeholder={titleInside ? title : undefined}
        {...input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  locked: { opacity: 0.5 },
  field: { borderWidth: 1, borderRadius: 5 },
  tall: { textAlignVertical: 'top', paddingTop: 10 },
  text: { fontWeight: '500' },
});
