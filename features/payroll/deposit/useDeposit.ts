import { useRef, useState } from 'react';
import { getValidationError, postSalarySend } from '#/api/clients/payrollTransfer';
import { createOrder } from '#/api/order';
import { ignoreFailure } from '#/core/failures';
import { popScene, type SceneProps } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import { closeAndRefresh, finish, unclearOutcome } from '../frame/stepEnd';
import { useWhileOnTop } from '../frame/useWhileOnTop';
import { PAYROLL_STEP_STATUS } from '../runs/runStatus';
import { readStepStatus } from '../runs/stepStatus';
import { useStepLoad } from '../runs/useStepLoad';
import { emptyDeposit, isVirtualAccount, loadDeposit, sampleDeposit, type Deposit } from './deposit';

const { NOT_STARTED, DONE } = PAYROLL_STEP_STATUS;

export function useDeposit({ payrollId, isReal, status, processValue }: SceneProps['salaryDeposit']) {
  const load = useStepLoad(isReal, () => loadDeposit(payrollId, processValue), sampleDeposit);
  const { isSending, send } = useSending();
  const hasTried = useRef(false);
  const deposit = load.value ?? emptyDeposit();
  // The payroll tab may be out of date: automatic play or somebody else can have ordered the wages since.
  const newestStatus = deposit.status ?? status;
  const close = useWhileOnTop(() => (hasTried.current || newestStatus !== status ? closeAndRefresh() : popScene()));

  const [orderWages] = useState(() =>
    createOrder({
      send: ({ sendKind }: { sendKind: 0 | 1 }, empty) => postSalarySend(payrollId, sendKind, empty),
      async look(_order, { isSilent }) {
        const now = await readStepStatus(payrollId, processValue, isSilent);
        if (now === DONE) return { arrived: {} };
        return now === NOT_STARTED ? 'absent' : 'unclear';
      },
      isShared: true,
    }),
  );

  const placeOrder = ({ withdrawal }: Deposit) =>
    send(async (sending) => {
      hasTried.current = true;
      const sendKind = withdrawal.send_salary_type === 'SALARY' ? 1 : 0;
      if (typeof (await orderWages({ sendKind })) === 'string') return finish(sending, unclearOutcome);
      sending.seal();
      await getValidationError(payrollId, processValue).catch(ignoreFailure);
      close();
    });

  const orderButton = {
    text: isVirtualAccount(deposit.withdrawal) ? '입금대기중' : '입금하기',
    disabled: !load.isLoaded,
    onPress: () => void load.whenLoaded(placeOrder),
  };

  const isOffered = isReal && newestStatus === NOT_STARTED;
  return { ...deposit, load, isSending, close, button: isOffered ? orderButton : { text: '입금확인' } };
}
