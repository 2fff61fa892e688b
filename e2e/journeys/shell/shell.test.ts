/** What holds on every screen: alerts, the way back, the host around the app, languages, and the end after a crash. */
import {
  answerAlert,
  button,
  expectScenes,
  launch,
  noNetwork,
  pageErrors,
  prepareJourneys,
  standin,
  waiting,
} from '../../app';

prepareJourneys();

const listPath = '/api/v3/store/owner/newlist';

test('alerts lie over everything, one after the other, until their buttons are pressed', async () => {
  const figures = { method: 'GET', path: '/api/v3/owner/manageStaff/getRollsStatList/101' };
  const refusal = (return_message: string) => ({ success: false, return_code: 1999, return_message });
  // The reply set last is given first, so the second alert is set up before the first.
  await standin.reply({ ...figures, body: refusal('둘째 알림') });
  await standin.reply({ ...figures, body: refusal('첫째 알림') });
  const page = await launch({ store: { store_id: '101' } });
  await button(page, /한빛카페 인사/).waitFor();
  const scenes = ['mainStoreList', 'notifyJoiningStaffWork', 'notifyJoiningRetirement'];
  await page.evaluate(() => window.host.open('notifyJoiningStaffWork'));
  const first = page.getByRole('alertdialog', { name: '첫째 알림' });
  await first.waitFor();
  // Waits for the second refusal, so that its alert is already due while the first is being
  // tested. Otherwise a count of one would prove nothing.
  const refusedAgain = page.waitForResponse((response) => response.url().includes(figures.path));
  await page.evaluate(() => window.host.open('notifyJoiningRetirement'));
  await refusedAgain;

  // Neither Escape, nor a click beside the alert, nor Back may close it or reach the scenes below.
  for (let time = 0; time < 3; time++) await page.keyboard.press('Escape');
  await page.mouse.click(20, 30);
  for (let time = 0; time < 2; time++) {
    await page.goBack();
    // Until the page is back on the app's own entry, another press would leave it.
    await page.waitForFunction(() => typeof history.state === 'number');
  }
  expect(await first.isVisible()).toBe(true);
  expect(await page.getByRole('alertdialog').count()).toBe(1);
  await expectScenes(page, ...scenes);

  await answerAlert(page, '첫째 알림');
  await answerAlert(page, '둘째 알림');
  // Both refusals are used up by now, so trying again gets the usual answer and the staff appear.
  await button(page, '다시 확인하기').click();
  await button(page, /윤아람/).waitFor();
  expect(await page.getByRole('alertdialog').count()).toBe(0);
});

test('an expired sign-in ends in the host, once the user has read so', async () => {
  const page = await launch({ store: { token: 'expired' } });
  await page.getByRole('alertdialog', { name: '인증이 만료되었습니다.' }).waitFor();
  // The host must not take over while the alert is still unread.
  expect(await page.evaluate(() => window.host.handOffs)).toEqual([]);
  await answerAlert(page, '인증이 만료되었습니다.');
  await page.getByRole('dialog', { name: 'Host screen' }).getByText('splash').waitFor();
  // On an iPhone the app also hears of a return while the host's sign-in is still open.
  await page.evaluate(() => window.host.returnToApp());
  // The user came back without signing in. The scene offers another try, but there is no second
  // alert and no second hand-off to the host.
  await button(page, '다시 확인하기').waitFor();
  expect(await page.getByRole('alertdialog').count()).toBe(0);
  expect(await page.evaluate(() => window.host.handOffs)).toEqual([{ action: 'expiredToken', scene: 'splash' }]);
  await page.evaluate(() => {
    window.host.signIn('1001');
    window.host.returnToApp();
  });
  await button(page, /한빛카페 인사/).waitFor();
});

test('the host opens for the settings, and what it asks for on return is done once', async () => {
  const page = await launch();
  await button(page, /한빛카페 인사/).waitFor();
  const changeEmailInHost = async () => {
    await button(page, '설정').click();
    await page.getByRole('dialog', { name: 'Host screen' }).getByText('AccountSettingActivity').waitFor();
    await page.evaluate(() => window.host.store.set('email_change', 'true'));
    // Set up before the press, since the list may be loaded again as soon as the app is back.
    const reloaded = page.waitForResponse((response) => response.url().endsWith(listPath));
    await button(page, 'Return to the app').click();
    await reloaded;
    await button(page, /한빛카페 인사/).waitFor();
  };
  await changeEmailInHost();
  // A return with nothing asked for must not load the list. That leaves three calls: one at the
  // start and one for each change of the e-mail.
  await page.evaluate(() => window.host.returnToApp());
  await changeEmailInHost();
  expect(await standin.calls(listPath)).toHaveLength(3);
  await expectScenes(page, 'mainStoreList');
});

