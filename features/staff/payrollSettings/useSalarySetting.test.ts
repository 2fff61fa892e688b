/*
 * Runs the payroll settings from read to write through `useSalarySetting`. Both API clients are
 * mocked, while loading, mapping and saving run as they are, so a test sets the answers, works the
 * form and checks the calls that go out. Before each test the answers return to one default
 * person, and a test replaces just those it is about. The last group of form tests holds back the
 * answers of the calculation to decide in which order they arrive.
 */
import { act } from '@testing-library/react-native';
import * as payrollClient from '#/api/clients/payrollTax';
import { getEmployment } from '#/api/clients/staff';
import { AuthService } from '#/core/storage/AuthService';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { factsOf, type Settings } from './settings';
import { useSalarySetting } from './useSalarySetting';

// Jest's transform lifts these calls above the imports, so the hook gets the mocked clients as
// well.
jest.mock('#/api/clients/payrollTax');
jest.mock('#/api/clients/staff');

const payroll = jest.mocked(payrollClient);
/**
 * Wraps the answer in the `response` envelope. The cast lets a test give just the fields it needs.
 */
const answer = (call: unknown, response: unknown) => (call as jest.Mock).mockResolvedValue({ response });
/**
 * Each id has a value of its own, so a call that is given the wrong one fails its expectation.
 */
const ids = { staffInfoId: 6, storeStaffId: 5, settingMapperId: 7, staff_id: 2, store_id: '101' };
const open = () => renderSceneHook(() => useSalarySetting(ids));
/**
 * The three amounts differ, which makes an amount saved under the wrong insurance visible.
 */
const settingInsurance = {
  employInsurance: { enabled: true, remunerate: 2_100_000 },
  healthInsurance: { enabled: true, remunerate: 2_200_000 },
  pensionInsurance: { enabled: true, remunerate: 2_300_000 },
};
const settingWithholding = { deductionRatio: 'EIGHTY_PERCENT', smallBusinessTaxReduction: true };
/**
 * Switches on the named allowance alone. Without a name nothing matches, and all five are off.
 */
const allowancesWith = (paid?: string) => ({
  settingExtraPay: {
    overtimePay: { enabled: paid === 'overtime' },
    nightPay: { enabled: paid === 'night' },
    holidayPay: { enabled: paid === 'holiday' },
  },
  settingWeeklyPay: { enabled: paid === 'weekly' },
  settingAnnualPay: { enabled: paid === 'annual' },
});

/**
 * Opens a new form each time, so two calls in one test are two full rounds of loading and saving.
 * The default hands over an empty change, which marks no setting as changed.
 */
async function save(changes: Partial<Settings> = {}) {
  const form = await open();
  act(() => form.current.change(changes));
  await act(async () => form.current.onPressSave());
}

/**
 * Keyed by the name of the record that each call writes. `unwritten` lists names in this order, so
 * the expected lists have to follow it.
 */
const writes = {
  contract: payroll.updateZorvelContract,
  staffData: payroll.postZorvelStaffInfo,
  deduction: payroll.postZorvelDeductInfo,
  allowance: payroll.postSalaryTypeDaily,
  columns: payroll.postZorvelOtherValue,
};
const unwritten = () => Object.entries(writes).flatMap(([name, call]) => (call.mock.calls.length ? [] : [name]));

beforeEach(async () => {
  // `getEmployment` comes from the other client and is added by hand. The reset also drops answers
  // left over from the test before; the empty response then stands for a read that succeeded
  // without content.
  for (const call of [...Object.values(payroll), getEmployment]) {
    if (jest.isMockFunction(call)) (call as jest.Mock).mockReset().mockResolvedValue({ response: {} });
  }
  // The workplace's id that loading reads first. It returns as the first argument of the contract
  // and staff data writes.
  await AuthService.getInstance().setItem('payroll_store_id', '901');
  answer(payroll.getZorvelContract, { taxType: 'BUSINESS', salaryType: 'HOURLY' });
  answer(payroll.getZorvelStaffInfo, { isOverseasWork: true });
  answer(payroll.getZorvelDeductInfo, { settingInsurance, settingWithholding });
  // The first column has no value yet, which lets a later test see that it is sent as 0 once an
  // amount has been changed.
  answer(payroll.getZorvelOtherValue, [
    { id: 1, name: '식대', value: null },
    { id: 2, name: '직책수당', value: 5 },
  ]);
});

