/** Pay runs from their beginning to the transfer of the wages. */
import type {
  PayrollCostStats,
  PayrollLedger,
  PayrollPageInfo,
  PayrollProcessStep,
  PayrollProject,
  PayrollRunHeader,
  PayrollValidationItem,
  SalaryWithdrawInfo,
  TransferStaffItem,
} from '#/api/clients/payrollTransfer';
import { firstDayOf, lastDayOf, month } from '../data/calendar';
import { isRecorded, noWork, workInMonth } from '../data/monthOfWork';
import { payslipOf, type Payslip } from '../data/payslips';
import { banksWithHana, payRun, staffTypes, type PayRun } from '../data/payRuns';
import { fullName } from '../data/people';
import { employed, isOnLeave, retired, type StaffMember } from '../data/staff';
import { payrollUserId } from '../data/stores';
import { refuse, signed, type Call } from '../endpoint';
import { isOwnerOf, managedPayRun, managedStore, payRunOf, staffOf, storeOfPayroll } from '../lookups';

/** A run pays those whose terms are known and who were employed in its month, as far as its filter lets them in. */
export function paidStaff(call: Pick<Call, 'world'>, { store_id, yyyyMm, applies }: PayRun): StaffMember[] {
  const [first, last] = [firstDayOf(yyyyMm), lastDayOf(yyyyMm)];
  const kindOf = (member: StaffMember) => {
    const { join_date, retire_date } = member;
    if (isOnLeave(member, first, last)) return 'LEAVE';
    if (retire_date && retire_date < last) return 'RESIGN';
    return join_date > first ? 'MID_CAREER' : 'WORK';
  };
  return staffOf(call, store_id)
    .filter(({ pay, employment_type, status }) => pay && employment_type && (status === employed || status === retired))
    .filter(({ join_date, retire_date }) => join_date <= last && (!retire_date || retire_date >= first))
    .filter((member) => applies.includes(kindOf(member)));
}

/** Pay follows the work records. The played ones leave out those who have left, and older months: there it follows the contract. */
export function payslips(call: Pick<Call, 'world'>, run: PayRun): Payslip[] {
  const work = isRecorded(run.yyyyMm) ? workInMonth(call.world, run.store_id, run.yyyyMm) : undefined;
  return paidStaff(call, run).map((member) =>
    payslipOf(member, work && (work.get(member.user_id) ?? (member.status === employed ? noWork : undefined))),
  );
}

/** When each step of a run is due, from the work records to the tax return of the month after. */
function dueDates(yyyyMm: string): string[] {
  const [year, monthNumber] = yyyyMm.split('-').map(Number) as [number, number];
  const next = new Date(Date.UTC(year, monthNumber, 10)).toISOString().slice(0, 10);
  return [...[20, 22, 24, 25].map((day) => `${yyyyMm}-${day}`), next, next];
}

export const taxDueDate = ({ yyyyMm }: PayRun) => dueDates(yyyyMm)[4]!;

/** The first step that is not done, or the last. */
function presentStep({ steps }: PayRun): number {
  const index = steps.findIndex((status) => status !== 1);
  return index < 0 ? steps.length : index + 1;
}

export function sums(slips: readonly Payslip[]) {
  return {
    paySum: slips.reduce((sum, { net }) => sum + net, 0),
    withholdingSum: slips.reduce((sum, { incomeTax, localTax }) => sum + incomeTax + localTax, 0),
  };
}

function findings(call: Call, run: PayRun): PayrollValidationItem[] {
  if (run.status === 1) return [];
  const staff = paidStaff(call, run);
  const name = (member: StaffMember) => fullName(call.world.people[member.user_id]!);
  const lines = (members: StaffMember[], note: string) => members.slice(0, 5).map((one) => `- ${name(one)} (${note})`);
  const withoutAccount = staff.filter(({ pay }) => pay!.accountStatus === 0);
  const newcomers = staff.filter(({ join_date }) => join_date > firstDayOf(run.yyyyMm));
  const items: (PayrollValidationItem | false)[] = [
    newcomers.length > 0 && {
      code: '203',
      risk: 'WARNING',
      title: '1일 이후 입사자의 고용보험 공제를 확인해주세요.',
      data: lines(newcomers, '중도입사'),
    },
    withoutAccount.length > 0 && {
      code: '301',
      risk: 'WARNING',
      title: '급여계좌가 등록되지 않은 직원이 있습니다.',
      data: lines(withoutAccount, '계좌 미등록'),
    },
  ];
  return items.filter((item) => item !== false);
}

