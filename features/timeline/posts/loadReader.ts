import { getProfile } from '#/api/clients/user';
import { numberOf } from '#/core/serverValues';
import { convertProfileData, type MyProfileData } from '#/domain/posts/timeLinePost';
import { loadRoleId } from '#/domain/roles/loadRoleId';

/** The signed-in user with their role in the workplace. Nothing when the server names no user. */
export async function loadReader(storeId: string): Promise<MyProfileData | undefined> {
  const roleId = await loadRoleId(storeId);
  const { profileVO } = await getProfile();
  return profileVO ? convertProfileData(profileVO, storeId, numberOf(roleId)) : undefined;
}
