/** The user's workplaces by company, put together from the server's list. */
import type { StoreListRow, StoreModule } from '#/api/clients/store';
import { isOwner } from '#/core/roles';
import { textOf } from '#/core/serverValues';

export interface StoreListItem extends StoreListRow {
  /** The group's name, for a module whose workplace has no name yet. */
  fakeStoreName: string;
}

export interface StoreGroupRecord {
  storeList: StoreListItem[];
  storeGroupId?: number | null;
  entrepreneurName: string;
  companyRegNumber: string;
}

/** The HR workplaces of a group. */
export interface PayrollGroupRecord {
  groupId?: number | null;
  storeList: (number | undefined)[];
}

/**
 * What is shown and searched is a text, whatever the server sent. The new field stands first: into a record that has one
 * already, browsers copy the rest several times faster, and there may be thousands of rows before the first one shows.
 */
const itemOf = (row: StoreListRow): StoreListItem => ({
  fakeStoreName: '',
  ...row,
  store_name: textOf(row.store_name),
  store_reg_num: textOf(row.store_reg_num),
});

function groupOf({ store_group_id, store_list }: StoreModule): StoreGroupRecord {
  const storeList = store_list.map(itemOf);
  const first = storeList[0]!;
  const owned = store_group_id ? undefined : storeList.find(({ role_id }) => isOwner(role_id));
  const { store_name } = owned ?? first;
  for (const item of storeList) item.fakeStoreName = store_name;
  return {
    storeList,
    storeGroupId: store_group_id,
    entrepreneurName: first.store_name,
    companyRegNumber: first.store_reg_num,
  };
}

/** Groups without an id come last: first those whose id is null, then those that have none at all. */
const rank = (id: unknown) => (id === undefined ? 2 : id === null ? 1 : 0);

export function byGroupId({ storeGroupId: a }: StoreGroupRecord, { storeGroupId: b }: StoreGroupRecord): number {
  if (rank(a) !== rank(b) || a === b) return rank(a) - rank(b);
  return a! < b! ? -1 : 1;
}

/** Throws for a list that cannot be shown, such as one with a group without rows. */
export function buildStoreGroups(modules: readonly StoreModule[]): StoreGroupRecord[] {
  return modules.map(groupOf).sort(byGroupId);
}

export function buildPayrollGroups(modules: readonly StoreModule[]): PayrollGroupRecord[] {
  return modules.map(({ store_group_id, store_list }) => ({
    groupId: store_group_id,
    storeList: store_list.filter(({ module_type }) => module_type === 'HR').map(({ store_id }) => store_id),
  }));
}
