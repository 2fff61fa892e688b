import type { Page, Route } from 'playwright-core';
import { samplePicture } from '../../../standin/host/phone/pictures';
import {
  answerAlert,
  expectScenes,
  holdCall,
  loseAnswer,
  noNetwork,
  openTourScene,
  postedTo,
  prepareJourneys,
  refusal,
  standin,
} from '../../app';
import { fieldOnTop, onTop, press, scrollUntil, shown } from '../../onTop';
import { pressBackKey } from '../../tour/steps';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const posts = '/api/v3/stores/101/posts';
const phone = { picture: samplePicture };

/**
 * The same post can also stand in a scene underneath, so only the article on top is taken.
 */
const card = (page: Page, text: string) => onTop(page, page.getByRole('article').filter({ hasText: text }));
/**
 * Gives undefined when nothing was sent to the path, so a comparison with it then fails instead of
 * throwing.
 */
const lastBody = async (path: string) => (await standin.calls(path)).at(-1)?.body;

/**
 * The menu belongs to one card, while its entries open on top and are pressed there.
 */
async function choose(page: Page, text: string, entry: string): Promise<void> {
  await card(page, text).getByRole('button', { name: '게시글 메뉴' }).click();
  await press(page, entry);
}

test('the timeline is read to its end, whatever its links lead to, and the badge of the home goes', async () => {
  const page = await openTourScene('dashboard');
  await press(page, '타임라인, 새 글');
  await card(page, '제빙기').getByRole('button', { name: '확인' }).click();
  // The same button confirms and takes the confirmation back, so the reader's name has to appear
  // before the second press.
  await card(page, '제빙기').getByText('한가람').waitFor();
  await card(page, '제빙기').getByRole('button', { name: '확인' }).click();
  await card(page, '제빙기').getByText('한가람').waitFor({ state: 'detached' });

  await card(page, '마감 순서').getByText('더보기').click();
  await shown(page, '읽은 분은 확인을 눌러 주세요.').waitFor();
  await card(page, '지난 행사').getByRole('link').first().click();
  // The linked article no longer exists, and its link must still open in the `web` scene.
  await page.locator('iframe[src$="/articles/gone.html"]').waitFor();
  await expectScenes(page, ...home, 'sendbirdChat', 'web');
  await press(page, '닫기');

  // Titles of linked pages can contain markup. Finding the tags as visible text shows that they
  // were not turned into elements.
  await scrollUntil(page, '<b>굵게</b>');
  await shown(page, '<img src=x onerror').click();
  await page.locator('iframe[src$="/articles/markup.html"]').waitFor();
  await press(page, '닫기');
  await scrollUntil(page, '인수인계 1:');
  // Four calls for the whole way down, so no page of the list was asked for twice.
  expect(await standin.calls(`${posts}/home`)).toHaveLength(4);
  const [outside] = (await standin.calls('/articles/milk.html')) as { headers?: object }[];
  // The request for a linked page goes outside the service and must not carry the headers that
  // tell who the user is or which app is asking.
  expect(Object.keys(outside!.headers!).filter((name) => /user_id|kelvo|version|lang$/.test(name))).toEqual([]);

  await pressBackKey(page);
  await expectScenes(page, ...home);
  // Before, the button's name ended with the note about new posts. The exact match accepts it only
  // without that note.
  await page.getByRole('button', { name: '타임라인', exact: true }).waitFor();
});

test('a page that does not fill the screen is followed by the next', async () => {
  const page = await openTourScene('dashboard');
  // Lets the real reply through but leaves one post in it and says that more follow. Two such
  // pages cannot fill the screen, so nothing can be scrolled, and the third article appears only
  // if the list goes on by itself.
  const cutShort = async (route: Route) => {
    const response = await route.fetch();
    const { data, ...reply } = await response.json();
    await route.fulfill({ response, json: { ...reply, data: { content: data.content.slice(0, 1), last: false } } });
  };
  await page.route(`**${posts}/home*`, cutShort, { times: 2 });
  await press(page, '타임라인, 새 글');
  await page.getByRole('article').nth(2).waitFor();
});

