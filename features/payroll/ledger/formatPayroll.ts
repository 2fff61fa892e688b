/** The ledger of a pay run as HTML tables. Names and titles are other people's words, so every cell is escaped. */
import type { PayrollLedger } from '#/api/clients/payrollTransfer';
import { listOf } from '#/core/serverValues';
import { numberWithCommas } from '#/ui/text/formatText';
import { Palette } from '#/ui/theme';

type Row = readonly unknown[];

/**
 * A Map, because the keys come from the reply: in a plain object `constructor` would find an
 * inherited function instead of nothing.
 */
const taxTypes = new Map([
  ['EMPLOYEE', '일반 근로'],
  ['DAILY', '일용'],
  ['BUSINESS', '사업자'],
  ['ETC', '기타'],
  ['RETIRE', '퇴직'],
]);

export const getTaxType = (key: string) => taxTypes.get(key) ?? '';

export const PAYROLL_STYLE = `<style>
table { border: 2px solid black; border-collapse: collapse; margin: 20px 0; }
th, td { font-size: 13px; text-align: center; border: 1px solid black; padding: 0 5px; min-width: 25px; white-space: nowrap; }
.taxType { font-size: 18px; }
table, .taxType { font-family: sans-serif; }
</style>`;

/** The payslip's id, the employee number and the day of joining: digits, but no amounts. */
const plainColumns = [0, 1, 5];
/**
 * The first group holds the sign and the whole digits, so decimals are cut off, not rounded:
 * "12.7" gives "12". "3교대" and "2023-01-10" do not match and are shown as they came.
 */
const wholeTextIsNumber = /^\s*([+-]?\d+)(\.\d+)?\s*$/;

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * Null and undefined become empty text. All signs are replaced in a single pass, so the `&` of a
 * new entity is not escaped again.
 */
const escaped = (cell: unknown) => String(cell ?? '').replace(/[&<>"]/g, (sign) => entities[sign]!);

function bodyCell(cell: unknown, column: number): string {
  const text = escaped(cell);
  const wholePart = plainColumns.includes(column) ? undefined : wholeTextIsNumber.exec(text)?.[1];
  // BigInt keeps each digit of amounts too large for a number and tidies the rest: "-0", left over
  // from "-0.5", becomes "0".
  return `<td>${wholePart === undefined ? text : numberWithCommas(BigInt(wholePart).toString())}</td>`;
}

/**
 * The first row becomes the head and the others the body. `row.map` hands each cell's index to
 * `bodyCell` as its column, so `plainColumns` holds only while the reply keeps its column order.
 */
function table(key: string, [titles = [], ...staff]: readonly Row[]): string {
  const head = titles.map((title) => `<th>${escaped(title)}</th>`).join('');
  const body = staff.map((row) => `<tr>${row.map(bodyCell).join('')}</tr>`).join('');
  return (
    `<div class="taxType">${getTaxType(key)}</div><table>${PAYROLL_STYLE}` +
    `<thead><tr style="background-color: ${Palette.cloudyGrey2}">${head}</tr></thead><tbody>${body}</tbody></table>`
  );
}

/**
 * No ledger gives empty text. A key with null rows is left out, while one with an empty list still
 * gets its heading and an empty table.
 */
export function formatPayroll(ledger?: PayrollLedger | null): string {
  return Object.entries(ledger ?? {})
    .map(([key, rows]) => (rows ? table(key, listOf(rows).filter(Array.isArray)) : ''))
    .join('');
}

export const getPayrollHtml = formatPayroll;
