/** The service clients against the played back ends: every call that a screen makes is understood and answered. */
import { insertLog } from '#/api/clients/appLog';
import { getStaffWorkingCntStat, getWorkingHoursStat } from '#/api/clients/attendanceStatistics';
import { loadingLocationService } from '#/api/clients/commute';
import * as invitations from '#/api/clients/invitations';
import { getStoreManger, removeManager } from '#/api/clients/managers';
import * as tax from '#/api/clients/payrollTax';
import * as payroll from '#/api/clients/payrollTransfer';
import * as profile from '#/api/clients/profile';
import { getAffiliatedStoreIdList } from '#/api/clients/sales';
import * as staff from '#/api/clients/staff';
import { getStaffScheduleByCommute } from '#/api/clients/staffSchedules';
import * as store from '#/api/clients/store';
import * as settings from '#/api/clients/storeSettings';
import * as user from '#/api/clients/user';
import * as creation from '#/api/clients/workplaceCreation';
import * as records from '#/api/clients/workRecords';
import { request } from '#/api/request';
import { ROLE_ID_TYPE } from '#/core/roles';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { isPermitted } from '#/domain/roles/permission';
import { connectToBackEnds, signIn } from './connectedClients';

const mockAlerts: string[] = [];
jest.mock('#/platform/alert', () => ({
  showAlert: (_title: string, message: string, [button]: { onPress?: () => void }[]) => {
    mockAlerts.push(message);
    button?.onPress?.();
  },
}));

connectToBackEnds();

const cafe = 101;
const cafePayroll = 90_101;
const lastMonthsRun = 1001;
const thisMonthsRun = 1000;
const person = { store_id: cafe, user_id: 2002 };
const { storeStaffId, staffInfoId, settingMapperId } = {
  storeStaffId: 52_002,
  staffInfoId: 62_002,
  settingMapperId: 72_002,
};
const terms: staff.EmploymentTermsRequest = {
  ...person,
  first: false,
  note: '',
  break_time_id: 0,
  contract_days: 1,
  contract_hours: '8.00',
  contract_start_date: '2026-01-05',
  probation_start_date: '2026-01-05',
  _used_contract_period: false,
  _used_probation_period: false,
  department: '매장',
  rank: '바리스타',
  employment_type: 1,
  position: 1,
  wage: 11_000,
  apply_date: '2026-01-05T09:00:00+09:00',
  join_date: '2026-01-05T09:00:00+09:00',
  probation_period: 0,
  contract_period: 0,
  salarySchedules: [{ dayType: 1, startTime: '09:00', endTime: '18:00', breakTime: 60 }],
};
const taxEntry: tax.PayrollSumEntry = {
  type: 'ADDITIONAL_TAX',
  employeeAmount: 3020,
  businessAmount: 0,
  etcAmount: 0,
  etcInterestAmount: 0,
  etcAllocationAmount: 0,
  dailyAmount: 0,
  retireAmount: 0,
  localIncomeAmount: 300,
  reason: '',
};
const abroad = { country_code: 'US', detail_address2: '', postal_code: '', latitude: 40.7, longitude: -74 };
const company = { companyRegNum: '111-22-33333', companyName: '새회사', storeName: '새회사' };
const insurance = { enabled: true, remunerate: 2_000_000 };
const insurances = { employInsurance: insurance, healthInsurance: insurance, pensionInsurance: insurance };
const extraPay = { overtimePay: { enabled: true }, nightPay: { enabled: true }, holidayPay: { enabled: true } };
const column = { type: 'TAXABLE', name: '직책수당', value: 50_000 } as const;
const review = { memo: '', commute_observance_point: 5, working_attitude_point: 5, work_skill_point: 4 };
const counts = { late_count: null, absence_count: null, working_day: null };
const leave = { total_count: 12, use_count: 0, use_previous_schedule: false } as const;
const year = new Date().getFullYear();

async function invitationId() {
  await invitations.inviteStoreInvitation(cafe, { email: 'invited@kelvo.example', roleId: 16 });
  return (await invitations.getStoreInvitation(cafe)).data[0]!.invitationCodeId;
}

