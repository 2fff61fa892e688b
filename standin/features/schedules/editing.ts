/** The weekly editor: its lock, its week, its templates, its save and its tutorial. Also what contracts write through. */
import type { ScheduleElement, ScheduleSaveRequest, WeekReply } from '#/api/clients/schedules';
import { addDays, day } from '../../data/calendar';
import { fullName } from '../../data/people';
import { employed, retired, type StaffMember } from '../../data/staff';
import { refuse, signed, type Call } from '../../endpoint';
import { managedStore, mayManage, memberOf, staffOf, storeOf } from '../../lookups';
import { addPattern, endSchedules, saveSchedules } from './changes';
import { scheduleSettingOf } from './data';
import { dateOf, schedulesOf } from './series';

/** The workplace of the call's path, when the caller may edit its schedules now. */
function editableStore(call: Call) {
  const { world, account } = call;
  const store = storeOf(call, call.ids.storeId);
  // The switch is asked about before the caller's rights, so where editing is off even somebody
  // without rights gets 30407.
  if (!scheduleSettingOf(world.schedules, store.store_id).schedule_setting_enabled) {
    refuse(30407, '일정 기능이 꺼져 있습니다. 사업장 설정에서 켜 주세요.');
  }
  if (!mayManage(call, store.store_id)) refuse(30404, '일정을 편집할 권한이 없습니다.');
  // No entry and null both mean that nobody is editing. The caller's own lock passes as well, so
  // an editor can go on loading, saving and taking the lock again.
  const editor = world.schedules.locks[store.store_id];
  if (editor && editor !== Number(account.userId)) {
    refuse(30404, `${fullName(world.people[editor]!)}님이 일정을 편집하고 있습니다.`);
  }
  return store;
}

/**
 * Whether the employment overlaps the days from `first` to `last`, both included. Dates are
 * compared as text, year first. Somebody who retired on the 10th still counts for a range that
 * starts on the 10th, but not for one from the 11th; a retired person without a date never counts.
 */
export const worksOnAnyDay = ({ status, join_date, retire_date }: StaffMember, first: string, last = first) =>
  join_date <= last && (status === employed || (status === retired && (retire_date ?? '') >= first));

function week(call: Call): WeekReply {
  const { store_id, timezone_id } = editableStore(call);
  const [from, to] = [Number(call.query.get('start_time')), Number(call.query.get('end_time'))];
  const [first, last] = [dateOf(timezone_id, from), dateOf(timezone_id, to)];
  const user_list = staffOf(call, store_id)
    .filter((member) => worksOnAnyDay(member, first, last))
    .map(({ user_id, position }) => {
      const person = call.world.people[user_id]!;
      return { user_id, position, username: fullName(person), profile_img: person.profile_img };
    });
  // Without anybody to show, the whole reply is null instead of a week with empty lists.
  if (user_list.length === 0) return { schedule_info: null };

  const schedule_map: Record<string, { all_schedule_and_rolls: Record<string, { schedule_list: ScheduleElement[] }> }> =
    {};
  // The date and the person are taken out of each element because they become the keys it is
  // stored under: first the date without dashes, then the user's id.
  for (const { date, user_id, ...element } of schedulesOf(call.world, store_id, from, to)) {
    const people = (schedule_map[date.replaceAll('-', '')] ??= { all_schedule_and_rolls: {} }).all_schedule_and_rolls;
    (people[user_id] ??= { schedule_list: [] }).schedule_list.push(element);
  }
  return { schedule_info: { user_list, schedule_map } };
}

/** The call's body, once it is sure to be about this workplace's own staff. */
function checkedBody(call: Call, storeId: number): ScheduleSaveRequest {
  const body: ScheduleSaveRequest = call.body;
  // Creations and deletions are all checked before the body is handed on, so a refusal for one
  // item leaves the schedules untouched by the others.
  for (const { store_id, user_id } of [...body.schedule_request, ...(body.deleted_schedule_request ?? [])]) {
    if (store_id !== storeId) refuse(30400, '다른 사업장의 일정입니다.');
    // Called for its check alone; the member it returns is not needed.
    memberOf(call, storeId, user_id);
  }
  return body;
}

function writeContractThrough(call: Call): void {
  const { store_id, timezone_id } = managedStore(call, call.ids.storeId);
  const body = checkedBody(call, store_id);
  // Today is taken in the workplace's zone, because `addPattern` cuts there: work that began on
  // another day ends yesterday at the latest, and work that begins today stays.
  addPattern(call.world, memberOf(call, store_id, body.schedule_user_id), body, day(0, timezone_id));
}

function retire(call: Call): void {
  const { store_id, timezone_id } = managedStore(call, call.ids.storeId);
  const member = memberOf(call, store_id, call.ids.userId);
  // `endSchedules` clears from the given day on, so the day after the last one is passed. With
  // retirement on the 10th it gets the 11th, and schedules run to the 10th at the latest. Without
  // a date, today is the last day.
  endSchedules(call.world, member, addDays(member.retire_date ?? day(0, timezone_id), 1));
}

const path = '/v1/schedule/:storeId';
const lockPath = `${path}/temp/qualification`;

export const editingEndpoints = [
  signed('GET', `${path}/template`, (call) => ({
    template_list: call.world.schedules.templates[storeOf(call, call.ids.storeId).store_id] ?? [],
  })),
  signed('GET', `${path}/list`, week),
  signed('POST', `${path}/list`, (call) => saveSchedules(call.world, checkedBody(call, editableStore(call).store_id))),
  signed('GET', lockPath, (call) => void editableStore(call)),
  signed('POST', lockPath, (call) => {
    // `editableStore` refuses while another user holds the lock, so it is not taken over here. Ids
    // are strings in the account and numbers in `locks`, hence the conversion.
    call.world.schedules.locks[editableStore(call).store_id] = Number(call.account.userId);
  }),
  signed('POST', `${lockPath}/:userId`, (call) => {
    const { store_id } = storeOf(call, call.ids.storeId);
    const { locks } = call.world.schedules;
    if (call.ids.userId !== call.account.userId) refuse(30404, '다른 사람의 편집은 끝낼 수 없습니다.');
    // Somebody who no longer holds the lock, or never did, gets a normal answer, and the lock of
    // whoever has it stays.
    if (locks[store_id] === Number(call.ids.userId)) locks[store_id] = null;
  }),
  signed('POST', `${path}/contract`, writeContractThrough),
  signed('POST', `${path}/retirement/:userId`, retire),
  signed('GET', '/v1/schedule/store/:storeId/setting', (call) => ({
    setting: scheduleSettingOf(call.world.schedules, storeOf(call, call.ids.storeId).store_id),
  })),
  signed('GET', '/v1/schedule/tutorial', ({ world, account }) => ({
    read: world.schedules.tutorialRead[account.userId] ?? false,
  })),
  signed('POST', '/v1/schedule/tutorial', (call) => {
    // The body is a bare number, the workplace's id. It is only looked up; what is remembered
    // belongs to the user, whatever the workplace.
    if (typeof call.body !== 'number') refuse(30400, '잘못된 요청입니다.');
    storeOf(call, call.body);
    call.world.schedules.tutorialRead[call.account.userId] = true;
  }),
];
