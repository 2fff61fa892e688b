import type { Database, SqlValue } from 'sql.js';

/** As much of the phones' database library as the app calls on an open database, played on a real SQLite. */
export function sqliteCalls(database: Database, isFailing = (_sql: string) => false) {
  function prepareSync(sql: string) {
    const statement = database.prepare(sql);
    return {
      executeSync(values: (SqlValue | boolean)[]) {
        if (isFailing(sql)) throw new Error('disk I/O error');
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

  return { execSync: (sql: string) => void database.exec(sql), prepareSync, withTransactionSync };
}
