/*
 * Measures the posts of the timeline: paging through them, and the wait for the first post when
 * posts link to slow sites. One generator makes the posts for both. For the links, the reply and
 * the slow sites are arranged before the scene opens, and the time runs from the reply to the
 * sight of the first post.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { reachScene } from '../../tour/reach';
import {
  answerWith,
  bySize,
  inNewPage,
  lookFromStart,
  sinceReply,
  twentiethPage,
  type Bench,
  type Measurement,
} from '../measure';

const path = '/api/v3/stores/*/posts/home';
const textOf = (page: number, place: number) => `Post ${page}-${place}.`;

function pageOfPosts(page: number, linkOf: (place: number) => string[] = () => []) {
  // Index ids and times fall as pages go on: page 1 starts at 99,900 and page 2 at 99,800, an hour
  // older.
  const content = Array.from({ length: 10 }, (_, place) => ({
    indexId: 100_000 - page * 100 - place,
    postId: page * 100 + place,
    userId: 2001,
    userName: '서윤슬',
    createdAt: Date.now() - page * 3_600_000,
    readRoles: ['TOTAL', 'EMPLOYEE'],
    content: `${textOf(page, place)} ${'오늘의 인수인계입니다. '.repeat(8)}`,
    linkUri: linkOf(place),
    imageUri: [],
    readerName: '김가온',
    readCount: 3,
    commentCount: 2,
  }));
  return { data: { content, last: false } };
}

const postPages = twentiethPage({
  what: 'Posts',
  scene: 'sendbirdChat',
  method: 'GET',
  path,
  // Passes on the page alone, as a second argument would be taken for linkOf.
  reply: (page) => pageOfPosts(page),
  firstRow: (page) => textOf(page, 0),
});

/** From the reply to the first post, when so many posts link to a site that takes so long. */
function timeWithLinks(bench: Bench, links: number, delay: number): Promise<number> {
  return inNewPage(bench, async (page) => {
    // Links go to the first posts: 1 gives one to the top post, 10 to the whole page.
    const linkOf = (place: number) => (place < links ? [`https://slow${place}.example/`] : []);
    // Overrides the generator's last: false, so the reply announces no further page.
    await answerWith(bench, 'GET', path, { data: { ...pageOfPosts(1, linkOf).data, last: true } });
    await page.route(/slow\d+\.example/, async (route) => {
      // Without a reference, a wait of up to 60 seconds does not keep the process alive after the
      // measurement is over.
      await wait(delay, undefined, { ref: false });
      // The app may have given up by now.
      await route.fulfill({ body: '', headers: { 'access-control-allow-origin': '*' } }).catch(() => {});
    });
    // Set before the scene opens, or the first post might appear unseen.
    await lookFromStart(page, textOf(1, 0));
    await reachScene(page, bench.address, 'sendbirdChat');
    return sinceReply(page, path, textOf(1, 0));
  });
}

const linksTogether = bySize(
  { what: 'Posts: links that take a second each', sizes: [1, 10], limit: 1.5 },
  (links, bench) => timeWithLinks(bench, links, 1000),
);

const slowLink = bySize(
  { what: 'Posts: a link that takes so many seconds', sizes: [3, 60], limit: 1.1 },
  (seconds, bench) => timeWithLinks(bench, 1, seconds * 1000),
);

export const timelineBench: Measurement[] = [postPages, linksTogether, slowLink];