function project(call: Call, run: PayRun): PayrollProject {
  const items = findings(call, run);
  const count = (risk: string) => items.filter((item) => item.risk === risk).length;
  const due = dueDates(run.yyyyMm);
  const isApplied = ({ code }: { code: string }) => run.applies.includes(code);
  return {
    ...header(call, run),
    ...sums(payslips(call, run)),
    payrollId: run.payrollId,
    payrollName: `${Number(run.yyyyMm.slice(5))}월 ${run.paymentType === 'RETIRE' ? '퇴직급여' : '급여'}`,
    status: run.status,
    validationErrorCount: count('ERROR'),
    validationWarningCount: count('WARNING'),
    paymentType: run.paymentType,
    bankCode: banksWithHana(run.store_id) ? '081' : '088',
    payrollFilter: {
      applyStaffTypes: staffTypes.filter(isApplied),
      exceptStaffTypes: staffTypes.filter((type) => !isApplied(type)),
    },
    processDtoList: run.steps.map((status, index): PayrollProcessStep => {
      return { processSeq: (index + 1) * 100, processValue: index + 1, status, ddate: due[index]! };
    }),
  };
}

function header(call: Call, run: PayRun): PayrollRunHeader {
  const staff = paidStaff(call, run);
  const [first] = staff;
  return {
    yyyyMm: run.yyyyMm,
    salaryPeriodStartDate: firstDayOf(run.yyyyMm),
    salaryPeriodEndDate: lastDayOf(run.yyyyMm),
    firstStaffName: first ? fullName(call.world.people[first.user_id]!) : '',
    staffCount: staff.length,
  };
}

function runsOf(call: Call): PayRun[] {
  const { store_id } = storeOfPayroll(call, call.ids.storeId!);
  return Object.values(call.world.payRuns)
    .filter((run) => run.store_id === store_id)
    .sort((a, b) => b.yyyyMm.localeCompare(a.yyyyMm) || b.payrollId - a.payrollId);
}

/** Six months around today. A month without a run shows what its staff would cost. */
function costs(call: Call): PayrollCostStats {
  const { store_id } = storeOfPayroll(call, call.ids.storeId!);
  const statisticsList = [-4, -3, -2, -1, 0, 1].map((ago) => {
    const run = runsOf(call).find(({ yyyyMm, paymentType }) => yyyyMm === month(ago) && paymentType !== 'RETIRE');
    const { paySum, withholdingSum } = sums(payslips(call, run ?? payRun(0, store_id, month(ago))));
    return { yyyyMM: month(ago), totalSum: paySum + withholdingSum };
  });
  const chosen = Math.max(
    0,
    statisticsList.findIndex(({ yyyyMM }) => yyyyMM === call.query.get('yyyyMm')),
  );
  const amount = statisticsList[chosen]!.totalSum;
  const before = statisticsList[chosen - 1]?.totalSum;
  const total = statisticsList.reduce((sum, { totalSum }) => sum + totalSum, 0);
  const percentage = before ? Math.round(((amount - before) / before) * 100) : 0;
  return { statisticsList, percentage, amount, meanAmount: total / statisticsList.length };
}

function begin(call: Call): { payrollId: number } {
  const { store_id } = storeOfPayroll(call, String(call.body.storeId));
  managedStore(call, store_id);
  const payrollId = ++call.world.lastId;
  const kind: Partial<PayRun> = call.body.paymentType === 3 ? { paymentType: 'RETIRE', applies: ['RESIGN'] } : {};
  call.world.payRuns[payrollId] = payRun(payrollId, store_id, call.body.yyyyMm, kind);
  return { payrollId };
}

