/*
 * Answers the dashboard's calls for banners and for visits of the public page, and puts the
 * statistics beside them on the main back end. List and pictures draw on one set of texts: a
 * banner's id is its place there plus one, and the picture's address brings that id back.
 */
import { open, signed, type BackEnds, type Call } from '../../endpoint';
import { storeOf } from '../../lookups';
import { poster } from '../../posters';
import { statisticsEndpoints } from './statistics';

const bannerTexts = [
  ['급여 이체,', '이제 한 번에 끝내세요'],
  ['전자 근로계약서', '첫 달은 무료'],
  ['출퇴근 비콘을', '보내 드립니다'],
];

const banners = bannerTexts.map((_lines, index) => ({
  banner_id: index + 1,
  img_url: `{web}/banners/${index + 1}/picture`,
  link_url: `{web}/banners/${index + 1}`,
}));

/**
 * A store without visits gets ten days of 0. The total is at least the sum of the days shown: days
 * adding up to 273 beside a profile count of 200 give 273.
 */
function visitHistory(call: Call) {
  const { store_id, profile } = storeOf(call, call.ids.storeId);
  const views = call.world.dashboard.visits[store_id] ?? Array<number>(10).fill(0);
  const lately = views.reduce((total, view) => total + view, 0);
  return {
    details: views.map((view) => ({ view })),
    todayView: views.at(-1) ?? 0,
    totalView: Math.max(lately, profile.storeProfileViews),
  };
}

export const dashboardBackEnds: BackEnds = {
  main: [
    ...statisticsEndpoints,
    signed('GET', '/api/v3/banner/list/:storeId', () => ({ data: banners })),
    signed('GET', '/api/v3/store/:storeId/dashboard/banner', () => ({ data: banners[0] })),
    signed('GET', '/api/v3/stores/:storeId/profile/views', (call) => ({ data: visitHistory(call) })),
  ],
  web: [
    open('GET', '/banners/:id/picture', ({ ids }) =>
      poster(Number(ids.id) || 0, bannerTexts[Number(ids.id) - 1] ?? []),
    ),
  ],
};
