/*
 * Checks the ledger's HTML by picking cells out of the text with regular expressions: how values
 * are shown, that markup is escaped, and which tables appear in what order.
 */
import { formatPayroll } from './formatPayroll';

const cellsOf = (html: string, tag = 'td') =>
  [...html.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, 'g'))].map((m) => m[1]);
/**
 * The first row of a table is its titles, so an empty one goes before the row under test. Nulls
 * then push the cell into the wanted column, eight of them for column 8.
 */
const shown = (cell: string | number | null, column: number) =>
  cellsOf(formatPayroll({ DAILY: [[], [...Array<null>(column).fill(null), cell]] }))[column];

test.each([
  [3610888, 8, '3,610,888'],
  ['-50000', 8, '-50,000'],
  [0, 8, '0'],
  [12.7, 8, '12'],
  [-0.5, 8, '0'],
  [null, 8, ''],
  ['3교대', 3, '3교대'],
  ['2023-01-10', 6, '2023-01-10'],
  [20299, 0, '20299'],
  ['008', 1, '008'],
  [20230110, 5, '20230110'],
])('%p in column %i shows as %p', (cell, column, text) => {
  expect(shown(cell, column)).toBe(text);
});

// The markup goes in as key, title and cell at once, and the set must shrink to its one escaped
// form.
test('no cell, title or key can bring markup into the page', () => {
  const markup = '<img src="x" onerror=a&b>';
  const html = formatPayroll({ [markup]: [[markup], Array<string>(7).fill(markup)] });
  expect(html).not.toContain('<img');
  expect(new Set([...cellsOf(html), ...cellsOf(html, 'th')])).toEqual(
    new Set(['&lt;img src=&quot;x&quot; onerror=a&amp;b&gt;']),
  );
});

test('tables keep the order of the reply, and their titles are no amounts', () => {
  // `constructor` is a name that every plain object inherits, so it shows that the lookup of
  // headings finds only its own keys. `ETC` is null and must leave no table.
  const html = formatPayroll({ RETIRE: [[0, 1, 2024]], ETC: null, EMPLOYEE: [], constructor: [] });
  expect([...html.matchAll(/class="taxType">(.*?)</g)].map((m) => m[1])).toEqual(['퇴직', '일반 근로', '']);
  expect(cellsOf(html, 'th')).toEqual(['0', '1', '2024']);
  expect(formatPayroll(undefined)).toBe('');
});
