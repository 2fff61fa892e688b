/*
 * Checks which menu entries a reader gets, and in what order, by author, readers and role. In the
 * table the reader is user 1, so a userId of 2 makes the post another's.
 */
import type { MyProfileData, TimeLinePost } from '#/domain/posts/timeLinePost';
import { POST_MENU, postMenuEntries } from './postMenu';

const { READ_ROLES, EDIT, DELETE, REPORT } = POST_MENU;
const me = { userId: 1 } as MyProfileData;

test.each([
  ['an own post', 1, 'TOTAL', 32, [READ_ROLES, EDIT, DELETE]],
  ['an own hiring post', 1, 'PUBLIC_VONTREL', 4, [EDIT, DELETE]],
  ["another's post, for the owner", 2, 'TOTAL', 6, [DELETE]],
  ["another's post, for a manager with full authority", 2, 'TOTAL', 16, [REPORT]],
  ["another's post, without a role", 2, 'TOTAL', undefined, [REPORT]],
])('the menu of %s', (_case, userId, readRole, roleId, entries) => {
  expect(postMenuEntries({ userId, readRoles: [readRole] } as TimeLinePost, me, roleId)).toEqual(entries);
});

// Two missing ids would compare as equal, so isWrittenBy has to ask for a reader's id first.
test("a post without an author is not a reader's own because neither has an id", () => {
  expect(postMenuEntries({ readRoles: ['TOTAL'] } as TimeLinePost, {} as MyProfileData, 8)).toEqual([REPORT]);
});
