/** What a reader may do with a post. */
import { READ_ROLE, type ReadRole } from '#/api/clients/posts';
import { isOwner } from '#/core/roles';
import { convertViewPermission } from '#/domain/posts/postTexts';
import type { MyProfileData, TimeLinePost } from '#/domain/posts/timeLinePost';

export const POST_MENU = { READ_ROLES: 1, EDIT: 2, DELETE: 3, REPORT: 4 } as const;

export type PostMenuEntry = (typeof POST_MENU)[keyof typeof POST_MENU];

/** Said after a report, of a comment too. */
export const reportedText = '게시글을 신고 하였습니다.';

export const isPublic = (readRoles: readonly ReadRole[]) => readRoles.includes(READ_ROLE.PUBLIC_VONTREL);

export const isWrittenBy = (written: { userId: number } | undefined, reader: MyProfileData | undefined) =>
  Boolean(reader?.userId) && written?.userId === reader?.userId;

export function postMenuEntries(post?: TimeLinePost, reader?: MyProfileData, roleId?: number): PostMenuEntry[] {
  const { READ_ROLES, EDIT, DELETE, REPORT } = POST_MENU;
  if (!post || !reader) return [REPORT];
  if (isWrittenBy(post, reader)) return isPublic(post.readRoles) ? [EDIT, DELETE] : [READ_ROLES, EDIT, DELETE];
  return isOwner(roleId) ? [DELETE] : [REPORT];
}

/** The members of a post that change with its readers. */
export const readableBy = (readRoles: ReadRole[]) => ({ readRoles, viewPermissions: convertViewPermission(readRoles) });
