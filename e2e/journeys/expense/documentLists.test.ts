import type { Page } from 'playwright-core';
import { samplePicture } from '../../../standin/host/phone/pictures';
import {
  answerAlert,
  bodiesOf,
  changePhone,
  expectScenes,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
} from '../../app';
import { find } from '../../onTop';
import { searchInProgress } from '../../steps/documents';

prepareJourneys();

const home = ['mainStoreList', 'costHome'];
const workplace = '/v1/expense/stores/102';

/**
 * The anchors ask for the whole name, so '삭제' does not also find '삭제하기'. The name becomes part of
 * a pattern, so characters with a meaning there would need escaping.
 */
const press = (page: Page, name: string) => find(page, 'button', new RegExp(`^${name}$`)).click();
/**
 * Hidden boxes are included so that a choice still held where it cannot be seen is counted too.
 */
const chosen = (page: Page) => page.getByRole('checkbox', { checked: true, includeHidden: true });
const bodies = (path: string) => bodiesOf(workplace + path);
const matches = () => bodies('/documents/document-deposit-mapping');
const draftRow = (page: Page) => find(page, 'button', /새솔유통 총액: 470,800원 작성 발급/);

/**
 * Takes one press for each title, in the order of the steps. Waiting for the heading keeps the
 * next press from landing on the step that is being left.
 */
async function goOnTo(page: Page, ...titles: string[]) {
  for (const title of titles) {
    await press(page, '다음');
    await find(page, 'heading', title).waitFor();
  }
}

test('a recurring document is paused, resumed and deleted, and a new one begun', async () => {
  const page = await openTourScene('costProcessDetail');
  const running = find(page, 'button', /자동 발행 일시정지/);
  const paused = find(page, 'button', /자동 발행 재개/);
  // A click needs exactly one match, so one document is running here. The second paused one exists
  // only after this pause, and pressing it makes one run again.
  await running.click();
  await paused.nth(1).click();
  await running.waitFor();

  await find(page, 'button', /메뉴$/).first().click();
  // A press beside the open menu must close it without deleting anything; only then is it opened
  // anew for the real deletion.
  await page.mouse.click(8, 300);
  await find(page, 'button', '삭제하기').waitFor({ state: 'detached' });
  await find(page, 'button', /메뉴$/).first().click();
  await press(page, '삭제하기');
  // No paused document is left, while one still runs: the deletion took the first row and nothing
  // else.
  await paused.waitFor({ state: 'detached' });
  expect(await running.count()).toBe(1);

  await find(page, 'button', '자동 발행건 추가하기').click();
  await press(page, '거래명세서');
  await expectScenes(page, ...home, 'costProcessDetail', 'taxBillFirstProcess');
  expect(await bodies('/documents')).toEqual([{ documentType: 'SalesInvoice' }]);
});

test('recurring documents that could not be loaded again after a lost answer are said to be old', async () => {
  const page = await openTourScene('costProcessDetail');
  const running = find(page, 'button', /자동 발행 일시정지/);
  // Kept for comparison: the rows must stay as they were while the reload fails, and after a
  // successful one the last of this number must be gone, since the pause took effect although its
  // answer was lost.
  const before = await running.count();
  await loseAnswer(page, '/play');
  await standin.reply({ method: 'GET', path: '/v1/expense/stores/*/recurring-documents', drop: true });
  await running.first().click();
  // Two alerts come one after the other, the first for the pause and the second for the reload of
  // the list.
  await answerAlert(page, noNetwork);
  await answerAlert(page, noNetwork);
  expect(await running.count()).toBe(before);
  await press(page, '다시 확인하기');
  // The notice goes as soon as the list is asked for.
  await running.nth(before - 1).waitFor({ state: 'detached' });
  expect(await find(page, 'button', '다시 확인하기').count()).toBe(0);
});

