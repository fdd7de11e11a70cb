import { ExpoSpeechRecognitionModule as library } from 'expo-speech-recognition';
import { Platform } from 'react-native';
import type { Speech } from './speech';

/** After so much silence the user has said it all. */
const silence = 2000;

/** iOS and browsers listen beside the application and tell what they understand as it grows. */
export const recogniser: Speech = {
  available: true,

  async listen({ language, onText }) {
    // A refusal comes as an error as soon as it starts. Browsers ask by themselves.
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
