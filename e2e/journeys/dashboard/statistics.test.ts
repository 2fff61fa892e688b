/** How an owner looks at the staff's comings and goings, and chooses which of it the home shows. */
import type { Page } from 'playwright-core';
import { answerAlert, button, expectScenes, openTourScene, prepareJourneys, standin, visibleText } from '../../app';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const settingPath = '/api/v3/store/101/user/setting';

/**
 * A string given as the name also matches a part of it, so '미체크율' is enough for a card with a
 * longer label.
 */
const handle = (page: Page, name: string) => page.getByRole('slider', { name });

test('the statistics follow the records and the period, and are searched by name', async () => {
  const page = await openTourScene('dashboard');
  await button(page, /^더 보기$/)
    .nth(1)
    .click();
  await expectScenes(page, ...home, 'commuteStatistics', 'commuteWorkHours');
  await visibleText(page, '(선택하신 기간의 최대근무시간: 52시간)').waitFor();

  const record = {
    rolls_id: 1,
    store_id: 101,
    user_id: 2006,
    status: 'normal',
    start_time: Date.now(),
    end_time: Date.now(),
  };
  // The adjusted 30,000 minutes and the extra 135 make 30,135, which is 502 hours and 15 minutes,
  // the total awaited below.
  await standin.change({ workRecords: { 1: { ...record, adjust_work_minutes: 30_000, extra_work_time: 135 } } });
  // Adding nine hours before reading the UTC month gives the month at UTC+9 whatever the time zone
  // of the machine: 20:00 UTC on 31 January already counts as February. Months count from 0, hence
  // the added 1.
  const month = new Date(Date.now() + 9 * 3_600_000).getUTCMonth() + 1;
  await button(page, /\d ~ \d/).click();
  await page.getByRole('dialog').getByRole('tab').last().click();
  await page.getByRole('dialog').getByText(`${month}월`, { exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: '조회하기' }).click();
  await visibleText(page, '502시간 15분').waitFor();
  // At 52 hours a week, four weeks make 208 and five make 260; which of them shows depends on the
  // month.
  await visibleText(page, /최대근무시간: (208|260)시간/).waitFor();

  const search = page.getByRole('textbox', { name: '직원 이름으로 검색' });
  await search.pressSequentially(' 바다 ');
  await visibleText(page, '조새별').waitFor({ state: 'detached' });
  expect(await search.inputValue()).toBe('바다');
  // This puts the caret between the two letters. The keys go in one by one, so a caret that jumped
  // to the end after x would give '바x다y'.
  await search.press('ArrowLeft');
  await search.pressSequentially('xy');
  expect(await search.inputValue()).toBe('바xy다');
  await visibleText(page, '해당되는 직원이 없습니다').waitFor();

  await page.getByRole('tab', { name: '지각횟수' }).click();
  await visibleText(page, /총 지각횟수는 [1-9]/).waitFor();
});

test('without a weekly maximum the work hours begin with the month', async () => {
  await standin.change({
    stores: {
      101: { settings: { WEEKLY_WORKING_HOURS_ENABLED: { env_id: 'WEEKLY_WORKING_HOURS_ENABLED', value: '0' } } },
    },
  });
  const page = await openTourScene('commuteWorkHours');
  await visibleText(page, /직원들의 평균 근무시간은/).waitFor();
  await button(page, /\.01 ~ .*\.(28|29|30|31)/).waitFor();
});

test('cards are switched, dragged and moved by keys; nothing is saved before it was loaded', async () => {
  const page = await openTourScene('dashboard');
  await standin.reply({ method: 'GET', path: settingPath, body: { return_code: 1999, return_message: '점검 중' } });
  await button(page, '근무통계 모듈 편집').click();
  await answerAlert(page, '점검 중');
  // The load has just failed, so this press must leave the scene open: the steps below go on in
  // it.
  await button(page, '저장').click();

  await button(page, '총 근무시간 삭제').click();
  await button(page, '지각횟수 삭제').click();
  await button(page, '출/퇴근 미체크율 삭제').click();
  await answerAlert(page, '하나의 모듈은 반드시 남겨두어야 합니다.');
  await button(page, '지각횟수 추가').click();
  await button(page, '총 근무시간 추가').click();
  await handle(page, '총 근무시간').dragTo(handle(page, '미체크율'));
  await handle(page, '지각횟수').focus();
  // With three cards, two steps up reach the top from any place, so the third must change nothing;
  // the step down and up ends at the top again.
  for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowDown', 'ArrowUp']) await page.keyboard.press(key);
  await button(page, '출/퇴근 미체크율 삭제').click();
  await button(page, '저장').click();
  await expectScenes(page, ...home);
  // Calls without a body drop out, and the others become one object keyed by env_id, so the order
  // of the requests does not matter.
  expect(
    Object.fromEntries(
      (await standin.calls(settingPath)).flatMap(({ body }) => (body ? [[body.env_id, body.value]] : [])),
    ),
  ).toEqual({
    STATISTICS_ROLLS_LIST: '["commute_lateness_count","total_work_time"]',
    ROLLS_ABNORMAL_RATE_ENABLED: 0,
    COMMUTE_LATENESS_COUNT_ENABLED: 1,
    TOTAL_WORK_TIME_ENABLED: 1,
  });

  await button(page, '새로고침').press('Enter');
  await visibleText(page, '출근 미체크율').waitFor({ state: 'detached' });
  await visibleText(page, '평균 지각횟수').waitFor();
  // The texts come in page order, so this checks the sequence of the cards as well.
  expect(await visibleText(page, /^(평균 지각횟수|정상근무|출근 미체크율)$/).allTextContents()).toEqual([
    '평균 지각횟수',
    '정상근무',
  ]);
});
