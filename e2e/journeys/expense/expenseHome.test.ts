import {
  answerAlert,
  button,
  exactButton,
  expectScenes,
  holdCall,
  launch,
  noNetwork,
  openTourScene,
  postedTo,
  prepareJourneys,
  standin,
} from '../../app';

prepareJourneys();

const home = ['mainStoreList', 'costHome'];
const cafe = (path: string) => `/v1/expense/stores/102${path}`;

test('the gateway is linked after a refused secret, and its chart gets a base line', async () => {
  const page = await openTourScene('costHome:unlinked');
  await button(page, /STEP 5/).click();
  await page.getByPlaceholder('REST API Key').fill('key');
  const secret = page.getByPlaceholder('REST API Secret');
  await secret.fill('wrong');
  expect(await secret.getAttribute('type')).toBe('password');
  // The first round ends with a cancel and must send nothing, so the refused secret appears only
  // once among the requests below.
  for (const answer of ['취소', '확인']) {
    await exactButton(page, '연결하기').click();
    await exactButton(page, answer).click();
  }
  await answerAlert(page, '아이디 또는 비밀번호가 올바르지 않습니다.');
  await page.getByRole('alert').getByText('올바르지 않습니다').waitFor();
  await secret.fill('right');
  await exactButton(page, '연결하기').click();
  await exactButton(page, '확인').click();
  await expectScenes(page, ...home);
  expect(await postedTo('/v1/expense/stores/202/auth-info')).toEqual(
    ['wrong', 'right'].map((commonPassword) => ({ commonId: 'key', commonPassword, storeAuthType: 2 })),
  );
  await page.getByText('20%').waitFor();

  await exactButton(page, '결제건수').click();
  await page.getByRole('img', { name: /^결제건수\. 이번달 \d+\/1 \d+건/ }).waitFor();
  await exactButton(page, '결제액').click();
  const field = page.getByRole('textbox', { name: '카드 매출 기준액' });
  await field.pressSequentially('50000');
  // The caret goes behind the 5 of '50,000', and typing 4 and 2 gives 5,420,000. The request then
  // carries the bare digits.
  for (const key of ['Home', 'ArrowRight', '4', '2']) await field.press(key);
  expect(await field.inputValue()).toBe('5,420,000');
  await button(page, '저장하기').dblclick();
  await page.getByRole('img', { name: '결제액. 기준액 5,420,000원' }).waitFor();
  expect(await postedTo('/v1/expense/stores/202/setups/statistics-median')).toEqual([
    { type: 'CARD', statisticsMedianValue: '5420000' },
  ]);
});

test('the cards of a home that was left ask nothing of the workplace that is entered next', async () => {
  const page = await launch();
  const firstCalls = ['today-cash-withdrawal-plan', 'increased-operating-income', 'card-history/dates'];
  // The calls are held before the home is opened, so its cards are still waiting when it is left.
  const answers = await Promise.all(firstCalls.map((call) => holdCall(page, `/stats/${call}`)));
  await button(page, '한빛카페 재무').click();
  await expectScenes(page, ...home);
  await page.goBack();
  await button(page, '푸른콜센터').click();
  await expectScenes(page, 'mainStoreList', 'salesHome');
  // Answered only now, the cards go on loading while another workplace is open. The count below
  // looks at the address of workplace 102, so it is reached only if they still ask for their own,
  // and an alert on the way would be a failure.
  for (const answer of answers) answer();
  // Each of the three ends with this call. The card with the steps makes it too.
  while ((await standin.calls(cafe('/setups/completion-rates'))).length < 4) {
    expect(await page.getByRole('alertdialog').count()).toBe(0);
    await page.waitForTimeout(50);
  }
});

test('a base line is changed after a refusal, and a failed load leaves the figures as they were', async () => {
  const page = await openTourScene('costHome');
  const balance = page.getByText(/^₩ /).first();
  const before = await balance.textContent();
  await button(page, '현금흐름 기준액 설정').click();
  // The form is closed once without saving, and must open again.
  await button(page, '닫기').click();
  await button(page, '현금흐름 기준액 설정').click();
  await button(page, '저장하기').click();
  await answerAlert(page, '기준액');
  await page.getByRole('textbox').fill('23000000');
  // The drop is set after the home has loaded, so there are figures to keep. The base line itself
  // is saved; it is the load after it that fails.
  await standin.reply({ method: 'GET', path: cafe('/stats/deposit-history/dates'), drop: true, times: 0 });
  await button(page, '저장하기').click();
  await answerAlert(page, noNetwork);
  await button(page, '현금흐름 기준액 설정').waitFor();
  expect(await balance.textContent()).toBe(before);
  expect((await postedTo(cafe('/setups/statistics-median'))).at(-1)).toEqual({
    type: 'CASH',
    statisticsMedianValue: '23000000',
  });
});

