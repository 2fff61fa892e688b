/** The system's share sheet, for a file. Texts go through `share`. */
import Share from 'react-native-share';
import { copyToOutbox } from './outbox';
import type { OutgoingFile } from './outgoingFile';
import type { ShareOutcome } from './share';

export interface SharedFile extends OutgoingFile {
  mimeType: string;
  title?: string;
  /** For when the user chooses a mail program. */
  subject?: string;
  email?: string;
}

/** Rejects when the file cannot be read. */
export async function shareFile({ mimeType, title, subject, email, ...file }: SharedFile): Promise<ShareOutcome> {
  const url = await copyToOutbox(file);
  const { success } = await Share.open({ url, type: mimeType, title, subject, email, failOnCancel: false });
  return success ? 'shared' : 'dismissed';
}
