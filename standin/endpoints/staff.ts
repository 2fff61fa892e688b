/** The staff of a workplace: lists, profiles, terms of employment and annual leave. */
import type {
  EmploymentDetailRecord,
  EmploymentHistoryItem,
  EmploymentTermsRequest,
  StaffFluctuationStat,
  StaffListItem,
  StaffProfileRecord,
  WorkLogPermissionEntry,
} from '#/api/clients/staff';
import { minutesOf, month } from '../data/calendar';
import { fullName } from '../data/people';
import { employed, payLink, retired, salaryTypes, type StaffMember } from '../data/staff';
import { refuse, signed, unsigned, type Call } from '../endpoint';
import { managedStore, memberOf, roleOf, staffOf, storeOf } from '../lookups';

function listItem(call: Call, member: StaffMember): StaffListItem {
  const person = call.world.people[member.user_id]!;
  const { user_id, department, rank, employment_type, position, status } = member;
  return {
    user_id,
    user_name: fullName(person),
    profile_img: person.profile_img,
    department,
    rank,
    employment_type,
    position,
    role_id: roleOf(call, member.store_id, user_id) ?? 0,
    status,
  };
}

const isListed = ({ status }: StaffMember, type: number): boolean =>
  type === 3 ? status !== employed && status !== retired : status === (type === 2 ? retired : employed);

function profileVO(call: Call): StaffProfileRecord {
  const member = memberOf(call, call.body.store_id, call.body.user_id);
  const { position, wage, schedules, is_on_off } = member;
  const minutes = schedules.reduce((sum, { workMin }) => sum + workMin, 0);
  return {
    ...call.world.people[member.user_id]!,
    is_on_off,
    join_date: member.join_date,
    position,
    salary: position === 3 ? Math.floor(wage / 12) : wage,
    contract_days: schedules.length,
    contract_hours: schedules.length ? minutes / 60 / schedules.length : 0,
  };
}

/** Nobody has terms of employment before somebody has entered them. */
function employmentOf(call: Call): StaffMember {
  const member = memberOf(call, call.query.get('store_id'), call.query.get('employment_user_id'));
  return member.employment_type ? member : refuse(7007, '고용정보가 없습니다.');
}

function employmentDetail({ wage, schedules, ...member }: StaffMember): EmploymentDetailRecord {
  const wageFor = (position: number) => (member.position === position ? wage : 0);
  const { employment_type, position, department, rank, probation_period, contract_period, apply_date, join_date } =
    member;
  return {
    salary: {
      employment_type,
      position,
      hourWage: wageFor(1),
      dailyWage: wageFor(2),
      annualWage: wageFor(3),
      department,
      rank,
      probation_period,
      contract_period,
      apply_date,
      join_date,
      break_time_id: 0,
    },
    salary_schedules: schedules,
    break_time: { break_time: 30, unit_time: 4 },
  };
}

function employmentHistory(call: Call): EmploymentHistoryItem[] {
  const { store_id, join_date, retire_date, rank, contract_id } = employmentOf(call);
  const { store_name, detail_address } = storeOf(call, store_id);
  const current = { company_name: store_name, company_address: detail_address, rank, contract_id };
  return [{ start_date: join_date, join_date, end_date: retire_date, resign_date: retire_date, ...current }];
}

/** People counted month by month, as their days of joining and leaving tell. */
function fluctuation(call: Call): StaffFluctuationStat[] {
  const staff = staffOf(call, call.ids.storeId).filter(({ status }) => status === employed || status === retired);
  const monthOf = (date: string | null) => date?.slice(0, 7) ?? '9999';
  return [-3, -2, -1, 0].map((ago) => {
    const index_datename = month(ago);
    return {
      index_datename,
      staff_total_count: staff.filter(
        ({ join_date, retire_date }) => monthOf(join_date) < index_datename && monthOf(retire_date) >= index_datename,
      ).length,
      staff_join_count: staff.filter(({ join_date }) => monthOf(join_date) === index_datename).length,
      staff_resign_count: staff.filter(({ retire_date }) => monthOf(retire_date) === index_datename).length,
    };
  });
}

