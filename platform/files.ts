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

/**
 * Copies a file, and replaces one that has the same name. The library moves files by renaming, which Android refuses
 * between two storages. So the copy is made under another name, and gets its own only when it is whole.
 */
export async function copyFile(from: string, folder: string, name: string): Promise<void> {
  // Android judges by the ending which files a folder may hold.
  const copy = `${folder}/copy-${from.split('/').at(-1)}${/\.[^.]*$/.exec(name)?.[0] ?? ''}`;
  await makeFolder(folder);
  try {
    await fs.cp(from, copy);
    await deleteFile(`${folder}/${name}`);
    await fs.mv(copy, `${folder}/${name}`);
  } catch (error) {
    await deleteFile(copy).catch(() => {});
    throw error;
  }
}

/** From this API level on Android keeps its media folders for media, and has a separate way into the downloads. */
const androidWithMediaFolders = 29;

/** Puts a copy where the user finds it. Android keeps its media folders for media: other files go to the downloads. */
export async function deliverFile(from: string, folder: string, name: string, type: string): Promise<void> {
  try {
    await copyFile(from, folder, name);
  } catch (error) {
    if (Platform.OS !== 'android' || Platform.Version < androidWithMediaFolders) throw error;
    const parentFolder = folder.split('/').at(-1) ?? '';
    await BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder, mimeType: type }, 'Download', from);
  }
}

/** The text of a file; nothing when it is longer than so many bytes. */
export async function readShortText(path: string, longest: number): Promise<string | undefined> {
  const { size } = await fs.stat(path);
  return size > longest ? undefined : fs.readFile(path, 'utf8');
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

/** iOS gives up by itself after as long. On Android the library sets no limit for what goes into a file. */
const longestSilence = 60_000;

/** Writes the body of the reply to the path, whatever its status. Rejects when the connection breaks or gets stuck. */
export async function receiveFile(path: string, { address, headers, onBytes }: Transfer): Promise<Received> {
  const transfer = BlobUtil.config({ path }).fetch('GET', address, headers);
  const giveUpLater = () => setTimeout(() => transfer.cancel(), longestSilence);
  let givingUp = giveUpLater();
  const reply = await transfer
    .progress({ interval: 100 }, (written, length) => {
      clearTimeout(givingUp);
      givingUp = giveUpLater();
      onBytes(Number(written), Number(length));
    })
    .finally(() => clearTimeout(givingUp));
  const info = reply.info();
  const replyHeaders = Object.entries((info.headers ?? {}) as Record<string, string>);
  const [, contentType = ''] = replyHeaders.find(([name]) => name.toLowerCase() === 'content-type') ?? [];
  return { status: info.status, contentType };
}
