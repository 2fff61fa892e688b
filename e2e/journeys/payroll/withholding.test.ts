import type { Page } from 'playwright-core';
import { month } from '../../../standin/data/calendar';
import {
  answerAlert,
  button,
  changesSentTo,
  expectScenes,
  holdCall,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
  waiting,
} from '../../app';
import { sitOutTheWait } from '../../steps/payRun';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const tab = [...home, 'salaryTab'];
const run = '/payroll/web/v2/payrolls/1001';
const report = '/payroll/web/v2/stores/90101/payrolls/1001/process/5';
const national = `${report}/hometax/withholding/tax-report`;
const local = `${report}/wetax/withholding/tax-report`;
const payment = `${run}/process/5`;
const done = '처리 완료되었습니다.';

const press = (page: Page, name: string) => button(page, name).click();
const openTax = (page: Page, isReal = true) =>
  page.evaluate((step) => window.host.open('salaryWithHolding', step), {
    payrollId: 1001,
    processValue: 5,
    status: 3,
    isReal,
  });

test('from the tab to the result: both returns are filed and the tax is paid, each once however often it is pressed', async () => {
  const page = await openTourScene('salaryTab');
  // The tab lists this month: let the run whose tax is next be the one of this month.
  await standin.change({ payRuns: { 1000: { yyyyMm: '2000-01' }, 1001: { yyyyMm: month() } } });
  await page.evaluate(() => window.host.returnToApp());
  // An empty banner matches the step in whatever state it is, which is of use once the tax has
  // been ordered.
  const taxStep = (banner: string) => button(page, new RegExp(`원천세 신고/납부.*${banner}`));
  await taxStep('IN PROGRESS').click();
  await page.getByText('납부기한 :').waitFor();
  // Kept to be compared with the amount on the result screen at the end of the test.
  const total = await page
    .getByText(/^₩ [\d,]+$/)
    .last()
    .innerText();
  // Replaces the page's timers, so the polling started by the presses below can be passed without
  // real waiting.
  await page.clock.install();
  await button(page, '원천세 신고하기').dblclick();
  await button(page, '인증 완료').dblclick();
  await answerAlert(page, done);
  await page.getByText('앱에서 인증 후').waitFor({ state: 'detached' });
  await button(page, '지방세 신고하기').dblclick();
  await expectScenes(page, ...tab, 'salaryWithHolding', 'simpleVerify');
  await page.getByText('앱에서 인증 후').waitFor();
  await sitOutTheWait(page);
  await press(page, '인증 완료');
  await sitOutTheWait(page);
  await answerAlert(page, done);
  await button(page, '가상계좌 생성').dblclick();
  await answerAlert(page, done);
  await expectScenes(page, ...tab);

  // A national return takes two writes, one to begin it and one to confirm it. Anything beyond
  // these lands in more, whose length has to be 0 in spite of the double clicks.
  const [begun, confirmed, ...more] = (await changesSentTo(national)).map(({ body }) => body);
  // The confirmation has to repeat the body of the first request unchanged and add the consent and
  // the token data that the service gave out for this filing.
  expect(confirmed).toEqual({ ...begun, authConfirm: true, twoWayInfo: expect.objectContaining({ jti: 'filing-1' }) });
  expect([more.length, (await changesSentTo(local)).length, (await changesSentTo(payment)).length]).toEqual([0, 1, 1]);

  await taxStep('').click();
  await page.getByText('납부계좌번호 : 신한은행 56290000001001').waitFor();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await press(page, '복사');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('56290000001001');

  await press(page, '닫기');
  await taxStep('원천세 납부완료').click();
  await page.getByText('원천세 신고 및 납부가 완료되었습니다.').waitFor();
  // The amount paid has to equal the one shown before the filing began.
  expect(
    await page
      .getByText(/^₩ [\d,]+$/)
      .last()
      .innerText(),
  ).toBe(total);
});

test('a national return whose answer was lost is not confirmed again', async () => {
  const page = await openTourScene('simpleVerify');
  await loseAnswer(page, national);
  await press(page, '인증 완료');
  await answerAlert(page, noNetwork);
  await press(page, '인증 완료');
  await answerAlert(page, done);
  await button(page, '지방세 신고하기').waitFor();
  // One write has begun the return and one has confirmed it. A third entry would mean that the
  // second press confirmed again, instead of finding out that the return was already filed.
  expect((await changesSentTo(national)).map(({ body }) => body?.yyyyMm)).toEqual([month(-1), month(-1)]);
});

