/*
 * Opens the scenes in which a store gives its company details, signature, bank accounts, cards and
 * tax login. Most rows run in workplace 102, while 202 serves the empty signature, the tax login
 * and the card login. The scenes opened directly get their properties from a function, mostly
 * built on one shared way back, and accountHomeTax is reached by a press from costStoreInfoSetting
 * instead.
 */
import type { expenseScenes } from '#/app/scenes/expenseScenes';
import type { TourRows } from '../tourRow';

type SourceScene =
  | 'myCompanyInfoInput'
  | 'electronicSignature'
  | 'accountCard'
  | 'accountHomeTax'
  | 'homeTaxAccountInterlock'
  | 'registerBankInfo'
  | 'registerIdPassword'
  | 'registerList';

/**
 * The const assertion keeps route as the literal 'costHome' instead of widening it to string.
 */
const wayBack = { route: 'costHome', onRefresh: () => {} } as const;
const kbBank = 3;
const kbCard = 101;

export const sourcesTour: Pick<TourRows<typeof expenseScenes>, SourceScene> = {
  myCompanyInfoInput: {
    workplace: 102,
    properties: () => wayBack,
    shows: '11. (필수) 담당자 이메일',
    variants: { upload: { inside: ['사업자등록증 업로드'], shows: '사업자등록증 사진 올리기' } },
  },
  electronicSignature: {
    workplace: 102,
    properties: () => wayBack,
    shows: '전자서명 이미지 제거',
    variants: { empty: { workplace: 202, shows: '전자서명 사진 올리기' } },
  },
  accountCard: {
    workplace: 102,
    // This scene takes its kind as a word, unlike the register scenes, which take 0 for banks and
    // 1 for cards.
    properties: () => ({ kindType: 'BANK' }),
    shows: '국민은행',
    variants: {
      memo: {
        properties: () => ({ kindType: 'CARD' }),
        inside: ['국민카드 사업자 카드 메모 수정'],
        shows: '메모 수정',
      },
    },
  },
  accountHomeTax: { from: 'costStoreInfoSetting', steps: ['국세청 홈택스'], shows: '아이디 : hanbitcafe' },
  homeTaxAccountInterlock: { workplace: 202, properties: () => wayBack, shows: '홈택스 로그인' },
  registerBankInfo: {
    workplace: 102,
    properties: () => ({ ...wayBack, kindType: 0 }),
    inside: ['하나은행'],
    shows: '새솔저축은행',
    variants: {
      cards: { properties: () => ({ ...wayBack, kindType: 1 }), inside: ['현대카드'], shows: '롯데카드' },
      cardType: {
        // Needs two presses, the card company and then the next button, before the card types
        // appear.
        properties: () => ({ ...wayBack, kindType: 1 }),
        inside: ['신한카드', '다음'],
        shows: '프리플러스 카드',
      },
    },
  },
  registerIdPassword: {
    workplace: 202,
    properties: () => ({ ...wayBack, kindType: 1, financeId: kbCard }),
    shows: '카드사 아이디(ID)',
  },
  registerList: {
    workplace: 102,
    properties: () => ({ ...wayBack, kindType: 0, financeId: kbBank }),
    inside: ['세금 적립 통장'],
    shows: '사업자 통장',
  },
};
