/*
 * Tables of contact details with the strings expected for them: phone numbers reduced to digits
 * and a leading plus, and mail addresses whose query and list characters are percent-encoded.
 */
import { mailtoAddress, numberToDial } from './contactApplicant';

test.each([
  ['010-1234-5678', '01012345678'],
  [' +82 10-1234-5678', '+821012345678'],
  ['*21*0101234#', '210101234'],
  ['', ''],
])('the phone %j is dialled as "%s"', (phone, number) => {
  expect(numberToDial(phone)).toBe(number);
});

test.each([
  ['kim@shop.example', 'mailto:kim@shop.example'],
  ['a@b.c?bcc=all@shop.example', 'mailto:a@b.c%3Fbcc%3Dall@shop.example'],
  ['a@b.c,other@shop.example', 'mailto:a@b.c%2Cother@shop.example'],
])('mail to %s goes to one recipient', (email, address) => {
  expect(mailtoAddress(email)).toBe(address);
});
