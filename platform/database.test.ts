/*
 * Checks the folder that `openDatabase` hands to the library on iOS, with `expo-sqlite` mocked so
 * that no real database file is opened.
 */
import { openDatabaseSync } from 'expo-sqlite';
import { Platform } from 'react-native';
import { openDatabase } from './database';

jest.mock('expo-sqlite', () => ({ openDatabaseSync: jest.fn(() => ({ execSync() {} })) }));

afterEach(() => jest.restoreAllMocks());

test('a database does not lie among the documents that iOS shows to the user', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  openDatabase('7', { shifts: { name: 'text' } });
  expect(openDatabaseSync).toHaveBeenCalledWith('7.db', undefined, '/library/SQLite');
});
