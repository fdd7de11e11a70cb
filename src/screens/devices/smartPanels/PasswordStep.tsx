/*
 * Runs two stages on one screen: the same input and button first send SetDevicePassword, then
 * VerifyDevicePassword. The stage picks the command, the title and the refusal message. When the
 * panel grants stage 1, the screen moves to stage 2 without navigating; when it grants stage 2,
 * the SetConnection step opens with the same device.
 */
import { useState } from 'react';
import { useDoublePressGuard } from '@/components/kit/DoublePressGuard';
import { StyleSheet, Text } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { usePanelRequest } from './exchange';
import { leaveSetUp, type PanelParams } from './panel';
import { PanelStep } from './PanelStep';
import { PasswordInput } from './PasswordInput';
import { stepRoute, stepTexts, type StepProps } from './variants';

const commands = { 1: 'SetDevicePassword', 2: 'VerifyDevicePassword' } as const;

/** Asks for the keypad's code twice. Only the panel compares the two. */
export function PasswordStep({ variant, navigation, route }: StepProps<PanelParams>) {
  const { device } = route.params;
  const texts = useTexts(stepTexts(variant, 'SetPassword'));
  const sizes = useSizes(designValues);
  const [stage, setStage] = useState<1 | 2>(1);
  useDoublePressGuard(stage);
  const [password, setPassword] = useState('');
  const command = commands[stage];
  // A reply to the other stage's command gives undefined and decides nothing, so a late answer to
  // SetDevicePassword can't settle stage 2.
  const request = usePanelRequest(device, ({ cmd, status }) => (cmd === command ? status === 1 : undefined));

  const incomplete = /^\d{4}$/.test(password) ? undefined : texts.fourDigits;
  // The format doesn't block sending: "123" still goes to the panel, and the four-digit hint
  // appears only if the panel refuses it. A refused "1234" has no message of its own in stage 1.
  const refusal = stage === 2 ? texts.codesDiffer : incomplete;

  const goOn = () => {
    if (stage === 2) {
      navigation.navigate(stepRoute(variant, 'SetConnection'), { device });
      return;
    }
    setStage(2);
    // The text is held here and not in the keyed input, so the new key alone wouldn't reset it.
    setPassword('');
  };

  return (
    <PanelStep
      texts={{ ...texts, title: texts.titles[stage] }}
      busy={request.busy}
      onContinue={() => request.run([[command, { password }]], { onGranted: goOn, refusal })}
      onCancel={() => leaveSetUp(navigation, device)}
    >
      <Text text={texts.inputTitle} style={[styles.inputTitle, sizes.inputTitle]} />
      <PasswordInput key={stage} title={texts.inputTitle} value={password} onChange={setPassword} />
    </PanelStep>
  );
}

const designValues = [
  { variableName: 'inputTitle', values: { modelMarginTop: 80, modelMarginBottom: 15, modelFontSize: 14 } },
] as const;

const styles = StyleSheet.create({
  inputTitle: { textAlign: 'center', color: ColorTheme.ScreenOstra365SetPassword.inputText },
});
