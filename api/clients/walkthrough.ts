/** The steps of a workplace's set-up. */
import { request } from '#/api/request';
import type { Id } from './endpoint';

/** Whether each step is done, under `step1` to `step4`; there may be other keys. */
export type WalkThroughStatus = Record<string, unknown>;

export const getWalkthroughStatus = (params: { storeId: Id | undefined }, silent = false) =>
  request<{ status?: WalkThroughStatus | null }>('/api/v3/store/walkthrough/status', 'post', params, [], silent);