/** Ends a step; a step is only open once those before it are done. */
export function finishStep(run: PayRun, step: number, status = 1): void {
  if (run.steps.slice(0, step - 1).some((earlier) => earlier !== 1)) refuse(3410, '이전 단계를 먼저 완료해주세요.');
  run.steps[step - 1] = status;
  if (run.steps.every((done) => done === 1)) run.status = 1;
  else if (run.status !== 8) run.status = 2;
}

/** A run that plays by itself is a step further each time it is listed, until one needs the owner in person. */
function playOn(run: PayRun): void {
  const step = presentStep(run);
  const needsOwner = step === 5 || (step === 4 && banksWithHana(run.store_id));
  if (run.status === 8 && !needsOwner) finishStep(run, step);
}

const titles =
  '급여명세서아이디,사번,이름,직급,부서,입사일,세금유형,급여형태,지급액,기본급,연장근무수당,주휴수당,연차수당,[비과세] 자기차량 운전보조금,[비과세] 자녀보육 수당,수당합계,국민연금,고용보험,건강보험,장기요양보험,소득세,지방소득세,공제합계,차인지급액'.split(
    ',',
  );
const payForms = ['', '시급직', '일급직', '월급직'];

function ledger(call: Call): PayrollLedger {
  const tables: Record<string, (string | number | null)[][]> = {};
  for (const { member, ...slip } of payslips(call, payRunOf(call))) {
    const { taxType, staffNum } = member.pay!.contract;
    const { base, overtime, weekly, taxFree, pension, employment, health, care, incomeTax, localTax, net } = slip;
    const paid = base + overtime + weekly + taxFree;
    const name = fullName(call.world.people[member.user_id]!);
    const person = [20_000 + member.user_id, staffNum, name, member.rank, member.department, member.join_date];
    const kind = [taxType === 'DAILY' ? '일용' : '근로자', payForms[member.position]!];
    const amounts = [paid, base, overtime, weekly, 0, taxFree, 0, paid - base];
    const deductions = [pension, employment, health, care, incomeTax, localTax, paid - net, net];
    (tables[taxType] ??= [titles]).push([...person, ...kind, ...amounts, ...deductions]);
  }
  return tables;
}

function withdrawal(call: Call): SalaryWithdrawInfo {
  const run = payRunOf(call);
  const { paySum, withholdingSum } = sums(payslips(call, run));
  const { store_name } = call.world.stores[run.store_id]!;
  return {
    withdraw_type: banksWithHana(run.store_id) ? 'WITHDRAW' : 'VIRTUAL_ACCOUNT',
    view_trd_amt: paySum + withholdingSum,
    withholding_sum: withholdingSum,
    pay_sum: paySum,
    vact_bank_name: '신한은행',
    vact_acct_no: `5620${String(run.payrollId).padStart(10, '0')}`,
    vact_account_holder: store_name,
    bank_name: banksWithHana(run.store_id) ? '하나은행' : '신한은행',
    bank_acct_no: '110123456789',
    salary_withdraw_dday: dueDates(run.yyyyMm)[3]!,
    withholding_dday: taxDueDate(run),
    tax_declare_enabled: true,
    send_salary_type: 'SALARY',
  };
}

/** The deposit has arrived as soon as the transfer is ordered. Wages then go out, unless the bank wants its own approval. */
function orderTransfer(call: Call): void {
  const run = managedPayRun(call);
  finishStep(run, 3);
  if (!banksWithHana(run.store_id)) finishStep(run, 4);
}

function transfers(call: Call): TransferStaffItem[] {
  const run = payRunOf(call);
  return payslips(call, run).map(({ member, net }) => {
    const { user_id, join_date, retire_date, department, rank, position, pay } = member;
    const person = call.world.people[user_id]!;
    return {
      staff_name: fullName(person),
      staff_num: pay!.contract.staffNum,
      join_date,
      retire_date,
      department,
      position: rank,
      send_status: run.steps[3] === 1 && pay!.accountStatus === 6,
      income_type: 1,
      salary_type: position,
      payment_account: null,
      payment_salary: net,
      pay_sum: net,
      zorvel_account_regist_status: pay!.accountStatus,
      profile_img_url: person.profile_img || null,
    };
  });
}

