import { EventTracker } from '#/core/analytics';
import { useHostRequests, type HostRequest } from '#/core/hostRequests';
import { CommonStatusBar } from '#/ui/layout/CommonStatusBar';
import { CompleteModal } from '#/ui/modals/CompleteModal';
import { DashboardView } from '../home/DashboardView';
import type { Home } from '../home/homeRecords';
import { homeRequests } from '../home/homeRequests';
import type { LegacyDashboardProps } from './openerOrders';
import { useLegacyDashboard } from './useLegacyDashboard';

declare module '#/core/scenes' {
  interface SceneRefresh {
    titleChange: boolean;
    willRefresh: boolean;
  }
}

const requests = homeRequests.map((request): HostRequest => ({
  ...request,
  act() {
    if (request.scene === 'PayrollTab') void EventTracker.logAnalyticsEvent('check_data_salary');
    return request.act();
  },
}));

/** This home warns of a shared phone only where the server says `true`, not for a 1. */
function withStrictWarning(home: Home): Home {
  const { upperNotiVO } = home.dashboard;
  if (!upperNotiVO) return home;
  const strict = { ...upperNotiVO, is_device_duplicate: upperNotiVO.is_device_duplicate === true };
  return { ...home, dashboard: { ...home.dashboard, upperNotiVO: strict } };
}

/** The home as it was made for an opener with a side drawer. No scene shows it at present. */
export function LegacyDashboardScreen(props: LegacyDashboardProps) {
  const { dashboard, isShowWalkThroughCompleteModal, hideCompleteModal } = useLegacyDashboard(props);
  useHostRequests(requests);
  return (
    <>
      <CommonStatusBar.Spinner isSpinner={dashboard.isTextSpinnerShow} />
      <DashboardView {...dashboard} home={dashboard.home && withStrictWarning(dashboard.home)} />
      <CompleteModal isModalVisible={isShowWalkThroughCompleteModal} hideModal={hideCompleteModal} />
    </>
  );
}
