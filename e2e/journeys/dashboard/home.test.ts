/** A workplace's home: what it shows, where it leads, and what the host can ask of it. */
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
  stored,
  visibleText,
} from '../../app';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const summaryPath = '/api/v3/store/dashBoard';
const refusal = { success: false, return_code: 1999, return_message: '점검 중입니다.' };

/**
 * Goes in through the list of workplaces, as a user would, instead of by a tour scene. Values
 * given as store are in place before the app starts.
 */
async function enterCafe(store?: Record<string, string>): Promise<Page> {
  const page = await launch({ store });
  await button(page, /한빛카페 인사/).click();
  return page;
}

/** Closes the top scene once it has loaded; until then its veil takes the key. */
async function backHome(page: Page): Promise<void> {
  await page.evaluate(() => window.watcher.untilQuiet());
  await page.goBack();
  await expectScenes(page, ...home);
}

/** The host leaves a request and brings the app back. */
async function ask(page: Page, sceneInfo: string, values: Record<string, string> = {}): Promise<void> {
  await page.evaluate(
    (all) => {
      // All keys are written before the app is brought back, so it finds the request together with
      // the values that belong to it.
      Object.keys(all).forEach((key) => window.host.store.set(key, all[key]!));
      window.host.returnToApp();
    },
    {
      host_update_scene_info: sceneInfo,
      native_bottom_navigation_bar_click: 'true',
      native_top_navigation_bar_click: 'true',
      ...values,
    } as typeof values,
  );
  // The app empties this key when it takes the request up. Waiting for that keeps a following
  // request from overwriting one not yet read.
  await page.waitForFunction(() => window.host.store.get('host_update_scene_info') === '');
  await page.evaluate(() => window.watcher.untilQuiet());
}

test('every card leads to its scene or to the host', async () => {
  const page = await openTourScene('dashboard');
  for (const [name, scene] of [
    [/^일정 변경 요청/, 'scheduleModifyRequest'],
    [/^연장근무 관리/, 'overtimeManagement'],
    [/^출퇴근 미체크 내역/, 'rollsAbnormalList'],
    [/^고용정보 입력/, 'notifyJoiningStaffOnGoing'],
    [/^배터리 잔여일 D-4/, 'batteryRemaining'],
    [/^확인 필요/, 'abusingConfirm'],
    [/^신규입사 지원자가 4명/, 'notifyJoiningStaffOnGoing'],
    [/^사업장 프로필 페이지 관리/, 'storeProfileSetting'],
    [/^사업장 소식 포스팅/, 'writeTimeLine'],
    [/^타임라인, 새 글$/, 'sendbirdChat'],
    [/^설정$/, 'storeInfoSetting'],
  ] as const) {
    await button(page, name).click();
    // Home fills the first two places of the stack, so index 2 is the scene the card has just
    // opened.
    await page.waitForFunction((key) => window.host.scenes()[2] === key, scene);
    await backHome(page);
  }
  await button(page, '본트렐 블로그 2/3').press('Enter');
  await expectScenes(page, ...home, 'web');
  await backHome(page);
  await button(page, /방문자 수 더 보기/).click();
  // Clicks the page near the text's corner while the popup is open. Playwright would normally
  // insist that the text itself receives the click, which a layer on top prevents; force skips
  // that check. The popup has to close from it.
  await visibleText(page, '전날 대비').click({ position: { x: 2, y: 12 }, force: true });
  await button(page, '웹에서 미리보기').waitFor({ state: 'detached' });
  await button(page, /방문자 수 더 보기/).click();
  await button(page, '웹에서 미리보기').click();
  await page.locator('iframe[src$="/profile/hanbitcafe"]').waitFor();
  await backHome(page);

  for (const name of [/^출퇴근 시간 입력 요청/, /^최소 근무시간/, /^알림$/]) {
    await button(page, name).click();
    await button(page, 'Return to the app').click();
  }
  // These three leave the app instead of opening a scene, and the host records them in the order
  // they were pressed.
  expect((await page.evaluate(() => window.host.handOffs)).map(({ action }) => action)).toEqual([
    'goChangeCommuteTime',
    'goMinWorkingHoursUnmetHistory',
    'goNotice',
  ]);
  // After all these ways out and back, the summary has been fetched just once: returning home must
  // not load it again.
  expect(await standin.calls(summaryPath)).toHaveLength(1);
}, 150_000);

