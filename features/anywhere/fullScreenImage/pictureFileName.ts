import { safeFileName } from '#/platform/fileName';

const nameWhenUnsafe = 'picture.jpg';

function decode(name: string): string | undefined {
  try {
    return decodeURIComponent(name);
  } catch {
    return undefined;
  }
}

/**
 * The file name at the end of a picture's address. Addresses come from outside: a name that would lead to another folder,
 * also when it is encoded, gives way to a fixed one.
 */
export function pictureFileName(address: string): string {
  const path = address.replace(/[?#].*$/s, '').replace(/^\w+:\/\/[^/]*/, '');
  const name = path.split('/').at(-1) ?? '';
  const meant = decode(name);
  const isSafe = meant && safeFileName(meant) === meant && !meant.includes(':');
  return isSafe ? name : nameWhenUnsafe;
}
