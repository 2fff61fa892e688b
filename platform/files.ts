/**
 * Files and folders on the phone, by plain paths. Expo's file system refuses every new file outside the app's own
 * folders and does not tell the status of a download, hence this library.
 */
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

const { fs } = BlobUtil;

/** The system empties it when room is short. */
export const cacheFolder = (): string => fs.dirs.CacheDir;
export const documentsFolder = (): string => fs.dirs.DocumentDir;
/** The app's own folder that the user can reach from outside: on Android it lies in the external storage. */
export const reachableFolder = (): string => (Platform.OS === 'android' && fs.dirs.SDCardDir) || documentsFolder();
/** The root of the storage that all apps share. Only Android has one. */
export const sharedFolder = (): string | undefined => (Platform.OS === 'android' ? fs.dirs.LegacySDCardDir : undefined);

export const fileExists = (path: string): Promise<boolean> => fs.exists(path);

/** What a player, a viewer or the share sheet opens the file by. */
export const fileAddress = async (path: string): Promise<string> =>
  `file://${path.split('/').map(encodeURIComponent).join('/')}`;

/** Also makes the folders above it. */
async function makeFolder(path: string): Promise<void> {
  if (!(await fs.isDir(path))) await fs.mkdir(path);
}

export async function deleteFile(path: string): Promise<void> {
  if (await fs.exists(path)) await fs.unlink(path);
}

/** Takes the place of a file that is there. */
export async function moveFile(from: string, folder: string, name: string): Promise<void> {
  const to = `${folder}/${name}`;
  await makeFolder(folder);
  await deleteFile(to);
  try {
    await fs.mv(from, to);
  } catch (error) {
    // Between two storages a move is a copy, which can end halfway.
    await deleteFile(to);
    throw error;
  }
}

/** Puts a file where the user finds it. Android keeps its media folders for media: other files go to the downloads. */
export async function deliverFile(from: string, folder: string, name: string, type: string): Promise<void> {
  try {
    await moveFile(from, folder, name);
  } catch (error) {
    if (Platform.OS !== 'android') throw error;
    const parentFolder = folder.split('/').at(-1) ?? '';
    await BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder, mimeType: type }, 'Download', from);
  }
}

export interface Transfer {
  address: string;
  headers?: Record<string, string>;
  /** `length` is 0 or less when the server does not tell it. */
  onBytes: (written: number, length: number) => void;
}

export interface Received {
  status: number;
  contentType: string;
}

/** Writes the body of the reply to the path, whatever its status. Rejects when the connection breaks. */
export async function receiveFile(path: string, { address, headers, onBytes }: Transfer): Promise<Received> {
  const reply = await BlobUtil.config({ path })
    .fetch('GET', address, headers)
    .progress({ interval: 100 }, (written, length) => onBytes(Number(written), Number(length)));
  const info = reply.info();
  const replyHeaders = Object.entries((info.headers ?? {}) as Record<string, string>);
  const [, contentType = ''] = replyHeaders.find(([name]) => name.toLowerCase() === 'content-type') ?? [];
  return { status: info.status, contentType };
}
