/** Keeps a second press from making a second record, also when the first got through and only its answer was lost. */
import { idsInPages } from '../frame/service/idsInPages';

interface Operations<Body> {
  add(body: Body): Promise<number>;
  modify(id: number, body: Body): Promise<unknown>;
  /** One page of the ids that a search for the body's name finds. */
  search(body: Body, after?: number): Promise<number[]>;
  isAsSent(id: number, body: Body): Promise<boolean>;
}

/** Gives a save that adds the record the first time, and changes it from then on. It settles with the record's id. */
export function addOnce<Body>({ add, modify, search, isAsSent }: Operations<Body>, storedId?: number) {
  let id = storedId;
  let unanswered: { body: Body; older: number[] } | undefined;

  const namesakesOf = (body: Body) =>
    idsInPages(async (after) => {
      const rows = await search(body, after);
      return { rows, next: rows.at(-1) };
    });

  /** What was there before the try is somebody's own record, however much it looks like the one that was sent. */
  async function findAdded({ body, older }: NonNullable<typeof unanswered>) {
    for (const found of await namesakesOf(body)) {
      if (!older.includes(found) && (await isAsSent(found, body))) return found;
    }
    return undefined;
  }

  return async (body: Body): Promise<number> => {
    if (id === undefined && unanswered) id = await findAdded(unanswered);
    if (id === undefined) {
      unanswered = { body, older: await namesakesOf(body) };
      id = await add(body);
    } else {
      await modify(id, body);
    }
    return id;
  };
}