const calls: Record<string, () => Promise<unknown>> = {
  getProfile: () => user.getProfile(),
  getRoleId: () => user.getRoleId(1001, cafe),
  getMainProfile: () => user.getMainProfile(person),
  getGlobalInfo: () => user.getGlobalInfo(),
  updatePushToken: () => user.updatePushToken({ is_owner: 1, push_token: 'push' }),
  kelvoInquery: () => user.kelvoInquery({} as user.ConsultingInquiry),
  insertLog: () => insertLog({} as Parameters<typeof insertLog>[0]),

  getProfileDetail: () => profile.getProfileDetail(cafe),
  saveProfileData: () => profile.saveProfileData(cafe, { storeName: '한빛카페' } as profile.StoreProfileChange),
  saveProfileImage: () => profile.saveProfileImage(cafe, { storeProfileImgVos: [] }),

  newStoreList: () => store.newStoreList(),
  dashBoard: () => store.dashBoard({ store_id: cafe }),
  getStoreInfoForUpdate: () => store.getStoreInfoForUpdate({ store_id: cafe }),
  updateStoreInfo: () =>
    store.updateStoreInfo({ store_id: cafe, store_name: '한빛카페' } as store.StoreInfoUpdateRequest),
  myStoreAddress: () => store.myStoreAddress({ store_id: cafe }),
  getLeaveState: () => store.getLeaveState(cafe),
  loadingLocation: () => store.loadingLocation({ country_code: 'KR' }),
  loadingLocationService: () => loadingLocationService({ country_code: 'KR' }),
  findStoreByGoogle: () => store.findStoreByGoogle({ store_name: 'Juniper', latitude: 40.7, longitude: -74 }),
  findStoreDetailByGoogle: () => store.findStoreDetailByGoogle({ place_id: 'place-1' }),
  getStoreDeviceInfo: () => store.getStoreDeviceInfo({ store_id: cafe }),
  registerWifi: () =>
    store.registerWifi({ store_id: 102, device_key: 'shop', mac_address: 'a0:b0', force: 0, memo: '' }),
  deviceApply: () =>
    store.deviceApply({ store_id: cafe, name: '한가람', phone: '01055500001', address1: '서울' } as store.BeaconOrder),

  getStoreManger: () => getStoreManger({ store_id: cafe }),
  removeManager: () => removeManager({ store_id: 201, user_id: 3003 }),
  getStoreInvitation: () => invitations.getStoreInvitation(cafe),
  inviteStoreInvitation: () => invitations.inviteStoreInvitation(cafe, { email: 'new@kelvo.example', roleId: 16 }),
  retryInviteStoreInvitation: async () => invitations.retryInviteStoreInvitation(cafe, await invitationId()),
  deleteStoreCode: async () => invitations.deleteStoreCode(cafe, await invitationId()),
  inviteCodeValidate: () => invitations.inviteCodeValidate(303, { invitationCode: 'KELVO1' }),

  getStoreGroup: () => creation.getStoreGroup(),
  makeStore: () => creation.makeStore('SALES', { groupId: 12, storeName: '한빛카페 영업' }),
  makeCompany: () => payroll.makeCompany(company),
  create: () =>
    creation.create({ name: '새가게', city_name: '서울특별시', detail_name: '마포구' } as creation.NewStore),
  'register a found workplace': () =>
    creation.register({ country_code: 'KR', service_type: 0, store_db_id: 7001, store_group_id: 12 }),
  'register a workplace abroad': () =>
    creation.register({
      ...abroad,
      store_name: 'Corner Shop',
      store_phone: '12125550188',
      city_name: 'NY',
      detail_name: 'New York',
      detail_address: '1 Juniper Street',
      google_place_id: 'place-4',
    }),

  getDashboardSetting: () => settings.StoreSettingService.getDashboardSetting(cafe),
  getEnterpriseSetting: () => settings.StoreSettingService.getEnterpriseSetting(cafe),
  setUserSetting: () =>
    settings.StoreSettingService.setUserSetting({
      store_id: cafe,
      env_id: 'TOTAL_WORK_TIME_ENABLED',
      env_type: 'BOOLEAN',
      value: '0',
    }),
  postCertificate: () => settings.postCertificate({ store_id: cafe, type_division: 1 }),
  postDashboardTutorialStartApi: () => settings.postDashboardTutorialStartApi(cafe),

  getStaffList: () => staff.getStaffList({ type: 1, store_id: cafe }),
  getRollsStatList: () => staff.getRollsStatList(cafe),
  getStaffInfoOne: () => staff.getStaffInfoOne(person),
  getRetirementStaff: () => staff.getRetirementStaff({ store_id: cafe, user_id: 2007 }),
  getEmployment: () => staff.getEmployment(2002, cafe),
  getEmployments: () => staff.getEmployments(2002, cafe),
  updateSalary: () => staff.updateSalary(terms),
  confirmSalary: () => staff.confirmSalary({ store_id: cafe, staff_id: 2002 }),
  pushSetting: () =>
    staff.pushSetting({ staff_id: 2002, store_id: cafe, creator_id: 1001, owner_id: 1001, is_on_off: 0 }),
  joinRequestApproval: () => staff.joinRequestApproval({ store_id: cafe, user_id: 2011, action: 1 }),
  getApplicants: () => staff.getApplicants(cafe),
  deleteApplicants: () => staff.deleteApplicants(cafe, 1),
  retirementStaff: () => staff.retirementStaff({ ...person, user_id: 2003, flag: 0, retirement_date: Date.now() }),
  retirementStaffDelete: () => staff.retirementStaffDelete({ store_id: cafe, user_id: 2008 }),
  retirementReview: () => staff.retirementReview(2003, { store_id: cafe, ...review, ...counts }),
  getAnnualLeave: () => staff.getAnnualLeave(2002, cafe),
  setAnnualLeave: () => staff.setAnnualLeave({ ...leave, memo: '최초 입력' }, 2002, cafe, year),
  modifyAnnualLeave: () => staff.modifyAnnualLeave(leave, 2002, cafe, year),
  getCommuteOpenStatusList: () => staff.getCommuteOpenStatusList({ type: 1, store_id: cafe }),
  getCommuteOpenSetting: () =>
    staff.getCommuteOpenSetting({ all_flag: 0, all_flag_use: 0, commuteOpenSettingVOS: [], store_id: cafe }),
  createRolls: () => staff.createRolls([{ ...person, create_type: 3, start_date: 1.7e12, end_date: 1.7e12 + 3.6e6 }]),
  updateRollsList: () =>
    staff.updateRollsList([{ ...person, rolls_id: 0, modify_type: 3, start_time: 1.7e12, end_time: null }]),

  getAbnormalCommuteForStore: () => records.getAbnormalCommuteForStore({ store_id: cafe }),
  getAbnormalCommuteForStoreDate: () =>
    records.getAbnormalCommuteForStoreDate({ store_id: cafe, start_date: 0, end_date: Date.now() }),
  getDeviceDuplicateList: () => records.getDeviceDuplicateList({ service_type: 0, store_id: cafe }),
  confirmRollsDeviceDuplicate: () =>
    records.confirmRollsDeviceDuplicate({ action: 1, create_at: 0, parent_uuid: 'phone-1', store_id: cafe }),
  getRequestExtraRollsList: () => records.getRequestExtraRollsList({ store_id: cafe }),
  getRequestExtraDecisionList: () =>
    records.getRequestExtraDecisionList({
      request_start_date: 0,
      request_end_date: Date.now(),
      store_id: cafe,
      user_id: null,
    }),
  updateRequestExtraRolls: async () => {
    const [asked] = (await records.getRequestExtraRollsList({ store_id: 201 })).entities;
    const decision = { ...asked, decision_status: 'CONFIRM', memo: '' } as records.OvertimeDecisionRequest;
    return records.updateRequestExtraRolls(decision);
  },

  getZorvelUserId: () => payroll.getZorvelUserId(cafe),
  getPayrollStoreId: () => payroll.getPayrollStoreId(1001, cafe),
  postStoreLink: () => payroll.postStoreLink({ kelvoUserId: '1001', kelvoStoreId: cafe, storeName: '한빛카페' }),
  postGiveOwner: () => payroll.postGiveOwner({ kelvoUserId: '1001', kelvoStoreId: 201, storeName: '다온마트' }),
  postZorvelPassword: () => payroll.postZorvelPassword({ loginType: 'password', password: 'digest' }),
  getZorvelPassword: () => payroll.getZorvelPassword({ loginType: 'password', password: 'digest' }),
  getPayrollProject: () => payroll.getPayrollProject(cafePayroll, '2020-01', '2099-12'),
  payrollStoreCheck: () => payroll.payrollStoreCheck(cafePayroll),
  getPayrollDashboard: () => payroll.getPayrollDashboard(cafePayroll, '2026-01'),
  createPayroll: () => payroll.createPayroll({ storeId: cafePayroll, yyyyMm: '2026-01', paymentType: null }),
  getCommonPayrollInfo: () => payroll.getCommonPayrollInfo(thisMonthsRun),
  changePayrollStatus: () => payroll.changePayrollStatus(thisMonthsRun, { status: 8 }),
  filterPayroll: () => payroll.filterPayroll(thisMonthsRun, { payrollApplyStaffTypes: ['WORK'] }),
  getPayrollValidation: () => payroll.getPayrollValidation(thisMonthsRun),
  getPageInfo: () => payroll.getPageInfo(thisMonthsRun, 2),
  getPayrollsSalary: () => payroll.getPayrollsSalary(thisMonthsRun),
  confirmProcess: () => payroll.confirmProcess(thisMonthsRun, 2),
  confirmConfirmProcess: () => payroll.confirmConfirmProcess(thisMonthsRun, 2, 81_001),
  getValidationError: () => payroll.getValidationError(thisMonthsRun, 3),
  getSalaryWithDraw: () => payroll.getSalaryWithDraw(thisMonthsRun),
  postSalarySend: async () => {
    await payroll.confirmConfirmProcess(thisMonthsRun, 2, 81_001);
    await payroll.confirmProcess(thisMonthsRun, 2);
    return payroll.postSalarySend(thisMonthsRun, 1);
  },
  getTransferInfo: () => payroll.getTransferInfo(cafePayroll, thisMonthsRun),
  getHanaTransferUrl: () => payroll.getHanaTransferUrl(thisMonthsRun),
  completePayroll: () => payroll.completePayroll(thisMonthsRun),
  deletePayroll: () => payroll.deletePayroll(thisMonthsRun),

  getTotalTaxAmount: () => tax.getTotalTaxAmount(lastMonthsRun),
  getAdditTaxAmount: () => tax.getAdditTaxAmount(lastMonthsRun),
  getTaxBasicInfo: () => tax.getTaxBasicInfo(lastMonthsRun),
  getTaxModifyInfo: () => tax.getTaxModifyInfo(lastMonthsRun),
  createWithHoldingAddit: () => tax.createWithHoldingAddit(lastMonthsRun, taxEntry),
  modifyWithHoldingAddit: async () => {
    await tax.createWithHoldingAddit(lastMonthsRun, taxEntry);
    const { payrollSumId } = (await tax.getAdditTaxAmount(lastMonthsRun)).response;
    return tax.modifyWithHoldingAddit(lastMonthsRun, payrollSumId!, taxEntry);
  },
  getTaxDDate: () => tax.getTaxDDate(lastMonthsRun),
  getTaxBankInfo: () => tax.getTaxBankInfo(lastMonthsRun),
  getTaxPaymentWaiting: () => tax.getTaxPaymentWaiting(lastMonthsRun),
  getSimpleAuth: () => tax.getSimpleAuth(cafePayroll),

  getZorvelContract: () => tax.getZorvelContract(cafePayroll, storeStaffId),
  updateZorvelContract: () => tax.updateZorvelContract(cafePayroll, storeStaffId, { staffNum: '042' }),
  getZorvelStaffInfo: () => tax.getZorvelStaffInfo(cafePayroll, storeStaffId),
  postZorvelStaffInfo: () => tax.postZorvelStaffInfo(cafePayroll, storeStaffId, { isOverseasWork: true }),
  getZorvelDependents: () => tax.getZorvelDependents(cafePayroll, storeStaffId),
  getZorvelDeductInfo: () => tax.getZorvelDeductInfo(settingMapperId, 'EMPLOYEE'),
  postZorvelDeductInfo: () =>
    tax.postZorvelDeductInfo(settingMapperId, 'EMPLOYEE', {
      taxType: 'EMPLOYEE',
      settingInsurance: insurances,
      settingWithholding: { smallBusinessTaxReduction: true, deductionRatio: 'EIGHTY_PERCENT' },
    }),
  getZorvelAllowance: () => tax.getZorvelAllowance(settingMapperId, 'MONTHLY'),
  postSalaryTypeDaily: () =>
    tax.postSalaryTypeDaily(settingMapperId, {
      salaryType: 'MONTHLY',
      settingExtraPay: extraPay,
      settingWeeklyPay: { enabled: true },
      settingAnnualPay: { enabled: true },
    }),
  getZorvelCalculate: () => tax.getZorvelCalculate(settingMapperId, { updates: [column] }),
  getZorvelOtherValue: () => tax.getZorvelOtherValue(staffInfoId),
  postZorvelOtherValue: () => tax.postZorvelOtherValue(staffInfoId, { updates: [column] }),
  getZorvelStoreInfo: () => tax.getZorvelStoreInfo(cafePayroll),
  getZorvelStoreWeekly: () => tax.getZorvelStoreWeekly(cafePayroll),
  getZorvelStoreAnnual: () => tax.getZorvelStoreAnnual(cafePayroll),
};

