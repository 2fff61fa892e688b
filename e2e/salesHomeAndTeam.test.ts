import type { Page } from 'playwright-core';
import { answerAlert, button, expectScenes, noNetwork, openTourScene, prepareJourneys, standin, topScene } from './app';

prepareJourneys();

const base = '/v1/sales/sales-stores/203';
const transcript = `${base}/stores/203/leads/203001/histories/203001000/record/203001000/transcript`;
const refusal = { success: false, return_code: 4400, return_message: '거절' };

/**
 * Scenes and popups lying below are inert, so anything with an inert ancestor is left out.
 */
const inFront = (page: Page) => page.locator(':not([inert] *)');
const shown = (page: Page, text: string | RegExp) => page.getByText(text).and(inFront(page)).first();
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).and(inFront(page)).last().click();
const bodiesOf = async (method: string, path: string) =>
  (await standin.calls(path)).filter((call) => call.method === method).map(({ body }) => body);

/**
 * Expects the invitation form to be open already. It ends with the second press, which confirms
 * the request, and leaves the outcome to the caller.
 */
async function invite(page: Page, email: string, role: string): Promise<void> {
  await page.getByPlaceholder('sales@example.com').fill(email);
  await page.getByRole('tab', { name: role, exact: true }).click();
  await press(page, '정보조회 권한 요청하기');
  await press(page, '네, 권한요청하기');
}

test('a pull loads each card of the home once more, and the cards lead on', async () => {
  const page = await openTourScene('salesHome');
  // Listened for before the key is pressed, since a quick answer could otherwise be missed.
  const reloaded = page.waitForResponse(/\/activities/);
  await button(page, '새로고침').last().focus();
  await page.keyboard.press('Enter');
  await reloaded;
  // Two calls each: one from opening the home and one from the reload. A card that loaded itself
  // twice would make three.
  for (const path of [`${base}/trend`, `${base}/calls`, `${base}/users`, '/wp-json/wp/v2/posts'])
    expect(await standin.calls(path)).toHaveLength(2);
  expect(await page.getByText('설정 도우미').count()).toBe(0);

  await press(page, /연락처에 추가했습니다/);
  await topScene(page, 'salesContact');
  await press(page, '알림');
  await shown(page, /^\d+월 \d+일 \d\d:\d\d:\d\d$/).waitFor();
  expect(await bodiesOf('POST', '/api/v3/notice/loadPostings')).toEqual([
    { app_type: 1, source_type: 0, store_id: '203' },
  ]);
  await press(page, '닫기');
  await press(page, '뒤로 다온마트 영업');
  await press(page, '전체 내역보기');
  await topScene(page, 'salesRecentHistoryList');
  await shown(page, '메모를').waitFor();
  // Accepts the two parameters in either order.
  const nextPage = page.waitForResponse(/size=20&page=1|page=1&size=20/);
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 700);
  await page.waitForTimeout(400);
  await page.mouse.wheel(0, 3000);
  await nextPage;
  await press(page, /통화했습니다/);
  await topScene(page, 'salesHistoryDetail');
});

test('the set-up card shares the guide, counts an invitation, and serves the owner alone', async () => {
  const page = await openTourScene('salesHome:setup');
  // Replaces the browser's share sheet, which a test could not read, and keeps what was to be
  // shared in a global for the lines below.
  await page.evaluate('navigator.share = async (content) => void (window.shared = content)');
  await press(page, /STEP 1/);
  await page.waitForFunction('window.shared');
  expect(await page.evaluate('shared.text')).toMatch(/^주식회사 다온마트 영업 관리자 한가람 님이\n고객님을/);

  await press(page, /STEP 2/);
  await invite(page, 'head@kelvo.example', '관리자');
  await shown(page, /^50%$/).waitFor();
  expect(await bodiesOf('POST', '/api/v3/stores/203/invitation')).toEqual([
    { email: 'head@kelvo.example', roleId: 16 },
  ]);
  expect(await button(page, /STEP 2/).isDisabled()).toBe(true);

  // 16 is the role number that the invitation above sent for 관리자. With it in place of the owner's
  // role, the step that has just shared the guide is refused.
  await standin.reply({ method: 'GET', path: '/api/v3/user/1001/stores/203/role', body: { success: true, data: 16 } });
  await press(page, /STEP 1/);
  await answerAlert(page, '권한이 없습니다');
});

test('a refused invitation stays open, and an accepted one is listed', async () => {
  const page = await openTourScene('salesTeamManageMent');
  await press(page, '팀추가');
  await press(page, '정보조회 권한 요청하기');
  await answerAlert(page, '이메일 주소를 넣어주세요');
  await standin.reply({ method: 'POST', path: `${base}/invitation`, body: refusal });
  await invite(page, 'new@kelvo.example', '영업사원/상담사');
  await answerAlert(page, '거절');
  await topScene(page, 'teamManageAdd');
  await press(page, '네, 권한요청하기');
  await expectScenes(page, 'mainStoreList', 'salesHome', 'salesTeamManageMent');
  await button(page, /new@kelvo.example.*초대코드 발송/).waitFor();
});

