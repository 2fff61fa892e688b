import type { Page } from 'playwright-core';
import {
  answerAlert,
  bodiesOf,
  button,
  expectScenes,
  holdCall,
  noNetwork,
  openTourScene,
  prepareJourneys,
  pressButton,
  standin,
} from '../../app';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const salaryPath = '/api/v3/store/101/policy/salary';
const loadPath = '/api/v3/store/policy/getCommutePolicy';
const savePath = '/api/v3/store/policy/commutePolicy';

/**
 * The mapping runs inside the page, so only the scene names travel back to the test, in the order
 * in which the screens were handed over.
 */
const handOffs = (page: Page) => page.evaluate(() => window.host.handOffs.map(({ scene }) => scene));

/**
 * Saving takes two presses: the first opens a question, the second answers it and sends the
 * policy.
 */
async function confirmPayPolicy(page: Page): Promise<void> {
  await pressButton(page, '다음');
  await pressButton(page, '네, 맞습니다');
}

/** Turns each wheel of the open picker by so many rows, and confirms. */
async function turnWheels(page: Page, ...rows: number[]): Promise<void> {
  // The position of a number picks the wheel and its sign the direction: (-2, 1) turns the first
  // wheel two rows up and the second one row down. A zero leaves its wheel alone but must be
  // written to reach a later one.
  for (const [column, count] of rows.entries()) {
    const wheel = page.getByRole('slider').nth(column);
    for (let turn = 0; turn < Math.abs(count); turn++) await wheel.press(count < 0 ? 'ArrowUp' : 'ArrowDown');
  }
  await pressButton(page, '확인');
}

test('the overview shows each pay policy that is saved from it, and a failed save loses nothing', async () => {
  const page = await openTourScene('storePayPolicy');
  await pressButton(page, '급여 정책 수정하기');
  await pressButton(page, '25일');
  // The pay day alone is not enough; the button stays disabled until the period has been chosen
  // too.
  expect(await button(page, '다음').isDisabled()).toBe(true);
  await pressButton(page, '1일');
  await pressButton(page, '당월 1일 ~ 당월 말일');

  await pressButton(page, '다음');
  // Closing the question must send nothing and keep the choices, since the next confirmation
  // starts without choosing again.
  await pressButton(page, '닫기');
  await standin.reply({ method: 'PUT', path: salaryPath, drop: true, times: 0 });
  await confirmPayPolicy(page);
  await answerAlert(page, noNetwork);
  // The reset ends the dropping of saves. The second confirmation then follows without any new
  // choice, so 25 and 1 in the saved body come from what the page kept over the failure.
  await standin.reset();
  await confirmPayPolicy(page);
  await page.getByText('매월 25일').waitFor();
  await expectScenes(page, ...home, 'storePayPolicy');

  await pressButton(page, '급여 정책 수정하기');
  await pressButton(page, '5일');
  await pressButton(page, '16일');
  await confirmPayPolicy(page);
  await page.getByText('매월 5일').waitFor();
  // The period to the last day of the month is sent with 32 as its end. In the second policy only
  // the 16th is chosen as start, and the end follows as the day before, 15.
  expect(await bodiesOf(salaryPath)).toEqual([
    { salary_add_month: 1, salary_day: 25, salary_start_day: 1, salary_end_day: 32 },
    { salary_add_month: 0, salary_day: 5, salary_start_day: 16, salary_end_day: 15 },
  ]);
});

test('the other policies are edited in the host, which can ask for them to be loaded again', async () => {
  const page = await openTourScene('storePayPolicy');
  for (const editor of ['출퇴근 정책 수정하기', '일정 기능 수정하기', '고급기능 수정하기', '근무기록 조회']) {
    await button(page, editor).click();
    await pressButton(page, 'Return to the app');
  }
  expect(await handOffs(page)).toEqual([
    'CommutePolicyActivity',
    'SchedulerSettingsActivity',
    'AdvancedFeaturesActivity',
    'StaffWorkLogViewPermissionActivity',
  ]);
  // Four visits to the host have passed and the policies were still loaded only once: coming back
  // does not by itself load them again.
  expect(await standin.calls('/api/v3/store/101/policy')).toHaveLength(1);

  await standin.change({ setUp: { commutePolicies: { 101: { break_time_on_off: 0 } } } });
  await page.evaluate(() => {
    // The host asks for the reload by leaving the page's name in the store, and this has to happen
    // before the return. Afterwards host_update_flag must read 'false', as a string.
    window.host.store.set('host_update_scene_info', 'StorePayPolicy');
    window.host.returnToApp();
  });
  await page.getByText('휴게시간 없음').waitFor();
  expect(await page.evaluate(() => window.host.store.get('host_update_flag'))).toBe('false');
});

