/** The phone's mail program, with a new message. */
import { Linking } from 'react-native';

/** Rejects on a phone without one. */
export async function openMailComposer(mailtoAddress: string): Promise<void> {
  await Linking.openURL(mailtoAddress);
}
