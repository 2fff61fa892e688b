/** Work schedules: their templates, the lock that an editor holds, the staff's requests and the workplace's settings. */
import { request } from '#/api/request';
import type { Id } from './endpoint';

/** The two refusals that editors explain themselves. */
export const RETURN_CODE = Object.freeze({
  /** The user may not edit the workplace's schedules now. */
  SCHEDULE_AUTH_ERROR: 30404,
  /** The workplace has switched schedules off. */
  SCHEDULE_SETTING_ERROR: 30407,
});

export const editRefusals: readonly number[] = Object.values(RETURN_CODE);

/** `SCHEDULE_TYPE` and `HOLIDAY_TYPE` name the values. */
export interface ScheduleKinds {
  schedule_type: number;
  holiday_type: number;
}

// Templates. Times of day are "HH:mm"; an end after midnight counts on, up to "40:00".

export interface ScheduleTemplate extends ScheduleKinds {
  schedule_template_id: number;
  schedule_template_name: string;
  color: string;
  template_start_time: string;
  template_end_time: string;
}

export interface TemplateReply {
  template_list?: ScheduleTemplate[] | null;
}

export const getScheduleTemplate = (storeId: Id) => request<TemplateReply>(`/v1/schedule/${storeId}/template`, 'get');

// A week in the editor

export interface ScheduleElement extends ScheduleKinds {
  schedule_id: number;
  start_time: number;
  end_time: number;
  color: string;
  schedule_template_name: string;
  /** 0 when it was made from no template. */
  schedule_template_id: number;
}

export interface ScheduleUser {
  user_id: number;
  username: string;
  position: number;
  profile_img: string;
}

export interface ScheduleMapDay {
  /** Under the user ids. */
  all_schedule_and_rolls?: Record<string, { schedule_list?: ScheduleElement[] | null } | null> | null;
}

export interface WeekReply {
  schedule_info?: {
    user_list?: ScheduleUser[] | null;
    /** Under the days, as "YYYYMMDD". */
    schedule_map?: Record<string, ScheduleMapDay | null> | null;
  } | null;
}

export const getScheduleList = (
  storeId: Id,
  query: { page_name: 'edit'; start_time: number; end_time: number },
  acceptedCodes?: readonly number[],
  isSilent = false,
) => request<WeekReply>(`/v1/schedule/${storeId}/list`, 'get', query, acceptedCodes, isSilent);

// Saving

export interface ScheduleCreateItem extends ScheduleKinds {
  store_id: number;
  user_id: number;
  start_time: string;
  end_time: string;
  template_name: string;
  template_color: string;
  /** 1 for Sunday to 7 for Saturday, as in "2,4,6". A contract sends one day, counted from 0. */
  repeat_day_of_week: string | number;
  /** The first and the last instant of the repetition. */
  schedule_start_time: number;
  schedule_end_time: number;
  schedule_template_id: number;
  temp_schedule_request_id: string | number;
}

export interface ScheduleDeletionItem extends ScheduleKinds {
  store_id: number;
  user_id: number;
  /** 1 for this day and all that follow. */
  is_repeat: 0 | 1;
  schedule_apply_start_time: number;
  schedule_template_id: number;
  deleted_schedule_tmp_id: number;
  /** The `temp_schedule_request_id`s of the creations in the same save that it cuts into, joined by commas. */
  created_schedule_tmp_ids: string;
  start_time: string;
  end_time: string;
  template_name: string;
}

export interface ScheduleSaveRequest {
  schedule_request: ScheduleCreateItem[];
  deleted_schedule_request: ScheduleDeletionItem[] | null;
  /** Only with the weekly pattern of a contract. */
  schedule_user_id?: string;
}

export const postScheduleList = (storeId: Id, body: ScheduleSaveRequest) =>
  request(`/v1/schedule/${storeId}/list`, 'post', body);

/** Writes the weekly pattern of somebody's contract through to the schedules. */
export const updateSchedule = (storeId: Id, body: ScheduleSaveRequest) =>
  request(`/v1/schedule/${storeId}/contract`, 'post', body);

export const postRetirementSchedule = (storeId: Id, userId: Id) =>
  request(`/v1/schedule/${storeId}/retirement/${userId}`, 'post');

// The edit lock: ask whether it is free, take it, give it back

const lockPath = (storeId: Id) => `/v1/schedule/${storeId}/temp/qualification`;

export const getSchedulePermission = (storeId: Id) => request(lockPath(storeId), 'get');
/** Rejects with the reply itself, and no alert, where its code is one of `RETURN_CODE`. */
export const postSchedulePermission = (storeId: Id) => request(lockPath(storeId), 'post', undefined, editRefusals);
export const revertSchedulePermission = (storeId: Id, userId: Id, silent = false) =>
  request(`${lockPath(storeId)}/${userId}`, 'post', undefined, undefined, silent);

// A month and a day in the overview

export interface ScheduleSummary {
  color: string;
}

export interface CalendarReply {
  data?: {
    /** Under the days, as "YYYYMMDD". The spelling is the server's. */
    summery?: Record<
      string,
      { scheduleSummaryList?: ScheduleSummary[] | null; abnormalRollFlag?: boolean } | null
    > | null;
  } | null;
}

