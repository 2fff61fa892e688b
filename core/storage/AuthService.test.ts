/*
 * Checks what AuthService gives back for missing, broken and failing values, and that changes
 * called in quick succession all survive. The tests share one instance, and the first expects keys
 * that have not been written yet. Failure is forced by making the native module's read reject.
 */
import { NativeModules } from 'react-native';
import { AuthService } from './AuthService';
import { getItemFromAsync, setItemToAsync } from './plainStore';

const storage = AuthService.getInstance();

test('a fresh store answers each flag by its own rule', async () => {
  expect(await storage.getToken()).toBeNull();
  expect(await storage.getHostUpdateFlag()).toBe(true);
  expect(await storage.getScheduleIsFirst()).toBe(true);
  expect(await storage.getBiometricPopup()).toBe(false);
  expect(await storage.getCrashLog()).toBe('');
  expect(await storage.getSalesAffiliatedStoreList()).toBeNull();
});

test('ids are kept as texts, and a missing group has a text of its own', async () => {
  await storage.setStoreId(15);
  // Undefined is passed over, so the 15 written before stays.
  await storage.setStoreId(undefined);
  expect(await storage.getStoreId()).toBe('15');
  // 0 is falsy and therefore counts as no group.
  await storage.setStoreGroupId(0);
  expect(await storage.getStoreGroupId()).toBe('null');
  await storage.setStoreGroupId(42);
  expect(await storage.getStoreGroupId()).toBe('42');
  await storage.setSalesAffiliatedStoreList([3, 9]);
  expect(await storage.getSalesAffiliatedStoreList()).toEqual(['3', '9']);
});

test('quick writes to one workplace lose nothing, and broken records count as empty', async () => {
  await storage.setItem('data_7', '{broken');
  // Neither save is awaited; the loads queue behind both. The first save finds broken JSON and
  // starts from an empty record.
  storage.saveStoreData(7, 'isOpen', true);
  storage.saveStoreData(7, 'count', 1);
  expect(await storage.loadStoreData(7, 'count')).toBe(1);
  expect(await storage.loadStoreData(7, 'isOpen')).toBe(true);
  expect(await storage.loadStoreData(8, 'count')).toBeUndefined();
});

test('a failing store gives no value, never its error', async () => {
  const fail = jest.spyOn(NativeModules.RNSensitiveInfo, 'getItem').mockRejectedValue(new Error('locked'));
  expect(await storage.getSecret()).toBeNull();
  expect(await storage.getAuthType()).toBeNull();
  // This getter reads the store directly, without the catch in getItem, so the error comes
  // through.
  await expect(storage.getCrashHistoryFlag()).rejects.toThrow('locked');
  fail.mockRestore();
});

test('unread channels are a set, also when they come in at once', async () => {
  // Turns run in the order of the calls: b, then b and a, then a alone.
  await Promise.all([storage.setUnreadChannel('b'), storage.setUnreadChannel('a'), storage.spliceReadChannel('b')]);
  expect(await storage.setUnreadChannel('a')).toEqual(['a']);
  expect(await storage.spliceReadChannel('a')).toEqual([]);
  await expect(storage.setUnreadChannel(7 as never)).rejects.toThrow('parameter unreadChannel is not a string');
});

test('the plain store keeps JSON under a name', async () => {
  await setItemToAsync('seen', { times: 2 });
  expect(await getItemFromAsync('seen')).toEqual({ times: 2 });
  expect(await getItemFromAsync('never')).toBeNull();
  // The empty name throws at once, not as a rejection, hence the function in expect.
  expect(() => getItemFromAsync('')).toThrow('Storage Name is empty');
});
