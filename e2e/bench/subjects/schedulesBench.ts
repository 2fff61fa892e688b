/*
 * Measures schedules in two ways: the staging store alone, bundled and run in a page without the
 * app, and the scenes that show a day's people and the editor's week. For the first, timeInPage
 * loads the bundle and calls one of its timers by name. For the second, replies are generated for
 * a given number of people, and editorWeek serves both the first row and the taps.
 */
import { join } from 'node:path';
import { build, type Plugin } from 'esbuild';
import { addDays, day } from '../../../standin/data/calendar';
import { weekdayOf } from '../../../standin/features/schedules/series';
import {
  bySize,
  firstRows,
  inLongList,
  inNewPage,
  median,
  timeToAnswer,
  type Bench,
  type LongList,
  type Measurement,
} from '../measure';

/** Staging needs nothing of the toolkit but the name of the platform. */
const withoutToolkit: Plugin = {
  name: 'without toolkit',
  setup(bundler) {
    // Any import that starts with expo or react-native moves to a namespace of its own, where the
    // loader below answers with the same tiny module, so the real packages are never read.
    bundler.onResolve({ filter: /^(expo|react-native)/ }, ({ path }) => ({ path, namespace: 'empty' }));
    bundler.onLoad({ filter: /./, namespace: 'empty' }, () => ({
      contents: `module.exports = { Platform: { OS: 'web' } }`,
    }));
  },
};

/**
 * Bundles the timer in memory: with write off, esbuild returns the text and leaves no file. Since
 * .web.ts is tried first, a module's web variant wins over its plain one.
 */
async function stagingTimer(): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [join(__dirname, 'stagingTimer.ts')],
    resolveExtensions: ['.web.ts', '.ts', '.js'],
    plugins: [withoutToolkit],
    bundle: true,
    write: false,
  });
  return outputFiles[0]!.text;
}

/** A new page without the app runs one of the timers. */
export const timeInPage = (bench: Bench, timer: 'timeStaging' | 'timeDeletion', people: number) =>
  inNewPage(bench, async (page) => {
    // Gives the page the server's origin. A blank page has an opaque one, for which browsers
    // refuse storage.
    await page.goto(`${bench.address}/standin/requests`);
    // Running the bundle puts both timers on the global object, so it has to finish before the
    // call by name.
    await page.evaluate(await stagingTimer());
    return page.evaluate<number>(`${timer}(${people})`);
  });

/**
 * The full stop keeps "Person 1." from being the start of "Person 10." as well.
 */
const personOfDay = (index: number) => ({
  user_id: index + 1,
  user_name: `Person ${index + 1}.`,
  position: 1,
  status: null,
});

/** Everybody works from Monday to Friday. */
function weekOf(size: number) {
  const user_list = Array.from({ length: size }, (_, index) => ({
    user_id: index + 1,
    username: `P${String(index + 1).padStart(3, '0')}`,
    position: 1,
    profile_img: '',
  }));
  const days = [1, 2, 3, 4, 5].map((weekday) => {
    // Counts from today to the weekday wanted in the current week: when weekdayOf gives 3, the
    // offsets run from -2 to 2.
    const date = addDays(day(), weekday - weekdayOf(day()));
    // The offset is written out, so the shift starts at the same instant whatever the time zone of
    // the machine.
    const times = { start_time: Date.parse(`${date}T09:00+09:00`), end_time: Date.parse(`${date}T18:00+09:00`) };
    const shift = {
      ...times,
      color: '#EC6036',
      schedule_template_name: '주간',
      schedule_template_id: 1,
      schedule_type: 1,
      holiday_type: 0,
    };
    const people = user_list.map(
      ({ user_id }) => [user_id, { schedule_list: [{ ...shift, schedule_id: user_id }] }] as const,
    );
    // The map's keys are the dates without their dashes.
    return [date.replaceAll('-', ''), { all_schedule_and_rolls: Object.fromEntries(people) }] as const;
  });
  return { schedule_info: { user_list, schedule_map: Object.fromEntries(days) } };
}

const editorWeek: LongList = {
  what: "Schedules: the editor's week",
  scene: 'scheduleEdit',
  method: 'GET',
  path: '/v1/schedule/*/list',
  sizes: [6, 300],
  reply: weekOf,
};

export const schedulesBench: Measurement[] = [
  // Ten times the rows may take ten times as long.
  bySize({ what: 'Schedules: staging a year of working days, by people', sizes: [6, 60], limit: 10 }, (people, bench) =>
    timeInPage(bench, 'timeStaging', people),
  ),
  bySize({ what: 'Schedules: deleting a year of repeats, by people', sizes: [10, 300] }, (people, bench) =>
    timeInPage(bench, 'timeDeletion', people),
  ),
  firstRows({
    what: "Schedules: a day's people",
    scene: 'schedule',
    method: 'GET',
    path: '/v1/schedule/*/rolls',
    sizes: [6, 300],
    firstRow: 'Person 1.',
    reply: (size) => {
      const members = Array.from({ length: size }, (_, index) => personOfDay(index));
      return { today_work_tab_vo: { noScheduleToday: { tabs_name: '일정 없음', join_count: size, members } } };
    },
  }),
  firstRows({ ...editorWeek, firstRow: 'P001' }),
  inLongList({ ...editorWeek, what: 'Schedules: a tap on a cell of the editor', limit: 1.5 }, async (page) => {
    // The second person exists at both sizes. The labels run from Sunday to Thursday, five
    // different cells, and the median keeps one slow tap from deciding the result.
    const times: number[] = [];
    for (const weekday of '일월화수목') {
      const cell = page.getByLabel(`P002 ${weekday}`);
      await cell.waitFor();
      times.push(await timeToAnswer(page, () => cell.click()));
    }
    return median(times);
  }),
];
