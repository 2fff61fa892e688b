/*
 * Works out crop and resize sizes in whole pixels; both exported functions pick one scale for both
 * sides and leave the rounding to a shared helper.
 */
import type { PictureSize } from './pickedPicture';

/**
 * Rounding may give 0 for a thin picture, so each side stays at least 1.
 */
const scaled = ({ width, height }: PictureSize, scale: number): PictureSize => ({
  width: Math.max(1, Math.round(width * scale)),
  height: Math.max(1, Math.round(height * scale)),
});

/** The largest part in the middle of a picture that has the shape. */
export function middleOf(picture: PictureSize, shape: PictureSize) {
  const part = scaled(shape, Math.min(picture.width / shape.width, picture.height / shape.height));
  return {
    originX: Math.floor((picture.width - part.width) / 2),
    originY: Math.floor((picture.height - part.height) / 2),
    ...part,
  };
}

export function fitWithin(picture: PictureSize, bounds: PictureSize = picture): PictureSize {
  // The 1 keeps small pictures from being enlarged; without bounds the size stays as it is.
  return scaled(picture, Math.min(1, bounds.width / picture.width, bounds.height / picture.height));
}
