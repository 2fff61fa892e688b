import {
  answerAlert,
  button,
  expectScenes,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
} from '../../app';
import { confirmButton, pressTwice, runPath, step, timesSent } from '../../steps/payRun';

prepareJourneys();

const confirmation = `${runPath(1000)}/process/2`;

describe('the ledger is confirmed', () => {
  test('once for two presses', async () => {
    const page = await openTourScene('payrollDetailView2');
    await pressTwice(confirmButton(page));
    await expectScenes(page, 'mainStoreList', 'dashboard');
    expect(await timesSent(confirmation)).toBe(1);
  });

  // Without confirmors the second press finds the ledger confirmed and sends nothing, so the count
  // stays 1. With two confirmors it cannot be told whose part is done, so the confirmation of
  // 81001 is sent again and the count is 2.
  test.each([
    ['once, directly', [], confirmation, 1],
    ['again, as one of two whose part is not told', [81001, 82001], `${confirmation}/confirmors/81001`, 2],
  ])('%s, when the answer is lost', async (_name, userIds, path, times) => {
    const page = await openTourScene('payrollDetailView2');
    await standin.change({ payRuns: { 1000: { confirmors: userIds.map((userId) => ({ userId })) } } });
    await loseAnswer(page, path);
    await confirmButton(page).click();
    await answerAlert(page, noNetwork);
    await confirmButton(page).click();
    await expectScenes(page, 'mainStoreList', 'dashboard');
    expect(await timesSent(path)).toBe(times);
  });

  test('not before it has loaded', async () => {
    const page = await openTourScene('salaryTab');
    await standin.reply({ method: 'GET', path: `${confirmation}/page-info`, drop: true });
    await step(page, '급여대장 확인').click();
    await answerAlert(page, noNetwork);
    const retry = button(page, /다시/);
    // count() does not wait, so the failed state has to be on screen before the absence of the
    // confirm button means anything.
    await retry.waitFor();
    expect(await confirmButton(page).count()).toBe(0);
    await retry.click();
    await confirmButton(page).waitFor();
  });
});
