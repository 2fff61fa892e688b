/** What scenes leave behind. For each user one app runs, and every stop of the tour is opened and closed in it twice. */
import { join } from 'node:path';
import type { CDPSession, Page } from 'playwright-core';
import { sceneKeys } from '../../../core/sceneKeys';
import { chooseStops } from '../../../standin/tour/tourTable';
import { openPhone, pageScript, serveApp, startApp } from '../../phone';
import { untilQuiet } from '../../tour/steps';
import { lastingFunctions, memory, running, surplus, type Counts } from '../leftovers/inspector';
import { eachFromList, goRound, goToList, routesOf, type Route, type Witness } from '../leftovers/round';
import type { Bench, Figure, Measurement } from '../measure';

/** `SCENES="sales staffInfo"` narrows the rounds, while a leak is looked for. */
const chosen = process.env.SCENES?.split(' ') ?? [];
/** `APPS=4` is quicker: it deals each user's stops out to that many apps, which run side by side. */
const appsPerUser = Number(process.env.APPS ?? 1);

const total = (counts: Counts) => Object.values(counts).reduce((sum, count) => sum + count, 0);

const blame = (name: string, left: Counts) =>
  Object.entries(left).map(([thing, count]) => `${name} leaves ${count} × ${thing}`);

/** A toast outlives the scene that showed it, and has a timer until it goes. */
async function letToastGo(page: Page): Promise<void> {
  const isGone = `![...document.querySelectorAll('[aria-live=polite]')].some((one) => one.textContent)`;
  await page.waitForFunction(isGone, undefined, { timeout: 3000 }).catch(() => {});
  await untilQuiet(page);
}

async function measureRounds(page: Page, session: CDPSession, address: string, route: Route) {
  const faults = new Set<string>();
  const watchRunning: Witness = async (name, visit) => {
    const before = await running(session);
    await visit();
    if (total(surplus(before, await running(session))) === 0) return;
    await letToastGo(page);
    for (const fault of blame(name, surplus(before, await running(session)))) faults.add(fault);
  };
  const functions = () => lastingFunctions(session, () => goToList(page));
  const afterRound = async () => {
    const seen = await goRound(page, address, route, watchRunning);
    return { seen, functions: await functions(), running: await running(session), ...(await memory(session)) };
  };

  await goToList(page);
  // With its first wait, the tool that drives the browser adds listeners of its own.
  await letToastGo(page);
  const atStart = await running(session);
  // The first round loads the scenes' code, which stays.
  const first = await afterRound();
  const second = await afterRound();
  // A module runs when it is first needed, which can be in the second round. What a visit leaves is there after both.
  second.functions = Object.fromEntries(Object.entries(second.functions).filter(([code]) => code in first.functions));

  // Counting functions takes long, so it is done for each scene only once some are known to be kept.
  const kept = surplus(first.functions, second.functions);
  if (total(kept) > 0) {
    let before = second.functions;
    await goRound(page, address, eachFromList(route), async (name, visit) => {
      await visit();
      const after = await functions();
      const more = Object.entries(surplus(before, after)).filter(([code]) => code in kept);
      // One listener can hold on to a whole screen.
      for (const fault of blame(name, Object.fromEntries(more.slice(0, 5)))) faults.add(fault);
      before = after;
    });
  }
  for (const fault of blame('the whole run', surplus(atStart, second.running))) faults.add(fault);
  return { atStart, first, second, faults };
}

async function runApp({ browser }: Bench, route: Route) {
  const { server, address } = await serveApp();
  const page = await openPhone(browser, { isStill: true });
  page.on('pageerror', (error) => console.error(error));
  await page.addInitScript(pageScript(join(__dirname, '../leftovers/ledger.ts')));
  await startApp(page, address, { user: route.user, countryCodeOfAccount: route.country });
  await page.locator('#root [role]').first().waitFor({ state: 'attached', timeout: 60_000 });
  const results = await measureRounds(page, await page.context().newCDPSession(page), address, route);
  await page.context().close();
  server.close();
  return results;
}

const leftovers: Measurement = async (bench) => {
  const routes = await routesOf(bench.address, chooseStops(chosen), appsPerUser);
  const apps = await Promise.all(routes.map((route) => runApp(bench, route)));
  const scenes = new Set(apps.flatMap(({ second }) => second.seen));
  const missing = chosen.length > 0 ? [] : sceneKeys.filter((key) => !scenes.has(key));

  type App = (typeof apps)[number];
  const sum = (value: (app: App) => number) => apps.reduce((all, app) => all + value(app), 0);
  const byRound = (what: string, unit: Figure['unit'], value: (round: App['first']) => number, limit: number) => ({
    what: `${scenes.size} scenes closed: ${what}`,
    unit,
    first: ['round 1', sum(({ first }) => value(first))] as Figure['first'],
    second: ['round 2', sum(({ second }) => value(second))] as Figure['second'],
    limit,
  });
  return [
    {
      what: `${scenes.size} scenes closed: timers, observers, listeners`,
      unit: '',
      first: ['before', sum(({ atStart }) => total(atStart))],
      second: ['round 2', sum(({ second }) => total(second.running))],
      limit: 1,
      faults: [...missing.map((key) => `${key} was never open`), ...apps.flatMap(({ faults }) => [...faults])],
    },
    byRound('functions kept', '', ({ functions }) => total(functions), 1),
    byRound('nodes kept', '', ({ nodes }) => nodes, 1),
    // The engine's own tables vary a little.
    byRound('memory, without compiled code', 'KB', ({ heap }) => heap, 1.02),
  ];
};

export const leftoversBench: Measurement[] = [leftovers];
