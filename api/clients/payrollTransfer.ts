/**
 * The payroll-transfer service: how workplaces and people are linked to it, its passcode, the monthly pay runs, the
 * deposit and the transfer of wages. Store ids are the service's own (`payroll_store_id` in device storage) unless a
 * path speaks of kelvo.
 */
import { payrollCall, payrollWebCall, type Id } from './endpoint';

// Workplaces and people linked to the service

/** A person's ids in the service; people are matched by their user id on the main back end. */
export interface StaffLink {
  kelvoUserId: number;
  /** The person owns the workplace's payroll. */
  isPayrollAdmin: boolean;
  isAssociateZorvelService: boolean;
  storeStaffId: number;
  staffInfoId: number;
  settingMapperId: number;
}

export interface StoreLinkRequest {
  kelvoUserId: Id;
  kelvoStoreId: Id;
  storeName: string;
}

/** The ids are missing for a user whom the service does not know. */
export interface StoreLink {
  authenticated: boolean;
  storeId?: number | null;
  userId?: number | null;
}

export interface NewCompany {
  companyRegNum: string;
  companyName: string;
  storeName: string;
}

export const getZorvelUserId = (storeId: Id) =>
  payrollCall<{ response: { storeStaffInfos: StaffLink[] } }>(
    'get',
    `/payroll/web/v2/kelvo-stores/${storeId}/storeStaffs`,
  );

/** Whether the signed-in user may work with the workplace's real pay runs. */
export const getPayrollStoreId = (userId: Id, storeId: Id) =>
  payrollWebCall<{ response: { authenticated: boolean } }>(
    'get',
    `/payroll/web/v2/kelvo-users/${userId}/kelvo-stores/${storeId}`,
  );

/** The same question about a member of staff. */
export const getLinkUserId = getPayrollStoreId;

export const postStoreLink = (record: StoreLinkRequest) =>
  payrollWebCall<{ response: StoreLink }>('post', '/payroll/web/v2/mobile/stores', record);

/** Links the workplace's owner, whom `postStoreLink` did not find. */
export const postGiveOwner = (record: StoreLinkRequest) =>
  payrollWebCall<{ response: StoreLink }>('post', '/payroll/web/v2/mobile/stores/user', record);

export const makeCompany = (record: NewCompany) => payrollCall('post', '/payroll/api/v1/kelvo/companys/stores', record);

// Passcode and biometric sign-in

export type ZorvelSignIn =
  | { loginType: 'password'; password: string }
  | { loginType: 'faceCode' | 'touchCode'; payload: string; publicKey: string; signature: string };

/** Rejects with the reply for a wrong passcode (3000, wrong tries in `data`) and a suspended account (1319). */
export const getZorvelPassword = (record: ZorvelSignIn) =>
  payrollCall('post', '/payroll/api/v1/zorvel/account/link-up/login', record, [1319, 3000]);

export const postZorvelPassword = (record: { loginType: 'password'; password: string }) =>
  payrollCall('post', '/payroll/api/v1/zorvel/account/link-up/password', record);

// Pay runs

/** A kind of staff that a run pays or leaves out, such as WORK or RESIGN. */
export interface PayrollFilterStaffType {
  code: string;
  description: string;
}

export interface PayrollProcessStep {
  processSeq: number;
  /** 1 work records, 2 ledger, 3 deposit, 4 transfer, 5 withholding tax, 6 completion. */
  processValue: number;
  /** 0 not started, 1 done, 9 error; others are in progress. */
  status: number;
  ddate: string;
}

/** One pay run. Months are written YYYY-MM, days YYYY-MM-DD, amounts in won. */
export interface PayrollProject {
  payrollId: number;
  payrollName: string;
  yyyyMm: string;
  /** 0 ready, 1 completed, 8 running by itself, 9 error; others are running. */
  status: number;
  salaryPeriodStartDate: string;
  salaryPeriodEndDate: string;
  firstStaffName: string;
  staffCount: number;
  paySum: number;
  withholdingSum: number;
  validationErrorCount: number;
  validationWarningCount: number;
  paymentType?: string | null;
  bankCode?: string | null;
  payrollFilter: { applyStaffTypes: PayrollFilterStaffType[]; exceptStaffTypes: PayrollFilterStaffType[] };
  processDtoList: PayrollProcessStep[];
}

export interface PayrollCostStats {
  statisticsList: { yyyyMM: string; totalSum: number }[];
  /** Change of the chosen month's total against the month before. */
  percentage: number;
  amount: number;
  meanAmount: number;
}

/**
 * The reply also holds a status, but of the step that the run is at now. For the status of a given step call
 * `getPageInfo`.
 */
