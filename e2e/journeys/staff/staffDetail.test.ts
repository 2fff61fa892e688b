import type { Page } from 'playwright-core';
import { day } from '../../../standin/data/calendar';
import { koreanPdfText } from '../../../standin/pdf';
import {
  answerAlert,
  bodiesOf,
  button,
  expectScenes,
  launch,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
  tab,
} from '../../app';
import { contractQuestion } from '../../steps/hiring';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
/**
 * Scenes underneath stay in the document, so hidden matches are left out. `first` is needed
 * because Playwright refuses to act on a locator with several matches.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
/**
 * Looked for inside the dialog, so that a button of the same name on the page below is not meant.
 */
const save = (page: Page) => page.getByRole('dialog').getByRole('button', { name: '저장' }).click();

async function openFromList(name: string): Promise<Page> {
  const page = await openTourScene('notifyJoiningStaffWork');
  await shown(page, name).click();
  // The name is already in the list, so the mail address is what shows that the detail has loaded.
  await shown(page, /@kelvo\.example/).waitFor();
  return page;
}

test('somebody goes on leave and returns with the joining date they had', async () => {
  const page = await openFromList('이나래');
  await tab(page, '고용정보').click();
  await button(page, '재직중').click();
  await tab(page, '휴직').click();
  // The date picker is confirmed with the day it opens on; the test needs some end of the leave,
  // not a particular one.
  await button(page, /^휴직 종료일/).click();
  await button(page, '확인').click();
  await save(page);
  await shown(page, /휴직중\s\(\d{4}-\d\d-\d\d~/).waitFor();

  await button(page, '휴직중').click();
  await tab(page, '재직중').click();
  await save(page);
  await shown(page, '근무중').waitFor();
  // The leave was saved through this path as well, so the last call is the return. It must carry
  // the joining date of 1200 days ago and not the day of the return. The payroll service has its
  // own numbers: workplace 101 is 90101 there.
  const calls = await standin.calls('/payroll/web/v2/stores/90101/staffs/52001/contract');
  expect(calls.at(-1)?.body).toEqual({ employmentStatus: 'WORK', joinDate: day(-1200) });

  await button(page, '알림 ON').click();
  await button(page, '알림 OFF').waitFor();
  await button(page, /잔여연차/).click();
  await page.getByRole('textbox', { name: '잔여연차' }).click();
  // Typing 9.559 and then 12 in front of it makes 129.559. The page shows 129.55, so the third
  // decimal is cut off and not rounded up, and the caret obeyed the Home key.
  await page.keyboard.type('9.559');
  await page.keyboard.press('Home');
  await page.keyboard.type('12');
  await save(page);
  await button(page, /^129\.55/).waitFor();

  // Listening starts before the press, or the request could be missed. It is done on the context
  // because the contract may open in another page.
  const opened = page.context().waitForEvent('request', (request) => request.url().includes('/web/contracts/'));
  await button(page, '근로계약서').click();
  const file = await fetch((await opened).url());
  expect(file.headers.get('content-type')).toBe('application/pdf');
  // The PDF does not hold the name as plain text, so the helper gives the form to look for in the
  // file.
  expect(await file.text()).toContain(koreanPdfText('이나래'));
  await button(page, '수정하기').click();
  await shown(page, '월 소정근로시간').waitFor();
  await button(page, '닫기').click();
  await button(page, '근무기록 조회').click();
  await expectScenes(page, ...home, 'notifyJoiningStaffWork', 'staffInfo', 'staffWorkRecordAndCalendar');
});

test('somebody is reviewed, retired with a lost answer, found among those who left, and deleted', async () => {
  const page = await openFromList('박다솔');
  await button(page, '재직중').click();
  await tab(page, '퇴직').click();
  await save(page);
  for (const name of ['출퇴근 준수 5', '근무 성실도 4', '업무 숙련도 4'])
    await page.getByRole('radio', { name }).click();
  await page.getByRole('dialog').getByRole('textbox').fill('성실했습니다');
  await loseAnswer(page, '/api/v3/owner/manageStaff/retirementStaff');
  await button(page, '퇴직 처리').click();
  await answerAlert(page, noNetwork);
  await button(page, '퇴직 처리').click();
  await expectScenes(page, ...home, 'notifyJoiningRetirement');
  expect(await standin.calls('/v1/schedule/101/retirement/2002')).toHaveLength(1);
  const [review] = await standin.calls('/api/v3/owner/manageStaff/2002/retirement/review');
  expect(review?.body).toMatchObject({ memo: '성실했습니다', commute_observance_point: 5, work_skill_point: 4 });

  await shown(page, '윤아람').waitFor();
  await button(page, /박다솔/).click();
  await tab(page, '고용정보').click();
  await shown(page, /^퇴사$/).waitFor();
  await button(page, '삭제하기').click();
  // Set before the question is confirmed, because the confirmation sends the deletion.
  await loseAnswer(page, '/api/v3/owner/manageStaff/retirementStaffDelete');
  await answerAlert(page, '삭제하시겠습니까?');
  await answerAlert(page, noNetwork);
  await page.goBack();
  await expectScenes(page, ...home, 'notifyJoiningRetirement');
  // The page was told of a network error, yet the deletion had taken place. Going back has to show
  // the list as it is now, without that person.
  await button(page, /박다솔/).waitFor({ state: 'detached' });
  await shown(page, '윤아람').waitFor();
});

test('the host changes an authority, takes a report, and leads on to the payroll service', async () => {
  const page = await openFromList('최라온');
  await button(page, '관리자 권한 추가').click();
  await button(page, 'Intermediate authority').click();
  await button(page, '중간권한자').waitFor();

  await tab(page, '고용정보').click();
  await button(page, '4대보험 취득신고').click();
  // 13.5 hours a week earn no weekly holiday, and come to 59 hours at 10,500 won.
  await shown(page, /MonthSalary: 619500\sWeekWorkHour: 13\.5/).waitFor();
  await button(page, 'Have the payroll service do it').click();
  await expectScenes(page, ...home, 'notifyJoiningStaffWork', 'staffInfo', 'leadStep1');
});

test('one dropped call on entering a workplace changes no contract, and the pay runs are still its own', async () => {
  await standin.reply({ method: 'POST', path: '/payroll/web/v2/mobile/stores', drop: true });
  const page = await launch();
  await button(page, /한빛카페 인사/).click();
  await answerAlert(page, noNetwork);
  // The wait is set up before the tab is pressed, since the request can leave at once.
  const runs = page.waitForRequest(/\/mobile\/payroll\/store\//);
  await tab(page, '급여').click();
  // The call that was dropped on entering belongs to the payroll service, and still the pay runs
  // are asked for with that service's number, 90101, and not with 101.
  expect((await runs).url()).toContain('/store/90101');

  // The same loss once more after a reload, this time on the way to the staff and the contract
  // terms.
  await standin.reply({ method: 'POST', path: '/payroll/web/v2/mobile/stores', drop: true });
  await page.reload();
  await button(page, /한빛카페 인사/).click();
  await answerAlert(page, noNetwork);
  await tab(page, '직원').click();
  await expectScenes(page, ...home, 'notifyJoiningStaffWork');
  // The home has the name too, and can still be seen while the list slides over it.
  await button(page, /최라온.*\/시급직/).click();
  await tab(page, '고용정보').click();
  await button(page, '수정하기').click();
  await shown(page, '월 소정근로시간').waitFor();
  await page.getByRole('textbox', { name: '소속' }).fill('주방');
  await button(page, '수정하기').click();
  // Declining the contract does not undo the save: exactly one update is expected, with the new
  // department and with the note about the weekly holiday pay as it was.
  await answerAlert(page, contractQuestion, '아니오');
  await expectScenes(page, ...home, 'notifyJoiningStaffWork', 'staffInfo');
  expect(await bodiesOf('/api/v3/owner/manageStaff/update-salary')).toMatchObject([
    { department: '주방', note: expect.stringContaining('주휴수당 별도') },
  ]);
});

test('saved payroll settings come back in the detail and in the form', async () => {
  const page = await openTourScene('staffInfo:pay');
  const field = (name: string) => page.getByRole('textbox', { name });
  await button(page, '수정하기').click();
  await tab(page, '80%').click();
  // The press takes employment insurance out, which is why the detail afterwards names only the
  // other three.
  await page.getByRole('checkbox', { name: '고용보험' }).click();
  await field('직책수당').click();
  await page.keyboard.type('150000');
  await button(page, '저장하기').click();
  await expectScenes(page, ...home, 'staffInfo');
  await shown(page, '국민 / 건강 / 장기요양 보험 가입').waitFor();
  await shown(page, /^80%$/).waitFor();

  // Opening the form a second time shows whether the values come from what was saved, formatted as
  // amounts, and not from what had been typed.
  await button(page, '수정하기').click();
  await shown(page, '19. 고용보험 보수월액(자동계산됨)').waitFor();
  await shown(page, '배우자: 1명').waitFor();
  await page.getByRole('checkbox', { name: '국민연금', checked: true }).waitFor();
  expect(await field('직책수당').inputValue()).toBe('150,000 원');
  expect(await field('국민연금 보수월액').inputValue()).toBe('3,150,000 원');
});
