/** The café's clients and products. Workplace 202 has none. */
import type { SceneKey } from '#/core/scenes';
import type { ClientCompanyRecord } from '#/features/expense/service/clients';
import type { ProductRecord } from '#/features/expense/service/products';
import type { Played, TourRow } from '../tourRow';

/**
 * The path is fixed to store 102, so this suits only rows that run in that workplace. The type
 * argument is a promise by the caller: nothing checks the payload against it.
 */
const read = <Payload>({ ask }: Played, path: string) =>
  ask<{ response: Payload }>('GET', `/v1/expense/stores/102/${path}`, undefined, 'expense').response;

/**
 * Shared by the manager and payment forms, which both continue for company 2. Each call builds a
 * fresh object.
 */
const newClient = () => ({ route: 'costClient' as const, companyId: 2, onRefresh: () => {} });

/**
 * Several rows build on one another: clientDirectInput starts from addClientWayList, which starts
 * from costClient, and editClientDetail starts from clientDetail. A changed label or text early in
 * such a chain therefore also stops the rows behind it.
 */
export const partnersTour = {
  costClient: {
    workplace: 102,
    properties: () => ({}),
    shows: '555-',
    wayOut: 'backKey',
    variants: { empty: { workplace: 202, shows: '아직 생성된 거래처가 없습니다.' } },
  },
  addClientWayList: { from: 'costClient', steps: ['+ 거래처 추가하기'], shows: '국세청 홈택스 내역연동' },
  clientDirectInput: {
    from: 'addClientWayList',
    steps: ['직접 입력하기'],
    shows: '3. (필수) 거래처의 상호(명)',
    variants: { upload: { steps: ['사업자등록증을 업로드해주세요.'], shows: '사업자등록증 사진 올리기' } },
  },
  clientManagerInfoDirectInput: { from: 'costClient', properties: newClient, shows: '담당자 #1의 이름' },
  clientPaymentDirectInput: { from: 'costClient', properties: newClient, shows: '산업은행' },
  clientDetail: {
    from: 'costClient',
    properties: () => ({ companyId: 1, onRefreshMain: () => {} }),
    shows: '거래처명 : 새솔유통',
  },
  editClientDetail: {
    from: 'clientDetail',
    // Reads company 1, the same one that clientDetail has open, so the form and the page beneath
    // it agree.
    properties: (played) => ({
      clientDetailInfo: read<ClientCompanyRecord>(played, 'companies/1'),
      tabIndex: 2,
      onRefresh: () => {},
    }),
    shows: '신한은행',
  },
  costProduct: { workplace: 102, properties: () => ({}), shows: '가격: ', wayOut: 'backKey' },
  productDetail: {
    from: 'costProduct',
    properties: () => ({ productId: 2, onRefreshMain: () => {} }),
    shows: '240,000 원',
  },
  addProductWayList: { from: 'costProduct', properties: () => ({ route: 'costProduct' }), shows: '엑셀 일괄업로드' },
  productDirectInput: {
    from: 'costProduct',
    steps: ['+ 상품 추가하기'],
    shows: '상품/품목 추가(직접입력)',
    variants: {
      plan: {
        steps: [],
        // The empty steps replace the press on the add button. The scene is opened with product 2
        // as its starting content, on tab 1, instead of as a blank form.
        properties: (played) => ({ productDetailInfo: read<ProductRecord>(played, 'products/2'), tabIndex: 1 }),
        shows: '지정할 결제횟수',
      },
    },
  },
} satisfies { [Key in SceneKey]?: TourRow<Key> };
