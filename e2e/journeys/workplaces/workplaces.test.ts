/** How an owner finds, opens, adds and joins workplaces. */
import {
  answerAlert,
  button,
  expectScenes,
  holdCall,
  launch,
  loseAnswer,
  noNetwork,
  prepareJourneys,
  refusal,
  standin,
  stored,
  waiting,
} from '../../app';

prepareJourneys();

const listPath = '/api/v3/store/owner/newlist';

test('the list tells companies apart, finds workplaces by name or number, and shows cards or rows', async () => {
  const page = await launch();
  const headers = page.getByRole('heading');
  await headers.getByText('기타사업장').waitFor();
  // Companies carry their registration number in the heading, while the last group has none. The
  // texts are read without waiting, so a heading must have been awaited before.
  expect(await headers.allTextContents()).toEqual([
    '다온마트 본점(220-81-00012)',
    '한빛카페(123-45-67890)',
    '기타사업장',
  ]);
  await button(page, '신규문의 : 99+ 다온마트 영업').waitFor();

  const search = page.getByRole('textbox', { name: /사업장 검색/ });
  await search.fill('67890');
  // Waiting for the other group to vanish makes sure that the filter has worked before the
  // headings are read. The digits 67890 match only the end of a company number, and all three
  // modules of that company stay.
  await headers.getByText('기타사업장').waitFor({ state: 'detached' });
  expect(await headers.allTextContents()).toEqual(['한빛카페(123-45-67890)']);
  expect(await button(page, /한빛카페/).count()).toBe(3);
  await search.fill('푸른');
  await headers.getByText('기타사업장').waitFor();
  expect(await headers.allTextContents()).toEqual(['기타사업장']);

  await button(page, '목록으로 보기').click();
  // As rows, each button reads as the name followed directly by its module.
  expect(await button(page, /푸른/).allTextContents()).toEqual(['푸른꽃집인사/급여', '푸른콜센터영업관리']);
  await search.fill('없는 곳');
  await page.getByText('결과 없음').waitFor();
  await search.fill('');
  await button(page, /^다온마트 영업/).waitFor();
});

test('a list that does not load says why and loads at the next try', async () => {
  const refusal = { success: false, return_code: 1999, return_message: '점검 중입니다.' };
  // The list is requested during launch, so this failure has to be arranged before it.
  await standin.reply({ method: 'GET', path: listPath, drop: true });
  const page = await launch();
  const failure = page.getByText('연결이 끊어졌습니다. 다시 시도해주세요.');
  // The button is looked up next to the failure text, through its parent element, so that a button
  // of the same name elsewhere does not matter.
  const tryAgain = () => failure.locator('..').getByRole('button', { name: '다시 확인' }).click();

  await answerAlert(page, noNetwork);
  await standin.reply({ method: 'GET', path: listPath, body: refusal });
  await tryAgain();
  await answerAlert(page, refusal.return_message);
  // Both answers claim success, but the first has no list and the second a group with nothing but
  // its id. Each must count as a failure and not as an owner without workplaces.
  for (const body of [{ success: true }, { success: true, store_module_list: [{ store_group_id: 12 }] }]) {
    await standin.reply({ method: 'GET', path: listPath, body });
    await tryAgain();
    await failure.waitFor();
  }

  // The held call keeps the loading state in place long enough to see it: the veil is up and the
  // old failure text is gone.
  const goOn = await holdCall(page, listPath);
  await tryAgain();
  await waiting(page).waitFor();
  expect(await failure.count()).toBe(0);
  goOn();
  await button(page, /^신규문의 : 3 한빛카페/).waitFor();
  await expectScenes(page, 'mainStoreList');
});

test('each workplace opens the home of its module, which finds there which one it is', async () => {
  const page = await launch();
  // Opens a workplace with a double press, which must stack its home only once, then compares the
  // values left in the store and returns to the list for the next call. Keys and values of the
  // same object have the same order, so the stored values line up with the expected ones.
  const enter = async (name: string | RegExp, home: string, left: Record<string, string>) => {
    await button(page, name).dblclick();
    await expectScenes(page, 'mainStoreList', home);
    expect(await stored(page, ...Object.keys(left))).toEqual(Object.values(left));
    // The veil takes the back key for itself.
    await waiting(page).first().waitFor({ state: 'detached' });
    await page.goBack();
    await expectScenes(page, 'mainStoreList');
  };
  await enter(/한빛카페 인사/, 'dashboard', { store_id: '101', store_name: '한빛카페', serviceType: '0' });
  await enter('한빛카페 재무', 'costHome', { store_id: '102', store_name: '한빛카페 재무', storeGroupId: '12' });
  const sales = {
    store_id: '203',
    store_name: '다온마트 영업',
    storeGroupId: '7',
    salesAffiliatedStoreList: '201,202,203',
  };
  await enter('다온마트 영업', 'salesHome', sales);
  // A workplace outside any company leaves the string 'null' as its group, and the list of
  // affiliated workplaces holds just itself.
  await enter('푸른콜센터', 'salesHome', { store_id: '302', storeGroupId: 'null', salesAffiliatedStoreList: '302' });

  const affiliated = { method: 'GET', path: '/v1/sales/sales-stores/*/integration/stores' };
  // The sales module needs its affiliated workplaces before it opens. If that call fails, the
  // alert appears, and the next press has to leave the same values as before.
  await standin.reply({ ...affiliated, drop: true });
  await button(page, '다온마트 영업').click();
  await answerAlert(page, noNetwork);
  await enter('다온마트 영업', 'salesHome', sales);
});

