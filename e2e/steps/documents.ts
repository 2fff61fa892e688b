/** Writing and finding an expense workplace's documents. */
import type { Page } from 'playwright-core';
import { button } from '../app';
import { find, onTop } from '../onTop';

export const next = (page: Page) => find(page, 'button', '다음');
/**
 * Lets callers name an option without knowing whether the screen offers one choice or several.
 */
export const choice = (page: Page, name: string | RegExp) =>
  find(page, 'radio', name)
    .or(find(page, 'checkbox', name))
    .first();
export const heading = (page: Page, name: string) =>
  onTop(page, page.getByRole('heading', { name, exact: true })).waitFor();
export const invoicePage = (page: Page) => page.frameLocator('iframe[title$="미리보기"]').locator('body');

export async function goOnTo(page: Page, title: string): Promise<void> {
  await next(page).click();
  await heading(page, title);
}

export async function showPreview(page: Page): Promise<void> {
  await find(page, 'button', '미리보기').click();
  await button(page, '전체보기').waitFor();
}

/**
 * The two headings may differ: the product step uses the short title, the issue step the full one.
 * With one title given, it serves for both.
 */
export async function fromProductsToIssue(page: Page, shortTitle: string, title = shortTitle): Promise<void> {
  await goOnTo(page, `${shortTitle}_상품/품목 수량선택`);
  await goOnTo(page, `${title} 발행`);
  await showPreview(page);
}

// Early in a month so many documents are of today that those of the seed lie beyond the first page.
export async function searchInProgress(page: Page, text: string): Promise<void> {
  await find(page, 'tab', '진행중').click();
  // Set up before typing so that the reply cannot slip by. The address is decoded first, because
  // Korean text travels percent-encoded and would not match the keyword as written.
  const reply = page.waitForResponse((one) => decodeURIComponent(one.url()).includes(`keyword=${text}`));
  await find(page, 'textbox').fill(text);
  await reply;
}
