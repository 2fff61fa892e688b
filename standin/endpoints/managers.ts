/** The people who manage a workplace, and the invitations that bring in more of them. */
import type { StoreManager } from '#/api/clients/managers';
import { fullName } from '../data/people';
import type { Store } from '../data/stores';
import { refuse, signed, unsigned, type Call } from '../endpoint';
import { isOwnerOf, managedStore, storeOf } from '../lookups';

/**
 * Picks the holders of the given roles. In the café, 4 yields 1001, 32 yields 2001 and 8 yields
 * 2002, while the list for 16 and 18 stays empty.
 */
function managersOf({ world }: Call, store: Store, roleIds: readonly number[]): StoreManager[] {
  return Object.entries(store.roles)
    .filter(([, role_id]) => roleIds.includes(role_id))
    .map(([userId, role_id]) => {
      // Every role holder must have a person record; without one, reading the fields on the next
      // line throws.
      const person = world.people[userId]!;
      const { profile_img, email, user_id } = person;
      return { profile_img, user_name: fullName(person), email, role_id, user_id };
    });
}

/**
 * A missing id becomes NaN, which equals no number, and so ends in the refusal as well.
 */
function invitationOf(store: Store, id: string | undefined) {
  const found = store.invitations.find(({ invitationCodeId }) => invitationCodeId === Number(id));
  return found ?? refuse(1411, '초대 내역을 찾을 수 없습니다.');
}

function invite(call: Call): void {
  const store = managedStore(call, call.ids.storeId);
  const { email, roleId } = call.body;
  if (!/^\S+@\S+\.\S+$/.test(email ?? '')) refuse(1412, '이메일 주소를 확인해주세요.');
  store.invitations.push({ invitationCodeId: ++call.world.lastId, email, roleId, isExpired: false });
}

/** Every invitation has the code that the mail to the invited person would carry. */
const invitationCode = 'KELVO1';

function join(call: Call): void {
  const { world, account, ids, body } = call;
  // Read straight from the world and not through `managedStore`, as the caller may have no role
  // here yet.
  const store = world.stores[String(ids.storeId)];
  const invitation = store?.invitations.find(({ email }) => email === world.people[account.userId]!.email);
  // An unknown store, no invitation for this address, an expired one and a wrong code all get the
  // same refusal. Past this point both store and invitation exist, which the `!` below relies on.
  if (!invitation || invitation.isExpired || body.invitationCode !== invitationCode) {
    refuse(1414, '초대코드를 확인해주세요.');
  }
  // The role comes from the invitation, which is then removed, so it works once. Account 1001
  // joins 303 this way with role 16.
  store!.roles[account.userId] = invitation.roleId;
  store!.invitations = store!.invitations.filter((other) => other !== invitation);
}

const path = '/api/v3/stores/:storeId/invitation';

export const managerEndpoints = [
  unsigned('POST', '/api/v3/owner/auth/getStoreManager', (call) => {
    const store = storeOf(call, call.body.store_id);
    return {
      owner_manager: managersOf(call, store, [4, 6]),
      full_manager: managersOf(call, store, [16, 18]),
      mid_manager: managersOf(call, store, [32, 34]),
      look_manager: managersOf(call, store, [8, 10]),
    };
  }),
  unsigned('POST', '/api/v3/owner/auth/removeManager', (call) => {
    const store = managedStore(call, call.body.store_id);
    if (!isOwnerOf(call, store.store_id)) refuse(1405, '권한이 없습니다.');
    // The account's id is text while the body may hold a number; without the conversion 1001 would
    // not equal '1001' and owners could remove themselves.
    if (String(call.body.user_id) === call.account.userId) refuse(1415, '본인은 삭제할 수 없습니다.');
    delete store.roles[call.body.user_id];
  }),
  signed('GET', path, (call) => ({ data: storeOf(call, call.ids.storeId).invitations })),
  signed('POST', path, invite),
  signed('POST', `${path}/validate`, join),
  signed('PUT', `${path}/:id`, (call) => {
    // Renewing changes the invitation in place, so an expired one can be used to join again under
    // the same id.
    invitationOf(managedStore(call, call.ids.storeId), call.ids.id).isExpired = false;
  }),
  signed('DELETE', `${path}/:id`, (call) => {
    const store = managedStore(call, call.ids.storeId);
    // Looked up first so that an unknown id is refused; the filter alone would pass over it
    // silently.
    const withdrawn = invitationOf(store, call.ids.id);
    store.invitations = store.invitations.filter((invitation) => invitation !== withdrawn);
  }),
];
