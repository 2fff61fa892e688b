import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getScheduleEditAction, getScheduleTemplateAction, setSpinnerAction } from '#/state/actions';
import { useAppDispatch } from '#/state/rootState';

/** Somebody who swipes through several weeks wants only the last. */
const swipePause = 1000;

interface ShownWeekOptions {
  startTime: number;
  /** An edit is being stored. No week is loaded meanwhile: the edit has its own week loaded afterwards. */
  isStaging: boolean;
  invalidPermission: (message: string) => void;
}

/** The week in the grid, and the week in the date strip, which runs ahead of it until that one has loaded. */
export function useShownWeek({ startTime, isStaging, invalidPermission }: ShownWeekOptions) {
  const dispatch = useAppDispatch();
  const [loadedWeek, setLoadedWeek] = useState<number>();
  // An object, so that each swipe is one of its own, also one that comes back to the same week.
  const [wanted, setWanted] = useState<{ sunday: number; isSwiped: boolean } | undefined>({
    sunday: startTime,
    isSwiped: false,
  });
  const loads = useRef({ started: 0, newestShown: 0 });

  const load = useEffectEvent((asked: NonNullable<typeof wanted>) => {
    const number = ++loads.current.started;
    if (!asked.isSwiped) dispatch(getScheduleTemplateAction.REQUEST());
    dispatch(
      getScheduleEditAction.REQUEST({
        startTime: asked.sunday,
        isAlert: loadedWeek === undefined,
        invalidPermission,
        callback() {
          if (number < loads.current.newestShown) return;
          loads.current.newestShown = number;
          setLoadedWeek(asked.sunday);
        },
        onSettled: () => setWanted((newest) => (newest === asked ? undefined : newest)),
      }),
    );
  });

  useEffect(() => {
    if (!wanted || isStaging) return;
    if (!wanted.isSwiped) return load(wanted);
    const timer = setTimeout(() => load(wanted), swipePause);
    return () => clearTimeout(timer);
  }, [wanted, isStaging]);

  const editorDate = loadedWeek ?? startTime;
  return {
    editorDate,
    stripDate: wanted?.sunday ?? editorDate,
    /** Until then the state store may still hold the rows of an earlier visit. */
    hasLoaded: loadedWeek !== undefined,
    isChanging: wanted !== undefined,
    retry: () => setWanted({ sunday: editorDate, isSwiped: false }),
    onSwipe(sunday: number): void {
      dispatch(setSpinnerAction.REQUEST({ type: 'edit', isSpinnerShow: true }));
      setWanted({ sunday, isSwiped: true });
    },
  };
}
