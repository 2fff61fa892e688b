/** One of the tour's processes: visits its share of the stops with a browser of its own, and reports the count. */
import '../../testing/clock';
import { join, relative } from 'node:path';
import type { Mode } from '../../standin/replyModes';
import type { StopName } from '../../standin/tour/stop';
import { tourStops, type TourStop } from '../../standin/tour/tourTable';
import { checkScene } from './checks';
import { runCommand, runJobs, type Job } from './lanes';

export interface Share {
  names: StopName[];
  modes: Mode[];
  cores: number;
  /** The folder for the pictures of faults. */
  pictures: string;
}

export interface Count {
  passed: number;
  failed: number;
}

const { names, modes, cores, pictures } = JSON.parse(process.argv[2]!) as Share;
const count: Count = { passed: 0, failed: 0 };

const tourOf =
  (stop: TourStop): Job =>
  async (visit) => {
    const lines: string[] = [];
    for (const mode of modes) {
      const path = join(pictures, `${stop.name.replace(':', '-')}-${mode}.png`);
      const check = () =>
        visit((page, address) => checkScene(page, address, stop, mode, () => page.screenshot({ path })));
      const first = await check();
      // As with the journeys: on CI's shared cores a visit gets a second try, and the first is still printed.
      const isRepeated = first.faults.length > 0 && Boolean(process.env.CI);
      if (isRepeated) console.log(`again ${stop.name} ${mode}: ${first.faults[0]}`);
      const { faults, hasCalled } = isRepeated ? await check() : first;
      count[faults.length > 0 ? 'failed' : 'passed']++;
      if (faults.length > 0)
        lines.push(`  ${mode} (${relative('.', path)})`, ...faults.slice(0, 8).map((one) => `    ${one}`));
      // Without a call the other modes would be the same visit again.
      if (!hasCalled) break;
    }
    console.log([`${lines.length > 0 ? 'FAIL' : 'ok  '} ${stop.name}`, ...lines].join('\n'));
  };

// The tour has been ended, or another share has broken off.
process.on('disconnect', () => process.exit(1));

runCommand(async (browser) => {
  const stops = tourStops.filter(({ name }) => names.includes(name));
  await runJobs(browser, stops.map(tourOf), {}, cores);
  await browser.close();
  await new Promise((resolve) => process.send!(count, resolve));
});
