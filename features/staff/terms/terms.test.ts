/*
 * Follows the terms from a server record through `readSavedTerms` and `changedTerms` to the
 * request, and checks that a save without edits sends back what was loaded. The rest covers the
 * refusal of a probation, the end of repeating schedules, the pay clause and the minimum wages.
 * All of it runs on plain functions with a fixed `now`, so nothing is requested from a server.
 */
import type { EmploymentDetailRecord } from '#/api/clients/staff';
import type { CommutePolicyRecord } from '#/api/clients/storePolicy';
import { CommonData } from '#/core/commonData';
import { dayjs } from '#/core/time';
import { readMinimumWages, unknownMinimumWages } from './minimumWages';
import { readSavedTerms } from './savedTerms';
import { blankTerms, changedTerms, type Periods, type Terms } from './terms';
import { faultOf, termsRequest, writeThroughRequest } from './termsRequests';

/**
 * The time of day is uneven on purpose of the checks: it shows whether a result keeps the clock
 * time or starts at midnight.
 */
const now = dayjs('2026-03-10T14:30:15').valueOf();
const blank = blankTerms(now);
/**
 * The store id is a text here: `termsRequest` passes it on as it is, while `writeThroughRequest`
 * makes it the number 101.
 */
const employee = { storeId: '101', userId: 7, isNewStaff: false };
const monday = { dayType: 1, startTime: '09:00', endTime: '18:00' };
/**
 * Half an hour for every full 4 hours. Monday's 9 hours hold two of them, which makes 60 minutes.
 */
const policy = { break_time_on_off: 1, unit_time: 4, break_time: 30, break_time_id: 601 } as CommutePolicyRecord;

/**
 * The overrides come last and win. The person's own breaks, 45 minutes for 6 hours, stay without
 * effect until `break_time_id` is something other than 0.
 */
function employment(salary: Partial<EmploymentDetailRecord['salary']> = {}): EmploymentDetailRecord {
  return {
    salary: {
      ...{ employment_type: 2, position: 1, hourWage: 10_500, dailyWage: 0, annualWage: 0, break_time_id: 0 },
      ...{ department: '매장', rank: '바리스타', probation_period: 3, contract_period: 0 },
      ...{ apply_date: '2026-01-05', join_date: '2025-06-01 00:00:00', ...salary },
    },
    salary_schedules: [{ ...monday, workMin: 0 }],
    break_time: { unit_time: 6, break_time: 45 },
  };
}

/**
 * The whole round trip without an edit. `saved` is passed on as well, because the request takes
 * the joining date and the break id from it and not from the terms.
 */
function savedUnchanged(record: EmploymentDetailRecord, isNewStaff = false, rule = policy) {
  const saved = readSavedTerms(record, rule, isNewStaff, now);
  return termsRequest(changedTerms(blank, saved.terms), { ...employee, isNewStaff }, saved);
}

/**
 * Has one schedule, since `faultOf` would otherwise stop at the empty pattern before it looks at
 * the periods.
 */
const withPeriods = (periods: Partial<Periods>): Terms => ({
  ...blank,
  schedules: [monday],
  employmentType: 'partTime',
  periods: { ...blank.periods, partTime: { ...blank.periods.partTime, ...periods } },
});

describe('terms that are loaded and saved', () => {
  test('go back as they came, with the breaks of the workplace', () => {
    // The offset is matched by a pattern because it depends on the zone in which the test runs.
    // The note is filled although nobody typed it: going from the blank annual pay to hourly pay
    // writes the clause.
    expect(savedUnchanged(employment())).toEqual({
      _used_contract_period: false,
      _used_probation_period: true,
      apply_date: expect.stringMatching(/^2026-01-05T00:00:00[+-]\d\d:\d\d$/),
      contract_days: 1,
      contract_hours: '8.00',
      contract_period: 0,
      contract_start_date: '2026-01-05',
      department: '매장',
      employment_type: 2,
      first: false,
      join_date: '2025-06-01 00:00:00',
      note: expect.stringContaining('시급 10500원'),
      position: 1,
      probation_period: '3',
      probation_start_date: '2026-01-05',
      rank: '바리스타',
      salarySchedules: [{ ...monday, breakTime: 60 }],
      store_id: '101',
      user_id: 7,
      wage: 10_500,
      break_time_id: 601,
    });
  });

  // Each row pairs what differs in the record with what must differ in the request. In the last
  // one the person's own 45 minutes leave 8.25 of 9 hours, yet the workplace's 601 is sent.
  test.each([
    [
      { position: 2, dailyWage: 90_000 },
      { position: 2, wage: 90_000 },
    ],
    [
      { position: 3, annualWage: 36_000_000 },
      { position: 3, wage: 36_000_000, note: '' },
    ],
    [
      { employment_type: 1, contract_period: 6 },
      { _used_contract_period: false, contract_period: 0 },
    ],
    [{ contract_period: 2.5 }, { _used_contract_period: true, contract_period: '2.5' }],
    [{ employment_type: 3 }, { _used_contract_period: true, contract_period: '0' }],
    [{ probation_period: 0 }, { _used_probation_period: false, probation_period: 0 }],
    [{ break_time_id: 9 }, { contract_hours: '8.25', break_time_id: 601 }],
  ])('%j', (salary, sent) => {
    expect(savedUnchanged(employment(salary))).toMatchObject(sent);
  });

  // Midnight at +14:00 is still 4 January at 10:00 in UTC, so formatting in a zone further west
  // would send the day before. The zone is held in a shared instance and is therefore set again at
  // the end.
  test('keep their day on a phone in another zone', () => {
    CommonData.getInstance().setTimezone('Pacific/Kiritimati');
    const apply_date = '2026-01-05T00:00:00+14:00';
    expect(savedUnchanged(employment({ apply_date }))).toMatchObject({ apply_date, contract_start_date: '2026-01-05' });
    CommonData.getInstance().setTimezone('');
  });

  // The start comes from `join_date` in June, not from `apply_date` in January. With the rule off,
  // the full 9 hours count and the break id is 0.
  test('somebody new begins on the day of joining; a rule that is switched off gives no break', () => {
    const sent = savedUnchanged(employment(), true, { ...policy, break_time_on_off: 0 });
    expect(sent).toMatchObject({ first: true, join_date: sent.apply_date, contract_start_date: '2025-06-01' });
    expect(sent).toMatchObject({ contract_hours: '9.00', break_time_id: 0 });
  });
});

