import type { Page } from 'playwright-core';
import { samplePicture } from '../../../standin/host/phone/pictures';
import { answerAlert, bodiesOf, expectScenes, loseAnswer, noNetwork, openTourScene, prepareJourneys } from '../../app';
import { fill, inFront, shown } from '../../onTop';
import { contact, fillCompany, pickAddress } from '../../steps/partners';

prepareJourneys();

const home = ['mainStoreList', 'costHome'];
const books = '/v1/expense/stores/102';
const withPicture = { phone: { picture: samplePicture } };

/** In the scene and on the tab that can be reached: those behind have the same buttons. */
const find = (page: Page, role: Parameters<Page['getByRole']>[0], name: string | RegExp) =>
  page.getByRole(role, { name }).and(inFront(page)).first();
const press = (page: Page, name: string | RegExp) => find(page, 'button', name).click();
const field = (page: Page, name: string | RegExp) => find(page, 'textbox', name);
const see = (page: Page, text: string) => shown(page, text).waitFor();

const sent = (method: string, path: string) => bodiesOf(books + path, method);

test('a client and a product are added from the middle of an invoice, which goes on with them', async () => {
  const page = await openTourScene('taxBillSecondProcess');
  const wizard = [...home, 'costWriteDocuments', 'taxBillSecondProcess'];
  // No client matches this name yet, which brings the offer to register a new one.
  await field(page, '거래처 검색').fill('별빛');
  await press(page, '거래처를 신규로 등록해주세요.');
  await press(page, '직접 입력하기');
  await fillCompany(page);
  // Two quick presses, for which one POST is expected below.
  await find(page, 'button', '다음').dblclick();
  await fill(page, contact);
  await press(page, '다음');
  await press(page, '저장하기');
  await expectScenes(page, ...wizard);
  expect(await sent('POST', '/companies')).toHaveLength(1);

  await find(page, 'radio', /별빛상회.*윤담당/).click();
  await press(page, '다음');
  // Ticked before the new product exists. The tick must outlast the trip to the product form,
  // since the last PATCH holds both ids, 1 and 24.
  await find(page, 'checkbox', '콜드브루 원액').click();
  await press(page, '상품/품목을 신규로 등록해주세요.');
  await press(page, '엑셀 일괄업로드');
  await press(page, '직접 입력하기');
  await fill(page, { '상품/품목 명': '별사탕', '단위/규격': '봉', 단가: '1500' });
  await press(page, '저장하기');
  await expectScenes(page, ...wizard, 'taxBillThirdProcess');
  await find(page, 'checkbox', /별사탕.*1,500원/).click();
  await press(page, '다음');
  await field(page, '별사탕 수량').waitFor();
  // Each of these two steps of the invoice sends just its own part: first the client, then the
  // products.
  expect(await sent('PATCH', '/documents/1')).toEqual([{ contractorId: 25 }, { productIds: [1, 24] }]);
});

test('a client is read from its certificate, and lost answers make no second client or contact', async () => {
  const page = await openTourScene('clientDirectInput:upload', withPicture);
  await press(page, '사업자등록증 사진 올리기');
  await see(page, '555-87-00321');
  // The certificate leaves the address to be picked by hand, and the form cannot go on before
  // that.
  expect(await find(page, 'button', '다음').isDisabled()).toBe(true);
  await find(page, 'radio', '직접입력').click();
  await pickAddress(page);
  // The client is made although its answer is lost. The second press has to keep to that client
  // and still bring the changed field along, as the single POST and the later look at 과자 show.
  await loseAnswer(page, '/companies');
  await press(page, '다음');
  await answerAlert(page, noNetwork);
  await field(page, '종목').fill('과자');
  await press(page, '다음');

  await fill(page, { ...contact, '#2의 부서명': '회계팀' });
  // Two contacts are to be made and one answer is lost. Two POSTs in total mean that the retry
  // repeats neither, yet the new name of the first must still arrive.
  await loseAnswer(page, '/managers');
  await press(page, '다음');
  await answerAlert(page, noNetwork);
  await field(page, '#1의 이름').fill('윤과장');
  await press(page, '다음');

  await find(page, 'checkbox', '신용카드').click();
  await find(page, 'checkbox', 'CMS').click();
  // Typed key by key, because a comma ends a name: two names come of it, and removing the first
  // leaves 식품 alone.
  await field(page, '입금자명').pressSequentially('푸른,식품,');
  await press(page, '푸른 삭제');
  await find(page, 'combobox', '은행').click();
  await page.getByRole('radio', { name: '국민은행' }).click();
  await press(page, '저장하기');
  await expectScenes(page, ...home, 'costClient');
  expect(await sent('POST', '/companies')).toHaveLength(1);
  expect(await sent('POST', '/companies/25/managers')).toHaveLength(2);
  expect((await sent('PATCH', '/companies/25')).at(-1)).toEqual({
    billingType: 6,
    bankCode: '0004',
    accountNum: '',
    depositorNames: ['식품'],
    memo: '',
  });

  await press(page, '주식회사 푸른식품');
  await see(page, '과자');
  await find(page, 'tab', '담당자 정보').click();
  await see(page, '윤과장');
  await see(page, '회계팀');
});

