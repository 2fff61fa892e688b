/** The only place where the digits of a passcode are read. */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { initCodes, slotNames, type PasscodeSlots } from './codeSlots';
import { decryptDigit } from './encryptedDigit';

const digitsOf = (slots: PasscodeSlots) => slotNames.map((name) => decryptDigit(slots[name]));

/** The service expects a SHA-256 without salt. The digits are quickly found from it, so keep it as secret as them. */
export const getPassword = (slots = initCodes()): string => bytesToHex(sha256(utf8ToBytes(digitsOf(slots).join(''))));

export const passcodeBody = (slots: PasscodeSlots) =>
  ({ loginType: 'password', password: getPassword(slots) }) as const;

/** A passcode is safe unless three digits in a row count up, count down or are alike. */
export function checkPasswordRequirement(slots = initCodes()): boolean {
  const digits = digitsOf(slots).map(Number);
  const steps = digits.slice(1).map((digit, index) => digit - digits[index]!);
  return !steps.some((step, index) => Math.abs(step) <= 1 && step === steps[index + 1]);
}

export function checkSamePassword(first = initCodes(), second = initCodes()): boolean {
  return digitsOf(first).join() === digitsOf(second).join();
}
