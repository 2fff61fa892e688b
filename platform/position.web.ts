/** The played phone's position; the browser's own where no phone is played. */
import { playedPhone } from './browserHost';
import { hasPermission, requestPermission } from './permissions';
import type { Coordinates } from './position';

declare module './browserHost' {
  interface PlayedPhone {
    /** A withheld position never comes, as deep inside a building; an unavailable one fails at once. */
    position: { latitude: number; longitude: number } | 'withheld' | 'unavailable';
  }
}

export const mayReadPosition = (): Promise<boolean> => hasPermission('location');
export const requestPositionPermission = (): Promise<boolean> => requestPermission('location');

function browserPosition(): Promise<Coordinates> {
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject),
  );
}

export async function currentPosition(): Promise<Coordinates> {
  const phone = playedPhone();
  if (!phone) return browserPosition();
  if (!(await mayReadPosition())) throw new Error('Not authorized to use location services');
  if (!phone.isLocationOn || phone.position === 'unavailable') throw new Error('Current location is unavailable');
  if (phone.position === 'withheld') return new Promise(() => {});
  return { ...phone.position, accuracy: 10, altitude: null, altitudeAccuracy: null, heading: null, speed: null };
}
