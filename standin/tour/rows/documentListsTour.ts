/** The document lists, the detail, matching from both sides, and the paper invoice. */
import type { SceneKey } from '#/core/scenes';
import type { DepositWithdrawalRecord } from '#/features/expense/service/matching';
import { cafeDocuments } from '../../features/expense/seed/cafeBooks';
import type { Played, TourRow } from '../tourRow';

/**
 * Both the rows and the address in bankEntries use this number, so the entries belong to the
 * workplace that the scene opens in. The variant unlinked goes to 202 instead.
 */
const workplace = 102;
/**
 * Stands in for the callback of a parent scene that is not there when a scene is opened directly.
 */
const onRefreshMain = () => {};

/**
 * Asks the expense back end as the plan's own user, so a refusal or an unknown address stops the
 * plan with an error instead of giving an empty list.
 */
const bankEntries = ({ ask }: Played) =>
  ask<{ response: DepositWithdrawalRecord[] }>(
    'GET',
    `/v1/expense/stores/${workplace}/verification/receivable-histories`,
    undefined,
    'expense',
  ).response;

/**
 * Returns a function, because a row's properties are called later, when its leg is made. Without a
 * status the key is still there, with the value undefined, as for the consignment and the rent.
 */
const detailOf = (documentId: number, status?: 'writing' | 'in-progress' | 'complete') => () => ({
  documentId,
  status,
  onRefreshMain,
});

/**
 * With "satisfies" each row is checked against the properties of its own scene, while the table
 * keeps its exact keys for documentsTour to spread.
 */
export const listsTour = {
  costProcessDetail: {
    workplace,
    properties: () => ({}),
    shows: '자동 발행주기 : 매월',
    wayOut: 'backKey',
    variants: {
      kinds: { inside: ['+ 자동 발행건 추가하기'], shows: '자동 발행할 문서의 종류를 선택해주세요.' },
      inProgress: { inside: ['진행중', '기간설정'], shows: '총액: ' },
      complete: { inside: ['완료'], shows: '국세청 전송' },
      unlinked: { workplace: 202, inside: ['진행중'], shows: '홈택스 /은행 데이터를 동기화' },
    },
  },
  closedBusinessConfirm: { workplace, properties: () => ({}), shows: '총액: ' },
  processDetail: {
    workplace,
    properties: detailOf(cafeDocuments.unpaidInvoice, 'in-progress'),
    shows: '수정 발행하기',
    variants: {
      draft: { properties: detailOf(cafeDocuments.draft, 'writing'), inside: ['품목정보'], shows: '공급가액: ' },
      consignment: { properties: detailOf(cafeDocuments.consignment), inside: ['거래처정보'], shows: '위수탁 정보' },
      fixedCost: { properties: detailOf(cafeDocuments.rent), shows: '고정비 지출내역' },
    },
  },
  matchingDoc: {
    workplace,
    properties: () => ({ onRefreshMain }),
    shows: '총액: ',
    variants: {
      forEntry: {
        // The entry is looked up when the plan is worked out, after the preparations have run.
        // With no entries depositWithdrawal would be undefined, and nothing here would report it.
        properties: (played) => ({
          route: 'unclassifiedHistory',
          isFirstProcess: false,
          depositWithdrawal: bankEntries(played)[0],
          selectedTabIndex: 1,
          onRefreshMain,
        }),
        shows: '총액: ',
      },
    },
  },
  unclassifiedHistory: {
    workplace,
    properties: () => ({ onRefreshMain }),
    shows: '입금계좌 : 국민은행 ******',
    variants: { ways: { inside: ['110,000원', '다음'], shows: '기존 발급 서류와 매칭' } },
  },
  paperReceipt: { workplace, properties: () => ({}), shows: '190,000' },
} satisfies { [Key in SceneKey]?: TourRow<Key> };
