/** Who sees which posts, and how they are written in a reply. */
import type { ReadMarks, ReadRole, ServerComment, ServerPost } from '#/api/clients/posts';
import { fullName } from '../../data/people';
import { refuse, type Call } from '../../endpoint';
import { isOwnerOf, roleOf, storeOf } from '../../lookups';
import type { Comment, Post } from './data';

/**
 * A number, because ids are compared with === against the userId of posts and comments.
 */
export const callerOf = (call: Call) => Number(call.account.userId);

/**
 * A role that is not listed makes its holder an employee in mayRead.
 */
const readRoleOf: Record<number, ReadRole> = {
  16: 'ALL',
  18: 'ALL',
  32: 'MIDDLE',
  34: 'MIDDLE',
  8: 'READ_ONLY',
  10: 'READ_ONLY',
};

/**
 * The author, the owner and anyone at all for a public post pass at once. After that managers and
 * employees are kept apart: role 34 reads posts for TOTAL or MIDDLE, but not one for EMPLOYEE
 * alone.
 */
function mayRead(call: Call, { storeId, userId, readRoles }: Post): boolean {
  if (userId === callerOf(call) || isOwnerOf(call, storeId) || readRoles.includes('PUBLIC_VONTREL')) return true;
  // A caller without a role is looked up as 0, which is not listed, and so counts as an employee.
  const managerRole = readRoleOf[roleOf(call, storeId, callerOf(call)) ?? 0];
  return managerRole ? readRoles.includes('TOTAL') || readRoles.includes(managerRole) : readRoles.includes('EMPLOYEE');
}

/** The newest first. */
export function readablePosts(call: Call, storeId: unknown = call.ids.storeId): Post[] {
  // Posts are compared with the store_id that was found, not with the id as given, which may be
  // text from a path or query.
  const { store_id } = storeOf(call, storeId);
  return Object.values(call.world.timeline.posts)
    .filter((post) => post.storeId === store_id && mayRead(call, post))
    .sort((one, other) => other.postId - one.postId);
}

/** The post that the call's path names. */
export function postOf(call: Call): Post {
  // A post that is missing, hidden from the caller or in another workplace gets the same refusal.
  return (
    readablePosts(call).find(({ postId }) => postId === Number(call.ids.postId)) ??
    refuse(1407, '게시글을 찾을 수 없습니다.')
  );
}

/** Refuses all but the author and the workplace's owner. */
export function demandAuthorOrOwner(call: Call, { userId }: Post | Comment): void {
  // The owner meant is that of the workplace in the path, so routes that use this must have a
  // storeId there.
  if (userId !== callerOf(call) && !isOwnerOf(call, call.ids.storeId)) refuse(1405, '권한이 없습니다.');
}

const pageSize = 10;

/** The rows after the one whose id the caller names. Ids fall from row to row, so that row may be gone by now. */
export function pageAfter<Row>(rows: Row[], idOf: (row: Row) => number, after: string | null) {
  // With ids 30 down to 1 and after at 21, 20 rows remain: 20 to 11 are given and last is false.
  // After 11 the remaining ten come with last true.
  const rest = rows.filter((row) => !after || idOf(row) < Number(after));
  return { rows: rest.slice(0, pageSize), last: rest.length <= pageSize };
}

function authorOf({ world }: Call, userId: number) {
  // The author must still be among the people, or the whole reply fails.
  const person = world.people[userId]!;
  return {
    userId,
    userName: fullName(person),
    profileImg: person.profile_img || (userId === 2001 ? '{web}/shop.jpg' : null),
  };
}

export function readMarksOf(call: Call, { readers }: Post): ReadMarks {
  // The readers' order carries meaning: markRead puts the latest at the end. Without readers the
  // name is null.
  const latest = readers.at(-1);
  return {
    readerName: latest === undefined ? null : authorOf(call, latest).userName,
    readCount: readers.length,
    isChecked: readers.includes(callerOf(call)),
  };
}

export function postView(call: Call, post: Post): ServerPost {
  // The workplace and the list of readers are taken out so that they do not reach the reply;
  // comments are given as a count alone.
  const { storeId: _storeId, readers: _readers, comments, ...shown } = post;
  return {
    ...shown,
    ...authorOf(call, post.userId),
    ...readMarksOf(call, post),
    indexId: post.postId,
    commentCount: comments.length,
  };
}

/**
 * Gives the comment's own fields with the author's name and picture, looked up at each call rather
 * than stored.
 */
export const commentView = (call: Call, comment: Comment): ServerComment => ({
  ...comment,
  ...authorOf(call, comment.userId),
});
