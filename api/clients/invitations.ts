/** Invitations by which other people join a workplace as its managers. */
import { request } from '#/api/request';
import type { Id } from './endpoint';

export interface StoreInvitation {
  invitationCodeId: number;
  email: string;
  roleId: number;
  isExpired: boolean;
}

const path = (storeId: Id) => `/api/v3/stores/${storeId}/invitation`;

export const getStoreInvitation = (storeId: Id) => request<{ data: StoreInvitation[] }>(path(storeId), 'get');
export const inviteStoreInvitation = (storeId: Id, record: { email: string; roleId: number }) =>
  request(path(storeId), 'post', record);

/** Sends a pending invitation again. */
export const retryInviteStoreInvitation = (storeId: Id, invitationCodeId: Id) =>
  request(`${path(storeId)}/${invitationCodeId}`, 'put');
export const deleteStoreCode = (storeId: Id, invitationCodeId: Id) =>
  request(`${path(storeId)}/${invitationCodeId}`, 'delete');

/** Joins the signed-in user to the workplace that sent the code. */
export const inviteCodeValidate = (storeId: Id, record: { invitationCode: string }) =>
  request(`${path(storeId)}/validate`, 'post', record);
