import { getRoleId } from '#/api/clients/user';
import { isOwner } from '#/core/roles';
import { currentIds } from '#/core/storage/currentIds';

/** The signed-in user's role in a workplace: the current one when none is named. A reply that names no role gives 0. */
export async function loadRoleId(storeId?: string): Promise<number> {
  const current = await currentIds();
  return (await getRoleId(current.userId, storeId ?? current.storeId)).data ?? 0;
}

export const loadIsOwner = async () => isOwner(await loadRoleId());
