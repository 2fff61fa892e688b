/** Where the buttons of the home's top bar lead. */
import { handOff } from '#/core/handOff';
import { navigateByAccount, openScene, popToScene, refreshScene } from '#/core/scenes';

declare module '#/core/scenes' {
  interface SceneRefresh {
    updateScene: boolean;
  }
}

export function openDrawer(): void {
  popToScene('mainStoreList');
}

/**
 * The zero timeout lets openScene return before the refresh goes out.
 */
export function goChat(): void {
  openScene('sendbirdChat');
  setTimeout(() => refreshScene({ updateScene: true }), 0);
}

export function goAlert(): void {
  void handOff('goNotice', 'Notice');
}

/**
 * navigateByAccount returns a function, hence the second pair of brackets. The refresh follows in
 * a later turn, as in goChat.
 */
export function goSetting(): void {
  navigateByAccount('storeInfoSetting')();
  setTimeout(() => refreshScene({ needToUpdate: true }), 0);
}
