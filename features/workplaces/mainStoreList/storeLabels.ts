/** What a workplace's card and row say about it. */
import { ImageAssets } from '#/ui/images';
import type { StoreGroupRecord, StoreListItem } from '#/state/storeGroups';

export function moduleOf({ module_type }: Pick<StoreListItem, 'module_type'>) {
  switch (module_type) {
    case 'HR':
      return { label: '인사/급여', icon: ImageAssets.itemHr };
    case 'EXPENSE':
      return { label: '재무/회계', icon: ImageAssets.itemExpense };
    case 'SALES':
    case 'QUENDRIX':
      return { label: '영업관리', icon: ImageAssets.itemQuendrix };
    default:
      return { label: '', icon: undefined };
  }
}

/** An invited user has yet to enter the code; HR workplaces ask for none. */
export function statusOf({ module_type, store_id, isinvited }: StoreListItem): { text: string; isUrgent: boolean } {
  const isWaiting = Boolean(store_id) && isinvited === true && ['EXPENSE', 'SALES', 'QUENDRIX'].includes(module_type);
  return { text: isWaiting ? '초대코드 입력필요' : '', isUrgent: isWaiting && module_type === 'EXPENSE' };
}

/** The badge for new inquiries; nothing without one. */
export function inquiriesOf({ notify_count }: StoreListItem): string {
  if (!notify_count) return '';
  return `신규문의 : ${notify_count >= 100 ? '99+' : notify_count}`;
}

export function titleOf({ storeGroupId, entrepreneurName, companyRegNumber }: StoreGroupRecord): string {
  if (!storeGroupId) return '기타사업장';
  return `${entrepreneurName || ''}${companyRegNumber ? `(${companyRegNumber})` : ''}`;
}
