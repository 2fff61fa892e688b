/**
 * Where a stored picture is fetched at the size it is drawn at. Sizes are in layout points; the service is asked for
 * device pixels, by a pixel ratio rounded up.
 */
export function resizeAddress(host: string, path: string, width: number, height: number, pixelRatio: number): string {
  const ratio = Math.ceil(pixelRatio);
  return `https://${host}/unsafe/${width * ratio}x${height * ratio}/${path}`;
}
