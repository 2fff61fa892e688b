import type { Page } from 'playwright-core';
import {
  answerAlert,
  button,
  expectScenes,
  noNetwork,
  openTourScene,
  prepareJourneys,
  refusal,
  standin,
} from '../../app';
import { press, scrollUntil, shown } from '../../onTop';

prepareJourneys();

const base = '/v1/sales/sales-stores/203';
const lead = `${base}/sales-leads/203001`;
const recording = `${base}/stores/203/leads/203001/histories/203001000/record/203001000`;

const searchField = (page: Page) => page.getByRole('textbox').last();
/**
 * The cast gives access to the recorded query, which lets a test compare pages and search words in
 * the order they were asked for.
 */
const queriesOf = async (path: string) => (await standin.calls(path)).map((call) => (call as { query?: string }).query);

async function pull(page: Page): Promise<void> {
  await button(page, '새로고침').last().focus();
  await page.keyboard.press('Enter');
}

/** Notes the links that the app hands to the phone, and keeps hold of its audio player. */
const watchPhone = (page: Page) =>
  page.evaluate(`{
    window.links = [];
    window.open = (link) => links.push(link);
    const play = HTMLMediaElement.prototype.play;
    HTMLMediaElement.prototype.play = function () { window.audio = this; return play.call(this); };
  }`);

test('leads come in pages, are searched once the typing pauses, and a pull ends the search', async () => {
  const page = await openTourScene('salesHistory');
  expect(await standin.calls('/api/v3/store-notifies/203/reset')).toHaveLength(1);
  // Three pages of 50 have to be loaded before this number comes into view, which are the pages 0
  // to 2 expected below.
  await scrollUntil(page, '010-5551-1129');
  // Keys follow each other after 20 ms, so the pause that starts a search comes after the last one
  // and a single query is sent. The space, the ampersand and the quote test the escaping;
  // encodeURIComponent alone would leave the quote as it is.
  await searchField(page).pressSequentially("a &'김", { delay: 20 });
  await shown(page, '표시해야할 통화목록이 아직 없습니다.').waitFor();
  await searchField(page).fill('취소될 검색');
  // Pulled before the typing has paused, so the search for the new words is still pending and has
  // to be dropped.
  await pull(page);
  await shown(page, '강누리').waitFor();
  // Gives a search that was not dropped the time to be sent, which would add a query to the list
  // below.
  await page.waitForTimeout(700);
  expect(await searchField(page).inputValue()).toBe('');
  expect(await queriesOf(`${base}/sales-leads`)).toEqual([
    ...[0, 1, 2].map((number) => `size=50&page=${number}&keyword=`),
    'size=50&page=0&keyword=a%20%26%27%EA%B9%80',
    'size=50&page=0&keyword=',
  ]);
});

test('tags and assignees are changed in the lead, and the list follows', async () => {
  const page = await openTourScene('salesHistory');
  await button(page, /강누리/).click();
  await press(page, '+ 태그추가');
  await searchField(page).pressSequentially('단객');
  // The caret goes between the two syllables, and 골고 typed there makes 단골고객. A field that put the
  // caret at the end after a key would mix up the order.
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.type('골고');
  await standin.reply({ method: 'POST', path: `${base}/tags`, body: refusal });
  await press(page, '저장');
  await answerAlert(page, '거절');
  // The one call is the load of the lead: a tag that could not be created is not assigned.
  expect(await standin.calls(lead)).toHaveLength(1);
  // Now the tag is created but its assignment is refused, which leaves a tag that exists without
  // belonging to the lead.
  await standin.reply({ method: 'PATCH', path: lead, body: refusal });
  await press(page, '저장');
  await answerAlert(page, '거절');
  // The tag is there, and only has to be given to the lead.
  await press(page, '+ 태그추가');
  await searchField(page).fill('단골고객');
  await press(page, '저장');
  await shown(page, '태그가 추가 되었습니다.').waitFor();
  // One refused and one successful creation. The third save finds the tag by its name and creates
  // no other.
  expect(await standin.calls(`${base}/tags`)).toHaveLength(2);
  await press(page, '견적요청 삭제');
  await shown(page, '태그가 제거 되었습니다.').waitFor();
  // At the opening, and after each try to change the lead
  expect(await standin.calls(`${base}/sales-leads`)).toHaveLength(4);

  await press(page, '서윤슬외 1명');
  await page.getByRole('checkbox', { name: /서윤슬/ }).click();
  await searchField(page).pressSequentially('sas3');
  // From sas|3 the caret moves to sa|s3, and the two letters make sales3, which leaves one person
  // in the list.
  for (const key of ['ArrowLeft', 'ArrowLeft', 'l', 'e']) await page.keyboard.press(key);
  await page.getByRole('checkbox', { name: /오아람/ }).click();
  expect(await page.getByRole('checkbox').count()).toBe(1);
  await press(page, '확인');
  // 서윤슬 was taken out and 오아람 added, so the count of others is still one, but another name leads.
  await button(page, '윤슬기외 1명').last().waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press(page, '닫기');
  await shown(page, '담당자 : 윤슬기외 1명').waitFor();
  // The lookahead rejects NEW anywhere after the tags, with [^] matching line breaks too. The
  // removed tag is missing between the name and the two that remain.
  expect(await button(page, /강누리/).innerText()).toMatch(/^강누리\s+재구매\s+단골고객(?![^]*NEW)/);
});

