/*
 * Compares `signRequest` with a signature computed by `node:crypto` while the clock stands still.
 * The expected lines are spelled out in the test, so a change in their order or encoding shows.
 */
import { createHash, createHmac } from 'node:crypto';
import { APP_KEY, KEY_PREFIX } from '#/core/configuration';
import { signRequest } from './signing';

const digest = (text: string) => createHash('sha256').update(text).digest('hex');

/** The signature made anew, with another library, from the lines the back end reads. */
function expectedSignature(lines: string[], date: string, token: string, secret: string): string {
  const scope = `${date.slice(0, 8)}/ANDROID/1.0.0/kelvo_request`;
  let key: Buffer | string = KEY_PREFIX + secret;
  // Each digest is the key of the next step, so the order counts.
  for (const step of [date.slice(0, 8), token, APP_KEY, 'kelvo_request'])
    key = createHmac('sha256', key).update(step).digest();
  return createHmac('sha256', key)
    .update(['KELVO-HMAC-SHA256', date, scope, digest(lines.join('\n'))].join('\n'))
    .digest('hex');
}

// Months count from 0, so this is 2 January, and the signed date can be written down as a
// constant.
beforeAll(() => jest.useFakeTimers({ now: Date.UTC(2026, 0, 2, 3, 4, 5, 6) }));
afterAll(() => jest.useRealTimers());

const date = '20260102T030405006Z';

// The last three columns are the path line, the query line and the text hashed as the body. `%20`
// in a path becomes `%2520`, because its percent sign is encoded again.
test.each([
  ['get', '/x', { a: 1, b: 'x y' }, '/x', 'a%3D1%26b%3Dx%20y', '{"a":1,"b":"x y"}'],
  ['get', '/x', {}, '/x', '', '{}'],
  ['get', '/x?store=1', undefined, '/x?store=1', '', ''],
  ['post', '/가%20나?q=1', [], '/%EA%B0%80%2520%EB%82%98?q=1', '', '[]'],
] as const)('signs %s %s with %j', (method, path, params, pathLine, queryLine, hashed) => {
  const { authorization, requestDateTime } = signRequest(path, method, params, 'secret', 'token');
  const headers = 'host;x-kelvo-date;access-token';
  const lines = [method.toUpperCase(), pathLine, queryLine, 'localhost', date, 'token', '', headers, digest(hashed)];
  expect(requestDateTime).toBe(date);
  expect(authorization).toBe(
    `KELVO-HMAC-SHA256 Credential=${APP_KEY}/20260102/ANDROID/1.0.0/kelvo_request, SignedHeaders=${headers}, ` +
      `Signature=${expectedSignature(lines, date, 'token', 'secret')}`,
  );
});
