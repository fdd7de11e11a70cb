import type { Position } from '@/platform/position';

/** As the backend writes them: as numbers or as texts, and as zeros if there are none. */
export type Coordinates = { latitude?: number | string; longitude?: number | string };

export function positionOf(coordinates: Coordinates): Position | undefined {
  const latitude = Number(coordinates.latitude);
  const longitude = Number(coordinates.longitude);
  return latitude && longitude ? { latitude, longitude } : undefined;
}
