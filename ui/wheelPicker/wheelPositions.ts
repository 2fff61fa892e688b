/** Where the wheels of a picker stand, and how the wheels on the right follow those on their left. */

/** What a wheel offers: a list, or one that depends on the texts chosen on the wheels to its left. */
export type WheelColumn = readonly string[] | ((chosen: readonly string[]) => readonly string[]);

export interface WheelPosition {
  items: readonly string[];
  index: number;
}

export const chosenTexts = (wheels: readonly WheelPosition[]): string[] =>
  wheels.map(({ items, index }) => items[index] ?? '');

type Choose = (items: readonly string[], column: number) => number;

function arrange(columns: readonly WheelColumn[], choose: Choose): WheelPosition[] {
  const wheels: WheelPosition[] = [];
  columns.forEach((column, place) => {
    const items = typeof column === 'function' ? column(chosenTexts(wheels)) : column;
    wheels.push({ items, index: choose(items, place) });
  });
  return wheels;
}

/** The wheels on the given texts; a wheel that does not offer its text stands on its first entry. */
export function wheelsOn(columns: readonly WheelColumn[], texts: readonly string[] = []): WheelPosition[] {
  return arrange(columns, (items, column) => Math.max(items.indexOf(texts[column] ?? ''), 0));
}

/** The wheels moved to the given texts; a wheel that does not offer its text stays. */
export function moveWheels(
  columns: readonly WheelColumn[],
  wheels: readonly WheelPosition[],
  texts: readonly string[],
): WheelPosition[] {
  return arrange(columns, (items, column) => {
    const wanted = items.indexOf(texts[column] ?? '');
    return wanted < 0 ? nearest(wheels[column]!, items) : wanted;
  });
}

/** The wheels after one was turned. Those to its right keep their text, or the closest that is still offered. */
export function turnWheel(
  columns: readonly WheelColumn[],
  wheels: readonly WheelPosition[],
  turned: number,
  index: number,
): WheelPosition[] {
  return arrange(columns, (items, column) => (column === turned ? index : nearest(wheels[column]!, items)));
}

function nearest({ items, index }: WheelPosition, offered: readonly string[]): number {
  if (offered[index] === items[index]) return index;
  for (let distance = 0; distance < items.length; distance++) {
    for (const neighbour of [items[index - distance], items[index + distance]]) {
      const found = neighbour === undefined ? -1 : offered.indexOf(neighbour);
      if (found >= 0) return found;
    }
  }
  return Math.min(index, Math.max(offered.length - 1, 0));
}
