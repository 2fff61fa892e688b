/**
 * More calls of the payroll-transfer service: the withholding tax of a pay run, and how one member of staff is paid.
 * Store ids are the service's own (`payroll_store_id`); staff are addressed by the ids of their `StaffLink`.
 */
import { payrollCall, payrollWebCall, type Id } from './endpoint';

// The tax of a run

/** Taxes by kind of income, in won. */
export interface TaxAmounts {
  employeeAmount: number;
  businessAmount: number;
  dailyAmount: number;
  etcAmount: number;
  etcInterestAmount: number;
  etcAllocationAmount: number;
  retireAmount: number;
  localIncomeAmount: number;
}

/** Only a sum of one type has an id, and only once its entry has been saved. */
export interface PayrollSum extends TaxAmounts {
  withholdingSum: number;
  payrollSumId?: number | null;
}

/** What the owner adds to the computed sums: corrections, or additions for filing late. */
export interface PayrollSumEntry extends TaxAmounts {
  type: 'WITHHOLDING_DECLARE' | 'ADDITIONAL_TAX';
  reason: string;
}

export interface TaxPaymentAccount {
  bankName: string;
  account: string;
  /** False: the tax is paid into a virtual account. */
  isFirmBanking: boolean;
}

export interface TaxPaymentSummary {
  withHoldingTaxType: string;
  withHoldingTaxAmount: number;
  withHoldingAdditionalTax: number;
  withHoldingBankName: string;
  withHoldingAccount: string;
  localTaxAmount: number;
  localTaxAdditionalTax: number;
  localTaxBankName: string;
  localTaxAccount: string;
}

export interface TaxPaymentResult {
  withholdingTaxReceiptDate: string;
  localTaxReceiptDate: string;
  taxPaymentDate: string;
  /** 1 paid; anything else: not yet. */
  taxPaymentStatus: number;
  taxPaymentSummaries: TaxPaymentSummary[];
}

const runPath = (payrollId: Id) => `/payroll/web/v2/payrolls/${payrollId}`;
const readSum = (payrollId: Id, query = '') =>
  payrollWebCall<{ response: PayrollSum }>('get', `${runPath(payrollId)}/sum${query}`);

/** Everything: the computed sums, the owner's corrections and the additions. */
export const getTotalTaxAmount = (payrollId: Id) => readSum(payrollId);
export const getAdditTaxAmount = (payrollId: Id) => readSum(payrollId, '?getType=ADDITIONAL_TAX');
/** The computed sums alone. */
export const getTaxBasicInfo = (payrollId: Id) => readSum(payrollId, '?exceptType=WITHHOLDING_DECLARE,ADDITIONAL_TAX');
export const getTaxModifyInfo = (payrollId: Id) => readSum(payrollId, '?getType=WITHHOLDING_DECLARE');

export const createWithHoldingAddit = (payrollId: Id, entry: PayrollSumEntry) =>
  payrollWebCall('post', `${runPath(payrollId)}/sum`, entry);
export const modifyWithHoldingAddit = (payrollId: Id, sumId: Id, entry: PayrollSumEntry) =>
  payrollWebCall('put', `${runPath(payrollId)}/sum/${sumId}`, entry);

/** The day on which the tax is due, YYYY-MM-DD. */
export const getTaxDDate = (payrollId: Id) =>
  payrollWebCall<{ response: string }>('get', `${runPath(payrollId)}/process/6/d-date`);
/** A silent call shows no alert when it fails. */
export const getTaxBankInfo = (payrollId: Id, isSilent = false) =>
  payrollWebCall<{ data: TaxPaymentAccount }>(
    'get',
    `/payroll/web/v1/payrolls/${payrollId}/processes/tax-payment/deposit`,
    {},
    isSilent,
  );
export const getTaxPaymentWaiting = (payrollId: Id) =>
  payrollCall<{ response: TaxPaymentResult }>('get', `${runPath(payrollId)}/pay-tax-result`);

// Filing with the national and the local tax portal

/** Names a filing that waits until the owner has proved who they are in another app. */
export interface TwoWayInfo {
  jobIndex: number;
  threadIndex: number;
  jti: string;
  twoWayTimestamp: number;
}

export type WithholdingFiling = { yyyyMm: string } | { yyyyMm: string; authConfirm: true; twoWayInfo: TwoWayInfo };

/** What the portal says: that it waits for the owner (`continue2Way`), or how the filing ended. */
export interface FilingAnswer {
  responseData?: Partial<TwoWayInfo> & { continue2Way?: boolean; resSuccessYN?: string; resResultDesc?: string };
  result?: { code: string; message: string; extraMessage: string };
}

