/*
 * Holds the state of the decision screen and turns its buttons into requests to the server.
 * Loading gives the request and the week; from these come the offered times, over which the
 * owner's own changes are laid. Approving sends the resulting times after a question, while
 * denying sends the times first asked for with a reason. Both go through decide, which closes the
 * scene on success, and the list below is told to refresh when a load or a decision fails.
 */
import { useState } from 'react';
import { updateRequestExtraRolls, type OvertimeDecisionRequest, type OvertimeRequest } from '#/api/clients/workRecords';
import { useOwnScene, useSceneRefresh } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import { ask } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { approvedTimes, decisionTimesOf, scheduleOf, type ExtraRoll, type WorkTimes } from './decisionTimes';
import { loadDecision } from './loadDecision';

function decisionOn(
  { rolls_extra_request_id, store_id, user_id }: ExtraRoll,
  decision_status: OvertimeDecisionRequest['decision_status'],
  memo: string,
  { startTime, endTime }: WorkTimes,
): OvertimeDecisionRequest {
  return { decision_status, rolls_extra_request_id, store_id, user_id, memo, start_time: startTime, end_time: endTime };
}

const news = { needToUpdate: true };

export function useOvertimeDecision(overtimeWorkApp: OvertimeRequest, viewMode: boolean) {
  const scene = useOwnScene();
  const load = useLoad(() =>
    loadDecision(overtimeWorkApp, viewMode).catch((reason) => {
      // Somebody else may have decided: the list below would go on offering the request.
      scene.leaveNews(news);
      // Thrown again so that useLoad still sees the failure.
      throw reason;
    }),
  );
  const { isSending, send } = useSending(news);
  // Holds just the fields that were changed; an untouched field keeps following the offered times.
  const [changedTimes, setChangedTimes] = useState<Partial<WorkTimes>>({});
  const [isModalVisible, setModalVisible] = useState(false);
  const [reasonTxt, setReasonTxt] = useState('');

  function reload(): void {
    // Changes made against the old times must not cover the newly loaded ones.
    setChangedTimes({});
    void load.reload();
  }
  useSceneRefresh(({ needToUpdate }) => needToUpdate && reload());

  // Without the week nothing is shown and no time can be changed, but load.value keeps the
  // request, from which a denial is still sent.
  const shown = load.value?.week ? load.value : undefined;
  const offered = shown && decisionTimesOf(shown.extraRoll);
  const offeredTimes = { startTime: offered?.startTimeToShow ?? null, endTime: offered?.endTimeToShow ?? null };
  const times = { ...offeredTimes, ...changedTimes };
  // The day on which approvedTimes places the chosen times: that of the offered start, else of the
  // offered end, else the day of loading.
  const applicationDate = offered?.startTimeToShow ?? offered?.endTimeToShow ?? shown?.loadedAt;

  function closeDenial(): void {
    setModalVisible(false);
    setReasonTxt('');
  }

  async function decide(decision: OvertimeDecisionRequest): Promise<void> {
    // Must come first: if it rejects, the dialog and the typed reason stay for another try.
    await updateRequestExtraRolls(decision);
    closeDenial();
    scene.close();
  }

  const approve = () =>
    load.whenLoaded(({ extraRoll }) => {
      // No date means that the week is missing, so the button loads again instead of approving.
      if (!applicationDate) return reload();
      void send(async ({ waitFor }) => {
        if (!(await waitFor(ask(strings.approvalNoticeDesc, strings.notice)))) return;
        await decide(decisionOn(extraRoll, 'CONFIRM', '', approvedTimes(times, offeredTimes, applicationDate)));
      });
    });

  // A denial is about what was asked for, whatever the fields have been changed to.
  const deny = () =>
    load.whenLoaded(({ extraRoll }) => {
      const asked = { startTime: extraRoll.start_time, endTime: extraRoll.end_time };
      void send(() => decide(decisionOn(extraRoll, 'DENIED', reasonTxt, asked)));
    });

  return {
    isSpinnerShow: load.isLoading || isSending,
    hasFailed: !load.isLoading && (load.hasFailed || !shown),
    reload,
    week: shown?.week && { figures: shown.week, asOf: shown.loadedAt },
    schedule: shown && scheduleOf(shown.extraRoll),
    applicationDate,
    ...times,
    isStartTimeFreeze: viewMode || !offered || offered.isStartTimeFreeze,
    isEndTimeFreeze: viewMode || !offered,
    // Merges into the latest state, so changing the end keeps a start that was changed before.
    changeTimes: (change: Partial<WorkTimes>) => setChangedTimes((before) => ({ ...before, ...change })),
    approve,
    openDenial: () => load.whenLoaded(() => setModalVisible(true)),
    denial: {
      isVisible: isModalVisible,
      reason: reasonTxt,
      onChangeReason: setReasonTxt,
      // Confirming does not close the dialog at once; decide does so when the denial has gone
      // through.
      onClose: (isConfirmed: boolean) => (isConfirmed ? deny() : closeDenial()),
    },
  };
}
