/** The ways from the home to the workplace's public page. */
import type { StoreProfileDetail } from '#/api/clients/profile';
import { PUBLIC_PROFILE_URL } from '#/core/configuration';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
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

/** The page lies under its editor, so that leaving the editor shows what has become of it. */
export function openProfileEditor(profile: StoreProfileDetail, modifyProfileDetail: () => void): void {
  goProfileManagement(modifyProfileDetail);
  editProfile(profile, modifyProfileDetail);
}
