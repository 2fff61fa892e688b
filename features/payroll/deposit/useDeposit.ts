import { useState } from 'react';
import { getValidationError, postSalarySend } from '#/api/clients/payrollTransfer';
import { createOrder } from '#/api/order';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import { finish, heldBack, runHasChanged } from '../frame/stepEnd';
import { PAYROLL_STEP_STATUS } from '../runs/runStatus';
import { readStepStatus, traceInStep } from '../runs/stepStatus';
import { useStepLoad } from '../runs/useStepLoad';
import { emptyDeposit, isVirtualAccount, loadDeposit, sampleDeposit, type Deposit } from './deposit';

export function useDeposit({ payrollId, isReal, status, processValue }: SceneProps['salaryDeposit']) {
  const scene = useOwnScene();
  const load = useStepLoad(isReal, loadNewest, sampleDeposit);
  const { isSending, send } = useSending(runHasChanged);
  const deposit = load.value ?? emptyDeposit();

  const [orderWages] = useState(() =>
    createOrder<{ sendKind: 0 | 1 }, unknown>({
      about: () => `wages ${payrollId}`,
      send: ({ sendKind }, empty) => postSalarySend(payrollId, sendKind, empty),
      look: async (_order, { isSilent }) => traceInStep(await readStepStatus(payrollId, processValue, isSilent)),
      isShared: true,
    }),
  );

  async function loadNewest(): Promise<Deposit> {
    const newest = await loadDeposit(payrollId, processValue);
    // The payroll tab is out of date: automatic play or somebody else has ordered the wages since.
    if (newest.status !== status) scene.leaveNews(runHasChanged);
    return newest;
  }

  const placeOrder = ({ withdrawal }: Deposit) =>
    send(async (sending) => {
      const sendKind = withdrawal.send_salary_type === 'SALARY' ? 1 : 0;
      const outcome = await orderWages({ sendKind });
      if (typeof outcome === 'string') return finish(scene, sending, heldBack[outcome]);
      sending.seal();
      await getValidationError(payrollId, processValue).catch(ignoreFailure);
      // Where the press has sent nothing, the owner has yet to read that the wages were ordered before.
      return outcome.arrived === 'before' ? finish(scene, sending) : scene.close();
    });

  const orderButton = {
    text: isVirtualAccount(deposit.withdrawal) ? '입금대기중' : '입금하기',
    disabled: !load.isLoaded,
    onPress: () => void load.whenLoaded(placeOrder),
  };

  const isOffered = isReal && (deposit.status ?? status) === PAYROLL_STEP_STATUS.NOT_STARTED;
  return { ...deposit, load, isSending, button: isOffered ? orderButton : { text: '입금확인' } };
}
