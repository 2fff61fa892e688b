/*
 * Describes how to open the scenes about work records at workplace 101, together with the device
 * and overtime rows. Most properties centre on one member of staff, whose records are looked up in
 * the played world. A row's prepare alters that world before the properties are built, so a scene
 * meets the data in the state its row needs.
 */
import type { attendanceScenes } from '#/app/scenes/attendanceScenes';
import { hour, onClock } from '../../data/calendar';
import { fullName } from '../../data/people';
import type { Played, TourRows } from '../tourRow';
import { deviceTour } from './deviceTour';
import { overtimeTour } from './overtimeTour';

const barista = 2002;

function thisMonthOf(userId: number, zone = 'Asia/Seoul') {
  // Both ends come from a single reading of the clock, so they belong to the same month even if it
  // turns at that moment.
  const now = onClock(zone);
  return { userId, startDate: now.startOf('month').valueOf(), endDate: now.endOf('month').valueOf(), roleId: 4 };
}

/**
 * Records that still lack a start or an end are left out, so one changed by forgetClockOut is no
 * longer found here.
 */
const recordsOf = ({ world }: Played, userId: number) =>
  Object.values(world.workRecords).filter(
    (record) => record.user_id === userId && record.start_time && record.end_time,
  );

function twoRecords(played: Played) {
  // The times are renamed with the ending "_e", and passed_rolls_id repeats the ids in the same
  // order. With fewer than two finished records both lists simply get shorter.
  const rolls = recordsOf(played, barista)
    .slice(0, 2)
    .map(({ rolls_id, start_time, end_time }) => ({ rolls_id, start_time_e: start_time, end_time_e: end_time }));
  return { staff_id: barista, rolls, passed_rolls_id: rolls.map(({ rolls_id }) => rolls_id) };
}

/** Whatever chance has seeded, one clock-out is missing. */
function forgetClockOut(played: Played): void {
  // Only a record begun more than 48 hours ago will do, so a recent shift is not picked. If there
  // is none, Object.assign throws on undefined and the plan fails.
  const record = recordsOf(played, barista).find(({ start_time }) => start_time! < Date.now() - 48 * hour)!;
  // Changes the record in the world itself, not a copy. The minutes are set to 0 along with the
  // end, as they cannot be counted without one.
  Object.assign(record, { end_time: null, status: 'abnormal', adjust_work_minutes: 0, extra_work_time: 0 });
}

/**
 * The spread tables come first, so a row below with the same key would replace theirs.
 */
export const attendanceTour: TourRows<typeof attendanceScenes> = {
  ...deviceTour,
  ...overtimeTour,
  staffWorkLogViewPermission: { workplace: 101, shows: '월급직 (' },
  exportExcelFile: {
    workplace: 101,
    properties: () => ({ excelType: 'commute' }),
    shows: '근무 엑셀 파일 내보내기',
    isHostOnly: true,
    variants: {
      payroll: {
        prepare: forgetClockOut,
        properties: () => ({ excelType: 'payroll' }),
        shows: '급여 엑셀 파일 내보내기',
      },
    },
  },
  staffWorkRecordAndCalendar: {
    workplace: 101,
    properties: () => thisMonthOf(barista),
    shows: '(월급직)',
    variants: { withoutTerms: { properties: () => thisMonthOf(2006), shows: '일정없음' } },
  },
  workRecordAndCalendarEdit: {
    workplace: 101,
    properties: twoRecords,
    shows: '삭제하기',
    variants: {
      create: { properties: () => ({ staff_id: barista, byCreateWorkLogButton: true }), shows: '근무기록 생성하기' },
    },
  },
  workRecordAndCalendar: {
    workplace: 101,
    // The name is read from the seeded people, so that it agrees with the records shown for the
    // same id.
    properties: ({ world }) => ({
      userId: barista,
      storeId: 101,
      userName: fullName(world.people[barista]!),
      positionName: '월급직',
    }),
    shows: '09:00 - 18:00',
    isHostOnly: true,
  },
  rollsAbnormalList: { workplace: 101, prepare: forgetClockOut, properties: () => ({}), shows: '--:--' },
  abusingConfirm: { workplace: 101, properties: () => ({ service_type: 0, store_id: '101' }), shows: 'Galaxy S24' },
};
