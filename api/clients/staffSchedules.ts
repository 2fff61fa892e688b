/** One staff member's schedules, with the work records that were clocked against them. */
import { request } from '#/api/request';
import type { Id } from './endpoint';

/** A clock-in and its clock-out. Either may have been missed, and is then null or 0. */
export interface WorkRecord {
  rolls_id: number;
  start_time_e: number | null;
  end_time_e: number | null;
  /** The same two in the server's own form, which is never shown or edited. */
  start_time?: unknown;
  end_time?: unknown;
  /** "normal" or "abnormal". A normal record without a clock-out is of somebody still at work. */
  status: string;
  /** The minutes that count as worked. */
  adjust_work_minutes: number;
  extra_work_time: number;
}

export interface StaffScheduleElement {
  schedule_id: number | null;
  schedule_element_id: number | null;
  schedule_group_id: number | null;
  schedule_member_id: number | null;
  /** YYYYMMDD. An end past midnight lies on the next date. */
  schedule_date: string;
  start_time: number;
  end_time: number;
  schedule_template_id: number;
  /** For time off it also tells the kind. */
  schedule_template_name: string | null;
  schedule_type: number;
  holiday_type: number;
  rolls: WorkRecord[] | null;
}

export interface StaffScheduleDay {
  schedule_list: StaffScheduleElement[] | null;
  /** The day's records that belong to no schedule. */
  rolls_list: WorkRecord[] | null;
}

/** Totals and the minimum are minutes. */
export interface StaffScheduleMemberInfo {
  user_info_vo: { username: string; position: number };
  /** Without overtime. */
  total_working_time: number;
  total_overtime: number;
  /** Paid time off. */
  total_holiday_time: number;
  weekly_working_hours: number | null;
  min_working_time: number;
  check_min_working_time: boolean | number;
  /** By date, written YYYYMMDD. A date that is missing has neither schedules nor records. */
  schedule_map: Record<string, StaffScheduleDay>;
}

export const getStaffScheduleList = (
  userId: Id,
  params: { store_id: Id; search_start_date: number; search_end_date: number },
) => request<{ member_info: StaffScheduleMemberInfo }>(`/v1/schedule/staff/${userId}/list`, 'get', params);

/** The schedule that covers a record, if one does. A time that the record lacks is sent as 0. */
export const getStaffScheduleByCommute = (
  userId: Id,
  params: { store_id: Id; commute_start_time: number; commute_end_time: number },
) =>
  request<{ schedule_info?: { start_time: number; end_time: number } | null }>(
    `/v1/schedule/staff/scheduleByCommute/${userId}`,
    'get',
    params,
  );

// Offered by the server and used by no screen yet

export const postStaffMemberSchedule = (id: Id, body: object) =>
  request(`/v1/schedule/staff/${id}/memberSchedule`, 'post', body);

/** The ids under which the payroll-transfer service's bank side knows a staff member. */
export const getStoreStaffInfo = (storeId: Id, userId: Id) =>
  request<{ response: { storeStaff: { storeId: number; storeStaffId: number } } }>(
    `/payroll/web/v2/kelvo-stores/${storeId}/kelvo-users/${userId}`,
    'get',
    undefined,
    [],
    false,
    false,
    false,
    true,
  );
