/*
 * Checks the text helpers of this folder as plain functions, without rendering. Tables of cases
 * feed the highlighter, the marker reader, the link splitter and the dates. Runs are drawn back
 * into one string, with brackets or angle brackets around the special ones, so a wrong cut and a
 * lost character both show.
 */
import { CommonData } from '#/core/commonData';
import { dateText } from './dateText';
import { ellipsis, numberWithCommas } from './formatText';
import { splitAtLink } from './splitAtLink';
import { readMarkedWords, splitAtWords } from './splitAtWords';

/** Highlighted runs stand in brackets. */
const drawn = (text: string, words: string[]) =>
  splitAtWords(text, words)
    .map((run) => (run.isHighlighted ? `[${run.text}]` : run.text))
    .join('');

// As a pattern, "1." would also match the "10" of 10.5. The overlapping words cover characters 0
// to 3 and 2 to 4, which join into one run.
it.each([
  ['a word wherever it stands, whatever its case', 'Kelvo and kelvo', ['KELVO'], '[Kelvo] and [kelvo]'],
  ['signs as they are, not as patterns', '1. (a+b) 10.5', ['1.', '(a+b)'], '[1.] [(a+b)] 10.5'],
  ['words that overlap', '근무시간표', ['근무시간', '시간표'], '[근무시간표]'],
  ['nothing for an empty word', '급여', [''], '급여'],
  ['an empty text', '', ['급여'], ''],
])('highlights %s', (_case, text, words, expected) => {
  expect(drawn(text, words)).toBe(expected);
});

// A marked word must close on its own line. In the last two rows the markers still vanish from the
// text, but no word is reported.
it.each([
  ['{{1.}} 누르고 {{2.}} 기다리세요', '1. 누르고 2. 기다리세요', ['1.', '2.']],
  ['{{한 줄\n다음 줄}}', '한 줄\n다음 줄', []],
  ['짝이 없는 {{표시', '짝이 없는 표시', []],
])('reads the marked words of %j', (marked, text, words) => {
  expect(readMarkedWords(marked)).toEqual({ text, words });
});

// "İ" takes two units in lower case, so plain lowering would move the link's position by two in
// the row with "İİ".
it.each([
  ['keeps every occurrence', 'see a.kr or a.kr', 'see a.kr or a.kr', 'A.KR', 'see <a.kr> or <a.kr>'],
  ['takes in a lone www.', 'www.a.kr!', 'www.a.kr!', 'a.kr', '<www.a.kr>!'],
  ['is plain without the link', 'no link', 'no link', 'a.kr', 'no link'],
  ['is plain where the link is cut off', 'see a.kr', 'see a...', 'a.kr', 'see a...'],
  ['counts letters that grow in lower case once', 'İİ A.kr!', 'İİ A.kr!', 'a.KR', 'İİ <A.kr>!'],
  ['takes signs as they are', 'a+b.kr a.kr', 'a+b.kr a.kr', 'a+b.kr', '<a+b.kr> a.kr'],
])('a text with a link %s', (_case, whole, shown, link, expected) => {
  const runs = splitAtLink(whole, shown, link);
  expect(runs.map(({ text, isLink }) => (isLink ? `<${text}>` : text)).join('')).toBe(expected);
});

it('a link may be of any length', () => {
  // Both calls use the long address: one where the shown text cuts it off, one where only the case
  // differs.
  const link = `a.kr/${'x'.repeat(100_000)}`;
  expect(splitAtLink(`see ${link}`, 'see a...', link)).toEqual([{ text: 'see a...', isLink: false }]);
  expect(splitAtLink(link, link, link.toUpperCase())).toEqual([{ text: link, isLink: true }]);
});

// The number is 03:00 UTC on 1 January, which is 22:00 on 31 December in New York. A written date
// keeps its day, and a month alone starts on its first.
it.each([
  ['2026-01-01', '2026.01.01'],
  [Date.UTC(2026, 0, 1, 3), '2025.12.31'],
  ['2026-07', '2026.07.01'],
  [null, ''],
  ['soon', ''],
])('the date %j reads "%s" on the clock of New York', (date, text) => {
  CommonData.getInstance().setTimezone('America/New_York');
  expect(dateText(date, 'YYYY.MM.DD')).toBe(text);
});

it('formats numbers and cuts texts', () => {
  expect([0, 999, 1000, 1234567, '-1234', 1234.56789].map(numberWithCommas)).toEqual([
    '0',
    '999',
    '1,000',
    '1,234,567',
    '-1,234',
    '1,234.56789',
  ]);
  expect([ellipsis('가나다', 3), ellipsis('가나다라', 3)]).toEqual(['가나다', '가나다...']);
});
