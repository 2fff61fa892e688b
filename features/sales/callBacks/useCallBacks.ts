import { useRef, useState } from 'react';
import { useReturnToApp } from '#/core/returnToApp';
import { storeTime, type Dayjs } from '#/core/time';
import { useLoad } from '#/ui/loading/useLoad';
import { getCallBackList } from '../service/SalesService';
import { dayKeyFormat, issuesOf, monthDays } from './callBackDays';

interface Range {
  startDate: Dayjs;
  endDate: Dayjs;
}

const pauseAfterReturn = 100;

function thisMonth(): Range {
  const now = storeTime();
  return { startDate: now.startOf('month'), endDate: now.endOf('month') };
}

async function loadMonth({ startDate, endDate }: Range) {
  return monthDays(startDate, await getCallBackList(startDate.format(dayKeyFormat), endDate.format(dayKeyFormat)));
}

export function useCallBacks() {
  const [range, setRange] = useState(thisMonth);
  // Not used as the load's key, so that the grid keeps the old month until the new one has come.
  const wanted = useRef(range);
  const { value, isLoading, hasFailed, reload } = useLoad(() => loadMonth(wanted.current));
  useReturnToApp(() => void reload(), pauseAfterReturn);

  function onPressChangeSelectedDate(startDate: Dayjs, endDate: Dayjs) {
    wanted.current = { startDate, endDate };
    setRange(wanted.current);
    void reload();
  }

  // Neither cells nor rows name their month. After a failed load those of the old month would pass for the new one's.
  const isOtherMonth = value !== undefined && value[0]?.yyyymmdd !== range.startDate.format(dayKeyFormat);
  const scheduleList = hasFailed && isOtherMonth ? monthDays(range.startDate, {}) : (value ?? []);
  return {
    ...range,
    isSpinner: isLoading,
    scheduleList,
    issueList: issuesOf(scheduleList),
    onRetry: hasFailed ? reload : undefined,
    onPressChangeSelectedDate,
  };
}
