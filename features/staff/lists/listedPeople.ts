/** How the lists of people in employment and of those who left are searched and summed up. */
import type { StaffListItem } from '#/api/clients/staff';
import { textOf } from '#/core/serverValues';
import { employmentTypeNames, payBasisNames } from '#/domain/staff/employmentNames';

export const nameOf = (person: Pick<StaffListItem, 'user_name'>) => textOf(person.user_name);

/** Those whose name contains the text, whatever its case, in the order they had. */
export function findByName<Person extends StaffListItem>(people: readonly Person[], text: string): readonly Person[] {
  const wanted = text.toLowerCase();
  return wanted === '' ? people : people.filter((person) => nameOf(person).toLowerCase().includes(wanted));
}

const notEntered = '입력필요';

/** A number without a name leaves its place blank: the server may know more kinds than the app. */
const kindIn = (names: Record<number, string>, kind: unknown) => (kind ? (names[Number(kind)] ?? ' ') : notEntered);

/** "영업부/매니저/정규직/월급직", with a request to enter what is missing. */
export function summaryLine(person: StaffListItem): string {
  return [
    textOf(person.department) || notEntered,
    textOf(person.rank) || notEntered,
    kindIn(employmentTypeNames, person.employment_type),
    kindIn(payBasisNames, person.position),
  ].join('/');
}
