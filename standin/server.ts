/**
 * The played back ends: they answer below `/dev/<back end>` from data in memory, and take orders from tests below
 * `/standin`. Everything else goes on to `next`.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { accounts, type Account } from './accounts';
import { createWorld, type World } from './data/world';
import { EndlessReply, FileReply, Refusal, type Endpoint } from './endpoint';
import { endpointsOf } from './endpoints';
import { match } from './paths';
import { modeHeader, refusal, spoil, type Mode } from './replyModes';
import { isSignedBy } from './signature';
import { planOf } from './tour/plan';
import { packPlan } from './tour/stop';
import { tourStops } from './tour/tourTable';
import { answerWeb } from './web';

/**
 * A reply that a test orders for a call. With neither `status` nor `body` the played endpoint
 * still answers, so `delay` alone only slows it down.
 */
export interface ReplyOverride {
  method: string;
  path: string;
  status?: number;
  body?: unknown;
  /**
   * In milliseconds, and waited for before a drop as well.
   */
  delay?: number;
  drop?: boolean;
  /**
   * How many calls it serves, 1 unless told. With 0 it is never counted down and holds until the
   * next reset.
   */
  times?: number;
}

export interface LoggedCall {
  at: number;
  backEnd: string;
  method: string;
  path: string;
  query: string;
  headers: Record<string, string | undefined>;
  body: unknown;
  /** Of the played answer, once it is given: 404 where none is played, 500 where the stand-in itself has failed. */
  status?: number;
}

/**
 * Left out of the log that tests can read. The names must be in lower case, as Node gives them.
 */
const secretHeaders = ['access-token', 'authorization', 'cookie', 'key', 'x-ncp-apigw-api-key'];

/** All that one set of back ends remembers until its next reset. */
interface Stage {
  world: World;
  overrides: ReplyOverride[];
  calls: LoggedCall[];
}

const createStage = (): Stage => ({ world: createWorld(), overrides: [], calls: [] });

function sendEndlessly(response: ServerResponse, { type, filler }: EndlessReply, beginning: string | Uint8Array): void {
  // On a response that is already gone, 'close' may have passed, and nothing would stop the timer.
  if (response.destroyed) return;
  response.writeHead(200, { 'content-type': type }).write(beginning);
  // Skips a beat while the client has not taken what was written, so unread filler does not pile
  // up in memory.
  const timer = setInterval(() => response.writableNeedDrain || response.write(filler), 20);
  response.on('close', () => clearInterval(timer));
}

/**
 * Sends files, plain text or JSON, and puts this server's own address, as the caller reached it,
 * in place of `{web}`.
 */
function send(response: ServerResponse, status: number, body: unknown): void {
  const web = `http://${response.req.headers.host}/dev/web`;
  if (body instanceof FileReply) {
    const content = typeof body.content === 'string' ? body.content.replaceAll('{web}', web) : body.content;
    if (body instanceof EndlessReply) return sendEndlessly(response, body, content);
    // The length is measured after that replacement and in bytes: a Korean letter is one character
    // but three bytes in UTF-8.
    response.writeHead(body.status, { 'content-type': body.type, 'content-length': Buffer.byteLength(content) });
    return void response.end(content);
  }
  const isText = typeof body === 'string';
  response.writeHead(status, {
    'content-type': isText ? 'text/plain;charset=UTF-8' : 'application/json;charset=UTF-8',
  });
  response.end((isText ? body : JSON.stringify(body)).replaceAll('{web}', web));
}

async function readBytes(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

/**
 * Text that is not JSON stays text, and an empty body becomes undefined: `12` gives a number,
 * `a=1` the text itself.
 */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
}

function isOverride(order: unknown): order is ReplyOverride {
  const { method, path } = (order ?? {}) as Partial<ReplyOverride>;
  return typeof method === 'string' && typeof path === 'string';
}

function takeOverride(stage: Stage, method: string, path: string): ReplyOverride | undefined {
  const found = stage.overrides.find(
    (override) => override.method.toUpperCase() === method && match(override.path, path),
  );
  // With `times: 2` the first call leaves 1 and the second 0, which removes the order; it is still
  // returned for that second call.
  if (found?.times && --found.times === 0) stage.overrides = stage.overrides.filter((override) => override !== found);
  return found;
}

