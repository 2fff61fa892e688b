/** The profile's texts while they are edited: the form is the record that is saved. */
import type { StoreProfileChange } from '#/api/clients/profile';
import type { Region } from '#/api/clients/store';
import { makePhoneNumberFormat } from '#/core/phoneNumber';
import type { SceneProps } from '#/core/scenes';
import { listOf, textOf } from '#/core/serverValues';
import type { PostcodeSelection } from '#/ui/web/postcodePage';

export type ProfileDataBody = StoreProfileChange & { latitude: number; longitude: number };

export function formOf(given: SceneProps['storeProfileSettingEdit']): ProfileDataBody {
  return {
    address: given.passAddress,
    detailAddress: given.passDetailAddress,
    cityName: given.passCityName,
    cityCode: given.passCityCode,
    cityDetail: given.passCityDetail,
    cityDetailCode: given.passCityDetailCode,
    latitude: given.passLat,
    longitude: given.passLng,
    postalCode: given.passPostCode,
    storeName: given.passStoreName,
    storePhone: textOf(given.passStorePhone),
    storeProfileDescription: given.passIntroduceText,
    storeProfileId: given.passStoreProfileId,
    storeProfileSearchEnabled: given.passStoreProfileSearchEnabled,
    storeHomepage: given.homepageAddressText,
  };
}

/** A stored number gets its hyphens for the eye alone, and one with a calling code keeps its own. */
export const shownPhone = (phone: string | null) => (phone?.startsWith('+') ? phone : makePhoneNumberFormat(phone));

export const isProfileId = (id: string | null) => /^[a-zA-Z0-9][a-zA-Z0-9_]{5,29}$/.test(textOf(id));

/** What a chosen address changes. The postcode search has short names, such as "서울", where the server has long ones. */
export function addressFields({ zonecode, address, sido, sigungu }: PostcodeSelection, regions: readonly Region[]) {
  const [cityDetail = ''] = sigungu.split(' ');
  const region = regions.find(({ region_name }) => textOf(region_name).includes(sido));
  const parts = listOf(region?.detail);
  // One district's name can lie within another's, as "서구" does in "강서구".
  const subRegion =
    parts.find(({ region_name }) => region_name === cityDetail) ??
    parts.find(({ region_name }) => textOf(region_name).includes(cityDetail));
  return {
    postalCode: zonecode,
    address,
    detailAddress: '',
    cityName: sido,
    cityCode: region?.city_code ?? 0,
    cityDetail,
    cityDetailCode: subRegion?.city_detail_code ?? 0,
  };
}
