import type { Size } from '#/ui/pictures/pinchZoom';

/** The size at which a picture lies whole in a box. A small one is not enlarged; without a whole box it keeps its size. */
export function fittedSize(
  { width, height }: Size,
  { maxWidth, maxHeight }: { maxWidth?: number; maxHeight?: number },
) {
  if (!maxWidth || !maxHeight || !width || !height) return { width, height };
  const scale = Math.min(maxWidth / width, maxHeight / height, 1);
  return { width: width * scale, height: height * scale };
}
