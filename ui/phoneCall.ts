import { openURL } from '#/core/openUrl';

/** Opens the phone's dialler with the number. Nothing happens on a device that has none. */
export const onPhoneNumClick = (phoneNumber: string): Promise<void> => openURL(`tel:${phoneNumber}`);
