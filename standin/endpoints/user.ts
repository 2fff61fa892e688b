/*
 * Answers calls about people: the caller's profile, a staff member's personal form, a role at a
 * workplace, and the steps of verification. Profile and form both come from world.people, the
 * first by the signed-in account and the second by the user id in the body, after a membership
 * lookup. Calls with an empty handler just succeed and change nothing. Of the verification steps
 * only verifyCode can refuse, and it keeps no record of success, so the steps after it do not
 * depend on it.
 */
import type { StaffPersonalForm, UserProfile } from '#/api/clients/user';
import { countries } from '../data/geography';
import { refuse, signed, unsigned, type Call } from '../endpoint';
import { staffKey } from '../data/world';
import { memberOf, roleOf } from '../lookups';

function profileVO({ world, account }: Call): UserProfile {
  return world.people[account.userId]!;
}

function personalForm(call: Call): StaffPersonalForm {
  // The result is not used; the lookup stands first so that a refusal there stops the form from
  // being returned.
  memberOf(call, call.body.store_id, call.body.user_id);
  return call.world.people[call.body.user_id]!;
}

/** Somebody who does not work there yet, or no longer, has no role: 0, as in the lists of staff. */
function roleId(call: Call): number {
  const { storeId, userId } = call.ids;
  // A staff entry can exist without a role, and this tells that case (0) from a pair of ids that
  // is not known at all, which is refused with 1406.
  const isKnown = staffKey(storeId, userId) in call.world.staff;
  return roleOf(call, storeId, userId) ?? (isKnown ? 0 : refuse(1406, '사용자를 찾을 수 없습니다.'));
}

export const userEndpoints = [
  signed('GET', '/api/v3/user/getProfile', (call) => ({ profileVO: profileVO(call) })),
  signed('GET', '/api/v3/user/:userId/stores/:storeId/role', (call) => ({ data: roleId(call) })),
  signed('POST', '/api/v3/user/profile', (call) => ({ userProfileFormDto: personalForm(call) })),
  unsigned('GET', '/api/v3/user/getGlobalInfo', () => ({ countryInfo: countries })),
  unsigned('POST', '/api/v3/user/updatePushToken', () => {}),
  signed('POST', '/api/v3/user/intro/inquiry', () => {}),
  signed('POST', '/api/v3/appLog/insertLog', () => {}),

  unsigned('POST', '/api/v3/verification/send/verificationCode', () => {}),
  unsigned('POST', '/api/v3/verification/verifyCode', ({ body, world }) => {
    if (body.code !== world.verificationCode) refuse(1301, '인증번호가 일치하지 않습니다.');
  }),
  unsigned('POST', '/api/v3/verification/confirmId', () => {}),
  unsigned('POST', '/api/v3/verification/changeId', () => {}),
];
