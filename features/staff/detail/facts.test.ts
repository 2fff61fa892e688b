/*
 * Checks the texts, figures and request bodies that the staff detail's functions derive from
 * server records. Tables of rows cover pay, addresses, periods and labels; the block on status
 * changes follows a contract through draftOf into an editable draft and through contractChange
 * back into what is sent. Its cases share one fixed clock and one employment record, so their
 * outcome does not hang on the day they are run. Records are partial objects cast to their full
 * types, holding just the fields a case needs.
 */
import type { PayrollCustomColumnValue, PayrollStaffContract, StaffDeductionSetting } from '#/api/clients/payrollTax';
import type { EmploymentDetailRecord, EmploymentHistoryItem } from '#/api/clients/staff';
import { factsOf } from '../payrollSettings/settings';
import { contractedTimeText, employmentFacts, periodText } from './employmentFacts';
import { payFacts } from './payFacts';
import { monthlyPay, profileFacts, weeklyWorkHours } from './profileFacts';
import { authorityLabel } from './roles';
import { reviewRequest } from './status/review';
import { contractChange, draftOf } from './status/statusDraft';
import { dayText, startOfDay } from './workplaceDays';

// For hourly pay the expected sums are whole hours times the rate: 12 hours a week give 53 paid
// hours, 15 give 79. The 14.99 row guards the step between them: it is shown as 15 but paid for 66
// hours, so the threshold must be tested on the unrounded figure. Daily pay counts 22 days, kind 3
// passes the salary through, and kind 0 pays nothing yet still reports its weekly hours.
test.each([
  [1, 9860, 5, 8, 209 * 9860, 40],
  [1, 10_000, 3, 4, 530_000, 12],
  [1, 10_000, 5, 3, 790_000, 15],
  [1, 10_000, 1, 14.99, 660_000, 15],
  [1, 10_000, 3, 22 / 3, 1_150_000, 22],
  [1, 10_000, 3, 2.35, 310_000, 7.1],
  [2, 90_000, 5, 8, 22 * 90_000, 40],
  [3, 3_000_000, 5, 7.5, 3_000_000, 37.5],
  [0, 9860, 5, 8, 0, 40],
])('pay of kind %i at %i for %d days of %d hours is %i a month', (position, salary, days, hours, pay, week) => {
  const profile = { position, salary, contract_days: days, contract_hours: hours };
  expect([monthlyPay(profile), weeklyWorkHours(profile)]).toEqual([pay, week]);
});

// A city equal to its region is written once, and an empty city empties the whole address instead
// of leaving a gap in it.
test.each([
  ['서울특별시', '마포구', '새솔로 1', '서울특별시 마포구 새솔로 1'],
  ['세종시', '세종시', '새솔로 1', '세종시 새솔로 1'],
  ['서울특별시', '', '새솔로 1', ''],
])('the address of %s, %s, %s', (address_region, address_city, address_detail, address) => {
  expect(profileFacts({ address_region, address_city, address_detail }).homeAddress).toBe(address);
});

test.each([
  [[1, 2, 3, 4, 5], 480, '월/화/수/목/금(주 40시간)'],
  [[1, 1, 0], 250, '월/일(주 12.5시간)'],
  [[6], 200, '토(주 3.33시간)'],
  [[], 0, '(주 0시간)'],
])('days %j of %i minutes read %s', (days, workMin, text) => {
  // Each listed day gets the full workMin, so the expected hours are days times minutes: three
  // entries of 250 make 750 minutes, or 12.5 hours, although 월 is named once.
  const employment = { salary_schedules: days.map((dayType) => ({ dayType, workMin })) };
  expect(contractedTimeText(employment as EmploymentDetailRecord)).toBe(text);
});

// An empty item still yields the separator and 현재; the last row has both an end and a resignation
// day, and the resignation day is the one shown.
test.each([
  [{}, ' - 현재'],
  [{ start_date: '2024-01-02', end_date: '2025-01-01' }, '2024.01.02 - 2025.01.01'],
  [{ start_date: '2024-01-02', end_date: '2025-01-01', resign_date: '2024-06-30' }, '2024.01.02 - 2024.06.30'],
])('the period of %j', (item, text) => expect(periodText(item as EmploymentHistoryItem)).toBe(text));

