import type { Id } from '#/api/clients/endpoint';
import { request } from '#/api/request';

export interface AccountantInvitation {
  link_url: string;
  /** Until when the link works, in epoch milliseconds. */
  due_date: number;
  /** The title and the text of what is shared. */
  invite_message: string;
  detail_message: string;
}

/** Every call makes a new link. */
export const inviteCreate = (storeId: Id) =>
  request<{ resultVO?: AccountantInvitation | null }>(
    `/api/v3/taxAccountant/invite/create/store/${storeId}`,
    'get',
    {},
  );
