/** How an owner plans a week, learns to, and composes the hours of a contract. */
import type { Locator, Page } from 'playwright-core';
import type { ScheduleSaveRequest } from '../../../api/clients/schedules';
import { addDays, day, onClock } from '../../../standin/data/calendar';
import { weekdayOf } from '../../../standin/features/schedules/series';
import { answerAlert, holdCall, noNetwork, openTourScene, prepareJourneys, standin, topScene } from '../../app';
import { cell, confirm, dayShift, expectCell, idle, named, openEditor, turnWheel } from '../../steps/scheduleEditor';
import { untilQuiet } from '../../tour/steps';

prepareJourneys();
// With the tutorial marked as read, user 1001 gets straight into the editor. The tutorial test
// sets this back to false for itself.
beforeEach(() => standin.change({ schedules: { tutorialRead: { 1001: true } } }));

const list = '/v1/schedule/101/list';
/**
 * A POST here takes the lock on the schedule; a POST to the same path with `/1001` added releases
 * it.
 */
const lock = '/v1/schedule/101/temp/qualification';
/**
 * Indexed by `weekdayOf`, where Sunday is 0.
 */
const weekdays = '일월화수목금토';
/** She has no schedule. */
const newcomer = '조새별';

const press = (page: Page, name: string | RegExp, options = {}) => named(page, name).click(options);
/**
 * Keeps the mouse button down for 700 ms, which the editor takes as a long press.
 */
const hold = (target: Locator) => target.click({ delay: 700 });
/**
 * The list path is also read with GET, so only the POST calls count as saves.
 */
const posts = async (path: string) => (await standin.calls(path)).filter(({ method }) => method === 'POST');
const saves = async () => (await posts(list)).map(({ body }) => body as unknown as ScheduleSaveRequest);

/**
 * Steps back to the Sunday of the current week, then moves by whole weeks. On a Wednesday (3),
 * `sunday(1)` is 7 - 3 = 4 days ahead; a negative argument goes back.
 */
const sunday = (weeksAhead = 0) => addDays(day(), 7 * weeksAhead - weekdayOf(day()));
/**
 * The strip names its days like "2025.03.09 일".
 */
const stripDay = (page: Page, date: string) => named(page, `${date.replaceAll('-', '.')} ${weekdays[weekdayOf(date)]}`);

/**
 * The week counts as shown once its first day sits within 2 pixels of x = 60. Polling for the
 * position lets a moving strip come to rest first.
 */
async function expectWeekInStrip(page: Page, date: string): Promise<void> {
  const firstDay = await stripDay(page, date).elementHandle();
  await page.waitForFunction((element) => Math.abs(element.getBoundingClientRect().left - 60) < 2, firstDay);
}

/**
 * Direction 1 drags from x = 400 to 150, which brings in the next week; -1 drags to 650 for the
 * previous one. The intermediate steps make it a drag, not a jump.
 */
async function swipe(page: Page, direction: 1 | -1): Promise<void> {
  await page.mouse.move(400, 70);
  await page.mouse.down();
  await page.mouse.move(400 - direction * 250, 70, { steps: 5 });
  await page.mouse.up();
}

async function changeWeek(page: Page, direction: 1 | -1): Promise<void> {
  // The mouse does not wait for the scene to take touches; a click does.
  await press(page, '닫기', { trial: true });
  // Listening starts before the swipe, since a quick answer could otherwise arrive unnoticed and
  // the wait would never end. A week whose load is dropped gives no response, so such a test calls
  // `swipe` directly.
  const loaded = page.waitForResponse((response) => response.url().includes(list));
  await swipe(page, direction);
  await loaded;
  await idle(page);
}

/**
 * The reload discards everything the page held in memory, so whatever edit comes back must have
 * been stored on the phone or the server.
 */
async function restartInEditor(page: Page): Promise<void> {
  await page.reload();
  await page.getByRole('button').getByText('한빛카페', { exact: true }).first().click();
  await topScene(page, 'dashboard');
  await page.evaluate(() => window.host.open('schedule'));
  await openEditor(page);
}

/**
 * Leaves one staged, unsaved shift as the common start of these tests. It enters through the
 * schedule scene, which is therefore on top again after a save.
 */
