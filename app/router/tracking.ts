import { appStore } from '#/app/store';
import { trackSceneTitle } from '#/state/actions';

/** Tells the state store which scene a step has just arrived at; the empty text once its slide has ended. */
export function trackScene(key: string): void {
  appStore.dispatch(trackSceneTitle(key));
}
