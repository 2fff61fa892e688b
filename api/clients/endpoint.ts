/** What the service clients are written with. */
import { APIHandler, fetchDataFromUrlByPost } from '#/api/fetchers';
import { noteRefusal } from '#/api/refusals';
import type { RequestMethod } from '#/api/reply';
import { request } from '#/api/request';

/** Ids come from the server as numbers and from device storage as texts; a path takes either. */
export type Id = string | number;

/** An endpoint of the main back end that takes a record, of the older kind that is not signed. */
export function unsignedPost<Params extends object, Reply = unknown>(path: string) {
  return APIHandler<Params, Reply>(fetchDataFromUrlByPost, path);
}

/** An endpoint of the main back end that takes a signed record. */
export function signedPost<Params extends object, Reply = unknown>(path: string) {
  return (record: Params) => request<Reply>(path, 'post', record);
}

/** Where the payroll-transfer service puts what it was asked for: the newer endpoints in the first. */
interface Payload {
  response?: unknown;
  data?: unknown;
}

/**
 * Calls the payroll-transfer service with the user's main sign-in. Most of its calls say everything in their path, and
 * send an empty record as body.
 */
export async function payrollCall<Reply = unknown>(
  method: RequestMethod,
  path: string,
  body: object = {},
  okCodes: readonly number[] = [],
  silent = false,
) {
  const reply = await request<Reply & Payload>(path, method, body, okCodes, silent, false, true);
  // With the code 200 the service may still say no to a change. What it was asked for is an answer all the same, but a
  // text in its place says why not.
  const hasPayload = typeof (reply.response ?? reply.data ?? undefined) === 'object';
  if (method !== 'get' && reply.success === false && !hasPayload) {
    noteRefusal(body);
    throw reply;
  }
  return reply;
}

/** The same for paths that the service expects URL-encoded. */
export function payrollWebCall<Reply = unknown>(method: RequestMethod, path: string, body?: object, isSilent = false) {
  return payrollCall<Reply>(method, encodeURI(path), body, [], isSilent);
}