function pageInfo(call: Call): PayrollPageInfo {
  const run = payRunOf(call);
  const step = Number(call.ids.step);
  return {
    presentProcess: { status: run.steps[step - 1] ?? 0 },
    presentProcessConfirmors: step === 2 ? run.confirmors.map(({ userId }) => ({ userId })) : [],
    authorisedUser: isOwnerOf(call, run.store_id),
  };
}

function confirmStep(call: Call): void {
  const run = managedPayRun(call);
  const step = Number(call.ids.step);
  if (step !== 5) return finishStep(run, step);
  if (run.steps[4] === 0 || run.steps[4] === 4) refuse(3411, '신고를 먼저 완료해주세요.');
  if (run.isFirmBanking) return finishStep(run, step);
  run.taxAccount = `5629${String(run.payrollId).padStart(10, '0')}`;
}

const path = '/payroll/web/v2/payrolls/:payrollId';

export const payRunEndpoints = [
  signed('GET', '/payroll/web/v2/mobile/payroll/store/:storeId', (call) => {
    const [start, end] = [call.query.get('startMonth') ?? '', call.query.get('endMonth') ?? ''];
    const runs = runsOf(call).filter(({ yyyyMm }) => yyyyMm >= start && yyyyMm <= end);
    runs.forEach(playOn);
    return { response: runs.map((run) => project(call, run)) };
  }),
  signed('GET', '/payroll/web/v2/mobile/payroll/store/:storeId/check', (call) => ({
    response: { businessLogic: runsOf(call).length === 0 },
  })),
  signed('GET', '/payroll/web/v2/stores/:storeId/payrolls/dashBoard', (call) => ({ response: costs(call) })),
  signed('POST', '/payroll/web/v2/payrolls', (call) => ({ response: begin(call) })),
  signed('GET', path, (call) => {
    const run = payRunOf(call);
    return { response: { ...header(call, run), presentProcess: { status: run.steps[presentStep(run) - 1] } } };
  }),
  signed('DELETE', path, (call) => {
    const run = managedPayRun(call);
    delete call.world.payRuns[run.payrollId];
  }),
  signed('PUT', `${path}/status`, (call) => {
    managedPayRun(call).status = Number(call.body.status);
  }),
  signed('POST', '/payroll/web/v1/payrolls/:payrollId/status/complete/save', (call) => {
    Object.assign(managedPayRun(call), { status: 1, steps: [1, 1, 1, 1, 1, 1] });
  }),
  signed('PUT', `${path}/filter`, (call) => {
    managedPayRun(call).applies = call.body.payrollApplyStaffTypes;
  }),
  signed('GET', `${path}/validations`, (call) => ({ response: findings(call, payRunOf(call)) })),

  signed('GET', `${path}/process/salary-withdraw`, (call) => ({ response: withdrawal(call) })),
  signed('GET', `${path}/process/:step/page-info`, (call) => ({ response: pageInfo(call) })),
  signed('PUT', `${path}/process/:step`, confirmStep),
  signed('PUT', `${path}/process/:step/confirmors/:userId`, (call) => {
    if (Number(call.ids.userId) !== payrollUserId(Number(call.account.userId))) refuse(3405, '권한이 없습니다.');
    const { confirmors } = managedPayRun(call);
    for (const one of confirmors) one.hasConfirmed ||= one.userId === Number(call.ids.userId);
    if (confirmors.every(({ hasConfirmed }) => hasConfirmed)) confirmStep(call);
  }),
  signed('POST', `${path}/process/:step/validate`, (call) => {
    const items = findings(call, payRunOf(call));
    return { response: items.filter(({ code }) => code.startsWith(call.ids.step!)) };
  }),
  signed('GET', '/payroll/api/v1/zorvel/owner/payrolls/:payrollId/register', (call) => ({ data: ledger(call) })),

  signed('POST', '/payroll/web/v1/payrolls/:payrollId/salary/send/:sendKind', orderTransfer),
  signed('GET', '/payroll/web/v1/store/:storeId/payroll/:payrollId/process/remittances/staffs', (call) => ({
    data: transfers(call),
  })),
  signed('POST', '/payroll/web/v2/payroll/:payrollId/hana/uri/transfer', (call) => ({
    response: { requestUri: `{web}/bank/transfer/${payRunOf(call).payrollId}` },
  })),
];