// The months matter only while the probation is on.
test.each([
  [true, 0, true],
  [true, 3, false],
  [false, 0, false],
])('probation on: %s, of %d months, is refused: %s', (isOn, months, isRefused) => {
  expect(faultOf(withPeriods({ probation: { isOn, months } })) !== undefined).toBe(isRefused);
});

// Whole months are counted, so 2.5 ends after two. Where the period is off or has 0 months, the
// schedules run for a year.
test.each([
  [true, 2.5, '2026-05-10'],
  [true, 24, '2028-03-10'],
  [true, 0, '2027-03-10'],
  [false, 6, '2027-03-10'],
])('a contract period on: %s, of %d months, is scheduled until %s', (isOn, months, end) => {
  const { schedule_request } = writeThroughRequest(withPeriods({ contract: { isOn, months } }), employee, now);
  expect(schedule_request).toMatchObject([
    {
      schedule_start_time: now,
      schedule_end_time: dayjs(`${end}T14:30:15`).valueOf(),
      repeat_day_of_week: 1,
      start_time: '09:00',
      end_time: '18:00',
      store_id: 101,
      user_id: 7,
    },
  ]);
});

describe('the pay clause', () => {
  const hourly = changedTerms(blank, { payType: 'hourly', wages: { annual: 0, hourly: 10_320, daily: 90_000 } });
  // Stands for the user's own words. The note is no clause input, so this change does not write
  // the clause over them.
  const edited = changedTerms(hourly, { note: '식사 제공' });

  // Without the `m` flag, `^` and `$` hold the whole note and `.` stops at a line break, so the
  // patterns also check the numbering: with `weeklyPay` null the holiday item is gone and the
  // premium pay moves up to 2.
  test.each<[Partial<Terms>, RegExp]>([
    [{ weeklyPay: true }, /시급 10320원\(주휴수당 별도\).*\n2\. 주휴수당 : 1주간/],
    [{ weeklyPay: null }, /^1\. .*시급 10320원을 기준으로.*\n2\. 가산임금.*\n3\. 기타수당.*$/],
    [{ payType: 'daily' }, /일급 90000원\(주휴수당 포함\).*\n2\. 주휴수당 : 미포함\.\n.*5인 미만.*\n4.*있다\.$/],
    [{ employmentType: 'fixedTerm' }, /가산임금을 지급한다\.\n4\..*비례하여/],
    [{ wages: { ...hourly.wages, hourly: 0 } }, /시급 0원/],
    [{ payType: 'annual' }, /^$/],
  ])('is written anew after %j', (change, clause) => {
    expect(changedTerms(edited, change).note).toMatch(clause);
  });

  // None of these alters a clause input: the department is not one, the pay type is hourly
  // already, and of the wages only the hourly and daily ones count.
  test.each<Partial<Terms>>([{ departName: '주방' }, { payType: 'hourly' }, { wages: { ...hourly.wages, annual: 1 } }])(
    'leaves the own words alone after %j',
    (change) => expect(changedTerms(edited, change).note).toBe('식사 제공'),
  );
});

// The third row has a daily wage that is not taken over, because the hourly one is missing. An
// empty value reads as unknown.
test.each([
  [{ MINIMUM_HOUR_WAGE: 9860, MINIMUM_DAILY_WAGE: '78880.4' }, '9,860', '78,880'],
  [{ MINIMUM_HOUR_WAGE: '9860' }, '9,860', '-'],
  [{ MINIMUM_DAILY_WAGE: 78_880 }, '-', '-'],
  [{ MINIMUM_HOUR_WAGE: '' }, '-', '-'],
])('minimum wages from %j', (variables, minimumHourWage, minimumDailyWage) => {
  const entities = Object.entries(variables).map(([variableName, values]) => ({ variableName, values }));
  expect(readMinimumWages(entities, unknownMinimumWages)).toEqual({ minimumHourWage, minimumDailyWage });
});
