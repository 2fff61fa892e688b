import { unsignedPost, type Id } from '#/api/clients/endpoint';

/** Has the server build a spreadsheet of a period, and tells where to fetch it. */
export const exportDownload = unsignedPost<
  { start_time: number; end_time: number; store_ids: Id[]; excel_service_type: 1 },
  { download_url: string }
>('/api/v3/export/download');
