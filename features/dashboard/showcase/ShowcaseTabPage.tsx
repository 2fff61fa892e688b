/*
 * Shows the tour in a web view between the usual dashboard header and the tab bar.
 */
import { StyleSheet } from 'react-native';
import { MAKER_SITE_URL } from '#/core/configuration';
import { AuthService } from '#/core/storage/AuthService';
import { BottomTabBar } from '#/domain/tabBar/BottomTabBar';
import { WebView } from '#/platform/WebView';
import { Screen } from '#/ui/layout/Screen';
import { useLoad } from '#/ui/loading/useLoad';
import { DashboardHeader } from '../header/DashboardHeader';

/**
 * Built once outside the component, so the web view gets the same object at every render.
 */
const productTour = { uri: `${MAKER_SITE_URL}/try-demo-fbk/` };

/** The maker's product tour in the place of the payroll tab. No scene shows it at present. */
export function ShowcaseTabPage() {
  // Until the stored name has been read, the header gets an empty text.
  const { value: storeName } = useLoad(AuthService.getInstance().getStoreName);
  return (
    <Screen header={<DashboardHeader storeName={storeName ?? ''} />} tabBar={<BottomTabBar selectIndex={4} />}>
      <WebView page={productTour} style={styles.page} />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
