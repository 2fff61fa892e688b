/** Ways to mask and shorten figures that no screen uses yet. Those in use: `businessNumber` and `phoneNumber`. */
import { digitsOf } from './digitsOf';

/** Hides `count` characters from the position `start` on, counted from 0. The text keeps its length. */
export const replaceAsterisk = (text: string, start: number, count: number) =>
  (text.slice(0, start) + '*'.repeat(count) + text.slice(start + count)).slice(0, text.length);

/** Hides the middle of a number of 10 or 11 characters. */
export const phoneStarFormat = (phone: string) =>
  phone.replace(
    /^(.{3})(.{3,4})(.{4})$/,
    (_, area, middle: string, end) => `${area}-${'*'.repeat(middle.length)}-${end}`,
  );

export const amountAbsFormat = (amount: number) => `${Math.abs(amount).toLocaleString('en-US')}원`;
export const regexNumber = digitsOf;
export const accountInfoFormat = (name: string, account: string) => `${name} ${account.slice(0, 4)}`;
export const roundAmountUnit = (amount: number) => 10 * Math.floor(amount / 10);
