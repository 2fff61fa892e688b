/*
 * Checks the overview's Korean wording and the make-up of its sections. The period and commute
 * texts are tested on the text functions directly, while the scheduler and advanced rules go
 * through pushSectionData, so that hidden rows and left-out sections are covered too.
 */
import type { ScheduleStoreSetting } from '#/api/clients/schedules';
import type { CommutePolicyRecord, SalaryPolicyRecord, StorePolicy } from '#/api/clients/storePolicy';
import { convertEnterpriseInfo } from '#/api/clients/workRules';
import { strings } from '#/core/texts/strings';
import { dayjs } from '#/core/time';
import { formatPayrollPeriod, timeSettings } from './overviewTexts';
import { pushSectionData } from './policySections';

// The tables of test.each are read before this hook runs, so they must hold plain literals and no
// looked-up strings.
beforeAll(() => {
  strings.setLanguage('ko');
  dayjs.locale('ko');
});

/**
 * Builds the setting rows and converts them with convertEnterpriseInfo, so a test names only ids
 * and values. The policy stays empty, as the tests that use this look at the scheduler and
 * advanced sections alone.
 */
function sectionsOf(settings: Record<string, string>, scheduler: Partial<ScheduleStoreSetting> = {}) {
  const rows = Object.entries(settings).map(([env_id, value]) => ({ env_id, env_type: 'TEXT', value }));
  return pushSectionData({ policy: {}, scheduler, workRules: convertEnterpriseInfo(rows) }, () => {});
}

// An end day of 32 reads as the last day of the month. In the third row salary_add_month is 1
// without effect, because the period doesn't start on the 1st.
test.each<[Partial<SalaryPolicyRecord>, string]>([
  [{ salary_start_day: 1, salary_end_day: 32, salary_add_month: 1 }, '당월 1일 ~ 당월 말일'],
  [{ salary_start_day: 1, salary_end_day: 32, salary_add_month: 0 }, '전월 1일 ~ 전월 말일'],
  [{ salary_start_day: 11, salary_end_day: 10, salary_add_month: 1 }, '전월 11일 ~ 당월 10일'],
  [{ salary_start_day: 11 }, '설정 필요'],
])('the period %j reads %s', (policy, text) => {
  expect(formatPayrollPeriod(policy)).toBe(text);
});

// The sign of a time picks the direction of rounding. In the last row the break fields are filled,
// yet without apply_date they still read as not set.
test.each<[Partial<CommutePolicyRecord>, string[]]>([
  [
    { enuri_time: -5, enuri_time_e: 0, apply_date: 1, break_time_on_off: 1, unit_time: 4, break_time: 30 },
    ['5분 단위로 앞으로 당기기', '5분 단위로 앞으로 당기기', '4시간 근무시 30분 휴식'],
  ],
  [
    { enuri_time: 10, enuri_time_e: -1, apply_date: 1, break_time_on_off: 0, unit_time: 4, break_time: 30 },
    ['10분 단위로 뒤로 밀기', '1분 단위로 앞으로 당기기', '휴게시간 없음'],
  ],
  [{ enuri_time: 0, break_time_on_off: 1, unit_time: 4, break_time: 30 }, ['설정 필요', '설정 필요', '설정 필요']],
])('the commute policy %j reads %j', (commutePolicyRequest, texts) => {
  // The cast allows salary_policy to be left out, which timeSettings takes as no pay policy.
  const { startTimeText, endTimeText, breakTimeText } = timeSettings({ commutePolicyRequest } as StorePolicy);
  expect([startTimeText, endTimeText, breakTimeText]).toEqual(texts);
});

test('a workplace without a pay policy is paid on the 15th', () => {
  expect(timeSettings({ salary_policy: null }).salaryDayText).toBe('매월 15일');
});

// A scheduler that is off hides every other setting behind OFF. While it is on, 0 and null minutes
// both read OFF, and a missing role gives an empty text where DEFAULT gives OFF.
test.each([
  [undefined, undefined, undefined, undefined, ['OFF', 'OFF', 'OFF']],
  [false, true, 'STAFF_AUTHORITY', 10, ['OFF', 'OFF', 'OFF']],
  [true, true, 'DEFAULT', 0, ['ON', 'OFF', 'OFF']],
  [true, false, 'OWNER_AUTHORITY', 10, ['OFF', '관리자에게 승인 요청', '10분 전']],
  [true, true, 'STAFF_AUTHORITY', null, ['ON', '직원 스스로 관리', 'OFF']],
  [true, true, undefined, 30, ['ON', '', '30분 전']],
] as const)(
  'a scheduler enabled %s, permitted %s, managed by %s, reminding at %s',
  (isOn, permit, role, minutes, texts) => {
    // The two gaps skip the pay and commute sections, so the scheduler has to stay third.
    const [, , scheduler] = sectionsOf(
      {},
      {
        schedule_setting_enabled: isOn,
        schedule_setting_permit: permit,
        schedule_setting_management_role: role,
        schedule_setting_notification: minutes,
      },
    );
    expect(scheduler?.data.map(({ content }) => content)).toEqual(texts);
  },
);

test('advanced rules show as far as they are permitted, and their values only while they are on', () => {
  // Gives undefined when the section is left out, otherwise its edit flag and the contents of the
  // rows that aren't hidden.
  const shown = (settings: Record<string, string>) => {
    const section = sectionsOf(settings).find(({ key }) => key === 'advancedFeatures');
    const rows = section?.data.filter(({ viewType }) => viewType !== 'hidden');
    return section && [section.useEdit, rows?.map(({ content }) => content)];
  };
  expect(shown({ BREAK_TIME_PERMIT: '1' })).toBeUndefined();
  // The enterprise permit alone brings the section and its edit button, with every row hidden.
  expect(shown({ ENTERPRISE_PERMIT: '1' })).toEqual([true, []]);
  // The weekly hours are permitted but not enabled, so 52 gives way to the text for not used; the
  // 90 minutes are enabled and read as 1.5 hours.
  expect(
    shown({
      WEEKLY_WORKING_HOURS: '52',
      WEEKLY_WORKING_HOURS_PERMIT: '1',
      MIN_WORKING_TIME: '90',
      MIN_WORKING_TIME_PERMIT: '1',
      MIN_WORKING_TIME_ENABLED: '1',
    }),
  ).toEqual([false, ['사용 안함', '1.5 시간']]);
});
