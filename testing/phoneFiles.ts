/**
 * Stands in for the phones' file library, with files in memory, and refuses what Android does: to rename from one storage
 * into the other, and to let anything but sound into the shared music folder.
 */
import { Platform } from 'react-native';

export const phoneFiles = new Map<string, string>();

const isShared = (path: string) => path.startsWith('/storage/');

function checkPlace(path: string): void {
  if (path.startsWith('/storage/Music/') && !/\.(wav|m4a|mp3)$/.test(path)) throw new Error('EPERM');
}

function contentAt(path: string): string {
  const content = phoneFiles.get(path);
  if (content === undefined) throw new Error(`Source file at path '${path}' does not exist`);
  return content;
}

export const fs = {
  dirs: {
    CacheDir: '/cache',
    DocumentDir: '/documents',
    LibraryDir: '/library',
    SDCardDir: '/storage/Android/data/files',
    LegacySDCardDir: '/storage',
  },
  exists: async (path: string) => phoneFiles.has(path),
  isDir: async () => true,
  stat: async (path: string) => ({ size: contentAt(path).length }),
  readFile: async (path: string) => contentAt(path),
  unlink: async (path: string) => void phoneFiles.delete(path),
  async cp(from: string, to: string) {
    const content = contentAt(from);
    checkPlace(to);
    // The library empties the target before it reads.
    phoneFiles.set(to, from === to ? '' : content);
  },
  async mv(from: string, to: string) {
    const content = contentAt(from);
    if (isShared(from) !== isShared(to)) throw new Error('mv failed for unknown reasons');
    checkPlace(to);
    phoneFiles.delete(from);
    phoneFiles.set(to, content);
  },
};

export const MediaCollection = {
  async copyToMediaStore({ name, parentFolder }: Record<string, string>, collection: string, from: string) {
    // Before Android 10 the content goes to another path whenever the name has letters that an address encodes.
    const isLost = Number(Platform.Version) < 29 && encodeURI(name!) !== name;
    phoneFiles.set(`/storage/${collection}/${parentFolder}/${name}`, isLost ? '' : contentAt(from));
  },
};

type Report = (written: string, length: string) => void;

/** A download asks whatever `fetch` the test has. It waits without end unless it is cancelled. */
export const config = ({ path }: { path: string }) => ({
  fetch(method: string, address: string, headers?: Record<string, string>) {
    async function receive(report: Report) {
      phoneFiles.set(path, '');
      const reply = await fetch(address, { method, headers });
      const content = await reply.text();
      phoneFiles.set(path, content);
      report(String(content.length), reply.headers.get('content-length') ?? '-1');
      return { info: () => ({ status: reply.status, headers: Object.fromEntries(reply.headers.entries()) }) };
    }
    let cancel = () => {};
    const cancelled = new Promise<never>((_, reject) => (cancel = () => reject(new Error('canceled'))));
    return { progress: (_options: object, report: Report) => Promise.race([receive(report), cancelled]), cancel };
  },
});
