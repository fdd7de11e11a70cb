import { useEffect, useRef, useState } from 'react';
import { Loading } from '@/components/loading/Loading';
import { useLatest } from '@/core/useLatest';
import { fillIn, useTexts } from '@/texts/texts';
import { sendCommand, type Command } from './exchange';
import { leaveSetUp, type PanelParams } from './panel';
import { PanelField } from './PanelField';
import { PanelStep } from './PanelStep';
import { anyCloud, useDeviceOnline } from './useDeviceOnline';
import { stepRoute, stepTexts, type StepProps } from './variants';

export function WifiStep({ variant, navigation, route }: StepProps<PanelParams>) {
  const { device } = route.params;
  const texts = useTexts(stepTexts(variant, 'SetWifi'));
  const [password, setPassword] = useState('');
  const naming: Command = ['SetWifiName', { name: device.wifi ?? '' }];
  /** Whether the panel has been told the name. */
  const named = useRef<boolean | Promise<boolean>>(false);
  const online = useDeviceOnline(variant, navigation, device, (cmd) => {
    if (cmd === 'SetWifiName') named.current = false;
  });

  const tellName = useLatest(() => {
    named.current = sendCommand(device, ...naming);
  });
  useEffect(tellName, [tellName]);

  /** Without the new name the panel would try the password on the network that it was told of before. */
  const joining = async (): Promise<Command[]> => [
    ...((await named.current) ? [] : [naming]),
    ['SetWifiPassword', { password }],
    ['SetWifi', anyCloud],
  ];

  return (
    <PanelStep
      texts={{ ...texts, description: fillIn(texts.description, device.wifi) }}
      busy={online.busy}
      onContinue={() => void (password && online.run(joining()))}
      onCancel={() => leaveSetUp(navigation, device)}
      change={{
        text: texts.changeMode,
        onPress: () => navigation.replace(stepRoute(variant, 'SetEthernet'), { device }),
      }}
    >
      <PanelField
        title={texts.passwordInput}
        secureTextEntry
        autoCapitalize="none"
        value={password}
        onChangeText={setPassword}
      />
      {online.busy && <Loading />}
    </PanelStep>
  );
}
