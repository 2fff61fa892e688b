/*
 * Checks the texts around a post, the shortening of links, the conversion of whole posts with
 * their link previews, and the changes to a list. Language, time zone and clock are set before
 * each test, because the age texts depend on all three. The preview test also needs the fake
 * clock, to get past a site that never answers.
 */
import type { ReadRole, ServerPost } from '#/api/clients/posts';
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { convertURLText } from './linkPreview';
import { LIST_CHANGE, modifiedItems } from './listChange';
import { convertCreatedAt, convertReadName, convertViewPermission } from './postTexts';
import { convertData, type TimeLinePost } from './timeLinePost';

// Only the two hosts are replaced, so the expected addresses do not depend on the build's own
// configuration.
jest.mock('#/core/configuration', () => ({
  ...jest.requireActual<object>('#/core/configuration'),
  IMAGE_RESIZE_HOST: 'img.example',
  PUBLIC_SITE_DOMAIN: 'jobs.example',
}));

beforeEach(() => {
  strings.setLanguage('ko');
  CommonData.getInstance().setTimezone('Asia/Seoul');
  // Half past midnight on 3 January in Seoul is still 2 January in UTC, so a date taken in the
  // wrong zone would show.
  jest.useFakeTimers({ now: Date.parse('2026-01-03T00:30:00+09:00') });
});
afterEach(() => jest.useRealTimers());

// The rows sit on the borders. 86399 seconds are still 23 hours, and one second more gives a date.
// 15:00 UTC on 31 December is already 1 January in Seoul and needs no year, while a minute earlier
// belongs to 2025 and gets one.
test.each([
  ['2026-01-03T00:35:00+09:00', 'just now'],
  ['2026-01-03T00:29:00+09:00', '1분'],
  ['2026-01-02T23:30:01+09:00', '59분'],
  ['2026-01-02T00:30:01+09:00', '23시간'],
  ['2026-01-02T00:30:00+09:00', '1월 02일'],
  ['2025-12-31T15:00:00Z', '1월 01일'],
  ['2025-12-31T14:59:00Z', '2025년 12월 31일'],
  [null, ''],
])('a post of %s is called "%s"', (time, text) => expect(convertCreatedAt(time)).toBe(text));

// The codes come in mixed order on purpose: the labels must follow their own order, and the
// broader codes must win wherever they stand.
test.each<[ReadRole[], string]>([
  [['READ_ONLY', 'TOTAL', 'EMPLOYEE', 'ALL'], '관리자 전체, 직원 전체'],
  [['EMPLOYEE', 'MIDDLE', 'ALL'], '전체 관리자, 중간 관리자, 직원 전체'],
  [['STAFF_APP_NOTICE'], ''],
  [['STAFF_APP_NOTICE', 'EMPLOYEE', 'PUBLIC_VONTREL'], 'jobs.example'],
])('%j may read: "%s"', (codes, label) => expect(convertViewPermission(codes)).toBe(label));

test('readers are counted from the second on, and links are shortened', () => {
  expect([convertReadName('나래', 1), convertReadName('나래', 4), convertReadName(null, 4)]).toEqual([
    '나래',
    '나래 외4명',
    '',
  ]);
  expect(['https://www.a.example/', 'http://b.example/x?y'].map(convertURLText)).toEqual([
    'a.example',
    'b.example/x?y',
  ]);
});

test('no link, however dead, slow, endless or hostile, keeps a page of posts from showing', async () => {
  const tag = (name: string, content: string) => `<meta property="og:${name}" content="${content}">`;
  const page = (text: string) => ({ ok: true, text: async () => text });
  // The tag comes first and spaces fill the chunk to 100,000 bytes, so the title is in the first
  // read and ten reads make up the limit of 1,000,000.
  const chunk = new TextEncoder().encode(tag('title', 'Endless').padEnd(100_000));
  // One site for each way a page can go wrong, beside a good one. The slow one never settles, and
  // the endless one never says it is done.
  const sites: Record<string, () => Promise<object>> = {
    'https://good.example': async () => page(tag('title', 'Good') + tag('url', 'https://good.example/own')),
    'https://hostile.example': async () => page(tag('url', 'javascript:alert(1)') + tag('image', 'file:///etc')),
    'https://gone.example': async () => ({ ok: false, status: 404 }),
    'https://slow.example': () => new Promise(() => {}),
    'https://endless.example': async () => ({
      ok: true,
      body: { getReader: () => ({ read: async () => ({ done: false, value: chunk }) }) },
    }),
  };
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation((link) => sites[link as string]!() as never);
  // Only the first link of a post is previewed, so `second.example` must not be fetched. The last
  // two posts have no web address and no link at all.
  const links = [...Object.keys(sites).map((link) => [link, 'https://second.example']), ['javascript:alert(1)'], []];
  const posts = links.map((linkUri) => ({ linkUri, imageUri: ['a.png'], title: '', commentCount: 3 }) as ServerPost);

  // Not awaited yet: the slow site holds the whole page back until the fake clock moves.
  const converted = convertData(posts);
  await jest.advanceTimersByTimeAsync(0);
  // No time has passed, yet all five pages have been asked for, so none waits for another. The
  // calls set no headers.
  expect(fetch.mock.calls.map(([link, options]) => [link, options?.headers])).toEqual(
    Object.keys(sites).map((link) => [link, undefined]),
  );
  await jest.advanceTimersByTimeAsync(3000);

  // Addresses that are not http or https are dropped: the image is left out and the url falls back
  // to the link itself. `toEqual` passes over fields that are undefined.
  expect((await converted).map(({ linkData }) => linkData)).toEqual([
    { title: 'Good', url: 'https://good.example/own', urlText: 'good.example' },
    { url: 'https://hostile.example', urlText: 'hostile.example' },
    { url: 'https://gone.example', urlText: 'gone.example' },
    { url: 'https://slow.example', urlText: 'slow.example' },
    { title: 'Endless', url: 'https://endless.example', urlText: 'endless.example' },
    undefined,
    undefined,
  ]);
  // An empty title becomes null, and the bare picture path is put behind the resize host.
  const first = { imageList: ['https://img.example/unsafe/a.png'], profileImg: null, title: null, comment: '답글 3개' };
  expect((await converted)[0]).toMatchObject(first);
});

test('a list follows what is written, changed and deleted', () => {
  const post = (postId: number, content = '') => ({ postId, content }) as TimeLinePost;
  const list = [post(1), post(2)];
  expect(modifiedItems(list, LIST_CHANGE.ADD, post(3))).toEqual([post(3), ...list]);
  expect(modifiedItems(list, LIST_CHANGE.REPLACE, post(2, 'new'))).toEqual([post(1), post(2, 'new')]);
  // Replacing a post that the list does not hold changes nothing; it is not added.
  expect(modifiedItems(list, LIST_CHANGE.REPLACE, post(3))).toEqual(list);
  expect(modifiedItems(list, LIST_CHANGE.REMOVE, post(1))).toEqual([post(2)]);
});
