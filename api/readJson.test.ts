import { readJson } from './readJson';

it.each([
  ['{"cities":[null,{"id":1,"roads":[{"id":2}, null]}]}', { cities: [{ id: 1, roads: [{ id: 2 }] }] }],
  ['{"cities":[null]}', { cities: [] }],
  ['{"amounts":[1,null,3],"memo":null}', { amounts: [1, null, 3], memo: null }],
  ['{"memo":"a,null"}', { memo: 'a,null' }],
])('reads %s', (text, reply) => expect(readJson(text)).toEqual(reply));
