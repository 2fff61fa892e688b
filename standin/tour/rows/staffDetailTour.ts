/*
 * Opens the detail page and the salary setting of staff in workplace 101. Both need several ids of
 * one person at once, which idsOf collects from the staff record in the world, so no row has to
 * repeat seeded ids.
 */
import type { staffScenes } from '#/app/scenes/staffScenes';
import type { Played, TourRows } from '../tourRow';

/** The ids by which the lists open somebody of the café. */
const idsOf = (userId: number, { world }: Played) => {
  // Staff are keyed by workplace and user, such as '101-2001'. Somebody without pay data makes
  // this throw.
  const { storeStaffId, staffInfoId, settingMapperId } = world.staff[`101-${userId}`]!.pay!;
  return { staff_id: userId, store_id: '101', storeStaffId, staffInfoId, settingMapperId };
};

export const staffDetailTour: TourRows<Pick<typeof staffScenes, 'staffInfo' | 'staffSalarySetting'>> = {
  staffInfo: {
    workplace: 101,
    properties: (played) => ({ ...idsOf(2001, played), employmentType: 1, isManager: true, isPayOwner: true }),
    shows: 'user2001@kelvo.example',
    variants: {
      employment: { inside: ['고용정보'], shows: '월/화/수/목/금(주 40시간)' },
      pay: { inside: ['급여정보'], shows: '연봉 36,000,000(세전)' },
      leave: { inside: ['잔여연차(개)'], shows: '잔여연차를 입력해주세요.', wayOut: ['닫기', '뒤로'] },
      retired: {
        // Opens another person, 2007, as the retirement page would, and passes neither isManager
        // nor isPayOwner.
        properties: (played) => ({ ...idsOf(2007, played), employmentType: 1, fromRetirementPage: true }),
        inside: ['고용정보'],
        shows: '4대보험 상실신고',
      },
    },
  },
  staffSalarySetting: { workplace: 101, properties: (played) => idsOf(2001, played), shows: '배우자: 1명' },
};
