/** What the screens of the withholding step share. */
import type { PayrollRunHeader } from '#/api/clients/payrollTransfer';
import { popAndRefresh } from '#/core/scenes';
import { required, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';
import type { Sending } from '#/ui/loading/useSending';
import { PAYROLL_STEP_STATUS } from '../runs/runStatus';

export const taxStepTitle = '원천세 신고/납부';

export const closeAndRefresh = () => popAndRefresh({ needToUpdate: true });

/** The header speaks of the run's current step. Once that is a later one, its "not started" must not be taken for ours. */
export function taxStepStatus({ presentProcess }: PayrollRunHeader, processValue: number): number {
  const present = required(presentProcess);
  return present.processValue > processValue ? PAYROLL_STEP_STATUS.DONE : required(present.status);
}

/** The portals do not always say why. */
export const tellPortalMessage = (message: unknown) => tell(textOf(message) || strings.invalidAttempt);

/** After this nothing more is sent from the screen, which closes when the owner has read the message. */
export async function finish({ seal, waitFor }: Sending, message = '처리 완료되었습니다.'): Promise<void> {
  seal();
  await waitFor(tell(message));
  closeAndRefresh();
}
