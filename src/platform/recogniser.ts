import { ExpoSpeechRecognitionModule as library } from 'expo-speech-recognition';
import { Platform } from 'react-native';
import type { Speech } from './speech';

/** After this much silence the user counts as finished. */
const silence = 2000;

/** On iOS and in browsers speech is recognised without a dialog, with partial results while the user speaks. */
export const recogniser: Speech = {
  available: true,

  async listen({ language, onText }) {
    // If the user refuses, `start` reports an error. Browsers ask for permission themselves.
    if (Platform.OS === 'ios') await library.requestPermissionsAsync();
    let text = '';
    let timer: ReturnType<typeof setTimeout> | undefined;
    const heard = new Promise<string | undefined>((resolve, reject) => {
      const listeners = [
        library.addListener('result', ({ results }) => {
          text = results[0]?.transcript ?? text;
          onText(text);
          clearTimeout(timer);
          timer = setTimeout(() => library.stop(), silence);
        }),
        library.addListener('error', ({ error, message }) =>
          error === 'aborted' ? resolve(undefined) : reject(new Error(`${error} ${message}`)),
        ),
        library.addListener('end', () => {
          clearTimeout(timer);
          listeners.forEach((listener) => listener.remove());
          resolve(text);
        }),
      ];
    });
    library.start({ lang: language, interimResults: true });
    return heard;
  },
  stop: () => library.stop(),
  cancel: () => library.abort(),
};
