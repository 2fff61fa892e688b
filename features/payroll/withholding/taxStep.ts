/** What the screens of the withholding step share. */
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';
import { PAYROLL_STEP_STATUS } from '../runs/runStatus';

export const taxStepTitle = '원천세 신고/납부';

const { LOCAL_RETURN_DUE, TAX_TO_PAY, FILED, DONE } = PAYROLL_STEP_STATUS;

/** Whether the step has got past the national return, which comes first. */
export const isNationalReturnFiled = (status: number | undefined) =>
  [LOCAL_RETURN_DUE, TAX_TO_PAY, FILED, DONE].some((later) => later === status);

/** The portals do not always say why. */
export const tellPortalMessage = (message: unknown) => tell(textOf(message) || strings.invalidAttempt);
