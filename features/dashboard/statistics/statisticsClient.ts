/** How a workplace's staff come and go. Times are minutes, rates are percentages; any member may be missing. */
import type { Id } from '#/api/clients/endpoint';
import { request } from '#/api/request';

type Loose<Members> = { [Name in keyof Members]?: Members[Name] | null };

export type StaffStat = { user_id: number } & Loose<{ username: string; profile_img: string; position: number }>;

export type StaffAbnormalStat = StaffStat &
  Loose<{
    rolls_abnormal_rate: number;
    /** Clock-ins and clock-outs that were missed, and that were due. */
    rolls_abnormal: number;
    check_total: number;
  }>;

export type StaffLateStat = StaffStat & Loose<{ rolls_start_lately: number; rolls_total: number }>;

export type StaffWorkTimeStat = StaffStat &
  Loose<{
    /** Paid vacation and overtime are parts of it. */
    total_actually_work_time: number;
    total_vacation_time: number;
    total_extra_work_time: number;
    hour: number;
    minute: number;
  }>;

export type AbnormalRates = Loose<{ rolls_start_abnormal_rate: number; rolls_end_abnormal_rate: number }>;

export type AbnormalRateStat = AbnormalRates & Loose<{ abnormalCommuteStatVOS: StaffAbnormalStat[] }>;

export type CommuteStat = Loose<{
  /** Who misses the most checks, and who the fewest. */
  abnormal_king: string;
  best_commuter: string;
  store_abnormal_commute_stat: AbnormalRates;
  staff_abnormal_commute_stat: StaffAbnormalStat[];
  /** The most hours that anybody may work in a week. */
  weekly_working_hours: number | string;
  /** Who has the most overtime, and who the least. */
  long_time_worker: string;
  short_time_worker: string;
  over_time_worker: string[];
  almost_over_time_worker: string[];
  work_time_stat: StaffWorkTimeStat[];
  average_of_working_time_to_minutes: number;
}>;

export type LateStat = Loose<{
  total_lately: number;
  /** Of the last three months. */
  average_lately: number;
  best_later: string;
  commuteLatelyStatList: StaffLateStat[];
}>;

export type DashboardCommuteStat = Loose<{
  commute_stat: CommuteStat;
  late_stat: LateStat;
  commute_standard_time: unknown;
  commute_statistics: unknown;
}>;

/** The first and the last instant, in epoch milliseconds. */
type PeriodQuery = { start_time: number; end_time: number };

type PeriodReply<Members> = Loose<Members & { service_type: number }>;

const path = (storeId: Id) => `/v1/schedule/stats/${storeId}`;

/** Fails without an alert. */
export const getDashboardCommute = (storeId: Id, params?: object) =>
  request<Loose<{ rolls_stat: DashboardCommuteStat }>>(`${path(storeId)}/commute`, 'get', params, [], true);

export const getCommuteAbnormalRateOnlyStat = (storeId: Id, params?: PeriodQuery) =>
  request<PeriodReply<{ abnormal_stat_vo: AbnormalRateStat }>>(`${path(storeId)}/commute/abnormal`, 'get', params);

export const getCommuteStat = (storeId: Id, params?: PeriodQuery) =>
  request<PeriodReply<{ commute_stat_vo: CommuteStat }>>(`${path(storeId)}/commute/detail`, 'get', params);

export const getlatelyRateOnlyStat = (storeId: Id, params?: PeriodQuery) =>
  request<PeriodReply<{ late_stat_vo: LateStat }>>(`${path(storeId)}/late`, 'get', params);
