import { useEffect, useState } from 'react';
import { Loading } from '@/components/loading/Loading';
import { useLatest } from '@/core/useLatest';
import { fillIn, useTexts } from '@/texts/texts';
import { sendCommand } from './exchange';
import { leaveSetUp, type PanelParams } from './panel';
import { PanelField } from './PanelField';
import { PanelStep } from './PanelStep';
import { anyCloud, useDeviceOnline } from './useDeviceOnline';
import { stepRoute, stepTexts, type StepProps } from './variants';

export function WifiStep({ variant, navigation, route }: StepProps<PanelParams>) {
  const { device } = route.params;
  const texts = useTexts(stepTexts(variant, 'SetWifi'));
  const [password, setPassword] = useState('');
  const [lacksName, setLacksName] = useState(false);
  const online = useDeviceOnline(variant, navigation, device, (cmd) => {
    if (cmd === 'SetWifiName') setLacksName(true);
  });

  const tellName = useLatest(async () =>
    setLacksName(!(await sendCommand(device, 'SetWifiName', { name: device.wifi ?? '' }))),
  );
  useEffect(() => void tellName(), [tellName]);

  const join = () => {
    if (!password) return;
    // Commands keep their order: the network is named before its password.
    if (lacksName) void tellName();
    void online.run([
      ['SetWifiPassword', { password }],
      ['SetWifi', anyCloud],
    ]);
  };

  return (
    <PanelStep
      texts={{ ...texts, description: fillIn(texts.description, device.wifi) }}
      busy={online.busy}
      onContinue={join}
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
