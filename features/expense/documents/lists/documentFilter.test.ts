import { zonedTime, type TimeValue } from '#/core/time';
import { firstFilter, kindRows, queryOf } from './documentFilter';

const seoul = (value?: TimeValue) => zonedTime('Asia/Seoul', value);

afterEach(() => jest.useRealTimers());

test.each([
  ['this week on a Sunday, still Saturday in London', '2026-02-28T16:00Z', 0, '2026-03-01', '2026-03-01'],
  ['this week on a Saturday', '2026-01-03T03:00Z', 0, '2025-12-28', '2026-01-03'],
  ['last month, which is shorter', '2026-03-31T03:00Z', 1, '2026-02-01', '2026-02-28'],
  ['last month in January', '2026-01-10T03:00Z', 1, '2025-12-01', '2025-12-31'],
  ['this month, which has just begun', '2026-02-28T16:00Z', 2, '2026-03-01', '2026-03-31'],
  ["the user's own period, untouched", '2026-02-28T16:00Z', 3, '2026-03-01', '2026-03-01'],
])('%s', (_name, now, selectedPeriodIndex, startDate, endDate) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(queryOf({ ...firstFilter(), selectedPeriodIndex }, seoul)).toMatchObject({ startDate, endDate });
});

test("the user's own period, kind and client are asked for", () => {
  const filter = {
    searchName: '새솔',
    selectedKindIndex: 2,
    selectedPeriodIndex: 3,
    periodStartDate: new Date('2026-01-31T16:00Z'),
    periodEndDate: new Date('2026-04-05T03:00Z'),
  };
  expect(queryOf(filter, seoul)).toEqual({
    startDate: '2026-02-01',
    endDate: '2026-04-05',
    documentType: 'CashReceipt',
    keyword: '새솔',
  });
});

test.each([
  ['ProcessDetailTab', 'in-progress', 6],
  ['ProcessDetailTab', 'complete', 7],
  ['closedBusinessConfirm', 'complete', 2],
  ['matchingDoc', 'complete', 3],
  ['unclassifiedHistory', 'in-progress', 3],
] as const)('%s offers in its %s list %i kinds', (route, status, count) => {
  expect(kindRows(route, status).flat()).toHaveLength(count);
});
