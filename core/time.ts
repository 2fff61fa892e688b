/** The two clocks of the app. Dates shown and sent are the workplace's own, wherever the phone is. */
import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import 'dayjs/locale/es';
import 'dayjs/locale/id';
import 'dayjs/locale/ja';
import 'dayjs/locale/ko';
import 'dayjs/locale/th';
import 'dayjs/locale/zh-cn';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import arraySupport from 'dayjs/plugin/arraySupport';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import localeData from 'dayjs/plugin/localeData';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import weekOfYear from 'dayjs/plugin/weekOfYear';
import { deviceTimeZone } from '#/platform/device';
import { CommonData } from './commonData';
import { inZone, keepWallClock, offsetAt, readInZone } from './zonedTime';

for (const plugin of [
  utc,
  customParseFormat,
  arraySupport,
  advancedFormat,
  localizedFormat,
  localeData,
  weekOfYear,
  isoWeek,
  keepWallClock,
]) {
  dayjs.extend(plugin);
}

export type { Dayjs } from 'dayjs';
export { dayjs };
/** How the servers write a date, and how most calls send one. */
export const dateFormat = 'YYYY-MM-DD';

export type TimeValue = ConfigType | number[];

const hasOffset = /(Z|[+-]\d{2}:?\d{2})$/;
const offsetToken = /Z$/;

/** The zone that `storeTime` reads and shows: the chosen workplace's, else the device's. */
function workplaceZone(): string {
  return CommonData.getInstance().getTimezone() || deviceTimeZone();
}

/**
 * A moment on the workplace's clock: now, a given instant, or a text or list of fields read as what the clock
 * on the workplace's wall shows. With `isStrict` a text that does not follow the format exactly is invalid.
 */
export function storeTime(value?: TimeValue, format?: string, isStrict = false): Dayjs {
  return zonedTime(workplaceZone(), value, format, isStrict);
}

export function zonedTime(zone: string, value?: TimeValue, format?: string, isStrict = false): Dayjs {
  const isFormatted = format !== undefined && (typeof value === 'string' || typeof value === 'number');
  if (isFormatted && offsetToken.test(format)) return inZone(dayjs(String(value), format, isStrict), zone);
  const isWallClock = isFormatted || Array.isArray(value) || (typeof value === 'string' && !hasOffset.test(value));
  if (!isWallClock) return inZone(dayjs(value as ConfigType), zone);
  const wall = isFormatted ? dayjs.utc(String(value), format, isStrict) : dayjs.utc(value as ConfigType);
  return wall.isValid() ? readInZone(wall, zone) : wall;
}

/**
 * The day on which an instant falls at the workplace, as a number that grows by 1 each day. Much faster than
 * `storeTime`, for lists of thousands.
 */
export const dayNumberOf = (instant: number): number =>
  Math.floor((instant + offsetAt(instant, workplaceZone()) * 60_000) / 86_400_000);

/** The payroll ledger's clock: it shows the device's time, and Seoul's when a value is converted. */
export function seoulTime(value?: TimeValue, format?: string): Dayjs {
  return dayjs(value as ConfigType, format);
}

/** A value of `seoulTime` on another clock, Seoul's when none is named. */
export function toZone(time: Dayjs, zone = 'Asia/Seoul'): Dayjs {
  return inZone(time, zone);
}

/** Whether a text is a date written exactly in the given format. */
export function isDateText(text: string, format: string): boolean {
  return dayjs(text, format).format(format) === text;
}

/** Sets the language of month and weekday names in zone-aware values. */
export class DateLocaleHolder {
  private static instance: DateLocaleHolder | undefined;

  static getInstance(): DateLocaleHolder {
    DateLocaleHolder.instance ??= new DateLocaleHolder();
    return DateLocaleHolder.instance;
  }

  setDateLocale = (locale: string) => void dayjs.locale(locale);
}