test.each(Object.entries(calls))('%s', async (_name, call) => {
  await expect(call()).resolves.toMatchObject({ return_code: 200 });
});

test.each([
  [
    'GET with parameters of every kind',
    '/api/v3/user/getProfile',
    'get',
    { id: 5, code: '12', on: true, none: null, of: [1, 2], text: '가 &=+' },
  ],
  ['GET with a query in its path', '/api/v3/store/101/setting?env=A,B&name=가나', 'get', {}],
  ['GET with an encoded path', `/api/v3/store/101/setting?env=${encodeURIComponent('가 &')}`, 'get', undefined],
  ['POST without a body', '/api/v3/user/intro/inquiry', 'post', undefined],
  ['POST with an empty body', '/api/v3/user/intro/inquiry', 'post', {}],
] as const)('the signature of a %s is understood', async (_kind, path, method, params) => {
  await expect(request(path, method, params)).resolves.toMatchObject({ success: true });
});

test('a wrong secret, an unknown workplace and a missing authority are refused', async () => {
  await AuthService.getInstance().setSecret('somebody else');
  await expect(user.getRoleId(1001, cafe)).rejects.toBe(strings.invalidToken);
  await signIn('1002');
  await expect(staff.getStaffList({ type: 1, store_id: cafe })).rejects.toBe('사업장을 찾을 수 없습니다.');
  await signIn('1001');
  await expect(
    staff.pushSetting({ staff_id: 5002, store_id: 301, creator_id: 1001, owner_id: 1001, is_on_off: 0 }),
  ).rejects.toBe('권한이 없습니다.');
});