async function stageMonday(): Promise<Page> {
  const page = await openTourScene('schedule');
  await openEditor(page);
  await cell(page, newcomer, '월').click();
  await press(page, dayShift);
  await expectCell(page, newcomer, '월', dayShift);
  return page;
}

describe('no edit is lost, and none is sent twice', () => {
  test('when the app is started anew between staging and saving', async () => {
    const page = await stageMonday();
    await restartInEditor(page);
    await answerAlert(page, '임시 저장 내역이 있습니다');
    await expectCell(page, newcomer, '월', dayShift);
    // Restoring the staged edit sends nothing; only the save below does.
    expect(await saves()).toEqual([]);

    await confirm(page, '저장');
    await topScene(page, 'schedule');
    // The editor is reopened only after the phone is upright again.
    await page.waitForFunction(() => window.host.phone.orientation === 'portrait');
    await openEditor(page);
    await expectCell(page, newcomer, '월', dayShift);
    // Saving with nothing changed asks no question and posts nothing, which the single save below
    // confirms.
    await press(page, '저장');
    expect(await page.getByRole('dialog').or(page.getByRole('alertdialog')).count()).toBe(0);
    // Saved weekdays count from 1 for Sunday, so 월 is '2'.
    expect(await saves()).toMatchObject([{ schedule_request: [{ user_id: 2006, repeat_day_of_week: '2' }] }]);
    // One lock taken and one released over the whole test: the restart did not take a second, and
    // neither did merely reopening the editor.
    expect([(await posts(lock)).length, (await posts(`${lock}/1001`)).length]).toEqual([1, 1]);
  });

  test('when the save fails, and then the release of the lock', async () => {
    const page = await stageMonday();
    // The refusal comes with HTTP status 200 and shows only in `return_code`, so the app has to
    // look into the body.
    const refuse = async (path: string) => {
      await standin.reply({
        method: 'POST',
        path,
        status: 200,
        body: { return_code: 30400, return_message: '점검 중' },
      });
      await confirm(page, '저장');
      await answerAlert(page, '점검 중');
    };
    await refuse(list);
    await expectCell(page, newcomer, '월', dayShift);
    // This time the list itself is accepted and only the release is refused, so the edit is
    // already on the server while the editor stays open.
    await refuse(`${lock}/1001`);
    // The saved shift is no longer the one that was staged.
    expect(await cell(page, newcomer, '월').count()).toBe(0);
    await confirm(page, '저장');
    // Opened anew, the editor shows what the server kept.
    await openEditor(page);
    await expectCell(page, newcomer, '월', dayShift);
    // Refused, taken, and nothing left to send.
    expect((await saves()).map(({ schedule_request }) => schedule_request.length)).toEqual([1, 1, 0]);
  });

  test('when the phone cannot remove what was saved, and is started anew', async () => {
    const page = await stageMonday();
    // Writes to keys that begin with `database.` fail while others go through to the real
    // `setItem`. The patch lives in the page, so the restart further down removes it and storage
    // works again.
    await page.evaluate(`{
      const { setItem } = Storage.prototype;
      Storage.prototype.setItem = function (key, value) {
        if (key.startsWith('database.')) throw new DOMException('Broken', 'UnknownError');
        setItem.call(this, key, value);
      };
    }; 0`);
    // The server takes the save, but the phone still holds the staged copy afterwards. After the
    // restart, that copy must not go out a second time.
    await confirm(page, '저장');
    await page.getByRole('alertdialog').waitFor();
    await restartInEditor(page);
    await cell(page, newcomer, '화').click();
    await press(page, dayShift);
    await expectCell(page, newcomer, '화', dayShift);
    await confirm(page, '저장');
    await topScene(page, 'schedule');
    // `toMatchObject` requires arrays of equal length, so the second save holds Tuesday ('3')
    // alone and neither repeats nor deletes Monday.
    expect(await saves()).toMatchObject([
      { schedule_request: [{ repeat_day_of_week: '2' }] },
      { schedule_request: [{ repeat_day_of_week: '3' }], deleted_schedule_request: [] },
    ]);
  });

  test('when the release fails after a revert', async () => {
    const page = await stageMonday();
    const body = { return_code: 30400, return_message: '점검 중' };
    await standin.reply({ method: 'POST', path: `${lock}/1001`, status: 200, body });
    await confirm(page, '되돌리기');
    await answerAlert(page, '점검 중');
    expect(await cell(page, newcomer, '월').count()).toBe(0);
    // The retry releases the lock and brings the reverted week back, with Monday empty. The
    // refused and the repeated release make two calls.
    await press(page, '다시 확인하기');
    await expectCell(page, newcomer, '월');
    expect((await posts(`${lock}/1001`)).length).toBe(2);
  });

  test('when the week cannot be loaded again after an edit', async () => {
    const page = await openTourScene('scheduleEdit');
    await cell(page, newcomer, '월').click();
    // Set after the scene has loaded, so it hits the load that follows the edit. The shift is
    // already staged by then and reappears on the retry.
    await standin.reply({ method: 'GET', path: list, drop: true });
    await press(page, dayShift);
    await answerAlert(page, noNetwork);
    await press(page, '다시 확인하기');
    await expectCell(page, newcomer, '월', dayShift);
    await confirm(page, '저장');
    await topScene(page, 'dashboard');
    expect(await saves()).toMatchObject([{ schedule_request: [{ user_id: 2006 }] }]);
  });

  test('when the lock cannot be had, or the phone cannot store the edit', async () => {
    const page = await openTourScene('scheduleEdit');
    await cell(page, newcomer, '월').click();
    await standin.reply({ method: 'POST', path: lock, drop: true, times: 0 });
    await press(page, dayShift);
    await answerAlert(page, noNetwork);
    // The selection is still open for another try, as 삭제 shows.
    await named(page, '삭제').waitFor();

    // Clears the dropped lock reply, so the next failure comes from storage alone.
    await standin.reset();
    await page.evaluate(
      `Storage.prototype.setItem = () => { throw new DOMException('Full', 'QuotaExceededError'); }; 0`,
    );
    await press(page, dayShift);
    await page.getByRole('alertdialog').getByRole('button').click();
    await named(page, '삭제').waitFor();
    await expectCell(page, newcomer, '월');

    // Somebody else holding the lock differs from a failed call: after the alert the editor closes
    // instead of letting the user try again.
    await standin.change({ schedules: { locks: { 101: 2001 } } });
    await press(page, dayShift);
    await answerAlert(page, '이나래님이 일정을 편집하고 있습니다.');
    await topScene(page, 'dashboard');
    expect(await saves()).toEqual([]);
  });

  test('when the lock is slow, and the user presses and swipes on', async () => {
    const page = await openTourScene('scheduleEdit');
    // The hold must be in place before the shift is pressed, as that press asks for the lock. The
    // double click, the strip touch and the swipe then all fall into the wait.
    const letGo = await holdCall(page, lock);
    await cell(page, newcomer, '월').click();
    await named(page, dayShift).dblclick();
    await stripDay(page, addDays(sunday(), 3)).click();
    await swipe(page, 1);
    letGo();
    await expectCell(page, newcomer, '월', dayShift);
    // The swipe made during the wait did not change the week, and the single saved entry below
    // shows that the second click added nothing.
    await expectWeekInStrip(page, sunday());
    await confirm(page, '저장');
    await topScene(page, 'dashboard');
    expect(await saves()).toMatchObject([{ schedule_request: [{ user_id: 2006, repeat_day_of_week: '2' }] }]);
  });
});

