/** Both versions of `platform/database`, for cases that must hold on each. Each test begins without data. */
import { openDatabase as openInSqlite } from '#/platform/database';
import { openDatabase as openInBrowser } from '#/platform/database.web';
import { failSql, resetSqlite } from './sqlite';

const entries = new Map<string, string>();
let isStorageFull = false;

beforeEach(async () => {
  await resetSqlite();
  entries.clear();
  isStorageFull = false;
  globalThis.localStorage = {
    getItem: (key) => entries.get(key) ?? null,
    setItem(key, value) {
      if (isStorageFull) throw new Error('The quota has been exceeded');
      entries.set(key, value);
    },
  } as Storage;
});

/** `failWrites` makes a write fail, at the latest when it comes to that table. */
export const databaseForms = [
  {
    form: 'SQLite',
    open: openInSqlite,
    failWrites: (table: string) => failSql(new RegExp(`^(INSERT|DELETE) \\w+ "${table}"`)),
  },
  { form: 'browser', open: openInBrowser, failWrites: () => void (isStorageFull = true) },
];
