/*
 * Measures how the home copes with slow calls, and how two statistics scenes cope with many
 * people. For the home, delays are ordered from the back end before the app starts, and the clock
 * runs from the press on the café. The statistics go through `firstRows`, both with the rows of
 * `missedChecks`.
 */
import { startApp } from '../../phone';
import { firstRows, inNewPage, inTurns, median, timeToShow, type Bench, type Measurement } from '../measure';

const missedChecks = (size: number) =>
  Array.from({ length: size }, (_, index) => ({
    user_id: index + 1,
    username: `Person ${index + 1}.`,
    position: 1,
    rolls_abnormal_rate: index % 40,
    rolls_abnormal: index % 8,
    check_total: 20,
  }));

/**
 * The cast keeps `sizes` a pair; without it the type would widen to `number[]`, which `firstRows`
 * does not take.
 */
const longList = { method: 'GET', sizes: [10, 3000] as [number, number], firstRow: 'Person 1.' };

const blog = 'GET /wp-json/wp/v2/posts';
const homeCalls = [
  'POST /api/v3/store/dashBoard',
  'GET /v1/schedule/101/dashboard/scheduleStaffRequest',
  'GET /v1/schedule/stats/101/commute',
  'GET /v1/schedule/store/101/setting',
  'GET /api/v3/stores/101/profile',
  'GET /api/v3/stores/101/profile/views',
  blog,
];

/** From the press on the café to its cards, with these calls held back. */
function timeToHome(bench: Bench, calls: string[], delay: number): Promise<number> {
  // `inNewPage` resets the back end first, so the delays have to be ordered inside it, and before
  // the app makes its first call.
  return inNewPage(bench, async (page) => {
    for (const [method, path] of calls.map((call) => call.split(' '))) {
      await fetch(`${bench.address}/standin/reply`, { method: 'POST', body: JSON.stringify({ method, path, delay }) });
    }
    await startApp(page, bench.address, {});
    return timeToShow(page, '사업장 소식 포스팅', () => page.getByRole('button', { name: /한빛카페 인사/ }).click());
  });
}

function homeWith(
  what: string,
  limit: number,
  ...cases: [label: string, calls: string[], delay: number][]
): Measurement {
  // The first case is the yardstick, the second is divided by it.
  const [first, second] = [cases[0]!, cases[1]!];
  return async (bench) => {
    const times = await inTurns(
      () => timeToHome(bench, first[1], first[2]),
      () => timeToHome(bench, second[1], second[2]),
    );
    return { what, unit: 'ms', first: [first[0], median(times[0])], second: [second[0], median(times[1])], limit };
  };
}

/**
 * Seven calls of a second each, made one after another, would take about 7 s against 1 s and break
 * the limit of 1.5; side by side they stay near 1. A home that waited for the blog to the end
 * would come to about 30 by 2.9, far above 1.1.
 */
export const dashboardBench: Measurement[] = [
  homeWith('Home: calls that take a second', 1.5, ['one', [blog], 1000], ['all seven', homeCalls, 1000]),
  homeWith('Home: a slow blog', 1.1, ['after 2.9 s', [blog], 2900], ['after 30 s', [blog], 30_000]),
  firstRows({
    ...longList,
    what: 'Statistics',
    scene: 'commuteAbnormalStatistics',
    path: '/v1/schedule/stats/*/commute/abnormal',
    reply: (size) => ({ abnormal_stat_vo: { abnormalCommuteStatVOS: missedChecks(size) } }),
  }),
  firstRows({
    ...longList,
    what: 'Statistics on the home',
    scene: 'dashboard',
    path: '/v1/schedule/stats/*/commute',
    reply: (size) => ({ rolls_stat: { commute_stat: { staff_abnormal_commute_stat: missedChecks(size) } } }),
  }),
];
