/** What the screens of the withholding step share. */
import { getPageInfo, type PayrollRunHeader } from '#/api/clients/payrollTransfer';
import { popAndRefresh } from '#/core/scenes';
import { required, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';
import type { Sending } from '#/ui/loading/useSending';
import { PAYROLL_STEP_STATUS } from '../runs/runStatus';

export const taxStepTitle = '원천세 신고/납부';

export const closeAndRefresh = () => popAndRefresh({ needToUpdate: true });

/** The header speaks of the run's current step. Where that is another one, its status must not be taken for ours. */
export async function readTaxStepStatus(payrollId: number, processValue: number, header: PayrollRunHeader) {
  const present = required(header.presentProcess);
  if (present.processValue > processValue) return PAYROLL_STEP_STATUS.DONE;
  const isEarlier = present.processValue < processValue;
  const own = isEarlier ? (await getPageInfo(payrollId, processValue)).response?.presentProcess : present;
  return required(own?.status);
}

/** The portals do not always say why. */
export const tellPortalMessage = (message: unknown) => tell(textOf(message) || strings.invalidAttempt);

/** After this nothing more is sent from the screen, which closes when the owner has read the message. */
export async function finish({ seal, waitFor }: Sending, message = '처리 완료되었습니다.'): Promise<void> {
  seal();
  await waitFor(tell(message));
  closeAndRefresh();
}
