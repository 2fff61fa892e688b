import { useEffect, useEffectEvent, useState } from 'react';
import { requiredStoreId } from '#/core/storage/currentIds';
import { SEARCH_INPUT_DELAY } from '#/domain/statistics/staffRows';
import { useLoad } from '#/ui/loading/useLoad';
import type { Period } from './period';
import { searchStaff, type Statistic } from './statistic';
import type { StaffStat } from './statisticsClient';

export interface StatisticSource<Staff extends StaffStat> {
  firstPeriod: () => Period;
  /** While the user has not chosen a period, the load may answer with one that suits better. */
  load: (
    storeId: string,
    period: Period,
    isChosen: boolean,
  ) => Promise<{ statistic: Statistic<Staff>; service_type?: number | null; period?: Period }>;
}

function useStaffSearch<Staff extends StaffStat>(statistic: Statistic<Staff> | undefined) {
  const [text, setText] = useState('');
  const [search, setSearch] = useState<{ among: Statistic<Staff>; found: Staff[] }>();
  const find = useEffectEvent(() => statistic && setSearch({ among: statistic, found: searchStaff(statistic, text) }));
  useEffect(() => {
    const timer = setTimeout(() => find(), SEARCH_INPUT_DELAY);
    return () => clearTimeout(timer);
  }, [text]);
  return {
    searchText: text,
    setSearchText: (typed: string) => setText(typed.trim()),
    // A search holds for the figures it was made among: after the next load everybody is shown again.
    searchedStaff: search && search.among === statistic ? search.found : (statistic?.staffList ?? []),
  };
}

/** A statistic for a period of the user's choice, to be searched by name. */
export function useStatisticPage<Staff extends StaffStat>({ firstPeriod, load }: StatisticSource<Staff>) {
  const [asked, setAsked] = useState(() => ({ period: firstPeriod(), choices: 0 }));
  const [inheritCal, setInheritCal] = useState(false);
  const { value, isLoading, hasFailed, reload } = useLoad(async () => {
    const store_id = await requiredStoreId();
    const { statistic, service_type, period } = await load(store_id, asked.period, asked.choices > 0);
    return { statistic, period: period ?? asked.period, store_id, service_type: service_type || 1 };
  }, asked);

  // When a load fails the figures before it stay, and so does the period that they are about.
  const [shown, setShown] = useState(value);
  if (value && value !== shown) setShown(value);

  return {
    ...useStaffSearch(shown?.statistic),
    shown,
    isSpinnerShow: isLoading,
    hasNothing: hasFailed && !shown,
    reload,
    periodField: {
      ...(isLoading || !shown ? asked : shown).period,
      inheritCal,
      offInheritCal: () => setInheritCal(false),
      onApply(period: Period) {
        setAsked({ period, choices: asked.choices + 1 });
        setInheritCal(true);
      },
    },
  };
}
