/**
 * `npm run tour -- [features and scenes] [--mode odd]`: opens and leaves each scene with its calls answered, refused,
 * dropped, oddly filled and left bare. A picture of each fault goes to `.cache/tour`.
 */
import { fork } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { modes } from '../../standin/replyModes';
import { chooseStops } from '../../standin/tour/tourTable';
import { cores } from './cores';
import type { Count, Share } from './share';

const cache = join(__dirname, '../../.cache');
const report = join(cache, 'tour.json');
const pictures = join(cache, 'tour');

/** One process can play the back ends and steer the pages for about so many cores. */
const coresPerShare = 2;

/**
 * The share travels as one JSON argument, so it can hold only plain data, and the child's first
 * message is its result. A child that has answered closes as well, but by then the promise is
 * settled and the rejection does nothing. It counts only for a child that ends without a word.
 */
function runShare(share: Share): Promise<Count> {
  const child = fork(join(__dirname, 'share.ts'), [JSON.stringify(share)]);
  return new Promise((resolve, reject) => {
    child.once('message', resolve);
    child.once('close', () => reject(new Error('A part of the tour has ended without a result')));
  });
}

async function tour(): Promise<number> {
  const { values, positionals } = parseArgs({
    options: { mode: { type: 'string', multiple: true } },
    allowPositionals: true,
  });
  // Without `--mode` the list is undefined, and `?? true` keeps every mode.
  const chosenModes = modes.filter((mode) => values.mode?.includes(mode) ?? true);
  // A name that is no mode matches nothing: one known and one unknown name leave one mode of two
  // asked for, and the run stops before old results are deleted.
  if (chosenModes.length < (values.mode?.length ?? 0)) throw new Error(`The modes are ${modes.join(', ')}`);
  const names = chooseStops(positionals).map(({ name }) => name);
  rmSync(pictures, { recursive: true, force: true });
  rmSync(report, { force: true });
  mkdirSync(pictures, { recursive: true });
  const start = performance.now();

  // With 8 cores that makes 4 shares, but 3 stops get only 3, so that no process starts without a
  // stop.
  const shares = Math.min(Math.ceil(cores / coresPerShare), names.length);
  // Stops are dealt out in turn: of 4 shares, share 1 gets the stops at 1, 5 and 9.
  const counts = await Promise.all(
    Array.from({ length: shares }, (_, share) =>
      runShare({
        names: names.filter((_name, index) => index % shares === share),
        modes: chosenModes,
        cores: cores / shares,
        pictures,
      }),
    ),
  );

  const sum = (outcome: keyof Count) => counts.reduce((total, count) => total + count[outcome], 0);
  const [passed, failed] = [sum('passed'), sum('failed')];
  writeFileSync(report, JSON.stringify({ numPassedTests: passed, numFailedTests: failed }));
  const seconds = Math.round((performance.now() - start) / 1000);
  console.log(`${names.length} stops: ${passed} visits passed, ${failed} failed, ${seconds} s`);
  return failed > 0 ? 1 : 0;
}

tour().then(
  (code) => process.exit(code),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
