/*
 * Draws a text field for the subscriber number with a button below it that asks for a generated
 * one. It stores nothing and creates no number itself: typing and pressing are passed to the
 * caller, who hands the result back as `value`.
 */
import { LabelledInput } from '@/components/fields/LabelledInput';
import { Button, StyleSheet, Text } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  title: string;
  placeholder: string;
  value?: string;
  onChangeText: (text: string) => void;
  onGenerate: () => void;
};

/** The panel's number at its communicator, typed or made by the backend. Its words are Turkish in every language. */
export function SubscriberField({ value = '', onGenerate, ...input }: Props) {
  // The sizes are declared further down, which works because they are read only on rendering,
  // after the module has loaded.
  const sizes = useSizes(designValues);
  return (
    <>
      <Text
        text="Cihazınıza tanımladığınız abone numarasını giriniz ya da otomatik bir yeni abone numarası oluşturunuz."
        style={[styles.text, sizes.subscriptionNoSize]}
      />
      <LabelledInput {...input} value={value} maxLength={6} />
      <Button
        buttonStyle={[styles.button, sizes.subscriptionNoButton]}
        buttonText="ABONE NUMARASI OLUŞTUR"
        buttonTextStyle={styles.buttonText}
        onPress={onGenerate}
      />
      <Text
        text="Oluşturulan yeni abone numarasını cihazınıza tanımladığınıza emin olunuz."
        style={[styles.text, sizes.subscriptionNoSize]}
      />
    </>
  );
}

/**
 * Each `variableName` is the key under which the component finds the computed size. `as const`
 * keeps these names as literal types.
 */
const designValues = [
  {
    variableName: 'subscriptionNoSize',
    values: { modelFontSize: 16, modelWidth: 269, modelMarginTop: 40, modelMarginBottom: 30 },
  },
  { variableName: 'subscriptionNoButton', values: { modelWidth: 335, modelMarginTop: 20 } },
] as const;

const colors = ColorTheme.ScreenDeviceIntrusionTypeB;

/**
 * Only the looks that don't depend on size; in the style arrays the sizes come second and win
 * where both set a property.
 */
const styles = StyleSheet.create({
  text: { alignSelf: 'center', textAlign: 'center', color: colors.description },
  button: { alignItems: 'center' },
  buttonText: { fontWeight: '600', color: colors.subscriptionNoCreateButton.buttonColor },
});
