/** The start and the opening of scenes, beside two small apps on the same toolkit. */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { serveApp } from '../../phone';
import {
  inNewPage,
  inTurns,
  lookFromStart,
  median,
  sightingOf,
  type Bench,
  type Figure,
  type Measurement,
} from '../measure';

/**
 * What stackScenes needs to drive an app: its address, a text that shows it is ready, and scripts
 * to add and remove a scene.
 */
interface StackOfScenes {
  address: string;
  firstRow: string;
  /** Scripts for the page: the first opens a scene that shows the name. */
  open: (name: string) => string;
  /**
   * Script that removes the scene opened last.
   */
  close: string;
}

/**
 * Each name is also that of the app's folder under e2e/baselines and of its output folder under
 * dist.
 */
type Baseline = 'oneText' | 'sceneStack';

/**
 * Holds promises, not addresses, so that a second caller joins a build already begun instead of
 * exporting again. A failed build stays here too and fails for later callers.
 */
const served = new Map<Baseline, Promise<string>>();

/** Builds an app of `e2e/baselines`, and serves it from then on. */
function addressOf(baseline: Baseline): Promise<string> {
  const build = async () => {
    const bundle = join(__dirname, '../../../dist', baseline);
    const command = [require.resolve('expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', bundle];
    // Blocks until the export ends and throws if it fails, so only a finished bundle is served.
    execFileSync(process.execPath, command, { cwd: join(__dirname, '../../baselines', baseline), stdio: 'ignore' });
    return (await serveApp(bundle)).address;
  };
  if (!served.has(baseline)) served.set(baseline, build());
  return served.get(baseline)!;
}

const appAddress = ({ address }: Bench) => `${address}/?usedLanguage=ko`;
const firstWorkplace = '다온마트 재무';

/**
 * Fetches the script again from Node and compresses it here, so the size in KB does not depend on
 * how the server sent it.
 */
async function compressedSize(script: string): Promise<number> {
  return gzipSync(await (await fetch(script)).arrayBuffer()).length / 1024;
}

/** From the request for the page to its first row, with nothing cached and the processor slowed four times. */
function startOf(bench: Bench, address: string, firstRow: string) {
  // The slowdown and the lookout are both in place before the page is requested; set later, they
  // would miss part of the start. Script sizes are fetched after the row was seen, which keeps
  // that work out of the time.
  return inNewPage(bench, async (page) => {
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await lookFromStart(page, firstRow);
    await page.goto(address);
    const { at } = await sightingOf(page, firstRow);
    const sizes = await Promise.all(
      (await page.evaluate<string[]>(`stopwatch.scriptsBefore(${at})`)).map(compressedSize),
    );
    return { time: at, size: sizes.reduce((sum, size) => sum + size, 0) };
  });
}

/**
 * Makes one measurement that yields two figures, size and time, from the same starts. A limit left
 * out leaves its figure without one, as with "oneText".
 */
const startBeside =
  (baseline: Baseline, name: string, limits: { size?: number; time?: number } = {}): Measurement =>
  async (bench) => {
    // Awaited ahead of the rounds, so that no start includes the building of the baseline.
    const baselineAddress = await addressOf(baseline);
    // Gives two lists of runs, the baseline's first and the app's second; the figures below rely
    // on that order. The environment variable ROUNDS replaces the 15 rounds.
    const starts = await inTurns(
      () => startOf(bench, baselineAddress, 'Scene 0'),
      () => startOf(bench, appAddress(bench), firstWorkplace),
      Number(process.env.ROUNDS ?? 15),
    );
    const figure = (what: string, unit: Figure['unit'], member: 'size' | 'time'): Figure => {
      const [first, second] = starts.map((runs) => median(runs.map((run) => run[member])));
      return { what, unit, first: [name, first!], second: ['app', second!], limit: limits[member] };
    };
    return [
      figure('JavaScript asked for before the first row, compressed', 'KB', 'size'),
      figure('Time to the first row, processor slowed 4 times', 'ms', 'time'),
    ];
  };

/**
 * Collects garbage before reading the heap, so that the result in KB counts what is still held and
 * not what merely awaits collection.
 */
async function memoryOf(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1024;
}

/**
 * Opens and closes one scene to warm up, stacks 101 more, removes them, then opens and closes
 * another 99. So 200 scenes lie between the two memory readings, and what they leave behind is the
 * memory kept.
 */
async function stackScenes(page: Page, { address, firstRow, open, close }: StackOfScenes) {
  await page.goto(address);
  await page.getByText(firstRow).first().waitFor();
  let opened = 0;
  const pause = () => page.waitForTimeout(30);
  const openOne = async () => {
    // The counter never goes back, so a name left over from an earlier scene cannot be taken for
    // the new one.
    const name = `number${++opened}.`;
    // The lookout, the clock and the opening share one script, so the trip between Node and the
    // page is not timed. The script's last value, now, is what comes back.
    const from = await page.evaluate<number>(
      `{ stopwatch.lookFor('${name}'); const now = performance.now(); ${open(name)}; now }`,
    );
    const { at } = await sightingOf(page, name);
    await pause();
    return at - from;
  };
  const closeOne = () => page.evaluate(close).then(pause);

  // The scene's code is fetched once, and stays.
  await openOne().then(closeOne);
  const memoryBefore = await memoryOf(page);
  // Indexes are depths, with the app's own first scene at 1; the two zeros only fill the places
  // below 2.
  const times: number[] = [0, 0];
  for (let depth = 2; depth <= 102; depth++) times[depth] = await openOne();
  for (let depth = 102; depth > 1; depth--) await closeOne();
  for (let more = 0; more < 99; more++) await openOne().then(closeOne);
  // Lets work left over from the last closing settle before memory is read.
  await page.waitForTimeout(1500);
  // The neighbours count too: a single scene's time depends on when the page last tidied up.
  const around = (depth: number) => median(times.slice(Math.max(2, depth - 2), depth + 3));
  // Near the bottom the window is cut off at depth 2: the third scene uses depths 2 to 5, the
  // hundredth 98 to 102. That is why the stack grows to 102.
  return { third: around(3), hundredth: around(100), kept: (await memoryOf(page)) - memoryBefore };
}

/**
 * Runs the plain stack and then the app through the same steps. In the app each scene is a country
 * list with a single country, whose name is the text looked for.
 */
const scenes: Measurement = async (bench) => {
  const country = (name: string) => `{ country_code: 'KR', country_name: '${name}', country_phone_code: '82' }`;
  const stacks: StackOfScenes[] = [
    {
      address: await addressOf('sceneStack'),
      firstRow: 'Scene 0',
      open: (name) => `baseline.open('${name}')`,
      close: 'baseline.close()',
    },
    {
      address: appAddress(bench),
      firstRow: firstWorkplace,
      open: (name) => `host.open('selectCountry', { globalInfo: [${country(name)}] })`,
      close: 'history.back()',
    },
  ];
  const results: Awaited<ReturnType<typeof stackScenes>>[] = [];
  // One stack after the other, each in a new page, so that they neither compete for the processor
  // nor share a heap.
  for (const stack of stacks) results.push(await inNewPage(bench, (page) => stackScenes(page, stack)));
  const figure = (what: string, unit: Figure['unit'], member: keyof (typeof results)[number]): Figure => {
    // The results keep the order of the stacks: the baseline first, then the app.
    const [usual, app] = results.map((result) => result[member]);
    return { what, unit, first: ['usual stack', usual!], second: ['app', app!] };
  };
  return [
    figure('Opening the 3rd scene (a line of text; the country list)', 'ms', 'third'),
    figure('Opening the 100th scene', 'ms', 'hundredth'),
    figure('Memory kept after 200 scenes', 'KB', 'kept'),
  ];
};

export const startBench: Measurement[] = [
  startBeside('sceneStack', 'usual stack', { size: 1.4, time: 1.5 }),
  startBeside('oneText', 'one text'),
];
export const routerBench: Measurement[] = [scenes];
