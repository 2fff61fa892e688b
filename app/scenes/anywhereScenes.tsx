/** Pickers, pictures, maps and web pages that many screens open. */
import { clockAwareTitle, plainTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavCloseButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

/**
 * Each `screen` waits for its own import(), so this table loads a picker's code only when that
 * function is called. `satisfies` checks the keys and rows, yet keeps the exact set of keys in the
 * type.
 */
export const anywhereScenes = {
  imagePopup: {
    screen: async () => (await import('#/features/anywhere/imagePopup/ImagePopupScreen')).ImagePopupScreen,
  },
  bigMap: { screen: async () => (await import('#/features/anywhere/bigMap/BigMapScreen')).BigMapScreen },
  certificationPopUp: {
    // In spite of its key this scene has no `isModal`, so it slides in from the right. Its bar
    // gets the usual back and help buttons.
    screen: async () =>
      (await import('#/features/anywhere/certificationPopUp/CertificationPopUpScreen')).CertificationPopUpScreen,
    bar: { title: clockAwareTitle(() => strings.inputCertificationCode) },
  },
  selectCountry: {
    screen: async () => (await import('#/features/anywhere/selectCountry/CountrySelectScreen')).CountrySelectScreen,
    isModal: true,
    bar: { title: plainTitle(() => strings.selectCountry), left: <NavCloseButton /> },
  },
  selectCity: {
    screen: async () => (await import('#/features/anywhere/selectCity/CitySearchScreen')).CitySearchScreen,
    isModal: true,
    bar: { title: plainTitle(() => strings.setLocation), left: <NavCloseButton /> },
  },
  fullScreenImage: {
    // There is no text of its own here: the bar shows the scene's `title` property, or nothing
    // when that is missing or empty.
    screen: async () =>
      (await import('#/features/anywhere/fullScreenImage/FullScreenImageScreen')).FullScreenImageScreen,
    isModal: true,
    bar: { title: clockAwareTitle(), right: null },
  },
  daumPostcode: {
    // The empty text still matters, since without a `bar` the screen would have to draw its own
    // header. A `title` passed to the scene is ignored.
    screen: async () => (await import('#/features/anywhere/daumPostcode/PostcodeSearchScreen')).PostcodeSearchScreen,
    isModal: true,
    bar: { title: plainTitle(() => '') },
  },
  supportWeb: {
    screen: async () => (await import('#/features/anywhere/supportWeb/SupportWebScreen')).SupportWebScreen,
    isModal: true,
    bar: { title: plainTitle(() => strings.serviceCenter), right: null },
  },
  web: {
    screen: async () => (await import('#/features/anywhere/web/WebPageScreen')).WebPageScreen,
    isModal: true,
  },
} satisfies Partial<SceneRows<SceneKey>>;
