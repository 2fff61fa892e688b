/** The days of the call-back calendar, and the rows under it. */
import { listOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime, type Dayjs } from '#/core/time';
import type { CallBackSchedule, CallBackScheduleMap, SalesTime } from '../service/records';

export const DAY_STATUS = { FREE: 0, CALL_BACK: 1, OTHER_MONTH: 10 } as const;
export const dayKeyFormat = 'YYYYMMDD';

export interface CallBackDay {
  yyyymmdd: string;
  /** When the day begins. */
  dateKey: number;
  date: string;
  /** The weekday's short name. */
  day: string;
  status: (typeof DAY_STATUS)[keyof typeof DAY_STATUS];
  schedulesList: CallBackSchedule[];
}

export type CallBackIssue = CallBackSchedule & Pick<CallBackDay, 'date' | 'day' | 'dateKey'>;

function emptyDay(time: Dayjs, status: CallBackDay['status']): CallBackDay {
  return {
    yyyymmdd: time.format(dayKeyFormat),
    dateKey: time.valueOf(),
    date: time.format('DD'),
    day: time.format('dd'),
    status,
    schedulesList: [],
  };
}

/** Every day of the month that begins at `start`, with what is planned for it. */
export function monthDays(start: Dayjs, scheduleMap: CallBackScheduleMap): CallBackDay[] {
  return Array.from({ length: start.daysInMonth() }, (_, index) => {
    const day = emptyDay(start.add(index, 'day'), DAY_STATUS.FREE);
    const schedulesList = listOf(scheduleMap[day.yyyymmdd]?.scheduleList);
    const hasCallBack = schedulesList.some(({ scheduleType }) => Number(scheduleType) > 0);
    return { ...day, schedulesList, status: hasCallBack ? DAY_STATUS.CALL_BACK : DAY_STATUS.FREE };
  });
}

/** All entries of the days that have a call-back. */
export function issuesOf(days: CallBackDay[]): CallBackIssue[] {
  return days
    .filter(({ status }) => status === DAY_STATUS.CALL_BACK)
    .flatMap(({ schedulesList, date, day, dateKey }) =>
      schedulesList.map((entry) => ({ ...entry, date, day, dateKey })),
    );
}

const cellCount = 42;

/** The six weeks around the month, from a Sunday on. Until a month has been loaded, a fixed one is shown. */
export function gridCells(loaded: CallBackDay[]): CallBackDay[] {
  const first = storeTime(loaded[0]?.dateKey ?? [2023, 7, 1]);
  const days = loaded.length > 0 ? loaded : monthDays(first, {});
  return Array.from({ length: cellCount }, (_, cell) => {
    const index = cell - first.day();
    const day = days[index] ?? emptyDay(first.add(index, 'day'), DAY_STATUS.OTHER_MONTH);
    return { ...day, date: String(Number(day.date)) };
  });
}

export function plannedTimeText(startTime: SalesTime | null | undefined): string {
  const time = storeTime(startTime ?? null);
  if (!time.isValid()) return '';
  const hour = time.hour();
  const half = hour < 12 ? strings.am : strings.pm;
  return `${half} ${hour > 12 ? hour - 12 : hour}${strings.shortHour} ${time.format('mm')}${strings.shortMinute}`;
}

export const calledBackText = (time: SalesTime | null | undefined) =>
  time ? `${storeTime(time).format('HH시 mm분')} 콜백함` : '';
