/*
 * Opens the schedule scenes: the calendar, its editor, the tutorial, the contract schedule and the
 * requests for changes. The editor and the tutorial need the start of a week, which thisWeek works
 * out when the scene is opened. Variants repeat some scenes in the large workplace 201 and, as
 * user 1002, in workplace 401 abroad.
 */
import type { schedulesScenes } from '#/app/scenes/schedulesScenes';
import { onClock } from '../../data/calendar';
import type { TourRows } from '../tourRow';

/**
 * Gives the Sunday midnight that opens the current week in the zone. On a Wednesday day() is 3, so
 * three days are taken off and the time is cut to 00:00; on a Sunday nothing is taken off.
 */
function thisWeek(zone = 'Asia/Seoul') {
  const today = onClock(zone);
  return { startTime: today.subtract(today.day(), 'day').startOf('day').valueOf() };
}

export const schedulesTour: TourRows<typeof schedulesScenes> = {
  schedule: {
    workplace: 101,
    shows: '일정 없음',
    variants: {
      month: { inside: ['조회기간 설정하기'], shows: '조회하기' },
      large: { workplace: 201, shows: '명' },
      abroad: { user: '1002', workplace: 401, shows: 'Bruno Brindle' },
    },
  },
  scheduleEdit: {
    workplace: 101,
    properties: () => thisWeek(),
    isSideways: true,
    shows: '박다솔 월',
    variants: {
      work: { inside: ['박다솔', '생성', '근무'], shows: '반복 설정' },
      timeOff: { inside: ['박다솔', '생성', '휴무'], shows: '직접 입력' },
      large: { workplace: 201, shows: ' 월, ' },
      abroad: {
        user: '1002',
        workplace: 401,
        // The zone comes from the store's own record, because midnight in Seoul would fall within
        // another day there.
        properties: ({ world }) => thisWeek(world.stores[401]!.timezone_id),
        shows: ' 월, ',
      },
    },
  },
  scheduleTutorial: {
    workplace: 101,
    properties: () => thisWeek(),
    isSideways: true,
    wayOut: 'none',
    shows: '튜토리얼 진행 안내',
    variants: { begun: { inside: ['확인'], shows: '먼저, 일정을 편집할 칸을 선택해봅시다' } },
  },
  contractScheduleEdit: {
    workplace: 101,
    // The name and the id must describe the same person, since the filled variant looks for that
    // name in the result.
    properties: () => ({ userName: '박다솔', user_id: 2002, getSchedule: () => {} }),
    isSideways: true,
    shows: '위생교육',
    variants: { filled: { inside: ['월', '수', '주간 09:00-18:00', '금', '생성'], shows: '박다솔 수, 주간' } },
  },
  scheduleModifyRequestList: {
    workplace: 101,
    shows: '오전에 병원 예약이 있습니다.',
    variants: { reject: { inside: ['거절'], shows: '거절 사유를 입력해주세요.' } },
  },
  scheduleApprovedRejectedHistory: { workplace: 101, shows: '거절됨' },
};
