/** What the journeys through a pay run share. */
import type { Page } from 'playwright-core';
import { button, expectScenes, standin, waiting } from './app';

export const runPath = (id: number) => `/payroll/web/v2/payrolls/${id}`;
export const orderPath = (id: number) => `/payroll/web/v1/payrolls/${id}/salary/send/1`;

export const step = (page: Page, label: string, banner = '') => button(page, new RegExp(`${label}.*${banner}`));
export const confirmButton = (page: Page) => page.getByRole('button', { name: '확인', exact: true });
export const expectTab = (page: Page) => expectScenes(page, 'mainStoreList', 'dashboard', 'salaryTab');
export const timesSent = async (path: string) => (await standin.calls(path)).length;

/** Two presses before the screen can be drawn again. */
export const pressTwice = (target: ReturnType<typeof button>) =>
  target.evaluate((element: HTMLElement) => [element.click(), element.click()]);

/** Moves the page's installed clock on beat by beat, for as long as the veil lies over the app. */
export async function sitOutTheWait(page: Page): Promise<void> {
  await waiting(page).waitFor();
  while (await waiting(page).isVisible()) {
    await page.waitForTimeout(150);
    await page.clock.fastForward(15_000);
  }
}
