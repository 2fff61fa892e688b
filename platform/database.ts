/**
 * A database of the app's own: one SQLite file. Names of tables and fields come from the schema in the code; every
 * value is bound. Calls are synchronous, so nothing can come between the steps of a write.
 */
import { openDatabaseSync, type SQLiteStatement } from 'expo-sqlite';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import {
  checkedFields,
  checkName,
  databaseOn,
  type AnyRow,
  type Conditions,
  type Database,
  type FieldType,
  type FieldValue,
  type Schema,
  type Table,
} from './tables';

/**
 * By default the library puts databases among the documents, which iOS shows in Files. It reads the path as a URL, so
 * the path must have no space.
 */
const folder = () => (Platform.OS === 'ios' ? `${BlobUtil.fs.dirs.LibraryDir}/SQLite` : undefined);

const columnTypes: Record<FieldType, string> = { integer: 'INTEGER', real: 'REAL', text: 'TEXT', boolean: 'INTEGER' };

type Run = <Found>(sql: string, values?: FieldValue[]) => Found[];

/**
 * Turns conditions into SQL with placeholders, and the values to bind in the same order. `{ start:
 * { from: 5, before: 9 } }` gives `WHERE "start" >= ? AND "start" < ?` with `[5, 9]`. A value or
 * bound that is undefined drops out, so conditions without any defined value apply to the whole
 * table.
 */
function whereClause(conditions: Conditions = {}): [sql: string, values: FieldValue[]] {
  const tests = Object.entries(conditions)
    .flatMap(([field, wanted]): [string, FieldValue | undefined][] =>
      typeof wanted === 'object'
        ? [
            [`"${field}" >= ?`, wanted.from],
            [`"${field}" < ?`, wanted.before],
          ]
        : [[`"${field}" = ?`, wanted]],
    )
    .filter((test): test is [string, FieldValue] => test[1] !== undefined);
  const sql = tests.length > 0 ? `WHERE ${tests.map(([test]) => test).join(' AND ')}` : '';
  return [sql, tests.map(([, value]) => value)];
}

function sqlTable(run: Run, name: string, types: Schema[string]): Table<AnyRow> {
  const fields = Object.keys(types);
  const booleans = fields.filter((field) => types[field] === 'boolean');
  const runWhere = <Found>(command: string, where?: Conditions, order = '') => {
    const [clause, values] = whereClause(where);
    return run<Found>(`${command} FROM "${name}" ${clause} ${order}`, values);
  };
  // Without AUTOINCREMENT, SQLite gives a new row the highest id of the table plus one.
  const insertion = `INSERT INTO "${name}" ("${fields.join('", "')}") VALUES (${fields.map(() => '?').join(', ')}) RETURNING id`;
  const update = `UPDATE "${name}" SET ${fields.map((field) => `"${field}" = ?`).join(', ')} WHERE id = ?`;

  return {
    select(where) {
      const rows = runWhere<AnyRow>('SELECT *', where, 'ORDER BY id');
      // Boolean columns are integers, so they come back as 1 or 0 and are turned into true and
      // false here.
      for (const row of rows) for (const field of booleans) row[field] = row[field] === 1;
      return rows;
    },
    count: (where) => runWhere<{ count: number }>('SELECT COUNT(*) AS count', where)[0]!.count,
    extent(field, where) {
      const command = `SELECT MIN("${field}") AS min, MAX("${field}") AS max`;
      // An aggregate without GROUP BY gives one row even when nothing matches, so `[0]` is there.
      // Its MIN is then NULL, and as the columns are NOT NULL, that means no rows and nothing
      // else.
      const { min, max } = runWhere<{ min: number | null; max: number }>(command, where)[0]!;
      return min === null ? undefined : { min, max };
    },
    add(given) {
      const checked = checkedFields(types, given);
      // Values are bound by position, so this relies on `checkedFields` giving the fields in the
      // order of the schema, as the column list has them.
      return { ...checked, id: run<{ id: number }>(insertion, Object.values(checked))[0]!.id };
    },
    // The id is bound last, for the `WHERE id = ?` that ends the statement.
    update: (id, given) => void run(update, [...Object.values(checkedFields(types, given)), id]),
    remove: (where) => void runWhere('DELETE', where),
  };
}

function tableDefinition([name, types]: [string, Schema[string]]): string {
  const columns = Object.entries(types).map(([field, type]) => `"${field}" ${columnTypes[type]} NOT NULL`);
  // A table that is already in the file stays as it is: a field added to the schema does not
  // become a column of it here.
  return `CREATE TABLE IF NOT EXISTS "${name}" (id INTEGER PRIMARY KEY, ${columns.join(', ')});`;
}

export function openDatabase<Layout extends Schema>(name: string, schema: Layout): Database<Layout> {
  checkName(name);
  const file = openDatabaseSync(`${name}.db`, undefined, folder());
  const statements = new Map<string, SQLiteStatement>();

  const run: Run = <Found>(sql: string, values: FieldValue[] = []) => {
    // Each SQL text is prepared once and kept until `close`. Since values are bound and not
    // written into the text, the map grows with the kinds of query, not with the data.
    const statement = statements.get(sql) ?? file.prepareSync(sql);
    statements.set(sql, statement);
    return statement.executeSync<Found>(values).getAllSync();
  };

  function close() {
    try {
      // Statements go before the file they belong to, and the file is closed even if one of them
      // fails to finalize.
      for (const statement of statements.values()) statement.finalizeSync();
    } finally {
      file.closeSync();
    }
  }

  try {
    file.execSync(Object.entries(schema).map(tableDefinition).join('\n'));
  } catch (error) {
    // The caller gets no database after a failure here, so nobody else could close the file.
    close();
    throw error;
  }
  return databaseOn(schema, {
    tableOf: (table, types) => sqlTable(run, table, types),
    // When `work` throws, the library rolls back and passes the error on.
    transaction: (work) => file.withTransactionSync(work),
    close,
  });
}
