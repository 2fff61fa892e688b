import { useRef } from 'react';
import { getCommonPayrollInfo, getValidationError, postSalarySend } from '#/api/clients/payrollTransfer';
import { ignoreFailure } from '#/core/failures';
import { popAndRefresh, popScene, type SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { useSending } from '#/ui/loading/useSending';
import { useWhileOnTop } from '../frame/useWhileOnTop';
import { PAYROLL_STEP_STATUS } from '../runs/runStatus';
import { useStepLoad } from '../runs/useStepLoad';
import { emptyDeposit, isOrderPlaced, isVirtualAccount, loadDeposit, sampleDeposit, type Deposit } from './deposit';

/** After a try of our own, an answer that does not name the run's step is not taken for a no. */
async function askWhetherOrdered(payrollId: number, hasTried: boolean): Promise<boolean> {
  const run = required((await getCommonPayrollInfo(payrollId)).response);
  if (hasTried) required(run.presentProcess?.processValue);
  return isOrderPlaced(run);
}

export function useDeposit({ payrollId, isReal, status, processValue }: SceneProps['salaryDeposit']) {
  const load = useStepLoad(isReal, () => loadDeposit(payrollId, processValue), sampleDeposit);
  const { isSending, send } = useSending();
  const hasTried = useRef(false);
  const deposit = load.value ?? emptyDeposit();

  const isOffered = isReal && status === PAYROLL_STEP_STATUS.NOT_STARTED;
  // The tab's status may be old: automatic play, or somebody else, can have placed the order since.
  const isOvertaken = isOffered && isOrderPlaced(deposit.run);

  const close = useWhileOnTop(() =>
    hasTried.current || isOvertaken ? popAndRefresh({ needToUpdate: true }) : popScene(),
  );

  const placeOrder = ({ withdrawal }: Deposit) =>
    send(async ({ seal }) => {
      // Automatic play goes on while the screen is open, and an order that seemed to fail may have arrived all the same.
      const standsAlready = await askWhetherOrdered(payrollId, hasTried.current);
      hasTried.current = true;
      if (!standsAlready) await postSalarySend(payrollId, withdrawal.send_salary_type === 'SALARY' ? 1 : 0);
      seal();
      await getValidationError(payrollId, processValue).catch(ignoreFailure);
      close();
    });

  const orderButton = {
    text: isVirtualAccount(deposit.withdrawal) ? '입금대기중' : '입금하기',
    disabled: !load.isLoaded,
    onPress: () => void load.whenLoaded(placeOrder),
  };

  return { ...deposit, load, isSending, close, button: isOffered && !isOvertaken ? orderButton : { text: '입금확인' } };
}
