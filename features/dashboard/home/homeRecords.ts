/** What a workplace's home is drawn from, and how it is fetched. */
import { getStoreWebPageVisitHistory, type ProfileVisitHistory } from '#/api/clients/posts';
import { getProfileDetail, type StoreProfileDetail } from '#/api/clients/profile';
import { getDashboardScheduleRequest, getStoreSetting } from '#/api/clients/schedules';
import { dashBoard, type DashboardSummary } from '#/api/clients/store';
import { StoreSettingService, type UserEnvSetting } from '#/api/clients/storeSettings';
import { ignoreFailure } from '#/core/failures';
import { listOf, required } from '#/core/serverValues';
import { getBlogItemList, type BlogItem } from '#/domain/blog/blogPosts';
import { cardOrderOf, defaultOrder, isOrderRow, keysOf } from '../statistics/cardOrder';
import { getDashboardCommute, type CommuteStat, type LateStat } from '../statistics/statisticsClient';

export interface Workplace {
  userId: string;
  storeId: string;
  storeName: string;
}

/**
 * The four fields declared here are filled from calls other than the summary, and stay unfilled by
 * them when the user's settings can't be read.
 */
export interface DashboardRecord extends Partial<DashboardSummary> {
  schedule_member_request_cnt?: number | null;
  schedule_setting_management_role?: string;
  commuteStatVO?: CommuteStat | null;
  commuteLateStatVO?: LateStat | null;
}

export interface Home {
  dashboard: DashboardRecord;
  blogItem: BlogItem[];
  profileDetail?: StoreProfileDetail | null;
  storeWebPageVisitHistory?: ProfileVisitHistory | null;
  order: readonly string[];
  /** Missing when the user's settings could not be read. */
  settingInfoList?: UserEnvSetting[];
}

/**
 * Derived from fetchHome, so a field added there reaches arrangeHome with its type.
 */
type HomeReplies = Awaited<ReturnType<typeof fetchHome>>;

/** All calls leave together, and the first failure is the failure of all. */
export async function fetchHome(storeId: string) {
  // The names on the left match the calls by position; a new call needs its name in the same
  // place.
  const [requests, commute, schedule, summary, blogItem, profile, visits] = await Promise.all([
    getDashboardScheduleRequest(storeId),
    getDashboardCommute(storeId),
    getStoreSetting(storeId),
    dashBoard({ store_id: storeId }),
    getBlogItemList('hr'),
    getProfileDetail(storeId),
    getStoreWebPageVisitHistory(storeId),
  ]);
  const record: DashboardRecord = required(summary.dashboardVO);
  const added: DashboardRecord = {
    schedule_member_request_cnt: requests.schedule_member_request_cnt,
    schedule_setting_management_role: schedule.setting?.schedule_setting_management_role,
    commuteStatVO: commute.rolls_stat?.commute_stat,
    commuteLateStatVO: commute.rolls_stat?.late_stat,
  };
  // record and added stay apart because arrangeHome merges them only once the settings are known.
  return { record, added, blogItem, profileDetail: profile.data, storeWebPageVisitHistory: visits.data };
}

/**
 * A missing order row is fine and the rows are returned as they are. An order row without readable
 * keys counts as a failed read and gives undefined, like a rejected call.
 */
async function readSettings(storeId: string): Promise<UserEnvSetting[] | undefined> {
  const rows = listOf((await StoreSettingService.getDashboardSetting(storeId)).data);
  const orderRow = rows.find(isOrderRow);
  return orderRow && !keysOf(orderRow) ? undefined : rows;
}

/** Never rejects: without the user's settings the home has the first statistic only, and no figures for it. */
export async function arrangeHome(storeId: string, { record, added, ...others }: HomeReplies): Promise<Home> {
  const settingInfoList = await readSettings(storeId).catch(ignoreFailure);
  // Only a failed read ends here. An empty list of settings is truthy and goes on to the full
  // home.
  if (!settingInfoList) return { ...others, dashboard: record, order: defaultOrder };
  // added is spread last, so its fields replace those of the same name in the record, even where
  // the added value is undefined.
  return { ...others, dashboard: { ...record, ...added }, order: cardOrderOf(settingInfoList), settingInfoList };
}
