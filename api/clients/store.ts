/** Workplaces: the user's list of them, their details and address, places abroad, and clock-in devices. */
import { APIHandler, fetchDataFromUrlByPostForMultipartFile } from '#/api/fetchers';
import { request } from '#/api/request';
import { signedPost, unsignedPost, type Id } from './endpoint';

// The list

export type ModuleType = 'HR' | 'EXPENSE' | 'SALES' | 'QUENDRIX';

/** A workplace as the list shows it. */
export interface StoreListRow {
  /** Missing for a module whose workplace has not been created yet. */
  store_id?: number;
  store_name: string;
  store_reg_num: string;
  role_id: number;
  module_type: ModuleType;
  /** IANA name of the workplace's time zone. */
  timezone_id: string;
  service_type: number;
  /** The user is invited and has not entered the invitation code yet. */
  isinvited: boolean;
  notify_count: number;
  type_division: number;
}

export interface StoreModule {
  /** Null or missing for workplaces outside every company. */
  store_group_id?: number | null;
  store_list: StoreListRow[];
}

/** A silent call shows no alert when it fails. */
export const newStoreList = (isSilent = false) =>
  request<{ store_module_list: StoreModule[] }>('/api/v3/store/owner/newlist', 'get', undefined, undefined, isSilent);

// One workplace

export interface StoreInfoForUpdateRecord {
  store_id: number;
  store_name: string;
  /** The calling code of its country, then the number. */
  store_phone: string;
  country_code: string;
  detail_address: string;
  detail_address2: string;
  city_detail_e: string;
  city_name_e: string;
  postal_code: string;
  nick_id: string;
}

export interface StoreInfoUpdateRequest {
  store_id: Id;
  store_name: string;
  store_phone: string;
  country_code: string;
  detail_address: string;
  detail_address2: string;
  detail_name: string;
  detail_code: 0;
  city_name: string;
  city_code: 0;
  postal_code: string;
}

export interface StoreAddress {
  city_code: number;
  city_name: string;
  city_detail: string;
  city_detail_code: number;
  country_code: string;
  detail_address: string;
  /** The address of a workplace abroad. */
  detail_address_e: string;
  detail_address2: string;
  postal_code: string;
  store_phone: string;
}

type StoreQuestion = { store_id: Id };

/** What waits for the owner of a workplace. */
export interface DashboardSummary {
  role_id: number;
  /** Beacons can be sent to the workplace. */
  shipping: boolean;
  extra_work_pre_approval_enabled: boolean;
  /** Overtime requests that wait. */
  request_extra_count: number;
  upperNotiVO: {
    joinRequestList: unknown[];
    storeApplicantsVoList: unknown[];
    /** Work records without a clock-in or a clock-out. */
    abnormalRollsCount: number;
    /** People without terms of employment. */
    not_salary_staff_count: number;
    /** Days that the beacon will last. */
    batteryLifeRemaining?: { remain: number } | null;
    commute_modify_request: unknown[];
    /** Several people clock in with one phone. */
    is_device_duplicate: boolean;
    /** Shifts below the minimum working time. */
    rollsMinTimeCount: number;
  };
  bottonNotiVO: { service_type: number; commute_device?: number };
  is_send_vontrel_form?: boolean;
  agree_recruit_terms?: boolean;
}

/** Fails without an alert. */
export const dashBoard = (record: StoreQuestion) =>
  request<{ dashboardVO: DashboardSummary }>('/api/v3/store/dashBoard', 'post', record, [], true);

export const getStoreInfoForUpdate = unsignedPost<StoreQuestion, { storeInfoForUpdateVO: StoreInfoForUpdateRecord }>(
  '/api/v3/store/getStoreInfoForUpdate',
);
export const updateStoreInfo = unsignedPost<StoreInfoUpdateRequest>('/api/v3/store/updateStoreInfo');
export const myStoreAddress = unsignedPost<StoreQuestion, { storeAddressVO: StoreAddress }>(
  '/api/v3/store/myStoreAddress',
);

