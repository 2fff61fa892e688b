/*
 * Loads the requests that wait for an answer in the current store and sends the employer's
 * decisions on them. An approval goes out after a question, a rejection after a dialog that asks
 * for a reason. Both end in answer, which names the store that came with the loaded list and then
 * loads that list again. The rejection lives in one piece of state, which moves from writing to
 * confirmed or cancelled and is cleared when the dialog has disappeared.
 */
import { useState } from 'react';
import {
  approveScheduleMemberRequest,
  getScheduleMemberRequest,
  type ScheduleChangeRequest,
  type ScheduleDecision,
} from '#/api/clients/schedules';
import { listOf } from '#/core/serverValues';
import { requiredStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { ask } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { groupByDay } from './requestSections';

/**
 * The store id travels with the requests, so that a decision names the store whose list was on
 * screen, not one read later.
 */
async function loadPending() {
  const storeId = await requiredStoreId();
  const { result } = await getScheduleMemberRequest({ search_store_id: storeId, search_type: 2 });
  return { storeId, requests: listOf(result) };
}

interface Rejection {
  id: number;
  reason: string;
  /** The dialog is open, or how it was closed. */
  stage: 'writing' | 'confirmed' | 'cancelled';
}

export function usePendingRequests() {
  const load = useLoad(loadPending);
  const { isSending, send } = useSending();
  const [rejection, setRejection] = useState<Rejection>();
  // After a failed load the list is empty, so nobody decides on requests from an earlier load.
  const requestList = load.hasFailed ? [] : (load.value?.requests ?? []);

  /** The list is loaded again also after a failure: the server may have taken the decisions. */
  const answer = (storeId: string, decisions: ScheduleDecision[]) =>
    approveScheduleMemberRequest(storeId, decisions).finally(() => load.reload());

  function approve(requests: readonly ScheduleChangeRequest[]): void {
    if (requests.length === 0) return;
    void load.whenLoaded(({ storeId }) =>
      send(async ({ waitFor }) => {
        // A refusal at the question ends here: nothing is sent and nothing loaded again.
        if (!(await waitFor(ask(strings.willApproveChangeSchedule, strings.notice)))) return;
        await answer(
          storeId,
          requests.map(({ schedule_staff_request_id }) => ({
            request_status: 'CONFIRM',
            schedule_staff_request_id,
            reply: '',
          })),
        );
      }),
    );
  }

  /** Called once the dialog has gone, so that neither the veil nor an alert comes up beside it. */
  function finishRejection(): void {
    // Clearing the state does not touch the rejection variable of this render, so stage, reason
    // and id can still be read below.
    setRejection(undefined);
    if (rejection?.stage !== 'confirmed' || !load.value) return;
    const { storeId } = load.value;
    void send(() =>
      answer(storeId, [{ request_status: 'DENIED', reply: rejection.reason, schedule_staff_request_id: rejection.id }]),
    );
  }

  // Changes count only while the dialog is being written in. Once it is confirmed, a further
  // onClose(false) leaves it confirmed, and without a rejection nothing is created.
  const whileWriting = (change: Partial<Rejection>) =>
    setRejection((old) => (old?.stage === 'writing' ? { ...old, ...change } : old));

  return {
    load,
    requestList,
    sections: groupByDay(requestList),
    isBusy: load.isLoading || isSending,
    approve,
    // Each rejection starts with an empty reason, so the text meant for one request never shows up
    // at the next.
    reject: ({ schedule_staff_request_id: id }: ScheduleChangeRequest) =>
      setRejection({ id, reason: '', stage: 'writing' }),
    rejectDialog: {
      isVisible: rejection?.stage === 'writing',
      reason: rejection?.reason ?? '',
      onChangeReason: (reason: string) => whileWriting({ reason }),
      onClose: (isConfirmed: boolean) => whileWriting({ stage: isConfirmed ? 'confirmed' : 'cancelled' }),
      onModalHide: finishRejection,
    },
  };
}
