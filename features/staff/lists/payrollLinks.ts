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
 * Lays each person's link over the person; where several links name the same user the first one counts. A person
 * without a link stays as the server sent it.
 */
export function mergePayrollLinks(people: readonly StaffListItem[], links: readonly StaffLink[]): LinkedStaff[] {
  const linkByUser = new Map<number, StaffLink>();
  for (const link of links) {
    if (!linkByUser.has(link.kelvoUserId)) linkByUser.set(link.kelvoUserId, link);
  }
  return people.map((person) => {
    const link = linkByUser.get(person.user_id);
    if (!link) return person;
    const { isPayrollAdmin, isAssociateZorvelService, storeStaffId, staffInfoId, settingMapperId } = link;
    return { ...person, isPayrollAdmin, isAssociateZorvelService, storeStaffId, staffInfoId, settingMapperId };
  });
}
