import { useEffect, useEffectEvent, useState } from 'react';
import { useIsOnTop } from '#/core/ownScene';
import { storeTime, type Dayjs } from '#/core/time';
import { getScheduleListAction } from '#/state/actions';
import { useAppDispatch, useAppState } from '#/state/rootState';
import { dayFormat } from './calendar/monthGrid';

/** The day that was last chosen in the calendar, and its groups. */
export function useChosenDay() {
  const dispatch = useAppDispatch();
  const { scheduleList, isSpinnerShow, isRefresh: wasSaved } = useAppState(({ schedule }) => schedule.lookup);
  const isRefresh = useIsOnTop() && wasSaved;
  const [day, setDay] = useState<Dayjs>();
  const [title, setTitle] = useState<string>();
  const [askedFor, setAskedFor] = useState<number>();
  const [loaded, setLoaded] = useState<{ startTime: number; at: number }>();

  function askFor(startTime: number): void {
    dispatch(getScheduleListAction.REQUEST({ startTime, callback: () => setLoaded({ startTime, at: Date.now() }) }));
  }

  function load(startTime: number): void {
    setAskedFor(startTime);
    askFor(startTime);
  }

  const reload = () => askFor((day ?? storeTime()).valueOf());
  const reloadAfterSave = useEffectEvent(reload);
  useEffect(() => {
    if (isRefresh) reloadAfterSave();
  }, [isRefresh]);

  function chooseDay(yyyymmdd: string): void {
    const chosen = storeTime(yyyymmdd, dayFormat);
    setDay(chosen);
    setTitle(chosen.format('YYYY년 M월 D일'));
    load(chosen.valueOf());
  }

  function leaveMonth(): void {
    setTitle(undefined);
    load(0);
  }

  // The store keeps its last list, which may be another day's or even another workplace's.
  const isLoaded = loaded !== undefined && loaded.startTime === askedFor;
  return {
    day,
    title,
    groups: isLoaded ? (scheduleList ?? []) : undefined,
    loadedAt: loaded?.at ?? 0,
    isLoading: isSpinnerShow,
    isRefresh,
    chooseDay,
    leaveMonth,
    reload,
  };
}
