/** The phone's photo gallery. */
import { fetch } from 'expo/fetch';
import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';

/** Since this version Android lets an app add pictures without asking. */
const androidWithoutPermission = 29;

/**
 * Puts the picture at an address into the gallery, under a name that must be safe as a file name. False when the server
 * does not give it. Rejects when the user does not allow it, or it fails on the way.
 */
export async function savePicture(address: string, name: string): Promise<boolean> {
  const needsPermission = Platform.OS !== 'android' || Platform.Version < androidWithoutPermission;
  if (needsPermission && !(await requestPermissionsAsync(true)).granted) throw new Error('No access to the gallery');
  const reply = await fetch(address);
  if (reply.status !== 200) return false;
  const file = new File(Paths.cache, name);
  try {
    file.write(await reply.bytes());
    await Asset.create(file.uri);
  } finally {
    if (file.exists) file.delete();
  }
  return true;
}
