/** Posts, comments and their reader as the screens hold them. */
import type { ReadRole, ServerComment, ServerPost } from '#/api/clients/posts';
import type { UserProfile } from '#/api/clients/user';
import { IMAGE_RESIZE_HOST } from '#/core/configuration';
import { recordsOf, textOf } from '#/core/serverValues';
import { isWebAddress } from '#/platform/webAddress';
import { previewOrLink, type LinkPreview } from './linkPreview';
import { convertCommentText, convertCreatedAt, convertReadName, convertViewPermission } from './postTexts';

export interface TimeLinePost extends Pick<ServerPost, 'indexId' | 'postId' | 'userId' | 'userName' | 'content'> {
  profileImg: string | null;
  /** How old it is, in words. */
  createdAt: string;
  readRoles: ReadRole[];
  /** Who may read it, in words. */
  viewPermissions: string;
  linkData?: LinkPreview;
  imageList: string[];
  title: string | null;
  /** Who has read it, in words. */
  certain: string;
  isChecked: boolean;
  /** How many have answered, in words. */
  comment: string;
  /** True once the reader has unfolded the text. */
  isCollapse: boolean;
}

export interface TimeLineComment extends Pick<ServerComment, 'userId' | 'userName' | 'comment'> {
  postCommentsId: number;
  profileImg: string | null;
  createdAt: string;
}

/** The signed-in user. */
export interface MyProfileData {
  userId: number;
  userName: string;
  profileImage: string | null;
  storeId: string;
  roleId: number;
}

/** A stored picture at its full size. A build without a host for that is given whole addresses by its back end. */
export function convertImage(path: string | null | undefined): string | null {
  if (!path) return null;
  return !IMAGE_RESIZE_HOST && isWebAddress(path) ? path : `https://${IMAGE_RESIZE_HOST}/unsafe/${path}`;
}

export function convertProfileData(profile: UserProfile, storeId: string, roleId: number): MyProfileData {
  const { user_id, username, profile_img } = profile;
  return { userId: user_id, userName: textOf(username), profileImage: convertImage(profile_img), storeId, roleId };
}

export function convertComment(comment: ServerComment): TimeLineComment {
  return {
    postCommentsId: comment.commentId,
    profileImg: convertImage(comment.profileImg),
    userId: comment.userId,
    userName: textOf(comment.userName),
    createdAt: convertCreatedAt(comment.createdAt),
    comment: textOf(comment.comment),
  };
}

export async function convertPost(post: ServerPost): Promise<TimeLinePost> {
  const readRoles = post.readRoles ?? [];
  return {
    indexId: post.indexId,
    postId: post.postId,
    userId: post.userId,
    userName: textOf(post.userName),
    profileImg: convertImage(post.profileImg),
    createdAt: convertCreatedAt(post.createdAt),
    readRoles,
    viewPermissions: convertViewPermission(readRoles),
    title: textOf(post.title) || null,
    content: textOf(post.content),
    imageList: (post.imageUri ?? []).flatMap((path) => convertImage(path) ?? []),
    certain: convertReadName(post.readerName, post.readCount),
    isChecked: Boolean(post.isChecked),
    comment: convertCommentText(post.commentCount),
    isCollapse: false,
    linkData: await previewOrLink(post.linkUri?.[0]),
  };
}

/** The linked pages are fetched together, and anew each time. */
export async function convertData(posts: readonly ServerPost[]): Promise<TimeLinePost[]> {
  return Promise.all(recordsOf(posts).map(convertPost));
}
