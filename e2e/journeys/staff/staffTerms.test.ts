/** How somebody is hired: terms of employment, the labour contract and its signature, and the insurance report. */
import {
  answerAlert,
  bodiesOf,
  button,
  expectScenes,
  field,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  pressButton,
  standin,
  tab,
} from '../../app';
import { contractQuestion, drawSignature, previewContract, scheduleMondays, signBy } from '../../steps/hiring';

prepareJourneys();

const staffPath = '/api/v3/owner/manageStaff';
const contractPath = '/api/v3/store/101/contract';
const home = ['mainStoreList', 'dashboard'];

test('an applicant is approved, gets terms and schedules, and is employed with a signed contract', async () => {
  // The name is set here, so the patterns below can rely on it wherever the person turns up.
  await standin.change({ people: { 2011: { last_name: '남', first_name: '여울' } } });
  const page = await openTourScene('notifyJoiningStaffOnGoing');
  // The button's name may hold the person and the word for approval in either order.
  await button(page, /승인.*남여울|남여울.*승인/).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await button(page, /남여울.*설정/).click();

  await field(page, '직급').fill('바리스타');
  await scheduleMondays(page, '남여울');
  // Monday from 09:00 to 18:00 is nine hours. Eight hours of work bring two breaks of 30 minutes,
  // which leaves 8. A month has about 4.345 weeks, and 8 times that is 34.8, shown as 35.
  await page.getByText('일 소정근로시간 : 8시간(사업장 정책상, 4시간에 30분 휴식)').waitFor();
  await page.getByText('= 월 소정근로시간 : 35시간').waitFor();
  await tab(page, '기간제').click();
  await field(page, '계약기간 개월 수').fill('6');
  await tab(page, '시급').click();
  await field(page, '시급').fill('11000');
  await page.getByText('최저임금: 시급 10,320원').waitFor();
  await previewContract(page);

  const contract = page.frameLocator('iframe[title="근로계약서"]');
  // The contract is a document of its own inside a frame and has to repeat the terms just entered.
  // The company name contains an ampersand, which must arrive as a plain character.
  for (const text of ['한빛 & 컴퍼니', '남여울', '6개월간', '시급 11,000원', '1주 소정근로시간: 8시간'])
    await contract.getByText(text).first().waitFor();
  expect(await button(page, '서명하기').isDisabled()).toBe(true);
  await signBy(page, '서명');
  // Pressed once with an empty pad. The check after the drawing finds no contract sent, so
  // finishing without a signature does nothing.
  await pressButton(page, '완료');
  await drawSignature(page);
  expect(await bodiesOf(contractPath)).toEqual([]);
  await pressButton(page, '완료');

  await expectScenes(page, ...home, 'notifyJoiningStaffOnGoing');
  // The page has to be upright again before the list is used.
  await page.waitForFunction(() => innerWidth < innerHeight);
  await page.getByText('남여울').filter({ visible: true }).waitFor({ state: 'detached' });
  await tab(page, '재직중').click();
  await button(page, /남여울.*바리스타/).waitFor();
  // A week day of 1 stands for the Monday chosen above. This service gets the person's number as
  // text, while the contract below carries it as a number.
  expect(await bodiesOf('/v1/schedule/101/contract')).toMatchObject([
    { schedule_user_id: '2011', schedule_request: [{ repeat_day_of_week: 1, start_time: '09:00', end_time: '18:00' }] },
  ]);
  expect(await bodiesOf(contractPath)).toMatchObject([
    { contractBySeal: false, contract_user_id: 2011, signature_img: expect.stringMatching(/^data:image\/png;base64,/) },
  ]);
});

test('after lost answers a pattern stands in the schedules once, and one contract is signed', async () => {
  await standin.change({ people: { 2003: { last_name: '남', first_name: '여울' } } });
  const page = await openTourScene('staffInfoEdit');
  // The existing pattern goes first, so the Monday is the only one to be sent.
  await pressButton(page, '월 / 수 / 금 일정 삭제');
  await scheduleMondays(page, '남여울');
  // The schedule is stored although the page hears of no answer. Going on to the preview must not
  // store it again, and the single body at the end proves that.
  await loseAnswer(page, '/v1/schedule/101/contract');
  await pressButton(page, '수정하기');
  await answerAlert(page, noNetwork);
  await previewContract(page);
  // The contract, too, arrives while its answer is lost. Signing again with the seal has to
  // recognise this and lead home without a second contract.
  await loseAnswer(page, contractPath);
  await signBy(page, '도장');
  await answerAlert(page, noNetwork);
  await signBy(page, '도장');
  await expectScenes(page, ...home);
  expect(await bodiesOf('/v1/schedule/101/contract')).toHaveLength(1);
  expect(await bodiesOf(contractPath)).toHaveLength(1);
});

