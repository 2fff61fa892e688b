import { getRoleId } from '#/api/clients/user';
import { AuthService } from '#/core/storage/AuthService';

/** The signed-in user's role in the current workplace. */
export async function loadRoleId(): Promise<number> {
  const storage = AuthService.getInstance();
  const [userId, storeId] = await Promise.all([storage.getUserId(), storage.getStoreId()]);
  return (await getRoleId(userId ?? '', storeId ?? '')).data;
}
