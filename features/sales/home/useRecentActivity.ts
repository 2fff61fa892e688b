import { useRef, useState } from 'react';
import { useCardLoad } from '#/domain/home/useCardLoad';
import { getContactTrend, getRecentHistory } from '../service/SalesService';
import { contactTrend, noTrend } from './contactTrend';

/** The trend is kept apart from the load's value: it counts even when the activities then fail. */
export function useRecentActivity(refreshing: boolean) {
  const [trend, setTrend] = useState(noTrend);
  const newest = useRef(0);

  const { value: activities = [], isLoading } = useCardLoad(async () => {
    newest.current += 1;
    const turn = newest.current;
    const days = await getContactTrend();
    if (turn === newest.current) setTrend((before) => contactTrend(days, before));
    return getRecentHistory();
  }, refreshing);

  return { trend, activities, isLoading };
}
