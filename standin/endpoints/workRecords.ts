/** Work records: those that need a look, those that the owner changes, and requests for overtime. */
import type { WorkRecordChange } from '#/api/clients/staff';
import type {
  AbnormalRecordEntry,
  DuplicateDeviceEntry,
  DuplicateRecord,
  OvertimeRequest,
} from '#/api/clients/workRecords';
import { withoutBreaks } from '../data/staff';
import { hour, minute } from '../data/calendar';
import { approvedOvertime } from '../data/monthOfWork';
import { fullName } from '../data/people';
import type { Overtime, WorkRecord } from '../data/workRecords';
import { staffKey } from '../data/world';
import { refuse, signed, unsigned, type Call } from '../endpoint';
import { managedStore, memberOf, storeOf } from '../lookups';

/**
 * Ids from a body or a path may be text, and the stored ones are compared with ===, hence the
 * conversion.
 */
const recordsOf = ({ world }: Call, storeId: unknown): WorkRecord[] =>
  Object.values(world.workRecords).filter(({ store_id }) => store_id === Number(storeId));

/** Who a record is about, as lists show it. */
function worker({ world }: Call, { store_id, user_id }: WorkRecord) {
  const person = world.people[user_id]!;
  // Someone with no staff entry at this workplace still gets a row, with position 0.
  const position = world.staff[staffKey(store_id, user_id)]?.position ?? 0;
  return { user_id, user_name: fullName(person), profile_img: person.profile_img, position };
}

function abnormalRecords(call: Call): AbnormalRecordEntry[] {
  // Without dates the range is open at both ends. A record is placed by its start or, when that is
  // missing, by its end, because an abnormal record often has just one of the two.
  const { store_id, start_date = 0, end_date = Infinity } = call.body;
  storeOf(call, store_id);
  return recordsOf(call, store_id)
    .filter(({ status }) => status === 'abnormal')
    .filter(
      ({ start_time, end_time }) => (start_time ?? end_time)! >= start_date && (start_time ?? end_time)! <= end_date,
    )
    .map((record) => ({
      ...worker(call, record),
      rolls_id: record.rolls_id,
      status: record.status,
      commute_start_time: record.start_time,
      commute_end_time: record.end_time,
    }));
}

// Shared phones

function duplicateRecord(call: Call, rollsId: number, model: string): DuplicateRecord[] {
  const record = call.world.workRecords[rollsId];
  // The phone's list keeps the ids of records that change() may have deleted since. An empty array
  // lets flatMap in sharedPhones drop them without leaving a gap.
  if (!record) return [];
  const { user_name, ...person } = worker(call, record);
  // The times are taken out of the rest so that they go out only under their _e names, as
  // user_name goes out only as username.
  const { start_time, end_time, ...rest } = record;
  const times = { start_time_e: start_time, end_time_e: end_time };
  return [{ ...rest, ...person, ...times, username: user_name, start_device_model: model, end_device_model: model }];
}

function sharedPhones(call: Call): DuplicateDeviceEntry[] {
  // The id is taken from the workplace that was found, so the strict comparison below does not
  // depend on how the body wrote it.
  const { store_id } = storeOf(call, call.body.store_id);
  return Object.values(call.world.sharedPhones)
    .filter((phone) => phone.store_id === store_id)
    .map(({ rolls, ...phone }) => {
      const rollsList = rolls.flatMap((id) => duplicateRecord(call, id, phone.parent_device_model));
      return { deviceList: { ...phone, rollsList } };
    });
}

// Overtime

function overtimeRequest(call: Call, record: WorkRecord, request?: Overtime): OvertimeRequest {
  // The record's status is renamed and its times get a rolls_ prefix, because start_time and
  // end_time in the answer are those of the overtime request.
  const { rolls_id, store_id, status: roll_status, extra_work_time } = record;
  const times = { rolls_start_time: record.start_time, rolls_end_time: record.end_time };
  // A record with overtime but no request still needs these fields, so they are filled with null.
  const asked = request ?? { start_time: null, end_time: null, request_status: null };
  return { ...worker(call, record), rolls_id, store_id, roll_status, extra_work_time, ...times, ...asked };
}

