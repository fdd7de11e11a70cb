/*
 * Turns the browser's geolocation callbacks into a promise, which rejects with the browser's own
 * error.
 */
import type { Position } from './position';

export const currentPosition = () =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      { timeout: 5000, maximumAge: 10_000 },
    );
  });
