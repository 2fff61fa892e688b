import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { cafeBooks } from '../../../standin/features/expense/seed/cafeBooks';
import {
  answerAlert,
  bodiesOf,
  button,
  expectScenes,
  holdCall,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
} from '../../app';
import { inFront, onTop } from '../../onTop';
import { choice, fromProductsToIssue, goOnTo, heading, invoicePage, next, showPreview } from '../../steps/documents';

prepareJourneys();

const menu = ['mainStoreList', 'costHome', 'costWriteDocuments'];
const documents = '/v1/expense/stores/102/documents';
const issued = '서류 발행이 완료 되었습니다.';

/**
 * The steps share button names such as '저장', so the exact name is narrowed further to what is in
 * front.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).and(inFront(page)).click();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name }).and(inFront(page));

/**
 * An empty path means the collection itself, where drafts are created. The method is needed
 * because the same address can take calls of several kinds.
 */
const sentTo = (path: string, method: string) => bodiesOf(documents + path, method);

/** Gives the id of the draft that the action begins. */
async function begin(page: Page, act: () => Promise<unknown>): Promise<number> {
  // The wait is set up before the action, or a quick answer could be missed. The first POST under
  // this address is taken, so the action must create the draft before it posts anything else
  // there.
  const reply = page.waitForResponse((one) => one.request().method() === 'POST' && one.url().includes(documents));
  await act();
  return ((await (await reply).json()) as { response: { documentId: number } }).response.documentId;
}

test('an invoice goes to the client and with the quantities that the screen showed, once', async () => {
  const page = await openTourScene('costWriteDocuments');
  const id = await begin(page, () => button(page, /^전자세금계산서/).dblclick());
  await heading(page, '세금계산서_발급형태');
  await goOnTo(page, '세금계산서_거래처 선택');

  await field(page, /거래처 검색/).fill('호텔');
  await choice(page, '가온호텔').click();
  // The chosen client is no longer among the results, so the way on is closed. Searching for it
  // again must show it still chosen, which opens the way without a new choice.
  await field(page, /거래처 검색/).fill('유통');
  await choice(page, '새솔유통').waitFor();
  expect(await next(page).isDisabled()).toBe(true);
  await field(page, /거래처 검색/).fill('가온');
  await page.getByRole('radio', { name: '가온호텔', checked: true }).waitFor();
  await goOnTo(page, '세금계산서_상품/품목 선택');

  await field(page, /상품검색/).fill('디카페인');
  await choice(page, /^디카페인 원두 가격/).click();
  await goOnTo(page, '세금계산서_상품/품목 수량선택');
  // Holding the answer makes the time between typing and saving visible: the way on must stay
  // closed until the new quantity has been taken in.
  const letGo = await holdCall(page, `/${id}/items`);
  await field(page, '디카페인 원두 수량').selectText();
  await page.keyboard.type('237');
  expect(await next(page).isDisabled()).toBe(true);
  letGo();
  await goOnTo(page, '전자세금계산서 발행');
  await field(page, '디카페인 원두 비고').fill('<script>급송</script>');
  await press(page, '미리보기');

  const text = await invoicePage(page).filter({ hasText: '가온호텔' }).innerText();
  // 237 at 41,000 make 9,717,000, and a tenth of that is the tax of 971,700. The tag in the remark
  // has to appear as plain text.
  expect(text).toMatch(/디카페인 원두\s+kg\s+237\s+41,000\s+9,717,000\s+971,700\s+<script>급송/);
  await button(page, '발행완료').dblclick();
  await page.getByText(issued).waitFor();
  await expectScenes(page, ...menu);
  expect(await sentTo('', 'POST')).toHaveLength(1);
  expect(await sentTo(`/${id}/publish`, 'POST')).toEqual([expect.objectContaining({ isRoutine: false })]);
});

