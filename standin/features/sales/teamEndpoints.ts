/** The sales staff and their invitations. */
import type { SalesUserRecord } from '#/features/sales/service/records';
import { refuse, signed, type Call } from '../../endpoint';
import { isOwnerOf } from '../../lookups';
import { nameOf, type SalesBook, type SalesUser } from './book';
import { bookOf, salesPath } from './lookups';

/**
 * The picture goes out under two spellings, which have to carry the same value.
 */
function userRecord(user: SalesUser): SalesUserRecord {
  const { userId, email, invitationId, firstName, lastName, picture } = user;
  return {
    userId,
    email,
    invitationId,
    invitationStatus: user.isPending ? 'PENDING' : 'ACCEPTED',
    userName: { firstName, lastName, name: nameOf(user) },
    profile_img: picture,
    profileImg: picture,
  };
}

/**
 * The book is looked up first, so a store that cannot be found is refused as such before ownership
 * is asked about.
 */
function ownBook(call: Call): SalesBook {
  const book = bookOf(call);
  return isOwnerOf(call, call.ids.salesStoreId) ? book : refuse(4403, '권한이 없습니다.');
}

/**
 * Serves users and invitations alike, as an invited person is already a row among the users. The
 * id is also taken off each lead, which would otherwise stay assigned to somebody who is gone.
 */
function remove(call: Call, isMeant: (user: SalesUser) => boolean): void {
  const book = ownBook(call);
  const gone = book.users.find(isMeant) ?? refuse(4404, '팀원을 찾을 수 없습니다.');
  book.users = book.users.filter((user) => user !== gone);
  for (const lead of book.leads) lead.userIds = lead.userIds.filter((id) => id !== gone.userId);
}

/**
 * An invitation can be withdrawn only while it is pending, whereas removal by user id takes a row
 * in either state.
 */
export const teamEndpoints = [
  signed('GET', `${salesPath}/users`, (call) => ({ response: bookOf(call).users.map(userRecord) })),
  signed('POST', `${salesPath}/invitation`, (call) => {
    const { users } = ownBook(call);
    const { email } = call.body;
    if (!/^\S+@\S+\.\S+$/.test(email ?? '')) refuse(4412, '이메일 주소를 확인해주세요.');
    // Draws two numbers in turn: after 900 the user gets 901 and the invitation 902.
    const ids = { userId: ++call.world.lastId, invitationId: ++call.world.lastId };
    users.push({ ...ids, firstName: '', lastName: '', email, picture: '', isPending: true });
  }),
  signed('DELETE', `${salesPath}/users/:userId`, (call) =>
    remove(call, ({ userId }) => userId === Number(call.ids.userId)),
  ),
  signed('DELETE', `${salesPath}/invitation/:invitationId`, (call) =>
    remove(call, ({ invitationId, isPending }) => isPending && invitationId === Number(call.ids.invitationId)),
  ),
];
