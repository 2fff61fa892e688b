/** What the tab shows of a workplace that has no runs of its own. */
import type { PayrollCostStats, PayrollProject } from '#/api/clients/payrollTransfer';
import { dateFormat, storeTime } from '#/core/time';
import { monthFormat, thisMonthsPeriod } from '../frame/payTexts';

/** The chart's place of this month: four months stand before it, and one after. */
export const thisMonthIndex = 4;

export const chartMonth = (index: number) =>
  storeTime()
    .add(index - thisMonthIndex, 'month')
    .format(monthFormat);

export function sampleRun(): PayrollProject {
  const now = storeTime();
  const statuses = [1, 1, 1, 2, 0, 0];
  return {
    ...thisMonthsPeriod(),
    payrollId: 1092,
    payrollName: `${now.month() + 1}월 테스트`,
    status: 0,
    firstStaffName: '김하늘',
    staffCount: 2,
    paySum: 3510888,
    withholdingSum: 100000,
    validationErrorCount: 1,
    validationWarningCount: 0,
    payrollFilter: {
      applyStaffTypes: [{ code: 'RESIGN', description: '퇴사자' }],
      exceptStaffTypes: [
        { code: 'WORK', description: '재직자' },
        { code: 'MID_CAREER', description: '중도입퇴사자' },
        { code: 'LEAVE', description: '휴직자' },
      ],
    },
    processDtoList: [4, 6, 11, 13, 17, 19].map((day, index) => ({
      processSeq: (index + 1) * 100,
      processValue: index + 1,
      status: statuses[index]!,
      ddate: now.date(day).format(dateFormat),
    })),
  };
}

const totals = [3188974, 3031734, 3776786, 4136848, 3610888, 4610888];

export function sampleCosts(chartIndex: number): PayrollCostStats {
  const amount = totals[chartIndex] ?? 0;
  const before = totals[chartIndex - 1];
  return {
    statisticsList: totals.map((totalSum, index) => ({ yyyyMM: chartMonth(index), totalSum })),
    amount,
    percentage: before === undefined ? 9 : Math.round(((amount - before) / before) * 100),
    meanAmount: 3533585.5,
  };
}
