/** The staff's requests: those that wait, those of a month that were answered, and the answers. */
import type { ScheduleChangeRequest, ScheduleDecision } from '#/api/clients/schedules';
import { fullName } from '../../data/people';
import { staffKey } from '../../data/world';
import { refuse, signed, type Call } from '../../endpoint';
import { managedStore, storeOf } from '../../lookups';
import { pending, pendingRequestsOf, type ChangeRequest } from './changeRequests';
import { grantRequest } from './changes';

/**
 * Adds the fields that the stored request leaves out, on a copy, so names and pictures are as
 * current as the world. The person must exist, while a missing staff entry only gives position 0.
 */
function withPerson({ world }: Call, request: ChangeRequest): ScheduleChangeRequest {
  const person = world.people[request.user_id]!;
  const position = world.staff[staffKey(request.store_id, request.user_id)]?.position ?? 0;
  return { ...request, username: fullName(person), profile_img: person.profile_img, position };
}

function search(call: Call): ChangeRequest[] {
  const { query, world } = call;
  const { store_id } = storeOf(call, query.get('search_store_id'));
  // Waiting requests are listed whatever their date, and the span below applies to answered ones
  // only.
  if (query.get('search_type') === '2') return pendingRequestsOf(world.schedules.requests, store_id);
  const [from, to] = [Number(query.get('search_start_date')), Number(query.get('search_end_date'))];
  // Goes by the start of the shift concerned, not by when the request was made or answered. Both
  // ends are included.
  return Object.values(world.schedules.requests)
    .filter((request) => request.store_id === store_id && request.request_status !== pending)
    .filter(({ schedule_start_time }) => schedule_start_time >= from && schedule_start_time <= to);
}

/** All of a call's decisions are taken, or none; also about a request that was answered before. */
function decide(call: Call): void {
  const { world, account } = call;
  const { store_id } = managedStore(call, call.ids.storeId);
  // First of two passes: it finds each request in this store and changes nothing. One unknown id
  // refuses the whole call here, before the loop below has written an answer, so a list of three
  // with a wrong last id leaves the first two as they were.
  const decided = (call.body as ScheduleDecision[]).map(({ schedule_staff_request_id: id, request_status, reply }) => {
    const request = Object.values(world.schedules.requests).find(
      (one) => one.store_id === store_id && one.schedule_staff_request_id === id,
    );
    return { request: request ?? refuse(30410, '요청을 찾을 수 없습니다.'), request_status, reply };
  });
  for (const { request, ...answer } of decided) {
    // Writes into the stored request itself, which is how an answered one leaves the waiting list
    // and its count. The name is that of the account that made the call.
    Object.assign(request, answer, { manager_name: fullName(world.people[account.userId]!) });
    // Only a confirmed request goes on to the schedule; any other answer ends with the status and
    // reply.
    if (answer.request_status === 'CONFIRM') grantRequest(world, request);
  }
}

export const answerEndpoints = [
  signed('GET', '/v1/schedule/scheduleMemberRequest', (call) => ({
    result: search(call).map((request) => withPerson(call, request)),
  })),
  signed('POST', '/v1/schedule/:storeId/scheduleMemberRequest/approve', decide),
  signed('GET', '/v1/schedule/:storeId/dashboard/scheduleStaffRequest', (call) => {
    const { store_id } = storeOf(call, call.ids.storeId);
    return { schedule_member_request_cnt: pendingRequestsOf(call.world.schedules.requests, store_id).length };
  }),
];
