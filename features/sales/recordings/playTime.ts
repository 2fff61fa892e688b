/*
 * Turns a length in milliseconds into the clock text beside the seek bar.
 */
import { twoDigits } from '#/ui/text/twoDigits';

/** Minutes and seconds, such as 01:05. */
export function playTimeText(milliseconds: number): string {
  // Part seconds are dropped, so 65,999 ms still reads 01:05.
  const seconds = Math.floor(milliseconds / 1000);
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
}
