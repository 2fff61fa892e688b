import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { MainStoreListView } from './MainStoreListView';
import { useMainStoreList } from './useMainStoreList';

/** The app's first scene: the workplaces of the user, by company. */
export function MainStoreListScreen() {
  const { isEntering, ...list } = useMainStoreList();
  return (
    <>
      <MainStoreListView {...list} />
      <LoadingOverlay visible={isEntering} />
    </>
  );
}
