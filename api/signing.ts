/**
 * Proves that a request comes from the signed-in user without sending the user's secret: a text that stands for the
 * request is signed with a key made from the secret, the day, the token and the app's credential.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { apiKey, APP_KEY, BASE_DOMAIN, BASE_DOMAIN_ZORVEL, KEY_PREFIX, ZORVEL_KEY_PREFIX } from '#/core/configuration';
import { AuthService } from '#/core/storage/AuthService';
import { appVersion, isIOS } from '#/platform/device';
import { HEADERS_METHOD, type RequestMethod } from './reply';

/** A query or a body; a few bodies are a bare number, or null. */
export type RequestParams = object | number | null | undefined;

/**
 * Whatever differs between the two back ends' signatures; `sign` does the rest alike for both.
 */
interface Scheme {
  tag: string;
  dateHeader: string;
  /** Last word of the scope and last step of the key. */
  terminator: string;
  /**
   * Takes the bare secret and adds the scheme's own prefix itself. The date is the day alone, in
   * eight digits.
   */
  keyOf: (secret: string, date: string, accessToken: string) => Uint8Array;
  credential: string;
  baseAddress: string;
  /**
   * Whether the parameters of a `get` are hashed as a body too, besides standing in the query
   * line.
   */
  signsQueryAsBody: boolean;
}

/**
 * `keyOf` can name a function declared further down because declarations are hoisted; that
 * function reads this constant only when it is called.
 */
const kelvo: Scheme = {
  tag: 'KELVO-HMAC-SHA256',
  dateHeader: 'x-kelvo-date',
  terminator: 'kelvo_request',
  keyOf: getSignatureKey,
  credential: APP_KEY,
  baseAddress: BASE_DOMAIN,
  signsQueryAsBody: true,
};

const zorvel: Scheme = {
  tag: 'ZORVEL-HMAC-SHA256',
  dateHeader: 'x-zorvel-date',
  terminator: 'zorvel_request',
  keyOf: getZorvelSignatureKey,
  credential: apiKey,
  baseAddress: BASE_DOMAIN_ZORVEL,
  signsQueryAsBody: false,
};

const hexDigest = (text: string) => bytesToHex(sha256(utf8ToBytes(text)));
/**
 * The name alone, without port or path; empty when the address does not begin with a scheme.
 */
const hostName = (address: string) => /^\w+:\/\/([^/:?#]+)/.exec(address)?.[1] ?? '';

/**
 * Empty for every method but `get`. The pairs keep the order of the object's keys and are encoded
 * as one text, so their signs are encoded too: `{ a: 1, b: 'x y' }` gives `a%3D1%26b%3Dx%20y`.
 */
function canonicalQuery(method: RequestMethod, params: RequestParams): string {
  if (method !== HEADERS_METHOD.get || !params) return '';
  const pairs = Object.entries(params).filter(([, value]) => value !== undefined);
  return encodeURIComponent(pairs.map(([key, value]) => `${key}=${String(value)}`).join('&'));
}

/**
 * Chains four HMACs, each result being the key of the next. Another order of the steps gives
 * another key.
 */
function signingKey(scheme: Scheme, prefixedSecret: string, date: string, accessToken: string): Uint8Array {
  const first = utf8ToBytes(prefixedSecret);
  const steps = [date, accessToken, scheme.credential, scheme.terminator];
  return steps.reduce((key, message) => hmac(sha256, key, utf8ToBytes(message)), first);
}

function sign(
  scheme: Scheme,
  path: string,
  method: RequestMethod,
  params: RequestParams,
  secret: string,
  accessToken: string,
) {
  // In UTC, whatever the device's time zone: 2026-01-02T03:04:05.006Z becomes
  // `20260102T030405006Z`. The caller gets this same value back, because the header has to carry
  // the moment that was signed.
  const requestDateTime = new Date().toISOString().replace(/[-:.]/g, '');
  // The day goes into both the scope and the key, so a key changes at midnight UTC.
  const date = requestDateTime.slice(0, 8);
  const signedHeaders = `host;${scheme.dateHeader};access-token`;
  const scope = [date, isIOS ? 'iOS' : 'ANDROID', appVersion(), scheme.terminator].join('/');
  // Missing parameters are hashed as an empty text, but `{}` as `{}` and null as `null`.
  const hasBody = params !== undefined && (scheme.signsQueryAsBody || method !== HEADERS_METHOD.get);
  // One line for each part, in a fixed order. The empty line belongs to the signed text as well,
  // and dropping it would change every signature.
  const canonicalRequest = [
    method.toUpperCase(),
    encodeURI(path),
    canonicalQuery(method, params),
    hostName(scheme.baseAddress),
    requestDateTime,
    accessToken,
    '',
    signedHeaders,
    hexDigest(hasBody ? JSON.stringify(params) : ''),
  ].join('\n');
  // The request enters only as a digest, so this text always has four lines.
  const stringToSign = [scheme.tag, requestDateTime, scope, hexDigest(canonicalRequest)].join('\n');
  const key = scheme.keyOf(secret, date, accessToken);
  const signature = bytesToHex(hmac(sha256, key, utf8ToBytes(stringToSign)));
  return {
    authorization: `${scheme.tag} Credential=${scheme.credential}/${scope}, SignedHeaders=${signedHeaders}, Signature=${signature}`,
    requestDateTime,
  };
}

export function getSignatureKey(secret: string, date: string, accessToken: string): Uint8Array {
  return signingKey(kelvo, KEY_PREFIX + secret, date, accessToken);
}

export function getZorvelSignatureKey(secret: string, date: string, accessToken: string): Uint8Array {
  return signingKey(zorvel, ZORVEL_KEY_PREFIX + secret, date, accessToken);
}

export function signRequest(
  path: string,
  method: RequestMethod,
  params: RequestParams,
  secret: string,
  accessToken: string,
) {
  return sign(kelvo, path, method, params, secret, accessToken);
}

/**
 * The first two patterns match anywhere in the path. The other two paths must match as a whole, so
 * one with a query attached is not open.
 */
const isOpenToAll = (path: string) =>
  /\/un-auth|\/un-api\//.test(path) || path === '/api/v1/users/new' || path === '/api/v1/users/new/push';
const needsUserId = (path: string) =>
  path.includes('/payroll/') || path.includes('/api/v1/zorvel/vellumpass/payment-approval');

/** The headers of the payroll-transfer service's own sign-in; none for its open paths or without one. */
export async function signZorvelRequest(
  path: string,
  method: RequestMethod,
  params: RequestParams,
): Promise<Record<string, string>> {
  if (isOpenToAll(path)) return {};
  const storage = AuthService.getInstance();
  // The copy is read only when the first token is missing or empty.
  const token = (await storage.getZorvelToken()) || (await storage.getCopyZorvelToken());
  const secret = await storage.getZorvelSecret();
  // Without a token or a secret nothing can be signed; the caller gets no headers rather than an
  // error.
  if (!token || !secret) return {};
  const { authorization, requestDateTime } = sign(zorvel, path, method, params, secret, token);
  // The user id is read from storage only for the paths that need it, and goes out empty when none
  // is stored.
  return {
    Accept: 'application/json;charset=UTF-8',
    'Content-Type': 'application/json;charset=UTF-8',
    'access-token': token,
    Authorization: authorization,
    'x-zorvel-date': requestDateTime,
    ...(needsUserId(path) && { 'x-zorvel-user-id': (await storage.getZorvelUserId()) ?? '' }),
  };
}
