/** What needs the owner's attention, and where it is dealt with. */
import { handOff } from '#/core/handOff';
import { openScene } from '#/core/scenes';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { checkFullAuthority } from '#/domain/roles/permission';
import type { DashboardRecord } from './homeRecords';

/**
 * The keys of this table are the source of NotificationKey. With satisfies, the handlers are
 * checked against the signature while the exact keys are kept; an annotation with Record would
 * widen them to string.
 */
const actions = {
  scheduleModifyRequest: () => openScene('scheduleModifyRequest'),
  overtimeManagement: () => openScene('overtimeManagement'),
  rollsAbnormalList: () => openScene('rollsAbnormalList'),
  employmentInfoInput: () => openScene('notifyJoiningStaffOnGoing'),
  batteryRemaining: ({ upperNotiVO }) =>
    openScene('batteryRemaining', { remain: numberOf(upperNotiVO?.batteryLifeRemaining?.remain) }),
  // The card is shown whatever the role, so the role is checked here: without full authority a tap
  // does nothing.
  rollsModifyRequestList({ role_id }) {
    if (!checkFullAuthority(role_id)) return;
    void handOff('goChangeCommuteTime', 'ChangeCommuteTimeActivity');
  },
  // An empty storeId is sent as 0.
  abusingConfirm: ({ bottonNotiVO }, storeId) =>
    openScene('abusingConfirm', { service_type: numberOf(bottonNotiVO?.service_type), store_id: storeId || 0 }),
  minWorkHourUnfulfilled: () => void handOff('goMinWorkingHoursUnmetHistory', 'MinWorkingHoursUnmetHistoryActivity'),
} satisfies Record<string, (dashboard: DashboardRecord, storeId: string) => void>;

export type NotificationKey = keyof typeof actions;

/**
 * Each handler is called with both arguments, and those that need fewer ignore the rest.
 */
export function upperNotificationsAction(key: NotificationKey, dashboard: DashboardRecord, storeId: string): void {
  actions[key](dashboard, storeId);
}

export interface NotificationCardItem {
  key: NotificationKey;
  title: string;
  content: string;
  /** 0 is not shown. */
  badge?: number | string;
}

/**
 * Anything but an array counts as 0, so a list that the server left out needs no check by the
 * callers.
 */
const lengthOf = (list: unknown) => (Array.isArray(list) ? list.length : 0);

/**
 * Adds up two separate lists: 2 join requests and 3 applicants give 5, and a missing list adds
 * nothing.
 */
export function newApplicantCount({ upperNotiVO }: DashboardRecord): number {
  return lengthOf(upperNotiVO?.joinRequestList) + lengthOf(upperNotiVO?.storeApplicantsVoList);
}

const lowBatteryDays = 5;

export function notificationsOf(dashboard: DashboardRecord): NotificationCardItem[] {
  const waiting = dashboard.upperNotiVO;
  const missedChecks = numberOf(waiting?.abnormalRollsCount);
  const withoutTerms = numberOf(waiting?.not_salary_staff_count);
  // Without a number to parse this is NaN, and NaN <= 5 is false, so no card appears. A fallback
  // to 0 would announce D-0 for a workplace without a battery figure.
  const batteryDays = parseFloat(textOf(waiting?.batteryLifeRemaining?.remain));
  const timeRequests = lengthOf(waiting?.commute_modify_request);
  const shortShifts = numberOf(waiting?.rollsMinTimeCount);
  // The order here is the order of the cards. The first two depend on a setting and not on their
  // count, so they stay with a badge of 0; the others need something to report. A battery with 3
  // days left gets a title ending in D-3 and no badge.
  const cards: (NotificationCardItem | false)[] = [
    dashboard.schedule_setting_management_role === 'OWNER_AUTHORITY' && {
      key: 'scheduleModifyRequest',
      title: strings.scheduleModifyRequest,
      content: strings.noticeScheduleModifyRequest,
      badge: numberOf(dashboard.schedule_member_request_cnt),
    },
    Boolean(dashboard.extra_work_pre_approval_enabled) && {
      key: 'overtimeManagement',
      title: strings.overtimeManagement,
      content: strings.noticeConfirmOvertimeRequest,
      badge: numberOf(dashboard.request_extra_count),
    },
    missedChecks > 0 && {
      key: 'rollsAbnormalList',
      title: strings.abnormalList,
      content: strings.noticeAbnormalList,
      badge: missedChecks,
    },
    withoutTerms > 0 && {
      key: 'employmentInfoInput',
      title: strings.employmentInfoInput,
      content: strings.noticeEmploymentInfoInput,
      badge: withoutTerms,
    },
    batteryDays <= lowBatteryDays && {
      key: 'batteryRemaining',
      title: `${strings.batteryRemaining} D-${batteryDays}`,
      content: strings.noticeBatteryRemaining,
    },
    timeRequests > 0 && {
      key: 'rollsModifyRequestList',
      title: strings.commuteModifyRequest,
      content: strings.noticeCommuteModifyRequest,
      badge: timeRequests,
    },
    Boolean(waiting?.is_device_duplicate) && {
      key: 'abusingConfirm',
      title: strings.needToConfirmed,
      content: strings.commuteAbusingNotice,
      badge: '!',
    },
    shortShifts !== 0 && {
      key: 'minWorkHourUnfulfilled',
      title: strings.minWorkHourUpperNotiTitle,
      content: strings.minWorkHourUpperNotiSubTitle,
      badge: shortShifts,
    },
  ];
  // Drops the entries whose condition failed and keeps the order of the rest. The conditions must
  // give exactly false, hence the Boolean() around server values above: a bare 0 or undefined
  // would pass this filter.
  return cards.filter((card) => card !== false);
}