/** How annual leave is counted: the first row's `value` is a whole number written as text. */
export const getLeaveState = (storeId: Id) =>
  request<{ data: { value: string }[] }>(`/api/v3/store/${storeId}/setting?env=ANNUAL_LEAVE_USE_TYPE`, 'get');

// Regions and places

export interface Region {
  region_name: string;
  city_code: number;
  detail: { region_name: string; city_detail_code: number }[];
}

export interface PlaceSearchItem {
  place_id: string;
  name: string;
  formatted_address: string;
}

export interface AddressComponent {
  long_name: string;
  short_name: string;
  types: string[];
}

export interface PlaceDetail {
  name: string;
  address_components?: AddressComponent[];
  international_phone_number?: string;
  geometry?: { location: { lat: number; lng: number } };
}

export type PlaceQuestion = { store_name: string } & (
  { latitude?: number; longitude?: number } | { city_code?: Id; country_code?: string; detail_code?: Id }
);

export const loadingLocation = unsignedPost<{ country_code: string }, { locationList: Region[] }>(
  '/api/v3/store/loadingLocation',
);

/** The places are the first element of `entities`. Rejects with the reply when there are none (1807). */
export const findStoreByGoogle = (record: PlaceQuestion) =>
  request<{ entities: PlaceSearchItem[][] }>('/api/v3/store/findStoreByGoogle', 'post', record, 1807);

export const findStoreDetailByGoogle = signedPost<{ place_id: string }, { entities: PlaceDetail[] }>(
  '/api/v3/store/findStoreDetailByGoogle',
);

// Clock-in devices

export interface StoreDevice {
  device_id: number;
  /** Name of the network or of the transmitter. */
  device_key: string;
  /** WiFi, BLUETOOTH or a kind of beacon, which begins with BEACON_. */
  device_type: string;
}

export interface WifiRegistration {
  device_key: string;
  force: 0;
  mac_address: string;
  memo: string;
  store_id: Id;
}

export interface BeaconOrder {
  store_id: Id;
  name: string;
  device_type: 'BEACON_SK';
  delivery_type: 1;
  address1: string;
  address2: string;
  user_id: Id;
  phone: string;
  country_code?: string;
  city_name?: string;
  city_detail_name?: string;
  postal_code?: string;
}

export const getStoreDeviceInfo = signedPost<StoreQuestion, { device_list: StoreDevice[] }>(
  '/api/v3/store/getStoreDeviceInfo',
);
export const registerWifi = signedPost<WifiRegistration>('/api/v3/store/registerWifi');
export const deviceApply = signedPost<BeaconOrder, { device_delivery_id: number }>('/api/v3/store/deviceApply');

// Offered by the server and used by no screen yet

export const newList = (params?: object) => request('/api/v3/store/owner/list', 'get', params);
export const findStore = unsignedPost('/api/v3/store/findStore');
export const updateWorkTable = unsignedPost('/api/v3/store/updateWorkTable');
export const uploadScheduleImg = APIHandler<FormData>(
  fetchDataFromUrlByPostForMultipartFile,
  '/api/v3/store/uploadScheduleImg',
);
export const getShippingPrice = signedPost('/api/v3/store/getShippingPrice');
export const globalStoreAddress = signedPost('/api/v3/store/globalStoreAddress');
export const findStoreForRemote = signedPost('/api/v3/store/findStoreForRemote');
export const getStoreSalaryList = (storeId: Id, params?: object) =>
  request(`/api/v3/store/${storeId}/getStoreSalaryList`, 'get', params);
export const getPayPeriod = (storeId: Id) => request(`/api/v3/store/${storeId}/getPayPeriod`, 'get', {});
export const getUserSalaryList = (storeId: Id, userId: Id, params?: object) =>
  request(`/api/v3/store/${storeId}/${userId}/getUserSalaryList`, 'get', params);
export const loadingPostingsByIsRead = (record: object) =>
  request('/api/v3/notice/loadPostingsByIsRead', 'post', record, [401, 1601]);
