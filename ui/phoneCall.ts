import { Linking } from 'react-native';

/** Opens the phone's dialler with the number. Nothing happens on a device that has none. */
export async function onPhoneNumClick(phoneNumber: string): Promise<void> {
  const address = `tel:${phoneNumber}`;
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address);
  } catch {
    // No dialler.
  }
}
