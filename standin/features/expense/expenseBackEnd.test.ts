/** The expense client against its played back end. */
import type { DocumentKind, ListedDocumentKind } from '#/features/expense/documents/documentValues';
import { AuthService } from '#/core/storage/AuthService';
import type { DocumentListItem } from '#/features/expense/service/documents';
import { expenseImageAddress } from '#/features/expense/service/expenseImageAddress';
import { ExpenseService as service } from '#/features/expense/service/ExpenseService';
import { payloadOf, type ExpenseReply } from '#/features/expense/service/storeCall';
import { addDays } from '../../data/calendar';
import { connectToBackEnds } from '../../connectedClients';
import { historyStart, lastDayIn, today } from './books/dates';
import { cafeDocuments } from './seed/cafeBooks';

// The alert presses its first button at once, so a call that waits for the user goes on by itself.
// An empty button list is let pass by the optional calls, but the list has to be given, since it
// is taken apart.
jest.mock('#/platform/alert', () => ({
  showAlert: (_title: string, _message: string, [button]: { onPress?: () => void }[]) => button?.onPress?.(),
}));
jest.mock('#/platform/files', () => ({}));

connectToBackEnds();
/**
 * Hands back the result of setStoreId, so that both the hook below and a test that changes its
 * workplace can wait for it.
 */
const enter = (storeId: number) => AuthService.getInstance().setStoreId(storeId);
// Puts a test back at workplace 102, even after one that has moved to 202.
beforeEach(() => enter(102));

/**
 * Unwraps a reply to its payload, for the calls whose content is looked at. A rejection passes
 * straight through, so it fails the test or can be caught with rejects.
 */
const read = async <Payload>(reply: Promise<ExpenseReply<Payload>>) => payloadOf(await reply);
/**
 * The first seven characters are year and month: '2031-05-17' gives '2031-05', to which a day can
 * be added again.
 */
const thisMonth = today().slice(0, 7);
/**
 * The widest range the lists are asked for, without a keyword, so that neither date nor text
 * narrows them.
 */
const always = { startDate: historyStart(), endDate: today(), keyword: null };
/**
 * An order for a single issue today, without a second document beside it. The repetition test
 * spreads it and overrides what differs.
 */
const now = { issueDate: today(), firstIssueDate: `${today()} 10:00`, isRoutine: false, sameIssueType: null };
/**
 * The figures are fetched anew at each call, because the tests compare them before and after an
 * order. The month asked for is read at index 4, the fifth entry.
 */
const figuresOfThisMonth = async () => (await read(service.getCostChartData(thisMonth))).monthlyStats[4]!;
/**
 * Asks from the first to the last day of the month, so days still to come are included. Without a
 * kind the reply holds the cash figures, with 'CARD' the card sales.
 */
const daysOfThisMonth = (kind?: 'CARD') =>
  read(service.getTodayChartData(`${thisMonth}-01`, lastDayIn(thisMonth), kind));

/**
 * Follows a list to its end by giving the last row so far to the next request; the first request
 * gets none. An empty page ends it, so pages of 20, 20 and 3 rows take four requests, and a page
 * function that ignores its argument would loop for ever.
 */
async function allPages<Row>(page: (last?: Row) => Promise<Row[]>): Promise<Row[]> {
  const rows: Row[] = [];
  // The rows are added in the body, before the step of the loop asks for the next page; the cursor
  // is therefore the last row just received.
  for (let next = await page(); next.length > 0; next = await page(rows.at(-1))) rows.push(...next);
  return rows;
}

/**
 * Gives the ids in the order the back end lists them, which lets a test check the position of a
 * document as well as its presence. A null type asks for no particular kind.
 */
async function listed(status: 'in-progress' | 'complete', documentType: ListedDocumentKind | null = null) {
  const rows = await allPages<DocumentListItem>(async (last) => {
    const query = { ...always, status, documentType, indexId: last?.documentId ?? null };
    return (await read(service.getDocumentList(query))).content;
  });
  return rows.map(({ documentId }) => documentId);
}

