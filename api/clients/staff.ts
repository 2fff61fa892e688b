/** The staff of a workplace: lists, terms of employment, joining and leaving, and records the owner enters by hand. */
import { APIHandler, fetchDataFromUrlByPostForArrayParams } from '#/api/fetchers';
import { request } from '#/api/request';
import { signedPost, unsignedPost, type Id } from './endpoint';

type StaffQuestion = { store_id: Id; user_id: Id };

// Lists

/** A person in one of the staff lists. */
export interface StaffListItem {
  user_id: number;
  user_name: string;
  profile_img: string;
  department: string;
  rank: string;
  /** 1 regular, 2 part-time, 3 fixed-term; 0 or missing when not entered. */
  employment_type?: number;
  /** 1 paid by the hour, 2 by the day, 3 by the month; 0 or missing when not entered. */
  position?: number;
  role_id: number;
  /**
   * Where somebody who is joining stands: 1 applied, 4 accepted an invitation, 5 has the contract to sign,
   * 7 has no contract yet, 9 has to confirm.
   */
  status?: number;
}

export interface WebApplicantRecord {
  storeApplicantsId: number;
  applicantName: string;
  applicantMessage: string;
  applicantResumeUrl: string;
  applicantPhone: string;
  applicantEmail: string;
}

/** One month of the head count, written YYYY-MM. */
export interface StaffFluctuationStat {
  index_datename: string;
  /** People employed at the end of the month before. */
  staff_total_count: number;
  staff_join_count: number;
  staff_resign_count: number;
}

/** `type` is 1 for people in employment, 2 for those who have left, 3 for those who are joining. */
export const getStaffList = unsignedPost<
  { type: 1 | 2 | 3; store_id: Id },
  { staffList: StaffListItem[]; service_type: number }
>('/api/v3/owner/manageStaff/getStaffList');

/** The figures of the last four months; they count only with `return_code` 200. */
export const getRollsStatList = (storeId: Id) =>
  request<{ data: { staffStatVO: StaffFluctuationStat[]; staff_stat_standard_time: number } }>(
    `/api/v3/owner/manageStaff/getRollsStatList/${storeId}`,
    'get',
  );

// One person

export interface StaffProfileRecord {
  user_id: number;
  first_name: string;
  last_name: string;
  /** With the country's calling code in front. */
  phone: string;
  email: string;
  profile_img: string;
  is_on_off: number;
  is_support_ble: number;
  device_name: string;
  position: number;
  /** Wage by the hour, the day or the month, as `position` says. */
  salary: number;
  contract_days: number;
  contract_hours: number;
  disability: number;
  address_region: string;
  address_city: string;
  address_detail: string;
  country_code: string;
  join_date?: string | number | null;
}

export interface SalarySchedule {
  /** 0 is Sunday. */
  dayType: number;
  startTime: string;
  /** Hours above 23 lie after midnight. */
  endTime: string;
  workMin: number;
}

export interface EmploymentDetailRecord {
  salary: {
    employment_type: number;
    /** 1 wage by the hour, 2 by the day, 3 by the year. */
    position: number;
    hourWage: number;
    dailyWage: number;
    annualWage: number;
    department: string;
    rank: string;
    probation_period: number;
    contract_period: number;
    apply_date: string;
    join_date: string;
    /** 0: the workplace's own rule holds. */
    break_time_id: number;
  };
  salary_schedules: SalarySchedule[];
  /** `break_time` minutes of break for every `unit_time` hours of work. */
  break_time: { break_time: number; unit_time: number };
}

export interface EmploymentHistoryItem {
  start_date: string | null;
  join_date: string | null;
  end_date: string | null;
  resign_date: string | null;
  company_name: string;
  company_address: string;
  rank: string;
  contract_id?: number;
}

/** New terms of employment. Periods are months, and 0 where they do not apply. */
export interface EmploymentTermsRequest {
  _used_contract_period: boolean;
  _used_probation_period: boolean;
  /** When the terms begin: a local date and time with its UTC offset. */
  apply_date: string;
  /** Working days a week, and hours on each of them. */
  contract_days: number;
  contract_hours: string;
  contract_period: number | string;
  contract_start_date: string;
  department: string;
  employment_type: number;
  /** The person is being hired. */
  first: boolean;
  join_date: string;
  note: string;
  position: number;
  probation_period: number | string;
  probation_start_date: string;
  rank: string;
  salarySchedules: { breakTime: number; dayType: number; endTime: string; startTime: string }[];
  store_id: Id;
  user_id: Id;
  /** For an hour, a day or a year, as `position` says. */
  wage: number;
  break_time_id: number;
}

export const getStaffInfoOne = unsignedPost<StaffQuestion, { profileVO: StaffProfileRecord }>(
  '/api/v3/owner/manageStaff/getStaffInfoOne',
);
export const getRetirementStaff = unsignedPost<StaffQuestion, { profileVO: StaffProfileRecord }>(
  '/api/v3/owner/manageStaff/getRetirementStaff',
);

const employmentPath = (list: string, staffId: Id, storeId: Id) =>
  `/api/v3/owner/manageStaff/${list}?employment_user_id=${staffId}&store_id=${storeId}`;

/** Rejects with the reply for somebody without terms (7007). */
export const getEmployment = (staffId: Id, storeId: Id) =>
  request<{ employmentDetailVO: EmploymentDetailRecord }>(
    employmentPath('employment', staffId, storeId),
    'get',
    {},
    [7007],
  );

