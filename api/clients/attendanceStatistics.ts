/** Figures about one staff member's attendance. */
import { request } from '#/api/request';
import { signedPost, unsignedPost, type Id } from './endpoint';

/** One week of a staff member. Paid vacation and overtime are parts of the time worked; all three are minutes. */
export interface WorkingHoursStat {
  weekly_working_hours?: number | null;
  work_time_stat?: {
    total_actually_work_time: number;
    total_vacation_time: number;
    total_extra_work_time: number;
    hour: number;
    minute: number;
    user_id: number;
    username: string;
    profile_img: string;
    position: number;
  } | null;
}

/** The two times bound a week from Monday to Sunday. The server does want `userId` spelt this way. */
export const getWorkingHoursStat = unsignedPost<
  { store_id: Id; userId: Id; statistics_start_time: number; statistics_end_time: number },
  { entity?: WorkingHoursStat | null }
>('/api/v3/stat/getWorkingHoursStat');

export interface StaffWorkingCounts {
  has_schedule: boolean;
  late_count: number;
  absence_count: number;
  working_day: number;
}

/** The figures are the list's first element; without one there are none. */
export const getStaffWorkingCntStat = (params: { store_id: Id; staff_user_id: Id }) =>
  request<{ mapList?: StaffWorkingCounts[] | null }>('/api/v3/stat/getStaffWorkingCntStat', 'get', params);

// Offered by the server and used by no screen yet

export const getCommuteStat = unsignedPost('/api/v3/stat/getCommuteStat');
export const getSalaryOneStat = unsignedPost('/api/v3/stat/getSalaryOneStat');
export const getCommuteAbnormalRateOnlyStat = unsignedPost('/api/v3/stat/getCommuteAbnormalRateOnlyStat');
export const getlatelyRateOnlyStat = unsignedPost('/api/v3/stat/getlatelyRateOnlyStat');
export const getSalaryStat = signedPost('/api/v3/stat/getSalaryStat');
