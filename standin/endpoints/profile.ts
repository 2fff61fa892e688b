/** A workplace's public profile page. */
import type { ProfileImageEntry, StoreProfileDetail } from '#/api/clients/profile';
import { fullName } from '../data/people';
import { withCallingCode } from '../data/stores';
import { refuse, signed, type Call } from '../endpoint';
import { keepDataAddress } from '../features/timeline/pictures';
import { managedStore, storeOf } from '../lookups';

function profileOf(call: Call): StoreProfileDetail {
  const store = storeOf(call, call.ids.storeId);
  const ownerId = Object.keys(store.roles).find((userId) => [4, 6].includes(store.roles[userId]!));
  const { images, ...profile } = store.profile;
  return {
    ...profile,
    storeName: store.store_name,
    storePhone: store.store_phone.replace(/^82/, '0'),
    nickId: `kelvo${store.store_id}`,
    ownerName: ownerId ? fullName(call.world.people[ownerId]!) : '',
    address: store.detail_address,
    detailAddress: store.detail_address2,
    postalCode: store.postal_code,
    cityName: store.city_name,
    cityCode: store.city_code,
    cityDetail: store.city_detail,
    cityDetailCode: store.city_detail_code,
    realtimeRollsEnabled: true,
    contractEnabled: true,
    payslipEnabled: store.payrollUsers.length > 0,
    storeProfileImgResponses: images,
  };
}

function saveTexts(call: Call): void {
  const store = managedStore(call, call.ids.storeId);
  const { body, world } = call;
  const isTaken = Object.values(world.stores).some(
    (other) => other !== store && body.storeProfileId && other.profile.storeProfileId === body.storeProfileId,
  );
  if (isTaken) refuse(53001, '이미 사용 중인 프로필 ID입니다.');
  store.store_name = body.storeName || store.store_name;
  store.store_phone = withCallingCode(body.storePhone);
  store.detail_address = body.address ?? '';
  store.detail_address2 = body.detailAddress ?? '';
  store.postal_code = body.postalCode ?? '';
  store.city_name = body.cityName ?? '';
  store.city_code = body.cityCode ?? 0;
  store.city_detail = body.cityDetail ?? '';
  store.city_detail_code = body.cityDetailCode ?? 0;
  for (const name of ['storeProfileId', 'storeProfileDescription', 'storeHomepage', 'latitude', 'longitude'] as const) {
    store.profile[name] = String(body[name] ?? '');
  }
  store.profile.storeProfileSearchEnabled = body.storeProfileSearchEnabled === true;
}

const path = '/api/v3/stores/:storeId/profile';

export const profileEndpoints = [
  signed('GET', path, (call) => ({ data: profileOf(call) })),
  signed('POST', path, saveTexts),
  signed('POST', `${path}/image`, (call) => {
    const { profile } = managedStore(call, call.ids.storeId);
    const sent: ProfileImageEntry[] = call.body.storeProfileImgVos ?? [];
    const isNamed = (stored: ProfileImageEntry) =>
      sent.some(({ storeProfileImageId }) => storeProfileImageId === stored.storeProfileImageId);
    // Only what is sent as dropped goes.
    profile.images = [...profile.images.filter((stored) => !isNamed(stored)), ...sent]
      .filter(({ enabled }) => enabled !== false)
      .map(({ enabled: _, image, ...entry }) => ({
        ...entry,
        imageUrl: image ? keepDataAddress(call.world, image) : entry.imageUrl,
        storeProfileImageId: entry.storeProfileImageId ?? ++call.world.lastId,
      }));
  }),
];
