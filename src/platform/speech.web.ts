import { ExpoSpeechRecognitionModule as library } from 'expo-speech-recognition';
import { recogniser } from './recogniser';

/** Some browsers have no speech recognition. */
export const speech = { ...recogniser, available: library.isRecognitionAvailable() };
