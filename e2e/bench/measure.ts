/** What the measurements of all features are made of. Times are taken in the page, in rounds that alternate, as medians. */
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { modeHeader } from '../../standin/replyModes';
import type { StopName } from '../../standin/tour/stop';
import { openPhone, pageScript } from '../phone';
import { reachScene } from '../tour/reach';
import type {} from './drawings';
import type {} from './stopwatch';

export interface Bench {
  browser: Browser;
  address: string;
}

/** Two things set against each other: the ratio is the second by the first. */
export interface Figure {
  what: string;
  unit: 'ms' | 'KB' | 'times' | '';
  first: [label: string, value: number];
  second: [label: string, value: number];
  /** The highest ratio that is wanted. */
  limit?: number;
  /** Printed below it. */
  remark?: string;
  /** What is wrong whatever the ratio: the benchmark then fails. */
  faults?: string[];
}

export type Measurement = (bench: Bench) => Promise<Figure | Figure[]>;

const rounds = Number(process.env.ROUNDS ?? 5);

export const median = (values: readonly number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** Takes turns between the two, so that a busy moment of the machine hits both. */
export async function inTurns<Result>(one: () => Promise<Result>, other: () => Promise<Result>, turns = rounds) {
  const results: [Result[], Result[]] = [[], []];
  for (let turn = 0; turn < turns; turn++) {
    results[0].push(await one());
    results[1].push(await other());
  }
  return results;
}

/** A new page with a stopwatch, and new data. */
export async function inNewPage<Result>(bench: Bench, act: (page: Page) => Promise<Result>): Promise<Result> {
  await fetch(`${bench.address}/standin/reset`, { method: 'POST' });
  const page = await openPhone(bench.browser, { isStill: true });
  page.on('pageerror', (error) => console.error(error));
  await page.addInitScript(pageScript(join(__dirname, 'stopwatch.ts')));
  return act(page).finally(() => page.context().close());
}

export const lookFromStart = (page: Page, text: string) =>
  page.addInitScript(`stopwatch.lookFor(${JSON.stringify(text)})`);

/** Fills `window.drawn`. */
export const noteDrawings = (page: Page) => page.addInitScript(pageScript(join(__dirname, 'drawings.ts')));

export async function sightingOf(page: Page, text: string): Promise<{ at: number; inputAt: number }> {
  const sighting = `stopwatch.sighting(${JSON.stringify(text)})`;
  await page
    .waitForFunction(sighting, undefined, { polling: 100, timeout: 60_000 })
    .catch(() => Promise.reject(new Error(`"${text}" was never shown`)));
  return page.evaluate(sighting);
}

/** A path without its back end and query; `*` stands for one segment. */
const patternOf = (path: string) => `${path.replaceAll('*', '[^/]+')}(\\?|$)`;

/** How long the browser read the reply's body, and how long it was from then until the text was shown. */
async function timesOfReply(page: Page, path: string, text: string): Promise<{ reading: number; since: number }> {
  const { at } = await sightingOf(page, text);
  const reply = await page.evaluate(([pattern, before]) => window.stopwatch.reply(pattern, before), [
    patternOf(path),
    at,
  ] as const);
  if (!reply) throw new Error(`"${text}" was shown before any reply of ${path}`);
  return { reading: reply.at - reply.askedAt, since: at - reply.at };
}

export const sinceReply = async (page: Page, path: string, text: string) =>
  (await timesOfReply(page, path, text)).since;

/** Answers all calls of the path with these fields, in the envelope of a success. */
export async function answerWith(bench: Bench, method: string, path: string, fields: object): Promise<void> {
  const order = { method, path, times: 0, body: { success: true, return_code: 200, ...fields } };
  await fetch(`${bench.address}/standin/reply`, { method: 'POST', body: JSON.stringify(order) });
}

/** From the press or key that `act` makes until the text is put on the screen. */
export async function timeToShow(page: Page, text: string, act: () => Promise<unknown>): Promise<number> {
  await page.evaluate(`stopwatch.lookFor(${JSON.stringify(text)})`);
  await act();
  const { at, inputAt } = await sightingOf(page, text);
  return at - inputAt;
}

/** From the press or key that `act` makes until the next frame has been drawn. */
export async function timeToAnswer(page: Page, act: () => Promise<unknown>): Promise<number> {
  await page.evaluate('void (window.answer = stopwatch.nextAnswer())');
  await act();
  return page.evaluate('window.answer');
}

interface Sizes {
  what: string;
  sizes: [small: number, large: number];
  limit?: number;
}

/** Any time at two sizes, also one that is taken without a browser. */
export function bySize({ what, sizes, limit }: Sizes, time: (size: number, bench: Bench) => Promise<number> | number) {
  return async (bench: Bench): Promise<Figure> => {
    const [small, large] = sizes;
    const times = await inTurns(
      async () => time(small, bench),
      async () => time(large, bench),
    );
    return { what, unit: 'ms', first: [`${small}`, median(times[0])], second: [`${large}`, median(times[1])], limit };
  };
}

interface ListCall {
  /** Its stop in the tour. */
  scene: StopName;
  method: string;
  path: string;
}

export interface LongList extends Sizes, ListCall {
  /** The fields of a reply with that many rows. */
  reply: (size: number) => object;
}

/** A time that is taken in the scene, once it has loaded a list of either size. */
export function inLongList(list: LongList, time: (page: Page, size: number) => Promise<number>, firstRow?: string) {
  return bySize(list, (size, bench) =>
    inNewPage(bench, async (page) => {
      await answerWith(bench, list.method, list.path, list.reply(size));
      if (firstRow) await lookFromStart(page, firstRow);
      await reachScene(page, bench.address, list.scene);
      return time(page, size);
    }),
  );
}

/** From the reply to the first row, which shows `firstRow`. `act` is for a list that loads only when asked. */
export function firstRows(list: LongList & { firstRow: string; act?: (page: Page) => Promise<unknown> }): Measurement {
  return async (bench) => {
    const readings = list.sizes.map((): number[] => []);
    const time = async (page: Page, size: number) => {
      await list.act?.(page);
      const { reading, since } = await timesOfReply(page, list.path, list.firstRow);
      readings[list.sizes.indexOf(size)]!.push(reading);
      return since;
    };
    const what = `${list.what}: reply to first row`;
    const figure = await inLongList({ limit: 1.5, ...list, what }, time, list.firstRow)(bench);
    const reading = readings.map((times) => median(times).toFixed(1)).join(' and ');
    return { ...figure, remark: `before that the browser read the body for ${reading} ms` };
  };
}

interface PagedList extends ListCall {
  what: string;
  /** The fields of the reply for a page, counted from 1. Each must promise a further one. */
  reply: (page: number) => object;
  /** A text of that page's first row, and of no row before it. */
  firstRow: (page: number) => string;
}

const lastPage = 20;

async function pageTimes(bench: Bench, list: PagedList, page: Page): Promise<number[]> {
  let served = 0;
  await page.route(new RegExp(patternOf(list.path)), (route) => {
    const isOwn = route.request().method() === list.method && modeHeader in route.request().headers();
    if (!isOwn) return route.continue();
    // Nothing comes after the last page, which would be measured with it.
    if (served < lastPage) return route.fulfill({ json: { success: true, return_code: 200, ...list.reply(++served) } });
    return undefined;
  });
  for (let number = 1; number <= lastPage; number++) await lookFromStart(page, list.firstRow(number));
  await reachScene(page, bench.address, list.scene);
  const times: number[] = [];
  for (let number = 1; number <= lastPage; number++) {
    const text = list.firstRow(number);
    const isShown = `stopwatch.sighting(${JSON.stringify(text)}) ?? stopwatch.scrollToEnd()`;
    await page.waitForFunction(isShown, undefined, { polling: 150 });
    times.push(await sinceReply(page, list.path, text));
  }
  return times;
}

/** From the reply to its first row, for the first page and for the twentieth, scrolling as a user would. */
export function twentiethPage(list: PagedList): Measurement {
  return async (bench) => {
    const runs: number[][] = [];
    for (let round = 0; round < rounds; round++)
      runs.push(await inNewPage(bench, (page) => pageTimes(bench, list, page)));
    const timeOf = (number: number): [string, number] => [
      `page ${number}`,
      median(runs.map((run) => run[number - 1]!)),
    ];
    return {
      what: `${list.what}: reply to first row`,
      unit: 'ms',
      first: timeOf(1),
      second: timeOf(lastPage),
      limit: 1.5,
    };
  };
}
