/**
 * Signed calls of the back ends. The promise resolves with the reply, rejects with the whole reply where the caller
 * judges its code, and otherwise rejects with a text that the user has already read in an alert.
 */
import { isExplainedCode } from '#/core/failures';
import { strings } from '#/core/texts/strings';
import { failWithAlert, messageOf } from './failure';
import { createExpenseClient, createHttpClient, type HttpClient, type HttpReply } from './httpClient';
import { noteRefusal } from './refusals';
import { HEADERS_METHOD, SUCCESSFUL_RESPONSE, WHITE_URL, wordsOf, type RequestMethod, type ServerReply } from './reply';
import type { RequestParams } from './signing';

export const isSuccess = (reply: ServerReply) => reply.success === true || reply.return_code === SUCCESSFUL_RESPONSE.OK;

/** The reply's envelope. A plain text has none of its fields. A reply that is `null` says nothing and fails. */
function envelopeOf(body: unknown): ServerReply {
  if (body === null) throw strings.invalidAttempt;
  return typeof body === 'object' ? (body as ServerReply) : {};
}

const isServerFailure = (reply: HttpReply, envelope: ServerReply) =>
  reply.status !== SUCCESSFUL_RESPONSE.OK || envelope.return_code === 500;

/**
 * Notes a refusal. After a failure of the server itself, or an answer that says neither yes nor no, nobody knows what
 * it did.
 */
function noteAnswer(reply: HttpReply, envelope: ServerReply, params: RequestParams): void {
  const saysNo = envelope.success === false || envelope.error || envelope.return_code !== undefined;
  // The payroll-transfer service may explain itself in plain text.
  if (!isServerFailure(reply, envelope) && (saysNo || wordsOf(reply.body))) noteRefusal(params);
}

/** The server's message, unless the server itself has failed: its words then help only developers. */
function businessMessage(reply: HttpReply, envelope: ServerReply): string {
  return isServerFailure(reply, envelope) ? strings.invalidAttempt : wordsOf(envelope.return_message);
}

async function send(
  client: Promise<HttpClient>,
  path: string,
  method: RequestMethod,
  params: RequestParams,
): Promise<HttpReply> {
  return (await client).send({ method, path, params });
}

export async function request<Reply = unknown>(
  path: string,
  method: RequestMethod,
  params?: RequestParams,
  okCodes?: number | readonly number[],
  silent = false,
  zorvelAuth = false,
  zorvelBase = false,
  zorvelBank = false,
  multipart = false,
): Promise<ServerReply & Reply> {
  if (typeof path !== 'string' || path === '' || !Object.hasOwn(HEADERS_METHOD, method)) throw strings.invalidAttempt;

  const fail = failWith(!silent && !Object.hasOwn(WHITE_URL, path));

  let reply: HttpReply;
  try {
    const client = createHttpClient(path, method, params, zorvelAuth, zorvelBase, zorvelBank, multipart);
    reply = await send(client, path, method, params);
  } catch (error) {
    return fail(messageOf(error));
  }

  const { body } = reply;
  const envelope = envelopeOf(body);
  if (isSuccess(envelope)) return body as ServerReply & Reply;
  noteAnswer(reply, envelope, params);
  if (envelope.error) return fail(wordsOf(envelope.error.message));

  const code = envelope.return_code;
  const isExpected = Array.isArray(okCodes) ? okCodes.includes(code) : okCodes === code;
  if (isExplainedCode(envelope) || isExpected || zorvelAuth) throw body;

  const isPayrollBase = zorvelBase || zorvelBank;
  const payrollText = isPayrollBase && (wordsOf(body) || wordsOf((body as { data?: unknown }).data));
  return fail(payrollText || businessMessage(reply, envelope));
}

const failWith = (showAlert: boolean) =>
  showAlert ? failWithAlert : (message: string): Promise<never> => Promise.reject(message || strings.invalidAttempt);

/** A call of the sales module: every business answer resolves, and the screen judges its code. */
export async function salesAPI<Reply = unknown>(
  path: string,
  method: RequestMethod,
  params?: RequestParams,
  showAlert = true,
): Promise<ServerReply & Reply> {
  const failureOf = (reply: HttpReply, envelope: ServerReply) =>
    isServerFailure(reply, envelope) ? strings.invalidAttempt : undefined;
  return moduleCall(createHttpClient, path, method, params, failWith(showAlert), failureOf, !showAlert);
}

/** A call of the expense module: every answer but a success is a failure. `rawResult` hands over whatever came. */
export async function expenseAPI<Reply = unknown>(
  path: string,
  method: RequestMethod,
  params?: RequestParams,
  rawResult = false,
  showAlert = true,
): Promise<ServerReply & Reply> {
  return moduleCall(createExpenseClient, path, method, params, failWith(showAlert), businessMessage, rawResult);
}

async function moduleCall<Reply>(
  createClient: (path: string, method: RequestMethod, params?: RequestParams) => Promise<HttpClient>,
  path: string,
  method: RequestMethod,
  params: RequestParams,
  fail: (message: string) => Promise<never>,
  /** The text for the user, or nothing for a reply that is the caller's to judge. */
  failureOf: (reply: HttpReply, envelope: ServerReply) => string | undefined,
  rawResult = false,
): Promise<ServerReply & Reply> {
  if (!Object.hasOwn(HEADERS_METHOD, method)) return fail('Headrs Method is invalid!');
  let reply: HttpReply;
  try {
    reply = await send(createClient(path, method, params), path, method, params);
  } catch (error) {
    return fail(messageOf(error));
  }
  const body = reply.body as ServerReply & Reply;
  if (rawResult) return body;
  const envelope = envelopeOf(body);
  if (isSuccess(envelope)) return body;
  noteAnswer(reply, envelope, params);
  if (envelope.error) return fail(wordsOf(envelope.error.message) || wordsOf(envelope.error.errorMessage));
  const failure = failureOf(reply, envelope);
  return failure === undefined ? body : fail(failure);
}
