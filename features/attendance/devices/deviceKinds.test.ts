/*
 * Checks which kind of device counts as in use, and in what order its devices come.
 */
import { devicesInUse } from './deviceKinds';

/**
 * The position in `types` becomes the `device_id`, so the expected ids below are indexes.
 */
const listed = (types: string[]) =>
  types.map((device_type, device_id) => ({ device_id, device_key: `name ${device_id}`, device_type }));

// In the third row the beacons are grouped by type, hence 1, 3, 2.
test.each([
  [['BLUETOOTH', 'WiFi', 'WiFi'], 'wifi', [1, 2]],
  [['NFC', 'BLUETOOTH'], 'bluetooth', [1]],
  [['WiFi', 'BEACON_SK', 'BEACON_OLD', 'BEACON_SK'], 'beacon', [1, 3, 2]],
  [['NFC', 'BEACON'], undefined, undefined],
  [[], undefined, undefined],
])('of %j one kind is in use: %s', (types, kind, ids) => {
  const inUse = devicesInUse(listed(types));
  expect([inUse?.kind, inUse?.devices.map(({ device_id }) => device_id)]).toEqual([kind, ids]);
});

test('a beacon goes by the name of the product', () => {
  expect(devicesInUse(listed(['BEACON_SK']))?.devices).toEqual([
    { device_id: 0, device_key: 'Kelvo', device_type: 'beacon' },
  ]);
});
