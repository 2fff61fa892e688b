/** Choosing a passcode: a safe one, typed twice. */
import { initCodes, type PasscodeSlots } from './codeSlots';
import { checkPasswordRequirement, checkSamePassword } from './passcodeRules';
import { LIMIT_WRONG_PASSWORD_COUNT } from './passcodeStatus';

export interface NewPasscode {
  /**
   * In first and unsafe the next six digits count as a new first entry, in second and notSame as
   * its repetition.
   */
  stage: 'first' | 'unsafe' | 'second' | 'notSame';
  firstEntry: PasscodeSlots;
  /**
   * Runs from 0 to 4, as the fifth mismatch starts over.
   */
  mismatchCount: number;
}

export const noPasscodeYet = (): NewPasscode => ({ stage: 'first', firstEntry: initCodes(), mismatchCount: 0 });

/** What follows when six more digits have been typed. */
export function afterEntry(choice: NewPasscode, slots: PasscodeSlots): NewPasscode | 'confirmed' {
  if (choice.stage === 'first' || choice.stage === 'unsafe') {
    return checkPasswordRequirement(slots)
      ? { ...choice, stage: 'second', firstEntry: slots }
      : { ...choice, stage: 'unsafe' };
  }
  // Compares the decrypted digits; the encrypted slots differ even for equal ones.
  if (checkSamePassword(choice.firstEntry, slots)) return 'confirmed';
  const mismatchCount = choice.mismatchCount + 1;
  // With 4 mismatches before, the count becomes 5 and the first entry is dropped as well.
  return mismatchCount < LIMIT_WRONG_PASSWORD_COUNT ? { ...choice, stage: 'notSame', mismatchCount } : noPasscodeYet();
}
