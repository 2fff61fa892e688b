/*
 * Checks how requests are worded, grouped by day and filtered. A complete sample request is the
 * base, and each case overrides only the fields it is about.
 */
import type { ScheduleChangeRequest } from '#/api/clients/schedules';
import { languageService } from '#/core/language';
import { at, endOf, setClock } from '../engine/testRecords';
import { filterRequests, groupByDay } from './requestSections';

setClock();
// The expected titles are Korean, so the language has to be set before the cases run.
beforeAll(() => languageService.setCurrentLan('ko'));

const request = (known: Partial<ScheduleChangeRequest>) =>
  ({
    request_action: 3,
    schedule_type: 1,
    holiday_type: 0,
    schedule_start_time: at('03-11 10:00'),
    old_schedule_title: '주간',
    old_start_time: at('03-11 09:00'),
    old_end_time: at('03-11 18:00'),
    schedule_title: null,
    new_start_time: at('03-11 10:00'),
    new_end_time: at('03-11 19:00'),
    ...known,
  }) as ScheduleChangeRequest;

/**
 * Has no end of its own: each case below adds one, since the end decides whether the leave counts
 * as a whole day.
 */
const leave = { request_action: 1, schedule_type: 2, schedule_title: '연차', new_start_time: at('03-11') };

// A leave from midnight is a whole day if it ends at the day's last instant or at 23:59:59, but
// one ending at 23:59 prints its hours. A null title is left out together with its comma.
test.each([
  [{}, '주간 (09:00 - 18:00)', '10:00 - 19:00'],
  [{ request_action: 2, schedule_type: 2, holiday_type: 1 }, '휴무 (09:00 - 18:00  |  주간, 무급)', undefined],
  [{ ...leave, new_end_time: endOf('03-11') }, undefined, '휴무 (하루종일  |  연차, 유급)'],
  [{ ...leave, new_end_time: at('03-11 23:59:59') }, undefined, '휴무 (하루종일  |  연차, 유급)'],
  [{ ...leave, new_end_time: at('03-11 23:59'), schedule_title: null }, undefined, '휴무 (00:00 - 23:59  |  유급)'],
])('the titles of %j', (known, before, after) => {
  expect(groupByDay([request(known)])[0]!.data[0]).toMatchObject({ before, after });
});

test("requests stand under the workplace's days, earliest first", () => {
  // The index becomes the id, so 0 is the request just after midnight, which must fall on the next
  // day. Ids 2 and 3 share 08:00 and keep their given order, hence 2, 3, 1.
  const times = ['03-12 00:30', '03-11 23:30', '03-11 08:00', '03-11 08:00'];
  const sections = groupByDay(
    times.map((time, id) => request({ schedule_staff_request_id: id, schedule_start_time: at(time) })),
  );
  expect(sections.map(({ title, data }) => [title, data.map((one) => one.schedule_staff_request_id)])).toEqual([
    ['2024년 3월 11일 (월)', [2, 3, 1]],
    ['2024년 3월 12일 (화)', [0]],
  ]);
});

// An empty keyword keeps the request without a name, while "DA" drops it and matches both names
// regardless of case. The "." finds nothing, which shows that the keyword is taken literally and
// not as a pattern.
test.each([
  ['full', '', ['Ada', 'Dario', null]],
  ['full', 'DA', ['Ada', 'Dario']],
  ['full', '.', []],
  ['approve', '', ['Ada']],
  ['reject', 'da', ['Dario']],
] as const)('the history under %s, searched for "%s"', (option, keyword, names) => {
  const requests = [
    request({ username: 'Ada', request_status: 'CONFIRM' }),
    request({ username: 'Dario', request_status: 'DENIED' }),
    request({ username: null, request_status: 'CANCELED' }),
  ];
  expect(filterRequests(requests, option, keyword).map(({ username }) => username)).toEqual(names);
});
