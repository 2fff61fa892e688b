/** What the tabs of the bottom bar open, also when the user has pressed the same tab in the host's own bar. */
import { getPayrollStoreId } from '#/api/clients/payrollTransfer';
import { CommonData } from '#/core/commonData';
import { ignoreFailure } from '#/core/failures';
import { currentScene, openScene, popToScene, type PropertiesOf, type SceneKey } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { currentIds, currentStoreId } from '#/core/storage/currentIds';
import { ensurePayrollLink } from '#/domain/payroll/payrollLink';

/** Opens a scene once its properties are known, unless the user has gone elsewhere meanwhile. */
async function openWith<Key extends SceneKey>(
  key: Key,
  findProperties: () => Promise<PropertiesOf<Key> | undefined>,
): Promise<void> {
  const startedFrom = currentScene();
  const properties = await findProperties();
  if (properties && currentScene() === startedFrom) openScene(key, properties);
}

export async function openScheduleTab(): Promise<void> {
  if (CommonData.getInstance().getHasScheduleScene()) return popToScene('schedule');
  const storage = AuthService.getInstance();
  await openWith('schedule', async () => ({
    storeId: await storage.getStoreId(),
    serviceType: Number(await storage.getStoreServiceType()),
  }));
}

export function openStaffTab(): void {
  if (CommonData.getInstance().getHasNotifyJoiningStaffWorkScene()) popToScene('notifyJoiningStaffWork');
  else openScene('notifyJoiningStaffWork');
}

/** Real pay runs for a workplace that is linked to the payroll service, sample figures for any other. */
async function choosePayRuns(userId: string, storeId: string) {
  const { response } = await getPayrollStoreId(userId, storeId);
  if (!response?.authenticated) return { isReal: false };
  // The tab loads the runs by the ids that the link leaves in the shared store.
  await ensurePayrollLink();
  return { isReal: true, needToUpdate: true };
}

export async function openPayrollTab(): Promise<void> {
  await openWith('salaryTab', async () => {
    const { storeId, userId } = await currentIds();
    // The access layer has told the user of a failure.
    const properties = await choosePayRuns(userId, storeId).catch(ignoreFailure);
    // Another workplace's home has the same key, and this answer says nothing about it.
    return (await currentStoreId()) === storeId ? properties : undefined;
  });
}
