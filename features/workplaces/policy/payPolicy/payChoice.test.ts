/*
 * Follows presses on the day calendar through to the saved record and its wording. Choices are
 * built by replaying presses from nothingChosen, and the month side is then added by hand.
 */
import { strings } from '#/core/texts/strings';
import { dayjs } from '#/core/time';
import { chooseDay, monthSideText, nothingChosen, periodText, salaryPolicyOf } from './payChoice';

/**
 * The first day is the pay day and the last one the start: 10, 28, 2 pays on the 10th from the
 * 2nd.
 */
const after = (...days: number[]) => days.reduce(chooseDay, nothingChosen);

function speak(language: 'ko' | 'en') {
  strings.setLanguage(language);
  dayjs.locale(language);
}

// Set before each test because the last one switches the shared language to English.
beforeEach(() => speak('ko'));

// A period from the 1st is saved with the end 32 but worded with the 31st. In the last row the
// move from the 1st to the 16th drops the month side, so salary_add_month falls back to 0.
test.each([
  [after(25, 25), [0, 25, 25, 24], '전월 25일 ~ 당월 24일'],
  [after(10, 28, 2), [0, 10, 2, 1], '전월 2일 ~ 당월 1일'],
  [{ ...after(10, 1), payrollTimeTense: 'curr' }, [1, 10, 1, 32], '당월 1일 ~ 당월 31일'],
  [{ ...after(10, 1), payrollTimeTense: 'prev' }, [0, 10, 1, 32], '전월 1일 ~ 전월 31일'],
  [chooseDay({ ...after(10, 1), payrollTimeTense: 'curr' }, 16), [0, 10, 16, 15], '전월 16일 ~ 당월 15일'],
] as const)('%j is saved as %j', (choice, [salary_add_month, salary_day, salary_start_day, salary_end_day], text) => {
  expect(salaryPolicyOf(choice)).toEqual({ salary_add_month, salary_day, salary_start_day, salary_end_day });
  expect(periodText(choice)).toBe(text);
});

test('nothing can be saved before the start, or the month of a start on the 1st, is chosen', () => {
  expect([after(), after(10), after(10, 1)].map(salaryPolicyOf)).toEqual([undefined, undefined, undefined]);
});

test('a second press on the start clears the pay day too', () => {
  expect(after(10, 16, 16)).toEqual(nothingChosen);
});

test('periods follow the word order of the language', () => {
  expect(monthSideText('prev')).toBe('전월 1일 ~ 전월 말일');
  speak('en');
  expect(periodText(after(10, 23))).toBe(`23rd of previous month ~ 22nd of ${strings.currentMonth}`);
});
