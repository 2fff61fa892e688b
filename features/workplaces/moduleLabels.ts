/*
 * Maps a module type to its label and icon, with one entry for both SALES and QUENDRIX, and an
 * empty label without an icon for an unknown type.
 */
import { StartImages } from '#/ui/startImages';

/** How a module is shown to the user. */
export function moduleOf(moduleType: string) {
  switch (moduleType) {
    case 'HR':
      return { label: '인사/급여', icon: StartImages.itemHr };
    case 'EXPENSE':
      return { label: '재무/회계', icon: StartImages.itemExpense };
    case 'SALES':
    case 'QUENDRIX':
      return { label: '영업관리', icon: StartImages.itemQuendrix };
    default:
      return { label: '', icon: undefined };
  }
}