test('leaving the second step ends the whole flow, and the list has the client', async () => {
  const page = await openTourScene('clientDirectInput');
  await fillCompany(page);
  await press(page, '다음');
  await field(page, '#1의 이름').waitFor();
  // The client was stored on the way to this step, so going back leads to the list and not to a
  // form that could make it again.
  await page.goBack();
  await expectScenes(page, ...home, 'costClient');
  await see(page, '별빛상회');
});

test('the list has a client whose answer was lost, and no longer one whose removal was not answered', async () => {
  const page = await openTourScene('clientDirectInput');
  await fillCompany(page);
  await loseAnswer(page, '/companies');
  await press(page, '다음');
  await answerAlert(page, noNetwork);
  // The lost answer kept the flow on its first step, so going back passes the choice of ways
  // before the list. The list must nevertheless have the client that was made.
  await page.goBack();
  await expectScenes(page, ...home, 'costClient', 'addClientWayList');
  await page.goBack();
  await expectScenes(page, ...home, 'costClient');
  await press(page, /^별빛상회/);
  // Set up right before the removal, which is carried out although the app is told of a network
  // failure.
  await loseAnswer(page, '/companies/25');
  await press(page, '삭제');
  await answerAlert(page, '거래처 정보를 제거 하시겠습니까?');
  await answerAlert(page, noNetwork);
  await page.goBack();
  await expectScenes(page, ...home, 'costClient');
  // Hidden rows count too, so a row that is merely out of sight would fail this.
  await page.getByRole('button', { name: /^별빛상회/, includeHidden: true }).waitFor({ state: 'detached' });
});

test('a client from the last page is looked at, edited and removed', async () => {
  const page = await openTourScene('costClient');
  const oldest = page.getByRole('button', { name: /^새솔유통/ });
  // Wheel turns go to what lies under the pointer, so it is put over the list first.
  await page.mouse.move(195, 500);
  // Turns the wheel until the row has been loaded. The loop has no bound of its own and ends with
  // the time limit of 60 seconds given to this test.
  while ((await oldest.count()) === 0) await page.mouse.wheel(0, 600);
  await oldest.click();
  const month = find(page, 'button', /^\d+월, 매출/);
  await month.click();
  // The label starts with the month, up to its first comma: from "3월, 매출" the text looked for
  // becomes "3월 영업이익".
  await see(page, `${(await month.getAttribute('aria-label'))?.split(',')[0]} 영업이익`);

  await press(page, '회사정보 수정');
  const number = field(page, '사업자등록번호');
  // Keys are lost on a form that still loads its banks.
  await number.click();
  // Two digits are deleted at the start and 1 and 2 typed in their place, with the third digit, 5,
  // left alone: 125-81-00001. The caret must not jump while the hyphens are set anew.
  await number.press('Home');
  await page.keyboard.press('Delete');
  await page.keyboard.press('Delete');
  await page.keyboard.type('12');
  expect(await number.inputValue()).toBe('125-81-00001');
  await find(page, 'tab', '결제정보').click();
  await field(page, '3. 메모').fill('선불');
  await press(page, '다음');
  await see(page, '선불');
  await see(page, '은행입금/신용카드');
  // Its row follows, on the last page where it was found.
  await press(page, '닫기');
  await find(page, 'button', /^새솔유통.*125-81-00001.*선불/).click();

  await press(page, '삭제');
  await answerAlert(page, '거래처 정보를 제거 하시겠습니까?');
  await expectScenes(page, ...home, 'costClient');
  // The row was far down the list, so not seeing it there says little; the search for its name has
  // to come back empty.
  await field(page, '회사명으로 검색').fill('새솔유통');
  await see(page, '아직 생성된 거래처가 없습니다.');
}, 60_000);