export const getScheduleCalendar = (storeId: Id, start: number, end: number) =>
  request<CalendarReply>(`/v1/schedule/${storeId}/summary?start_time=${start}&end_time=${end}`, 'get');

export interface ScheduleDayMember {
  user_id: number;
  user_name: string;
  profile_img: string;
  position: number;
  /** Null while there is no work record for the day. */
  status: string | null;
  /** 0 for somebody who came on time. */
  work_flag: number;
  resign: boolean;
  commute_start_time: number | null;
  commute_end_time: number | null;
}

export interface ScheduleDayGroup {
  schedule_id: number;
  tabs_name: string;
  color: string | null;
  schedule_start_time: number | null;
  schedule_end_time: number | null;
  schedule_type: number;
  join_count: number;
  members?: ScheduleDayMember[] | null;
}

export interface DayReply {
  today_work_tab_vo?: {
    scheduleWorkingToday?: ScheduleDayGroup[] | null;
    scheduleHoliday?: ScheduleDayGroup[] | null;
    noScheduleToday?: ScheduleDayGroup | null;
  } | null;
}

/** The day is written "YYYY-MM-DD". */
export const getScheduleCardList = (storeId: Id, day: string) =>
  request<DayReply>(`/v1/schedule/${storeId}/rolls?date=${day}`, 'get');

// One person's schedules and work records

/** A record and the schedule it belongs to share `schedule_element_id`, or else `schedule_id`. */
interface ScheduleLink {
  schedule_element_id?: number | null;
  schedule_id?: number | null;
}

export interface StaffRoll extends ScheduleLink {
  rolls_id: number;
  status: string;
  /** Zero or null where the clock-in or the clock-out is missing. */
  start_time: number | null;
  end_time: number | null;
  /** The instants of the clock-in and the clock-out. */
  start_time_e: number | null;
  end_time_e: number | null;
  adjust_work_minutes: number;
}

export interface StaffSchedule extends ScheduleKinds, ScheduleLink {
  start_time: number;
  end_time: number;
  schedule_template_name: string;
}

/** A silent call shows no alert when it fails. */
export const getScheduleRollByStaff = (
  userId: Id,
  body: { start_time: number; end_time: number; store_id: Id },
  isSilent = false,
) =>
  request<{ rolls?: StaffRoll[] | null; schedules?: StaffSchedule[] | null }>(
    `/v1/schedule/${userId}/rolls`,
    'post',
    body,
    undefined,
    isSilent,
  );

// What the staff ask to have changed

export const REQUEST_ACTION = Object.freeze({ add: 1, delete: 2, change: 3 });

export interface ScheduleChangeRequest extends ScheduleKinds {
  schedule_staff_request_id: number;
  request_action: number;
  /** "CONFIRM" or "DENIED" once it is answered. */
  request_status: string;
  schedule_title: string | null;
  new_start_time: number | null;
  new_end_time: number | null;
  old_schedule_title: string | null;
  old_start_time: number | null;
  old_end_time: number | null;
  schedule_start_time: number;
  username: string | null;
  profile_img: string;
  position: number;
  memo: string | null;
  reply: string | null;
  manager_name: string | null;
}

export interface ScheduleDecision {
  request_status: 'CONFIRM' | 'DENIED';
  schedule_staff_request_id: number;
  /** Why it is rejected; empty for an approval. */
  reply: string;
}

type PendingSearch = { search_type: 2 };
type HistorySearch = { search_type: 1; search_start_date: number; search_end_date: number; request_status: 'ALL' };

export const getScheduleMemberRequest = (query: { search_store_id: Id } & (PendingSearch | HistorySearch)) =>
  request<{ result?: ScheduleChangeRequest[] | null }>('/v1/schedule/scheduleMemberRequest', 'get', query);

export const approveScheduleMemberRequest = (storeId: Id, decisions: ScheduleDecision[]) =>
  request(`/v1/schedule/${storeId}/scheduleMemberRequest/approve`, 'post', decisions);

/** Fails without an alert. */
export const getDashboardScheduleRequest = (storeId: Id) =>
  request<{ schedule_member_request_cnt?: number | null }>(
    `/v1/schedule/${storeId}/dashboard/scheduleStaffRequest`,
    'get',
    undefined,
    undefined,
    true,
  );

// Settings and the tutorial

export interface ScheduleStoreSetting {
  schedule_setting_enabled: boolean;
  schedule_setting_permit: boolean;
  /** Who changes a schedule: no member of staff, a manager at their request, or they themselves. */
  schedule_setting_management_role: 'DEFAULT' | 'OWNER_AUTHORITY' | 'STAFF_AUTHORITY';
  /** Minutes between the reminder and the clock-in; 0 or missing for no reminder. */
  schedule_setting_notification?: number | null;
}

export const getStoreSetting = (storeId: Id) =>
  request<{ setting?: ScheduleStoreSetting | null }>(`/v1/schedule/store/${storeId}/setting`, 'get');

export const checkScheduleTutorial = () => request<{ read?: boolean }>('/v1/schedule/tutorial', 'get');
/** The whole body is the workplace's id, as a number. */
export const setScheduleTutorial = (storeId: Id) => request('/v1/schedule/tutorial', 'post', Number(storeId));