/** The answer to the first call stands under `data`, that to the confirming one does not. */
export interface WithholdingFilingResult extends FilingAnswer {
  data?: FilingAnswer;
}

/** `reportStatus` is YET, PROGRESS, DONEAUTH, COMPLETE or FAIL; nothing before a return was started. */
export interface LocalTaxReportState {
  reportStatus?: string | null;
  log?: string | null;
}

// These paths are signed without a slash at their beginning.
const reportPath = (storeId: Id, payrollId: Id, step: Id, portal: string) =>
  `payroll/web/v2/stores/${storeId}/payrolls/${payrollId}/process/${step}/${portal}/withholding/tax-report`;

/** Nothing under `response` when the workplace has no simple sign-in to the national portal. */
export const getSimpleAuth = (storeId: Id) =>
  payrollWebCall<{ response?: { simpleAuthType: string } | null }>(
    'get',
    `payroll/web/v2/stores/${storeId}/hometax/simple-auth`,
  );
export const withHoldingTaxOffer = (storeId: Id, payrollId: Id, step: Id, record: WithholdingFiling) =>
  payrollWebCall<{ response: WithholdingFilingResult }>(
    'post',
    reportPath(storeId, payrollId, step, 'hometax'),
    record,
  );
/** A silent call shows no alert when it fails. */
export const getWetaxStatus = (storeId: Id, payrollId: Id, step: Id, isSilent = false) =>
  payrollWebCall<{ response: LocalTaxReportState }>('get', reportPath(storeId, payrollId, step, 'wetax'), {}, isSilent);
export const postWetaxStatus = (storeId: Id, payrollId: Id, step: Id) =>
  payrollWebCall<{ response: LocalTaxReportState }>('post', reportPath(storeId, payrollId, step, 'wetax'));
export const postTaxSave = (payrollId: Id, step: Id, empty = {}) =>
  payrollCall('put', `${runPath(payrollId)}/process/${step}`, empty);

// How one member of staff is paid

export type TaxType = 'EMPLOYEE' | 'BUSINESS' | 'DAILY' | 'RETIRE' | 'ETC';

export interface PayrollStaffContract {
  employmentStatus: 'WORK' | 'LEAVE' | 'RESIGN';
  joinDate?: string | null;
  leaveDates?: { startDate: string; endDate: string; leaveReason: string } | null;
  retireDate?: string | null;
  staffNum: string;
  taxType: TaxType;
  /** UNDEFINED while none is set. */
  salaryType: string;
}

export interface PayrollStaffData {
  isOverseasWork: boolean;
  /** CONNECT_COMPLETE_ACCOUNT when the person can see pay statements in the service. */
  zorvelAccountRegistStatus: string;
}

interface Insurance {
  enabled: boolean;
  /** Monthly pay in won that the contribution is worked out from. */
  remunerate: number;
}

interface InsuranceSetting {
  pensionInsurance: Insurance;
  healthInsurance: Insurance;
  employInsurance: Insurance;
}

export interface StaffDeductionSetting {
  taxType: TaxType;
  settingWithholding: {
    deductionRatio: 'HUNDRED_PERCENT' | 'EIGHTY_PERCENT' | 'ONE_HUNDRED_TWENTY_PERCENT';
    smallBusinessTaxReduction: boolean;
    dependents: { numberOfDependents: number; numberOfChildrenUnderTwenty: number };
  };
  settingInsurance: InsuranceSetting;
}

export interface StaffDeductionChange {
  taxType: TaxType;
  settingInsurance: InsuranceSetting;
  settingWithholding: { smallBusinessTaxReduction: boolean; deductionRatio?: string };
}

type Switch = { enabled: boolean };

export interface StaffAllowanceSetting {
  settingExtraPay: { overtimePay: Switch; nightPay: Switch; holidayPay: Switch };
  settingWeeklyPay: Switch;
  settingAnnualPay: Switch;
}

/** An amount in a pay column that the workplace made itself. Its other members are sent back untouched. */
export interface PayrollCustomColumnValue {
  type: 'TAXABLE' | 'TAX_FREE' | 'DEDUCT';
  name: string;
  value: number | string | null;
  [member: string]: unknown;
}

const staffPath = (storeId: Id, storeStaffId: Id) => `/payroll/web/v2/stores/${storeId}/staffs/${storeStaffId}`;
const settingPath = (settingId: Id) => `/payroll/web/v2/settings/${settingId}`;