/** Lays the given members over the data, record by record; a list takes the place of the one before. */
function merge(target: Record<string, unknown>, changes: Record<string, unknown>): void {
  for (const [name, change] of Object.entries(changes)) {
    const old = target[name];
    // Goes deeper only where both sides are records. Otherwise the change replaces the old value,
    // and null does too, so a merge can empty a member but not remove it.
    const areRecords = [old, change].every((value) => value && typeof value === 'object' && !Array.isArray(value));
    // `JSON.parse` gives this name as an ordinary key, but on the target it stands for the
    // prototype that objects share, and merging would write into that.
    if (name === '__proto__') continue;
    if (areRecords) merge(old as Record<string, unknown>, change as Record<string, unknown>);
    else target[name] = change;
  }
}

async function takeOrder(
  stage: Stage,
  order: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const body = parse((await readBytes(request)).toString());
  switch (order) {
    case 'POST /standin/reset':
      // Changes the contents and keeps the object, since `createStandin` and calls under way hold
      // on to it. A call that is still being delayed is then answered from the new world.
      Object.assign(stage, createStage());
      return send(response, 200, {});
    case 'POST /standin/reply':
      if (!isOverride(body)) return send(response, 400, { message: 'Tell at least the method and the path' });
      // A newer order for the same call comes before an older one.
      stage.overrides.unshift({ times: 1, ...body });
      return send(response, 200, {});
    case 'GET /standin/requests':
      return send(response, 200, stage.calls);
    case 'PATCH /standin/data':
      merge(stage.world as unknown as Record<string, unknown>, body as Record<string, unknown>);
      return send(response, 200, {});
    case 'GET /standin/tour':
      return send(
        response,
        200,
        tourStops.filter(({ row }) => row.isHostOnly).map(({ name }) => name),
      );
    case 'POST /standin/tour':
      return send(response, 200, packPlan(planOf((body as { name: string }).name, stage.world)));
    default:
      return send(response, 404, { message: `No such order: ${order}` });
  }
}

interface BackEndCall {
  backEnd: string;
  method: string;
  path: string;
  query: string;
  text: string;
  bytes: Buffer;
  headers: Record<string, string | undefined>;
  host: string;
}

function answer(
  world: World,
  endpoint: Endpoint,
  ids: Record<string, string>,
  call: BackEndCall,
): [status: number, body: unknown] {
  const { 'access-token': givenToken, user_id: givenUserId } = call.headers;
  // Token and user id must belong to the same account; a valid token with another's id finds none.
  const account = accounts.find(({ token, userId }) => token === givenToken && userId === givenUserId);
  // A public endpoint may be called without an account, so its `account` can be undefined in spite
  // of the cast below.
  const isPublic = endpoint.access === 'public';
  if (!account && !isPublic) return [403, { return_code: 403, return_message: 'Unknown token' }];
  if (endpoint.access === 'signed' && !isSignedBy(account!, { ...call, body: call.text })) {
    return [403, { return_code: 403, return_message: 'Wrong signature' }];
  }
  try {
    const query = new URLSearchParams(call.query);
    const { bytes, headers } = call;
    const fields = endpoint.answer({
      ids,
      query,
      body: parse(call.text),
      bytes,
      headers,
      account: account as Account,
      world,
    });
    // Public replies, texts and files go out as they are. The others get the envelope, whose
    // members an endpoint can override, as its fields are spread last.
    const isBare = isPublic || typeof fields === 'string' || fields instanceof FileReply;
    return [200, isBare ? fields : { success: true, return_code: 200, ...fields }];
  } catch (error) {
    // A refusal is an ordinary answer with status 200. Any other error is thrown on to `serve`,
    // which logs it and sends 500.
    if (!(error instanceof Refusal)) throw error;
    return [200, { success: false, return_code: error.code, return_message: error.message, ...error.fields }];
  }
}

function drop(response: ServerResponse): void {
  // A call that breaks off without a word is sent again by the browser itself.
  response.writeHead(200).flushHeaders();
  // The short wait lets the headers reach the client before the connection is cut.
  setTimeout(() => response.socket?.destroy(), 20);
}

