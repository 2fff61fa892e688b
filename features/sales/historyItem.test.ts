/*
 * Pins the Korean texts for calls and ages at one frozen moment, 2026-01-01 01:00 in Seoul.
 * Language, zone and clock are set once before the tests. The zone lives in a shared object, so a
 * change made in one test outlasts it, and a later test that needs Seoul sets it again.
 */
import { CommonData } from '#/core/commonData';
import { strings } from '#/core/texts/strings';
import { convertCallInfo, convertCreatedAt, toHistoryItem } from './historyItem';

// Already the new year in Seoul
const now = Date.parse('2025-12-31T16:00:00Z');

beforeAll(() => {
  strings.setLanguage('ko');
  CommonData.getInstance().setTimezone('Asia/Seoul');
  jest.useFakeTimers({ now });
});

it.each([
  [null, ''],
  [0, ''],
  [60, ' 부터 60 초 동안 통화함'],
  [61, ' 부터 1 분 동안 통화함'],
  [3600, ' 부터 60 분 동안 통화함'],
  [3601, ' 부터 1 시간 0 분 동안 통화함'],
  [3725, ' 부터 1 시간 2 분 동안 통화함'],
])('tells of a call of %s seconds', (seconds, text) => {
  expect(convertCallInfo(now, seconds)).toBe(`2026-01-01 01:00:00${text}`);
});

// Negative seconds lie ahead of the clock: -500 is a good eight minutes in the future and still
// reads as just now.
it.each([
  [-500, 'just now'],
  [59.9, 'just now'],
  [60, '1분'],
  [3600, '1 시간'],
  [86_399, '23 시간'],
  [86_400, '2025년 12월 31일'],
])('writes %s seconds ago as %s', (seconds, text) => expect(convertCreatedAt(now - seconds * 1000)).toBe(text));

// The frozen moment is 2025-12-31 11:00 in New York, the same year as the March date. In Seoul it
// is already 2026, and the year would be written.
it('leaves out the year while it is the same at the workplace', () => {
  CommonData.getInstance().setTimezone('America/New_York');
  expect(convertCreatedAt('2025-03-05T12:00:00Z')).toBe('3월 05일');
});

it('tells when a call began and how long it took, beside when it was noted', () => {
  CommonData.getInstance().setTimezone('Asia/Seoul');
  const times = { callStartDatetime: now - 7_200_000, durationSecond: 61, createdAt: now - 3_600_000 };
  const item = toHistoryItem({ storeId: 1, leadId: 2, historyId: 3, type: 'TEL', ...times });
  expect(item).toMatchObject({ logInfo: '2025-12-31 23:00:00 부터 1 분 동안 통화함', createdAt: '1 시간' });
});

// A length of 0 and a missedCall of false count as having none, so both come out as null.
it('makes up no time for an entry that has none', () => {
  const item = toHistoryItem({
    storeId: 1,
    leadId: 2,
    historyId: 3,
    type: 'TEL',
    durationSecond: 0,
    missedCall: false,
  });
  expect(item).toMatchObject({ logInfo: '', createdAt: '', durationSecond: null, missedCall: null, attachFiles: [] });
});
