import { useRef } from 'react';
import { confirmConfirmProcess, confirmProcess, getPageInfo, getPayrollsSalary } from '#/api/clients/payrollTransfer';
import { popAndRefresh, popScene, type SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { useSending } from '#/ui/loading/useSending';
import { useWhileOnTop } from '../frame/useWhileOnTop';
import { readPayrollUserId } from '../runs/payrollIds';
import { PAYROLL_STEP_STATUS, PAYROLL_STEP_VALUE } from '../runs/runStatus';
import { useStepLoad } from '../runs/useStepLoad';
import { formatPayroll } from './formatPayroll';
import { LedgerSample } from './LedgerSample';

const step = PAYROLL_STEP_VALUE.LEDGER;

async function loadLedger(payrollId: number, knownStatus: number) {
  const { data } = await getPayrollsSalary(payrollId);
  const { response } = await getPageInfo(payrollId, step);
  return { html: formatPayroll(required(data)), status: response?.presentProcess?.status ?? knownStatus };
}

export function useLedgerConfirmation({ payrollId, isReal, status }: SceneProps['payrollDetailView2']) {
  const ledger = useStepLoad(
    isReal,
    () => loadLedger(payrollId, status),
    () => ({ html: formatPayroll(LedgerSample), status }),
  );
  const { isSending, send } = useSending();
  /** The step's confirmors as they were before the last confirmation that was sent. */
  const confirmorsBefore = useRef<string>(undefined);
  const close = useWhileOnTop(() => (isReal ? popAndRefresh({ needToUpdate: true }) : popScene()));

  const sendConfirmation = () =>
    send(async ({ seal }) => {
      const userId = await readPayrollUserId();
      const page = required((await getPageInfo(payrollId, step)).response);
      const confirmors = page.presentProcessConfirmors ?? [];
      // A confirmation may have arrived with only its answer lost. The step is then done or, where several people
      // confirm it, their list has changed.
      const state = JSON.stringify(confirmors);
      const hasArrived = confirmorsBefore.current !== undefined && confirmorsBefore.current !== state;
      if (page.presentProcess?.status !== PAYROLL_STEP_STATUS.DONE && !hasArrived) {
        confirmorsBefore.current = state;
        if (confirmors.length > 0) await confirmConfirmProcess(payrollId, step, userId);
        else await confirmProcess(payrollId, step);
      }
      seal();
      close();
    });

  const isOpen = ledger.isLoaded && ledger.value?.status !== PAYROLL_STEP_STATUS.DONE;
  const confirm = isReal ? () => void sendConfirmation() : close;
  return { ledger, isSending, confirm: isOpen ? confirm : undefined };
}
