/*
 * Tells the tour how to reach the workplace list and two scenes that a single press opens. Those
 * two rows have `steps` and no `properties`, so the press itself must open the scene.
 */
import type { workplaceScenes } from '#/app/scenes/workplaceScenes';
import type { TourRows } from './tourRow';

export const workplaceTour: TourRows<typeof workplaceScenes> = {
  mainStoreList: {
    shows: '다온마트 본점',
    wayOut: 'none',
    variants: { abroad: { user: '1002', shows: 'Maple Street Bakery' } },
  },
  addMainStore: { steps: ['+ 사업장 추가하기'], shows: '신규 사업장 추가' },
  inviteExpense: { steps: ['온누리상사 재무'], shows: '초대코드' },
};
