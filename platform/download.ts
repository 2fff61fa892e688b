/** Downloads. A file gets its name only once all of it has come: no error page and no half file is ever found under it. */
import { safeFileName } from './fileName';
import { cacheFolder, copyFile, deleteFile, deliverFile, readShortText, receiveFile } from './files';

export interface Download {
  address: string;
  headers?: Record<string, string>;
  /** Made when it is not there. */
  folder: string;
  /** May come from outside: it is taken as one file name. */
  name: string;
  /** Whole percentages. Not called when the server does not tell the length. */
  onProgress?: (percentage: number) => void;
}

/** The server answered, but not with the file. */
export class DownloadRefused extends Error {
  constructor(readonly status: number) {
    super(`The download was refused (${status})`);
  }
}

/** Browsers report a lost connection as a `TypeError`, which would pass for a fault of the app. */
function asBrokenOff(cause: unknown): never {
  throw new Error('The download broke off', { cause });
}

/** Longer than any refusal. */
const longestRefusal = 100_000;

/** Whether the server has sent a JSON record, or nothing, in place of the file. */
async function isRefusal(path: string): Promise<boolean> {
  const text = await readShortText(path, longestRefusal);
  try {
    return text === '' || typeof JSON.parse(text ?? '') === 'object';
  } catch {
    return false;
  }
}

let transfers = 0;

async function download(
  { address, headers, name, onProgress }: Download,
  putInPlace: (from: string, name: string, type: string) => Promise<void>,
): Promise<string> {
  const fileName = safeFileName(name);
  if (!fileName) throw new Error('Not a file name');
  const unfinished = `${cacheFolder()}/download-${Date.now()}-${++transfers}.part`;
  const onBytes = (written: number, length: number) => {
    if (length > 0) onProgress?.(Math.min(100, Math.round((written / length) * 100)));
  };
  try {
    const { status, contentType } = await receiveFile(unfinished, { address, headers, onBytes }).catch(asBrokenOff);
    const label = contentType.split(';')[0]?.trim().toLowerCase();
    // The back ends may also refuse with status 200 and a JSON record. But some label every file as JSON, so the
    // content decides.
    const isDoubtful = label === 'application/json' && !/\.json$/i.test(fileName);
    if (status !== 200 || (isDoubtful && (await isRefusal(unfinished)))) throw new DownloadRefused(status);
    await putInPlace(unfinished, fileName, (!isDoubtful && label) || 'application/octet-stream');
    return fileName;
  } finally {
    await deleteFile(unfinished).catch(() => {});
  }
}

/** Fetches a file that the app itself will open or share, and gives its path. */
export async function downloadFile(file: Download): Promise<string> {
  const name = await download(file, (from, fileName) => copyFile(from, file.folder, fileName));
  return `${file.folder}/${name}`;
}

/** Fetches a file for the user to keep: into the folder on a phone, into the downloads in a browser. */
export async function downloadForUser(file: Download): Promise<void> {
  await download(file, (from, fileName, type) => deliverFile(from, file.folder, fileName, type));
}