// The stored policy carries a field that the form does not show. It has to come back untouched, as
// does break_time_id, so the save must send the loaded policy with the changes laid over it.
test('the commute policy goes back whole, with the changes and the day on the workplace clock', async () => {
  const page = await openTourScene('storePayPolicy:abroad');
  // Noon at the workplace, written with its own offset. Two rows further on the day wheel the 10th
  // becomes the 12th, and the date is saved as midnight at offset -04:00, not at midnight of the
  // machine that runs the test.
  const apply_date = Date.parse('2026-03-10T12:00:00-04:00');
  await standin.change({ setUp: { commutePolicies: { 401: { apply_date, note: 'kept' } } } });
  await page.evaluate(() => window.host.open('payDayFromStoreInfoSetting'));
  await button(page, /^출근 +10분/).click();
  await turnWheels(page, -1, -1);
  await button(page, /^퇴근 +10분 .*앞으로/).click();
  await turnWheels(page, -2, 1);
  await pressButton(page, '4시간 근무시 30분 휴식');
  // Four rows down lead from 4 to 8 hours and one row from 30 to 60 minutes. Both values are still
  // saved although the switch pressed next turns breaks off.
  await turnWheels(page, 4, 1);
  await page.getByRole('switch').click();
  await pressButton(page, '2026.03.10 (화)');
  await turnWheels(page, 0, 0, 2);
  await page.getByText('위의 내용을 2026년 3월 12일부터 적용합니다.').waitFor();
  await pressButton(page, '저장');

  await page.getByText('휴게시간 없음').waitFor();
  expect(await bodiesOf(savePath)).toEqual([
    {
      store_id: 401,
      apply_date: Date.parse('2026-03-12T00:00:00-04:00'),
      apply_date_off: null,
      enuri_time: -5,
      enuri_time_e: 1,
      break_time_on_off: 0,
      unit_time: 8,
      break_time: 60,
      break_time_id: 901,
      note: 'kept',
    },
  ]);
});

test('a commute policy that could not be loaded is not saved: the press loads it again', async () => {
  const page = await openTourScene('storePayPolicy');
  // Failure and hold are both arranged before the page opens, so the first press on save falls
  // into a load that is still unanswered and then fails.
  await standin.reply({ method: 'POST', path: loadPath, status: 500 });
  const letGo = await holdCall(page, loadPath);
  await page.evaluate(() => window.host.open('payDayFromStoreInfoSetting'));
  await pressButton(page, '저장');
  letGo();
  await page.getByRole('alertdialog').getByRole('button').click();
  // With nothing loaded, this press has to fetch the policy instead of sending a form without
  // stored values. The rule text appears, and the list of saves stays empty.
  await pressButton(page, '저장');
  await button(page, '4시간 근무시 30분 휴식').waitFor();
  expect(await bodiesOf(savePath)).toEqual([]);
});

test('as a set-up step the policies lead from page to page, also after a step back, and then home', async () => {
  const page = await openTourScene('payPolicy:step');
  await confirmPayPolicy(page);
  await expectScenes(page, ...home, 'payPolicy', 'payDayFromStoreInfoSetting');
  // After a step back, the second confirmation must lead to the same next page without stacking it
  // twice; the final stack shows each policy page once.
  await pressButton(page, '뒤로');
  await confirmPayPolicy(page);
  await button(page, '휴게시간이란?').click();
  // The search is limited to the dialog, so a close button of the page behind it cannot be hit.
  await page.getByRole('dialog', { name: '휴게시간이란?' }).getByRole('button', { name: '닫기' }).click();
  await pressButton(page, '다음');
  await pressButton(page, '확인');
  await expectScenes(page, ...home, 'payPolicy', 'payDayFromStoreInfoSetting', 'payrollPolicyInstruction', 'dashboard');
});

// Each row gives the remembered tab, the pages expected after closing and the screens expected in
// the host. Only the dashboard tab puts a new page on top of the menu; the payroll tab returns
// home and hands over to the host as well.
test.each([
  ['scheduleTab', home, []],
  ['dashboardTab', [...home, 'storeInfoSetting', 'dashboard'], []],
  ['payrollSettingTab', home, ['PayrollSettingActivity']],
])('after the tab %s the information menu closes to %j %j', async (tab, scenes, hostScreens) => {
  const page = await openTourScene('storeInfoSetting');
  await page.evaluate((name) => window.host.store.set('base_tab_name', name), tab);
  await pressButton(page, '닫기');
  await expectScenes(page, ...scenes);
  // The hand-over may come after the pages have settled, so its number is awaited. With none
  // expected this holds at once, and the comparison below covers the names.
  await page.waitForFunction((count) => window.host.handOffs.length === count, hostScreens.length);
  expect(await handOffs(page)).toEqual(hostScreens);
});

test('the page about schedules tells why it was refused, and closes once it was taken', async () => {
  const path = '/api/v3/store/updateWorkTable';
  const page = await openTourScene('uploadScheduleChart');
  await standin.reply({ method: 'POST', path, body: { return_code: 1405, return_message: '권한이 없습니다.' } });
  await pressButton(page, '네, 알겠습니다');
  await answerAlert(page, '권한이 없습니다.');
  await pressButton(page, '네, 알겠습니다');
  await expectScenes(page, ...home);
  // Only the last body counts, as the refused attempt is recorded before it. The comparison is
  // strict about types: the creator goes out as a string, the workplace as a number.
  expect((await bodiesOf(path)).at(-1)).toEqual({ creator_id: '1001', memo: 'empty', src: '', store_id: 101 });
});