/** Three of the first product, for the first client: 96,000 won and the tax. */
async function write(documentType: DocumentKind, depositWithdrawalHistoryId?: number): Promise<number> {
  // With a bank entry's id the document is tied to that entry from the start, and issuing it then
  // settles the entry. Otherwise the field is undefined.
  const { documentId } = await read(service.postWriteDocument({ documentType, depositWithdrawalHistoryId }));
  await service.patchDocumentInfo(documentId, { issueType: 'REVENUE', taxType: 'VAT', purposeType: 'CHARGE' });
  await service.patchDocumentInfo(documentId, { contractorId: 1 });
  // Has to come before the items are read: the item with its own id is looked up on the next line,
  // and the quantity can be set just through that id.
  await service.patchDocumentInfo(documentId, { productIds: [1] });
  const [item] = (await read(service.getSelectedProductList(documentId))).documentItems;
  // Three pieces make 96,000 won, so one costs 32,000; with the tax of 9,600 the total is the
  // 105,600 that the tests below count with.
  await service.patchProductInfo(documentId, {
    documentItems: [{ documentItemId: item!.documentItemId, quantity: 3 }],
  });
  // The document is still a draft here. Tests that need it issued call postPublishDocument
  // themselves.
  return documentId;
}

describe('the home', () => {
  test('counts what its lists hold', async () => {
    // On the first page last is undefined, and so is the whole query; later pages go on from the
    // id of the last entry.
    const entries = await allPages<{ depositWithdrawalHistoryId: number }>((last) =>
      read(service.getUnclassifiedList(last && { indexId: last.depositWithdrawalHistoryId, keyword: '' })),
    );
    const unpaid = (status: 'in-progress' | 'complete') =>
      allPages<DocumentListItem>((last) => {
        const query = { ...always, status, documentTypes: null, indexId: last?.documentId ?? null };
        return read(service.getUnclassifiedDocumentList(query));
      });
    // The two lists are kept apart because they are checked differently, although the count on the
    // home takes them together.
    const [open, received] = [await unpaid('in-progress'), await unpaid('complete')];
    // Guards against an empty comparison: both lists need at least eleven rows, so that the counts
    // below are not met by nothing equalling nothing.
    expect(Math.min(entries.length, open.length)).toBeGreaterThan(10);
    expect(received.map(({ documentId }) => documentId)).toContain(cafeDocuments.unmatchedReceipt);
    // The names of the counts are easily confused: receivablesHistoryCount goes with the bank
    // entries, unclassifiedDepositCount with the documents of both states. With toEqual a further
    // count in the reply would fail the test.
    expect(await read(service.getNotiCardInfo())).toEqual({
      receivablesHistoryCount: entries.length,
      unclassifiedDepositCount: open.length + received.length,
      closedCompanyDocumentCount: 1,
    });
  });

  test('has every day of the month, with figures up to today that add up to the month', async () => {
    const [cash, card] = [await daysOfThisMonth(), await daysOfThisMonth('CARD')];
    // The list runs to the end of the month even when that day has not come yet.
    expect(cash.dailyStats.at(-1)?.date).toBe(lastDayIn(thisMonth));
    // Looks from the end for the last day with an amount that is neither null nor zero. That has
    // to be today, and its amount the closing balance; a figure on a later day would be found
    // first and fail this.
    expect(cash.dailyStats.findLast(({ amount }) => amount)).toEqual({ date: today(), amount: cash.lastDateBalance });
    // A day without a figure has null as its amount and counts as zero in the sum.
    const cardSales = card.dailyStats.reduce((total, { amount }) => total + (amount ?? 0), 0);
    // Two separate replies have to agree: the card sales by day add up to the card revenue of the
    // month.
    expect((await figuresOfThisMonth()).revenue.card?.amount).toBe(cardSales);
    const { dailyCashWithdrawList } = await read(service.getWithdrawalList());
    expect(dailyCashWithdrawList.map(({ documentId }) => documentId)).toContain(cafeDocuments.rent);
  });
});

