/** How an owner looks at the schedules, and answers the staff's requests to change them. */
import type { Page } from 'playwright-core';
import { day, onClock } from '../../../standin/data/calendar';
import { coming } from '../../../standin/features/schedules/seed';
import {
  answerAlert,
  button,
  exactButton,
  expectScenes,
  launch,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
  topScene,
} from '../../app';

prepareJourneys();

const decisions = '/v1/schedule/101/scheduleMemberRequest/approve';
const approval = '요청을 승인하시면 요청된 일정대로 변경됩니다. 승인하시겠습니까?';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * `Number` drops leading zeros, so "2025-03-05" gives the name "3월 5일" as the page writes it.
 */
function partsOf(date: string) {
  const [year, month, dayOfMonth] = date.split('-').map(Number);
  return { year: year!, month: month!, name: `${month}월 ${dayOfMonth}일` };
}

const dayTitle = (page: Page, date: string) => heading(page, `${partsOf(date).year}년 ${partsOf(date).name}`);
/**
 * The start anchor keeps "1월 5일" from matching "11월 5일", and the name must end there or go on with
 * a comma.
 */
const dayCell = (page: Page, date: string) => button(page, new RegExp(`^${partsOf(date).name}(,|$)`));

/**
 * Leaves the popup open, so the caller decides whether to search or close it. The year is pressed
 * only for a later year, so the date must not lie in a past one.
 */
async function pickMonthOf(page: Page, date: string): Promise<void> {
  const { year, month } = partsOf(date);
  await exactButton(page, '조회기간 설정하기').click();
  const popup = page.getByRole('dialog');
  if (year > partsOf(day()).year) await popup.getByRole('button', { name: `${year}년` }).click();
  await popup.getByText(`${month}월`, { exact: true }).click();
}

async function showDay(page: Page, date: string): Promise<void> {
  await pickMonthOf(page, date);
  await button(page, '조회하기').click();
  await dayCell(page, date).click();
}

test('the engine is fetched with the first schedule scene, which opens on today', async () => {
  const page = await launch({ store: { store_id: '101', store_name: '한빛카페' } });
  await expectScenes(page, 'mainStoreList');
  // Fetches each script the page has loaded so far and looks for a piece of text that marks the
  // engine. The same check is false before the first schedule scene and true after it.
  const hasEngine = () =>
    page.evaluate(`Promise.all(
      performance.getEntriesByType('resource')
        .filter(({ name }) => name.endsWith('.js'))
        .map(({ name }) => fetch(name).then((response) => response.text()))
    ).then((scripts) => scripts.some((script) => script.includes('DeletedScheduleRequest')))`);
  expect(await hasEngine()).toBe(false);
  await page.evaluate(() => window.host.open('schedule'));
  await dayTitle(page, day()).waitFor();
  expect(await hasEngine()).toBe(true);
});

test('another month is picked or left, a day shows its people, and a person leads to the work records', async () => {
  const page = await openTourScene('schedule');
  // Two months span at most 62 days, so 70 days ahead is never in the current month.
  const later = day(70);
  await pickMonthOf(page, later);
  await page.getByRole('dialog').getByRole('button', { name: '닫기' }).click();
  // Closing the popup discards the pick, and the heading keeps the current month.
  await heading(page, onClock('Asia/Seoul').format('YYYY년 MM월')).waitFor();

  await pickMonthOf(page, later);
  await button(page, '조회하기').click();
  // Today's title has to be gone first; otherwise the wait after 오늘 would pass without the button
  // doing anything.
  await dayTitle(page, day()).waitFor({ state: 'detached' });
  await exactButton(page, '오늘').click();
  await dayTitle(page, day()).waitFor();

  await showDay(page, coming(2, 'Asia/Seoul'));
  await heading(page, '연차').waitFor();
  await button(page, /\(월급직\)/)
    .first()
    .click();
  await topScene(page, 'staffWorkRecordAndCalendar');
});

test('a weekly pattern that is written through from the terms of employment stands in the schedules', async () => {
  // Gives person 2003 a name the test can look for, both in the terms and in the schedules.
  await standin.change({ people: { 2003: { last_name: '남', first_name: '여울' } } });
  const page = await openTourScene('staffInfoEdit');
  await exactButton(page, '월 / 수 / 금 일정 삭제').click();
  await exactButton(page, '+ 일정 추가하기').click();
  await button(page, /^남여울 목/).click();
  await button(page, /주간 09:00-18:00/).click();
  await exactButton(page, '저장').click();
  // Agreeing here carries the new pattern into the schedules, which the single call to the
  // contract path confirms at the end.
  await answerAlert(page, '이후 근무일정에도 반영하시겠습니까?', '네');
  await exactButton(page, '수정하기').click();
  await answerAlert(page, '전자 근로계약서 체결을 진행할까요?', '아니오');
  await expectScenes(page, 'mainStoreList', 'dashboard');

  await page.evaluate(() => window.host.open('schedule'));
  await showDay(page, coming(4, 'Asia/Seoul'));
  await button(page, /남여울/).waitFor();
  expect(await standin.calls('/v1/schedule/101/contract')).toHaveLength(1);
});

