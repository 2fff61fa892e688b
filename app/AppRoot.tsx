/**
 * The root that the host starts. It sets the account's language and country, listens for fatal errors, and draws the
 * scenes.
 */
import { Component } from 'react';
import { LogBox } from 'react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { getGlobalInfo } from '#/api/clients/user';
import { retryApi } from '#/api/retry';
import { AppRouter } from '#/app/router/AppRouter';
import { GOOGLE_MAPS_API_KEY, isDevMode } from '#/core/configuration';
import { countryService } from '#/core/country';
import { languageService } from '#/core/language';
import { loadStoresAhead } from '#/features/workplaces/mainStoreList/loadStores';
import { setAnalyticsCollection } from '#/platform/analytics';
import type { LaunchProperties } from '#/platform/browserHost';
import { listenToErrors, raiseFatalError } from '#/platform/fatalErrors';
import { initialiseGeocoder } from '#/platform/geocoder';
import { KeyboardRoot } from '#/platform/KeyboardRoot';
import { AppLayers } from '#/ui/layers/AppLayers';
import { CommonStatusBar } from '#/ui/layout/CommonStatusBar';
import { answerFatalError } from './fatalError';
import { HostVisit } from './HostVisit';
import { appStore } from './store';

LogBox.ignoreLogs(['popTo called with an unknown routeName: ']);
initialiseGeocoder(GOOGLE_MAPS_API_KEY);
// Runs once when the script loads, not at each mount. The request is handed over as a function, so
// this line itself does not send it.
countryService.loadCountriesWith(() => retryApi(() => getGlobalInfo()));

/**
 * A class, because React offers `getDerivedStateFromError` and `componentDidCatch` to class
 * components alone.
 */
export class AppRoot extends Component<LaunchProperties, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * Language and country are set before the children are first drawn, so they see the right values
   * from the start. Properties that change later are not picked up; that takes a new mount.
   */
  constructor(properties: LaunchProperties) {
    super(properties);
    languageService.setCurrentLan(properties.usedLanguage);
    countryService.setCountryCodeBelongToAccount(properties.countryCodeOfAccount);
    if (isDevMode()) setAnalyticsCollection(false);
  }

  /**
   * React calls this before `componentDidCatch` even when the first draw has failed, so the
   * listener is in place by the time that error is raised.
   */
  override componentDidMount(): void {
    listenToErrors(answerFatalError);
    loadStoresAhead(appStore.dispatch);
  }

  /** An error while drawing that React does not catch ends the process on phones, and no listener hears of it. */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    raiseFatalError(error);
  }

  override render() {
    // Drawing the scenes again could run into the same error. Nothing here sets `hasFailed` back,
    // so the root stays empty until it is mounted anew.
    if (this.state.hasFailed) return null;
    return (
      <SafeAreaProvider>
        <CommonStatusBar.Dark />
        <Provider store={appStore}>
          <KeyboardRoot>
            <HostVisit>
              <AppLayers>
                <AppRouter />
              </AppLayers>
            </HostVisit>
          </KeyboardRoot>
        </Provider>
      </SafeAreaProvider>
    );
  }
}