test('a contract whose confirmation failed is not posted again, not from the pad either', async () => {
  const page = await openTourScene('staffInfoEdit');
  await previewContract(page);
  // With `times: 0` the drop is not used up by one call, so the confirmation fails for the seal
  // and again for the pad.
  await standin.reply({ method: 'POST', path: `${staffPath}/confirmSalary`, drop: true, times: 0 });
  await signBy(page, '도장');
  await answerAlert(page, noNetwork);
  const sealed = await bodiesOf(contractPath);
  // Compared with `toEqual`, so a contract by seal has exactly these fields and carries no
  // `signature_img`.
  expect(sealed).toEqual([
    {
      salary_id: expect.any(Number),
      contractBySeal: true,
      contract_company_name: '한빛 & 컴퍼니',
      contract_company_owner_name: '김가온',
      store_id: '101',
      contract_user_id: 2003,
      create_user_id: '1001',
    },
  ]);
  await signBy(page, '서명');
  await drawSignature(page);
  await pressButton(page, '완료');
  await answerAlert(page, noNetwork);
  // The second attempt took the other way of signing, and still the list of contracts is the one
  // recorded before it.
  expect(await bodiesOf(contractPath)).toEqual(sealed);
});

test('changed terms are there when the editor is opened again', async () => {
  const page = await openTourScene('staffInfoEdit');
  await page.getByRole('checkbox', { name: '수습기간 적용' }).click();
  // Probation is switched on without a number of months, and the save must be refused before
  // anything else is asked.
  await pressButton(page, '수정하기');
  await answerAlert(page, '수습기간 개월 수가 0보다 커야 됩니다.');
  await field(page, '수습기간 개월 수').fill('2.5');
  await tab(page, '일급').click();
  await field(page, '일급').fill('95000');
  await button(page, /^\d+년 \d+월 \d+일/).click();
  // The arrow key moves the first wheel of the picker by one step, so the start of the contract
  // differs from the day it had.
  await page.getByRole('slider').first().press('ArrowDown');
  await pressButton(page, '확인');
  // The button's text is read only after the picker has gone, so that it shows the confirmed date.
  await page.getByRole('slider').first().waitFor({ state: 'detached' });
  const begin = (await button(page, /^\d+년 \d+월 \d+일/).textContent())!;
  await pressButton(page, '수정하기');
  await answerAlert(page, contractQuestion, '아니오');
  await expectScenes(page, ...home);

  // A newly opened editor has to fetch its values, so nothing left over from the first one can
  // satisfy the checks below. The daily minimum of 82,560 is eight hours at 10,320.
  await page.evaluate(() => window.host.open('staffInfoEdit', { store_id: 101, user_info: { user_id: 2003 } }));
  await page.getByText('최저임금: 일급 82,560원').waitFor();
  expect(await field(page, '일급').inputValue()).toBe('95,000 원');
  // The 2.5 months entered come back as 2: the fraction is dropped.
  expect(await field(page, '수습기간 개월 수').inputValue()).toBe('2');
  await button(page, begin).waitFor();
  // Moving the start of the contract must not move the joining date with it, so the year of the
  // new start may not occur there.
  expect(await bodiesOf(`${staffPath}/update-salary`)).toMatchObject([
    { join_date: expect.not.stringContaining(begin.slice(0, 4)) },
  ]);

  await pressButton(page, '월 / 수 / 금 일정 삭제');
  await pressButton(page, '수정하기');
  await answerAlert(page, '일정을 넣어주세요');
});

