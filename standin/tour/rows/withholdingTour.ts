/*
 * Opens the tax step that follows a paid run, at different stages of its progress. The status is
 * set by taxAt in the world and in the properties alike, and simpleVerify continues by a press
 * from the first stage.
 */
import type { Played, TourRow } from '../tourRow';

/** Last month's run of the café, whose wages are paid and whose tax is next. */
const step = { payrollId: 1001, processValue: 5 };
const workplace = 101;

/**
 * Step 5 is counted from one and the array from zero, so its status sits at index 4. Writing the
 * same status to both places keeps the scene and the stored run in agreement.
 */
function taxAt(status: number) {
  return {
    prepare: ({ world }: Played) => void (world.payRuns[step.payrollId]!.steps[4] = status),
    properties: () => ({ ...step, isReal: true, status }),
  };
}

const salaryWithHolding: TourRow<'salaryWithHolding'> = {
  workplace,
  ...taxAt(0),
  shows: '근로소득세',
  variants: {
    local: { ...taxAt(4), shows: '지방세 신고하기' },
    payment: { ...taxAt(3), shows: '가상계좌 생성' },
    sample: { properties: () => ({ ...step, isReal: false, status: 0 }), shows: '₩ 2,260' },
  },
};

const salaryWithHoldingModify: TourRow<'salaryWithHoldingModify'> = {
  workplace,
  properties: () => ({ payrollId: step.payrollId, dDate: '2020-01-10' }),
  shows: '+ 가산세액',
};

const salaryWithHoldingFinish: TourRow<'salaryWithHoldingFinish'> = {
  workplace,
  // Uses run 1002 instead of the one in step, whose tax is still open.
  properties: () => ({ payrollId: 1002 }),
  shows: '신고/납부완료',
};

const simpleVerify: TourRow<'simpleVerify'> = {
  from: 'salaryWithHolding',
  steps: ['원천세 신고하기'],
  shows: '앱에서 인증 후',
};

export const withholdingTour = { salaryWithHolding, salaryWithHoldingModify, salaryWithHoldingFinish, simpleVerify };
