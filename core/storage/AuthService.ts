/**
 * The app's way to the shared store, the secure storage that it shares with the host. Every value is a text and every
 * read is fresh, so what the host wrote a moment ago is seen at once. When the storage fails, reads give no value and
 * writes do nothing.
 */
import { Platform } from 'react-native';
import { HOST_KEYS } from '#/core/configuration';
import { deleteSecure, readSecure, secureKeys, writeSecure } from '#/platform/secureStore';

type StoredId = string | number;

/**
 * The tail of the queue that inTurn builds. It belongs to the module, not to a key, so changes to
 * different workplaces and to the unread channels wait for one another too.
 */
let lastChange: Promise<unknown> = Promise.resolve();

/** Changes to kept records, one after the other, so that a quick second one does not undo the first. */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = lastChange.then(change);
  // The queue keeps a copy that cannot reject, while the caller gets the result with its error.
  // Without the catch one failed change would make each later one reject without having run.
  lastChange = result.catch(() => {});
  return result;
}

/**
 * Most members bind one key to getItem or setItem. Flags are read by isUnlessFalse or
 * isOnlyIfTrue, which differ in what a missing key means, and records that are read, changed and
 * written back go through inTurn. Members written as arrow functions keep their instance when
 * handed on as callbacks; the methods do not.
 */
export class AuthService {
  private static instance: AuthService | undefined;

  static getInstance(): AuthService {
    AuthService.instance ??= new AuthService();
    return AuthService.instance;
  }

  // Any key

  async getItem(key: string): Promise<string | null> {
    try {
      // The await keeps a rejection inside the try; a bare return would hand it to the caller. A
      // failed read therefore looks the same as a key that was never written: null.
      return await readSecure(key);
    } catch {
      return null;
    }
  }

  async setItem(key: string, value: string): Promise<void> {
    try {
      // The promise resolves whether or not the value was stored, so callers may leave it
      // unawaited but cannot learn from it that a write failed.
      await writeSecure(key, value);
    } catch {
      // A full or locked store must not stop the screen that writes.
    }
  }

  async deleteItem(key: string): Promise<void> {
    try {
      await deleteSecure(key);
    } catch {
      // As for a write.
    }
  }

  /** The Android file also holds what the host alone knows, so only the iOS service can be emptied. */
  async deleteAllItems(): Promise<void> {
    if (Platform.OS !== 'ios') return;
    try {
      // deleteItem swallows its own failure, so one key that cannot be deleted does not keep the
      // rest; the outer catch is for listing the keys.
      for (const key of await secureKeys()) await this.deleteItem(key);
    } catch {
      // As for a write.
    }
  }

  // Sign-in, written by the host

  getToken = () => this.getItem('token');
  setToken = (value: string) => this.setItem('token', value);
  getUserId = () => this.getItem('user_id');
  setUserId = (value: string) => this.setItem('user_id', value);
  getSecret = () => this.getItem('secret');
  setSecret = (value: string) => this.setText('secret', value);
  getAuthType = () => this.getItem('auth_type');
  setAuthType = (value: string) => this.setText('auth_type', value);
  setRefreshToken = (value: string) => this.setItem('refresh_token', value);
  setExpiredAt = (value: string) => this.setItem('expired_at', value);
  getPublicKey = () => this.getItem('publicKey');
  setPublicKey = (value: string) => this.setText('publicKey', value);
  getFirebaseToken = () => this.getItem('firebase_token');
  getAPNSToken = () => this.getItem('apns_token');
  authorityRoleId = () => this.getItem('authorityRoleId');
  setMyRoleId = (value: string) => this.setItem('authorityRoleId', value);
  getEmailChange = () => this.getItem('email_change');
  setEmailChange = (value: string) => this.setItem('email_change', value);

  // Sign-in to the payroll-transfer service

  getZorvelToken = () => this.getItem('zorvel_token');
  setZorvelToken = (value: string) => this.setItem('zorvel_token', value);
  getCopyZorvelToken = () => this.getItem('zorvel_copy_token');
  setCopyZorvelToken = (value: string) => this.setItem('zorvel_copy_token', value);
  getZorvelSecret = () => this.getItem('zorvel_secret');
  setZorvelSecret = (value: string) => this.setItem('zorvel_secret', value);
  getZorvelUserId = () => this.getItem('zorvel_user_id');
  /**
   * Written as JSON but read back as raw text: 12 is kept as 12, while a text comes back with its
   * quotation marks.
   */
  setZorvelUserId = (value: unknown) => this.setItem('zorvel_user_id', JSON.stringify(value ?? ''));
  getZorvelDi = () => this.getItem('zorvel_di');
  setZorvelDi = (value: string) => this.setItem('zorvel_di', value);
  getZorvelUserType = () => this.getItem('zorvel_user_type');
  setZorvelUserType = (value: unknown) => this.setItem('zorvel_user_type', JSON.stringify(value || ''));
  getZorvelExtraAuthInfo = () => this.getItem('zorvel_extra_auth');
  /**
   * A falsy value removes the key; any other is wrapped, so that 5 is kept as {"value":5}, and the
   * getter returns that text unparsed.
   */
  setZorvelExtraAuthInfo = (value: unknown) =>
    value ? this.setItem('zorvel_extra_auth', JSON.stringify({ value })) : this.deleteItem('zorvel_extra_auth');
  getZorvelLoginType = () => this.getJson<number | ''>('zorvel_login_type');
  setZorvelLoginType = (value: unknown) => this.setItem('zorvel_login_type', JSON.stringify(value || ''));
  getBiometricPopup = () => this.isOnlyIfTrue('biometricPopup');
  setBiometricPopup = (wasShown: boolean) => this.setItem('biometricPopup', String(wasShown));
  getBiometricAlert = () => this.isOnlyIfTrue('biometricAlert');
  setBiometricAlert = (wasShown: boolean) => this.setItem('biometricAlert', String(wasShown));

