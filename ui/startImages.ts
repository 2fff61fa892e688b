/**
 * The pictures of the first screen and the navigation bar. They are in `ImageAssets` too, but that list of all pictures
 * is too long to be loaded at the start.
 */
import { inScreenDensity as picture } from '#/platform/pictureDensity';

export const StartImages = {
  btn_navi_back: picture(require('#/assets/btn_navi_back.png')),
  btn_navi_closed: picture(require('#/assets/btn_navi_closed.png')),
  btn_navi_livechat: picture(require('#/assets/btn_navi_livechat.png')),
  icAdd: picture(require('#/assets/icAdd.png')),
  icSettings: picture(require('#/assets/icSettings.png')),
  icTextLogo: picture(require('#/assets/icTextLogo.png')),
  icon_search: picture(require('#/assets/icon_search.png')),
  itemExpense: picture(require('#/assets/itemExpense.png')),
  itemHr: picture(require('#/assets/itemHr.png')),
  itemQuendrix: picture(require('#/assets/itemQuendrix.png')),
  storeListBanner: picture(require('#/assets/storeListBanner.png')),
};
