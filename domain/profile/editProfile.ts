/** What the home and the profile page both know of a workplace's public profile. */
import type { StoreProfileDetail } from '#/api/clients/profile';
import { openScene } from '#/core/scenes';
import { readPoint, type MapPoint } from '#/ui/map/mapPoint';

/** Where the profile's map stands until the owner has set a point. */
const defaultPoint = { latitude: 37.564362, longitude: 126.977011 };

/** The server may write 0 for a coordinate that was never set. */
export function profilePoint(latitude: unknown, longitude: unknown): MapPoint {
  const point = readPoint(latitude, longitude);
  return point?.latitude && point.longitude ? point : defaultPoint;
}

/** The editor saves every field back, so it must be given the profile as the server has it now. */
export function editProfile(profile: StoreProfileDetail, modifyProfileDetail: () => void): void {
  const { latitude, longitude } = profilePoint(profile.latitude, profile.longitude);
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
