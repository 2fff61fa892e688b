/** On Android the recordings lie in the shared music folder, which the user must open to the app. */
import { Platform } from 'react-native';
import { hasPermission, requestPermission, systemVersion, type Permission } from '#/platform/permissions';

function mediaPermissionsOf(apiLevel: number): Permission[] {
  if (apiLevel >= 33) return ['readAudio', 'mediaLocation'];
  return apiLevel >= 30 ? ['mediaLocation', 'readStorage'] : ['mediaLocation', 'readStorage', 'writeStorage'];
}

/** Recordings need no places of pictures, and Android 14 refuses those to an app that asks for them alone. */
const isNeeded = (permission: Permission) => permission !== 'mediaLocation';

export async function checkAOSRequiredPermissions(): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  const needed = mediaPermissionsOf(systemVersion()).filter(isNeeded);
  const answers = needed.map((permission) => hasPermission(permission).catch(() => false));
  return (await Promise.all(answers)).every(Boolean);
}

export async function requestAOSRequiredPermissions(): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  for (const permission of mediaPermissionsOf(systemVersion())) await requestPermission(permission).catch(() => false);
  return checkAOSRequiredPermissions();
}

export const mayKeepRecordings = async () =>
  Platform.OS !== 'android' || (await checkAOSRequiredPermissions()) || requestAOSRequiredPermissions();
