import { ResultCode, startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';
import { recogniser } from './recogniser';

type SpeechRequest = {
  /** The question in Android's dialog. */
  prompt: string;
  /** A language tag such as "tr-TR". */
  language: string;
  /** Gets partial results while the user speaks; Android's dialog has none. */
  onText: (text: string) => void;
};

export type Speech = {
  available: boolean;
  /** Gives what the user said, or nothing if they cancelled; rejects if it couldn't be understood. */
  listen: (request: SpeechRequest) => Promise<string | undefined>;
  /** Ends the listening and keeps what has been said so far. */
  stop: () => void;
  cancel: () => void;
};

/** Android listens in a system dialog, which covers the application until it closes. */
const dialog: Speech = {
  available: true,
  async listen({ prompt, language }) {
    const { resultCode, extra } = await startActivityAsync('android.speech.action.RECOGNIZE_SPEECH', {
      extra: {
        'android.speech.extra.LANGUAGE_MODEL': 'free_form',
        'android.speech.extra.LANGUAGE': language,
        'android.speech.extra.PROMPT': prompt,
      },
    });
    if (resultCode === ResultCode.Canceled) return undefined;
    const heard = (extra as Record<string, string[]> | undefined)?.['android.speech.extra.RESULTS'];
    if (!heard?.[0]) throw new Error(`Nothing was understood (${resultCode})`);
    return heard[0];
  },
  stop: () => {},
  cancel: () => {},
};

export const speech = Platform.OS === 'ios' ? recogniser : dialog;
