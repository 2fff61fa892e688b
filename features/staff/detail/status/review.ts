/** The review that is written of somebody who leaves. */
import type { StaffWorkingCounts } from '#/api/clients/attendanceStatistics';
import type { Id } from '#/api/clients/endpoint';
import type { RetirementReview } from '#/api/clients/staff';

/** From 1 to 5 for punctuality, diligence and skill; missing until rated. */
export type StarCount = Partial<Record<'star0' | 'star1' | 'star2', number>>;

export interface Review {
  starCount: StarCount;
  comment: string;
}

export const isFullyRated = ({ star0, star1, star2 }: StarCount) => Boolean(star0 && star1 && star2);

export const averageText = ({ star0 = 0, star1 = 0, star2 = 0 }: StarCount) => ((star0 + star1 + star2) / 3).toFixed(1);

export function reviewRequest(
  store_id: Id,
  { starCount, comment }: Review,
  counts: Partial<StaffWorkingCounts>,
): RetirementReview {
  // Without a schedule nobody was late or absent, and a 0 would say more than is known.
  const known = counts.has_schedule ? counts : {};
  return {
    store_id,
    memo: comment,
    commute_observance_point: starCount.star0 ?? 0,
    working_attitude_point: starCount.star1 ?? 0,
    work_skill_point: starCount.star2 ?? 0,
    late_count: known.late_count ?? null,
    absence_count: known.absence_count ?? null,
    working_day: known.working_day ?? null,
  };
}
