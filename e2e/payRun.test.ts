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
} from './app';

prepareJourneys();

const runPath = (id: number) => `/payroll/web/v2/payrolls/${id}`;
const orderPath = (id: number) => `/payroll/web/v1/payrolls/${id}/salary/send/1`;
const confirmation = `${runPath(1000)}/process/2`;
const order = orderPath(1000);

const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first();
const step = (page: Page, label: string, banner = '') => button(page, new RegExp(`${label}.*${banner}`));
const confirmButton = (page: Page) => page.getByRole('button', { name: '확인', exact: true });
const digits = (words: string | null) => Number(words?.replace(/\D/g, ''));
const expectTab = (page: Page) => expectScenes(page, 'mainStoreList', 'dashboard', 'salaryTab');
const timesSent = async (path: string) => (await standin.calls(path)).length;

/** Two presses before the screen can be drawn again. */
const pressTwice = (target: ReturnType<typeof button>) =>
  target.evaluate((element: HTMLElement) => [element.click(), element.click()]);

/** The tab, with this month's run at its deposit. */
async function openAtDeposit(): Promise<Page> {
  const page = await openTourScene('salaryTab');
  await standin.change({ payRuns: { 1000: { steps: [1, 1, 0, 0, 0, 0] } } });
  await page.evaluate(() => window.host.returnToApp());
  await step(page, '급여총액 입금', 'IN PROGRESS').waitFor();
  return page;
}

/** The local tax portal is asked every 15 seconds, twice here. */
const withTaxPortals = 180_000;

async function settleTax(page: Page): Promise<void> {
  const done = '처리 완료되었습니다.';
  await step(page, '원천세 신고/납부', 'IN PROGRESS').click();
  for (const taxReturn of ['원천세 신고하기', '지방세 신고하기']) {
    await button(page, taxReturn).click();
    await button(page, '인증 완료').click({ timeout: 60_000 });
    await page.getByRole('alertdialog', { name: done }).waitFor({ timeout: 60_000 });
    await answerAlert(page, done);
  }
  await button(page, '가상계좌 생성').click();
  await answerAlert(page, done);
  await expectTab(page);
  // The played owner pays as soon as the account has been shown.
  await step(page, '원천세 신고/납부').click();
  await text(page, '납부계좌번호').waitFor();
  await button(page, '닫기').click();
  await step(page, '원천세 납부완료').click();
  await text(page, '원천세 신고 및 납부가 완료되었습니다.').waitFor();
}

describe('a run', () => {
  test(
    'goes from its creation to the tax result by virtual account, and ledger, deposit and transfers agree',
    async () => {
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
      await settleTax(page);
    },
    withTaxPortals,
  );

  test(
    'is paid by withdrawal and on the bank’s page, whose word alone closes it',
    async () => {
      const page = await openTourScene('salaryTab:bank');
      await step(page, '급여대장 확인').click();
      await confirmButton(page).click();
      await step(page, '급여총액 입금', 'IN PROGRESS').click();
      await button(page, '입금하기').click();
      await step(page, '하나은행', 'IN PROGRESS').click();

      const approve = page.frameLocator('iframe').getByRole('button', { name: '이체 승인' });
      await approve.waitFor();
      await page.evaluate(() => postMessage('hana_credential_popup_close', '*'));
      await page.frames()[1]!.evaluate(() => parent.postMessage('HANA_credential_popup_close', '*'));
      await approve.click();
      await step(page, '하나은행', 'CONFIRMED').waitFor();
      await expectTab(page);
      expect(await timesSent(orderPath(1100))).toBe(1);
      await settleTax(page);
    },
    withTaxPortals,
  );
});

describe('the tab', () => {
  test('filters the staff, pauses, plays by itself and completes a run', async () => {
    const page = await openTourScene('salaryTab');
    await button(page, /지급 :/).click();
    await page.getByRole('checkbox', { name: '재직자' }).click();
    await page.getByRole('checkbox', { name: '휴직자' }).click();
    await pressTwice(button(page, '저장하기'));
    await button(page, /제외 : 재직자/).waitFor();
    await expectTab(page);
    expect((await standin.calls(`${runPath(1000)}/filter`)).map(({ body }) => body)).toEqual([
      { payrollApplyStaffTypes: ['MID_CAREER', 'RESIGN', 'LEAVE'] },
    ]);

    await button(page, '일시정지').click();
    await button(page, /^자동재생$/).click();
    await button(page, '자동재생 ON').click();
    await step(page, '급여대장 확인', 'CONFIRMED').waitFor();

    await button(page, '프로젝트 메뉴').click();
    await button(page, '완료처리').click();
    await button(page, /^네$/).click();
    await step(page, '최종 완료', 'CONFIRMED').waitFor();
  });

  test('keeps the chosen period over a host that mounts the app anew', async () => {
    const page = await openTourScene('salaryTab', { phone: { keepsRoot: false } });
    await button(page, '이번달').click();
    await page.getByRole('radio', { name: '저번 달' }).click();
    await button(page, '저장').click();
    await button(page, '접어보기(5/6)').waitFor();
    await step(page, '근무기록 확인').click();
    await button(page, 'Return to the app').click();
    await button(page, '접어보기(5/6)').waitFor();
  });
});

