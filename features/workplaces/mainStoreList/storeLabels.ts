/** What a workplace's card and row say about it. */
import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';

/** An invited user has yet to enter the code; HR workplaces ask for none. */
export function statusOf({ module_type, store_id, isinvited }: StoreListItem): { text: string; isUrgent: boolean } {
  const isWaiting = Boolean(store_id) && isinvited === true && ['EXPENSE', 'SALES', 'QUENDRIX'].includes(module_type);
  return { text: isWaiting ? '초대코드 입력필요' : '', isUrgent: isWaiting && module_type === 'EXPENSE' };
}

/** The badge for new inquiries; nothing without one. */
export function inquiriesOf({ notify_count }: StoreListItem): string {
  if (!(notify_count > 0)) return '';
  return `신규문의 : ${notify_count >= 100 ? '99+' : notify_count}`;
}

export function titleOf({ storeGroupId, entrepreneurName, companyRegNumber }: StoreGroupRecord): string {
  if (!storeGroupId) return '기타사업장';
  return `${entrepreneurName || ''}${companyRegNumber ? `(${companyRegNumber})` : ''}`;
}
