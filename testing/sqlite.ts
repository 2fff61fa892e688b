/** Stands in for `expo-sqlite` in tests: the part of it that the app uses, on a real SQLite with its files in memory. */
import initSqlJs, { type SqlJsStatic } from 'sql.js';
import { sqliteCalls } from './sqliteCalls';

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

  function closeSync(): void {
    files.set(name, database.export());
    database.close();
  }

  return { ...sqliteCalls(database, (sql) => failing?.test(sql) ?? false), closeSync };
}