// Each row names a read that fails and the writes that must then stay away. A failed contract
// takes three with it, because deductions and allowances are read and written by what it says. The
// workplace's own rules are merely shown, so their failure holds nothing back.
test.each([
  ['getZorvelContract', ['contract', 'deduction', 'allowance']],
  ['getZorvelStaffInfo', ['staffData']],
  ['getZorvelDeductInfo', ['deduction']],
  ['getZorvelAllowance', ['allowance']],
  ['getZorvelOtherValue', ['columns']],
  ['getZorvelStoreInfo', []],
] as const)('after %s has failed, %j is not written over', async (read, left) => {
  payroll[read].mockRejectedValue('told already');
  await save();
  expect(unwritten()).toEqual(left);
  // At least one write got through in each row, so the save counts as done and the form closes
  // once.
  expect(router.pop).toHaveBeenCalledTimes(1);
});

test('the user hears of a change that could not be saved', async () => {
  // The switch for the national pension lives in the deduction record, so this failed read leaves
  // the change nowhere to go.
  payroll.getZorvelDeductInfo.mockRejectedValue('told already');
  await save({ nationalPension: true });
  expect(alerts.told()).toEqual(['불러오지 못한 항목은 저장되지 않았습니다.']);
});

test('a write that fails stops neither the others nor the return', async () => {
  payroll.updateZorvelContract.mockRejectedValue('told already');
  await save();
  // The rejected contract write was still attempted; the point is that the other four were too.
  expect(unwritten()).toEqual([]);
  expect(writes.staffData).toHaveBeenCalledWith('901', 5, { isOverseasWork: true });
  expect(router.pop).toHaveBeenCalledTimes(1);
});

test('the form stays as it was typed while no write gets through, and can be saved again', async () => {
  const calls = Object.values(writes) as jest.Mock[];
  // Rejects the first attempt alone. The second save meets the default answers again and succeeds.
  for (const call of calls) call.mockRejectedValueOnce('told already');
  const form = await open();
  act(() => form.current.change({ nationalPensionAmount: 1_234_000 }));
  await act(async () => form.current.onPressSave());
  expect(router.pop).not.toHaveBeenCalled();
  expect(form.current).toMatchObject({ isBusy: false, settings: { nationalPensionAmount: 1_234_000 } });

  await act(async () => form.current.onPressSave());
  expect(router.pop).toHaveBeenCalledTimes(1);
  // The retry has to send exactly what the first attempt sent, typed amount included.
  for (const { mock } of calls) expect(mock.calls[1]).toEqual(mock.calls[0]);
});

test('what was typed over a form that did not load is kept, and saved once it has loaded', async () => {
  // These three failures block all five writes: the missing contract stops three, the staff data
  // is missing itself, and without columns there is no list to send.
  const reads = [payroll.getZorvelContract, payroll.getZorvelStaffInfo, payroll.getZorvelOtherValue] as jest.Mock[];
  for (const read of reads) read.mockRejectedValueOnce('told already');
  const form = await open();
  act(() => form.current.change({ overseaWorkIndex: 0 }));
  await act(async () => form.current.onPressSave());
  await alerts.answer();
  // No write went out although something was changed, so the save reports false and the form stays
  // open.
  expect([unwritten().length, router.pop.mock.calls.length]).toEqual([5, 0]);

  await act(async () => void form.current.reload());
  await act(async () => form.current.onPressSave());
  // The record says true, so false can come from nowhere but the change that was kept across the
  // reload.
  expect(writes.staffData).toHaveBeenCalledWith('901', 5, { isOverseasWork: false });
  expect(router.pop).toHaveBeenCalledTimes(1);
});

test('a refusal that came back without an alert is told before the form is taken for saved', async () => {
  payroll.updateZorvelContract.mockRejectedValue({ return_code: 1312, return_message: '급여 권한이 없습니다.' });
  await save();
  expect(alerts.told()).toEqual(['급여 권한이 없습니다.']);
  expect(router.pop).toHaveBeenCalledTimes(1);
});

