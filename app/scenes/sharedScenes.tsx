/** Pickers, pictures, maps and web pages that many screens open. */
import { clockAwareTitle, plainTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavCloseButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

export const sharedScenes = {
  imagePopup: { screen: async () => (await import('#/features/shared/imagePopup/ImagePopupScreen')).ImagePopupScreen },
  bigMap: { screen: async () => (await import('#/features/shared/bigMap/BigMapScreen')).BigMapScreen },
  certificationPopUp: {
    screen: async () =>
      (await import('#/features/shared/certificationPopUp/CertificationPopUpScreen')).CertificationPopUpScreen,
    bar: { title: clockAwareTitle(() => strings.inputCertificationCode) },
  },
  selectCountry: {
    screen: async () => (await import('#/features/shared/selectCountry/CountrySelectScreen')).CountrySelectScreen,
    isModal: true,
    bar: { title: plainTitle(() => strings.selectCountry), left: <NavCloseButton /> },
  },
  selectCity: {
    screen: async () => (await import('#/features/shared/selectCity/CitySearchScreen')).CitySearchScreen,
    isModal: true,
    bar: { title: plainTitle(() => strings.setLocation), left: <NavCloseButton /> },
  },
  fullScreenImage: {
    screen: async () => (await import('#/features/shared/fullScreenImage/FullScreenImageScreen')).FullScreenImageScreen,
    isModal: true,
    bar: { title: clockAwareTitle(), right: null },
  },
  daumPostcode: {
    screen: async () => (await import('#/features/shared/daumPostcode/PostcodeSearchScreen')).PostcodeSearchScreen,
    isModal: true,
    bar: { title: plainTitle(() => '') },
  },
  supportWeb: {
    screen: async () => (await import('#/features/shared/supportWeb/SupportWebScreen')).SupportWebScreen,
    isModal: true,
    bar: { title: plainTitle(() => strings.serviceCenter), right: null },
  },
  web: {
    screen: async () => (await import('#/features/shared/web/WebPageScreen')).WebPageScreen,
    isModal: true,
  },
} satisfies Partial<SceneRows<SceneKey>>;
