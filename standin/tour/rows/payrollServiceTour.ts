/** The door of the payroll-transfer service, and the pages around it that only the host opens. */
import type { TourRow } from '../tourRow';

/**
 * Spread first in the rows below, so that a row or variant can still override it.
 */
const byHost = { workplace: 101, isHostOnly: true };

/**
 * The sensor variant stores a login type of '4' and turns isHostOnly off again, unlike the row it
 * belongs to.
 */
const zorvelLoginPasscode: TourRow<'zorvelLoginPasscode'> = {
  ...byHost,
  shows: '비밀번호를 입력하세요.',
  wayOut: 'backKey',
  variants: {
    sensor: { store: { zorvel_login_type: '4' }, isHostOnly: false, shows: '간편 비밀번호 입력' },
  },
};

const zorvelSignupPasscode: TourRow<'zorvelSignupPasscode'> = {
  ...byHost,
  shows: '간편 비밀번호 설정',
  wayOut: 'backKey',
};

const zorvelSetting: TourRow<'zorvelSetting'> = { ...byHost, shows: '간편 비밀번호 변경' };

/**
 * Reached by pressing the very text that zorvelSetting is expected to show, so both rows must
 * change together if that label does.
 */
const zorvelSettingChangePasscode: TourRow<'zorvelSettingChangePasscode'> = {
  from: 'zorvelSetting',
  steps: ['간편 비밀번호 변경'],
  shows: '기존 비밀번호 6자리',
};

const zorvelPromotion: TourRow<'zorvelPromotion'> = { ...byHost, shows: '조르벨 시작하기' };

const payrollResult: TourRow<'payrollResult'> = {
  ...byHost,
  // The expected figure is the sum of both amounts: 12,480,300 + 412,170 = 12,892,470.
  properties: () => ({ currentProcessStep: 3, salary: { totalSalary: 12_480_300, tax: 412_170, isAllTransfer: true } }),
  shows: '12,892,470',
  wayOut: ['확인'],
};

const inviteTaxAccountant: TourRow<'inviteTaxAccountant'> = { ...byHost, shows: '세무사 초대 방법' };

export const payrollServiceTour = {
  zorvelLoginPasscode,
  zorvelSignupPasscode,
  zorvelSetting,
  zorvelSettingChangePasscode,
  zorvelPromotion,
  payrollResult,
  inviteTaxAccountant,
};
