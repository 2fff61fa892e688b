/** The older, unsigned way to the main back end: service functions with a fixed path. */
import { BASE_DOMAIN } from '#/core/configuration';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { failWithAlert, messageOf } from './failure';
import {
  ErrorHandler,
  generateCommonHeaderData,
  isExplainedCode,
  overNetwork,
  SUCCESSFUL_RESPONSE,
  WHITE_URL,
  type ServerReply,
} from './reply';

type Fetcher = (address: string, params?: unknown) => Promise<ServerReply>;

const json = 'application/json;charset=UTF-8';
const errorHandler = new ErrorHandler();

/** The credentials belong to the call: a sign-in between two calls never mixes one user's token with another's id. */
async function headersFor(contentType: string): Promise<Record<string, string>> {
  const storage = AuthService.getInstance();
  const [token, userId] = await Promise.all([storage.getToken(), storage.getUserId()]);
  return {
    Accept: json,
    'Content-Type': contentType,
    'access-token': token ?? '',
    user_id: userId ?? '',
    'x-kelvo-user-id': userId ?? '',
    ...generateCommonHeaderData(),
  };
}

async function call(address: string, request: RequestInit): Promise<ServerReply> {
  const fail = (message: string): Promise<never> =>
    Object.hasOwn(WHITE_URL, address.replace(BASE_DOMAIN, ''))
      ? Promise.reject(errorHandler.getErrorMsgForUser(message))
      : failWithAlert(message);

  let reply: ServerReply | null;
  try {
    reply = await errorHandler.validateResponse(await overNetwork(fetch(address, request)));
  } catch (error) {
    return fail(messageOf(error));
  }
  if (reply === null) throw strings.invalidAttempt;
  if (reply.return_code === SUCCESSFUL_RESPONSE.OK) return reply;
  if (isExplainedCode(reply) || reply.return_code === undefined) throw reply;
  return fail(reply.return_code === 500 ? strings.invalidAttempt : (reply.return_message ?? ''));
}

export const fetchDataFromUrlByPost: Fetcher = async (address, params) =>
  call(address, { method: 'POST', headers: await headersFor(json), body: JSON.stringify(params) });

export const fetchDataFromUrlByPostForArrayParams: Fetcher = fetchDataFromUrlByPost.bind(null);

/** The form is the caller's; the platform adds the boundary of its parts to the content type. */
export const fetchDataFromUrlByPostForMultipartFile: Fetcher = async (address, params) => {
  const { 'Content-Type': _boundaryIsMissing, ...headers } = await headersFor('multipart/form-data');
  return call(address, { method: 'POST', headers, body: params as FormData });
};

/** Whatever is asked must stand in the address. */
export const fetchDataFromUrlByGet: Fetcher = async (address) =>
  call(address, { method: 'GET', headers: await headersFor(json) });

const fetchers = [
  fetchDataFromUrlByPost,
  fetchDataFromUrlByPostForArrayParams,
  fetchDataFromUrlByPostForMultipartFile,
  fetchDataFromUrlByGet,
];

/** A function that calls one endpoint of the main back end. */
export function APIHandler<Params = void, Reply = unknown>(fetcher: Fetcher, path: string) {
  if (!fetchers.includes(fetcher)) throw new Error('invalid fetchDataType');
  const address = BASE_DOMAIN + path;
  return (params: Params, pathSuffix = '') => fetcher(address + pathSuffix, params) as Promise<ServerReply & Reply>;
}
