/** What the picture picker is asked for and gives, on phones and in browsers. */

export interface PictureSize {
  width: number;
  height: number;
}

export interface PictureWish {
  /** The photo library, unless the camera is named. */
  source?: 'library' | 'camera';
  /** The user cuts it to this size in pixels, or to any shape. */
  crop?: PictureSize | 'free';
  /** Scaled down, never up, until it fits. */
  within?: PictureSize;
  /** From 0 to 1. */
  quality?: number;
}

export interface PickedPicture extends PictureSize {
  /** For showing it on this device. */
  uri: string;
  mime: string;
  base64: string;
  /** "data:", the MIME type, ";base64," and the data. */
  dataUrl: string;
  fileName: string;
  /** For a part of an upload. */
  file: Blob;
}

export const dataUrlOf = (mime: string, base64: string): string => `data:${mime};base64,${base64}`;
