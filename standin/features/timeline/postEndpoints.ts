/*
 * Serves a workplace's feed and lets callers write, change, mark and report its posts. Posts are
 * found through readablePosts or postOf, so one that the caller may not read counts as not there;
 * editing then takes the author, deleting the author or the owner. Handlers change the post
 * objects in the world themselves, and later calls see the result. Opening the first page of the
 * feed moves the caller's seen mark, from which new posts are counted.
 */
import type { PostBody, ReadAuthorityItem, ReadRole } from '#/api/clients/posts';
import { refuse, signed, type Call } from '../../endpoint';
import { storeOf } from '../../lookups';
import type { Post } from './data';
import { keepPicture } from './pictures';
import { callerOf, demandAuthorOrOwner, pageAfter, postOf, postView, readablePosts, readMarksOf } from './postViews';

const readAuthorityItems: ReadAuthorityItem[] = [
  { roleCode: 'PUBLIC_VONTREL', roleName: '전체 공개' },
  { roleCode: 'TOTAL', roleName: '관리자 전체' },
  { roleCode: 'ALL', roleName: '전체 관리자' },
  { roleCode: 'MIDDLE', roleName: '중간 관리자' },
  { roleCode: 'READ_ONLY', roleName: '보기 관리자' },
  { roleCode: 'EMPLOYEE', roleName: '직원 전체' },
  { roleCode: 'STAFF_APP_NOTICE', roleName: '직원앱 소식' },
];

/**
 * The notices have no further pages; older ones beyond this number are left out.
 */
const noticeCount = 5;

/**
 * Workplace 101 and user 1001 give 101-1001, the form that createTimelineData writes its first
 * marks in.
 */
const seenKey = (call: Call, storeId: unknown) => `${String(storeId)}-${callerOf(call)}`;

/**
 * An empty list is refused like a missing one, so a post written here has at least one role.
 */
function readRolesIn({ body }: Call): ReadRole[] {
  const { readRoles } = (body ?? {}) as Partial<PostBody>;
  return readRoles?.length ? readRoles : refuse(1400, '조회권한을 설정해주세요.');
}

/** A picture without data stands for those that the post has. */
function writtenIn(call: Call, storedPictures: string[]) {
  // Comes before the pictures, so a post refused for its roles leaves none behind.
  const readRoles = readRolesIn(call);
  const { title, content, images, linkUris } = call.body as PostBody;
  // One entry may become several addresses: with a and b stored, a new picture followed by one
  // without data gives the new address, a and b. For a new post nothing is stored, and an entry
  // without data adds nothing.
  const imageUri = (images ?? []).flatMap(({ imageType, imageData }) =>
    imageData ? keepPicture(call.world, imageType, imageData) : storedPictures,
  );
  return { title, content, readRoles, imageUri, linkUri: linkUris ?? [] };
}

/**
 * Stricter than demandAuthorOrOwner: the workplace's owner is refused here as well unless the post
 * is their own.
 */
function ownPostOf(call: Call): Post {
  const post = postOf(call);
  return post.userId === callerOf(call) ? post : refuse(1405, '권한이 없습니다.');
}

function markRead(call: Call, isRead: boolean) {
  const post = postOf(call);
  // The caller is taken out first and then put at the end, so marking twice counts once, and
  // readMarksOf finds the latest reader last.
  post.readers = [...post.readers.filter((userId) => userId !== callerOf(call)), ...(isRead ? [callerOf(call)] : [])];
  return { data: readMarksOf(call, post) };
}

const posts = '/api/v3/stores/:storeId/posts';

export const postEndpoints = [
  signed('GET', '/api/v3/stores/new_post', (call) => {
    // This path has no workplace in it, so the id comes from the query and is passed on to
    // readablePosts.
    const storeId = call.query.get('storeId');
    // Without a mark the count starts from 0, and each readable post by somebody else is new.
    const seen = call.world.timeline.seenUpTo[seenKey(call, storeId)] ?? 0;
    const isNew = ({ postId, userId }: Post) => postId > seen && userId !== callerOf(call);
    return { data: readablePosts(call, storeId).filter(isNew).length };
  }),
  signed('GET', '/api/v3/stores/posts/read-authority-items', () => ({ data: readAuthorityItems })),
  signed('GET', `${posts}/home`, (call) => {
    const all = readablePosts(call);
    const after = call.query.get('indexId');
    // Only a request without indexId moves the mark, to the newest post that the caller may read.
    // Later pages leave it alone, and so does an empty feed.
    if (!after && all[0]) call.world.timeline.seenUpTo[seenKey(call, call.ids.storeId)] = all[0].postId;
    const { rows, last } = pageAfter(all, ({ postId }) => postId, after);
    return { data: { content: rows.map((post) => postView(call, post)), last } };
  }),
  signed('GET', `${posts}/notice`, (call) => {
    // The filter runs on posts that the caller may read; the notice role picks them out but opens
    // none.
    const notices = readablePosts(call).filter(({ readRoles }) => readRoles.includes('STAFF_APP_NOTICE'));
    return { data: { content: notices.slice(0, noticeCount).map((post) => postView(call, post)) } };
  }),
  signed('GET', `${posts}/:postId`, (call) => ({ data: postView(call, postOf(call)) })),
  signed('POST', posts, (call) => {
    const storeId = storeOf(call, call.ids.storeId).store_id;
    // Checked before an id is taken, so a post without roles uses no number for itself.
    const written = writtenIn(call, []);
    // The counter only rises here, so the new post gets a higher id than those numbered from it
    // before and sorts above them.
    const postId = ++call.world.lastId;
    const post = {
      postId,
      storeId,
      userId: callerOf(call),
      createdAt: Date.now(),
      readers: [],
      comments: [],
      ...written,
    };
    call.world.timeline.posts[postId] = post;
    return { data: postView(call, post) };
  }),
  signed('PUT', `${posts}/:postId`, (call) => {
    // The author is checked before writtenIn runs, so a refused caller's pictures are not kept.
    const post = ownPostOf(call);
    // The post's present pictures are handed in for entries without data. Assigning onto the same
    // object leaves its id, date, readers and comments as they were.
    return { data: postView(call, Object.assign(post, writtenIn(call, post.imageUri))) };
  }),
  signed('DELETE', `${posts}/:postId`, (call) => {
    const post = postOf(call);
    // The owner may delete a post that only its author may edit.
    demandAuthorOrOwner(call, post);
    delete call.world.timeline.posts[post.postId];
  }),
  signed('POST', `${posts}/:postId/reads`, (call) => markRead(call, true)),
  signed('PUT', `${posts}/:postId/reads`, (call) => markRead(call, false)),
  signed('PUT', `${posts}/:postId/read-authority`, (call) => {
    // The author is checked first and the roles second; nothing changes if either refuses.
    ownPostOf(call).readRoles = readRolesIn(call);
  }),
  signed('POST', `${posts}/:postId/reports`, (call) => {
    call.world.timeline.reports.push({
      postId: postOf(call).postId,
      userId: callerOf(call),
      reason: call.body?.reason,
    });
  }),
];
