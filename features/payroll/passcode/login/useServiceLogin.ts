/*
 * Joins the two ways to log in, passcode and sensor, into one state for the screen. The sixth
 * digit or a sensor proof leads to logIn, which sends the body, stores the way to log in and
 * enters the payroll. A refusal sets the count, the status and the suspension text, and these
 * decide whether keys are still taken.
 */
import { useState } from 'react';
import { getZorvelPassword, type ZorvelSignIn } from '#/api/clients/payrollTransfer';
import { EventTracker } from '#/core/analytics';
import { useOwnScene } from '#/core/ownScene';
import { AuthService } from '#/core/storage/AuthService';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { passcodeBody } from '../passcodeRules';
import { enterPayroll, openPasscodeChange } from '../passcodeScenes';
import { LIMIT_WRONG_PASSWORD_COUNT } from '../passcodeStatus';
import { refusedLogin } from '../refusedLogin';
import { usePasscodeEntry } from '../usePasscodeEntry';
import { readOpening, showsKeypad, STATUS, type LoginStatus } from './loginStatus';
import { useSensorProof } from './useSensorProof';

const suspensionText = '간편 비밀번호 인증 시도 횟수가 초과되어 계정을 정지합니다.';

export function useServiceLogin() {
  const scene = useOwnScene();
  const opening = useLoad(readOpening).value;
  const sensor = useSensorProof(opening);
  const { keypadRef, digitCount, takeKey, empty, startOver } = usePasscodeEntry();
  const { isSending, send } = useSending();
  // Unset until a wrong passcode or the switch to the keypad; from then on it outranks the
  // opening.
  const [laterStatus, setStatus] = useState<LoginStatus>();
  // Undefined after a suspension that names no count. The keypad is then locked too.
  const [wrongCount, setWrongCount] = useState<number | undefined>(0);
  const [suspension, setSuspension] = useState('');
  const status = laterStatus ?? opening?.status ?? STATUS.INIT;

  // The type is stored only after the service has accepted the login, so a refused try does not
  // change how the next login opens.
  async function logIn(body: ZorvelSignIn, nextLoginType: number): Promise<void> {
    const outcome = await send(async () => {
      await getZorvelPassword(body);
      await AuthService.getInstance().setZorvelLoginType(nextLoginType);
      enterPayroll(scene);
    });
    if (outcome.status === 'ignored') return;
    const refusal = outcome.status === 'failed' ? refusedLogin(outcome.reason) : undefined;
    // Success ends here too. Any failure that is no refusal clears the digits but keeps status,
    // count and the order of the keys.
    if (!refusal) return empty();
    setWrongCount(refusal.wrongCount);
    // A suspension without a count keeps the present status, and mayType locks the keypad by the
    // undefined count.
    if (refusal.wrongCount !== undefined) setStatus(STATUS.WRONG_NOT_MATCH);
    if (refusal.kind === 'suspended') setSuspension(suspensionText);
    startOver();
  }

  function pressKey(value: string): void {
    const slots = takeKey(value);
    if (slots) void logIn(passcodeBody(slots), sensor.nextLoginType);
  }

  // The body names the sensor by the status shown, while the type to store is the one that toggle
  // hands over.
  function logInBySensor(): void {
    const loginType = status === STATUS.BIOMETRICS_FACE_ID ? 'faceCode' : 'touchCode';
    sensor.toggle((proof, nextLoginType) => logIn({ loginType, ...proof }, nextLoginType));
  }

  function switchToPasscode(): void {
    // A proof still under way could otherwise set its mark and type after forget has cleared them.
    if (sensor.isBusy) return;
    EventTracker.track('bt_login_pw');
    sensor.forget();
    setStatus(STATUS.INPUT_LOGO_TITLE);
  }

  function changePasscode(eventName: string, startCurrentPassword: boolean): void {
    // Once another scene lies on top, a further press must not open the passcode change again.
    if (!scene.isOnTop()) return;
    EventTracker.track(eventName);
    setSuspension('');
    // Zero unlocks the keypad for the owner's return.
    setWrongCount(0);
    // The digits typed so far belong to the passcode that is about to be replaced.
    empty();
    openPasscodeChange({ startCurrentPassword });
  }

  // A count of 4 still allows typing, 5 does not.
  const mayType = showsKeypad(status) && wrongCount !== undefined && wrongCount < LIMIT_WRONG_PASSWORD_COUNT;
  return {
    keypadRef,
    status,
    wrongCount,
    digitCount,
    isSending,
    suspension,
    offeredKind: opening?.offersSensor ? opening.kind?.text : undefined,
    isMarked: sensor.isMarked,
    problem: sensor.problem,
    closeProblem: sensor.closeProblem,
    // The wrapper drops the press event, which toggle would otherwise take for its logIn argument.
    toggleMark: () => sensor.toggle(),
    pressKey: mayType ? pressKey : undefined,
    logInBySensor,
    switchToPasscode,
    reset: () => changePasscode('bt_reset_pw', true),
    confirmSuspension: () => changePasscode('pop_failedpw_ok', false),
  };
}
