/** New workplaces: found by search, entered by hand, or added as a module to a company that exists. */
import { request } from '#/api/request';
import { signedPost, unsignedPost, type Id } from './endpoint';

/** A new domestic workplace as its form has it. */
export interface NewStore {
  city_code: Id;
  city_name: string;
  country_code: string;
  detail_name: string;
  detail_code: Id;
  tel: string;
  name: string;
  detail_address: string;
}

export interface DomesticRegistration {
  country_code: string;
  service_type: 0;
  store_db_id: Id;
  store_group_id?: Id | null;
}

export type GlobalRegistration = {
  country_code: string;
  store_name: string;
  store_phone: string;
  city_name: string;
  detail_name: string;
  detail_address: string;
  detail_address2: string;
  postal_code: string;
  latitude: number | null;
  longitude: number | null;
} & ({ city_code: Id; detail_code: Id } | { google_place_id: string });

/** A company of the user, inside which modules can be added. */
export interface StoreGroup {
  storeGroupId: number;
  storeName: string;
  storeRegNum: string;
}

export const create = unsignedPost<NewStore, { store_db_id: number }>('/api/v3/store/create');
export const register = unsignedPost<
  DomesticRegistration | GlobalRegistration,
  { entity: { storeId: number; newDivision: number } }
>('/api/v3/store/register');

export const getStoreGroup = () => request<{ data: { list: StoreGroup[] } }>('/api/v3/store/groups', 'get');

/** Adds a module to a company; `data` is the id of the new workplace. */
export const makeStore = (moduleType: 'HR' | 'EXPENSE' | 'SALES', record: { groupId: Id | null; storeName: string }) =>
  request<{ data: number }>(`/api/v3/store/${moduleType}`, 'post', record);

// Offered by the server and used by no screen yet

export const globalStoreRegister = unsignedPost('/api/v3/store/globalStoreRegister');
export const getSearchCityInfo = signedPost('/api/v3/store/getSearchCityInfo');