test("the browser's Back closes what lies on top, and at last leaves the app", async () => {
  const page = await launch();
  await button(page, /한빛카페 인사/).click();
  await expectScenes(page, 'mainStoreList', 'dashboard');
  await page.evaluate(() => window.host.open('notifyJoiningStaffOnGoing'));
  const retired = page.getByRole('tab', { name: '퇴직자' });
  // Waits until the tab can really be pressed, which sending a key to it does not do by itself.
  await retired.click({ trial: true });
  await retired.press('Space');
  await page.getByRole('tab', { name: '진행중' }).click();
  await button(page, '이력서_표새롬').click();
  // Each change of tab opens a scene of its own, so the first list is there twice and Back has to
  // go through all three.
  const staffLists = ['notifyJoiningStaffOnGoing', 'notifyJoiningRetirement', 'notifyJoiningStaffOnGoing'];
  const scenes = ['mainStoreList', 'dashboard', ...staffLists, 'pdf'];
  // Checks the scenes before each Back, from six down to two, so a Back that closes none or
  // several is caught at that step.
  while (scenes.length > 1) {
    await expectScenes(page, ...scenes);
    await page.goBack();
    scenes.pop();
  }
  await expectScenes(page, 'mainStoreList');
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('the keyboard goes on in the scene that opens, and afterwards where it was', async () => {
  const page = await launch();
  const addWorkplace = button(page, '사업장 추가하기');
  const focused = page.locator(':focus');
  await addWorkplace.press('Enter');
  await expectScenes(page, 'mainStoreList', 'addMainStore');
  await page.locator(':focus', { hasText: '신규 사업장 추가' }).waitFor();
  // Keys are lost while the form loads under its veil.
  await waiting(page).waitFor({ state: 'hidden' });
  await page.keyboard.press('Tab');
  expect(await focused.getAttribute('aria-label')).toBe('닫기');
  await page.keyboard.press('Enter');
  // The pattern covers the whole text, so the focus must be on the button itself and not on
  // something larger around it.
  await page.locator(':focus', { hasText: /^\+ 사업장 추가하기$/ }).waitFor();
  await expectScenes(page, 'mainStoreList');
});

test('without a network a scene says so, and opens once there is one', async () => {
  const page = await launch();
  await button(page, /한빛카페 인사/).waitFor();
  // The list has loaded by now, so only the opening of the next scene meets the missing network.
  await page.context().setOffline(true);
  await button(page, '사업장 추가하기').click();
  await page.getByRole('alert').getByText(noNetwork).waitFor();
  await button(page, '이전 화면으로 돌아가기').click();
  await expectScenes(page, 'mainStoreList');
  await button(page, '사업장 추가하기').click();
  await page.context().setOffline(false);
  await button(page, '다시 확인하기').click();
  await button(page, '생성하기').waitFor();
});

test('a picture shows without the code to zoom it', async () => {
  const page = await launch();
  // Must be in place before the scene asks for this piece of code. Only the first request fails; a
  // later one would go through.
  await page.route(/ZoomingArea-\w+\.js/, (route) => route.abort(), { times: 1 });
  await button(page, /한빛카페 인사/).click();
  await expectScenes(page, 'mainStoreList', 'dashboard');
  // The picture is part of its own address, so it needs no request and cannot fail for another
  // reason.
  const profileImageUrl = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>';
  await page.evaluate((props) => window.host.open('imagePopup', props), { navigationTitle: '안도담', profileImageUrl });
  await page.getByRole('img', { name: '안도담' }).waitFor();
});

test('an account abroad reads English, and sees the time at its workplace', async () => {
  // Loses the first answer to the list, so that the messages about a failure are read in English
  // too.
  await standin.reply({ method: 'GET', path: listPath, drop: true });
  const page = await launch({ usedLanguage: 'en', countryCodeOfAccount: 'us' });
  await answerAlert(page, 'Please check your network connection.', 'OK');
  const failure = page.getByText('The connection was lost. Please try again.');
  // Goes up to the element around the message, to press the button that belongs to it.
  await failure.locator('..').getByRole('button', { name: 'Check again' }).click();
  await button(page, /Maple Street Bakery/).click();
  await expectScenes(page, 'mainStoreList', 'dashboard');

  await page.evaluate(() => window.host.open('notifyJoiningRetirement'));
  await page.getByRole('heading', { name: 'Manage employees' }).waitFor();
  await page.getByText('There are no resigned employees').waitFor();
  // Worked out for New York, whatever the zone of the machine. At 02:00 UTC on a Tuesday it is
  // still Monday evening there, so the scene has to show (Mon).
  const time = new Intl.DateTimeFormat('en', { timeZone: 'America/New_York', weekday: 'short' }).format(new Date());
  await page.getByText(`(${time})`).first().waitFor();
  await page.evaluate(() => window.host.open('storeInfoSetting@Global'));
  await page.getByRole('heading', { name: 'Settings' }).waitFor();
  await button(page, 'Back').click();
  await expectScenes(page, 'mainStoreList', 'dashboard', 'notifyJoiningRetirement');
});

test('after a crash the app ends, and reports it when it starts again', async () => {
  const path = '/api/v3/appLog/insertLog';
  const crashed = await launch();
  await button(crashed, /한빛카페 인사/).waitFor();
  // Thrown from a timer, the error is uncaught in the page. Thrown directly, it would only make
  // this call fail.
  await crashed.evaluate(() => {
    setTimeout(() => {
      throw new Error('Out of paper');
    });
  });
  await answerAlert(crashed, '알림 예상치 못한 오류로 앱을 종료합니다');
  await crashed.getByText('The app has ended').waitFor();
  expect(pageErrors.splice(0)).toEqual(['Out of paper']);

  // What the crashed app left in the store is handed to the next start, as on a phone, and the
  // report is made from it.
  const left = await crashed.evaluate(() => window.host.store.all());
  // The first report gets no answer. The app must start all the same and keep the report for the
  // next time.
  await standin.reply({ method: 'POST', path, drop: true });
  const offline = await launch({ store: left });
  await button(offline, /한빛카페 인사/).waitFor();
  const restarted = await launch({ store: await offline.evaluate(() => window.host.store.all()) });
  await restarted.waitForFunction(() => window.host.store.get('crash_history_flag') === '0');
  const reports = await standin.calls(path);
  // The same report stands here twice: once from the start whose answer was lost, and once from
  // the start after it.
  expect(reports.map(({ body }) => body?.contents)).toEqual(['OWNER: \r\nOut of paper', 'OWNER: \r\nOut of paper']);
  expect(await restarted.getByRole('alertdialog').count()).toBe(0);
});
