import { ResultCode, startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';
import { recogniser } from './recogniser';

type SpeechRequest = {
  /** What the phone's dialog asks, where there is one. */
  prompt: string;
  /** As in "tr-TR". */
  language: string;
  /** Gets what is understood so far, where it comes bit by bit. */
  onText: (text: string) => void;
};

export type Speech = {
  available: boolean;
  /** What the user said, or nothing when they changed their mind; rejects when it couldn't be understood. */
  listen: (request: SpeechRequest) => Promise<string | undefined>;
  /** Takes what has been said so far for the whole. */
  stop: () => void;
  cancel: () => void;
};

/** Android listens in a dialog of its own, which lies over the application until it is done. */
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
