/*
 * Drives two pay runs through the app's screens, from the ledger to the finished tax return, one
 * paid through a virtual account and one by withdrawal on the bank's page. The first run sums the
 * net pay shown in the ledger and expects the same total at the deposit and on payday. Both then
 * share the filing of the two tax returns and the check that the tax is paid. That filing installs
 * the page's fake clock halfway through, so whatever follows it runs on that clock.
 */
import type { Page } from 'playwright-core';
import { answerAlert, button, openTourScene, prepareJourneys } from './app';
import { confirmButton, expectTab, orderPath, sitOutTheWait, step, timesSent } from './payroll';

prepareJourneys();

const done = '처리 완료되었습니다.';

const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first();
/**
 * Drops all but the digits, so "₩ 1,234,000" gives 1234000. An empty cell counts as 0, null gives
 * NaN, and a minus sign would be lost.
 */
const digits = (words: string | null) => Number(words?.replace(/\D/g, ''));

async function fileBothReturns(page: Page): Promise<void> {
  const instruction = page.getByText('앱에서 인증 후');
  await step(page, '원천세 신고/납부', 'IN PROGRESS').click();
  await button(page, '원천세 신고하기').click();
  await button(page, '인증 완료').click();
  await answerAlert(page, done);
  // Both returns show the same instruction, so the first must be gone before the wait below can
  // vouch for the second.
  await instruction.waitFor({ state: 'detached' });

  // Must come before the waits below, which fast-forward this clock.
  await page.clock.install();
  await button(page, '지방세 신고하기').click();
  await instruction.waitFor();
  await sitOutTheWait(page);
  await button(page, '인증 완료').click();
  await sitOutTheWait(page);
  await answerAlert(page, done);
}

async function expectTaxPaid(page: Page): Promise<void> {
  await step(page, '원천세 납부완료').click();
  await text(page, '원천세 신고 및 납부가 완료되었습니다.').waitFor();
}

describe('a run', () => {
  test('goes from its creation to the tax result by virtual account, and ledger, deposit and transfers agree', async () => {
    const page = await openTourScene('dashboard');
    await page.getByRole('tab', { name: '급여' }).click();
    await button(page, '프로젝트 메뉴').click();
    await button(page, '삭제하기').click();
    await button(page, /^네$/).click();
    await button(page, '프로젝트 메뉴').waitFor({ state: 'detached' });

    await button(page, '프로젝트 추가').click();
    await button(page, '다음').click();
    await page.getByRole('radio', { name: '이번달' }).click();
    await button(page, '생성하기').click();
    await button(page, 'Confirm the work records').click();

    await step(page, '급여대장 확인', 'IN PROGRESS').click();
    const netPay = page.frameLocator('iframe').locator('td:last-child');
    await netPay.first().waitFor();
    // Adds up the last cell of each row. Reading all the texts does not wait for rows, hence the
    // wait for the first one above.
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
  });

  test('is paid by withdrawal and on the bank’s page, whose word alone closes it', async () => {
    const page = await openTourScene('salaryTab:bank');
    await step(page, '급여대장 확인').click();
    await confirmButton(page).click();
    await step(page, '급여총액 입금', 'IN PROGRESS').click();
    await button(page, '입금하기').click();
    await step(page, '하나은행', 'IN PROGRESS').click();

    const approve = page.frameLocator('iframe').getByRole('button', { name: '이체 승인' });
    await approve.waitFor();
    await page.evaluate(() => postMessage('hana_credential_popup_close', '*'));
    // Neither message may close the popup: the one above has the page itself as sender, and this
    // one comes from the bank's frame but spells the word differently. That the approval can still
    // be pressed afterwards proves it.
    await page.frames()[1]!.evaluate(() => parent.postMessage('HANA_credential_popup_close', '*'));
    await approve.click();
    await step(page, '하나은행', 'CONFIRMED').waitFor();
    await expectTab(page);
    expect(await timesSent(orderPath(1100))).toBe(1);

    // This workplace's tax is drawn from its account too, so no virtual account is offered.
    await fileBothReturns(page);
    await button(page, '본트렐로 입급하기').click();
    await answerAlert(page, done);
    await expectTaxPaid(page);
  });
});
