/*
 * Plays whole pay runs from the tab to the paid tax, once through virtual accounts and once by
 * withdrawal with the transfer approved on the bank's page. Each step is awaited as CONFIRMED or
 * IN PROGRESS before the next is pressed, because the later steps build on the earlier ones.
 */
import { answerAlert, button, openTourScene, prepareJourneys } from '../../app';
import {
  confirmButton,
  done,
  expectTab,
  expectTaxPaid,
  fileBothReturns,
  orderPath,
  runThisMonthsPay,
  step,
  timesSent,
} from '../../steps/payRun';

prepareJourneys();

describe('a run', () => {
  test('goes from its creation to the tax result by virtual account, and ledger, deposit and transfers agree', async () => {
    const page = await openTourScene('dashboard');
    await page.getByRole('tab', { name: '급여' }).click();
    await button(page, '프로젝트 메뉴').click();
    await button(page, '삭제하기').click();
    await button(page, /^네$/).click();
    // The present run has to be gone before a new one is created for the month.
    await button(page, '프로젝트 메뉴').waitFor({ state: 'detached' });

    await runThisMonthsPay(page);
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
    // Neither of these two messages may close the bank's page: this one comes from the app's own
    // window, the next from the bank's frame but with different capitals. The approval is pressed
    // afterwards, which needs the page to be still open.
    await page.evaluate(() => postMessage('hana_credential_popup_close', '*'));
    await page.frames()[1]!.evaluate(() => parent.postMessage('HANA_credential_popup_close', '*'));
    // A click inside the frame does not wait for the scene to stand still and take touches; this one does.
    await button(page, '닫기').click({ trial: true });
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
