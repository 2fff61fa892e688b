/*
 * Loads a run's ledger together with the status of its step, and offers a way to confirm it while
 * that step is not done. For a real run, confirming reads the step afresh, sends the order that
 * fits what it finds and closes the scene; otherwise it just closes the scene. The screen gets
 * `confirm` as undefined when there is nothing to confirm, which removes the button.
 */
import { confirmConfirmProcess, confirmProcess, getPageInfo, getPayrollsSalary } from '#/api/clients/payrollTransfer';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { required } from '#/core/serverValues';
import { payrollUserIdText } from '#/domain/payroll/payrollIds';
import { useSending } from '#/ui/loading/useSending';
import { runHasChanged } from '../frame/stepEnd';
import { PAYROLL_STEP_STATUS, PAYROLL_STEP_VALUE } from '../runs/runStatus';
import { readStepStatus } from '../runs/stepStatus';
import { useStepLoad } from '../runs/useStepLoad';
import { formatPayroll } from './formatPayroll';
import { LedgerSample } from './LedgerSample';

const step = PAYROLL_STEP_VALUE.LEDGER;
const { DONE } = PAYROLL_STEP_STATUS;

async function loadLedger(payrollId: number, knownStatus: number) {
  const { data } = await getPayrollsSalary(payrollId);
  // The status from the caller counts only if the read gives none. If the read itself throws, the
  // whole load fails.
  return { html: formatPayroll(required(data)), status: (await readStepStatus(payrollId, step)) ?? knownStatus };
}

export function useLedgerConfirmation({ payrollId, isReal, status }: SceneProps['payrollDetailView2']) {
  const ledger = useStepLoad(
    isReal,
    () => loadLedger(payrollId, status),
    () => ({ html: formatPayroll(LedgerSample), status }),
  );
  const scene = useOwnScene();
  const { isSending, send } = useSending(runHasChanged);

  const sendConfirmation = () =>
    send(async ({ seal }) => {
      const userId = await payrollUserIdText();
      // Read again at the moment of sending, since the step may have been finished after the
      // ledger was loaded. In that case no order goes out and the scene closes as after a success.
      const page = required((await getPageInfo(payrollId, step)).response);
      // It does not say who of several people has confirmed: until all have, confirming a second time does no harm.
      if (page.presentProcess?.status !== DONE) {
        // With at least one confirmor listed, the confirmation is sent under the user's id. An
        // empty or absent list confirms the step itself.
        await (page.presentProcessConfirmors?.length
          ? confirmConfirmProcess(payrollId, step, userId)
          : confirmProcess(payrollId, step));
      }
      // An error in any call above skips these two lines, so the scene stays open.
      seal();
      scene.close();
    });

  // `isLoaded` is needed as well: before the load there is no value, and undefined would pass for
  // "not done".
  const isOpen = ledger.isLoaded && ledger.value?.status !== DONE;
  const confirm = () => (isReal ? void sendConfirmation() : scene.close());
  return { ledger, isSending, confirm: isOpen ? confirm : undefined };
}
