/** One visit of one scene, and all that can be found wrong with it. */
import type { Page } from 'playwright-core';
import { modeHeader, type Mode } from '../../standin/replyModes';
import type { LoggedCall } from '../../standin/server';
import { brokenText, callFaults } from '../../standin/tour/faults';
import type { TourStop } from '../../standin/tour/tourTable';
import { axePath } from '../phone';
import { openScenes, reachScene } from './reach';
import {
  closePopups,
  confirmAlerts,
  openAlert,
  openPopup,
  pressBackKey,
  takeStep,
  targetOf,
  untilQuiet,
} from './steps';

/** Runs in the page. Only the rules that can find something critical are run, which is many times quicker. */
const criticalFindings = `(async () => {
  const runOnly = axe._audit.rules.filter((rule) => rule.enabled && rule.impact === 'critical').map((rule) => rule.id);
  const { violations } = await axe.run(document, { runOnly, iframes: false, resultTypes: ['violations'] });
  const sketch = (html) => html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 160);
  return violations.map(({ id, help, nodes }) => 'axe ' + id + ': ' + help + ': ' + sketch(nodes[0].html));
})()`;

/** The page is quiet by then: the wait is only for a machine that is very busy. */
const comesTrue = (page: Page, condition: string) =>
  page.waitForFunction(condition, undefined, { timeout: 8000, polling: 100 }).then(
    () => true,
    () => false,
  );

async function readTexts(page: Page, faults: Set<string>): Promise<void> {
  const texts = await page.evaluate(() => window.watcher.texts());
  for (const text of texts.filter((one) => brokenText.test(one))) faults.add(`shows "${text.slice(0, 100)}"`);
}

export async function checkLoaded(page: Page, { key, row }: TourStop): Promise<void> {
  const scenes = await openScenes(page);
  if (!scenes.slice(-2).includes(key)) throw new Error(`is not on top: the open scenes are ${scenes.join(', ')}`);
  const isShown = `watcher.texts().some((text) => text.includes(${JSON.stringify(row.shows)}))`;
  const isBelowPopup = `!!document.querySelector('[aria-modal]') && document.body.textContent.includes(${JSON.stringify(row.shows)})`;
  if (!(await comesTrue(page, `${isShown} || ${isBelowPopup}`))) throw new Error(`does not show "${row.shows}"`);
}

async function checkAtRest(page: Page): Promise<void> {
  if (await comesTrue(page, '!watcher.hasSpinner()')) return;
  throw new Error((await page.evaluate(() => window.watcher.hasVeil())) ? 'the veil stays' : 'a spinner stays');
}

/** An iPhone has no back key, so it takes a button to leave; a question on the way out is agreed to. */
export async function leave(page: Page, { key, row: { wayOut } }: TourStop): Promise<void> {
  const handOffs = () => page.evaluate(() => window.host.handOffs.length);
  const handOffsBefore = await handOffs();
  const isLeft = async () =>
    !(await openScenes(page)).slice(-2).includes(key) ||
    // Some scenes are left by opening a new workplace home over them.
    (key !== 'dashboard' && (await openScenes(page)).at(-1) === 'dashboard') ||
    (await handOffs()) > handOffsBefore ||
    (await page.evaluate(() => document.visibilityState === 'hidden'));
  const exit = page.getByRole('button', { name: /^(뒤로|닫기)$/ }).first();

  // A scene with steps of its own goes back through them first.
  for (let count = 0; wayOut !== 'none' && !(await isLeft()); count++) {
    if (count === 4) throw new Error('no way out: it is still open after four tries');
    if (wayOut === 'backKey') {
      await pressBackKey(page);
    } else if (wayOut && (await targetOf(page, wayOut[0]!).isVisible())) {
      for (const step of wayOut) await takeStep(page, step);
    } else if (await exit.isVisible()) {
      await exit.click().catch(() => Promise.reject(new Error('no way out: its button cannot be pressed')));
      await untilQuiet(page);
    } else {
      throw new Error(`no way out: no button ${JSON.stringify(wayOut?.[0] ?? '뒤로" or "닫기')}`.replaceAll('\\', ''));
    }
    for (const question of [openPopup(page), openAlert(page)]) {
      if ((await isLeft()) || !(await question.isVisible())) continue;
      await question.getByRole('button').last().dispatchEvent('click');
      await untilQuiet(page);
    }
    await confirmAlerts(page);
  }
  await confirmAlerts(page);
  if (!(await comesTrue(page, '!watcher.hasVeil()'))) throw new Error('the veil stays after it is left');
}

export interface Findings {
  faults: string[];
  /** Whether the scene has called a back end at all. */
  hasCalled: boolean;
}

/** Opens the stop's scene in that mode, looks at it, and leaves it. `onFault` is called while the fault is on the screen. */
export async function checkScene(
  page: Page,
  address: string,
  stop: TourStop,
  mode: Mode,
  onFault: () => Promise<unknown>,
): Promise<Findings> {
  const faults = new Set<string>();
  let isRecorded = false;
  const record = async () => {
    if (faults.size > 0 && !isRecorded) isRecorded = await onFault().then(Boolean, () => false);
  };
  page.on('pageerror', ({ message, stack }) => {
    const place = /at (.*?)\(?http\S*\/([^/\s]+?)(-\w{32})?\.js(:\d+:\d+)/.exec(stack ?? '');
    faults.add(`uncaught: ${message}${place ? ` (${place[1]}${place[2]}${place[4]})` : ''}`);
  });

  try {
    await reachScene(page, address, stop.name, { mode, onAlert: () => readTexts(page, faults) });
    if (mode === 'answered') await checkLoaded(page, stop);
    await checkAtRest(page);
    await readTexts(page, faults);
    // Where a reply has no names, buttons cannot have any.
    if (mode === 'answered' || mode === 'refused') {
      await page.addScriptTag({ url: axePath });
      for (const finding of await page.evaluate<string[]>(criticalFindings)) faults.add(finding);
    }
    await record();
    await closePopups(page);
    await readTexts(page, faults);
    await leave(page, stop);
  } catch (error) {
    faults.add((error as Error).message.split('\n')[0]!);
  }
  await record();

  const calls = (await (await fetch(`${address}/standin/requests`)).json()) as LoggedCall[];
  const ownCalls = calls.filter(({ headers }) => headers[modeHeader]);
  return { faults: [...(mode === 'answered' ? callFaults(ownCalls) : []), ...faults], hasCalled: ownCalls.length > 0 };
}
