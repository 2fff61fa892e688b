/** The six places of a passcode. An operation that changes nothing gives back the very record it was given. */
export const slotNames = ['code0', 'code1', 'code2', 'code3', 'code4', 'code5'] as const;

export const CODES_LENGTH = slotNames.length;

/** Each slot is empty or holds one encrypted digit. */
export type PasscodeSlots = Readonly<Record<(typeof slotNames)[number], string>>;

export const initCodes = (): PasscodeSlots => ({ code0: '', code1: '', code2: '', code3: '', code4: '', code5: '' });

const filledNames = (slots: PasscodeSlots) => slotNames.filter((name) => slots[name]);

export const codesLength = (slots = initCodes()): number => filledNames(slots).length;

export function pushCode(value: string, slots = initCodes()): PasscodeSlots {
  const free = slotNames.find((name) => !slots[name]);
  return free ? { ...slots, [free]: value } : slots;
}

export function popCode(slots = initCodes()): PasscodeSlots {
  const last = filledNames(slots).at(-1);
  return last ? { ...slots, [last]: '' } : slots;
}
