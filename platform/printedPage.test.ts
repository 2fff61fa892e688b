/*
 * Checks where the policy tag lands: after a leading doctype, but before a script that precedes a
 * late one.
 */
import { withoutScripts } from './printedPage';

test.each([
  ['\n<!DOCTYPE html><html><script>x</script>', /^<!DOCTYPE html><meta[^>]+><meta[^>]+script-src 'none'[^>]+><html>/],
  ['<script>x</script><!doctype html>', /^<meta[^>]+><meta[^>]+script-src 'none'[^>]+><script>/],
])('the rule against scripts stands before all of %j but a leading doctype', (html, expected) => {
  expect(withoutScripts(html)).toMatch(expected);
});
