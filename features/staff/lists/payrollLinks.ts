/** People of the main back end, each with the ids that the payroll-transfer service knows them by. */
import type { StaffLink } from '#/api/clients/payrollTransfer';
import type { StaffListItem } from '#/api/clients/staff';

export type LinkedStaff = StaffListItem & Partial<Omit<StaffLink, 'kelvoUserId'>>;

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The records of a reply's list. Without a list the reply cannot be shown, and the load that asked for it ends. */
export function recordsOf<Entry>(list: readonly Entry[] | null | undefined): Entry[] {
  if (!Array.isArray(list)) throw new TypeError('The reply has no list');
  return list.filter(isRecord) as Entry[];
}

/**
 * Lays the first link that names the person over the person; without one the person stays as the server sent it.
 * Meant for the few rows on screen: of ten thousand people most are never looked up.
 */
export function withPayrollLink(person: StaffListItem, links: readonly StaffLink[]): LinkedStaff {
  const link = links.find(({ kelvoUserId }) => kelvoUserId === person.user_id);
  if (!link) return person;
  const { isPayrollAdmin, isAssociateZorvelService, storeStaffId, staffInfoId, settingMapperId } = link;
  return { ...person, isPayrollAdmin, isAssociateZorvelService, storeStaffId, staffInfoId, settingMapperId };
}
