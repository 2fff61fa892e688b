/*
 * Reports to the server that the user has confirmed the schedule instructions, and completes the
 * walkthrough step only after a successful answer. A refusal and a failed call both end in an
 * alert and leave the step as it was.
 */
import type { Id } from '#/api/clients/endpoint';
import { directPost } from '#/api/directPost';
import { messageOf } from '#/api/failure';
import { SUCCESSFUL_RESPONSE } from '#/api/reply';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { completeWalkThroughStep } from '#/domain/walkthrough/steps';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';

/** It carries no file: that it was sent is all the server learns. */
interface WorkTableRequest {
  creator_id: string | null;
  memo: 'empty';
  src: '';
  store_id: Id | undefined;
}

/** Whether the server took it. If not, the user has read why. */
async function requestWorkTable(store_id: Id | undefined): Promise<boolean> {
  const creator_id = await AuthService.getInstance().getUserId();
  const record: WorkTableRequest = { creator_id, memo: 'empty', src: '', store_id };
  let reason: string | undefined;
  try {
    const reply = await directPost('/api/v3/store/updateWorkTable', record);
    if (reply.return_code === SUCCESSFUL_RESPONSE.OK) return true;
    reason = reply.return_message;
  } catch (error) {
    reason = messageOf(error);
  }
  // Reached after a refusal as well as after a thrown error. An empty or absent reason gives way
  // to the general text.
  await tell(reason || strings.invalidAttempt);
  return false;
}

export function useWorkTableRequest({ storeId, ...step }: SceneProps['uploadScheduleChart']) {
  const scene = useOwnScene();
  const { isSending, send } = useSending();
  const confirm = () =>
    void send(async () => {
      // The walkthrough's workplace goes first: with `dashboardInfo.storeId` 101 and `storeId` 7,
      // the request is for 101.
      const isTaken = await requestWorkTable(step.dashboardInfo ? step.dashboardInfo.storeId : storeId);
      if (isTaken) completeWalkThroughStep(step, scene.close, scene);
    });
  return { isSending, confirm };
}
