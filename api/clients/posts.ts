/** A workplace's timeline: posts, their comments and read marks, and the visits of its public page. */
import { request } from '#/api/request';
import type { Id } from './endpoint';

/** Who may read a post. */
export const READ_ROLE = {
  /** Everybody: a hiring post on the maker's public site. */
  PUBLIC_VONTREL: 'PUBLIC_VONTREL',
  /** All managers; the next three are those with full, intermediate and viewing authority. */
  TOTAL: 'TOTAL',
  ALL: 'ALL',
  MIDDLE: 'MIDDLE',
  READ_ONLY: 'READ_ONLY',
  EMPLOYEE: 'EMPLOYEE',
  /** Hiring posts also show in the staff's app. */
  STAFF_APP_NOTICE: 'STAFF_APP_NOTICE',
} as const;

export type ReadRole = keyof typeof READ_ROLE;

interface Authored {
  userId: number;
  userName: string;
  /** A path on the host that scales pictures. */
  profileImg: string | null;
  /** Epoch milliseconds or a date text. */
  createdAt: number | string;
}

export interface ReadMarks {
  /** One of those who have confirmed reading; `readCount` includes this one. */
  readerName: string | null;
  readCount: number;
  /** The signed-in user is among them. */
  isChecked: boolean;
}

export interface ServerPost extends Authored, ReadMarks {
  /** The post's place in the feed: the next page is asked for with the last one. */
  indexId: number;
  postId: number;
  readRoles: ReadRole[];
  /** Only hiring posts have one. */
  title: string | null;
  content: string;
  linkUri: string[];
  imageUri: string[];
  commentCount: number;
}

export interface ServerComment extends Authored {
  commentId: number;
  comment: string;
}

export interface PostBody {
  title: string;
  content: string;
  readRoles: ReadRole[];
  /** The subtype, such as "jpeg", and Base64 data. A photo that stays as it is has an empty type and no data. */
  images: { imageType: string; imageData?: string }[] | null;
  linkUris: string[] | null;
}

export interface ReadAuthorityItem {
  roleCode: ReadRole;
  roleName: string;
}

export interface ProfileVisitHistory {
  /** Day by day, today last. */
  details: { view: number }[];
  todayView: number;
  totalView: number;
}

type Page<Entry> = { data: { content: Entry[]; last: boolean } };

/** Users are not asked why they report something: the server is always given this. */
export const REPORT_REASON = '신고 사유 테스트';

const posts = (storeId: Id) => `/api/v3/stores/${storeId}/posts`;
const post = (storeId: Id, postId: Id) => `${posts(storeId)}/${postId}`;
const comments = (storeId: Id, postId: Id) => `${post(storeId, postId)}/comments`;

// Posts

export const getContentsList = (storeId: Id, query: { indexId?: Id }) =>
  request<Page<ServerPost>>(`${posts(storeId)}/home`, 'get', query);

export const getContents = (storeId: Id, postId: Id) => request<{ data: ServerPost }>(post(storeId, postId), 'get');

/** The posts of the public profile page, all at once. */
export const getStoreTimeLineList = (storeId: Id) =>
  request<{ data: { content: ServerPost[] } }>(`${posts(storeId)}/notice`, 'get');

export const postContentsRegistration = (storeId: Id, body: PostBody) =>
  request<{ data: ServerPost }>(posts(storeId), 'post', body);

export const putContentsModification = (storeId: Id, postId: Id, body: PostBody) =>
  request<{ data: ServerPost }>(post(storeId, postId), 'put', body);

export const deleteContents = (storeId: Id, postId: Id) => request(post(storeId, postId), 'delete');

export const postReports = (storeId: Id, postId: Id, body: { reason: string }) =>
  request(`${post(storeId, postId)}/reports`, 'post', body);

// Who has read a post, and who may

export const postReadCheck = (storeId: Id, postId: Id) =>
  request<{ data: ReadMarks }>(`${post(storeId, postId)}/reads`, 'post');

export const putReadUnCheck = (storeId: Id, postId: Id) =>
  request<{ data: ReadMarks }>(`${post(storeId, postId)}/reads`, 'put');

export const getViewPermissionList = () =>
  request<{ data: ReadAuthorityItem[] }>('/api/v3/stores/posts/read-authority-items', 'get');

export const postViewPermissionModification = (storeId: Id, postId: Id, body: { readRoles: ReadRole[] }) =>
  request(`${post(storeId, postId)}/read-authority`, 'put', body);

// Comments

export const getCommentList = (storeId: Id, postId: Id, query?: { commentId: Id }) =>
  request<Page<ServerComment>>(comments(storeId, postId), 'get', query);

export const postCommentRegistration = (storeId: Id, postId: Id, body: { comment: string }) =>
  request<{ data: ServerComment & { commentCount: number } }>(comments(storeId, postId), 'post', body);

export const putCommentModification = (storeId: Id, postId: Id, commentId: Id, body: { comment: string }) =>
  request<{ data: { comment: string } }>(`${comments(storeId, postId)}/${commentId}`, 'put', body);

export const deleteComment = (storeId: Id, postId: Id, commentId: Id) =>
  request<{ data: { commentCount: number } }>(`${comments(storeId, postId)}/${commentId}`, 'delete');

export const postCommentReports = (storeId: Id, postId: Id, commentId: Id, body: { reason: string }) =>
  request(`${comments(storeId, postId)}/${commentId}/reports`, 'post', body);

// For the workplace's home

/** How many posts the user has not seen yet. */
export const getNewPostNoti = (query: { storeId: Id }) =>
  request<{ data: number }>('/api/v3/stores/new_post', 'get', query);

export const getStoreWebPageVisitHistory = (storeId: Id) =>
  request<{ data: ProfileVisitHistory }>(`/api/v3/stores/${storeId}/profile/views`, 'get');