test('a workplace goes from nothing linked to everything', async () => {
  // Leaves the workplace that the hook has entered; the calls below then concern 202.
  await enter(202);
  // Looks at the values and not at named settings, so a setting that is added later is covered
  // too. The same is done at the end with false.
  expect(Object.values(await read(service.getIsStoreSetting()))).not.toContain(true);
  expect((await read(service.getCostChartData(thisMonth))).dataExist).toBe(false);
  expect(await read(service.getHometaxAccount())).toBeNull();

  const licence = await read(service.postBusinessLicenceOCR({ fileName: 'a.jpg', fileData: 'AAAA' }, 1));
  const contact = { managerName: '한가람', contact: '', phone: '', email: '' };
  // The cast switches off type checking for this body, so a renamed field would not be noticed by
  // the compiler here. The contact comes last and wins over fields of the same name from the
  // licence.
  await service.patchBusinessStoreInfo({ ...licence, ...contact } as never);
  expect(await read(service.getBusinessStoreInfo())).toMatchObject({ type: 'SOLE', managerName: '한가람' });

  // The service rejects with the message text itself and not with an Error; toMatch accepts
  // nothing but a string.
  await expect(service.addHometaxAccount({ hometaxId: 'mart', hometaxPassword: 'wrong' })).rejects.toMatch('비밀번호');
  await service.addHometaxAccount({ hometaxId: 'mart', hometaxPassword: 'right' });
  await service.syncHometaxClient();
  const progress = async () => (await read(service.getIsHomeTaxSync())).completeCount;
  // The elements are evaluated from left to right, one after the other, so the answers come in
  // order. Successive answers rise by 14, from 10 to 24 to 38, and then stay there.
  expect([await progress(), await progress(), await progress(), await progress()]).toEqual([10, 24, 38, 38]);

  const [bank] = await read(service.getBankList());
  // The accounts are asked for by the id of their bank, and one of them is sent back unchanged to
  // be linked.
  const [account] = (await read(service.getBankAccountList(bank!.financeId))).accountList;
  await service.postBankAccountRegister(bank!.financeId, account!);
  // Sent as text, but found again as the number 25,000,000 in statisticsMedianValue of the cash
  // chart.
  await service.postMinimumCashBase('25000000');
  const { financeId } = (await read(service.getCardList()))[0]!;
  // Before a login is registered the card company's list is refused with a message about logging
  // in; after postFinanceRegister it is given.
  await expect(service.getCardAccountList(financeId)).rejects.toMatch('로그인');
  await service.postFinanceRegister({ loginType: 1, financeId, id: 'mart', password: 'right', clientTypeLevel: 0 });
  const [card] = (await read(service.getCardAccountList(financeId, 0))).accountList;
  await service.postCardRegister(financeId, { ...card, clientTypeLevel: 0 });
  // The memo is found again on the card account below, so 2 has to be the id of that account.
  await service.patchCardMemoData(2, '법인 카드');
  await service.postPortOneAPISync({ commonId: 'key', commonPassword: 'secret', storeAuthType: 2 });
  // Goes to a development route of the back end and past the service, which is why the workplace
  // is written into the path.
  await fetch('http://localhost:8081/dev/expense/host/stores/202/certificate', { method: 'POST' });
  await service.postPayrollSyncExpense({ kelvoStoreIds: [201] });

  // The counterpart of the first check: after the steps above no setting may be false.
  expect(Object.values(await read(service.getIsStoreSetting()))).not.toContain(false);
  // An array in toMatchObject must have the same length, so this asks for exactly two groups, the
  // bank before the card, while further fields within them are allowed.
  expect(await read(service.getSyncBankInfo())).toMatchObject([
    { financeType: 'BANK' },
    { financeType: 'CARD', accountList: [{ memo: '법인 카드' }] },
  ]);
  expect(await daysOfThisMonth()).toMatchObject({ statisticsMedianValue: 25_000_000 });
  expect((await figuresOfThisMonth()).purchase.card?.size).toBeGreaterThan(0);
  expect((await read(service.getWithdrawalList())).dailyPayrollAmountList[0]?.amount).toBeGreaterThan(0);
  // The ids are asked for as one text with commas, unlike the list of numbers that was sent. Just
  // 201 was linked, so 101 comes back as not mapped.
  expect(await read(service.getPayrollAuthorizationInquiry({ kelvoStoreIds: '101,201' }))).toEqual({
    storeAuthInfos: [
      { storeId: 101, mapped: false },
      { storeId: 201, mapped: true },
    ],
  });
});