test('only full authority enters times for the staff', async () => {
  await standin.change({ stores: { 101: { roles: { 1001: 32 } } } });
  const page = await enterCafe();
  await button(page, /^출퇴근 시간 입력 요청/).click();
  await answerAlert(page, '권한이 없습니다');
  expect(await page.evaluate(() => window.host.handOffs)).toEqual([]);
});

test('what the host asks for happens once, however many homes are open', async () => {
  const page = await openTourScene('dashboard');
  const scenes = [...home];
  // A lone brace isn't valid JSON. The request still has to be used up without opening a scene, or
  // the stacks compared below would be one longer.
  await ask(page, 'staffInfoEdit4', { staffInfoCase: '{' });
  const staff = { staffInfoKelvoUserId: '2001', staffInfoStoreStaffId: '52001', staffInfoStaffInfoId: '62001' };
  // The two dashboard requests come first so that three homes are open for the rest. Each later
  // request must add one scene and not three: after the third, the stack is mainStoreList, three
  // times dashboard, and notifyJoiningStaffWork.
  for (const [sceneInfo, scene] of [
    ['DashboardTab', 'dashboard'],
    ['DashboardTab', 'dashboard'],
    ['NotifyJoiningStaffWorkTab', 'notifyJoiningStaffWork'],
    ['ScheduleTab', 'schedule'],
    ['KelvoTalk', 'sendbirdChat'],
    ['DeviceRequest', 'deviceRequest'],
    ['StaffInfoByInWorkingList', 'staffInfo'],
    ['StoreInfoSetting', 'storeInfoSetting'],
    ['ZorvelSignUpPasscode', 'zorvelSignupPasscode'],
  ] as const) {
    await ask(page, sceneInfo, { ...staff, staffInfoSettingMapperId: '72001', staffInfoEmploymentType: '1' });
    scenes.push(scene);
    await expectScenes(page, ...scenes);
  }
}, 150_000);

test('the host can ask for the pay runs, for somebody who has left and for somebody who is joining', async () => {
  const page = await openTourScene('dashboard');
  const paths: string[] = [];
  // Listening begins before the first request of the host, so the addresses called by the scenes
  // it opens are all collected.
  page.on('request', (request) => paths.push(request.url()));
  const [payrollStoreId] = await stored(page, 'payroll_store_id');
  await ask(page, 'PayrollTab');
  await expectScenes(page, ...home, 'salaryTab');
  // At least one call must carry the stored payroll id, which shows that the pay runs were opened
  // for this workplace.
  expect(paths.filter((path) => path.includes(`/${payrollStoreId}/`))).not.toEqual([]);
  await backHome(page);

  await ask(page, 'StaffInfoByRetiredList', {
    staffInfoKelvoUserId: '2007',
    staffInfoStoreStaffId: '52007',
    staffInfoStaffInfoId: '62007',
    staffInfoSettingMapperId: '72007',
    staffInfoEmploymentType: '1',
  });
  await expectScenes(page, ...home, 'staffInfo');
  await visibleText(page, /^고용정보$/).click();
  await visibleText(page, '4대보험 상실신고').waitFor();
  await backHome(page);

  await ask(page, 'staffInfoEdit5', { staffInfoCase: JSON.stringify({ user_id: 2013 }) });
  await expectScenes(page, ...home, 'staffInfoEdit');
  await visibleText(page, '일정 추가하기').waitFor();
  // An id that got lost on the way would end up in an address as one of these words. The word
  // boundary leaves longer names that merely begin with them alone.
  expect(paths.filter((path) => /\/(NaN|undefined|null)\b/.test(path))).toEqual([]);
}, 150_000);

