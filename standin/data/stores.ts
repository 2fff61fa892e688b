/** Workplaces and the companies they belong to. */
import type { StoreInvitation } from '#/api/clients/invitations';
import type { StoreProfileDetail } from '#/api/clients/profile';
import type { WebApplicantRecord } from '#/api/clients/staff';
import type { ModuleType, StoreDevice } from '#/api/clients/store';
import type { StoreEnvSetting } from '#/api/clients/workRules';

export interface Company {
  id: number;
  name: string;
  regNumber: string;
}

export interface Store {
  store_id: number;
  store_db_id: number;
  store_name: string;
  module_type: ModuleType;
  /** Null for a workplace outside every company. */
  company_id: number | null;
  timezone_id: string;
  service_type: number;
  type_division: number;
  notify_count: number;
  /** With the country's calling code in front. */
  store_phone: string;
  country_code: string;
  city_code: number;
  city_name: string;
  city_detail: string;
  city_detail_code: number;
  detail_address: string;
  detail_address2: string;
  postal_code: string;
  /** Who may do what, by user id. Staff without authority are not in it. */
  roles: Record<string, number>;
  invitations: StoreInvitation[];
  applicants: WebApplicantRecord[];
  devices: StoreDevice[];
  /** What the public page shows beside the workplace's own details. */
  profile: Pick<
    StoreProfileDetail,
    'storeProfileId' | 'storeProfileDescription' | 'storeProfileSearchEnabled' | 'storeHomepage' | 'storeProfileViews'
  > & { latitude: string; longitude: string; images: StoreProfileDetail['storeProfileImgResponses'] };
  /** Settings that somebody has changed, by name; for one user by user id and name. */
  settings: Record<string, StoreEnvSetting>;
  /** Users whom the payroll-transfer service knows here. */
  payrollUsers: number[];
}

/** A Korean telephone number as it is stored. */
export const withCallingCode = (phone: unknown) => String(phone ?? '').replace(/^0/, '82');

type NewStore = Pick<Store, 'store_id' | 'store_name'> & Partial<Store>;

/** A café's worth of details for a workplace in Seoul, wherever nothing else is said. */
export function store(known: NewStore): Store {
  return {
    store_db_id: 8000 + known.store_id,
    module_type: 'HR',
    company_id: null,
    timezone_id: 'Asia/Seoul',
    service_type: 0,
    type_division: 1,
    notify_count: 0,
    store_phone: '8225550100',
    country_code: 'KR',
    city_code: 11,
    city_name: '서울특별시',
    city_detail: '마포구',
    city_detail_code: 1110,
    detail_address: '새솔로 21',
    detail_address2: '1층',
    postal_code: '04001',
    roles: {},
    invitations: [],
    applicants: [],
    devices: [],
    profile: {
      storeProfileId: '',
      storeProfileDescription: '',
      storeProfileSearchEnabled: true,
      storeHomepage: '',
      storeProfileViews: 0,
      latitude: '37.564362',
      longitude: '126.977011',
      images: [],
    },
    settings: {},
    payrollUsers: [],
    ...known,
  };
}

/** A workplace that the service knows and that can be taken over by whoever runs it. */
export interface RegisteredStore extends Partial<Store> {
  store_db_id: number;
  store_name: string;
}

export const registeredStores: readonly RegisteredStore[] = [
  { store_db_id: 7001, store_name: '새솔분식', detail_address: '서울특별시 마포구 새솔로 3', city_code: 11 },
  { store_db_id: 7002, store_name: '새솔서점', detail_address: '경기도 성남시 새솔로 8', city_code: 31 },
];

/** The workplace's id in the payroll-transfer service, and back. */
export const payrollStoreId = (storeId: number) => 90_000 + storeId;
export const storeIdOf = (payrollId: string) => Number(payrollId) - 90_000;
export const payrollUserId = (userId: number) => 80_000 + userId;
