import type { ReadRole } from '#/api/clients/posts';
import type { SharedWorld } from '../../data/world';
import { seedPosts } from './seed';

export interface Comment {
  commentId: number;
  userId: number;
  createdAt: number;
  comment: string;
}

export interface Post {
  /** Grows with time, so it is the post's place in the feed too. */
  postId: number;
  storeId: number;
  userId: number;
  createdAt: number;
  readRoles: ReadRole[];
  title: string;
  content: string;
  linkUri: string[];
  imageUri: string[];
  /** Who has confirmed reading it, the latest last. */
  readers: number[];
  /** The newest first. */
  comments: Comment[];
}

export interface TimelineData {
  /** Under their ids. */
  posts: Record<string, Post>;
  /** The newest post that somebody has seen, under the workplace's and the user's id. */
  seenUpTo: Record<string, number>;
  reports: { postId: number; commentId?: number; userId: number; reason: string }[];
  /** What was uploaded, in Base64. */
  pictures: Record<string, { subtype: string; data: string }>;
}

export function createTimelineData(shared: SharedWorld): TimelineData {
  const posts = seedPosts(shared);
  const newestOf = (storeId: number, place: number) => posts.filter((post) => post.storeId === storeId)[place]!.postId;
  return {
    posts: Object.fromEntries(posts.map((post) => [post.postId, post])),
    seenUpTo: { '101-1001': newestOf(101, 3), '201-1001': newestOf(201, 0) },
    reports: [],
    pictures: {},
  };
}
