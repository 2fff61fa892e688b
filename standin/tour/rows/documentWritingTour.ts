/** The write menu, the wizard and the revision. The later steps take up the café's seeded draft. */
import type { SceneKey } from '#/core/scenes';
import type { DocumentDraft, DocumentPreview } from '#/features/expense/service/drafts';
import { cafeDocuments } from '../../features/expense/seed/cafeBooks';
import type { Played, TourRow } from '../tourRow';

/**
 * The address is fixed to workplace 102, which must stay the one that costWriteDocuments names.
 * Payload is what the caller expects; the answer is not checked against it.
 */
const read = <Payload>({ ask }: Played, path: string) =>
  ask<{ response: Payload }>('GET', `/v1/expense/stores/102/documents/${path}`, undefined, 'expense').response;

/**
 * The literal type is needed where a scene accepts only certain routes. The same name serves as
 * "from", since the stop that these rows start at is also the route they report.
 */
const route = 'costWriteDocuments' as const;
const from = route;
/**
 * The draft is read through the back end and not taken from the seed, so the scene gets it in the
 * form in which the app would receive it.
 */
const withDraft = (played: Played) => ({ route, documentInfo: read<DocumentDraft>(played, `${cafeDocuments.draft}`) });
/**
 * The type is written after the spread, so it replaces whatever documentType the preview may
 * bring.
 */
const withPreview = (played: Played) => ({
  route,
  documentInfo: {
    ...read<DocumentPreview>(played, `${cafeDocuments.draft}/preview`),
    documentType: 'TaxInvoice' as const,
  },
});

/**
 * Rows with "from" name no workplace, as planOf finds the 102 of the menu at the start of their
 * way. Those with steps are reached from the stop before, and those with properties are handed
 * their document, so a later step of the wizard does not depend on the earlier ones.
 */
export const writingTour = {
  costWriteDocuments: { workplace: 102, properties: () => ({}), shows: '세금계산서 정기발행', wayOut: 'backKey' },
  taxBillFirstProcess: {
    from,
    steps: ['전자세금계산서'],
    shows: '세금계산서_발급형태',
    variants: { estimate: { steps: ['견적서'], shows: '견적서_발급형태' } },
  },
  taxBillSecondProcess: {
    from,
    properties: withDraft,
    shows: '새솔유통',
    variants: {
      trustee: { properties: (played) => ({ ...withDraft(played), isConsignment: true }), shows: '세금계산서_위수탁' },
    },
  },
  taxBillThirdProcess: { from, properties: withDraft, shows: '하우스 블렌드 원두' },
  taxBillFourthProcess: { from, properties: withDraft, shows: '₩470,800' },
  taxBillFifthProcess: { from, properties: withDraft, shows: '₩ 470,800' },
  taxBillSixthProcess: {
    from,
    properties: withPreview,
    shows: '전자세금계산서 발행',
    variants: { inFull: { inside: ['전체보기'], shows: '닫기' } },
  },
  fixedCostProcess: {
    from,
    // Reads the rent and not the draft, since this scene deals with a fixed cost; the rest is the
    // same as in withDraft.
    properties: (played) => ({ route, documentInfo: read<DocumentDraft>(played, `${cafeDocuments.rent}`) }),
    shows: '같은 내역으로 지출',
  },
  editTaxBillFirstProcess: { from, steps: ['(수정)세금계산서'], shows: '승인번호 : 20' },
  editTaxBillSecondProcess: {
    from: 'editTaxBillFirstProcess',
    steps: [{ type: '새솔유통', into: '거래처 검색(사업자명, 사업자등록번호)' }, '공급가액 : 470,800', '다음'],
    shows: '기재사항 착오 정정',
    variants: { confirmation: { inside: ['계약의 해제', '다음'], shows: '- 사유 : 계약의 해제' } },
  },
} satisfies { [Key in SceneKey]?: TourRow<Key> };
