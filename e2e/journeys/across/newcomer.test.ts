/*
 * Takes a new owner from adding a workplace to paying wages, each stage building on what the one
 * before has saved. The helpers tap through the app; what the staff would do, such as applying,
 * clocking in and asking for overtime, is written straight into `standin` between them. The id
 * from `addWorkplace` ties these entries to the workplace, and `applicant` ties them to one
 * person. The contract's wage, the corrected record and the approved hour meet in the pay ledger
 * at the end.
 */
import type { Page } from 'playwright-core';
import { day, hour, momentOf, onClock } from '../../../standin/data/calendar';
import { person } from '../../../standin/data/people';
import { staffMember } from '../../../standin/data/staff';
import { staffKey } from '../../../standin/data/world';
import { answerAlert, button, prepareJourneys, standin, topScene } from '../../app';
import { fill, find, press, pressTab, shown } from '../../onTop';
import { drawSignature, previewContract, scheduleMondays, signBy } from '../../steps/hiring';
import { runThisMonthsPay } from '../../steps/payRun';
import { cell, confirm, dayShift, expectCell, openEditor, writeDayShift } from '../../steps/scheduleEditor';
import { missedClockOut, pickHoursLater } from '../../steps/workRecords';
import { longJourney } from './longJourney';

prepareJourneys();

const owner = '1003';
const shop = '새봄국수';
const applicant = { id: 6001, name: '남여울' };
const clockIn = momentOf(day(), '00:00', 'Asia/Seoul');

/** Gives its id. */
async function addWorkplace(page: Page): Promise<number> {
  await fill(page, { 사업자등록번호를: '5551200777', 상호: shop });
  await press(page, '생성하기');
  await press(page, new RegExp(`${shop} 인사`));
  await find(page, 'heading', '근무 통계').waitFor();
  // The id is read from the app's own store, which is why the workplace has to be open first, as
  // its heading shows.
  return Number(await page.evaluate(() => window.host.store.get('store_id')));
}

/** As the staff's own app would send it. */
function receiveApplication(storeId: number) {
  // Leaves position, wage, days and pay blank, for `hire` to enter.
  const withoutTerms = { status: 1, employment_type: 0, position: 0, wage: 0, schedules: [], pay: null };
  return standin.change({
    people: { [applicant.id]: person(applicant.id, { last_name: '남', first_name: '여울' }) },
    staff: {
      [staffKey(storeId, applicant.id)]: staffMember(storeId, applicant.id, { ...withoutTerms, join_date: day() }),
    },
  });
}

/**
 * Approves the application, enters the terms, and reads the contract's preview before signing: the
 * 11000 typed must appear there as 11,000원. After signing, the applicant has to be found under
 * 재직중, together with the position typed here.
 */
async function hire(page: Page): Promise<void> {
  await pressTab(page, '직원');
  await pressTab(page, '진행중');
  await press(page, `승인 ${applicant.name}`);
  await answerAlert(page, '승인 완료');
  await press(page, `${applicant.name} 설정`);
  await fill(page, { 직급: '조리사' });
  await scheduleMondays(page, applicant.name, writeDayShift);
  await shown(page, '= 월 소정근로시간 : 40시간').waitFor();
  await pressTab(page, '시급');
  await fill(page, { 시급: '11000' });
  await previewContract(page, shop);
  await page.frameLocator('iframe[title="근로계약서"]').getByText('시급 11,000원').first().waitFor();
  await signBy(page, '서명');
  await drawSignature(page);
  await press(page, '완료');
  await topScene(page, 'notifyJoiningStaffOnGoing');
  await pressTab(page, '재직중');
  await find(page, 'button', new RegExp(`${applicant.name}.*조리사`)).waitFor();
}

