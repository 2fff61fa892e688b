/*
 * Completes a return after the owner has authenticated in another app, on a path chosen by
 * nowStatus. The national return is sent with the data of the waiting authentication; the local
 * one is asked for its state, and polled once it is authenticated. Both run through useSending,
 * and a local return that was just started is also checked once, one interval after opening.
 * Leaving the screen aborts a shared signal, which ends the polling and silences that check.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  getWetaxStatus,
  withHoldingTaxOffer,
  type FilingAnswer,
  type TwoWayInfo,
  type WithholdingFiling,
} from '#/api/clients/payrollTax';
import { createOrder } from '#/api/order';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { payrollStoreIdText } from '#/domain/payroll/payrollIds';
import { tell } from '#/ui/alerts';
import { useSending, type Sending } from '#/ui/loading/useSending';
import { finish, heldBack, runHasChanged } from '../../frame/stepEnd';
import { PAYROLL_STEP_STATUS } from '../../runs/runStatus';
import { readStepStatus } from '../../runs/stepStatus';
import { isNationalReturnFiled, tellPortalMessage } from '../taxStep';
import { pollInterval, pollLocalReturn } from './pollLocalReturn';

const { NOT_STARTED, LOCAL_RETURN_DUE } = PAYROLL_STEP_STATUS;

/**
 * Only the string '1' counts as filed, so a missing answer or a missing field does not.
 */
const isFiled = (answer?: FilingAnswer) => answer?.responseData?.resSuccessYN === '1';

/**
 * The code decides where the text is taken from: the extra message, the description in the
 * response data, or the plain message. It may be undefined, for which tellPortalMessage has a text
 * of its own.
 */
function refusalMessage({ responseData, result }: FilingAnswer): string | undefined {
  if (result?.code === 'CF-03002') return result.extraMessage;
  return result?.code === 'CF-00000' ? responseData?.resResultDesc : result?.message;
}

export function useSimpleVerify(filing: SceneProps['simpleVerify']) {
  const { payrollId, processValue, nowStatus, yyyyMm, isProcessWetax } = filing;
  const checksOnOpen = nowStatus === LOCAL_RETURN_DUE && !isProcessWetax;
  // Starts as true when a check is planned, so confirm is blocked from the first render until that
  // check has ended.
  const [isChecking, setIsChecking] = useState(checksOnOpen);
  const scene = useOwnScene();
  const { isSending, send } = useSending(runHasChanged);
  const whileShown = useRef<AbortSignal>(undefined);
  // The initialiser runs once, so repeated confirmations on this screen use the same order. Its
  // functions keep the payrollId and processValue of the first render.
  const [fileNationalReturn] = useState(() =>
    createOrder({
      about: () => `return ${payrollId}`,
      async send(body: WithholdingFiling) {
        const { response } = await withHoldingTaxOffer(await payrollStoreIdText(), payrollId, processValue, body);
        // A reply that does not say how the filing ended counts as none.
        if (!isFiled(response) && !response?.result) throw strings.invalidAttempt;
        return response;
      },
      // Judges the filing by the status of the step. A status past the national return is turned
      // into an answer with '1', so that isFiled accepts it like a reply from the portal.
      async look(_order, { isSilent }) {
        const status = await readStepStatus(payrollId, processValue, isSilent);
        if (isNationalReturnFiled(status)) return { arrived: { responseData: { resSuccessYN: '1' } } };
        // The owner's own return, which waits for them, may count as under way.
        return status === NOT_STARTED ? 'absent' : 'unclear';
      },
      isShared: true,
    }),
  );

  async function askLocalReturn(isSilent = false) {
    return (await getWetaxStatus(await payrollStoreIdText(), payrollId, processValue, isSilent)).response;
  }

  // As an effect event it sees the latest values without being a dependency that would restart the
  // timer. The busy state ends before the alert and also after a failed request. The signal is
  // tested after the answer, so a screen that was left meanwhile tells nothing.
  const checkLocalReturn = useEffectEvent(async (signal: AbortSignal) => {
    const state = await askLocalReturn().catch(ignoreFailure);
    setIsChecking(false);
    if (state?.reportStatus === 'FAIL' && !signal.aborted) await tellPortalMessage(state.log);
  });

  useEffect(() => {
    const shown = new AbortController();
    whileShown.current = shown.signal;
    const check = checksOnOpen ? setTimeout(() => void checkLocalReturn(shown.signal), pollInterval) : undefined;
    // Clearing the timer stops a check that has not begun; the abort reaches one that is under
    // way, and any polling.
    return () => {
      clearTimeout(check);
      shown.abort();
    };
  }, [checksOnOpen]);

  async function confirmNationalReturn(sending: Sending): Promise<void> {
    // The scene declares these fields as optional because only the national return has them, and
    // confirm comes here only for that one. They are picked one by one to keep the other scene
    // props out of the request.
    const { jobIndex, threadIndex, jti, twoWayTimestamp } = filing as TwoWayInfo;
    const twoWayInfo = { jobIndex, threadIndex, jti, twoWayTimestamp };
    const outcome = await fileNationalReturn({ yyyyMm, authConfirm: true, twoWayInfo });
    // A string says that no answer arrived, and heldBack maps it to what finish receives. An
    // answer that is not filed is a refusal, which is told without finishing.
    if (typeof outcome === 'string') return finish(scene, sending, heldBack[outcome]);
    if (isFiled(outcome.arrived)) return finish(scene, sending);
    await sending.waitFor(tellPortalMessage(refusalMessage(outcome.arrived)));
  }

  // One question comes first, and only DONEAUTH leads to polling. COMPLETE and FAIL settle the
  // matter at once, and any other state, or none, asks the owner to authenticate. The signal
  // exists by then, because the effect sets it on mount, before the button can be pressed.
  async function awaitLocalReturn(sending: Sending): Promise<void> {
    const found = await askLocalReturn();
    // The polls are silent, or a weak connection would pile up twelve alerts.
    const state =
      found?.reportStatus === 'DONEAUTH'
        ? await pollLocalReturn(() => askLocalReturn(true), whileShown.current!)
        : found;
    if (state === 'stopped') return;
    if (state === 'expired') return sending.waitFor(tell('요청시간이 만료되었습니다.'));
    if (state?.reportStatus === 'COMPLETE') return finish(scene, sending);
    const hasFailed = state?.reportStatus === 'FAIL';
    await sending.waitFor(hasFailed ? tellPortalMessage(state.log) : tell('간편인증 완료처리 해주세요.'));
  }

  // At most one of the two jobs starts, as the statuses differ; with any other status a press does
  // nothing.
  function confirm(): void {
    if (isChecking) return;
    if (nowStatus === NOT_STARTED) void send(confirmNationalReturn);
    if (nowStatus === LOCAL_RETURN_DUE) void send(awaitLocalReturn);
  }

  return { isBusy: isChecking || isSending, confirm };
}