  // Requests and switches of the host

  getHostUpdateFlag = () => this.isUnlessFalse(HOST_KEYS.updateFlag);
  setHostUpdateFlag = (value: string) => this.setItem(HOST_KEYS.updateFlag, value);
  getHostUpdateSceneInfo = () => this.getItem(HOST_KEYS.sceneInfo);
  setHostUpdateSceneInfo = (value: string) => this.setItem(HOST_KEYS.sceneInfo, value);
  getNativeBottomNavigationBarClick = () => this.isUnlessFalse('native_bottom_navigation_bar_click');
  setNativeBottomNavigationBarClick = (value: string) => this.setItem('native_bottom_navigation_bar_click', value);
  getNativeTopNavigationBarClick = () => this.isUnlessFalse('native_top_navigation_bar_click');
  setNativeTopNavigationBarClick = (value: string) => this.setItem('native_top_navigation_bar_click', value);
  getNativeSceneTransitionToApp = () => this.isUnlessFalse(HOST_KEYS.sceneTransition);
  setNativeSceneTransitionToApp = (value: string) => this.setItem(HOST_KEYS.sceneTransition, value);
  /**
   * This switch and the next three have no setter here; each counts as on until its key holds
   * 'false'.
   */
  getStaffInfoService = () => this.isUnlessFalse(HOST_KEYS.staffInfoService);
  getPayrollService = () => this.isUnlessFalse(HOST_KEYS.payrollService);
  getSchedule = () => this.isUnlessFalse(HOST_KEYS.schedule);
  getNotifyJoiningStaffWork = () => this.isUnlessFalse(HOST_KEYS.notifyJoiningStaffWork);

  // The current workplace

  getStoreId = () => this.getItem('store_id');
  /**
   * Null and undefined leave the former id in place, whereas setStoreGroupId overwrites the old
   * group in that case.
   */
  setStoreId = (id: StoredId | null | undefined) => this.setId('store_id', id);
  getStoreName = () => this.getItem('store_name');
  setStoreName = (name: string) => this.setItem('store_name', name);
  getStoreServiceType = () => this.getItem('service_type');
  /**
   * The key service_type is not the serviceType that setServiceType writes: the two values are
   * kept apart.
   */
  setStoreServiceType = (type: StoredId) => this.setItem('service_type', String(type));
  /** The module's kind that the workplace list notes when one is chosen. */
  getServiceType = () => this.getItem('serviceType');
  setServiceType = (type: StoredId) => this.setItem('serviceType', String(type));
  getStoreDbId = () => this.getItem('store_db_id');
  setStoreDbId = (id: StoredId | null | undefined) => this.setId('store_db_id', id);
  getStoreGroupId = () => this.getItem('storeGroupId');
  /** A workplace without a group is kept as the text "null". */
  setStoreGroupId = (id: StoredId | null | undefined) => this.setItem('storeGroupId', id ? String(id) : 'null');
  /**
   * Null when the key is missing or cannot be read; else '3,9' becomes ['3', '9'], texts even if
   * numbers were set.
   */
  getSalesAffiliatedStoreList = async () => (await this.getItem('salesAffiliatedStoreList'))?.split(',') ?? null;
  setSalesAffiliatedStoreList = (ids: StoredId[]) => this.setItem('salesAffiliatedStoreList', ids.join(','));

  // The app's own notes

