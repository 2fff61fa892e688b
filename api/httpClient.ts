/** An HTTP client for one signed request. */
import qs from 'qs';
import { BASE_DOMAIN, BASE_DOMAIN_EXPENSE, BASE_DOMAIN_ZORVEL, BASE_DOMAIN_ZORVEL_BANK } from '#/core/configuration';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { readJsonOrText } from './readJson';
import { noteAbandoned, noteRefusal, noteSending } from './refusals';
import {
  generateCommonHeaderData,
  HEADERS_METHOD,
  isGatewayStatus,
  isRefusingStatus,
  overNetwork,
  SUCCESSFUL_RESPONSE,
  textOfExpiry,
  type RequestMethod,
} from './reply';
import { signRequest, signZorvelRequest, type RequestParams } from './signing';

const json = 'application/json;charset=UTF-8';

/**
 * Exists only for statuses from 200 to 299, as send throws for the rest. A failure code inside the
 * body is not looked at here, so the caller has to judge it.
 */
export interface HttpReply {
  status: number;
  /** The parsed JSON, or the text as it came when it is none. */
  body: unknown;
}

export interface HttpClient {
  send(call: { method: RequestMethod; path: string; params?: RequestParams; signal?: AbortSignal }): Promise<HttpReply>;
}

/**
 * Leaves exactly one slash at the joint and keeps a query that the path already has: "host/" and
 * "/pay?x=1" with the query "id=5" give "host/pay?x=1&id=5".
 */
function addressOf(base: string, path: string, query: string): string {
  const address = `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}

function clientFor(base: string, headers: Record<string, string>): HttpClient {
  return {
    async send({ method, path, params, signal }) {
      noteSending(params);
      // The params of a GET go into the query and those of other methods into a JSON body. Without
      // params there is neither.
      const isGet = method === HEADERS_METHOD.get;
      const address = addressOf(base, path, isGet && params ? qs.stringify(params) : '');
      const body = isGet || params === undefined ? undefined : JSON.stringify(params);
      const response = await overNetwork(fetch(address, { method: method.toUpperCase(), headers, body, signal }));
      // A gateway's answer does not tell whether the service behind it has stopped. It is noted
      // before the text is read, so that a broken body cannot lose it; a shared order is then held
      // back from this moment on.
      if (isGatewayStatus(response.status)) noteAbandoned(params);
      const text = await overNetwork(response.text());
      // Noted only once the text has arrived: if reading it fails, the order counts as unanswered
      // and the next try looks first.
      if (isRefusingStatus(response.status)) noteRefusal(params);
      // The token is the one this request was sent with, as the stored one may have changed
      // meanwhile.
      if (response.status === SUCCESSFUL_RESPONSE.AUTH_ERROR)
        throw new Error(await textOfExpiry(headers['access-token']));
      if (!response.ok) throw new Error(`${strings.invalidAttempt} (${response.status})`);
      return { status: response.status, body: readJsonOrText(text) };
    },
  };
}

/** Beside these it holds the headers that every request carries. */
type SignedHeaderSet = Record<
  'Content-Type' | 'Accept' | 'access-token' | 'user_id' | 'x-kelvo-user-id' | 'x-kelvo-date' | 'Authorization',
  string
>;

async function signedHeaders(
  path: string,
  method: RequestMethod,
  params: RequestParams,
  isMultipart: boolean,
): Promise<SignedHeaderSet> {
  const storage = AuthService.getInstance();
  const token = (await storage.getToken()) ?? '';
  const userId = (await storage.getUserId()) ?? '';
  const secret = (await storage.getSecret()) ?? '';
  const { authorization, requestDateTime } = signRequest(path, method, params, secret, token);
  // The date has to be the one returned with the signature, not a new reading of the clock. What
  // stands after the common headers wins over an entry of the same name among them.
  return {
    'Content-Type': isMultipart ? 'multipart/form-data' : json,
    Accept: json,
    'access-token': token,
    user_id: userId,
    ...generateCommonHeaderData(),
    'x-kelvo-user-id': userId,
    'x-kelvo-date': requestDateTime,
    Authorization: authorization,
  };
}

/** A client with the base address and the headers signed for exactly this path, method and params: use it once. */
export async function createHttpClient(
  path: string,
  method: RequestMethod,
  params?: RequestParams,
  zorvelAuth = false,
  zorvelBase = false,
  zorvelBank = false,
  multipart = false,
): Promise<HttpClient> {
  // With zorvelAuth the three flags after it have no effect, and the stored sign-in is not read
  // here.
  if (zorvelAuth) {
    const { 'app-version': version, uuid } = generateCommonHeaderData();
    const credentials = await signZorvelRequest(path, method, params);
    return clientFor(BASE_DOMAIN_ZORVEL, {
      Accept: json,
      'Content-Type': json,
      'app-version': version ?? '',
      uuid: uuid ?? '',
      ...credentials,
    });
  }
  // If both flags are set, zorvelBase wins over zorvelBank.
  const base = zorvelBase ? BASE_DOMAIN_ZORVEL : zorvelBank ? BASE_DOMAIN_ZORVEL_BANK : BASE_DOMAIN;
  return clientFor(base, await signedHeaders(path, method, params, multipart));
}

export async function createExpenseClient(path: string, method: RequestMethod, params?: RequestParams) {
  return clientFor(BASE_DOMAIN_EXPENSE, await signedHeaders(path, method, params, false));
}
