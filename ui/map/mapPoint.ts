export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** Coordinates as records and other apps give them, numbers or texts. Nothing when they name no place. */
export function readPoint(lat: unknown, lng: unknown): MapPoint | undefined {
  const [latitude, longitude] = [parseFloat(String(lat)), parseFloat(String(lng))];
  return Number.isFinite(latitude + longitude) ? { latitude, longitude } : undefined;
}

/** The scale of all maps of the app. */
export const zoomLevel = 16;
/** In points of the screen. */
const equator = 256 * 2 ** zoomLevel;

/** What lies so many points of the screen to the right of a place and below it. */
export function pointBeside(
  { latitude, longitude }: MapPoint,
  { right, down }: { right: number; down: number },
): MapPoint {
  const degrees = 360 / equator;
  return {
    latitude: latitude - down * degrees * Math.cos((latitude * Math.PI) / 180),
    longitude: longitude + right * degrees,
  };
}
