import { ExpoSpeechRecognitionModule as library } from 'expo-speech-recognition';
import { recogniser } from './recogniser';

/** Some browsers don't listen. */
export const speech = { ...recogniser, available: library.isRecognitionAvailable() };