describe('the dates of a change of status', () => {
  // Months count from zero, so this is 15 June 2026 at 14:00 local time, which falls inside the
  // leave below.
  const now = new Date(2026, 5, 15, 14).getTime();
  const leaveDates = { startDate: '2026-05-01', endDate: '2026-07-31', leaveReason: '육아' };
  const employment = { salary: { join_date: '2021-03-04' } } as EmploymentDetailRecord;
  // Every draft shares the employment record that joins on 2021-03-04; the cases vary only the
  // contract against it.
  const draft = (contract: Partial<PayrollStaffContract>) =>
    draftOf({ contract: contract as PayrollStaffContract, employment }, now);

  test.each([
    ['2020-01-02', '2020-01-02'],
    [null, '2021-03-04'],
  ])('a return from leave keeps the joining date (contract: %s)', (joinDate, sent) => {
    // Index 0 chooses being at work. The contract's own joining date is sent if there is one, even
    // though the employment record names a later day; only a null falls back to 2021-03-04.
    const back = { ...draft({ employmentStatus: 'LEAVE', joinDate, leaveDates }), selectedHireIndex: 0 };
    expect(contractChange(back)).toEqual({ employmentStatus: 'WORK', joinDate: sent });
  });

  test('a leave that was not touched goes back as it came, with its reason', () => {
    const leave = { employmentStatus: 'LEAVE', leaveDates } as const;
    expect(contractChange(draft(leave))).toEqual(leave);
  });

  test('an earlier leave or retirement is not offered again', () => {
    const working = draft({ employmentStatus: 'WORK', leaveDates, retireDate: '2019-01-01' });
    // The old dates give way to the clock's exact value, time of day included. A RESIGN contract
    // without a date, by contrast, stays without one: today is not filled in for it.
    expect(working).toMatchObject({ leaveStart: now, leaveEnd: now, retirementDate: now });
    expect(draft({ employmentStatus: 'RESIGN' })).toMatchObject({ selectedHireIndex: 2, retirementDate: undefined });
  });

  // The contract says RESIGN, but a joining day in either record overrides it when it shows a new
  // start. The later of the two joining days is then sent: 2021-03-04 against 2020-01-02, but
  // 2021-03-05 once the contract itself has moved on.
  test.each([
    ['before it', '2020-01-02', '2021-02-28', '2021-03-04'],
    ['on that day', '2020-01-02', '2021-03-04', '2021-03-04'],
    ['before it, with the new joining day', '2021-03-05', '2021-02-28', '2021-03-05'],
  ])(
    'who has joined again is at work, though the contract tells of a retirement %s (%s)',
    (_case, joinDate, retireDate, joined) => {
      const again = draft({ employmentStatus: 'RESIGN', joinDate, retireDate });
      expect(again).toMatchObject({ selectedHireIndex: 0, retirementDate: now });
      expect(contractChange(again)).toEqual({ employmentStatus: 'WORK', joinDate: joined });
    },
  );

  test('who has joined again keeps the joining day that was saved, also one before the old retirement', () => {
    const gone = { employmentStatus: 'RESIGN', joinDate: '2020-01-02', retireDate: '2021-02-28' } as const;
    // Sets the joining day by hand to one before the old retirement, then lays the resulting
    // change over the contract as a save would. The old retireDate remains in the merged contract,
    // so the second draft must go by the WORK status and not move the day to 2021-03-04 again.
    const change = contractChange({ ...draft(gone), joinDate: startOfDay('2020-01-02')! });
    expect(contractChange(draft({ ...gone, ...change }))).toEqual(change);
  });

  // The first two rows differ only in the page: the new joining day turns 퇴사 into 근무중, except on
  // the retirement page. In the third the retirement lies after both joining days, so it stands.
  test.each([
    ['2021-02-28', false, '근무중'],
    ['2021-02-28', true, '퇴사'],
    ['2026-06-30', false, '퇴사'],
  ])('a retirement on %s, on the page of those who have left: %s, reads %s', (retireDate, fromRetirementPage, text) => {
    const contract = { employmentStatus: 'RESIGN', joinDate: '2020-01-02', retireDate } as PayrollStaffContract;
    expect(employmentFacts({ contract, employment }, { fromRetirementPage }).hireType).toBe(text);
  });

  // The second row matches the "on that day" case above except that the contract's joining day is
  // 2021-03-04 too. With no later joining to point to, leaving on the first day counts as a real
  // retirement.
  test.each([
    ['a later day', '2020-01-02', '2026-06-30'],
    ['the day of joining', '2021-03-04', '2021-03-04'],
  ])('a retirement on %s holds', (_case, joinDate, retireDate) => {
    const gone = draft({ employmentStatus: 'RESIGN', joinDate, retireDate });
    expect(gone.selectedHireIndex).toBe(2);
    expect(dayText(gone.retirementDate)).toBe(retireDate);
  });
});

