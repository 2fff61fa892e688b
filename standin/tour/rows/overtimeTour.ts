/*
 * Puts one known overtime request into the world and opens the scenes that list, decide or recall
 * it. The rows share a prepare step that writes a work record and its request, both under id 2.
 * Where a scene needs the request itself, theRequest fetches it through the API after that step,
 * so the scene gets the shape a list would hand it.
 */
import type { OvertimeRequest, OvertimeRequestStatus } from '#/api/clients/workRecords';
import { hour, onClock } from '../../data/calendar';
import { beginOf } from '../../data/workRecords';
import type { Played, TourRow } from '../tourRow';

const barista = 2002;
const memo = '행사 준비로 늦게까지 남았습니다.';

/** Whatever chance has seeded, the barista has asked for two hours on the first of this month. */
const askForOvertime =
  (request_status: OvertimeRequestStatus) =>
  ({ world }: Played) => {
    // Midnight is taken on the Seoul clock, so the day does not shift with the time zone of the
    // machine.
    const first = onClock('Asia/Seoul').startOf('month').valueOf();
    for (const record of Object.values(world.workRecords)) {
      // The end is exclusive: a record that begins at the next midnight belongs to the second day
      // and stays.
      const isThatDay = beginOf(record) >= first && beginOf(record) < first + 24 * hour;
      if (record.user_id === barista && isThatDay) delete world.workRecords[record.rolls_id];
    }
    // Overtime runs from 18:00 to 20:00, and the decision scene is expected to show 20:00 as the
    // end of work.
    const start_time = first + 18 * hour;
    const times = { rolls_id: 2, start_time, end_time: start_time + 2 * hour };
    // The later start_time overrides the one spread from times, so the record covers 09:00 to
    // 20:00 while the request covers only the last two hours. Those two hours are the 120 minutes
    // of extra_work_time. Anything already stored under id 2 is replaced.
    world.workRecords[2] = {
      ...times,
      start_time: first + 9 * hour,
      store_id: 101,
      user_id: barista,
      status: 'normal',
      adjust_work_minutes: 480,
      extra_work_time: 120,
      is_owner_made_start: false,
      is_owner_made_end: false,
    };
    // Only a denied request carries a reason, and the denied variant looks for this very text.
    const decision_memo = request_status === 'DENIED' ? '미리 알려주세요.' : '';
    world.overtime[2] = { ...times, rolls_extra_request_id: 2, request_status, memo, decision_memo };
  };

/**
 * Must run after askForOvertime, because the first entity is taken without a check.
 */
const theRequest = ({ ask }: Played) =>
  ask<{ entities: OvertimeRequest[] }>('POST', '/api/v3/rolls/getRequestExtraRollsList', {
    store_id: 101,
    rolls_extra_request_id: 2,
  }).entities[0]!;

const cafe = { workplace: 101, prepare: askForOvertime('REQUEST') };

export const overtimeTour = {
  overtimeWorkApprovalRequest: { ...cafe, shows: '월급직' } satisfies TourRow<'overtimeWorkApprovalRequest'>,
  approvalUnapprovedHistory: { ...cafe, shows: '월급직' } satisfies TourRow<'approvalUnapprovedHistory'>,
  overTimeWorkDecision: {
    ...cafe,
    properties: (played) => ({ overtimeWorkApp: theRequest(played) }),
    shows: '퇴근 시간 20:00',
    variants: {
      denial: { inside: ['거절'], shows: '거절 사유를 입력해주세요.' },
      denied: {
        prepare: askForOvertime('DENIED'),
        // The variant's own prepare stores the request as denied, so the fetched copy already
        // holds the decision and its memo.
        properties: (played) => ({ overtimeWorkApp: theRequest(played), viewMode: true }),
        shows: '미리 알려주세요.',
      },
    },
  } satisfies TourRow<'overTimeWorkDecision'>,
  overtimeWorkHistory: {
    ...cafe,
    properties: (played) => ({ userId: String(barista), item: theRequest(played) }),
    shows: '연장 ',
  } satisfies TourRow<'overtimeWorkHistory'>,
};
