/*
 * Opens the sales scenes for call histories, call backs and contacts in workplace 203, relying on
 * seeded data without preparing anything.
 */
import type { salesScenes } from '#/app/scenes/salesScenes';
import type { TourRows } from './tourRow';

/**
 * Describes the tabs that leave by the back button of the sales home.
 */
const tab = { workplace: 203, wayOut: ['뒤로 다온마트 영업'] };

export const salesTour: TourRows<typeof salesScenes> = {
  salesHistory: { ...tab, shows: '견적요청' },
  salesHistoryDetail: {
    workplace: 203,
    // The variants press recordings and messages of this lead, so they depend on its id.
    properties: () => ({ leadID: 203001, onMainRefresh: () => {} }),
    shows: '녹취록 생성완료',
    variants: {
      player: { inside: ['통화녹음 203001000.wav'], shows: '00:48' },
      sms: {
        inside: ['요청하신 단가표를 보내드립니다. 확인 후 연락 부탁드립니다.'],
        shows: '보낸사람',
      },
      newTag: { inside: ['+ 태그추가'], shows: '태그 추가' },
      assignees: { inside: ['서윤슬외 1명'], shows: 'sales1@kelvo.example' },
    },
  },
  salesCallBack: { ...tab, shows: '전화 걸기' },
  salesContact: { ...tab, shows: '새솔식품' },
  salesContactDetail: {
    workplace: 203,
    properties: () => ({ storeId: 203, contactId: 203000 }),
    shows: 'customer0@kelvo.example',
  },
};
