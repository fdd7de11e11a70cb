import type { ComponentProps } from 'react';
import { primary, type ButtonColors } from '@/components/theme/palette';
import { Button, StyleSheet } from './kit';

type Props = ComponentProps<typeof Button> & { colors?: ButtonColors };

/** A caption on a coloured box. Its measures are the screen's: `buttonStyle` and `buttonTextStyle`. */
export function FilledButton({ colors = primary, buttonStyle, buttonTextStyle, ...button }: Props) {
  return (
    <Button
      {...button}
      buttonStyle={[styles.box, { backgroundColor: colors.buttonColor }, buttonStyle]}
      buttonTextStyle={[styles.caption, { color: colors.buttonText }, buttonTextStyle]}
    />
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  caption: { fontWeight: '600' },
});
