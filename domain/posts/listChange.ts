/** How a screen that writes or deletes a post tells the list it was opened from. */
import type { TimeLinePost } from './timeLinePost';

export const LIST_CHANGE = { ADD: 1, REPLACE: 2, REMOVE: 3 } as const;

export type ListChange = (typeof LIST_CHANGE)[keyof typeof LIST_CHANGE];

/** The callback `modifyItems`, which a list lends to the screens it opens. */
export type ModifyItems = (kind: ListChange, post: TimeLinePost) => void;

export function modifiedItems(posts: readonly TimeLinePost[], kind: ListChange, post: TimeLinePost): TimeLinePost[] {
  if (kind === LIST_CHANGE.ADD) return [post, ...posts];
  if (kind === LIST_CHANGE.REPLACE) return posts.map((held) => (held.postId === post.postId ? post : held));
  return posts.filter(({ postId }) => postId !== post.postId);
}
