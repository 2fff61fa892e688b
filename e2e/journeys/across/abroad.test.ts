/*
 * Follows one owner through two workplaces in different time zones and checks that neither shows
 * the other's people, words or clock. `bakery` and `cafe` hold what each must show, in the same
 * shape, and the helpers take one of them as their `Workplace`. `visit` walks through one
 * workplace while an observer in the page collects stray text of the other. `prepare` sets up both
 * missing clock-outs before the app starts, and the saved requests are compared with them at the
 * end.
 */
import type { Page } from 'playwright-core';
import { momentOf, onClock } from '../../../standin/data/calendar';
import type { Post } from '../../../standin/features/timeline/data';
import { expectScenes, prepareJourneys, standin, topScene } from '../../app';
import { find, press, pressTab, shown } from '../../onTop';
import { missedClockOut, pickHoursLater } from '../../steps/workRecords';
import { longJourney } from './longJourney';

prepareJourneys();

const hour = 3_600_000;

// Seen from the phone in Berlin, each clock-in falls on another day than where it was made.
const bakery = {
  id: 401,
  name: 'Maple Street Bakery',
  zone: 'America/New_York',
  forgetful: { id: 4003, name: 'Dario Dunmore', clockIn: '20:17' },
  post: 'The sourdough is fed.',
  shift: 'Day 09:00-18:00',
  paid: { name: 'Cleo Carroway', wage: '시급 18(세전)' },
  // It has no pay runs, so it is shown the sample.
  payRun: '김하늘',
  traces: /Maple|Baker|Brindle|Carroway|Dunmore|Ellery|sourdough|Day 09|시급 18|52,000|김하늘/,
};
/**
 * 05:43 in Seoul is 20:43 UTC of the day before, so Berlin has it at 21:43 or 22:43 on the earlier
 * date, whereas the bakery's 20:17 in New York falls after midnight there.
 */
const cafe = {
  id: 101,
  name: '한빛카페',
  zone: 'Asia/Seoul',
  forgetful: { id: 2006, name: '새별', clockIn: '05:43' },
  post: '제빙기 청소를 마쳤습니다.',
  shift: '주간 09:00-18:00',
  paid: { name: '박다솔', wage: '연봉 36,000,000(세전)' },
  payRun: '이나래',
  traces: /한빛|나래|다솔|라온|마루|바다|새별|바리스타|제빙기|인수인계|주간 09|위생교육|36,000,000/,
};
type Workplace = typeof bakery;

/**
 * Two days back on the workplace's own calendar: when it is already the 10th in Seoul but still
 * the 9th in New York, the café's record is of the 8th and the bakery's of the 7th.
 */
const dayOfClockIn = ({ zone }: Workplace) => onClock(zone).subtract(2, 'day');
const clockInAt = (place: Workplace) =>
  momentOf(dayOfClockIn(place).format('YYYY-MM-DD'), place.forgetful.clockIn, place.zone);
/**
 * The `\D` after the day of the month keeps the 1st from matching a row of the 12th.
 */
const uncheckedRecord = (page: Page, place: Workplace) =>
  find(
    page,
    'button',
    new RegExp(`^${dayOfClockIn(place).date()}\\D.*${place.forgetful.name}.*${place.forgetful.clockIn}`),
  );

/** From now on, notes whatever is drawn of a workplace, if only for a moment. The list of workplaces names both. */
function watchFor(page: Page, { traces }: Workplace) {
  return page.evaluateHandle((pattern) => {
    const seen: string[] = [];
    const observer = new MutationObserver((changes) => {
      if (window.host.scenes().length === 1) return;
      for (const { type, target, addedNodes } of changes) {
        // A changed text node is itself the target, while an inserted element brings the text of
        // its whole subtree, so text is caught whether it is replaced in place or newly mounted.
        for (const { textContent } of type === 'characterData' ? [target] : Array.from(addedNodes)) {
          if (textContent && pattern.test(textContent)) seen.push(textContent);
        }
      }
    });
    observer.observe(document.body, { subtree: true, childList: true, characterData: true });
    return { end: () => (observer.disconnect(), seen) };
  }, traces);
}

async function expectLocalTime(page: Page, { zone }: Workplace): Promise<void> {
  // Allows for the minute turning between drawing and reading: at 14:30 it takes 14:28 to 14:31.
  // The ` .+ ` passes through the format into the pattern, where it stands for whatever is written
  // between date and time.
  const minutesAround = [-2, -1, 0, 1].map((minutes) => onClock(zone).add(minutes, 'minute').format('MM.DD .+ HH:mm'));
  await shown(page, new RegExp(minutesAround.join('|'))).waitFor();
}

async function readTimeline(page: Page, { post }: Workplace): Promise<void> {
  await press(page, /^Timeline/);
  await shown(page, post).waitFor();
  await press(page, 'Close');
  await topScene(page, 'dashboard');
}

async function readTerms(page: Page, { paid }: Workplace): Promise<void> {
  await find(page, 'button', paid.name).first().click();
  await pressTab(page, '고용정보');
  await shown(page, '주 40시간').waitFor();
  await pressTab(page, '급여정보');
  await shown(page, paid.wage).waitFor();
  await press(page, 'Back');
  await topScene(page, 'notifyJoiningStaffWork');
}

