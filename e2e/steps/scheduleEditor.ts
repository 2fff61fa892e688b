/** The grid in which a week is planned. */
import type { Page } from 'playwright-core';
import { topScene } from '../app';

export const dayShift = '주간 09:00-18:00';
/**
 * Leaves out buttons within an inert part of the page. `exact` counts only for strings; a RegExp
 * must bring its own anchors.
 */
export const named = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(':not([inert] *)'));
/**
 * Finds the cell whether empty or filled: "김가온 월" and "김가온 월, 주간 09:00-18:00" both match. The name
 * goes into the pattern unescaped.
 */
export const cell = (page: Page, who: string, weekday: string) => named(page, new RegExp(`^${who} ${weekday}(,|$)`));
/**
 * Needs the whole name, chips in order; without chips it waits for an empty cell.
 */
export const expectCell = (page: Page, who: string, weekday: string, ...chips: string[]) =>
  named(page, [`${who} ${weekday}`, ...chips].join(', ')).waitFor();
export const idle = (page: Page) => page.getByRole('progressbar').first().waitFor({ state: 'detached' });

export async function openEditor(page: Page): Promise<void> {
  await topScene(page, 'schedule');
  await named(page, '일정 편집').click();
  await topScene(page, 'scheduleEdit');
}

export async function confirm(page: Page, action: '저장' | '되돌리기'): Promise<void> {
  await idle(page);
  await named(page, action).click();
  await named(page, '확인').click();
}

/**
 * Positive steps press down, negative ones up, and zero presses nothing.
 */
export async function turnWheel(page: Page, name: string, steps: number): Promise<void> {
  const wheel = page.getByRole('slider', { name, exact: true });
  for (let step = 0; step < Math.abs(steps); step++) await wheel.press(steps > 0 ? 'ArrowDown' : 'ArrowUp');
}

/** Fills the chosen cells in a workplace that has no template for it yet. */
export async function writeDayShift(page: Page): Promise<void> {
  await named(page, '생성').click();
  await named(page, '근무').click();
  await page.getByRole('textbox', { name: '제목' }).fill('주간');
  await named(page, '종료 10:00').click();
  // From 10, eight steps give 18, the end that `dayShift` names; the start is left as it opens.
  await turnWheel(page, '시', 8);
  await named(page, '완료').click();
  await named(page, '생성').click();
  await named(page, '확인').click();
}
