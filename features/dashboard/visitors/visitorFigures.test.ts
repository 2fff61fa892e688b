import type { StoreProfileDetail } from '#/api/clients/profile';
import { visitorFigures } from './visitorFigures';

const history = (views: number[]) => ({ details: views.map((view) => ({ view })), todayView: 1, totalView: 2 });
const profile = {} as StoreProfileDetail;

test.each([
  [[10, 15], '+50', true],
  [[6, 7], '+17', true],
  [[0, 5], '0', true],
  [[40, 39], '-2', true],
  [[1000, 999], '0', true],
  [[10, 40, 8], '-80', true],
  [[10, 40, 7], '-82', false],
  [[0, 0], '0', false],
  [[], '0', false],
])('visits %j change by %s', (views, visitorIncreasePercent, isShowPoint) => {
  expect(visitorFigures(history(views), profile)).toMatchObject({
    visitorIncreasePercent,
    isShowPoint,
    isSample: false,
  });
});

test('each thing that the page has counts a fifth', () => {
  const partial = {
    storeProfileImgResponses: [{ imageType: 'thumbnail' }, { imageType: 'thumbnail' }, { imageType: 'profile' }],
    storeProfileDescription: 'A café',
    storeProfileId: '0',
    detailAddress: '',
  } as StoreProfileDetail;
  expect(visitorFigures(history([]), partial).profileSetupCompletionPercent).toBe(60);
});

test('the visits of today, all visits and the applicants each have their own figure', () => {
  expect(visitorFigures(history([]), profile, 3)).toMatchObject({
    visitorCount: 1,
    accumulateCount: 2,
    newJobApplicantCount: 3,
  });
});
