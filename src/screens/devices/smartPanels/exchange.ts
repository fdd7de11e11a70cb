import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { _quilloDecrypt, _quilloEncrypt, type PanelCryptoBody } from '@/core/backend/panelCipher';
import { useAction } from '@/core/useAction';
import { useLatest } from '@/core/useLatest';
import { central } from '@/platform/bluetooth';
import {
  beforeNextTry,
  holdPanel,
  isConnected,
  keepConnected,
  PanelNotifyCharacteristicUuid,
  writeToPanel,
} from './connection';
import type { SmartPanelDevice } from './panel';

/** Panels read the fields in the order in which they stand here. */
export type Command = [cmd: string, fields?: Record<string, string>];
type Commands = Command[] | Promise<Command[]>;

/** Only the number 1 is a success. "DeviceOnline" is no answer: the panel reports it by itself. */
export type BleReply = { cmd: string; status: number; result?: string };

const bytesOf = (text: string) => Array.from(text, (letter) => letter.charCodeAt(0));

let last: Promise<unknown> = Promise.resolve();

/** Commands go out one after the other, whoever sends them. Gives whether this one did. */
export function sendCommand(panel: SmartPanelDevice, ...[cmd, fields]: Command): Promise<boolean> {
  const send = async () => {
    const body = { value: JSON.stringify({ cmd, ...fields }), wifi: panel.model };
    const enciphered = await _quilloEncrypt(body);
    if (enciphered.status === 'failed') return false;
    // It ends the connection: none is opened for it.
    if (cmd === 'StopBLE' && !isConnected(panel)) return false;
    await writeToPanel(panel, bytesOf(enciphered.data.result.data));
    return true;
  };
  const sent = last.then(send).catch(() => false);
  last = sent;
  return sent;
}

/** A panel says each thing once, and the phone may have no internet at that moment: then the backend is asked again. */
async function readReply(body: PanelCryptoBody, isWanted: () => boolean): Promise<BleReply | undefined> {
  let deciphered = await _quilloDecrypt(body);
  for (let triesLeft = 5; triesLeft && deciphered.status === 'failed' && deciphered.unanswered; triesLeft--) {
    await beforeNextTry();
    if (!isWanted()) return undefined;
    deciphered = await _quilloDecrypt(body);
  }
  try {
    return deciphered.status === 'succeed' ? JSON.parse(deciphered.data.result.data) : undefined;
  } catch {
    return undefined;
  }
}

/** What the panel says while the step is in front, in the order in which it says it. */
export function usePanelReplies({ id, model }: SmartPanelDevice, onReply: (reply: BleReply) => void) {
  const navigation = useNavigation();
  const react = useLatest(onReply);

  useEffect(() => {
    let heard: Promise<unknown> = Promise.resolve();
    return central.onNotice(({ peripheral, characteristic, value }) => {
      const ours = peripheral === id && characteristic === PanelNotifyCharacteristicUuid;
      const text = String.fromCharCode(...value);
      if (!ours || text === 'NON' || !navigation.isFocused()) return;
      const reading = readReply({ value: text, wifi: model }, navigation.isFocused);
      heard = heard.then(async () => {
        const reply = await reading;
        if (reply && navigation.isFocused()) react(reply);
      });
    });
  }, [id, model, navigation, react]);
}

type Outcome = 'granted' | 'refused' | 'unanswered';

type Then = { onGranted?: () => void; /** What a refusal means, where that is plain. */ refusal?: string };

/**
 * A request to the panel that goes on when it is granted. `judge` tells what a reply means for it: granted, refused or
 * nothing. The panel may also stay silent.
 */
export function usePanelRequest(
  panel: SmartPanelDevice,
  judge: (reply: BleReply) => boolean | undefined,
  timeout = 15_000,
) {
  const navigation = useNavigation();
  const failure = useFailureSheet();
  const settle = useRef<(outcome: Outcome) => void>(undefined);

  usePanelReplies(panel, (reply) => {
    const granted = judge(reply);
    if (granted !== undefined) settle.current?.(granted ? 'granted' : 'refused');
  });

  // Whoever goes back may soon tell the panel something else.
  useEffect(() => () => settle.current?.('unanswered'), []);

  // A late success leads on from beneath the sheet that says that there was none.
  const { close } = failure;
  useEffect(() => navigation.addListener('blur', close), [navigation, close]);

  const answerTo = (commands: Commands) =>
    new Promise<Outcome>((resolve) => {
      let waiting = true;
      const settled = (outcome: Outcome) => {
        waiting = false;
        clearTimeout(silence);
        stopKeeping();
        resolve(outcome);
      };
      const silence = setTimeout(() => settled('unanswered'), timeout);
      // A panel may drop its Bluetooth while it joins a network, and has its answer yet to give.
      const stopKeeping = keepConnected(panel);
      settle.current = settled;
      const send = async () => {
        // Whoever has gone back from the result finds the panel let go.
        await holdPanel(panel);
        for (const command of await commands)
          // What is still unsent when the wait ends would get among the commands of the next try.
          if (!waiting || !(await sendCommand(panel, ...command))) return settled('unanswered');
      };
      send().catch(() => settled('unanswered'));
    });

  return useAction(async (commands: Commands, { onGranted, refusal }: Then = {}) => {
    const outcome = await answerTo(commands);
    if (outcome === 'granted') onGranted?.();
    else if (outcome === 'refused' && refusal) failure.warn(refusal);
    else failure.show();
  });
}
