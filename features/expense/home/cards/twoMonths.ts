import { dateFormat, type Dayjs, storeTime } from '#/core/time';
import type { TwoMonths } from '../charts/dailyCharts';
import { getTodayChartData, type DailyHistoryKind, type DailyHistoryStats } from '../../service/home';
import { payloadOf } from '../../service/storeCall';

/** A source that is not linked may answer with nothing. */
export type LoadedMonths = TwoMonths<DailyHistoryStats | null | undefined>;

/** Every day of the last month, then of this one. */
export async function loadTwoMonths(kind: DailyHistoryKind, storeId: string): Promise<LoadedMonths> {
  const now = storeTime();
  const loadMonth = async (day: Dayjs) =>
    payloadOf(
      await getTodayChartData(
        day.startOf('month').format(dateFormat),
        day.endOf('month').format(dateFormat),
        kind,
        storeId,
      ),
    );
  const previous = await loadMonth(now.subtract(1, 'month'));
  const current = await loadMonth(now);
  return { previous, current, today: now.format(dateFormat) };
}

/** What a card shows in place of a comparison while its source is not linked. */
export const unlinkedComparison = '전월 동일 대비 0% 증가';