/** Rejects with the reply for somebody without terms (7007). A silent call shows no alert when it fails. */
export const getEmployments = (staffId: Id, storeId: Id, isSilent = false) =>
  request<{ employments: EmploymentHistoryItem[] }>(
    employmentPath('employments', staffId, storeId),
    'get',
    {},
    [7007],
    isSilent,
  );

/** `salary_id` names the saved terms for the labour contract. */
export const updateSalary = unsignedPost<EmploymentTermsRequest, { salary_id: number }>(
  '/api/v3/owner/manageStaff/update-salary',
);
export const confirmSalary = signedPost<{ store_id: number; staff_id: Id }>('/api/v3/owner/manageStaff/confirmSalary');

export interface PushSetting {
  staff_id: Id;
  store_id: Id;
  creator_id: Id;
  owner_id: Id;
  is_on_off: 0 | 1;
}

export const pushSetting = unsignedPost<PushSetting>('/api/v3/owner/manageStaff/pushSetting');

// Joining and leaving

/** `action` is 1 to approve and 2 to decline. */
export const joinRequestApproval = unsignedPost<StaffQuestion & { action: 1 | 2 }>(
  '/api/v3/owner/manageStaff/joinRequestApproval',
);
export const getApplicants = (storeId: Id) =>
  request<{ data: WebApplicantRecord[] }>(`/api/v3/stores/${storeId}/applicants`, 'get');
export const deleteApplicants = (storeId: Id, applicantId: Id) =>
  request(`/api/v3/stores/${storeId}/applicants/${applicantId}`, 'delete');

/** `flag` is 1 when the owner chose the date and 0 when it is now. */
export const retirementStaff = unsignedPost<
  StaffQuestion & { flag: 0 | 1; retirement_date: number },
  { data: { use_recruit_promotion: unknown } }
>('/api/v3/owner/manageStaff/retirementStaff');
export const retirementStaffDelete = unsignedPost<StaffQuestion>('/api/v3/owner/manageStaff/retirementStaffDelete');

export interface RetirementReview {
  store_id: Id;
  memo: string;
  commute_observance_point: number;
  working_attitude_point: number;
  work_skill_point: number;
  /** Null for somebody who had no schedule. */
  late_count: number | null;
  absence_count: number | null;
  working_day: number | null;
}

export const retirementReview = (staffId: Id, record: RetirementReview) =>
  request(`/api/v3/owner/manageStaff/${staffId}/retirement/review`, 'post', record);

// Annual leave

export interface AnnualLeaveBalance {
  /** 0 nothing entered yet, 3 counted in hours, others counted in days. */
  use_type: number;
  /** Days left, and days granted for the year. */
  now_count: number;
  total_count?: number;
  vested_year?: number;
}

export interface AnnualLeaveChange {
  total_count: number;
  use_count: 0;
  memo?: string;
  use_previous_schedule: false;
}

const annualLeavePath = (staffId: Id, storeId: Id) => `/v1/schedule/stores/${storeId}/staffs/${staffId}/annual-leave`;

export const getAnnualLeave = (staffId: Id, storeId: Id) =>
  request<{ data: AnnualLeaveBalance }>(annualLeavePath(staffId, storeId), 'get', {}, []);
export const setAnnualLeave = (record: AnnualLeaveChange, staffId: Id, storeId: Id, year: Id) =>
  request(`${annualLeavePath(staffId, storeId)}/${year}`, 'post', record, []);
export const modifyAnnualLeave = (record: AnnualLeaveChange, staffId: Id, storeId: Id, year: Id) =>
  request(`${annualLeavePath(staffId, storeId)}/${year}`, 'put', record, []);

// Who may see the own work log

export interface WorkLogPermissionEntry {
  user_id: number;
  user_name: string;
  username?: string;
  profile_img: string;
  position: number;
  /** Only people with status 3 are listed. */
  status: number;
  commute_open: number;
  store_id: number;
}

export interface WorkLogPermissionChange {
  all_flag: 0 | 1;
  all_flag_use: 0 | 1;
  commuteOpenSettingVOS: { commute_open: 0 | 1; store_id: Id; user_id: Id }[];
  store_id: Id;
}

export const getCommuteOpenStatusList = unsignedPost<
  { type: 1; store_id: Id },
  { commute_open_status_list: WorkLogPermissionEntry[] }
>('/api/v3/owner/manageStaff/getCommuteOpenStatusList');

/** Saves the permissions, whatever its name says. */
export const getCommuteOpenSetting = unsignedPost<WorkLogPermissionChange>(
  '/api/v3/owner/manageStaff/getCommuteOpenSetting',
);

// Work records

export interface WorkRecordCreateItem {
  create_type: 3;
  start_date: number;
  end_date: number | null | undefined;
  store_id: Id;
  user_id: Id;
}

/** `modify_type` says what happened to the record. */
export interface WorkRecordChange {
  start_time: number | null;
  end_time: number | null;
  rolls_id: number;
  modify_type: number;
  store_id: Id;
  user_id: Id;
}

export const createRolls = APIHandler<WorkRecordCreateItem[]>(
  fetchDataFromUrlByPostForArrayParams,
  '/api/v3/owner/manageStaff/createRolls',
);
export const updateRollsList = signedPost<WorkRecordChange[]>('/api/v3/owner/manageStaff/updateRollsList');

// Offered by the server and used by no screen yet

export const putApplicants = (storeId: Id, applicantId: Id) =>
  request(`/api/v3/stores/${storeId}/applicants/${applicantId}`, 'put');
