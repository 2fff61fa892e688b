/** The way to the host and back, with a host that keeps the app's root and with one that takes it down. */
import type { Page } from 'playwright-core';
import { answerAlert, button, expectScenes, launch, pageErrors, prepareJourneys, standin } from '../../app';

prepareJourneys();

const ownCafe = /한빛카페 인사/;

async function pushTokens(): Promise<unknown[]> {
  return (await standin.calls('/api/v3/user/updatePushToken')).map(({ body }) => body?.push_token);
}

async function enterWorkplace(page: Page): Promise<void> {
  await button(page, ownCafe).click();
  await expectScenes(page, 'mainStoreList', 'dashboard');
}

describe.each([
  ['keeps the root', true],
  ['takes the root down', false],
])('a host that %s', (_case, keepsRoot) => {
  test('has what it asks for done on return, and the scenes are as they were', async () => {
    const page = await launch({ phone: { keepsRoot } });
    await button(page, '설정').click();
    await page.getByRole('dialog', { name: 'Host screen' }).waitFor();
    // The element under the root tells the two hosts apart: behind the host's screen it is still
    // there, or the root is empty.
    expect((await page.locator('#root > *').count()) > 0).toBe(keepsRoot);
    // Plays the host asking for something: the app sees 'true' when the user returns and sets it
    // back to 'false' once it is done. The wait below looks for that.
    await page.evaluate(() => window.host.store.set('email_change', 'true'));
    await button(page, 'Return to the app').click();
    await page.waitForFunction(() => window.host.store.get('email_change') === 'false');

    await button(page, '사업장 추가하기').click();
    await button(page, '생성하기').waitFor();
    // This return comes with nothing asked for, and with a scene open on top of the list. The form
    // must still be there afterwards.
    await page.evaluate(() => window.host.returnToApp());
    // A trial click only waits until the button could be pressed. It shows that nothing covers the
    // form, and creates no workplace.
    await button(page, '생성하기').click({ trial: true });
    await expectScenes(page, 'mainStoreList', 'addMainStore');
    // The user came back twice in this test, yet the token was sent once, because the user is
    // still the same.
    expect(await pushTokens()).toEqual(['push-1001']);
  });

  test('brings another user to their own workplaces, and their pushes to this phone', async () => {
    const page = await launch({ phone: { keepsRoot } });
    await enterWorkplace(page);
    await page.evaluate(() => {
      window.host.signIn('1002');
      window.host.returnToApp();
    });
    await button(page, /Maple Street Bakery/).click({ trial: true });
    await expectScenes(page, 'mainStoreList');
    expect(await page.getByText('한빛카페').count()).toBe(0);
    expect(await pushTokens()).toEqual(['push-1001', 'push-1002']);
  });

  test('brings a user who has signed in again to the workplaces, since the last one is forgotten', async () => {
    const page = await launch({ phone: { keepsRoot } });
    await enterWorkplace(page);
    await page.evaluate(() => {
      window.host.signIn('1001');
      window.host.returnToApp();
    });
    await button(page, ownCafe).click({ trial: true });
    await expectScenes(page, 'mainStoreList');
  });
});

test('after a crash the same script starts at the workplace list, and reports it', async () => {
  const path = '/api/v3/appLog/insertLog';
  const page = await launch();
  await enterWorkplace(page);
  // Each error gets a timer of its own, so both reach the page as uncaught. Only the first, 'Out
  // of paper', may end up in the report.
  await page.evaluate(() => {
    for (const message of ['Out of paper', 'Out of ink']) setTimeout(() => reportError(new Error(message)));
  });
  await answerAlert(page, '예상치 못한 오류');
  await page.getByText('The app has ended').waitFor();
  expect(pageErrors.splice(0)).toEqual(['Out of paper', 'Out of ink']);
  // Nothing is sent while the app is ending. The report has to wait for the next start.
  expect(await standin.calls(path)).toEqual([]);

  await button(page, 'Return to the app').click();
  await page.waitForFunction(() => window.host.store.get('crash_history_flag') === '0');
  await button(page, ownCafe).click({ trial: true });
  await expectScenes(page, 'mainStoreList');
  expect((await standin.calls(path)).map(({ body }) => body?.contents)).toEqual(['OWNER: \r\nOut of paper']);
});
