import { callLink } from '#/core/contactLinks';
import { openURL } from '#/core/openUrl';

/** Opens the phone's dialler with the number. Nothing happens without one, or on a device that has no dialler. */
export async function onPhoneNumClick(phoneNumber: string): Promise<void> {
  const link = callLink(phoneNumber);
  if (link) await openURL(link);
}