test('a publish whose answer was lost is not sent again', async () => {
  const page = await openTourScene('taxBillSixthProcess');
  // The issue itself goes through and only its answer is lost. The second press must find that out
  // and end with the usual message, without a second POST.
  await loseAnswer(page, '/1/publish');
  await press(page, '발행완료');
  await answerAlert(page, noNetwork);
  await press(page, '발행완료');
  await page.getByText(issued).waitFor();
  expect(await sentTo('/1/publish', 'POST')).toHaveLength(1);
});

test('a reserved invoice that is changed keeps its day and its repetition', async () => {
  const page = await openTourScene('costProcessDetail');
  // Read from the seed, so that the expected issue date is that of the very document opened here
  // and need not be written out.
  const [planned] = cafeBooks(102).documents.filter(({ state }) => state === 'planned');
  await page.evaluate((documentId) => window.host.open('processDetail', { documentId }), planned!.documentId);
  await press(page, '수정하기');
  await goOnTo(page, '세금계산서_상품/품목 선택');
  await goOnTo(page, '세금계산서_상품/품목 수량선택');
  await field(page, /수량$/).fill('3');
  await goOnTo(page, '전자세금계산서 발행');
  await showPreview(page);
  await press(page, '발행완료');
  await page.getByText(issued).waitFor();
  expect(await sentTo(`/${planned!.documentId}/publish`, 'POST')).toEqual([
    expect.objectContaining({ issueDate: planned!.issueDate, isRoutine: true }),
  ]);
});

test('a cancellation whose answer was lost is not sent again, and the list shows what the server has', async () => {
  const page = await openTourScene('editTaxBillFirstProcess');
  await choice(page, '-00000002').click();
  await next(page).click();
  await choice(page, '계약의 해제').click();
  await next(page).click();
  await loseAnswer(page, '/2/publish-revision');
  await button(page, '저장').click();
  await answerAlert(page, noNetwork);
  // The cancellation is already done on the server, so this press may not send it again. It leads
  // to a message and back to the list, where the invoice is missing.
  await button(page, '저장').click();
  await answerAlert(page, '처리되었는지 확인할 수 없습니다');
  await expectScenes(page, ...menu, 'editTaxBillFirstProcess');
  await choice(page, '-00000002').waitFor({ state: 'detached' });
  expect(await sentTo('/2/publish-revision', 'POST')).toHaveLength(1);
});

test('a quantity shows what the draft has, both when the change was lost and when only its answer was', async () => {
  const page = await openTourScene('taxBillFourthProcess');
  const count = field(page, '하우스 블렌드 원두 수량');
  // The refusal comes with status 200 and is told only by the code in the body, so the screen has
  // to look at that and not at the status alone.
  await standin.reply({
    method: 'PATCH',
    path: `${documents}/1/items`,
    status: 200,
    body: { return_code: 4402, return_message: '안 됩니다.' },
  });
  await count.fill('77');
  await answerAlert(page, '안 됩니다.');
  // A trial click presses nothing but waits until the button could be pressed, that is, until the
  // refused change is settled. Only then is the old quantity read.
  await next(page).click({ trial: true });
  expect(await count.inputValue()).toBe('10');

  await loseAnswer(page, '/1/items');
  await count.fill('20');
  await answerAlert(page, noNetwork);
  // The server took the 20 although its answer was lost. Ten more raise the total of the draft
  // from 470,800 to 822,800, which is 35,200 for each.
  await page.getByText('₩822,800').waitFor();
  expect(await count.inputValue()).toBe('20');

  // The caret goes behind the 2 of '20'. The 3 gives 230 and the 4 gives 2340; the 5 would make
  // 23450, which is over the limit and is refused, so 2340 stays.
  await count.press('Home');
  await count.press('ArrowRight');
  await page.keyboard.type('345');
  await answerAlert(page, '10000 이상의 숫자를 입력할 수 없습니다.');
  expect(await count.inputValue()).toBe('2340');
});

