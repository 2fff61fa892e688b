/** Who is signed in, and where. Read at each call: the user may have gone to another workplace since the last one. */
import { required } from '../serverValues';
import { AuthService } from './AuthService';

/** Empty while no workplace is chosen. */
export const currentStoreId = async () => (await AuthService.getInstance().getStoreId()) ?? '';

/** For a load that is to fail, without a call, while no workplace is chosen. */
export const requiredStoreId = async () => required(await AuthService.getInstance().getStoreId());

/** Empty while nobody is signed in. */
export const currentUserId = async () => (await AuthService.getInstance().getUserId()) ?? '';

export async function currentIds(): Promise<{ storeId: string; userId: string }> {
  const [storeId, userId] = await Promise.all([currentStoreId(), currentUserId()]);
  return { storeId, userId };
}
