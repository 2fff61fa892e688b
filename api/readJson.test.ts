import { strings } from '#/core/texts/strings';
import { readJson, readJsonOrText } from './readJson';

it.each([
  ['{"cities":[null,{"id":1,"roads":[{"id":2}, null]}]}', { cities: [{ id: 1, roads: [{ id: 2 }] }] }],
  ['{"cities":[null]}', { cities: [] }],
  ['{"amounts":[1,null,3],"memo":null}', { amounts: [1, null, 3], memo: null }],
  ['{"memo":"a,null"}', { memo: 'a,null' }],
])('reads %s', (text, reply) => expect(readJson(text)).toEqual(reply));

test.each(['{"name":"김하늘","salary":2900', '[{"id":1},', ' { ', '['])('%s broke off', (text) => {
  expect(() => readJson(text)).toThrow(strings.checkYourNetwork);
  expect(() => readJsonOrText(text)).toThrow(strings.checkYourNetwork);
});

test.each(['[안내] 점검 중입니다.', '{0}원이 부족합니다.', '[1588-0000] 문의', '<p>document</p>', ''])(
  '%s is a text',
  (text) => expect(readJsonOrText(text)).toBe(text),
);
