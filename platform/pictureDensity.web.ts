import type { ImageRequireSource } from 'react-native';

interface PackagedPicture {
  uri: string;
}

const highestDensity = 3;
const inDensity = new WeakMap<PackagedPicture, PackagedPicture>();

/**
 * The bundle names only the plain file of a packaged picture, which sharp screens would show blurred. Files of a higher
 * density lie beside it. One picture is always the same object, so that it can be compared.
 */
export function inScreenDensity(resource: unknown): ImageRequireSource {
  const plain = resource as PackagedPicture;
  const density = Math.min(highestDensity, Math.ceil(window.devicePixelRatio));
  if (density <= 1) return plain as unknown as ImageRequireSource;
  const picture = inDensity.get(plain) ?? { ...plain, uri: plain.uri.replace(/\.\w+$/, `@${density}x$&`) };
  inDensity.set(plain, picture);
  return picture as unknown as ImageRequireSource;
}
