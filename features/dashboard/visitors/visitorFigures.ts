/** What the visits of a workplace's public page come to, and how complete that page is. */
import type { ProfileVisitHistory } from '#/api/clients/posts';
import type { StoreProfileDetail } from '#/api/clients/profile';
import { listOf, numberOf, textOf } from '#/core/serverValues';
import type { ChartPoint } from '#/ui/charts/SmoothAreaChart';

export interface VisitorFigures {
  data: ChartPoint[];
  visitorCount: number;
  accumulateCount: number;
  /** Against the day before, with its sign. */
  visitorIncreasePercent: string;
  newJobApplicantCount: number;
  profileSetupCompletionPercent: number;
  /** The last point is high enough to be marked. */
  isShowPoint: boolean;
  /** Made up, for want of the real ones; the card says so. */
  isSample: boolean;
}

const pointsOf = (views: number[]) => views.map((y, index) => ({ x: index + 1, y }));

const sample: VisitorFigures = {
  data: pointsOf([30, 20, 40, 300, 45, 25, 30, 40, 35, 50]),
  visitorCount: 20,
  accumulateCount: 120,
  visitorIncreasePercent: '20',
  newJobApplicantCount: 0,
  profileSetupCompletionPercent: 20,
  isShowPoint: false,
  isSample: true,
};

/** The id that the owner has chosen for the page's address; empty without one. */
export function chosenIdOf({ storeProfileId }: StoreProfileDetail): string {
  const id = textOf(storeProfileId);
  return id === '0' ? '' : id;
}

function completionOf(profile: StoreProfileDetail): number {
  const hasImage = (type: string) =>
    listOf(profile.storeProfileImgResponses).some(({ imageType }) => imageType === type);
  const steps = [
    hasImage('profile'),
    hasImage('thumbnail'),
    profile.storeProfileDescription,
    chosenIdOf(profile),
    profile.detailAddress,
  ];
  return steps.filter(Boolean).length * 20;
}

export function visitorFigures(
  history: ProfileVisitHistory | null | undefined,
  profile: StoreProfileDetail | null | undefined,
  joinRequestCount = 0,
): VisitorFigures {
  if (!history?.details || !profile) return sample;
  const views = listOf(history.details).map(({ view }) => numberOf(view));
  const last = views.at(-1) ?? 0;
  const before = views.at(-2) ?? 0;
  const change = before > 0 ? Math.round(((last - before) * 100) / before) : 0;
  const highest = Math.max(0, ...views);
  return {
    data: pointsOf(views),
    visitorCount: numberOf(history.todayView),
    accumulateCount: numberOf(history.totalView),
    visitorIncreasePercent: change > 0 ? `+${change}` : String(change),
    newJobApplicantCount: joinRequestCount,
    profileSetupCompletionPercent: completionOf(profile),
    isShowPoint: highest > 0 && Math.round((last * 100) / highest) >= 20,
    isSample: false,
  };
}
