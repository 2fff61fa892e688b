/** The start and the opening of scenes, beside an empty app on the same toolkit. */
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

interface Subject {
  address: string;
  firstRow: string;
  /** Scripts for the page: the first opens a scene that shows the name. */
  open: (name: string) => string;
  close: string;
}

let emptyAddress: Promise<string> | undefined;

async function serveEmptyApp(): Promise<string> {
  const bundle = join(__dirname, '../../../dist/empty');
  const command = [require.resolve('expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', bundle];
  execFileSync(process.execPath, command, { cwd: join(__dirname, '../../emptyApp'), stdio: 'ignore' });
  return (await serveApp(bundle)).address;
}

async function subjectsOf(bench: Bench): Promise<[empty: Subject, app: Subject]> {
  const country = (name: string) => `{ country_code: 'KR', country_name: '${name}', country_phone_code: '82' }`;
  return [
    {
      address: await (emptyAddress ??= serveEmptyApp()),
      firstRow: 'Scene 0',
      open: (name) => `empty.open('${name}')`,
      close: 'empty.close()',
    },
    {
      address: `${bench.address}/?usedLanguage=ko`,
      firstRow: '다온마트 재무',
      open: (name) => `host.open('selectCountry', { globalInfo: [${country(name)}] })`,
      close: 'history.back()',
    },
  ];
}

const figure = (what: string, unit: Figure['unit'], [empty, app]: number[], limit?: number): Figure => ({
  what,
  unit,
  first: ['empty app', empty!],
  second: ['app', app!],
  limit,
});

async function compressedSize(script: string): Promise<number> {
  return gzipSync(await (await fetch(script)).arrayBuffer()).length / 1024;
}

/** From the request for the page to its first row, with nothing cached and the processor slowed four times. */
function startOf(bench: Bench, { address, firstRow }: Subject) {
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

const start: Measurement = async (bench) => {
  const [empty, app] = await subjectsOf(bench);
  const starts = await inTurns(
    () => startOf(bench, empty),
    () => startOf(bench, app),
    Number(process.env.ROUNDS ?? 15),
  );
  const medians = (member: 'size' | 'time') => starts.map((runs) => median(runs.map((run) => run[member])));
  return [
    figure('JavaScript asked for before the first row, compressed', 'KB', medians('size'), 1.4),
    figure('Time to the first row, processor slowed 4 times', 'ms', medians('time'), 1.5),
  ];
};

async function memoryOf(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1024;
}

async function stackScenes(page: Page, { address, firstRow, open, close }: Subject) {
  await page.goto(address);
  await page.getByText(firstRow).first().waitFor();
  let opened = 0;
  const pause = () => page.waitForTimeout(30);
  const openOne = async () => {
    const name = `number${++opened}.`;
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
  const times: number[] = [0, 0];
  for (let depth = 2; depth <= 102; depth++) times[depth] = await openOne();
  for (let depth = 102; depth > 1; depth--) await closeOne();
  for (let more = 0; more < 99; more++) await openOne().then(closeOne);
  await page.waitForTimeout(1500);
  // The neighbours count too: a single scene's time depends on when the page last tidied up.
  const around = (depth: number) => median(times.slice(Math.max(2, depth - 2), depth + 3));
  return { third: around(3), hundredth: around(100), kept: (await memoryOf(page)) - memoryBefore };
}

const scenes: Measurement = async (bench) => {
  const results: Awaited<ReturnType<typeof stackScenes>>[] = [];
  for (const subject of await subjectsOf(bench))
    results.push(await inNewPage(bench, (page) => stackScenes(page, subject)));
  const both = (member: keyof (typeof results)[number]) => results.map((result) => result[member]);
  return [
    figure('Opening the 3rd scene (a line of text; the country list)', 'ms', both('third')),
    figure('Opening the 100th scene', 'ms', both('hundredth')),
    figure('Memory kept after 200 scenes', 'KB', both('kept')),
  ];
};

export const startBench: Measurement[] = [start];
export const routerBench: Measurement[] = [scenes];