async function planSaturday(page: Page): Promise<void> {
  await pressTab(page, '출퇴근/일정');
  await openEditor(page);
  await cell(page, applicant.name, '토').click();
  await press(page, dayShift);
  await confirm(page, '저장');
  await topScene(page, 'schedule');
  // Opens the editor anew, so that the shift is read from what was saved and not from the cell
  // just filled.
  await openEditor(page);
  await expectCell(page, applicant.name, '토', dayShift);
  await press(page, '닫기');
  await topScene(page, 'schedule');
}

/** Nobody has planned Mondays here: they come from the contract. */
async function expectMondayInCalendar(page: Page): Promise<void> {
  const today = onClock('Asia/Seoul');
  // The Monday that is today or comes next. `day()` is 0 on Sunday, which gives 8 % 7 = 1 day; 1
  // on Monday gives 0, and 6 on Saturday gives 2.
  const monday = today.add((8 - today.day()) % 7, 'day');
  await press(page, new RegExp(`^${monday.format('M월 D일')}`));
  await find(page, 'heading', monday.format('YYYY년 M월 D일')).waitFor();
  await shown(page, /09:00 ?[-~] ?18:00/).waitFor();
}

/**
 * Three hours after the clock-in at midnight makes the record 00:00 to 03:00, and it then has to
 * leave the unchecked ones.
 */
async function addClockOut(page: Page): Promise<void> {
  await pressTab(page, '홈');
  await press(page, /^출퇴근 미체크 내역/);
  await press(page, new RegExp(applicant.name));
  await pickHoursLater(page, /퇴근 시간/, 3);
  await press(page, '저장');
  await topScene(page, 'rollsAbnormalList');
  await find(page, 'button', applicant.name).waitFor({ state: 'detached' });
  await press(page, '뒤로');
}

async function approveOvertime(page: Page): Promise<void> {
  await press(page, /^연장근무 관리/);
  await press(page, new RegExp(applicant.name));
  await press(page, '승인');
  await answerAlert(page, '알림');
  await pressTab(page, '승인/미승인 내역');
  await button(page, `${applicant.name} 시급직 승인 연장 1시간 0분`).waitFor();
  await press(page, '뒤로');
}

longJourney(
  'a newcomer adds a workplace, hires, plans, corrects a record, approves overtime, and pays wages and tax',
  { user: owner, prepare: () => standin.change({ schedules: { tutorialRead: { [owner]: true } } }) },
  async (page) => {
    const storeId = await addWorkplace(page);

    await receiveApplication(storeId);
    await hire(page);
    await planSaturday(page);
    await expectMondayInCalendar(page);

    await standin.change({ workRecords: { 1: missedClockOut(1, storeId, applicant.id, clockIn) } });
    await addClockOut(page);

    // Asks for 02:00 to 03:00, the last hour of the corrected record, to which `rolls_id` ties it.
    // At 11,000 an hour this pays 16,500, and the two hours before it 22,000.
    const extraHour = { rolls_id: 1, start_time: clockIn + 2 * hour, end_time: clockIn + 3 * hour };
    const request = { rolls_extra_request_id: 1, request_status: 'REQUEST', memo: '대청소', decision_memo: '' };
    await standin.change({ overtime: { 1: { ...extraHour, ...request } } });
    await approveOvertime(page);

    await pressTab(page, '급여');
    // A workplace without runs is shown samples, which the first press clears away.
    await press(page, '프로젝트 메뉴');
    await find(page, 'button', '프로젝트 메뉴').waitFor({ state: 'detached' });
    const ledger = await runThisMonthsPay(page);
    // Takes the lines with tabs as the table: the first holds the titles, the second the values of
    // one employee. They are paired by column, so the order of columns does not matter, but a
    // further employee's line would go unread.
    const [titles, row] = ledger
      .split('\n')
      .filter((line) => line.includes('\t'))
      .map((line) => line.split('\t'));
    // Of the corrected record's three hours, two at the contract's wage and the approved one at one and a half times that.
    expect(Object.fromEntries(titles!.map((title, column) => [title, row![column]]))).toMatchObject({
      이름: applicant.name,
      기본급: '22,000',
      연장근무수당: '16,500',
    });
  },
);
