/**
 * The phone that the host plays: what a browser lacks. Each facility has a file in this folder, with the members that
 * its browser version has declared and the switches for a person, and a line in each of the two lists below.
 */
import type { PlayedPhone } from '../../../platform/browserHost';
import { mailAndSharing, mailSwitches } from './mailAndSharing';
import { makeTurnable, upright } from './orientation';
import { permissions, permissionSwitches } from './permissions';
import type { PhoneSwitch } from './phoneSwitch';
import { pictures, pictureSwitches } from './pictures';
import { position, positionSwitches } from './position';
import { radio, radioSwitches } from './radio';
import { keptRoot, rootSwitches } from './root';
import { sensor, sensorSwitches } from './sensor';

const usualPhone = (): PlayedPhone => ({
  ...keptRoot(),
  ...mailAndSharing(),
  ...upright(),
  ...permissions(),
  ...pictures(),
  ...position(),
  ...radio(),
  ...sensor(),
});

// prettier-ignore
export const phoneSwitches: PhoneSwitch[] = [
  ...rootSwitches,
  ...mailSwitches,
  ...permissionSwitches,
  ...pictureSwitches,
  ...positionSwitches,
  ...radioSwitches,
  ...sensorSwitches,
];

/** `changes` is the JSON of the members that differ from the usual phone. */
export function createPhone(changes: string | null): PlayedPhone {
  return makeTurnable({ ...usualPhone(), ...(JSON.parse(changes ?? '{}') as Partial<PlayedPhone>) });
}
