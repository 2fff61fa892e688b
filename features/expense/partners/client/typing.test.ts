import { contactAfterTyping, contactOf } from './contacts';
import { tagsAfterTyping } from './payment';

const digits = (count: number) => '0'.padEnd(count, '7');

test.each([
  ['blanks in a number are dropped', 'phone', '', '010 1234 5678', '010-1234-5678'],
  ['a 20th character is ignored', 'contact', '077-7777-7777777777', '077-7777-77777777777', '077-7777-7777777777'],
  ['so are digits that only the hyphens make too long', 'phone', '', digits(19), ''],
  ['a 100th character is ignored', 'managerName', 'a'.repeat(99), 'a'.repeat(100), 'a'.repeat(99)],
  ['a stored text that is too long can be shortened', 'department', 'a'.repeat(120), 'a'.repeat(119), 'a'.repeat(119)],
] as const)('a contact: %s', (_, field, before, typed, after) => {
  expect(contactAfterTyping(contactOf({ [field]: before }), field, typed)[field]).toBe(after);
});

test.each([
  ['나', '나', ['가']],
  ['나,', '', ['가', '나']],
  ['가,', '', ['가']],
  ['나, 다,', '', ['가', '나, 다']],
  [',', '', ['가']],
])('the depositor name "%s"', (typed, tagText, tagList) => {
  expect(tagsAfterTyping(['가'], typed)).toEqual({ tagText, tagList });
});
