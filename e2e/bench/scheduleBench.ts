/*
 * Measures staging by itself, and the list of a day's people in the app. For staging, a script is
 * bundled in memory and evaluated in a page at `/standin/requests`, where it must leave a global
 * `timeStaging`. The figure is what that function returns, so bundling is not in it.
 */
import { join } from 'node:path';
import { build, type Plugin } from 'esbuild';
import { bySize, firstRows, inNewPage, type Measurement } from './measure';

/** Staging needs nothing of the toolkit. */
const withoutToolkit: Plugin = {
  name: 'without toolkit',
  setup(bundler) {
    bundler.onResolve({ filter: /^(expo|react-native)/ }, ({ path }) => ({ path, namespace: 'empty' }));
    // Imports that begin with `expo` or `react-native` all get this empty module, so calling
    // anything taken from one would throw.
    bundler.onLoad({ filter: /./, namespace: 'empty' }, () => ({ contents: 'module.exports = {}' }));
  },
};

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

/**
 * The full stop matters: texts are found by inclusion, and `Person 1` would also be found in
 * `Person 10.`.
 */
const personOfDay = (index: number) => ({
  user_id: index + 1,
  user_name: `Person ${index + 1}.`,
  position: 1,
  status: null,
});

export const scheduleBench: Measurement[] = [
  // Ten times the rows may take ten times as long.
  bySize({ what: 'Schedules: staging a year of working days, by people', sizes: [6, 60], limit: 10 }, (people, bench) =>
    inNewPage(bench, async (page) => {
      await page.goto(`${bench.address}/standin/requests`);
      await page.evaluate(await stagingTimer());
      return page.evaluate<number>(`timeStaging(${people})`);
    }),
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
];
