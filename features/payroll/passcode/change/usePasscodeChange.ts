/*
 * Runs the change of a passcode in up to two phases: the current one is checked with the service,
 * then `useNewPasscode` takes over for the new one. `check` decides between them: while it is set,
 * full entries go to the service, and once it is undefined they go to `newPasscode`. Both phases
 * share one set of slots, so `startOver` has to empty it between entries. Success reports the
 * event, shows a toast and closes the scene.
 */
import { useState } from 'react';
import { getZorvelPassword } from '#/api/clients/payrollTransfer';
import { EventTracker } from '#/core/analytics';
import { useOwnScene } from '#/core/ownScene';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import type { PasscodeSlots } from '../codeSlots';
import { passcodeBody } from '../passcodeRules';
import { LIMIT_WRONG_PASSWORD_COUNT, PASSCODE_STATUS, type PasscodeStatus } from '../passcodeStatus';
import { refusedLogin } from '../refusedLogin';
import { useNewPasscode } from '../useNewPasscode';
import { usePasscodeEntry } from '../usePasscodeEntry';

/**
 * Gives each stage of `useNewPasscode` the status whose text the prompt shows.
 */
const statusOfStage = {
  first: PASSCODE_STATUS.INPUT_NEW_FIRST,
  unsafe: PASSCODE_STATUS.WRONG_HAS_UNSAFENUM,
  second: PASSCODE_STATUS.INPUT_NEW_SECOND,
  notSame: PASSCODE_STATUS.WRONG_NOT_SAME,
};

/** While the current passcode is asked for. */
interface Check {
  status: PasscodeStatus;
  wrongCount: number;
}

export function usePasscodeChange(startCurrentPassword: boolean) {
  const { keypadRef, digitCount, takeKey, startOver } = usePasscodeEntry();
  const scene = useOwnScene();
  const newPasscode = useNewPasscode(startOver, () => {
    EventTracker.track('setting_change_pw_complete');
    showToast('간편 비밀번호가 변경되었습니다.');
    scene.close();
  });
  const { isSending, send } = useSending();
  // Undefined means that the new passcode is being asked for. The argument counts on the first
  // render only; changing it later does not bring the check back.
  const [check, setCheck] = useState<Check | undefined>(
    startCurrentPassword ? { status: PASSCODE_STATUS.INPUT_CURRENT_PASSWORD, wrongCount: 0 } : undefined,
  );

  function askForNewPasscode(): void {
    // Clearing `check` also drops the count of wrong entries, and with it the lock on the keypad.
    setCheck(undefined);
    startOver();
  }

  /** The service's way back in for whoever has forgotten the passcode. */
  function reset(): void {
    EventTracker.track('bt_setting_change_pw_reset');
    askForNewPasscode();
  }

  async function checkCurrent(slots: PasscodeSlots): Promise<void> {
    const outcome = await send(() => getZorvelPassword(passcodeBody(slots)));
    if (outcome.status === 'done') return askForNewPasscode();
    // Only a failed call has a reason to look into. A suspended login goes straight on to a new
    // passcode, and a wrong one shows its count and empties the slots. Any other outcome leaves
    // the status and the count as they were.
    const refusal = outcome.status === 'failed' ? refusedLogin(outcome.reason) : undefined;
    if (refusal?.kind === 'suspended') reset();
    if (refusal?.kind === 'wrong') {
      setCheck({ status: PASSCODE_STATUS.WRONG_NOT_MATCH, wrongCount: refusal.wrongCount });
      startOver();
    }
  }

  function pressKey(value: string): void {
    const slots = takeKey(value);
    // No slots means that there is no entry to act on yet.
    if (!slots) return;
    if (check) void checkCurrent(slots);
    else newPasscode.takeEntry(slots);
  }

  // At the limit the keypad gets no handler, but `check` is still set, so `reset` remains as the
  // way on. Without a check the count is 0 and nothing is locked.
  const isLocked = (check?.wrongCount ?? 0) >= LIMIT_WRONG_PASSWORD_COUNT;
  // While `check` is set its values win, even a count of 0, since `??` passes over only null and
  // undefined.
  return {
    keypadRef,
    digitCount,
    status: check?.status ?? statusOfStage[newPasscode.stage],
    count: check?.wrongCount ?? newPasscode.mismatchCount,
    isSending: isSending || newPasscode.isSending,
    pressKey: isLocked ? undefined : pressKey,
    reset: check ? reset : undefined,
  };
}