test('the completed list pages, filters, and keeps the caret in its search field', async () => {
  const page = await openTourScene('costProcessDetail:complete');
  await press(page, '지난달');
  const rows = find(page, 'button', /총액/);
  // The wheel turns whatever lies under the pointer, so the pointer is put over the list first.
  // The loop ends when scrolling has brought more than ten rows.
  await page.mouse.move(195, 600);
  while ((await rows.count()) <= 10) await page.mouse.wheel(0, 500);

  const field = find(page, 'textbox');
  await field.fill('누트');
  await field.press('ArrowLeft');
  // The caret stands between the two letters. The pause after each key leaves time for the list to
  // be searched and drawn again; a caret thrown to the end by that would give '누리트마'.
  await field.pressSequentially('리마', { delay: 600 });
  expect(await field.inputValue()).toBe('누리마트');
  await field.fill('');
  await press(page, '신용카드');
  await find(page, 'button', /^신용카드 매입/)
    .first()
    .click();
  await page.getByText('카드 승인내역').waitFor();
  expect(await find(page, 'tab').allTextContents()).toEqual(['문서정보', '거래처정보']);
});

test.each([
  ['taxBillSecondProcess', '/documents/*/companies'],
  ['unclassifiedHistory', '/verification/receivable-histories'],
] as const)('the next page of %s is not asked for again and again while there is no network', async (scene, list) => {
  const page = await openTourScene(scene);
  await standin.reply({ method: 'GET', path: `/v1/expense/stores/*${list}`, drop: true, times: 0 });
  const alert = page.getByRole('alertdialog', { name: noNetwork });
  await page.mouse.move(195, 600);
  // Slowly, since at its very end a list does not do it.
  while (!(await alert.isVisible())) {
    // Small steps bring the list near its end, where it asks for the next page, without running
    // past that place. The loop stops at the first alert.
    await page.mouse.wheel(0, 40);
    await page.waitForTimeout(50);
  }
  await answerAlert(page, noNetwork);
  // The list still stands near its end. If it asked again by itself, a second alert would appear
  // within this pause.
  await page.waitForTimeout(700);
  expect(await alert.count()).toBe(0);
});

test('a deleted draft leaves the list, which says so when it cannot be loaded again', async () => {
  const page = await openTourScene('costProcessDetail');
  await searchInProgress(page, '새솔유통');
  await draftRow(page).click();
  await press(page, '삭제');
  // Set between the press and its confirmation, so that the drops meet the loads that follow the
  // deletion and not those that opened the detail.
  await standin.reply({ method: 'GET', path: '/v1/expense/stores/*/setups/completion-rates', drop: true });
  await standin.reply({ method: 'GET', path: '/v1/expense/stores/*/documents', drop: true });
  await answerAlert(page, '작성중인 문서를 제거 하시겠습니까?');
  await answerAlert(page, noNetwork);
  await press(page, '다시 확인하기');
  await expectScenes(page, ...home, 'costProcessDetail');
  await draftRow(page).waitFor({ state: 'detached' });
});

test('a draft that is taken up and issued can then only be revised', async () => {
  const page = await openTourScene('costProcessDetail');
  await searchInProgress(page, '새솔유통');
  await draftRow(page).click();
  await press(page, '수정하기');
  await find(page, 'heading', '_발급형태').waitFor();
  // Nothing is chosen on the way, since the draft already holds its client, products and
  // quantities.
  await goOnTo(page, '_거래처 선택', '_상품/품목 선택', '_상품/품목 수량선택', '세금계산서 발행');
  await press(page, '미리보기');
  await press(page, '발행완료');
  await expectScenes(page, ...home, 'costProcessDetail', 'processDetail');

  // The detail must have loaded first; otherwise the missing delete button would prove nothing.
  await find(page, 'button', '공유').waitFor();
  expect(await find(page, 'button', /^삭제$/).count()).toBe(0);
  await press(page, '수정 발행하기');
  await expectScenes(page, ...home, 'costProcessDetail', 'processDetail', 'editTaxBillSecondProcess');
});

