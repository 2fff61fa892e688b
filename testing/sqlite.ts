/** Stands in for `expo-sqlite` in tests: the part of it that the app uses, on a real SQLite with its files in memory. */
import initSqlJs, { type SqlJsStatic, type SqlValue } from 'sql.js';

let engine: SqlJsStatic | undefined;
const files = new Map<string, Uint8Array>();
let failing: RegExp | undefined;

/** No files and no failures. Until a test has waited for this, no database opens. */
export async function resetSqlite(): Promise<void> {
  engine ??= await initSqlJs();
  files.clear();
  failing = undefined;
}

/** From now on the statements that match fail; without a pattern none does. */
export function failSql(pattern?: RegExp): void {
  failing = pattern;
}

export function openDatabaseSync(name: string) {
  if (!engine) throw new Error('The database cannot be opened');
  const database = new engine.Database(files.get(name));

  function prepareSync(sql: string) {
    const statement = database.prepare(sql);
    return {
      executeSync(values: (SqlValue | boolean)[]) {
        if (failing?.test(sql)) throw new Error('disk I/O error');
        statement.bind(values.map((value) => (typeof value === 'boolean' ? Number(value) : value)));
        const rows: object[] = [];
        while (statement.step()) rows.push(statement.getAsObject());
        return { getAllSync: () => rows };
      },
      finalizeSync: () => void statement.free(),
    };
  }

  function withTransactionSync(work: () => void): void {
    database.exec('BEGIN');
    try {
      work();
      database.exec('COMMIT');
    } catch (error) {
      database.exec('ROLLBACK');
      throw error;
    }
  }

  function closeSync(): void {
    files.set(name, database.export());
    database.close();
  }

  return { execSync: (sql: string) => void database.exec(sql), prepareSync, withTransactionSync, closeSync };
}
