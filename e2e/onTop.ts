/** Finds things in the scene or popup that the user has in front of them: those below hold the same words. */
import type { Locator, Page } from 'playwright-core';

export const inFront = (page: Page) => page.locator(':not([inert] *)');

export const onTop = (page: Page, found: Locator) => found.and(inFront(page)).last();

export const shown = (page: Page, text: string | RegExp) => page.getByText(text).and(inFront(page)).first();

export const press = (page: Page, name: string | RegExp) =>
  onTop(page, page.getByRole('button', { name, exact: true })).click();

export async function scrollUntil(page: Page, text: string): Promise<void> {
  await page.mouse.move(200, 500);
  while (!(await shown(page, text).isVisible())) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(60);
  }
}

export const find = (page: Page, role: Parameters<Page['getByRole']>[0], name?: string | RegExp) =>
  page.getByRole(role, { name }).and(inFront(page));

export const fieldOnTop = (page: Page, name: string | RegExp) => onTop(page, page.getByRole('textbox', { name }));

export const pressTab = (page: Page, name: string) => onTop(page, page.getByRole('tab', { name, exact: true })).click();

/** Types each text into the field of that name. */
export async function fill(page: Page, texts: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(texts)) await find(page, 'textbox', name).first().fill(text);
}
