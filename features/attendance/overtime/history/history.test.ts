/*
 * Checks how overtime rows are filtered, grouped, worded and scrolled to, and then how the month
 * hook copes with replies out of order. The first tests call plain functions on rows made by
 * rowsOf and compare ids. The last one holds back each reply of the mocked client and settles it
 * by hand. The language is Korean and the workplace New York, on which the expected texts and days
 * depend.
 */
import { act } from '@testing-library/react-native';
import { getRequestExtraDecisionList, type OvertimeRequest } from '#/api/clients/workRecords';
import { CommonData } from '#/core/commonData';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { renderSceneHook } from '#/testing/scene';
import { wheelPickerTouches } from '#/ui/wheelPicker/WheelPicker';
import { cellsOfFirstRows, dayTitle, filterRows, groupByDay, overtimeText, statusOf } from './historyRows';
import { offsetOfRow } from './staffListLayout';
import { useOvertimeMonth } from './useOvertimeMonth';

jest.mock('#/api/clients/workRecords');

/**
 * A row's id is its index unless the row brings its own, so the expected lists can be read as
 * positions.
 */
const rowsOf = (...rows: Partial<OvertimeRequest>[]) =>
  rows.map((row, rolls_id) => ({ rolls_id, ...row }) as OvertimeRequest);
const idsOf = (rows: readonly OvertimeRequest[] = []) => rows.map(({ rolls_id }) => rolls_id);

beforeEach(() => {
  strings.setLanguage('ko');
  jest.spyOn(CommonData.getInstance(), 'getTimezone').mockReturnValue('America/New_York');
});

// The keyword matches any part of a name in either case, so ANN finds Anna and Joanne, and a dot
// is taken literally. Row 2 has no name and passes an empty keyword; with its null status it is
// also the one that notApprove keeps, unlike REQUEST and CANCELED.
test.each([
  ['full', '', [0, 1, 2, 3, 4]],
  ['approve', '', [0]],
  ['disapprove', '', [1]],
  ['notApprove', '', [2]],
  ['full', 'ANN', [0, 1]],
  ['disapprove', 'ann', [1]],
  ['full', '.', []],
] as const)('the option %s and the keyword "%s"', (option, keyword, kept) => {
  const rows = rowsOf(
    { request_status: 'CONFIRM', user_name: 'Anna' },
    { request_status: 'DENIED', user_name: 'Joanne' },
    { request_status: null },
    { request_status: 'REQUEST', user_name: 'Bo' },
    { request_status: 'CANCELED', user_name: 'Bo' },
  );
  expect(idsOf(filterRows(rows, option, keyword))).toEqual(kept);
});

// On 2 November 2025 midnight has the offset -04:00 and 23:59 has -05:00, 25 hours less a minute
// later. Row 2 has no start_time and is placed by its record. The days keep the order in which
// they first appear, so the 2nd stands before the 1st.
test('rows gather under the days of the workplace, also on one of 25 hours', () => {
  const rows = rowsOf(
    { start_time: Date.parse('2025-11-02T00:00-04:00') },
    { start_time: Date.parse('2025-11-01T23:59-04:00') },
    { start_time: null, rolls_start_time: Date.parse('2025-11-02T23:59-05:00') },
    { start_time: Date.parse('2025-11-03T00:00-05:00') },
  );
  expect(groupByDay(rows).map((day) => [dayTitle(day).split(' (')[0], idsOf(day.data)])).toEqual([
    ['2025년 11월 2일', [0, 2]],
    ['2025년 11월 1일', [1]],
    ['2025년 11월 3일', [3]],
  ]);
});

// Each day adds a header before its rows and a footer after them. For days of one row, three rows
// take 3 + 3 + 2 = 8 cells, as the last footer is not needed yet.
test.each([
  [[100, 100], 4],
  [[1, 1, 1, 1], 8],
  [[2, 5], 6],
  [[], 3],
])('with days of %j rows the first three take %i cells', (sizes, cells) => {
  const days = sizes.map((length) => ({ key: '', begin: null, data: rowsOf(...Array.from({ length }, () => ({}))) }));
  expect(cellsOfFirstRows(days, 3)).toBe(cells);
});

// 120 minutes are split into hours and minutes, 45 are shown without hours, and both 0 and
// undefined read as no record.
test.each([
  ['CONFIRM', 120, '승인', false, '연장 2시간 0분'],
  ['DENIED', 45, '거절', true, '연장 45분'],
  ['DENIED', undefined, '거절', false, '연장 근무기록 없음'],
  ['CANCELED', 0, '미승인', true, '연장 근무기록 없음'],
] as const)('a row that is %s with %s minutes', (request_status, extra_work_time, text, isOpenMatter, overtime) => {
  const row = { request_status, extra_work_time } as OvertimeRequest;
  expect([statusOf(row), overtimeText(row)]).toEqual([{ text, isOpenMatter }, overtime]);
});

// At a height of 600, three rows need no scrolling and give 0, while an id that is not in the list
// gives undefined.
test.each([
  [20, 2, 208],
  [20, 19, 866],
  [3, 2, 0],
  [3, 7, undefined],
])('a list of %i rows opens at row %i', (length, rolls_id, offset) => {
  expect(offsetOfRow(rowsOf(...Array.from({ length }, () => ({}))), { rolls_id }, 600)).toBe(offset);
});

test('a late reply is dropped, and a month that fails leaves the last one under its own name', async () => {
  // Keeps the two ends of each promise in the order of the calls, so the test decides which reply
  // comes first.
  const replies: { resolve: (reply: never) => void; reject: (reason: string) => void }[] = [];
  jest
    .mocked(getRequestExtraDecisionList)
    .mockImplementation(() => new Promise((resolve, reject) => replies.push({ resolve, reject })));
  await AuthService.getInstance().setStoreId(101);
  const month = await renderSceneHook(() => useOvertimeMonth({ userId: '7', opensOn: '2025-01-31', monthsAhead: 0 }));
  // Turns the second wheel of the picker, the month, counted from zero: 2 is March.
  const pick = (index: number) =>
    act(async () => {
      month.current.onApplicationDateChange();
      wheelPickerTouches.turn(1, index);
      wheelPickerTouches.confirm();
    });

  await pick(2);
  // March 2025 contains the change to summer time, so its two ends have different offsets.
  expect(jest.mocked(getRequestExtraDecisionList).mock.lastCall?.[0]).toEqual({
    store_id: '101',
    user_id: '7',
    request_start_date: Date.parse('2025-03-01T00:00-05:00'),
    request_end_date: Date.parse('2025-04-01T00:00-04:00') - 1,
  });
  // March is answered before January, which was asked for first. January's row 1 arrives late and
  // must not replace row 3.
  await act(async () => replies[1]!.resolve({ entities: [{ rolls_id: 3 }] } as never));
  await act(async () => replies[0]!.resolve({ entities: [{ rolls_id: 1 }] } as never));
  await pick(3);
  await act(async () => replies[2]!.reject('No network'));
  // April has failed, so the name has to stay with the rows that are still shown, those of March.
  expect([month.current.dateForSearch.format('YYYY.MM'), idsOf(month.current.rows)]).toEqual(['2025.03', [3]]);

  // A month that failed does not count as chosen, so picking it again sends a fourth request.
  await pick(3);
  expect(replies).toHaveLength(4);
});
