/** What the tour does in a page, as a user would. */
import type { Locator, Page } from 'playwright-core';
import type { Step } from '../../standin/tour/stop';
import type {} from './watcher';
import { wordingOf } from './wording';

/** Covered scenes are inert. */
const reachable = (found: Locator) =>
  found.locator('xpath=self::*[not(ancestor::*[@inert])]').filter({ visible: true });

export const openAlert = (page: Page) => page.getByRole('alertdialog').last();
export const openPopup = (page: Page) => reachable(page.getByRole('dialog').and(page.locator('div'))).last();

export function targetOf(page: Page, step: Step): Locator {
  const exact = { exact: true };
  const language = new URL(page.url()).searchParams.get('usedLanguage') ?? 'ko';
  const name = wordingOf(typeof step === 'string' ? step : step.into, language);
  const candidates =
    typeof step === 'string'
      ? page.getByLabel(name, exact).or(page.getByText(name, exact))
      : page.getByRole('textbox', { name, ...exact }).or(page.getByPlaceholder(name, exact));
  // A title often has the same words as the button below it.
  return reachable(candidates).last();
}

export async function untilQuiet(page: Page): Promise<void> {
  if (!(await page.evaluate(() => window.watcher.untilQuiet()))) throw new Error('its calls never end');
}

export async function takeStep(page: Page, step: Step): Promise<void> {
  const target = targetOf(page, step);
  await (typeof step === 'string' ? target.click() : target.fill(step.type)).catch((error: Error) => {
    const reason = /intercepts pointer events|not enabled/.exec(error.message)?.[0] ?? 'not found';
    throw new Error(`the step ${JSON.stringify(step)} cannot be taken: ${reason}`);
  });
  await untilQuiet(page);
}

export async function pressBackKey(page: Page): Promise<void> {
  await page.evaluate(
    `new Promise((resolve) => { addEventListener('popstate', () => resolve(), { once: true }); history.back(); })`,
  );
  await untilQuiet(page);
}

/** Waits for the app and answers its alerts until none is left: questions with their first button, which declines. */
export async function confirmAlerts(page: Page, onAlert?: () => Promise<void>): Promise<void> {
  await untilQuiet(page);
  for (let count = 0; await openAlert(page).isVisible(); count++) {
    if (count === 40) throw new Error(`its alerts never end: "${await openAlert(page).getAttribute('aria-label')}"`);
    await onAlert?.();
    await openAlert(page).getByRole('button').first().dispatchEvent('click');
    await untilQuiet(page);
  }
}

/** Closes the popups that lie over the scene: by the back key, or else by their last button. */
export async function closePopups(page: Page): Promise<void> {
  for (let count = 0; count < 8 && (await openPopup(page).isVisible()); count++) {
    const buttons = openPopup(page).getByRole('button');
    if (count % 2 === 0) await pressBackKey(page);
    else if ((await buttons.count()) > 0) await buttons.last().dispatchEvent('click');
    await confirmAlerts(page);
  }
}
