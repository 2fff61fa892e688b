/*
 * Tests three functions that deal with texts: version order, the tags of a link preview, and the
 * opening of links. The first two are judged by what they return, the last by the calls that reach
 * a mocked `Linking`.
 */
import { Linking } from 'react-native';
import { parseHtml } from './openGraph';
import { openURL } from './openUrl';
import { compareVersion } from './version';

// Parts compare as numbers, so 10 beats 9; `x` parses to NaN, which is falsy and decides nothing.
test.each([
  ['1.10.0', '1.9', 1],
  ['1.2', '1.2.0', 0],
  ['1.2', '1.2.1', -1],
  ['1.x', '1.3', 0],
])('version %s against %s gives %i', (first, second, order) => {
  expect(compareVersion(first, second)).toBe(order);
});

test('a link preview reads double-quoted tags in any order of their attributes, the last of a name', () => {
  const page = `<head><META property="og:title" content="First"><meta content="Tea &amp; cake" property="og:title" />
    <meta property='og:image' content='x.png'><meta property="og:url"><meta name="og:description" content="no">
    <meta property="og:__proto__" content="own">`;
  // Compared as entries, because `__proto__` in an object literal would set the prototype instead
  // of naming a key.
  expect(Object.entries(parseHtml(page))).toEqual([
    ['title', 'Tea &amp; cake'],
    ['__proto__', 'own'],
  ]);
  expect(parseHtml('<meta'.repeat(200_000))).toEqual({});
});

test('a link opens in its app, never as a program', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
    if (address.startsWith('unknown')) throw new Error('No app handles it');
  });
  // What Android 11 and later answer an app whose manifest names no scheme.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  for (const address of [
    'https://kelvo.example',
    'tel:021234567',
    'unknown:1',
    'java\nscript:alert(1)',
    ' data:text/html,x',
  ]) {
    // Awaited bare, so a rejection that got out for `unknown:1` would fail the test.
    await openURL(address);
  }
  expect(open.mock.calls.flat()).toEqual(['https://kelvo.example', 'tel:021234567', 'unknown:1']);
});
