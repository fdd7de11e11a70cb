/*
 * Draws a `FilledButton` whose box and caption sizes come from `useSizes`, looked up by the names
 * in `designValues`. While `busy` is true, a spinner is handed over as the `indicator`; otherwise
 * that prop is `false`.
 */
import { useSizes } from '@/core/sizes/sizes';
import { FilledButton } from './FilledButton';
import { ActivityIndicator } from './kit';

type Props = { text: string; busy: boolean; onPress: () => void };

/** The button at the end of a form, which scrolls with the fields. */
export function SaveButton({ text, busy, onPress }: Props) {
  const sizes = useSizes(designValues);
  return (
    <FilledButton
      buttonStyle={sizes.saveButtonSize}
      buttonText={text}
      buttonTextStyle={sizes.saveButtonTextSize}
      indicator={busy && <ActivityIndicator show />}
      onPress={onPress}
    />
  );
}

/**
 * Declared below the component, which is fine because it is read only on rendering.
 */
const designValues = [
  {
    variableName: 'saveButtonSize',
    values: { modelWidth: 335, modelHeight: 60, modelMarginTop: 15, modelMarginBottom: 15 },
  },
  { variableName: 'saveButtonTextSize', values: { modelFontSize: 14 } },
] as const;
