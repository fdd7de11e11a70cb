import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { _quilloDecrypt, _quilloEncrypt, type PanelCryptoBody } from '@/core/backend/panelCipher';
import { useAction } from '@/core/useAction';
import { useLatest } from '@/core/useLatest';
import { waits } from '@/core/waits';
import { central } from '@/platform/bluetooth';
import {
  holdPanel,
  isConnected,
  keepConnected,
  PanelNotifyCharacteristicUuid,
  pauseBeforeRetry,
  writeToPanel,
} from './connection';
import type { SmartPanelDevice } from './panel';

/** Panels rely on the order of the fields. */
export type Command = [cmd: string, fields?: Record<string, string>];
type Commands = Command[] | Promise<Command[]>;

/** Only a `status` of 1 is a success. "DeviceOnline" answers no command: the panel sends it by itself. */
export type BleReply = { cmd: string; status: number; result?: string };

const bytesOf = (text: string) => Array.from(text, (letter) => letter.charCodeAt(0));

let lastCommand: Promise<unknown> = Promise.resolve();

/**
 * Sends the command after all earlier ones, also those of other steps. Gives whether it was sent. `onWrite` runs before
 * the panel gets it.
 */
export function sendCommand(
  panel: SmartPanelDevice,
  [cmd, fields]: Command,
  onWrite?: () => void,
): Promise<boolean> {
  const send = async () => {
    const body = { value: JSON.stringify({ cmd, ...fields }), wifi: panel.model };
    const enciphered = await _quilloEncrypt(body);
    if (enciphered.status === 'failed') return false;
    // This command only ends the connection, so none is opened for it.
    if (cmd === 'StopBLE' && !isConnected(panel)) return false;
    onWrite?.();
    await writeToPanel(panel, bytesOf(enciphered.data.result.data));
    return true;
  };
  const sent = lastCommand.then(send).catch(() => false);
  lastCommand = sent;
  return sent;
}

/** A panel sends each message only once, so the request to decipher it is retried if the phone has no internet. */
async function readReply(body: PanelCryptoBody, isWanted: () => boolean): Promise<BleReply | undefined> {
  let deciphered = await _quilloDecrypt(body);
  for (let triesLeft = 5; triesLeft && deciphered.status === 'failed' && deciphered.unanswered; triesLeft--) {
    await pauseBeforeRetry();
    if (!isWanted()) return undefined;
    deciphered = await _quilloDecrypt(body);
  }
  try {
    return deciphered.status === 'succeed' ? JSON.parse(deciphered.data.result.data) : undefined;
  } catch {
    return undefined;
  }
}

/** Passes on the panel's messages, in their order, while the step is focused. */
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

type Then = {
  onGranted?: () => void;
  /** The message if the panel refuses, where the reason is clear. */
  refusal?: string;
};

/**
 * Sends commands to the panel and waits until it grants or refuses them, or until the timeout. `judge` gives whether a
 * reply grants them, or undefined if the reply decides nothing.
 */
export function usePanelRequest(
  panel: SmartPanelDevice,
  judge: (reply: BleReply) => boolean | undefined,
  timeout = waits.panelAnswer,
) {
  const navigation = useNavigation();
  const failure = useFailureSheet();
  const settle = useRef<(outcome: Outcome) => void>(undefined);
  /** What the panel can grant by now: the commands that were sent, and what it reports by itself. */
  const grantable = useRef<string[]>([]);

  usePanelReplies(panel, (reply) => {
    const granted = judge(reply);
    // A late answer to an earlier attempt, with another name or code, doesn't grant this one.
    if (granted === undefined || (granted && !grantable.current.includes(reply.cmd))) return;
    settle.current?.(granted ? 'granted' : 'refused');
  });

  // If the installer goes back, the remaining commands would mix with those of the next request.
  useEffect(() => () => settle.current?.('unanswered'), []);

  // A success after the timeout still opens the next step, which the failure sheet would cover.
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
      // A panel may disconnect while it joins a network, and must be reconnected to send its answer.
      const stopKeeping = keepConnected(panel);
      settle.current = settled;
      grantable.current = ['DeviceOnline'];
      const tell = (command: Command) =>
        sendCommand(panel, command, () => grantable.current.push(command[0]));
      const send = async () => {
        // The result step disconnects the panel, and the installer may have come back from there.
        await holdPanel(panel);
        for (const command of await commands)
          // Once the wait has ended, the remaining commands would mix with those of a retry.
          if (!waiting || !(await tell(command))) return settled('unanswered');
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
