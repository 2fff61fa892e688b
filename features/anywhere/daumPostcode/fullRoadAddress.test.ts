/*
 * Checks which extras follow the road address in parentheses.
 */
import type { PostcodeSelection } from '#/ui/web/postcodePage';
import { fullRoadAddress } from './fullRoadAddress';

const road = '서울 송파구 올림픽로 435';

// Each row overrides the shared road address. A name ending in 리 is left out, a building counts
// only with apartment Y, and an empty road address stays empty.
test.each<[Partial<PostcodeSelection>, string]>([
  [{ bname: '신천동', buildingName: '파크리오', apartment: 'Y' }, `${road} (신천동, 파크리오)`],
  [{ bname: '신천동', buildingName: '시청', apartment: 'N' }, `${road} (신천동)`],
  [{ bname: '아미리', buildingName: '파크리오', apartment: 'Y' }, `${road} (파크리오)`],
  [{ bname: '아미리' }, road],
  [{ roadAddress: '', bname: '신천동' }, ''],
])('%j', (picked, address) => {
  expect(fullRoadAddress({ roadAddress: road, ...picked } as PostcodeSelection)).toBe(address);
});
