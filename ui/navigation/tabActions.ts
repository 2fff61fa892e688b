/** What the tabs of the bottom bar open, also when the user has pressed the same tab in the host's own bar. */
import { getPayrollStoreId } from '#/api/clients/payrollTransfer';
import { CommonData } from '#/core/commonData';
import { currentScene, openScene, popToScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';

export async function openScheduleTab(): Promise<void> {
  if (CommonData.getInstance().getHasScheduleScene()) return popToScene('schedule');
  const storage = AuthService.getInstance();
  const storeId = await storage.getStoreId();
  const serviceType = Number(await storage.getStoreServiceType());
  openScene('schedule', { serviceType, storeId });
}

export function openStaffTab(): void {
  if (CommonData.getInstance().getHasNotifyJoiningStaffWorkScene()) popToScene('notifyJoiningStaffWork');
  else openScene('notifyJoiningStaffWork');
}

/** Real pay runs for a workplace that is linked to the payroll service, sample figures for any other. */
export async function openPayrollTab(): Promise<void> {
  const startedFrom = currentScene();
  const storage = AuthService.getInstance();
  const storeId = (await storage.getStoreId()) ?? '';
  const userId = (await storage.getUserId()) ?? '';
  const reply = await getPayrollStoreId(userId, storeId).catch(() => undefined);
  // The access layer has told the user of a failure; and who has gone elsewhere meanwhile stays there.
  if (!reply || currentScene() !== startedFrom) return;
  openScene('salaryTab', reply.response.authenticated ? { isReal: true, needToUpdate: true } : { isReal: false });
}
