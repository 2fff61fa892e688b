/*
 * Checks which characters of a typed phone number or mail address get into a link.
 */
import { callLink, mailLink, messageLink } from './contactLinks';

// A comma and what follows go into the call but are cut from the message; without a digit both
// links are empty.
test.each([
  ['010-1234-5678', 'tel:010-1234-5678', 'sms:010-1234-5678'],
  [' +82 (10) 1234 5678', 'tel:+821012345678', 'sms:+821012345678'],
  ['1588-0000,12', 'tel:1588-0000,12', 'sms:1588-0000'],
  ['**21*0101234#', 'tel:210101234', 'sms:210101234'],
  ['0101234;0105678?body=yes', 'tel:0101234;0105678', 'sms:0101234'],
  ['-', '', ''],
])('the phone %j is called by "%s" and written to by "%s"', (phone, call, message) => {
  expect([callLink(phone), messageLink(phone)]).toEqual([call, message]);
});

// Question mark, equals sign and comma come out percent-encoded, so no second recipient arises.
test.each([
  ['', 'mailto:'],
  ['kim@shop.example', 'mailto:kim@shop.example'],
  ['a@b.c?bcc=all@shop.example', 'mailto:a@b.c%3Fbcc%3Dall@shop.example'],
  ['a@b.c,other@shop.example', 'mailto:a@b.c%2Cother@shop.example'],
])('mail to %j goes to one recipient', (email, address) => {
  expect(mailLink(email)).toBe(address);
});
