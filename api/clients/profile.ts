/** A workplace's public profile page. */
import { request } from '#/api/request';
import type { Id } from './endpoint';

/** A picture of the profile: one that the server has comes with its address, a new one with its data. */
export interface ProfileImageEntry {
  /** Null or missing for a new picture. */
  storeProfileImageId?: number | null;
  imageUrl?: string;
  /** The new picture as a data address. */
  image?: string;
  /** 0 for the profile image, the place from 1 on for the others. */
  imageSequence: number;
  imageType: 'profile' | 'thumbnail';
  /** Sent only: false drops the picture. */
  enabled?: boolean;
}

interface ProfileTexts {
  address: string;
  detailAddress: string;
  cityName: string;
  cityCode: number;
  cityDetail: string;
  cityDetailCode: number;
  /** Sent as numbers; they may come back as texts. */
  latitude: number | string;
  longitude: number | string;
  postalCode: string;
  storeName: string;
  storePhone: string;
  storeProfileDescription: string;
  storeProfileId: string;
  storeProfileSearchEnabled: boolean;
  storeHomepage: string;
}

export interface StoreProfileDetail extends ProfileTexts {
  nickId: string;
  ownerName: string;
  storeProfileViews: number;
  realtimeRollsEnabled: boolean;
  contractEnabled: boolean;
  payslipEnabled: boolean;
  storeProfileImgResponses: ProfileImageEntry[];
}

export type StoreProfileChange = { [Field in keyof ProfileTexts]: ProfileTexts[Field] | null };

const path = (storeId: Id) => `/api/v3/stores/${storeId}/profile`;

export const getProfileDetail = (storeId: Id) => request<{ data: StoreProfileDetail }>(path(storeId), 'get', {});

export const PROFILE_ID_REFUSED = 53001;

/** Rejects with the reply where the server refuses the profile's id: the editor shows why beside its form. */
export const saveProfileData = (storeId: Id, record: StoreProfileChange) =>
  request(path(storeId), 'post', record, [PROFILE_ID_REFUSED]);

export const saveProfileImage = (storeId: Id, record: { storeProfileImgVos: ProfileImageEntry[] }) =>
  request(`${path(storeId)}/image`, 'post', record);
