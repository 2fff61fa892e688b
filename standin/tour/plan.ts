/** Works a row of the tour out against the played data. */
import { accounts, type Account } from '../accounts';
import type { World } from '../data/world';
import { Refusal } from '../endpoint';
import { endpointsOf } from '../endpoints';
import { match } from '../paths';
import type { Leg, Plan } from './stop';
import type { Played } from './tourRow';
import { tourStops, type TourStop } from './tourTable';

function playedFor(account: Account, world: World): Played {
  return {
    world,
    ask<Reply>(method: string, address: string, body?: unknown, backEnd = 'main') {
      // The base is there because URL cannot parse a bare path; its host is not used.
      const { pathname, searchParams: query } = new URL(address, 'http://standin');
      const endpoint = endpointsOf(backEnd).find((one) => one.method === method && match(one.path, pathname));
      if (!endpoint) throw new Error(`${method} ${pathname} is not played by the back end "${backEnd}"`);
      const ids = match(endpoint.path, pathname)!;
      try {
        // The endpoint is called directly, without a server or a signature, as the account of the
        // plan. The cast to Reply is the caller's claim and is not checked.
        return endpoint.answer({ ids, query, body, bytes: Buffer.alloc(0), headers: {}, account, world }) as Reply;
      } catch (error) {
        // A refusal would not say which call it came from, so method and path are added. Other
        // errors pass through unchanged.
        throw error instanceof Refusal ? new Error(`${method} ${pathname} was refused: ${error.message}`) : error;
      }
    },
  };
}

/** The stops that lead to this one, and then itself. */
function wayTo(name: string): TourStop[] {
  const stop = tourStops.find((one) => one.name === name);
  if (!stop) throw new Error(`"${name}" has no row in the tour`);
  // Goes back through "from" and lists the farthest stop first: editTaxBillSecondProcess gives
  // costWriteDocuments, editTaxBillFirstProcess and then itself. Rows that lead back to each other
  // would recurse without end.
  return [...(stop.row.from ? wayTo(stop.row.from) : []), stop];
}

/**
 * A row with steps but no properties gets undefined, as the steps lead to its scene; a row with
 * neither gets an empty object.
 */
function legOf({ key, row: { steps = [], properties, inside = [] } }: TourStop, played: Played): Leg<object> {
  return { key, steps, inside, properties: properties?.(played) ?? (steps.length > 0 ? undefined : {}) };
}

/** Also makes the changes to the data that the rows on the way ask for. */
export function planOf(name: string, world: World): Plan {
  const way = wayTo(name);
  const rows = way.map(({ row }) => row);
  // The row nearest to the goal decides, so a stop can override the user of the stops before it.
  // The workplace is found in the same way.
  const user = rows.findLast((row) => row.user)?.user ?? '1001';
  const workplace = rows.findLast((row) => row.workplace)?.workplace;
  const account = accounts.find(({ userId }) => userId === user)!;
  const played = playedFor(account, world);
  // All preparations run, in the order of the way, before any leg works out its properties, since
  // those read the changed data. The check for the workplace comes after them too.
  for (const row of rows) row.prepare?.(played);
  if (workplace && !world.stores[workplace]) throw new Error(`There is no workplace ${workplace}`);

  // Phone, shows and isSideways come from the last row alone, while the store entries of all rows
  // are merged and later ones win.
  const { key, row } = way.at(-1)!;
  return {
    key,
    user,
    country: account.country,
    store: Object.fromEntries(rows.flatMap(({ store = {} }) => Object.entries(store))),
    phone: row.phone,
    workplaceName: workplace ? world.stores[workplace]!.store_name : undefined,
    legs: way.map((stop) => legOf(stop, played)),
    shows: row.shows,
    isSideways: row.isSideways ?? false,
  };
}
