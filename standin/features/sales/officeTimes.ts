/** When the made-up calls, messages and memos took place. */
import { hour, minute } from '../../data/calendar';
import type { Chance } from '../../data/random';

const day = 24 * hour;

export const midnightInSeoul = (time: number) => Math.floor((time + 9 * hour) / day) * day - 9 * hour;

/** From today backwards. The home writes the change since yesterday unrounded, so that is a whole 25 %. */
const lastDays = [25, 20, 22, 17, 19, 14, 16, 12, 13, 10];
const countOn = (daysAgo: number) => lastDays[daysAgo] ?? Math.max(2, 14 - Math.floor(daysAgo / 6));

/** Office hours, as far as they have passed. For somebody who looks before ten, the day began at midnight. */
function hoursOf(midnight: number, now: number): [from: number, until: number] {
  const until = Math.min(midnight + 18 * hour, Math.max(midnight, now - 5 * minute));
  return [until < midnight + 10 * hour ? midnight : midnight + 9 * hour, until];
}

/** So many moments before now, the newest first, of a business that grows. */
export function officeTimes(count: number, now: number, chance: Chance): number[] {
  const times: number[] = [];
  for (let daysAgo = 0; times.length < count; daysAgo++) {
    const [from, until] = hoursOf(midnightInSeoul(now) - daysAgo * day, now);
    const step = (until - from) / countOn(daysAgo);
    for (let place = 0; place < countOn(daysAgo); place++)
      times.push(Math.round(until - (place + chance.next()) * step));
  }
  return times.slice(0, count);
}
