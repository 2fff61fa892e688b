/** The withholding tax of a pay run: its sums, the returns to the tax portals, and its payment. */
import type {
  FilingAnswer,
  LocalTaxReportState,
  PayrollSum,
  PayrollSumEntry,
  TaxAmounts,
  TaxPaymentResult,
} from '#/api/clients/payrollTax';
import { taxesOf } from '../data/payslips';
import { refuse, signed, type Call } from '../endpoint';
import { managedPayRun, payRunOf } from '../lookups';
import { finishStep, payslips, taxDueDate } from './payRuns';

const nationalTaxes = {
  employeeAmount: '근로소득세',
  businessAmount: '사업소득세',
  dailyAmount: '일용근로소득세',
  etcAmount: '기타소득세',
  etcInterestAmount: '이자소득세',
  etcAllocationAmount: '배당소득세',
  retireAmount: '퇴직소득세',
};

const nationalNames = Object.keys(nationalTaxes) as (keyof typeof nationalTaxes)[];
const amountNames = [...nationalNames, 'localIncomeAmount'] as const;

/** Adds up the computed taxes and the owner's entries, as far as they are asked for. */
function amountsOf(call: Call, isAsked: (type: PayrollSumEntry['type'] | 'COMPUTED') => boolean): TaxAmounts {
  const run = payRunOf(call);
  const parts: TaxAmounts[] = Object.values(run.taxEntries).filter(({ type }) => isAsked(type));
  if (isAsked('COMPUTED')) parts.push(taxesOf(payslips(call, run)));
  const total = (name: keyof TaxAmounts) => parts.reduce((amount, part) => amount + Number(part[name]), 0);
  return Object.fromEntries(amountNames.map((name) => [name, total(name)])) as unknown as TaxAmounts;
}

function sum(call: Call): PayrollSum {
  const only = call.query.get('getType');
  const except = call.query.get('exceptType')?.split(',') ?? [];
  const amounts = amountsOf(call, (type) => (only ? type === only : !except.includes(type)));
  const withholdingSum = amountNames.reduce((amount, name) => amount + amounts[name], 0);
  const entry = Object.entries(payRunOf(call).taxEntries).find(([, { type }]) => type === only);
  return { ...amounts, withholdingSum, payrollSumId: entry ? Number(entry[0]) : null };
}

/** A second entry of one type is taken, and added to the first. */
function saveEntry(call: Call): void {
  const { taxEntries } = managedPayRun(call);
  const { sumId } = call.ids;
  const entry = call.body as PayrollSumEntry;
  if (sumId && taxEntries[sumId]?.type !== entry.type) refuse(3412, '세액 정보를 다시 확인해주세요.');
  taxEntries[sumId ?? String(++call.world.lastId)] = entry;
}

// Filing. Both portals wait until the owner has proved who they are in another app, and take a return a second time.

const twoWayInfo = { jobIndex: 0, threadIndex: 0, jti: 'filing-1', twoWayTimestamp: 1 };

function fileNationalReturn(call: Call): FilingAnswer & { data?: FilingAnswer } {
  const run = managedPayRun(call);
  const result = { code: 'CF-00000', message: '성공', extraMessage: '' };
  if (!call.body.authConfirm) return { data: { responseData: { continue2Way: true, ...twoWayInfo }, result } };
  if (call.body.twoWayInfo?.jti !== twoWayInfo.jti) {
    return { result: { code: 'CF-03002', message: '실패', extraMessage: '인증 요청이 만료되었습니다.' } };
  }
  finishStep(run, 5, 4);
  return { responseData: { resSuccessYN: '1', resResultDesc: '' }, result };
}

const stateOf = ({ reportStatus, log }: LocalTaxReportState): LocalTaxReportState => ({ reportStatus, log });

function startLocalReturn(call: Call): LocalTaxReportState {
  const run = managedPayRun(call);
  if (run.steps[4] === 0) refuse(3411, '지방세를 신고할 수 있는 상태가 아닙니다.');
  run.localReport = { reportStatus: 'PROGRESS', log: '', asked: 0 };
  return stateOf(run.localReport);
}

/** Moves on each time it is asked for: first the owner's proof is there, then the return is filed. */
function readLocalReturn(call: Call): LocalTaxReportState {
  const run = payRunOf(call);
  const report = run.localReport;
  if (report.reportStatus === 'PROGRESS' || report.reportStatus === 'DONEAUTH') {
    report.asked += 1;
    report.reportStatus = report.asked < 3 ? 'DONEAUTH' : 'COMPLETE';
    if (report.reportStatus === 'COMPLETE') finishStep(run, 5, 3);
  }
  return stateOf(report);
}

/** Every national tax has an entry of its own; the local tax is paid in one sum, with the first of them. */
function paymentResult(call: Call): TaxPaymentResult {
  const run = payRunOf(call);
  const declared = amountsOf(call, (type) => type !== 'ADDITIONAL_TAX');
  const added = amountsOf(call, (type) => type === 'ADDITIONAL_TAX');
  const due = taxDueDate(run);
  return {
    withholdingTaxReceiptDate: due,
    localTaxReceiptDate: due,
    taxPaymentDate: due,
    taxPaymentStatus: run.steps[4] === 1 ? 1 : 0,
    taxPaymentSummaries: nationalNames
      .filter((name) => declared[name] + added[name] > 0)
      .map((name, index) => ({
        withHoldingTaxType: nationalTaxes[name],
        withHoldingTaxAmount: declared[name],
        withHoldingAdditionalTax: added[name],
        withHoldingBankName: '신한은행',
        withHoldingAccount: run.taxAccount || '5629000000001',
        localTaxAmount: index === 0 ? declared.localIncomeAmount : 0,
        localTaxAdditionalTax: index === 0 ? added.localIncomeAmount : 0,
        localTaxBankName: '신한은행',
        localTaxAccount: '5629000000002',
      })),
  };
}

const path = '/payroll/web/v2/payrolls/:payrollId';
const reportPath = '/payroll/web/v2/stores/:storeId/payrolls/:payrollId/process/:step';

export const withholdingEndpoints = [
  signed('GET', `${path}/sum`, (call) => ({ response: sum(call) })),
  signed('POST', `${path}/sum`, saveEntry),
  signed('PUT', `${path}/sum/:sumId`, saveEntry),
  signed('GET', `${path}/process/6/d-date`, (call) => ({ response: taxDueDate(payRunOf(call)) })),
  signed('GET', '/payroll/web/v1/payrolls/:payrollId/processes/tax-payment/deposit', (call) => {
    const run = payRunOf(call);
    // The owner pays as soon as the account can be read.
    if (run.taxAccount && run.steps[4] === 3) finishStep(run, 5);
    return { data: { bankName: '신한은행', account: run.taxAccount, isFirmBanking: run.isFirmBanking } };
  }),
  signed('GET', `${path}/pay-tax-result`, (call) => ({ response: paymentResult(call) })),
  signed('GET', '/payroll/web/v2/stores/:storeId/hometax/simple-auth', () => ({
    response: { simpleAuthType: '누리인증' },
  })),
  signed('POST', `${reportPath}/hometax/withholding/tax-report`, (call) => ({ response: fileNationalReturn(call) })),
  signed('GET', `${reportPath}/wetax/withholding/tax-report`, (call) => ({ response: readLocalReturn(call) })),
  signed('POST', `${reportPath}/wetax/withholding/tax-report`, (call) => ({ response: startLocalReturn(call) })),
];