test('a recurring consignment asks for the trustee, who is not taken for granted', async () => {
  const page = await openTourScene('costWriteDocuments');
  const id = await begin(page, () => button(page, /^세금계산서 정기발행/).click());
  await choice(page, '위수탁').click();
  await goOnTo(page, '세금계산서_거래처 선택');
  await field(page, /거래처 검색/).fill('새솔유통');
  await choice(page, '새솔유통').click();
  await goOnTo(page, '세금계산서_위수탁 거래처 선택');
  // The client picked one step earlier must not be filled in as the trustee.
  expect(await next(page).isDisabled()).toBe(true);
  await field(page, /거래처 검색/).fill('가온호텔');
  await choice(page, '가온호텔').click();
  await goOnTo(page, '세금계산서_상품/품목 선택');
  await choice(page, /가격/).click();
  await fromProductsToIssue(page, '세금계산서', '전자세금계산서');

  // The box is ticked and locked, because this paper was begun as a recurring one.
  await page.getByRole('checkbox', { name: /정기발행/, checked: true, disabled: true }).waitFor();
  await choice(page, '거래명세서 발송').click();
  await press(page, '발행완료');
  await expectScenes(page, ...menu);
  // The first change to the draft is skipped. The next two must name the client, 1, and then the
  // trustee, 2, in the order of the steps.
  expect((await sentTo(`/${id}`, 'PATCH')).slice(1, 3)).toEqual([{ contractorId: 1 }, { trusteeId: 2 }]);
  expect(await sentTo(`/${id}/publish`, 'POST')).toEqual([
    expect.objectContaining({ isRoutine: true, sameIssueType: 'SalesInvoice' }),
  ]);
});

// The number is how many checkboxes the last step offers for that kind of paper.
test.each([
  ['SalesInvoice', '거래명세서', 1],
  ['Estimate', '견적서', 0],
  ['CashReceipt', '현금영수증', 2],
  ['SimpleInvoice', '간이명세서', 2],
])('a draft of the kind %s is taken up again where it was left, and issued', async (documentType, title, options) => {
  const page = await openTourScene('costWriteDocuments');
  const {
    documents: [draft, ...others],
  } = cafeBooks(102);
  // The first seeded document is given the kind under test and keeps everything else, so each step
  // is already filled in and can simply be passed.
  await standin.change({ expense: { books: { 102: { documents: [{ ...draft, documentType }, ...others] } } } });
  await page.evaluate(
    (documentInfo) => window.host.open('taxBillFirstProcess', { route: 'costWriteDocuments', documentInfo }),
    { documentId: 1, documentType },
  );
  await heading(page, `${title}_발급형태`);
  await goOnTo(page, `${title}_거래처 선택`);
  await goOnTo(page, `${title}_상품/품목 선택`);
  await fromProductsToIssue(page, title);
  expect(await invoicePage(page).filter({ hasText: '새솔유통' }).innerText()).toContain('470,800');
  expect(await page.getByRole('checkbox').and(inFront(page)).count()).toBe(options);
  await press(page, '발행완료');
  await expectScenes(page, ...menu);
});

test.each(['clientDetail', 'taxBillFifthProcess', 'editTaxBillFirstProcess'] as const)(
  "a client's long name ends within the screen in %s",
  async (scene) => {
    const companyName = '새솔유통'.repeat(12);
    // The name is changed in the list of clients and inside the documents too, since a document
    // carries its own copy of the client.
    const books = cafeBooks(102);
    const clients = books.clients.map((client) => ({ ...client, companyName }));
    const documents = books.documents.map((one) => ({ ...one, client: { ...one.client, companyName } }));
    await standin.change({ expense: { books: { 102: { clients, documents } } } });
    const page = await openTourScene(scene);
    // The right edge is the left one plus the width, and has to lie within a screen 390 wide.
    const { x, width } = (await onTop(page, page.getByText(companyName, { exact: true })).boundingBox())!;
    expect(x + width).toBeLessThan(390);
  },
);

