/** Pickers, pictures, maps and web pages that many screens open. */
import { clockAwareTitle, plainTitle } from '#/app/router/titles';
import type { SceneKey } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { NavCloseButton } from '#/ui/navigation/navButtons';
import type { SceneRows } from './sceneRow';

export const sharedScenes = {
  imagePopup: {},
  bigMap: {},
  certificationPopUp: { bar: { title: clockAwareTitle(() => strings.inputCertificationCode) } },
  selectCountry: { isModal: true, bar: { title: plainTitle(() => strings.selectCountry), left: <NavCloseButton /> } },
  selectCity: { isModal: true, bar: { title: plainTitle(() => strings.setLocation), left: <NavCloseButton /> } },
  fullScreenImage: { isModal: true, bar: { title: clockAwareTitle(), right: null } },
  daumPostcode: { isModal: true, bar: { title: plainTitle(() => '') } },
  supportWeb: { isModal: true, bar: { title: plainTitle(() => strings.serviceCenter), right: null } },
  web: { isModal: true },
} satisfies Partial<SceneRows<SceneKey>>;
