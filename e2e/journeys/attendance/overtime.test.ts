/** How an owner decides overtime, says who may see the own work log, and takes the records out as a spreadsheet. */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { onClock } from '../../../standin/data/calendar';
import {
  answerAlert,
  button,
  exactButton,
  expectScenes,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
  topScene,
} from '../../app';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
/**
 * The scene stack from bottom to top while the requests are open. Finding it unchanged after a
 * decision shows that the detail scene has closed and nothing else has.
 */
const pending = [...home, 'overtimeManagement', 'overtimeWorkApprovalRequest'];
const decidePath = '/api/v3/rolls/updateRequestExtraRolls';
const hour = 3_600_000;
/**
 * 22:00 on the first day of the current month in Seoul. Seoul keeps one offset all year, so adding
 * plain hours gives the clock time meant.
 */
const start = onClock('Asia/Seoul').startOf('month').valueOf() + 22 * hour;

const newcomer = (page: Page) => button(page, /조새별/);

/**
 * Needs a picker that is already open. It turns one wheel downwards, confirms, and waits for the
 * wheel to go so that the next press doesn't land on a closing picker. With zero steps it only
 * confirms.
 */
async function turnWheel(page: Page, wheel: number, steps: number): Promise<void> {
  const slider = page.getByRole('slider').nth(wheel);
  for (let turned = 0; turned < steps; turned++) await slider.press('ArrowDown');
  await exactButton(page, '확인').click();
  await slider.waitFor({ state: 'detached' });
}

/** The newcomer, who has no other records, has asked for an hour late in the evening. */
async function openRequestsFromHome(): Promise<Page> {
  // The work record and the request share these times and the same rolls_id, which ties the
  // request to its record.
  const times = { rolls_id: 1, start_time: start, end_time: start + hour };
  await standin.change({
    workRecords: {
      1: { ...times, store_id: 101, user_id: 2006, status: 'normal', adjust_work_minutes: 0, extra_work_time: 60 },
    },
    overtime: {
      1: { ...times, rolls_extra_request_id: 1, request_status: 'REQUEST', memo: '대청소', decision_memo: '' },
    },
  });
  // Opened only after the server's data has been changed, so the dashboard loads the request from
  // the start.
  const page = await openTourScene('dashboard');
  await button(page, /^연장근무 관리/).click();
  await expectScenes(page, ...pending);
  return page;
}

test('a request is approved with an end after midnight, and moves to the history', async () => {
  const page = await openRequestsFromHome();
  await newcomer(page).click();
  await button(page, '퇴근 시간 23:00').click();
  const hours = page.getByRole('slider').first();
  // Turns the hour back from 23 to 1, which is 22 steps.
  for (let turned = 0; turned < 22; turned++) await hours.press('ArrowUp');
  await turnWheel(page, 0, 0);
  await button(page, '퇴근 시간 01:00').waitFor();
  await exactButton(page, '승인').click();
  await answerAlert(page, '알림');
  await expectScenes(page, ...pending);
  await newcomer(page).waitFor({ state: 'detached' });
  // An end of 01:00 lies before the start of 22:00 on the clock, so it has to be taken as the next
  // day: 22:00 plus three hours. The list also has to hold exactly one call.
  expect((await standin.calls(decidePath)).map(({ body }) => body)).toMatchObject([
    { decision_status: 'CONFIRM', start_time: start, end_time: start + 3 * hour },
  ]);

  await page.getByRole('tab', { name: '승인/미승인 내역' }).click();
  await exactButton(page, '전체').click();
  await turnWheel(page, 0, 1);
  await page.getByRole('textbox', { name: '직원 이름으로 검색' }).fill('새별');
  await button(page, /조새별 승인 연장 3시간 0분/).click();
  await topScene(page, 'overtimeWorkHistory');
  // The opened history entry still names the hours first asked for, 22:00 to 23:00, although three
  // hours were approved.
  await button(page, /22:00 23:00/).click();
  await page.getByText('승인 처리되었습니다').waitFor();
});

test('a denial keeps its reason through a failure, and the history that was open hears of it', async () => {
  const page = await openRequestsFromHome();
  // The history is loaded before the decision, while the request still counts as undecided. Only
  // then does the last step show that a list already open takes up the denial.
  await page.getByRole('tab', { name: '승인/미승인 내역' }).click();
  await page.getByRole('textbox', { name: '직원 이름으로 검색' }).fill('새별');
  await button(page, /조새별 미승인/).waitFor();
  await page.getByRole('tab', { name: '연장근무 승인요청' }).click();
  await newcomer(page).click();
  await exactButton(page, '거절').click();
  const reason = page.getByRole('dialog').getByRole('textbox');
  await reason.fill('ad');
  // Puts the caret between a and d, so that b and c give abcd. If the field set the caret back to
  // its end after each key, the result would be abdc.
  await reason.press('ArrowLeft');
  await reason.pressSequentially('bc');
  await standin.reply({ method: 'POST', path: decidePath, drop: true, times: 0 });
  await button(page, '직원에게 메세지 보내기').click();
  await answerAlert(page, noNetwork);
  // Replaces the dropped connection with a normal answer. The reason isn't typed again, so the
  // text sent next must have survived the failure.
  await standin.reply({ method: 'POST', path: decidePath, times: 0 });
  await button(page, '직원에게 메세지 보내기').click();
  await expectScenes(page, ...pending);
  // Looks at the last call only, because the failed attempt may be among the recorded ones.
  expect((await standin.calls(decidePath)).at(-1)?.body).toMatchObject({ decision_status: 'DENIED', memo: 'abcd' });
  await page.getByRole('tab', { name: '승인/미승인 내역' }).click();
  await button(page, /조새별 거절/).waitFor();
});

