/** How an owner looks after the people of a workplace: who works there, who wants to, and who has left. */
import type { Page } from 'playwright-core';
import {
  answerAlert,
  button,
  expectScenes,
  holdCall,
  launch,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
  tab,
  waiting,
} from '../../app';

prepareJourneys();

const staffPath = '/api/v3/owner/manageStaff';

/**
 * The keys are scene names as `expectScenes` knows them, and the values are the labels on the tabs
 * that lead there.
 */
const listTabs = {
  notifyJoiningStaffWork: '직원',
  notifyJoiningStaffOnGoing: '진행중',
  notifyJoiningRetirement: '퇴직자',
};

/**
 * Derived from the table, so a list added there is at once accepted by `openList` and by the table
 * of the last test.
 */
type StaffList = keyof typeof listTabs;

/** Goes from the café's home to one of its lists; `prepare` runs before the press that opens it. */
async function openList(list: StaffList, prepare?: () => Promise<unknown>): Promise<Page> {
  const page = await openTourScene('dashboard');
  // The employment list opens with the very tab that leads into this part of the app, so it needs
  // no first step and `prepare` must still come before its single press. The other two lists lie
  // behind it, and waiting for one of its people lets its requests finish before `prepare` changes
  // any replies.
  if (list !== 'notifyJoiningStaffWork') {
    await tab(page, '직원').click();
    await button(page, /이나래/).waitFor();
  }
  await prepare?.();
  await tab(page, listTabs[list]).click();
  return page;
}

test('people in employment and those who have left are listed by name, found, and opened', async () => {
  // Each of the four months gets the same figures, which is why every figure is expected four
  // times in the chart. The two who resigned are drawn as -2.
  const month = { staff_total_count: 14, staff_join_count: 3, staff_resign_count: 2 };
  const staffStatVO = ['2026-05', '2026-06', '2026-07', '2026-08'].map((name) => ({ index_datename: name, ...month }));
  // Month index 7 is August, and 00:30 UTC is 09:30 in Korea, which gives the time in the line
  // waited for below.
  await standin.reply({
    method: 'GET',
    path: `${staffPath}/getRollsStatList/101`,
    body: { return_code: 200, data: { staffStatVO, staff_stat_standard_time: Date.UTC(2026, 7, 5, 0, 30) } },
  });
  const page = await launch();
  await button(page, /한빛카페 인사/).click();
  await expectScenes(page, 'mainStoreList', 'dashboard');
  // The statistics are held back so that the tabs can be measured while the chart is still
  // missing. The same height after its arrival shows that the chart does not push the tabs down
  // under a finger.
  const goOn = await holdCall(page, `${staffPath}/getRollsStatList/101`);
  await tab(page, '직원').click();
  const heightOfTabs = async () => (await tab(page, '퇴직자').boundingBox())!.y;
  const heightBefore = await heightOfTabs();
  goOn();

  await page.getByText('* 2026년 08월 05일 (수) 09:30 기준').waitFor();
  expect(await heightOfTabs()).toBe(heightBefore);
  const chart = page.getByRole('img').filter({ hasText: '8월' });
  // Without `exact`, a figure such as 3 would also be found inside longer texts.
  for (const figure of ['14', '3', '-2']) expect(await chart.getByText(figure, { exact: true }).count()).toBe(4);
  const people = button(page, /직$|입력필요|관리자/);
  const names = async () => (await people.allTextContents()).map((text) => text.slice(0, 3));
  // `allTextContents` reads what is there at that moment and does not wait, so the list has to be
  // complete before the names are compared.
  await people.getByText('조새별').waitFor();
  expect(await names()).toEqual(['강바다', '박다솔', '이나래', '정마루', '조새별', '최라온']);

  const search = page.getByRole('textbox', { name: '직원명 검색' });
  // The syllable stands at the end of one name and in the middle of the other, so both matches
  // together show that the search looks at the whole name.
  await search.fill('다');
  await search.press('Enter');
  // The disappearance of somebody who does not match is the sign that the search has been applied;
  // reading earlier would give the old list.
  await people.getByText('조새별').waitFor({ state: 'detached' });
  expect(await names()).toEqual(['강바다', '박다솔']);
  await search.fill('');
  await search.press('Enter');
  // This person cannot be opened and is answered by an alert. The scenes checked after the next
  // press contain one `staffInfo`, so the refused press left none behind.
  await people.getByText('조새별').click();
  await answerAlert(page, 'storeStaffId is not Exist');
  await people.getByText('이나래').click();
  await expectScenes(page, 'mainStoreList', 'dashboard', 'notifyJoiningStaffWork', 'staffInfo');
  await page.goBack();

  await tab(page, '퇴직자').click();
  await people.getByText('윤아람').waitFor();
  expect(await names()).toEqual(['윤아람', '장예솔']);
  await tab(page, '홈').click();
  // The home tab puts a second `dashboard` on top of the lists and does not go back to the first.
  await expectScenes(
    page,
    ...['mainStoreList', 'dashboard', 'notifyJoiningStaffWork', 'notifyJoiningRetirement', 'dashboard'],
  );
});

