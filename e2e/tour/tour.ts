/**
 * `npm run tour -- [features and scenes] [--mode odd]`: opens and leaves each scene with its calls answered, refused,
 * dropped, oddly filled and left bare. A picture of each fault goes to `.cache/tour`.
 */
import '../../testing/clock';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { parseArgs } from 'node:util';
import { modes } from '../../standin/replyModes';
import { chooseStops, type TourStop } from '../../standin/tour/tourTable';
import { checkScene } from './checks';
import { runCommand, runJobs, type Job } from './lanes';

const cache = join(__dirname, '../../.cache');
const report = join(cache, 'tour.json');
const pictures = join(cache, 'tour');

runCommand(async (browser) => {
  const { values, positionals } = parseArgs({
    options: { mode: { type: 'string', multiple: true } },
    allowPositionals: true,
  });
  const chosenModes = modes.filter((mode) => values.mode?.includes(mode) ?? true);
  if (chosenModes.length < (values.mode?.length ?? 0)) throw new Error(`The modes are ${modes.join(', ')}`);
  const stops = chooseStops(positionals);
  rmSync(pictures, { recursive: true, force: true });
  rmSync(report, { force: true });
  mkdirSync(pictures, { recursive: true });
  const count = { numPassedTests: 0, numFailedTests: 0 };
  const start = performance.now();

  const tourOf =
    (stop: TourStop): Job =>
    async (visit) => {
      const lines: string[] = [];
      for (const mode of chosenModes) {
        const path = join(pictures, `${stop.name.replace(':', '-')}-${mode}.png`);
        const check = () =>
          visit((page, address) => checkScene(page, address, stop, mode, () => page.screenshot({ path })));
        const first = await check();
        // As with the journeys: on CI's shared cores a visit gets a second try, and the first is still printed.
        const isRepeated = first.faults.length > 0 && Boolean(process.env.CI);
        if (isRepeated) console.log(`again ${stop.name} ${mode}: ${first.faults[0]}`);
        const { faults, hasCalled } = isRepeated ? await check() : first;
        count[faults.length > 0 ? 'numFailedTests' : 'numPassedTests']++;
        if (faults.length > 0)
          lines.push(`  ${mode} (${relative('.', path)})`, ...faults.slice(0, 8).map((one) => `    ${one}`));
        // Without a call the other modes would be the same visit again.
        if (!hasCalled) break;
      }
      console.log([`${lines.length > 0 ? 'FAIL' : 'ok  '} ${stop.name}`, ...lines].join('\n'));
    };
  await runJobs(browser, stops.map(tourOf));

  writeFileSync(report, JSON.stringify(count));
  const seconds = Math.round((performance.now() - start) / 1000);
  console.log(
    `${stops.length} stops: ${count.numPassedTests} visits passed, ${count.numFailedTests} failed, ${seconds} s`,
  );
  return count.numFailedTests > 0 ? 1 : 0;
});
