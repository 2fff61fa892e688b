import type { Database, Row, Schema } from '#/platform/tables';

/** Adds one row in a write of its own and gives it back with its new id; nothing when it could not be stored. */
export function insert<Layout extends Schema, Name extends keyof Layout>(
  database: Database<Layout>,
  tableName: Name,
  fields: Omit<Row<Layout[Name]>, 'id'>,
): Row<Layout[Name]> | undefined {
  try {
    return database.write(() => database.tables[tableName].add(fields));
  } catch {
    return undefined;
  }
}