test('a stamp is served back, replaced and removed', async () => {
  const upload = (fileData: string) => ({ fileType: 'Signature', fileData, fileDataType: 'png' }) as const;
  // Reads the list anew at each call, so the id and the file key belong to the image as it stands
  // after the latest change.
  const last = async () => (await read(service.getElectronicSignatureImage())).at(-1)!;
  await service.postElectronicSignatureImage(upload(btoa('first')));
  await service.putElectronicSignatureImage((await last()).storeDocuId, upload(btoa('second')));
  // The picture went out as base64 and comes back decoded. Reading 'second' shows that the
  // replacement is served and not the first upload.
  expect(await (await fetch(expenseImageAddress(`/${(await last()).fileKey}`))).text()).toBe('second');
  await service.deleteElectronicSignatureImage((await last()).storeDocuId);
  // Another image is left at the end of the list, so the deletion has taken away the uploaded one
  // alone; an empty list would throw here.
  expect((await last()).fileType).toBe('CompanyStamp');
});

test('a client is added in three steps and found; what was issued to one outlasts it', async () => {
  const { companyId } = await read(
    service.addDirectClient({
      storeId: '102',
      corporateType: 'SOLE',
      companyName: 'R&D 상회',
      bizNumber: { registrationNumber: '999-11-22222', dependentBusinessNumber: '' },
      ownerName: '임나래',
      bizInfo: { bizType: '소매업', classification: '잡화', address: '새솔길 5', countryCode: 'KR' },
    }),
  );
  const contact = { managerName: '서준', department: '', contact: '', phone: '010-5550-0001', email: 'a@b.example' };
  await service.addClientManager(companyId, contact);
  const [stored] = (await read(service.getClientDetail(companyId))).managerList;
  // The contact is sent whole with its new department, and not just the changed field.
  await service.modifyClientManager(companyId, stored!.companyManagerId, { ...contact, department: '구매' });
  await service.modifyClient(companyId, { billingType: 10 });
  // 'r&d' has to match in spite of its lower case, and its ampersand has to survive the way into
  // the request. The number is found with its hyphen and without. One expected element means
  // exactly one hit.
  for (const keyword of ['r&d', '999-11', '99911']) {
    expect(await read(service.getClientList(keyword))).toMatchObject([
      { companyId, billingType: 10, ownerName: '임나래', managerList: [{ department: '구매' }] },
    ]);
  }

  // Read before the client is deleted below, while its figures can still be asked for.
  const months = (await read(service.getClientChartData(1, thisMonth))).monthlyStats;
  expect(months.map(({ revenue }) => revenue.amount > 0)).toEqual([true, true, true, true, true]);
  await service.deleteClientDetail(1);
  const clients = await allPages<{ companyId: number }>((last) => read(service.getClientList('', last?.companyId)));
  // One client was added and one deleted in this test, so the number is the same as before it. The
  // set counts distinct ids over the pages.
  expect(new Set(clients.map((client) => client.companyId)).size).toBe(24);
  // The invoice still names its deleted client.
  const { companyInfo } = await read(service.getDocumentDetail(cafeDocuments.unpaidInvoice));
  expect(companyInfo).toMatchObject({ contractorCompanyName: '새솔유통', supplierCompanyName: '한빛카페' });
});

