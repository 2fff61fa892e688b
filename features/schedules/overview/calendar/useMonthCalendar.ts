import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getScheduleCalendar } from '#/api/clients/schedules';
import { useIsOnTop, useSceneRefresh } from '#/core/ownScene';
import { UnreadableReply } from '#/core/serverValues';
import { requiredStoreId } from '#/core/storage/currentIds';
import { storeTime, type Dayjs } from '#/core/time';
import { useLoad } from '#/ui/loading/useLoad';
import { dayKeyFormat, monthGrid, type CalendarDayCell } from './monthGrid';

export interface MonthCalendarProps {
  /** The first instant of the month to begin with. */
  startDate: Dayjs;
  /** Each time it turns true the month is loaded again, and today is chosen. */
  isRefresh: boolean;
  onPressDay: (yyyymmdd: string) => void;
  onPressChangeSelectedDate: (startDate: Dayjs, endDate: Dayjs) => void;
}

async function loadMonth(month: Dayjs): Promise<CalendarDayCell[]> {
  const grid = monthGrid(month);
  const storeId = await requiredStoreId();
  const { data } = await getScheduleCalendar(storeId, grid[0]!.dateKey, grid.at(-1)!.dateKey);
  if (data?.summery === undefined) throw new UnreadableReply('The reply has no summary');
  return monthGrid(month, data.summery);
}

export function useMonthCalendar({ startDate, isRefresh, onPressDay, onPressChangeSelectedDate }: MonthCalendarProps) {
  const [month, setMonth] = useState(startDate);
  const [selectedKey, setSelectedKey] = useState<number>();
  const days = useLoad(() => loadMonth(month), month.valueOf());
  const isOnTop = useIsOnTop();
  /** Today is chosen once the month has loaded, unless the user has chosen something first. */
  const awaitsToday = useRef(true);

  function chooseDay({ dateKey, yyyymmdd }: CalendarDayCell): void {
    awaitsToday.current = false;
    setSelectedKey(dateKey);
    onPressDay(yyyymmdd);
  }

  const chooseTodayIfAwaited = useEffectEvent((cells: CalendarDayCell[]) => {
    const yyyymmdd = storeTime().format(dayKeyFormat);
    const today = cells.find((cell) => cell.yyyymmdd === yyyymmdd);
    if (today && awaitsToday.current) chooseDay(today);
  });
  // Not under another scene: loading a day empties the state of an editor that has opened meanwhile.
  const loadedCells = days.isLoaded && isOnTop ? days.value : undefined;
  useEffect(() => {
    if (loadedCells) chooseTodayIfAwaited(loadedCells);
  }, [loadedCells]);

  const startAgain = useEffectEvent(() => {
    awaitsToday.current = true;
    void days.reload();
  });
  useEffect(() => {
    if (isRefresh) startAgain();
  }, [isRefresh]);

  // Days with a missed clock-out are marked.
  useSceneRefresh(({ fromWorkRecored }) => {
    if (fromWorkRecored) void days.reload();
  });

  function showMonth(first: Dayjs): void {
    awaitsToday.current = false;
    setSelectedKey(undefined);
    onPressChangeSelectedDate(first, first.endOf('month'));
    if (first.valueOf() === month.valueOf()) void days.reload();
    else setMonth(first);
  }

  function showToday(): void {
    showMonth(storeTime().startOf('month'));
    awaitsToday.current = true;
  }

  return {
    month,
    /** Nothing when the month could not be loaded: days without dots would say that nobody works. */
    cells: days.value ?? (days.hasFailed ? undefined : monthGrid(month)),
    selectedKey,
    chooseDay,
    showMonth,
    showToday,
    reload: days.reload,
  };
}
