/** As much of the phones' database library as the app calls, on a real SQLite in memory. */
import type { BindParams } from 'sql.js';
import { outside } from './outside';

export function openDatabaseSync() {
  const database = new outside.sqlite.Database();
  return {
    execSync: (sql: string) => void database.exec(sql),
    prepareSync(sql: string) {
      const statement = database.prepare(sql);
      return {
        executeSync(values: BindParams) {
          const rows: object[] = [];
          statement.bind(values);
          while (statement.step()) rows.push(statement.getAsObject());
          return { getAllSync: () => rows };
        },
        finalizeSync: () => void statement.free(),
      };
    },
    withTransactionSync(work: () => void) {
      database.exec('BEGIN');
      try {
        work();
        database.exec('COMMIT');
      } catch (error) {
        database.exec('ROLLBACK');
        throw error;
      }
    },
    closeSync: () => database.close(),
  };
}
