/*
 * Sends the network's name to the panel as soon as the step opens, and the password and the join
 * command when the installer continues. A ref remembers how sending the name went, so that
 * continuing can put the name first again if needed. The installer can also cancel or switch to
 * Ethernet.
 */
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
  const nameCommand: Command = ['SetWifiName', { name: device.wifi ?? '' }];
  // Holds a promise while the name is on its way, which `joinCommands` awaits. After true, two
  // commands follow; after false, three, starting with SetWifiName.
  const nameSent = useRef<boolean | Promise<boolean>>(false);
  const online = useDeviceOnline(variant, navigation, device, (cmd) => {
    if (cmd === 'SetWifiName') nameSent.current = false;
  });

  const sendName = useLatest(() => {
    // `sendCommand` gives false instead of rejecting, so awaiting this needs no catch.
    nameSent.current = sendCommand(device, nameCommand);
  });
  useEffect(sendName, [sendName]);

  /** Repeats the name if sending it failed. Otherwise the panel would try the password on the previous network. */
  const joinCommands = async (): Promise<Command[]> => [
    ...((await nameSent.current) ? [] : [nameCommand]),
    ['SetWifiPassword', { password }],
    ['SetWifi', anyCloud],
  ];

  return (
    <PanelStep
      texts={{ ...texts, description: fillIn(texts.description, device.wifi) }}
      busy={online.busy}
      onContinue={password !== '' && (() => void online.run(joinCommands()))}
      onCancel={() => leaveSetUp(navigation, device)}
      alternative={{
        text: texts.changeMode,
        // Replaces this step, so going back from the Ethernet step doesn't return here.
        onPress: () => navigation.replace(stepRoute(variant, 'SetEthernet'), { device }),
      }}
    >
      <PanelField
        title={texts.passwordInput}
        secureTextEntry
        autoCapitalize="none"
        editable={!online.busy}
        value={password}
        onChangeText={setPassword}
      />
      {online.busy && <Loading />}
    </PanelStep>
  );
}
