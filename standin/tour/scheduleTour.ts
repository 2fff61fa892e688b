/*
 * Tells the tour how to reach the schedule scenes and which text shows that each has loaded. A
 * variant repeats its parent row except for what it names: `month` keeps workplace 101, while
 * `abroad` replaces user, workplace and text.
 */
import type { scheduleScenes } from '#/app/scenes/scheduleScenes';
import type { TourRows } from './tourRow';

export const scheduleTour: TourRows<typeof scheduleScenes> = {
  schedule: {
    workplace: 101,
    shows: '일정 없음',
    variants: {
      month: { inside: ['조회기간 설정하기'], shows: '조회하기' },
      large: { workplace: 201, shows: '명' },
      abroad: { user: '1002', workplace: 401, shows: 'Bruno Brindle' },
    },
  },
  scheduleModifyRequestList: {
    workplace: 101,
    shows: '오전에 병원 예약이 있습니다.',
    variants: { reject: { inside: ['거절'], shows: '거절 사유를 입력해주세요.' } },
  },
  scheduleApprovedRejectedHistory: { workplace: 101, shows: '거절됨' },
};