test("a day that cannot be loaded does not show another day's people", async () => {
  const page = await openTourScene('schedule');
  await standin.reply({ method: 'GET', path: '/v1/schedule/101/rolls', drop: true });
  // Picks a day of this month other than today: the 15th, or the 16th when today is the 15th.
  await dayCell(page, `${day().slice(0, 8)}${day().endsWith('15') ? 16 : 15}`).click();
  await answerAlert(page, noNetwork);
  // A failed load must not look like a day without shifts; that heading may appear only after the
  // retry succeeds.
  expect(await heading(page, '일정 없음').count()).toBe(0);
  await button(page, /다시/).click();
  await heading(page, '일정 없음').waitFor();
});

test('the editor stays shut while somebody else edits, and the export goes to the host', async () => {
  // User 2001 holds the lock, and the tutorial is marked as read so that it cannot come up in
  // place of the editor.
  await standin.change({ schedules: { tutorialRead: { 1001: true }, locks: { 101: 2001 } } });
  const page = await openTourScene('schedule');
  await button(page, '엑셀 내보내기').click();
  await page.waitForFunction(() => window.host.handOffs.at(-1)?.action === 'goWorkingDocumentExport');
  // The page has handed over to the host, so the test returns to the app before it goes on.
  await page.evaluate(() => window.host.returnToApp());

  await exactButton(page, '일정 편집').click();
  await answerAlert(page, '일정을 편집하고 있습니다.');
  // Freeing the lock is enough: the same button now opens the editor.
  await standin.change({ schedules: { locks: { 101: null } } });
  await exactButton(page, '일정 편집').click();
  await topScene(page, 'scheduleEdit');
});

test('one request is rejected with a reason, the others are approved at once, and the schedules follow', async () => {
  const page = await openTourScene('scheduleModifyRequestList');
  await exactButton(page, '거절').nth(1).click();
  // Closing without a reason sends no decision, as the recorded calls below show.
  await page.getByRole('dialog').getByRole('button', { name: '닫기' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await exactButton(page, '거절').nth(1).click();
  const reason = page.getByRole('textbox', { name: '거절 사유' });
  await reason.fill('사람이 없습니다');
  // Four steps left of the end put the caret before 없습니다, so the typed words give "사람이 아무도 없습니다".
  for (let step = 0; step < 4; step++) await reason.press('ArrowLeft');
  await reason.pressSequentially('아무도 ');
  await button(page, '직원에게 메세지 보내기').click();

  await button(page, '모두 승인하기 (총 3개)').click();
  // Cancelling leaves the count at 3 and sends nothing.
  await answerAlert(page, approval, '취소');
  await button(page, '모두 승인하기 (총 3개)').click();
  await answerAlert(page, approval);
  await button(page, '모두 승인하기 (총 0개)').waitFor();
  const confirmed = { request_status: 'CONFIRM', reply: '' };
  // Two calls in all: one with the rejection and its reason, one with the three approvals
  // together.
  expect((await standin.calls(decisions)).map(({ body }) => body)).toMatchObject([
    [{ request_status: 'DENIED', reply: '사람이 아무도 없습니다', schedule_staff_request_id: 802 }],
    [confirmed, confirmed, confirmed],
  ]);

  await page.evaluate(() => window.host.open('schedule'));
  await dayTitle(page, day()).waitFor();
  await showDay(page, coming(3, 'Asia/Seoul'));
  // The approved hours now stand in the schedule itself.
  await page.getByText('10:00 - 19:00', { exact: true }).waitFor();
});

test('the history is narrowed by answer and name, and shows why a request was rejected', async () => {
  const page = await openTourScene('scheduleApprovedRejectedHistory');
  await page.getByText('승인됨').waitFor();
  await exactButton(page, '전체').click();
  await page.getByText('거절', { exact: true }).last().click();
  await exactButton(page, '확인').click();
  // Waiting for the approved entries to go shows that the filter took effect before an entry is
  // opened.
  await page.getByText('승인됨').waitFor({ state: 'detached' });
  await button(page, /거절됨/).click();
  await page.getByText('그 시간에는 인원이 충분합니다. / 한가람').waitFor();

  await page.getByRole('textbox').pressSequentially('없는 이름');
  await page.getByText('내역이 존재하지 않습니다').waitFor();
  // Narrowing by name works on the entries already loaded, so typing makes no further call.
  expect(await standin.calls('/v1/schedule/scheduleMemberRequest')).toHaveLength(1);
  await button(page, /월 선택/).click();
  await exactButton(page, '확인').click();
  await page.getByText('내역이 존재하지 않습니다').waitFor();
  // Confirming the month again keeps the typed name, and the list stays narrowed by it.
  expect(await page.getByRole('textbox').inputValue()).toBe('없는 이름');
});
