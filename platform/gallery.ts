/** The phone's photo gallery. */
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { cacheFolder, deleteFile, fileAddress, receiveFile } from './files';

/** Since this version the library adds pictures to Android's gallery without asking for it. */
const androidWithoutPermission = 30;

/**
 * Puts the picture at an address into the gallery, under a name that must be safe as a file name. False when the server
 * does not give it. Rejects when the user does not allow it, or it fails on the way.
 */
export async function savePicture(address: string, name: string): Promise<boolean> {
  const needsPermission = Platform.OS !== 'android' || Platform.Version < androidWithoutPermission;
  if (needsPermission && !(await requestPermissionsAsync(true)).granted) throw new Error('No access to the gallery');
  const path = `${cacheFolder()}/${name}`;
  try {
    // iOS 16 cannot open an address with Korean letters, which `URL` encodes.
    const { status } = await receiveFile(path, { address: new URL(address).href, onBytes() {} });
    if (status !== 200) return false;
    await Asset.create(await fileAddress(path));
  } finally {
    await deleteFile(path).catch(() => {});
  }
  return true;
}