test('each kind of entry is removed by its own call, but not the owner, and not when refused', async () => {
  const page = await openTourScene('salesTeamManageMent');
  await press(page, /owner@kelvo.example/);
  await shown(page, '팀추가').waitFor();
  expect(await button(page, '팀원삭제').count()).toBe(0);
  await press(page, '닫기');

  await standin.reply({ method: 'DELETE', path: `${base}/users/*`, body: refusal });
  await press(page, /sales1@/);
  await press(page, '팀원삭제');
  await answerAlert(page, '팀원 삭제를 진행하시겠습니까?');
  await answerAlert(page, '거절');
  // Pressed without opening the entry again: the refusal has left its popup in place. Cancelling
  // the question does so too, as the close button is still there afterwards.
  await press(page, '팀원삭제');
  await answerAlert(page, '팀원 삭제를 진행하시겠습니까?', '취소');
  await press(page, '닫기');

  // Pairs each entry with the question it must raise: members are deleted, invitations cancelled.
  // The lookahead in the last pattern passes over 한가람 and finds another 관리자.
  const entries = [
    [/sales1@/, '팀원 삭제를'],
    [/sales5@/, '초대취소를'],
    [/sales.deputy@/, '초대취소를'],
    [/^(?!한가람).+\(관리자\)/, '팀원 삭제를'],
  ] as const;
  for (const [entry, question] of entries) {
    await press(page, entry);
    await press(page, '팀원삭제');
    await answerAlert(page, question);
    await topScene(page, 'salesTeamManageMent');
    await button(page, entry).waitFor({ state: 'detached' });
  }
  // A neighbour that was not chosen is still listed after the four removals.
  await button(page, /sales2@/).waitFor();
});

test('a transcript is labelled, and a correction whose speaker is not saved sends no text', async () => {
  const page = await openTourScene('salesTranscriptDetail');
  await page.getByRole('dialog').getByRole('button').click();
  const voice = page.getByRole('checkbox', { name: '이백 박스 정도요.' }).first();
  await voice.click();
  // The second click undoes the first, and with nothing chosen the confirmation is disabled. The
  // third click chooses again.
  await voice.click();
  expect(await button(page, '확인').last().isDisabled()).toBe(true);
  await voice.click();
  await press(page, '확인');

  const edit = (text: string) => button(page, `대화수정: ${text}`).first().click();
  await edit('안녕하세요');
  await page.getByRole('combobox', { name: '대안추천' }).click();
  await page.getByRole('radio', { name: /전해드렸습니다/ }).click();
  await standin.reply({ method: 'POST', path: `${transcript}/label`, drop: true, times: 0 });
  await press(page, '저장');
  await answerAlert(page, noNetwork);
  // The speaker's label goes out first, and its failure must hold back the text, or half a
  // correction would be saved.
  expect(await bodiesOf('PUT', transcript)).toEqual([]);
  await press(page, '취소');
  // The chosen alternative is also written in the dialog, so counting before it has gone would
  // find it there.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await page.getByText(/전해드렸습니다/).count()).toBe(0);
});

test('a correction sends the alternative with its place, or the typed text without one', async () => {
  const page = await openTourScene('salesTranscriptDetail:correction');
  await page.getByRole('combobox', { name: '대안추천' }).click();
  await page.getByRole('radio', { name: /전기 납품/ }).click();
  await press(page, '저장');
  await button(page, '대화수정: 네, 전기 납품').first().click();

  await page.getByRole('tab', { name: '직접입력' }).click();
  const field = page.getByRole('textbox', { name: '직접입력' });
  // Home and one step right put the caret behind the first 네, so typing " 네네" turns "네, 전기" into
  // "네 네네, 전기".
  await field.press('Home');
  await field.press('ArrowRight');
  await field.pressSequentially(' 네네');
  await page.getByRole('combobox', { name: '화자변경' }).click();
  await page.getByRole('radio').last().click();
  await press(page, '저장');
  const typed = '네 네네, 전기 납품 단가를 알고 싶어서요.';
  await button(page, `대화수정: ${typed}`).click();
  expect(await field.inputValue()).toBe(typed);

  // The sentence is said twice, and the tour has opened the later one.
  expect(await bodiesOf('PUT', transcript)).toEqual([
    { startTime: 28, index: 1, transcript: '네, 전기 납품 단가를 알고 싶어서요.' },
    { startTime: 28, transcript: typed },
  ]);
  // Both saves send a label. The first names no user, as no speaker was picked, and the second
  // carries the number of the one chosen.
  expect(await bodiesOf('POST', `${transcript}/label`)).toEqual([
    { key: 'spk_1', userId: null },
    { key: 'spk_1', userId: expect.any(Number) as number },
  ]);
});

test.each(['NanumSquare_acR', 'NanumSquare_acB'])('%s leaves no blank for a rare syllable', async (family) => {
  const page = await openTourScene('salesHome');
  const font = `32px ${family}`;
  // Fails for a face that this machine does not have, which is then passed over.
  await page.evaluate((name) => document.fonts.load(name, '김').then(Boolean, Boolean), font);
  await page.waitForFunction(() => document.fonts.status === 'loaded');
  const blanks = await page.evaluate(
    (name) =>
      ['김', '퀜', '똠', '•'].filter((character) => {
        // An untouched canvas holds nothing but zero bytes, so a character that leaves them all
        // zero was drawn as a blank and stays in the list.
        const pen = new OffscreenCanvas(40, 40).getContext('2d')!;
        pen.font = name;
        pen.fillText(character, 0, 32);
        return !pen.getImageData(0, 0, 40, 40).data.some(Boolean);
      }),
    font,
  );
  expect(blanks).toEqual([]);
});
