/** A document drawn as the form that everybody knows. */
import { escaped } from '../../../escaped';
import { onePagePdf } from '../../../pdf';
import type { Books, Document, Item } from './books';
import { amountsOf, totalsOf } from './documentRules';
import { partiesOf, type PartyDetails } from './documentViews';

/**
 * The Record type asks for a title for each document kind, so a new kind does not compile until it
 * is given one here. The title serves as both the page's title and its heading.
 */
const titles: Record<Document['documentType'], string> = {
  TaxInvoice: '전자세금계산서',
  ModifiedTaxInvoice: '수정전자세금계산서',
  SalesInvoice: '거래명세서',
  SimpleInvoice: '간이명세서',
  CashReceipt: '현금영수증',
  Estimate: '견적서',
  FixedCost: '고정비 지출내역',
  Card: '카드 승인내역',
};

/**
 * Groups thousands with commas whatever the machine's locale: 1234567 becomes 1,234,567, and a
 * negative amount keeps its minus sign.
 */
const won = (amount: number) => amount.toLocaleString('en-US');
/**
 * A document with fewer lines than this is filled up with blank rows; one with more simply grows.
 */
const leastRows = 4;

function partyCells(party: PartyDetails): string[] {
  // Only a number of exactly ten digits is regrouped, so 1234567890 prints as 123-45-67890. One of
  // another length fails the pattern and prints as it stands.
  const number = party.RegistrationNumber?.replace(/^(\d{3})(\d{2})(\d{5})$/, '$1-$2-$3');
  // Each party gives the same seven cells in the same order, which partyTable relies on to join
  // them by index. The break hint goes in after escaping, since escaping would otherwise turn the
  // tag into visible text; it lets a long email wrap before its @.
  return [
    ['등록번호', number],
    ['상호', party.CompanyName],
    ['대표자', party.OwnerName],
    ['주소', party.Address],
    ['업태', party.BusinessType],
    ['종목', party.BusinessItem],
    ['이메일', party.ManagerEmail],
  ].map(([title, value]) => `<th>${title}</th><td>${escaped(value).replace('@', '<wbr>@')}</td>`);
}

/** Side by side in one table, so that their rows stay level. */
function partyTable(parties: Record<string, PartyDetails>): string {
  const roles = Object.keys(parties).map((role) => `<th colspan="2"><b>${role}</b></th>`);
  const columns = Object.values(parties).map(partyCells);
  // Turns the columns into rows: row 0 joins the first cell of each party, row 1 the second, and
  // so on. The first party sets the number of rows, so at least one party must be passed.
  const rows = columns[0]!.map((_, row) => `<tr>${columns.map((cells) => cells[row]).join('')}</tr>`);
  // Each role spans two columns, a narrow one for the title and one for the value. The table
  // layout is fixed, so two roles need four col elements for the widths to hold.
  const widths = '<col class="title"><col>'.repeat(roles.length);
  return `<table class="parties">${widths}<tr>${roles.join('')}</tr>${rows.join('')}</table>`;
}

function itemRow(document: Document, item: Item): string {
  // The same function feeds the totals, so the printed lines add up to the printed sum. In a
  // revision that takes an invoice back, supply and tax print as negative while quantity and unit
  // price stay as entered.
  const { supply, tax } = amountsOf(document, item);
  const amounts = [item.quantity, item.unitPrice, supply, tax].map((value) => `<td class="sum">${won(value)}</td>`);
  const words = [item.productName, item.unit].map((text) => `<td>${escaped(text)}</td>`);
  return `<tr>${words.join('')}${amounts.join('')}<td>${escaped(item.note)}</td></tr>`;
}

export function documentPage(books: Books, document: Document): string {
  const title = titles[document.documentType];
  const { supplier, contractor, trustee } = partiesOf(books, document);
  const { totalSupplyAmount, totalTaxAmount, totalAmount } = totalsOf(document);
  // Seven cells match the seven headings of the item table and must change with them. One item
  // leaves three blank rows; with six items the difference is -2, and Math.max stops repeat from
  // throwing on it.
  const emptyRows = `<tr>${'<td>&nbsp;</td>'.repeat(7)}</tr>`.repeat(Math.max(0, leastRows - document.items.length));
  const purpose = document.purposeType && { RECEIPT: '영수', CHARGE: '청구' }[document.purposeType];
  // Purchases are drawn in blue and everything else in red, including documents whose issueType is
  // still null.
  const [ink, tint] = document.issueType === 'PURCHASE' ? ['#2a5db0', '#eef3fb'] : ['#c8372d', '#fdf0ef'];
  return `<!DOCTYPE html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
body { margin: 12px; font: 11px/1.4 "NanumGothic", sans-serif; color: #171e26; background: #fff; }
main { padding: 8px; border: 2px solid ${ink}; }
h1 { margin: 4px 0; font-size: 20px; letter-spacing: 4px; text-align: center; color: ${ink}; }
p { margin: 4px 0; text-align: right; }
table { width: 100%; margin-top: 6px; border-collapse: collapse; }
th, td { padding: 3px; border: 1px solid ${ink}; word-break: keep-all; overflow-wrap: anywhere; }
th { font-weight: normal; white-space: nowrap; color: ${ink}; background: ${tint}; }
.parties { table-layout: fixed; }
.title { width: 50px; }
.sum { text-align: right; white-space: nowrap; }
</style>
</head>
<body><main>
<h1>${title}</h1>
<p>승인번호 ${document.approvalNum ?? '-'}</p>
${document.revises ? `<p>당초 승인번호 ${document.revises.approvalNum}</p>` : ''}
${partyTable({ 공급자: supplier, 공급받는자: contractor })}
${document.trustee ? partyTable({ 수탁자: trustee }) : ''}
<table>
<tr><th>작성일자</th><th>공급가액</th><th>세액</th><th>합계금액</th></tr>
<tr><td>${document.postedDate}</td><td class="sum">${won(totalSupplyAmount)}</td><td class="sum">${won(totalTaxAmount)}</td><td class="sum"><b>${won(totalAmount)}</b></td></tr>
</table>
<table>
<tr><th>품목</th><th>규격</th><th>수량</th><th>단가</th><th>공급가액</th><th>세액</th><th>비고</th></tr>
${document.items.map((item) => itemRow(document, item)).join('\n')}${emptyRows}
</table>
${purpose ? `<p>이 금액을 <b>${purpose}</b>함</p>` : ''}
</main></body>
</html>`;
}

/** One page with the document's number and total, in the letters that every viewer has. */
export function documentPdf(document: Document): string {
  // The text goes straight into a PDF string, where an unbalanced parenthesis or a backslash would
  // need escaping. The number and the formatted total contain neither, and they stay within the
  // Latin letters that Helvetica can show.
  const text = `BT /F 18 Tf 60 760 Td (Document ${document.documentId}: KRW ${won(totalsOf(document).totalAmount)}) Tj ET`;
  return onePagePdf(text, '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>');
}