test('a product keeps its picture through an edit, and its plan shows in the wizard', async () => {
  const fields = { taxType: 'ZERO', productName: '구독 상자', unit: 'BOX', amount: '26400', note: '' } as const;
  const picture = { productImageData: btoa('picture'), productImageDataType: 'jpeg' };
  // Amounts go out as text and come back as numbers: '26400' here, and 30,000 after the edit
  // below.
  const { productId } = await read(service.addProduct({ ...fields, ...picture }));
  const plan = {
    planName: '주간',
    planCode: '',
    planCycle: 'MONTHLY',
    planType: 'AUTO_RENEWAL',
    planCycleCount: null,
    planFreeTrialDay: '7',
    planSetupFee: null,
    planAmount: '26400',
    note: '',
  } as const;
  await service.addProductRecurringPlan(productId, plan);
  const { recurringPlanId } = (await read(service.getProductDetail(productId))).recurringPlan!;
  await service.modifyProductRecurringPlan(productId, recurringPlanId!, { ...plan, planCycle: 'WEEKLY' });
  // These fields hold no picture, so the edit must leave the stored one alone. The plan is left
  // out as well and has to stay weekly.
  await service.modifyProduct(productId, { ...fields, amount: '30000' });

  const [product] = await read(service.getProductList());
  expect(product).toMatchObject({ amount: 30_000, recurringPlan: { planFreeTrialDay: 7, planCycle: 'WEEKLY' } });
  expect(await (await fetch(expenseImageAddress(product!.productImage!))).text()).toBe('picture');
  // Searched under the same tax type the product was given. The price offered is the edited
  // amount, not the first one.
  const { findProducts } = await read(service.writeDocumentProductList(cafeDocuments.draft, 'ZERO', '구독'));
  expect(findProducts).toMatchObject([{ productId, price: 30_000, isRecurring: true }]);
  // Choosing the product for the draft is what brings its plan into the preview; the period there
  // follows from the weekly cycle.
  await service.patchDocumentInfo(cafeDocuments.draft, { productIds: [productId] });
  const preview = await read(service.getDocumentPreViewInfo(cafeDocuments.draft));
  expect(preview).toMatchObject({ periodType: 'WEEKLY', recurringInfo: { planName: '주간' } });
  await service.deleteProduct(productId);
  expect(await read(service.getProductList('구독 상자'))).toEqual([]);
});

