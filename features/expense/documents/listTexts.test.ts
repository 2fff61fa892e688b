import type { DocumentRecord } from '../service/documents';
import { recurringTexts } from './autoIssue/recurringTexts';
import { documentFacts, partyBlocks } from './detail/detailFacts';
import { trackOf } from './listKit/processSteps';
import { bankEntryTexts } from './matching/bankEntryTexts';

test.each([
  [{ totalSupplyAmount: 10_000, totalTaxAmount: 1000 }, { amounts: '(공급가액 : 10,000원, 부가세 : 1,000원)' }],
  [{ totalSupplyAmount: 10_000, totalTaxAmount: 0 }, { amounts: '(공급가액 : 10,000원)' }],
  [{ totalTaxAmount: 1000 }, { amounts: '(부가세 : 1,000원)' }],
  [
    { totalAmount: 0, periodType: 'WEEKLY' as const },
    { amounts: '', total: '', cycle: '', period: '' },
  ],
  [{ periodStartDate: '2026-03-15' }, { period: '기간 : 2026년 03월 ~ 종료기한 없음' }],
])('a recurring document with %j', (record, texts) => {
  expect(recurringTexts(record)).toMatchObject(texts);
});

test.each([
  [{ type: 'DEPOSIT', bankName: '국민은행', accountNum: '1234567890' }, '입금계좌 : 국민은행 ******7890', '1,500원'],
  [{ type: 'DEPOSIT', accountNum: '12345' }, '입금계좌 : *****', '1,500원'],
  [{ type: 'WITHDRAWAL' }, '출금계좌 :', '-1,500원'],
] as const)('a bank entry with %j', (entry, account, amount) => {
  expect(bankEntryTexts({ ...entry, transactionAmount: 1500 })).toMatchObject({ account, amount, date: '' });
});

test.each([
  [true, 200, { position: 1, dates: ['2026.03.01', '2026.04.01'] }],
  [false, 999, { position: -1, dates: ['2026.03.01', ''] }],
])('the track of a document that recurs (%s) and is at step %i', (isRoutine, currentProcess, expected) => {
  const processes = [
    { processSeq: 100, title: '작성', completeDate: '2026-03-01' },
    { processSeq: 200, title: '발급(예정)', completeDate: null },
  ];
  const { position, steps } = trackOf({
    isRoutine,
    issueDate: '2026-04-01',
    processInfo: { currentProcess, processes },
  });
  expect({ position, dates: steps.map(({ date }) => date) }).toEqual(expected);
});

test('a card approval is always taxed, and has no purpose, serial number or period', () => {
  const facts = Object.fromEntries(documentFacts({ documentType: 'Card', taxType: 'FREE' } as DocumentRecord));
  expect(Object.keys(facts)).toEqual(['문서구분', '과세종류', '매입/매출', '승인번호', '작성일자', '발급일자']);
  expect(facts).toMatchObject({ 문서구분: '카드 승인내역', 과세종류: '과세' });
});

test("only a sale shows the buyer and the buyer's second contact; the trustee's number stays as stored", () => {
  const companyInfo = {
    contractorRegistrationNumber: '1112233333',
    contractorManagerName2: '둘째',
    supplierRegistrationNumber: '4445566666',
    trusteeCompanyName: '수탁',
    trusteeRegistrationNumber: '7778899999',
  };
  const shown = (issueType: DocumentRecord['issueType']) =>
    partyBlocks({ issueType, companyInfo }).flatMap(({ facts }) => facts.flatMap(([, value]) => value ?? []));
  expect(shown('REVENUE')).toEqual(['111-22-33333', '둘째', '7778899999', '수탁']);
  expect(shown('CONSIGNMENT')).toEqual(['444-55-66666', '7778899999', '수탁']);
});

test('a document tells the day on which it was written from the one on which it was issued', () => {
  const dates = { postedDate: '2026-03-01', issueDate: '2026-04-02' };
  expect(Object.fromEntries(documentFacts(dates as DocumentRecord))).toMatchObject({
    작성일자: '2026년 3월 1일',
    발급일자: '2026년 4월 2일',
  });
});
