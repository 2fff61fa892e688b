/** Calls and writes to people who applied on the web: what they typed there may be anything. */
import { digitsOf } from '#/core/digitsOf';
import { openMailComposer } from '#/platform/mailComposer';
import { onPhoneNumClick } from '#/ui/phoneCall';

/** Digits and a leading plus alone: with a star or a hash a phone would carry out a service code. */
export function numberToDial(phone: string): string {
  const typed = phone.trim();
  return (typed.startsWith('+') ? '+' : '') + digitsOf(typed);
}

/** Only the at sign keeps its meaning, so that the address can name no further recipients and no message. */
export function mailtoAddress(email: string): string {
  return `mailto:${encodeURIComponent(email.trim()).replace(/%40/g, '@')}`;
}

export function callApplicant(phone: string): void {
  const number = numberToDial(phone);
  if (number) void onPhoneNumClick(number);
}

export function writeToApplicant(email: string): void {
  openMailComposer(mailtoAddress(email)).catch(() => {
    // A phone without a mail program.
  });
}
