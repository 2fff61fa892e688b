/*
 * Checks that the network is judged by its details and not by `isConnected`, which may still be
 * false on the first question.
 */
import NetInfo from '@react-native-community/netinfo';
import { connectedWifi } from './wifi';

const named = { ssid: 'shop', bssid: 'a4:5e:60:11:22:33' };

test.each([
  ['asked for the first time', { isConnected: false, details: named }, named],
  ['asked again', { isConnected: true, details: named }, named],
  ['on no Wi-Fi', { isConnected: true, details: { ssid: null, bssid: null } }, undefined],
])('the network of a phone that is %s', async (_case, answer, network) => {
  // The type is Wi-Fi in every case, so the missing `bssid` alone gives undefined.
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ type: 'wifi', ...answer } as never);
  expect(await connectedWifi()).toEqual(network);
});