// The columns are the type read, the change, the type written to the contract and the ratio sent.
// A ratio goes along with row 0 alone, hence undefined for DAILY. INTEREST has no row: it is kept
// in the contract, while its index falls back to 0 and the ratio is sent.
test.each([
  ['BUSINESS', { incomeType: 0 }, 'EMPLOYEE', 'EIGHTY_PERCENT'],
  ['EMPLOYEE', { incomeType: 2 }, 'DAILY', undefined],
  ['INTEREST', {}, 'INTEREST', 'EIGHTY_PERCENT'],
  ['EMPLOYEE', { withHoldingIndex: 2 }, 'EMPLOYEE', 'ONE_HUNDRED_TWENTY_PERCENT'],
])('income type %s with %j is saved as %s', async (read, changes, taxType, deductionRatio) => {
  answer(payroll.getZorvelContract, { taxType: read, salaryType: 'HOURLY' });
  await save(changes);
  expect(writes.contract).toHaveBeenCalledWith('901', 5, { salaryType: 'HOURLY', taxType });
  // Jest's call matcher treats an undefined property like an absent one, so the DAILY row also
  // fits a body without a ratio.
  const withholding = { smallBusinessTaxReduction: true, deductionRatio };
  // The deductions go back under the type they were read for, even where the contract gets a new
  // one.
  const body = { taxType: read, settingInsurance, settingWithholding: withholding };
  expect(writes.deduction).toHaveBeenCalledWith(7, read, body);
});

test.each([
  ['overtime', { overWorkIndex: 1 }],
  ['night', { nightWorkIndex: 1 }],
  ['holiday', { holidayWorkIndex: 1 }],
  ['weekly', { weeklyWorkIndex: 1 }],
  ['annual', { annualWorkIndex: 1 }],
])('%s pay goes back as it was read, and follows its own switch', async (name, off) => {
  // One allowance is on at a time, so a mix-up between two of them shows in the first round. In
  // the second, tab 1 switches that one off and leaves all five off.
  answer(payroll.getZorvelAllowance, allowancesWith(name));
  await save();
  expect(writes.allowance).toHaveBeenLastCalledWith(7, { salaryType: 'HOURLY', ...allowancesWith(name) });
  await save(off);
  expect(writes.allowance).toHaveBeenLastCalledWith(7, { salaryType: 'HOURLY', ...allowancesWith() });
});

test.each([
  ['employInsurance', { hireInsurance: false, hireInsuranceAmount: 1_234_000 }],
  ['healthInsurance', { healthInsurance: false, healthInsuranceAmount: 1_234_000 }],
  ['pensionInsurance', { nationalPension: false, nationalPensionAmount: 1_234_000 }],
])('%s is saved with its own switch and amount', async (name, changes) => {
  await save(changes);
  // The other two insurances must go back untouched, so the expectation replaces one entry alone.
  const changed = { ...settingInsurance, [name]: { enabled: false, remunerate: 1_234_000 } };
  expect(writes.deduction.mock.calls[0]![2].settingInsurance).toEqual(changed);
});

test.each([
  ['pensionInsurance', 'nationalPension'],
  ['healthInsurance', 'healthInsurance'],
  ['employInsurance', 'hireInsurance'],
])('%s alone switches on %s alone', async (insurance, name) => {
  // The record leaves out the other two insurances, and a missing one has to read as off.
  answer(payroll.getZorvelDeductInfo, { settingInsurance: { [insurance]: { enabled: true } } });
  const { nationalPension, healthInsurance, hireInsurance } = (await open()).current.settings;
  const switches = { nationalPension, healthInsurance, hireInsurance };
  expect(Object.entries(switches).flatMap(([one, isOn]) => (isOn ? one : []))).toEqual([name]);
});

test('without a kind of pay no allowances are read, and all are saved as paid', async () => {
  answer(payroll.getZorvelContract, { taxType: 'EMPLOYEE', salaryType: 'UNDEFINED' });
  await save();
  expect(payroll.getZorvelAllowance).not.toHaveBeenCalled();
  expect(writes.allowance.mock.calls[0]![1].salaryType).toBe('UNDEFINED');
  // Counts the switches in the text of the call: overtime, night and holiday pay plus the weekly
  // and annual pay make five.
  expect(JSON.stringify(writes.allowance.mock.calls).match(/"enabled":true/g)).toHaveLength(5);
});

