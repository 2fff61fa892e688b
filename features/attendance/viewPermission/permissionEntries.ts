/** Who may see their own work log. The switch for the whole staff also covers people whom the list does not show. */
import type { WorkLogPermissionChange, WorkLogPermissionEntry } from '#/api/clients/staff';
import { strings } from '#/core/texts/strings';
import { getPayTypeText } from '#/domain/staff/positionName';

type Entries = readonly WorkLogPermissionEntry[];

const employed = 3;
const flag = (isOn: boolean) => (isOn ? 1 : 0);

export const isOpen = (entry: WorkLogPermissionEntry) => entry.commute_open === 1;
export const areAllOpen = (entries: Entries) => entries.every(isOpen);

export const withOneFlipped = (entries: Entries, userId: number) =>
  entries.map((entry) => (entry.user_id === userId ? { ...entry, commute_open: flag(!isOpen(entry)) } : entry));

export function withAllFlipped(entries: Entries) {
  const commute_open = flag(!areAllOpen(entries));
  return entries.map((entry) => ({ ...entry, commute_open }));
}

/** By how they are paid. Where nobody has a pay basis, the one group needs no title. */
export function groupByPayBasis(entries: Entries): { key: string; title?: string; data: WorkLogPermissionEntry[] }[] {
  const listed = entries.filter(({ status }) => status === employed);
  const groups = [...[3, 2, 1].map(getPayTypeText), '']
    .map((payType) => ({ payType, data: listed.filter(({ position }) => getPayTypeText(position) === payType) }))
    .filter(({ data }) => data.length > 0);
  return groups.map(({ payType, data }) => ({
    key: payType || 'unclassified',
    title: payType || groups.length > 1 ? `${payType || strings.noPosition} (${data.length})` : undefined,
    data,
  }));
}

export function permissionChange(entries: Entries, storeId: string): WorkLogPermissionChange {
  const all = flag(areAllOpen(entries));
  return {
    all_flag: all,
    all_flag_use: all,
    commuteOpenSettingVOS: entries.map((entry) => ({
      commute_open: flag(isOpen(entry)),
      store_id: entry.store_id,
      user_id: entry.user_id,
    })),
    store_id: storeId,
  };
}