test.each([
  ['salesHistory', `${base}/sales-leads`],
  ['salesHistoryDetail', `${lead}/histories`],
] as const)('without a network the end of %s says so once, and the list goes on where it was', async (scene, path) => {
  const page = await openTourScene(scene);
  const alert = page.getByRole('alertdialog');
  const pages = `**${path}?*`;
  // Late enough for the list to be moved to its very end meanwhile, below the spinner.
  await page.route(pages, (route) => void setTimeout(() => route.abort(), 500));
  // The pull fails on the first page and is reported before the scrolling starts, so the next
  // alert belongs to the end of the list.
  await pull(page);
  await answerAlert(page, noNetwork);
  await page.mouse.move(200, 500);
  while (!(await alert.isVisible())) await page.mouse.wheel(0, 1500);
  await answerAlert(page, noNetwork);
  // Longer than the 500 ms after which a request is aborted, so a second attempt at the same end
  // would have shown its alert by now.
  await page.waitForTimeout(1500);
  expect(await alert.count()).toBe(0);
  await page.unroute(pages);
  // A list tells of its end again once the user has gone away from it.
  for (let way = -1; (await queriesOf(path)).length < 2; way = -way) {
    await page.mouse.wheel(0, way * 3000);
    await page.waitForTimeout(200);
  }
  // The page that failed is asked for again, neither skipped nor replaced by a fresh start at page
  // 0.
  expect((await queriesOf(path)).at(-1)).toContain('page=1');
});

test('a change keeps the tags that others have set meanwhile, and a refused one is not shown as done', async () => {
  const page = await openTourScene('salesHistoryDetail');
  const tags = [2030, 2033].map((tagId) => ({ tagId, tagName: `태그${tagId}` }));
  const body = { success: true, response: { salesLeadId: 203001, tags } };
  await standin.reply({ method: 'GET', path: lead, body, times: 0 });
  // The return loads the lead again, now with tags 2030 and 2033 instead of those it was opened
  // with.
  await page.evaluate(() => window.host.returnToApp());
  await standin.reply({ method: 'PATCH', path: lead, body: refusal });
  await press(page, '태그2030 삭제');
  await answerAlert(page, '거절');
  await press(page, '태그2030 삭제');
  await shown(page, '태그가 제거 되었습니다.').waitFor();
  const changes = (await standin.calls(lead)).filter(({ method }) => method === 'PATCH');
  // A change sends the complete list of tags that are to stay, so 2033 has to be in it. Both tries
  // send the same body, because the refusal left 2030 on the screen to be removed again.
  expect(changes.map(({ body }) => body)).toEqual([{ tagIds: [2033] }, { tagIds: [2033] }]);
});

test('assignees cannot be saved before the stored ones are known', async () => {
  const page = await openTourScene('salesHistoryDetail');
  await standin.reply({ method: 'GET', path: `${lead}/assigning`, drop: true });
  await press(page, '서윤슬외 1명');
  await answerAlert(page, noNetwork);
  // Saving replaces the stored assignees, and with these unknown an unchanged dialog could wipe
  // them.
  expect(await page.getByRole('dialog').getByRole('button', { name: '확인', exact: true }).isDisabled()).toBe(true);
  await pull(page);
  await page.getByRole('checkbox', { name: '담당자 지정안함' }).click();
  await standin.reply({ method: 'POST', path: `${lead}/assigning`, body: refusal });
  await press(page, '확인');
  await answerAlert(page, '거절');
  // The choice survives the refusal, so pressing again is enough and an empty list is sent.
  await press(page, '확인');
  await button(page, '담당자 없음').waitFor();
  expect((await standin.calls(`${lead}/assigning`)).at(-1)?.body).toEqual({ userIds: [] });
});

