/*
 * Checks how listed people are summed up, sorted, searched and linked to the payroll service, on
 * records with just the fields that a case needs.
 */
import type { StaffLink } from '#/api/clients/payrollTransfer';
import type { StaffListItem } from '#/api/clients/staff';
import { sortByName } from '#/domain/staff/sortByName';
import { findByName, summaryLine } from './listedPeople';
import { withPayrollLink } from './payrollLinks';

/**
 * The cast lets in values that the type may forbid, such as a null name.
 */
const person = (fields: object) => fields as StaffListItem;
/**
 * The position becomes the `user_id`, so the first person has id 0.
 */
const named = (...names: unknown[]) => names.map((user_name, user_id) => person({ user_id, user_name }));
const namesOf = (people: readonly StaffListItem[]) => people.map(({ user_name }) => user_name);

// Zero, null and an empty text all ask for an entry, while a kind without a name, like 5, leaves a
// blank.
test.each([
  [{ department: '영업부', rank: '매니저', employment_type: 1, position: 3 }, '영업부/매니저/정규직/월급직'],
  [{ department: '', rank: '', employment_type: 0, position: 0 }, '입력필요/입력필요/입력필요/입력필요'],
  [{ department: null, rank: 3, employment_type: 5, position: 2 }, '입력필요/3/ /일급직'],
  [{ department: {}, employment_type: 3, position: 9 }, '입력필요/입력필요/기간제/ '],
])('%j reads %s', (fields, line) => {
  expect(summaryLine(person(fields))).toBe(line);
});

test('people stand in the order of their names, which may be missing', () => {
  expect(namesOf(sortByName(named('나리', 'émile', null, 'Zoe', '가온', 'Emil', 7)))).toEqual([
    ...[null, 7, 'Emil', 'émile', 'Zoe', '가온', '나리'],
  ]);
});

// "(" would be an invalid regular expression; as plain text it just matches nobody.
test.each([
  ['KIM', ['Kim', 'kimura']],
  ['', ['Kim', 'kimura', undefined, 'Park']],
  ['(', []],
])('a search for "%s" finds %j', (text, found) => {
  expect(namesOf(findByName(named('Kim', 'kimura', undefined, 'Park'), text))).toEqual(found);
});

// Kim has id 0, so the link for 5 is passed over and 70 wins over 71.
test('each person gets the first link that names them; others stay as they were sent', () => {
  const link = (kelvoUserId: number, storeStaffId: number) => ({ kelvoUserId, storeStaffId }) as StaffLink;
  const [linked, unlinked] = named('Kim', 'Park').map((someone) => {
    return withPayrollLink(someone, [link(5, 72), link(0, 70), link(0, 71)]);
  });
  expect(linked).toMatchObject({ user_id: 0, user_name: 'Kim', storeStaffId: 70 });
  expect(unlinked).toEqual({ user_id: 1, user_name: 'Park' });
});
