import { Linking } from 'react-native';

/** Schemes that carry a program or a page of their own: a browser would run it. */
const carriesCode = /^(javascript|data|vbscript):/i;

/** Opens an address in the app that handles it. Without such an app nothing happens. */
export async function openURL(address: string): Promise<void> {
  try {
    // Browsers skip blanks and line breaks in a scheme.
    if (carriesCode.test(address.replace(/[\s\p{Cc}]/gu, ''))) return;
    // Not asked first whether an app would: phones deny that for each scheme that the host's manifest does not name.
    await Linking.openURL(address);
  } catch {
    // No app handles it.
  }
}
