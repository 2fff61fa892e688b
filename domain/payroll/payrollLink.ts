/** Leaves in the shared store how the payroll-transfer service knows the user and the current workplace. */
import { postGiveOwner, postStoreLink, type StoreLink, type StoreLinkRequest } from '#/api/clients/payrollTransfer';
import { getRoleId } from '#/api/clients/user';
import { isRefused } from '#/api/refusals';
import { ignoreFailure } from '#/core/failures';
import { isOwner } from '#/core/roles';
import { required } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';

const storage = AuthService.getInstance();

/** The user and workplace that the stored link is about. Unknown when the app starts, although the store keeps the link. */
let linked: StoreLinkRequest | undefined;
/** False until the service has answered for them. */
let isAnswered = false;
let newestTry = Promise.resolve();

/** The host removes the link at a sign-out, and the same user may come back to the same workplace. */
const isRemoved = async () => (await storage.getItem('payroll_store_id')) === null;

const idsOf = ({ kelvoUserId, kelvoStoreId }: StoreLinkRequest) => `${kelvoUserId} ${kelvoStoreId}`;

async function write({ userId, storeId, authenticated }: StoreLink): Promise<void> {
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
 * All workplaces share the same keys, and wages are paid by the ids in them. So the link of another workplace is removed
 * before the service is asked. The link of this workplace stays when the call fails.
 */
async function link(workplace: StoreLinkRequest): Promise<void> {
  const isOther = !linked || idsOf(linked) !== idsOf(workplace);
  linked = workplace;
  if (isOther || (await isRemoved())) {
    isAnswered = false;
    await write({ authenticated: false });
  }
  const asked = { ...workplace };
  const found = await findLink(asked).catch((reason: unknown) => {
    // The service knows the workplace, and will not link this user: that is an answer too.
    if (isRefused(asked)) return undefined;
    throw reason;
  });
  // The user may have gone on to another workplace meanwhile.
  if (idsOf(linked) !== idsOf(workplace)) return;
  if (found) await write(found);
  isAnswered = true;
}

/** For a workplace that is entered. Never rejects. */
export function linkPayroll(workplace: StoreLinkRequest): Promise<void> {
  newestTry = link(workplace).catch(ignoreFailure);
  return newestTry;
}

/**
 * Call it before anything that needs the link: it waits for the running try, and tries again where that has failed.
 * Rejects when the new try fails too. The store then says "not linked", although that is not known.
 *
 * What works only with a link also asks again where there was none: the owner may have signed up with the service since.
 */
export async function ensurePayrollLink({ isNeeded = false } = {}): Promise<void> {
  await newestTry;
  const storeId = await storage.getItem('payroll_store_id');
  const isMissing = storeId === null || (isNeeded && storeId === 'null');
  if (!linked || (isAnswered && !isMissing)) return;
  const nextTry = link(linked);
  newestTry = nextTry.catch(ignoreFailure);
  await nextTry;
}