test('a post is written, restricted, changed and deleted, and the list follows without a reload', async () => {
  const page = await openTourScene('sendbirdChat', { phone });
  const link = `${new URL(page.url()).origin}/dev/web/articles/huge.html`;
  await press(page, '새로운 글을 남겨주세요.');
  // The space marks the end of the link, and its preview is waited for so that the post is sent
  // with it.
  await fieldOnTop(page, '글을 작성해 주세요.').fill(`읽어 보세요 ${link} `);
  await shown(page, '아주 긴 글').waitFor();
  await press(page, '관리자 전체');
  await page.getByRole('checkbox', { name: '직원 전체' }).click();
  await press(page, '저장하기');
  await press(page, '게시');
  await card(page, '읽어 보세요').getByText('just now / 관리자 전체, 직원 전체').waitFor();
  const readRoles = ['TOTAL', 'ALL', 'MIDDLE', 'READ_ONLY', 'EMPLOYEE'];
  expect(await lastBody(posts)).toMatchObject({ title: '', readRoles, images: null, linkUris: [link] });

  await choose(page, '읽어 보세요', '조회권한 설정하기');
  await page.getByRole('checkbox', { name: '직원 전체' }).click();
  // The number of the new post is not known here, so the path has a wildcard in its place.
  await standin.reply({ method: 'PUT', path: `${posts}/*/read-authority`, body: refusal });
  await press(page, '저장하기');
  await answerAlert(page, '거절');
  // A refused save leaves the settings open with the choice intact, so the next press can send it
  // again.
  await expectScenes(page, ...home, 'sendbirdChat', 'settingTimeLine');
  await press(page, '저장하기');
  // Matched exactly because the earlier text, which also named the staff, contains this one.
  await card(page, '읽어 보세요').getByText('just now / 관리자 전체', { exact: true }).waitFor();

  // Readers chosen while editing hold even when the edit is given up.
  await choose(page, '읽어 보세요', '수정하기');
  await press(page, '관리자 전체');
  await page.getByRole('checkbox', { name: '보기 관리자' }).click();
  await press(page, '저장하기');
  await expectScenes(page, ...home, 'sendbirdChat', 'writeTimeLine');
  await press(page, '닫기');
  await card(page, '읽어 보세요').getByText('전체 관리자, 중간 관리자').waitFor();

  await choose(page, '읽어 보세요', '수정하기');
  await fieldOnTop(page, '글을 작성해 주세요.').fill('사진으로 바꿉니다');
  await press(page, '사진 첨부하기');
  await onTop(page, page.getByAltText('사진', { exact: true })).waitFor();
  await press(page, '게시');
  await expectScenes(page, ...home, 'sendbirdChat', 'writeTimeLine', 'timeLineDetail');
  await press(page, '뒤로');
  // The list has to show the uploaded picture itself, loaded at its full width, and not merely an
  // element for it.
  await page.waitForFunction(`document.querySelector('article img[src*="/pictures/"]')?.naturalWidth === 780`);
  await choose(page, '사진으로 바꿉니다', '삭제하기');
  await card(page, '사진으로 바꿉니다').waitFor({ state: 'detached' });
  // At the opening, and once after the change that failed.
  expect(await standin.calls(`${posts}/home`)).toHaveLength(2);
});

