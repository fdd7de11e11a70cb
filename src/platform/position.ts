import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

export type Position = { latitude: number; longitude: number };

const timeout = 5000;

/** The phone's position. Asks for permission, and rejects if it is denied or no position is found in time. */
export async function currentPosition(): Promise<Position> {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new Error('There is no permission to read the position');

  const fix = getCurrentPositionAsync({
    accuracy: Accuracy.Balanced,
    // Android takes the interval as the maximum age of a cached position.
    timeInterval: 10_000,
    mayShowUserSettingsDialog: false,
  });
  const late = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('No position was found in time')), timeout);
  });
  const { latitude, longitude } = (await Promise.race([fix, late])).coords;
  return { latitude, longitude };
}
