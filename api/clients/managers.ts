/** The people who manage a workplace with its owner. */
import { APIHandler, fetchDataFromUrlByGet, fetchDataFromUrlByPostForArrayParams } from '#/api/fetchers';
import { signedPost, unsignedPost, type Id } from './endpoint';

export interface StoreManager {
  profile_img: string;
  user_name: string;
  email: string;
  role_id: number;
  user_id: number;
}

/** The managers by authority: owners, full, middle and viewing. */
export interface StoreManagerList {
  owner_manager: StoreManager[];
  full_manager: StoreManager[];
  mid_manager: StoreManager[];
  look_manager: StoreManager[];
}

export const getStoreManger = unsignedPost<{ store_id: Id }, StoreManagerList>('/api/v3/owner/auth/getStoreManager');
export const removeManager = unsignedPost<{ store_id: Id; user_id: Id }>('/api/v3/owner/auth/removeManager');

// Offered by the server and used by no screen yet

export const addManager = signedPost('/api/v3/owner/auth/addManager');
export const searchManager = unsignedPost('/api/v3/owner/auth/searchManager');
export const logout = unsignedPost('/api/auth/logout');
export const serverStatus = APIHandler(fetchDataFromUrlByGet, '/api/v3/health/serverStatus');
export const insertLog = unsignedPost('/api/v3/appLog/insertLog');
export const insertLogList = APIHandler<object[]>(fetchDataFromUrlByPostForArrayParams, '/api/v3/appLog/insertLogList');

export const StoreManagerService = {
  getStoreManger,
  removeManager,
  addManager,
  searchManager,
  logout,
  serverStatus,
  insertLog,
  insertLogList,
};
