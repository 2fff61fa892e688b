/** How an owner looks through the staff's work records and puts them right. */
import type { Page } from 'playwright-core';
import { onClock } from '../../../standin/data/calendar';
import {
  answerAlert,
  button,
  exactButton,
  expectScenes,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
  waiting,
} from '../../app';
import { missedClockOut, pickHoursLater } from '../../steps/workRecords';

prepareJourneys();

const savePath = '/api/v3/owner/manageStaff/updateRollsList';
const home = ['mainStoreList', 'dashboard'];
const editor = 'workRecordAndCalendarEdit';
const hour = 3_600_000;

/**
 * Opens a scene on top of those already there. The properties are written into the script as JSON,
 * so they can hold plain data only.
 */
async function openOver(page: Page, key: string, properties: object): Promise<void> {
  await page.evaluate(`host.open('${key}', ${JSON.stringify(properties)})`);
}

test('a missed clock-out is completed, which the list and the calendar then show', async () => {
  // The newcomer has no other records.
  const start = onClock('Asia/Seoul').subtract(1, 'day').startOf('day').valueOf() + 9 * hour;
  await standin.change({ workRecords: { 1: missedClockOut(1, 101, 2006, start) } });
  const page = await openTourScene('rollsAbnormalList');

  await button(page, /조새별/).click();
  await expectScenes(page, ...home, 'rollsAbnormalList', editor);
  // A record without an end can't be saved; the time picked next is what frees the button.
  expect(await exactButton(page, '저장').isDisabled()).toBe(true);
  await pickHoursLater(page, /퇴근 시간/, 3);

  // The connection fails first and is restored below. The editor must keep the picked time
  // meanwhile, since it isn't entered again.
  await standin.reply({ method: 'POST', path: savePath, drop: true, times: 0 });
  await exactButton(page, '저장').click();
  await answerAlert(page, noNetwork);
  await standin.reply({ method: 'POST', path: savePath, times: 0 });
  await exactButton(page, '저장').click();
  await expectScenes(page, ...home, 'rollsAbnormalList');
  await button(page, /조새별/).waitFor({ state: 'detached' });
  // The picked end is 09:00 plus three hours. An existing record goes out under its own rolls_id
  // with modify_type 2, while the tests below expect 3 with rolls_id 0 for an added one and 4 for
  // a removed one.
  expect((await standin.calls(savePath)).at(-1)?.body).toEqual([
    { start_time: start, end_time: start + 3 * hour, rolls_id: 1, modify_type: 2, store_id: '101', user_id: 2006 },
  ]);

  // The month is taken from the record and not from today: on the first of a month, yesterday
  // belongs to the month before.
  const day = onClock('Asia/Seoul', start);
  const month = { startDate: day.startOf('month').valueOf(), endDate: day.endOf('month').valueOf() };
  await openOver(page, 'staffWorkRecordAndCalendar', { userId: 2006, roleId: 4, ...month });
  await page.getByText('총 3시간 0분').waitFor();
  await page.getByRole('img', { name: `${day.date()}일 근무(정상)`, exact: true }).waitFor();
  await button(page, /09:00 - 12:00 \(3시간 0분\)/).waitFor();
});

test('a missed clock-out that is completed from its card in the schedules stands there on the way back', async () => {
  const yesterday = onClock('Asia/Seoul').subtract(1, 'day').startOf('day');
  await standin.change({ workRecords: { 1: missedClockOut(1, 101, 2006, yesterday.valueOf() + 9 * hour) } });
  const page = await openTourScene('schedule');
  // The date must be the whole label or be followed by a comma, so a button that merely begins
  // with the same date isn't taken.
  await button(page, new RegExp(`^${yesterday.format('M월 D일')}(,|$)`)).click();
  await button(page, /조새별.*퇴근 미체크/).click();
  await button(page, /09:00 - /).click();
  await pickHoursLater(page, /퇴근 시간/, 3);
  await exactButton(page, '저장').click();
  await button(page, /09:00 - 12:00/).waitFor();
  // The schedule was loaded before the correction, so its card has to take up the new end without
  // being opened afresh.
  await page.goBack();
  await button(page, /조새별.*09:00 - 12:00/).waitFor();
});

