/*
 * Starts a call or an email to an applicant; hyphens are dropped before dialling, so 010-1234-5678
 * becomes 01012345678.
 */
import { mailLink } from '#/core/contactLinks';
import { openMailComposer } from '#/platform/mailComposer';
import { onPhoneNumClick } from '#/ui/phoneCall';

export const callApplicant = (phone: string) => void onPhoneNumClick(phone.replaceAll('-', ''));

export function writeToApplicant(email: string): void {
  openMailComposer(mailLink(email)).catch(() => {
    // A phone without a mail program.
  });
}
