/*
 * Checks the functions of callBackDays without rendering anything: the grid around a month, the
 * entries chosen for the rows, and the wording of a time. The Korean texts and the clock changes
 * expected here depend on the language and the zone set before the tests.
 */
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { gridCells, issuesOf, monthDays, plannedTimeText } from './callBackDays';

beforeAll(() => {
  strings.setLanguage('ko');
  CommonData.getInstance().setTimezone('America/New_York');
});

// 1 August 2026 is a Saturday, so six July days come first, from the 26th on. With the 31 of
// August that makes 37 cells, and five September days fill the rest.
it.each([
  ['2026-02-01', '20260201', 28, '20260314'],
  ['2026-08-01', '20260726', 31, '20260905'],
  // The clocks change in these two
  ['2026-03-01', '20260301', 31, '20260411'],
  ['2026-11-01', '20261101', 30, '20261212'],
])('lays six weeks around the month of %s', (start, first, length, last) => {
  const cells = gridCells(monthDays(storeTime(start), {}));
  // A date repeated because of a shifted hour would leave fewer than 42 different keys.
  expect(new Set(cells.map(({ yyyymmdd }) => yyyymmdd)).size).toBe(42);
  expect([cells[0]?.yyyymmdd, cells[41]?.yyyymmdd]).toEqual([first, last]);
  expect(cells.filter(({ status }) => status === 0).map(({ date }) => date)).toEqual(
    Array.from({ length }, (_, index) => String(index + 1)),
  );
});

// The month in gridCells' [2023, 7, 1] counts from 0 and is August. Its 1st is a Tuesday, so two
// July days precede it.
it('shows a fixed month until one has been loaded', () => {
  expect(
    gridCells([])
      .map(({ yyyymmdd }) => yyyymmdd)
      .slice(0, 3),
  ).toEqual(['20230730', '20230731', '20230801']);
});

// The 5th counts because entry 3 has a type above 0, and entry 2 comes along with it. 1 June lies
// outside the 31 days built from 1 May, so its entry is not picked up.
it('lists all entries of the days with a call-back, and nothing of other days', () => {
  const entry = (salesStoreLeadId: number, scheduleType: number) => ({ salesStoreLeadId, scheduleType });
  const days = monthDays(storeTime('2026-05-01'), {
    20260520: { scheduleList: [entry(1, 1)] },
    20260505: { scheduleList: [entry(2, 0), entry(3, 2)] },
    20260506: { scheduleList: [entry(4, 0)] },
    20260507: { scheduleList: null },
    20260601: { scheduleList: [entry(5, 1)] },
  });
  expect(issuesOf(days).map(({ date, salesStoreLeadId }) => `${date}:${salesStoreLeadId}`)).toEqual([
    '05:2',
    '05:3',
    '20:1',
  ]);
});

// Only hours above 12 lose 12: 15 becomes 3, while noon stays 12 and midnight stays 0.
it.each([
  ['00:05', '오전 0시 05 분'],
  ['11:59', '오전 11시 59 분'],
  ['12:30', '오후 12시 30 분'],
  ['15:05', '오후 3시 05 분'],
])('writes %s as %s', (time, text) => expect(plannedTimeText(storeTime(`2026-05-05 ${time}`).valueOf())).toBe(text));
