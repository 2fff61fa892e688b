/** One round through stops of the tour in an app that keeps running. */
import type { Page } from 'playwright-core';
import type { Plan } from '../../../standin/tour/stop';
import type { TourStop } from '../../../standin/tour/tourTable';
import { checkLoaded, leave } from '../../tour/checks';
import { clearTheWay, enterWorkplace, fetchPlan, followLegs, openScenes } from '../../tour/reach';
import { closePopups, confirmAlerts, pressBackKey, untilQuiet } from '../../tour/steps';

/** Gets each visit to make, and can look at the app before and after it, when the same scenes are open. */
export type Witness = (name: string, visit: () => Promise<void>) => Promise<void>;

const resetData = (address: string) => fetch(`${address}/standin/reset`, { method: 'POST' });

async function freshPlan(address: string, { name }: TourStop): Promise<Plan<string>> {
  await resetData(address);
  return fetchPlan(address, name);
}

const homes = ['dashboard', 'costHome', 'salesHome'];

/**
 * The workplace whose home stays open below the plan's scene. There is none when that scene is a home itself: it is
 * closed with the visit.
 */
function groundOf({ workplaceName, legs: [first] }: Plan<string>): string | undefined {
  return first!.steps.length === 0 && !homes.includes(first!.key) ? workplaceName : undefined;
}

export async function goToList(page: Page): Promise<void> {
  await page.evaluate(() => window.host.open('mainStoreList'));
  await clearTheWay(page);
}

async function goToGround(page: Page, ground: string | undefined): Promise<void> {
  await goToList(page);
  if (!ground) return;
  await enterWorkplace(page, ground);
  await clearTheWay(page);
}

/**
 * Lays the plan's values over the shared store and the phone, and gives the way to take back all that changes there.
 */
async function setHost(page: Page, { key, store, phone }: Plan<string>): Promise<() => Promise<void>> {
  const before = await page.evaluate(
    ([key, store, phone]) => {
      const { host, watcher } = window;
      const known = { store: host.store.all(), phone: JSON.parse(JSON.stringify(host.phone)) as object };
      for (const [name, value] of Object.entries(store)) host.store.set(name, value);
      Object.assign(host.phone, phone);
      watcher.aimAt(key, 'answered');
      return known;
    },
    [key, store, phone] as const,
  );
  return () =>
    page.evaluate(
      ([before, changed]) => {
        const { host } = window;
        for (const name of Object.keys(host.store.all())) host.store.delete(name);
        for (const [name, value] of Object.entries(before.store)) host.store.set(name, value);
        for (const name of changed) Reflect.set(host.phone, name, Reflect.get(before.phone, name));
        // The played host's notes are not the app's memory.
        host.callbacks.length = host.handOffs.length = host.messages.length = 0;
      },
      [before, Object.keys(phone ?? {})] as const,
    );
}

/** Gives the scenes that were open: a tab has its container below it. */
async function openAndClose(page: Page, stop: TourStop, plan: Plan<string>, ground?: string): Promise<string[]> {
  const below = await openScenes(page);
  const upright = page.viewportSize()!;
  const restoreHost = await setHost(page, plan);
  // The list must show the plan's data.
  if (!ground) await goToGround(page, plan.workplaceName);
  await followLegs(page, plan, {});
  await confirmAlerts(page);
  await checkLoaded(page, stop);
  const opened = await openScenes(page);
  await closePopups(page);
  await leave(page, stop);
  if (await page.evaluate(() => document.visibilityState === 'hidden')) await page.evaluate('host.returnToApp()');

  // The scenes that were on the way.
  for (let count = 1; ground && count < plan.legs.length; count++) {
    if ((await openScenes(page)).length > below.length) await pressBackKey(page);
  }
  await restoreHost();
  await page.setViewportSize(upright);
  const now = await openScenes(page);
  if (now.join() !== below.join()) await goToGround(page, ground);
  await untilQuiet(page);
  return opened;
}

/** The stops of one user, by the workplace whose home lies below them; by none where that is the list of workplaces. */
export interface Route {
  user: string;
  country: string;
  grounds: Map<string | undefined, TourStop[]>;
}

export async function routesOf(address: string, stops: TourStop[], perUser: number): Promise<Route[]> {
  const routes = new Map<string, Route>();
  for (const [place, stop] of stops.entries()) {
    const plan = await freshPlan(address, stop);
    const app = `${plan.user} ${Math.floor((place * perUser) / stops.length)}`;
    const route = routes.get(app) ?? { user: plan.user, country: plan.country, grounds: new Map() };
    route.grounds.set(groundOf(plan), [...(route.grounds.get(groundOf(plan)) ?? []), stop]);
    routes.set(app, route);
  }
  return [...routes.values()];
}

/** Begins and ends at the list of workplaces. Gives the scenes that it has seen open. */
export async function goRound(page: Page, address: string, { grounds }: Route, witness: Witness): Promise<string[]> {
  const seen: string[] = [];
  for (const [workplaceName, stops] of grounds) {
    await resetData(address);
    await goToGround(page, workplaceName);
    for (const stop of stops) {
      const plan = await freshPlan(address, stop);
      const complain = ({ message }: Error) => Promise.reject(new Error(`${stop.name}: ${message.split('\n')[0]}`));
      await witness(
        stop.name,
        async () => void seen.push(...(await openAndClose(page, stop, plan, workplaceName).catch(complain))),
      );
    }
  }
  await resetData(address);
  await goToList(page);
  return seen;
}

/** The same stops, each with its home opened and closed too. */
export const eachFromList = (route: Route): Route => ({
  ...route,
  grounds: new Map([[undefined, [...route.grounds.values()].flat()]]),
});