test('a recording is fetched whole and once, plays, follows the seek bar, and falls silent with its player', async () => {
  const page = await openTourScene('salesHistoryDetail');
  // Has to run before the first playback, since window.audio is set when play is called.
  await watchPhone(page);
  // A missing file, a lost connection and a refusal in a normal answer all have to end without a
  // player.
  for (const failure of [{ status: 404 }, { drop: true }, { body: refusal }]) {
    await standin.reply({ method: 'GET', path: recording, ...failure });
    await press(page, '통화녹음 203001000.wav');
    await page.waitForTimeout(400);
    expect(await page.getByRole('dialog').count()).toBe(0);
  }
  await press(page, '통화녹음 203001000.wav');
  await shown(page, '00:01').waitFor();
  await press(page, '일시정지');
  expect(await page.evaluate('audio.paused')).toBe(true);
  // Playwright clicks the middle of the slider, so the time shown jumps to about half of the
  // recording.
  await page.getByRole('slider').click();
  await shown(page, '00:26').waitFor();
  await page.getByRole('slider').press('End');
  await button(page, /^재생$/).waitFor();
  await press(page, '재생');
  await shown(page, '00:01').waitFor();
  await press(page, '닫기');
  // Closing the dialog does not by itself stop an audio element, so its own state is checked.
  await page.waitForFunction('audio.paused');

  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press(page, '통화녹음 203001000.wav');
  await shown(page, '00:01').waitFor();
  // Three failed fetches and one that succeeded. Playing again and opening the player a second
  // time use what was already loaded.
  expect(await standin.calls(recording)).toHaveLength(4);
});

test('an attachment is saved, a message is read in full, and the transcript is opened', async () => {
  const page = await openTourScene('salesHistoryDetail');
  // Registered before the click, so the download cannot be missed. Its blob address shows that the
  // file is handed over from the page's memory.
  const saved = page.waitForEvent('download');
  await button(page, '단가표.csv').first().click();
  expect((await saved).url()).toMatch(/^blob:/);
  await shown(page, '저장이 완료 되었습니다.').waitFor();
  await button(page, /요청하신 단가표/)
    .first()
    .click();
  await shown(page, '전화번호: 010-5551-1000').waitFor();
  await press(page, '닫기');
  await press(page, 'AI 자동녹취록_통화녹음 203001000');
  await expectScenes(page, 'mainStoreList', 'salesHome', 'salesHistoryDetail', 'salesTranscriptDetail');
});

test('the tabs lead to a contact, who can be texted and mailed', async () => {
  const page = await openTourScene('salesHistory');
  // With window.open replaced, the links are collected in order and no other program is started.
  await watchPhone(page);
  await page.getByRole('tab', { name: '연락처' }).last().click();
  await button(page, /강누리.*새솔식품/)
    .first()
    .click();
  await shown(page, 'customer0@kelvo.example').waitFor();
  await press(page, '문자발송');
  await press(page, '이메일 발송');
  expect(await page.evaluate('links')).toEqual(['sms:010-5551-1000', 'mailto:customer0@kelvo.example']);
  await press(page, '닫기');
  await press(page, '뒤로 다온마트 영업');
  await expectScenes(page, 'mainStoreList', 'salesHome', 'salesHistory');
});

test('the calendar loads the month that is chosen, again when the app returns, and leads to a lead', async () => {
  const page = await openTourScene('salesCallBack');
  // The year is read from the period on screen, so the expected dates hold in whatever year the
  // test runs.
  const year = /^\d{4}/.exec(await button(page, /\.01 - /).innerText())![0];
  await button(page, '서윤슬').first().click();
  await shown(page, '활동 내역').waitFor();
  await press(page, '닫기');
  await button(page, /\.01 - /).click();
  await page.getByText('7월', { exact: true }).click();
  // Refusing the schedules empties the calendar, which gives the test a visible sign that the
  // chosen month was asked for.
  await standin.reply({ method: 'GET', path: `${base}/schedules`, body: refusal, times: 0 });
  await press(page, '조회하기');
  await shown(page, '아직 예정된 통화 스케줄이 없습니다.').waitFor();
  const reloaded = page.waitForResponse(/\/schedules\?/);
  await page.evaluate(() => window.host.returnToApp());
  await reloaded;
  const july = `searchStartDate=${year}0701&searchEndDate=${year}0731`;
  // The first query belongs to the opening and is left out. The other two, from the search and
  // from the return, both have to span July from 0701 to 0731.
  expect((await queriesOf(`${base}/schedules`)).slice(1)).toEqual([july, july]);
});