async function answerBackEnd(stage: Stage, call: BackEndCall, response: ServerResponse): Promise<void> {
  const headers = Object.fromEntries(Object.entries(call.headers).filter(([name]) => !secretHeaders.includes(name)));
  const { backEnd, method, path, query } = call;
  const logged: LoggedCall = { at: Date.now(), backEnd, method, path, query, headers, body: parse(call.text) };
  // Logged before any delay or drop, so a test sees such calls too. The same object gets its
  // `status` later, and keeps none when an override or the mode answers.
  stage.calls.push(logged);
  const mode = (headers[modeHeader] ?? 'answered') as Mode;

  // Taken before the mode is looked at, so a call that the mode refuses or drops uses up an order
  // as well.
  const override = takeOverride(stage, method, path);
  if (override?.delay) await wait(override.delay);
  if (override?.drop || mode === 'dropped') return drop(response);
  if (mode === 'refused') return send(response, 200, refusal);
  // Compares with undefined, so null can be ordered as a body, while a status alone is sent with
  // an empty object.
  if (override && (override.status !== undefined || override.body !== undefined)) {
    return send(response, override.status ?? 200, override.body === undefined ? {} : override.body);
  }

  // The first endpoint that fits answers, so the order of the list counts where two patterns fit
  // one path.
  for (const endpoint of endpointsOf(backEnd)) {
    const ids = endpoint.method === method ? match(endpoint.path, path) : undefined;
    if (!ids) continue;
    // Stays so when the endpoint throws.
    logged.status = 500;
    const [status, body] = answer(stage.world, endpoint, ids, call);
    logged.status = status;
    return send(response, status, body instanceof FileReply ? body : spoil(body, mode));
  }
  logged.status = 404;
  send(response, 404, { return_code: 404, return_message: `${method} ${path} is not played yet` });
}

/**
 * Returns true when it has already answered, and the caller must stop. A preflight therefore is
 * neither logged nor uses up an override.
 */
function allowOtherOrigins(request: IncomingMessage, response: ServerResponse): boolean {
  response.setHeader('access-control-allow-origin', '*');
  if (request.method !== 'OPTIONS') return false;
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
  // The names asked for are repeated, because in browsers `*` does not cover `authorization`.
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
  response.writeHead(204).end();
  return true;
}

async function serve(
  stage: Stage,
  request: IncomingMessage,
  response: ServerResponse,
  next: () => void,
): Promise<void> {
  // Such as "*", which is no page of any site.
  if (!request.url?.startsWith('/')) return send(response, 400, { message: 'Ask for a path' });
  // The host only completes the address so that it can be parsed.
  const url = new URL(`http://standin${request.url}`);
  const method = request.method ?? 'GET';
  // `/dev/web/a/b` gives `web` and `/a/b`, and `/dev/web` an empty path. Any other path leaves
  // `backEnd` undefined and goes on to `next`.
  const [, backEnd, path = ''] = /^\/dev\/([\w-]+)(\/.*)?$/.exec(url.pathname) ?? [];
  try {
    if (url.pathname.startsWith('/standin/'))
      return await takeOrder(stage, `${method} ${url.pathname}`, request, response);
    if (!backEnd) return next();
    if (allowOtherOrigins(request, response)) return;
    const isEndpoint = (endpoint: Endpoint) => endpoint.method === method && match(endpoint.path, path);
    // Pages of the web are answered apart from the endpoints, so they are not logged and overrides
    // do not touch them.
    if (backEnd === 'web' && !endpointsOf('web').some(isEndpoint)) return answerWeb(path, response);
    const headers = request.headers as Record<string, string | undefined>;
    const host = (request.headers.host ?? '').replace(/:\d+$/, '');
    // The body can be read only once. The raw bytes are kept beside the text, as decoding would
    // spoil a binary upload.
    const bytes = await readBytes(request);
    const text = bytes.toString();
    // Awaited so that a failure lands in the `catch` below.
    await answerBackEnd(
      stage,
      { backEnd, method, path, query: url.search.slice(1), text, bytes, headers, host },
      response,
    );
  } catch (error) {
    console.error(error);
    // Once headers are out no second status can be sent, so the error is then only logged.
    if (!response.headersSent) send(response, 500, { return_code: 500, return_message: String(error) });
  }
}

/** Back ends with data of their own, so that several can run side by side in one process. */
export function createStandin() {
  // Made at the first request and kept from then on, so importing this module builds no world.
  let stage: Stage | undefined;
  return (request: IncomingMessage, response: ServerResponse, next: () => void) =>
    serve((stage ??= createStage()), request, response, next);
}

/**
 * Whoever imports this one shares its data, overrides and log.
 */
export const standin = createStandin();
