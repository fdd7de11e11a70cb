import { useState } from 'react';
import { ActivityIndicator, Button, Input, SafeAreaView, StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { _postEmailToSetNewPassword } from '@/core/backend/auth';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { currentTexts } from '@/texts/texts';

export function ScreenForgetPassword({ navigation }: ScreenProps) {
  const [texts] = useState(() => currentTexts((table) => table.ScreenForgetPassword));
  const sizes = useSizes(designValues);

  const [email, setEmail] = useState('');
  const [state, setState] = useState<keyof typeof texts.directives>('waiting');

  const send = useAction(async () => {
    const address = email.trim();
    if (state === 'succeed') navigation.reset({ index: 0, routes: [{ name: 'ScreenLogin' }] });
    else if (address) setState((await _postEmailToSetNewPassword(address)).status);
  });

  return (
    <SafeAreaView style={styles.page}>
      <View style={[styles.information, sizes.informationTextViewSize]}>
        <Text text={texts.directives[state]} style={[styles.informationText, sizes.informationTextSize]} />
      </View>
      {state !== 'succeed' && (
        <Input
          inputStyle={[styles.input, sizes.inputBoxSizes]}
          textStyle={[styles.inputText, sizes.inputTextSize]}
          placeholder={texts.emailPlaceholder}
          value={email}
          onChangeText={setEmail}
          autoCapitalize="none"
          keyboardType="email-address"
          autoComplete="email"
        />
      )}
      <Button
        buttonStyle={[styles.button, sizes.blueButtonSize]}
        buttonText={texts.send}
        buttonTextStyle={[styles.buttonText, sizes.blueButtonTextSize]}
        indicator={send.busy && <ActivityIndicator show size="large" />}
        onPress={() => send.run()}
      />
    </SafeAreaView>
  );
}

const designValues = [
  { variableName: 'inputBoxSizes', values: { modelWidth: 335, modelHeight: 60, modelMarginBottom: 20 } },
  { variableName: 'inputTextSize', values: { modelFontSize: 16, modelMarginLeft: 20 } },
  { variableName: 'blueButtonSize', values: { modelWidth: 335, modelHeight: 60, modelMarginBottom: 174 } },
  { variableName: 'blueButtonTextSize', values: { modelFontSize: 14 } },
  {
    variableName: 'informationTextViewSize',
    values: { modelWidth: 306, modelHeight: 64, modelMarginBottom: 29, modelMarginTop: 29 },
  },
  { variableName: 'informationTextSize', values: { modelFontSize: 14 } },
] as const;

const colors = ColorTheme.ScreenForgetPassword;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: ColorTheme.background },
  information: { alignItems: 'center', justifyContent: 'center' },
  informationText: { textAlign: 'center', color: colors.informationText },
  input: { borderRadius: 5, color: colors.emailText, backgroundColor: ColorTheme.defaultTextInputBackground },
  inputText: { color: colors.emailText },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: ColorTheme.blueButton,
  },
  buttonText: { color: colors.buttonText },
});
