/** Takes a page to a stop of the tour. */
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import type { Mode } from '../../standin/replyModes';
import type { Leg, Plan, StopName } from '../../standin/tour/stop';
import { pageScript, startApp, type Start } from '../phone';
import { closePopups, confirmAlerts, takeStep, targetOf, untilQuiet } from './steps';

export async function fetchPlan(address: string, name: StopName): Promise<Plan<string>> {
  const response = await fetch(`${address}/standin/tour`, { method: 'POST', body: JSON.stringify({ name }) });
  const plan = (await response.json()) as Plan<string> & { return_message?: string };
  if (!response.ok) throw new Error(`its row fails: ${plan.return_message}`);
  return plan;
}

export const openScenes = (page: Page) => page.evaluate(() => window.host.scenes());
const hasArrived = (page: Page) => page.evaluate(() => window.watcher.isAtAim());

async function turnSideways(page: Page): Promise<void> {
  const { width, height } = page.viewportSize()!;
  if (width < height) await page.setViewportSize({ width: height, height: width });
}

/** What the scene below has put up, such as a notice on the home, must not lie over the one that is wanted. */
export async function clearTheWay(page: Page): Promise<void> {
  await confirmAlerts(page);
  await closePopups(page);
}

/** The modules that a company has yet to create follow under the same name. */
export async function enterWorkplace(page: Page, name: string): Promise<void> {
  await page.getByRole('button').getByText(name, { exact: true }).first().click();
  await page.waitForFunction('host.scenes().length > 1');
  await untilQuiet(page);
}

async function goAlong(page: Page, { key, steps, properties }: Leg<string>): Promise<void> {
  for (const step of steps) await takeStep(page, step);
  if ((await hasArrived(page)) || (await openScenes(page)).at(-1) === key) return;
  if (properties === undefined) throw new Error(`the steps lead to ${(await openScenes(page)).at(-1)}, not to ${key}`);
  await page.evaluate(`host.openPlanned(${JSON.stringify(key)}, ${JSON.stringify(properties)})`);
  await untilQuiet(page);
}

export interface Visit extends Start {
  /** How the back ends treat the calls from the moment the scene opens. */
  mode?: Mode;
  /** Called while each of the scene's own alerts is up. Without it they stay unanswered, unless steps follow. */
  onAlert?: () => Promise<void>;
}

/** Starts the app in the page as the plan's user, and settles when the first scene has loaded. */
export async function startWatched(page: Page, address: string, plan: Plan<string>, visit: Visit = {}): Promise<void> {
  const { mode = 'answered', onAlert: _onAlert, store, ...launch } = visit;
  const watcherScript = pageScript(join(__dirname, 'watcher.ts'));
  await page.addInitScript(`${watcherScript}; window.watcher?.aimAt(${JSON.stringify(plan.key)}, '${mode}');`);
  const start = { user: plan.user, countryCodeOfAccount: plan.country, store: { ...plan.store, ...store } };
  await startApp(page, address, { ...start, phone: plan.phone, ...launch });
  await page.locator('#root [role]').first().waitFor({ state: 'attached', timeout: 60_000 });
  await untilQuiet(page);
}

/** From the home of the plan's workplace, or from the list of workplaces where it has none, to its scene. */
export async function followLegs(page: Page, plan: Plan<string>, { mode = 'answered', onAlert }: Visit): Promise<void> {
  const own = plan.legs.at(-1)!;
  for (const leg of plan.legs) {
    // A scene on the way may have led to the stop's own already.
    if (await hasArrived(page)) break;
    if (leg === plan.legs[0] || leg.steps.length === 0) await clearTheWay(page);
    await goAlong(page, leg);
    if (leg !== own) for (const step of leg.inside) await takeStep(page, step);
  }
  if (plan.isSideways) await turnSideways(page);

  if (onAlert || own.inside.length > 0) await confirmAlerts(page, onAlert);
  for (const step of own.inside) {
    const target = targetOf(page, step);
    if (mode !== 'answered' && !((await target.isVisible()) && (await target.isEnabled()))) break;
    await takeStep(page, step);
    if (onAlert) await confirmAlerts(page, onAlert);
  }
  await untilQuiet(page);
}

/** Starts the app in the page, and settles when the stop's scene is open and has done its loading. */
export async function reachScene(page: Page, address: string, name: StopName, visit: Visit = {}): Promise<void> {
  const plan = await fetchPlan(address, name);
  await startWatched(page, address, plan, visit);
  if (plan.workplaceName) await enterWorkplace(page, plan.workplaceName);
  await followLegs(page, plan, visit);
}
