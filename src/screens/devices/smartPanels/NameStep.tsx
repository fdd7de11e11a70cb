/*
 * Asks for a name and sends it to the panel before the set-up goes on. Continue runs
 * `SetDeviceName`, and only a granted request leads to the password step.
 */
import { useState } from 'react';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { usePanelRequest } from './exchange';
import { leaveSetUp, type PanelParams } from './panel';
import { PanelField } from './PanelField';
import { PanelStep } from './PanelStep';
import { stepRoute, stepTexts, type StepProps } from './variants';

export function NameStep({ variant, navigation, route }: StepProps<PanelParams>) {
  const { device } = route.params;
  const texts = useTexts(stepTexts(variant, 'SetName'));
  const sizes = useSizes(designValues);
  const [name, setName] = useState('');
  // Judges a reply of the panel: `true` for `SetDeviceName` with status 1, `false` for the same
  // command with another status, and `undefined`, so no verdict, for other commands.
  const request = usePanelRequest(device, ({ cmd, status }) =>
    cmd === 'SetDeviceName' ? status === 1 : undefined,
  );

  // The typed name goes into `deviceName`. The device's `name` must stay as it is, since it
  // doubles as the serial number.
  const goOn = () =>
    navigation.navigate(stepRoute(variant, 'SetPassword'), { device: { ...device, deviceName: name } });

  return (
    <PanelStep
      texts={texts}
      busy={request.busy}
      onContinue={() => request.run([['SetDeviceName', { name }]], { onGranted: goOn })}
      onCancel={() => leaveSetUp(navigation, device)}
    >
      <PanelField
        title={texts.inputField}
        look={look}
        fieldSize={sizes.field}
        editable={!request.busy}
        value={name}
        onChangeText={setName}
      />
    </PanelStep>
  );
}

const designValues = [{ variableName: 'field', values: { modelHeight: 54 } }] as const;

const { title, text, field: background } = ColorTheme.ScreenOstra365SetName.inputArea;
const look = { title, text, background, borderColor: 'transparent' };
