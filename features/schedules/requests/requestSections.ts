/** Requests as both lists show them: by day, and narrowed down in the history. */
import type { ScheduleChangeRequest } from '#/api/clients/schedules';
import { numberOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { getAfterScheduleTitle, getBeforeScheduleTitle } from './requestTitles';

/**
 * A title is missing where there is nothing to tell: an addition has no before, a deletion no
 * after.
 */
export type ListedRequest = ScheduleChangeRequest & { before?: string; after?: string };

export interface ScheduleRequestSection {
  title: string;
  data: ListedRequest[];
}

/**
 * Sorts a copy, since sort would change the caller's array. The grouping depends on this order:
 * requests of one day stand side by side, so a comparison with the last section is enough.
 */
export function groupByDay(requests: readonly ScheduleChangeRequest[]): ScheduleRequestSection[] {
  const sections: ScheduleRequestSection[] = [];
  const sorted = [...requests].sort((a, b) => numberOf(a.schedule_start_time) - numberOf(b.schedule_start_time));
  for (const request of sorted) {
    const { schedule_start_time: time } = request;
    const title = time ? storeTime(time).format(strings.YYYY_M_D_dd) : '';
    // Start times on 1 March at 9:00 and 14:00 and on 2 March at 9:00 give two sections, with two
    // requests and one.
    if (sections.at(-1)?.title !== title) sections.push({ title, data: [] });
    const titles = { before: getBeforeScheduleTitle(request), after: getAfterScheduleTitle(request) };
    sections.at(-1)!.data.push({ ...request, ...titles });
  }
  return sections;
}

/** The history's filters, each under the name of its text. */
export const statusOptions = ['full', 'approve', 'reject'] as const;
export type StatusOption = (typeof statusOptions)[number];

const wantedStatus = { approve: 'CONFIRM', reject: 'DENIED' };

export const isRejected = ({ request_status }: ScheduleChangeRequest) => request_status === wantedStatus.reject;

/**
 * Capitals make no difference to the keyword, and an empty one keeps every name.
 */
export function filterRequests(requests: readonly ScheduleChangeRequest[], option: StatusOption, keyword: string) {
  // The check for 'full' has to come first, as wantedStatus has no entry under that name.
  return requests
    .filter(({ request_status }) => option === 'full' || request_status === wantedStatus[option])
    .filter(({ username }) => textOf(username).toLowerCase().includes(keyword.toLowerCase()));
}
