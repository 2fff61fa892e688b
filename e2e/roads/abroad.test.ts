/*
 * Takes one owner, whose phone is in Berlin, through a workplace in New York, one in Seoul and the
 * first again. Each visit walks through the tabs, compares dates and times with the clock of that
 * workplace, and watches that nothing of the other one is drawn, even briefly. The work handed to
 * a visit runs among the unchecked records, where the second and third visits add a missing
 * clock-out. At the end the calls that saved them are compared with the moments computed here.
 */
import type { Page } from 'playwright-core';
import { momentOf, onClock } from '../../standin/data/calendar';
import { expectScenes, prepareJourneys, standin, topScene } from '../app';
import { find, press, pressTab, shown } from '../onTop';
import { missedClockOut, pickHoursLater } from '../steps/workRecords';
import { road } from './road';

prepareJourneys();

const hour = 3_600_000;

// Seen from the phone in Berlin, each clock-in falls on another day than where it was made.
const bakery = {
  id: 401,
  name: 'Maple Street Bakery',
  zone: 'America/New_York',
  forgetful: { id: 4003, name: 'Dario Dunmore', clockIn: '20:17' },
  traces: /Maple|Bakery|Brindle|Carroway|Dunmore|Ellery/,
};
const cafe = {
  id: 101,
  name: '한빛카페',
  zone: 'Asia/Seoul',
  forgetful: { id: 2006, name: '새별', clockIn: '05:43' },
  traces: /한빛|나래|다솔|라온|마루|바다|새별/,
};
type Workplace = typeof bakery;

/**
 * Counted back from today in the workplace's zone, not the phone's. 20:17 in New York is usually
 * 02:17 on the next day in Berlin, and 05:43 in Seoul is 21:43 or 22:43 on the day before.
 */
const dayOfClockIn = ({ zone }: Workplace) => onClock(zone).subtract(2, 'day');
const clockInAt = (place: Workplace) =>
  momentOf(dayOfClockIn(place).format('YYYY-MM-DD'), place.forgetful.clockIn, place.zone);
/**
 * The name must begin with the day of the month, and the non-digit after it keeps day 1 from
 * matching 15.
 */
const uncheckedRecord = (page: Page, place: Workplace) =>
  find(
    page,
    'button',
    new RegExp(`^${dayOfClockIn(place).date()}\\D.*${place.forgetful.name}.*${place.forgetful.clockIn}`),
  );

/** From now on, notes whatever is drawn of a workplace, if only for a moment. The list of workplaces names both. */
function watchFor(page: Page, { traces }: Workplace) {
  // The result stays in the page behind a handle, since a function such as `end` cannot be sent
  // back to the test.
  return page.evaluateHandle((pattern) => {
    const seen: string[] = [];
    const observer = new MutationObserver((changes) => {
      if (window.host.scenes().length === 1) return;
      for (const { type, target, addedNodes } of changes) {
        // A changed text node is itself the target, while inserted nodes are judged by the text of
        // their whole subtree.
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
  // Allows for the minute turning between drawing and looking: at 09:30 the times 09:28 to 09:31
  // all pass. The ".+" survives formatting and stands for whatever is shown between date and time.
  const minutesAround = [-2, -1, 0, 1].map((minutes) => onClock(zone).add(minutes, 'minute').format('MM.DD .+ HH:mm'));
  await shown(page, new RegExp(minutesAround.join('|'))).waitFor();
}

/** Looks at the home, the staff, the calendar and the unchecked records, does `work` there, and returns to the list. */
async function visit(page: Page, place: Workplace, other: Workplace, work: () => Promise<void>): Promise<void> {
  const person = () => find(page, 'button', place.forgetful.name).first();
  const entry = find(page, 'button', new RegExp(`${place.name} 인사`));
  await entry.waitFor();
  // Has to start before the press that opens the workplace, or a first flash of the other one's
  // data would go unseen.
  const watch = await watchFor(page, other);
  await entry.click();
  await find(page, 'heading', place.name).waitFor();
  await find(page, 'heading', 'Work statistics').waitFor();

  await pressTab(page, '직원');
  await find(page, 'heading', 'Manage employees').waitFor();
  await person().waitFor();
  await expectLocalTime(page, place);

  await pressTab(page, '출퇴근/일정');
  await find(page, 'heading', place.name).waitFor();
  await find(page, 'heading', onClock(place.zone).format('YYYY년 M월 D일')).waitFor();
  await person().waitFor();

  await pressTab(page, '홈');
  await press(page, /^Unchecked records/);
  await expectLocalTime(page, place);
  await work();
  await press(page, 'Back');

  expect(await watch.evaluate(({ end }) => end())).toEqual([]);
  await press(page, 'Workplaces');
  await expectScenes(page, 'mainStoreList');
}

async function addClockOut(page: Page, place: Workplace): Promise<void> {
  await uncheckedRecord(page, place).click();
  await find(
    page,
    'button',
    new RegExp(`^Clock in ${dayOfClockIn(place).format('YYYY.MM.DD')} .+ ${place.forgetful.clockIn}`),
  ).waitFor();
  // These two hours are what the expected end time at the end of the journey adds to the clock-in.
  await pickHoursLater(page, /^Clock out/, 2, 'OK');
  await press(page, 'Save');
  await topScene(page, 'rollsAbnormalList');
  await uncheckedRecord(page, place).waitFor({ state: 'detached' });
}

/** The café's owner has made her a partner, and in each workplace somebody has forgotten to clock out. */
async function prepare(): Promise<void> {
  // The bakery's record gets number 1 and the café's 2, the same keys under which they are stored
  // below.
  const [ofBakery, ofCafe] = [bakery, cafe].map((place, index) =>
    missedClockOut(index + 1, place.id, place.forgetful.id, clockInAt(place)),
  );
  await standin.change({ stores: { [cafe.id]: { roles: { 1002: 4 } } }, workRecords: { 1: ofBakery, 2: ofCafe } });
}

road(
  'an owner in Berlin goes back and forth between New York and Seoul, each with its own people and its own clock',
  { usedLanguage: 'en', countryCodeOfAccount: 'US', timeZone: 'Europe/Berlin', prepare },
  async (page) => {
    // The first visit leaves its record open, so that the third, coming from Seoul, still has one
    // to complete.
    await visit(page, bakery, cafe, () => uncheckedRecord(page, bakery).waitFor());
    await visit(page, cafe, bakery, () => addClockOut(page, cafe));
    await visit(page, bakery, cafe, () => addClockOut(page, bakery));

    const saved = await standin.calls('/api/v3/owner/manageStaff/updateRollsList');
    // In the order of saving, café first. Further fields in a body are ignored, but a third save
    // would fail, as the lengths must agree.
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
