/** Checks a signed request from its parts, as a back end does that knows the user's secret. */
import { createHash, createHmac } from 'node:crypto';
import qs from 'qs';
import type { Account } from './accounts';
import configuration from './configuration.json';

const digest = (text: string) => createHash('sha256').update(text).digest('hex');

export interface SignedCall {
  method: string;
  /** Below the base address. */
  path: string;
  query: string;
  body: string;
  headers: Record<string, string | undefined>;
  host: string;
}

/** What a client may have signed of a call that arrived in this form. */
interface Signed {
  path: string;
  canonicalQuery: string;
  body: string;
}

/** The kinds of value that a text in a query can stand for. */
function meanings(value: unknown): unknown[] {
  if (Array.isArray(value)) return [value, value.map((item) => meanings(item).at(-1))];
  if (value === '') return ['', null];
  if (value === 'true' || value === 'false') return [value, value === 'true'];
  return typeof value === 'string' && String(Number(value)) === value ? [value, Number(value)] : [value];
}

/** A GET is signed with its parameters as they were before they became texts: there is one record for each meaning. */
function possibleParams(query: string): Record<string, unknown>[] {
  return Object.entries(qs.parse(query)).reduce<Record<string, unknown>[]>(
    (records, [name, value]) =>
      records.flatMap((record) => meanings(value).map((meaning) => ({ ...record, [name]: meaning }))),
    [{}],
  );
}

function canonicalQuery(params: Record<string, unknown>): string {
  return encodeURIComponent(
    Object.entries(params)
      .map(([name, value]) => `${name}=${String(value)}`)
      .join('&'),
  );
}

function* possiblySigned({ method, path, query, body }: SignedCall): Generator<Signed> {
  const written = query ? `${path}?${query}` : path;
  // Some clients write their path without the slash at its beginning, and encode it or not.
  const paths = [written, written.slice(1)].flatMap((one) => [encodeURI(decodeURI(one)), encodeURI(one)]);
  for (const one of paths) {
    if (method !== 'GET') yield { path: one, canonicalQuery: '', body };
    else for (const empty of ['', '{}']) yield { path: one, canonicalQuery: '', body: empty };
  }
  if (method !== 'GET' || !query) return;
  // The first pairs of the query may have been written into the path, and only the others given as parameters.
  const pairs = query.split('&');
  for (let inPath = 0; inPath < pairs.length; inPath++) {
    const signedPath = encodeURI(decodeURI(inPath ? `${path}?${pairs.slice(0, inPath).join('&')}` : path));
    for (const params of possibleParams(pairs.slice(inPath).join('&'))) {
      const signed = { canonicalQuery: canonicalQuery(params), body: JSON.stringify(params) };
      yield { path: signedPath, ...signed };
      yield { path: signedPath.slice(1), ...signed };
    }
  }
}

const authorization = /^KELVO-HMAC-SHA256 Credential=[^/]+\/([^,]+), SignedHeaders=[^,]+, Signature=([0-9a-f]{64})$/;

export function isSignedBy(account: Account, call: SignedCall): boolean {
  const [, scope, signature] = authorization.exec(call.headers.authorization ?? '') ?? [];
  const dateTime = call.headers['x-kelvo-date'] ?? '';
  if (!scope || !signature || !scope.startsWith(dateTime.slice(0, 8))) return false;

  let key: Buffer | string = configuration.KEY_PREFIX + account.secret;
  for (const step of [dateTime.slice(0, 8), account.token, configuration.APP_KEY, 'kelvo_request']) {
    key = createHmac('sha256', key).update(step).digest();
  }
  for (const signed of possiblySigned(call)) {
    const request = [
      call.method,
      signed.path,
      signed.canonicalQuery,
      call.host,
      dateTime,
      account.token,
      '',
      'host;x-kelvo-date;access-token',
      digest(signed.body),
    ].join('\n');
    const text = ['KELVO-HMAC-SHA256', dateTime, scope, digest(request)].join('\n');
    if (createHmac('sha256', key).update(text).digest('hex') === signature) return true;
  }
  return false;
}
