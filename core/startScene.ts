import { resetToScene } from './scenes';

/** Leaves the introduction for the list of workplaces, where the app begins. */
export function goStartScene(): void {
  setTimeout(() => resetToScene('mainStoreList'), 1);
}
