/** People of the main back end, each with the ids that the payroll-transfer service knows them by. */
import type { StaffLink } from '#/api/clients/payrollTransfer';
import type { StaffListItem } from '#/api/clients/staff';

export type LinkedStaff = StaffListItem & Partial<Omit<StaffLink, 'kelvoUserId'>>;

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