test('the owner decides about everybody who wants to join', async () => {
  const path = `${staffPath}/joinRequestApproval`;
  const page = await openList('notifyJoiningStaffOnGoing');
  // While the first approval is held, the second half of the double click and the press for
  // another applicant both arrive. Neither may send anything, which the list of decisions at the
  // end confirms.
  const goOn = await holdCall(page, path);
  await button(page, '승인 오차오름').dblclick();
  await waiting(page).waitFor();
  // `force` skips the check that the button can receive the click, since the waiting sign may lie
  // over it.
  await button(page, '승인 서하람').click({ force: true });
  goOn();
  await answerAlert(page, '승인 완료 오차오름님의 입사요청을 승인하였습니다.');
  await button(page, '오차오름 설정').waitFor();

  const question = '요청 거절 서하람님의 입사지원을 거절하시겠습니까?';
  await button(page, '거절 서하람').click();
  await answerAlert(page, question, '취소');
  // The dropped call is still recorded, so the refusal of 2012 appears twice below: once lost,
  // once repeated by hand. The cancelled question adds no entry.
  await standin.reply({ method: 'POST', path, drop: true });
  await button(page, '거절 서하람').click();
  await answerAlert(page, question);
  await answerAlert(page, noNetwork);
  await button(page, '거절 서하람').click();
  await answerAlert(page, question);
  await page.getByRole('heading', { name: '입사지원(본트렐 앱)' }).waitFor({ state: 'detached' });
  const decisions = (await standin.calls(path)).map(({ body }) => [body?.user_id, body?.action]);
  expect(decisions).toEqual([
    [2011, 1],
    [2012, 2],
    [2012, 2],
  ]);

  await button(page, '이력서_표새롬').click();
  await page.locator('canvas').first().waitFor();
  await button(page, '닫기').click();
  await standin.reply({ method: 'DELETE', path: '/api/v3/stores/101/applicants/2', status: 500 });
  // The first round meets the status 500 and its alert; the second finds the reply used up and
  // deletes the applicant, so there is no further alert to answer.
  for (const answer of ['잘못된 시도입니다. (500)', undefined]) {
    await button(page, '삭제 도하늘').click();
    await answerAlert(page, '도하늘님의 입사지원을 거절하시겠습니까?');
    if (answer) await answerAlert(page, answer);
  }
  await button(page, '삭제 도하늘').waitFor({ state: 'detached' });
  await button(page, '신한결 설정').click();
  await expectScenes(
    page,
    'mainStoreList',
    'dashboard',
    'notifyJoiningStaffWork',
    'notifyJoiningStaffOnGoing',
    'staffInfoEdit',
  );
});

test('who may only look decides nothing and invites nobody; others send the invitation', async () => {
  // With role 8 all four actions are answered by an alert, and the empty list of calls shows that
  // an approval is stopped before it is sent.
  await standin.change({ stores: { 101: { roles: { 1001: 8 } } } });
  const page = await openList('notifyJoiningStaffOnGoing');
  for (const name of ['승인 오차오름', '거절 오차오름', '삭제 도하늘', '직원 초대하기']) {
    await button(page, name).click();
    await answerAlert(page, '권한이 없습니다');
  }
  expect(await standin.calls(`${staffPath}/joinRequestApproval`)).toEqual([]);

  await standin.change({ stores: { 101: { roles: { 1001: 32 } } } });
  // The role is changed while the page is open, so the invitation has to ask for it again. That
  // question is dropped once, and the same button must work at the next press.
  await standin.reply({ method: 'GET', path: '/api/v3/user/1001/stores/101/role', drop: true });
  await button(page, '직원 초대하기').click();
  await answerAlert(page, noNetwork);
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, '직원 초대하기').click();
  await answerAlert(page, '한빛카페님의 초대', '복사');
  // Copying ends some time after the press, so the clipboard is read repeatedly until the text is
  // in it.
  await page.waitForFunction(() =>
    navigator.clipboard.readText().then((text) => text.includes('프로필 ID hanbitcafe')),
  );
});

// Each row holds a list, a person whose name proves that it has loaded, and the requests it makes
// beyond those common to all three.
test.each<[StaffList, string, string[]]>([
  ['notifyJoiningStaffWork', '이나래', []],
  ['notifyJoiningStaffOnGoing', '안도담', ['/api/v3/user/1001/stores/101/role', '/api/v3/stores/101/applicants']],
  ['notifyJoiningRetirement', '윤아람', []],
])('%s says when it does not load, and loads at the next try', async (list, person, furtherPaths) => {
  const refusal = { success: false, return_code: 1999, return_message: '점검 중입니다.' };
  const staffList = { method: 'POST', path: `${staffPath}/getStaffList` };
  const paths = [`${staffPath}/getRollsStatList/101`, '/payroll/web/v2/kelvo-stores/101/storeStaffs', ...furtherPaths];

  // A success code without any data has to count as a failure too. The reply is set just before
  // the list's own tab is pressed, so that the employment list passed on the way does not use it
  // up.
  const page = await openList(list, () => standin.reply({ ...staffList, body: { return_code: 200 } }));
  const tryAgain = button(page, '다시 확인하기');
  // Each round lets one more request fail and expects its message, with the button still there for
  // the next round. The employment list goes through two rounds, the list of applicants through
  // four.
  for (const path of paths) {
    await tryAgain.waitFor();
    await standin.reply({ method: 'GET', path, body: refusal });
    await tryAgain.click();
    await answerAlert(page, refusal.return_message);
  }
  const goOn = await holdCall(page, staffList.path);
  await tryAgain.click();
  await waiting(page).waitFor();
  goOn();
  // The same name may also stand in a scene underneath, so only a visible one counts.
  await page.getByText(person).filter({ visible: true }).waitFor();
  expect(await tryAgain.count()).toBe(0);
});