test('an edit stays with its comment while the list shifts, and ends when that comment is deleted', async () => {
  const page = await openTourScene('timeLineDetail');
  const comments = `${posts}/101035/comments`;
  await press(page, '답글 보내기');
  await answerAlert(page, '메세지가 입력되지 않았습니다.');
  // The new reply is held so that it joins the list in the middle of an edit of another comment.
  const letAdd = await holdCall(page, comments);
  await fieldOnTop(page, '답글을 입력해주세요.').fill('늦게 온 답글');
  await press(page, '답글 보내기');
  await press(page, /고맙습니다!$/);
  await press(page, '수정하기');
  // The edit has to be under way, with its text in the focused field, before the reply is let in
  // and the list shifts.
  await page.waitForFunction(() => (document.activeElement as HTMLTextAreaElement).value === '고맙습니다!');
  letAdd();
  await shown(page, '늦게 온 답글').waitFor();
  await fieldOnTop(page, '수정하기').fill('고쳐 쓴 답글');
  await press(page, '업데이트');
  await fieldOnTop(page, '답글을 입력해주세요.').waitFor();
  // The changed text went to the comment that was chosen and not to whichever had moved into its
  // place.
  expect(await lastBody(`${comments}/10103502`)).toEqual({ comment: '고쳐 쓴 답글' });

  await press(page, /고쳐 쓴 답글$/);
  // Deletion is under way while the same comment is opened for editing. Once it has gone there is
  // nothing left to change, so the field for a new reply must return.
  const letDelete = await holdCall(page, `${comments}/10103502`);
  await press(page, '삭제하기');
  await press(page, /고쳐 쓴 답글$/);
  await press(page, '수정하기');
  await fieldOnTop(page, '수정하기').waitFor();
  letDelete();
  await fieldOnTop(page, '답글을 입력해주세요.').waitFor();
  await press(page, /확인했습니다.$/);
  await press(page, '삭제하기');
  await shown(page, '확인했습니다.').waitFor({ state: 'detached' });
  // Without this wait the back key could close the dialog and not the scene.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await pressBackKey(page);
  // One reply was added and two were deleted, and the card underneath has followed without being
  // opened anew.
  await card(page, '제빙기').getByText('답글 2개').waitFor();
});

test('a post and a comment whose answers were lost are there once, whether they are sent again or left', async () => {
  const page = await openTourScene('sendbirdChat');
  // Leaves the editor open with its text, at the point where the post is stored but the page
  // believes it is not.
  const write = async (text: string) => {
    await press(page, '새로운 글을 남겨주세요.');
    await fieldOnTop(page, '글을 작성해 주세요.').fill(text);
    await loseAnswer(page, posts);
    await press(page, '게시');
    await answerAlert(page, noNetwork);
  };
  await write('한 번만');
  // Sending again must find the stored post and close the editor. The second text is abandoned
  // instead and has to turn up in the list all the same. Two texts, two posts.
  await press(page, '게시');
  await expectScenes(page, ...home, 'sendbirdChat');
  await write('두고 나간 글');
  await press(page, '닫기');
  await card(page, '두고 나간 글').waitFor();
  expect(await card(page, '한 번만').count()).toBe(1);
  expect(await postedTo(posts)).toHaveLength(2);

  await press(page, '답글 24개');
  await shown(page, '확인했습니다.').waitFor();
  await loseAnswer(page, `${posts}/101033/comments`);
  await fieldOnTop(page, '답글을 입력해주세요.').fill('한 번만 답합니다');
  await press(page, '답글 보내기');
  await answerAlert(page, noNetwork);
  await press(page, '답글 보내기');
  await shown(page, '한 번만 답합니다').waitFor();
  // A placeholder shows only in an empty field, so this waits until the sent text has been
  // cleared.
  await fieldOnTop(page, '답글을 입력해주세요.').and(page.locator(':placeholder-shown')).waitFor();
  expect(await postedTo(`${posts}/101033/comments`)).toHaveLength(1);
  await press(page, '뒤로');
  await shown(page, '답글 25개').waitFor();
});