describe('a document', () => {
  test('is written, issued once, and paid', async () => {
    const before = await figuresOfThisMonth();
    const id = await write('TaxInvoice');
    // Takes the items out, so that toEqual can compare the remaining totals exactly.
    const { documentItems, ...totals } = await read(service.getSelectedProductList(id));
    expect(totals).toEqual({ totalSupplyAmount: 96_000, totalTaxAmount: 9600, totalAmount: 105_600 });
    // A note that looks like markup, to see that the page built from it does not contain it as a
    // tag.
    const note = { documentItemId: documentItems[0]!.documentItemId, note: '<script>x</script>' };
    await service.patchProductInfo(id, { documentItems: [note] });
    const page = await service.getDocumentPDF(id, true);
    // The page is HTML text. [^] matches line breaks too, so the client's name may stand far
    // before the total, but not after it.
    expect(page).toMatch(/^<!DOCTYPE html>[^]*새솔유통[^]*105,600/);
    expect(page).not.toContain('<script>');
    // A draft changes no figure; this compares the whole month, not just the revenue.
    expect(await figuresOfThisMonth()).toEqual(before);

    await service.postPublishDocument(id, now);
    await expect(service.deleteWritingDocument(id)).rejects.toMatch('이미 발행');
    // Issued but unpaid, the document counts as in progress, and its 105,600 are added to what is
    // uncollected.
    expect(await listed('in-progress')).toContain(id);
    expect((await figuresOfThisMonth()).uncollected.amount).toBe(before.uncollected.amount + 105_600);

    const [entry] = await read(service.getUnclassifiedList());
    await service.postMatchDocument({
      documentIds: [id],
      depositWithdrawalHistoryIds: [entry!.depositWithdrawalHistoryId],
    });
    expect(await listed('complete', 'TaxInvoice')).toContain(id);
    expect(await read(service.getUnclassifiedList())).not.toContainEqual(entry);
    const after = await figuresOfThisMonth();
    // Matching moves the amount: the revenue stands 105,600 above the beginning, and what is
    // uncollected is back at its earlier value.
    expect([after.revenue.amount - before.revenue.amount, after.uncollected]).toEqual([105_600, before.uncollected]);
  });

  test('that is issued twice stands twice', async () => {
    const before = (await figuresOfThisMonth()).revenue.amount;
    const id = await write('TaxInvoice');
    await service.postPublishDocument(id, now);
    await service.postPublishDocument(id, now);
    // The back end does not recognise a repeated order: the revenue grows by 211,200. Keeping an
    // order from going out twice is therefore left to the client.
    expect((await figuresOfThisMonth()).revenue.amount - before).toBe(2 * 105_600);
  });

  test('leaves what it has chosen out of the pages, unless that is searched for', async () => {
    const { draft } = cafeDocuments;
    // The ids go down from the cursor. After client 3 come 2 and 1, but 1 is already chosen and is
    // given separately.
    const lastClients = await read(service.writeDocumentClientList(draft, '', 3));
    expect(lastClients).toMatchObject({ findCompanies: [{ companyId: 2 }], selectedCompany: { companyId: 1 } });
    // A search by name does find the chosen client.
    expect((await read(service.writeDocumentClientList(draft, '새솔유통'))).findCompanies).toHaveLength(1);
    const lastProducts = await read(service.writeDocumentProductList(draft, 'VAT', '', 7));
    // Products 6 and 1 lie below the cursor 7 too, but they are chosen and so appear in the other
    // list, in ascending order.
    expect(lastProducts.findProducts.map(({ productId }) => productId)).toEqual([5, 2]);
    expect(lastProducts.selectedProducts?.map(({ productId }) => productId)).toEqual([1, 6]);
    await service.deleteWritingDocument(draft);
    await expect(service.getDocumentInfo(draft)).rejects.toMatch('찾을 수 없습니다');
  });

  test('that is written for a bank entry settles it; another entry is just marked as done', async () => {
    const [first, second] = (await read(service.getUnclassifiedList())).map((one) => one.depositWithdrawalHistoryId);
    const { receivablesHistoryCount } = await read(service.getNotiCardInfo());
    const id = await write('TaxInvoice', first);
    await service.postPublishDocument(id, now);
    // This entry gets no document; it leaves the list through its status alone. With the one that
    // is settled by issuing, the count falls by two.
    await service.putUnclassifiedStatus({ depositWithdrawalHistoryIds: [second!] });
    expect(await listed('complete', 'TaxInvoice')).toContain(id);
    expect((await read(service.getNotiCardInfo())).receivablesHistoryCount).toBe(receivablesHistoryCount - 2);
  });

  test('that comes again waits for its day, and is paused and ended', async () => {
    const id = await write('TaxInvoice');
    const issueDate = addDays(today(), 3);
    // The later properties override those of the spread: the day is three days ahead, while
    // firstIssueDate still names today.
    await service.postPublishDocument(id, { ...now, issueDate, isRoutine: true, sameIssueType: 'SalesInvoice' });
    const detail = await read(service.getDocumentDetail(id));
    expect(detail).toMatchObject({ approvalNum: null, issueDate, processInfo: { currentProcess: 200 } });
    // Fetches the head of the list anew, since the pause and the deletion change it. The last
    // check needs another repetition behind this one.
    const newest = async () =>
      (await read(service.getRecurringDocumentList({ recurringDocumentId: null, size: 20 }))).content[0]!;
    // The flag is not the state that is wanted: false is sent, and pause is true afterwards.
    await service.postRecurringDocumentPause((await newest()).recurringDocumentId, false);
    expect(await newest()).toMatchObject({ documentId: id, pause: true, relatedPublishDocument: '거래명세서' });
    await service.deleteRecurringDocument((await newest()).recurringDocumentId);
    expect((await newest()).documentId).not.toBe(id);
  });

  test("that is a fixed cost of today is among the day's withdrawals", async () => {
    const id = cafeDocuments.fixedCostDraft;
    const chargeDate = new Date().toISOString();
    await service.postFixedCost(id, { itemName: '정수기', amount: '33000', periodType: 'MONTHLY', chargeDate });
    expect((await read(service.getWithdrawalList())).dailyCashWithdrawList.at(-1)).toMatchObject({ amount: 33_000 });
    // Saving a fixed cost has turned the draft into a repeating document with a single product
    // made from its name and amount.
    const detail = await read(service.getDocumentDetail(id));
    expect(detail).toMatchObject({ isRoutine: true, productInfos: [{ productName: '정수기', price: 33_000 }] });
  });

  test('that is a running cost stays where it is listed when its amount is corrected', async () => {
    const before = await listed('in-progress', 'FixedCost');
    const { issueDate } = await read(service.getDocumentDetail(cafeDocuments.rent));
    // Midnight in Korea is the afternoon before in UTC: '2031-05-17' becomes
    // '2031-05-16T15:00:00.000Z'. Without the offset the day would depend on the time zone of the
    // machine.
    const chargeDate = new Date(`${issueDate} 00:00+09:00`).toISOString();
    const corrected = { itemName: '매장 임대료', amount: '2300000', periodType: 'MONTHLY', chargeDate } as const;
    await service.postFixedCost(cafeDocuments.rent, corrected);
    // Without this the comparison of the lists would also hold if the rent were in neither.
    expect(before).toContain(cafeDocuments.rent);
    expect(await listed('in-progress', 'FixedCost')).toEqual(before);
  });

  // The last number is what the invoice of 105,600 and its revision leave together. Duplicate,
  // Canceled and Return take it back to zero; Mistake takes it back and issues it again; Change
  // adds a second 105,600 to make 211,200; AfterCreated takes off just the tax of 9,600.
  test.each([
    ['Duplicate', false, 0],
    ['Canceled', false, 0],
    ['Mistake', true, 105_600],
    ['Change', true, 211_200],
    ['Return', true, 0],
    ['AfterCreated', true, 96_000],
  ] as const)('is revised for the reason %s', async (editReason, needsWriting, salesLeft) => {
    const before = (await figuresOfThisMonth()).revenue.amount;
    const id = await write('TaxInvoice');
    await service.postPublishDocument(id, now);
    const [invoice] = (await read(service.getPublishedDocument('새솔유통'))).content;
    expect(invoice).toMatchObject({ documentId: id, approvalNum: expect.any(String) });

    // For reasons that need no writing this call already issues the revision. For the others it
    // gives a draft that counts once it is published.
    const revision = await read(service.postEditPublishedDocument(id, { editReason }));
    if (needsWriting) await service.postPublishDocument(revision.documentId, now);
    // The revision has an approval number of its own and refers to that of the invoice, whichever
    // way it was issued.
    expect(await read(service.getDocumentDetail(revision.documentId))).toMatchObject({
      documentType: 'ModifiedTaxInvoice',
      originApprovalNum: invoice!.approvalNum,
      approvalNum: expect.any(String),
    });
    expect((await figuresOfThisMonth()).revenue.amount - before).toBe(salesLeft);
  });
});
