/** Leaves in the shared store how the payroll-transfer service knows the user and the current workplace. */
import { postGiveOwner, postStoreLink, type StoreLink } from '#/api/clients/payrollTransfer';
import { getRoleId } from '#/api/clients/user';
import { ignoreFailure } from '#/core/failures';
import { isOwner } from '#/core/roles';
import { required } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import type { Workplace } from './homeRecords';

/** The user and workplace that the stored link is about. Unknown at the app's start: the store outlives it. */
let linked: string | undefined;

async function write({ userId, storeId, authenticated }: StoreLink): Promise<void> {
  const storage = AuthService.getInstance();
  await Promise.all([
    storage.setItem('payroll_user_id', String(userId ?? null)),
    storage.setItem('payroll_store_id', String(storeId ?? null)),
    storage.setItem('payroll_authenticated', String(Boolean(authenticated))),
  ]);
}

async function findLink({ userId, storeId, storeName }: Workplace): Promise<StoreLink | undefined> {
  const body = { kelvoUserId: userId, kelvoStoreId: storeId, storeName };
  const link = required((await postStoreLink(body)).response);
  if (link.authenticated || !isOwner((await getRoleId(userId, storeId)).data)) return link;
  const { response } = await postGiveOwner(body);
  return response?.userId && response.storeId ? response : undefined;
}

/**
 * Never rejects. The keys are the same for every workplace, and wages are paid by them: so another workplace's link goes
 * before anything is asked, while this one's own outlasts a passing failure.
 */
export async function linkPayroll(workplace: Workplace): Promise<void> {
  const wanted = `${workplace.userId} ${workplace.storeId}`;
  if (linked !== wanted) {
    linked = wanted;
    await write({ authenticated: false });
  }
  const link = await findLink(workplace).catch(ignoreFailure);
  // The user may have gone on to another workplace meanwhile.
  if (link && linked === wanted) await write(link);
}
