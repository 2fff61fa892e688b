import { saveInBrowser } from './saveInBrowser';
import { playedPhone } from './browserHost';
import type { Mail, MailOutcome } from './mailComposer';
import { plainFileName } from './outgoingFile';

declare module './browserHost' {
  interface PlayedPhone {
    hasMailProgram: boolean;
    /** Every message that the app has begun, oldest first. */
    mails: Mail[];
  }
}

/** The mail program that the browser knows, without a tab of its own. */
export async function openMailComposer(mailtoAddress: string): Promise<void> {
  window.location.href = mailtoAddress;
}

/** A page can attach nothing: the files go to the downloads, for the user to add. */
export async function composeMail(mail: Mail): Promise<MailOutcome> {
  const phone = playedPhone();
  if (phone && !phone.hasMailProgram) return 'not_available';
  const { recipients = [], subject = '', body = '', isHtml, attachments = [] } = mail;
  for (const { uri, fileName } of attachments) saveInBrowser(await (await fetch(uri)).blob(), plainFileName(fileName));
  phone?.mails.push(mail);
  const text = isHtml ? (new DOMParser().parseFromString(body, 'text/html').body.textContent ?? '') : body;
  const to = recipients.map(encodeURIComponent).join(',');
  await openMailComposer(`mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(text)}`);
  return 'opened';
}
