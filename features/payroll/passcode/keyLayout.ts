import { randomBytes } from '#/platform/random';

export const BACKSPACE_CHAR = '-';
export const BLANK_KEY = '';

/** Bytes beyond the last whole multiple of the limit are drawn again, or the small numbers would come more often. */
function randomBelow(limit: number): number {
  const byte = randomBytes(1)[0]!;
  return byte < 256 - (256 % limit) ? byte % limit : randomBelow(limit);
}

function shuffleList<Entry>(list: readonly Entry[]): Entry[] {
  const left = [...list];
  return list.flatMap(() => left.splice(randomBelow(left.length), 1));
}

/** Four rows of three. Only the digits move: the blank key and backspace keep the lower corners. */
export function shuffledRows(): string[][] {
  const digits = shuffleList([...'0123456789']);
  const keys = [...digits.slice(0, 9), BLANK_KEY, ...digits.slice(9), BACKSPACE_CHAR];
  return [0, 3, 6, 9].map((start) => keys.slice(start, start + 3));
}
