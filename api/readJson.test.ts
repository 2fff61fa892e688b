/*
 * Holds the reader of replies to three outcomes: a parsed value, an error that speaks of the
 * network, or the text handed back unchanged.
 */
import { strings } from '#/core/texts/strings';
import { readJson, readJsonOrText } from './readJson';

// The last text matches the quick search for nulls although its null stands inside a string, and
// must come through unharmed.
it.each([
  ['{"cities":[null,{"id":1,"roads":[{"id":2}, null]}]}', { cities: [{ id: 1, roads: [{ id: 2 }] }] }],
  ['{"cities":[null]}', { cities: [] }],
  ['{"amounts":[1,null,3],"memo":null}', { amounts: [1, null, 3], memo: null }],
  ['{"memo":"a,null"}', { memo: 'a,null' }],
])('reads %s', (text, reply) => expect(readJson(text)).toEqual(reply));

test.each(['{"name":"김하늘","salary":2900', '[{"id":1},', ' { ', '[', '', '\n'])('%s broke off', (text) => {
  expect(() => readJson(text)).toThrow(strings.checkYourNetwork);
  expect(() => readJsonOrText(text)).toThrow(strings.checkYourNetwork);
});

test('a page without its end broke off', () => {
  expect(() => readJsonOrText('<!DOCTYPE html><html lang="ko"><td>1,200,0')).toThrow(strings.checkYourNetwork);
});

const page = '<!DOCTYPE html>\n<html><p>document</p></HTML>\n';
// The page ends in capitals, which still counts as its end.
test.each(['[안내] 점검 중입니다.', '{0}원이 부족합니다.', '[1588-0000] 문의', '<p>document</p>', page])(
  '%s is a text',
  (text) => expect(readJsonOrText(text)).toBe(text),
);
