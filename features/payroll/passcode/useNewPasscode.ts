/*
 * Keeps the state of the choice and lets afterEntry decide each step. Entries that do not confirm
 * the passcode clear the digits; the confirming one is sent.
 */
import { useState } from 'react';
import { postZorvelPassword } from '#/api/clients/payrollTransfer';
import { useSending } from '#/ui/loading/useSending';
import type { PasscodeSlots } from './codeSlots';
import { afterEntry, noPasscodeYet } from './newPasscode';
import { passcodeBody } from './passcodeRules';

/** Leads through both entries and registers the passcode. When that fails the digits stay, for another try. */
export function useNewPasscode(startOver: () => void, onRegistered: () => void) {
  const [choice, setChoice] = useState(noPasscodeYet);
  const { isSending, send } = useSending();

  function takeEntry(slots: PasscodeSlots): void {
    const next = afterEntry(choice, slots);
    if (next === 'confirmed') {
      // The choice stays as it is, so after a failure a backspace and the sixth digit again send
      // the passcode once more.
      void send(async () => {
        await postZorvelPassword(passcodeBody(slots));
        onRegistered();
      });
    } else {
      setChoice(next);
      startOver();
    }
  }

  return { stage: choice.stage, mismatchCount: choice.mismatchCount, isSending, takeEntry };
}
