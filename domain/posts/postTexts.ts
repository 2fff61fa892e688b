/** The short texts around a post: how old it is, who may read it, who has, and how many have answered. */
import { READ_ROLE, type ReadRole } from '#/api/clients/posts';
import { PUBLIC_SITE_DOMAIN } from '#/core/configuration';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';

const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;

/**
 * Whole units are rounded down: 3599 seconds give 59 minutes. A time slightly ahead of the clock
 * gives negative seconds and so counts as just now.
 */
export function convertCreatedAt(time: number | string | null | undefined): string {
  const now = storeTime();
  // NaN makes a missing time invalid, so that it ends as an empty text.
  const created = storeTime(time ?? NaN);
  if (!created.isValid()) return '';
  const seconds = (now.valueOf() - created.valueOf()) / 1000;
  if (seconds < minute) return 'just now';
  if (seconds < hour) return `${Math.floor(seconds / minute)}분`;
  if (seconds < day) return `${Math.floor(seconds / hour)}시간`;
  return created.format(created.year() === now.year() ? strings.M_DD : strings.YYYY_M_D);
}

/**
 * The order here is the order in the label, whatever the order of the codes.
 */
const managerLabels = [
  [READ_ROLE.ALL, '전체 관리자'],
  [READ_ROLE.MIDDLE, '중간 관리자'],
  [READ_ROLE.READ_ONLY, '보기 관리자'],
] as const;

/**
 * `PUBLIC_VONTREL` outranks every other code, and `TOTAL` stands in for the three single manager
 * labels. Codes without a label add nothing, so the result may be empty.
 */
export function convertViewPermission(codes: readonly ReadRole[]): string {
  if (codes.includes(READ_ROLE.PUBLIC_VONTREL)) return PUBLIC_SITE_DOMAIN;
  const managers = codes.includes(READ_ROLE.TOTAL)
    ? ['관리자 전체']
    : managerLabels.filter(([code]) => codes.includes(code)).map(([, label]) => label);
  return [...managers, ...(codes.includes(READ_ROLE.EMPLOYEE) ? ['직원 전체'] : [])].join(', ');
}

/**
 * Without a name the text is empty, even when the count is not 0.
 */
export function convertReadName(readerName: string | null | undefined, readCount: number): string {
  if (!readerName) return '';
  return readCount > 1 ? `${readerName} 외${readCount}명` : readerName;
}

export function convertCommentText(count: number): string {
  return count ? `답글 ${count}개` : '';
}
