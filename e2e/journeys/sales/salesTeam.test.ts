import type { Page } from 'playwright-core';
import {
  answerAlert,
  button,
  expectScenes,
  loseAnswer,
  noNetwork,
  openTourScene,
  postedTo,
  prepareJourneys,
  refusal,
  standin,
  topScene,
} from '../../app';
import { press, shown } from '../../onTop';

prepareJourneys();

const base = '/v1/sales/sales-stores/203';

/**
 * Ends on the confirming press without waiting for an answer, because callers go on to expect
 * either success, a refusal or a lost connection.
 */
async function invite(page: Page, email: string, role: string): Promise<void> {
  await page.getByPlaceholder('sales@example.com').fill(email);
  await page.getByRole('tab', { name: role, exact: true }).click();
  await press(page, '정보조회 권한 요청하기');
  await press(page, '네, 권한요청하기');
}

test('the set-up card shares the guide, counts an invitation, and serves the owner alone', async () => {
  const page = await openTourScene('salesHome:setup');
  // The replacement keeps the shared content on `window`, so the test can wait for it and read the
  // text instead of opening a system dialog.
  await page.evaluate('navigator.share = async (content) => void (window.shared = content)');
  await press(page, /STEP 1/);
  await page.waitForFunction('window.shared');
  expect(await page.evaluate('shared.text')).toMatch(/^주식회사 다온마트 영업 관리자 한가람 님이\n고객님을/);

  await press(page, /STEP 2/);
  await invite(page, 'head@kelvo.example', '관리자');
  await shown(page, /^50%$/).waitFor();
  expect(await postedTo('/api/v3/stores/203/invitation')).toEqual([{ email: 'head@kelvo.example', roleId: 16 }]);
  expect(await button(page, /STEP 2/).isDisabled()).toBe(true);

  // The role becomes 16, the same number the 관리자 invitation carried, and the step that shared
  // before now ends in an alert.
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
  // The refused form is still filled in, so confirming again is enough.
  await press(page, '네, 권한요청하기');
  await expectScenes(page, 'mainStoreList', 'salesHome', 'salesTeamManageMent');
  await button(page, /new@kelvo.example.*초대코드 발송/).waitFor();
});

test.each([
  ['영업사원/상담사', `${base}/invitation`],
  ['관리자', '/api/v3/stores/203/invitation'],
])('an invitation as %s whose answer was lost is not sent again', async (role, path) => {
  const page = await openTourScene('salesTeamManageMent');
  await press(page, '팀추가');
  await loseAnswer(page, path);
  await invite(page, 'new@kelvo.example', role);
  await answerAlert(page, noNetwork);
  await press(page, '네, 권한요청하기');
  await expectScenes(page, 'mainStoreList', 'salesHome', 'salesTeamManageMent');
  await button(page, /new@kelvo.example.*초대코드 발송/).waitFor();
  // Both presses together leave one recorded POST, although the first one looked like a network
  // failure to the user.
  expect(await postedTo(path)).toHaveLength(1);
});

test('each kind of entry is removed by its own call, but not the owner, and not when refused', async () => {
  const page = await openTourScene('salesTeamManageMent');
  await press(page, /owner@kelvo.example/);
  await shown(page, '팀추가').waitFor();
  // `count()` reads at once without waiting, so the wait above has to come first.
  expect(await button(page, '팀원삭제').count()).toBe(0);
  await press(page, '닫기');

  await standin.reply({ method: 'DELETE', path: `${base}/users/*`, body: refusal });
  await press(page, /sales1@/);
  await press(page, '팀원삭제');
  await answerAlert(page, '팀원 삭제를 진행하시겠습니까?');
  await answerAlert(page, '거절');
  await press(page, '팀원삭제');
  await answerAlert(page, '팀원 삭제를 진행하시겠습니까?', '취소');
  await press(page, '닫기');

  // Each pattern is paired with the start of its question. The lookahead in the last one skips the
  // 관리자 whose name begins with 한가람.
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
  await button(page, /sales2@/).waitFor();
});
