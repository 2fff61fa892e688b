import { useState } from 'react';
import { getZorvelUserId, type StaffLink } from '#/api/clients/payrollTransfer';
import { getStaffList, type StaffListItem } from '#/api/clients/staff';
import { isManagerRole } from '#/core/roles';
import { openScene } from '#/core/scenes';
import { recordsOf } from '#/core/serverValues';
import { sortByName } from '#/domain/staff/sortByName';
import { tell } from '#/ui/alerts';
import { findByName } from './listedPeople';
import { withPayrollLink, type LinkedStaff } from './payrollLinks';
import { useStaffLoad } from './useStaffLoad';

type People = readonly StaffListItem[];

interface LoadedPeople {
  storeId: string;
  everybody: People;
  links: readonly StaffLink[];
}

export type SearchableList = 'working' | 'retired';

/** Thousands of names take a moment to sort: the next call is on its way by then. */
async function sortWhileWaiting(staffList: StaffListItem[]): Promise<StaffListItem[]> {
  await new Promise((resolve) => setTimeout(resolve, 0));
  return sortByName(recordsOf(staffList));
}

async function loadPeople(storeId: string, list: SearchableList): Promise<LoadedPeople> {
  const { staffList } = await getStaffList({ type: list === 'working' ? 1 : 2, store_id: storeId });
  const [everybody, { response }] = await Promise.all([sortWhileWaiting(staffList), getZorvelUserId(storeId)]);
  return { storeId, everybody, links: recordsOf(response?.storeStaffInfos) };
}

export const isManager = (person: LinkedStaff) => isManagerRole(person.role_id);

/** The staff detail asks the payroll-transfer service for the person, so it opens only for people linked to it. */
function openStaffInfo(person: LinkedStaff, storeId: string, list: SearchableList): void {
  if (!person.storeStaffId) return void tell('storeStaffId is not Exist');
  const isWorking = list === 'working';
  openScene('staffInfo', {
    staff_id: person.user_id,
    store_id: storeId,
    isNewStaff: false,
    storeStaffId: person.storeStaffId,
    staffInfoId: person.staffInfoId,
    settingMapperId: person.settingMapperId,
    isPayOwner: isWorking && person.isPayrollAdmin === true,
    employmentType: person.employment_type,
    isManager: isWorking && isManager(person),
    fromRetirementPage: !isWorking,
  });
}

/** People in employment, or those who have left: in the order of their names, to be searched and opened. */
export function useSearchablePeople(list: SearchableList) {
  const { people: loaded, ...load } = useStaffLoad((storeId) => loadPeople(storeId, list));
  const [search, setSearch] = useState<{ among: People; found: People }>();

  const everybody = loaded?.everybody;
  // A search holds for the people it was made among: after the next load everybody is shown again.
  const shown = search && search.among === everybody ? search.found : everybody;

  return {
    ...load,
    people: shown,
    linked: (person: StaffListItem): LinkedStaff => withPayrollLink(person, loaded?.links ?? []),
    search: (text: string) => everybody && setSearch({ among: everybody, found: findByName(everybody, text) }),
    open: (person: LinkedStaff) => loaded && openStaffInfo(person, loaded.storeId, list),
  };
}
