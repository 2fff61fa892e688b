/** Work records that need the owner's eye: shared phones, missing clock-ins or clock-outs, and overtime. */
import { signedPost, unsignedPost, type Id } from './endpoint';

// Clock-ins from a phone that several people used

export interface DuplicateRecord {
  rolls_id: number;
  user_id: number;
  username: string;
  profile_img: string;
  start_time_e: number | null;
  end_time_e: number | null;
  status: string;
  /** A manager entered the time; no phone did. */
  is_owner_made_start: boolean;
  is_owner_made_end: boolean;
  start_device_model: string;
  end_device_model: string;
}

export interface DuplicateDeviceEntry {
  deviceList: {
    parent_device_model: string;
    parent_uuid: string;
    create_at: number;
    store_id: number;
    rollsList: DuplicateRecord[];
  };
}

export const getDeviceDuplicateList = unsignedPost<
  { service_type: number; store_id: Id },
  { mapList?: DuplicateDeviceEntry[] | null }
>('/api/v3/rolls/getDeviceDuplicateList');

export const confirmRollsDeviceDuplicate = unsignedPost<{
  action: 1;
  create_at: number;
  parent_uuid: string;
  store_id: Id;
}>('/api/v3/rolls/confirmRollsDeviceDuplicate');

// Records that lack a clock-in or a clock-out

export interface AbnormalRecordEntry {
  rolls_id: number;
  user_id: number;
  user_name: string;
  profile_img: string;
  position: number;
  status?: string;
  commute_start_time: number | null;
  commute_end_time: number | null;
}

/** Where every record is complete the list may be missing. */
type AbnormalRecords = { storeAbnormalCommuteList?: AbnormalRecordEntry[] | null };

export const getAbnormalCommuteForStore = unsignedPost<{ store_id: Id }, AbnormalRecords>(
  '/api/v3/rolls/getAbnormalCommuteForStore',
);
export const getAbnormalCommuteForStoreDate = unsignedPost<
  { store_id: Id; start_date: number; end_date: number },
  AbnormalRecords
>('/api/v3/rolls/getAbnormalCommuteForStoreDate');

// Overtime

export type OvertimeRequestStatus = 'REQUEST' | 'CONFIRM' | 'CANCELED' | 'DENIED';

/** A request for overtime or, in the history, a record with overtime that nobody asked for. */
export interface OvertimeRequest {
  rolls_extra_request_id?: number;
  rolls_id: number;
  store_id: number;
  user_id: number;
  user_name: string;
  profile_img: string;
  position: number;
  start_time: number | null;
  end_time: number | null;
  rolls_start_time: number | null;
  rolls_end_time: number | null;
  roll_status?: string;
  request_status?: OvertimeRequestStatus | null;
  /** Minutes. */
  extra_work_time?: number;
  memo?: string;
  decision_memo?: string;
}

export interface OvertimeDecisionRequest {
  decision_status: 'CONFIRM' | 'DENIED';
  rolls_extra_request_id: Id;
  store_id: Id;
  user_id: Id;
  memo: string;
  start_time: number | null;
  end_time: number | null;
}

export interface OvertimeRequestQuery {
  rolls_extra_request_id: Id;
  store_id: Id;
  user_id: Id;
}

export interface OvertimeHistoryQuery {
  request_start_date: number;
  request_end_date: number;
  store_id: Id;
  /** Null for the whole staff. */
  user_id: Id | null;
}

/** All requests of the workplace that wait, or the one that is named. */
export const getRequestExtraRollsList = signedPost<
  { store_id: Id } | OvertimeRequestQuery,
  { entities: OvertimeRequest[] }
>('/api/v3/rolls/getRequestExtraRollsList');

export const getRequestExtraDecisionList = signedPost<OvertimeHistoryQuery, { entities: OvertimeRequest[] }>(
  '/api/v3/rolls/getRequestExtraDecisionList',
);

export const updateRequestExtraRolls = signedPost<OvertimeDecisionRequest>('/api/v3/rolls/updateRequestExtraRolls');

// Offered by the server and used by no screen yet

export const getRequestModifyRollsList = unsignedPost('/api/v3/rolls/getRequestModifyRollsList');
export const getRequestModifyRollsInfo = unsignedPost('/api/v3/rolls/getRequestModifyRollsInfo');
export const updateRollsRequestModify = unsignedPost('/api/v3/rolls/updateRollsRequestModify');
export const requestExtraRolls = signedPost('/api/v3/rolls/requestExtraRolls');
