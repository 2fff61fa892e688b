/*
 * Builds the message for a workplace with a profile ID and for one without, and checks that the
 * address line and the search line both carry the ID that was chosen.
 */
import { joinLinkInvitation } from './joinLinkInvitation';

const workplace = { storeName: '카페 온', storeProfileId: 'cafe-on', nickId: 'on77', ownerName: '김민준' };

test.each([
  ['profile', workplace, 'cafe-on', '프로필 ID cafe-on'],
  ['nickname', { ...workplace, storeProfileId: '' }, 'on77', '닉네임 on77'],
])('a workplace is found by its %s', (_, profile, joinId, searchFor) => {
  const { title, message } = joinLinkInvitation(profile);
  const lines = message.split('\n');
  expect(title).toBe('카페 온님의 초대');
  expect(lines).toHaveLength(10);
  expect(lines[0]).toBe(` http://localhost:8081/dev/web/join-dev/${joinId}`);
  expect(lines[8]).toBe(` 4. 사업장 ${searchFor} 검색 창 입력`);
});
