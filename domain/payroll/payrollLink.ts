/** Leaves in the shared store how the payroll-transfer service knows the user and the current workplace. */
import { postGiveOwner, postStoreLink, type StoreLink, type StoreLinkRequest } from '#/api/clients/payrollTransfer';
import { getRoleId } from '#/api/clients/user';
import { ignoreFailure } from '#/core/failures';
import { isOwner } from '#/core/roles';
import { required } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';

/** The user and workplace that the stored link is about. Unknown at the app's start: the store outlives it. */
let linked: string | undefined;
/** The same, as long as the service could not be asked about them. */
let unanswered: StoreLinkRequest | undefined;
let newestTry = Promise.resolve();

async function write({ userId, storeId, authenticated }: StoreLink): Promise<void> {
  const storage = AuthService.getInstance();
  await Promise.all([
    storage.setItem('payroll_user_id', String(userId ?? null)),
    storage.setItem('payroll_store_id', String(storeId ?? null)),
    storage.setItem('payroll_authenticated', String(Boolean(authenticated))),
  ]);
}

async function findLink(workplace: StoreLinkRequest): Promise<StoreLink | undefined> {
  const link = required((await postStoreLink(workplace)).response);
  const { kelvoUserId, kelvoStoreId } = workplace;
  if (link.authenticated || !isOwner((await getRoleId(kelvoUserId, kelvoStoreId)).data)) return link;
  const { response } = await postGiveOwner(workplace);
  return response?.userId && response.storeId ? response : undefined;
}

/**
 * The keys are the same for every workplace, and wages are paid by them: so another workplace's link goes before
 * anything is asked, while this one's own outlasts a passing failure.
 */
async function link(workplace: StoreLinkRequest): Promise<void> {
  const wanted = `${workplace.kelvoUserId} ${workplace.kelvoStoreId}`;
  if (linked !== wanted) {
    linked = wanted;
    unanswered = workplace;
    await write({ authenticated: false });
  }
  const found = await findLink(workplace);
  // The user may have gone on to another workplace meanwhile.
  if (linked !== wanted) return;
  if (found) await write(found);
  unanswered = undefined;
}

/** For a workplace that is entered. Never rejects. */
export function linkPayroll(workplace: StoreLinkRequest): Promise<void> {
  newestTry = link(workplace).catch(ignoreFailure);
  return newestTry;
}

/**
 * For whatever rests on the link: waits for it, and tries again when it has failed. Rejects when it fails once more; the
 * store then says "not linked" although nobody knows.
 */
export async function ensurePayrollLink(): Promise<void> {
  await newestTry;
  if (!unanswered) return;
  const nextTry = link(unanswered);
  newestTry = nextTry.catch(ignoreFailure);
  await nextTry;
}
