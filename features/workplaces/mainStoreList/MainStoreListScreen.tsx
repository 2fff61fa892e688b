import { MainStoreListView } from './MainStoreListView';
import { useMainStoreList } from './useMainStoreList';

/** The app's first scene: the workplaces of the user, by company. */
export function MainStoreListScreen() {
  return <MainStoreListView {...useMainStoreList()} />;
}
