/*
 * Opens the timeline of workplace 101 and the store profile. Some rows are reached by presses: the
 * detail page from the chat, and the image editor through the profile editor, which itself starts
 * from the profile page.
 */
import type { timelineScenes } from '#/app/scenes/timelineScenes';
import type { TourRows } from '../tourRow';

/**
 * Shared by both ways of writing a post. The user id is a number here but the store id is a
 * string.
 */
const myProfileData = { userId: 1001, userName: '한가람', profileImage: null, storeId: '101', roleId: 4 };

export const timelineTour: TourRows<typeof timelineScenes> = {
  sendbirdChat: { workplace: 101, shows: '고운 우유 거품 만들기' },
  timeLineDetail: { from: 'sendbirdChat', steps: ['답글 3개'], shows: '내일 제가 이어서 할게요.' },
  writeTimeLine: {
    workplace: 101,
    properties: () => ({ myProfileData, modifyItems: () => {} }),
    shows: '관리자 전체',
    variants: { hiring: { properties: () => ({ myProfileData, isHirePost: true }), shows: 'kelvo.example 웹사이트' } },
  },
  settingTimeLine: {
    workplace: 101,
    // Two roles are selected already, and the callback ignores the choice.
    properties: () => ({
      storeId: '101',
      postId: 101031,
      selectedRoleArray: ['ALL', 'EMPLOYEE'],
      selectedSettingAuth: () => {},
    }),
    shows: '중간 관리자',
  },
  storeProfileSetting: {
    workplace: 101,
    // The blank variant changes only the workplace, so it gets these properties too.
    properties: () => ({ modifyProfileDetail: () => {} }),
    shows: '주말 바리스타를 찾습니다',
    variants: { blank: { workplace: 201, shows: '사업장 소식이 없습니다.' } },
  },
  storeProfileSettingEdit: { from: 'storeProfileSetting', steps: ['수정하기'], shows: '4. 사업장 주소' },
  storeProfileImageEdit: { from: 'storeProfileSettingEdit', steps: ['다음(1/2)'], shows: '사진 1 삭제하기' },
  storeProfilePopup: { from: 'storeProfileSetting', steps: ['사진 1'], shows: '프로필 이미지' },
};