test('typing keeps the caret, and draws little but its own field again', async () => {
  const page = await openTourScene('staffInfoEdit');
  // React hands an element new properties whenever the component around it has drawn it again.
  const noteElements = () =>
    page.evaluateHandle(() => {
      // React keeps an element's current properties on the element itself, under a key with a
      // changing ending, so the key is searched for by its constant part.
      const propertiesOf = (element: Element) =>
        Object.entries(element).find((entry) => entry[0].includes('reactProps'))?.[1];
      // Scenes lying underneath are inert and would only dilute the share, so they are left out.
      const elements = Array.from(document.querySelectorAll('#root *')).filter((one) => !one.closest('[inert]'));
      const before = elements.map(propertiesOf);
      // The function stays in the page behind a handle and keeps the elements and their earlier
      // properties. Called after the typing, it gives the share of elements that got new ones.
      return () => elements.filter((one, index) => propertiesOf(one) !== before[index]).length / elements.length;
    });
  const typeInside = async (name: string, keys: string) => {
    const input = field(page, name);
    await input.click();
    // The caret is put behind the first character. If a redraw threw it to the end, the second
    // letter would land there and not beside the first.
    await input.press('Control+Home');
    await input.press('ArrowRight');
    const redrawn = await noteElements();
    await input.pressSequentially(keys);
    const share = await redrawn.evaluate((count) => count());
    // A share of zero would mean that the measurement sees nothing, so the lower bound guards the
    // upper one.
    expect(share).toBeGreaterThan(0);
    expect(share).toBeLessThan(0.25);
    return input.inputValue();
  };
  expect(await typeInside('소속', 'ab')).toBe('매ab장');
  // From 10,500 the keys 2 and 3 make 120,500 and then 1,230,500. The second key adds a separator
  // in front of the caret, which has to keep its place among the digits all the same.
  expect(await typeInside('시급', '23')).toBe('1,230,500 원');
  // The clause already quotes the wage typed a moment before, so text that follows from the terms
  // is kept up to date and can still be edited.
  expect(await typeInside('기타조항', 'ab')).toMatch(/^1ab\. 기본급은 시급 1230500원/);

  await pressButton(page, '수정하기');
  await answerAlert(page, contractQuestion, '네');
  const company = page.getByPlaceholder('회사명를 입력하세요');
  await company.fill('한빛');
  await company.press('ArrowLeft');
  await company.pressSequentially('ab');
  await pressButton(page, '근로계약서 생성(PDF)하기');
  await answerAlert(page, '회사이름과 대표자명을 작성했는지');
  // Closing the dialog must not lose the company name: the text typed in its middle is expected
  // when the dialog opens again.
  await page.getByRole('dialog').getByRole('button', { name: '닫기' }).click();
  await company.waitFor({ state: 'detached' });
  await pressButton(page, '수정하기');
  await answerAlert(page, contractQuestion, '네');
  expect(await company.inputValue()).toBe('한ab빛');
});

test('a contract that did not load is asked for again, and runs no scripts', async () => {
  // If the script ran, the paragraph would read "ran" and the last check would fail.
  const data = '<p>계약</p><script>document.querySelector("p").textContent = "ran"</script>';
  await standin.reply({ method: 'GET', path: `${contractPath}/preview-string`, body: { success: true, data } });
  const page = await openTourScene('staffInfoEdit');
  // Set after the good reply and used before it: the first preview is dropped, and the repeated
  // request gets the contract.
  await standin.reply({ method: 'GET', path: `${contractPath}/preview-string`, drop: true });
  await previewContract(page);
  await answerAlert(page, noNetwork);
  await pressButton(page, '다시 확인하기');
  expect(await page.frameLocator('iframe[title="근로계약서"]').locator('p').textContent()).toBe('계약');
});

test('a refused insurance report keeps its signature for the next try', async () => {
  const path = '/api/v3/report/major-insurance/qualification';
  const page = await openTourScene('insuranceSignature');
  // The call itself succeeds and the failure is stated only inside the data, so the page has to
  // look at this status and show its message.
  const data = { status: 'FAIL', errorCode: 5003, message: '수신처가 통화 중입니다.' };
  await standin.reply({ method: 'POST', path, body: { success: true, data } });
  await drawSignature(page);
  await pressButton(page, '완료');
  await answerAlert(page, data.message);
  // Pressed again without drawing. Two equal bodies show that the signature and the rest of the
  // report were sent unchanged.
  await pressButton(page, '완료');
  await answerAlert(page, '펙스 전송 성공하였습니다.');
  const [first, ...others] = await bodiesOf(path);
  expect(others).toEqual([first]);
  expect(first).toMatchObject({ requestStoreId: '101', targetUserId: 2002, weeklyWorkTime: '38' });
});
