/*
 * Connects the typed digits with the choice of a passcode and hands both to the view. Six digits
 * go from takeKey to takeEntry, which moves the stage on or registers the passcode and then enters
 * the payroll.
 */
import { useOwnScene } from '#/core/ownScene';
import { enterPayroll } from '../passcodeScenes';
import { useNewPasscode } from '../useNewPasscode';
import { usePasscodeEntry } from '../usePasscodeEntry';
import { STATUS, ZorvelSignupPasscodeView } from './ZorvelSignupPasscodeView';

/**
 * Translates the stages of the choice into the view's statuses; a new stage needs an entry here.
 */
const statusOfStage = {
  first: STATUS.INPUT_FIRST,
  unsafe: STATUS.WRONG_HAS_UNSAFENUM,
  second: STATUS.INPUT_SECOND,
  notSame: STATUS.WRONG_NOT_SAME,
};

/** The owner chooses the first passcode of the payroll-transfer service. */
export function ZorvelSignupPasscodeScreen() {
  const scene = useOwnScene();
  const { keypadRef, digitCount, takeKey, startOver } = usePasscodeEntry();
  const { stage, mismatchCount, isSending, takeEntry } = useNewPasscode(startOver, () => enterPayroll(scene));

  function pressKey(value: string): void {
    const slots = takeKey(value);
    // The first five digits and a backspace give no slots.
    if (slots) takeEntry(slots);
  }

  return (
    <ZorvelSignupPasscodeView
      status={statusOfStage[stage]}
      mismatchCount={mismatchCount}
      digitCount={digitCount}
      isSending={isSending}
      keypadRef={keypadRef}
      onPressKey={pressKey}
    />
  );
}
