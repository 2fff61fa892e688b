/*
 * Covers the rules for a profile id, the lookup of region codes for a picked address, and the
 * round trip from a loaded profile through the editor's properties back to the record that is
 * saved.
 */
import type { StoreProfileDetail } from '#/api/clients/profile';
import { editProfile } from '#/domain/profile/editProfile';
import { router } from '#/testing/scene';
import type { PostcodeSelection } from '#/ui/web/postcodePage';
import { addressFields, formOf, isProfileId, shownPhone } from './profileForm';

// The last refused id ends in a line break: without the m flag, $ in JavaScript matches at the
// very end alone.
test('a profile id has 6 to 30 Latin letters, digits or underscores, and no underscore first', () => {
  expect(['a_cdef', '1'.repeat(30)].every(isProfileId)).toBe(true);
  expect([null, '_bcdef', 'abcde', '한빛카페한빛', 'a'.repeat(31), 'abcdef\n'].filter(isProfileId)).toEqual([]);
});

/**
 * Codes run from 3101 to 3104 in list order. '남양주시' stands before '양주시' and contains it, so a
 * search by containment alone would give 3103 instead of 3104.
 */
const detail = ['수원시', '성남시', '남양주시', '양주시'].map((region_name, index) => ({
  region_name,
  city_detail_code: 3101 + index,
}));
const regions = [{ region_name: '경기도', city_code: 31, detail }];

// '성남시 분당구' is cut to its first word. An unknown district gets 0, and so do both codes of an
// unknown region. A blank sigungu is contained in every name, so the first district's 3101 is
// taken.
test.each([
  ['경기', '성남시 분당구', '성남시', 31, 3102],
  ['경기', '양주시', '양주시', 31, 3104],
  ['경기', '이천시', '이천시', 31, 0],
  ['경기', '', '', 31, 3101],
  ['부산', '수영구', '수영구', 0, 0],
])('the codes of %s %s', (sido, sigungu, cityDetail, cityCode, cityDetailCode) => {
  expect(addressFields({ sido, sigungu } as PostcodeSelection, regions)).toMatchObject({
    cityDetail,
    cityCode,
    cityDetailCode,
  });
});

test.each([
  ['+82-2-123-4567', '+82-2-123-4567'],
  ['0317654321', '031-765-4321'],
])('a profile that is not changed is saved as it was loaded, also with the number %s', (storePhone, shown) => {
  const profile = {
    address: '경기 성남시 분당구 판교역로 166',
    detailAddress: '3층',
    cityName: '경기',
    cityCode: 31,
    cityDetail: '성남시',
    cityDetailCode: 3102,
    latitude: 37.3952969,
    longitude: 127.1104493,
    postalCode: '13529',
    storeName: '한빛카페',
    storePhone,
    storeProfileDescription: '아침 7시부터',
    storeProfileId: 'moon_cafe',
    storeProfileSearchEnabled: false,
    storeHomepage: 'moon.example',
  };
  // editProfile opens the editor through the router, and the second argument of that call is what
  // formOf receives.
  editProfile(profile as StoreProfileDetail, () => {});
  expect(formOf(router.open.mock.lastCall?.[1])).toEqual(profile);
  expect(shownPhone(storePhone)).toBe(shown);
});
