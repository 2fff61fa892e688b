import { getProfile, getRoleId } from '#/api/clients/user';
import { numberOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { convertProfileData, type MyProfileData } from '#/domain/posts/timeLinePost';

/** The signed-in user with their role in the workplace. Nothing when the server names no user. */
export async function loadReader(storeId: string): Promise<MyProfileData | undefined> {
  const userId = (await AuthService.getInstance().getUserId()) ?? '';
  const { data: roleId } = await getRoleId(userId, storeId);
  const { profileVO } = await getProfile();
  return profileVO ? convertProfileData(profileVO, storeId, numberOf(roleId)) : undefined;
}
