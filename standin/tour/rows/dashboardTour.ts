/*
 * Describes the dashboard and its statistics scenes, each at a workplace. Rows without properties
 * or steps open with an empty object. The variant abroad changes user and workplace together, and
 * ids in properties and store are written as strings.
 */
import type { dashboardScenes } from '#/app/scenes/dashboardScenes';
import type { TourRows } from '../tourRow';

export const dashboardTour: TourRows<typeof dashboardScenes> = {
  dashboard: {
    workplace: 101,
    shows: '출퇴근 미체크 내역',
    wayOut: ['사업장 목록'],
    variants: {
      abroad: { user: '1002', workplace: 401, shows: '근무 통계' },
      created: { store: { isCreatedNow: 'true', createdStoreId: '101' }, shows: '확인', wayOut: 'none' },
    },
  },
  dashboardCommuteStatisticsSetting: { workplace: 101, properties: () => ({ storeId: '101' }), shows: '총 근무시간' },
  commuteAbnormalStatistics: { workplace: 101, shows: '출근 미체크율' },
  commuteLateStatistics: { workplace: 101, shows: '평균 지각횟수' },
  commuteWorkHours: { workplace: 101, shows: '최대근무시간: 52시간' },
};