export const getZorvelContract = (storeId: Id, storeStaffId: Id) =>
  payrollWebCall<{ response: PayrollStaffContract }>('get', `${staffPath(storeId, storeStaffId)}/contract`);

/** Sends only what changes; the answer is the whole contract. */
export const updateZorvelContract = (storeId: Id, storeStaffId: Id, record: Partial<PayrollStaffContract>) =>
  payrollWebCall<{ response: PayrollStaffContract }>('put', `${staffPath(storeId, storeStaffId)}/contract`, record);

export const getZorvelStaffInfo = (storeId: Id, storeStaffId: Id) =>
  payrollWebCall<{ response: PayrollStaffData }>('get', staffPath(storeId, storeStaffId));
export const postZorvelStaffInfo = (storeId: Id, storeStaffId: Id, record: { isOverseasWork: boolean }) =>
  payrollWebCall('put', staffPath(storeId, storeStaffId), record);
export const getZorvelDependents = (storeId: Id, storeStaffId: Id) =>
  payrollWebCall<{ response: { relation: string }[] }>('get', `${staffPath(storeId, storeStaffId)}/dependents`);

export const getZorvelDeductInfo = (settingId: Id, taxType: string) =>
  payrollWebCall<{ response: StaffDeductionSetting }>('get', `${settingPath(settingId)}/taxes?taxType=${taxType}`);
export const postZorvelDeductInfo = (settingId: Id, taxType: string, record: StaffDeductionChange) =>
  payrollWebCall('put', `${settingPath(settingId)}/taxes?taxType=${taxType}`, record);

export const getZorvelAllowance = (settingId: Id, salaryType: string) =>
  payrollWebCall<{ response: StaffAllowanceSetting }>(
    'get',
    `${settingPath(settingId)}/allowances?salaryType=${salaryType}`,
  );

/** The address always says DAILY; the record names the person's own kind of pay. */
export const postSalaryTypeDaily = (settingId: Id, record: StaffAllowanceSetting & { salaryType: string }) =>
  payrollWebCall('put', `${settingPath(settingId)}/allowances?salaryType=DAILY`, record);

export const getZorvelCalculate = (settingId: Id, record: { updates: PayrollCustomColumnValue[] }) =>
  payrollWebCall<{
    response: {
      pensionInsuranceRemunerate: number;
      healthInsuranceRemunerate: number;
      employInsuranceRemunerate: number;
    };
  }>('post', `${settingPath(settingId)}/calculate`, record);

const columnPath = (staffInfoId: Id) => `/payroll/web/v2/staff-info/${staffInfoId}/custom-column-values`;
export const getZorvelOtherValue = (staffInfoId: Id) =>
  payrollWebCall<{ response: PayrollCustomColumnValue[] }>(
    'get',
    `${columnPath(staffInfoId)}?types=TAXABLE,TAX_FREE,DEDUCT`,
  );
export const postZorvelOtherValue = (staffInfoId: Id, record: { updates: PayrollCustomColumnValue[] }) =>
  payrollWebCall('put', `${columnPath(staffInfoId)}/all`, record);

// What the workplace pays beside the wage, one row for each kind of pay

export interface StoreExtraPay {
  salary_type: string;
  overtime_pay_enabled: boolean;
  night_pay_enabled: boolean;
  holiday_pay_enabled: boolean;
}

const storePath = (storeId: Id) => `/payroll/web/v1/stores/${storeId}`;
export const getZorvelStoreInfo = (storeId: Id) =>
  payrollWebCall<{ data: StoreExtraPay[] }>('get', `${storePath(storeId)}/setting-extra-pay`);
export const getZorvelStoreWeekly = (storeId: Id) =>
  payrollWebCall<{ data: { salary_type: string; enabled: boolean }[] }>(
    'get',
    `${storePath(storeId)}/setting-weekly-pay`,
  );
export const getZorvelStoreAnnual = (storeId: Id) =>
  payrollWebCall<{ data: { annual_pay: { annual_pay: boolean } } }>(
    'get',
    `${storePath(storeId)}/setting-annual-retire-pay`,
  );

// Offered by the service and used by no screen yet

export const getPayTaxInfo = (payrollId: Id) => payrollWebCall('get', `${runPath(payrollId)}/pay-tax-info`);
export const saveTaxAccount = (payrollId: Id, record: object) =>
  payrollWebCall('put', `${runPath(payrollId)}/pay-tax-info`, record);
export const postConfirmTaxoutProcess = (payrollId: Id) =>
  payrollCall('post', `/payroll/api/v1/zorvel/owner/payrolls/${payrollId}/tax/pay`);
