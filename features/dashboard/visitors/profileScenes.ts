/** The ways from the home to the workplace's public page. */
import { getProfileDetail, type StoreProfileDetail } from '#/api/clients/profile';
import { PUBLIC_PROFILE_URL } from '#/core/configuration';
import type { OwnScene } from '#/core/ownScene';
import { openScene } from '#/core/scenes';
import { required, textOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { editProfile } from '#/domain/profile/editProfile';
import { chosenIdOf } from './visitorFigures';

/** Always on the public site, also from a development build. */
export function previewOnWeb(profile: StoreProfileDetail): void {
  const id = chosenIdOf(profile) || textOf(profile.nickId);
  openScene('web', { uri: PUBLIC_PROFILE_URL + encodeURIComponent(id), naviTitle: '사업장 프로필' });
}

export function goProfileManagement(modifyProfileDetail: () => void): void {
  openScene('storeProfileSetting', { modifyProfileDetail });
}

/**
 * Opens the page and over it its editor, so that the user comes back to the changed page. The profile is read anew: the
 * one that the home has loaded may be out of date, and the editor would save its old texts again.
 */
export async function openProfileEditor(home: OwnScene, modifyProfileDetail: () => void): Promise<void> {
  const profile = required((await getProfileDetail(await currentStoreId())).data);
  if (!home.isOnTop()) return;
  goProfileManagement(modifyProfileDetail);
  editProfile(profile, modifyProfileDetail);
}