test('a review carries the attendance counts only of somebody who had a schedule', () => {
  const review = { starCount: { star0: 5, star1: 4, star2: 3 }, comment: '성실' };
  const counts = { late_count: 2, absence_count: 1, working_day: 30 };
  const marks = { commute_observance_point: 5, working_attitude_point: 4, work_skill_point: 3 };
  const rated = { store_id: 1, memo: '성실', ...marks };
  // The stars map by position to the three points, and comment becomes memo. has_schedule only
  // decides whether the counts are sent and is not part of the request; without it they turn into
  // null, even though figures were supplied.
  expect(reviewRequest(1, review, { ...counts, has_schedule: true })).toEqual({ ...rated, ...counts });
  const unknown = { late_count: null, absence_count: null, working_day: null };
  expect(reviewRequest(1, review, counts)).toEqual({ ...rated, ...unknown });
});

test('the kind of employment follows the saved terms, and the opener only while there are none', () => {
  const employment = { salary: { employment_type: 3 } } as EmploymentDetailRecord;
  expect(employmentFacts({ employment }, { employmentType: 1 }).employeeType).toBe('기간제');
  expect(employmentFacts({ employment: null }, { employmentType: 1 }).employeeType).toBe('정규직');
  expect(employmentFacts({}).employeeType).toBe(' ');
});

// Health insurance brings long-term care with it, so one enabled flag yields two names; settings
// that are absent count as not enabled.
test.each([
  ['pensionInsurance', ['국민']],
  ['healthInsurance', ['건강', '장기요양']],
  ['employInsurance', ['고용']],
])('%s alone is shown as %j', (insurance, names) => {
  const deduction = { settingInsurance: { [insurance]: { enabled: true } } } as unknown as StaffDeductionSetting;
  expect(payFacts({ deduction }).insuranceArray).toEqual(names);
});

test.each([
  [1, '시급 9,860(세전)'],
  [2, '일급 80,000(세전)'],
  [3, '연봉 30,000,000(세전)'],
])('pay of kind %i is shown as %s', (position, salaryType) => {
  // All three wages are filled in, so reading the wrong one for a position would show up as a
  // different amount.
  const salary = { position, hourWage: 9860, dailyWage: 80_000, annualWage: 30_000_000 };
  expect(payFacts({ employment: { salary } as EmploymentDetailRecord }).salaryType).toBe(salaryType);
});

test.each([
  ['EMPLOYEE', '근로소득'],
  ['BUSINESS', '사업소득'],
  ['DAILY', '일용소득'],
  ['RETIRE', '퇴직소득'],
  ['ETC', '기타소득'],
] as const)('income type %s is shown as %s', (taxType, label) => {
  expect(payFacts({ contract: { taxType } as PayrollStaffContract }).incomeType).toBe(label);
});

// Dependents and children differ, 3 against 2, so that swapped fields fail the test, and each
// column is named after its type to show which list it landed in. A missing overseas setting must
// read false.
test('figures and flags that stand side by side come each from its own record', () => {
  const dependents = { numberOfDependents: 3, numberOfChildrenUnderTwenty: 2 };
  const deduction = { settingWithholding: { smallBusinessTaxReduction: true, dependents } } as StaffDeductionSetting;
  const columns = ['TAXABLE', 'TAX_FREE', 'DEDUCT'].map((type) => ({ type, name: type }) as PayrollCustomColumnValue);
  expect(payFacts({ deduction, columns })).toMatchObject({
    dependentsCount: 3,
    underTwentyDependentCount: 2,
    smallCompanyDeduction: true,
    overSeaState: false,
    taxFreeArray: ['TAX_FREE'],
    taxNoFreeArray: ['TAXABLE'],
    taxDeductArray: ['DEDUCT'],
  });
  // The payroll settings read the same deduction under other field names, and both readings have
  // to agree.
  expect(factsOf({ deduction })).toMatchObject({ dependencyNum: 3, underTwenty: 2 });
});

test.each([
  [16, true, '전체/급여권한자'],
  [16, false, '전체권한자'],
  [32, false, '중간권한자'],
  [8, false, '보기권한자'],
  [64, false, '관리자 권한 추가'],
])('role %i is shown, as payroll owner (%s), as %s', (staffRoleId, isStaffPayrollOwner, label) => {
  // roleId and isSamePerson stay fixed, so the label can follow only staffRoleId and the payroll
  // flag. That flag is tried both ways for role 16, where it changes the wording.
  expect(authorityLabel({ staffRoleId, isStaffPayrollOwner, roleId: 4, isSamePerson: false })).toBe(label);
});
