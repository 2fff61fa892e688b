/*
 * Pins down which signals are listed, how repeated ones are merged, and what is sent to register
 * one. The values sit on both sides of each limit.
 */
import { registrationOf, strengthIcon, withSignal } from './signals';

const speaker = { id: 'c4:7c:8d:6a:10:01', name: 'Speaker', rssi: -50 };

// The own beacons are matched by exact length: 'Kelv' and ten characters, or 'Kv', ten characters
// and five digits. One character more or fewer, or a letter among those digits, and the signal is
// listed.
test.each([
  [{ rssi: -79 }, true],
  [{ rssi: -80 }, false],
  [{ name: null }, false],
  [{ id: '' }, false],
  [{ name: 'Kelv0123456789' }, false],
  [{ name: 'Kelv012345678' }, true],
  [{ name: 'Kelv0123456789A' }, true],
  [{ name: 'Kv_abcdefghi12345' }, false],
  [{ name: 'Kv_abcdefghi1234x' }, true],
  [{ name: 'Kv_abcdefgh12345' }, true],
])('a signal with %j is listed: %s', (changes, isListed) => {
  expect(withSignal([], { ...speaker, ...changes })).toHaveLength(isListed ? 1 : 0);
});

test('a transmitter keeps its place, and its last advertisement that was strong enough', () => {
  const printer = { id: 'b', name: 'Printer', rssi: -40 };
  // The reading of -90 is below the cut-off and is ignored, so -75 remains.
  const heard = [speaker, printer, { ...speaker, rssi: -75 }, { ...speaker, rssi: -90 }];
  expect(heard.reduce(withSignal, [])).toEqual([{ ...speaker, rssi: -75 }, printer]);
});

test('the icon follows the strength', () => {
  // The limits themselves belong to the weaker level: -70 is still 'rss3' and -60 still 'rss2'.
  expect([-79, -70, -69, -60, -59, 0].map(strengthIcon)).toEqual(['rss3', 'rss3', 'rss2', 'rss2', 'rss', undefined]);
});

test('only a MAC address is sent with the name', () => {
  expect(registrationOf(speaker)).toEqual({ device_key: 'Speaker', force: 0, mac_address: 'C4:7C:8D:6A:10:01' });
  // This id has 36 characters, not 17. `toStrictEqual` also fails if `mac_address` is present but
  // undefined.
  expect(registrationOf({ ...speaker, id: '7b1f0c52-3d44-4e0a-9a61-5c2e8f90ab13' })).toStrictEqual({
    device_key: 'Speaker',
    force: 0,
  });
});
