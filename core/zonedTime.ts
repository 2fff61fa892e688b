/**
 * Date values on the clock of any zone. The date library's own plugin for that needs what the script engine of phones
 * lacks: the parts of a formatted date on iOS, and on both the reading of a date as Americans write it.
 */
import dayjs, { type Dayjs, type ManipulateType, type PluginFunc, type UnitType } from 'dayjs';

/** A UTC value shifted by the zone's offset, so that no change of the device's own clock can touch it. */
interface ZonedValue extends Dayjs {
  $d: Date;
  $offset: number;
  $x: { $timezone?: string };
}

const minute = 60_000;
const day = 24 * 60 * minute;
const clockUnits = /^(ms|milliseconds?|s|seconds?|m|minutes?|h|hours?)$/;

/** Kept, because making one is slow. */
const clocks = new Map<string, Intl.DateTimeFormat>();

function clockOf(zone: string): Intl.DateTimeFormat {
  const numeric = 'numeric';
  const date = { year: numeric, month: numeric, day: numeric } as const;
  const time = { hour: numeric, minute: numeric, second: numeric, hourCycle: 'h23' } as const;
  const clock = clocks.get(zone) ?? new Intl.DateTimeFormat('en-US', { timeZone: zone, ...date, ...time });
  clocks.set(zone, clock);
  return clock;
}

/** Phones know the zones of the day they were made, and the server may name a newer one. */
export function isKnownZone(zone: string): boolean {
  try {
    return Boolean(clockOf(zone));
  } catch {
    return false;
  }
}

function readOffset(instant: number, zone: string): number {
  const shown = clockOf(zone).format(instant);
  const [month = 0, date, year = 0, hour = 0, ...rest] = (shown.match(/\d+/g) ?? []).map(Number);
  // An iPhone that is set to the 12-hour clock may use it although 24 hours are asked for.
  const fullHour = /[AP]M/.test(shown) ? (hour % 12) + (shown.includes('PM') ? 12 : 0) : hour % 24;
  return Math.round((Date.UTC(year, month - 1, date, fullHour, ...rest) - instant) / minute);
}

/** What was read before, by zone and instant. Reading an offset is slow, and a list asks for thousands. */
const offsets = new Map<string, Map<number, number>>();

/**
 * An offset that holds at both ends of such a span holds all through it: no zone changes its clocks and changes them
 * back within six days.
 */
const steadySpans = [6 * day, day];

/** How many minutes the clocks of a zone are ahead of UTC at an instant. */
export function offsetAt(instant: number, zone: string): number {
  const kept = offsets.get(zone) ?? new Map<number, number>();
  offsets.set(zone, kept);
  const keptAt = (time: number) => {
    const offset = kept.get(time) ?? readOffset(time, zone);
    kept.set(time, offset);
    return offset;
  };
  for (const span of steadySpans) {
    const start = Math.floor(instant / span) * span;
    const offset = keptAt(start);
    if (offset === keptAt(start + span)) return offset;
  }
  return readOffset(instant, zone);
}

/** The IANA name of a value's zone; nothing for one on the device's clock. */
export const zoneOf = (value: Dayjs) => (value as Partial<ZonedValue>).$x?.$timezone;

/** The same instant, on the clock of a zone. */
export function inZone(value: Dayjs, zone: string): Dayjs {
  if (!value.isValid()) return value;
  const offset = offsetAt(value.valueOf(), zone);
  const zoned = dayjs.utc(value.valueOf() + offset * minute).locale(value.locale()) as ZonedValue;
  zoned.$offset = offset;
  zoned.$x.$timezone = zone;
  return zoned;
}

/**
 * The instant at which the clocks of a zone show what a UTC value shows: the first of two when they are put back. A time
 * that is left out when they are put forward counts as the one an hour later.
 */
export function readInZone(wall: Dayjs, zone: string): Dayjs {
  const shown = wall.valueOf();
  const instants = [shown - day, shown + day].map((near) => shown - offsetAt(near, zone) * minute);
  const found = instants.find((instant) => instant + offsetAt(instant, zone) * minute === shown);
  return inZone(dayjs(found ?? instants[0]).locale(wall.locale()), zone);
}

const wallClockOf = (value: Dayjs) => value.utc(true);

/**
 * Zoned values keep the offset they were made with, so a step over a clock change would land an hour off. This plugin
 * lets steps of a day and more, and settings of single fields, keep the wall clock's time.
 */
export const keepWallClock: PluginFunc = (_options, dayjsClass) => {
  const prototype = dayjsClass.prototype as Dayjs;
  const { valueOf, utcOffset, format, add, set, startOf, isoWeek, isoWeekYear, week } = prototype;

  prototype.valueOf = function () {
    const { $d, $offset } = this as ZonedValue;
    return zoneOf(this) ? $d.valueOf() - $offset * minute : valueOf.call(this);
  };

  prototype.utcOffset = function (this: Dayjs, ...change: Parameters<typeof utcOffset> | []) {
    const isAsked = change.length === 0;
    return isAsked && zoneOf(this) ? (this as ZonedValue).$offset : utcOffset.apply(this, change as never);
  } as typeof utcOffset;

  // The library would take a timestamp from the shifted value.
  prototype.format = function (pattern?: string) {
    if (!zoneOf(this) || !pattern) return format.call(this, pattern);
    const timestamps: Record<string, number> = { x: this.valueOf(), X: this.unix() };
    const filled = pattern.replace(/\[[^\]]*]|x/gi, (token) => String(timestamps[token] ?? token));
    return format.call(this, filled);
  };

  prototype.add = function (amount: number, unit?: ManipulateType) {
    const zone = zoneOf(this);
    if (!zone) return add.call(this, amount, unit);
    if (!unit || clockUnits.test(unit)) {
      return inZone(add.call(this.utc(), amount, unit), zone);
    }
    return readInZone(add.call(wallClockOf(this), amount, unit), zone);
  };

  prototype.set = function (unit: UnitType, value: number) {
    const zone = zoneOf(this);
    return zone ? readInZone(set.call(wallClockOf(this), unit, value), zone) : set.call(this, unit, value);
  };

  // The end of a unit comes this way too: the library asks for its start with a second argument.
  prototype.startOf = function (...unit: Parameters<typeof startOf>) {
    const zone = zoneOf(this);
    return zone ? readInZone(startOf.apply(wallClockOf(this), unit), zone) : startOf.apply(this, unit);
  };

  // Weeks are counted between two days, which must not lie on two different clocks.
  const onOneClock = <Count extends (this: Dayjs, value?: number) => unknown>(count: Count) =>
    function (this: Dayjs, value?: number) {
      return zoneOf(this) && value === undefined ? count.call(wallClockOf(this)) : count.call(this, value);
    } as Count;
  prototype.isoWeek = onOneClock(isoWeek as never);
  prototype.isoWeekYear = onOneClock(isoWeekYear as never);
  prototype.week = onOneClock(week as never);
};