test('nor is it offered again to an owner who closes the confirmation instead', async () => {
  const page = await openTourScene('simpleVerify');
  await loseAnswer(page, national);
  await press(page, '인증 완료');
  await answerAlert(page, noNetwork);
  await press(page, '닫기');
  await button(page, '지방세 신고하기').waitFor();
  // Closing leads on to the local return but does not file it, hence two national writes and no
  // local one.
  expect([(await changesSentTo(national)).length, (await changesSentTo(local)).length]).toEqual([2, 0]);
});

test('a local return whose answer was lost is taken up, and failing polls end in one message', async () => {
  const page = await openTourScene('salaryWithHolding:local');
  await page.clock.install();
  await page.route(`**${local}`, async (route) => {
    if (route.request().method() === 'GET') return route.continue();
    await route.fetch();
    await route.abort();
  });
  await press(page, '지방세 신고하기');
  await answerAlert(page, noNetwork);
  await press(page, '지방세 신고하기');
  await page.getByText('앱에서 인증 후').waitFor();
  await standin.reply({ method: 'GET', path: local, body: { success: true, response: { reportStatus: 'YET' } } });
  await sitOutTheWait(page);

  const asked = (await standin.calls(local)).length;
  // The wait is set up before the press, or a quick answer could arrive unnoticed.
  const answered = page.waitForResponse(`**${local}`);
  await press(page, '인증 완료');
  await answered;
  // Put in place after the first poll has been answered, so the failure hits the polls that follow
  // the press and not the press itself.
  await standin.reply({ method: 'GET', path: local, status: 500, body: {}, times: 0 });
  await sitOutTheWait(page);
  await answerAlert(page, '요청시간이 만료되었습니다.');
  expect(await page.getByRole('alertdialog').count()).toBe(0);
  // The press asks once and the polling twelve times more before it gives up, which makes 13 calls
  // since asked was taken. The one write shows that the second press on the filing button took up
  // the first return.
  expect([(await standin.calls(local)).length - asked, (await changesSentTo(local)).length]).toEqual([1 + 12, 1]);
});

test.each([
  ['into a virtual account', false, '가상계좌 생성'],
  ['by firm banking', true, '본트렐로 입급하기'],
])('a payment %s whose answer was lost is not ordered again', async (_way, isFirmBanking, text) => {
  const page = await openTourScene('salaryWithHolding:payment');
  await press(page, '닫기');
  // The old screen has to be gone first: the way of paying is changed next, and the screen opened
  // after that has to load it.
  await page.getByText('납부기한 :').waitFor({ state: 'detached' });
  await standin.change({ payRuns: { 1001: { isFirmBanking } } });
  await openTax(page);
  await loseAnswer(page, payment);
  await press(page, text);
  await answerAlert(page, noNetwork);
  await press(page, text);
  await answerAlert(page, done);
  expect(await changesSentTo(payment)).toHaveLength(1);
});

test('a tax that somebody else has paid while the screen was open is not paid again', async () => {
  const page = await openTourScene('salaryWithHolding:payment');
  // The fifth step is the tax. It becomes paid after the screen has loaded, so the press has to
  // ask the service before it orders anything.
  await standin.change({ payRuns: { 1001: { steps: [1, 1, 1, 1, 1, 0] } } });
  await press(page, '가상계좌 생성');
  await answerAlert(page, done);
  expect(await changesSentTo(payment)).toEqual([]);
});

