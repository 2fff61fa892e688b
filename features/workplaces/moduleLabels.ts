import { ImageAssets } from '#/ui/images';

/** How a module is shown to the user. */
export function moduleOf(moduleType: string) {
  switch (moduleType) {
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
