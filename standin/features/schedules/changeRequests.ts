/** What members of staff have asked to have added, deleted or changed. */
import type { ScheduleChangeRequest } from '#/api/clients/schedules';
import { addDays, day } from '../../data/calendar';
import { fullName } from '../../data/people';
import type { SharedWorld } from '../../data/world';
import { coming } from './seed';
import { momentOn, timeOff } from './series';

/**
 * The omitted fields belong to the person and are added when a request is sent out, so they cannot
 * go stale here.
 */
export interface ChangeRequest extends Omit<ScheduleChangeRequest, 'username' | 'profile_img' | 'position'> {
  store_id: number;
  user_id: number;
}

export const pending = 'REQUEST';

/**
 * The store id may come as text, since it is turned into a number before comparing.
 */
export const pendingRequestsOf = (requests: Record<string, ChangeRequest>, storeId: unknown) =>
  Object.values(requests).filter(
    ({ store_id, request_status }) => store_id === Number(storeId) && request_status === pending,
  );

type Hours = [title: string | null, start: string, end: string];

const zone = 'Asia/Seoul';

/**
 * The action follows from which hours are given: both make 3, a change; only old ones make 2, a
 * deletion; no old ones make 1, an addition. At least one must be given, because the start that
 * searches go by is taken from the wanted hours, or else from the old ones.
 */
function request(userId: number, date: string, old: Hours | null, wanted: Hours | null, memo: string) {
  // Hours that were not given become null instead of a moment.
  const at = (time?: string) => (time ? momentOn(date, time, zone) : null);
  return {
    store_id: 101,
    user_id: userId,
    request_action: old ? (wanted ? 3 : 2) : 1,
    request_status: pending,
    schedule_type: 1,
    holiday_type: 0,
    schedule_title: wanted?.[0] ?? null,
    new_start_time: at(wanted?.[1]),
    new_end_time: at(wanted?.[2]),
    old_schedule_title: old?.[0] ?? null,
    old_start_time: at(old?.[1]),
    old_end_time: at(old?.[2]),
    schedule_start_time: at((wanted ?? old)![1])!,
    memo,
    reply: null,
    manager_name: null,
  };
}

/**
 * Makes four requests that wait and three that were answered. The answered ones hang on the first
 * of the current month: two fall on its first days, and the third nine days earlier, so it belongs
 * to the month before. With 1 March 2027 as the first, that one is on 20 February.
 */
export function seedRequests({ people }: SharedWorld): Record<string, ChangeRequest> {
  const [wednesday, friday] = [coming(3, zone), coming(5, zone)];
  // Keeps the year and month of today's date, as in "2027-03-", and puts day 01 behind them.
  const firstOfMonth = `${day(0, zone).slice(0, 8)}01`;
  const daytime: Hours = ['주간', '09:00', '18:00'];
  // These fields, like the answers below, are spread after the request so that they replace its
  // ordinary values.
  const paidLeave = { schedule_type: timeOff, holiday_type: 2 };
  const manager_name = fullName(people[1001]!);
  const approved = { request_status: 'CONFIRM', reply: '', manager_name };
  const rejected = (reply: string) => ({ request_status: 'DENIED', reply, manager_name });
  const requests = [
    request(2002, wednesday, daytime, ['주간', '10:00', '19:00'], '오전에 병원 예약이 있습니다.'),
    request(2003, wednesday, ['오후', '13:00', '18:00'], null, '시험이 있어 근무가 어렵습니다.'),
    request(2004, friday, null, [null, '17:00', '21:00'], '저녁 근무를 더 하고 싶습니다.'),
    {
      ...request(2001, addDays(friday, 7), null, ['연차', '00:00', '23:59:59'], '가족 행사가 있습니다.'),
      ...paidLeave,
    },
    {
      ...request(2002, firstOfMonth, ['주간', '10:00', '19:00'], daytime, '원래 시간에 나올 수 있습니다.'),
      ...approved,
    },
    {
      ...request(2003, addDays(firstOfMonth, 1), null, ['마감', '18:00', '22:00'], '근무를 늘리고 싶습니다.'),
      ...rejected('그 시간에는 인원이 충분합니다.'),
    },
    {
      ...request(2001, addDays(firstOfMonth, -9), daytime, null, '개인 사정이 있습니다.'),
      ...rejected('대신 근무할 사람이 없습니다.'),
    },
  ];
  // Each request is filed under its own id, 801 to 807, so key and field have to be numbered
  // alike.
  return Object.fromEntries(
    requests.map((one, index) => [801 + index, { ...one, schedule_staff_request_id: 801 + index }]),
  );
}