test('nothing is paid in sample mode, while loading, after a failed load or without the right to', async () => {
  const page = await openTourScene('salaryWithHolding:payment');
  await press(page, '닫기');
  await openTax(page, false);
  await press(page, '본트렐로 입급하기');
  await expectScenes(page, ...home);

  await standin.reply({ method: 'GET', path: run, body: { success: false, return_message: '점검 중' } });
  const letGo = await holdCall(page, run);
  await openTax(page);
  await waiting(page).waitFor();
  // A normal click would wait for the button to be ready to take it. Dispatching the event reaches
  // the handler at once, while the load is still held.
  await page.getByText('본트렐로 입급하기').last().dispatchEvent('click');
  letGo();
  await answerAlert(page, '점검 중');
  // After the failed load the button keeps its first wording and is disabled. The retry replaces
  // it with 가상계좌 생성, the way of paying that the loaded run calls for.
  expect(await button(page, '본트렐로 입급하기').isDisabled()).toBe(true);
  await button(page, /다시/).click();
  await button(page, '가상계좌 생성').waitFor();

  const refusals = [
    ['/payroll/web/v2/stores/90101/hometax/simple-auth', null, '홈텍스 설정 후 이용해주세요'],
    [`${payment}/page-info`, { authorisedUser: false }, '이용 권한이 없습니다.'],
  ] as const;
  // Each refusal comes from a different question asked at the press: first whether the simple
  // authentication is set up, then whether the user may pay. The second round shows that the first
  // refusal leaves the button usable.
  for (const [path, response, message] of refusals) {
    await standin.reply({ method: 'GET', path, body: { success: true, response } });
    await press(page, '가상계좌 생성');
    await answerAlert(page, message);
  }
  expect(await changesSentTo(payment)).toEqual([]);
});

test('corrected amounts are saved as one entry of each type, also when the answer to the first is lost', async () => {
  const page = await openTourScene('salaryWithHolding');
  const dueDate = { success: true, response: '2020-01-10' };
  // A due date long past makes the surcharge apply. It is set before the screen is closed and
  // opened again, since the load has to pick it up.
  await standin.reply({ method: 'GET', path: `${run}/process/6/d-date`, body: dueDate, times: 0 });
  await press(page, '닫기');
  await openTax(page);
  await press(page, '납부정보(금액/계좌) 수정하기');
  await page.getByRole('textbox', { name: '근로소득세' }).waitFor();
  for (const field of await page.getByRole('textbox').all()) await field.fill('');
  const wages = page.getByRole('textbox', { name: '근로소득세' });
  await wages.pressSequentially('10000');
  await wages.press('ArrowLeft');
  await wages.press('ArrowLeft');
  // The caret stands before the last two digits, so 100|00 becomes 1004500. Were it to jump to the
  // end when the field is formatted anew, the 5 would land last and give 1,004,005.
  await wages.pressSequentially('45');
  expect(await wages.inputValue()).toBe('₩ 1,004,500');
  await page.getByText('+ 가산세액 : ₩100,450').waitFor();

  await loseAnswer(page, `${run}/sum`);
  await press(page, '저장');
  await answerAlert(page, noNetwork);
  // The first entry has been stored although its answer was lost. The second press therefore adds
  // just the missing one, as the list of types at the end shows.
  await press(page, '저장');
  await answerAlert(page, '저장 완료되었습니다.');
  // The sum of the three amounts: 1,004,500 + 100,450 + 110,490 = 1,215,440. The surcharge is a
  // tenth of the two taxes, 110,495, cut down to tens.
  await page.getByText('₩ 1,215,440').waitFor();
  await page.getByText('납부기한을 넘겨, 가산세액(₩110,490)이 부과됩니다.').waitFor();
  await page.getByText('(근로소득세:  ₩ 1,004,500  지방소득세:  ₩ 100,450  가산세액:  ₩ 110,490)').waitFor();
  expect((await changesSentTo(`${run}/sum`)).map(({ body }) => body?.type)).toEqual([
    'WITHHOLDING_DECLARE',
    'ADDITIONAL_TAX',
  ]);
});

test('the result claims no filing that it could not read', async () => {
  const page = await openTourScene('salaryWithHoldingFinish');
  await press(page, '확인');
  // The first result has to leave the page, or its texts would be found by the count below.
  await page.getByText('신고일시').waitFor({ state: 'detached' });
  await standin.reply({ method: 'GET', path: `${run}/pay-tax-result`, body: { success: true, response: {} } });
  await page.evaluate(() => window.host.open('salaryWithHoldingFinish', { payrollId: 1001 }));
  await button(page, /다시/).waitFor();
  expect(await page.getByText(/신고완료|신고일시/).count()).toBe(0);
});
