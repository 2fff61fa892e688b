/** What the journeys through a pay run share. */
import type { Page } from 'playwright-core';
import { answerAlert, button, standin, topScene, waiting } from '../app';

export const runPath = (id: number) => `/payroll/web/v2/payrolls/${id}`;
export const orderPath = (id: number) => `/payroll/web/v1/payrolls/${id}/salary/send/1`;

export const step = (page: Page, label: string, banner = '') => button(page, new RegExp(`${label}.*${banner}`));
export const confirmButton = (page: Page) => page.getByRole('button', { name: '확인', exact: true });
export const expectTab = (page: Page) => topScene(page, 'salaryTab');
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

export const done = '처리 완료되었습니다.';

const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first();
const digits = (words: string | null) => Number(words?.replace(/\D/g, ''));

export async function fileBothReturns(page: Page): Promise<void> {
  const instruction = page.getByText('앱에서 인증 후');
  await step(page, '원천세 신고/납부', 'IN PROGRESS').click();
  await button(page, '원천세 신고하기').click();
  await button(page, '인증 완료').click();
  await answerAlert(page, done);
  await instruction.waitFor({ state: 'detached' });

  await page.clock.install();
  await button(page, '지방세 신고하기').click();
  await instruction.waitFor();
  await sitOutTheWait(page);
  await button(page, '인증 완료').click();
  await sitOutTheWait(page);
  await answerAlert(page, done);
}

export async function expectTaxPaid(page: Page): Promise<void> {
  await step(page, '원천세 납부완료').click();
  await text(page, '원천세 신고 및 납부가 완료되었습니다.').waitFor();
}

/** From a new run to its tax result, by virtual account; ledger, deposit and transfers must agree. Gives the ledger's text. */
export async function runThisMonthsPay(page: Page): Promise<string> {
  await button(page, '프로젝트 추가').click();
  await button(page, '다음').click();
  await page.getByRole('radio', { name: '이번달' }).click();
  await button(page, '생성하기').click();
  await button(page, 'Confirm the work records').click();

  await step(page, '급여대장 확인', 'IN PROGRESS').click();
  const netPay = page.frameLocator('iframe').locator('td:last-child');
  await netPay.first().waitFor();
  const ledger = await page.frameLocator('iframe').locator('body').innerText();
  const ledgerTotal = (await netPay.allTextContents()).reduce((sum, cell) => sum + digits(cell), 0);
  expect(await page.locator('iframe').getAttribute('sandbox')).toBe('');
  await confirmButton(page).click();

  await step(page, '급여총액 입금', 'IN PROGRESS').click();
  await text(page, `(세후급여 : ₩ ${ledgerTotal.toLocaleString('en')}`).waitFor();
  await button(page, '입금대기중').click();

  await step(page, '월급날', 'CONFIRMED').click();
  await text(page, `₩${ledgerTotal.toLocaleString('en')}`).waitFor();
  await text(page, '이체완료').waitFor();
  await confirmButton(page).click();
  await fileBothReturns(page);
  await button(page, '가상계좌 생성').click();
  await answerAlert(page, done);
  await expectTab(page);
  // The played owner pays as soon as the account has been shown.
  await step(page, '원천세 신고/납부').click();
  await text(page, '납부계좌번호').waitFor();
  await button(page, '닫기').click();
  await expectTaxPaid(page);
  return ledger;
}