export interface PayrollRunHeader {
  yyyyMm: string;
  salaryPeriodStartDate: string;
  salaryPeriodEndDate: string;
  firstStaffName: string;
  staffCount: number;
}

export interface NewPayroll {
  storeId: Id;
  yyyyMm: string;
  /** 3 for retirement pay, nothing for regular pay. */
  paymentType: number | null;
}

/** A finding about a run; the hundreds of its code name the step it concerns. */
export interface PayrollValidationItem {
  code: string;
  risk: 'ERROR' | 'WARNING';
  title: string;
  data: string[] | null;
}

export const getPayrollProject = (storeId: Id, startMonth: string, endMonth: string) =>
  payrollWebCall<{ response: PayrollProject[] }>(
    'get',
    `/payroll/web/v2/mobile/payroll/store/${storeId}?startMonth=${startMonth}&endMonth=${endMonth}`,
  );

/** With `businessLogic` the workplace has no runs of its own yet and sees samples. */
export const payrollStoreCheck = (storeId: Id) =>
  payrollWebCall<{ response: { businessLogic: boolean } }>(
    'get',
    `/payroll/web/v2/mobile/payroll/store/${storeId}/check`,
  );

export const getPayrollDashboard = (storeId: Id, yyyyMm: string) =>
  payrollWebCall<{ response: PayrollCostStats }>(
    'get',
    `/payroll/web/v2/stores/${storeId}/payrolls/dashBoard?yyyyMm=${yyyyMm}`,
  );

export const createPayroll = (record: NewPayroll) =>
  payrollWebCall<{ response: { payrollId: number } }>('post', '/payroll/web/v2/payrolls', record);

export const getCommonPayrollInfo = (payrollId: Id) =>
  payrollWebCall<{ response: PayrollRunHeader }>('get', `/payroll/web/v2/payrolls/${payrollId}`);

/** 8 lets the run go on by itself, 0 sets it back to ready. */
export const changePayrollStatus = (payrollId: Id, record: { status: number }) =>
  payrollWebCall('put', `/payroll/web/v2/payrolls/${payrollId}/status`, record);

export const completePayroll = (payrollId: Id) =>
  payrollWebCall('post', `/payroll/web/v1/payrolls/${payrollId}/status/complete/save`);

export const deletePayroll = (payrollId: Id) => payrollWebCall('delete', `/payroll/web/v2/payrolls/${payrollId}`);

export const filterPayroll = (payrollId: Id, record: { payrollApplyStaffTypes: string[] }) =>
  payrollWebCall('put', `/payroll/web/v2/payrolls/${payrollId}/filter`, record);

export const getPayrollValidation = (payrollId: Id) =>
  payrollWebCall<{ response: PayrollValidationItem[] }>('get', `/payroll/web/v2/payrolls/${payrollId}/validations`);

// Steps of a run and its ledger

export interface PayrollPageInfo {
  /** The step that was asked for. */
  presentProcess: { status: number };
  /** People who must confirm the step one by one; often nobody. */
  presentProcessConfirmors: unknown[];
  /** The user may act on this step. */
  authorisedUser: boolean;
}

/** Tables by tax type; the first row of each holds the column titles, every other one a member of staff. */
export type PayrollLedger = Record<string, (string | number | null)[][] | null>;

/** A silent call shows no alert when it fails. */
export const getPageInfo = (payrollId: Id, step: Id, isSilent = false) =>
  payrollWebCall<{ response: PayrollPageInfo }>(
    'get',
    `/payroll/web/v2/payrolls/${payrollId}/process/${step}/page-info`,
    {},
    isSilent,
  );

export const confirmProcess = (payrollId: Id, step: Id) =>
  payrollWebCall('put', `/payroll/web/v2/payrolls/${payrollId}/process/${step}`);

/** `confirmorId` is the signed-in user's id in the service (`payroll_user_id`). */
export const confirmConfirmProcess = (payrollId: Id, step: Id, confirmorId: Id) =>
  payrollWebCall('put', `/payroll/web/v2/payrolls/${payrollId}/process/${step}/confirmors/${confirmorId}`);

export const getValidationError = (payrollId: Id, step: Id, record: object = {}) =>
  payrollWebCall<{ response: PayrollValidationItem[] }>(
    'post',
    `/payroll/web/v2/payrolls/${payrollId}/process/${step}/validate`,
    record,
  );

export const getPayrollsSalary = (payrollId: Id) =>
  payrollCall<{ data: PayrollLedger }>('get', `/payroll/api/v1/zorvel/owner/payrolls/${payrollId}/register`);