test('a module that its company does not use yet is created once, though the answer gets lost', async () => {
  const path = '/api/v3/store/SALES';
  const refusal = { success: false, return_code: 1999, return_message: '더 만들 수 없습니다.' };
  await standin.reply({ method: 'POST', path, body: refusal });
  const page = await launch();
  const sales = button(page, '한빛카페 영업관리');
  await sales.dblclick();
  await answerAlert(page, refusal.return_message);
  await expectScenes(page, 'mainStoreList');

  // Success without the data of a new workplace is no usable answer, so the page must report an
  // error and stay where it is.
  await standin.reply({ method: 'POST', path, body: { success: true } });
  await sales.dblclick();
  await answerAlert(page, '잘못된 시도입니다.');
  await loseAnswer(page, path);
  await sales.dblclick();
  await answerAlert(page, noNetwork);
  // Three double presses made three requests: one refused, one answered without data, one whose
  // answer was lost.
  expect(await standin.calls(path)).toHaveLength(3);

  // The module exists on the server since the lost answer. This press has to open it without a
  // fourth request, which the unchanged count further down confirms.
  await sales.dblclick();
  await expectScenes(page, 'mainStoreList', 'salesHome');
  const created = await stored(page, 'store_id', 'store_name', 'storeGroupId');
  expect(created).toEqual([expect.stringMatching(/^9\d+$/), '한빛카페', '12']);

  await page.goBack();
  await sales.click();
  await expectScenes(page, 'mainStoreList', 'salesHome');
  expect(await stored(page, 'store_id', 'store_name', 'storeGroupId')).toEqual(created);
  expect(await standin.calls(path)).toHaveLength(3);
  await page.goBack();
  await expectScenes(page, 'mainStoreList');
  // The list shows the module once, in place of the offer to create it and not beside it.
  expect(await sales.count()).toBe(1);
});

test('a newcomer is led to the form for a first company, and gets one whatever happens on the way', async () => {
  const path = '/payroll/api/v1/kelvo/companys/stores';
  // This user has no workplaces, so the form lies on top of the list right after launch. Closing
  // it leaves the empty list, from which the form can be reached again.
  const page = await launch({ user: '1003' });
  await expectScenes(page, 'mainStoreList', 'addMainStore');
  await button(page, '닫기').click();
  await page.getByText('등록된 사업장이 없습니다').waitFor();
  await expectScenes(page, 'mainStoreList');

  await button(page, '사업장 추가하기').click();
  const create = button(page, '생성하기');
  const number = page.getByRole('textbox', { name: '사업자등록번호를 입력해주세요.' });
  // The checks come one at a time: the number is asked for first, and the name only once the
  // number is there.
  await create.click();
  await answerAlert(page, '사업자 등록번호를 넣어주세요');
  // Only digits are typed and the field adds the hyphens: 1234567890 becomes 123-45-67890.
  await number.pressSequentially('1234567890');
  expect(await number.inputValue()).toBe('123-45-67890');
  await create.click();
  await answerAlert(page, '사업장명을 넣어주세요');
  await page.getByRole('textbox', { name: /상호와 같게/ }).fill('새봄식당');
  await standin.reply({ method: 'POST', path, body: refusal });
  await create.click();
  await answerAlert(page, '거절');

  await number.fill('3012345678');
  await loseAnswer(page, path);
  await create.dblclick();
  await answerAlert(page, noNetwork);
  // The list is made to fail as well, so that the created company cannot show at once. The page
  // must still leave the form, and the retry there brings the company up.
  await standin.reply({ method: 'GET', path: listPath, drop: true });
  await create.dblclick();
  await expectScenes(page, 'mainStoreList');
  await answerAlert(page, noNetwork);
  await button(page, '다시 확인').click();
  await page.getByRole('heading', { name: '새봄식당(301-23-45678)' }).waitFor();
  expect(await button(page, /새봄식당/).allTextContents()).toEqual([
    '새봄식당인사/급여',
    '새봄식당재무/회계',
    '새봄식당영업관리',
  ]);
  // One call was refused and one lost its answer. The third attempt finished without sending the
  // company again.
  expect(await standin.calls(path)).toHaveLength(2);
});