async function lookIntoEditor(page: Page, { paid, shift }: Workplace): Promise<void> {
  await press(page, 'Edit schedule');
  await find(page, 'button', new RegExp(`^${paid.name} .*${shift}`))
    .first()
    .waitFor();
  await press(page, 'Close');
  await topScene(page, 'schedule');
}

/** Looks at the timeline and every tab, does `work` in the unchecked records, and returns to the list. */
async function visit(page: Page, place: Workplace, other: Workplace, work: () => Promise<void>): Promise<void> {
  const person = () => find(page, 'button', place.forgetful.name).first();
  const entry = find(page, 'button', new RegExp(`${place.name} 인사`));
  await entry.waitFor();
  // The watch has to begin while the list is still in front: set after the click, it could miss
  // the first drawing of the workplace.
  const watch = await watchFor(page, other);
  await entry.click();
  await find(page, 'heading', place.name).waitFor();
  await find(page, 'heading', 'Work statistics').waitFor();
  await readTimeline(page, place);

  await pressTab(page, '직원');
  await find(page, 'heading', 'Manage employees').waitFor();
  await person().waitFor();
  await expectLocalTime(page, place);
  await readTerms(page, place);

  await pressTab(page, '출퇴근/일정');
  await find(page, 'heading', place.name).waitFor();
  await find(page, 'heading', onClock(place.zone).format('YYYY년 M월 D일')).waitFor();
  await person().waitFor();
  await lookIntoEditor(page, place);

  await pressTab(page, '급여');
  await topScene(page, 'salaryTab');
  await shown(page, place.payRun).waitFor();

  await pressTab(page, '홈');
  await press(page, /^Unchecked records/);
  await expectLocalTime(page, place);
  await work();
  await press(page, 'Back');

  // Compared with an empty list, so that a failure prints the stray texts themselves.
  expect(await watch.evaluate(({ end }) => end())).toEqual([]);
  await press(page, 'Workplaces');
  await expectScenes(page, 'mainStoreList');
}

async function addClockOut(page: Page, place: Workplace): Promise<void> {
  await uncheckedRecord(page, place).click();
  // The form has to give the clock-in by the workplace's date, not the phone's. Two hours later is
  // then 07:43 at the café and 22:17 at the bakery.
  await find(
    page,
    'button',
    new RegExp(`^Clock in ${dayOfClockIn(place).format('YYYY.MM.DD')} .+ ${place.forgetful.clockIn}`),
  ).waitFor();
  await pickHoursLater(page, /^Clock out/, 2, 'OK');
  await press(page, 'Save');
  await topScene(page, 'rollsAbnormalList');
  await uncheckedRecord(page, place).waitFor({ state: 'detached' });
}

/** The café's owner has made her a partner, and in each workplace somebody has forgotten to clock out. */
async function prepare(): Promise<void> {
  // The index gives the records the ids 1 and 2, which must agree with the keys under
  // `workRecords` below.
  const [ofBakery, ofCafe] = [bakery, cafe].map((place, index) =>
    missedClockOut(index + 1, place.id, place.forgetful.id, clockInAt(place)),
  );
  const post: Post = {
    postId: 1,
    storeId: bakery.id,
    userId: 4001,
    createdAt: Date.now() - hour,
    readRoles: ['TOTAL', 'ALL', 'EMPLOYEE'],
    title: '',
    content: bakery.post,
    linkUri: [],
    imageUri: [],
    readers: [],
    comments: [],
  };
  await standin.change({
    stores: { [cafe.id]: { roles: { 1002: 4 } } },
    workRecords: { 1: ofBakery, 2: ofCafe },
    timeline: { posts: { 1: post } },
    schedules: { tutorialRead: { 1002: true } },
  });
}

longJourney(
  'an owner in Berlin goes back and forth between New York and Seoul, each with its own people and its own clock',
  { usedLanguage: 'en', countryCodeOfAccount: 'US', timeZone: 'Europe/Berlin', prepare },
  async (page) => {
    // The bakery's record is only looked at on this visit and completed on the third, so the app
    // has to change workplaces in both directions before that save.
    await visit(page, bakery, cafe, () => uncheckedRecord(page, bakery).waitFor());
    await visit(page, cafe, bakery, () => addClockOut(page, cafe));
    await visit(page, bakery, cafe, () => addClockOut(page, bakery));

    const saved = await standin.calls('/api/v3/owner/manageStaff/updateRollsList');
    // Arrays must agree in length too, so there are two requests of one record each, the café's
    // first. Each end lies exactly two hours after the instant of clock-in, whatever the phone's
    // zone.
    expect(saved.map(({ body }) => body)).toMatchObject(
      [cafe, bakery].map((place) => [
        {
          store_id: String(place.id),
          user_id: place.forgetful.id,
          start_time: clockInAt(place),
          end_time: clockInAt(place) + 2 * hour,
        },
      ]),
    );
  },
);
