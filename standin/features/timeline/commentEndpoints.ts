/*
 * Lists, writes, changes, deletes and reports the comments under one post. Each handler finds the
 * post through postOf, directly or by way of commentOf, so a post that the caller may not read is
 * refused before its comments are touched. The comments live in the post itself, newest first, and
 * both paging and the numbering of new ones rely on that order.
 */
import { refuse, signed, type Call } from '../../endpoint';
import type { Comment } from './data';
import { callerOf, commentView, demandAuthorOrOwner, pageAfter, postOf } from './postViews';

/**
 * Searches the named post alone, so the id of a comment under another post is refused.
 */
function commentOf(call: Call): Comment {
  return (
    postOf(call).comments.find(({ commentId }) => commentId === Number(call.ids.commentId)) ??
    refuse(1408, '답글을 찾을 수 없습니다.')
  );
}

const textIn = ({ body }: Call): string => body?.comment || refuse(1400, '내용을 입력해주세요.');

const comments = '/api/v3/stores/:storeId/posts/:postId/comments';

export const commentEndpoints = [
  signed('GET', comments, (call) => {
    const { rows, last } = pageAfter(postOf(call).comments, ({ commentId }) => commentId, call.query.get('commentId'));
    return { data: { content: rows.map((comment) => commentView(call, comment)), last } };
  }),
  signed('POST', comments, (call) => {
    const post = postOf(call);
    // The first comment of post 7 gets max(0, 700) + 1 = 701 and the next 702. The newest comment
    // stands first, so its id is the highest.
    const commentId = Math.max(post.comments[0]?.commentId ?? 0, post.postId * 100) + 1;
    const comment = { commentId, userId: callerOf(call), createdAt: Date.now(), comment: textIn(call) };
    // Put at the front to keep ids falling from row to row, as pageAfter needs.
    post.comments.unshift(comment);
    return { data: { ...commentView(call, comment), commentCount: post.comments.length } };
  }),
  signed('PUT', `${comments}/:commentId`, (call) => {
    const comment = commentOf(call);
    demandAuthorOrOwner(call, comment);
    comment.comment = textIn(call);
    return { data: { comment: comment.comment } };
  }),
  signed('DELETE', `${comments}/:commentId`, (call) => {
    const [post, comment] = [postOf(call), commentOf(call)];
    // The right is checked before the list is replaced, so a refusal leaves it as it was.
    demandAuthorOrOwner(call, comment);
    post.comments = post.comments.filter((other) => other !== comment);
    return { data: { commentCount: post.comments.length } };
  }),
  signed('POST', `${comments}/:commentId/reports`, (call) => {
    // Both lookups run before the report is stored, so a report names a comment that exists.
    const reported = { postId: postOf(call).postId, commentId: commentOf(call).commentId };
    call.world.timeline.reports.push({ ...reported, userId: callerOf(call), reason: call.body?.reason });
  }),
];