test('modules added to a company go on where they failed', async () => {
  await standin.reply({ method: 'GET', path: '/api/v3/store/groups', drop: true });
  const page = await launch();
  const picker = page.getByRole('dialog', { name: '메뉴 선택' });
  const company = picker.getByText('한빛카페(123-45-67890)');
  await button(page, '사업장 추가하기').click();
  await answerAlert(page, noNetwork);
  await button(page, '신규').click();
  await picker.waitFor();
  // The companies could not be loaded for this form, so the picker opens without them. The count
  // does not wait, which is why the picker is awaited first.
  expect(await company.count()).toBe(0);
  await picker.getByRole('button', { name: '취소' }).click();
  await button(page, '닫기').click();

  // Opening the form anew loads the companies again, and now the picker offers the one needed.
  await button(page, '사업장 추가하기').click();
  await button(page, '신규').click();
  await company.click();
  await picker.getByRole('button', { name: '확인' }).click();
  // Only two modules are ticked, yet 인사/급여 is among the results at the end: it comes without a
  // press here.
  for (const kind of ['재무/회계', '영업관리']) await page.getByRole('checkbox', { name: kind }).click();
  await page.getByRole('textbox', { name: /상호와 같게/ }).fill('한빛 2호점');

  // The first press stops at the accounting module, the second at the lost answer for sales, and
  // the third completes the rest. Each module appears once afterwards, so nothing already made was
  // made again.
  await standin.reply({ method: 'POST', path: '/api/v3/store/EXPENSE', status: 500 });
  await loseAnswer(page, '/api/v3/store/SALES');
  const create = button(page, '생성하기');
  await create.dblclick();
  await answerAlert(page, '잘못된 시도입니다. (500)');
  await create.dblclick();
  await answerAlert(page, noNetwork);
  await create.dblclick();
  await expectScenes(page, 'mainStoreList');

  const added = button(page, /한빛 2호점/);
  await added.getByText('영업관리').waitFor();
  expect(await added.allTextContents()).toEqual(['한빛 2호점인사/급여', '한빛 2호점재무/회계', '한빛 2호점영업관리']);
});

test('old rows do not stay when neither a new workplace nor the list was answered', async () => {
  const page = await launch();
  await button(page, /온누리상사 재무/).click();
  await page.getByRole('textbox', { name: '초대코드를 입력하세요' }).fill('KELVO1');
  // The server accepts the code, but the page never hears of it. With the list failing too, the
  // page cannot know the present state and has to offer a retry instead of rows that still ask for
  // the code.
  await loseAnswer(page, '/api/v3/stores/303/invitation/validate');
  await button(page, '다음').click();
  await answerAlert(page, noNetwork);
  await standin.reply({ method: 'GET', path: listPath, drop: true });
  await button(page, '닫기').click();
  await answerAlert(page, noNetwork);
  await button(page, '다시 확인').click();
  // The row is awaited first, because the count after it does not wait and would also be zero on
  // an empty page.
  await button(page, /온누리상사 재무/).waitFor();
  expect(await page.getByText('초대코드 입력필요').count()).toBe(0);
});

test('a code whose acceptance was not heard of is not sent again', async () => {
  const path = '/api/v3/stores/303/invitation/validate';
  const page = await launch();
  await button(page, /온누리상사 재무/).click();
  await page.getByRole('textbox', { name: '초대코드를 입력하세요' }).fill('KELVO1');
  await loseAnswer(page, path);
  await button(page, '다음').click();
  await answerAlert(page, noNetwork);
  // The code was accepted although the answer was lost. The second press must notice this and go
  // to the list; the single recorded call proves that the code was not sent twice.
  await button(page, '다음').click();
  await expectScenes(page, 'mainStoreList');
  await button(page, /온누리상사 재무/)
    .getByText('초대코드 입력필요')
    .waitFor({ state: 'detached' });
  expect(await standin.calls(path)).toHaveLength(1);
});

test('an invited owner joins with the code', async () => {
  const path = '/api/v3/stores/303/invitation/validate';
  const page = await launch();
  const invited = button(page, /온누리상사 재무/);
  await invited.getByText('초대코드 입력필요').waitFor();
  await invited.click();
  await expectScenes(page, 'mainStoreList', 'inviteExpense');

  const code = page.getByRole('textbox', { name: '초대코드를 입력하세요' });
  const next = button(page, '다음');
  await code.fill('KELVO2');
  await next.click();
  await answerAlert(page, '초대코드');
  // A refused code stays in the field, so the owner can correct it instead of typing it again.
  expect(await code.inputValue()).toBe('KELVO2');
  await code.fill('KELVO1');
  // This request is dropped before it takes effect, unlike a lost answer, so the same code has to
  // be sent once more.
  await standin.reply({ method: 'POST', path, drop: true });
  await next.click();
  await answerAlert(page, noNetwork);
  const goOn = await holdCall(page, path);
  await next.click();
  await waiting(page).waitFor();
  // The veil covers the button, and a normal click would wait for it to go. The forced click and
  // the back key both fall into the held call and must do nothing.
  await next.click({ force: true });
  await page.goBack();
  goOn();
  await expectScenes(page, 'mainStoreList');
  // One refused code, one dropped request and one accepted: the forced click added no fourth.
  expect((await standin.calls(path)).map(({ body }) => body?.invitationCode)).toEqual(['KELVO2', 'KELVO1', 'KELVO1']);

  await invited.getByText('초대코드 입력필요').waitFor({ state: 'detached' });
  // The same button led to the invitation before. Once the mark is gone it has to open the
  // module's home.
  await invited.click();
  await expectScenes(page, 'mainStoreList', 'costHome');
});
