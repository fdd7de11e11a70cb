import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet } from '@/components/kit/kit';
import { useSizes } from '@/core/sizes/sizes';

/** Stands above the rows of a `ListTab`. */
export function AddButton({ text, onPress }: { text: string; onPress: () => void }) {
  const sizes = useSizes(designValues);
  return (
    <FilledButton
      buttonStyle={[styles.button, sizes.buttonSize]}
      buttonText={text}
      buttonTextStyle={sizes.textSize}
      onPress={onPress}
    />
  );
}

const designValues = [
  { variableName: 'buttonSize', values: { modelWidth: 335, modelHeight: 33, modelMarginBottom: 15 } },
  { variableName: 'textSize', values: { modelFontSize: 10 } },
] as const;

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
