import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { Platform } from 'react-native';

/** Withdraws the app's access to the Google account, then signs out of it. */
export async function leaveGoogle(): Promise<void> {
  // The host signed in; on Android the app's own client must be set up before it can do anything.
  if (Platform.OS === 'android') GoogleSignin.configure();
  await GoogleSignin.revokeAccess();
  await GoogleSignin.signOut();
}
