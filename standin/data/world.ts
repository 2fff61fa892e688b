/** Everything the played back ends know: the same people and workplaces seen from every side. */
import { createAttendanceData, type AttendanceData } from '../features/attendance/data';
import { createDashboardData, type DashboardData } from '../features/dashboard/data';
import { createExpenseData, type ExpenseData } from '../features/expense/data';
import { createPayrollData, type PayrollData } from '../features/payroll/data';
import { createSalesData, type SalesData } from '../features/sales/data';
import { createScheduleData, type ScheduleData } from '../features/schedules/data';
import { createStaffData, type StaffData } from '../features/staff/data';
import { createTimelineData, type TimelineData } from '../features/timeline/data';
import { createWorkplaceData, type WorkplaceData } from '../features/workplaces/data';
import { createPayRuns, type PayRun } from './payRuns';
import type { Person } from './people';
import type { StaffMember } from './staff';
import { registeredStores, type Company, type RegisteredStore, type Store } from './stores';
import { accountHolders, createWorkplaces } from './workplaces';
import {
  createOvertime,
  createSharedPhones,
  createWorkRecords,
  type Overtime,
  type SharedPhone,
  type WorkRecord,
} from './workRecords';

/** What several features look at. Records stand under their ids, so that a test can change one of them. */
export interface SharedWorld {
  people: Record<string, Person>;
  companies: Record<string, Company>;
  stores: Record<string, Store>;
  /** Workplaces that nobody runs yet. */
  registeredStores: Record<string, RegisteredStore>;
  /** Under the workplace's and the person's id, as in "101-2001". */
  staff: Record<string, StaffMember>;
  workRecords: Record<string, WorkRecord>;
  overtime: Record<string, Overtime>;
  sharedPhones: Record<string, SharedPhone>;
  payRuns: Record<string, PayRun>;
  /** Digest of each user's passcode for the payroll-transfer service, and the wrong tries since the last right one. */
  passcodes: Record<string, { digest: string; wrongTries: number }>;
  /** The code that verifies a telephone number or an e-mail address. */
  verificationCode: string;
  lastId: number;
}

/** Each feature keeps what only its own endpoints know in a member of its own. */
export interface World extends SharedWorld {
  setUp: WorkplaceData;
  employment: StaffData;
  attendance: AttendanceData;
  schedules: ScheduleData;
  payroll: PayrollData;
  dashboard: DashboardData;
  timeline: TimelineData;
  sales: SalesData;
  expense: ExpenseData;
}

function byId<Row>(rows: readonly Row[], idOf: (row: Row) => string | number): Record<string, Row> {
  const table: Record<string, Row> = {};
  for (const row of rows) table[idOf(row)] = row;
  return table;
}

export const staffKey = (storeId: unknown, userId: unknown) => `${String(storeId)}-${String(userId)}`;

function createSharedWorld(): SharedWorld {
  const workplaces = createWorkplaces();
  const stores = workplaces.map(({ store }) => store);
  const staff = workplaces.flatMap((workplace) => workplace.staff);
  const workRecords = createWorkRecords(stores, staff);
  const paying = stores.filter(({ store_id }) => store_id === 101 || store_id === 201);
  return {
    people: byId([...accountHolders(), ...workplaces.flatMap(({ people }) => people)], ({ user_id }) => user_id),
    companies: byId(
      [
        { id: 12, name: '한빛카페', regNumber: '123-45-67890' },
        { id: 7, name: '다온마트', regNumber: '220-81-00012' },
      ],
      ({ id }) => id,
    ),
    stores: byId(stores, ({ store_id }) => store_id),
    registeredStores: byId(registeredStores, ({ store_db_id }) => store_db_id),
    staff: byId(staff, ({ store_id, user_id }) => staffKey(store_id, user_id)),
    workRecords: byId(workRecords, ({ rolls_id }) => rolls_id),
    overtime: byId(createOvertime(workRecords), ({ rolls_extra_request_id }) => rolls_extra_request_id),
    sharedPhones: byId(createSharedPhones(workRecords), ({ parent_uuid }) => parent_uuid),
    payRuns: byId(createPayRuns(paying), ({ payrollId }) => payrollId),
    passcodes: {},
    verificationCode: '1234',
    lastId: 900_000,
  };
}

export function createWorld(): World {
  const shared = createSharedWorld();
  const own = {
    setUp: createWorkplaceData(shared),
    employment: createStaffData(shared),
    attendance: createAttendanceData(shared),
    schedules: createScheduleData(shared),
    payroll: createPayrollData(shared),
    dashboard: createDashboardData(shared),
    timeline: createTimelineData(shared),
    sales: createSalesData(shared),
    expense: createExpenseData(shared),
  };
  return { ...shared, ...own };
}
