/*
 * Checks the step rules and the card texts on plain data, without rendering. Today is a fixed
 * date, so the day counts do not change, and the tables put the expected outcome after the inputs.
 */
import { bannerOf, currentStep, dayLabel, progressText, runToShow } from './runSteps';
import { changeText, payPeriodText, staffText } from './runTexts';
import { sampleCosts, sampleRun } from './samples';

const today = '2024-03-10';
/**
 * Takes one status for each of the sample's six steps. The run gets a wage type and a running
 * status, so the result has seven rows, with the filter at index 1.
 */
const stepsWith = (...statuses: number[]) => {
  const run = sampleRun();
  const processDtoList = run.processDtoList.map((step, index) => ({ ...step, status: statuses[index]! }));
  return runToShow({ ...run, paymentType: 'SALARY', status: 2, processDtoList }, today).processDtoList;
};

// Value 0 is the filter. It is put in for a running wage run; statuses 0, 1 and 9 do not count as
// running, and RETIRE pays no wages.
test.each([
  ['SALARY', 2, [1, 0, 2]],
  ['SALARY_AND_WITHHOLDING', 8, [1, 0, 2]],
  ['SALARY', 0, [1, 2, 3]],
  ['SALARY', 1, [1, 2, 3]],
  ['SALARY', 9, [1, 2, 3]],
  ['RETIRE', 2, [1, 2, 3]],
])('a %s run in status %i begins with the rows %p', (paymentType, status, rows) => {
  const run = { ...sampleRun(), paymentType, status };
  expect(
    runToShow(run, today)
      .processDtoList.slice(0, 3)
      .map(({ processValue }) => processValue),
  ).toEqual(rows);
  expect(run.processDtoList).toHaveLength(6);
});

// In the third row the failed step is current at index 3, while the progress counts three done
// steps and reads 4/6. With all six done, 7 is held at 6.
test.each([
  [[0, 0, 0, 0, 0, 0], { index: 0, value: 1 }, '1/6'],
  [[1, 0, 0, 0, 0, 0], { index: 2, value: 2 }, '2/6'],
  [[1, 1, 9, 1, 0, 0], { index: 3, value: 3 }, '4/6'],
  [[1, 1, 1, 1, 1, 1], { index: -1, value: 6 }, '6/6'],
])('the filter is no step of %p', (statuses, current, progress) => {
  expect(currentStep(stepsWith(...statuses))).toEqual(current);
  expect(progressText(stepsWith(...statuses))).toBe(progress);
});

// A step 99 days past still reads D+99; at 100 days the label turns into the date. A finished step
// shows its date at any age.
test.each([
  ['2024-03-10', 0, 'D-0'],
  ['2024-03-05', 0, 'D+5'],
  ['2024-03-15', 0, 'D-5'],
  ['2023-12-02', 0, 'D+99'],
  ['2023-12-01', 0, '12/1'],
  ['2024-03-04', 1, '3/4'],
  ['', 0, ''],
])('a step due on %p in status %i reads %p', (ddate, status, label) => {
  expect(dayLabel({ ddate, status }, today)).toBe(label);
});

// Status 2 has a text of its own on step 5, the tax, and reads as in progress on step 4.
test.each([
  [0, false, 3, 'SCHEDULED'],
  [0, true, 3, 'IN PROGRESS'],
  [1, false, 4, 'CONFIRMED'],
  [1, false, 5, '원천세 납부완료'],
  [9, true, 5, 'ERROR'],
  [4, true, 5, '신고파일 업로드'],
  [2, true, 5, '신고완료 / 납부필요'],
  [2, true, 4, 'IN PROGRESS'],
])('status %i (current: %p) of step %i reads %s', (status, isCurrent, step, text) => {
  expect(bannerOf(status, isCurrent, step).text).toBe(text);
});

test('the texts of a card and of the cost', () => {
  const period = (salaryPeriodStartDate: string) =>
    payPeriodText({ salaryPeriodStartDate, salaryPeriodEndDate: '2024-01-25' });
  expect(period('2023-12-26')).toBe('귀속기간 : 2023-12-26 ~ 2024-01-25');
  expect(period('2024-01-01')).toBe('귀속기간 : 2024-01-01 ~ 01-25');
  expect([0, 1, 3].map((staffCount) => staffText({ staffCount, firstStaffName: '가람' }))).toEqual([
    '직원초대 필요',
    '가람',
    '가람 외 2명',
  ]);
  // The sign picks the word and is not printed; zero counts as a rise, and 1234.4 loses its
  // fraction.
  expect([-13, 0, 1234.4].map(changeText)).toEqual(['전월대비 13% 감소', '전월대비 0% 증가', '전월대비 1,234% 증가']);
  expect([0, 1, 2, 3, 4, 5].map((index) => sampleCosts(index).percentage)).toEqual([9, -5, 25, 10, -13, 28]);
});