function waitingOvertime(call: Call): OvertimeRequest[] {
  const { store_id, rolls_extra_request_id: id } = call.body;
  storeOf(call, store_id);
  // Given an id, that one request is returned whatever its status; without an id, just those still
  // at REQUEST. The workplace is checked only after the record is joined on, since it is read from
  // the record, and a request whose record is gone drops out there.
  return Object.values(call.world.overtime)
    .filter((request) => (id ? request.rolls_extra_request_id === Number(id) : request.request_status === 'REQUEST'))
    .sort((a, b) => b.start_time - a.start_time)
    .map((request) => ({ request, record: call.world.workRecords[request.rolls_id] }))
    .filter(({ record }) => record?.store_id === Number(store_id))
    .map(({ request, record }) => overtimeRequest(call, record!, request));
}

/** A month's requests, and the records with overtime that nobody has asked for; the newest first. */
function overtimeHistory(call: Call): OvertimeRequest[] {
  const { store_id, user_id, request_start_date, request_end_date } = call.body;
  storeOf(call, store_id);
  // Keyed by record, so that each record finds its request in one step. If two requests name the
  // same record, the later one in the list wins.
  const requests = new Map(Object.values(call.world.overtime).map((request) => [request.rolls_id, request]));
  // A null user_id means everybody. The dates are compared with the start of the work record, not
  // with the time of the request.
  return recordsOf(call, store_id)
    .filter((record) => record.extra_work_time > 0 || requests.has(record.rolls_id))
    .filter((record) => user_id === null || record.user_id === Number(user_id))
    .filter(({ start_time }) => start_time! >= request_start_date && start_time! <= request_end_date)
    .sort((a, b) => b.start_time! - a.start_time!)
    .map((record) => overtimeRequest(call, record, requests.get(record.rolls_id)));
}

/** Where the owner has set a time, all between the two counts, less breaks and what is overtime. */
function countedMinutes(start: number | null, end: number | null, overtime = 0): number {
  // Overtime comes off before the breaks. Nine hours with 60 minutes of overtime pass 540 - 60 =
  // 480 to withoutBreaks; half an hour with 60 minutes of overtime is held at 0 instead of going
  // negative. A missing start or end counts as 0 minutes.
  return start && end ? withoutBreaks(Math.max(0, (end - start) / minute - overtime)) : 0;
}

function decideOvertime(call: Call): void {
  const { store_id, rolls_extra_request_id, decision_status, memo, start_time, end_time } = call.body;
  managedStore(call, store_id);
  const request = call.world.overtime[rolls_extra_request_id] ?? refuse(1601, '요청을 찾을 수 없습니다.');
  // The decision's times replace the requested ones, whatever the decision is.
  Object.assign(request, { request_status: decision_status, decision_memo: memo, start_time, end_time });
  const record = call.world.workRecords[request.rolls_id];
  // A confirmation without both times counts as not confirmed, and the record's overtime becomes 0
  // below.
  const isConfirmed = decision_status === 'CONFIRM' && start_time && end_time;
  // The decision is already stored on the request by now; only the update of the record is skipped
  // when that record no longer exists.
  if (!record) return;
  // Minutes from the difference of two timestamps: 18:00 to 20:00 gives 120. A decision other than
  // CONFIRM takes earlier approved overtime away again.
  record.extra_work_time = isConfirmed ? (end_time - start_time) / minute : 0;
  // Must follow the line above, as it subtracts the new overtime. Records in which the owner set
  // neither time keep their adjust_work_minutes.
  if (record.is_owner_made_start || record.is_owner_made_end)
    record.adjust_work_minutes = countedMinutes(record.start_time, record.end_time, record.extra_work_time);
}

// Changes by the owner

function workRecord(
  call: Call,
  times: { store_id: unknown; user_id: unknown; start: number | null; end: number | null },
  overtime = 0,
) {
  const { start, end } = times;
  // The stored ids are used from here on, not those of the request, which are typed unknown.
  const { store_id, user_id } = memberOf(call, times.store_id, times.user_id);
  // A shift that began less than 24 hours ago and has no end may still be running. A start in the
  // future passes too, because the difference is then negative.
  const isOpen = Boolean(start) && !end && Date.now() - start! < 24 * hour;
  // With no end, a start 3 hours ago is normal and one 25 hours ago is abnormal, which puts it in
  // the list that abnormalRecords returns. An end without a start is abnormal as well.
  const status = (start && end) || isOpen ? ('normal' as const) : ('abnormal' as const);
  // Both times count as the owner's here, as is right for a new record; change() overrides the two
  // flags when it edits an existing one.
  return {
    store_id,
    user_id,
    start_time: start || null,
    end_time: end || null,
    status,
    adjust_work_minutes: countedMinutes(start, end, overtime),
    extra_work_time: overtime,
    is_owner_made_start: true,
    is_owner_made_end: Boolean(end),
  };
}