/** Saves the terms; somebody who is joining is hired once they are confirmed. */
function saveTerms(call: Call): { salary_id: number } {
  const body: EmploymentTermsRequest = call.body;
  managedStore(call, body.store_id);
  const member = memberOf(call, body.store_id, body.user_id);
  if (!(Number(body.wage) >= 0) || !Array.isArray(body.salarySchedules)) refuse(7001, '고용정보를 확인해주세요.');
  const { department, rank, employment_type, position } = body;
  Object.assign(member, {
    department,
    rank,
    employment_type,
    position,
    wage: Number(body.wage),
    apply_date: body.apply_date,
    join_date: String(body.join_date).slice(0, 10),
    probation_period: Number(body.probation_period),
    contract_period: Number(body.contract_period),
    schedules: body.salarySchedules.map(({ breakTime, ...schedule }) => ({
      ...schedule,
      workMin: minutesOf(schedule.endTime) - minutesOf(schedule.startTime) - (breakTime || 0),
    })),
  });
  member.pay ??= payLink(member);
  member.pay.contract.salaryType = salaryTypes[member.position] ?? 'UNDEFINED';
  const salary_id = ++call.world.lastId;
  call.world.employment.salaries[salary_id] = body;
  return { salary_id };
}

function permissionEntry(call: Call, member: StaffMember): WorkLogPermissionEntry {
  const { user_name, profile_img, position = 0 } = listItem(call, member);
  const { user_id, status, commute_open, store_id } = member;
  return { user_id, user_name, profile_img, position, status, commute_open, store_id };
}

function changeLeave(call: Call): void {
  managedStore(call, call.ids.storeId);
  const count = Number(call.body.total_count);
  if (!(count >= 0)) refuse(7101, '연차 개수를 확인해주세요.');
  const { leave } = memberOf(call, call.ids.storeId, call.ids.staffId);
  Object.assign(leave, { use_type: leave.use_type || 1, total_count: count, now_count: count });
}

const path = '/api/v3/owner/manageStaff';
const leavePath = '/v1/schedule/stores/:storeId/staffs/:staffId/annual-leave';

export const staffEndpoints = [
  unsigned('POST', `${path}/getStaffList`, (call) => {
    const { service_type, store_id } = storeOf(call, call.body.store_id);
    const listed = staffOf(call, store_id).filter((member) => isListed(member, Number(call.body.type)));
    return { staffList: listed.map((member) => listItem(call, member)), service_type };
  }),
  signed('GET', `${path}/getRollsStatList/:storeId`, (call) => {
    storeOf(call, call.ids.storeId);
    return { data: { staffStatVO: fluctuation(call), staff_stat_standard_time: Date.now() } };
  }),
  unsigned('POST', `${path}/getStaffInfoOne`, (call) => ({ profileVO: profileVO(call) })),
  unsigned('POST', `${path}/getRetirementStaff`, (call) => ({ profileVO: profileVO(call) })),
  signed('GET', `${path}/employment`, (call) => ({ employmentDetailVO: employmentDetail(employmentOf(call)) })),
  signed('GET', `${path}/employments`, (call) => ({ employments: employmentHistory(call) })),
  unsigned('POST', `${path}/update-salary`, saveTerms),
  signed('POST', `${path}/confirmSalary`, (call) => {
    managedStore(call, call.body.store_id);
    const member = memberOf(call, call.body.store_id, call.body.staff_id);
    if (member.status !== retired) member.status = employed;
  }),
  unsigned('POST', `${path}/pushSetting`, (call) => {
    managedStore(call, call.body.store_id);
    memberOf(call, call.body.store_id, call.body.staff_id).is_on_off = Number(call.body.is_on_off);
  }),
  unsigned('POST', `${path}/getCommuteOpenStatusList`, (call) => {
    const staff = staffOf(call, storeOf(call, call.body.store_id).store_id);
    const listed = staff.filter(({ status }) => status !== retired);
    return { commute_open_status_list: listed.map((member) => permissionEntry(call, member)) };
  }),
  unsigned('POST', `${path}/getCommuteOpenSetting`, (call) => {
    managedStore(call, call.body.store_id);
    for (const { user_id, commute_open } of call.body.commuteOpenSettingVOS) {
      memberOf(call, call.body.store_id, user_id).commute_open = commute_open;
    }
  }),
  signed('GET', leavePath, (call) => ({
    data: { vested_year: new Date().getFullYear(), ...memberOf(call, call.ids.storeId, call.ids.staffId).leave },
  })),
  signed('POST', `${leavePath}/:year`, changeLeave),
  signed('PUT', `${leavePath}/:year`, changeLeave),
];