test('a night shift is written, repeated, cut short and saved', async () => {
  const page = await openTourScene('scheduleEdit');
  await cell(page, newcomer, '일').click();
  await cell(page, newcomer, '토').click();
  await press(page, '생성');
  await press(page, '근무');
  // Creating without a title is answered with a message, and the form stays open for the steps
  // below.
  await press(page, '생성');
  await page.getByText('제목이 빈칸인 경우 일정이 생성되지 않습니다.').waitFor();

  const title = page.getByRole('textbox', { name: '제목' });
  // With the caret after 심, typing "야 B" gives "심야 B조!". The shift is later found as "심야 B조", so
  // the exclamation mark does not survive.
  await title.fill('심조!');
  await title.press('Home');
  await title.press('ArrowRight');
  await title.pressSequentially('야 B');
  await press(page, '시작 09:00');
  await turnWheel(page, '시', 3);
  // A cancelled wheel changes nothing, so the end still reads 10:00.
  await press(page, '취소');
  await named(page, '종료 10:00').waitFor();
  await press(page, '시작 09:00');
  // 09:00 plus 13 hours is 22:00, which lies past the old end of 10:00, so the end moves to 22:01.
  // Four more hours make it 26:01: hours run on past 24 for a shift that ends the next morning.
  await turnWheel(page, '시', 13);
  await press(page, '완료');
  await press(page, '종료 22:01');
  await turnWheel(page, '시', 4);
  await press(page, '완료');
  await press(page, '반복 설정');
  // Turning a year back is refused with an alert, and the wheel is then turned forward to a
  // permitted date.
  await turnWheel(page, '년', -1);
  await answerAlert(page, '부터 선택이 가능합니다');
  await turnWheel(page, '년', 1);
  await press(page, '완료');

  await press(page, '생성');
  // 일 and 토 were the chosen cells, so the repetition is described as weekends.
  await page.getByText(/까지 주말 반복/).waitFor();
  await press(page, '확인');
  const night = '심야 B조 22:00-26:01';
  await expectCell(page, newcomer, '토', night);
  await named(page, night).waitFor();

  await changeWeek(page, 1);
  await cell(page, newcomer, '토').click();
  await press(page, '삭제');
  // Deletes the chosen Saturday and every later repetition, not just later Saturdays. The checks
  // at the end find Sunday of that week still filled and Sunday of the week after empty.
  await answerAlert(page, '선택된 모든 일정이 삭제되며', '이후의 모든 반복 일정 삭제');
  await expectCell(page, newcomer, '토');
  await confirm(page, '저장');
  await topScene(page, 'dashboard');

  // Reopening at midnight Seoul time on next week's Sunday loads the week from the server, so the
  // checks concern what was saved.
  await page.evaluate(
    (startTime) => window.host.open('scheduleEdit', { startTime }),
    Date.parse(`${sunday(1)}T00:00+09:00`),
  );
  await expectCell(page, newcomer, '일', night);
  await expectCell(page, newcomer, '토');
  await changeWeek(page, 1);
  await expectCell(page, newcomer, '일');
});

