/** How far the fetching of invoices from the tax portal has come. */
import type { TaxPortalSyncProgress } from '../service/home';

type Progress = Partial<TaxPortalSyncProgress> | null | undefined;

const dealtWith = (progress: Progress) => (progress?.completeCount ?? 0) + (progress?.failCount ?? 0);

export function isSyncRunning(progress: Progress): boolean {
  const total = progress?.totalCount ?? 0;
  return total > 0 && total !== dealtWith(progress);
}

/** In whole percent. There is none to show unless a sync runs and has fetched its first invoice. */
export function syncPercentage(progress: Progress): number | undefined {
  if (!isSyncRunning(progress) || !progress?.completeCount || !progress.totalCount) return undefined;
  return Math.round((100 * dealtWith(progress)) / progress.totalCount);
}
