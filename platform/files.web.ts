/** A browser has no folders: files lie under their paths in memory, and documents also in its cache storage. */
import type { Received, Transfer } from './files';
import { saveInBrowser } from './saveInBrowser';

export type { Received, Transfer };

export const cacheFolder = (): string => '/cache';
export const documentsFolder = (): string => '/documents';
/** What the user keeps goes to the browser's downloads, so nothing needs to last here. */
export const reachableFolder = cacheFolder;
export const sharedFolder = (): string | undefined => undefined;

/**
 * `address` is the object URL, made when first asked for and kept so that it can be revoked with
 * the file.
 */
const files = new Map<string, { content: Blob; address?: string }>();
/**
 * The cache storage finds its entries by URL, so a path becomes a single segment: `/documents/a b`
 * is kept under `/files/%2Fdocuments%2Fa%20b`.
 */
const keyOf = (path: string) => `/files/${encodeURIComponent(path)}`;

/** Pages without https and some private windows have no lasting storage: their files last as long as the page. */
async function inLastingStorage<Result>(path: string, act: (storage: Cache) => Promise<Result>) {
  if (!path.startsWith(documentsFolder())) return undefined;
  try {
    // The inner result is awaited here so that its rejection is caught too; returned without that,
    // it would go on to the caller.
    return await act(await caches.open('files'));
  } catch {
    return undefined;
  }
}

async function findFile(path: string) {
  if (!files.has(path)) {
    // A document from an earlier visit is not in memory yet. It is taken in once, and later calls
    // find it there.
    const content = await inLastingStorage(path, async (storage) => (await storage.match(keyOf(path)))?.blob());
    if (content) files.set(path, { content });
  }
  return files.get(path);
}

async function fileAt(path: string) {
  const file = await findFile(path);
  if (!file) throw new Error('No such file');
  return file;
}

export const fileExists = async (path: string): Promise<boolean> => (await findFile(path)) !== undefined;

export async function fileAddress(path: string): Promise<string> {
  const file = await fileAt(path);
  return (file.address ??= URL.createObjectURL(file.content));
}

export async function deleteFile(path: string): Promise<void> {
  const address = files.get(path)?.address;
  // An object URL holds on to its content until it is revoked, even when the map has let the file
  // go.
  if (address) URL.revokeObjectURL(address);
  files.delete(path);
  await inLastingStorage(path, (storage) => storage.delete(keyOf(path)));
}

export async function copyFile(from: string, folder: string, name: string): Promise<void> {
  // Taken before the target is deleted, so a file copied onto itself keeps its content.
  const { content } = await fileAt(from);
  const to = `${folder}/${name}`;
  await deleteFile(to);
  files.set(to, { content });
  await inLastingStorage(to, (storage) => storage.put(keyOf(to), new Response(content)));
}

export async function deliverFile(from: string, _folder: string, name: string, _type: string): Promise<void> {
  saveInBrowser((await fileAt(from)).content, name);
}

export async function readShortText(path: string, longest: number): Promise<string | undefined> {
  const { content } = await fileAt(path);
  return content.size > longest ? undefined : content.text();
}

export async function receiveFile(path: string, { address, headers, onBytes }: Transfer): Promise<Received> {
  const reply = await fetch(address, { headers });
  const contentType = reply.headers.get('content-type') ?? '';
  // Without the header this is `Number(null)`, which is 0 and stands for an unknown length.
  const length = Number(reply.headers.get('content-length'));
  const reader = reply.body?.getReader();
  const chunks: BlobPart[] = [];
  let written = 0;
  // At the end of the body `value` is undefined. A reply without a body has no reader, so the loop
  // does not run and the file is empty.
  for (let step = await reader?.read(); step?.value; step = await reader?.read()) {
    chunks.push(step.value);
    written += step.value.length;
    // The body of an error reply is stored as well, but does not count as progress.
    if (reply.ok) onBytes(written, length);
  }
  // Set only after the last chunk: a connection that breaks earlier rejects and leaves no entry.
  files.set(path, { content: new Blob(chunks, { type: contentType }) });
  return { status: reply.status, contentType };
}
