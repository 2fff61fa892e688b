/*
 * Opens the scenes of a monthly pay run, from the salary tab through ledger and deposit to the
 * transfer. Two workplaces are used, each with its own run: the café with 1000 and the branch with
 * 1100. Rows that depend on progress first set the run's six steps through withSteps, then pass
 * the same run id as a property. Sample variants pass isReal as false, and where they name a run
 * it is 1092.
 */
import type { payrollScenes } from '#/app/scenes/payrollScenes';
import { month } from '../../data/calendar';
import { staffTypes } from '../../data/payRuns';
import type { Played, TourRows } from '../tourRow';

/** The café's run of this month, which waits for its ledger, and that of the workplace with the bank's own page. */
const [cafeRun, bankRun] = [1000, 1100];
/**
 * The store values hold the payroll ids as strings. They differ between café and branch only in
 * payroll_store_id, which is 90 followed by the workplace, such as 90101 for 101.
 */
const cafe = { workplace: 101, store: { payroll_store_id: '90101', payroll_user_id: '81001' } };
const branch = { workplace: 201, store: { payroll_store_id: '90201', payroll_user_id: '81001' } };

/**
 * Replaces the whole list of steps of a run that must already exist. The copy gives every call its
 * own array, so a change made during one visit cannot leak into the next.
 */
const withSteps =
  (payrollId: number, ...steps: number[]) =>
  ({ world }: Played) =>
    void (world.payRuns[payrollId]!.steps = [...steps]);

/**
 * The month is read once, when the module loads, and the sample variant reuses it with another run
 * id.
 */
const ledger = { payrollId: cafeRun, yyyyMM: month(), isReal: true, status: 0 };
const deposit = { payrollId: cafeRun, isReal: true, status: 0, processValue: 3 };
const transfer = { payrollId: cafeRun, isReal: true, nowProcessValue: 5 };

export const payRunTour = {
  salaryTab: {
    ...cafe,
    properties: () => ({ isReal: true, needToUpdate: true }),
    shows: '접어보기(2/6)',
    wayOut: ['홈'],
    variants: {
      sample: { properties: () => ({ isReal: false }), shows: '3,610,888원' },
      bank: { ...branch, shows: '급여이체(하나은행)' },
    },
  },
  salaryPeriodSetting: {
    ...cafe,
    properties: () => ({ periodIndex: 2, selectPeriod: () => {} }),
    shows: '저번 달',
  },
  salaryPersonSetting: {
    ...cafe,
    // Two staff types are selected out of the full list, so the scene has both chosen and unchosen
    // ones to draw.
    properties: () => ({
      payrollId: cafeRun,
      selectPersonArray: staffTypes.slice(0, 2),
      payrollFilterArray: staffTypes,
      selectFilter: () => {},
    }),
    shows: '본트렐 TIP',
  },
  salaryAi: {
    ...cafe,
    properties: () => ({ payrollId: cafeRun, isReal: true }),
    shows: '급여계좌가 등록되지 않은 직원이 있습니다.',
    variants: { sample: { properties: () => ({ payrollId: 1092, isReal: false }), shows: '근무시간 : 0시간' } },
  },
  payrollDetailView2: {
    ...cafe,
    properties: () => ledger,
    shows: '확인',
    isSideways: true,
    variants: { sample: { properties: () => ({ ...ledger, payrollId: 1092, isReal: false }) } },
  },
  payrollDetailView: {
    ...cafe,
    // This scene spells its month property yyyyMm, whereas the ledger object above has yyyyMM, so
    // the two cannot share one object.
    properties: () => ({ payrollId: cafeRun, yyyyMm: month() }),
    shows: '월 급여대장',
    isSideways: true,
    isHostOnly: true,
  },
  salaryDeposit: {
    ...cafe,
    prepare: withSteps(cafeRun, 1, 1, 0, 0, 0, 0),
    properties: () => deposit,
    shows: '입금 가상계좌 : 신한은행 56200000001000(한빛카페)',
    variants: {
      withdrawal: {
        ...branch,
        prepare: withSteps(bankRun, 1, 1, 0, 0, 0, 0),
        // The variant changes prepare and payrollId together. With the id of deposit left in
        // place, the scene would open the café's run while the branch's steps had been set.
        properties: () => ({ ...deposit, payrollId: bankRun }),
        shows: '출금계좌 : 하나은행',
      },
      sample: { properties: () => ({ ...deposit, payrollId: 1092, isReal: false }), shows: '₩1,764,833' },
    },
  },
  salaryTransfer: {
    ...cafe,
    prepare: withSteps(cafeRun, 1, 1, 1, 1, 0, 0),
    // The first four steps are set to 1 beforehand, and nowProcessValue points to the fifth.
    properties: () => transfer,
    shows: '이체완료',
    variants: { sample: { properties: () => ({ ...transfer, payrollId: 1092, isReal: false }), shows: '₩ 2,568,750' } },
  },
  hanaWeb: {
    ...branch,
    prepare: withSteps(bankRun, 1, 1, 1, 0, 0, 0),
    properties: () => ({ payrollId: bankRun }),
    shows: '급여이체(하나은행)',
  },
} satisfies Partial<TourRows<typeof payrollScenes>>;
