import { useLayoutEffect, useState } from 'react';
import { SafeAreaView, StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { _postEmailToSetNewPassword } from '@/core/backend/auth';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSend } from '@/core/navigation/useSend';
import { useSizes } from '@/core/sizes/sizes';
import { currentTexts } from '@/texts/texts';
import { EmailInput, SignInButton } from './controls';

export function ScreenForgetPassword({ navigation }: ScreenProps) {
  const [texts] = useState(() => currentTexts((table) => table.ScreenForgetPassword));
  const sizes = useSizes(designValues);

  // The headers of all other screens speak the device's language.
  useLayoutEffect(() => {
    navigation.setOptions({ title: currentTexts((table) => table.routes.ScreenForgetPassword) });
  }, [navigation]);

  const [email, setEmail] = useState('');
  const [state, setState] = useState<keyof typeof texts.directives>('waiting');

  const send = useSend(async () => {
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
        <EmailInput
          placeholder={texts.emailPlaceholder}
          value={email}
          onChangeText={setEmail}
          onSubmitEditing={() => send.run()}
        />
      )}
      <SignInButton text={texts.send} busy={send.busy} onPress={send.run} />
    </SafeAreaView>
  );
}

const designValues = [
  {
    variableName: 'informationTextViewSize',
    values: { modelWidth: 306, modelHeight: 64, modelMarginBottom: 29, modelMarginTop: 29 },
  },
  { variableName: 'informationTextSize', values: { modelFontSize: 14 } },
] as const;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: ColorTheme.background },
  information: { alignItems: 'center', justifyContent: 'center' },
  informationText: { textAlign: 'center', color: ColorTheme.ScreenForgetPassword.informationText },
});
