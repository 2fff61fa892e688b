/** The phone's mail program, with a new message. */
import { composeAsync, isAvailableAsync } from 'expo-mail-composer';
import { Linking } from 'react-native';
import { copyToOutbox } from './outbox';
import type { OutgoingFile } from './outgoingFile';

export interface Mail {
  recipients?: string[];
  subject?: string;
  body?: string;
  isHtml?: boolean;
  attachments?: OutgoingFile[];
}

/** Whether it was then sent, Android does not tell. */
export type MailOutcome = 'opened' | 'not_available';

/** Rejects on a phone without one. */
export async function openMailComposer(mailtoAddress: string): Promise<void> {
  await Linking.openURL(mailtoAddress);
}

/** Rejects when an attachment cannot be read. */
export async function composeMail({ attachments = [], ...mail }: Mail): Promise<MailOutcome> {
  if (!(await isAvailableAsync())) return 'not_available';
  await composeAsync({ ...mail, attachments: await Promise.all(attachments.map(copyToOutbox)) });
  return 'opened';
}