function add(call: Call, times: Parameters<typeof workRecord>[1]): void {
  // The counter is shared by the whole world, so ids are unique across kinds of data but not
  // consecutive. If workRecord refuses, the number is used up and no record is stored.
  const rolls_id = ++call.world.lastId;
  call.world.workRecords[rolls_id] = { rolls_id, ...workRecord(call, times) };
}

/**
 * The modify_type that asks for deletion.
 */
const removed = 4;

function change(
  call: Call,
  { rolls_id, modify_type, store_id, user_id, start_time, end_time }: WorkRecordChange,
): void {
  managedStore(call, store_id);
  // Empty times become null, the form in which records store them; otherwise the comparison below
  // would take an unset time for a change.
  const times = { store_id, user_id, start: start_time || null, end: end_time || null };
  // Deletion is tested first, so the times sent with it are ignored. After that, a missing or zero
  // rolls_id means a new record.
  if (modify_type === removed) delete call.world.workRecords[rolls_id];
  else if (!rolls_id) add(call, times);
  else {
    const old = call.world.workRecords[rolls_id] ?? refuse(1604, '근무기록을 찾을 수 없습니다.');
    const [isStartChanged, isEndChanged] = [old.start_time !== times.start, old.end_time !== times.end];
    // The client may send rows that nobody touched. Leaving here keeps them from being marked as
    // the owner's and from having their minutes and status worked out again.
    if (!isStartChanged && !isEndChanged) return;
    // Approved overtime is looked up again so that an edit does not wipe it out; a record without
    // any gets 0. The last argument wins, so a time counts as the owner's if it was already or if
    // it changes now.
    Object.assign(old, workRecord(call, times, approvedOvertime(call.world).get(old.rolls_id)), {
      is_owner_made_start: old.is_owner_made_start || isStartChanged,
      is_owner_made_end: old.is_owner_made_end || isEndChanged,
    });
  }
}

/** The list is left out when there is nothing to complete. */
function abnormalList(call: Call) {
  const records = abnormalRecords(call);
  return records.length > 0 ? { storeAbnormalCommuteList: records } : {};
}

const path = '/api/v3/rolls';
const staffPath = '/api/v3/owner/manageStaff';

export const workRecordEndpoints = [
  unsigned('POST', `${path}/getAbnormalCommuteForStore`, abnormalList),
  unsigned('POST', `${path}/getAbnormalCommuteForStoreDate`, abnormalList),
  unsigned('POST', `${path}/getDeviceDuplicateList`, (call) => ({ mapList: sharedPhones(call) })),
  unsigned('POST', `${path}/confirmRollsDeviceDuplicate`, (call) => {
    managedStore(call, call.body.store_id);
    // Confirming removes just the notice about the shared phone; the work records it refers to
    // stay.
    delete call.world.sharedPhones[call.body.parent_uuid];
  }),
  signed('POST', `${path}/getRequestExtraRollsList`, (call) => ({ entities: waitingOvertime(call) })),
  signed('POST', `${path}/getRequestExtraDecisionList`, (call) => ({ entities: overtimeHistory(call) })),
  signed('POST', `${path}/updateRequestExtraRolls`, decideOvertime),
  unsigned('POST', `${staffPath}/createRolls`, (call) => {
    // The body is a list, handled one by one. Each entry names its own workplace, so permission is
    // looked up for each, and entries before a refused one have been added by then.
    for (const { start_date, end_date, store_id, user_id } of call.body) {
      managedStore(call, store_id);
      add(call, { store_id, user_id, start: start_date, end: end_date });
    }
  }),
  signed('POST', `${staffPath}/updateRollsList`, (call) => {
    // Applied in order, so a later change to the same record sees the result of an earlier one.
    for (const changed of call.body) change(call, changed);
  }),
];
