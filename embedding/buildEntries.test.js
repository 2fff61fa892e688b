const { readFileSync } = require('node:fs');
const standinValues = require('../standin/configuration.json');
const { readBuildEntries } = require('./buildEntries');

const names = Object.keys(standinValues);
const release = Object.fromEntries(names.map((name) => [name, `https://real.example/${name}`]));

// The brackets in the last three patterns show that the entry named is the only reason given.
test.each([
  ['nothing', {}, /missing: API_URL, .*APP_KEY/],
  ['a back end alone', { API_URL: release.API_URL }, /missing: (?!API_URL).*APP_KEY/],
  ['a blank key', { ...release, KEY_PREFIX: ' ' }, /\(missing: KEY_PREFIX\)/],
  ['a plain back end', { ...release, ZORVEL_URL: 'http://pay.example' }, /\(not https: ZORVEL_URL\)/],
  ["the stand-ins' address", { ...release, API_URL: '/dev/main' }, /\(not https: API_URL\)/],
])('a release with %s is refused in one line', (_case, environment, reason) => {
  const { refusal } = readBuildEntries(environment);
  expect(refusal).toMatch(reason);
  expect(refusal).not.toContain('\n');
});

// `toEqual` takes an undefined property for a missing one, so the first two checks also prove that
// nothing is refused.
test('dummy values go only into a trial that names no back end', () => {
  expect(readBuildEntries({ ...release, THEME: '' })).toEqual({ entries: { ...release, THEME: '' } });
  expect(readBuildEntries({ STANDINS: '1' })).toEqual({ entries: standinValues });
  expect(readBuildEntries({ STANDINS: '1', API_URL: release.API_URL }).entries.APP_KEY).toBe('');
});

// The line break before the name makes it count only at the start of a line.
test('the example names every entry, and no address of the stand-ins leads away from them', () => {
  const example = readFileSync(require.resolve('../.env.example'), 'utf8');
  expect(names.filter((name) => !example.includes(`\n${name}=`))).toEqual([]);
  expect(names.filter((name) => /^https?:/.test(standinValues[name]))).toEqual([]);
});
