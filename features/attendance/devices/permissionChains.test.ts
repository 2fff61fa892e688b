/*
 * Plays phones with different systems, versions and permissions, and checks which alerts the
 * permission chains show and whether they allow the scan or the Wi-Fi reading.
 */
import { Platform } from 'react-native';
import { strings } from '#/core/texts/strings';
import { hasPermission, isLocationOn, requestPermission, systemVersion } from '#/platform/permissions';
import { alerts, settle } from '#/testing/scene';
import { mayReadWifi, mayScan } from './permissionChains';

jest.mock('#/platform/permissions');

const needsLocation = strings.requestAccessFineLocationPermissionDescriptionForOwner;
const needsBluetooth = strings.requestBluetoothPermission;

/**
 * Defaults to an Android phone of API level 35 that lacks nothing. A granted request removes the
 * permission from `lacking`, so the next check finds it; with `grants` false the set stays as it
 * was.
 */
function playPhone({ system = 'android', version = 35, missing = [] as string[], grants = true, locates = true }) {
  const lacking = new Set(missing);
  jest.replaceProperty(Platform, 'OS', system as 'android');
  jest.mocked(systemVersion).mockReturnValue(version);
  jest.mocked(isLocationOn).mockResolvedValue(locates);
  jest.mocked(hasPermission).mockImplementation(async (name) => !lacking.has(name));
  jest.mocked(requestPermission).mockImplementation(async (name) => {
    if (grants) lacking.delete(name);
    return !lacking.has(name);
  });
}

// Also puts back the replaced `Platform.OS`.
afterEach(() => jest.restoreAllMocks());

const all = ['location', 'locationAlways', 'bluetoothScan', 'bluetoothConnect'];

// In the first row location, scan and connect are requested in turn, and the last two share one
// text, so it is told twice. At version 30 both are skipped, as they apply from 31 on. Version 22
// likewise lies below the 23 from which location services matter to a scan.
test.each([
  [mayScan, { missing: all }, [needsLocation, needsBluetooth, needsBluetooth], true],
  [mayScan, { missing: all, version: 30 }, [needsLocation], true],
  [mayScan, { missing: all, locates: false }, [needsLocation, strings.requireLocationServicesForBeacon], false],
  [mayScan, { locates: false, version: 22 }, [], true],
  [mayScan, { missing: all, system: 'ios' }, [], true],
  [mayReadWifi, { missing: all, locates: false }, [needsLocation, strings.requireLocationServicesForWifiInfo], false],
  [mayReadWifi, { locates: false, version: 27 }, [], true],
  [mayReadWifi, { missing: all, system: 'ios', version: 13 }, [], true],
  [mayReadWifi, { missing: all, system: 'ios', grants: false }, [strings.wifiInfoFailedLocationPermission], false],
  [mayReadWifi, { missing: all, system: 'ios', version: 12, grants: false }, [], true],
])('%p on a phone with %j', async (chain, phone, told, isAllowed) => {
  playPhone(phone);
  // The chain is not awaited yet, because it hangs on its alerts: the loop confirms them until
  // none is open.
  const outcome = chain();
  await settle();
  while (alerts.open()) await alerts.answer(strings.confirm);
  expect([alerts.told(), await outcome]).toEqual([told, isAllowed]);
});

test('a refused permission is asked for again, until the user cancels', async () => {
  playPhone({ missing: all, grants: false });
  // Confirming leads to a refused request, after which the same question returns; cancelling that
  // one ends the chain with false.
  const outcome = mayScan();
  await settle();
  await alerts.answer(strings.confirm);
  await alerts.answer(strings.cancel);
  expect([alerts.told(), await outcome]).toEqual([[needsLocation, needsLocation], false]);
});
