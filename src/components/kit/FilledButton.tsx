import type { ComponentProps } from 'react';
import { primary, secondary, type ButtonColors } from '@/components/theme/palette';
import { Button, StyleSheet } from './kit';

type Props = ComponentProps<typeof Button> & { colors?: ButtonColors };

/** A button with a coloured background. The screen sets its size in `buttonStyle` and `buttonTextStyle`. */
export function FilledButton({ colors = primary, buttonStyle, buttonTextStyle, ...button }: Props) {
  const busy = Boolean(button.indicator);
  return (
    <Button
      aria-busy={busy}
      {...button}
      buttonStyle={[styles.box, { backgroundColor: colors.buttonColor }, buttonStyle, busy && styles.busy]}
      buttonTextStyle={[styles.caption, { color: colors.buttonText }, buttonTextStyle]}
    />
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  caption: { fontWeight: '600' },
  // The indicator's grey can't be seen on the other colours.
  busy: { backgroundColor: secondary.buttonColor },
});
