/** Stands in for the phones' database library, with a new database in memory at each opening. */
import { sqliteCalls } from '../sqliteCalls';
import { outside } from './outside';

export function openDatabaseSync() {
  const database = new outside.sqlite.Database();
  return { ...sqliteCalls(database), closeSync: () => database.close() };
}
