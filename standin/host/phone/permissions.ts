/*
 * Describes which permissions the phone lacks and how it answers when asked. A usual phone lacks
 * none, has location on and would allow.
 */
import type { Permission } from '../../../platform/permissions';
import type { PhoneSwitch } from './phoneSwitch';

export const permissions = () => ({
  missingPermissions: [],
  permissionAnswer: 'allow' as const,
  askedPermissions: [],
  isLocationOn: true,
  systemVersion: 35,
});

/**
 * Both `given when asked` and `refused` start from this full list and differ in the answer; `all
 * given` leaves the answer as it was last set.
 */
const all: Permission[] = [
  ...(['location', 'locationAlways', 'camera', 'photoLibrary', 'bluetoothScan', 'bluetoothConnect'] as const),
  ...(['readAudio', 'mediaLocation', 'readStorage', 'writeStorage'] as const),
];

export const permissionSwitches: PhoneSwitch[] = [
  {
    label: 'Permissions',
    choices: {
      'all given': { missingPermissions: [] },
      'given when asked': { missingPermissions: all, permissionAnswer: 'allow' },
      refused: { missingPermissions: all, permissionAnswer: 'refuse' },
    },
  },
  { label: 'Location services', choices: { on: { isLocationOn: true }, off: { isLocationOn: false } } },
];
