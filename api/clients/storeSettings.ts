/** The settings that the server keeps for a workplace and for each of its users. */
import { request } from '#/api/request';
import type { Id } from './endpoint';
import { convertEnterpriseInfo, ENV_ENTERPRISE_TYPE, updateEnterpriseParams, type StoreEnvSetting } from './workRules';

/** The user's statistics cards: their order as JSON, and a switch for each. */
export const ENV_DASHBOARD_TYPE = {
  STATISTICS_ROLLS_LIST: 'STATISTICS_ROLLS_LIST',
  ROLLS_ABNORMAL_RATE: 'ROLLS_ABNORMAL_RATE_ENABLED',
  COMMUTE_LATENESS_COUNT: 'COMMUTE_LATENESS_COUNT_ENABLED',
  TOTAL_WORK_TIME: 'TOTAL_WORK_TIME_ENABLED',
} as const;

/** A user's own switches are sent as numbers. */
export type UserEnvSetting = Omit<StoreEnvSetting, 'value'> & { value: string | number };

type Settings = { data: StoreEnvSetting[] };

const settingPath = (storeId: Id | undefined) => `/api/v3/store/${storeId}/setting`;
const userSettingPath = (storeId: Id | undefined) => `/api/v3/store/${storeId}/user/setting`;

export const getStoreDashboardAllSetting = (storeId: Id) =>
  request<Settings>(`${userSettingPath(storeId)}?env=${Object.values(ENV_DASHBOARD_TYPE).join()}`, 'get');

export const getStoreEnterpriseAllSetting = (storeId: Id) =>
  request<Settings>(`${settingPath(storeId)}?env=${Object.values(ENV_ENTERPRISE_TYPE).join()}`, 'get', {});

export function insertStoreEnvSetting(row: StoreEnvSetting) {
  delete row.store_env_var_id;
  return request(settingPath(row.store_id), 'post', row);
}

export function insertStoreUserEnvSetting(row: UserEnvSetting) {
  delete row.store_env_var_id;
  return request(userSettingPath(row.store_id), 'post', row);
}

export const postUpdateStoreEnvSetting = (row: StoreEnvSetting) =>
  request(`${settingPath(row.store_id)}/${row.store_env_var_id}`, 'post', row);

export const postUpdateStoreUserEnvSetting = (row: UserEnvSetting) =>
  request(`${userSettingPath(row.store_id)}/${row.store_user_env_var_id}`, 'post', row);

export const StoreSettingService = {
  getDashboardSetting: getStoreDashboardAllSetting,
  getEnterpriseSetting: getStoreEnterpriseAllSetting,
  convertEnterpriseInfo,
  updateEnterpriseParams,

  setSetting(row: StoreEnvSetting) {
    return row.store_env_var_id && row.store_id !== '0' ? postUpdateStoreEnvSetting(row) : insertStoreEnvSetting(row);
  },

  /**
   * Changes the user's own row. Where there is only the server's default, saves it as the user's own, without its id.
   */
  setUserSetting(row: UserEnvSetting) {
    if (row.store_user_env_var_id && row.store_id !== '0') return postUpdateStoreUserEnvSetting(row);
    delete row.store_user_env_var_id;
    return insertStoreUserEnvSetting(row);
  },
};

// Kind of business, and the mark that a new workplace's tutorial has begun

export interface Certificate {
  store_id: Id;
  type_division: number;
  store_type_id?: Id;
  terms?: string;
}

const certificatePath = ({ store_id, store_type_id, terms }: Certificate, isUpdate = false) =>
  `/api/v3/store/${store_id}/certificate${isUpdate ? `/${store_type_id}` : ''}${terms ? `?terms=${terms}` : ''}`;

export const postCertificate = (record: Certificate) => request(certificatePath(record), 'post', record);

/** `storeId` is the one that the host left as `createdStoreId`. */
export const postDashboardTutorialStartApi = (storeId: Id | null) =>
  request(`/api/v3/store/${storeId}/dashboard/tutorial`, 'post', {});

// Offered by the server and used by no screen yet

export const getStoreEnvSettingByEnvId = (row: StoreEnvSetting, envId?: string) =>
  request(`${settingPath(row.store_id)}${envId ? `/${envId}` : ''}`, 'get', row, 1807);
export const updateStoreEnvSetting = (row: StoreEnvSetting) =>
  request(`${settingPath(row.store_id)}/${row.store_env_var_id}`, 'put', row);
export const updateStoreUserEnvSetting = (row: StoreEnvSetting) =>
  request(`${userSettingPath(row.store_id)}/${row.store_user_env_var_id}`, 'put', row);
export const putCertificate = (record: Certificate) => request(certificatePath(record, true), 'put', record);
export const postUpdateCertificate = (record: Certificate) => request(certificatePath(record, true), 'post', record);
export const uploadCertificateImg = (record: object) => request('/api/v3/store/certificate/img', 'post', record);
export const getSchedulerSettings = (storeId: Id) => request(`${settingPath(storeId)}/scheduler`, 'get', {});
export const putSchedulerSettings = (record: object) => request('/api/v3/store/setting/scheduler', 'put', record);
export const postSchedulerSettings = (record: object) => request('/api/v3/store/setting/scheduler', 'post', record);
