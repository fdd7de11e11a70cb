/*
 * Checks how the result of Android's speech dialog becomes a text, nothing or an error, with the
 * launcher mocked.
 */
import * as launcher from 'expo-intent-launcher';
import { speech } from './speech';

// The platform is read once, when `speech` is loaded. Jest lifts these mocks above the imports, so
// the dialog is chosen.
jest.mock('react-native/Libraries/Utilities/Platform', () => ({ default: { OS: 'android' } }));
jest.mock('expo-intent-launcher');
jest.mock('./recogniser', () => ({}));

const listen = (answer: Partial<launcher.IntentLauncherResult>) => {
  jest.mocked(launcher.startActivityAsync).mockResolvedValueOnce(answer as launcher.IntentLauncherResult);
  return speech.listen({ prompt: '', language: 'tr-TR', onText: () => {} });
};

test('a closed dialog gives no text; speech that the phone could not understand is an error', async () => {
  const extra = { 'android.speech.extra.RESULTS': ['Merhaba'] };
  expect(await listen({ resultCode: -1, extra })).toBe('Merhaba');
  expect(await listen({ resultCode: 0 })).toBeUndefined();
  // Even the success code -1 rejects when no results come with it.
  for (const resultCode of [-1, 1, 4]) await expect(listen({ resultCode })).rejects.toThrow();
});
