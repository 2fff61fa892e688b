/** The withholding tax of a pay run: its sums, the returns to the tax portals, and its payment. */
import type {
  FilingAnswer,
  LocalTaxReportState,
  PayrollSum,
  PayrollSumEntry,
  TaxAmounts,
  TaxPaymentResult,
} from '#/api/clients/payrollTax';
import type { PayRun } from '../data/payRuns';
import { taxesOf } from '../data/payslips';
import { refuse, signed, type Call } from '../endpoint';
import { managedStore, payRunOf } from '../lookups';
import { finishStep, paidStaff, taxDueDate } from './payRuns';

const amountNames = [
  'employeeAmount',
  'businessAmount',
  'dailyAmount',
  'etcAmount',
  'etcInterestAmount',
  'etcAllocationAmount',
  'retireAmount',
  'localIncomeAmount',
] as const;

/** Adds up the computed taxes and the owner's entries, as far as the query asks for them. */
function sum(call: Call): PayrollSum {
  const run = payRunOf(call, call.ids.payrollId);
  const only = call.query.get('getType');
  const except = call.query.get('exceptType')?.split(',') ?? [];
  const entries = Object.entries(run.taxEntries).filter(([, { type }]) =>
    only ? type === only : !except.includes(type),
  );
  const parts: TaxAmounts[] = entries.map(([, entry]) => entry);
  if (!only) parts.push(taxesOf(paidStaff(call, run)));
  const total = (name: keyof TaxAmounts) => parts.reduce((amount, part) => amount + Number(part[name]), 0);
  const amounts = Object.fromEntries(amountNames.map((name) => [name, total(name)])) as unknown as TaxAmounts;
  const withholdingSum = amountNames.reduce((amount, name) => amount + amounts[name], 0);
  return { ...amounts, withholdingSum, payrollSumId: only && entries[0] ? Number(entries[0][0]) : null };
}

function saveEntry(call: Call): void {
  const run = payRunOf(call, call.ids.payrollId);
  managedStore(call, run.store_id);
  const entry = call.body as PayrollSumEntry;
  const known = Object.keys(run.taxEntries).find((id) => run.taxEntries[id]!.type === entry.type);
  if (call.ids.sumId ? call.ids.sumId !== known : known) refuse(3412, '세액 정보를 다시 확인해주세요.');
  run.taxEntries[call.ids.sumId ?? String(++call.world.lastId)] = entry;
}

// Filing. Both portals wait until the owner has proved who they are in another app.

const twoWayInfo = { jobIndex: 0, threadIndex: 0, jti: 'filing-1', twoWayTimestamp: 1 };

function fileNationalReturn(call: Call): FilingAnswer & { data?: FilingAnswer } {
  const run = payRunOf(call, call.ids.payrollId);
  managedStore(call, run.store_id);
  const result = { code: 'CF-00000', message: '성공', extraMessage: '' };
  if (!call.body.authConfirm) return { data: { responseData: { continue2Way: true, ...twoWayInfo }, result } };
  if (call.body.twoWayInfo?.jti !== twoWayInfo.jti) {
    return { result: { code: 'CF-03002', message: '실패', extraMessage: '인증 요청이 만료되었습니다.' } };
  }
  finishStep(run, 5, 4);
  return { responseData: { resSuccessYN: '1', resResultDesc: '' }, result };
}

function startLocalReturn(call: Call): LocalTaxReportState {
  const run = payRunOf(call, call.ids.payrollId);
  managedStore(call, run.store_id);
  run.localReport = { reportStatus: 'PROGRESS', log: '', asked: 0 };
  return run.localReport;
}

/** Moves on each time it is asked for: first the owner's proof is there, then the return is filed. */
function readLocalReturn(call: Call): LocalTaxReportState {
  const run = payRunOf(call, call.ids.payrollId);
  const report = run.localReport;
  if (report.reportStatus === 'PROGRESS' || report.reportStatus === 'DONEAUTH') {
    report.asked += 1;
    report.reportStatus = report.asked < 3 ? 'DONEAUTH' : 'COMPLETE';
    if (report.reportStatus === 'COMPLETE') finishStep(run, 5, 3);
  }
  return report;
}

function paymentResult(call: Call): TaxPaymentResult {
  const run: PayRun = payRunOf(call, call.ids.payrollId);
  const basic = taxesOf(paidStaff(call, run));
  const penalty = Object.values(run.taxEntries).find(({ type }) => type === 'ADDITIONAL_TAX');
  const due = taxDueDate(run);
  return {
    withholdingTaxReceiptDate: due,
    localTaxReceiptDate: due,
    taxPaymentDate: due,
    taxPaymentStatus: run.steps[4] === 1 ? 1 : 0,
    taxPaymentSummaries: [
      {
        withHoldingTaxType: '근로소득세',
        withHoldingTaxAmount: basic.employeeAmount,
        withHoldingAdditionalTax: penalty?.employeeAmount ?? 0,
        withHoldingBankName: '신한은행',
        withHoldingAccount: run.taxAccount || '5629000000001',
        localTaxAmount: basic.localIncomeAmount,
        localTaxAdditionalTax: penalty?.localIncomeAmount ?? 0,
        localTaxBankName: '신한은행',
        localTaxAccount: '5629000000002',
      },
    ],
  };
}

const path = '/payroll/web/v2/payrolls/:payrollId';
const reportPath = '/payroll/web/v2/stores/:storeId/payrolls/:payrollId/process/:step';

export const withholdingEndpoints = [
  signed('GET', `${path}/sum`, (call) => ({ response: sum(call) })),
  signed('POST', `${path}/sum`, saveEntry),
  signed('PUT', `${path}/sum/:sumId`, saveEntry),
  signed('GET', `${path}/process/6/d-date`, (call) => ({ response: taxDueDate(payRunOf(call, call.ids.payrollId)) })),
  signed('GET', '/payroll/web/v1/payrolls/:payrollId/processes/tax-payment/deposit', (call) => {
    const run = payRunOf(call, call.ids.payrollId);
    // The owner pays as soon as the account can be read.
    if (run.taxAccount && run.steps[4] === 3) finishStep(run, 5);
    return { data: { bankName: '신한은행', account: run.taxAccount, isFirmBanking: false } };
  }),
  signed('GET', `${path}/pay-tax-result`, (call) => ({ response: paymentResult(call) })),
  signed('GET', '/payroll/web/v2/stores/:storeId/hometax/simple-auth', () => ({
    response: { simpleAuthType: '간편인증' },
  })),
  signed('POST', `${reportPath}/hometax/withholding/tax-report`, (call) => ({ response: fileNationalReturn(call) })),
  signed('GET', `${reportPath}/wetax/withholding/tax-report`, (call) => ({ response: readLocalReturn(call) })),
  signed('POST', `${reportPath}/wetax/withholding/tax-report`, (call) => ({ response: startLocalReturn(call) })),
];
