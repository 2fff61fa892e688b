/*
 * Follows one workplace's bookkeeping from linking its accounts to revising an invoice, and checks
 * the home screen's sums after billing and at the end. `readHome` turns that screen into four
 * numbers, and later readings are compared with the first, so the amounts that were already there
 * do not matter. Client and product must be added before the invoices, which choose them by the
 * names in the constants. The two invoices are told apart by their totals, so these have to
 * differ.
 */
import type { Page } from 'playwright-core';
import { samplePicture } from '../../../standin/host/phone/pictures';
import { prepareJourneys, topScene } from '../../app';
import { fill, find, press, pressTab, shown } from '../../onTop';
import { choice, goOnTo, heading, invoicePage, next, searchInProgress, showPreview } from '../../steps/documents';
import { linkBank, linkTaxPortal, recordBusiness } from '../../steps/expenseSources';
import { contact, fillCompany } from '../../steps/partners';
import { longJourney } from './longJourney';

prepareJourneys();

const client = '별빛상회';
const product = '별사탕';
/**
 * Joins whatever digits the text has: 1,200원 gives 1200, and a text with two numbers would run
 * them together. A missing text gives `NaN`.
 */
const digits = (text: string | null) => Number(text?.replace(/\D/g, ''));
/**
 * The space before the total keeps 110,000 from matching within 1,110,000.
 */
const invoiceOver = (total: string) => new RegExp(`${client}.* ${total}`);

/** This month's figures, and how much waits to be matched. */
async function readHome(page: Page) {
  await topScene(page, 'costHome');
  await find(page, 'button', /^미분류 입출금/).waitFor();
  // The card can be there while figures are still loading, so the progress bars have to go first.
  await find(page, 'progressbar', '잠시만 기다려주세요.').first().waitFor({ state: 'detached' });
  const month = await find(page, 'button', /^\d+월, 매출/)
    .last()
    .getAttribute('aria-label');
  // Takes the first and third amounts of the label: of 900원, 200원 and 700원 the revenue is 900 and
  // the unpaid sum 700. The month's own number is passed over, as no 원 follows it.
  const [revenue, , unpaid] = month!.match(/[\d,]+원/g)!.map(digits);
  const count = async (card: RegExp) => digits(await find(page, 'button', card).innerText());
  return {
    revenue: revenue!,
    unpaid: unpaid!,
    openEntries: await count(/^미분류 입출금/),
    openInvoices: await count(/^미수금/),
  };
}

async function addClient(page: Page): Promise<void> {
  await pressTab(page, '거래처');
  await press(page, /거래처 추가하기/);
  await press(page, /직접 입력하기/);
  await fillCompany(page);
  await next(page).click();
  await fill(page, contact);
  await next(page).click();
  await press(page, '저장하기');
  await topScene(page, 'costClient');
  await shown(page, client).waitFor();
}

async function addProduct(page: Page): Promise<void> {
  await pressTab(page, '상품/품목');
  await press(page, /상품 추가하기/);
  await fill(page, { '상품/품목 명': product, '단위/규격': '봉', 단가: '10000' });
  await press(page, '저장하기');
  await topScene(page, 'costProduct');
  await shown(page, product).waitFor();
}

/**
 * `total` is the product's price of 10,000 times the quantity, plus a tenth for tax: 10 pieces
 * make 100,000 and so 110,000.
 */
async function issueInvoice(page: Page, quantity: number, total: string): Promise<void> {
  await press(page, /^전자세금계산서/);
  await heading(page, '세금계산서_발급형태');
  await goOnTo(page, '세금계산서_거래처 선택');
  await choice(page, client).click();
  await goOnTo(page, '세금계산서_상품/품목 선택');
  await choice(page, product).click();
  await goOnTo(page, '세금계산서_상품/품목 수량선택');
  await fill(page, { [`${product} 수량`]: String(quantity) });
  await shown(page, `₩${total}`).waitFor();
  await goOnTo(page, '전자세금계산서 발행');
  await showPreview(page);
  await invoicePage(page).filter({ hasText: client }).filter({ hasText: total }).waitFor();
  await press(page, '발행완료');
  await topScene(page, 'costWriteDocuments');
}

/**
 * Finds the invoice by `totalBefore`, so no other invoice of the client may have that total. Once
 * the new quantity is issued, the list must no longer offer the old one.
 */
async function reviseQuantity(page: Page, totalBefore: string, quantity: number, total: string): Promise<void> {
  await press(page, /^\(수정\)세금계산서/);
  await fill(page, { '거래처 검색': client });
  await choice(page, invoiceOver(totalBefore)).click();
  await goOnTo(page, '수정세금계산서 발행');
  await choice(page, '기재사항 착오 정정').click();
  await next(page).click();
  await shown(page, `- 거래처 : ${client}`).waitFor();
  await press(page, '저장');
  await heading(page, '세금계산서_발급형태');
  await goOnTo(page, '수정세금계산서_상품/품목 선택');
  await goOnTo(page, '수정세금계산서_상품/품목 수량선택');
  await fill(page, { [`${product} 수량`]: String(quantity) });
  await shown(page, `₩${total}`).waitFor();
  await goOnTo(page, '수정세금계산서 발행');
  await showPreview(page);
  await press(page, '발행완료');
  await topScene(page, 'editTaxBillFirstProcess');
  await choice(page, invoiceOver(totalBefore)).waitFor({ state: 'detached' });
  await press(page, /^(뒤로|닫기)$/);
}

longJourney(
  'a workplace is linked, bills a new client for a new product, is paid and revises, and its home shows all of it',
  { phone: { picture: samplePicture } },
  async (page) => {
    await press(page, /^다온마트 재무/);
    await recordBusiness(page);
    await linkTaxPortal(page);
    await linkBank(page);
    // Read only after linking, so that whatever the tax portal and the bank bring in is part of
    // the starting point.
    const before = await readHome(page);

    await addClient(page);
    await addProduct(page);
    await pressTab(page, '서류작성');
    await issueInvoice(page, 10, '110,000');
    await issueInvoice(page, 30, '330,000');
    await pressTab(page, '홈');
    expect(await readHome(page)).toEqual({
      revenue: before.revenue + 440_000,
      unpaid: before.unpaid + 440_000,
      openEntries: before.openEntries,
      openInvoices: before.openInvoices + 2,
    });

    await press(page, /^미수금/);
    await searchInProgress(page, client);
    await choice(page, invoiceOver('110,000')).click();
    await next(page).click();
    await topScene(page, 'unclassifiedHistory');
    // Pairing the invoice with a bank entry of the same amount takes one from each of the two
    // waiting counts.
    await choice(page, /110,000원/).click();
    await press(page, '저장');
    await topScene(page, 'matchingDoc');
    await choice(page, invoiceOver('110,000')).waitFor({ state: 'detached' });
    await press(page, /^(뒤로|닫기)$/);
    // The home that lay below has heard of the payment.
    await find(page, 'button', new RegExp(`^미수금\\D+${before.openInvoices + 1}$`)).waitFor();

    await pressTab(page, '서류작성');
    await reviseQuantity(page, '330,000', 20, '220,000');
    await pressTab(page, '홈');
    // Revenue is the 110,000 that was paid plus the revised 220,000. The payment has lowered only
    // the unpaid sum, which leaves 220,000, and one of the two invoices still waits.
    expect(await readHome(page)).toEqual({
      revenue: before.revenue + 330_000,
      unpaid: before.unpaid + 220_000,
      openEntries: before.openEntries - 1,
      openInvoices: before.openInvoices + 1,
    });
  },
);
