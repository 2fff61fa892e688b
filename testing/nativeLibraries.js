/* Libraries that cannot even be imported without their native part. Their views become plain host elements. */
jest.mock('react-native-webview', () => ({ __esModule: true, default: 'WebView', WebView: 'WebView' }));
jest.mock('react-native-pdf', () => ({ __esModule: true, default: 'Pdf' }));
jest.mock('react-native-signature-canvas', () => ({ __esModule: true, default: 'SignatureCanvas' }));
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: mockFacility(),
}));
jest.mock('react-native-pager-view', () => {
  const { Component, createElement } = require('react');
  class PagerView extends Component {
    setPage = (position) => this.props.onPageSelected?.({ nativeEvent: { position } });
    setPageWithoutAnimation = this.setPage;
    setScrollEnabled() {}
    render() {
      return createElement('PagerView', null, this.props.children);
    }
  }
  return { __esModule: true, default: PagerView };
});
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
// Its own mock loads hundreds of files. It waits until more is asked for than the gesture library touches at every start.
jest.mock('react-native-reanimated', () => {
  const whole = () => require('react-native-reanimated/mock');
  const orElse = (members, rest) => new Proxy(members, { get: (known, name) => known[name] ?? rest()[name] });
  return orElse(
    {
      __esModule: true,
      default: orElse({ createAnimatedComponent: (component) => component }, () => whole().default),
      useSharedValue: (value) => whole().useSharedValue(value),
      setGestureState() {},
    },
    whole,
  );
});
jest.mock('react-native-sortables', () => {
  const { createElement, Fragment } = require('react');
  const Grid = ({ data, renderItem }) =>
    data.map((item, index) => createElement(Fragment, { key: index }, renderItem({ item, index })));
  const parts = { Flex: 'View', Handle: 'View', Layer: 'View', Touchable: 'View', PortalProvider: Fragment };
  return { __esModule: true, default: { Grid, ...parts } };
});
// Without this function the gesture library takes the app for one in a remote debugger, where it runs no worklets.
globalThis.nativeCallSyncHook = () => undefined;
require('react-native-gesture-handler/jestSetup');
jest.doMock('react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule', () => {
  const { default: gestures } = require('react-native-gesture-handler/lib/commonjs/mocks/mocks');
  const { findHandler } = require('react-native-gesture-handler/lib/commonjs/handlers/handlersRegistry');
  const { ActionType } = require('react-native-gesture-handler/lib/commonjs/ActionType');
  const attachGestureHandler = (tag, _view, action) =>
    action === ActionType.REANIMATED_WORKLET && mockViewThread(findHandler(tag).handlers);
  return { __esModule: true, default: { ...gestures, attachGestureHandler } };
});

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-blob-util', () => ({ __esModule: true, default: require('./phoneFiles') }));
jest.mock('react-native-ble-manager', () =>
  mockFacility({ default: mockFacility({ checkState: async () => 'on' }), BleState: { On: 'on', Off: 'off' } }),
);
jest.mock('@sbaiahmed1/react-native-biometrics', () =>
  mockFacility({
    isSensorAvailable: async () => ({ available: true, biometryType: 'TouchID' }),
    signWithOptions: async () => ({ success: false, errorCode: 'USER_CANCELED' }),
  }),
);
jest.mock('expo-audio', () => mockFacility({ createAudioPlayer: () => mockFacility() }));
jest.mock('expo-media-library', () => {
  const { Platform } = require('react-native');
  let mayWrite = false;
  const requestPermissionsAsync = jest.fn(async () => ({ granted: (mayWrite = true) }));
  const create = jest.fn(async () => {
    const isModern = Platform.OS === 'android' && Platform.Version >= 30;
    if (!isModern && !mayWrite) throw new Error('Missing WRITE_EXTERNAL_STORAGE permission');
  });
  return mockFacility({ requestPermissionsAsync, Asset: { create } });
});
jest.mock('expo-print', () => mockFacility({ printToFileAsync: async () => ({ uri: 'file:///cache/print.pdf' }) }));

/**
 * Plays the thread of the phone's views. The callbacks that the build has prepared for it get copies of all that they
 * use, and can call no other code of the app.
 */
function mockViewThread(callbacks) {
  const { runInThisContext } = require('node:vm');
  const copy = (value) => {
    if (value?.__initData)
      return runInThisContext(`(${value.__initData.code})`).bind({ __closure: copy(value.__closure) });
    if (typeof value !== 'function') return value instanceof Object ? mapValues(value, copy) : value;
    return () => {
      throw new Error(`Tried to synchronously call "${value.name}" on the thread of the views`);
    };
  };
  const mapValues = (record, change) =>
    Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));
  Object.assign(
    callbacks,
    mapValues(callbacks, (value) => (value?.__initData ? copy(value) : value)),
  );
}

/** Every member that is not given is a function that succeeds: it can be awaited, and removed like a listener. */
function mockFacility(members = {}) {
  const succeed = () => Object.assign(Promise.resolve(), { remove() {} });
  return new Proxy(
    { __esModule: true, then: undefined, ...members },
    {
      get: (known, name) =>
        name in known || typeof name === 'symbol' ? known[name] : (known[name] = jest.fn(succeed)),
    },
  );
}

// React asks for the time at every step, and React Native's mock of it would keep a record of each call.
globalThis.performance.now = Date.now;