test('a manager without full authority sees the requests and cannot open one', async () => {
  // Lowers the role of the signed-in user before anything is loaded; the request itself stays
  // visible and only opening it is refused.
  await standin.change({ stores: { 101: { roles: { 1001: 32 } } } });
  const page = await openRequestsFromHome();
  await newcomer(page).click();
  await answerAlert(page, '권한이 없습니다');
  await expectScenes(page, ...pending);
});

test('who may see the own work log is kept', async () => {
  const page = await openTourScene('staffWorkLogViewPermission');
  const wholeStaff = page.getByRole('switch', { name: /^직원 모두에게/ });
  await wholeStaff.check();
  await page.getByRole('switch', { name: '조새별' }).uncheck();
  // Switching one person off must also switch off the one for everybody, which was on a moment
  // ago.
  expect(await wholeStaff.isChecked()).toBe(false);
  await exactButton(page, '저장').click();
  await expectScenes(page, ...home);
  // Opens the scene anew, so the switches can't simply be left over from the one that was closed.
  await page.evaluate("host.open('staffWorkLogViewPermission')");
  await page.getByRole('switch', { name: '조새별', checked: false }).waitFor();
  // The two are 조새별 and the switch for the whole staff; everybody else has to be on still.
  expect(await page.getByRole('switch', { checked: false }).count()).toBe(2);
});

test('the records of a month are saved as a workbook and handed to the mail program', async () => {
  const page = await openTourScene('exportExcelFile');
  await button(page, '최근 1개월').click();
  // Listening starts before the click and isn't awaited yet. A download that began before the
  // listener was there would be missed.
  const saved = page.waitForEvent('download');
  await button(page, '근무 엑셀 파일 내보내기').click();
  const file = await saved;
  expect(file.suggestedFilename()).toBe(`KELVO_REPORT_${onClock('Asia/Seoul').format('YYYY-MM-DD')}.xlsx`);
  // A workbook is a ZIP archive, hence the leading PK. The employee's name can be read as plain
  // text only because the entries are stored uncompressed, and the s flag lets the pattern run
  // across line breaks.
  expect(readFileSync(await file.path(), 'utf8')).toMatch(/^PK.*xl\/workbook\.xml.*<t>박다솔<\/t>/s);
  expect(await page.evaluate('host.phone.mails')).toMatchObject([{ subject: '본트렐 보고서' }]);
});

test('days that are picked for the export are sent whole, on the workplace’s clock', async () => {
  const page = await openTourScene('exportExcelFile');
  for (const field of [/부터$/, /까지$/]) {
    await button(page, field).click();
    // The first wheel is the year, so one step moves each end of the range a year ahead. The
    // expected times below add a year for that reason.
    await turnWheel(page, 0, 1);
  }
  await button(page, '근무 엑셀 파일 내보내기').click();
  // The mail is the last step of the export, so by then the request has been made.
  await page.waitForFunction('host.phone.mails.length > 0');
  const today = onClock('Asia/Seoul');
  expect((await standin.calls('/api/v3/export/download')).map(({ body }) => body)).toMatchObject([
    {
      start_time: today.subtract(7, 'day').add(1, 'year').startOf('day').valueOf(),
      end_time: today.add(1, 'year').endOf('day').valueOf(),
    },
  ]);
});

test('a payroll export over a missed clock-out leads to that record', async () => {
  const page = await openTourScene('exportExcelFile:payroll');
  await button(page, '최근 3개월').click();
  await button(page, '급여 엑셀 파일 내보내기').click();
  await answerAlert(page, '엑셀 내보내기 불가', '수정하러 가기');
  await page.getByText('--:--').first().waitFor();
  // The first call is the check made before the export, the second fills the list the alert leads
  // to. Equal bodies mean that the list covers the very period that failed the check.
  const [checked, listed] = await standin.calls('/api/v3/rolls/getAbnormalCommuteForStoreDate');
  expect(listed?.body).toEqual(checked?.body);
  expect(await standin.calls('/api/v3/export/download')).toEqual([]);
});