test('a manager pages through comments and can only report what others wrote', async () => {
  await standin.change({ stores: { 101: { roles: { 1001: 32 } } } });
  const page = await openTourScene('sendbirdChat');
  await choose(page, '제빙기', '신고하기');
  await page.getByText('게시글을 신고 하였습니다.').waitFor();
  await press(page, '답글 24개');
  await press(page, /확인했습니다.$/);
  await press(page, '신고하기');
  // A comment is a button whose name has three parts separated by commas. Those in inert scenes
  // underneath are not counted.
  const bubbles = page.getByRole('button', { name: /, .+, / }).and(page.locator(':not([inert] *)'));
  // The wheel acts on whatever lies under the pointer, so it must be over the comments first.
  await page.mouse.move(200, 400);
  while ((await bubbles.count()) < 24) await page.mouse.wheel(0, 600);
  // All 24 comments came in three portions, none of them fetched again.
  expect(await standin.calls(`${posts}/101033/comments`)).toHaveLength(3);
  expect(await lastBody(`${posts}/101035/reports`)).toEqual({ reason: '신고 사유 테스트' });
});

test('a hiring post from the home needs a title and a photo, and leads to the timeline', async () => {
  const page = await openTourScene('dashboard', { phone });
  await press(page, /^사업장 소식 포스팅/);
  // Only the text is filled in at first, so the missing title is reported, and the missing photo
  // once the title is there.
  await fieldOnTop(page, /사업장의 일상/).fill('함께 일해요');
  await press(page, '게시');
  await answerAlert(page, '제목을 입력해주세요.');
  await fieldOnTop(page, '제목(필수)').fill('새 식구');
  await press(page, '게시');
  await answerAlert(page, '사진이 필요한 기능 입니다.');
  await press(page, '사진 첨부하기');
  await onTop(page, page.getByAltText('사진', { exact: true })).waitFor();
  await press(page, '게시');
  await card(page, '새 식구').getByText('just now / kelvo.example').waitFor();
  await expectScenes(page, ...home, 'sendbirdChat');
});

test('a notice edited from the profile page leads back there, and a deleted one makes room for an older one', async () => {
  const page = await openTourScene('storeProfileSetting');
  await choose(page, '주말 바리스타', '수정하기');
  await fieldOnTop(page, '제목(필수)').fill('자리가 찼습니다');
  await press(page, '게시');
  await expectScenes(page, ...home, 'storeProfileSetting', 'writeTimeLine', 'timeLineDetail');
  expect((await lastBody(`${posts}/101032`))?.images).toEqual([{ imageType: '' }]);
  // Until its code has come, the scene does not know what lies under it.
  await fieldOnTop(page, '답글을 입력해주세요.').waitFor();
  await pressBackKey(page);
  await expectScenes(page, ...home, 'storeProfileSetting');
  // The profile page has room for few notices, so deleting one must bring up the next older one.
  await choose(page, '자리가 찼습니다', '삭제하기');
  await card(page, '평일 마감 직원').waitFor();
  await press(page, '사업장 소식 더보기');
  await expectScenes(page, ...home, 'storeProfileSetting', 'sendbirdChat');
});

test('an endless page is read for its head and hung up on, and a photo alone makes a post', async () => {
  const page = await openTourScene('sendbirdChat', { phone });
  const link = `${new URL(page.url()).origin}/dev/web/articles/endless.html`;
  // Watched from before the typing, because the request may be given up as soon as the title has
  // been read. The browser reports a request broken off in this way as failed.
  const hungUp = page.waitForEvent('requestfailed', (request) => request.url() === link);
  await press(page, '새로운 글을 남겨주세요.');
  await fieldOnTop(page, '글을 작성해 주세요.').fill(`${link} `);
  await shown(page, '끝나지 않는 글').waitFor();
  await hungUp;
  await press(page, '게시');
  await card(page, '끝나지 않는 글').waitFor();

  await press(page, '사진 첨부하기');
  await press(page, '게시');
  await expectScenes(page, ...home, 'sendbirdChat');
  // The second post has neither text nor link, and nothing of the first one's link may be carried
  // over into it.
  expect(await lastBody(posts)).toMatchObject({ content: '', images: [{ imageType: 'jpeg' }], linkUris: null });
});