test('a document is matched with bank entries, and is then neither listed nor chosen', async () => {
  const page = await openTourScene('matchingDoc');
  // This first choice is meant to be replaced: only document 6, chosen after the search, may be in
  // the request.
  await find(page, 'checkbox').first().click();
  await searchInProgress(page, '바른호텔');
  await find(page, 'checkbox', /위수탁/).click();
  await press(page, '다음');
  await find(page, 'checkbox', /입금계좌/)
    .nth(0)
    .click();
  await find(page, 'checkbox', /입금계좌/)
    .nth(1)
    .click();
  // The double press must still send a single match, which the list with one body below confirms.
  await find(page, 'button', '저장').dblclick();

  await expectScenes(page, ...home, 'matchingDoc');
  await find(page, 'checkbox', /위수탁/).waitFor({ state: 'detached' });
  expect(await matches()).toEqual([
    { documentIds: [6], depositWithdrawalHistoryIds: [expect.any(Number), expect.any(Number)] },
  ]);
  // A document that left the list must not stay chosen out of sight, so there is nothing to go on
  // with.
  expect(await find(page, 'button', '다음').isDisabled()).toBe(true);
});

test('after a match without an answer the document is neither listed nor chosen', async () => {
  const page = await openTourScene('matchingDoc');
  await searchInProgress(page, '바른호텔');
  await find(page, 'checkbox', /위수탁/).click();
  await press(page, '다음');
  await find(page, 'checkbox', /입금계좌/)
    .first()
    .click();
  // Arranged just before saving, so that only the match loses its answer. The row goes all the
  // same, because the list is shown as the server has it.
  await loseAnswer(page, '/document-deposit-mapping');
  await press(page, '저장');
  await answerAlert(page, noNetwork);
  await expectScenes(page, ...home, 'matchingDoc');
  await find(page, 'checkbox', /위수탁/).waitFor({ state: 'detached' });
  expect(await find(page, 'button', '다음').isDisabled()).toBe(true);
});

test('a bank entry is matched with several documents, and a choice in one tab ends that in the other', async () => {
  const page = await openTourScene('unclassifiedHistory:ways');
  await press(page, '기존 발급 서류와 매칭');
  await find(page, 'checkbox', /영수 .*470,800원/).click();
  await searchInProgress(page, '바른호텔');
  await find(page, 'checkbox', /위수탁/).click();
  // The receipt chosen before the change of tab no longer counts; only the consignment is left.
  expect(await chosen(page).filter({ hasText: '총액' }).count()).toBe(1);
  await searchInProgress(page, '마루유통');
  await find(page, 'checkbox', /면세/).click();
  await press(page, '저장');

  await expectScenes(page, ...home, 'unclassifiedHistory');
  await find(page, 'checkbox', '110,000원').waitFor({ state: 'detached' });
  // The ids stand in the order of choosing, 6 before 5. The first choice also outlasted the second
  // search, which looked for another client.
  expect(await matches()).toEqual([{ documentIds: [6, 5], depositWithdrawalHistoryIds: [expect.any(Number)] }]);
  expect(await find(page, 'button', '다음').isDisabled()).toBe(true);
});

test('a bank entry that could not be matched is there again once the network is', async () => {
  const page = await openTourScene('unclassifiedHistory:ways');
  await press(page, '기존 발급 서류와 매칭');
  await find(page, 'checkbox', /영수 .*470,800원/).click();
  // The whole browser context goes offline, so the match fails and so does the load of the list
  // that follows, which makes two alerts.
  await page.context().setOffline(true);
  await press(page, '저장');
  await answerAlert(page, noNetwork);
  await expectScenes(page, ...home, 'unclassifiedHistory');
  await answerAlert(page, noNetwork);
  await page.context().setOffline(false);
  await press(page, '다시 확인하기');
  await find(page, 'checkbox', '110,000원').waitFor();
});

