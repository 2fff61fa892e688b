/** The older, unsigned way to the main back end: service functions with a fixed path. */
import { BASE_DOMAIN } from '#/core/configuration';
import { isExplainedCode } from '#/core/failures';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { failWithAlert, messageOf } from './failure';
import { noteRefusal, noteSending } from './refusals';
import {
  ErrorHandler,
  generateCommonHeaderData,
  isRefusingStatus,
  overNetwork,
  SUCCESSFUL_RESPONSE,
  textOfExpiry,
  WHITE_URL,
  wordsOf,
  type ServerReply,
} from './reply';

/**
 * Fulfils only with a reply whose return code is OK; every other outcome rejects, with a text or
 * with the reply itself.
 */
type Fetcher = (address: string, params?: unknown) => Promise<ServerReply>;

const json = 'application/json;charset=UTF-8';
const multipart = 'multipart/form-data';
const errorHandler = new ErrorHandler();

/**
 * Reads the credentials anew for each call, so that a sign-in between two calls never mixes one user's token with
 * another's id.
 */
async function headersFor(contentType: string): Promise<Record<string, string>> {
  const storage = AuthService.getInstance();
  const [token, userId] = await Promise.all([storage.getToken(), storage.getUserId()]);
  // A missing credential goes out as an empty text, since fetch would turn a null header value
  // into the word "null".
  return {
    Accept: json,
    'Content-Type': contentType,
    'access-token': token ?? '',
    user_id: userId ?? '',
    'x-kelvo-user-id': userId ?? '',
    ...generateCommonHeaderData(),
  };
}

async function call(
  address: string,
  request: RequestInit & { headers: Record<string, string> },
  params?: unknown,
): Promise<ServerReply> {
  // Paths in WHITE_URL reject at once and without an alert; the others reject only when the
  // alert's button is pressed. The lookup takes the whole rest of the address, so a path with a
  // suffix matches only if it is listed with that suffix.
  const fail = (message: string): Promise<never> =>
    Object.hasOwn(WHITE_URL, address.replace(BASE_DOMAIN, ''))
      ? Promise.reject(errorHandler.getErrorMsgForUser(message))
      : failWithAlert(message);

  noteSending(params);
  let reply: ServerReply | null;
  try {
    const response = await overNetwork(fetch(address, request));
    // Noted before the body is read: a body that breaks off must not make a refusal look like a
    // lost answer.
    if (isRefusingStatus(response.status)) noteRefusal(params);
    if (response.status === SUCCESSFUL_RESPONSE.AUTH_ERROR)
      throw new Error(await textOfExpiry(request.headers['access-token']));
    reply = await errorHandler.validateResponse(response);
  } catch (error) {
    // An error that is neither an Error nor a text gives an empty message here, which the alert
    // replaces with its general text.
    return fail(messageOf(error));
  }
  if (reply === null) throw strings.invalidAttempt;
  if (reply.return_code === SUCCESSFUL_RESPONSE.OK) return reply;
  // A code such as 1402 is an answer, so an order may simply be sent again. After 500, or without
  // a code, the outcome stays open and nothing is noted.
  if (reply.return_code !== undefined && reply.return_code !== 500) noteRefusal(params);
  // These reject with the whole reply and no alert, so a caller's catch has to expect an object as
  // well as a text.
  if (isExplainedCode(reply) || reply.return_code === undefined) throw reply;
  return fail(reply.return_code === 500 ? strings.invalidAttempt : wordsOf(reply.return_message));
}

function FetcherFactory(method: 'POST' | 'GET', contentType: typeof json | typeof multipart = json): Fetcher {
  return async (address, params) => {
    const headers = await headersFor(contentType);
    if (method === 'GET') return call(address, { method, headers });
    // The params go along a second time as the object itself, because refusals are noted by that
    // object and not by its JSON.
    if (contentType === json) return call(address, { method, headers, body: JSON.stringify(params) }, params);
    // The platform names the type of a form itself, together with the boundary between its parts.
    delete headers['Content-Type'];
    return call(address, { method, headers, body: params as FormData });
  };
}

export const fetchDataFromUrlByPost = FetcherFactory('POST');
export const fetchDataFromUrlByPostForArrayParams = FetcherFactory('POST');
export const fetchDataFromUrlByPostForMultipartFile = FetcherFactory('POST', multipart);
/** Whatever is asked must stand in the address. */
export const fetchDataFromUrlByGet = FetcherFactory('GET');

const fetchers = [
  fetchDataFromUrlByPost,
  fetchDataFromUrlByPostForArrayParams,
  fetchDataFromUrlByPostForMultipartFile,
  fetchDataFromUrlByGet,
];

/** A function that calls one endpoint of the main back end. */
export function APIHandler<Params = void, Reply = unknown>(fetcher: Fetcher, path: string) {
  // Compares by identity when the service function is made, so a wrapped fetcher fails there and
  // not at the first call.
  if (!fetchers.includes(fetcher)) throw new Error('invalid fetchDataType');
  const address = BASE_DOMAIN + path;
  // The suffix is appended unescaped and without a separator.
  return (params: Params, pathSuffix = '') => fetcher(address + pathSuffix, params) as Promise<ServerReply & Reply>;
}
