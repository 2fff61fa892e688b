/*
 * Gives properties and a text to show for scenes whose rows name no workplace. The properties are
 * functions, so they are built when a plan is worked out and can read the played world. The
 * callbacks among them do nothing.
 */
import type { anywhereScenes } from '#/app/scenes/anywhereScenes';
import { countries } from '../../data/geography';
import type { TourRows } from '../tourRow';

export const anywhereTour: TourRows<typeof anywhereScenes> = {
  imagePopup: {
    properties: () => ({ navigationTitle: '한빛카페', profileImageUrl: '{web}/shop.jpg' }),
    shows: '한빛카페',
  },
  bigMap: {
    // Takes the place from the played workplace, so the map follows the data if that moves.
    properties: ({ world }) => {
      const { latitude, longitude } = world.stores[101]!.profile;
      return { lat: latitude, lng: longitude };
    },
    shows: '맵 정보',
  },
  certificationPopUp: {
    properties: () => ({ sendType: 1, bodyParmasForRetry: { phone: '821055501001' }, app_type: 1 }),
    shows: '인증',
  },
  selectCountry: { properties: () => ({ globalInfo: countries, onPressItem: () => {} }), shows: 'South Korea' },
  selectCity: { user: '1002', shows: '위치' },
  fullScreenImage: { properties: () => ({ uri: '{web}/shop.jpg', title: '한빛카페' }), shows: '한빛카페' },
  daumPostcode: { properties: () => ({ daumPostcode: () => {} }), shows: '뒤로' },
  supportWeb: { shows: '고객센터' },
  web: { properties: () => ({ uri: '{web}/ko/terms', naviTitle: '이용약관' }), shows: '이용약관' },
};
