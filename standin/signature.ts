/** Checks a signed request from its parts, as a back end does that knows the user's secret. */
import { createHash, createHmac } from 'node:crypto';
import type { Account } from './accounts';
import configuration from './configuration.json';

const digest = (text: string) => createHash('sha256').update(text).digest('hex');

export interface SignedCall {
  method: string;
  /** As the client named it: below the base address, its query part only when the client wrote one into the path. */
  path: string;
  query: string;
  body: string;
  headers: Record<string, string | undefined>;
  host: string;
}

/** The body's digest of a GET covers its parameters, which are only known from the query. */
function paramsOf(call: SignedCall): { canonicalQuery: string; hashed: string }[] {
  if (call.method !== 'GET') return [{ canonicalQuery: '', hashed: call.body }];
  const entries = [...new URLSearchParams(call.query)];
  const joined = encodeURIComponent(entries.map(([key, value]) => `${key}=${value}`).join('&'));
  const asNumber = (value: string) => (/^-?\d+(\.\d+)?$/.test(value) ? Number(value) : value);
  const texts = JSON.stringify(Object.fromEntries(entries));
  const numbers = JSON.stringify(Object.fromEntries(entries.map(([key, value]) => [key, asNumber(value)])));
  return [
    { canonicalQuery: joined, hashed: texts },
    { canonicalQuery: joined, hashed: numbers },
    { canonicalQuery: '', hashed: '' },
    { canonicalQuery: '', hashed: '{}' },
  ];
}

export function isSignedBy(account: Account, call: SignedCall): boolean {
  const [, scope, signature] =
    /^KELVO-HMAC-SHA256 Credential=[^/]+\/([^,]+), SignedHeaders=[^,]+, Signature=([0-9a-f]{64})$/.exec(
      call.headers.authorization ?? '',
    ) ?? [];
  const dateTime = call.headers['x-kelvo-date'] ?? '';
  if (!scope || !signature || !scope.startsWith(dateTime.slice(0, 8))) return false;

  let key: Buffer | string = configuration.KEY_PREFIX + account.secret;
  for (const step of [dateTime.slice(0, 8), account.token, configuration.APP_KEY, 'kelvo_request']) {
    key = createHmac('sha256', key).update(step).digest();
  }
  const paths = [call.path, ...(call.query ? [`${call.path}?${call.query}`] : [])];
  return paths.some((path) =>
    paramsOf(call).some(({ canonicalQuery, hashed }) => {
      const request = [
        call.method,
        encodeURI(decodeURI(path)),
        canonicalQuery,
        call.host,
        dateTime,
        account.token,
        '',
        'host;x-kelvo-date;access-token',
        digest(hashed),
      ].join('\n');
      const text = ['KELVO-HMAC-SHA256', dateTime, scope, digest(request)].join('\n');
      return createHmac('sha256', key).update(text).digest('hex') === signature;
    }),
  );
}
