/** In a browser a database is one entry of the local storage: a write replaces it whole, or not at all. */
import {
  checkedFields,
  checkName,
  databaseOn,
  type AnyRow,
  type Conditions,
  type Database,
  type FieldValue,
  type Schema,
  type Table,
} from './tables';

/** Each table's rows in the order of their ids. A row is replaced, never changed. */
type Contents = Record<string, AnyRow[]>;
/** The storage is small, so rows stand in it as lists of values. */
type Stored = Record<string, { fields: string[]; rows: FieldValue[][] }>;

/**
 * Field names are stored once for a table, taken from its first row: `{ name: 'a', id: 1 }` and `{
 * name: 'b', id: 2 }` become `fields: ['name', 'id']` and `rows: [['a', 1], ['b', 2]]`. So the
 * rows of one table must all have the same fields.
 */
function pack(contents: Contents): string {
  const tables = Object.entries(contents).map(([name, rows]) => {
    const fields = Object.keys(rows[0] ?? {});
    return [name, { fields, rows: rows.map((row) => fields.map((field) => row[field])) }];
  });
  return JSON.stringify(Object.fromEntries(tables));
}

function unpack(text: string): Contents {
  const tables = Object.entries(JSON.parse(text) as Stored).map(([name, { fields, rows }]) => [
    name,
    rows.map((values) => Object.fromEntries(fields.map((field, index) => [field, values[index]]))),
  ]);
  return Object.fromEntries(tables) as Contents;
}

/** A database is opened for each use, and mostly holds what it held the last time. */
let last: { text: string; contents: Contents } | undefined;

function read(key: string): Contents {
  const text = localStorage.getItem(key) ?? '{}';
  // Comparing the text itself saves the parsing, yet still notices a write made by another tab.
  if (last?.text !== text) last = { text, contents: unpack(text) };
  return last.contents;
}

function matcher(conditions: Conditions = {}) {
  const tests = Object.entries(conditions).filter(([, wanted]) => wanted !== undefined);
  return (row: AnyRow) =>
    tests.every(([field, wanted]) => {
      if (typeof wanted !== 'object') return row[field] === wanted;
      // A bound left out is open. `from` belongs to the range and `before` does not: from 5 before
      // 9 takes 5 to 8 of the whole numbers.
      const { from = -Infinity, before = Infinity } = wanted;
      return Number(row[field]) >= from && Number(row[field]) < before;
    });
}

export function openDatabase<Layout extends Schema>(name: string, schema: Layout): Database<Layout> {
  checkName(name);
  const key = `database.${name}`;
  let draft: Contents | undefined;

  function tableOf(table: string, types: Schema[string]): Table<AnyRow> {
    // Within a transaction, reads see the draft with what it has written so far; outside one, they
    // see the storage.
    const found = (where?: Conditions) => ((draft ?? read(key))[table] ?? []).filter(matcher(where));
    return {
      // Copies, because the rows found are shared with `last`: a caller changing them would change
      // later reads.
      select: (where) => found(where).map((row) => ({ ...row })),
      count: (where) => found(where).length,
      extent(field, where) {
        const values = found(where).map((row) => Number(row[field]));
        if (values.length === 0) return undefined;
        return { min: values.reduce((a, b) => Math.min(a, b)), max: values.reduce((a, b) => Math.max(a, b)) };
      },
      add(given) {
        const rows = draft![table]!;
        // The last row has the highest id: after 1, 2 and 5 comes 6, and an empty table starts at
        // 1. Writing needs a running transaction, since there is no draft outside one.
        const row = { ...checkedFields(types, given), id: (rows.at(-1)?.id ?? 0) + 1 };
        rows.push(row);
        return { ...row };
      },
      update(id, given) {
        const changed = { ...checkedFields(types, given), id };
        draft![table] = draft![table]!.map((row) => (row.id === id ? changed : row));
      },
      remove(where) {
        const isMeant = matcher(where);
        draft![table] = draft![table]!.filter((row) => !isMeant(row));
      },
    };
  }

  function transaction(work: () => void): void {
    const before = read(key);
    // The lists are copied, so that `push` does not reach the contents kept in `last`. The rows
    // themselves can be shared, as they are replaced and not changed.
    draft = Object.fromEntries(Object.keys(schema).map((table) => [table, [...(before[table] ?? [])]]));
    try {
      work();
      const text = pack(draft);
      // This throws when the storage is full. `last` is set only afterwards, so it still matches
      // the stored text and the draft is simply dropped.
      localStorage.setItem(key, text);
      last = { text, contents: draft };
    } finally {
      draft = undefined;
    }
  }

  return databaseOn(schema, { tableOf, transaction, close() {} });
}
