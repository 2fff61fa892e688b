/* Tests run with the stand-ins' configuration, a store in memory and no host. */
const { NativeModules, Platform } = require('react-native');

/**
 * React Native gives Android's version as a number, the API level, and that of iOS as a string, so
 * version checks meet the same types here.
 */
const systemVersion = { android: 36, ios: '26.1' }[Platform.OS];
// This puts a plain value in place of the property, and `writable` and `configurable` let a single
// test set another version.
Object.defineProperty(Platform, 'Version', { value: systemVersion, configurable: true, writable: true });

/**
 * The methods below share this map, so what one test stores is still there for the next in the
 * same file until it is deleted.
 */
const secureValues = new Map();
NativeModules.RNSensitiveInfo = {
  getItem: async (key) => secureValues.get(key) ?? null,
  setItem: async (key, value) => void secureValues.set(key, value),
  deleteItem: async (key) => void secureValues.delete(key),
  getAllItems: async () => Object.fromEntries(secureValues),
};
// Jest lifts these calls above the file's other statements, so a factory requires what it needs
// itself instead of using variables from outside.
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { version: '1.0.0', extra: { build: require('./standin/configuration.json') } } },
}));
jest.mock('react-native-device-info', () => ({
  __esModule: true,
  default: {
    getVersion: () => '1.0.0',
    getUniqueIdSync: () => 'device-1',
    getDeviceId: () => 'iPhone18,1',
    getModel: () => 'Pixel 10',
    hasNotch: () => false,
  },
}));
// The listener's result has a `remove`, so code that unsubscribes when it unmounts can run.
jest.mock('expo-brownfield', () => ({
  popToNative: jest.fn(),
  setNativeBackEnabled: jest.fn(),
  sendMessage: jest.fn(),
  addMessageListener: jest.fn(() => ({ remove: jest.fn() })),
}));
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { configure: jest.fn(), revokeAccess: jest.fn(async () => null), signOut: jest.fn(async () => null) },
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-permissions', () => {
  const library = require('react-native-permissions/mock');
  // Android 14 refuses the places of pictures, unasked, to an app that asks for them alone.
  const answer = async (name) => (name === library.PERMISSIONS.ANDROID.ACCESS_MEDIA_LOCATION ? 'denied' : 'granted');
  // Only `check` and `request` are replaced, both by the rule above; the rest of the library's
  // mock stays as it is.
  return { ...library, check: jest.fn(answer), request: jest.fn(answer) };
});
jest.mock('react-native-image-crop-picker', () => ({ openPicker: jest.fn(), openCamera: jest.fn() }));
jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { open: jest.fn(async () => ({ success: true })) },
}));
jest.mock('expo-screen-orientation', () => ({ lockAsync: jest.fn(async () => {}), OrientationLock: {} }));
jest.mock('expo-crypto', () => {
  const { randomFillSync } = require('node:crypto');
  // `randomFillSync` fills the array it is given and returns that same array, as `getRandomValues`
  // does.
  return { getRandomValues: randomFillSync };
});
jest.mock('@mj-studio/react-native-naver-map', () => {
  const { View } = require('react-native');
  return { NaverMapView: View, NaverMapMarkerOverlay: View };
});
jest.mock('expo-sqlite', () => require('./testing/sqlite'));
