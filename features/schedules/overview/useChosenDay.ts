import { useEffect, useEffectEvent, useState } from 'react';
import type { ScheduleDayGroup } from '#/api/clients/schedules';
import { useIsOnTop, useSceneRefresh } from '#/core/ownScene';
import { storeTime, type Dayjs } from '#/core/time';
import { getScheduleListAction } from '#/state/actions';
import { useAppDispatch, useAppState } from '#/state/rootState';
import { dayKeyFormat } from './calendar/monthGrid';

/** The day that was last chosen in the calendar, and its groups. */
export function useChosenDay() {
  const dispatch = useAppDispatch();
  const { scheduleList, isSpinnerShow, isRefresh: wasSaved } = useAppState(({ schedule }) => schedule.lookup);
  const isOnTop = useIsOnTop();
  // The first overview to load its day takes the store's mark away; those that lie below keep their own.
  const [isOutdated, setIsOutdated] = useState(false);
  if (wasSaved && !isOutdated) setIsOutdated(true);
  const isRefresh = isOnTop && isOutdated;
  const [day, setDay] = useState<Dayjs>();
  const [title, setTitle] = useState<string>();
  const [askedFor, setAskedFor] = useState<number>();
  const [loaded, setLoaded] = useState<{ startTime: number; at: number; groups: ScheduleDayGroup[] }>();

  function askFor(startTime: number): void {
    const callback = (groups: ScheduleDayGroup[]) => {
      setLoaded({ startTime, at: Date.now(), groups });
      setIsOutdated(false);
    };
    dispatch(getScheduleListAction.REQUEST({ startTime, callback }));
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

  useSceneRefresh(({ fromWorkRecored }) => {
    if (fromWorkRecored && askedFor !== undefined) askFor(askedFor);
  });

  // All overviews share one list in the state store, and another one may have put its own day there.
  const isOwnList = loaded !== undefined && loaded.groups === scheduleList;
  const reloadReplaced = useEffectEvent(() => {
    if (askedFor !== undefined && !isOwnList && !isRefresh) reload();
  });
  useEffect(() => {
    if (isOnTop) reloadReplaced();
  }, [isOnTop]);

  function chooseDay(yyyymmdd: string): void {
    const chosen = storeTime(yyyymmdd, dayKeyFormat);
    setDay(chosen);
    setTitle(chosen.format('YYYY년 M월 D일'));
    load(chosen.valueOf());
  }

  function leaveMonth(): void {
    setTitle(undefined);
    load(0);
  }

  return {
    day,
    title,
    groups: isOwnList && loaded.startTime === askedFor ? loaded.groups : undefined,
    loadedAt: loaded?.at ?? 0,
    isLoading: isSpinnerShow,
    isRefresh,
    chooseDay,
    leaveMonth,
    reload,
  };
}
