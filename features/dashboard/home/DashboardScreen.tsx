import { useHostRequests } from '#/core/hostRequests';
import { AuthService } from '#/core/storage/AuthService';
import { useLoad } from '#/ui/loading/useLoad';
import { DashboardView } from './DashboardView';
import type { Workplace } from './homeRecords';
import { homeRequests } from './homeRequests';
import { useDashboard } from './useDashboard';

/** The workplace list has left its choice in the shared store. */
async function readWorkplace(): Promise<Workplace | undefined> {
  const storage = AuthService.getInstance();
  const [userId, storeId, name] = await Promise.all([
    storage.getUserId(),
    storage.getStoreId(),
    storage.getStoreName(),
  ]);
  return storeId ? { userId: userId ?? '', storeId, storeName: name ?? '' } : undefined;
}

/** The home of a workplace with staff: what needs attention, and the way to everything else. */
export function DashboardScreen() {
  const dashboard = useDashboard(useLoad(readWorkplace).value);
  useHostRequests(homeRequests);
  return <DashboardView {...dashboard} />;
}
