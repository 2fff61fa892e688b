/**
 * The date library's zone-aware values keep the offset they were made with, so a step over a clock change lands an
 * hour off. This plugin lets steps of a day and more, and settings of single fields, keep the wall clock's time.
 */
import dayjs, { type Dayjs, type ManipulateType, type PluginFunc, type UnitType } from 'dayjs';

interface ZonedValue extends Dayjs {
  $x?: { $timezone?: string };
}

const wallFormat = 'YYYY-MM-DDTHH:mm:ss.SSS';
const clockUnits = /^(ms|milliseconds?|s|seconds?|m|minutes?|h|hours?)$/;

/** The IANA name of a value's zone; nothing for one on the device's clock. */
export const zoneOf = (value: Dayjs) => (value as ZonedValue).$x?.$timezone;

const wallClockOf = (value: Dayjs) => dayjs.utc(value.format(wallFormat)).locale(value.locale());

/** Does something to what the clock on the wall shows, then reads the result as that zone's time. */
function onWallClock(value: Dayjs, zone: string, change: (wall: Dayjs) => Dayjs): Dayjs {
  return dayjs.tz(change(wallClockOf(value)).format(wallFormat), zone).locale(value.locale());
}

export const keepWallClock: PluginFunc = (_options, dayjsClass) => {
  const prototype = dayjsClass.prototype as Dayjs;
  const { add, set, startOf, isoWeek, isoWeekYear, week } = prototype;

  prototype.add = function (amount: number, unit?: ManipulateType) {
    const zone = zoneOf(this);
    if (!zone) return add.call(this, amount, unit);
    if (!unit || clockUnits.test(unit)) {
      return dayjs(add.call(dayjs.utc(this.valueOf()), amount, unit).valueOf())
        .tz(zone)
        .locale(this.locale());
    }
    return onWallClock(this, zone, (wall) => add.call(wall, amount, unit));
  };

  prototype.subtract = function (amount: number, unit?: ManipulateType) {
    return this.add(-amount, unit);
  };

  prototype.set = function (unit: UnitType, value: number) {
    const zone = zoneOf(this);
    return zone ? onWallClock(this, zone, (wall) => set.call(wall, unit, value)) : set.call(this, unit, value);
  };

  // The end of a unit comes this way too: the library asks for its start with a second argument.
  prototype.startOf = function (...unit: Parameters<typeof startOf>) {
    const zone = zoneOf(this);
    return zone ? onWallClock(this, zone, (wall) => startOf.apply(wall, unit)) : startOf.apply(this, unit);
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
