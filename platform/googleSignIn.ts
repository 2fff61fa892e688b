import { GoogleSignin } from '@react-native-google-signin/google-signin';

/** Withdraws the app's access to the Google account, then signs out of it. */
export async function leaveGoogle(): Promise<void> {
  await GoogleSignin.revokeAccess();
  await GoogleSignin.signOut();
}