// Deposit and transfer of wages

export interface SalaryWithdrawInfo {
  /** VIRTUAL_ACCOUNT: the owner pays the total in; anything else: it is drawn from the workplace's account. */
  withdraw_type: string;
  view_trd_amt: number;
  withholding_sum: number;
  pay_sum: number;
  vact_bank_name: string;
  vact_acct_no: string;
  vact_account_holder: string;
  bank_name: string;
  bank_acct_no: string;
  salary_withdraw_dday: string;
  withholding_dday: string;
  /** The withholding tax is part of the deposit. */
  tax_declare_enabled: boolean;
  send_salary_type: string;
  // Sent along, and read by no screen.
  store_id?: number;
  payroll_id?: number;
  payroll_status?: number;
  register_status?: number;
  withdraw_status?: number;
  bank_code?: string;
  vact_bank_code?: string;
  rollback_register_enabled?: boolean;
  process_value?: number;
}

export interface TransferStaffItem {
  staff_name: string;
  staff_num: string;
  join_date: string;
  retire_date: string | null;
  department: string | null;
  position: string | null;
  /** The wage has been transferred. */
  send_status: boolean;
  income_type: number;
  /** 1 hourly, 2 daily, 3 monthly. */
  salary_type: number;
  payment_account: string | null;
  payment_salary: number;
  pay_sum: number;
  /** State of the person's payout account, from 0 not registered to 8 unlinked. */
  zorvel_account_regist_status: number;
  profile_img_url: string | null;
}

export const getSalaryWithDraw = (payrollId: Id) =>
  payrollWebCall<{ response: SalaryWithdrawInfo }>(
    'get',
    `/payroll/web/v2/payrolls/${payrollId}/process/salary-withdraw`,
  );

/** `sendKind` is 1 for wages alone and 0 otherwise. `empty` is the record by which `createOrder` knows a refused call. */
export const postSalarySend = (payrollId: Id, sendKind: 0 | 1, empty = {}) =>
  payrollWebCall('post', `/payroll/web/v1/payrolls/${payrollId}/salary/send/${sendKind}`, empty);

export const getTransferInfo = (storeId: Id, payrollId: Id) =>
  payrollWebCall<{ data: TransferStaffItem[] }>(
    'get',
    `/payroll/web/v1/store/${storeId}/payroll/${payrollId}/process/remittances/staffs`,
  );

/** The address of the transfer page of the one bank that has its own. */
export const getHanaTransferUrl = (payrollId: Id) =>
  payrollWebCall<{ response: { requestUri: string } }>(
    'post',
    `/payroll/web/v2/payroll/${payrollId}/hana/uri/transfer`,
  );

// Offered by the service and used by no screen yet

const ownerPath = '/payroll/api/v1/zorvel/owner';
export const getZorvelStoreList = (storeId: Id) => payrollCall('get', `${ownerPath}/stores/${storeId}`);
export const getZorvelProjectList = (storeId: Id, status: Id) =>
  payrollCall('get', `${ownerPath}/stores/${storeId}/payrolls/status/${status}`);
export const getStorePayrollDetail = (payrollId: Id) => payrollCall('get', `${ownerPath}/payrolls/${payrollId}`);
export const getZorvelLinkedUp = () => payrollCall('get', '/payroll/api/v1/zorvel/account/link-up');
export const postZorvelLinkedUp = (record: object) =>
  payrollCall('post', '/payroll/api/v1/zorvel/account/link-up', record);
export const postConfirmPayoutProcess = (payrollId: Id, record: object) =>
  payrollCall('post', `${ownerPath}/payrolls/${payrollId}/salary/send`, record);
export const postConfirmPayoutProcessUpdate = (payrollId: Id, record: object) =>
  payrollCall('post', `${ownerPath}/payrolls/${payrollId}/salary/send/update`, record);
export const postConfirmPayrollProcess = (payrollId: Id) =>
  payrollCall('post', `${ownerPath}/payrolls/${payrollId}/staffs/processes/confirmors/create`);
export const postSettleAccount = (record: object) =>
  payrollCall('post', '/payroll/api/v1/settlepay/account/register', record);
export const getZorvelUnReadCount = () => payrollCall('get', '/payroll/web/v1/notifications/unread/count', {}, [401]);
export const getBankList = () => payrollWebCall('get', '/payroll/web/v1/banks/items');
export const confirmBankAccount = (record: object) =>
  payrollWebCall('post', '/payroll/web/v1/settlepay/depositor', record);
export const completeProcess = (payrollId: Id) =>
  payrollWebCall('post', `/payroll/web/v1/payrolls/${payrollId}/complete`);
