/** Where the pictures and links of posts and comments lead. */
import { openScene } from '#/core/scenes';

export const profilePictureTitle = '프로필 이미지';

export function openPicture(profileImageUrl: string, navigationTitle = ''): void {
  openScene('imagePopup', { navigationTitle, profileImageUrl });
}

export function openLink(uri: string, naviTitle = ''): void {
  openScene('web', { uri, naviTitle, smallTitle: true });
}
