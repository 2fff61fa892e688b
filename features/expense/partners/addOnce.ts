/** Keeps a second press from making a second record, also when the first got through and only its answer was lost. */

interface Operations<Body> {
  add(body: Body): Promise<number>;
  modify(id: number, body: Body): Promise<unknown>;
  /** The id of the record that this body has made, if it arrived. */
  findAdded(body: Body): Promise<number | undefined>;
}

/** Gives a save that adds the record the first time, and changes it from then on. It settles with the record's id. */
export function addOnce<Body>({ add, modify, findAdded }: Operations<Body>, storedId?: number) {
  let id = storedId;
  let unanswered: Body | undefined;
  return async (body: Body): Promise<number> => {
    if (id === undefined && unanswered) id = await findAdded(unanswered);
    if (id === undefined) {
      unanswered = body;
      id = await add(body);
    } else {
      await modify(id, body);
    }
    return id;
  };
}

/** Reads a list page by page until a row passes the test, and gives its id. */
export async function findInPages<Row>(
  loadPage: (after?: number) => Promise<Row[]>,
  idOf: (row: Row) => number,
  isWanted: (row: Row) => Promise<boolean>,
): Promise<number | undefined> {
  const seen = new Set<number>();
  let after: number | undefined;
  for (;;) {
    const rows = (await loadPage(after)).filter((row) => !seen.has(idOf(row)));
    if (rows.length === 0) return undefined;
    for (const row of rows) {
      after = idOf(row);
      seen.add(after);
      if (await isWanted(row)) return after;
    }
  }
}
