import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

export type Position = { latitude: number; longitude: number };

const timeout = 5000;

/** Where the phone is, once the user has allowed to ask for it. Rejects when that is denied or can't be told soon. */
export async function currentPosition(): Promise<Position> {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new Error('The position may not be read');

  const fix = getCurrentPositionAsync({
    accuracy: Accuracy.Balanced,
    // Android takes the interval for the age that a known position may have.
    timeInterval: 10_000,
    mayShowUserSettingsDialog: false,
  });
  const late = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('The position could not be told in time')), timeout);
  });
  const { latitude, longitude } = (await Promise.race([fix, late])).coords;
  return { latitude, longitude };
}
