/** Keeps a second press from making a second record, also when the first got through and only its answer was lost. */
import { isRefused } from '#/api/refusals';
import { ignoreFailure } from '#/core/failures';

interface Operations<Body> {
  /** Sends `body` itself and no copy: by it `isRefused` tells a refusal from a lost answer. */
  add(body: Body): Promise<number>;
  modify(id: number, body: Body): Promise<unknown>;
  /** One page of the ids that a search for the body's name finds. */
  search(body: Body, after?: number): Promise<number[]>;
  isAsSent(id: number, body: Body): Promise<boolean>;
}

/** Gives a save that adds the record the first time, and changes it from then on. It settles with the record's id. */
export function addOnce<Body extends object>({ add, modify, search, isAsSent }: Operations<Body>, storedId?: number) {
  let id = storedId;
  let tried: { body: Body; older: number[] } | undefined;

  async function namesakesOf(body: Body): Promise<number[]> {
    const ids: number[] = [];
    for (let page = await search(body); page.some((one) => !ids.includes(one)); page = await search(body, page.at(-1)))
      ids.push(...page);
    return ids;
  }

  /** What was there before the try is somebody's own record, however much it looks like the one that was sent. */
  async function findAdded({ body, older }: NonNullable<typeof tried>) {
    for (const found of await namesakesOf(body)) {
      if (!older.includes(found) && (await isAsSent(found, body))) return found;
    }
    return undefined;
  }

  return async (body: Body): Promise<number> => {
    if (id === undefined && tried && !isRefused(tried.body)) id = await findAdded(tried);
    if (id === undefined) {
      tried = { body: { ...body }, older: (await namesakesOf(body).catch(ignoreFailure)) ?? [] };
      id = await add(tried.body);
    } else {
      await modify(id, body);
    }
    return id;
  };
}
