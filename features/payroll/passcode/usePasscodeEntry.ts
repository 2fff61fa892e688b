import { useRef, useState } from 'react';
import { CODES_LENGTH, codesLength, initCodes, popCode, pushCode, type PasscodeSlots } from './codeSlots';
import { BACKSPACE_CHAR } from './keyLayout';
import type { Keypad } from './PasscodeKeypad';

/** The digits that are being typed. Only their number is drawn, and only the sixth key itself completes an entry. */
export function usePasscodeEntry() {
  const keypadRef = useRef<Keypad>(null);
  const slots = useRef<PasscodeSlots>(initCodes());
  const [digitCount, setDigitCount] = useState(0);

  function hold(next: PasscodeSlots): void {
    slots.current = next;
    setDigitCount(codesLength(next));
  }

  /** Gives the slots when this key has filled the last of them. */
  function takeKey(value: string): PasscodeSlots | undefined {
    const next = value === BACKSPACE_CHAR ? popCode(slots.current) : pushCode(value, slots.current);
    if (next === slots.current) return undefined;
    hold(next);
    return codesLength(next) === CODES_LENGTH ? next : undefined;
  }

  const empty = () => hold(initCodes());

  function startOver(): void {
    empty();
    keypadRef.current?.refreshKeypad();
  }

  return { keypadRef, digitCount, takeKey, empty, startOver };
}
