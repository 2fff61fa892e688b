import type { Page } from 'playwright-core';
import {
  answerAlert,
  button,
  expectScenes,
  holdCall,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
} from '../../app';
import { done, orderPath, pressTwice, runPath, step, timesSent } from '../../steps/payRun';

prepareJourneys();

const order = orderPath(1000);

/** The tab, with this month's run at its deposit. */
async function openAtDeposit(): Promise<Page> {
  const page = await openTourScene('salaryTab');
  await standin.change({ payRuns: { 1000: { steps: [1, 1, 0, 0, 0, 0] } } });
  // The tab was loaded before the run was changed, so it still shows the old steps. Returning from
  // the host makes it load again, and the wait below holds until the new state is on screen.
  await page.evaluate(() => window.host.returnToApp());
  await step(page, '급여총액 입금', 'IN PROGRESS').waitFor();
  return page;
}

describe('the wages are ordered', () => {
  test('once for two presses, whatever the validation after it says', async () => {
    const page = await openTourScene('salaryDeposit');
    // The call dropped here is the validation, not the order. The owner is told of the failure,
    // yet the screen still closes and the order stands at one.
    await standin.reply({ method: 'POST', path: `${runPath(1000)}/process/3/validate`, drop: true });
    await pressTwice(button(page, '입금대기중'));
    await answerAlert(page, noNetwork);
    await expectScenes(page, 'mainStoreList', 'dashboard');
    expect(await timesSent(order)).toBe(1);
  });

  test('and their screen closes itself, not what the host has opened over it', async () => {
    const page = await openTourScene('salaryDeposit');
    const letGo = await holdCall(page, order);
    await button(page, '입금대기중').click();
    // Opened while the order is still unanswered, so the deposit screen is no longer on top when
    // it wants to close. The expected stack lacks the deposit scene and still ends with the
    // promotion.
    await page.evaluate(() => window.host.open('zorvelPromotion'));
    letGo();
    await expectScenes(page, 'mainStoreList', 'dashboard', 'zorvelPromotion');
  });

  test.each([
    ['pressing again', '입금대기중', [done]],
    ['leaving', '닫기', []],
  ])('once when the answer is lost, and %s shows it done', async (_name, next, told) => {
    const page = await openAtDeposit();
    await step(page, '급여총액 입금').click();
    await loseAnswer(page, order);
    await button(page, '입금대기중').click();
    await answerAlert(page, noNetwork);
    await button(page, next).click();
    // Pressing again brings the message that the deposit is done, while leaving brings none, so
    // the list is empty for that case.
    for (const message of told) await answerAlert(page, message);
    await step(page, '급여총액 입금', 'CONFIRMED').waitFor();
    expect(await timesSent(order)).toBe(1);
  });

  test('anew only when the service says that the first order never came', async () => {
    const page = await openTourScene('salaryDeposit');
    const theOrderThenTheQuestion = [
      { method: 'POST', path: order },
      { method: 'GET', path: `${runPath(1000)}/process/3/page-info` },
    ];
    // The first round loses the order itself, the second the question whether it came. The count
    // stays at 1 after both, as an unanswered question gives no leave to order again. The third
    // press gets an answer, and the count becomes 2.
    for (const call of theOrderThenTheQuestion) {
      await standin.reply({ ...call, drop: true });
      await button(page, '입금대기중').click();
      await answerAlert(page, noNetwork);
      expect(await timesSent(order)).toBe(1);
    }
    await button(page, '입금대기중').click();
    await expectScenes(page, 'mainStoreList', 'dashboard');
    expect(await timesSent(order)).toBe(2);
  });

  test('not when somebody else has done so since the tab was loaded', async () => {
    const page = await openAtDeposit();
    // Third of the six steps, the deposit, becomes done behind the loaded tab. The screen then
    // offers 입금확인 instead of the order button.
    await standin.change({ payRuns: { 1000: { steps: [1, 1, 1, 0, 0, 0] } } });
    await step(page, '급여총액 입금').click();
    await button(page, '입금확인').click();
    await step(page, '급여총액 입금', 'CONFIRMED').waitFor();
    expect(await timesSent(order)).toBe(0);
  });

  test('not when automatic play has done so while the screen was open', async () => {
    const page = await openTourScene('salaryDeposit');
    await standin.change({ payRuns: { 1000: { steps: [1, 1, 1, 0, 0, 0] } } });
    await button(page, '입금대기중').click();
    await answerAlert(page, done);
    await expectScenes(page, 'mainStoreList', 'dashboard');
    expect(await timesSent(order)).toBe(0);
  });

  test('not while the screen loads, nor after that has failed', async () => {
    const page = await openAtDeposit();
    const withdrawal = `${runPath(1000)}/process/salary-withdraw`;
    await standin.reply({ method: 'GET', path: withdrawal, drop: true });
    const letGo = await holdCall(page, withdrawal);
    await step(page, '급여총액 입금').click();
    // The button is looked up with hidden elements included, because it has to be pressed even
    // while it is not exposed to the user.
    const orderButton = page.getByRole('button', { name: '입금하기', includeHidden: true });
    await pressTwice(orderButton);
    letGo();
    await answerAlert(page, noNetwork);
    await pressTwice(orderButton);
    await button(page, /다시/).click();
    await button(page, '입금대기중').waitFor();
    // Counts the order path and also the same path with a final 1 turned into 0, so an order sent
    // in either form fails the test.
    expect((await timesSent(order)) + (await timesSent(order.replace(/1$/, '0')))).toBe(0);
  });
});
