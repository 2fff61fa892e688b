/** The promotional banners that the server chooses for a workplace. */
import type { Id } from '#/api/clients/endpoint';
import { request } from '#/api/request';

export interface BannerItem {
  banner_id?: number | null;
  img_url: string;
  link_url?: string | null;
}

/**
 * Ends with a slash, so the names below are appended without one: list for store 7 becomes
 * /api/v3/banner/list/7.
 */
const path = '/api/v3/banner/';

/**
 * listStore alone types its reply, and its data may be null or missing, so callers must turn that
 * into a list.
 */
export const BannerClient = {
  get: (params?: object) => request(path, 'get', params),
  reads: (params?: object) => request(`${path}reads`, 'post', params),
  list: (params?: object) => request(`${path}list`, 'get', params),
  listStore: (storeId: Id, params: { page_type: number }) =>
    request<{ data?: BannerItem[] | null }>(`${path}list/${storeId}`, 'get', params),
};

/** Fails without an alert. */
export const dashboardBanner = (storeId: Id) =>
  request<{ data?: unknown }>(`/api/v3/store/${storeId}/dashboard/banner`, 'get', {}, [], true);
