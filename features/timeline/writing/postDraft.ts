/** A post while it is written, and what the server is sent of it. */
import { READ_ROLE, type PostBody, type ReadRole } from '#/api/clients/posts';
import type { LinkPreview } from '#/domain/posts/linkPreview';
import type { TimeLinePost } from '#/domain/posts/timeLinePost';

export interface PostDraft {
  title: string;
  content: string;
  /** The address of the post's stored photo, or the data address of one just picked. */
  photo?: string;
  linkPreview?: LinkPreview;
  readRoles: ReadRole[];
}

const { TOTAL, ALL, MIDDLE, READ_ONLY, PUBLIC_VONTREL, STAFF_APP_NOTICE } = READ_ROLE;

export function draftOf(post?: TimeLinePost, selectedImage?: string): PostDraft {
  return {
    title: post?.title ?? '',
    content: post?.content ?? '',
    photo: post?.imageList[0] ?? selectedImage,
    linkPreview: post?.linkData,
    readRoles: post?.readRoles ?? [TOTAL, ALL, MIDDLE, READ_ONLY],
  };
}

export const canPost = ({ photo, content }: PostDraft) => photo !== undefined || content.trim() !== '';

/** What a hiring post still lacks, in words for its writer. */
export function hiringComplaint({ title, photo }: PostDraft): string | undefined {
  if (!title) return '제목을 입력해주세요.';
  return photo ? undefined : '사진이 필요한 기능 입니다.';
}

/** An entry without type and data tells the server to keep the photo it has. */
function imageEntry(photo: string): { imageType: string; imageData?: string } {
  const [head, imageType] = /^data:[^/]*\/([^;]*);base64,/.exec(photo) ?? [];
  return head && imageType ? { imageType, imageData: photo.slice(head.length) } : { imageType: '' };
}

export function postBodyOf({ title, content, photo, linkPreview, readRoles }: PostDraft, isHiring: boolean): PostBody {
  return {
    title,
    content,
    readRoles: isHiring ? [PUBLIC_VONTREL, STAFF_APP_NOTICE] : readRoles,
    images: photo ? [imageEntry(photo)] : null,
    linkUris: linkPreview ? [linkPreview.url] : null,
  };
}

const addressLike = /[-a-zA-Z0-9@:%_+.~#?&/=]{2,256}\.[a-z]{2,4}\b(\/[-a-zA-Z0-9@:%_+.~#?&/=]*)?/;

/** The first address in a text, looked for each time a word has been ended. */
export function typedLink(text: string): string | undefined {
  const token = /[ \n]$/.test(text) ? addressLike.exec(text)?.[0] : undefined;
  if (token === undefined || /^http/i.test(token)) return token;
  return /^www/i.test(token) ? `https://${token}` : `https://www.${token}`;
}