test('a screen learns whether the user may act, and the user why not', async () => {
  const ask = async (storeId?: number) => {
    mockAlerts.length = 0;
    await AuthService.getInstance().setStoreId(storeId);
    return [await isPermitted([ROLE_ID_TYPE.FULL, ROLE_ID_TYPE.MID]), ...mockAlerts];
  };
  expect(await ask()).toEqual([false, strings.noPermission]);
  expect(await ask(cafe)).toEqual([true]);
  expect(await ask(301)).toEqual([false, strings.noPermission]);
  expect(await ask(999)).toEqual([false, '사용자를 찾을 수 없습니다.']);
});

test('a sales workplace opens the records of its company', async () => {
  expect(await getAffiliatedStoreIdList(203)).toEqual([201, 202, 203]);
});

test('the e-mail address of a user is there, missing or unknown', async () => {
  const answers = [await user.profileHelper.hasEmailInfo()];
  await signIn('1003');
  answers.push(await user.profileHelper.hasEmailInfo());
  await AuthService.getInstance().setToken('expired');
  answers.push(await user.profileHelper.hasEmailInfo());
  await signIn('1001');
  expect(answers).toEqual([true, false, undefined]);
});

describe('what a user changes is there on the next look', () => {
  test('an applicant is approved, gets terms and a first day, and later leaves', async () => {
    const applicant = { store_id: cafe, user_id: 2011 };
    const statusIn = async (type: 1 | 2 | 3) =>
      (await staff.getStaffList({ type, store_id: cafe })).staffList.find(({ user_id }) => user_id === 2011)?.status;

    await staff.joinRequestApproval({ ...applicant, action: 1 });
    expect(await statusIn(3)).toBe(7);
    await expect(staff.getEmployment(2011, cafe)).rejects.toMatchObject({ return_code: 7007 });
    await staff.updateSalary({ ...terms, ...applicant });
    const paid = async () => (await payroll.getCommonPayrollInfo(thisMonthsRun)).response.staffCount;
    const paidBefore = await paid();
    await staff.confirmSalary({ store_id: cafe, staff_id: 2011 });
    expect([await statusIn(1), await paid()]).toEqual([3, paidBefore + 1]);
    await staff.retirementStaff({ ...applicant, flag: 1, retirement_date: Date.now() });
    expect([await statusIn(1), await statusIn(2)]).toEqual([undefined, 10]);
  });

  test('a work record that the owner enters counts in the staff member’s figures', async () => {
    const [hour, user_id] = [3_600_000, 2006];
    const start = Date.now() - 5 * hour;
    await staff.createRolls([
      { create_type: 3, start_date: start, end_date: start + 2.5 * hour, store_id: cafe, user_id },
    ]);
    const week = { store_id: cafe, userId: user_id, statistics_start_time: start, statistics_end_time: Date.now() };
    expect((await getWorkingHoursStat(week)).entity?.work_time_stat).toMatchObject({ hour: 2, minute: 30 });
    const { mapList } = await getStaffWorkingCntStat({ store_id: cafe, staff_user_id: user_id });
    expect(mapList).toEqual([{ has_schedule: false, late_count: 0, absence_count: 0, working_day: 1 }]);
  });

  test('overtime finds the schedule that it follows', async () => {
    const { entities } = await records.getRequestExtraRollsList({ store_id: 201 });
    const { user_id, start_time, end_time } = entities[0]!;
    const scheduleOf = async (commute_start_time: number, commute_end_time: number) =>
      (await getStaffScheduleByCommute(user_id, { store_id: 201, commute_start_time, commute_end_time })).schedule_info;
    expect(Math.abs((await scheduleOf(start_time!, end_time!))!.end_time - start_time!)).toBeLessThan(600_000);
    expect(await scheduleOf(0, 0)).toBeUndefined();
  });

  test('a pay run goes from its ledger to the paid tax, with sums that agree', async () => {
    const { response: link } = await payroll.postStoreLink({ kelvoUserId: 1001, kelvoStoreId: cafe, storeName: '' });
    const runs = async () => (await payroll.getPayrollProject(link.storeId!, '2020-01', '2099-12')).response;
    const steps = async () => (await runs())[0]!.processDtoList.map(({ status }) => status);
    expect(await runs()).toHaveLength(12);
    const [run] = await runs();
    const id = run!.payrollId;

    const rows = Object.values((await payroll.getPayrollsSalary(id)).data).flatMap((table) => table!.slice(1));
    const transfers = (await payroll.getTransferInfo(link.storeId!, id)).data;
    expect(rows.reduce((sum, row) => sum + Number(row.at(-1)), 0)).toBe(run!.paySum);
    expect(transfers.reduce((sum, { pay_sum }) => sum + pay_sum, 0)).toBe(run!.paySum);
    expect((await tax.getTotalTaxAmount(id)).response.withholdingSum).toBe(run!.withholdingSum);
    const taxes = (await tax.getTaxPaymentWaiting(id)).response.taxPaymentSummaries;
    expect(taxes.reduce((sum, one) => sum + one.withHoldingTaxAmount + one.localTaxAmount, 0)).toBe(
      run!.withholdingSum,
    );

    await expect(payroll.postSalarySend(id, 1)).rejects.toBe('이전 단계를 먼저 완료해주세요.');
    await payroll.confirmProcess(id, 2);
    await payroll.postSalarySend(id, 1);
    expect(await steps()).toEqual([1, 1, 1, 1, 0, 0]);

    const { response: first } = await tax.withHoldingTaxOffer(link.storeId!, id, 5, { yyyyMm: run!.yyyyMm });
    const { continue2Way, ...twoWayInfo } = first.data!.responseData!;
    expect(continue2Way).toBe(true);
    const confirmation = { yyyyMm: run!.yyyyMm, authConfirm: true, twoWayInfo: twoWayInfo as tax.TwoWayInfo } as const;
    const { response: filed } = await tax.withHoldingTaxOffer(link.storeId!, id, 5, confirmation);
    expect(filed.responseData!.resSuccessYN).toBe('1');
    await tax.postWetaxStatus(link.storeId!, id, 5);
    while ((await tax.getWetaxStatus(link.storeId!, id, 5)).response.reportStatus !== 'COMPLETE');
    await tax.postTaxSave(id, 5);
    expect((await tax.getTaxBankInfo(id)).data.account).not.toBe('');
    expect(await steps()).toEqual([1, 1, 1, 1, 1, 0]);
  });

  test('an invitation is entered, a wrong passcode is counted', async () => {
    const invited = async () =>
      (await store.newStoreList()).store_module_list
        .flatMap(({ store_list }) => store_list)
        .filter((row) => row.isinvited);
    expect(await invited()).toHaveLength(1);
    await expect(invitations.inviteCodeValidate(303, { invitationCode: '' })).rejects.toBe('초대코드를 확인해주세요.');
    await invitations.inviteCodeValidate(303, { invitationCode: 'KELVO1' });
    expect(await invited()).toHaveLength(0);

    await payroll.postZorvelPassword({ loginType: 'password', password: 'right' });
    const wrong = payroll.getZorvelPassword({ loginType: 'password', password: 'wrong' });
    await expect(wrong).rejects.toMatchObject({ return_code: 3000, data: 1 });
  });
});