/** Gives the answers to the calculations, in the order in which they are asked for. */
function holdCalculations() {
  // Each calculation adds its resolver at the end, so `replies[0]` settles the first request
  // whenever the test chooses to call it.
  const replies: ((amount: number) => void)[] = [];
  // The offsets tell the insurances apart: an answer of 300 means 300 for the pension, 301 for
  // health and 302 for employment.
  const responseOf = (amount: number) => ({
    pensionInsuranceRemunerate: amount,
    healthInsuranceRemunerate: amount + 1,
    employInsuranceRemunerate: amount + 2,
  });
  (payroll.getZorvelCalculate as jest.Mock).mockImplementation(
    () => new Promise((resolve) => replies.push((amount) => resolve({ response: responseOf(amount) }))),
  );
  return replies;
}

/**
 * The order is that of the saved body, employment, health, pension, so an answer of 300 reads as
 * 302, 301, 300.
 */
const savedAmounts = () =>
  Object.values(writes.deduction.mock.calls[0]![2].settingInsurance).map(({ remunerate }) => remunerate);

// The typed health amount must win over the calculated 301, while the other two take 302 and 300.
// In the second case the answer arrives after the press, so the save has to wait for it and still
// keep the typed amount.
test.each(['before', 'after'])('an amount typed beside a calculation that ends %s the save is saved', async (when) => {
  const replies = holdCalculations();
  const form = await open();
  act(() => form.current.changeDeductValue(70, 1));
  act(() => form.current.change({ healthInsuranceAmount: 1_900_000 }));
  if (when === 'before') await act(async () => replies[0]!(300));
  await act(async () => form.current.onPressSave());
  if (when === 'after') await act(async () => replies[0]!(300));
  expect(savedAmounts()).toEqual([302, 1_900_000, 300]);
  expect(form.current.settings.healthInsuranceAmount).toBe(1_900_000);
});

test('only the newest calculation counts, and a save waits for it', async () => {
  const replies = holdCalculations();
  const form = await open();
  // Starts three calculations and leaves all of them unanswered; the third is the one that counts.
  for (const amount of [1, 10, 100]) act(() => form.current.changeDeductValue(amount, 1));
  await act(async () => replies[0]!(111));
  // The answer 111 belongs to an outdated amount, so the pension still shows what was read.
  expect(form.current.settings.nationalPensionAmount).toBe(2_300_000);

  await act(async () => form.current.onPressSave());
  // The newest is answered before the second, so 222 arrives last and must not replace 300.
  await act(async () => replies[2]!(300));
  await act(async () => replies[1]!(222));
  expect(savedAmounts()).toEqual([302, 301, 300]);
  expect(form.current.settings.nationalPensionAmount).toBe(300);
  // The columns carry the last amount typed, and the empty first one has become 0.
  expect(writes.columns.mock.calls[0]![1].updates).toEqual([
    { id: 1, name: '식대', value: 0 },
    { id: 2, name: '직책수당', value: 100 },
  ]);
});

test('dependants are counted by relation, in the order in which each first occurs', async () => {
  // CHILD comes back after SIBLINGS, which must raise its count to 2 without moving it.
  answer(
    payroll.getZorvelDependents,
    ['CHILD', 'SIBLINGS', 'CHILD'].map((relation) => ({ relation })),
  );
  expect((await open()).current.facts.dependentArray).toEqual([
    { key: '직계비속(자녀,입양자)', value: 2 },
    { key: '형제자매', value: 1 },
  ]);
});

test.each([
  [{ storeExtraPay: { overtime_pay_enabled: true } as payrollClient.StoreExtraPay }, 'overWorkCompanyPay'],
  [{ storeExtraPay: { night_pay_enabled: true } as payrollClient.StoreExtraPay }, 'nightWorkCompanyPay'],
  [{ storeExtraPay: { holiday_pay_enabled: true } as payrollClient.StoreExtraPay }, 'holidayWorkCompanyPay'],
  [{ storeWeeklyPay: true }, 'weeklyWorkCompanyPay'],
  [{ storeAnnualPay: true }, 'annualWorkCompanyPay'],
])('a workplace with %j shows %s alone', (records, fact) => {
  // Keeps the facts that are exactly true, so texts and counts drop out, and one switch that lit a
  // second fact would fail.
  expect(Object.entries(factsOf(records)).flatMap(([name, value]) => (value === true ? name : []))).toEqual([fact]);
});