test('a product with picture and plan is added once despite lost answers, then changed and removed', async () => {
  const page = await openTourScene('productDirectInput', withPicture);
  await fill(page, { '상품/품목 명': '월간 쿠키', '단위/규격': '상자', 단가: '26400' });
  await press(page, '상품/품목 사진 올리기');
  await press(page, '갤러리에서 가져오기');
  await page.getByText('대표이미지 1장').waitFor({ state: 'detached' });
  await find(page, 'tab', '정기결제').click();
  await field(page, '정기결제명').fill('쿠키 구독');
  await find(page, 'radio', '매월').click();
  await find(page, 'radio', '자동 종료').click();
  // An automatic end needs a number of payments before the form can be saved.
  expect(await find(page, 'button', '저장하기').isDisabled()).toBe(true);
  await field(page, '결제횟수').fill('6');
  // Saving takes two calls, the product and then its plan. The first press loses the answer to the
  // product, the second gets past that and loses the plan's, and the third completes the save with
  // one POST for each.
  for (const path of ['/products', '/recurring-plan']) {
    await loseAnswer(page, path);
    await press(page, '저장하기');
    await answerAlert(page, noNetwork);
  }
  await press(page, '저장하기');
  await expectScenes(page, ...home, 'costProduct');
  expect(await sent('POST', '/products')).toHaveLength(1);
  expect(await sent('POST', '/products/24/recurring-plan')).toHaveLength(1);

  await press(page, /월간 쿠키.*26,400원/);
  await find(page, 'tab', '기타정보').click();
  await press(page, '기타정보 수정');
  await field(page, '설명/메모').fill('냉장');
  await find(page, 'tab', '정기결제').click();
  await field(page, '결제횟수').fill('12');
  await press(page, '저장하기');
  await see(page, '12회 결제 후');
  // An image element exists even when its picture fails to load, in which case naturalWidth stays
  // 0.
  await page.waitForFunction(
    () => (document.querySelector<HTMLImageElement>('img[alt="월간 쿠키"]')?.naturalWidth ?? 0) > 0,
  );

  await press(page, '삭제');
  await answerAlert(page, '상품 정보를 제거 하시겠습니까?');
  await expectScenes(page, ...home, 'costProduct');
  await page.getByRole('button', { name: '월간 쿠키', includeHidden: true }).waitFor({ state: 'detached' });
});

test('a screen that one page does not fill still gets to the next', async () => {
  const page = await openTourScene('costProduct');
  // At this height the first page leaves room, so there is nothing to scroll; the turn of the
  // wheel has to be enough to load the next page.
  await page.setViewportSize({ width: 390, height: 1200 });
  const onSecondPage = page.getByRole('button', { name: /^머신 점검/ });
  expect(await onSecondPage.count()).toBe(0);
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 300);
  await onSecondPage.waitFor();
});

test('an empty list links the tax portal, and comes back to follow the sync', async () => {
  const page = await openTourScene('costClient:empty');
  await find(page, 'link', '홈택스 데이터를 동기화').click();
  await expectScenes(page, ...home, 'costClient', 'homeTaxAccountInterlock');
  // Scenes behind the front one are inert, so this leaves the inputs of the login: the first takes
  // the id and the last the password.
  const login = page.locator('input:not([inert] *)');
  await login.first().fill('daonmart');
  await login.last().fill('secret');
  await page.getByRole('button').and(page.locator(':not([inert] *)')).last().click();
  await expectScenes(page, ...home, 'costClient');
  await find(page, 'progressbar', '홈택스 정보를 불러오는중').waitFor();
});

test('products that could not be loaded again after one was added are said to be old', async () => {
  const page = await openTourScene('costProduct');
  await press(page, '+ 상품 추가하기');
  await fill(page, { '상품/품목 명': '별사탕', '단위/규격': '봉', 단가: '1500' });
  // Cuts off one request made after the form is saved, so the list is old though the product
  // exists. The limit of one lets the next check succeed.
  await page.route('**/setups/completion-rates*', (route) => route.abort(), { times: 1 });
  await press(page, '저장하기');
  await answerAlert(page, noNetwork);
  await press(page, '다시 확인하기');
  await see(page, '별사탕');
  expect(await find(page, 'button', '다시 확인하기').count()).toBe(0);
});
