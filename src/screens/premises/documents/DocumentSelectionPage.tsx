/*
 * Draws the step where the user chooses between taking a photo and selecting a file. It keeps no
 * state: a press goes straight to one of the two callbacks, and the parent replaces this page once
 * it has the content.
 */
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { palette, secondary } from '@/components/theme/palette';
import { SvgIconCloudUpload } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';

/**
 * Names just the texts used here, so the parent can pass its whole text section.
 */
type Props = {
  texts: Record<
    'descriptionText0' | 'descriptionText1' | 'descriptionText2' | 'takePhoto' | 'selectFile',
    string
  >;
  onTakePhoto: () => void;
  onSelectFile: () => void;
};

export function DocumentSelectionPage({ texts, onTakePhoto, onSelectFile }: Props) {
  const sizes = useSizes(designValues);
  const button = { buttonStyle: sizes.buttonSize, buttonTextStyle: sizes.buttonTextSize };
  // The hints take all the free height, which pushes the buttons to the bottom; this needs a
  // parent column that fills the page. Each hint is its own React key, so no two may be equal.
  return (
    <>
      <View style={styles.hints}>
        <SvgIconCloudUpload />
        {[texts.descriptionText0, texts.descriptionText1, texts.descriptionText2].map((text) => (
          <Text key={text} text={text} style={[styles.hint, sizes.hintSize]} />
        ))}
      </View>
      <FilledButton {...button} buttonText={texts.takePhoto} onPress={onTakePhoto} />
      <FilledButton {...button} colors={secondary} buttonText={texts.selectFile} onPress={onSelectFile} />
    </>
  );
}

const designValues = [
  { variableName: 'hintSize', values: { modelFontSize: 14, modelMarginTop: 6 } },
  {
    variableName: 'buttonSize',
    values: { modelHeight: 50, modelMarginLeft: 20, modelMarginRight: 20, modelMarginBottom: 15 },
  },
  { variableName: 'buttonTextSize', values: { modelFontSize: 14 } },
] as const;

const styles = StyleSheet.create({
  hints: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  hint: { textAlign: 'center', color: palette.white },
});