test('a forgotten night is added to its own day once it ends on the next, and only once though the answer is lost', async () => {
  const page = await openTourScene('staffWorkRecordAndCalendar:withoutTerms');
  // Index 13 is the fourteenth day, which the expected start below reaches as the first of the
  // month plus 13 days. This holds because every day up to it is without a schedule.
  await button(page, '일정없음').nth(13).click();
  await exactButton(page, '추가하기').click();
  await pickHoursLater(page, /출근 시간/, 22);
  // Sixteen hours back from 22:00 is 06:00 on the same day, before the start, and so is refused.
  // The 24 hours added afterwards give 06:00 on the next day, eight hours after the start.
  await pickHoursLater(page, /퇴근 시간/, -16);
  await page.getByText('종료 시간은 시작 시간보다 빠를 수 없습니다.').waitFor();
  expect(await exactButton(page, '저장').isDisabled()).toBe(true);
  await pickHoursLater(page, /퇴근 시간/, 24);
  await loseAnswer(page, savePath);
  await exactButton(page, '저장').click();
  await answerAlert(page, noNetwork);
  await expectScenes(page, ...home, 'staffWorkRecordAndCalendar');
  await button(page, /22:00 - 06:00/).waitFor();
  const start = onClock('Asia/Seoul').startOf('month').add(13, 'day').valueOf() + 22 * hour;
  // One call only: after the lost answer the record is found in place instead of being sent again.
  expect((await standin.calls(savePath)).map(({ body }) => body)).toMatchObject([
    [{ start_time: start, end_time: start + 8 * hour, rolls_id: 0, modify_type: 3, user_id: 2006 }],
  ]);
});

test('a record removed from last month leaves an absence behind', async () => {
  const page = await openTourScene('staffWorkRecordAndCalendar');
  await button(page, /^총 /).click();
  await button(page, /남음$/).waitFor();

  const lastMonth = onClock('Asia/Seoul').startOf('month').subtract(1, 'month');
  await button(page, /\.01 - /).click();
  // Months count from 0, so 11 is December. When last month was December it lies in the previous
  // year, and the picker has to go back a year first.
  if (lastMonth.month() === 11) await button(page, '이전').click();
  await exactButton(page, `${lastMonth.month() + 1}월`).click();
  await exactButton(page, '조회하기').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, lastMonth.format('YYYY.MM.01 - ')).waitFor();
  const absences = page.getByRole('img', { name: '결근' });
  // Counted only after the new month's heading is shown, since count() doesn't wait and would
  // otherwise count the absences of the month before.
  const before = await absences.count();

  await button(page, /8시간 0분/)
    .first()
    .click();
  await exactButton(page, '삭제하기').click();
  await page.getByRole('alertdialog').getByRole('button', { name: '확인' }).click();
  // The second click must not save again, which the single expected call confirms.
  await exactButton(page, '저장').dblclick();
  // nth() counts from 0, so this waits for one absence more than before: with 2 at first, nth(2)
  // is the third.
  await absences.nth(before).waitFor();
  await expectScenes(page, ...home, 'staffWorkRecordAndCalendar');
  expect((await standin.calls(savePath)).map(({ body }) => body)).toMatchObject([[{ modify_type: 4 }]]);
});

test('the older calendar creates a record of somebody at work, and then returns to its first month', async () => {
  const page = await openTourScene('workRecordAndCalendar');
  const now = onClock('Asia/Seoul');
  const thisMonth = exactButton(page, now.format('YYYY년 M월'));
  await thisMonth.click();
  // One step up on the first wheel goes back a year, so the calendar stands away from its first
  // month when the record is created.
  await page.getByRole('slider').first().press('ArrowUp');
  await exactButton(page, '확인').click();
  await button(page, `${now.year() - 1}년`).waitFor();

  await button(page, '근무기록 생성하기').click();
  await page.getByRole('switch', { name: '근무중' }).click();
  expect(await exactButton(page, '생성').isDisabled()).toBe(true);
  // Moves the time by nothing and only confirms it. Even for somebody at work the start has to be
  // picked once before the button is enabled; the end stays null.
  await pickHoursLater(page, /출근 시간/, 0);
  await exactButton(page, '생성').click();
  await thisMonth.waitFor();
  const [created] = await standin.calls('/api/v3/owner/manageStaff/createRolls');
  expect(created?.body).toEqual([
    { create_type: 3, start_date: expect.any(Number), end_date: null, store_id: '101', user_id: 2002 },
  ]);
});

describe('the review of shared phones', () => {
  const records = (page: Page) => button(page, /Galaxy S24/);

  test('shows a correction, and closes once the last phone is confirmed', async () => {
    const page = await openTourScene('abusingConfirm');
    await records(page).first().click();
    await pickHoursLater(page, /퇴근 시간/, 1);
    await exactButton(page, '저장').click();
    await page.getByText('관리자 수정').waitFor();
    // The confirmation is pressed only when nothing is being waited for any more.
    await waiting(page).waitFor({ state: 'detached' });
    await exactButton(page, '확인').click();
    await expectScenes(page, ...home);
  });

  test('keeps a manager without full authority out of the editor', async () => {
    // The role has to be lowered before the scene opens. The records can still be seen, but
    // pressing one ends in the alert with the scene stack unchanged.
    await standin.change({ stores: { 101: { roles: { 1001: 32 } } } });
    const page = await openTourScene('abusingConfirm');
    await records(page).first().click();
    await answerAlert(page, '권한이 없습니다');
    await expectScenes(page, ...home, 'abusingConfirm');
  });
});
