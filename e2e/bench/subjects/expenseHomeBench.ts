/*
 * Measures whether the cards of the expense home load independently, and how many calls a refresh
 * makes. The first two measurements hold back chosen calls and let `timeToCards` find when the
 * last of the given texts appears. The third counts requests instead of time, so it takes no turns
 * and runs once.
 */
import type { Page } from 'playwright-core';
import { startApp } from '../../phone';
import { reachScene } from '../../tour/reach';
import { untilQuiet } from '../../tour/steps';
import { inNewPage, inTurns, median, sightingOf, timeToShow, type Bench, type Measurement } from '../measure';

const below = (path: string) => `/v1/expense/stores/102${path}`;

/** The first call of each card that has one of its own, and a text that the card shows once it has loaded. */
const cards = [
  { path: below('/stats/today-cash-withdrawal-plan'), shows: '국민은행' },
  { path: below('/verification'), shows: '미분류 입출금 내역이 있습니다.' },
  { path: below('/stats/increased-operating-income'), shows: '매출/매입 분석' },
  { path: below('/stats/card-history/dates'), shows: '단위: 십만원' },
];
const cardPaths = cards.map(({ path }) => path);

/** From the press on the workplace until all these cards show their figures, with some calls held back. */
function timeToCards(bench: Bench, texts: string[], heldPaths: string[], delay: number): Promise<number> {
  // The order matters: delays after the reset but before the app starts, and texts looked for
  // before the press, since a card may show its text before `현금흐름` appears.
  return inNewPage(bench, async (page) => {
    for (const path of heldPaths) {
      const body = JSON.stringify({ method: 'GET', path, delay });
      await fetch(`${bench.address}/standin/reply`, { method: 'POST', body });
    }
    await startApp(page, bench.address, {});
    for (const text of texts) await page.evaluate(`stopwatch.lookFor(${JSON.stringify(text)})`);
    const enter = () => page.getByRole('button', { name: /한빛카페 재무/ }).click();
    await timeToShow(page, '현금흐름', enter);
    const sightings = await Promise.all(texts.map((text) => sightingOf(page, text)));
    // The slowest card decides: texts seen 400, 900 and 1100 ms after the press give 1100.
    return Math.max(...sightings.map(({ at, inputAt }) => at - inputAt));
  });
}

const sideBySide: Measurement = async (bench) => {
  const texts = cards.map(({ shows }) => shows);
  // Four calls of a second in a row would take about 4 s against 1 s; side by side the ratio stays
  // near 1, within the limit of 1.5.
  const [one, all] = await inTurns(
    () => timeToCards(bench, texts, cardPaths.slice(0, 1), 1000),
    () => timeToCards(bench, texts, cardPaths, 1000),
  );
  const what = 'Expense home: cards that take a second';
  return { what, unit: 'ms', first: ['one', median(one)], second: ['all four', median(all)], limit: 1.5 };
};

const aloneInTrouble: Measurement = async (bench) => {
  // The text of the first card is left out, because its call is the one that hangs; waiting for it
  // would measure the delay itself.
  const others = cards.slice(1).map(({ shows }) => shows);
  const [usual, stuck] = await inTurns(
    () => timeToCards(bench, others, [], 0),
    () => timeToCards(bench, others, cardPaths.slice(0, 1), 30_000),
  );
  const what = 'Expense home: the other cards, while the cash flow';
  return { what, unit: 'ms', first: ['answers', median(usual)], second: ['hangs', median(stuck)], limit: 1.2 };
};

async function callsOf(page: Page, act: () => Promise<unknown>): Promise<number> {
  // Each use has its own list. The listener stays on the page afterwards, but the count has been
  // returned by then, so later requests do not change it.
  const addresses: string[] = [];
  page.on('request', (request) => addresses.push(request.url()));
  await act();
  await untilQuiet(page);
  return addresses.filter((address) => address.includes(below(''))).length;
}

const callsOfRefresh: Measurement = (bench) =>
  inNewPage(bench, async (page) => {
    // Comes first because the refresh button is in the scene it opens. Calls to this workplace
    // made on the way there count as opening too.
    const opening = await callsOf(page, () => reachScene(page, bench.address, 'costHome'));
    const refresh = await callsOf(page, () => page.getByRole('button', { name: '새로고침' }).last().press('Enter'));
    // The limit of 1 lets a refresh make as many calls as the opening, but not one more.
    return {
      what: 'Expense home: calls',
      unit: 'times',
      first: ['opening', opening],
      second: ['refresh', refresh],
      limit: 1,
    };
  });

export const expenseHomeBench: Measurement[] = [sideBySide, aloneInTrouble, callsOfRefresh];
