import { AuthService } from '#/core/storage/AuthService';

/** The current workplace and the signed-in user, as storage holds them. */
export async function signedInIds(): Promise<{ storeId: string; userId: string }> {
  const storage = AuthService.getInstance();
  const [storeId, userId] = await Promise.all([storage.getStoreId(), storage.getUserId()]);
  return { storeId: storeId ?? '', userId: userId ?? '' };
}