test('a card that fails at first shows no money, and the others show theirs', async () => {
  await standin.reply({ method: 'GET', path: cafe('/setups/accounts'), drop: true, times: 0 });
  const page = await launch();
  await button(page, /한빛카페 재무/).click();
  await answerAlert(page, noNetwork);
  await button(page, '은행계좌 연결하기').waitFor();
  await page.getByRole('img', { name: /^결제액/ }).waitFor();
  expect(await page.getByText(/^₩/).first().textContent()).toBe('₩0');

  const oldest = button(page, /^\d+월, 매출/).first();
  await oldest.click();
  // The label gives both values: '3월, 매출 1,200원' would lead to the heading '3월 영업이익' and the
  // amount '₩1,200'. The slice drops the whole match and keeps the two groups.
  const [month, revenue] = /^(\d+월), 매출 ([\d,]+)원/.exec((await oldest.getAttribute('aria-label'))!)!.slice(1);
  await page.getByText(`${month} 영업이익`).waitFor();
  await page.getByText(`₩${revenue}`).waitFor();
});

test('the strip follows the sync with each refresh until it is done, and each card loads once', async () => {
  // Failed items count as dealt with: 10 and 2 of 40 make 30%. The 65% after the first refresh
  // stands for 26 of 40.
  await standin.change({ expense: { books: { 102: { sync: { totalCount: 40, completeCount: 10, failCount: 2 } } } } });
  const page = await launch();
  await button(page, /한빛카페 재무/).click();
  await page.getByText('30%', { exact: true }).waitFor();
  // The card must be back before each refresh, so that one round of loading is over when the next
  // begins.
  await button(page, '현금흐름 기준액 설정').waitFor();
  await button(page, '새로고침').press('Enter');
  await page.getByText('65%', { exact: true }).waitFor();
  await button(page, '현금흐름 기준액 설정').waitFor();
  await button(page, '새로고침').press('Enter');
  await page.getByRole('progressbar', { name: '홈택스' }).waitFor({ state: 'detached' });
  // One call for the opening and one for each of the two refreshes.
  expect(await standin.calls(cafe('/stats/today-cash-withdrawal-plan'))).toHaveLength(3);
});

test('linked wages show among the withdrawals, and the offer then leads to the demo', async () => {
  const page = await openTourScene('costHome');
  await button(page, /급여 데이터 연동하기/).click();
  await page.getByRole('checkbox', { name: '한빛카페', checked: false }).click();
  await exactButton(page, '확인').click();
  await expectScenes(page, ...home);
  expect(await postedTo('/payroll/web/v2/expenses/102/authorize')).toEqual([{ kelvoStoreIds: [101] }]);
  await button(page, /^급여.*한빛카페/).click();
  await expectScenes(page, ...home, 'processDetail');
  await button(page, /^(뒤로|닫기)$/).click();
  await expectScenes(page, ...home);
  // With the wages linked, the same button no longer opens the choice of stores but a web page.
  await button(page, /급여 데이터 연동하기/).click();
  await expectScenes(page, ...home, 'web');
});

test('of two homes only the higher answers the host, also from under another scene', async () => {
  const page = await openTourScene('costHome');
  // Going to the papers and then to the home puts a second home above the first, which stays open
  // beneath.
  for (const name of ['서류작성', '홈']) await page.getByRole('tab', { name, exact: true }).click();
  await button(page, /폐업사업자 확인필요/).click();
  const open = [...home, 'costWriteDocuments', 'costHome', 'closedBusinessConfirm'];
  await expectScenes(page, ...open);
  await page.evaluate(() => window.host.emit('costRegisterList', { kindType: 0, financeId: 1 }));
  // If both homes had answered, the list would be open twice.
  await expectScenes(page, ...open, 'registerList');
});
