import { useEffect, useState } from 'react';
import { getRequestExtraDecisionList } from '#/api/clients/workRecords';
import { listOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { storeTime, type TimeValue } from '#/core/time';
import { startOfService } from '#/domain/history/startOfService';
import { useLastKnown } from '#/ui/loading/useLastKnown';
import { useLoad } from '#/ui/loading/useLoad';
import { showMonthWheel } from '#/ui/wheelPicker/monthWheel';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';

interface MonthOptions {
  /** Null for the whole staff. */
  userId: string | null;
  /** A moment in the month shown first; this month without one. */
  opensOn?: TimeValue;
  /** How many months after this one can be picked. */
  monthsAhead: number;
}

async function loadMonth(month: number, user_id: string | null) {
  const { entities } = await getRequestExtraDecisionList({
    request_end_date: storeTime(month).endOf('month').valueOf(),
    request_start_date: month,
    store_id: await currentStoreId(),
    user_id,
  });
  return { month, rows: listOf(entities) };
}

/**
 * A month's overtime. When another month is picked, the old rows stay until the new ones have come. If those cannot be
 * loaded, the name of the old month comes back too.
 */
export function useOvertimeMonth({ userId, opensOn, monthsAhead }: MonthOptions) {
  const [wanted, setWanted] = useState(() => storeTime(opensOn).startOf('month').valueOf());
  const [dateIsChanged, setDateIsChanged] = useState(false);
  const { value, isLoading, hasFailed, reload } = useLoad(() => loadMonth(wanted, userId), wanted);
  const shown = useLastKnown(value, undefined);
  const dateForSearch = storeTime(hasFailed && shown ? shown.month : wanted);

  useEffect(() => {
    WheelPicker.hide();
    return WheelPicker.hide;
  }, []);

  const onApplicationDateChange = () =>
    showMonthWheel({
      first: storeTime(startOfService),
      last: storeTime().add(monthsAhead, 'month'),
      selected: dateForSearch,
      onConfirm(month) {
        setDateIsChanged(true);
        if (month.valueOf() === wanted) void reload();
        else setWanted(month.valueOf());
      },
    });

  return { rows: shown?.rows, dateForSearch, dateIsChanged, isLoading, hasFailed, reload, onApplicationDateChange };
}

export type OvertimeMonth = ReturnType<typeof useOvertimeMonth>;
