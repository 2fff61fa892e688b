/** Endpoints of the staff's own app, of which this one uses the list of regions. */
import { request } from '#/api/request';
import { signedPost, type Id } from './endpoint';
import type { Region } from './store';

/**
 * `signedPost` runs once, at import, and merely binds the path; a request goes out each time the
 * function it returned is called with a record.
 */
export const loadingLocationService = signedPost<{ country_code: string }, { locationList: Region[] }>(
  '/api/v3/store/loadingLocation',
);

// Offered by the server and used by no screen yet

export const getStoreInfo = (record: object) => request('/api/v3/store/staff/info', 'get', record);
/**
 * Without type arguments the record may be any object and the reply is `unknown`, so a caller has
 * to narrow it before reading a member.
 */
export const storeInfoForStaff = signedPost('/api/v3/staff/info/storeInfoForStaff');
export const joinRequest = signedPost('/api/v3/staff/join/apply');
export const findStoreService = signedPost('/api/v3/staff/join/searchStore');
export const requestModifyRollsService = signedPost('/api/v3/rolls/requestModifyRolls');
/**
 * Calls `request` itself because a `signedPost` function takes the record alone and would have no
 * place for `codes`.
 */
export const getByStaff = (record: object, codes?: number | number[]) =>
  request('/api/v3/schedule/member/byStaff', 'post', record, codes);
export const commuteService = signedPost('/api/v3/rolls/commute');
export const commuteListService = signedPost('/api/v3/rolls/commuteList');
export const minWorkTimeShortList = (storeId: Id) => request(`/api/v3/store/${storeId}/rolls/short`, 'post');
/**
 * `id` names one entry here, where `minWorkTimeShortList` takes a workplace; both are `Id`, so the
 * compiler accepts one in place of the other.
 */
export const checkMinWorkTimeShortItem = (id: Id) => request(`/api/v3/rolls/short/${id}/confirm`, 'get');
export const checkTwoFactor = (storeId: Id) => request(`/api/v3/store/${storeId}/two-factor`, 'get');
export const commuteTwoFactorService = (id: Id, record: object) =>
  request(`/api/v3/rolls/two-factor/${id}/photo`, 'post', record);
/**
 * Goes by the user, unlike `checkTwoFactor`, which goes by the workplace, and posts no record.
 */
export const readTwoFactorInfo = (userId: Id) => request(`/api/v3/user/${userId}/two-factor`, 'post');