test('a day off stays free after the save, although the week around it was filled at once', async () => {
  const page = await openTourScene('scheduleEdit');
  // Pressing a name instead of a cell chooses the person's whole week.
  await press(page, '이나래');
  await press(page, dayShift);
  await expectCell(page, '이나래', '일', dayShift);
  await cell(page, '이나래', '화').click();
  await press(page, '삭제');
  await answerAlert(page, '선택된 모든 일정이 삭제되며', '선택한 일정만 삭제');
  await expectCell(page, '이나래', '화');
  await confirm(page, '저장');
  await topScene(page, 'dashboard');

  await page.evaluate(
    (startTime) => window.host.open('scheduleEdit', { startTime }),
    Date.parse(`${sunday()}T00:00+09:00`),
  );
  await expectCell(page, '이나래', '월', dayShift);
  // The shifts around Tuesday were saved as one weekly filling, and the deleted day must not be
  // filled again by it.
  await expectCell(page, '이나래', '화');
});

test('cells are swapped, a template is repeated, time off is added, and all is reverted', async () => {
  const page = await openTourScene('scheduleEdit');
  // A long press on a cell starts a swap, and the next cell touched is its partner. Monday empties
  // and the shift lands on the newcomer's Tuesday.
  await hold(cell(page, '이나래', '월'));
  await page.getByText('스위치하세요').waitFor();
  await cell(page, newcomer, '화').click();
  await expectCell(page, '이나래', '월');
  await expectCell(page, newcomer, '화', dayShift);

  // Choosing a date in the strip includes the newcomer's cell for that Wednesday, as the check
  // after 확인 shows.
  await stripDay(page, addDays(sunday(), 3)).click();
  await press(page, '생성');
  await press(page, '휴무');
  await page.getByRole('radio', { name: '무급' }).click();
  // The workplace's own rules add the half days to the choice.
  await untilQuiet(page);
  await press(page, '선택해주세요');
  await turnWheel(page, '내용', 1);
  await press(page, '완료');
  await press(page, '생성');
  await page.getByText('[무급]').waitFor();
  await press(page, '확인');
  await expectCell(page, newcomer, '수', '오전반차 09:00-10:00');

  await cell(page, newcomer, '일').click();
  // A long press on a template opens its repetition. In the next week Sunday is therefore filled,
  // while the swapped Tuesday is not.
  await hold(named(page, dayShift));
  await press(page, '확인');
  await expectCell(page, newcomer, '일', dayShift);
  await changeWeek(page, 1);
  await expectCell(page, newcomer, '화');
  await expectCell(page, newcomer, '일', dayShift);

  await confirm(page, '되돌리기');
  await expectCell(page, newcomer, '일');
  // The revert was made in one week but covers the other too: the swap is undone there. Nothing
  // was saved, and the lock was released once.
  await changeWeek(page, -1);
  await expectCell(page, '이나래', '월', dayShift);
  expect([(await saves()).length, (await posts(`${lock}/1001`)).length]).toEqual([0, 1]);
});

