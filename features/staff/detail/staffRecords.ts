/** What the staff detail is opened with, and what it loads. */
import type { Id } from '#/api/clients/endpoint';
import type {
  PayrollCustomColumnValue,
  PayrollStaffContract,
  PayrollStaffData,
  StaffAllowanceSetting,
  StaffDeductionSetting,
} from '#/api/clients/payrollTax';
import type {
  AnnualLeaveBalance,
  EmploymentDetailRecord,
  EmploymentHistoryItem,
  StaffProfileRecord,
} from '#/api/clients/staff';
import type { StoreAddress } from '#/api/clients/store';
import type { Roles } from './roles';

export type StaffInfoProps = {
  staff_id: number;
  store_id: Id;
  /** The person's ids in the payroll-transfer service. Without them the page shows what the main back end knows. */
  storeStaffId?: number;
  staffInfoId?: number;
  settingMapperId?: number;
  isNewStaff?: boolean;
  isPayOwner?: boolean;
  isManager?: boolean;
  /** 1 regular, 2 part-time, 3 fixed-term. */
  employmentType?: number;
  /** The person has left: nothing can be changed, but the person can be deleted. */
  fromRetirementPage?: boolean;
  /** The page is the same for every kind of workplace. */
  service_type?: Id;
  needToUpdate?: boolean;
};

/** Null: the server has answered that there is none. */
export interface StaffRecords {
  roles: Roles;
  profile: StaffProfileRecord;
  employment: EmploymentDetailRecord | null;
  employments: EmploymentHistoryItem[];
  storeAddress: StoreAddress | null;
  annualLeave: AnnualLeaveBalance | null;
  /** The workplace's id in the payroll-transfer service. */
  payrollStoreId: Id | null;
  contract: PayrollStaffContract;
  allowance: StaffAllowanceSetting;
  deduction: StaffDeductionSetting;
  staffData: PayrollStaffData;
  columns: PayrollCustomColumnValue[];
}

export type LoadedRecords = Partial<StaffRecords>;