test('nothing of one workplace is left in the next, even when that cannot be loaded', async () => {
  const page = await openTourScene('dashboard');
  // Makes sure there is something to lose; otherwise the false expected at the end could have been
  // there from the start.
  expect(await stored(page, 'payroll_authenticated')).toEqual(['true']);
  await button(page, '사업장 목록').click();
  // Both loads of the next workplace are refused, so no fresh data can cover up values left from
  // the first one.
  await standin.reply({ method: 'POST', path: '/payroll/web/v2/mobile/stores', body: refusal });
  await standin.reply({ method: 'POST', path: summaryPath, body: { ...refusal, return_message: '홈 점검' } });
  await holdCall(page, '/stores/new_post');
  await button(page, /다온마트.* 인사/)
    .first()
    .click();
  await answerAlert(page, refusal.return_message);
  await answerAlert(page, '홈 점검');

  // A trial click checks that the button could be pressed without pressing it. It must not be
  // covered although the call for new posts is still held, and its name must end without the mark
  // for new posts.
  await button(page, /^타임라인$/).click({ trial: true });
  await page.getByRole('heading', { name: /다온마트/ }).waitFor();
  // The ids must be cleared along with the flag; the store holds text, hence the word null in
  // quotes.
  expect(await stored(page, 'payroll_store_id', 'payroll_user_id', 'payroll_authenticated')).toEqual([
    'null',
    'null',
    'false',
  ]);
  expect(await visibleText(page, /한빛카페|근무 통계/).count()).toBe(0);
});

test('without its settings, its blog and its payroll link the home still shows the real visitors, and a pull brings the rest', async () => {
  await standin.reply({ method: 'GET', path: '/api/v3/store/101/user/setting', body: refusal });
  // The blog answers only after 14 seconds, so the home has to show its figures without waiting
  // for it.
  await standin.reply({ method: 'GET', path: '/wp-json/wp/v2/posts', delay: 14_000 });
  await standin.reply({ method: 'POST', path: '/payroll/web/v2/mobile/stores', drop: true });
  const page = await enterCafe();
  // The alerts are answered in this order: first the dropped payroll link, then the refused
  // settings.
  await answerAlert(page, noNetwork);
  await answerAlert(page, refusal.return_message);
  await visibleText(page, '/1,284').waitFor();
  await visibleText(page, '해당되는 직원이 없습니다').waitFor();
  expect(await button(page, /블로그/).count()).toBe(0);
  expect(await stored(page, 'payroll_authenticated')).toEqual(['false']);

  // Holds the summary back so that the progress bar stays long enough to be seen; goOn lets the
  // answer through.
  const goOn = await holdCall(page, summaryPath);
  await button(page, '새로고침').press('Enter');
  await page.getByRole('progressbar', { name: '통계 정보를 불러오고 있습니다...' }).waitFor();
  goOn();
  await button(page, /^일정 변경 요청/).waitFor();
  expect(await button(page, /블로그/).count()).toBe(3);
  expect(await stored(page, 'payroll_authenticated')).toEqual(['true']);
});

test('a new workplace greets its owner until the server has heard of it', async () => {
  const tutorial = '/api/v3/store/101/dashboard/tutorial';
  // The first confirmation is refused, so the greeting has to stay open for a second one. Two
  // calls are expected in the end, and only then is the flag for a new workplace false.
  await standin.reply({ method: 'POST', path: tutorial, body: refusal });
  const page = await enterCafe({ isCreatedNow: 'true', createdStoreId: '101' });
  const confirm = page.getByRole('dialog').getByRole('button', { name: '확인' });
  await confirm.click();
  await answerAlert(page, refusal.return_message);
  await confirm.click();
  await confirm.waitFor({ state: 'detached' });
  expect(await standin.calls(tutorial)).toHaveLength(2);
  expect(await stored(page, 'isCreatedNow')).toEqual(['false']);
});