test('a bank entry gets an invoice of its own, and is then neither listed nor chosen', async () => {
  const page = await openTourScene('unclassifiedHistory:ways');
  await find(page, 'button', '세금계산서 신규발행').click();
  await find(page, 'heading', '_발급형태').waitFor();
  await goOnTo(page, '_거래처 선택');
  await find(page, 'radio').first().click();
  await goOnTo(page, '_상품/품목 선택');
  await find(page, 'checkbox').first().click();
  await goOnTo(page, '_상품/품목 수량선택', '세금계산서 발행');
  await press(page, '미리보기');
  await press(page, '발행완료');

  await expectScenes(page, ...home, 'unclassifiedHistory');
  // A row must be there before the next count, or a list that is still empty would pass.
  await find(page, 'checkbox').first().waitFor();
  expect(await find(page, 'checkbox', '110,000원').count()).toBe(0);
  expect(await find(page, 'button', '다음').isDisabled()).toBe(true);
});

test('a bank entry that is marked done stays away, and the home hears of it', async () => {
  const page = await openTourScene('unclassifiedHistory:ways');
  await find(page, 'button', '완료처리').click();
  await page.getByText('미분류 입출금 내역이 완료 처리 되었습니다.').waitFor();
  // The search narrows the list to this name, and a row that bears it is awaited before the
  // absence of the finished entry is checked.
  await find(page, 'textbox').fill('윤채원');
  await find(page, 'checkbox', '윤채원').first().waitFor();
  expect(await find(page, 'checkbox', '110,000원').count()).toBe(0);
  await page.goBack();
  await expectScenes(page, ...home);
  // The host may hear of it a little after the scene has closed, so the recorded callbacks are
  // polled.
  await page.waitForFunction(() => window.host.callbacks.some(({ name }) => name === 'onRefreshMain'));
});

test.each([
  ['미분류 입출금 내역이 있습니다', 'unclassifiedHistory', '입금계좌'],
  ['미수금 내역 확인필요', 'matchingDoc', '총액: '],
])('the alert "%s" of the home leads to its list', async (alert, scene, row) => {
  const page = await openTourScene('costHome');
  await find(page, 'button', alert).click();
  await expectScenes(page, ...home, scene);
  await find(page, 'checkbox', row).first().waitFor();
});

test('linking the tax portal from an empty list comes back to that list', async () => {
  const page = await openTourScene('costHome:unlinked');
  await page.evaluate(() => window.host.open('matchingDoc', {}));
  await find(page, 'link', '데이터를 동기화').click();
  await expectScenes(page, ...home, 'matchingDoc', 'homeTaxAccountInterlock');
  // Fields with an inert element above them are left out, so only those that can be typed in
  // remain.
  const login = page.locator('input:not([inert] *)');
  await login.first().fill('daonmart');
  await login.last().fill('secret');
  await find(page, 'button').last().click();
  await expectScenes(page, ...home, 'matchingDoc');
  await find(page, 'checkbox', '총액: ').first().waitFor();
});

test('an issued document is shared from its detail', async () => {
  const page = await openTourScene('processDetail');
  // The wait begins before the press, since a download that started earlier than the wait would be
  // missed.
  const download = page.waitForEvent('download');
  await press(page, '공유');
  expect((await download).suggestedFilename()).toMatch(/^\d{4}-\d\d-\d\d\.html$/);
});

test("the paper invoice's form takes a photo, and sends nothing", async () => {
  const page = await openTourScene('paperReceipt');
  await changePhone(page, { picture: samplePicture });
  await press(page, '종이세금계산서 사진 올리기');
  await press(page, '갤러리에서 가져오기');
  // The photo is being read while this notice stands; saving has to wait until it is gone.
  await page.getByText('OCR 기술을 이용해').waitFor({ state: 'detached' });
  await press(page, '저장');
  await expectScenes(page, ...home);
  expect(await bodies('/documents')).toEqual([]);
});