test('the strip has no first week, and goes back to the grid when a week cannot be loaded', async () => {
  const page = await openTourScene('scheduleEdit');
  for (let week = 1; week <= 3; week++) {
    await changeWeek(page, -1);
    await expectWeekInStrip(page, sunday(-week));
  }
  await standin.reply({ method: 'GET', path: list, drop: true, times: 0 });
  // The failed load must bring the strip back to the week the grid still shows, three weeks ago.
  await swipe(page, 1);
  await answerAlert(page, noNetwork);
  await expectWeekInStrip(page, sunday(-3));
});

test("days and times are the workplace's, for a phone in Seoul and the week in which New York's clocks change", async () => {
  const march8 = `${onClock('America/New_York').year() + 2}-03-08`;
  // New York's clocks go forward on the second Sunday of March, which is the first Sunday on or
  // after the 8th. A Monday the 8th (1) adds 6 days; the remainder keeps a Sunday the 8th from
  // skipping a week.
  const firstDay = addDays(march8, (7 - weekdayOf(march8)) % 7);
  const startTime = Date.parse(`${firstDay}T00:00-05:00`);
  const page = await openTourScene('scheduleEdit:abroad');
  const shift = 'Day 09:00-18:00';
  await press(page, '닫기');
  await page.evaluate((time) => window.host.open('scheduleEdit', { startTime: time }), startTime);
  await expectWeekInStrip(page, firstDay);
  await cell(page, 'Bruno Brindle', '일').click();
  await cell(page, 'Bruno Brindle', '토').click();
  await press(page, shift);
  await expectCell(page, 'Bruno Brindle', '일', shift);
  await press(page, '저장');
  await page.getByText(`${firstDay} ~ ${addDays(firstDay, 6)}`.replaceAll('-', '.')).waitFor();
  await press(page, '확인');
  await topScene(page, 'dashboard');

  // The week starts at offset -05:00 and ends at -04:00, so it is an hour shorter than seven full
  // days. Adding 7 × 24 hours to the start would miss the end.
  const span = {
    schedule_start_time: startTime,
    schedule_end_time: Date.parse(`${addDays(firstDay, 6)}T23:59:59.999-04:00`),
  };
  expect(await posts('/v1/schedule/401/list')).toMatchObject([
    { body: { schedule_request: [{ ...span, repeat_day_of_week: '1,7', start_time: '09:00' }] } },
  ]);
  // Loading the week again shows that the saved span covers both its edge days, on either side of
  // the clock change.
  await page.evaluate((time) => window.host.open('scheduleEdit', { startTime: time }), startTime);
  for (const weekday of '일토') await expectCell(page, 'Bruno Brindle', weekday, shift);
});

