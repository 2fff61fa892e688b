/** What the operations of the expense back end are written with. */
import { noteRefusal } from '#/api/refusals';
import type { RequestMethod, ServerReply } from '#/api/reply';
import { expenseAPI } from '#/api/request';
import type { RequestParams } from '#/api/signing';
import { currentStoreId } from '#/core/storage/currentIds';

/** A reply with the code 200 resolves even when its `success` is false. */
export type ExpenseReply<Payload = unknown> = ServerReply & { response: Payload };

/** A page of a list that says itself whether more follow. */
export interface Page<Row> {
  last: boolean;
  content: Row[];
}

export async function expenseCall<Payload = unknown>(method: RequestMethod, path: string, params?: RequestParams) {
  const reply = await expenseAPI<ExpenseReply<Payload>>(path, method, params);
  // With the code 200 the server may still say no.
  if (reply.success === false) noteRefusal(params);
  return reply;
}

export const storePath = async (path: string, storeId?: string) =>
  `/v1/expense/stores/${storeId ?? (await currentStoreId())}${path}`;

/** Calls a path below the current workplace. A call that has to wait names the one in which it was begun. */
export async function storeCall<Payload = unknown>(
  method: RequestMethod,
  path: string,
  params?: RequestParams,
  storeId?: string,
) {
  return expenseCall<Payload>(method, await storePath(path, storeId), params);
}

/**
 * The same for the endpoints whose signature the server expects over a path without the slash in front. A silent call
 * shows no alert when it fails.
 */
export async function slashlessCall<Payload = unknown>(
  method: RequestMethod,
  path: string,
  params?: RequestParams,
  isSilent = false,
  storeId?: string,
) {
  const slashless = (await storePath(path, storeId)).slice(1);
  if (isSilent) return expenseAPI<ExpenseReply<Payload>>(slashless, method, params, false, false);
  return expenseCall<Payload>(method, slashless, params);
}

/**
 * What a reply brings. One that says no ends the load or the sending that asked for it. With the code 200 the server may
 * leave `success` out: that is no refusal.
 */
export function payloadOf<Payload>(reply: ExpenseReply<Payload>): Payload {
  if (reply.success === false) throw reply;
  return reply.response;
}