test('the page runs no scripts, and is saved under the name of the day', async () => {
  const page = await openTourScene('taxBillSixthProcess');
  // An empty sandbox attribute applies every restriction, so the browser runs no scripts in the
  // frame.
  expect(await page.locator('iframe').getAttribute('sandbox')).toBe('');
  const download = page.waitForEvent('download');
  await press(page, '공유');
  expect((await download).suggestedFilename()).toMatch(/^\d{4}-\d\d-\d\d\.html$/);
  // The policy has to come before the content. The class [^] also matches line breaks, so the two
  // may be far apart.
  expect(await readFile(await (await download).path(), 'utf8')).toMatch(/script-src 'none'[^]+새솔유통/);
  await press(page, '전체보기');
  await page.getByRole('dialog').frameLocator('iframe[sandbox=""]').getByText('새솔유통').waitFor();
  await press(page, '닫기');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('a fixed cost is recorded for a client', async () => {
  const page = await openTourScene('costWriteDocuments');
  const id = await begin(page, () => press(page, '고정비 지출항목'));
  await choice(page, /대표자/).click();
  await goOnTo(page, '고정비 지출내역 등록');
  const amount = field(page, /지출될 금액/);
  await amount.click();
  await amount.pressSequentially('12345');
  // The caret goes behind the 1 of '12,345', and two zeros make 1,002,345. It has to keep its
  // place among the digits while the commas move.
  await amount.press('Home');
  await amount.press('ArrowRight');
  await page.keyboard.type('00');
  expect(await amount.inputValue()).toBe('1,002,345');
  await button(page, /^\d{4}년/).click();
  await press(page, '확인');
  await button(page, '등록완료').dblclick();
  await expectScenes(page, ...menu);
  // The amount goes out as digits without commas, and the double press makes a single entry.
  expect(await sentTo(`/${id}/fixed-cost`, 'POST')).toEqual([
    { itemName: '', amount: '1002345', periodType: 'MONTHLY', chargeDate: expect.stringMatching(/:00:00\.000Z$/) },
  ]);
});

// The title is that of the first step that follows the choice of a reason. Where there is none,
// the revision is complete at once.
test.each([
  ['기재사항 착오 정정', 'Mistake', '세금계산서_발급형태'],
  ['착오에 의한 이중발급', 'Duplicate', undefined],
  ['공급가액 변동', 'Change', '수정세금계산서_상품/품목 선택'],
  ['계약의 해제', 'Canceled', undefined],
  ['환입(반품)', 'Return', '수정세금계산서_상품/품목 선택'],
  ['내국신용장', 'AfterCreated', '세금계산서_발급형태'],
])('an invoice is revised for the reason %s', async (label, editReason, firstTitle) => {
  const page = await openTourScene('editTaxBillFirstProcess');
  await choice(page, '-00000002').click();
  await field(page, /거래처 검색/).fill('새솔유통');
  await goOnTo(page, '수정세금계산서 발행');
  await choice(page, label).click();
  await next(page).click();
  await page.getByText('- 거래처 : 새솔유통').waitFor();
  await button(page, '저장').dblclick();

  if (firstTitle) {
    await heading(page, firstTitle);
    // These reasons begin one step earlier, at the kind of issue; from there on the way is the
    // same for all that have steps.
    if (firstTitle.endsWith('발급형태')) await goOnTo(page, '수정세금계산서_상품/품목 선택');
    await fromProductsToIssue(page, '수정세금계산서');
    await press(page, '발행완료');
  }
  await expectScenes(page, ...menu, 'editTaxBillFirstProcess');
  expect(await sentTo('/2/publish-revision', 'POST')).toEqual([{ editReason }]);
  // A revision that holds only the difference leaves the invoice standing.
  await choice(page, '-00000002').waitFor({
    state: ['Return', 'Change'].includes(editReason) ? 'visible' : 'detached',
  });
});
