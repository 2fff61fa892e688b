import type { SqlJsStatic } from 'sql.js';

/** What `environment.js` hands in. */
interface Outside {
  /** Of the stand-ins. */
  address: string;
  /** Node's own. */
  fetch: typeof fetch;
  sqlite: SqlJsStatic;
}

export const { outside } = globalThis as unknown as { outside: Outside };

export async function orderStandin<Reply>(method: string, order: string, body?: object): Promise<Reply> {
  // Without a body `JSON.stringify` gives undefined, so a GET carries none, as `fetch` demands.
  const response = await outside.fetch(`${outside.address}/standin/${order}`, { method, body: JSON.stringify(body) });
  if (!response.ok) throw new Error(await response.text());
  return (await response.json()) as Reply;
}