describe('the ledger is confirmed', () => {
  test('once for two presses', async () => {
    const page = await openTourScene('payrollDetailView2');
    await pressTwice(confirmButton(page));
    await expectScenes(page, 'mainStoreList', 'dashboard');
    expect(await timesSent(confirmation)).toBe(1);
  });

  test.each([
    ['directly', [], confirmation],
    ['as one of two confirmors', [81001, 82001], `${confirmation}/confirmors/81001`],
  ])('once when the answer is lost, %s', async (_name, userIds, path) => {
    const page = await openTourScene('payrollDetailView2');
    await standin.change({ payRuns: { 1000: { confirmors: userIds.map((userId) => ({ userId })) } } });
    await loseAnswer(page, path);
    await confirmButton(page).click();
    await answerAlert(page, noNetwork);
    await confirmButton(page).click();
    await expectScenes(page, 'mainStoreList', 'dashboard');
    expect(await timesSent(path)).toBe(1);
  });

  test('not before it has loaded', async () => {
    const page = await openTourScene('salaryTab');
    await standin.reply({ method: 'GET', path: `${confirmation}/page-info`, drop: true });
    await step(page, '급여대장 확인').click();
    await answerAlert(page, noNetwork);
    const retry = button(page, /다시/);
    await retry.waitFor();
    expect(await confirmButton(page).count()).toBe(0);
    await retry.click();
    await confirmButton(page).waitFor();
  });
});

describe('the wages are ordered', () => {
  test('once for two presses, whatever the validation after it says', async () => {
    const page = await openTourScene('salaryDeposit');
    await standin.reply({ method: 'POST', path: `${runPath(1000)}/process/3/validate`, drop: true });
    await pressTwice(button(page, '입금대기중'));
    await answerAlert(page, noNetwork);
    await expectScenes(page, 'mainStoreList', 'dashboard');
    expect(await timesSent(order)).toBe(1);
  });

  test.each([
    ['pressing again', '입금대기중'],
    ['leaving', '닫기'],
  ])('once when the answer is lost, and %s shows it done', async (_name, next) => {
    const page = await openAtDeposit();
    await step(page, '급여총액 입금').click();
    await loseAnswer(page, order);
    await button(page, '입금대기중').click();
    await answerAlert(page, noNetwork);
    await button(page, next).click();
    await step(page, '급여총액 입금', 'CONFIRMED').waitFor();
    expect(await timesSent(order)).toBe(1);
  });

  test('anew only when the service says that the first order never came', async () => {
    const page = await openTourScene('salaryDeposit');
    await standin.reply({ method: 'POST', path: order, drop: true });
    await standin.reply({ method: 'GET', path: runPath(1000), drop: true });
    for (const _failure of ['of the order', 'of the question after it']) {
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
    await standin.change({ payRuns: { 1000: { steps: [1, 1, 1, 0, 0, 0] } } });
    await step(page, '급여총액 입금').click();
    await button(page, '입금확인').click();
    await step(page, '급여총액 입금', 'CONFIRMED').waitFor();
    expect(await timesSent(order)).toBe(0);
  });

  test('not while the screen loads, nor after that has failed', async () => {
    const page = await openAtDeposit();
    const withdrawal = `${runPath(1000)}/process/salary-withdraw`;
    await standin.reply({ method: 'GET', path: withdrawal, drop: true });
    const letGo = await holdCall(page, withdrawal);
    await step(page, '급여총액 입금').click();
    const orderButton = page.getByRole('button', { name: '입금하기', includeHidden: true });
    await pressTwice(orderButton);
    letGo();
    await answerAlert(page, noNetwork);
    await pressTwice(orderButton);
    await button(page, /다시/).click();
    await button(page, '입금대기중').waitFor();
    expect((await timesSent(order)) + (await timesSent(order.replace(/1$/, '0')))).toBe(0);
  });
});

test.each([
  ['payrollDetailView2:sample', /^확인$/],
  ['salaryDeposit:sample', '입금확인'],
] as const)('the button of %s only closes it', async (stop, name) => {
  const page = await openTourScene(stop);
  const calls: string[] = [];
  page.on('request', (request) => calls.push(request.url()));
  await button(page, name).click();
  await expectScenes(page, 'mainStoreList', 'dashboard');
  expect(calls.filter((address) => address.includes('/1092'))).toEqual([]);
});
