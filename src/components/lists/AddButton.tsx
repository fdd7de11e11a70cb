/*
 * Draws a `FilledButton` with a fixed layout: the caller supplies the caption, colours, state and
 * handler, while the sizes come from `useSizes` and `designValues`.
 */
import type { ComponentProps } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet } from '@/components/kit/kit';
import { useSizes } from '@/core/sizes/sizes';

type Props = { text: string } & Pick<ComponentProps<typeof FilledButton>, 'colors' | 'disabled' | 'onPress'>;

/** Stands above the rows of a `ListTab`. */
export function AddButton({ text, ...button }: Props) {
  const sizes = useSizes(designValues);
  // The caller's props are spread first, so they can't override the layout or caption set below.
  return (
    <FilledButton
      {...button}
      buttonStyle={[styles.button, sizes.buttonSize]}
      buttonText={text}
      buttonTextStyle={sizes.textSize}
    />
  );
}

const designValues = [
  { variableName: 'buttonSize', values: { modelWidth: 335, modelHeight: 33, modelMarginBottom: 15 } },
  { variableName: 'textSize', values: { modelFontSize: 10 } },
] as const;

/**
 * Without this, a button narrower than its column would sit at the side.
 */
const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