test('the tutorial leads through every step, takes no other touch, and ends in the editor', async () => {
  await standin.change({ schedules: { tutorialRead: { 1001: false } } });
  const page = await openTourScene('schedule');
  const sample = 'A조 09:00-18:00';
  // Looks only at live regions outside hidden content, so a tooltip that is no longer on view
  // cannot satisfy the wait.
  const told = (text: string) =>
    page.locator('[aria-live]:not([aria-hidden=true] *)').filter({ hasText: text }).waitFor();
  await press(page, /^일정 편집/);
  await press(page, '확인');
  await told('먼저, 일정을 편집할 칸을');
  // A cell the guide did not ask for only brings a hint. Closing and going back are tried as well,
  // and the tutorial still goes on with the three cells touched next.
  await cell(page, '김켈보', '월').click();
  await page.getByText('가이드에 맞춰 진행해주세요').waitFor();
  await press(page, '닫기');
  await page.evaluate(() => history.back());
  await cell(page, '최켈보', '화').click();
  for (const weekday of '목금') await cell(page, '이켈보', weekday).click();

  // Pairs the text of each tooltip with the touch it asks for. The order is that of the tutorial,
  // and later steps build on the shifts placed by earlier ones.
  const steps: [tooltip: string, touch: () => Promise<unknown>][] = [
    ['생성 버튼으로', () => press(page, '생성')],
    ['근무 일정을 만들어볼까요?', () => press(page, '근무')],
    ['근무조 이름을 적어봅시다', () => press(page, '근무조 이름(ex. A조)')],
    ['근무 시작, 종료 시간도', () => press(page, '종료 09:00')],
    ['이제 생성 해봅시다!', () => press(page, '생성')],
    ['입력한 내용이 맞다면', () => press(page, '확인')],
    [
      '요일을 선택해볼까요?',
      async () => {
        // Offsets from Sunday: Friday first, then Monday to Wednesday.
        for (const weekday of [5, 1, 2, 3]) await stripDay(page, addDays(sunday(), weekday)).click();
      },
    ],
    ['템플릿으로 일정을 배치해봅시다!', () => press(page, sample)],
    ['반대로 직원을', () => press(page, '이켈보')],
    ['길게 꾹', () => hold(named(page, sample))],
    [
      '반복 배치 설정 시',
      async () => {
        await press(page, '취소');
        await turnWheel(page, '년', 1);
        await page.getByText('임시의 날짜가 지정됩니다').waitFor();
        await press(page, '완료');
        await expectCell(page, '최켈보', '화', sample);
        await expectCell(page, '김켈보', '화');
      },
    ],
    ['날짜 영역을 왼쪽으로', () => swipe(page, 1)],
    ['일정 삭제도 해봅시다', () => cell(page, '이켈보', '화').click()],
    [
      '삭제 버튼으로는',
      async () => {
        await press(page, '삭제');
        await answerAlert(page, '선택된 모든 일정이 삭제되며', '선택한 일정만 삭제');
        await expectCell(page, '이켈보', '화');
        await expectCell(page, '이켈보', '목', sample);
      },
    ],
    ['변경 사항 저장까지!', () => confirm(page, '저장')],
  ];
  // Each tooltip is awaited before its touch, so a touch that did not move the guide on makes the
  // next wait fail.
  for (const [tooltip, touch] of steps) {
    await told(tooltip);
    await touch();
  }

  // The sample shifts stay in the tutorial: the newcomer's real week is empty, the lock was never
  // asked for, and finishing was reported once.
  await expectCell(page, newcomer, '월');
  expect([(await posts('/v1/schedule/tutorial')).length, (await posts(lock)).length]).toEqual([1, 0]);
  await press(page, '닫기');
  await openEditor(page);
});

test("a contract's week is composed and handed to its opener", async () => {
  const page = await openTourScene('contractScheduleEdit');
  await press(page, dayShift);
  await page.getByText('수정할 칸을 먼저 선택해주세요').waitFor();
  // Places the day shift on 월 and 화, then starts a new shift for 일.
  for (const name of ['월', '화', dayShift, '일', '생성', '근무']) await press(page, name);
  expect(await named(page, '반복 설정').count()).toBe(0);
  await page.getByRole('textbox').fill('오픈');
  for (const name of ['생성', '확인']) await press(page, name);
  // The swap moves Monday's shift to the empty Friday, and Tuesday's is deleted next. With the new
  // Sunday shift, two entries remain.
  await hold(cell(page, '박다솔', '월'));
  await cell(page, '박다솔', '금').click();
  for (const name of ['화', '삭제']) await press(page, name);
  await answerAlert(page, '일정을 삭제하시겠습니까?', '선택한 일정만 삭제');
  // The double click must still hand over a single result.
  await named(page, '저장').dblclick();

  // Here `dayType` counts from 0 for Sunday, so Friday is 5, unlike the weekdays of a saved
  // schedule, which count from 1.
  const pattern = [
    { dayType: 0, template_name: '오픈', startTime: '09:00', endTime: '10:00' },
    { dayType: 5, template_name: '주간', startTime: '09:00', endTime: '18:00' },
  ];
  expect(await page.evaluate(() => window.host.callbacks)).toMatchObject([{ name: 'getSchedule', values: [pattern] }]);
});
