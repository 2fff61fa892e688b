import { PixelRatio, type ImageRequireSource, type ImageURISource } from 'react-native';
import { IMAGE_RESIZE_HOST } from '#/core/configuration';
import { ImageAssets } from '#/ui/images';
import { resizeAddress } from './resizeAddress';

/** A packaged picture, or what a server record says of one: a full address, a storage path, or nothing. */
export type PictureReference = ImageRequireSource | { uri?: string | { uri?: string | null } | null };

/** Packaged pictures are numbers on phones; in a browser they are records that know their size. */
function isPackaged(source: PictureReference): source is ImageRequireSource {
  return typeof source === 'number' || 'width' in source;
}

export function pictureSource(source: PictureReference, width: number, height: number) {
  if (isPackaged(source)) return source;
  const address = typeof source.uri === 'object' ? source.uri?.uri : source.uri;
  if (!address) return ImageAssets.placeholder_profile;
  const isNested = typeof source.uri === 'object' && !address.includes('/profile/');
  if (isNested || /^https?:\/\//.test(address)) return { uri: address } satisfies ImageURISource;
  return { uri: resizeAddress(IMAGE_RESIZE_HOST, address, width, height, PixelRatio.get()) } satisfies ImageURISource;
}
