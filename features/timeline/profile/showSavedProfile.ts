import { refreshScene } from '#/core/scenes';

/** For an editor that has just gone back to the profile page: the page and the home read the profile again. */
export function showSavedProfile(modifyProfileDetail: () => void): void {
  setTimeout(() => {
    refreshScene({ needToUpdate: true });
    modifyProfileDetail();
  }, 0);
}
