/** Finds things in the scene or popup that the user has in front of them: those below hold the same words. */
import type { Locator, Page } from 'playwright-core';

export const onTop = (page: Page, found: Locator) => found.and(page.locator(':not([inert] *)')).last();

export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).and(page.locator(':not([inert] *)')).first();

export const press = (page: Page, name: string | RegExp) =>
  onTop(page, page.getByRole('button', { name, exact: true })).click();

export async function scrollUntil(page: Page, text: string): Promise<void> {
  await page.mouse.move(200, 500);
  while (!(await shown(page, text).isVisible())) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(60);
  }
}
