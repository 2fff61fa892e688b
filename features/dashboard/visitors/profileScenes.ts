/** The ways from the home to the workplace's public page. */
import type { StoreProfileDetail } from '#/api/clients/profile';
import { PUBLIC_PROFILE_URL } from '#/core/configuration';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { readPoint } from '#/ui/map/mapPoint';
import { chosenIdOf } from './visitorFigures';

/** Where the profile's map stands until the owner has set a point. */
const defaultPoint = { latitude: 37.564362, longitude: 126.977011 };

/** Always on the public site, also from a development build. */
export function previewOnWeb(profile: StoreProfileDetail): void {
  const id = chosenIdOf(profile) || textOf(profile.nickId);
  openScene('web', { uri: PUBLIC_PROFILE_URL + encodeURIComponent(id), naviTitle: '사업장 프로필' });
}

export function goProfileManagement(modifyProfileDetail: () => void): void {
  openScene('storeProfileSetting', { modifyProfileDetail });
}

/** The page lies under its editor, so that leaving the editor shows what has become of it. */
export function openProfileEditor(profile: StoreProfileDetail, modifyProfileDetail: () => void): void {
  const { latitude, longitude } = readPoint(profile.latitude, profile.longitude) ?? defaultPoint;
  goProfileManagement(modifyProfileDetail);
  openScene('storeProfileSettingEdit', {
    passStoreName: profile.storeName,
    passStorePhone: profile.storePhone,
    passStoreProfileId: profile.storeProfileId,
    passPostCode: profile.postalCode,
    passAddress: profile.address,
    passDetailAddress: profile.detailAddress,
    passLat: latitude,
    passLng: longitude,
    passIntroduceText: profile.storeProfileDescription,
    passCityName: profile.cityName,
    passCityCode: profile.cityCode,
    passCityDetail: profile.cityDetail,
    passCityDetailCode: profile.cityDetailCode,
    passStoreProfileSearchEnabled: profile.storeProfileSearchEnabled,
    homepageAddressText: profile.storeHomepage,
    modifyProfileDetail,
  });
}
