/** Links that call or write to somebody. The number or address may have been typed by a stranger. */

const linkTo = (scheme: 'tel' | 'sms', number: string) => (/\d/.test(number) ? `${scheme}:${number}` : '');

/**
 * Keeps only what belongs to a phone number: with a star or a hash the phone could run a service code. A comma or
 * semicolon stays, as the pause before an extension. Empty where there is no digit.
 */
export const callLink = (phone: string): string => linkTo('tel', phone.replace(/[^\d+,;-]/g, ''));

/** The same for a text message, where a comma would name a second recipient. */
export const messageLink = (phone: string): string => linkTo('sms', phone.replace(/[,;][^]*|[^\d+-]/g, ''));

/** Only the at sign keeps its meaning, so that the address can name no further recipients and no message. */
export const mailLink = (email: string): string => `mailto:${encodeURIComponent(email.trim()).replace(/%40/g, '@')}`;
