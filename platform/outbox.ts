import { Directory, File, Paths } from 'expo-file-system';
import { plainFileName, type OutgoingFile } from './outgoingFile';

/**
 * Gives the address of a copy that bears the name for the receiver. It lies in the cache, the one folder that Android
 * lets both the share sheet and the mail program read.
 */
export async function copyToOutbox({ uri, fileName }: OutgoingFile): Promise<string> {
  const outbox = new Directory(Paths.cache, 'outbox');
  outbox.create({ idempotent: true });
  const copy = new File(outbox, plainFileName(fileName));
  if (copy.exists) copy.delete();
  await new File(uri).copy(copy);
  return copy.uri;
}