  getCountryCodeOfAccount = () => this.getItem('country_code');
  setCountryCodeOfAccount = (code: string) => this.setItem('country_code', code);
  getUsedLanguage = () => this.getItem('used_language');
  setUsedLanguage = (code: string) => this.setItem('used_language', code);
  /** Rejects when the store fails: a crash that cannot be read must not count as none. */
  getCrashHistoryFlag = () => readSecure('crash_history_flag');
  setCrashHistoryFlag = (value: string) => this.setItem('crash_history_flag', value);
  getCrashLog = async () => (await this.getItem('crash_log')) ?? '';
  setCrashLog = (text: string) => this.setItem('crash_log', text);
  getScheduleIsFirst = () => this.isUnlessFalse('schedule_is_first');
  /**
   * Goes one way: the flag reads true until this has been written, then false for as long as the
   * key is kept.
   */
  setScheduleIsFirst = () => this.setItem('schedule_is_first', 'false');
  getFirstStart = () => this.isUnlessFalse('is_first_start');
  setFirstStart = () => this.setItem('is_first_start', 'false');
  getUnreadCount = () => this.getItem('unread_count');
  setUnreadCount = (count: number) => this.setItem('unread_count', String(count));
  getStaffUserId = () => this.getItem('employment_user_id');
  setStaffUserId = (id: string) => this.setItem('employment_user_id', id);
  getReportPushInfo = () => this.getItem('reportPushInfo');
  setReportPushInfo = (info: string) => this.setItem('reportPushInfo', info);
  getTokenTervane = () => this.getItem('tervaneToken');
  setTokenTervane = (token: string) => this.setItem('tervaneToken', token);
  getKelvoShareUserIds = async () => (await this.getJson<StoredId[]>('kelvoShareUserIds')) ?? [];
  setKelvoShareUserIds = (ids: StoredId[] = []) => this.setItem('kelvoShareUserIds', JSON.stringify(ids));
  getVontrelApplyUserIds = async () => (await this.getJson<StoredId[]>('vontrelApplyUserIds')) ?? [];
  setVontrelApplyUserIds = (ids: StoredId[] = []) => this.setItem('vontrelApplyUserIds', JSON.stringify(ids));

  /**
   * The raw JSON text, such as ["a","b"], or null; setUnreadChannel and spliceReadChannel return
   * the parsed list.
   */
  getUnreadChannels = () => this.getItem('unread_channels');

  async setUnreadChannel(id: string): Promise<string[]> {
    if (typeof id !== 'string') throw new TypeError('parameter unreadChannel is not a string');
    // Reading and writing share one turn. If two calls could both read ['a'] first, the one that
    // writes last would drop the other's channel.
    return inTurn(async () => {
      const channels = (await this.getJson<string[]>('unread_channels')) ?? [];
      if (!channels.includes(id)) channels.push(id);
      await this.setItem('unread_channels', JSON.stringify(channels));
      return channels;
    });
  }

  async spliceReadChannel(id: string): Promise<string[] | undefined> {
    if (typeof id !== 'string') throw new TypeError('parameter spliceReadChannel is not a string');
    return inTurn(async () => {
      const channels = await this.getJson<string[]>('unread_channels');
      // Without a record nothing is written and the answer is undefined. Taking out the last
      // channel leaves an empty list in the store, so the next call answers [] instead.
      if (!channels) return undefined;
      const remaining = channels.filter((channel) => channel !== id);
      await this.setItem('unread_channels', JSON.stringify(remaining));
      return remaining;
    });
  }

  // Small settings of one workplace

  saveStoreData(storeId: StoredId, name: string, value: unknown): void {
    // Returns before the value is written; loadStoreData waits its turn behind it, so a load that
    // follows still sees it.
    void inTurn(async () => {
      const record = (await this.getJson<Record<string, unknown>>(`data_${storeId}`)) ?? {};
      // The spread keeps the other settings: {isOpen: true} with count 1 becomes {isOpen: true,
      // count: 1}. A value of undefined is dropped by JSON.stringify, which takes the setting out.
      await this.setItem(`data_${storeId}`, JSON.stringify({ ...record, [name]: value }));
    });
  }

  async loadStoreData(storeId: StoredId, name: string): Promise<unknown> {
    // Only reads, yet queues, so that saves called earlier are finished first. A missing record
    // and a missing name both give undefined.
    return inTurn(async () => (await this.getJson<Record<string, unknown>>(`data_${storeId}`))?.[name]);
  }

  private async isUnlessFalse(key: string): Promise<boolean> {
    // True for a missing key, a failed read and any text but exactly 'false'.
    return (await this.getItem(key)) !== 'false';
  }

  private async isOnlyIfTrue(key: string): Promise<boolean> {
    return (await this.getItem(key)) === 'true';
  }

  private async setText(key: string, value: string): Promise<void> {
    // Thrown inside an async method, this reaches the caller as a rejected promise, and nothing is
    // written.
    if (typeof value !== 'string') throw new TypeError('parameter is not a string');
    await this.setItem(key, value);
  }

  private async setId(key: string, id: StoredId | null | undefined): Promise<void> {
    // Compared with null and undefined rather than tested for truth, so an id of 0 is written as
    // '0'.
    if (id !== null && id !== undefined) await this.setItem(key, String(id));
  }

  /** A value that is not JSON counts as none. */
  private async getJson<Value>(key: string): Promise<Value | null> {
    try {
      // The text 'null' stands in for a missing key and parses to null. The cast checks nothing:
      // JSON of another shape passes through as it is.
      return JSON.parse((await this.getItem(key)) ?? 'null') as Value | null;
    } catch {
      return null;
    }
  }
}
