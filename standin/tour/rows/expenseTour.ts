/*
 * Gathers the expense rows into one table typed against the expense scenes, adding the store
 * settings and the manager pages itself.
 */
import type { expenseScenes } from '#/app/scenes/expenseScenes';
import type { TourRows } from '../tourRow';
import { expenseHomeTour } from './expenseHomeTour';
import { sourcesTour } from './expenseSourcesTour';
import { partnersTour } from './partnersTour';

/**
 * The accountHomeTax row of sourcesTour starts from costStoreInfoSetting below, so renaming that
 * key breaks a row defined elsewhere.
 */
export const expenseTour: TourRows<typeof expenseScenes> = {
  ...expenseHomeTour,
  ...sourcesTour,
  costStoreInfoSetting: {
    workplace: 102,
    properties: () => ({}),
    shows: '관리자 권한',
    variants: { unlinked: { workplace: 202 } },
  },
  costManagerList: { workplace: 102, properties: () => ({}), shows: 'partner@kelvo.example' },
  costManageAdd: {
    from: 'costManagerList',
    steps: ['+ 관리자 추가하기'],
    shows: '초대코드 발송하기',
    variants: { expired: { steps: ['초대코드 만료'], shows: '초대코드 재발송' } },
  },
  ...partnersTour,
};
