import { strings } from '#/core/texts/strings';
import { isIOS } from '#/platform/device';
import { currentPosition, mayReadPosition, requestPositionPermission, type Coordinates } from '#/platform/position';
import { ask, tell } from '#/ui/alerts';

const explanation = () => strings.requestAccessFineLocationPermissionDescriptionForOwner;

/** iOS asks by itself, once; after a refusal only the settings help. */
async function getPermissionOnIOS(): Promise<boolean> {
  if (await requestPositionPermission()) return true;
  await tell(explanation());
  return false;
}

/** Explains first, then asks, until the user allows it or gives up. */
async function getPermission(): Promise<boolean> {
  while (!(await mayReadPosition())) {
    if (!(await ask(explanation()))) return false;
    await requestPositionPermission();
  }
  return true;
}

/** The device's position, or nothing when the user does not allow it or it cannot be found; the user is told why. */
export async function findPosition(): Promise<Coordinates | undefined> {
  try {
    const isAllowed = await (isIOS ? getPermissionOnIOS() : getPermission());
    return isAllowed ? await currentPosition() : undefined;
  } catch (error) {
    const { message } = error as { message?: string };
    await tell(message ?? '', strings.notice);
    return undefined;
  }
}
