/** The expense home, and the two links that its cards alone lead to. */
import type { SceneKey } from '#/core/scenes';
import type { TourRow } from '../tourRow';

/**
 * Checking with satisfies keeps the exact keys in the type, so expenseTour can spread these rows
 * and still have its own table checked.
 */
export const expenseHomeTour = {
  costHome: {
    workplace: 102,
    shows: '등록계좌: 국민은행',
    wayOut: ['뒤로, 한빛카페 재무'],
    variants: {
      unlinked: { workplace: 202, shows: '은행계좌 연결하기', wayOut: ['뒤로, 다온마트 재무'] },
      noBaseLine: {
        // Sets both base lines of workplace 102 to zero. The void drops the assigned value, so the
        // step returns nothing.
        prepare: ({ world }) => void (world.expense.books[102]!.baseLines = { CASH: 0, CARD: 0 }),
        shows: '현금 최저 기준액',
      },
    },
  },
  portoneAPISync: { from: 'costHome:unlinked', steps: ['포트원(아임포트) 연결하기'], shows: 'REST API Secret' },
  selectStoreList: {
    workplace: 102,
    // Store 101 is offered as not yet mapped.
    properties: () => ({ interlockAbleStoreList: [{ storeId: 101, mapped: false }], onRefresh: () => {} }),
    shows: '한빛카페',
  },
} satisfies { [Key in SceneKey]?: TourRow<Key> };
