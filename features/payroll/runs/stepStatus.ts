import { getPageInfo } from '#/api/clients/payrollTransfer';

/** The status of this very step; a run's header speaks of whichever step comes next. A silent call shows no alert. */
export const readStepStatus = async (payrollId: number, step: number, isSilent = false) =>
  (await getPageInfo(payrollId, step, isSilent)).response?.presentProcess?.status;
