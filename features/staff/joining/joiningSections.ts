/** Everybody on the way into the workplace, by how far they have come. */
import type { StaffListItem, WebApplicantRecord } from '#/api/clients/staff';
import { PUBLIC_SITE_DOMAIN } from '#/core/configuration';

export type JoiningRow = StaffListItem | WebApplicantRecord;

export interface JoiningSection {
  title: string;
  /** What the owner can do with the people of the section: decide, read and write, set their terms, or only wait. */
  kind: 'applicant' | 'webApplicant' | 'setting' | 'plain';
  data: readonly JoiningRow[];
}

/** The sections in their fixed order, empty ones too. People keep the server's order; unknown states are left out. */
export function joiningSections(
  people: readonly StaffListItem[],
  applicants: readonly WebApplicantRecord[],
): JoiningSection[] {
  const withStatus = (status: number) => people.filter((person) => person.status === status);
  return [
    { title: '입사지원(본트렐 앱)', kind: 'applicant', data: withStatus(1) },
    { title: `입사지원(${PUBLIC_SITE_DOMAIN})`, kind: 'webApplicant', data: applicants },
    { title: '초대에 응한 직원', kind: 'setting', data: withStatus(4) },
    { title: '근로계약 서명 대기(직원)', kind: 'plain', data: withStatus(5) },
    { title: '근로계약 체결 필요', kind: 'setting', data: withStatus(7) },
    { title: '직원 확인 대기중', kind: 'plain', data: withStatus(9) },
  ];
}
