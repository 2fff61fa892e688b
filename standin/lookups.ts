/** How endpoints find what a call is about, and refuse what the caller may not see or do. */
import type { Call } from './endpoint';
import { refuse } from './endpoint';
import type { PayRun } from './data/payRuns';
import { employed, type PayLink, type StaffMember } from './data/staff';
import { storeIdOf, type Store } from './data/stores';
import { staffKey } from './data/world';

const ownerRoles = [4, 6];
const mayEdit = [...ownerRoles, 16, 18, 32, 34];
/** What people have who only work in a workplace. */
const staffRole = 2;

export function roleOf({ world }: Call, storeId: unknown, userId: unknown): number | undefined {
  const managerRole = world.stores[String(storeId)]?.roles[String(userId)];
  return managerRole ?? (world.staff[staffKey(storeId, userId)]?.status === employed ? staffRole : undefined);
}

/** A workplace that the caller belongs to. */
export function storeOf(call: Call, storeId: unknown): Store {
  const store = call.world.stores[String(storeId)];
  if (!store || roleOf(call, storeId, call.account.userId) === undefined) refuse(1404, '사업장을 찾을 수 없습니다.');
  return store;
}

export const mayManage = (call: Call, storeId: unknown) =>
  mayEdit.includes(roleOf(call, storeId, call.account.userId)!);

/** A workplace whose staff and settings the caller may change. */
export function managedStore(call: Call, storeId: unknown): Store {
  const store = storeOf(call, storeId);
  if (!mayManage(call, storeId)) refuse(1405, '권한이 없습니다.');
  return store;
}

export function isOwnerOf(call: Call, storeId: unknown): boolean {
  return ownerRoles.includes(roleOf(call, storeId, call.account.userId) ?? 0);
}

export function staffOf({ world }: Pick<Call, 'world'>, storeId: unknown): StaffMember[] {
  return Object.values(world.staff).filter(({ store_id }) => store_id === Number(storeId));
}

export function memberOf(call: Call, storeId: unknown, userId: unknown): StaffMember {
  storeOf(call, storeId);
  return call.world.staff[staffKey(storeId, userId)] ?? refuse(1406, '직원을 찾을 수 없습니다.');
}

// The payroll-transfer service has ids of its own

export const storeOfPayroll = (call: Call, payrollStoreId: string) => storeOf(call, storeIdOf(payrollStoreId));

/** The pay run that the call's path names. */
export function payRunOf(call: Call, findStore = storeOf): PayRun {
  const run = call.world.payRuns[String(call.ids.payrollId)] ?? refuse(3404, '프로젝트를 찾을 수 없습니다.');
  findStore(call, run.store_id);
  return run;
}

/** The same, for a change by the caller. */
export const managedPayRun = (call: Call) => payRunOf(call, managedStore);

const linkIds = ['storeStaffId', 'staffInfoId', 'settingMapperId'] as const;

/** How the service knows the member of staff whom the call's path names by one of these ids. */
export function payLinkOf(call: Call, findStore = storeOf): PayLink {
  const isNamed = (pay: PayLink) => linkIds.some((name) => call.ids[name] === String(pay[name]));
  const member = Object.values(call.world.staff).find(({ pay }) => pay && isNamed(pay));
  if (!member?.pay) refuse(3406, '직원을 찾을 수 없습니다.');
  findStore(call, member.store_id);
  return member.pay;
}

/** The same, for a change by the caller. */
export const managedPayLink = (call: Call) => payLinkOf(call, managedStore);
