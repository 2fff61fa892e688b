/** The notices that the main back end keeps for a workplace. */
import { unsignedPost, type Id } from '#/api/clients/endpoint';
import { listOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import type { SalesTime } from '../service/records';

export interface NoticePosting {
  contents?: string | null;
  created_at?: SalesTime | null;
  /** Despite its name, a number above 0 marks the notice as new. */
  is_read?: number | null;
}

export const loadPostings = unsignedPost<
  { app_type: number; source_type: number; store_id: Id },
  { postings?: NoticePosting[] | null }
>('/api/v3/notice/loadPostings');

export async function loadNotices(): Promise<NoticePosting[]> {
  const storeId = await currentStoreId();
  return listOf((await loadPostings({ app_type: 1, source_type: 0, store_id: storeId })).postings);
}
